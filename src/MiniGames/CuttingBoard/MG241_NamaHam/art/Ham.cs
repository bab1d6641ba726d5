using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG241;

/// <summary>A cured leg on its side, the hoof to the player's right. With each slice its cut face grows.</summary>
sealed class Ham : Component
{
    /// <summary>The slice's animation.</summary>
    public const string Cutting = "Cutting";

    /// <summary>The height of the cut face, and from where to where a slice reaches.</summary>
    const float FaceHeight = 3.5f, From = -9, To = 9;

    /// <summary>Where the knife is through: a little before the slice's end, where people stop.</summary>
    const float Through = 7.8f;

    /// <summary>Where its thick end is.</summary>
    const float Butt = 11;

    const float SliceThickness = 0.28f, SliceWidth = 7.6f, Sinking = 0.22f;

    static readonly Color Rind = Color.Hex(0xE2A257);

    static readonly Food Leg = new("raw ham", 32, 6, _ => 1, Rind,
        [(0.3f, RawHam), (0.66f, Color.Lerp(RawHam, MeatRaw, 0.5f)), (0.76f, MeatRaw), (0.82f, Fat), (0.96f, Fat)])
    {
        Seeds = Marbling,
    };

    static readonly Shave Shaving = new(From, To);

    MeshRenderer _meat = null!;
    Mesh[] _afterSlices = [];

    /// <summary>How many slices are off.</summary>
    public int Cut
    {
        set
        {
            _meat.Mesh = _afterSlices[value];
            _meat.Object.LocalPosition = new(0, Sinking * value, 0);
        }
    }

    /// <param name="knifeHeight">Above the face.</param>
    public static Ham Build(SceneObject parent, Vector3 place, float knifeHeight)
    {
        var root = parent.AddChild("Ham", place).AsMover();
        var leg = Carving.Of(Leg, Body());
        Mesh[] meshes = [.. Enumerable.Range(0, MG241_NamaHam.CLEAR_MAX + 1)
            .Select(slices => leg.Below(Vector3.UnitY, FaceHeight - Sinking * slices).ToMesh())];
        var meat = root.Part("Meat", leg.Material, meshes[0]).Get<MeshRenderer>()!;
        root.Part("Hoof", Materials.Vegetable, Hoof);
        root.AddChild("pos_cut_00", new(From, FaceHeight + knifeHeight, 0));
        root.AddChild("pos_cut_01", new(Through, FaceHeight + knifeHeight, 0));
        return root.Add(new Ham { _meat = meat, _afterSlices = meshes });
    }

    /// <summary>It comes off behind the knife, thin as paper.</summary>
    public static SceneObject Slice()
    {
        var root = new SceneObject("Slice").AsMover();
        var sheet = new Layer(To - From, SliceWidth, SliceThickness, Color.White) { Roundness = 0.9f, Fineness = new(1.3f, 1) };
        Supple.Make(sheet.Build(root, "Ham", Carving.Of(Leg).Material), Shaving);
        root.Animate(Clip.Once(Cutting, 1, Ease.Linear).Set("Ham", Shaving.Amount, 0.001f, 1)).Speed = 0;
        return root;
    }

    static Shape Body()
    {
        const int rows = 26;
        var profile = new Corner[rows + 1];
        for (int i = 0; i <= rows; i++)
        {
            float along = (1 - MathF.Cos(MathF.PI * i / rows)) / 2, cap = MathF.Max(1 - 5 * along, 0);
            float radius = Leg.Radius * MathF.Sqrt(1 - cap * cap) * float.Lerp(1, 0.3f, Maths.SmoothStep(0.38f, 0.85f, along));
            profile[i] = (i is 0 or rows ? 0 : radius, Leg.Length * along - Butt);
        }

        return Shape.Lathe(44, profile).Turn(0, 0, 90).Scale(1, 1, 0.88f).Wobble(0.012f, 3)
            .Paint(point => Color.Lerp(Rind, Rind.Darker(0.35f), Maths.SmoothStep(1, -6, point.Y)));
    }

    static Shape Hoof() => Shape.Capsule(new(Butt - Leg.Length, 0, 0), new(Butt - Leg.Length - 2.5f, 0.2f, 0), 1.5f, 1.7f)
        .Paint(Rind.Darker(0.3f))
        .Add(Shape.Ball(1.7f, 1.3f, 0.95f, squareness: 2.6f).Move(Butt - Leg.Length - 4, 0.2f, 0.9f)
            .Add(Shape.Ball(1.7f, 1.3f, 0.95f, squareness: 2.6f).Move(Butt - Leg.Length - 4, 0.2f, -0.9f)).Paint(MeatBurnt));

    static Shape Marbling() => Shape.Many(26, i =>
    {
        var place = Shape.Spread(i, 26, 0.72f);
        float length = 0.06f + 0.12f * Shape.Jitter(i, 2);
        return Shape.Sweep([new(-length, 0, 0), new(0, 0, 0.03f), new(length, 0, -0.01f)],
            along => 0.006f + 0.016f * MathF.Sin(MathF.PI * along), steps: 4, segments: 4)
            .Paint(Fat).Turn(0, 30 * Shape.Jitter(i, 5) - 15, 0).Move(place);
    });

    /// <summary>Lifts a sheet in waves behind a line that runs along it. What lies ahead is still a part of the ham.</summary>
    sealed class Shave(float from, float to) : Flexure
    {
        const float Hidden = -0.5f;

        public override Vector3 Moved(Vector3 point, float amount)
        {
            float behind = float.Lerp(from, to, amount) - point.X;
            if (behind <= 0) return point + new Vector3(0, Hidden, 0);
            float lift = Maths.SmoothStep(0, 6, behind), wave = MathF.Sin(0.9f * behind + 0.25f * point.Z);
            return point + new Vector3(0.8f * lift, float.Lerp(Hidden, 2.6f + 0.7f * wave, lift), 0);
        }
    }
}
