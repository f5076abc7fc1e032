using Myra.Graphics2D.UI;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Intrigue;
using Veyrand.Core.Platform;
using Veyrand.Core.War;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.Screens.War;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Intrigue;

/// <summary>Who sits in the player's prison, and how each of them can leave it.</summary>
public sealed class PrisonScreen : AbstractPickerScreen<VeyrandNpc, PrisonCell>
{
    private enum PrisonerOption
    {
        Free = 0,
        Execute = 1,
        SeeDetails = 2,
    }

    private readonly VeyrandPrisonEngine engine = VeyrandPrisonEngine.Instance;

    public RichLabel PrisonCapacityLabel;
    public Widget EmptyView;
    public Sprite ConfirmPopupHeaderSprite = new("events/prison");

    public static string GetScreenLink() => "Kingdom/Palace/Prison";

    public override string GetScreenNameForAnalytics() => "SCREEN_PRISON";

    public override bool ShouldPauseGameWhenEntering() => true;

    protected override string GetTitle() => GetString("prison_title");

    protected override List<VeyrandNpc> GetItems() => engine.GetAllImprisonedNpcsByJailor(GetPlayerNpc(false));

    protected override void UpdateUi()
    {
        base.UpdateUi();
        var count = GetItems().Count;
        PrisonCapacityLabel.Text = GetString("prison_capacity_label", count, engine.GetPrisonCapacity(GetPlayerNpc(false)));
        EmptyView.Visible = count == 0;
    }

    protected override PrisonCell AddCell(VeyrandNpc item)
    {
        var cell = base.AddCell(item);
        cell.SetPrisoner(item, GetWorld().CurrenDayIndex - engine.GetImprisonedNpcPrisonData(item).JailingStartDay);
        cell.CellButton.RemoveAllListeners();
        cell.CellButton.Clicked += () => Run(() => OnPrisonerClick(item));
        return cell;
    }

    private async Task OnPrisonerClick(VeyrandNpc prisoner)
    {
        switch ((PrisonerOption)await OpenOptionsMenu(RichText.Escape(prisoner.FirstName), "prison_prisoner_options"))
        {
            case PrisonerOption.Free when await IsSure(prisoner, GetString("prison_free_prisoner_hint", RichText.Escape(prisoner.FirstName))):
                engine.ReleaseNpcFromPrison(GetPlayerNpc(false), prisoner);
                OnSuccess("prison_free_prisoner_success", prisoner);
                break;
            case PrisonerOption.Execute when await IsSure(prisoner, GetExecutionHint(prisoner) + WarTexts.GetPriceOfDeath(GetPlayerNpc(false), prisoner)):
                if (VeyrandDiplomazuRevoru.Instance.ExecuteNpc(GetPlayerNpc(false), prisoner))
                {
                    OnSuccess("npc_execute_success", prisoner);
                }
                else
                {
                    ToastWithTranslation("activities_not_any_more");
                }

                break;
            case PrisonerOption.SeeDetails:
                SeeNpcDetails(prisoner);
                break;
        }
    }

    private string GetExecutionHint(VeyrandNpc prisoner)
    {
        var name = RichText.Escape(prisoner.FirstName);
        return prisoner.GetHighestJob()?.Type == VeyrandNpcJob.JobType.Courtisan
            ? DataContainer.Instance.ProceduralTextEngine.ReplaceGenderTexts(GetString("npc_execute_confirm_courtisan", name), prisoner)
            : GetString("npc_execute_confirm", name);
    }

    /// <summary>The dead can neither be freed nor beheaded, whatever the player says.</summary>
    private async Task<bool> IsSure(VeyrandNpc prisoner, string question) =>
        !prisoner.IsDead && !prisoner.IsDying
        && await DisplayConfirmPopup(RichText.Escape(prisoner.FirstName), question, false, ConfirmPopupHeaderSprite)
        && engine.IsNpcImprisoned(prisoner.Id, false);

    private void OnSuccess(string key, VeyrandNpc prisoner)
    {
        UpdateUi();
        Toast(GetString(key, RichText.Escape(prisoner.FirstName)));
        PlaySound(FxManager.AvailableSounds.SUCCESS);
    }
}
