using static Kelu.Game.qzSaveData._FISHING;

namespace Kelu.Game;

/// <summary>
/// One of the waters on the map: an island with its name. It can be fished in or bought, or is locked until the player has
/// the level.
/// </summary>
sealed class FishingSpot : Component
{
    public const float Width = 240, Height = 160;

    const float SwaySpeed = 5, SwayAngle = 2.5f, Smaller = 0.8f;

    static readonly Vector3[] VEC_POS_BUTTON_ARRAY = [new(0, 118, 0), new(262, -52, 0), new(-262, 4, 0), new(-50, -160, 0)];

    static readonly eKELU_TEXT[] Names =
        [eKELU_TEXT.FISHING_POS_LAKE, eKELU_TEXT.FISHING_POS_SEA, eKELU_TEXT.FISHING_POS_RIVER, eKELU_TEXT.FISHING_POS_BOAT];

    static readonly eKELUCOIN[] Reasons = [eKELUCOIN.NONE, eKELUCOIN.COIN_FISHING_AREA_01, eKELUCOIN.COIN_FISHING_AREA_02,
        eKELUCOIN.COIN_FISHING_AREA_03];

    SceneObject _marks = null!;

    /// <summary>Which of the waters it is, as the fishing game counts them.</summary>
    public int Area { get; private set; }

    public task_SpriteButton Button { get; private set; } = null!;

    public Sprite Picture { get; private set; } = null!;

    public STATE State => keluSaveData.GET_SAVE_FISHING_AREA_OPEN(Area);

    /// <summary>Whether the player lacks the level for it.</summary>
    public bool IsLocked => State != STATE.ON && State != STATE.BUY;

    /// <summary>The first one is free.</summary>
    public bool IsForSale => State == STATE.BUY && Area > 0;

    public int Price => Reasons[Area] == eKELUCOIN.NONE ? 0 : -task_DispCoinTbl.GetCoin(Reasons[Area]);

    /// <summary>The level that opens it, in words.</summary>
    public string LevelWanted =>
        $"{keluText_EnglishTbl.GetTextName(keluText_EnglishTbl.eTEXT.LV)} {Menu_Fishing_Tbl._SPOT_OPEN_LV[Area] + 1}";

    public static Vector2 PlaceOf(int area) => VEC_POS_BUTTON_ARRAY[area].XY;

    public static FishingSpot Build(SceneObject map, int area, Sprite picture)
    {
        var spot = Ui.Group(map, "AreaButton").At(VEC_POS_BUTTON_ARRAY[area])
            .Add(new FishingSpot { Area = area, Picture = picture });
        spot.Button = Buttons.Of(spot.Object, $"{(Menu_Fishing_Tbl.FISH_SPOT_TYPE)area}", picture, size: new(Width, Height))
            .ReachingDown(22).Shown();
        Ui.Title(spot.Object, keluTextTable.Get(Names[area]), 168, y: -84, colors: Slabs.Title).Object.Parent!.Scaled(Smaller);
        return spot;
    }

    /// <summary>Shows what can be done here now.</summary>
    /// <param name="isDayOver">No more fishing today.</param>
    public void Show(bool isDayOver)
    {
        if (_marks != null) _marks.Destroy();
        _marks = Ui.Group(Object, "Marks", z: -2);
        task_ModelEffect_Yureru.Release(Button.Object);
        bool isOpen = State == STATE.ON || State == STATE.BUY && Area == 0;
        Button.SetButtonSE(BUTTON_SE_DEF.KETTEI);
        Button.SetColor(isOpen && !isDayOver ? Color.White : new Color(0.72f, 0.72f, 0.8f));
        if (IsForSale) OfferForSale();
        else if (!isOpen) Lock();
        else if (isDayOver) Ui.Picture(_marks, "crescent_moon", 66);
        else Invite();
        if (!IsForSale && (!isOpen || isDayOver)) Button.Refuse();
    }

    void Invite()
    {
        task_ModelEffect_Yureru.EntryRand(Button.Object, eMODELEFFECT_MODE_DEF.ROT_Z, SwaySpeed, SwayAngle);
        if (State != STATE.BUY) return;
        task_NewDisp.Entry(task_NewDisp.Template, _marks, new(-96, 52, 0), Vector3.Zero, Vector3.One);
        Point(atHeight: -4);
    }

    void OfferForSale()
    {
        task_PriceTag.SetInit(task_PriceTag.Template, _marks, Price, false, new(0, -8, 0));
        Point(atHeight: 8);
    }

    void Point(float atHeight)
    {
        var finger = Ui.Picture(_marks, "backhand_index_pointing_down", 66, 10, atHeight + 30, turn: -14).Object;
        task_CellFade.EntryTask_DefInOut(finger, useBase: true);
    }

    void Lock()
    {
        Ui.Image(_marks, Symbols.Sticker(Symbol.Lock, 62, Slabs.Violet), y: 10);
        Texts.On(_marks, LevelWanted, Slabs.Violet, 26, y: -34, width: 120);
    }
}
