using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Goals;
using Veyrand.Core.Platform;
using Veyrand.Core.Realm;
using Veyrand.Core.Simulation;
using Veyrand.Game.Host;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Gallery;

/// <summary>The gallery's page of the remaining dialogs, the toasts, and what moves by itself.</summary>
public sealed class DialogsGallery : OrvantaComponent
{
    private static readonly string[] Verdicts =
    [
        "<b>Pardon him</b><br/>The lords will call it weakness, the people mercy.",
        "<b>Ransom him</b><br/>His brother offers 300 COINS.",
        "<b>Keep him</b><br/>The tower has room.",
    ];

    public RichLabel ReplyLabel;
    public GameQteTimer QteTimer;
    public Dice2DActor Die;
    public TimerText Countdown;
    public RelationshipCard Heart;

    private static AbstractScreen Screen => Stage.Current.Root.GetComponentInChildren<ScreenManager>().CurrentScreen;

    public void OnOfferClick() => Ask(() =>
    {
        var popup = ConfirmPopup.CreateInstance(null, Screen, "Hold a feast?", "The hall can be ready in a week.");
        popup.SetHeaderImage(new Sprite("events/court"));
        popup.SetupSecondaryActionButton("Ask the cook", () => Toast("He wants another oven."));
        return popup.Show();
    });

    public void OnVerdictClick() => Ask(() => Screen.OpenOptionsMenu("What of the prisoner?", [.. Verdicts], false, true));

    public void OnEmblemClick() => Ask(() => Screen.PickSprite("Choose an emblem", CatalogueShelf.Get<VeyrandBlazonMetadatas>("blazons").ListBlazonSymbols, 2));

    public void OnNameClick() => Ask(() => RenameNpcDialog.CreateInstance(null, Screen).Show("Name the horse", "Thistle"));

    public void OnPortraitClick() => Ask(() =>
    {
        var picker = InstantiateTemplate<NpcAvatarPicker>(null, Screen.Canvas);
        picker.ShouldDestroyAfterHide = true;
        return picker.Show(new VeyrandNpc { Gender = Npc.GENDER_FEMALE, Avatar = "portrait_female_europe_2", Age = 30 });
    });

    public void OnToastClick()
    {
        Toast("The harvest brings 120 COINS.");
        Toast("A second message waits until the first has gone, however long it is and however many lines it takes to say so.");
    }

    public void OnFeatClick() => GamePlatform.Ui.ShowAchievementUnlockToast(
        new Achievement { Name = "Master mason", DescriptionAndTranslations = new TextAndTranslation { Text = "Finish a hundred buildings." } });

    public void OnMoveClick()
    {
        Die.RollDie();
        Heart.AnimateHeartIcon();
        Ask(QteTimer.StartTimer);
    }

    protected override void OnCreated()
    {
        Countdown.SetTarget(DateTime.UtcNow.AddHours(26));
        Heart.SetRelationship(new VeyrandNpcRelationship { RelationshipLevel = 35 });
    }

    private void Ask<T>(Func<Task<T>> question) => Run(async () => ReplyLabel.Text = RichText.Escape($"Reply: {await question()}"));
}
