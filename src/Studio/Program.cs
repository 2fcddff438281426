/*
 * Turns the command line into one studio command and the exit code of the process. Main sets up
 * the log and hands the words to Run, which picks the first pattern that fits the whole list of
 * them. Checks and bakes turn their outcome into 0 or 1 here, the other commands go through
 * Command.Run, whose result is passed on, and whatever fits no pattern gets the usage text and 2.
 */
using Scamper.Game;
using Scamper.Studio.Editing;

namespace Scamper.Studio;

static class Program
{
    /// <summary>
    /// Only Explain prints this text. Run matches by its own patterns, so a new command needs both
    /// a line here and an arm there.
    /// </summary>
    const string Usage = """
        ./studio bake                                    makes the models, sounds, roads and pool-size lists whose descriptions have changed
        ./studio check [SHARD SHARDS]                    looks for mistakes in the content, or runs one shard of that check
        ./studio check Road_1_2                          looks for mistakes in one road, or with Road_1 in all of a scene
        ./studio pools                                   prints the pool-size lists
        ./studio find TEMPLATE NAME                      prints file and line of each object of that name
        ./studio rename TEMPLATE NAME NEW                renames those objects, and the links to them
        ./studio replace TEMPLATE NAME MODEL [--delete]  puts the template MODEL beside them, or in their place, with their hazard settings
        ./studio animate TEMPLATE CLIP_A CLIP_B          lets the objects "hailang a" and "hailang b" play the clips of two models
        ./studio unused-sounds                           names the sounds that the table of sounds does not use
        ./studio update-list                             writes a sample of the configuration server's list of files
        """;

    static int Main(string[] arguments)
    {
        EngineLog.UseUtf8();
        return Run(arguments);
    }

    /// <summary>
    /// A shard counts from 0: "check 3 4" runs the last of four, while "check 4 4" fails the guard,
    /// fits no other arm and ends in the usage text. After "replace" come three words, or four if
    /// the last is "--delete"; any other fourth one is refused.
    /// </summary>
    static int Run(string[] arguments) => arguments switch
    {
        ["bake"] => Bake(Path.Combine(Launch.Home, "baked")),
        ["check"] => ContentCheck.Run() ? 0 : 1,
        ["check", var part, var parts] when int.TryParse(part, out var shard) && int.TryParse(parts, out var shards) && shard >= 0 && shard < shards =>
            ContentCheck.Run(shard, shards) ? 0 : 1,
        ["check", var roads] => ContentCheck.Run(roads) ? 0 : 1,
        ["pools"] => Command.Run(PoolLists.Print),
        ["find", var template, var name] => Command.Run(() => TemplateCommands.Find(template, name)),
        ["rename", var template, var name, var newName] => Command.Run(() => TemplateCommands.Rename(template, name, newName)),
        ["replace", var template, var name, var model, .. [] or ["--delete"]] =>
            Command.Run(() => TemplateCommands.Replace(template, name, model, delete: arguments[^1] == "--delete")),
        ["animate", var template, var clipA, var clipB] => Command.Run(() => TemplateCommands.Animate(template, clipA, clipB)),
        ["unused-sounds"] => Command.Run(MusicManager.test_findNotUse),
        ["update-list"] => Command.Run(WriteUpdateList, Path.Combine(Path.GetTempPath(), "scamper-update-list")),
        _ => Explain(),
    };

    /// <summary>
    /// A single failed item is enough for 1. Trouble with files or access rights is told in one
    /// line; other exceptions pass through.
    /// </summary>
    static int Bake(string folder)
    {
        try
        {
            return Bakery.Bake(typeof(Program).Assembly, folder, ShowProgress).Failed.Length == 0 ? 0 : 1;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"Nothing can be baked into {folder}: {failure.Message}");
            return 1;
        }
    }

    static void WriteUpdateList()
    {
        // Without a new list there is nothing to name, so it returns without a word.
        if (!ConfigUpdateManager.CreateDefaultConfig()) return;
        foreach (var file in Directory.EnumerateFiles(Folders.Data, "*.xml", SearchOption.AllDirectories)) Console.WriteLine($"The list is in {file}");
    }

    /// <summary>A terminal gets one line that counts up; a log gets a line for each tenth.</summary>
    static void ShowProgress(BakeStage stage, int done, int all)
    {
        var things = stage switch { BakeStage.Assets => "models and sounds", BakeStage.Roads => "roads", _ => "pool-size lists" };
        var line = $"Baking {things}: {done} of {all}";
        // The carriage return lets the next count overwrite this one, and only the last ends the
        // line. In a log, whole-number division finds the tenths: of 200, item 20 gives 1 against
        // 0 for item 19 and is written, item 21 gives 1 against 1 and is not. Below 50 items only
        // the last is written.
        if (!Console.IsOutputRedirected) Console.Write(done < all ? $"{line}\r" : $"{line}\n");
        else if (done == all || all >= 50 && done * 10 / all > (done - 1) * 10 / all) Console.WriteLine(line);
    }

    static int Explain()
    {
        Console.Error.WriteLine(Usage);
        // Differs from the 1 of a failed check or bake, so a script can tell a mistyped command
        // from a bad result.
        return 2;
    }
}
