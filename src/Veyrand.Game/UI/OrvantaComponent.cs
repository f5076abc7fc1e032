using System.Globalization;
using Microsoft.Xna.Framework.Graphics;
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Platform;

namespace Veyrand.Game.UI;

/// <summary>The base of nearly everything in the interface: texts in the player's language, toasts, templates, delays.</summary>
public abstract class OrvantaComponent : Component, IStringProvider
{
    public virtual string GetString(string resKey) => TranslationService.Instance.GetString(resKey);

    public virtual string GetString(string resKey, object arg) => Fill(resKey, arg);

    public virtual string GetString(string resKey, object arg, object arg2) => Fill(resKey, arg, arg2);

    public virtual string GetString(string resKey, object arg, object arg2, object arg3) => Fill(resKey, arg, arg2, arg3);

    public virtual string[] GetStringArray(string resKey) => TranslationService.Instance.GetStringsArray(resKey);

    public string GetString(string resKey, object arg, object arg2, object arg3, object arg4) =>
        Fill(resKey, arg, arg2, arg3, arg4);

    public string GetString(string resKey, object arg, object arg2, object arg3, object arg4, object arg5) =>
        Fill(resKey, arg, arg2, arg3, arg4, arg5);

    public void Toast(string text) => ToastService.Instance.Toast(text);

    public void ToastWithTranslation(string key) => Toast(GetString(key));

    /// <summary>Makes the widgets of a template inside <paramref name="parent"/>; hidden ones are shown when <paramref name="forceEnable"/>.</summary>
    public Widget InstantiateTemplate(UiTemplate template, Container parent, bool forceEnable = true)
    {
        var widget = Layouts.Create(template, parent);
        widget.Visible |= forceEnable;
        return widget;
    }

    /// <summary>The same, giving the instance's component of this type. Without a template the layout named after the type is taken.</summary>
    public T InstantiateTemplate<T>(UiTemplate template, Container parent, bool forceEnable = true)
        where T : Component =>
        InstantiateTemplate(template ?? Layouts.Find(typeof(T)), parent, forceEnable).GetComponent<T>();

    /// <summary>Fills each empty public field that is a widget or component with the one inside that has the field's name.</summary>
    public void FindAndSetTexts()
    {
        foreach (var field in GetType().GetFields().Where(field => !field.IsStatic && field.GetValue(this) == null))
        {
            var widget = ObjectTreeUtils.FindDeepChild(Widget, field.Name);
            if (widget != null && field.FieldType.IsInstanceOfType(widget))
            {
                field.SetValue(this, widget);
            }
        }
    }

    public void SendEvent(string eventName) => DataContainer.Instance.AnalyticsSender?.SendEvent(eventName);

    public Texture2D GetTeamLogo(int teamId) => UiResources.Art.Get("gfx/avatars/ic_team_" + teamId, 256, 256)?.Texture;

    public bool IsSoundEnabled() => FxManager.Instance?.IsSoundEnabled == true;

    public void PlaySound(FxManager.AvailableSounds sound, bool modulate = true) => FxManager.Instance?.PlaySound(sound, modulate);

    public void OnSupportClick() => OnSupportClick(null);

    public void OnSupportClick(string body)
    {
        var address =
            $"{BuildLinks.Current.Support}?subject={AppConsts.GetGameName()}-Request%20from%20{GamePlatform.Host.AppVersion} - " +
            $"{BackendService.Instance.GetGamerTag()}";
        OsTaskHelper.OpenLink(string.IsNullOrEmpty(body) ? address : $"{address}&body={Uri.EscapeDataString(body)}");
    }

    // From a thousand on a count is written with the language's separator. Years have none: they are handed in as text.
    private string Fill(string resKey, params object[] args) => GetString(resKey).Format(
        Array.ConvertAll(args, arg => arg is int count and (>= 1000 or <= -1000) ? count.ToString("N0", CultureInfo.CurrentCulture) : arg));
}
