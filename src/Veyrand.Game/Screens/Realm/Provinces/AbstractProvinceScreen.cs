/*
 * Shared entry path for screens that show a province: a forward visit looks the province up from
 * the arguments, while a return keeps the one already held. CanShow then decides between filling
 * the screen through UpdateUi and leaving it.
 */
using Veyrand.Core.Realm;
using Veyrand.Game.Screens.Play;
using Veyrand.Game.UI;

namespace Veyrand.Game.Screens.Realm;

/// <summary>A screen about one side of a province.</summary>
public abstract class AbstractProvinceScreen : AbstractPlayerScreen
{
    protected VeyrandProvince selectedProvince;

    public override void OnNavigateTo(INavigationArgs args, bool fromBack)
    {
        base.OnNavigateTo(args, fromBack);
        if (!fromBack)
        {
            // Arguments of another type give null, which the default CanShow turns down.
            selectedProvince = args is ProvinceDetailsArgs details ? GetWorld().GetProvinceById(details.ProvinceId) : null;
        }

        ShowOrLeave(CanShow(fromBack), UpdateUi);
    }

    protected virtual bool CanShow(bool fromBack) => selectedProvince != null;

    protected abstract void UpdateUi();
}
