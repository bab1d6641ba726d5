using static Kelu.Game.StockPlace.CLOCHE_STATUS;
using static Kelu.Game.StockPlace.EXCLAMATION_STATSU;

namespace Kelu.Game;

/// <summary>
/// One of the covered dishes. Its lid is open once all its recipes are sold out, and a mark tells when any of them is.
/// </summary>
sealed class StockPlace : Component
{
    public enum CLOCHE_STATUS { NONE, OPEN, OPEN_END, CLOSE, CLOSE_END }

    /// <summary>Not looked at yet; all recipes have dishes; one is sold out; all are.</summary>
    public enum EXCLAMATION_STATSU { NONE, HAVE, EMPTY, EMPTY_ALL }

    const float OPEN_ROT_X = -60, OPEN_SPD = 11;

    static readonly Vector3 CLOCHE_CENTER_POS = new(0, 5.5f, -3), m_v3DishPos = new(0, 5.5f, 0), TABLE_ROT = new(0, 270, 0);
    static readonly Vector3 VEC_POS_COLLIDER_STOCK = new(0, 15, 0), VEC_SIZE_COLLIDER_STOCK = new(10, 5, 10);
    static readonly Vector3 VEC_POS_EXCLAMATION_ALL = new(0, 15, 0), VEC_SCA_EXCLAMATION_ALL = new(0.125f, 0.125f, 1);

    /// <summary>Where the lid is hinged.</summary>
    public SceneObject Hinge = null!;

    public CLOCHE_STATUS m_eStatus_Cloche;
    public EXCLAMATION_STATSU m_eStatus_Exclamation;

    SceneObject? m_oExclamation;
    Sprite[] _marks = [];
    float m_fRotCnt;

    /// <summary>Whether the player may touch it to cook more.</summary>
    public bool HasMark => m_eStatus_Exclamation is EMPTY or EMPTY_ALL;

    /// <param name="color">Of its table; null where there are no recipes, and so no dish.</param>
    public static StockPlace Build(SceneObject row, Vector3 position, task_Restaurant_Cloche_Data pieces, Color? color)
    {
        var place = row.AddChild("StockTable", position);
        qzModel_Colider.SetCollider_Sprite(place, eCOLIDER_TYPE_DEF.eBOX);
        qzModel_Colider.SetCollider_Sprite_ParaBox(place, VEC_POS_COLLIDER_STOCK, VEC_SIZE_COLLIDER_STOCK);

        var table = (color == null ? pieces.p_oClocheTable_Mini : pieces.p_oClocheTable).Copy(place);
        table.LocalAngles = TABLE_ROT;
        var hinge = place.AddChild("Cloche", CLOCHE_CENTER_POS);
        if (color is { } tint)
        {
            qzModel_Material.SetColor_AllRendersEx(table, Harmony.Face(tint));
            pieces.p_oClocheDish.Copy(place).At(m_v3DishPos);
            pieces.p_oCloche.Copy(hinge).At(0, 0, -CLOCHE_CENTER_POS.Z);
        }
        return place.Add(new StockPlace { Hinge = hinge, _marks = pieces.p_sprExclamation });
    }

    /// <param name="stocks">The dishes of its recipes; below 0 for those that were never stocked.</param>
    public void Show(IReadOnlyCollection<short> stocks)
    {
        if (stocks.All(static stock => stock < 1))
        {
            if (m_eStatus_Cloche is CLOCHE_STATUS.NONE or CLOSE_END) m_eStatus_Cloche = OPEN;
            Mark(EMPTY_ALL);
            return;
        }
        if (m_eStatus_Cloche is CLOCHE_STATUS.NONE or OPEN_END) m_eStatus_Cloche = CLOSE;
        Mark(stocks.Contains((short)0) ? EMPTY : HAVE);
    }

    protected override void OnUpdate()
    {
        if (m_eStatus_Cloche is not (OPEN or CLOSE)) return;
        float step = qzSysDef.qzCHG_FPS_RELATIVE60(OPEN_SPD) * qzSysDef.qzCOUNT_UP();
        m_fRotCnt = Math.Clamp(m_fRotCnt + (m_eStatus_Cloche == OPEN ? -step : step), OPEN_ROT_X, 0);
        Hinge.LocalAngles = new(m_fRotCnt, 0, 0);
        if (m_eStatus_Cloche == OPEN && m_fRotCnt <= OPEN_ROT_X)
        {
            m_eStatus_Cloche = OPEN_END;
            SoundManager.playSE(SE.SE_KYOTSU_FRYING_PAN_KAESU, 0.4f);
        }
        else if (m_eStatus_Cloche == CLOSE && m_fRotCnt >= 0) m_eStatus_Cloche = CLOSE_END;
    }

    void Mark(EXCLAMATION_STATSU state)
    {
        if (m_eStatus_Exclamation == state) return;
        m_eStatus_Exclamation = state;
        m_oExclamation?.Destroy();
        m_oExclamation = null;
        if (!HasMark) return;
        SoundManager.playSE(SE.MENU_BEEP, 0.8f);
        m_oExclamation = qzSprite.EntrySprite(_marks[state == EMPTY_ALL ? 1 : 0]);
        qzModelUtil.SetObjectParam(m_oExclamation, Object, eSYS_LAYER_DEF.eL_DEFALUT, VEC_POS_EXCLAMATION_ALL, Vector3.Zero,
            VEC_SCA_EXCLAMATION_ALL);
        task_Billboard.SetInit(m_oExclamation, SceneCameras.Main);
    }
}
