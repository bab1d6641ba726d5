namespace Kelu.MiniGames.MG649;

/// <summary>The looks of a vegetable on its way: it trundles along, glides when it is pushed, and drops into its crate.</summary>
sealed class HarvestModel : Component
{
    const float Size = 1.12f, GlideSeconds = 0.12f, BobHeight = 1.2f, BobsApart = 14;
    const float DropFrom = 116, DropTo = 138, DropHeight = 9;

    static readonly Food[] Kinds = [Foods.Tomato, Foods.Pepper, Foods.Potato];

    Vector3 _behind;
    float _glide;

    public static HarvestModel Build(SceneObject vegetable, MG649_STUFF_TYPE type)
    {
        var model = vegetable.AddChild("Model");
        Show(model, type).Scaled(SortingYard.Models * Size).AsMover();
        return model.Add<HarvestModel>();
    }

    /// <summary>It stands on y = 0. The potato is the longest, and lies across its way.</summary>
    public static SceneObject Show(SceneObject parent, MG649_STUFF_TYPE type) => Foods.Whole(parent, Kinds[(int)type]);

    /// <summary>Hides that the vegetable has been put elsewhere.</summary>
    public void GlideFrom(Vector3 place) => (_behind, _glide) = (place, 1);

    /// <param name="left">How much of it is still there; from 1 on, all.</param>
    public void Vanish(float left) => Object.LocalScale = new(Maths.Clamp01(left));

    /// <param name="z">How far along its lane it is.</param>
    public void Run(float z)
    {
        float drop = Maths.Clamp01((z - DropFrom) / (DropTo - DropFrom));
        float bob = BobHeight * MathF.Abs(Maths.Sin(180 * z / BobsApart));
        Object.LocalPosition = new(0, bob * (1 - drop) - DropHeight * drop * drop, 0);
        if (_glide <= 0) return;
        _glide = MathF.Max(_glide - Time.Delta / GlideSeconds, 0);
        Object.LocalPosition += Vector3.Lerp(Vector3.Zero, Object.Parent!.PointFromWorld(_behind), _glide * _glide);
    }
}
