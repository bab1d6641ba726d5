using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG321;

enum Tip { Carve, Cut, Lay, Broken, Strayed }

/// <summary>
/// Giving food a face: lead through the dots in one stroke, and the line is carved, cut or laid. Three foods are to be done.
/// </summary>
sealed partial class MG321_DrawFace : StepwiseGame<Tip>
{
    const int CLEAR_MAX = 3;
    const float PRE_FALL_CNT = 30, BOFUN_ANIM_CNT = 0.1f;

    /// <summary>In frames, by variant.</summary>
    static readonly int[] TIME_TBL = [2280, 1020, 900, 1020];

    static readonly Vector3 BOFUN_MAX_SCALE = new(1.1f), BOFUN_MIN_SCALE = new(0.9f);

    /// <summary>From where the first food drops. Where the camera looks straight down, it would fall past the lens.</summary>
    static readonly Vector3 FromAbove = new(0, 100, 0), FromBehind = new(0, 30, -45);

    public static readonly MOVE_CAMERA_PARA[] END_CAMERA_DATA =
    [
        new(70, new(0, 8, 0), new(352.39f, 0, 0)), new(62.8f, new(0, 0, -0.8f), new(270.1f, 0, 0)),
        new(62.8f, new(0, 0, -0.8f), new(290, 0, 0)), new(62.8f, new(0, 0, -0.8f), new(270.1f, 0, 0)),
    ];

    public MG321_DrawFace_IngredData[] p_IngredData = [];

    /// <summary>The food lies on a cutting board, whose top is so high.</summary>
    public float s_IngredY;

    int _variant;
    SceneObject s_KiraParticle = null!;
    eff_PT_LightEx p_EffectTask = null!;
    SceneObject? _item, p_IngredMoveEffctData;
    SceneObject s_IngredObj = null!;

    /// <summary>The last one that was finished.</summary>
    SceneObject? _finished;

    task_Bofun? m_scrBofun;
    float s_Cnt;
    int s_ClearNum;
    bool _hasLanded;

    public MG321_DrawFace_Part? s_PartCommandTask { get; private set; }

    public override int Done => s_ClearNum;

    protected override int Goal => CLEAR_MAX;

    public Tip Opening => _variant switch { 0 => Tip.Carve, 2 => Tip.Lay, _ => Tip.Cut };

    public Tip? Advice => Step is null ? null : s_PartCommandTask?.Mistake ?? Step;

    Vector3 Start => _variant is 1 or 3 ? FromBehind : FromAbove;

    public static int ChosenVariant() => VariantUpTo(TIME_TBL.Length - 1);

    protected override void Load()
    {
        _variant = ChosenVariant();
        MG_Count.Load(m_objMainParent2D);
        s_KiraParticle = eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!;
        p_EffectTask = eff_PT_Common.LoadCustomEffect(pPT_LightEx)!.Copy(m_objMainParent2D).Get<eff_PT_LightEx>()!;
        p_EffectTask.LoadLightType(EFF_PT_LIGHT_EX.SPREAD_00);
        p_IngredMoveEffctData = MG_IngredMove.Load();
    }

    protected override void InitSet()
    {
        SetInitIngred();
        s_IngredObj.At(Start);
        _item = PutOutItem(ItemName(_variant), s_IngredObj);
        if (s_IngredY > 0)
            PutOutItem(StepItems.Board, Tool_Common.Load(eRES_TOOL_COMMON.tool_manaita_00)!.Copy(Object));
        MG_Count.SetInit(CLEAR_MAX);
    }

    protected override void StartSet() => TimeSystem.setLimit(TIME_TBL[_variant]);

    /// <summary>The first food drops in.</summary>
    protected override bool PreMainFunc()
    {
        if (!HasArrived(_item)) return false;
        if (_hasLanded)
        {
            if (!m_scrBofun!.isEnd()) return false;
            m_scrBofun.Release();
            return true;
        }

        if (s_Cnt == 0)
        {
            SoundManager.playSEone(SE.SE_KYOTSU_OTOSU_HANNYOU);
            MG_IngredName.SetIngredName_RecpeTbl();
        }

        _hasLanded = FrameCounter.Reaches(ref s_Cnt, PRE_FALL_CNT);
        float share = _hasLanded ? 1 : s_Cnt / PRE_FALL_CNT;
        s_IngredObj.LocalPosition = Vector3.Lerp(Start, new(0, s_IngredY, 0), share);
        if (!_hasLanded) return false;
        m_scrBofun = Pop(BOFUN_MAX_SCALE, BOFUN_MIN_SCALE, BOFUN_ANIM_CNT);
        return false;
    }

    protected override void ResultSet()
    {
        base.ResultSet();
        if (s_PartCommandTask != null) s_PartCommandTask.Release();
    }

    protected override SceneObject[] Pictured => [Done == Goal || _finished == null ? s_IngredObj : _finished];

    protected override float? PictureAngle => _variant == 0 ? END_CAMERA_DATA[0].m_Vec3Rot.X : null;
}
