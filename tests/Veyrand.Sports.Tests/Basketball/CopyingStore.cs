using System.Reflection;
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;
using Veyrand.Sports.Tests.Support;

namespace Veyrand.Sports.Tests.Basketball;

/// <summary>Stands in front of the league's store and copies game days on their way in and out, as a disk does.</summary>
public class CopyingStore : DispatchProxy
{
    private IDataSaver store;

    public static void Install()
    {
        var proxy = Create<IDataSaver, CopyingStore>();
        (((CopyingStore)proxy).store, DataContainer.Instance.DataSaver) = (DataContainer.Instance.DataSaver, proxy);
    }

    protected override object Invoke(MethodInfo targetMethod, object[] args) => Copy(targetMethod.Invoke(store, [.. args.Select(Copy)]));

    private static object Copy(object value) => value is GameDay day ? TestLeague.SaveAndLoad(day) : value;
}
