using static Kelu.Game.GAME_HOUSE_GOOD_DISP_KIND;

namespace Kelu.MiniGames.MG635;

/// <summary>
/// An apple or a burr that falls from the tree. It falls into the basket or past it, is pushed along by its side, or meets the
/// rim: an apple bounces off it, and a burr is knocked away. Its game runs it frame by frame.
/// </summary>
sealed class MG635_BasketCatch_Fall : Component
{
    const float FALL_POS = -12, m_fFallSpd = -0.3f, PLAYED_MOVE_CHANGE_X = 0.001f, PLAYED_MOVE_CHANGE_Y = 0.01f;
    const float PLAYED_START_SPD = 0.5f, TurnAUnit = -40, OTOSU_SE_VOL = 0.1f, AppleSpin = 5, BurrSpin = 2, MostRock = 30;
    const float RepelFrames = 60, RepelHeight = 10, RepelSpin = 10, SideWay = 100, VanishFrames = 10, AppleTilt = 15;

    /// <summary>What it must be off the middle of the basket, at most, for each rating.</summary>
    const float EXCELLENT_DIV = 0.225f, GREAT_DIV = 0.75f, NICE_DIV = 1.6f;

    SceneObject _looks = null!;
    float m_fRadius, m_fAngle, _spin, _frames;
    Vector3 m_vPlayedMove, _from, _goal;
    Step m_eProcCmd;
    Side _side;
    bool _isPressed, _touchesRim;

    enum Step { FALL, REPEL, PLAYEED, ALPHA, END }

    /// <summary>Where it is, once it has come down to the basket.</summary>
    enum Side { None, In, Left = -1, Right = 2 }

    public bool isEnemy { get; private set; }

    /// <summary>Caught, or a burr that the rim has knocked away.</summary>
    public bool isClear { get; private set; }

    public bool isClear_Check { get; set; }

    /// <summary>It has landed on the floor of the basket.</summary>
    public bool isHit { get; private set; }

    public bool isRepel { get; private set; }

    /// <summary>It has bounced off the rim.</summary>
    public bool isPlayed { get; private set; }

    public bool isEnd => m_eProcCmd == Step.END;

    /// <summary>What its points grow by, because the basket was far away when it began to fall.</summary>
    public float DistanceFactor { get; private set; }

    public Vector3 Place => Object.LocalPosition;

    /// <summary>It may still be caught.</summary>
    public bool IsComing => m_eProcCmd is Step.FALL or Step.PLAYEED && _side == Side.None;

    bool IsAbove => Place.Y - m_fRadius / 2 >= Basket.Y;

    public static MG635_BasketCatch_Fall Entry(SceneObject parent, bool isBurr, Vector3 start, Basket basket)
    {
        SoundManager.playSEOneVol(SE.SE_KYOTSU_OTOSU_HANNYOU, OTOSU_SE_VOL);
        var item = parent.AddChild(isBurr ? "Burr" : "Apple", start).AsMover();
        float way = MathF.Abs(start.X - basket.X) / Basket.Radius;
        return item.Add(new MG635_BasketCatch_Fall
        {
            isEnemy = isBurr, _looks = FallArt.Item(item, isBurr),
            m_fRadius = isBurr ? FallArt.BurrRadius : FallArt.AppleRadius,
            _spin = isBurr ? BurrSpin : AppleSpin,
            DistanceFactor = way <= 2 ? 1 : way <= 6 ? 1.1f : way <= 10 ? 1.2f : 1.3f,
        });
    }

    public GAME_HOUSE_GOOD_DISP_KIND GetEvaluetion(Basket basket)
    {
        if (isEnemy) return NICE;
        float aside = MathF.Abs(Place.X - basket.X);
        return _isPressed || aside > NICE_DIV ? NONE : aside <= EXCELLENT_DIV ? EXCELLENT : aside <= GREAT_DIV ? GREAT : NICE;
    }

    /// <summary>Every frame of play.</summary>
    public void Run()
    {
        switch (m_eProcCmd)
        {
            case Step.FALL: Fall(); break;
            case Step.REPEL: FlyAway(); break;
            case Step.ALPHA: Vanish(); break;
        }
    }

    /// <summary>Every step of physics.</summary>
    public void RunFixed()
    {
        if (m_eProcCmd != Step.PLAYEED) return;
        Object.LocalPosition += m_vPlayedMove;
        if (m_vPlayedMove.Y >= 0) m_vPlayedMove.X = Maths.MoveTowards(m_vPlayedMove.X, 0, PLAYED_MOVE_CHANGE_X);
        m_vPlayedMove.Y = MathF.Max(m_vPlayedMove.Y - PLAYED_MOVE_CHANGE_Y, m_fFallSpd);
        _looks.LocalAngles += new Vector3(0, 0, TurnAUnit * m_vPlayedMove.X);
        EndFall();
    }

    /// <summary>Finds out what it has to do with the basket, every frame after that has moved.</summary>
    public void SetStatus(Basket basket)
    {
        if (m_eProcCmd is not (Step.FALL or Step.PLAYEED)) return;
        if (IsAbove)
        {
            MeetRim(basket);
            return;
        }
        float aside = Place.X - basket.X;
        if (_side == Side.None) _side = MathF.Abs(aside) <= Basket.Radius ? Side.In : aside >= 0 ? Side.Right : Side.Left;
        if (_side == Side.In) StayInside(basket, aside);
        else PushAside(basket, _side == Side.Right ? 1 : -1);
    }

    /// <summary>It can't be caught any more, and disappears.</summary>
    public void SetAlphaOut()
    {
        if (!isRepel && !isEnd) (m_eProcCmd, _frames) = (Step.ALPHA, 0);
    }

    void Fall()
    {
        float frames = qzSysDef.qzCOUNT_UP();
        m_fAngle += _spin * frames;
        if (isEnemy && MathF.Abs(m_fAngle) > MostRock) (m_fAngle, _spin) = (MathF.CopySign(MostRock, m_fAngle), -_spin);
        _looks.LocalAngles = isEnemy ? new(0, 0, m_fAngle) : new(0, m_fAngle % 360, AppleTilt);
        Object.LocalPosition += new Vector3(0, m_fFallSpd * frames, 0);
        EndFall();
    }

    void EndFall()
    {
        if (Place.Y <= FALL_POS || isHit) m_eProcCmd = Step.END;
    }

    void MeetRim(Basket basket)
    {
        int side = Place.X >= basket.X ? 1 : -1;
        var rim = new Vector3(basket.X + side * Basket.Radius, Basket.RimY, Place.Z);
        bool touched = _touchesRim;
        _touchesRim = Vector3.Distance(rim, Place) < m_fRadius;
        if (touched || !_touchesRim) return;
        if (isEnemy)
        {
            isClear = true;
            KnockAway(side, isAside: false);
        }
        // One that is mostly over the opening falls in.
        else if (side * (rim.X - Place.X) <= m_fRadius / 3) BounceOff(rim);
    }

    void BounceOff(Vector3 rim)
    {
        m_vPlayedMove = PLAYED_START_SPD * Vector3.Normalize(Place - rim);
        (isPlayed, m_eProcCmd) = (true, Step.PLAYEED);
        SoundManager.playSEone(SE.SE_WD1_KYOTSU_BOFUN);
    }

    void StayInside(Basket basket, float aside)
    {
        float room = Basket.Radius - m_fRadius;
        if (MathF.Abs(aside) >= room)
        {
            _isPressed = true;
            Object.LocalPosition = Place with { X = basket.X + MathF.CopySign(room, aside) };
        }
        if (!isEnemy) isClear = true;
        isHit |= Place.Y - m_fRadius <= Basket.FloorY;
    }

    void PushAside(Basket basket, int side)
    {
        float beside = Basket.Radius + m_fRadius;
        if (side * (Place.X - basket.X) > beside) return;
        Object.LocalPosition = Place with { X = basket.X + side * beside };
        if (basket.IsFast) KnockAway(side, isAside: true);
    }

    void KnockAway(int side, bool isAside)
    {
        (isRepel, m_eProcCmd, _frames, _from) = (true, Step.REPEL, 0, Place);
        _spin = -side * RepelSpin;
        _goal = isAside ? new(Place.X + side * SideWay, FALL_POS, Place.Z)
            : Place with { X = Place.X + side * MGMaker.GetRand(10, 5) };
        SoundManager.playSEone(SE.KELU4_MGCOM_BOYON);
    }

    void FlyAway()
    {
        _frames = MathF.Min(_frames + qzSysDef.qzCOUNT_UP(), RepelFrames);
        float share = _frames / RepelFrames;
        Object.LocalPosition = Vector3.Lerp(_from, _goal, share) + new Vector3(0, RepelHeight * Maths.Sin(180 * share), 0);
        _looks.LocalAngles += new Vector3(0, 0, _spin * qzSysDef.qzCOUNT_UP());
        Object.Scaled(1 - Maths.SmoothStep(0.5f, 1, share));
        if (share >= 1) m_eProcCmd = Step.END;
    }

    void Vanish()
    {
        _frames = MathF.Min(_frames + qzSysDef.qzCOUNT_UP(), VanishFrames);
        Object.LocalPosition += new Vector3(0, m_fFallSpd * qzSysDef.qzCOUNT_UP(), 0);
        Object.Scaled(1 - _frames / VanishFrames);
        if (_frames >= VanishFrames) m_eProcCmd = Step.END;
    }
}
