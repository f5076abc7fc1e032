/*
 * Shows one side of a war and opens the sheets of those who fight on it. SetSide stores the leader
 * and the living fighters, writes the labels and has DisplayParticipants lay out the tiles. The
 * tile list is made in OnCreated and the links take ParentScreen as it is at that moment, so the
 * component must be created and ParentScreen set before SetSide. The click handlers work on
 * whatever the last SetSide left behind.
 */
using System.Globalization;
using Veyrand.Core.Characters;
using Veyrand.Core.Realm;
using Veyrand.Game.Screens.Characters;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;
using JobType = Veyrand.Core.Characters.VeyrandNpcJob.JobType;

namespace Veyrand.Game.Screens.War;

/// <summary>One side of a war: who began it or is attacked, how strong the side is, and who else fights there.</summary>
public sealed class WarSideView : OrvantaComponent
{
    private readonly List<VeyrandNpc> participants = [];
    private bool isOffense;
    private VeyrandNpc leader;
    private RowList tiles;

    public int MaxDisplayedParticipantsCount = 4;
    public AvatarView LeaderAvatarView;
    public RichLabel LeaderLabel;
    public RichLabel KingdomLabel;
    public Figure CohortsLabel;
    public RichLabel GeneralLabel;
    public EvenGrid ParticipantsContainer;

    [SetByCode]
    public AbstractPlayerScreen ParentScreen;

    /// <summary>A click on the number of soldiers; null when there is nothing more to say about them.</summary>
    [SetByCode]
    public Action ArmyClicked;

    public void OnLeaderClick() => ParentScreen.SeeNpcDetails(leader);

    public void OnArmyClick() => ArmyClicked?.Invoke();

    /// <summary>All who fight on this side, to choose one whose sheet to open.</summary>
    public void OnParticipantsClick() => Run(async () =>
    {
        // The menu answers with an index, and SetSide can refill the field while it is open; the
        // copy keeps that index pointing at the name that was shown.
        var listed = participants.ToList();
        var index = await ParentScreen.OpenOptionsMenu(
            GetString(isOffense ? "war_offense" : "war_defense"), listed.ConvertAll(npc => RichText.Escape(npc.GetDisplayName())), false, false);
        // A negative index means that no row was chosen, so no sheet opens.
        if (index >= 0)
        {
            ParentScreen.SeeNpcDetails(listed[index]);
        }
    });

    public void SetSide(bool isOffenseSide, VeyrandNpc leaderNpc, VeyrandKingdom kingdom, IEnumerable<VeyrandNpc> fighters)
    {
        isOffense = isOffenseSide;
        leader = leaderNpc;
        LeaderAvatarView.SetNpc(leader);
        LeaderLabel.Text = RichText.Escape(leader.GetDisplayName());
        KingdomLabel.Text = RichText.Escape(kingdom?.Name);
        var generalLink = GeneralLabel.GetComponent<LinkableText>();
        (generalLink.ParentScreen, generalLink.ShouldShowTooltip) = (ParentScreen, true);
        participants.Clear();
        // Nulls and the dead drop out, and a fighter who comes twice under one Id counts once. The
        // highest job type leads, as only the first few get a tile; equals keep the order they
        // came in.
        participants.AddRange(fighters
            .Where(npc => npc is { IsDead: false })
            .DistinctBy(npc => npc.Id)
            .OrderByDescending(npc => npc.GetHighestJob()?.Type ?? JobType.None));
        DisplayParticipants();
    }

    protected override void OnCreated() => tiles = new RowList(this, ParticipantsContainer);

    private void DisplayParticipants()
    {
        tiles.Begin();
        var others = participants.FindAll(npc => npc != leader);
        // One tile is kept for the rest when not all fit. With a maximum of 4, four others fill
        // four tiles, while six show three and a fourth that says "+3".
        var shown = others.Count <= MaxDisplayedParticipantsCount ? others.Count : MaxDisplayedParticipantsCount - 1;
        foreach (var npc in others.Take(shown))
        {
            tiles.Add<PersonTile>(null).SetNpc(npc, npc.GetTitle(), () => ParentScreen.SeeNpcDetails(npc));
        }

        if (shown < others.Count)
        {
            var rest = (others.Count - shown).ToString("+0", CultureInfo.CurrentCulture);
            tiles.Add<PersonTile>(null).SetNobody(rest, GetString("war_more"), GetString("war_more_hint"), OnParticipantsClick);
        }

        tiles.End();
    }
}
