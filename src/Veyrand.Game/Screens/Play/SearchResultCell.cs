using Veyrand.Game.Screens.Realm;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Play;

/// <summary>One result of a search: a face for a person, a coat of arms for a province, the whole row for a county.</summary>
public sealed class SearchResultCell : OrvantaComponent
{
    private SearchResult result;

    public Button Card;
    public ProvinceCountyCell CountyCell;
    public AvatarView AvatarView;
    public KingdomBlazonView KingdomBlazonView;
    public RichLabel Title;
    public RichLabel Text;
    public RelationshipCard RelationshipCard;

    public void SetResult(SearchResult result)
    {
        this.result = result;
        Card.Visible = result.FillCounty == null;
        CountyCell.SetActive(!Card.Visible);
        CountyCell.TutorialCursor.SetActive(false);
        result.FillCounty?.Invoke(CountyCell);
        Title.Text = result.Title;
        Text.Text = result.Text;
        AvatarView.SetActive(result.Npc != null);

        // Strangers have no opinion of each other yet.
        RelationshipCard.SetActive(result.Relationship != null);
        KingdomBlazonView.SetActive(result.Kingdom != null);
        if (result.Npc != null)
        {
            AvatarView.SetNpc(result.Npc);
            RelationshipCard.SetRelationship(result.Relationship);
        }

        if (result.Kingdom != null)
        {
            KingdomBlazonView.SetKingdom(result.Kingdom);
        }
    }

    public void OnClick() => result.Open();
}
