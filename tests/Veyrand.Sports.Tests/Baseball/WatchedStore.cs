using System.Reflection;
using Veyrand.Core.Foundation;
using Veyrand.Sports.Common;

namespace Veyrand.Sports.Tests.Baseball;

/// <summary>Stands in front of the league's store: notes the game days that are written, and fails where it is told to.</summary>
public class WatchedStore : DispatchProxy
{
    private IDataSaver store;

    public List<string> SavedDayIds { get; } = [];

    public Predicate<string> IsFailing { get; set; } = _ => false;

    public static WatchedStore Install()
    {
        var proxy = Create<IDataSaver, WatchedStore>();
        var watched = (WatchedStore)proxy;
        (watched.store, DataContainer.Instance.DataSaver) = (DataContainer.Instance.DataSaver, proxy);
        return watched;
    }

    protected override object Invoke(MethodInfo targetMethod, object[] args)
    {
        if (targetMethod.Name is nameof(IDataSaver.Save) or nameof(IDataSaver.Delete) && IsFailing((string)args[0]))
        {
            throw new IOException("The disk is gone");
        }

        if (args is [_, GameDay day, _])
        {
            SavedDayIds.Add(day.id);
        }

        return targetMethod.Invoke(store, args);
    }
}
