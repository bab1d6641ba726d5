/*
 * Sets the stage for peeling shrimps and drops in the first one. Load picks the variant and loads
 * lines and effects, InitSet builds the shrimp, board, leaf and other shrimps from that variant,
 * and StartSet gives the time limit and the goal. PreMainFunc then holds the game back until Fall
 * has played out. IngredObj and s_Model belong together and stand for the shrimp in work: the
 * peeling steps read them, and call PutShrimp again for each further shrimp.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG520;

enum Tip { Shake, Tear, Back, Legs }

/// <summary>
/// Peeling shrimps: shake the head loose, pull it off, and drag off the shell and the legs. The grade is the number of shrimps
/// that get done, out of three. This file sets the stage.
/// </summary>
sealed partial class MG520_Ebi : StepwiseGame<Tip>
{
    public const int GOAL_SCORE_MAX = 3;

    const int gameTime = 1320;
    const float FALL_TIME = 0.1f, BoardZ = 3.6f;

    /// <summary>Where every shrimp lies.</summary>
    static readonly Vector3 RestPlace = new(0, 3, 0);

    static readonly Color ShibukiColor = new Color32(128, 255, 255, 128);

    /// <summary>By variant.</summary>
    public SceneObject[] p_Obj = [];

    SceneObject IngredObj = null!, _bed = null!, RES_SHIBUKI = null!, RES_SHOCK = null!, p_Part_Maru = null!;
    SceneObject? p_IngredMove, _item;
    OtherShrimps _others = null!;
    SceneObject[] _served = [];
    MG_Line m_LineMOVE = null!, m_LinePULL = null!;
    eff_PT_LightEx m_FaseKira = null!;
    Routine? _intro;
    int s_ObjNo;

    public MG520_00 s_Model { get; private set; } = null!;

    public override int Done => MG_Count.getMgCntNow();

    protected override int Goal => GOAL_SCORE_MAX;

    /// <summary>
    /// Once shrimps are done, as many of the served ones are shown as Done says; with none done,
    /// the shrimp still in work takes their place.
    /// </summary>
    protected override SceneObject[] Pictured => [_bed, .. Done > 0 ? _served.Take(Done) : [IngredObj]];

    protected override void Load()
    {
        // One number picks from both p_Obj and ShrimpModel.Kinds, so the two must have the same
        // order and length.
        s_ObjNo = VariantUpTo(p_Obj.Length - 1);
        m_LineMOVE = MG_Line.EntryWithObject(Object, MG_LINE_PAT_SLIDE);
        m_LineMOVE.Haste = 3;
        m_LinePULL = MG_Line.EntryWithObject(Object, MG_LINE_PAT_YAJI_S);
        RES_SHIBUKI = eff_PT_Common.LoadCustomEffect(pPT_sibuki_01_00)!;
        RES_SHOCK = eff_PT_Common.LoadCustomEffect(pPT_Shock_00)!;
        p_Part_Maru = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        p_IngredMove = MG_IngredMove.Load();
        m_FaseKira = eff_PT_LightEx.Build(null, EFF_PT_LIGHT_EX.SPREAD_00);
        MG_Count.Load(m_objMainParent2D);
    }

    protected override void InitSet()
    {
        PutShrimp(new(0, 60, 0));
        _item = PutOutItem(ItemName(s_ObjNo), IngredObj);
        var board = SeafoodBoard.Build(Object, hasLemons: false).At(0, 0, BoardZ).Add(new RoomWith()).Object;
        // The bed goes back by as much as the board stands forward, 3.6, so that the leaf's middle
        // comes to lie at z 0, under the shrimp.
        _bed = LeafBed.Build(board).At(0, SeafoodBoard.Top, -BoardZ);
        PutOutItem(StepItems.Board, board);
        _others = OtherShrimps.Build(Object, ShrimpModel.Kinds[s_ObjNo]);
        _served = OtherShrimps.Serve(Object, ShrimpModel.Kinds[s_ObjNo]);
    }

    protected override void StartSet()
    {
        TimeSystem.setLimit(gameTime);
        MG_Count.SetInit(GOAL_SCORE_MAX);
    }

    protected override bool PreMainFunc()
    {
        if (!HasArrived(_item)) return false;
        // This is asked again and again until it returns true, so the fall is started only if
        // there is none yet.
        _intro ??= StartRoutine(Fall());
        return _intro.IsDone;
    }

    void PutShrimp(Vector3 place)
    {
        // Both fields change together, since the steps take their places and animations from
        // s_Model but move and destroy IngredObj.
        IngredObj = p_Obj[s_ObjNo].Copy(Object).At(place);
        s_Model = IngredObj.Get<MG520_00>()!;
    }

    IEnumerator<Wait> Fall()
    {
        Tween.MoveToLocal(IngredObj, new(Y: RestPlace.Y), FALL_TIME, Ease.InSine);
        yield return Wait.Seconds(FALL_TIME);
        var pop = task_Bofun.Entry_Relative(
            Object, IngredObj, new(1.2f, 0.8f, 1.2f), new(0.8f, 1.2f, 0.8f), 0.2f, SE.KELU4_MGCOM_BOYON, 1, true)!;
        SoundManager.playSE(SE.SE_KYOTSU_OTOSU_BECHA2);
        Splash(IngredObj);
        MG_IngredName.SetIngredName_RecpeTbl();
        yield return Wait.Until(() => pop.m_bTerminate);
    }

    void Splash(SceneObject place) => SeafoodBoard.Splash(RES_SHIBUKI, place.Position, ShibukiColor);
}
