namespace Kelu.MiniGames.MG659;

/// <summary>A spot of dirt, and the germ that lives on it. Each stroke of the cloth takes a part of both.</summary>
sealed class Spot
{
    public const float Radius = 90;

    const float RUB_SPD = 0.05f, RUB_SCALE_MIN = 0.5f, GermSize = 0.42f, DIRT_VIRUS_EXIT_FRAME = 10;
    const float SignFrames = 25, SignSize = 0.7f, SignHeight = 18;

    static readonly int[] RUB_MAX_NUM = [2, 4, 5], NORMAL_SCORE = [680, 850, 1020];

    readonly SpriteRenderer _looks;
    readonly SceneObject _upright;
    readonly Germ _germ;
    readonly int _kind;
    float _strokes, _left = 1;

    /// <param name="kind">From 0 on: the harder to clean, the more points.</param>
    public Spot(SceneObject table, Vector2 place, int kind)
    {
        _kind = kind;
        Object = Ui.Group(table, "Spot", place.X, place.Y, -1);
        _looks = Ui.Image(Object, SpotArt.Dirt(kind), turn: qzRand.qzGetRand(360));
        _upright = Ui.Group(Object, "Upright", z: -3);
        _germ = Germ.Build(_upright, SpotArt.GermOn(kind));
        Shrink();
    }

    public SceneObject Object { get; }

    public int StrokesNeeded => RUB_MAX_NUM[_kind];

    public int Points => NORMAL_SCORE[_kind];

    public bool IsGone => _left <= 0;

    public void Rub()
    {
        _strokes++;
        _germ.Wobble();
        _germ.Face.Feel(Mood.Surprised, 0.5f);
    }

    /// <summary>Answers whether the last of it has gone in this frame.</summary>
    public bool Fades()
    {
        float goal = MathF.Max(1 - _strokes / StrokesNeeded, 0);
        if (_left <= goal) return false;
        _left = MathF.Max(_left - RUB_SPD * qzSysDef.qzCOUNT_UP(), goal);
        _looks.Color = Color.White.WithAlpha(_left);
        Shrink();
        if (!IsGone) return false;
        Tween.ScaleTo(_germ.Object, Vector3.Zero, DIRT_VIRUS_EXIT_FRAME / qzSysDef._FPS_UPDATE, Ease.InBack);
        return true;
    }

    /// <summary>Shows for a moment that it is done.</summary>
    public void Sign(SceneObject template)
    {
        var sign = Ui.Group(_upright, "Sign", y: SignHeight);
        sign.LocalScale = new(SignSize, SignSize, 1);
        task_DekitayoIconAnim.SetInit(template, sign, 0, 0, -1).SetInAnim_AutoOut_Kill(SignFrames, notMG: false);
    }

    public void StandUpright() => _upright.Angles = Vector3.Zero;

    void Shrink()
    {
        float size = GermSize * float.Lerp(RUB_SCALE_MIN, 1, _left);
        _germ.Object.LocalScale = new(size, size, 1);
    }
}
