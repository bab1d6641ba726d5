using static Kelu.Game.eCELLFADE_MODE;

namespace Kelu.Game;

/// <summary>
/// The fish on the hook. An ordinary one is seen as it is; of what else may hang there only the colour can be told. Under the
/// float it is a shadow. It swims to the left; its origin is its mouth, where the hook hangs.
/// </summary>
sealed class FishIcon : Component
{
    const float TailBeat = 10, MouthX = 4;

    /// <summary>How far its middle is behind its mouth.</summary>
    public const float Middle = 88;

    static readonly Color HeldTint = Palette.Rgb(0x9A5578);
    static readonly Color ShadowColor = new(0.05f, 0.12f, 0.3f, 0.45f);

    public SpriteRenderer Body = null!, Tail = null!, Hook = null!;
    public SceneObject HookEye = null!;

    public static SceneObject Template => SceneObject.Template(static () =>
    {
        var root = Ui.Group(null, "FishIcon");
        var tail = Ui.Image(root, MysteryFish.Tail(MysteryFish.Skin), Middle + 62, 11, name: "tex_HV_Rod_00_00_61");
        var body = Ui.Image(root, MysteryFish.Body(MysteryFish.Skin), Middle, 11, name: "tex_HV_Rod_00_00_60");
        var hook = Ui.Image(root, FishingPictures.Hook(0, 54), 4, 14, name: "tex_HV_itemicon_00_00_00");
        var eye = Ui.Group(hook.Object, "Eye", 3, 16);
        return root.Add(new FishIcon { Body = body, Tail = tail, Hook = hook, HookEye = eye }).Object;
    });

    /// <summary>What is held shows through, but darker, so that it doesn't get lost before the pale target.</summary>
    public float Alpha
    {
        set => Body.Color = Tail.Color = Hook.Color = Color.Lerp(HeldTint, Color.White, value).WithAlpha(value);
    }

    /// <summary>A dark silhouette without a hook.</summary>
    public FishIcon AsShadow()
    {
        Hook.Object.Active = false;
        Body.Color = Tail.Color = ShadowColor;
        return this;
    }

    public void Dress(Menu_Fishing_Tbl.FISH_TYPE type)
    {
        if (Menu_Fishing_Tbl.getFishData(type).m_eCategory == Menu_Fishing_Tbl.FISH_CATEGORY.NORMAL)
        {
            Body.Sprite = Menu_Fishing_Prefab_Tbl.PictureOf(type) with { Pivot = Menu_Fishing_Prefab_Tbl.MouthOf(type) };
            Body.Object.At(MouthX, 0, 0).Scaled(Menu_Fishing_Prefab_Tbl.ScaleOf(type));
            Tail.Object.Active = false;
            return;
        }
        var skin = Menu_Fishing_Prefab_Tbl.ColorOf(type);
        (Body.Sprite, Tail.Sprite) = (MysteryFish.Body(skin), MysteryFish.Tail(skin));
    }

    /// <summary>The bubbles that it whips up.</summary>
    public ParticleEmitter Foam()
    {
        var place = Ui.Group(Object, "Foam", Middle, z: -1);
        place.Layer = Object.Layer;
        return place.Add(new ParticleEmitter
        {
            Space = ParticleSpace.World, Sprites = [ParticleSprites.Bubble], MaxParticles = 40,
            Shape = EmitterShape.Box(new(1.6f * Middle, 50, 0)), Drag = 0.6f,
            Lifetime = (0.5f, 1), Speed = (60, 170), Size = (8, 24), SizeOverLife = [0.4f, (0.2f, 1), 1.1f],
            AlphaOverLife = [1, (0.8f, 1), 0],
        });
    }

    protected override void OnStarted()
    {
        if (Tail.Object.Active) task_CellFade.EntryTask(Tail.Object, eCELLFADE_TYPE.SCALE_X, OUTIN, TailBeat, -1, 1, 0.5f);
        else task_CellFade.EntryTask(Body.Object, eCELLFADE_TYPE.SCALE_X, OUTIN, TailBeat, -1, 1, 0.9f, useBase: true);
    }

    static class MysteryFish
    {
        public static readonly Color Skin = Catches.Red;

        public static Sprite Body(Color skin) => Photos.Of("mystery", 176, 104, place =>
            place.Part("Body", Materials.Wet, Meshes.Of(skin, Catches.Mystery)), skin, pitch: 0);

        public static Sprite Tail(Color skin) => Photos.Of("mystery tail", 66, 94, place =>
            place.Part("Tail", Materials.Wet, Meshes.Of(skin, Catches.MysteryTail)), skin, pitch: 0)
            with { Pivot = new(0.16f, 0.5f) };
    }
}
