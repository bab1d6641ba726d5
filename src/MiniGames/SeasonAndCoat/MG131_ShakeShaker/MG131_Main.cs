/*
 * Runs the shaking round from putting out the item to laying the bag down for the result. Load
 * fetches templates, InitSet places the bag and the item with them, and PreMainFunc holds the
 * start back until the starch is in. The bag, an MG131_Ingred, keeps the count of shakes and the
 * warning; Play polls both and decides what follows. The flight of the bag and the final
 * celebration are routines that share one field, so they cannot overlap.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;

namespace Kelu.MiniGames.MG131;

enum Tip { Grab, Gently, Flown, Finish }

/// <summary>
/// Coating fries in starch: they are shaken in a bag, to and fro in any direction. Wild strokes, one after the other, send the
/// bag flying.
/// </summary>
sealed class MG131_Main : CookingGame
{
    const int c_iClearCntMax = 80;
    const int c_fTimeLimit = 900;
    const float c_fHeight_CircleKira = 200, c_fWidth_CircleKira = 200, c_fFrm_CircleKira = 90;
    const float SecondsToSetDown = 0.4f;

    static readonly Vector3 c_vec3ItemPosition = new(0, 20, 16), c_vec3ItemPosAdjust = new(0, -6.5f, 0);
    static readonly Vector3 c_vec3Pos_InIngred = new(-8, 38, 16), c_vec3Rot_InstLine = new(90, 0, 0);
    static readonly Vector3 c_vec3Scl_Ingred = new(0.5f), PlaceOnTable = new(0, 7.1f, -5);

    /// <summary>The template of the bag.</summary>
    public SceneObject m_resIngred = null!;

    /// <summary>The upright plane in which the finger moves the bag.</summary>
    public SceneObject m_objTpCollider = null!;

    MG_Meter m_cmpLinkedMeter = null!;
    eff_PT_LightEx m_cmpLinkedKiraEx = null!;
    SceneObject m_resInIngred = null!, m_resCircleKira = null!;
    SceneObject? m_cmpItem;
    MG_InIngredAnim? m_cmpInIngred;
    /// <summary>
    /// Play starts an interlude only while its field is null or its routine is done. LoseBag clears
    /// the field at its end, while Celebrate leaves its finished routine there and so runs once.
    /// </summary>
    Routine? _intro, _interlude;

    public MG131_Ingred m_cmpIngred { get; private set; } = null!;

    public override int Done => m_cmpIngred.m_iShakeCounter;

    protected override int Goal => c_iClearCntMax;

    protected override bool IsBusy => _interlude is { IsDone: false };

    public Tip? Advice => m_cmpIngred.Advice;

    protected override void Load()
    {
        VariantUpTo(0);
        m_resInIngred = MG_InIngredAnim.Load(IN_INGRED_TYPE.ingred_in_67_00_Hakurikiko)!;
        m_resCircleKira = eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!;
        m_cmpLinkedKiraEx = eff_PT_Common.LoadCustomEffect(pPT_LightEx)!.Copy(m_objMainParent2D).Get<eff_PT_LightEx>()!;
        m_cmpLinkedKiraEx.LoadLightType(EFF_PT_LIGHT_EX.ORANGE_00);
        m_cmpLinkedMeter = MG_Meter.LoadMgMeterBarComponent(m_objMainParent2D);
        MG131_Ingred.LoadSe();
    }

    protected override void InitSet()
    {
        var arrow = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_CROSS);
        arrow.Line360_3D(Vector3.Zero, MG_LINE_PAT_NO.MG_LINE_PAT_CROSS, c_vec3Rot_InstLine);
        m_cmpIngred = m_resIngred.Copy(Object).At(c_vec3ItemPosition).Get<MG131_Ingred>()!;
        m_cmpIngred.Object.LocalScale = c_vec3Scl_Ingred;
        m_cmpIngred.Initialize(m_objMainParent2D, c_iClearCntMax, m_objTpCollider, arrow);

        m_cmpItem = Menu_GameSelect_Item.EntryObjItem(ItemName(0), 1, Menu_GameSelect_Item.LoadObjItem(ItemName(0)));
        Menu_GameSelect_Item.SetObjItem_Start(m_cmpItem, 0, m_cmpIngred.Object);
        // The item comes to rest 6.5 below the origin of the bag, at (0, 13.5, 16), because the
        // two models have their own origins.
        Menu_GameSelect_Item.RunObjItem(m_cmpItem, c_vec3ItemPosition + c_vec3ItemPosAdjust);
    }

    protected override void StartSet()
    {
        m_cmpLinkedMeter.SetMaxAndBlink(c_iClearCntMax);
        m_cmpLinkedMeter.Set(0, 2);
        TimeSystem.setLimit(c_fTimeLimit);
    }

    protected override bool PreMainFunc()
    {
        if (!Menu_GameSelect_Item.IsObjItem_End(m_cmpItem)) return false;
        // The method is asked again until it returns true, so the routine is kept and started just
        // once.
        _intro ??= StartRoutine(AddStarch());
        return _intro.IsDone;
    }

    protected override void JustStart() => m_cmpIngred.SetProcWaitInput();

    protected override void Play()
    {
        // Shakes may run past the goal, so the meter is capped: 83 shakes still show as 80.
        m_cmpLinkedMeter.Set(Math.Min(Done, Goal), 2);
        // If the goal is reached while the bag is still flying, the field is taken and nothing
        // starts; the celebration begins in a later call, once LoseBag has cleared it.
        if (IsOver) _interlude ??= StartRoutine(Celebrate());
        else if (m_cmpIngred.IsWarningEnd && !IsBusy) _interlude = StartRoutine(LoseBag());
    }

    /// <summary>The bag is put down, as no hand is seen in the result that could hold it.</summary>
    protected override void ResultSet()
    {
        base.ResultSet();
        Tween.MoveToLocal(m_cmpIngred.Object, PlaceOnTable, SecondsToSetDown, Ease.InQuad);
    }

    protected override SceneObject[] Pictured => [m_cmpIngred.Object];

    /// <summary>
    /// The starch goes into the bag when the pouring animation reports its start, and the animation
    /// is released only after its end. Waiting for Rise as well keeps play from starting before the
    /// bag is up.
    /// </summary>
    IEnumerator<Wait> AddStarch()
    {
        m_cmpInIngred = MG_InIngredAnim.Entry(m_resInIngred, m_objMainParent.PointToWorld(c_vec3Pos_InIngred))!;
        MG_IngredName.SetIngredName_RecpeTbl();
        yield return Wait.Until(m_cmpInIngred.Get_InAnimStart);
        m_cmpIngred.TakeStarch();
        yield return Wait.Until(m_cmpInIngred.IsEnd);
        m_cmpInIngred.Release();
        yield return Wait.For(m_cmpIngred.StartRoutine(m_cmpIngred.Rise()));
    }

    IEnumerator<Wait> Celebrate()
    {
        m_cmpLinkedKiraEx.EntryPTLightEx(m_cmpIngred.Object);
        // The bag is brought back to its starting place first, since the circle of sparks is
        // entered at the fixed point 0, 0 and does not follow it.
        yield return Wait.For(m_cmpIngred.StartRoutine(m_cmpIngred.MoveCenter(c_vec3ItemPosition)));
        eff_PT_CircleKira.Entry(m_resCircleKira, 0, 0, c_fHeight_CircleKira, c_fWidth_CircleKira);
        // The length is given in frames; at 60 updates a second, 90 frames would be 1.5 seconds.
        yield return Wait.Seconds(c_fFrm_CircleKira / qzSysDef._FPS_UPDATE);
    }

    /// <summary>The bag flies off, drops back and is shaken on.</summary>
    IEnumerator<Wait> LoseBag()
    {
        yield return Wait.For(m_cmpIngred.StartRoutine(m_cmpIngred.FlyOff()));
        // Input is taken again only after the flight, so strokes cannot move the bag while FlyOff
        // does.
        m_cmpIngred.SetProcWaitInput();
        _interlude = null;
    }
}
