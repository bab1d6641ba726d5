/*
 * Shows a small board with three icons and their level texts, filled from the levels in
 * Menu_Fishing_Tbl. OnStarted creates the icons and texts and fills them once; after that the
 * owner calls SetUpdateLv whenever a level may have risen. Show compares each level with the one
 * remembered in _shown, so repeated calls cost nothing and only a rise is animated.
 */
namespace Kelu.Game;

/// <summary>The player's rod, reel and hook, each with its level.</summary>
public sealed class task_FishingItemInfo : Component
{
    const int I_UPLEVEL = 1;
    const float BOARD_INOUT_FRAME = 10, Width = 294, Height = 56, TitleSize = 0.72f;

    static readonly float[] IconX = [-119, -24, 73];
    /// <summary>
    /// Counted from the icon: the rod at x -119 has its text at x -76.
    /// </summary>
    static readonly Vector3 V3_TEXT_OFFSET = new(43, -4, -1);

    /// <summary>For the rod, the reel and the hook a sprite of each level.</summary>
    public Sprite[] m_sprRods = [], m_sprReel = [], m_sprNeedles = [];

    public SceneObject m_objText = null!;

    readonly SpriteRenderer[] _icons = new SpriteRenderer[3];
    readonly qzFontText[] _levels = new qzFontText[3];
    /// <summary>
    /// The level on display for each place, counted from 0. The -1 means nothing shown yet, which
    /// lets level 0 pass the test in Show the first time.
    /// </summary>
    readonly int[] _shown = [-1, -1, -1];

    public static SceneObject Template => SceneObject.Template(static () =>
    {
        var board = Ui.Group(null, "Equipment");
        Ui.Image(board, UiSprites.Card(Width, Height, Slabs.White, corner: 26));
        Ui.Title(board, keluMgNameText.Shared("FishingGear"), 200, x: 30, y: 44, colors: Slabs.Title).Object.Parent!
            .Scaled(TitleSize);
        return board.Add(new task_FishingItemInfo
        {
            m_sprRods = FishingPictures.Icons(FishingPictures.Rod, 48),
            m_sprReel = FishingPictures.Icons(FishingPictures.Reel, 42),
            m_sprNeedles = FishingPictures.Icons(FishingPictures.Hook, 42),
            m_objText = FontTextTemplates.Boxed(44, 30, size: 19),
        }).Object;
    });

    public static task_FishingItemInfo Entry(SceneObject template, SceneObject in_Parent, Vector3 v3Pos) =>
        template.Copy(in_Parent).At(v3Pos).Get<task_FishingItemInfo>()!;

    /// <summary>Shows the levels that the player has now. What has become better pops up.</summary>
    public void SetUpdateLv()
    {
        // The place numbers index IconX, _icons, _levels and _shown alike. The icons and texts
        // must exist by now, so this can't be called before OnStarted has run.
        Show(0, m_sprRods, Menu_Fishing_Tbl.getLv_Rod());
        Show(1, m_sprReel, Menu_Fishing_Tbl.getLv_Reel());
        Show(2, m_sprNeedles, Menu_Fishing_Tbl.getLv_Hook());
    }

    public void SetDispInOut(bool bIn) => task_CellFade.EntryTask_Kill(Object, eCELLFADE_TYPE.SCALE,
        bIn ? eCELLFADE_MODE.IN : eCELLFADE_MODE.OUT, BOARD_INOUT_FRAME);

    protected override void OnStarted()
    {
        for (int i = 0; i < _icons.Length; i++)
        {
            _icons[i] = Ui.Group(Object, "Icon", IconX[i], z: -1).Add(new SpriteRenderer());
            var text = _levels[i] = qzFontText.Entry(m_objText, Object);
            text.SetLayer(eSYS_LAYER_DEF.eL_2D_COM);
            text.SetPosition(V3_TEXT_OFFSET + new Vector3(IconX[i], 0, 0));
            text.SetColor(FONTTEXT_COLOR.BR_WHITE);
        }
        SetUpdateLv();
    }

    void Show(int place, Sprite[] sprites, int level)
    {
        // A level that is equal or lower leaves the board as it is.
        if (level <= _shown[place]) return;
        // Only a later rise pulses: going from 2 to 3 does, while the first filling from -1
        // appears without it.
        if (_shown[place] >= 0) task_CellFade.EntryTask_Kill(_icons[place].Object, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.INOUT,
            BOARD_INOUT_FRAME, 2, 1.5f, 1, useBase: true);
        _shown[place] = level;
        // The level is used directly as an index, so there must be a sprite for it; the text
        // counts from 1 and shows level 2 as 3.
        _icons[place].Sprite = sprites[level];
        _levels[place].SetText($"{keluText_EnglishTbl.GetTextName(keluText_EnglishTbl.eTEXT.LV)} {level + I_UPLEVEL}");
    }
}
