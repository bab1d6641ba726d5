/*
 * Shows a title, an explanation and optional pictures on a board, over a darkened screen. Entry
 * copies the template and sets up the close button; OnStarted builds the rest from the fields as
 * they stand at that moment, so colour, pictures and position must be set before it runs. OnUpdate
 * then steps m_ProcCmd from APPEAR to END, with task_PopUpCom telling when each step is over.
 * Explain wraps the whole course, including Release, in a routine; other callers poll isEnd and
 * release the pop-up themselves.
 */
using static Kelu.Game.eSYS_LAYER_DEF;

namespace Kelu.Game;

/// <summary>
/// Explains a screen at the first visit. The screen decides when, and releases the pop-up once <see cref="isEnd"/>.
/// </summary>
public sealed class task_PopUp_FirstInfo_Base : Component
{
    /// <summary>
    /// The steps run strictly in this order, and the default value APPEAR is the first, so a new
    /// pop-up needs no initialising.
    /// </summary>
    enum EXPLAIN_CMD { APPEAR, PUSH_CHECK, EXIT, END }

    const float BaseScale = 0.9f, PictureDistance = 140;

    static readonly Vector3 POS_FIRST_INFO = new(0, 0, -8), BoardPlace = new(0, 0, -2);

    // On a layer that is seen from behind, this is the upper right corner.
    static readonly Vector3 ClosePlace = new(-300, 180, -1), CloseScale = new(1.5f, 1.5f, 1);

    public SceneObject p_oBoard = null!, p_oText = null!, p_oClose = null!;

    /// <summary>Counts in the frame of the entry.</summary>
    public Board_Common.BOARD_COL_DEF m_eColor;

    /// <summary>Of what is explained, in a row over the words. Count in the frame of the entry.</summary>
    public Sprite[] Pictures = [];

    eKELU_TEXT m_TitleEnum, m_ExpEnum;
    SceneObject? m_oParent, m_oBBoard;
    bool m_bEntryByPosMode;
    EXPLAIN_CMD m_ProcCmd;

    public static SceneObject Template => UiTemplates.Of<task_PopUp_FirstInfo_Base>();

    /// <summary>Explains something until the player has read it.</summary>
    /// <param name="z">Its depth on the screen.</param>
    public static IEnumerator<Wait> Explain(
        SceneObject screen, eKELU_TEXT title, eKELU_TEXT words, Board_Common.BOARD_COL_DEF colors, float z,
        params Sprite[] pictures)
    {
        var explanation = Entry(Template, screen, title, words, bClose_FreeArea: true);
        (explanation.m_eColor, explanation.Pictures) = (colors, pictures);
        // OnStarted reads this z for the depth of the texts and the dark board, so it has to be
        // set before the first yield.
        explanation.Object.LocalPosition = new(0, 0, z);
        yield return Wait.Until(explanation.isEnd);
        explanation.Release();
    }

    /// <param name="bClose_FreeArea">Whether a tap anywhere closes the pop-up.</param>
    public static task_PopUp_FirstInfo_Base Entry(
        SceneObject oPrefab, SceneObject? oParent, eKELU_TEXT in_TitleEnum, eKELU_TEXT in_ExpEnum, bool bClose_FreeArea = false)
    {
        var popUp = Placing.Copy<task_PopUp_FirstInfo_Base>(oPrefab, oParent, POS_FIRST_INFO);
        (popUp.m_TitleEnum, popUp.m_ExpEnum, popUp.m_oParent) = (in_TitleEnum, in_ExpEnum, oParent);
        var close = task_SpriteButton.EntrySpriteButton(popUp.p_oClose, popUp.Object, ClosePlace, CloseScale).Shown();
        close.SetPara_ColorOff(true);
        // With this set, the close button takes a tap anywhere; otherwise only a tap on the button
        // itself counts.
        if (bClose_FreeArea) close.SetTouch_FreeArea(true);
        task_PopUpCom.SetOKButton(popUp.Object, close);
        task_PopUpCom.SetBaseScale(popUp.Object, BaseScale);
        task_PopUpCom.SetInAnimPattarn(popUp.Object, POP_UP_ANIM_PATTARN.SHOP);
        return popUp;
    }

    public static task_PopUp_FirstInfo_Base Entry(
        SceneObject oPrefab, SceneObject? oParent, eKELU_TEXT in_TitleEnum, eKELU_TEXT in_ExpEnum, Vector3 v3Pos)
    {
        // The free area stays off in this form, and m_bEntryByPosMode makes OnStarted place the
        // texts at a fixed depth instead of one derived from the position.
        var popUp = Entry(oPrefab, oParent, in_TitleEnum, in_ExpEnum);
        (popUp.Object.LocalPosition, popUp.m_bEntryByPosMode) = (v3Pos, true);
        return popUp;
    }

    public void SetBoadColor(Board_Common.BOARD_COL_DEF ChangeColor) => m_eColor = ChangeColor;

    public bool isEnd() => m_ProcCmd == EXPLAIN_CMD.END;

    public void Release()
    {
        task_PopUpCom.Release(Object);
        // The dark board hangs on the parent and not on this object, so it has to be released
        // separately.
        keluFunc_Menu.ReleaseKelu_BlackBoard(m_oBBoard);
    }

    protected override void OnCreated() => task_PopUpCom.AddInit(Object);

    protected override void OnStarted()
    {
        var board = p_oBoard.Copy(Object).At(BoardPlace);
        if (m_eColor != Board_Common.BOARD_COL_DEF.NONE) Board_Common.SetBoardColor(board, null, null, m_eColor);
        float depth = Object.LocalPosition.Z;
        // The texts are children of this object. With the usual z of -8 they get -11; a pop-up
        // placed by position gets -3, whatever its own z.
        float textDepth = m_bEntryByPosMode ? -3 : depth - 3;
        AddText(m_TitleEnum, FONTTEXT_COLOR.W_BLUE, new(0, 158, textDepth), 1, NoticeTemplates.TitleWidth);
        // With pictures the words move down from -26 to -80 to make room for the row at 40.
        AddText(m_ExpEnum, FONTTEXT_COLOR.BLUE_WHITE, new(0, Pictures.Length > 0 ? -80 : -26, textDepth), 0.85f,
            NoticeTemplates.TextWidth);
        foreach (var (i, picture) in Pictures.Index())
        {
            // Centres the row: three pictures stand at -140, 0 and 140, two at -70 and 70. The
            // division must be by 2f, as whole numbers would put two pictures at 0 and 140.
            var place = new Vector3(PictureDistance * (i - (Pictures.Length - 1) / 2f), 40, textDepth);
            Placing.Sprite(picture, Object, place, Vector3.Zero, Vector3.One);
        }
        m_oBBoard = keluFunc_Menu.EntryKelu_BlackBoard(keluFunc_Menu.ReadKelu_WhiteBoard(), m_oParent, new(0, 0, depth),
            eL_2D_COM);
        SoundManager.playSEone(SE.SE_WD1_KYOTSU_BOFUN);
    }

    protected override void OnUpdate()
    {
        // At most one step is taken in an update, and a step whose condition fails is tried again
        // in the next. A push is not asked for before the pop-up has finished appearing.
        switch (m_ProcCmd)
        {
            case EXPLAIN_CMD.APPEAR when task_PopUpCom.CheckWait(Object):
                m_ProcCmd = EXPLAIN_CMD.PUSH_CHECK;
                break;
            case EXPLAIN_CMD.PUSH_CHECK when task_PopUpCom.CheckPushOK(Object):
                task_PopUpCom.SetOut(Object);
                keluFunc_Menu.CloseKelu_BlackBoard(m_oBBoard);
                m_ProcCmd = EXPLAIN_CMD.EXIT;
                break;
            case EXPLAIN_CMD.EXIT when task_PopUpCom.CheckEnd(Object):
                m_ProcCmd = EXPLAIN_CMD.END;
                break;
        }
    }

    void AddText(eKELU_TEXT words, FONTTEXT_COLOR color, Vector3 place, float scale, float width)
    {
        var text = qzFontText.Entry(p_oText, Object);
        text.SetText(keluTextTable.Get(words));
        text.SetColor(color);
        text.SetPosition(place);
        text.SetScale(new(scale, scale, 1));
        // The box is measured before scaling, so the width is divided by the scale: 590 / 0.85 is
        // about 694, which is 590 again on the board.
        text.SetBox(width / scale);
    }
}
