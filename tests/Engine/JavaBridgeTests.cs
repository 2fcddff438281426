/*
 * Registers an object under a Java class name and calls its methods by name, checking that
 * overloads are chosen by argument and that a call which cannot be served logs an error and gives
 * an empty value.
 */
namespace Scamper.Tests;

public sealed class JavaBridgeTests
{
    [Fact]
    public void OnlyWhatAClassOffersCanBeCalled()
    {
        using var game = new TestGame();
        JavaBridge.Register("a.B", new Sample());
        var sample = JavaBridge.GetClass("a.B")!;
        Assert.Null(JavaBridge.GetClass("a.C"));
        // The brackets pass one argument that is null; a bare null would stand for the whole
        // argument list.
        Assert.Equal(("int", "text"), (sample.Call<string>("kind", 1), sample.Call<string>("kind", [null])));
        Assert.Empty(game.Errors);

        Assert.All([sample.Call<string>("kind", 1f), sample.Call<string>("hidden"), sample.Call<string>("ToString"), sample.Call<string>("fail")],
            Assert.Empty);
        Assert.Equal(0, sample.Call<int>("kind", 1));
        // Four failed text calls, and one that asked for an int from a method that returns text.
        Assert.Equal(5, game.Errors.Count);
    }

    sealed class Sample
    {
        public string kind(int value) => "int";

        public string kind(string? value) => "text";

        public string fail() => throw new InvalidOperationException();

        internal string hidden() => "secret";
    }
}
