namespace Kelu.Game;

/// <summary>A tool to pound ("tataki") with: it swings down about its x axis, and up again.</summary>
public sealed class tool_tataki_00 : Component
{
    enum Step { Idle = 0, Slap = 10, Lift = 20 }

    const float FOOD_SLAP_FRAME = 6;
    const float FOOD_SLAP_ROT = -90;

    public SceneObject OBJ_GROUP = null!, OBJ_TOOL = null!;

    Step m_iProc;
    float m_fCount;

    public static tool_tataki_00? Entry(SceneObject? parent, SceneObject? template) =>
        Prop.Entry<tool_tataki_00>(parent, template);

    public static tool_tataki_00? Get_Component(SceneObject? model) =>
        Given.Model(model) ? model.GetInTree<tool_tataki_00>() : null;

    public void Release() => Object.Destroy();

    /// <summary>Makes it a plain model, for a hand to hold.</summary>
    public void SetDefault() => (OBJ_GROUP.LocalPosition, Enabled) = (Vector3.Zero, false);

    public void Set_Slap() => (m_iProc, m_fCount) = (Step.Slap, 0);

    public void Set_Remove() => (m_iProc, m_fCount) = (Step.Lift, 0);

    public bool IsEnd() => m_iProc == Step.Idle;

    protected override void OnUpdate()
    {
        if (IsEnd()) return;

        m_fCount += qzSysDef.qzCOUNT_UP();
        float share = MathF.Min(m_fCount / FOOD_SLAP_FRAME, 1);
        OBJ_GROUP.LocalAngles = new(FOOD_SLAP_ROT * (m_iProc == Step.Slap ? share : 1 - share), 0, 0);
        if (share >= 1) m_iProc = Step.Idle;
    }
}
