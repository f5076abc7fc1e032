using Microsoft.Xna.Framework;
using Myra.Graphics2D.UI;
using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Simulation;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>The people of the songs: each can be called into this game once, as a guest or as the player himself.</summary>
public sealed class HeroLegendsScreen : AbstractPlayerScreen
{
    private const int TakeOver = 1;

    private int selectedIndex;
    private int currentSkinIndex;

    public float AnimationRotationDuration = 0.18f;

    public Panel Card;
    public AvatarView PortraitView;
    public Picture EmblemImage;
    public Figure CurrencyLabel;
    public RichLabel DiamondsLabel;
    public RichLabel NameLabel;
    public RichLabel TitleLabel;
    public RichLabel DescriptionLabel;
    public TalentsView Talents;
    public HorizontalStackPanel SkinsContainer;
    public RichLabel SkinLabel;
    public Button InsertButton;
    public EvenGrid Content;

    private static List<VeyrandLegendMetadata> Legends => VeyrandHeroEngine.Instance.LegendMetadatas.ListLegends;

    public static string GetScreenLink() => "Heroes/HeroLegends";

    public override string GetScreenNameForAnalytics() => "SCREEN_HERO_LEGENDS";

    public override bool ShouldPauseGameWhenEntering() => true;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        UpdateUi();
    }

    public VeyrandLegendMetadata GetSelectedLegend() => Legends[selectedIndex];

    public void OnNextLegendClick() => ChangeCurrentCard(1);

    public void OnPreviousLegendClick() => ChangeCurrentCard(-1);

    public void OnNextSkinClick() => OnChangeSkinIndexClick(1);

    public void OnPreviousSkinClick() => OnChangeSkinIndexClick(-1);

    public void OnAddToSaveClick() => Run(async () =>
    {
        var legend = GetSelectedLegend();
        var look = GetSelectedSkin();
        if (GetSaveSettings().IsLegendInUse(legend.Id))
        {
            Toast(GetString("heroes_legends_insert_error_already", legend.GetDisplayName()));
            return;
        }

        var choice = legend.IsFemale && !GetSaveSettings().CanWomenRule ? 0 : await OpenOptionsMenu(legend.GetFirstName(), "legend_use_as");
        if (choice < 0 || GetSaveSettings().IsLegendInUse(legend.Id))
        {
            return;
        }

        if (choice == TakeOver && VeyrandGameEngine.Instance.GetScenarioMetadata() is { IsAllowedOnlyOneRuler: true })
        {
            Toast(GetString("heroes_legends_insert_error_scenario", legend.GetDisplayName()));
            return;
        }

        VeyrandHeroEngine.Instance.CreateNpcFromLegend(GetWorld(), legend, GetPlayerNpc(false), choice != TakeOver, look);
        GetSaveSettings().OnLegendUsed(legend.Id);
        UpdateUi();
        PlaySound(FxManager.AvailableSounds.SUCCESS);
        Toast(GetString("heroes_legends_insert_success", legend.GetDisplayName()));
    });

    private static int Wrap(int index, int count) => ((index % count) + count) % count;

    private void ChangeCurrentCard(int delta)
    {
        selectedIndex = Wrap(selectedIndex + delta, Legends.Count);
        currentSkinIndex = 0;
        TurnCard();
    }

    private void OnChangeSkinIndexClick(int delta)
    {
        currentSkinIndex = Wrap(currentSkinIndex + delta, GetSelectedLegend().ListSkins.Count + 1);
        TurnCard();
    }

    private void OnGridLegendClick(VeyrandLegendMetadata legend)
    {
        selectedIndex = Legends.IndexOf(legend);
        currentSkinIndex = 0;
        UpdateUi();
    }

    /// <summary>The portrait turns away, and another one looks back.</summary>
    private void TurnCard() => PortraitView.Widget.ScaleTo(new Vector2(0f, 1f), AnimationRotationDuration, Ease.InSine).OnDone(() =>
    {
        UpdateUi();
        PortraitView.Widget.ScaleTo(Vector2.One, AnimationRotationDuration, Ease.OutSine);
    });

    private VeyrandLegendMetadataSkin GetSelectedSkin() => currentSkinIndex < 1 ? null : GetSelectedLegend().ListSkins.ElementAtOrDefault(currentSkinIndex - 1);

    private void UpdateUi()
    {
        var legend = GetSelectedLegend();
        var look = GetSelectedSkin();
        PortraitView.AvatarImage.Sprite = AvatarView.GetSprite(look?.PortraitPath ?? legend.Portrait, legend.Age);
        EmblemImage.Sprite = legend.HeroPictureSprite?.Name;
        CurrencyLabel.Text = $"{GetPlayerProfile().PremiumCurrency:N0}";
        DiamondsLabel.Text = GetString("diamonds_tally", GetPlayerProfile().PremiumCurrency);
        NameLabel.Text = legend.GetFirstName();
        TitleLabel.Text = legend.GetTitle();
        DescriptionLabel.Text = legend.GetDescription();
        if (look is { HasCustomAttributes: true })
        {
            Talents.Show(look.AttributeEconomy, look.AttributeDiplomacy, look.AttributeIntrigue, look.AttributeWar, look.AttributeLearning);
        }
        else
        {
            Talents.Show(legend.AttributeEconomy, legend.AttributeDiplomacy, legend.AttributeIntrigue, legend.AttributeWar, legend.AttributeLearning);
        }

        SkinsContainer.Visible = legend.HasSkins;
        SkinLabel.Text = look?.GetName() ?? GetString("heroes_legends_skins_default");
        var settings = GetSaveSettings();
        var isInUse = settings.IsLegendInUse(legend.Id);
        InsertButton.Text = isInUse ? GetString("heroes_legends_in_use") : GetString("heroes_legends_insert", legend.GetFirstName());
        InsertButton.Enabled = !isInUse;
        var cells = new RowList(this, Content);
        foreach (var other in Legends)
        {
            cells.Add<LegendGridCell>(null).SetLegend(other, !settings.IsLegendInUse(other.Id), other == legend, () => OnGridLegendClick(other));
        }

        cells.End();
    }
}
