/*
 * Opens each screen in a small window and draws it once on black and once on white; what differs
 * is where the background shows through. A further test checks that a screen opened directly gets
 * the black background. The pictures need the virtual screen that the class fixture provides.
 */
using Kelu.Window;

namespace Kelu.Tests;

/// <summary>What lies behind a screen depends on the way there, so none may let it shine through.</summary>
[Trait("Speed", "Slow")]
public class BackgroundTests : GameTest, IClassFixture<VirtualScreen>
{
    const int Width = 320, Height = 180;

    /// <summary>The menus and the mini-games.</summary>
    public static TheoryData<string> Screens =>
        [.. GameContent.Catalogue.SceneNames.Where(static name => name.StartsWith('M'))];

    [Fact]
    public void AScreenThatIsOpenedDirectlyLiesOnThePlayersBackground()
    {
        Launch.Open(Menu_FishingGame.SceneName);
        Hand.Wait(1);
        Assert.Equal(Color.Black, qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_Sys_BEFORE)!.Background);
    }

    [Theory]
    [MemberData(nameof(Screens))]
    public void AScreenLooksTheSameOnBlackAndOnWhite(string scene)
    {
        using var window = GameWindow.Open("Test", (Width, Height), forPlayer: false)!;
        World.WindowSize = window.Size;
        (window.Renderer.Quality, window.Renderer.KeepsStillLayer) = (Quality.Low, false);
        Launch.Open(scene);
        // The scene gets four seconds to build up, so that its opening is not judged.
        Hand.Wait(4);

        // Single colour values are compared, not whole pixels. A place that lets 10 percent
        // through differs by about 25 and counts, while differences up to 12 are tolerated.
        int different = PictureOn(Color.Black).Zip(PictureOn(Color.White))
            .Count(static pair => Math.Abs(pair.First - pair.Second) > 12);

        Assert.True(different < 100, $"{different} values differ.");

        // No game time passes between the two pictures, so movement in the scene cannot make them
        // differ.
        byte[] PictureOn(Color background)
        {
            qzModel_Camera.Set_BackgroundColor(background);
            var picture = new Texture("Picture", Width, Height);
            window.Renderer.Capture(0, 0, picture);
            return picture.Pixels.ToArray();
        }
    }
}
