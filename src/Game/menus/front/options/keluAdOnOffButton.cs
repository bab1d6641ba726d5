/*
 * Offers the choice between adverts on and off through a round button and a board that opens from
 * it. Entry copies the template and sets the places, SetBlackBoard supplies the dark sheet, and
 * open must run before the methods that use the button, since it creates it. The owner polls
 * isButtonTouch, which starts the routine Choose on a press, and then polls isEnd. Choose shows
 * the board, waits for an answer, saves a changed one and rebuilds the button to match.
 */
using static Kelu.Game.keluText_EnglishTbl.eTEXT;

namespace Kelu.Game;

/// <summary>
/// A button that shows whether the player wants to be offered adverts, and the small board on which that is chosen. Only whoever
/// has a pack of recipes may do without them.
/// </summary>
public sealed class keluAdOnOffButton : Component
{
    const float FADE_FRM = 5, Width = 520, Height = 290, SpeedOfEntrance = 0.7f;

    static readonly Vector3 VEC_POS_BLACKBOARD = new(0, 0, 2);

    public SceneObject m_objBoard = null!;
    public task_SpriteButton m_compSprtBtn_OFF = null!, m_compSprtBtn_ON = null!, m_compButtonEnd = null!;

    SceneObject? m_prefabBlackBoard;
    Vector3 m_BtnPos;
    task_SpriteButton m_compBtn_Ad = null!;
    /// <summary>
    /// The latest run of Choose. It is null until the first press, so isEnd is false until a run
    /// has finished, then stays true until another press starts a new run.
    /// </summary>
    Routine? _choice;

    public static SceneObject Template => SceneObject.Template(Build);

    /// <summary>
    /// One opened pack from either counter is enough: 0 + 0 refuses, 1 + 0 allows.
    /// </summary>
    static bool MayDoWithout => GameSecret.Get_PackOpenCnt_Present() + GameSecret.Get_PackOpenCnt_Event() >= 1;

    public static keluAdOnOffButton Entry(SceneObject template, SceneObject? objOya, Vector3 vec3BtnPos, Vector3 vec3BoardPos)
    {
        // The board is moved at once, while the button's place is only stored, because open needs
        // it again for each button it makes.
        var option = Placing.Copy<keluAdOnOffButton>(template, objOya);
        (option.m_BtnPos, option.m_objBoard.LocalPosition) = (vec3BtnPos, vec3BoardPos);
        return option;
    }

    public void SetBlackBoard(SceneObject? template) => m_prefabBlackBoard = template;

    /// <summary>Shows the button, or shows it anew once the choice has changed.</summary>
    public void open(bool bReOpen)
    {
        // The picture is fixed when the button is made, so a changed choice needs a new button. On
        // the first call there is no old one to destroy.
        if (bReOpen) m_compBtn_Ad.Object.Destroy();
        m_compBtn_Ad = Buttons.Tile(Object, "Adverts", 60, 60, corner: 30).Staying();
        m_compBtn_Ad.Object.LocalPosition = m_BtnPos;
        AddPicture(m_compBtn_Ad, 40, isOff: keluGameInfo.GetSaveOtameshi_Ad_Off());
        m_compBtn_Ad.m_bDef_Open = !bReOpen;
        if (bReOpen) m_compBtn_Ad.SetButtonAnimIn();
    }

    public void setButtonTouch(bool bOn) => m_compBtn_Ad.SetButtonTouchOn(bOn);

    public void close() => m_compBtn_Ad.SetButtonAnimOut();

    public bool isButtonAnimEnd() => m_compBtn_Ad.IsButtonAnimEnd();

    /// <summary>Whether the button was just pressed; then the board opens.</summary>
    public bool isButtonTouch()
    {
        // A press both answers true and starts the board, so this should be asked once per frame
        // by a single owner.
        if (!m_compBtn_Ad.IsButtonTouch()) return false;
        _choice = StartRoutine(Choose());
        return true;
    }

    public bool isEnd() => _choice is { IsDone: true };

    static SceneObject Build()
    {
        var root = Ui.Group(null, nameof(keluAdOnOffButton));
        // The board starts hidden and is made active only while Choose runs.
        var board = Ui.Board(root, Width, Height, keluTextTable.Get(eKELU_TEXT.ADV_OFF_TTL), band: Slabs.Violet).Hidden();
        return root.Add(new keluAdOnOffButton
        {
            m_objBoard = board,
            m_compSprtBtn_OFF = Choice(OFF, -116, Slabs.Secondary),
            m_compSprtBtn_ON = Choice(ON, 116, Slabs.Good),
            m_compButtonEnd = Buttons.Close(board, Width / 2 - 10, Height / 2 - 10).Shown(),
        }).Object;

        // The word gives the tile its name and caption and also decides whether the television is
        // crossed out.
        task_SpriteButton Choice(keluText_EnglishTbl.eTEXT words, float x, SlabColors colors)
        {
            var tile = Buttons.Tile(board, $"{words}", 208, 170, x, -14, colors).Shown();
            AddPicture(tile, 84, isOff: words == OFF, y: 24);
            return tile.Captioned(keluText_EnglishTbl.GetTextName(words), y: -52, size: 28, on: colors);
        }
    }

    static void AddPicture(task_SpriteButton button, float size, bool isOff, float y = 0)
    {
        // Off is shown twice over, by a paler picture and by a cross of 0.62 times its size, about
        // 52 on a picture of 84.
        Ui.Picture(button.Content, "television", size, y: y).Color = Color.White.WithAlpha(isOff ? 0.55f : 1);
        if (isOff) Ui.Image(button.Content, Symbols.Sticker(Symbol.Close, 0.62f * size), y: y);
    }

    IEnumerator<Wait> Choose()
    {
        // This keeps a second press from starting another run over this one. An unchanged choice
        // leaves the same button with touch off, and setButtonTouch is there to turn it on again.
        m_compBtn_Ad.SetButtonTouchOn(false);
        if (!MayDoWithout) m_compSprtBtn_OFF.Disable(eKELU_TEXT.STA_EXP_PAT_PACK);
        var dark = m_prefabBlackBoard == null ? null : keluFunc_Menu.EntryKelu_BlackBoard(
            m_prefabBlackBoard, Object, m_objBoard.LocalPosition + VEC_POS_BLACKBOARD, eSYS_LAYER_DEF.eL_2D_COM);
        m_objBoard.Active = true;
        var entrance = task_ModelEffect_In.EntrySingle(m_objBoard, eME_IN_MODE._003_001, Object);
        entrance.SetSpeedPer(SpeedOfEntrance);
        // The board's buttons take touches only after the entrance has finished.
        yield return Wait.Until(entrance.Finish);

        // The choice starts as the saved value, so closing the board leaves the two equal and
        // nothing is written.
        bool isOff = keluGameInfo.GetSaveOtameshi_Ad_Off(), choice = isOff;
        SetTouch(true);
        yield return Wait.Until(() =>
        {
            // Off is asked before on, so it wins if both are pressed in one frame. Either one ends
            // the wait at once; the close button ends it without touching the choice.
            if (m_compSprtBtn_OFF.IsButtonTouch()) choice = true;
            else if (m_compSprtBtn_ON.IsButtonTouch()) choice = false;
            else return m_compButtonEnd.IsButtonTouch();
            return true;
        });
        SetTouch(false);
        if (choice != isOff)
        {
            // Saving must come before open, which reads the saved value to draw the new picture.
            keluGameInfo.SetSaveOtameshi_Ad_Off(choice);
            open(bReOpen: true);
        }
        keluFunc_Menu.CloseKelu_BlackBoard(dark);
        yield return Wait.Until(m_objBoard.PopWatched(eCELLFADE_MODE.OUT, FADE_FRM)!.Get_End);
        // The dark sheet gets the time of its own animation before it is destroyed. The board is
        // only hidden, because the next press shows the same one again.
        if (dark != null) yield return FrameCounter.Frames(keluFunc_Menu.FRAME_BLACK_ANIM);
        dark?.Destroy();
        task_CellFade.GetComponent(m_objBoard)?.ReleaseTask(true);
        m_objBoard.Active = false;
    }

    void SetTouch(bool on)
    {
        m_compSprtBtn_OFF.SetButtonTouchOn(on);
        m_compSprtBtn_ON.SetButtonTouchOn(on);
        m_compButtonEnd.SetButtonTouchOn(on);
    }
}
