namespace Kelu.MiniGames.MG622;

/// <summary>
/// The player's hand, which reaches in from the side. Each click closes it, also while it is opening again, and it stays closed
/// for as long as there is something to hold.
/// </summary>
sealed class MG622_Banana_Hand : Component
{
    const float CloseFrames = 9;

    static readonly Vector3 HAND_POS = new(-10, 35, 185);
    static readonly Vector3 HAND_COLL_CENTER = new(-16.5f, -3, -1), HAND_COLL_SIZE = new(45, 11, 7);

    PlayerHand _model = null!;
    float _closed;
    bool _isClosing;

    public Pace Pace { get; set; }

    /// <summary>It stays closed.</summary>
    public bool IsHolding { get; set; }

    public bool IsClosed => _closed >= 1;

    public bool IsAtRest => _closed <= 0 && !_isClosing;

    public static MG622_Banana_Hand Entry(SceneObject parent)
    {
        var hand = parent.AddChild("Hand", HAND_POS);
        hand.Add(new BoxCollider { Center = HAND_COLL_CENTER, Size = HAND_COLL_SIZE });
        return hand.Add(new MG622_Banana_Hand { _model = BananaArt.Hand(hand) });
    }

    public void Close()
    {
        SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
        _isClosing = true;
    }

    protected override void OnUpdate()
    {
        if (IsAtRest && !IsHolding) return;
        float target = _isClosing || IsHolding ? 1 : 0;
        _closed = Maths.MoveTowards(_closed, target, Pace.Speed * qzSysDef.qzCOUNT_UP() / CloseFrames);
        _isClosing &= !IsClosed;
        _model.Squeeze = Ease.OutQuad.At(_closed);
    }
}
