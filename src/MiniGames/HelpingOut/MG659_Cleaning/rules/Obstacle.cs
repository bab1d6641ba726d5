namespace Kelu.MiniGames.MG659;

/// <summary>Something that stands on a table. Touched once it only totters; who doesn't let go then is punished.</summary>
sealed class Obstacle
{
    public const float Radius = 60;

    const float ShakeFrames = 30, OBSTACLE_2MISS_FRAME = 10, ShakeWidth = 20, Shakes = 3;

    readonly SceneObject _looks;
    readonly LivingFace _face;
    float _shaken = ShakeFrames;

    public Obstacle(SceneObject table, Vector2 place, int kind)
    {
        Object = Ui.Group(table, "Obstacle", place.X, place.Y, -5);
        _looks = Ui.Group(Object, "Looks");
        _face = ObstacleArt.Build(_looks, kind);
    }

    public SceneObject Object { get; }

    public bool Totters => _shaken < ShakeFrames;

    /// <summary>It has tottered long enough for the player to let go.</summary>
    public bool IsWarned => Totters && _shaken >= OBSTACLE_2MISS_FRAME;

    public void Totter()
    {
        _shaken = 0;
        _face.Feel(Mood.Surprised, 1);
    }

    public void Complain() => _face.Feel(Mood.Crying, 1.6f);

    public void Run()
    {
        if (!Totters) return;
        _shaken = MathF.Min(_shaken + qzSysDef.qzCOUNT_UP(), ShakeFrames);
        float share = _shaken / ShakeFrames;
        _looks.LocalPosition = new(ShakeWidth * (1 - share) * Maths.Sin(360 * Shakes * share), 0, 0);
    }

    public void StandUpright() => Object.Angles = Vector3.Zero;
}
