using static Kelu.Game.qzModelAnim_Mecanim;

namespace Kelu.MiniGames.MG012;

/// <summary>The dough of one variant, with what lies in the bowl at first and what is poured onto it.</summary>
sealed class scr012_Food : Component
{
    const SE SE_KONERU = SE.SE_KYOTSU_KONERU;
    const float ANIM_SPEED_DEF = 1;
    const float MixedByAStroke = (float)MG012_Knead.METER_SPD / MG012_Knead.METER_MAX;

    /// <summary>What covers the dough until the pour, if anything.</summary>
    public SceneObject? p_StartIngredData;

    /// <summary>The pour, if there is one.</summary>
    public SceneObject? p_InIngredData;

    /// <summary>The finished surface, and the name of the one that it replaces.</summary>
    public Texture? p_TextureData;
    public string p_TextureName = "";
    public DoughBody Body = null!;

    func_SaveAnimID m_AnimTask = null!;
    eSET_ANIM_012 m_iAnimNo;

    Animator? Animator => m_AnimTask.GetModelAnimator();

    public static scr012_Food? Entry(SceneObject bowl, SceneObject? template) =>
        Given.Template(template) ? template.Copy(bowl).Get<scr012_Food>() : null;

    public static void LoadSound() => SoundManager.loadSE(SE_KONERU);

    public void ReceivePour() => Body.ReceivePour();

    public void Set_Anim(eSET_ANIM_012 gesture, float addedSpeed)
    {
        bool moves = gesture != eSET_ANIM_012.NONE;
        m_iAnimNo = gesture;
        m_AnimTask.Play((int)gesture);
        SetSpeed(Animator, moves ? ANIM_SPEED_DEF + addedSpeed : 0);
        SoundManager.playSEone(SE_KONERU);
        if (moves) Body.Mix(MixedByAStroke);
    }

    public bool Get_AnimEnd(eSET_ANIM_012 gesture) => IsEnd(Animator, 0, m_AnimTask.GetModelAnimID((int)gesture));

    /// <summary>How far the last stroke has got. Circles are measured counter-clockwise.</summary>
    public float Get_AnimPer()
    {
        float share = GetNowNormalizeTime(Animator, 0, m_AnimTask.GetModelAnimID((int)m_iAnimNo));
        return m_iAnimNo == eSET_ANIM_012.ROLL_R ? 1 - share : share;
    }

    public void SetTextureChange()
    {
        if (p_TextureData == null) return;

        qzModel_Material.SetTextureAutoEx(Object, p_TextureData, p_TextureName, bIncludeInactive: true);
    }

    protected override void OnStarted()
    {
        m_AnimTask = func_SaveAnimID.GetObj(Object)!;
        SetStop(Animator);
    }
}
