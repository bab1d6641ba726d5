namespace Kelu.MiniGames.MG665;

/// <summary>
/// Twelve constellations on a wheel, of which the upper half is in the sky. The player turns it by dragging around its centre.
/// Its game runs it frame by frame, so that it rests in pauses and after the end.
/// </summary>
sealed partial class MG665_Planetarium_StarMng : Component
{
    /// <summary>What takes longer breaks the combo.</summary>
    const float EVA_FRAME_MAX = 200;

    static readonly Vector3 STAR_PARENT_POS = new(0, -290, 305);

    SceneObject m_objStarParent = null!;
    Constellation[] m_clsStar = [];
    Step m_nProcNo;
    float m_fPlayCnt;
    task_CellFade? _fade;
    MG_Line? m_cmpHintMark;

    enum Step { Appear, Wait, Open, Turn, Answer, Wrong }

    /// <summary>The stars have come out.</summary>
    public bool IsAppear => m_nProcNo != Step.Appear;

    public bool IsRotate => m_nProcNo == Step.Turn;

    public bool IsNotEnd => m_nProcNo is Step.Turn or Step.Answer or Step.Wrong;

    /// <summary>The frames since the question was asked.</summary>
    public float PlayFrames => m_fPlayCnt;

    /// <summary>The constellation that was clicked in this frame. A press that turned the sky is no click.</summary>
    public Constellation? Clicked { get; private set; }

    /// <summary>The constellation that is asked for.</summary>
    public Constellation Wanted { get; private set; } = null!;

    /// <summary>The hill hides less than half of it.</summary>
    public bool IsWantedClear => MathF.Abs(AngleOf(Wanted)) < 75;

    /// <summary>The question took so long that it broke a combo.</summary>
    public bool HasLostCombo { get; private set; }

    /// <summary>What the wheel turns about.</summary>
    public Vector2 Center => STAR_PARENT_POS.XY;

    /// <summary>In the upper half of the wheel, but for the last degrees on its right.</summary>
    bool IsWantedInSight => AngleOf(Wanted) is > -90 and <= 85;

    /// <param name="dome">The small stars behind, which turn more slowly.</param>
    /// <param name="order">What is asked for first. It stands at the top.</param>
    public static MG665_Planetarium_StarMng Entry(SceneObject parent, SceneObject dome, int order)
    {
        var sky = Ui.Group(parent, nameof(MG665_Planetarium_StarMng)).Add(new MG665_Planetarium_StarMng { m_objBGStar = dome });
        sky.MakeCostellation(order);
        sky.Want(order);
        return sky;
    }

    public static void LoadSounds() => SoundManager.loadSE(SE.SE_1ST_FINGER_TEST, SE.KELU4_MGCOM_TOBU, SE.SE_KIJI_NOBASU);

    /// <summary>Where it stands on the wheel, from −180 to 180 degrees clockwise from the top.</summary>
    public float AngleOf(Constellation star)
    {
        var way = star.Object.Position.XY - Center;
        return Maths.Atan2(way.X, way.Y);
    }

    /// <summary>It may be turned, and a new question's time begins.</summary>
    public void Open() => (m_fPlayCnt, HasLostCombo, m_nProcNo) = (0, false, Step.Open);

    /// <summary>Goes on after a wrong answer, with the same question.</summary>
    public void Reopen()
    {
        m_cmpHintMark?.Change(INST_CHANGE_COMMAND.INST_IN);
        m_nProcNo = Step.Open;
    }

    public void Refuse()
    {
        m_cmpHintMark?.Change(INST_CHANGE_COMMAND.INST_OUT);
        m_nProcNo = Step.Wrong;
    }

    /// <summary>The right constellation was found, and this one is asked for next.</summary>
    public void Reveal(int next)
    {
        m_cmpHintMark?.Release();
        m_cmpHintMark = null;
        _fade = Wanted.Reveal();
        SoundManager.playSEone(SE.SE_KIJI_NOBASU);
        Want(next);
        m_nProcNo = Step.Answer;
    }

    public void Run()
    {
        Clicked = null;
        switch (m_nProcNo)
        {
            case Step.Appear when HasFaded():
                foreach (var star in m_clsStar.SelectMany(static constellation => constellation.Stars)) Enliven(star);
                m_nProcNo = Step.Wait;
                break;
            case Step.Open:
                Clicked = Array.Find(m_clsStar, static star => star.IsClicked);
                AwaitDrag();
                CntPlayFrame(canPoint: true);
                break;
            case Step.Turn:
                Rotate();
                CntPlayFrame(canPoint: true);
                break;
            case Step.Answer when HasFaded():
                Open();
                break;
            case Step.Wrong:
                CntPlayFrame(canPoint: false);
                break;
        }
    }

    void Want(int kind)
    {
        Wanted = Array.Find(m_clsStar, star => star.Kind == kind)!;
        Wanted.Light();
    }

    bool HasFaded()
    {
        if (!_fade!.Get_End()) return false;
        _fade.ReleaseTask();
        return true;
    }

    void CntPlayFrame(bool canPoint)
    {
        if (m_fPlayCnt <= EVA_FRAME_MAX && (m_fPlayCnt += qzSysDef.qzCOUNT_UP()) > EVA_FRAME_MAX)
        {
            HasLostCombo = task_ChallengeCombo.GetNowCombo() > 0;
            if (HasLostCombo) Caption.Say(Tip.TooSlow);
            task_ChallengeCombo.ResetComboNum();
        }
        if (IsWantedInSight) Wanted.ConsiderHints();
        if (canPoint && m_cmpHintMark == null && Wanted.NeedsHand) MakeHintMark();
    }

    /// <summary>A hand that stays with the constellation, also behind the hill.</summary>
    void MakeHintMark()
    {
        const float HINT_MARK_POS_Z = 301;
        m_cmpHintMark = MG_Line.EntryWithObject(
            Object, MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH), eSYS_LAYER_DEF.eL_2D_COM);
        m_cmpHintMark.LineZ_MdlFollowEx(Wanted.Object, HINT_MARK_POS_Z, MG_LINE_PAT_NO.MG_LINE_PAT_TOUCH);
    }
}
