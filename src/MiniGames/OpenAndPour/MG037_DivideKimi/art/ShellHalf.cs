namespace Kelu.MiniGames.MG037;

/// <summary>Half a shell in a hand. It tips about the lip that faces the other half, which is its origin.</summary>
sealed class ShellHalf : Component
{
    public const float Size = 1.25f;

    const float CentreX = 3.4f, ShellSize = 1.6f, HandSize = 0.85f, HandYaw = 24;

    EggInShell _egg = null!;

    /// <summary>1 on the player's left, where x grows, and -1 on the right.</summary>
    public float Side { get; private init; }

    /// <summary>What arrows and marks point at.</summary>
    public SceneObject Middle { get; private init; } = null!;

    public float X
    {
        get => Object.LocalPosition.X;
        set => Object.LocalPosition = Object.LocalPosition.WithX(value);
    }

    /// <summary>In degrees, towards the other half.</summary>
    public float Tilt
    {
        get;
        set => Object.LocalAngles = new(0, 0, Side * (field = value));
    }

    /// <summary>Where the egg lies, from the object's parent.</summary>
    public Vector3 EggPlace => Object.LocalPosition + Size * Middle.LocalPosition;

    public static ShellHalf Build(SceneObject parent, float side, Vector3 place)
    {
        var root = parent.AddChild(side > 0 ? "Left half" : "Right half", place).AsMover();
        var body = root.AddChild("Body").Scaled(Size);
        var middle = body.AddChild("Middle", new(side * CentreX, -0.6f, 0));
        var shell = Eggs.ShellHalf(middle, Palette.EggBrown, isUpper: side < 0).Scaled(ShellSize);
        if (side < 0) shell.At(0, 1.1f, 0).Turned(180, 0, 0);
        else shell.At(0, -0.6f, 0);
        var hand = side > 0 ? PlayerHand.Left(body, HandPose.Cupped) : PlayerHand.Right(body, HandPose.Cupped);
        hand.Object.Scaled(HandSize).At(side * (2 * CentreX + 0.9f), -2, 1).Turned(0, side * HandYaw, -90 * side);
        body.Add(new SphereCollider { Center = new(side * (CentreX + 1), -0.8f, 0), Radius = 5.2f, IsTrigger = true });
        return root.Add(new ShellHalf { Side = side, Middle = middle, _egg = EggInShell.Build(middle) });
    }

    /// <param name="separated">The share of its white that is gone.</param>
    public void TakeEgg(float separated) => _egg.Show(separated);

    public void GiveEgg() => _egg.Object.Active = false;
}
