using static Kelu.Art.Figure;
using Kind = Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.MiniGames.MG139;

/// <summary>The wooden spreader, the palette knife that turns and folds, and the bowl of batter.</summary>
static class CrepeTools
{
    const float TurnSeconds = 1.3f, FoldSeconds = 0.5f;

    /// <summary>Where the blade waits beside the crêpe, and how far it slips under it.</summary>
    const float Beside = 23, Under = 9;

    const float GreaseRadius = 10;

    static readonly Material Butter = new("Butter film")
        { Gloss = 0.8f, Blended = true, Texture = Painter.Texture("Butter film", 200, 200, PaintButter, mipmaps: true) };

    public static void Register(Catalogue catalogue)
    {
        PropTemplates.Add(catalogue, Kind.tool_tonbo_00, Spreader);
        PropTemplates.Add(catalogue, Kind.tool_pknife_02, Knife);
    }

    /// <summary>A film of butter, in which the window shines.</summary>
    public static void Grease(SceneObject pan) => pan.Part("Grease", Butter, static () =>
        Foods.Puddle(Color.White).Paint(Color.White).Scale(GreaseRadius, 0.5f, GreaseRadius)
            .Map(static point => CrepePicture.UvAt(point, GreaseRadius)))
        .At(0, 0.5f, 0).WithoutShadow();

    public static SceneObject Bowl(Color batter)
    {
        var root = new SceneObject("Batter bowl").AsMover();
        Tools.Bowl.Build(root).At(0, -4, 0).Scaled(0.72f);
        var surface = Meshes.Of(batter, color => Shape.Cylinder(6, 0.3f, 0.1f).Paint(color)
            .Map(static point => CrepePicture.UvAt(point, 6)));
        root.Part("Batter", Materials.Wet.Pictured(CrepePicture.Batter), surface).At(0, -0.6f, 0);
        root.Add(new SphereCollider { Radius = 8, IsTrigger = true });
        var place = root.AddChild("Ladle place", new(0, 1.5f, 0));
        var stream = LiquidStream.Build(place, Liquids.Batter);
        stream.Object.At(1.5f, 0, 0);
        (stream.Radius, stream.Ground) = (1.1f, 5.5f);
        var animator = root.Animate(Clip.Once("Pour", 1)
            .Move("Ladle place", Vector3.Zero, (0.2f, new(5, 3, 0)), (0.75f, new(5, 3, 0)), Vector3.Zero));
        return root.Add(new MG139_IngredSub { m_cmpAnimator = animator, LadlePlace = place, Stream = stream }).Object;
    }

    /// <summary>It begins in the middle towards +z, and moves outwards as it goes round.</summary>
    static void Spreader(SceneObject root)
    {
        var round = root.AddChild("Round").AsMover();
        var tool = round.AddChild("Tool", new(0, -1.1f, 2));
        tool.Part("Wood", Materials.Vegetable, Wood);
        var area = tool.Add(new BoxCollider { Center = new(0, 2, 1), Size = new(13, 4, 15), IsTrigger = true });
        root.Add(new tool_tonbo_00
        {
            m_cmpLinkedBoxCollider = area,
            m_cmpLinkedAnimator = round.Animate(Clip.Once("tool_tonbo_00__a00", 1, Ease.Linear)
                .TurnY("", 0, 330).MoveZ("Tool", 0, 5)),
        });
    }

    static Shape Wood() => Shape.Box(2, 1.5f, 11.5f, 0.6f).Paint(Palette.Wood)
        .Add(Shape.Sweep([new(0, 0.4f, 0), new(0, 4.5f, 2.2f), new(0, 9, 5)], _ => 0.8f).Paint(Palette.Grain))
        .Add(Shape.Capsule(new(0, 7.2f, 3.8f), new(0, 10.6f, 6), 1.2f).Paint(Palette.Sky));

    static void Knife(SceneObject root)
    {
        var side = root.AddChild("Side").AsMover();
        var knife = side.AddChild("Knife", new(0, 1.2f, Beside)).Turned(-9, 0, 0);
        PlayerHand.Gripping(Tools.PaletteKnife.Build(knife), Tools.PaletteKnife);
        root.Add(new tool_pknife_02
        {
            m_cmpLinkedBoxCollider = knife.Add(new BoxCollider { Size = new(6, 4, 30), IsTrigger = true, Enabled = false }),
            m_cmpLinkedAnimator = side.Animate(
                Clip.Once(tool_pknife_02.StateOf(0), TurnSeconds).TurnY("", 270)
                    // Over the pan's rim and down under the crêpe, and back before that comes down.
                    .MoveZ("Knife", 0, (0.08f, 0), (0.3f, -Under), (0.45f, -Under), (0.62f, 0))
                    .MoveY("Knife", 0, (0.08f, 0.9f), (0.3f, -1.3f), (0.45f, -1.3f), (0.6f, 3), 0)
                    .Turn("Knife", default, (0.08f, new(-5, 0, 0)), (0.45f, new(-5, 0, 0)), (0.7f, new(0, 0, 60)), default),
                Fold(1, 270), Fold(2, 90), Fold(3, 180), Fold(4, 0)),
        });
    }

    static Clip Fold(int number, float side) => Clip.Once(tool_pknife_02.StateOf(number), FoldSeconds).TurnY("", side)
        .MoveZ("Knife", 0, (0.15f, -4), (0.4f, -11), -9)
        .MoveY("Knife", 0, (0.12f, 0), (0.28f, 4), (0.42f, 2.2f), 2.4f);

    static void PaintButter(Painter p)
    {
        p.Soft(Circle(94), Palette.Oil.WithAlpha(0.1f), blur: 5);
        for (int i = 0; i < 26; i++)
        {
            var place = Shape.Spread(i, 26, 88);
            float size = 2 + 7 * MathF.Pow(Shape.Jitter(i), 2);
            var drop = Oval(2.3f * size, 2 * size).Turned(180 * Shape.Jitter(i, 2)).At(place.X, place.Z);
            p.Fill(drop, MeltedButter.Color.WithAlpha(0.72f)).Pen(drop, Palette.Butter.WithAlpha(0.8f), 0.8f)
                .Soft(Oval(0.8f * size, 0.5f * size).At(place.X - 0.3f * size, place.Z + 0.4f * size), Color.White, blur: 0.4f);
        }

        var light = Color.White.WithAlpha(0.5f);
        p.Soft(Arc(80, 112, 40, 5), light, blur: 1).Soft(Arc(80, 98, 7, 5), light, blur: 1)
            .Soft(Arc(82, -60, 24, 3), light, blur: 1);
    }
}
