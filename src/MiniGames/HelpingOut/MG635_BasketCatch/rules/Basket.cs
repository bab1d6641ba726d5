namespace Kelu.MiniGames.MG635;

/// <summary>The basket, which is wherever the finger is, and the apples in it.</summary>
sealed class Basket : Component
{
    const float FAST_MOVE_FRAME = 3, FAST_MOVE_POSX_MAX = 3, LeanAUnit = 7, MostLean = 20, Lag = 0.75f, SquashSeconds = 0.2f;

    /// <summary>How far the heap of apples sinks into the basket when that is empty, and what each apple lifts it.</summary>
    const float HeapSunk = 1.26f, AppleRise = 0.14f;

    /// <summary>Of the opening.</summary>
    public const float Radius = 18.6f * 0.19f;

    /// <summary>How high the rim and the floor are, in the world.</summary>
    public const float RimY = -0.5f, FloorY = -2.9f;

    /// <summary>From here on down something is in the basket, or beside it.</summary>
    public const float Y = -1.8f;

    SceneObject _looks = null!, _heap = null!;
    float m_v3Past, _fastFrames, _lean;
    bool _isWatched;

    /// <summary>How many apples it holds.</summary>
    public int m_nCatchCnt { get; private set; }

    /// <summary>A finger has hold of it.</summary>
    public bool IsHeld { get; private set; }

    /// <summary>It is moving so fast that it knocks things away.</summary>
    public bool IsFast { get; private set; }

    public float X => Object.LocalPosition.X;

    public static Basket Entry(SceneObject parent)
    {
        var basket = parent.AddChild("Basket", new(0, Y, 0)).AsMover();
        var looks = basket.AddChild("Looks");
        return basket.Add(new Basket { _looks = looks, _heap = FallArt.Basket(looks) });
    }

    public void Run()
    {
        float before = X;
        FollowFinger();
        WatchSpeed();
        _lean = Math.Clamp(_lean + LeanAUnit * (X - before), -MostLean, MostLean);
        Settle();
    }

    /// <summary>It stands upright again.</summary>
    public void Settle() => _looks.LocalAngles = new(0, 0, _lean *= MathF.Pow(Lag, qzSysDef.qzCOUNT_UP()));

    public void Keep()
    {
        m_nCatchCnt++;
        ShowHeap();
        Squash();
    }

    public void Squash()
    {
        Tween.Stop(_looks);
        _looks.LocalScale = new(1.1f, 0.84f, 1.1f);
        Tween.ScaleTo(_looks, Vector3.One, SquashSeconds, Ease.OutBack);
    }

    /// <summary>Answers how many apples it held.</summary>
    public int Empty()
    {
        int held = m_nCatchCnt;
        m_nCatchCnt = 0;
        (IsHeld, IsFast) = (false, false);
        ShowHeap();
        return held;
    }

    protected override void OnCreated() => ShowHeap();

    void FollowFinger()
    {
        bool touches = qzInput.IsTpDat();
        if (touches && !IsHeld) SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
        IsHeld = touches;
        if (touches) Object.LocalPosition = Object.LocalPosition with { X = MGMaker.GetTouchWorldPos(MGM_TOUCH_W_WAY.Z, 0).X };
    }

    void WatchSpeed()
    {
        if (!_isWatched && X != m_v3Past) (_isWatched, m_v3Past, _fastFrames) = (true, X, 0);
        if (!_isWatched) return;
        _fastFrames += qzSysDef.qzCOUNT_UP();
        if (_fastFrames <= FAST_MOVE_FRAME) IsFast |= MathF.Abs(X - m_v3Past) >= FAST_MOVE_POSX_MAX;
        else IsFast = _isWatched = false;
    }

    void ShowHeap()
    {
        _heap.Active = m_nCatchCnt > 0;
        _heap.LocalPosition = _heap.LocalPosition with { Y = MathF.Min(AppleRise * m_nCatchCnt - HeapSunk, 0) };
    }
}
