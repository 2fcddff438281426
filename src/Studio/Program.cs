namespace Scamper.Studio;

static class Program
{
    static void Main() { }
}
