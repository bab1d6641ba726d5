using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG366;

/// <summary>The noodle cutter, and the long knife for the board.</summary>
static class Cutters
{
    public const float BoardTop = 1;

    /// <summary>The height of the cutter's bed.</summary>
    public const float Bed = 8;

    /// <summary>The rail along which the blade's hinge slides.</summary>
    const float RailHeight = 11.2f, RailZ = -11;

    /// <summary>Where the blade waits.</summary>
    const float ParkedX = -17;

    public static void Register(Catalogue catalogue)
    {
        PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_hotyo_03, BuildCutter);
        PropTemplates.Add(catalogue, eRES_TOOL_COMMON.tool_hotyo_11, BuildKnife);
        StepItems.Register(catalogue, "MENU_GameSelect_hotyo_03", root =>
        {
            Tool_Common.Load(eRES_TOOL_COMMON.tool_hotyo_03)!.Copy(root);
            root.Add(new BoxCollider { Size = new(44, 8, 22), Enabled = false });
        });
    }

    static void BuildCutter(SceneObject root)
    {
        root.Part("Bed", Materials.Vegetable, () => Shape.Box(46, 1.8f, 23, 0.7f).Move(0, Bed - 0.9f, 0).Paint(Wood)
            .Add(Shape.Box(43, 0.2f, 19.4f, 0.1f).Move(0, Bed - 0.05f, 0.4f).Paint(Sky.Lighter(0.2f)))
            .Add(Shape.Box(3.4f, 7, 19, 0.8f).Move(17, 3.4f, 0).AndMirrored().Paint(Wood.Darker(0.12f))));
        root.Part("Flour", PowderHeap.Dusting, static () =>
            Shape.Surface(1, 1, static (u, v) => new(20 * (1 - 2 * u), Bed + 0.12f, 8.6f * (1 - 2 * v)))).WithoutShadow();
        root.Part("Rail", Materials.Steel, () => Shape.Capsule(new(-21, RailHeight, RailZ), new(21, RailHeight, RailZ), 0.5f)
            .Paint(SteelShade)
            .Add(Shape.Box(2, 5, 2, 0.6f).Move(21.4f, Bed + 1.6f, RailZ).AndMirrored().Paint(Coral)));
        root.AddChild("Ground", new(0, Bed - 5, 0)).Add(new BoxCollider { Size = new(46, 10, 23), Enabled = false });

        var blade = root.AddChild("Blade", new(ParkedX, RailHeight, RailZ)).AsMover();
        BuildBlade(blade);
        root.Add(new tool_hotyo_03
        {
            m_objHotyo = blade,
            m_objHotyoEdge = blade.AddChild("Edge", new(-0.7f, 2.5f, 21)),
            m_objFoodPos = root.AddChild("Food", new(0, Bed, 0)),
        });
    }

    /// <summary>It cuts beside its middle, along x = -0.7, and hangs on its far end.</summary>
    static void BuildBlade(SceneObject blade)
    {
        const float drop = RailHeight - Bed, cut = -0.7f;
        blade.Part("Steel", Materials.Steel, () => Shape.Box(0.3f, drop + 1, 19.5f, 0.12f).Move(cut, 0.5f - drop / 2, 11.4f)
            .Paint(point => point.Y < 0.9f - drop ? Steel : SteelShade));
        blade.Part("Handle", Materials.Enamel, () => Shape.Box(1.5f, 1.5f, 21, 0.6f).Move(cut, 1.3f, 11)
            .Add(Shape.Capsule(new(cut, 0, 0), new(cut, 1.3f, 2), 1.2f))
            .Add(Shape.Box(4.4f, 1.2f, 5.6f, 0.55f).Move(cut, 1.5f, 23.4f)).Paint(KnifeGrip));
        blade.Add(new BoxCollider { Center = new(cut, 0.5f, 13), Size = new(7, 10, 30), IsTrigger = true, Enabled = false });
    }

    static void BuildKnife(SceneObject root)
    {
        var knife = Tools.StripKnife.Build(root).At(-0.1f, -2, 2.2f);
        root.Add(new BoxCollider { Center = new(0, -1.5f, 4), Size = new(7, 10, 30), IsTrigger = true, Enabled = false });
        root.Add(new tool_hotyo_11 { m_objHotyo = knife, m_objHotyoEdge = root.AddChild("Edge", new(0, 0, 10)) });
    }
}
