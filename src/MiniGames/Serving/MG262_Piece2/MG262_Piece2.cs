using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG262;

enum Tip { Drag, Drop, Missed, OtherPick }

/// <summary>
/// Arranging a dish. First the finished arrangement is shown; then its pieces come on a tray, one at a time and in any order, and
/// are dragged onto their places.
/// </summary>
sealed partial class MG262_Piece2 : CookingGame
{
    /// <summary>The cake log lies askew on its plate.</summary>
    public const float LogTurn = 30;

    const float TraySize = 0.75f, TrayFloor = 0.4f * TraySize;

    /// <summary>Where the ware waits before it drops onto the table.</summary>
    static readonly Vector3 c_vec3ItemPosition = new(0, 60, -30);

    /// <summary>Where what comes on top waits, so far as it isn't at the side.</summary>
    static readonly Vector3 TopHeight = new(0, 30, -50);

    /// <summary>The variant's template.</summary>
    public SceneObject p_Obj = null!;

    /// <summary>So near to its place a piece must be dropped, in design units.</summary>
    public float PUT_RANGE;

    MG262_Tbl _tbl = null!;
    MG262_00 s_Model = null!;
    MG262_00_Lo s_Locator = null!;
    SceneObject p_Bat = null!, RES_OK_EFF = null!, _kira = null!;
    SceneObject? _item;
    MG_Line m_LineDrag = null!;

    /// <summary>The order in which the pieces are served.</summary>
    int[] m_Orders = [];

    public int s_ObjNo { get; private set; }

    SceneObject p_Ware => s_Model.ware;

    public int Count => s_Locator.pos.Length;

    protected override int Goal => Count;

    protected override MINIGAMESCORE Grade => Done == 0 ? MINIGAMESCORE.BAD_ZERO : base.Grade;

    protected override SceneObject[] Pictured => Done == 0 && s_Model.raw is { } raw ? [raw]
        : [p_Ware.Child(Arrangements.Table)!, .. m_Orders[..Done].Select(number => s_Model.mdl[number])];

    float CAKE_ROT => s_ObjNo is 2 or 3 ? LogTurn : 0;

    public static int ChosenVariant() => VariantUpTo(MG262_Tbl.All.Length - 1);

    protected override void Load()
    {
        s_ObjNo = ChosenVariant();
        _tbl = MG262_Tbl.All[s_ObjNo];
        m_LineDrag = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_DRAG).When(() => CanPick, isReminder: true);
        RES_OK_EFF = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        _kira = eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!;
    }

    protected override void InitSet()
    {
        s_Model = p_Obj.Copy(m_objMainParent).Get<MG262_00>()!;
        s_Locator = s_Model.Object.Get<MG262_00_Lo>()!;
        p_Ware.At(_tbl.IsOnStove ? Vector3.Zero : c_vec3ItemPosition).Turned(0, CAKE_ROT, 0);
        m_Orders = Shuffled(Count);

        p_Bat = Tool_Common.Load(eRES_TOOL_COMMON.tool_bat_00)!.Copy(m_objMainParent).Scaled(TraySize).AsMover();
        PutAside(p_Bat, _tbl.BatPos);
        foreach (var piece in s_Model.mdl) PutAside(piece, _tbl.ObjPos);
        if (s_Model.top is { } top) top.At(TopHeight).Hidden();

        _item = PutOut(ItemName(s_ObjNo));
        if (s_ObjNo == 0) PutOut("MENU_GameSelect_nabe00");
        if (s_ObjNo == 7) PutOut("MENU_GameSelect_dutch_oven_00_00");
    }

    protected override void StartSet()
    {
        foreach (var piece in s_Model.mdl) piece.Turned(0, piece.LocalAngles.Y + CAKE_ROT, 0);
        if (s_Model.top is { } top) top.SetParent(s_Locator.topPos, keepWorldPose: false);
        if (_tbl.IsOnStove) Show(s_Model.pos, false);
        if (s_ObjNo == 0) s_Model.wareSub!.Active = false;
        TimeSystem.setLimit(_tbl.gameTime);
    }

    protected override void ResultSet()
    {
        base.ResultSet();
        if (s_sProc == Step.Drag) Miss(Served);
        Show(s_Model.pos, false);
    }

    /// <summary>Any swaps, so that a shuffle may leave the order as it was.</summary>
    static int[] Shuffled(int count)
    {
        int[] order = [.. Enumerable.Range(0, count)];
        for (int i = 0; i < 2 * count; i++)
        {
            var (one, other) = (Chance.Range(0, count), Chance.Range(0, count));
            (order[one], order[other]) = (order[other], order[one]);
        }
        return order;
    }

    static void Show(SceneObject[] models, bool shown)
    {
        foreach (var model in models) model.Active = shown;
    }

    SceneObject? PutOut(string name)
    {
        var item = Menu_GameSelect_Item.EntryObjItem(name, 1, Menu_GameSelect_Item.LoadObjItem(name));
        Menu_GameSelect_Item.SetObjItem_Start(item, 0, p_Ware);
        Menu_GameSelect_Item.RunObjItem(item, p_Ware.Position);
        return item;
    }
}
