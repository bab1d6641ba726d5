/*
 * Supplies the pictures for the welcome: photographs of the restaurant and of Kelu, her bubble,
 * and a painted meadow. The photographs pose models, while the meadow is drawn flat, to the size
 * that the caller asks for.
 */
using static Kelu.Art.Figure;

namespace Kelu.Game;

/// <summary>The player's restaurant on a fine morning, with Kelu in front who bids them welcome.</summary>
static class WelcomePictures
{
    const float KeluHeight = 176;

    public static Sprite Restaurant => Photos.Of("the player's restaurant", 140, 116,
        static place => place.Part("Restaurant", Materials.Clay, Meshes.Of(Village.Restaurant)), pitch: 20);

    public static Sprite Kelu => Photos.Of("Kelu bids welcome", 150, KeluHeight,
        static place => Figurines.Kelu(place, Acts.Cheer, 1.5f, EyeLook.Gleeful, MouthLook.Delighted), pitch: 4);

    /// <summary>What she says.</summary>
    public static Sprite Bubble => UiSprites.Bubble(480, 78, tip: new(268, 14));

    /// <summary>The meadow on which they stand.</summary>
    public static Sprite Meadow(float width, float height) => Painter.Sprite("WelcomeMeadow", width, height, p =>
    {
        // The window clips the landscape to rounded corners and is used again at the end for the
        // sunken edge, which must lie over the scenery.
        var window = Box(width, height, 30);
        float ground = -height / 2;
        // Painted from back to front, with far falling from 0.6 to 0.15. Heights count from the
        // bottom edge, but x positions are fixed, so a narrow picture cuts off the outer plants.
        p.Inside(window, () => Outdoors.Day.Sky(p).Cloud(p, -214, 62, 0.4f).Cloud(p, 238, 66, 0.4f)
            .Hill(p, Oval(700, 190).At(190, ground - 6), far: 0.6f)
            .Hill(p, Oval(400, 300).At(-340, ground - 16), far: 0.15f)
            .Hill(p, Oval(1300, 110).At(120, ground))
            .Bush(p, 246, ground + 40, 0.42f).Bush(p, 386, ground + 34, 0.5f)
            .Flower(p, -300, ground + 20, Palette.Rose).Flower(p, -268, ground + 10, Palette.Sunshine, 0.8f)
            .Flower(p, -120, ground + 8, Palette.Coral, 0.7f).Flower(p, 150, ground + 8, Palette.Rose, 0.7f)
            .Flower(p, 20, ground + 6, Palette.Sunshine, 0.7f).Tuft(p, -360, ground + 16).Tuft(p, 80, ground + 14));
        p.Sunk(window);
    });
}
