using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Realm;

/// <content>Nobody gets the first name or the face of a living neighbour while others are free.</content>
public static partial class VeyrandKingdomGenerator
{
    // When all are taken, it is least confusing to share with somebody who holds no land, and most with one's own family.
    private const int WeightOfNeighbour = 1;
    private const int WeightOfLord = 100;
    private const int WeightOfKin = 10000;

    /// <summary>A child is named, and looks, as its family's people do, wherever it is born and wherever its brothers and sisters live.</summary>
    private static void NameAfterFamily(VeyrandNpc child, VeyrandKingdom kingdom, VeyrandNpc father, VeyrandNpc mother)
    {
        if (child.CharacterCulture != kingdom.Culture)
        {
            child.GenerateFirstNameFromGender(DataContainer.Instance.ProceduralTextEngine.ProceduralTextMetadata);
            child.GenerateAvatar();
        }

        var characters = VeyrandCharacterEngine.Instance;
        List<VeyrandNpc> kin = [mother, .. characters.GetListNpcChildren(mother)];
        if (father != null)
        {
            kin.Add(father);
            kin.AddRange(characters.GetListNpcChildren(father));
        }

        TellApart(child, characters.GetKingdomIndex(kingdom.Id), kin);
    }

    private static void TellApart(VeyrandNpc npc, List<VeyrandNpc> neighbours, List<VeyrandNpc> kin)
    {
        var names = DataContainer.Instance.ProceduralTextEngine.ProceduralTextMetadata;
        npc.SetFirstName(ChooseRarest(npc, other => other.EnglishFirstName, () => npc.ListPossibleFirstNames(names), neighbours, kin));
        if (TranslationService.Instance.AreTranslationsEnabled())
        {
            // Gregorius and Gregory are one name in French. The game's dice must not know of it.
            var local = RandomExtension.ReadWithOwnDice(npc.Id, () => ChooseRarest(
                npc, other => other.FirstName, () => npc.ListPossibleFirstNames(names).ConvertAll(Glossary.TranslateName), neighbours, kin));
            npc.SetFirstName(npc.EnglishFirstName, local);
        }

        npc.Avatar = ChooseRarest(npc, other => other.Avatar, npc.ListPossibleAvatars, neighbours, kin);
    }

    private static string ChooseRarest(
        VeyrandNpc npc, Func<VeyrandNpc, string> read, Func<List<string>> listChoices, List<VeyrandNpc> neighbours, List<VeyrandNpc> kin)
    {
        var own = read(npc);
        if (!neighbours.Exists(IsAlike) && !kin.Exists(IsAlike))
        {
            return own;
        }

        var weights = new Dictionary<string, int>();
        neighbours.ForEach(other => Weigh(other, other.HasAnyRulingTitle() ? WeightOfLord : WeightOfNeighbour));
        kin.ForEach(other => Weigh(other, WeightOfKin));
        return listChoices().GroupBy(choice => weights.GetValueOrDefault(choice)).MinBy(group => group.Key)?.ToList().Sample() ?? own;

        bool IsAlike(VeyrandNpc other) => other != npc && !other.IsDead && read(other) == own;

        void Weigh(VeyrandNpc other, int weight)
        {
            if (other != npc && !other.IsDead && read(other) is { } taken)
            {
                weights[taken] = weights.GetValueOrDefault(taken) + weight;
            }
        }
    }
}
