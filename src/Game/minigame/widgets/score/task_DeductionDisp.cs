namespace Kelu.Game;

/// <summary>A penalty that pops up where it was earned, stays a moment and removes itself.</summary>
public sealed class task_DeductionDisp : Component
{
    const float F_LIMIT_FADE = 10;

    static readonly Vector3 BOARD_POS = Vector3.Zero;
    static readonly Color32 BoardColor = new(255, 255, 0);

    public SceneObject m_prefabText = null!;

    float F_LIMIT_STOP_SCORE = 30;
    SceneObject? m_prefabBoard;
    int m_iDispScore;
    eSYS_LAYER_DEF m_eLayer;
    task_ModelEffect_In m_compModelIn = null!;
    Step m_iProc;
    float m_fTimeCnt;

    enum Step { Appear = 0, Stay = 10, Shrink = 20 }

    public static task_DeductionDisp Entry(
        SceneObject template, SceneObject? parent, Vector3 position, int score, SceneObject? board = null,
        eSYS_LAYER_DEF layer = eSYS_LAYER_DEF.eL_2D_COM)
    {
        var popUp = template.Copy().Get<task_DeductionDisp>()!;
        popUp.Object.SetParent(parent);
        popUp.Object.LocalPosition = position;
        popUp.Object.SetLayerOfTree((int)layer);
        (popUp.m_iDispScore, popUp.m_prefabBoard, popUp.m_eLayer) = (score, board, layer);
        return popUp;
    }

    public void SetWaitFrame(float frames) => F_LIMIT_STOP_SCORE = frames;

    protected override void OnStarted()
    {
        if (m_prefabBoard != null)
        {
            var board = Widget.Put(m_prefabBoard, Object, BOARD_POS, Vector3.One, m_eLayer);
            qzModel_Material.SetColor_AllRendersEx(board, Harmony.Face(BoardColor));
        }
        Widget.Write(m_prefabText, Object, Vector3.Zero, $"{-m_iDispScore}", FONTTEXT_COLOR.RED_WHITE2, m_eLayer);
        m_compModelIn = task_ModelEffect_In.Entry(Object, eME_IN_MODE._001_002);
    }

    protected override void OnUpdate()
    {
        if (m_iProc == Step.Appear && m_compModelIn.IsAnimEnd())
        {
            m_compModelIn.Release();
            m_iProc = Step.Stay;
        }
        else if (m_iProc == Step.Stay && (m_fTimeCnt += qzSysDef.qzCOUNT_UP()) >= F_LIMIT_STOP_SCORE)
        {
            Scaling.Once(Object, eCELLFADE_MODE.OUT, F_LIMIT_FADE, useBase: true, destroy: true);
            m_iProc = Step.Shrink;
        }
    }
}
