namespace Kelu.MiniGames.MG638;

/// <summary>
/// A card with somebody's picture on one side. It comes from the right, turns over, takes a pin and flies off again. Its game
/// runs it frame by frame, so that it rests in pauses.
/// </summary>
sealed class MG638_Concentration_Card : Component
{
    const float APPEAR_FRAME = 5, DISTRIBUTE_FRAME = 13, TURN_OVER_FRAME = 5, PIN_SET_FRAME = 5, EXIT_FRAME = 5;

    /// <summary>Degrees a frame.</summary>
    const float EXIT_ROT_SPD = 17;

    const float HalfTurn = 180;

    /// <summary>Out of sight even at 21:9.</summary>
    static readonly Vector3 CARD_INIT_POS = new(760, 0, 0), EXIT_POS = new(800, 0, -2);

    static readonly Vector3 PIN_POS = new(0, 0, -2), PIN_SCA = new(0.6f, 0.6f, 1);

    SceneObject _looks = null!, m_oPin = null!;
    Vector3 m_v3PurposePos;
    task_ModelCircleJump? m_tkMove;
    CardStep m_eProcCmd;
    float m_fTurnOverCnt, m_fPinCnt, m_fTORotCnt, m_fExitRotCnt;

    enum CardStep { Wait, Appear, Distribute, TurnOver, SetPin, Exit, End }

    public MG638_CARD_KIND GetKind { get; private set; }

    /// <summary>Its picture is seen.</summary>
    public bool m_bFront { get; private set; }

    /// <summary>It has a pin, or gets one.</summary>
    public bool IsSetPin { get; private set; }

    /// <summary>It does nothing at the moment.</summary>
    public bool IsAtRest => m_eProcCmd is CardStep.Wait or CardStep.End;

    public bool IsEnd => m_eProcCmd == CardStep.End;

    /// <summary>A click begins on it.</summary>
    public bool IsTouched => !IsEnd && qzCommon.chkTPcellJust_Camera(Object, qzModel_Camera.GetCamera(eSYS_LAYER_DEF.eL_2D_COM)!);

    /// <summary>A card to be dealt; it waits outside.</summary>
    public static MG638_Concentration_Card Entry(SceneObject parent, Vector3 place, float size, MG638_CARD_KIND kind)
    {
        var card = EntryQuest(parent, kind);
        card.Object.LocalPosition = CARD_INIT_POS;
        card.Object.LocalScale = new(size, size, 1);
        card.Object.Add(new FlatBoxCollider { Size = CardArt.Size });
        card.m_v3PurposePos = place;
        return card;
    }

    /// <summary>A card that shows whom to find.</summary>
    public static MG638_Concentration_Card EntryQuest(SceneObject parent, MG638_CARD_KIND kind)
    {
        var card = Ui.Group(parent, "Card");
        var looks = CardArt.Build(card);
        var pin = CardArt.BuildPin(card).Hidden();
        (pin.LocalPosition, pin.LocalScale) = (PIN_POS, PIN_SCA);
        var component = card.Add(new MG638_Concentration_Card { _looks = looks, m_oPin = pin });
        component.SetKind(kind);
        return component;
    }

    public static void LoadSounds()
    {
        SoundManager.loadSE(SE.SE_SURIOROSU1, SE.SE_KYOTSU_KONA_OCHIRU, SE.CLOSE_MONEY_MOVE, SE.SE_MOYACHI_CHIGIRI_UGOKASU);
    }

    public void SetKind(MG638_CARD_KIND kind) => CardArt.Show(_looks, GetKind = kind);

    /// <summary>Comes to the middle, and from there to its place.</summary>
    public void SetAppear() => Move(Vector3.Zero, APPEAR_FRAME, SE.SE_SURIOROSU1, CardStep.Appear);

    public void SetTurnOver(bool isSilent = true)
    {
        if (!isSilent && !m_bFront) SoundManager.playSEone(SE.SE_MOYACHI_CHIGIRI_UGOKASU);
        CardArt.Act(_looks, CardArt.Lifted);
        m_eProcCmd = CardStep.TurnOver;
    }

    public void SetPin()
    {
        IsSetPin = m_oPin.Active = true;
        m_eProcCmd = CardStep.SetPin;
    }

    public void TakePin()
    {
        IsSetPin = m_oPin.Active = false;
        (m_eProcCmd, m_fPinCnt) = (CardStep.Wait, 0);
    }

    /// <summary>It was the wrong one.</summary>
    public void Shake() => CardArt.Act(_looks, CardArt.Shaken);

    public void SetExit()
    {
        Object.LocalPosition -= Vector3.UnitZ;
        Object.Get<FlatBoxCollider>()!.Remove();
        Move(EXIT_POS, EXIT_FRAME, null, CardStep.Exit);
    }

    public void Run()
    {
        switch (m_eProcCmd)
        {
            case CardStep.Appear when HasMoved():
                Move(m_v3PurposePos, DISTRIBUTE_FRAME, SE.SE_KYOTSU_KONA_OCHIRU, CardStep.Distribute);
                break;
            case CardStep.Distribute when HasMoved(): m_eProcCmd = CardStep.Wait; break;
            case CardStep.TurnOver: TurnOver(); break;
            case CardStep.SetPin when FrameCounter.Reaches(ref m_fPinCnt, PIN_SET_FRAME):
                SoundManager.playSEone(SE.CLOSE_MONEY_MOVE);
                CardArt.Act(_looks, CardArt.Pinned);
                m_eProcCmd = CardStep.Wait;
                break;
            case CardStep.Exit: Leave(); break;
        }
    }

    void TurnOver()
    {
        bool isDone = FrameCounter.Reaches(ref m_fTurnOverCnt, TURN_OVER_FRAME);
        float begin = m_bFront ? HalfTurn : 0;
        m_fTORotCnt = begin + HalfTurn * (isDone ? 1 : m_fTurnOverCnt / TURN_OVER_FRAME);
        if (isDone) (m_bFront, m_eProcCmd) = (!m_bFront, CardStep.Wait);
        Turn();
    }

    void Leave()
    {
        m_fExitRotCnt = (m_fExitRotCnt + EXIT_ROT_SPD * qzSysDef.qzCOUNT_UP()) % 360;
        Turn();
        if (HasMoved()) m_eProcCmd = CardStep.End;
    }

    void Turn() => Object.LocalAngles = new(0, m_fTORotCnt, m_fExitRotCnt);

    void Move(Vector3 goal, float frames, SE? sound, CardStep step)
    {
        m_tkMove = task_ModelCircleJump.Entry(Object, goal, 0, frames, eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_D_Y);
        if (sound is { } heard) SoundManager.playSEone(heard);
        m_eProcCmd = step;
    }

    bool HasMoved()
    {
        if (m_tkMove?.IsEnd() == false) return false;
        m_tkMove?.Release();
        m_tkMove = null;
        return true;
    }
}
