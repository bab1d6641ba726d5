using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG042;

/// <summary>The pounded slices of meat, their sinews, and the knife.</summary>
static class MG042_Meat
{
    const float BoardTop = 1;

    /// <summary>As large as it was pounded.</summary>
    const float Size = 1 / 0.7f;

    /// <summary>Its strip of fat is so much longer than the knife's way asks for.</summary>
    const float SinewSize = 1.35f;

    static readonly Color Fatty = Color.Lerp(Enamel, Butter, 0.22f);

    static readonly Vector2[] TowardsPlayer = [new(4.3f, -2.7f), new(0, 2.9f), new(-4.3f, -2.7f)];
    static readonly Vector2[] Sideways = [new(4.8f, 2.5f), new(0, -2.5f), new(-4.8f, 2.5f)];

    public static SceneObject Build(RawSteak meat)
    {
        var root = new SceneObject("Meat").At(0, BoardTop, 0).AsMover();
        var marbled = meat with { Name = $"{meat.Name} with sinews", Veins = 14, HasSeam = false };
        var group = root.Part("Slice", marbled.Material, marbled.ToMesh(Size)).AsMover();
        group.Add(new MeshCollider { IsTrigger = true });
        return root.Add(new MG042_Food
        {
            OBJ_GROUP = group,
            Softness = group.Add<Jelly>(),
            OBJ_LOCATER = [.. TowardsPlayer.Concat(Sideways).Select(spot =>
                group.AddChild("Spot", new(spot.X, Size * RawSteak.Height, spot.Y)).Scaled(SinewSize))],
            p_TateLocatorNum = TowardsPlayer.Length,
            RES_SINEW = SceneObject.Template(() => Sinew(meat.Flesh)),
        }).Object;
    }

    public static SceneObject Board(SceneObject parent)
    {
        var board = Tool_Common.Load(eRES_TOOL_COMMON.tool_manaita_00)!.Copy(parent).At(0, 0, 0);
        BoardSide.Dress(board, matWidth: 22);
        return board;
    }

    /// <summary>For the pieces that are done.</summary>
    public static SceneObject Tray(SceneObject parent) =>
        LinedTray.Build(parent, 30, 18).At(0, BoardTop - LinedTray.Floor, 0);

    /// <summary>The first one in the middle.</summary>
    public static void Serve(SceneObject meat, SceneObject tray, int number)
    {
        meat.SetParent(tray);
        meat.At(number switch { 0 => 0, 1 => 9, _ => -9 }, LinedTray.Floor, 0).Turned(0, 78, 0).Scaled(0.66f);
    }

    static SceneObject Sinew(Color flesh)
    {
        var root = new SceneObject("Sinew").AsMover();
        return root.Add(new MG042_Sinew
        {
            OBJ_SINEW = root.Part("Cut", Materials.Wet, Meshes.Of(flesh, static flesh =>
                Shape.Ball(0.2f, 0.04f, 1.15f, segments: 16).Paint(flesh.Darker(0.25f)))).Hidden(),
            Ends = [End(1), End(-1)],
            RES_TOOL_HOTYO = SceneObject.Template(Knife),
            Pop = SceneObject.Template(static () => Particles.Effect("Pop",
                Particles.Scatter([ParticleSprites.Star(Slabs.Gold)], 7, size: 1.4f, reach: 4))),
        }).Object;

        // Each hangs on its outer tip.
        SceneObject End(int side) => root.AddChild("End", new(2.1f * side, 0, 0)).Scaled(side, 1, 1).AsMover()
            .Part("Strip", Materials.Wet, Meshes.Of(flesh, static flesh => Strip(0).Paint(Fatty)
                .Add(Strip(0.14f).Scale(1, 0.4f, 1).Paint(flesh.Lighter(0.45f))))).Parent!;

        // The wider one is where it grows into the meat.
        static Shape Strip(float wider) => Shape.Sweep(
            [new(0.1f, 0, -0.1f), new(-0.6f, 0.05f, 0.16f), new(-1.3f, 0.05f, 0.1f), new(-2.12f, 0.05f, -0.1f)],
            along => 0.34f - 0.3f * (1 - along) * (1 - along) + wider, flatness: 0.6f);
    }

    /// <summary>Its edge runs through the origin.</summary>
    static SceneObject Knife()
    {
        var root = new SceneObject("Knife").AsMover();
        Tool_Common.Load(eRES_TOOL_COMMON.tool_hotyo_01)!.Copy(root).At(0, 1, 0.5f).Turned(-12, 0, 15).Scaled(1 / SinewSize);
        return root;
    }
}
