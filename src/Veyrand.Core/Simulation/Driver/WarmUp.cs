using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using Veyrand.Core.Characters;
using Veyrand.Core.Foundation;

namespace Veyrand.Core.Simulation;

/// <summary>
/// The runtime compiles each method when it is first called, which would stop the game at the first war, the first event and the
/// first save. This has it done behind the menu instead, and reads the catalogues. It runs no rule and rolls none of the game's dice.
/// </summary>
public static class WarmUp
{
    private const BindingFlags OwnMembers =
        BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>Ends when all is done. Nobody has to wait for it: what isn't ready yet is made when it is needed.</summary>
    public static Task Work { get; private set; } = Task.CompletedTask;

    /// <summary>Why a catalogue can't be read, so that there can be no game; null when all is well.</summary>
    public static Exception Fault { get; private set; }

    /// <summary>Readies the core, and then compiles whatever else is given.</summary>
    public static void Begin(params Assembly[] more) => Work = Task.Factory.StartNew(
        () =>
        {
            RandomExtension.KeepThisThreadApart();
            Fault = Try(VeyrandGameEngine.ReadCataloguesAhead);
            Try(SaveSerializer.Prepare);
            Try(() => JsonConverter.Prepare(typeof(VeyrandTriggerEvent), typeof(VeyrandRandomEvent)));
            Try(UseLibraryForms);
            foreach (var assembly in (Assembly[])[typeof(WarmUp).Assembly, typeof(Newtonsoft.Json.JsonConvert).Assembly, .. more])
            {
                Try(() => Compile(assembly));
            }
        },
        CancellationToken.None,
        TaskCreationOptions.LongRunning,
        TaskScheduler.Default);

    private static Exception Try(Action step)
    {
        try
        {
            step();
            return null;
        }
        catch (Exception exception)
        {
            Logger.LogException(exception);
            return exception;
        }
    }

    /// <summary>The library's generic code exists only once it has run with our kinds of keys; these are the ones that the days use most.</summary>
    private static void UseLibraryForms()
    {
        List<string> words = ["north", "south", "east", "west"];
        var lengths = words.Select(word => word.Length).Distinct().ToDictionary(length => length, length => length);
        _ = lengths.Sum(pair => pair.Value) + lengths.Keys.ToList().Count + lengths.Values.Max();
        _ = words.Sum(word => word.Length) + words.Sum(word => (float)word.Length) + words.Average(word => word.Length);
        _ = words.OrderBy(word => word.Length).Take(2).ToList();
        _ = words.OrderBy(word => (VeyrandNpcJob.JobType?)word.Length).ToList();
        _ = words.ToDictionary(word => word, word => word).OrderBy(pair => pair.Key.Length).ToList();
        _ = words.GroupBy(word => word.Length).ToDictionary(group => group.Key, group => group.ToList()).GetValueOrDefault(0);
        _ = words.OrderBy(word => (VeyrandNpcJob.JobType)word.Length).ThenBy(word => (int?)word.Length).ToList();
        _ = words.GroupBy(word => (VeyrandNpcJob.JobType)word.Length).OrderBy(group => group.Key).SelectMany(group => group).ToList();
        _ = words.Select(word => (word, word.Length)).OrderByDescending(pair => pair.Length).Select(pair => pair.word).ToList();
        _ = words.Where(word => word != "").Select(word => (word, word.Length)).OrderBy(pair => pair.Length).Select(pair => pair.word).ToList();
        _ = words.ToDictionary(word => (word, word)).Remove(("", ""));
        foreach (var word in words.OrderByDescending(word => word.Length))
        {
            _ = Regex.Replace($"{word.UcFirst().LcFirst()} {word.Length}", @"(?<!\b[Tt]he )" + word, match => match.Value);
        }
    }

    private static void Compile(Assembly assembly)
    {
        foreach (var type in assembly.GetTypes().Where(type => !type.ContainsGenericParameters))
        {
            foreach (var method in type.GetMethods(OwnMembers).Concat<MethodBase>(type.GetConstructors(OwnMembers)))
            {
                if (!method.ContainsGenericParameters && method.GetMethodBody() != null)
                {
                    // Only a method that has an address is compiled.
                    method.MethodHandle.GetFunctionPointer();
                    RuntimeHelpers.PrepareMethod(method.MethodHandle);
                }
            }
        }
    }
}
