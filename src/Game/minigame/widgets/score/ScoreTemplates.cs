/*
 * Builds in code the templates that the score displays are copied from. Register ties each path to
 * its builder, and MG_NumberScore.LoadAndEntry later loads the score by that path. BuildScore
 * hands the smaller displays over as templates of their own, because MG_NumberScore.OnStarted
 * copies the count, the motto and the till only for the kinds of game that need them.
 */
namespace Kelu.Game;

/// <summary>The score of a challenge and the displays around it.</summary>
public sealed class ScoreTemplates : IContent
{
    /// <summary>
    /// Used both to register the combo and to load it. BuildScore loads it through Combo, so this
    /// path must be registered by the time a score is built.
    /// </summary>
    const string ComboPath = _Morvane_Folder.COM_PROP + nameof(task_ChallengeComboDisp);

    /// <summary>For modes that count combos without a score.</summary>
    public static SceneObject Combo => Widget.Load(ComboPath);

    public void Register(Catalogue catalogue)
    {
        catalogue.Template(MG_NumberScore.TemplatePath, BuildScore);
        catalogue.Template(task_GameHouseGoodDisp.TemplatePath, BuildRating);
        catalogue.Template(ComboPath, () => Ui.Group(null, "Combo").Add(new task_ChallengeComboDisp
        {
            p_FontData = FontTextTemplates.Boxed(38, size: 22),
            p_ComboBoardData =
                WidgetArt.Badge("ComboSeal", 100, p => p.Sticker(Figure.Star(48, points: 12, waist: 0.84f), Slabs.Gold)),
            p_ComboPicData = ComboWord(keluMgNameText.Shared("Combo")),
        }).Object);
    }

    /// <summary>
    /// The word may fill 110 of the picture's 130 units; task_ChallengeComboDisp shows it at 1.1,
    /// which makes the picture 143 wide.
    /// </summary>
    static Sprite ComboWord(PaintedWords word) => Painter.Sprite(
        "Combo", 130, 50, p => p.Text(word, TextStyles.Shout(Slabs.Over, 26), x: -6, maxWidth: 110), word);

    /// <summary>
    /// The pictures follow the order of GAME_HOUSE_GOOD_DISP_KIND, from NICE at 0 to MISS at 3;
    /// NONE has none. Keep both orders alike.
    /// </summary>
    static SceneObject BuildRating() => Ui.Group(null, "Rating").Add(new task_GameHouseGoodDisp
    {
        POS_PLUS_OBJ = new Vector3(62, 52, 0),
        p_PlusObj = Symbols.Sticker(Symbol.Plus, 44),
        p_PicData =
        [
            Rating("thumbs_up", Slabs.Fair), Rating("star", Slabs.Good), Rating("crown", Slabs.Primary),
            Rating("sweat_droplets", Slabs.Low),
        ],
    }).Object;

    /// <summary>
    /// The picture's name also names the group, and the label below it gets no text here.
    /// </summary>
    static SceneObject Rating(string picture, SlabColors colors) => SceneObject.Template(() =>
    {
        var rating = Ui.Group(null, picture);
        Ui.Picture(rating, picture, 84, y: 30);
        Ui.Label(rating, null, TextStyles.Shout(colors, 46), y: -26, width: 260);
        return rating;
    });

    static SceneObject BuildScore()
    {
        // The layer set here also decides that of the digits, since DrawScore copies it to each
        // new number. The object comes first because the board button is made as a part of it.
        var score = new SceneObject(nameof(MG_NumberScore)) { Layer = (int)eSYS_LAYER_DEF.eL_2D_LAST };
        return score.Add(new MG_NumberScore
        {
            m_resNumber = NumberTemplates.Gold,
            c_vec3Scl_Number = new Vector3(0.85f, 0.85f, 1),
            m_cmpLinkedButton = Buttons.Of(score, "Board", UiSprites.Band(214, 52, Slabs.Cream)).Shown(),
            p_task_ChallengeComboDisp = Combo,
            p_task_DispClearNum = SceneObject.Template(BuildCount),
            p_task_DispSeasonChallengeCombo = SceneObject.Template(BuildMotto),
            p_task_DispShopChallengeScore = SceneObject.Template(BuildTill),
            p_task_DeductionDisp =
                Holding(() => new task_DeductionDisp { m_prefabText = FontTextTemplates.Boxed(180, size: 44) }),
        }).Object;
    }

    /// <summary>
    /// Calls make inside the template's builder, so the component is made together with the group
    /// that it is added to, which bears its type's name.
    /// </summary>
    static SceneObject Holding<T>(Func<T> make) where T : Component, new() =>
        SceneObject.Template(() => Ui.Group(null, typeof(T).Name).Add(make()).Object);

    static SceneObject BuildCount() => Ui.Group(null, "Count").Add(new task_DispClearNum
    {
        POS_BASE = new Vector3(-230, 0, 0),
        p_FontData = FontTextTemplates.Boxed(84, size: 28),
        p_IconData = Symbols.Sticker(Symbol.Heart, 48),
        p_BoardData = SceneObject.Template(() =>
        {
            var board = Ui.Group(null, "Board");
            // The inverse scale cancels SCALE_COMBO_BOARD: were that 0.8, the image would get
            // 1.25, and a board scaled by 0.8 would show the band at its drawn 156 by 46. It sits
            // on the child, so scaling the board does not overwrite it.
            Ui.Image(board, UiSprites.Band(156, 46, Slabs.Cream)).Object.LocalScale =
                Vector3.One / task_DispClearNum.SCALE_COMBO_BOARD;
            return board;
        }),
    }).Object;

    /// <summary>
    /// Copied only for season games. The text may be 400 wide, which leaves 30 of the row's 430
    /// free.
    /// </summary>
    static SceneObject BuildMotto() => Ui.Group(null, "Motto").Add(new task_DispSeasonChallengeCombo
    {
        COL_BOARD_ON = (Color32)Slabs.Over.Bottom,
        COL_BOARD_OFF = (Color32)Palette.HollowEdge,
        p_BaseBoardObj = WidgetArt.Template("Row", UiSprites.Card(430, 40, Slabs.White, corner: 16)),
        p_OneBoardObj = UiSprites.Flat(38, 44, corner: 10),
        p_crFontText = FontTextTemplates.Boxed(400, size: 26),
        m_resNumber = NumberTemplates.Green,
    }).Object;

    /// <summary>
    /// A season game goes without it even in a shop, as OnStarted asks for the season first. The
    /// inner template is the smaller board, with a coin of 48 against the till's 90.
    /// </summary>
    static SceneObject BuildTill() => Ui.Group(null, "Till").Add(new task_DispShopChallengeScore
    {
        p_RegisterIcon = Symbols.Coin(90),
        p_task_DispShopChallengeScore_One = Holding(() => new task_DispShopChallengeScore_One
        {
            SIZE_BOARD = Vector3.One,
            p_BoardData = WidgetArt.Template("Board", UiSprites.Band(160, 42, Slabs.Low)),
            p_RegisterIconData = Symbols.Coin(48),
            p_NumberData = NumberTemplates.Gold,
            SIZE_NUMBER = new Vector3(0.62f, 0.62f, 1),
        }),
    }).Object;
}
