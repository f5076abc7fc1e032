using System.Reflection;
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Platform;

/// <summary>Engines and services are one per process; this forgets them all, so that a test begins like a new run of the program.</summary>
internal static class FreshProcess
{
    public static void Begin()
    {
        DataSaver.ForgetWrites();
        DataContainer.ResetInstance();
        GamePlatform.Map = null;
        GamePlatform.Connect(ServerConnection.Offline());
        AppConsts.OtherGameType = null;
        foreach (var type in typeof(FreshProcess).Assembly.GetTypes().Where(type => !type.ContainsGenericParameters))
        {
            foreach (var field in type.GetFields(BindingFlags.Static | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            {
                if (field is { IsInitOnly: false, FieldType.IsValueType: false } && field.Name is "instance" or "<Instance>k__BackingField")
                {
                    field.SetValue(null, null);
                }
            }
        }
    }
}
