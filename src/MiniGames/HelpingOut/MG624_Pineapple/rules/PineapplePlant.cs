namespace Kelu.MiniGames.MG624;

/// <summary>The plant before the player, on which one pineapple after another grows up.</summary>
sealed class PineapplePlant : Component
{
    const float RisesFrom = -11;

    static readonly Vector3 PINE = new(0, 6, -100);

    float m_fPineMakeCnt, _moveFrames, _risen;

    /// <summary>Waiting to be thrown, or growing.</summary>
    public SceneObject? Pineapple { get; private set; }

    public bool IsRipe => Pineapple != null && _risen >= _moveFrames;

    public static PineapplePlant Build(SceneObject parent)
    {
        var plant = parent.AddChild("Plant").Add<PineapplePlant>();
        plant.Pineapple = PineappleArt.Build(plant.Object).At(PINE);
        return plant;
    }

    /// <summary>Gives the ripe one away.</summary>
    public SceneObject Take()
    {
        var taken = Pineapple!;
        (Pineapple, m_fPineMakeCnt) = (null, 0);
        return taken;
    }

    /// <summary>Every frame of play: lets the next one grow.</summary>
    public void Run(ThrowLevel level)
    {
        if (Pineapple != null || !FrameCounter.Reaches(ref m_fPineMakeCnt, level.MakeFrames)) return;
        Pineapple = PineappleArt.Build(Object).At(PINE + new Vector3(0, RisesFrom, 0));
        (_risen, _moveFrames) = (0, level.MoveFrames);
    }

    /// <summary>What has begun to grow also does so when the time is up.</summary>
    protected override void OnUpdate()
    {
        if (Pineapple == null || IsRipe) return;
        _risen = MathF.Min(_risen + qzSysDef.qzCOUNT_UP(), _moveFrames);
        Pineapple.LocalPosition = PINE + new Vector3(0, RisesFrom * (1 - _risen / _moveFrames), 0);
    }
}
