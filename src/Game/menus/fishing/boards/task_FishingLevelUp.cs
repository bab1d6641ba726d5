/*
 * Opens a dialog that names the new level and pictures what it brings, then waits for the player's
 * answer. Entry sets the kind of gain, and the owner adds the level, the water and the scale
 * through the setters before OnStarted uses them. Show builds the dialog from Gain, opens it,
 * waits for a button and dismisses it, after which IsEnd turns true and the owner can call
 * Release. An interstitial is requested on a timer of its own beside this.
 */
using static Kelu.Game.keluText_EnglishTbl;

namespace Kelu.Game;

/// <summary>Tells what a new fishing level gives: a better rod, reel or hook, or another water.</summary>
public sealed class task_FishingLevelUp : Component
{
    public enum GET_TYPE { FISHINGREEL, FISHINGROD, FISHINGHOCK, FISHINGSPOT, MAX }

    const float F_TEXT_LINESPACE = 0.7f, AdvertDelay = 1;

    static readonly Vector3 V3_POS_TITLE = new(0, 110, -1), V3_POS_BUTTON = new(0, -200, -1);
    /// <summary>
    /// A gear message sits at -80 to leave room for the comment at -123; a new water has no
    /// comment, so its message moves down to -120.
    /// </summary>
    static readonly Vector3 V3_POS_TEXT_RECIEVE_SPR_ON = new(0, -80, -2), V3_POS_TEXT_SKP = new(0, -120, -2);
    static readonly Vector3 V3_POS_SPOT_RECIEVE_OBJ = new(0, -20, 0), V3_POS_RECIEVE_OBJ = new(0, 12, 0),
        V3_POS_TEXT_ENGLISH = new(0, -123, -2);
    static readonly Vector3 V3_SCALE_TEXT_SKP = new(0.85f, 0.85f, 1);

    public SceneObject m_prefabDialog = null!;
    public Sprite m_spriteLvlUp = null!;

    /// <summary>By level, and the waters by their number.</summary>
    public Sprite[] m_spriteReel = [], m_spriteRod = [], m_spriteNeedle = [], m_spriteSpot = [];

    /// <summary>
    /// Chooses the row of Gain. Whatever is not a reel, rod or hook falls into the default there
    /// and is pictured as a water.
    /// </summary>
    GET_TYPE m_eReceiveType;
    Menu_Fishing_Tbl.FISH_SPOT_TYPE m_eSpotType;
    /// <summary>
    /// Feeds only the level text on the board. The gear picture follows the level that
    /// Menu_Fishing_Tbl gives at that moment, so the new level must already be in force there when
    /// the board is built.
    /// </summary>
    int m_iLevel;
    Vector3 m_v3DefScale = Vector3.One;

    public static SceneObject Template => SceneObject.Template(static () =>
        Ui.Group(null, "FishingLevelUp").Add(new task_FishingLevelUp
        {
            m_prefabDialog = task_keluDialog_2DCom.Template,
            m_spriteLvlUp = Painter.Sprite("LevelUp", 340, 96, static p => p.Sticker(Figure.Pill(230, 54), Slabs.Pink)
                .Sticker(Figure.Star(27).At(-118, 3), Slabs.Fair).Sticker(Figure.Star(27).At(118, 3), Slabs.Fair)),
            m_spriteReel = FishingPictures.Icons(FishingPictures.Reel, 130),
            m_spriteRod = FishingPictures.Icons(FishingPictures.Rod, 136),
            m_spriteNeedle = FishingPictures.Icons(FishingPictures.Hook, 130),
            m_spriteSpot = WaterPictures.All(220, 140),
        }).Object);

    public bool m_bIsEnd { get; private set; }

    (Sprite Picture, eKELU_TEXT Message, eTEXT? Comment) Gain => m_eReceiveType switch
    {
        GET_TYPE.FISHINGREEL =>
            (m_spriteReel[Menu_Fishing_Tbl.getLv_Reel()], eKELU_TEXT.FISHING_LV_UP__REEL, eTEXT.FISHING_POWER_UP),
        GET_TYPE.FISHINGROD => (m_spriteRod[Menu_Fishing_Tbl.getLv_Rod()], eKELU_TEXT.FISHING_LV_UP_RAD, eTEXT.EASY_CASTING),
        GET_TYPE.FISHINGHOCK => (m_spriteNeedle[Menu_Fishing_Tbl.getLv_Hook()], eKELU_TEXT.FISHING_LV_UP__HOCK,
            eTEXT.EASY_FISHING),
        _ => (m_spriteSpot[(int)m_eSpotType], eKELU_TEXT.FISHING_LV_UP_POS, null),
    };

    /// <summary>
    /// The fields are filled after the copy is made, and OnStarted relies on them. SetSpot,
    /// SetLevel and SetScale must follow before it runs, since nothing reads their values a second
    /// time.
    /// </summary>
    public static task_FishingLevelUp Entry(SceneObject template, SceneObject objParent, Vector3 v3Pos, GET_TYPE eGetType)
    {
        var board = template.Copy(objParent).At(v3Pos).Get<task_FishingLevelUp>()!;
        board.m_eReceiveType = eGetType;
        return board;
    }

    /// <summary>
    /// Matters only for FISHINGSPOT, where it is the index into m_spriteSpot; left out, the default
    /// value of the enum picks the picture.
    /// </summary>
    public void SetSpot(Menu_Fishing_Tbl.FISH_SPOT_TYPE eSpot) => m_eSpotType = eSpot;

    /// <summary>The new level, counted from 0.</summary>
    public void SetLevel(int iLevel) => m_iLevel = iLevel;

    public void SetScale(Vector3 v3Scale) => m_v3DefScale = v3Scale;

    public bool IsEnd() => m_bIsEnd;

    public void Release() => Object.Destroy();

    protected override void OnStarted()
    {
        Object.LocalScale = m_v3DefScale;
        StartRoutine(Show());
        // The second counts from the start of the board and not from the player's answer, so the
        // request doesn't wait for the dialog to close.
        After(AdvertDelay, static () => SDKManager.ShowInterstitial("activity_win", null));
    }

    IEnumerator<Wait> Show()
    {
        var board = Build();
        board.SetIn();
        // Both conditions are needed: the dialog must report its end, and a button must have been
        // chosen.
        yield return Wait.Until(() => board.IsEnd() && board.GetButtonSelect() != task_keluDialog_2DCom.eBUTTON_SELECT.NONE);
        yield return board.Dismiss();
        // Set only after the dismissal is through, so that an owner who releases the board on
        // IsEnd doesn't cut it short.
        m_bIsEnd = true;
    }

    /// <summary>
    /// Only prepares the dialog; Show opens it with SetIn once all is set.
    /// </summary>
    task_keluDialog_2DCom Build()
    {
        var (sprite, message, comment) = Gain;
        bool isSpot = m_eReceiveType == GET_TYPE.FISHINGSPOT;
        var board = task_keluDialog_2DCom.EntryDialog(m_prefabDialog, Object, Vector3.Zero, null, keluTextTable.Get(message));
        board.SetBoardType(task_keluDialog_2DCom.eBOARD_TYPE.NO_TITLE);
        board.SetBoardScale(Vector3.One);
        board.SetColor(Board_Common.BOARD_COL_DEF.PANEL_RESTAURANT_LVLUP);
        board.SetPos_Message(isSpot ? V3_POS_TEXT_SKP : V3_POS_TEXT_RECIEVE_SPR_ON);
        board.SetScale_Message(V3_SCALE_TEXT_SKP);
        board.SetMessage_LineSpace(F_TEXT_LINESPACE);
        // A new water has a null comment and skips this text.
        if (comment is { } words)
            board.SetText(GetTextName(words), V3_POS_TEXT_ENGLISH, Vector3.Zero, V3_SCALE_TEXT_SKP, FONTTEXT_COLOR.BLUE_WHITE);
        board.SetButton_Ok(GetTextName(eTEXT.OK));
        board.SetPos_ButtonOk(V3_POS_BUTTON);
        board.SetFrameOn();
        board.SetIcon(Ui.Image(null, m_spriteLvlUp).Object, V3_POS_TITLE);
        // One unit nearer than the banner, at z -2 against -1, so that the text lies on it. A
        // stored level of 4 reads as 5.
        board.SetText($"{GetTextName(eTEXT.LV)} {m_iLevel + 1}", V3_POS_TITLE - Vector3.UnitZ, Vector3.Zero, Vector3.One,
            FONTTEXT_COLOR.W_PINK);
        var gain = Ui.Image(null, sprite).Object;
        board.SetIcon(gain, isSpot ? V3_POS_SPOT_RECIEVE_OBJ : V3_POS_RECIEVE_OBJ);
        // The sway acts on the picture alone, which is why gain is kept apart from the board.
        task_ModelEffect_Yureru.Entry(gain, eMODELEFFECT_MODE_DEF.ROT_Z, 20, 20);
        board.SetStartAnim(eME_IN_MODE._001_002);
        board.SetBlackBoard(true);
        board.SetSeIn(SE.MGCOM_PRIZE_GIVE);
        return board;
    }
}
