using static Kelu.Game.eRES_EFF_CUSTOM_EFFECT;
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG123;

enum Tip { Slide, SlideEclair, Taken, Missed }

/// <summary>
/// Filling hot dogs: sausages drop in five lanes, and the player slides a tray of buns under them. What hits a full bun or the
/// tray bounces off. The better it goes, the faster they come. Éclairs catch strawberries. This file sets the stage.
/// </summary>
sealed partial class MG123_Main : CookingGame
{
    /// <summary>So many are to be filled.</summary>
    public const int c_iClearCntMax = 3;

    const float c_fTimeLimit = 1740;
    const int HighestVariant = 2;

    static readonly Vector3 c_vec3ItemPosition = new(0, 0, 0);

    /// <summary>By variant.</summary>
    public SceneObject[] m_resIngred = [], m_resCatcher = [];

    /// <summary>Where the finger is looked up.</summary>
    public SceneObject m_objLinkedTpCollider = null!;

    SceneObject m_resGood = null!, m_resShock00 = null!;
    SceneObject? m_resIngredMove, m_cmpItem;
    Camera m_objCamera = null!;
    eff_PT_LightEx m_cmpLinkedLightEx = null!;
    MG_Line m_cmpMGLine = null!;
    int m_iMgParameter;

    /// <summary>In play at present; none until the intro brings one in.</summary>
    public MG123_Catcher? m_cmpCatcher { get; private set; }

    protected override SceneObject[] Pictured => [(_served ?? m_cmpCatcher!).Object];

    public static bool IsEclair => VariantUpTo(HighestVariant) == HighestVariant;

    protected override void Load()
    {
        m_objCamera = qzModel_CameraMain.Get_clsCamera()!;
        m_resGood = eff_PT_Common.LoadCustomEffect(pPT_OK_HEART_00_00)!;
        m_resShock00 = eff_PT_Common.LoadCustomEffect(pPT_Shock_00)!;
        m_resIngredMove = MG_IngredMove.Load();
        m_cmpLinkedLightEx = eff_PT_LightEx.Build(m_objMainParent2D, EFF_PT_LIGHT_EX.ORANGE_00);
        MG123_Catcher.LoadSe();
        MG123_Ingred.LoadSe();
        MG_Count.Load(m_objMainParent2D);
    }

    protected override void InitSet() => m_cmpItem = PutOutItem(MG123_Scene.Item, c_vec3ItemPosition);

    protected override void StartSet()
    {
        m_iMgParameter = VariantUpTo(HighestVariant);
        MG_Count.SetInit(c_iClearCntMax);
        m_cmpMGLine = MG_Line.EntryWithObject(m_objMainParent, MG_LINE_PAT_DRAG);
        TimeSystem.setLimit((int)c_fTimeLimit);
    }

    protected override bool PreMainFunc()
    {
        if (!Menu_GameSelect_Item.IsObjItem_End(m_cmpItem)) return false;

        if (m_cmpCatcher == null) BringCatcher(isFirst: true);
        else if (m_cmpCatcher.IsAppEnd) m_cmpCatcher.SetProcDirection();
        return m_cmpCatcher!.IsEndDirection;
    }

    protected override void JustStart() => StartCatching();

    protected override void ResultSet()
    {
        base.ResultSet();
        LetAllFade();
    }

    void BringCatcher(bool isFirst) => m_cmpCatcher = MG123_Catcher.Entry(
        m_resCatcher[m_iMgParameter], m_objMainParent, m_cmpLinkedLightEx, m_cmpMGLine, m_resIngredMove, isFirst, m_iMgParameter);
}
