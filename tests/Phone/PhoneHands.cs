using Scamper.Phone;

namespace Scamper.Tests;

/// <summary>Works the phone's pages with real presses.</summary>
public static class PhoneHands
{
    extension(TestGame game)
    {
        public VirtualPhone Phone => VirtualPhone.Current!;

        /// <summary>The plain page that is open, if any.</summary>
        public Sheet? Page => game.Phone.Screen.Page as Sheet;

        /// <summary>Changes how the phone answers from now on.</summary>
        public void Answer(AnswerManner manner) => game.Phone.Profile = game.Phone.Profile with { Answers = manner };

        /// <summary>Presses the blue button, and steps the frame in which the game gets the answer.</summary>
        public void ConfirmPage() => game.Press(page => page.blue);

        /// <summary>Presses the closing button, and steps the frame in which the game gets the answer.</summary>
        public void ClosePage() => game.Press(page => page.grey.Owner.Active ? page.grey : page.blue);

        void Press(Func<Sheet, Button> button)
        {
            var page = Assert.IsType<Sheet>(game.Phone.Screen.Page);
            while (!page.IsReady) game.Step();
            game.Player.Tap(button(page).Owner);
            game.Step();
        }
    }
}
