/*
 * Steers a task_SpriteButton by a sign-in state that it polls. OnCreated loads the sheets,
 * OnStarted makes faces of them and hands the button a pair, and OnUpdate then runs a step machine
 * in which Dress picks the pair for m_bSignIn before the button scales in. After a sign-out the
 * button scales out; outside the sign-check mode the machine then goes back to Watch, and in that
 * mode on to Show with the other pair. SetAnimIn and SetAnimOut set the step from outside,
 * whatever it was.
 */
using static Kelu.Game.qzSystem.SYS_PLATFORM;

namespace Kelu.Game;

/// <summary>
/// Dresses a button as that of the platform's game service. It shows only while the player is signed in or, in the
/// sign-check mode, goes and comes back in the sign-in look while nobody is.
/// </summary>
public sealed class task_SpriteButton_Platform : Component
{
    enum Step
    {
        WaitForTouch = 0,
        Watch = 10,
        Show = 20,
        Showing = 21,
        Swap = 30,
        Swapping = 31,
        Hide = 40,
        Hiding = 41,
        Return = 50,
        Hidden = 80,
    }

    internal const string SignInSheet = "PC/button_GC_00_00";
    internal const string IosSheet = "iPhone/button_GC_01_00";
    internal const string AndroidSheet = "Android/button_GC_02_00";
    internal const string AmazonSheet = "amazon/button_GC_03_00";
    internal const float Radius = 24;

    public task_SpriteButton m_compSPButton = null!;
    public bool m_bMode_SignChek;

    Step m_iProc;
    Sprite[] m_sprReciprIcon_Array = [];
    Sprite[] m_sprReciprIcon_Array_PC = [];
    /// <summary>
    /// The state last acted on; it can lag behind func_GCButton.IsSignIn() until WatchSignIn
    /// compares the two.
    /// </summary>
    bool m_bSignIn;
    SceneObject? m_objButton, m_objButton_On, m_objButton_PC, m_objButton_On_PC;

    public task_SpriteButton GetComp_SpButton() => m_compSPButton;

    /// <summary>Whether the sign-in look applies.</summary>
    public bool IsPlatformPC() => !m_bSignIn;

    public void SetAnimIn() => m_iProc = Step.Return;

    /// <summary>
    /// With the sign-in forgotten, Watch sees a change after SetAnimIn if the player is signed in,
    /// and shows the button. Were it kept, Watch would find no difference and the button would stay
    /// hidden outside the sign-check mode.
    /// </summary>
    public void SetAnimOut() => (m_bSignIn, m_iProc) = (false, Step.Hide);

    public bool IsAnimEnd() => m_iProc == Step.Hidden;

    protected override void OnCreated()
    {
        if (m_bMode_SignChek) m_sprReciprIcon_Array_PC = qzSprite.Load(_Fenk_Folder.PLATFORM + SignInSheet);
        m_sprReciprIcon_Array = qzSprite.Load(_Fenk_Folder.PLATFORM + qzSystem.GetPlatform() switch
        {
            iOS => IosSheet,
            AMAZON => AmazonSheet,
            CANVAS or AU => SignInSheet,
            _ => AndroidSheet,
        });
    }

    /// <summary>
    /// Each loaded sheet must hold at least two sprites: 0 is the normal face and 1 the pressed
    /// one.
    /// </summary>
    protected override void OnStarted()
    {
        (m_objButton, m_objButton_On) = (AddFace(m_sprReciprIcon_Array[0]), AddFace(m_sprReciprIcon_Array[1]));
        m_bSignIn = func_GCButton.IsSignIn();
        if (m_bMode_SignChek)
        {
            (m_objButton_PC, m_objButton_On_PC) = (AddFace(m_sprReciprIcon_Array_PC[0]), AddFace(m_sprReciprIcon_Array_PC[1]));
            (m_bSignIn ? m_objButton : m_objButton_PC).Active = true;
        }
        Dress();
        m_compSPButton.Object.Active = true;
    }

    protected override void OnUpdate()
    {
        // Read before the step runs, so an animation begun in this update is judged from the next.
        // A button that is already hidden ignores SetButtonAnimOut but counts as at rest, so the
        // machine still moves on.
        bool isAtRest = m_compSPButton.IsButtonAnimEnd();
        switch (m_iProc)
        {
            case Step.WaitForTouch when m_compSPButton.GetButtonTouchOn(): m_iProc = m_bSignIn ? Step.Show : Step.Watch; break;
            case Step.Watch when m_compSPButton.GetButtonTouchOn(): WatchSignIn(); break;
            case Step.Show: Show(); break;
            case Step.Showing when isAtRest: m_iProc = Step.Watch; break;
            case Step.Swap: Hide(Step.Swapping); break;
            // Shares the line below: a finished swap goes on just as SetAnimIn does.
            case Step.Swapping when isAtRest:
            case Step.Return: m_iProc = m_bMode_SignChek ? Step.Show : Step.Watch; break;
            case Step.Hide: Hide(Step.Hiding); break;
            case Step.Hiding when isAtRest: m_iProc = Step.Hidden; break;
        }
    }

    SceneObject AddFace(Sprite sprite)
    {
        var face = Ui.Image(m_compSPButton.Object, sprite).Object;
        face.Add(new FlatCircleCollider { Offset = Vector2.Zero, Radius = Radius });
        face.Add(new FacingCamera());
        face.Active = false;
        return face;
    }

    void Dress()
    {
        // The sign-in faces are made only in the sign-check mode, so without it the platform's
        // pair is used even while signed out.
        if (m_bSignIn || !m_bMode_SignChek) m_compSPButton.SetButtonTex(m_objButton, m_objButton_On);
        else m_compSPButton.SetButtonTex(m_objButton_PC, m_objButton_On_PC);
    }

    void WatchSignIn()
    {
        if (func_GCButton.IsSignIn() == m_bSignIn) return;
        m_bSignIn = !m_bSignIn;
        // Signing in outside the sign-check mode finds the button hidden, so there is nothing to
        // scale out first.
        m_iProc = m_bSignIn && !m_bMode_SignChek ? Step.Show : Step.Swap;
    }

    void Show()
    {
        qzModelUtil.SetActive(m_bSignIn ? m_objButton_PC : m_objButton, false);
        Dress();
        m_compSPButton.SetButtonAnimIn();
        m_iProc = Step.Showing;
    }

    void Hide(Step next)
    {
        m_compSPButton.SetButtonAnimOut();
        m_iProc = next;
    }
}
