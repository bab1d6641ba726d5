using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG054;

enum Tip { Stamp, Shake, Faster, NoRoom, Torn }

/// <summary>
/// Cutting shapes out of rolled dough: a click stamps the cutter down, and quick shakes free the shape. Holes must not meet.
/// This file sets the stage.
/// </summary>
sealed partial class MG054_DieDrawing : CookingGame
{
    public const int DIE_DRAWING_PLAY_MAX = 8;

    const int DIE_DRAWING_YAJI_MAX = 8, DIE_DRAWING_YAJI_X_LINE_MAX = 4, DIE_DRAWING_HOLE_MAX = 29;
    const int p_TimeLimit = 2700;
    const float DIE_FALL_CNT = 60, P_Y_CLOTH = 0.55f, DIV_Y_DIE_DRAWING_BASE_FALL = 60;
    const float DIV_X_DIE_DRAWING_YAJI = 180, DIV_Y_DIE_DRAWING_YAJI = 180, DIV_Y_DIE_DRAWING_YAJI_CENTER = 12;

    const float FirstArrowOffset = 8;

    /// <summary>How much wider than the dough the mat below it is.</summary>
    const float MatShare = 1.12f;

    const float ClothThickness = 0.16f;

    static readonly Vector3 View = new(0, 0, -2), FromAbove = new(270, 0, 0);
    static readonly MOVE_CAMERA_PARA[] BASE_CAMERA_DATA =
    [
        new(184, View, FromAbove), new(97.62522f, View, FromAbove), new(97.62522f, View, FromAbove),
        new(97.62522f, View, FromAbove),
    ];

    /// <summary>By variant.</summary>
    public SceneObject[] p_FileData = [];

    /// <summary>What the item from step select turns into.</summary>
    public SceneObject p_StartBowl = null!;

    Camera p_Camera = null!;
    MG054_DieDrawing_Data s_GameData = null!;
    SceneObject p_KiraParticle = null!, p_XParticle = null!, p_FallSetSmokeParticle = null!, p_ShockEffect = null!;
    SceneObject s_ClothObj = null!, _sheet = null!;

    SceneObject? s_objTool_Bowl_MENU;
    MG_IngredMove s_IngredMove = null!;
    MG_Line _shakeArrow = null!;
    CutterHand _hand = null!;
    int _variant;
    bool s_InitFlag;

    /// <summary>They mark where eight shapes find room.</summary>
    public MG_Line[] Hints { get; } = new MG_Line[DIE_DRAWING_YAJI_MAX];

    protected override void Load()
    {
        _variant = VariantUpTo(p_FileData.Length - 1);
        p_Camera = qzModel_CameraMain.Get_clsCamera()!;
        s_GameData = p_FileData[_variant].Get<MG054_DieDrawing_Data>()!;
        _shakeArrow = MG_Line.EntryWithObject(Object, MG_LINE_PAT_SLIDE)
            .When(() => s_MoveFlag == MG054_MOVE.SHAKE && (s_ShakeCnt < 2 || !_isHeld));
        _shakeArrow.Haste = 3;
        for (int i = 0; i < Hints.Length; i++)
            Hints[i] = MG_Line.EntryWithObject(Object, MG_LINE_PAT_TOUCH).When(() => _holes.Count == 0);
        MG_Count.Load(m_objMainParent2D);
        p_KiraParticle = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        p_XParticle = eff_PT_Common.LoadCustomEffect(pPT_NG_SMOKE_00_00)!;
        p_FallSetSmokeParticle = effPT_Smoke_EX.Load(eEFF_SMOKE_TYPE._12_00)!;
        p_ShockEffect = eff_PT_Common.LoadCustomEffect(pPT_EF_shock_04_00)!;
    }

    protected override void InitSet()
    {
        s_objTool_Bowl_MENU = PutOutItem(ItemName(_variant), p_StartBowl);
        s_ClothObj = Object.AddChild("ClothBase", new(0, P_Y_CLOTH, 0));
        var cloth = s_GameData.Cloth.Copy(s_ClothObj).At(0, 0, 0);
        if (_variant == 0) cloth.Scaled(2, 1, 2);
        float matSize = MatShare * s_GameData.SheetSize.X / PastryMat.Width;
        PastryMat.Build(s_ClothObj).At(0, ClothThickness, 0).Scaled(matSize, 1, matSize);
        s_IngredMove = MG_IngredMove.Entry(s_ClothObj, eINGRED_MOVE_MODE.IN)!;
        MG_Count.SetInit(DIE_DRAWING_PLAY_MAX);
    }

    protected override void StartSet()
    {
        _mould = s_GameData.Mould.Copy(s_ClothObj).AsMover();
        _mould.Add(new SphereCollider { Radius = MouldReach * s_GameData.p_ItemDiv, IsTrigger = true });
        _mouldFade = new(_mould);
        _mould.Active = false;
        _hand = CutterHand.Build(s_ClothObj, s_GameData.Mould, s_GameData.p_ItemDiv, s_GameData.MouldRest);
        _hand.Working = _mould;
        _tray = LinedTray.Build(Object, 4.4f * TraySpacing, 2.4f * TraySpacing).Hidden();
        _shape = s_GameData.p_IngredData.Copy(s_ClothObj).AsMover().Hidden();
        TimeSystem.setLimit(p_TimeLimit);
    }

    /// <summary>The sheet of dough drops onto the cloth while the camera rises above it.</summary>
    protected override bool PreMainFunc()
    {
        if (!HasArrived(s_objTool_Bowl_MENU)) return false;

        if (!s_InitFlag)
        {
            s_InitFlag = true;
            _sheet = s_GameData.p_BaseData.Copy(s_ClothObj);
            SoundManager.playSE(SE.SE_KYOTSU_OTOSU_HANNYOU);
            qzMoveCamera.Entry_Kill(p_Camera, BASE_CAMERA_DATA[_variant], DIE_FALL_CNT);
        }

        bool hasLanded = Counted(DIE_FALL_CNT);
        _sheet.At(0, DIV_Y_DIE_DRAWING_BASE_FALL * (1 - s_Cnt / DIE_FALL_CNT), 0);
        if (!hasLanded) return false;

        s_Cnt = 0;
        s_IngredMove.Release();
        _sheet.GetInTree<Jelly>()?.Slap(0.3f);
        SoundManager.playSE(SE.SE_KYOTSU_CHAKUCHI1);
        _hand.Next = FreePlace();
        return true;
    }

    protected override void JustStart()
    {
        var middle = qzModel_Matrix.Get_ScreenTranse(p_Camera, _sheet.Position, qzModel_Matrix.Get_VectorBuff());
        float left = middle.X + FirstArrowOffset - DIV_X_DIE_DRAWING_YAJI * (DIE_DRAWING_YAJI_X_LINE_MAX - 1) / 2;
        float bottom = middle.Y + DIV_Y_DIE_DRAWING_YAJI_CENTER - DIV_Y_DIE_DRAWING_YAJI / 2;
        for (int i = 0; i < Hints.Length; i++)
        {
            var (row, column) = Math.DivRem(i, DIE_DRAWING_YAJI_X_LINE_MAX);
            Hints[i].Line(left + DIV_X_DIE_DRAWING_YAJI * column, bottom + DIV_Y_DIE_DRAWING_YAJI * row, MG_LINE_PAT_TOUCH);
        }
    }

    protected override SceneObject[] Pictured => [s_GoodHoleNum > 0 ? _tray : _sheet];
}
