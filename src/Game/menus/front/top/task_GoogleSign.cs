/*
 * Drives two buttons through a chain of steps, of which OnUpdate takes at most one per frame. The
 * owner's calls for coming and going choose the step to go on from, and IsButtonAnimEnd tells when
 * the chain has come to rest. From Input, a touch of the sign-in button leads through Toggle and
 * Toggling back to Input. There the service's state is compared with m_bSignIn, and if they differ
 * both buttons go out and come in again, with Dress changing their looks in between.
 */
using static Kelu.Game.BUTTON_SE_DEF;

namespace Kelu.Game;

/// <summary>
/// The top menu's buttons of the game service: one signs in and out, the other opens the achievements of a player who is signed
/// in. They come and go with their owner's buttons, and once more by themselves to change their looks.
/// </summary>
public sealed class task_GoogleSign : Component
{
    enum Step
    {
        Waiting = 0, Input = 10, Appear = 20, Appearing = 21, Disappear = 30, Disappearing = 31, Toggle = 40,
        Toggling = 41, Out = 80,
    }

    const float Diameter = 56;

    /// <summary>A service that hasn't answered by then can be asked again.</summary>
    const float SecondsToAnswer = 30;

    const float FRAME_ANIM = 5;

    /// <summary>
    /// By use, the achievements button stands at the first place and the sign-in button at the
    /// second, whatever the names suggest. The third is relative to the sign-in button and holds
    /// its ON and OFF captions.
    /// </summary>
    static readonly Vector3 VEC_POS_GC = new(-150, -48, 0), VEC_POS_JISSEKI = new(-48, -48, 0), VEC_POS_ONOFF = new(0, -35, -1);

    public task_SpriteButton m_compSPButton_Jisseki = null!, m_compSPButton_SignIn = null!;
    public SceneObject SignedInLook = null!, SignedOutLook = null!, Veil = null!;

    Step m_iProc;
    /// <summary>
    /// m_bSignIn is the state that the looks were last made for, m_bOutIn tells that going out is
    /// to be followed by coming in, and m_bTouchOn_Apl is the owner's last wish about touches.
    /// </summary>
    bool m_bSignIn, m_bOutIn, m_bTouchOn_Apl;
    float _asked;

    public static SceneObject Template => SceneObject.Template(static () =>
    {
        var root = Ui.Group(null, "GameService");
        var achievements = Button(root, "Achievements", VEC_POS_GC, Slabs.Good, "trophy");
        var veil = Ui.Image(achievements.Content, Symbols.Sticker(Symbol.Lock, 30, Slabs.Silver), 15, -13).Object;
        var signIn = Button(root, "SignIn", VEC_POS_JISSEKI, Slabs.Secondary, "bust_in_silhouette");
        return root.Add(new task_GoogleSign
        {
            m_compSPButton_Jisseki = achievements,
            m_compSPButton_SignIn = signIn,
            Veil = veil,
            SignedInLook = Caption(signIn, keluText_EnglishTbl.eTEXT.ON, Slabs.Good),
            SignedOutLook = Caption(signIn, keluText_EnglishTbl.eTEXT.OFF, Slabs.Silver),
        }).Object;
    });

    public static task_GoogleSign Entry(SceneObject template, SceneObject parent) =>
        Placing.Copy<task_GoogleSign>(template, parent);

    public void SetButtonAnimIn() => m_iProc = Step.Appear;

    /// <summary>
    /// Clearing m_bOutIn makes this departure final, even if the buttons were just going out to
    /// change their looks.
    /// </summary>
    public void SetButtonAnimOut()
    {
        m_compSPButton_SignIn.SetButtonAnimActionStop();
        (m_iProc, m_bOutIn) = (Step.Disappear, false);
    }

    /// <summary>
    /// This is false throughout Toggle and Toggling too, so an owner that waits for it also waits
    /// for the service's answer or the time limit.
    /// </summary>
    public bool IsButtonAnimEnd() => m_iProc is Step.Input or Step.Out;

    /// <summary>
    /// The wish is kept as well as applied, because the steps switch touches off by themselves and
    /// need to know what to restore.
    /// </summary>
    public void SetButtonTouchOn(bool bOn)
    {
        m_bTouchOn_Apl = bOn;
        SwitchTouch(bOn);
    }

    /// <summary>The button for the achievements, which reports a touch only while the player is signed in.</summary>
    public task_SpriteButton GetComp_SpButton() => m_compSPButton_Jisseki;

    protected override void OnStarted() => m_bSignIn = func_GCButton.IsSignIn();

    protected override void OnUpdate()
    {
        bool isAtRest = m_compSPButton_Jisseki.IsButtonAnimEnd() && m_compSPButton_SignIn.IsButtonAnimEnd();
        switch (m_iProc)
        {
            case Step.Input: ReadInput(); break;
            case Step.Appear:
                // The looks are set before the buttons start to come in, so a change of state is
                // never dressed in the middle of Input.
                Dress();
                m_compSPButton_Jisseki.SetButtonAnimIn();
                m_compSPButton_SignIn.SetButtonAnimIn();
                m_iProc = Step.Appearing;
                break;
            case Step.Appearing when isAtRest:
                SwitchTouch(m_bTouchOn_Apl);
                m_iProc = Step.Input;
                break;
            case Step.Disappear:
                m_compSPButton_Jisseki.SetButtonAnimOut();
                m_compSPButton_SignIn.SetButtonAnimOut();
                m_iProc = Step.Disappearing;
                break;
            case Step.Disappearing when isAtRest:
                // A change of looks starts over at Appear, while a departure asked for by the
                // owner ends in Out.
                m_iProc = m_bOutIn ? Step.Appear : Step.Out;
                m_bOutIn = false;
                break;
            case Step.Toggle:
                func_GCButton.SetGoogleLogInOut();
                (_asked, m_iProc) = (Time.Now, Step.Toggling);
                break;
            // Asked at 100 seconds, it goes on as soon as the service has ended, or in the first
            // frame after 130. Either way it returns to Input without judging success, since
            // ReadInput finds out from IsSignIn whether anything changed.
            case Step.Toggling when func_GCButton.IsGoogleLogInOutEnd() || Time.Now > _asked + SecondsToAnswer:
                m_compSPButton_SignIn.SetButtonAnimActionStop();
                keluSaveData.memCardChkWrite();
                SwitchTouch(m_bTouchOn_Apl);
                m_iProc = Step.Input;
                break;
        }
    }

    static task_SpriteButton Button(SceneObject root, string name, Vector3 place, SlabColors colors, string picture)
    {
        // A corner of half the diameter, 28 of 56, turns the square tile into a circle.
        var button = Buttons.Tile(root, name, Diameter, Diameter, colors: colors, corner: Diameter / 2).Staying();
        button.Object.At(place);
        Ui.Picture(button.Content, picture, 38);
        return button;
    }

    /// <summary>
    /// Both captions lie at the same place on the same button, so just one may be active at a time,
    /// which Dress sees to.
    /// </summary>
    static SceneObject Caption(task_SpriteButton button, keluText_EnglishTbl.eTEXT words, SlabColors colors)
    {
        var caption = Ui.Group(button.Content, $"{words}").At(VEC_POS_ONOFF);
        Ui.Image(caption, UiSprites.Card(60, 24, colors, corner: 12));
        Texts.On(caption, keluText_EnglishTbl.GetTextName(words), colors, 16, width: 52);
        return caption;
    }

    void ReadInput()
    {
        // While touches are off, a changed sign-in state goes unnoticed too. The looks follow once
        // touches are allowed again.
        if (!m_compSPButton_SignIn.GetButtonTouchOn()) return;
        if (m_compSPButton_SignIn.IsButtonTouch())
        {
            SwitchTouch(false);
            m_compSPButton_SignIn.SetButtonAnimAction_Direct();
            m_iProc = Step.Toggle;
        }
        else if (func_GCButton.IsSignIn() != m_bSignIn)
        {
            // This also catches a change that didn't come from this button. As the two flags
            // differ, inverting the old one gives the new state.
            SwitchTouch(false);
            (m_bSignIn, m_bOutIn, m_iProc) = (!m_bSignIn, true, Step.Disappear);
        }
        else if (!m_bSignIn && m_compSPButton_Jisseki.IsButtonTouchError()) PointToSignIn();
    }

    void PointToSignIn() => task_CellFade.EntryTask_Kill(m_compSPButton_SignIn.Object, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.OUTIN,
        qzSysDef.qzCHG_FPS60(FRAME_ANIM), 2, 1, 0.8f, useBase: true);

    void Dress()
    {
        m_bSignIn = func_GCButton.IsSignIn();
        (SignedInLook.Active, SignedOutLook.Active, Veil.Active) = (m_bSignIn, !m_bSignIn, !m_bSignIn);
        if (m_bSignIn) m_compSPButton_Jisseki.SetButtonSE_Ex(KETTEI, false);
        else m_compSPButton_Jisseki.SetButtonSE_Ex(ERROR, false, SE.KELU4_MGCOM_FUKU, SE.SE_NONE);
        // Only this keeps it from reporting its touches.
        m_compSPButton_Jisseki.m_eButton_SeNo = m_bSignIn ? KETTEI : ERROR;
    }

    void SwitchTouch(bool on)
    {
        m_compSPButton_Jisseki.SetButtonTouchOn(on);
        m_compSPButton_SignIn.SetButtonTouchOn(on);
    }
}
