using static Kelu.Game.Menu_Restaurant_Parts;
using static Kelu.Game.Menu_Restaurant_Tbl;

namespace Kelu.Game;

// The room and what stands in it. Everything solid is below the field, which is turned so that its corner is at the back.
public sealed partial class Menu_Restaurant
{
    const float MostApproach = 150, SecondsToStepBack = 1.2f;

    static readonly Vector3 VEC_POS_KELU = Vector3.Zero, VEC_ROT_KELU = new(-20, 45, 0);
    static readonly Vector3 VEC_POS_CLOCHE = new(0, 0, GRID_SIZE), VEC_ROT_CLOCHE = new(0, 90, 0);

    /// <summary>The field, and the anchors on it.</summary>
    public SceneObject m_Field = null!, m_Base_Floor = null!, m_Base_Wall_L = null!, m_Base_Wall_R = null!;

    readonly List<Component> _frozen = [];
    Menu_RestaurantAsset m_Asset = null!;
    RestaurantRoom _room = null!;
    task_CameraMove m_CameraMove = null!;

    /// <summary>The cells of the room; with <paramref name="old"/>, before it grew last.</summary>
    public static (int X, int Y) getMyFieldNow(int old)
    {
        int level = keluSaveData.GET_SAVE_RESTAURANT_LV();
        return FIELD_MAX[Math.Max(0, (level < FIELD_LV2 ? 0 : level < FIELD_LV3 ? 1 : 2) - old)];
    }

    public static void setDefSaveData()
    {
        if (_MenuSystem.CHK_MM_MODE_FOODON()) Menu_Restaurant_Tbl.setDefSaveData();
    }

    public static void setFullOpen()
    {
        if (_MenuSystem.CHK_MM_MODE_FOODON()) Menu_Restaurant_Tbl.setFullOpen();
    }

    public Menu_RestaurantAsset getAssetComp(int assetNo) => m_Asset;

    /// <summary>Stops or resumes all that moves in the room, except while it is being furnished.</summary>
    public void setEnableField(bool enable)
    {
        if (m_Mode is MODE.DESIGN or MODE.DESIGN_REF) return;
        if (!enable && _frozen.Count == 0) _frozen.AddRange(m_Base_Floor.GetAllInTree<Component>().Where(Moves));
        foreach (var component in _frozen.Where(static component => component != null)) component.Enabled = enable;
        if (enable) _frozen.Clear();
    }

    static bool Moves(Component component) => component.Enabled && component is not (Renderer or Collider or FlatCollider);

    void BuildRoom()
    {
        m_Asset = qzFileIO.LoadObjectOne(new QZ_FILE_PARA(Menu_RestaurantAsset.Path))!.Get<Menu_RestaurantAsset>()!;
        m_cmpParts = EntryComponent_Parts(Object, m_Asset.m_PartsDat);
        setField();
        setOpenCloseStatField(CheckRestaurant_OpenStatus(true) != OPEN_STAT._CLOSE);
        m_chara = Menu_Restaurant_CharaFunc.SetCharacterFunc(this, m_Base_Floor);
        m_chara.setKelu(m_chara.Object, VEC_POS_KELU, VEC_ROT_KELU);
        m_charaInFrm = CHARA_IN_FRM_FST;
        m_TimeCount = keluSaveData.GET_SAVE_RESTAURANT_TOTAL_TIME();
        _owedFromBefore = keluSaveData.GET_SAVE_RESTAURANT_LOST_ORDER();
        m_AutoTouch = keluSaveData.GET_SAVE_RESTAURANT_AUTO_TOUCH_FLG() && isUseAutoTouchLv();
        entryBoards();
        entryButton();
        entryCameraMove();
    }

    void setField()
    {
        m_Cloche = task_Restaurant_Cloche.Entry(m_Asset.m_Cloche, m_Field, VEC_POS_CLOCHE, Vector3.One, VEC_ROT_CLOCHE);
        m_Cloche.SetRecipeIcon(m_sprReciprIcon_Array);
        m_Cloche.SetStarPrefab(FrontEffects.CircleSparkle);
        _room = RestaurantRoom.Build(m_cmpParts, m_Asset, m_Field, m_Base_Floor, m_Base_Wall_L, m_Base_Wall_R);
        _room.Show(getMyFieldNow(0));
        m_cmpParts.setUserSaveObj(_room.Parts, m_Base_Wall_L, m_Base_Wall_R, false);
    }

    /// <summary>The room has grown, and the camera steps back.</summary>
    void resetField()
    {
        LookAtRoom(Vector3.Zero, SecondsToStepBack);
        _room.Show(getMyFieldNow(0));
        m_cmpParts.setUserSaveObj(_room.Parts, m_Base_Wall_L, m_Base_Wall_R, true);
    }

    void setOpenCloseStatField(bool open) => _room.IsOpen = open;

    /// <summary>Where the camera looks and from how far, so that it shows all of a room.</summary>
    public static (Vector3 Target, float Distance) ViewOf((int X, int Y) room) =>
        (new(0, 5, 5.9f * room.X + 1.6f), Characters.CameraDistance(30 + 9 * room.X));

    /// <summary>Lets the camera glide back to where it shows all of the room.</summary>
    static void LookAtRoom(Vector3 aside, float seconds)
    {
        var (target, distance) = ViewOf(getMyFieldNow(0));
        Tween.MoveToLocal(qzModel_CameraMain.s_objCamera_Parent!, target + aside, seconds, Ease.InOutSine);
        Tween.MoveToLocal(qzModel_CameraMain.s_objCamera!, new Vector3(0, 0, distance), seconds, Ease.InOutSine);
    }

    void entryCameraMove()
    {
        var (target, distance) = ViewOf(getMyFieldNow(0));
        qzModel_CameraMain.s_objCamera_Parent!.LocalPosition = target;
        qzModel_CameraMain.s_objCamera!.LocalPosition = new(0, 0, distance);
        m_CameraMove = task_CameraMove.Entry(Object, qzModel_CameraMain.s_objCamera_Parent!, 1, 40, 60, 60, 115, 0, MostApproach,
            200);
        m_CameraMove.Pause();
    }
}
