namespace Scamper.Studio;

static class Program
{
    static int Main(string[] arguments) => arguments switch
    {
        ["bake", var folder] => Bake(folder),
        _ => Explain(),
    };

    static int Bake(string folder) => Bakery.Bake(typeof(Program).Assembly, folder).Failed.Length == 0 ? 0 : 1;

    static int Explain()
    {
        Console.Error.WriteLine("Scamper.Studio bake FOLDER    makes the models, clips, sounds and roads that have changed");
        return 2;
    }
}
