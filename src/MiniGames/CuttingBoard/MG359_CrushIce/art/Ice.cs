using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG359;

/// <summary>The block, which is worn down chip by chip, and all that comes off it.</summary>
static class Ice
{
    /// <summary>The towel under the block is so thick.</summary>
    const float TowelTop = 0.8f;

    /// <summary>By look: the block's width, its top, and the number of facets.</summary>
    static readonly (float Width, float Top, int Facets)[] Looks =
        [(12, 9.4f, 5), (11.6f, 8.4f, 9), (11, 6.56f, 13), (9.6f, 3.76f, 15), (6.4f, 2.6f, 12)];

    static readonly Color Blue = Color.Lerp(Sky, Glass, 0.45f);

    static readonly Food Frozen = new("ice", 12, 6, _ => 1, Blue, [(0.3f, Color.White), (0.75f, Glass), (1, Blue)]);

    public static SceneObject BuildBlock()
    {
        var root = new SceneObject("Ice").AsMover();
        var body = root.AddChild("Body");
        var looks = new SceneObject[Looks.Length];
        for (int i = 0; i < looks.Length; i++)
        {
            var block = Carved(i);
            looks[i] = body.Part($"Look {i}", block.Material, block.ToMesh()).NeverShaded();
            looks[i].Active = i == 0;
        }

        root.Add(new MG359_CrushIce_Ingred
        {
            p_IngredModel = looks,
            Body = body.Add<Jelly>(),
            Mat = body.Part("Towel", Materials.Clay, Towel),
        });
        return root;
    }

    public static SceneObject BuildChip()
    {
        var chip = new SceneObject("Chip").AsMover();
        chip.Part("Ice", Materials.Wet, () => Lump(1.5f, 3)).NeverShaded();
        return chip;
    }

    /// <summary>Melt water, which dries at once.</summary>
    public static SceneObject BuildTrail()
    {
        var root = new SceneObject("Trail");
        root.Part("Water", Materials.Liquid, () => Shape.Ball(7.4f, 0.12f, 6.4f, segments: 20).Paint(Water)).At(0, 0.1f, 0)
            .WithoutShadow();
        root.Animate(Clip.Once("Dry", 0.8f).Fade("Water", 0.8f, 0).Scale("Water", 1, 0.8f));
        root.Add<Trail>();
        return root;
    }

    public static SceneObject BuildCrushed()
    {
        const int pieces = 9;
        var root = new SceneObject("Crushed ice").AsMover();
        for (int i = 0; i < pieces; i++)
        {
            root.Part("Piece", Materials.Wet, Meshes.Of(("crushed ice", i), it => Lump(2.4f, it.i))).NeverShaded()
                .At(Shape.Spread(i, pieces, 8.6f).WithY(2.2f));
        }

        return root;
    }

    /// <summary>A rough cube.</summary>
    public static Shape Lump(float size, int seed) => Shape.Box(size, size, 0.9f * size, 0.22f * size)
        .Deform(point =>
        {
            int corner = (point.X > 0 ? 1 : 0) + (point.Y > 0 ? 2 : 0) + (point.Z > 0 ? 4 : 0);
            return point * (0.85f + 0.3f * Shape.Jitter(corner, seed));
        })
        .Paint(point => Color.Lerp(Blue, Color.White, Maths.InverseLerp(-0.5f * size, 0.6f * size, point.Y)))
        .Turn(40 * Shape.Jitter(seed, 1), 360 * Shape.Jitter(seed, 2), 0);

    static Carving Carved(int look)
    {
        var (width, top, facets) = Looks[look];
        var half = new Vector3(width, top - TowelTop, width) / 2;
        var block = Carving.Of(Frozen, Shape.Box(2 * half.X, 2 * half.Y, 2 * half.Z, 0.7f)
            .Paint(point => Color.Lerp(Blue, Glass, Maths.InverseLerp(-half.Y, half.Y, point.Y))));
        for (int i = 0; i < facets; i++)
        {
            var (sin, cos) = MathF.SinCos(2.4f * i + look);
            var way = new Vector3(cos, 0.9f * Shape.Jitter(i, look) - 0.15f, sin).Normalized;
            float reach = Vector3.Dot(Vector3.Abs(way), half);
            block = block.Below(way, reach - float.Lerp(0.9f, 2, Shape.Jitter(i, look + 9)));
        }

        return block.Moved(new(0, half.Y + TowelTop, 0));
    }

    static Shape Towel() => Shape.Box(17, TowelTop, 14.6f, 0.35f).Move(0, TowelTop / 2, 0).Paint(Rose)
        .Add(Shape.Box(0.8f, TowelTop + 0.06f, 14.66f, 0.3f).Paint(Enamel).Move(7.2f, TowelTop / 2, 0).AndMirrored());
}

/// <summary>Goes when it has dried.</summary>
sealed class Trail : Component
{
    protected override void OnUpdate()
    {
        if (qzModelAnim_Mecanim.IsEnd(Object.Get<Animator>(), 0)) Object.Destroy();
    }
}
