namespace Kelu.MiniGames.MG039;

/// <summary>Holds a model's animation at a point.</summary>
sealed class scr039_Anim : Component
{
    Animator? m_comAnim;
    int m_iHashID;

    public static scr039_Anim? Get_Component(SceneObject model) => model.GetInTree<scr039_Anim>();

    public void Set_AnimPer(float per)
    {
        qzModelAnim_Mecanim.SetTime(m_comAnim, m_iHashID, 0, 0, per);
        qzModelAnim_Mecanim.SetStop(m_comAnim);
    }

    protected override void OnCreated()
    {
        m_comAnim = Object.GetInTree<Animator>();
        m_iHashID = qzModelAnim_Mecanim.GetNowStateHashID(m_comAnim, 0);
        qzModelAnim_Mecanim.SetStop(m_comAnim);
    }
}
