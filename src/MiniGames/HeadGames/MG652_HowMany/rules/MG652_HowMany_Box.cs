using static Kelu.Game.eCELLFADE_MODE;

namespace Kelu.MiniGames.MG652;

/// <summary>
/// One cell of the ground, or a box that drops onto its place in the stack. After the answer it vanishes; a wrong one knocks the
/// box off first.
/// </summary>
sealed class MG652_HowMany_Box : Component
{
    const float APPEAR_POS_Y = 50, APPEAR_FRAME = 6, EXIT_FRAME = 5;
    const float CLEAR_WAIT_FRAME = 45, FAILED_WAIT_FRAME = 60;
    const float KnockForce = 50;

    static readonly Vector3 BOX_ROT = new(0, 270, 0), COLI_CENTER = new(0, 3, 0), COLI_SIZE = new(6, 6, 6);

    Vector3 m_v3StayPos;
    float m_fWaitFrame;
    SceneObject? m_oBox, m_oGrid;

    /// <summary>It has landed, or a bare cell has appeared.</summary>
    public bool IsFall { get; private set; }

    /// <summary>It has vanished.</summary>
    public bool IsEnd { get; private set; }

    public static void LoadSounds() => SoundManager.loadSE(SE.SE_KYOTSU_OTOSU_HANNYOU, SE.SE_WD1_KYOTSU_BOFUN);

    /// <param name="box">The template of the box; null for a bare cell.</param>
    /// <param name="grid">The template of the cell; null for a box of the upper layer.</param>
    public static MG652_HowMany_Box Entry(SceneObject? box, SceneObject? grid, SceneObject parent, Vector3 place, float wait)
    {
        var root = parent.AddChild("Box");
        var cell = grid?.Copy(root).At(place);
        if (cell != null) qzModel_Material.SetAlpha_AllRenders(cell, 0);
        return root.Add(new MG652_HowMany_Box
        {
            m_v3StayPos = place,
            m_fWaitFrame = wait,
            m_oGrid = cell,
            m_oBox = box?.Copy(root).At(place + new Vector3(0, APPEAR_POS_Y, 0)).Turned(BOX_ROT.X, BOX_ROT.Y, BOX_ROT.Z),
        });
    }

    /// <summary>A right answer: it rejoices, and vanishes.</summary>
    public void SetClear()
    {
        if (m_oBox != null)
            task_Bofun.Entry_Relative(
                m_oBox, m_oBox, new(0.88f, 1.2f, 0.88f), new(1.12f, 0.88f, 1.12f), 0.09f, SE.SE_NONE, 2, bKill: true);
        StartRoutine(Vanish(CLEAR_WAIT_FRAME));
    }

    /// <summary>A wrong one: it is knocked off.</summary>
    public void SetFailed()
    {
        if (m_oBox != null) KnockOff(m_oBox);
        StartRoutine(Vanish(FAILED_WAIT_FRAME));
    }

    protected override void OnStarted() => StartRoutine(m_oBox == null ? ShowCell() : Drop(m_oBox));

    static void Fade(SceneObject? part, eCELLFADE_MODE mode, float frames)
    {
        if (part == null) return;
        task_CellFade.EntryTask_Kill(part, eCELLFADE_TYPE.ALPHA, mode, frames);
    }

    IEnumerator<Wait> ShowCell()
    {
        yield return FrameCounter.Frames(m_fWaitFrame);
        Fade(m_oGrid, IN, APPEAR_FRAME);
        yield return FrameCounter.Frames(APPEAR_FRAME);
        IsFall = true;
    }

    IEnumerator<Wait> Drop(SceneObject box)
    {
        if (m_fWaitFrame > 0) yield return FrameCounter.Frames(m_fWaitFrame);
        SoundManager.playSEone(SE.SE_KYOTSU_OTOSU_HANNYOU, vol: 0.5f);
        var fall = task_ModelCircleJump.Entry(box, m_v3StayPos, 0, APPEAR_FRAME);
        yield return Wait.Until(fall.Finish);
        // From up there its shadow would fall far beside the stack.
        box.Get<MeshRenderer>()!.CastsShadow = true;

        SoundManager.playSEoneShot(SE.SE_WD1_KYOTSU_BOFUN, vol: 0.5f);
        Fade(m_oGrid, IN, APPEAR_FRAME);
        var squash = task_Bofun.Entry_Relative(
            box, box, new(1.35f, 0.8f, 1.35f), Vector3.One, 0.05f, SE.SE_NONE, 0, bKill: false);
        yield return Wait.Until(squash.isEnd);
        squash.Release();
        IsFall = true;
    }

    IEnumerator<Wait> Vanish(float wait)
    {
        Fade(m_oGrid, OUT, EXIT_FRAME);
        yield return FrameCounter.Frames(wait);
        Fade(m_oBox, OUT, EXIT_FRAME);
        yield return FrameCounter.Frames(EXIT_FRAME);
        Object.Active = false;
        IsEnd = true;
    }

    /// <summary>The outer boxes fly outwards, and those above press down on those below, so that all burst apart.</summary>
    void KnockOff(SceneObject box)
    {
        var place = box.LocalPosition;
        var (sin, cos) = MathF.SinCos(MathF.Atan2(-place.X, -place.Y));
        var way = new Vector3(-sin, cos, MathF.Cos(MathF.Atan2(-place.X, -place.Z)));
        box.Add(new BoxCollider { Center = COLI_CENTER, Size = COLI_SIZE });
        box.Add<RigidBody>().AddForce(KnockForce * way, ForceMode.Impulse);
    }
}
