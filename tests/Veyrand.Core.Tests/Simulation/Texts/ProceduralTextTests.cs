using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;
using Veyrand.Core.Simulation;
using Veyrand.Core.Tests.Support;
using Xunit;

namespace Veyrand.Core.Tests.Simulation;

public sealed class ProceduralTextTests
{
    [Theory]
    [InlineData("Aude", "Aude")]
    [InlineData("", "Valcourt")]
    public void A_plot_sentence_names_its_hero_and_leaves_no_token(string firstName, string hero)
    {
        using var game = TestGame.Start();

        for (var i = 0; i < 100; i++)
        {
            var sentence = DataContainer.Instance.ProceduralTextEngine.GeneratePlot("Valcourt", firstName);
            Assert.Contains($", {hero} ", sentence);
            Assert.DoesNotMatch("[A-Z]{3}|[_{}|]|  | ,", sentence);
        }
    }

    [Theory]
    [InlineData("[producer:job]", Npc.NpcType.Coach, "<coach>")]
    [InlineData("[producer:Job]", Npc.NpcType.Scout, "<scout>")]
    [InlineData("[producer:job]", Npc.NpcType.Chef, "<chef>")]
    [InlineData("[producer:city]", Npc.NpcType.Chef, "<>")]
    [InlineData("[producer:job]", null, "<>")]
    public void A_marker_names_the_trade_of_whom_the_text_is_about_or_vanishes(string marker, Npc.NpcType? type, string text)
    {
        var producer = new NpcTextProducer { MinorCoachLabel = "coach", ScoutLabel = "scout", ChefLabel = "chef" };
        producer.ListInterestingContextTypes.Add(BaseTextProducer.ContextType.Job);
        var engine = new BaseProceduralTextEngine { ProceduralTextMetadata = new ProceduralTextMetadata { NpcTextProducer = producer } };
        engine.SetContextNpc(type == null ? null : new Worker(type.Value));

        Assert.Equal(text, engine.ReplaceTextWithProducers($"<{marker}>"));
    }

    private sealed class Worker(Npc.NpcType trade) : GenericNpc
    {
        public override NpcType GetNpcType() => trade;
    }
}
