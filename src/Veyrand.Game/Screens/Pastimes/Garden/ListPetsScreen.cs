using Veyrand.Core.Foundation;
using Veyrand.Core.Pastimes;
using Veyrand.Core.Platform;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>The garden of beasts: every creature that lives there, and the cages that are still empty.</summary>
public sealed class ListPetsScreen : AbstractPickerScreen<VeyrandPetMetadata, PetCell>
{
    private VeyrandPetInstance selectedPet;
    private VeyrandPetMetadata selectedPetMetadata;

    public RichLabel CountLabel;
    public PetDetailsPopup DetailsPopup;
    public Sprite PopupHeaderSprite = new("pieces/motifs/garden");
    public List<AudioClip> ListFavoritePetSfx = [new("bell-1"), new("bell-2")];

    private static VeyrandGardenEngine Engine => VeyrandGardenEngine.Instance;

    public static string GetScreenLink() => "Kingdom/Garden/ListPets";

    public override string GetScreenNameForAnalytics() => "SCREEN_PETS";

    public override bool ShouldPauseGameWhenEntering() => true;

    public void OnRenameClick() => Run(async () =>
    {
        var pet = selectedPet;
        var answer = await RenameNpcDialog.CreateInstance(null, this).Show(RichText.Escape(pet.Name), pet.Name, PopupHeaderSprite);
        var name = Strings.CleanInput(answer);
        if (!string.IsNullOrEmpty(name) && name != pet.Name)
        {
            pet.Name = name;
            ShowDetails();
            UpdateUi();
        }
    });

    public void OnSetAsMainPetClick()
    {
        Engine.SetFavoritePet(selectedPet);
        ShowDetails();
        Toast(GetString("pets_set_main_success", RichText.Escape(selectedPet.Name)));
        UpdateUi();
        PlayAudioClip(ListFavoritePetSfx[Random.Shared.Next(ListFavoritePetSfx.Count)], true, true);
    }

    protected override void OnCreated()
    {
        ShouldScrollToTopOnRefresh = false;
        DetailsPopup.SetActive(false);
        DetailsPopup.DetailsPopupRenameButton.Clicked += OnRenameClick;
        DetailsPopup.DetailsPopupFavoriteButton.Clicked += OnSetAsMainPetClick;
    }

    protected override string GetTitle() => GetString("pets_title");

    protected override List<VeyrandPetMetadata> GetItems() => Engine.GardenMetadatas.ListPetMetadatas.OrderBy(pet => pet.Rarity).ToList();

    protected override PetCell AddCell(VeyrandPetMetadata item)
    {
        var cell = base.AddCell(item);
        var pet = Engine.GetPetInstanceFromId(item.Id);
        cell.SetPet(item, pet, Engine.IsPetUnlocked(item), IsFavorite(pet));
        cell.CellButton.RemoveAllListeners();
        cell.CellButton.Clicked += () => OnPetClick(item, pet);
        return cell;
    }

    protected override void UpdateUi()
    {
        base.UpdateUi();
        CountLabel.Text = GetString("pets_count", Engine.GetGardenData().GetUnlockedPetsCount(), Engine.GardenMetadatas.ListPetMetadatas.Count);
    }

    private static bool IsFavorite(VeyrandPetInstance pet) => pet != null && pet.Id == Engine.GetFavoritePetId();

    private void OnPetClick(VeyrandPetMetadata species, VeyrandPetInstance pet)
    {
        if (pet == null)
        {
            ToastWithTranslation("pets_locked");
            return;
        }

        (selectedPet, selectedPetMetadata) = (pet, species);
        ShowDetails();
        DetailsPopup.Show();
    }

    private void ShowDetails() => DetailsPopup.SetPet(selectedPetMetadata, selectedPet, IsFavorite(selectedPet));
}
