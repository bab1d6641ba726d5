/*
 * Creates a present of each kind and later turns its settings into the model that is shown. Every
 * entry method goes through Entry, which copies the template and stores kind, files and numbers;
 * Boxed, Named, Cushioned and Flattened then add to that same copy and return it, so they can be
 * chained. All of this has to be done before OnStarted, which reads the layer and starts Show.
 * Show calls BuildModel only once the backdrop is in, so the files are looked at then and not when
 * the entry is made.
 */
using static Kelu.Game.eKELU_TEXT;

namespace Kelu.Game;

// The kinds of present. A file is a model whose loading has ended. The 2D forms lie wholly on the last 2D layer.
public sealed partial class task_GetPresent
{
    public Sprite m_sprite_KeluIcon = null!, m_sprite_BromIcon = null!, TicketSprite = null!, CoinSprite = null!;
    public SceneObject Cushion = null!;

    /// <summary>Stands in for a model that did not arrive.</summary>
    public Sprite UnloadedSprite = null!;

    MODE_TYPE m_eType;
    /// <summary>
    /// For a recipe m_iType is the recipe's number, for a tool it is the colour change handed to
    /// the model; m_iColNo is used for tools only.
    /// </summary>
    int m_iType, m_iColNo;
    QZ_FILE_SERVER_DATA?[]? m_clsFileDataArray;
    keluGameInfo.KELU_TICKET_ITEM m_eTicketItem;
    Sprite? _picture;
    /// <summary>
    /// Set by Flattened alone. Show then hangs the backdrop under this object, at the nearer place,
    /// instead of leaving it without a parent.
    /// </summary>
    bool m_bEx_Z;

    /// <summary>Starts loading a recipe's dish.</summary>
    public static QZ_FILE_SERVER_DATA?[] Load(RECIPE_NO_DEF eRecipeNo)
    {
        // The one slot starts empty, and the caller gets this same array to watch. If it is still
        // empty when BuildModel runs, the picture for unloaded models is shown.
        QZ_FILE_SERVER_DATA?[] file = [null];
        Menu_RecipeFood.Load_RecipeFood(eRecipeNo, file);
        return file;
    }

    /// <summary>The bare model before a backdrop, for the owner to add to.</summary>
    public static task_GetPresent Entry(
        MODE_TYPE eType, SceneObject template, QZ_FILE_SERVER_DATA?[]? file, int iType, int iCol, SceneObject? objOya)
    {
        var present = Placing.Copy<task_GetPresent>(template, objOya);
        (present.m_eType, present.m_clsFileDataArray, present.m_iType, present.m_iColNo) = (eType, file, iType, iCol);
        return present;
    }

    public static task_GetPresent EntryQuest(
        MODE_TYPE eType, SceneObject template, QZ_FILE_SERVER_DATA?[]? file, int iType, int iCol, SceneObject? objOya)
    {
        var present = Entry(eType, template, file, iType, iCol, objOya).Boxed(REQ_PRESENT, backdrop: false, fromBrom: true);
        // A recipe number of 0 or less names no dish, so that present goes without an upper
        // caption, as a tool does.
        return eType switch
        {
            MODE_TYPE.RECIPE when iType > 0 => present.Named(RecipeTbl.GetName(iType)),
            MODE_TYPE.SEAL => present.Named(keluTextTable.Get(TMN_DECOSTAMP)),
            _ => present,
        };
    }

    public static task_GetPresent EntryLoginStamp(
        MODE_TYPE eType, SceneObject template, QZ_FILE_SERVER_DATA?[]? file, int iType, int iCol, SceneObject? objOya) =>
        Entry(eType, template, file, iType, iCol, objOya).Boxed(LGBNS_GET, backdrop: false);

    /// <summary>
    /// Shows the recipe's icon as a picture and not the dish model, so no file has to be loaded
    /// first.
    /// </summary>
    public static task_GetPresent EntryRecipe(
        SceneObject template, SceneObject? objOya, Sprite[] icons, RECIPE_NO_DEF eRecipeNo) =>
        Pictured(template, objOya, keluFunc_Menu.GetKelu_RecipeIcon(icons, eRecipeNo))
            .Boxed(REST_LVLUP_RECIPE, backdrop: true).Named(RecipeTbl.GetName((int)eRecipeNo), TMN_ORYOURI).Cushioned();

    public static task_GetPresent EntryRecipe2D(
        SceneObject template, SceneObject? objOya, Sprite[] icons, RECIPE_NO_DEF eRecipeNo) =>
        EntryRecipe(template, objOya, icons, eRecipeNo).Flattened(Vector3.Zero);

    public static task_GetPresent EntryTicket(SceneObject template, SceneObject? objOya) =>
        AdvertReward(MODE_TYPE.TICKET, template, objOya);

    public static task_GetPresent EntryCoin(SceneObject template, SceneObject? objOya, keluGameInfo.KELU_TICKET_ITEM eItem)
    {
        var present = AdvertReward(MODE_TYPE.COIN, template, objOya);
        // Decides in PayCoins under which reason the coins are booked.
        present.m_eTicketItem = eItem;
        return present;
    }

    public static task_GetPresent EntryPressentItem(SceneObject template, SceneObject? objOya, Sprite sprite, string? strName) =>
        Pictured(template, objOya, sprite).Boxed(IST_ITEM_GET, backdrop: false).Named(strName);

    public static task_GetPresent EntryPressentItem_2D(
        SceneObject template, SceneObject? objOya, Sprite sprite, string? strName, Vector3 vec3Pos) =>
        EntryPressentItem(template, objOya, sprite, strName).Flattened(vec3Pos);

    public static task_GetPresent EntryObj_ChallengMG(
        SceneObject template, SceneObject? objOya, Sprite sprite, GAME_NO_DEF eGameNo) =>
        Pictured(template, objOya, sprite)
            .Boxed(PRE_CHALLENG_02, backdrop: false).Named(keluChallenge_Tbl.GetMGName(eGameNo), CHL_TEXT_00).Cushioned();

    public static task_GetPresent EntryObj_ChallengMG_2D(
        SceneObject template, SceneObject? objOya, Sprite sprite, GAME_NO_DEF eGameNo, Vector3 vec3Pos) =>
        EntryObj_ChallengMG(template, objOya, sprite, eGameNo).Flattened(vec3Pos);

    static task_GetPresent Pictured(SceneObject template, SceneObject? parent, Sprite picture)
    {
        var present = Entry(MODE_TYPE.OBJ, template, null, 0, 0, parent);
        present._picture = picture;
        return present;
    }

    /// <summary>Its caption names the day of the next ticket, where that is known.</summary>
    static task_GetPresent AdvertReward(MODE_TYPE kind, SceneObject template, SceneObject? parent)
    {
        var present = Entry(kind, template, null, 0, 0, parent);
        string nextDay = keluGameInfo.GetOtameshiTicket_NextWeek();
        // The coin hangs under the ticket, so both its place and its scale are halved once more:
        // -60, 70 becomes -30, 35 on the stage, and the coin is drawn at a quarter of its sprite's
        // size.
        var emblem = Ui.Image(present.Stage, present.TicketSprite).Object.Scaled(0.5f, 0.5f, 1);
        Ui.Image(emblem, present.CoinSprite, -60, 70).Object.Scaled(0.5f, 0.5f, 1);
        return present.Boxed(nextDay == "" ? IST_ITEM_GET : nextDay, emblem, backdrop: true);
    }

    task_GetPresent Boxed(Words caption, bool backdrop, bool fromBrom = false) =>
        Boxed(caption, Ui.Image(Stage, fromBrom ? m_sprite_BromIcon : m_sprite_KeluIcon).Object, backdrop);

    /// <summary>
    /// The giver is placed and hidden here, and appears with the caption board in ShowCaptions.
    /// With an empty caption text neither of them appears.
    /// </summary>
    task_GetPresent Boxed(Words caption, SceneObject giver, bool backdrop)
    {
        (m_bRibbon, m_bSkipBlackBoard, m_strBoardMess) = (true, !backdrop, caption.Text);
        SetBoardIconAnim(giver.At(BoardIconPlace));
        return this;
    }

    task_GetPresent Named(string? name, eKELU_TEXT? kind = null)
    {
        // The name waits in a field until ShowCaptions, while the kind is written to its caption
        // at once. Without a kind that caption keeps the template's text.
        m_strBoardMessUp = name;
        if (kind is { } text) KindCaption.SetText(keluTextTable.Get(text));
        return this;
    }

    task_GetPresent Cushioned()
    {
        const float F_GETMG_ANIM_IN_FRAME = 30;
        // Starts popping in as soon as the present is made, ahead of the box and the jump in Show.
        PopIn(Cushion, F_GETMG_ANIM_IN_FRAME);
        return this;
    }

    /// <summary>
    /// Has to come before OnStarted, which moves the whole stage to the 2D layer only if it finds
    /// that layer set.
    /// </summary>
    task_GetPresent Flattened(Vector3 place)
    {
        (m_Layer, m_bEx_Z, Object.LocalPosition) = (eSYS_LAYER_DEF.eL_2D_LAST, true, place);
        return this;
    }

    /// <summary>
    /// The first arm must stay first: its condition covers all three file kinds, and the arms below
    /// rely on a loaded slot 0. Kinds without a file, such as TICKET, COIN and OBJ, fall to the
    /// last arm.
    /// </summary>
    PresentModel BuildModel() => m_eType switch
    {
        MODE_TYPE.RECIPE or MODE_TYPE.TOOL or MODE_TYPE.SEAL when m_clsFileDataArray?[0]?.m_objAssetBundle_One == null =>
            PresentModel.Picture(Object, qzSprite.EntrySprite(UnloadedSprite), m_Layer),
        MODE_TYPE.RECIPE => PresentModel.Dish(Object, m_clsFileDataArray!, m_Layer),
        MODE_TYPE.TOOL => PresentModel.Tool(Object, m_clsFileDataArray!, (eTOOL_CHG_COLOR_DEF)m_iType, m_iColNo, m_Layer),
        MODE_TYPE.SEAL => PresentModel.Seal(Object, m_clsFileDataArray!, m_Layer),
        _ => PresentModel.Picture(Object, BuildPicture(), m_Layer),
    };

    SceneObject BuildPicture()
    {
        // A picture given by the owner wins; without one, COIN shows the coin and any other kind
        // the ticket. The owner's rotation is applied only here, so it does not turn loaded
        // models.
        var picture = qzSprite.EntrySprite(_picture ?? (m_eType == MODE_TYPE.COIN ? CoinSprite : TicketSprite));
        picture.LocalAngles = m_vec3Rot;
        return picture;
    }
}
