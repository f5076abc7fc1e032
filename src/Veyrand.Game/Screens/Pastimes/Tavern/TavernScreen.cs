using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Online;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Platform;
using Veyrand.Game.Screens.Online;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using Button = Veyrand.Game.UI.Button;
using EventType = Veyrand.Core.Pastimes.TavernData.TavernEventType;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>The tavern: dice, a pond behind the house, people who look for a court, and now and then a contest.</summary>
public sealed class TavernScreen : AbstractPlayerScreen
{
    public const string TavernCrowdAssetId = "tavern-crowd";
    public const string TavernFireAssetId = "tavern-fire";

    private const string TavernMusicAssetId = "the-last-round";
    private const string BuiltInMusic = "the-ferrymen";

    private static readonly Sprite EventTavernSprite = new("events/feast-2");

    public CanvasGroup EventCard;
    public Picture EventIcon;
    public RichLabel EventTitle;
    public RichLabel EventHint;
    public Button TavernEventButton;
    public RichLabel QuietLabel;
    public TavernOfferCell DiceOffer;
    public TavernOfferCell FishingOffer;
    public TavernOfferCell LadyOffer;
    public TavernOfferCell GeneralOffer;
    public TavernOfferCell BardButton;

    private static VeyrandTavernEngine Engine => VeyrandTavernEngine.Instance;

    public static string GetScreenLink() => "Tavern/Tavern";

    public override string GetScreenNameForAnalytics() => "SCREEN_TAVERN";

    public override bool ShouldPauseGameWhenEntering() => true;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            PlayBackgroundMusicIfAvailable(TavernMusicAssetId, builtInId: BuiltInMusic);
            LoadAudioClip(TavernCrowdAssetId, shouldAutoDestroy: true);
            LoadAudioClip(TavernFireAssetId, shouldAutoDestroy: true);
            var evenings = GetStringArray("tavern_quiet");
            QuietLabel.Text = evenings[Random.Shared.Next(evenings.Length)];
        }

        Engine.SettleChefShow();
        UpdateUi();
    }

    public void OnTavernEventClick()
    {
        if (SendChildAway())
        {
            return;
        }

        switch (Engine.GetTavernData().CurrentTavernEvent)
        {
            case EventType.ChefChallenge:
                NavigateToScreen(TavernChefChallengeScreen.GetScreenLink());
                break;
            case EventType.PoemChallenge:
                NavigateToScreen(TavernPoemChallengeScreen.GetScreenLink());
                break;
        }
    }

    protected override void OnCreated()
    {
        DiceOffer.Show("activities/games", GetString("tavern_gluckshaus"), GetString("tavern_gluckshaus_hint"), GluckshausTable.DefaultGold, OnGluckClick);
        FishingOffer.Show("tavern/fishing", GetString("tavern_fishing"), GetString("tavern_fishing_hint"), 0, OnFishingClick);
        LadyOffer.Show("activities/lady", GetString("activities_lady_title"), GetString("tavern_lady_hint"), CourtPost.Price, OnHireLadyClick);
        GeneralOffer.Show("activities/general", GetString("activities_general_title"), GetString("tavern_general_hint"), CourtPost.Price, OnHireGeneralClick);
        BardButton.Show("careers/bard", GetString("tavern_bard"), GetString("tavern_bard_hint"), 0, OnBardClick);
    }

    private void OnGluckClick()
    {
        if (!SendChildAway())
        {
            NavigateToScreen(GluckshausScreen.GetScreenLink());
        }
    }

    private void OnFishingClick() => NavigateToScreen(FishingScreen.GetScreenLink());

    private void OnHireLadyClick() => Run(new CourtHiring(this, EventTavernSprite).HireLady);

    private void OnHireGeneralClick() => Run(new CourtHiring(this, EventTavernSprite).HireGeneral);

    private void OnBardClick() => Run(async () =>
    {
        if (await DisplayConfirmPopup(GetString("tavern_title"), GetString("settings_download_additional_music_confirm"), headerSprite: EventTavernSprite))
        {
            NavigateToScreen(DownloadAssetsScreen.GetScreenLink());
        }
    });

    private void UpdateUi()
    {
        BardButton.SetActive(ContentServer.IsConfigured && CdnAssetsHelper.Instance.AreAdditionalAssetsAvailableForDownload);
        var data = Engine.GetTavernData();
        var isPoem = data.CurrentTavernEvent == EventType.PoemChallenge;
        EventCard.Visible = data.CurrentTavernEvent != EventType.None;
        QuietLabel.Visible = !EventCard.Visible;
        EventIcon.Sprite = isPoem ? "careers/bard" : "careers/cook";
        EventTitle.Text = GetStringArray("tavern_events")[(int)data.CurrentTavernEvent];
        var player = GetPlayerNpc(false);
        var reward = isPoem ? Engine.GetPoemChallengeGoldReward(player) : Engine.GetChefChallengeGoldReward(player);
        EventHint.Text = GetString(
            isPoem ? "tavern_poem_offer" : "tavern_chef_offer", GetWorld().GetDateForDay(Engine.GetDayOfNextChange(GetWorld())), reward).FromHtmlComplete();
        DiceOffer.ShowTo(player, GetChildRefusal());
        LadyOffer.ShowTo(player, null);
        GeneralOffer.ShowTo(player, null);
        TavernEventButton.Refusal = GetChildRefusal();
        TavernEventButton.Text = GetString(data.ChefChallenge != null && !isPoem ? "tavern_event_resume" : "tavern_event_enter");
    }
}
