using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.Game;

public enum FilletTip { Head, Tail, Top, Turn, Fillet, Bottom, Bones, Short, Further }

/// <summary>
/// Filleting a fish: saw off head and tail, cut along both edges above the bones, lift the fillet off, cut along both edges below
/// the bones, and pull them out. The grade is how far one gets. This file sets the stage.
/// </summary>
public abstract partial class FishFilleting : StepwiseGame<FilletTip>
{
    const float FALL_TIME = 0.1f, RestY = 1.2f;

    static readonly Vector3 c_vec3ItemPosition = new(0, 60, 0);

    public SceneObject p_Obj = null!;

    /// <summary>By stage, the camera. Its x follows the place that is worked.</summary>
    public MOVE_CAMERA_PARA HEAD_CAMERA = new(), TAIL_CAMERA = new(), FRONT_CAMERA = new(), BACK_CAMERA = new(),
        TURN_CAMERA = new();

    /// <summary>The strokes that saw off the head and the tail, and the swipes for each cut along the fish.</summary>
    public int HEAD_CUT_NUM, TAIL_CUT_NUM, CUT_NUM;

    /// <summary>How far the knife goes along with the finger, for each design unit.</summary>
    public float SLIDE_MOD;

    /// <summary>How long each cut along the fish is.</summary>
    public float CUT_MOVE_LENGTH;

    Camera MAIN_CAMERA = null!;
    SceneObject IngredObj = null!, RES_EFF_CUT = null!, PART_SHIBUKI = null!, PART_KIRA = null!;
    SceneObject _iced = null!;
    SceneObject? _item;
    MG_Line m_LineSLIDE = null!, m_LinePULL = null!, m_LineTURN = null!;
    eff_PT_LightEx m_FaseKira = null!;
    Routine? _intro;
    MINIGAMESCORE s_Result = MINIGAMESCORE.BAD_ZERO;

    /// <summary>How far the fish is filleted, in stages.</summary>
    public override int Done => _stage;

    protected override int Goal => Stages.Length;

    protected override MINIGAMESCORE Grade => s_Result;

    protected internal override SceneObject[] Pictured => [_iced.Active ? _iced : IngredObj];

    /// <summary>In frames.</summary>
    protected abstract int gameTime { get; }

    protected FishParts s_Model { get; private set; } = null!;

    /// <summary>Whatever the fish is, the words are the same.</summary>
    public static void AddCaption(SceneObject flat, FishFilleting game) =>
        Caption<FilletTip>.Build(flat, game: 504, () => game.Step, warnings: [FilletTip.Short, FilletTip.Further]);

    protected override void Load()
    {
        VariantUpTo(0);
        MAIN_CAMERA = qzModel_CameraMain.Get_clsCamera()!;
        m_LineSLIDE = MG_Line.EntryWithObject(Object, MG_LINE_PAT_SLIDE);
        m_LineSLIDE.Haste = 3;
        m_LinePULL = MG_Line.EntryWithObject(Object, MG_LINE_PAT_YAJI_S);
        m_LineTURN = MG_Line.EntryWithObject(Object, MG_LINE_PAT_ROLL);
        RES_EFF_CUT = eff_PT_Common.LoadEfSprite(eRES_EFF_EFS.EFS_cut_00_00)!;
        PART_SHIBUKI = eff_PT_Common.LoadCustomEffect(pPT_sibuki_01_00)!;
        PART_KIRA = eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!;
        m_FaseKira = eff_PT_LightEx.Build(null, EFF_PT_LIGHT_EX.SPREAD_00);
    }

    protected override void InitSet()
    {
        IngredObj = p_Obj.Copy(Object).At(c_vec3ItemPosition);
        s_Model = IngredObj.Get<FishParts>()!;
        _item = PutOutItem(ItemName(0), IngredObj);
        PutOutItem(StepItems.Board, SeafoodBoard.Build(Object).Add(new RoomWith()).Object);
        _iced = BuildIce(s_Model.Fish);
        p_Tool = Object.AddChild("Knife").AsMover().Hidden();
        _slide = p_Tool.AddChild("Slide");
        _blade = BuildKnife(_slide);
    }

    protected override void StartSet() => TimeSystem.setLimit(gameTime);

    protected override bool PreMainFunc()
    {
        if (!HasArrived(_item)) return false;
        _intro ??= StartRoutine(Fall());
        return _intro.IsDone;
    }

    /// <summary>The ice behind the board, with the first of the fillets that go there.</summary>
    SceneObject BuildIce(RawFish fish)
    {
        const float FilletSize = 0.7f;
        var tray = IceTray.Build(Object, width: 34).At(3.5f, 0, -17).Add(new RoomWith()).Object;
        tray.Part("Lemons", Materials.Vegetable, IceTray.Lemons).At(-10.6f, IceTray.Top, 2);
        var fillets = tray.AddChild("Fillets", new(4.6f, IceTray.Top + FilletSize * fish.Thickness, 0.2f)).Scaled(FilletSize);
        fillets.Part("Fillet", FishPicture.Material, Meshes.Of(fish, static it => it.LowerFillet()))
            .At(-FilletAside * fish.Trunk, 0, 0);
        return fillets.Hidden();
    }

    /// <summary>The splash when the fish has fallen onto the board.</summary>
    protected abstract void Land();

    protected void Slap()
    {
        SoundManager.playSE(SE.SE_KYOTSU_OTOSU_BECHA2);
        Splash(IngredObj.Position);
    }

    IEnumerator<Wait> Fall()
    {
        Tween.MoveToLocal(IngredObj, new(Y: RestY, Z: 0), FALL_TIME, Ease.InSine);
        yield return Wait.Seconds(FALL_TIME);
        s_Model.play(FishMotion.Landing);
        Land();
        MG_IngredName.SetIngredName_RecpeTbl();
    }

    void Splash(Vector3 place) => SeafoodBoard.Splash(PART_SHIBUKI, place, Color.White);
}
