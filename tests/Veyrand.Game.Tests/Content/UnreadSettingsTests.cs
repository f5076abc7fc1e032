/*
 * Compares what the catalogues set with what the compiled code of two assemblies reads, and fails
 * with a list of the settings that nothing reads. The settings come from CatalogueLint by
 * reflection, and GetReadMembers finds the reads by walking the IL with Cecil. Both sides meet as
 * pairs of a type's full name and a member's name, so the two spellings must agree.
 */
using System.Reflection;
using Mono.Cecil;
using Mono.Cecil.Cil;
using Veyrand.Core.Platform;
using Veyrand.Core.Tests.Content;
using Veyrand.Game.Host;
using Xunit;

namespace Veyrand.Game.Tests.Content;

public sealed class UnreadSettingsTests
{
    /// <summary>These only list the texts for the translators.</summary>
    private static readonly string[] ListsOfTexts = ["GetListOfTextAndTranslations", "GetListTranslatables", "GetTranslatableKey"];

    /// <summary>Notes for whoever writes the catalogues.</summary>
    private static readonly string[] Notes =
    [
        "VeyrandTriggerEvent.HasConditions", "VeyrandRandomEvent.EventCategory", "HelpMessage.Id", "ReligiousLeaderDialog.id", "VeyrandReligionMetadata.Family",
        "VeyrandOrderMetadata.Type", "VeyrandForgeResourceRecipe.DebugName", "VeyrandForgeCraftRecipe.DebugName", "Achievement.Difficulty",

        // The leagues' stories read it.
        "ProceduralTextMetadata.ListCompleteJobs",
    ];

    [Fact]
    public void Whatever_a_catalogue_sets_is_read_by_the_game()
    {
        var read = GetReadMembers(typeof(IAssetStore).Assembly, typeof(VeyrandWindow).Assembly);

        var unread = new CatalogueLint(new AssetStore()).GetSettings()
            .Where(setting => !read.Contains((setting.Key.DeclaringType.FullName, setting.Key.Name)))
            .Where(setting => !Notes.Contains($"{setting.Key.DeclaringType.Name}.{setting.Key.Name}"))
            .Select(setting => $"{setting.Value}.{setting.Key.Name}: no rule reads it")
            .ToList();

        Assert.True(unread.Count == 0, string.Join('\n', unread));
    }

    private static HashSet<(string Type, string Member)> GetReadMembers(params Assembly[] assemblies)
    {
        var read = new HashSet<(string, string)>();
        foreach (var assembly in assemblies)
        {
            using var module = ModuleDefinition.ReadModule(assembly.Location);
            // A read inside the listing methods does not count, or a text that is only listed
            // would pass as used.
            foreach (var method in module.GetTypes().SelectMany(type => type.Methods).Where(method => method.HasBody && !ListsOfTexts.Contains(method.Name)))
            {
                foreach (var instruction in method.Body.Instructions)
                {
                    // Only loads of instance fields and calls of getters count. A store or a
                    // setter call does not show that a value is used.
                    if (instruction.OpCode.Code is Code.Ldfld or Code.Ldflda && instruction.Operand is FieldReference field)
                    {
                        Add(field.DeclaringType, field.Name);
                    }
                    else if (instruction.Operand is MethodReference called && called.Name.StartsWith("get_", StringComparison.Ordinal))
                    {
                        // Drops the four characters of the prefix, so get_Family becomes Family.
                        Add(called.DeclaringType, called.Name[4..]);
                    }
                }
            }
        }

        return read;

        // GetElementType takes off generic arguments. Cecil writes a nested type as Outer/Inner
        // and reflection as Outer+Inner, hence the replacement.
        void Add(TypeReference type, string member) => read.Add((type.GetElementType().FullName.Replace('/', '+'), member));
    }
}
