/*
 * Runs one round of spreading, from loading to the result's picture. Load, InitSet and StartSet
 * fetch the effects, put out the food and tray and make the places to cover; PreMainFunc waits for
 * the food to arrive and then makes the tool, which BeginLayer needs. From then on the tool's
 * strokes reach Spread, which changes the shared _lumps, and Play ends the layer once all of them
 * are done. Serving must be set before Load, as most steps read it.
 */
using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.MiniGames.MG115._eMG115_PARA_DEF;

namespace Kelu.MiniGames.MG115;

enum Tip { Sauce, Cream, Rice, Again }

/// <summary>
/// Spreading: rub a knife, a spoon or a paddle over the food until it is covered all over, layer by layer. Each place takes
/// three strokes.
/// </summary>
sealed partial class MG115_Main : CookingGame
{
    /// <summary>
    /// Play counts m_fSndDelay up to this value and playSe stays silent below it: 18 counts between
    /// sounds, or 9 at the brisk beat.
    /// </summary>
    const float c_fSndDelayMax = 18;

    /// <summary>All but lasagne sound twice as often while they are spread.</summary>
    const float BriskBeat = 2;

    const SE c_ePaintSe = SE.SE_KYOTSU_OTOSU_BECHA, RiceSound = SE.SE_KATA_OTOSU_OTOSU;

    /// <summary>When so little is missing of a layer, the places that are still thin must be looked for.</summary>
    const float NearlyDone = 0.75f;

    public Serving Serving = null!;

    _eMG115_PARA_DEF m_iMgParameter;
    SceneObject m_resCircleKira = null!;
    SceneObject? m_resIngredMove, _item;
    eff_PT_LightEx m_objLinkedLightEx = null!;
    MG_Meter? m_cmpMeter;
    SceneObject _tray = null!;

    /// <summary>Out of sight, a tray for foods that give way to the next.</summary>
    SceneObject _served = null!;

    MG115_pKnife m_cmpPaintTool = null!;
    MG_Line m_cmpLinkedYaji = null!;
    float m_fSndDelay;

    /// <summary>
    /// With 40 places, the advice changes from the opening one once 30 are done; between layers
    /// there is none.
    /// </summary>
    public Tip? Advice => !IsPlaying ? null : m_iClearCount >= NearlyDone * _lumps.Length ? Tip.Again : Opening;

    public Tip Opening => m_iMgParameter switch
    {
        _PIZZA or _LASAGNA => Tip.Sauce,
        _KELUSUSHI => Tip.Rice,
        _ => Tip.Cream,
    };

    /// <summary>
    /// EndLayer has already raised m_iLevelCount when IsPlaying is false, so the cleared places are
    /// left out then. With 10 places, the end of the first layer gives 10 and not 20.
    /// </summary>
    public override int Done => m_iLevelCount * _lumps.Length + (IsPlaying ? m_iClearCount : 0);

    protected override int Goal => LumpsInAll;

    protected override bool IsBusy => !IsPlaying && !_isOver;

    int LumpsInAll => _lumps.Length * Serving.Layers.Length;

    /// <summary>
    /// The scene's Build and Load both call this and must get the same variant: Serving comes from
    /// the one, the places and time limit from the other.
    /// </summary>
    public static _eMG115_PARA_DEF ChosenVariant() => (_eMG115_PARA_DEF)VariantUpTo((int)_eMG115_PARA_DEF._MAX - 1);

    protected override void Load()
    {
        m_iMgParameter = ChosenVariant();
        m_resCircleKira = eff_PT_Common.LoadCustomEffect(pPT_CircleKira)!;
        m_objLinkedLightEx = eff_PT_Common.LoadCustomEffect(pPT_LightEx)!.Copy(m_objMainParent2D).Get<eff_PT_LightEx>()!;
        m_objLinkedLightEx.LoadLightType(EFF_PT_LIGHT_EX.SPREAD_00);
        // With one food for each layer m_cmpMeter stays null, hence the null checks wherever it is
        // used.
        if (Serving.HasOneEach) MG_Count.Load(m_objMainParent2D);
        else m_cmpMeter = MG_Meter.LoadMgMeterBarComponent(m_objMainParent2D);
        m_resIngredMove = MG_IngredMove.Load();
    }

    protected override void InitSet()
    {
        m_objLinkedDough = Put(Serving.Food, m_objMainParent);
        _tray = Tool_Common.Load(Serving.Tray)!.Copy(m_objMainParent);
        _tray.LocalScale = Serving.TraySize;
        _served = LinedTray.Build(m_objMainParent, 34, 13).Hidden();
        string name = ItemName((int)m_iMgParameter);
        _item = Menu_GameSelect_Item.EntryObjItem(name, 2, Menu_GameSelect_Item.LoadObjItem(name));
        Menu_GameSelect_Item.SetObjItem_Start(_item, 0, m_objLinkedDough);
        Menu_GameSelect_Item.SetObjItem_Start(_item, 1, _tray);
        Menu_GameSelect_Item.RunObjItem(_item, Vector3.Zero);
    }

    protected override void StartSet()
    {
        var places = MG115_Tbl.Lumps(m_iMgParameter);
        // Must come before the meter is set, because LumpsInAll multiplies by the number of
        // places. BeginLayer later replaces these objects and keeps only their places.
        _lumps = Array.ConvertAll(places, place => new MG115_Paste(place));
        if (Serving.HasOneEach) MG_Count.SetInit(Serving.Layers.Length);
        m_cmpMeter?.SetMaxAndBlink(LumpsInAll);
        m_cmpMeter?.Set(0, 0);
        // The tool does not exist yet; IsPlaying is tested first and stays false until BeginLayer,
        // which runs after the tool is made.
        m_cmpLinkedYaji = MG_Line.EntryWithObject(Object, MG_LINE_PAT_NO.MG_LINE_PAT_ZIGZAG)
            .When(() => IsPlaying && !m_cmpPaintTool.IsHeld, isReminder: true);
        TimeSystem.setLimit(MG115_Tbl.TimeLimit(m_iMgParameter));
    }

    protected override bool PreMainFunc()
    {
        if (!Menu_GameSelect_Item.IsObjItem_End(_item)) return false;

        var tool = Object.AddChild("Tool").Scaled(Serving.ToolSize).AsMover();
        m_cmpPaintTool = tool.Add(new MG115_pKnife
        {
            m_objLinkedTool = Put(Serving.Tool, tool),
            m_cmpLinkedKnifeCollider = Serving.Contact.Scaled(Serving.ToolSize),
            m_cmpMain = this,
            IsLaden = m_iMgParameter == _PIZZA,
        });
        if (Serving.IsNamed) MG_IngredName.SetIngredName_RecpeTbl();
        return true;
    }

    protected override void JustStart()
    {
        BeginLayer();
        m_cmpPaintTool.Offer();
    }

    protected override void Play()
    {
        float beat = IsPlaying && m_iMgParameter != _LASAGNA ? BriskBeat : 1;
        m_fSndDelay = MathF.Min(m_fSndDelay + beat * qzSysDef.qzCOUNT_UP(), c_fSndDelayMax);
        // EndLayer clears IsPlaying at once, so this happens only once for each layer.
        if (IsPlaying && m_iClearCount == _lumps.Length) EndLayer();
    }

    protected override void ResultSet()
    {
        base.ResultSet();
        m_cmpPaintTool.Object.Active = false;
    }

    /// <summary>
    /// Finished foods are moved to _served one by one; before the first is done that tray is empty,
    /// so the food in work is shown.
    /// </summary>
    protected override SceneObject[] Pictured => Serving.HasOneEach && m_iLevelCount > 0 ? [_served] : [m_objLinkedDough, _tray];

    void playSe()
    {
        if (m_fSndDelay < c_fSndDelayMax) return;
        SoundManager.playSEone(m_iMgParameter == _KELUSUSHI ? RiceSound : c_ePaintSe);
        m_fSndDelay = 0;
    }
}
