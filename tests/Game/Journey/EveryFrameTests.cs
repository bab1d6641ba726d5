namespace Kelu.Tests;

/// <summary>
/// A click does the same in every frame in which its button listens, whatever else begins or ends just then. Each is made in a run
/// of its own.
/// </summary>
[Trait("Speed", "Slow")]
public class EveryFrameTests : GameTest
{
    /// <summary>A screen that has offered the same for so many frames is at rest. Behind a result Kelu still moves.</summary>
    const int RestingFrames = 20, RestingFramesOfResult = 180;

    static string Sight => $"{Scenes.Current}: {string.Join(", ", KindsOfButtons().Select(static kind => kind.Key).Order())}";

    [Theory]
    [InlineData("MG_MiniGameResult", 0)]
    [InlineData("MG_MiniGameResult", 3)]
    [InlineData("MG_MiniGameResult", 1, PlayMode.Dojo)]
    [InlineData("MG_MiniGameResult", 1, PlayMode.Challenge)]
    [InlineData("Menu_FirstPlayAnim")]
    [InlineData("Menu_GameHouse")]
    [InlineData("Menu_GameSelect")]
    [InlineData("Menu_GetPresent")]
    [InlineData("Menu_HappyFarm")]
    [InlineData("Menu_ItemStore")]
    [InlineData("Menu_JissekiMenu")]
    [InlineData("Menu_PicsPuzzle")]
    [InlineData("Menu_SelectChallenge")]
    [InlineData("Menu_SelectToolColor")]
    [InlineData("Menu_Title")]
    [InlineData("Menu_TopMenu2")]
    public void AButtonDoesTheSameInEveryFrame(string scene, int stars = 3, PlayMode mode = PlayMode.Recipe)
    {
        foreach (var (button, frames) in Watch())
        {
            string calm = Click(button, frames[^1], wanted: null);
            foreach (int frame in frames) Assert.Equal((frame, calm), (frame, Click(button, frame, calm)));
        }

        void Arrive()
        {
            Restart();
            Launch.Open(scene, new() { Stars = stars, Mode = mode });
        }

        Dictionary<string, List<int>> Watch()
        {
            Arrive();
            Dictionary<string, List<int>> framesOfButtons = [];
            string sight = "";
            for (int frame = 1, rested = 0; rested < (stars < 3 ? RestingFramesOfResult : RestingFrames); frame++)
            {
                Hand.Frames();
                rested = Sight == sight && framesOfButtons.Count > 0 ? rested + 1 : 0;
                sight = Sight;
                foreach (var kind in KindsOfButtons())
                {
                    framesOfButtons.TryAdd(kind.Key, []);
                    framesOfButtons[kind.Key].Add(frame);
                }
            }
            return framesOfButtons;
        }

        string Click(string button, int frame, string? wanted)
        {
            Arrive();
            Hand.Frames(frame);
            Hand.Tap(KindsOfButtons().First(kind => kind.Key == button).First().Object);
            Hand.TryWaitUntil(() => Sight == wanted, 10);
            return Sight;
        }
    }

    /// <summary>Of many alike, such as the recipes of a page, one is enough.</summary>
    static IEnumerable<IGrouping<string, task_SpriteButton>> KindsOfButtons() =>
        RecipePlayer.OfferedButtons.GroupBy(static button => button.Object.Name.TrimEnd([.. "0123456789_"]));
}
