/*
 * Runs the exchange pop-up as one routine: Show fills the board, waits for its entrance, lets the
 * player touch an answer and fades everything out. Entry copies the template and stores the
 * offered item, and OnStarted then starts Show, so whatever Show reads has to be set before that.
 * The owner polls IsProcEnd and calls Release, since the pop-up does not destroy itself.
 */
using static Kelu.Game.eSYS_LAYER_DEF;

namespace Kelu.Game;

/// <summary>
/// Asks whether the player wants to swap ingredient items for another item. What is asked for is drawn by lot, since no item has
/// such a price yet, and nothing changes hands.
/// </summary>
public sealed class Menu_Foodon_Exchange : Component
{
    /// <summary>What is offered.</summary>
    public enum MODE
    {
        SP_RECIPE, SP_MG, DESIGN_ISHOU, DESIGN_HEAD, DESIGN_BG, DESIGN_KITCHEN, DESIGN_CLOCK, DESIGN_HAIR_COL, DESIGN_BANDANA,
        DESIGN_TOOL, DESIGN_PAD, MAX,
    }

    /// <summary>
    /// Six icons at IconStep have 500 units between the outer centres; with pictures of 48 units at
    /// scale 1.25 the row takes 560 of the board's 680.
    /// </summary>
    const int MostKinds = 6;
    const float IconStep = 100;

    static readonly float FRAME_OUT = qzSysDef.qzCHG_FPS60(10);
    static readonly Vector3 VEC_POS_BLACKBOARD = new(0, 0, 2);
    static readonly Vector3 VEC_POS_BTN_OK = new(153, -267, -1), VEC_POS_BTN_NG = new(-153, -267, -1);
    static readonly Vector3 ItemAngles = new(15, 315, 345), CountPlace = new(0, -40, -1), CheckPlace = new(24, 22, -1);

    public SceneObject m_objBoard = null!, m_objItemPlace = null!;
    public qzFontText m_compFont_Title = null!, m_compFont_Mess = null!, m_compFont_Cnt = null!;
    public SceneObject m_prefabButtonOk = null!, m_prefabButtonNg = null!, m_prefabData_Foodon = null!;
    public Sprite m_sprtMaru = null!;

    SceneObject m_itemObj = null!;
    SceneObject? m_prefabBlackBoard;
    Routine? _show;

    public static SceneObject Template => SceneObject.Template(ExchangeTemplate.Build);

    public static Menu_Foodon_Exchange Entry(
        MODE eMode, SceneObject template, SceneObject objItem, int iItemNo, SceneObject? objOya, Vector3 vec3Center)
    {
        var popUp = template.Copy(objOya).At(vec3Center).Get<Menu_Foodon_Exchange>()!;
        popUp.m_itemObj = objItem;
        return popUp;
    }

    /// <summary>Darkens what lies behind.</summary>
    public void SetBlackBoard(SceneObject template) => m_prefabBlackBoard = template;

    /// <summary>
    /// False as long as the routine has not been started, so the owner may poll from the moment of
    /// Entry.
    /// </summary>
    public bool IsProcEnd() => _show is { IsDone: true };

    public void Release() => Object.Destroy();

    public void setLayer(eSYS_LAYER_DEF eLayer)
    {
        Object.SetLayerOfTree((int)eLayer);
        if (eLayer == eL_2D_LAST) Object.LocalAngles = Object.LocalAngles.WithY(180);
    }

    protected override void OnStarted() => _show = StartRoutine(Show());

    IEnumerator<Wait> Show()
    {
        // Read once, here: SetBlackBoard has an effect only before the routine starts, and without
        // it nothing is darkened.
        var dark = m_prefabBlackBoard == null ? null
            : keluFunc_Menu.EntryKelu_BlackBoard(m_prefabBlackBoard, Object, VEC_POS_BLACKBOARD, eL_2D_COM);
        var entrance = task_ModelEffect_In.EntrySingle(m_objBoard, eME_IN_MODE._003_001, Object);
        entrance.SetSpeedPer(0.7f);
        m_compFont_Title.SetText(SysText.Get(eKELU_SYS_TEXT.ITEM_NAME));
        m_compFont_Mess.SetText(keluTextTable.Get(eKELU_TEXT.IST_CHANGE));
        // The hidden counter gets its colour too, before AskForIngredients copies it for the
        // icons.
        foreach (var text in (ReadOnlySpan<qzFontText>)[m_compFont_Title, m_compFont_Mess, m_compFont_Cnt])
            text.SetColor(FONTTEXT_COLOR.W_PINK);
        PlaceItem();

        bool isComplete = AskForIngredients(qzRand.qzGetRand(1, MostKinds + 1));
        var yes = AddButton(m_prefabButtonOk, VEC_POS_BTN_OK, eKELU_TEXT.BTN_YES);
        var no = AddButton(m_prefabButtonNg, VEC_POS_BTN_NG, eKELU_TEXT.BTN_NO);
        if (!isComplete) yes.SetButtonTouchOn_Col(false);
        yield return Wait.Until(entrance.Finish);

        // Yes is switched on only if no kind is short, but No in either case, so that there is a
        // way out of the wait below.
        if (isComplete) yes.SetButtonTouchOn(true);
        no.SetButtonTouchOn(true);
        yield return Wait.Until(() => yes.IsButtonTouch() || no.IsButtonTouch());
        yes.SetButtonTouchOn(false);
        no.SetButtonTouchOn(false);
        m_objBoard.Pop(eCELLFADE_MODE.OUT, FRAME_OUT);
        if (dark != null) keluFunc_Menu.CloseKelu_BlackBoard(dark);
        // Lasts as long as the longer of the two fades, so that IsProcEnd turns true, and the
        // owner releases the pop-up, only when both are over.
        yield return FrameCounter.Frames(dark == null ? FRAME_OUT : Math.Max(FRAME_OUT, keluFunc_Menu.FRAME_BLACK_ANIM));
    }

    void PlaceItem()
    {
        const float Room = 230, SeenFromAbove = 30;
        var turned = new SceneObject("Turned");
        // Works on a copy, so the caller's object keeps its angles and may itself be inactive.
        var item = m_itemObj.Copy(turned);
        (item.LocalAngles, item.Active) = (ItemAngles, true);
        ModelStand.Hold(new SceneObject("itemMain", m_objItemPlace), turned, new(Room, Room), new(SeenFromAbove, 0, 0));
    }

    /// <summary>Puts a row of kinds on the board, and tells whether the player has enough of each.</summary>
    bool AskForIngredients(int kinds)
    {
        var isComplete = true;
        for (var i = 0; i < kinds; i++)
        {
            // Adding 1 skips number 0, the basket: a row of three shows rice, apple and bread.
            var icon = Data_Foodon.GetIconDataObj(m_prefabData_Foodon, (keluFoodon.eFOODON_TYPE)(i + 1))!;
            // Subtracting half of kinds - 1 centres the row: three kinds stand at x = -100, 0 and
            // 100, two at -50 and 50.
            icon.Put(m_objBoard, new(IconStep * (i - (kinds - 1) / 2f), -IconStep, -1), 1.25f);
            var count = m_compFont_Cnt.Object.Copy(icon).At(CountPlace);
            count.Active = true;
            count.Get<qzFontText>()!.SetText("3/3");
            // Each kind has its own lot, and a single one without a check mark makes the whole
            // answer false.
            if (qzRand.qzGetRand(2) == 0) m_sprtMaru.Put(icon, CheckPlace);
            else isComplete = false;
        }

        return isComplete;
    }

    task_SpriteButton AddButton(SceneObject template, Vector3 place, eKELU_TEXT caption)
    {
        var button = task_SpriteButton.EntrySpriteButton(template, m_objBoard, place, Vector3.One, eL_2D_COM).Shown();
        button.SetText(keluTextTable.Get(caption));
        button.SetTextColor(FONTTEXT_COLOR.W_BLUEGARY);
        return button;
    }
}
