using static Kelu.Game.GAMEHOUSE_KIND;

namespace Kelu.Game;

/// <summary>
/// A category in the game house: an attraction and the sign below it, which say together what is to be had there. Both can be
/// pressed, and the attraction hops.
/// </summary>
sealed class GameHouseBooth : Component
{
    const int PUZLE_MAX = 6;
    const float FRAME_ANIM_NEW = 15, Bounce = 0.16f, PoseBlend = 0.1f;
    const float SignWidth = 230, SignHeight = 62, SignY = -106, AttractionHeight = 170;

    /// <summary>In two rows, as they are seen in a window of 16:9.</summary>
    static readonly Vector3[] ICON_POS_TBL =
    [
        new(-136, 217, 0), new(-395, 118, 0), new(-135, 112, 0), new(-300, -172, 0), new(410, 118, 0), new(30, -172, 0),
        new(330, -172, 0), new(140, 112, 0),
    ];

    internal static readonly string[] Names =
        ["Contest", "SkillTests", "Festivals", "Brain", "Pets", "Helping", "Puzzles", "Shops"];

    /// <summary>Above the sign's left end, so that its name can be read, and the present above that.</summary>
    static readonly Vector3 NewPlace = new(-102, -40, -2), BadgePlace = new(-104, 34, -2);

    /// <summary>Beside the number of games, where none can be played yet.</summary>
    static readonly Vector2 LockPlace = new(112, -19);

    static readonly Vector3 BadgeScale = new(1.1f, 1.1f, 1), ContestPlace = new(0, -30, -1);

    Jelly _attraction = null!;
    Animator _animator = null!;

    public GAMEHOUSE_KIND Kind { get; private set; }

    public task_SpriteButton Button { get; private set; } = null!;

    CHALLENGE_SELECT_KIND Category => MENU_GameHouse_Tbl.GetCHALLENGE_SELECT_KIND(Kind);

    /// <summary>Whether the player has any of its games.</summary>
    bool HasGames => Kind == PUZZLE || keluChallenge_Tbl.Rows.Any(row =>
        keluChallenge_Tbl.GetSelectKind(row) == Category && keluChallenge_Tbl.CheckMGOpen(row));

    bool IsOpen => keluChallenge_Tbl.CheckCanBuyOne(Category);

    public static Vector3 PlaceOf(GAMEHOUSE_KIND kind) => ICON_POS_TBL[(int)kind];

    public static GameHouseBooth Build(SceneObject house, GAMEHOUSE_KIND kind, SceneObject attraction)
    {
        var booth = FairPlace.At(Ui.Group(house, $"{kind}"), PlaceOf(kind)).Add(new GameHouseBooth
        {
            Kind = kind,
            _attraction = attraction.Add<Jelly>(),
            _animator = attraction.GetInTree<Animator>()!,
        });
        booth.PutUpSign();
        if (!booth.IsOpen) booth.Button.Refuse();
        else if (booth.HasNews()) task_NewDisp.Entry(task_NewDisp.Template, booth.Object, NewPlace, Vector3.Zero, Vector3.One);
        if (kind == CHALLENGE && _MenuSystem.CHK_MM_MODE_UDEDAMESHI_CHALLENGE()) booth.PromisePresent();
        return booth;
    }

    /// <summary>Whether it was pressed in this frame. One that is closed only sounds so.</summary>
    public bool WasPressed() => Button.IsButtonTouch();

    /// <summary>Has the attraction show what it can do.</summary>
    public void Perform()
    {
        if (Kind != SEASON) _animator.Play(Attractions.Act, PoseBlend);
    }

    protected override void OnUpdate()
    {
        if (Button.GetButtonTouchStatus() != TOUCH_STATE_DEF.BEGAN) return;
        _attraction.Slap(Bounce);
        Perform();
    }

    void PutUpSign()
    {
        var colors = MenuTiles.ColorsOf(Harmony.SlabOf(MENU_GameHouse_Tbl.GetBaseColor(Kind)), IsOpen);
        Button = Buttons.Tile(Object, Names[(int)Kind], SignWidth, SignHeight, y: SignY, colors: colors, corner: 26).Shown();
        var area = Button.m_objSprite.Get<FlatBoxCollider>()!;
        area.Size += new Vector2(0, AttractionHeight);
        area.Offset += new Vector2(0, AttractionHeight / 2);
        Texts.On(Button.Content, MENU_GameHouse_Tbl.GetNameEnum(Kind), colors, 28, y: 11, width: SignWidth - 20);
        Texts.On(Button.Content, IsOpen ? CountOfGames() : eKELU_TEXT.IST_SOON, colors, 20, y: -15, width: SignWidth - 36);
        if (IsOpen && !HasGames) Ui.Image(Button.Content, Symbols.Sticker(Symbol.Lock, 36), LockPlace.X, LockPlace.Y);
    }

    string CountOfGames()
    {
        int count = Kind == PUZZLE ? PUZLE_MAX
            : keluChallenge_Tbl.Rows.Count(row =>
                keluChallenge_Tbl.GetSelectKind(row) == Category && keluChallenge_Tbl.CheckCanBuy(row));
        if (qzLanguage.GetSysLanguage() == LANGUAGE_CODE.SIMP_CHINESE)
            return $" {count}{(Kind == PUZZLE ? " 片" : count > 1 ? "个游戏" : " 游戏")}";
        return keluMgNameText.Counted(Kind == PUZZLE ? "Picture" : "Game", count);
    }

    bool HasNews() => Kind == PUZZLE ? Menu_PicsPuzzle.CheckNew() :
        keluChallenge_Tbl.Rows.Any(row =>
            keluChallenge_Tbl.GetSelectKind(row) == Category && keluChallenge_Tbl.CheckNewDisp(row));

    /// <summary>Skill tests bring presents as long as there are games to win by them.</summary>
    void PromisePresent()
    {
        var badge = Ui.Group(Object, "plusIcon").At(BadgePlace);
        badge.LocalScale = BadgeScale;
        var glow = Ui.Picture(badge, "wrapped_gift", 52).Object;
        Ui.Picture(badge, "wrapped_gift", 52);
        task_CellFade.EntryTask(glow, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.IN, FRAME_ANIM_NEW, -1, 1.5f, 1, useBase: true);
        task_CellFade.EntryTask(glow, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.IN, FRAME_ANIM_NEW, -1, 0.2f, 1, useBase: true);
        var contest = Ui.Image(badge, Symbols.Sticker(Symbol.Star, 26), ContestPlace.X, ContestPlace.Y).Object;
        task_CellFade.EntryTask(contest, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.INOUT, FRAME_ANIM_NEW, -1, 1, 0.75f, useBase: true);
    }
}
