using static Kelu.Game.eCELLFADE_MODE;

namespace Kelu.Game;

/// <summary>
/// A fish of which nobody can say yet what it is: as a shadow under the float, and pale on the gauge. It swims to the left; its
/// origin is its mouth, where the hook hangs.
/// </summary>
sealed class FishIcon : Component
{
    const float TailBeat = 10, Middle = 62;

    static readonly Color ShadowColor = new(0.05f, 0.12f, 0.3f, 0.45f);

    public SpriteRenderer Body = null!, Tail = null!, Hook = null!;

    public static SceneObject Template => SceneObject.Template(static () =>
    {
        var root = Ui.Group(null, "FishIcon");
        var tail = Ui.Image(root, MysteryFish.Tail, Middle + 38, name: "tex_HV_Rod_00_00_61");
        var body = Ui.Image(root, MysteryFish.Body, Middle, name: "tex_HV_Rod_00_00_60");
        var hook = Ui.Image(root, FishingPictures.Hook(0, 40), 2, 12, name: "tex_HV_itemicon_00_00_00");
        return root.Add(new FishIcon { Body = body, Tail = tail, Hook = hook }).Object;
    });

    public float Alpha
    {
        set => (Body.Color, Tail.Color, Hook.Color) = (Body.Color.WithAlpha(value), Tail.Color.WithAlpha(value),
            Hook.Color.WithAlpha(value));
    }

    /// <summary>A dark silhouette without a hook.</summary>
    public FishIcon AsShadow()
    {
        Hook.Object.Active = false;
        Body.Color = Tail.Color = ShadowColor;
        return this;
    }

    public void Gild() => Body.Color = Tail.Color = Palette.Sunshine;

    protected override void OnStarted() =>
        task_CellFade.EntryTask(Tail.Object, eCELLFADE_TYPE.SCALE_X, OUTIN, TailBeat, -1, 1, 0.5f, useBase: false);

    static class MysteryFish
    {
        static readonly Color Skin = Palette.Rgb(0xDCE6FF);

        public static Sprite Body => Photos.Of("mystery", 104, 60, static place => place.Part("Body", Materials.Wet, Round),
            pitch: 0);

        public static Sprite Tail => Photos.Of("mystery tail", 40, 56, static place => place.Part("Tail", Materials.Wet, Fork),
            pitch: 0)
            with { Pivot = new(0.16f, 0.5f) };

        static Shape Round() => Catches.Mystery(Skin);

        static Shape Fork() => Catches.MysteryTail(Skin);
    }
}
