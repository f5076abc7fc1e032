using Veyrand.Core.Characters;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;
using SpellCastingResult = Veyrand.Core.Pastimes.VeyrandSpellMetadata.SpellCastingResult;
using SpellEffectType = Veyrand.Core.Pastimes.VeyrandSpellMetadata.VeyrandSpellEffect.SpellEffectType;

namespace Veyrand.Core.Tests.Pastimes;

public sealed class MagicTests : IDisposable
{
    private readonly TestGame game = TestGame.Start(changeCatalogues: driver =>
    {
        driver.SpellMetadatas.ScamProbability = 0;
        driver.SpellMetadatas.FailureProbability = 0;
        driver.SpellMetadatas.ProbabilityOfOrderInvitation = 100;
    });

    private static VeyrandMagicEngine Engine => VeyrandMagicEngine.Instance;

    private static VeyrandSpellMetadatas Catalogue => Engine.SpellMetadatas;

    private VeyrandNpc Neighbour => VeyrandCharacterEngine.Instance.GetNpcsOfAgeInKingdom(game.Player.CurrentKingdomId).First(npc => npc != game.Player);

    [Fact]
    public void A_witchs_client_earns_her_trust_and_then_the_eye_of_a_lodge()
    {
        game.Player.Gold = 5000;
        game.Player.AttributeLearning = 8;
        var third = Catalogue.GetSpellById("full-barn");
        Assert.False(Engine.IsSpellUnlocked(game.Player, third));
        foreach (var id in new[] { "kind-wind", "elder-honey", "cool-water" })
        {
            var spell = Catalogue.GetSpellById(id);
            Assert.True(Engine.IsSpellUnlocked(game.Player, spell));
            var gold = game.Player.Gold;
            Assert.Equal(SpellCastingResult.Success, Engine.CastSpell(spell, Neighbour));
            Assert.Equal(gold - spell.GetGoldPrice(), game.Player.Gold);
            Assert.Equal(game.World.CurrenDayIndex + 333, Engine.CanCastAnySpellWithCooldown(game.Player));
        }

        Assert.True(Engine.IsSpellUnlocked(game.Player, third));
        Assert.False(Engine.IsSpellUnlocked(game.Player, Catalogue.GetSpellById("clear-hour")));
        Engine.CastSpell(third, game.Player);
        Assert.Contains(game.Driver.ListTriggerEvents, pending => pending.Trigger == VeyrandTriggerEvent.TriggerEvent.MagicOrderInvitation);

        VeyrandOrdersEngine.Instance.NpcJoinsOrder(game.Player, VeyrandOrdersEngine.Instance.GetOrderMetadata("ORDWHIT"));
        Assert.True(Engine.IsNpcMagician(game.Player));
        Assert.Equal(1, Engine.GetMagicianLevel(game.Player));
        var points = Engine.GetMagicPoints(game.Player);
        Engine.CastSpell(Catalogue.GetSpellById("kind-wind"), Neighbour);
        Assert.Equal(points - 2, Engine.GetMagicPoints(game.Player));
        Assert.Equal(7, Engine.GetMagicianOrder(game.Player).PlayerCurrentXp);
        Assert.Empty(game.Failures);
    }

    [Fact]
    public void A_witch_who_runs_off_keeps_the_gold_and_nothing_else_happens()
    {
        Catalogue.ScamProbability = 100;
        game.Player.Gold = 100;
        var spell = Catalogue.GetSpellById("elder-honey");

        Assert.Equal(SpellCastingResult.Scam, Engine.CastSpell(spell, game.Player));

        Assert.Equal(100 - spell.GetGoldPrice(), game.Player.Gold);
        Assert.Equal(0, Engine.CanCastSpellWithCooldown(game.Player, spell));
        Assert.Equal(0, Engine.GetCareerMagic(game.Player).SpellsCasted);
    }

    [Theory]
    [InlineData(0, SpellCastingResult.Success)]
    [InlineData(100, SpellCastingResult.Failure)]
    public void A_spell_changes_whom_it_is_cast_on_and_nobody_else(int failures, SpellCastingResult result)
    {
        Catalogue.FailureProbability = failures;
        var (victim, other) = (Neighbour, VeyrandCharacterEngine.Instance.GetKingdomKing(game.World.ListKingdoms.First(land => land != game.Kingdom).Id));
        var people = new[] { victim, game.Player, other };
        foreach (var spell in Catalogue.ListSpells.FindAll(spell => GetEffects(spell).TrueForAll(effect => Measure(effect, victim) != null)))
        {
            var effects = GetEffects(spell);
            foreach (var npc in people)
            {
                (npc.Health, npc.Gold, npc.LegacyScore, npc.AttributeWar, npc.AttributeLearning, npc.AggressivenessFactor) = (100, 2000, 100, 5, 5, 50);
            }

            var before = people.Select(npc => effects.ConvertAll(effect => Measure(effect, npc))).ToList();
            Assert.Equal(result, Engine.CastSpell(spell, victim));
            game.Player.Gold += spell.GetGoldPrice();

            for (var i = 0; i < people.Length; i++)
            {
                Assert.Equal(
                    effects.Select((effect, index) => (spell.Id, effect.Type, before[i][index] + (i == 0 ? effect.ValueInt : 0))),
                    effects.Select(effect => (spell.Id, effect.Type, Measure(effect, people[i]))));
            }
        }

        List<VeyrandSpellMetadata.VeyrandSpellEffect> GetEffects(VeyrandSpellMetadata spell) =>
            result == SpellCastingResult.Failure ? spell.ListFailureEffects : spell.ListEffects;
    }

    [Theory]
    [InlineData("Catholic", true)]
    [InlineData(null, false)]
    public void The_church_asks_questions_of_its_own_people_only(string faith, bool isAsked)
    {
        Catalogue.ProbabilityOfChurchIntervention = 100;
        game.Player.CurrentReligionId = faith;

        Engine.CastSpell(Catalogue.GetSpellById("kind-wind"), Neighbour);

        Assert.Equal(isAsked, game.Driver.ListTriggerEvents.Any(waiting => waiting.Trigger == VeyrandTriggerEvent.TriggerEvent.MagicReligionIntervention));
    }

    public void Dispose() => game.Dispose();

    /// <summary>What the effect changes in a person; null for what is not of one person alone.</summary>
    private static int? Measure(VeyrandSpellMetadata.VeyrandSpellEffect effect, VeyrandNpc npc) => effect.Type switch
    {
        SpellEffectType.ChangeHealth => npc.Health,
        SpellEffectType.ChangeGold => npc.Gold,
        SpellEffectType.ChangeSacredPoints => npc.SacredPoints,
        SpellEffectType.ChangeLegacyPoints => npc.LegacyScore,
        SpellEffectType.ChangeAttribute => effect.AffectedAttribute == VeyrandNpc.AttributeType.War ? npc.AttributeWar : npc.AttributeLearning,
        SpellEffectType.ChangeAggressiveness => npc.AggressivenessFactor,
        _ => null,
    };
}
