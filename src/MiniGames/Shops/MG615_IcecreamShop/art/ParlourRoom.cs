/*
 * Builds what is seen behind the customers. Build sets up the wall and its two windows in a group
 * of their own, then seats a bear and a fox with filled cups, which hang on the shop itself. The
 * painted view, the frames and the wall are shapes around the origin that are only placed here.
 */
using static Kelu.Art.Figure;
using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG615;

/// <summary>The room behind the counter: a striped wall with windows to the sea, and two regulars at their tables.</summary>
static class ParlourRoom
{
    const float WallZ = -84, WallHeight = 52, WallWidth = 208, WindowsApart = 45, Dado = 9;

    static readonly Color Stripe = Rgb(0xFFC9D2), Frame = Rgb(0xFFFDF6);

    /// <summary>
    /// Painted from back to front: sky, sun, clouds, sea and waves, then the boat, whose hull
    /// covers the foot of its sails.
    /// </summary>
    static readonly Texture Sea = Painter.Texture("Sea view", 256, 256, static p =>
    {
        p.Fill(p.Whole, (Rgb(0x8FD3FA), Rgb(0xE4F7FF)));
        p.Fill(Circle(25).At(66, 62), (Rgb(0xFFF2A6), Rgb(0xFFD765)));
        p.Fill(Oval(92, 30).At(-50, 40) + Oval(50, 40).At(-44, 52), Color.White);
        p.Fill(Box(256, 100).At(0, -84), (Rgb(0x5CC3E0), Rgb(0x3FA5D2)));
        foreach (var (x, y) in ((float, float)[])[(-70, -52), (20, -64), (84, -50), (-30, -88), (60, -98)])
            p.Fill(Pill(44, 5).At(x, y), Rgb(0xBDEBF6));
        p.Fill(Polygon((-6, -30), (-6, 34), (36, -30)), Color.White);
        p.Fill(Polygon((-12, -30), (-12, 22), (-36, -30)), Rgb(0xFF9B8C));
        p.Fill(Polygon((-44, -36), (44, -36), (28, -54), (-28, -54)), Rgb(0xE8705F));
    }, mipmaps: true);

    public static void Build(SceneObject shop, ShopLook look)
    {
        var room = shop.AddChild("Room", new(0, Shop.FloorY, WallZ));
        room.Part("Wall", Materials.Clay, Wall);
        foreach (int side in (int[])[-1, 1])
        {
            // The windows are 22.5 to either side and stand 0.4 in front of the wall, which would
            // else coincide with the view.
            var window = room.AddChild("Window", new(side * WindowsApart / 2, 22.4f, 0.4f));
            window.Part("View", Materials.Clay.Pictured(Sea), static () => Shape.Sheet(17, 19));
            window.Part("Frame", Materials.Enamel, WindowFrame);
        }
        // The guests sit further out, from 40 up to 46, the more room there is at the sides.
        float aside = float.Lerp(40, 46, MiniGameStage.RoomAtSides);
        Seat(shop, look, "Bear", Animals.Bear(Mint), aside, new(MG615_USE_TYPE.CUP, [1, 0]));
        Seat(shop, look, "Fox", Animals.Fox(Sky), -aside, new(MG615_USE_TYPE.CUP, [3, 2]));
        // Reaches only what hangs on the room; Seat does the same for the guests and their treats.
        room.WithoutShadow();
    }

    /// <summary>Somebody who sits behind a table with a treat.</summary>
    static void Seat(SceneObject shop, ShopLook look, string name, ModelledFigure figure, float x, IceWish treat)
    {
        Shop.Table(shop, look).At(x, Shop.FloorY, -60);
        IceArt.Filled(shop, treat).At(x, Shop.FloorY + 8.8f, -58.5f).Scaled(0.85f).WithoutShadow();
        var guest = LivingModel.Build(shop, name, figure);
        // Turns each guest towards the middle: by -14 degrees at x = 40, and by 14 at -40.
        guest.Object.At(x, Shop.FloorY + 4, -69).Turned(0, -0.35f * x, 0).WithoutShadow();
        (guest.LooksAt, guest.HoldsStill) = (new(0.65f * x, 4, -30), true);
    }

    /// <summary>
    /// 26 strips, 8 apart, fill the width of 208. Each is 0.02 wider than its step, so no gap shows
    /// between them.
    /// </summary>
    static Shape Wall() => Shape
        .Many(26, static i => Shape.Sheet(8.02f, WallHeight).Paint(i % 2 == 0 ? Stripe : Stripe.Lighter(0.62f))
            .Move(8 * (i + 0.5f) - WallWidth / 2, WallHeight / 2, 0))
        .Add(Shape.Box(WallWidth, Dado, 1.2f, 0.3f).Paint(Mint.Lighter(0.35f)).Move(0, Dado / 2, 0))
        .Add(Shape.Box(WallWidth, 1.3f, 2.2f, 0.5f).Paint(Frame).Move(0, Dado, 0));

    /// <summary>
    /// The bars overlap the edges of the view, which is 17 by 19: the side bars begin at 8 and the
    /// view ends at 8.5.
    /// </summary>
    static Shape WindowFrame() => Shape.Box(19.4f, 1.8f, 1.6f, 0.6f).Move(0, 9.8f, 0)
        .Add(Shape.Box(21.6f, 2, 3, 0.7f).Move(0, -9.8f, 0.6f))
        .Add(Shape.Box(1.8f, 20, 1.6f, 0.6f).Move(8.9f, 0, 0).AndMirrored())
        .Add(Shape.Box(0.9f, 19, 0.9f, 0.3f)).Add(Shape.Box(17, 0.9f, 0.9f, 0.3f)).Paint(Frame);
}
