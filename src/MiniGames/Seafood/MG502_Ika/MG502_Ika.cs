/*
 * Puts out the squid, the board and the tools, and lets the squid drop before the work starts.
 * Load picks the variant and fetches guides and effects, InitSet places the models, StartSet turns
 * on gestures and the clock, and PreMainFunc waits for the item and then for Fall. The variant in
 * s_ObjNo selects squid, item name and time limit together, and _stage is measured against the
 * length of Stages.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG502;

enum Tip { Legs, LegsSlow, Sac, SacSlow, Burst, Fins, Skin, Rings, Open, Halve }

/// <summary>
/// Preparing a squid: pull the legs out and the ink sac off, cut the fins, peel off the skin, and cut the body. The grade is how
/// far one gets. This file sets the stage.
/// </summary>
sealed partial class MG502_Ika : StepwiseGame<Tip>
{
    const float FALL_TIME = 0.1f, RestY = 1.2f, BoardZ = 3.6f, SplashFrames = 30;

    /// <summary>By variant.</summary>
    static readonly int[] gameTime = [1440, 1200];

    /// <summary>By variant.</summary>
    public SceneObject[] p_Obj = [];

    /// <summary>By stage, the camera. Its x follows the place that is worked.</summary>
    public MOVE_CAMERA_PARA NUKI_CAMERA = new(), SUMI_CAMERA = new(), MIMI_CAMERA = new(), KAWA_CAMERA = new(),
        END_CAMERA = new();

    Camera MAIN_CAMERA = null!;
    SceneObject IngredObj = null!, p_Tool = null!;
    SceneObject RES_EFF_CUT = null!, RES_EFF_KIRA = null!, RES_SHIBUKI = null!, RES_BICHA = null!, p_Part_Maru = null!;
    SceneObject? _item;
    MG502_00 s_Model = null!;
    IcedParts _iced = null!;
    MG_Line m_LineSPEED = null!, m_LineLINE = null!;
    Routine? _intro;
    int s_ObjNo;
    MINIGAMESCORE s_Result = MINIGAMESCORE.BAD_ZERO;

    /// <summary>How far the squid is prepared, in stages.</summary>
    public override int Done => _stage;

    protected override int Goal => Stages.Length;

    protected override MINIGAMESCORE Grade => s_Result;

    protected override SceneObject[] Pictured => [IngredObj];

    protected override void Load()
    {
        // The highest variant comes from p_Obj, but the number also indexes gameTime, so a third
        // squid needs a third time there.
        s_ObjNo = VariantUpTo(p_Obj.Length - 1);
        MAIN_CAMERA = qzModel_CameraMain.Get_clsCamera()!;
        m_LineSPEED = MG_Line.EntryWithObject(Object, MG_LINE_PAT_SPEED);
        m_LineLINE = MG_Line.EntryWithObject(Object, MG_LINE_PAT_YAJI_S);
        RES_EFF_CUT = eff_PT_Common.LoadEfSprite(eRES_EFF_EFS.EFS_cut_00_00)!;
        RES_EFF_KIRA = eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!;
        RES_SHIBUKI = eff_PT_Common.LoadCustomEffect(pPT_sibuki_01_00)!;
        RES_BICHA = MG_RecoveryWipe.Load(BICHA_TYPE_.B04)!;
        p_Part_Maru = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
    }

    protected override void InitSet()
    {
        // Held at height 60 until Fall brings it down to RestY.
        IngredObj = p_Obj[s_ObjNo].Copy(Object).At(0, 60, -50);
        s_Model = IngredObj.Get<MG502_00>()!;
        _item = PutOutItem(ItemName(s_ObjNo), IngredObj);
        var board = SeafoodBoard.Build(Object, hasLemons: false).At(0, 0, BoardZ).Add(new RoomWith()).Object;
        // The mat hangs under the board, which is shifted by BoardZ; −BoardZ takes that back, 3.6
        // − 3.6 = 0, so the mat lies where the squid lands.
        SeaMat.Build(board).At(0, SeafoodBoard.Top, -BoardZ);
        PutOutItem(StepItems.Board, board);
        _iced = IcedParts.Build(Object, s_Model.Squid);
        p_Tool = SquidKnife.Build(Object).Hidden();
    }

    protected override void StartSet()
    {
        qzGesture.EntryGesture();
        TimeSystem.setLimit(gameTime[s_ObjNo]);
    }

    protected override bool PreMainFunc()
    {
        if (!HasArrived(_item)) return false;
        // Started on the first call after the item has arrived; later calls only ask whether the
        // fall is over.
        _intro ??= StartRoutine(Fall());
        return _intro.IsDone;
    }

    /// <summary>
    /// Ends without waiting for the splash, which After runs 30 frames after the landing begins, so
    /// the game can already be under way by then.
    /// </summary>
    IEnumerator<Wait> Fall()
    {
        Tween.MoveToLocal(IngredObj, new(Y: RestY, Z: 0), FALL_TIME, Ease.InSine);
        yield return Wait.Seconds(FALL_TIME);
        s_Model.play(MG502_00.Landing);
        MG_IngredName.SetIngredName_RecpeTbl();

        // First it lands on its head.
        After(SplashFrames / qzSysDef._FPS_UPDATE, () =>
        {
            SoundManager.playSE(SE.SE_KYOTSU_OTOSU_BECHA2);
            Splash(IngredObj);
        });
    }

    void Splash(SceneObject place) => SeafoodBoard.Splash(RES_SHIBUKI, place.Position, Color.White);
}
