/*
 * Builds the buttons that carry the answers, and the template of their digits. Build lays a
 * translucent plate on a white slab tinted with the button's colour; Light later recolours the
 * same slab and hides the plate, so that white digits can be read.
 */
using static Kelu.Art.Figure;

namespace Kelu.MiniGames.MG661;

/// <summary>Small digital clocks, white but for their tint.</summary>
static class AnswerArt
{
    /// <summary>The pale plate behind the digits.</summary>
    const string Display = "Display";

    const string Glyphs = "0123456789:";
    const float Width = 246, Height = 72;

    /// <summary>Leaves room for the caption below.</summary>
    const float Lift = 6;

    /// <summary>White, to be tinted.</summary>
    public static SceneObject Digits { get; } = SceneObject.Template(() =>
    {
        var digits = Ui.Group(null, "Digits");
        digits.LocalScale = new(0.8f, 0.8f, 1);
        // One sprite for each character of Glyphs, in that order: a digit's index is its value,
        // and the colon has index 10.
        return digits.Add(new task_Number
        {
            m_resNumbers = [.. Glyphs.Select(glyph => Painter.Sprite(
                "Digit", 56, 68, p => p.Text($"{glyph}", new TextStyle(46, Color.White)), glyph, pixelsPerUnit: 4))],
        }).Object;
    });

    public static task_SpriteButton Build(SceneObject parent, Vector3 place, Color color)
    {
        var button = Buttons.Tile(parent, "Answer", Width, Height, place.X, place.Y, Slabs.White, corner: 30);
        button.m_objSprite.LocalPosition = new(0, Lift, 0);
        Tint(button, color);
        Ui.Image(button.Content, Painter.Sprite(Display, Width, Height, p =>
        {
            var display = Box(Width - 36, Height - 20, 18);
            p.Fill(display, Color.White.WithAlpha(0.78f)).Sunk(display, depth: 3, strength: 0.22f);
        }));
        return button;
    }

    /// <summary>The whole button lights up, for white digits.</summary>
    public static void Light(task_SpriteButton button, Color color)
    {
        Tint(button, color);
        // Found by the name Build gave it, so Light needs a button made by Build and a plate that
        // keeps the name.
        button.Content.Child(Display)!.Active = false;
    }

    static void Tint(task_SpriteButton button, Color color) =>
        button.m_objSprite.Get<ButtonLook>()!.Face.Color = color;
}
