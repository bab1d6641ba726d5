using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG042;

/// <summary>The pounded slices of meat, their sinews, and the knife.</summary>
static class MG042_Meat
{
    const float BoardTop = 1, Size = 1.15f;

    static readonly Vector2[] TowardsPlayer = [new(4.1f, -2.2f), new(0, 2.3f), new(-4.1f, -2.2f)];
    static readonly Vector2[] Sideways = [new(4.1f, 2.4f), new(0, -2.1f), new(-4.1f, 2.4f)];

    public static SceneObject Build(RawSteak meat)
    {
        var root = new SceneObject("Meat").At(0, BoardTop, 0).AsMover();
        var plain = meat with { Name = $"{meat.Name} with sinews", Fat = 0.1f, Veins = 0 };
        var group = root.Part("Slice", plain.Material, plain.ToMesh(Size));
        group.Add(new MeshCollider { IsTrigger = true });
        return root.Add(new MG042_Food
        {
            OBJ_GROUP = group,
            OBJ_LOCATER = [.. TowardsPlayer.Concat(Sideways).Select(spot => root.AddChild("Spot", new(spot.X, Size * RawSteak.Height, spot.Y)))],
            p_TateLocatorNum = TowardsPlayer.Length,
            RES_SINEW = SceneObject.Template(Sinew),
        }).Object;
    }

    /// <summary>With garlic at its far corner, out of the knife's way.</summary>
    public static SceneObject Board(SceneObject parent)
    {
        var board = Tool_Common.Load(eRES_TOOL_COMMON.tool_manaita_00)!.Copy(parent).At(0, 0, 0);
        return board.Part("Garlic", Materials.Clay, () => Foods.Garlic.Whole().Scale(0.75f).Move(-11.6f, BoardTop + 1.5f, -6.4f)
            .Add(Foods.Garlic.Whole().Scale(0.65f).Turn(0, 40, 75).Move(-14.2f, BoardTop + 1.3f, -4.4f))).Parent!;
    }

    static SceneObject Sinew()
    {
        var root = new SceneObject("Sinew").AsMover();
        return root.Add(new MG042_Sinew
        {
            OBJ_SINEW = root.Part("Cut", Materials.Wet, () => Shape.Ball(0.32f, 0.05f, 1.7f, segments: 16).Paint(MeatRaw.Darker(0.75f))).Hidden(),
            Ends = [End(1), End(-1)],
            RES_TOOL_HOTYO = SceneObject.Template(Knife),
        }).Object;

        // Each hangs on its outer tip.
        SceneObject End(int side) => root.AddChild("End", new(1.95f * side, 0, 0)).Scaled(side, 1, 1).AsMover()
            .Part("Strand", Materials.Wet, () => Strand(0).Paint(Enamel)
                .Add(Strand(0.17f).Scale(1, 0.3f, 1).Paint(MeatRaw.Darker(0.3f)))).Parent!;

        // The wider one is the furrow that it lies in.
        static Shape Strand(float wider) => Shape.Sweep(
            [new(0.1f, -0.1f, 0.2f), new(-0.55f, 0.1f, -0.14f), new(-1.2f, 0.12f, 0.16f), new(-1.98f, 0.12f, 0)],
            along => 0.34f + 0.14f * along + wider);
    }

    /// <summary>Its edge runs through the origin.</summary>
    static SceneObject Knife()
    {
        var root = new SceneObject("Knife").AsMover();
        Tool_Common.Load(eRES_TOOL_COMMON.tool_hotyo_01)!.Copy(root).At(0, 1, 0.5f).Turned(-12, 0, 15);
        return root;
    }
}
