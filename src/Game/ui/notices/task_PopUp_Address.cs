/*
 * Shows a board with four fixed texts and a close button, and leaves the appearing, leaving and
 * darkening to task_PopUpCom. OnCreated registers the object there, and OnStarted builds the
 * content and chooses the animation. OnUpdate waits for the button and starts the way out. The
 * owner polls IsEnd and then calls Release, since the pop-up does not destroy itself.
 */
using static Kelu.Game.keluText_EnglishTbl.eTEXT;

namespace Kelu.Game;

/// <summary>The publisher's legal notice, in the same words for every language.</summary>
public sealed class task_PopUp_Address : Component
{
    const float F_TEXT_SPACING = 0.8f;
    const float TextScale = 0.9f;

    /// <summary>
    /// Half a second, during which OnUpdate ignores the close button.
    /// </summary>
    static readonly float F_TIME_BUTTON_ON = qzSysDef.qzCHG_FPS60(30);
    static readonly Vector3 VEC_POS_OBJECT = new(0, 0, -5), VEC_POS_BOARD = new(0, 0, -10);
    static readonly Vector3 VEC_POS_BUTTON = new(300, 200, -11), VEC_SCA_BUTTON = new(1.5f, 1.5f, 1);

    static readonly (keluText_EnglishTbl.eTEXT Words, float Y)[] Lines =
        [(ADDRESS_TITLE, 155), (ADDRESS_COMPANY, 80), (ADDRESS_ADDRESS, -30), (ADDRESS_MAIL, -135)];

    public SceneObject m_prefabBoard = null!, m_prefabClose = null!, m_prefabText = null!;

    task_SpriteButton m_compButton = null!;
    float m_fBlackMakeTime;
    bool _isClosing;

    public static SceneObject Template => UiTemplates.Of<task_PopUp_Address>();

    public static task_PopUp_Address Entry(SceneObject objPrefab, SceneObject objOya) =>
        Placing.Copy<task_PopUp_Address>(objPrefab, objOya, VEC_POS_OBJECT);

    /// <summary>
    /// CheckEnd is asked only once closing has begun, so this stays false while the pop-up is still
    /// appearing or being read.
    /// </summary>
    public bool IsEnd() => _isClosing && task_PopUpCom.CheckEnd(Object);

    public void Release() => task_PopUpCom.Release(Object);

    protected override void OnCreated() => task_PopUpCom.AddInit(Object);

    protected override void OnStarted()
    {
        var board = m_prefabBoard.Copy(Object).At(VEC_POS_BOARD);
        foreach (var (words, y) in Lines)
        {
            var text = qzFontText.Entry(m_prefabText, board);
            text.SetText(keluText_EnglishTbl.GetTextName(words));
            text.SetPosition(new(0, y, -1));
            text.SetScale(new(TextScale, TextScale, 1));
            if (words != ADDRESS_TITLE) text.SetLineSpacing(F_TEXT_SPACING);
            text.SetColor(FONTTEXT_COLOR.TOPMENU);
        }
        // The button hangs on the pop-up and not on the board, so its z of -11 counts from the
        // pop-up, one unit beyond the board's -10.
        m_compButton = task_SpriteButton.EntrySpriteButton(m_prefabClose, Object, VEC_POS_BUTTON, VEC_SCA_BUTTON,
            eSYS_LAYER_DEF.eL_2D_COM).Staying();
        m_compButton.SetButtonAnimIn();
        m_compButton.SetButtonTouchOn(true);
        task_PopUpCom.SetInAnimPattarn(Object, POP_UP_ANIM_PATTARN.SHOP);
        task_PopUpCom.SetBlackBoardData(Object, keluFunc_Menu.ReadKelu_WhiteBoard());
    }

    protected override void OnUpdate()
    {
        m_fBlackMakeTime += qzSysDef.qzCOUNT_UP();
        // The order matters: once closing has begun, nothing below runs again, so SetOut is called
        // a single time.
        if (_isClosing || m_fBlackMakeTime < F_TIME_BUTTON_ON || !m_compButton.IsButtonTouch()) return;
        task_PopUpCom.SetOut(Object);
        _isClosing = true;
    }
}
