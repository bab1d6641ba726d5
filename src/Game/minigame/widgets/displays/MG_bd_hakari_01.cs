namespace Kelu.Game;

/// <summary>
/// A board that pops in with a number of up to three digits, such as the weight to reach (hakari: kitchen scale). It leaves
/// after a while or at a touch.
/// </summary>
public sealed class MG_bd_hakari_01 : Component
{
    const float c_fFrm_InOut = 6, c_fFrm_Wait = 90;
    const SE c_seIn = SE.SE_JYOUCHU_ICON_FADE_IN, c_seOut = SE.SE_JYOUCHU_ICON_FADE_OUT;

    internal const float c_fScaleIn = 4;

    /// <summary>The wheels for hundreds, tens and ones. Each shows its digit at that second of its clip.</summary>
    public Animator[] m_cmpLinkedAnimators = [];

    int m_iAppNumber = 123;
    Step m_iProc;
    float m_fCounter;
    task_CellFade? m_cmpFade;

    enum Step { PreWaitOpen, WaitOpen, Opened, WaitClose, End = 99 }

    public static MG_bd_hakari_01 Entry(SceneObject template, SceneObject? parent, Vector3 position, int number)
    {
        var board = Widget.Put(template, parent, position).Get<MG_bd_hakari_01>()!;
        board.m_iAppNumber = number;
        return board;
    }

    public static MG_bd_hakari_01? GetComponentSub(SceneObject obj) => obj.Get<MG_bd_hakari_01>();

    public bool IsEnd() => m_iProc == Step.End;

    public void Release() => Object.Destroy();

    protected override void OnStarted()
    {
        foreach (var wheel in m_cmpLinkedAnimators)
            wheel.Speed = 0;
        Object.LocalScale = Vector3.Zero;
    }

    protected override void OnUpdate()
    {
        switch (m_iProc)
        {
            case Step.PreWaitOpen:
                SetDigits();
                Pop(eCELLFADE_MODE.IN, c_seIn, Step.WaitOpen);
                break;
            case Step.WaitOpen when m_cmpFade!.Get_End(): m_iProc = Step.Opened; break;
            case Step.Opened when FrameCounter.Reaches(ref m_fCounter, c_fFrm_Wait) || qzInput.IsTpDatJust():
                Pop(eCELLFADE_MODE.OUT, c_seOut, Step.WaitClose);
                break;
            case Step.WaitClose when m_cmpFade!.Get_End(): m_iProc = Step.End; break;
        }
    }

    void Pop(eCELLFADE_MODE mode, SE sound, Step next)
    {
        Scaling.Stop(ref m_cmpFade);
        m_cmpFade = Scaling.Start(Object, mode, c_fFrm_InOut, c_fScaleIn);
        SoundManager.playSEone(sound);
        m_iProc = next;
    }

    // Leading zeros are left out, and the rest moves to the middle.
    void SetDigits()
    {
        int left = m_iAppNumber < 10 ? 2 : m_iAppNumber < 100 ? 1 : 0;
        var width = m_cmpLinkedAnimators[1].Object.LocalPosition - m_cmpLinkedAnimators[0].Object.LocalPosition;
        foreach (var sign in m_cmpLinkedAnimators[0].Object.Parent!.Children) sign.LocalPosition -= 0.5f * left * width;

        int place = 100;
        foreach (var wheel in m_cmpLinkedAnimators)
        {
            wheel.Object.Active = m_iAppNumber >= place || place == 1;
            if (wheel.Object.Active)
                qzModelAnim_Mecanim.ChangeAnim_Second(wheel, 0, 0, m_iAppNumber / place % 10);
            place /= 10;
        }
    }
}
