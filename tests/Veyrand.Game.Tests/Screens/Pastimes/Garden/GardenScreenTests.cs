using Microsoft.Xna.Framework.Input;
using Veyrand.Core.Characters;
using Veyrand.Core.Pastimes;
using Veyrand.Game.Screens.Pastimes;
using Veyrand.Game.Tests.Support;
using Xunit;

namespace Veyrand.Game.Tests.Screens.Pastimes;

public sealed class GardenScreenTests
{
    private static VeyrandGardenEngine Engine => VeyrandGardenEngine.Instance;

    [Fact]
    public void A_creature_gets_another_name_and_becomes_the_favourite() => GameDriver.PlayWorld(game =>
    {
        for (var i = 0; i < 9; i++)
        {
            Assert.True(Engine.UnlockPetWithRarity(VeyrandCharacterEngine.Instance.GetPlayerNpc(false), (VeyrandTournamentItemMetadata.ItemRarity)(i % 4)));
        }

        // Drawn names can come twice.
        var pet = Engine.GetGardenData().ListPets[0];
        pet.Name = "Stowaway";
        game.OpenScreen(ListPetsScreen.GetScreenLink());
        game.SavePicture("garden-1-cages");
        game.Click(pet.Name);
        game.WaitSeconds(0.6f);
        game.Click("Another name");
        game.WaitSeconds(0.6f);
        game.Type("Bishop <b>");
        game.Press(Keys.Enter);
        game.WaitSeconds(0.6f);
        game.Click("Make it my favourite");
        game.WaitSeconds(0.6f);
        game.SavePicture("garden-2-favourite");

        Assert.Same(pet, Engine.GetFavoritePetData());
        Assert.Equal("Bishop b", pet.Name);
        Assert.Null(game.TryFind("Make it my favourite"));
    });
}
