using System.Globalization;
using Veyrand.Core.Pastimes;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Pastimes;

/// <summary>A knight's seven abilities in a row of small figures.</summary>
public sealed class TournamentSkillsView : OrvantaComponent
{
    public Figure[] Figures;

    public void SetKnight(VeyrandTournamentKnight knight)
    {
        int[] values =
        [
            knight.AttributeAttack, knight.AttributeDefense, knight.AttributeVitality,
            knight.WeaponLance, knight.WeaponSword, knight.WeaponAxe, knight.WeaponArchery,
        ];
        for (var i = 0; i < Figures.Length; i++)
        {
            Figures[i].Text = values[i].ToString(CultureInfo.CurrentCulture);
        }
    }

    protected override void OnCreated()
    {
        var types = GetStringArray("tournaments_types");
        for (var i = 0; i < types.Length; i++)
        {
            Figures[i + 3].Sprite = Disciplines.GetIcon((VeyrandCompetitionMetadata.CompetitionTypes)i);
            Figures[i + 3].Tooltip = GetString("tournaments_skill", types[i]);
        }
    }
}
