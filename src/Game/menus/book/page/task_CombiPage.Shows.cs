namespace Kelu.Game;

// The two little shows of a page: a recipe is discovered, or the one chosen last greets the player.
public sealed partial class task_CombiPage
{
    const float FRAME_PARA_BOFUN = 0.225f;

    static readonly float FRAME_HAKEN_END = qzSysDef.qzCHG_FPS60(180), FRAME_FADE_IN_NEW = qzSysDef.qzCHG_FPS60(6);
    static readonly Vector3 VEC_POS_HAKKEN = new(0, 0, -1);
    static readonly Vector3 VEC_PARA_BOFUN00 = new(1.8f, 0.5f, 1), VEC_PARA_BOFUN01 = new(0.4f, 1.2f, 1);

    /// <summary>The slot's own icon, hidden while a double of it performs.</summary>
    SceneObject? m_objSprite_RecipeIcon;

    SceneObject? m_objSprite_Hakken, m_objSprite_Question, m_objRecipeIconEffect;

    /// <summary>The name and the new mark, which would give the discovery away.</summary>
    readonly List<SceneObject> _secrets = [];

    /// <summary>Sets the stage in the first slot that has a show; true if it is a discovery.</summary>
    bool PrepareShow(COMBI_INFO slot)
    {
        var row = slot.m_clsRecipeList;
        bool isDiscovery = row.m_bHakkenNew || (row.m_bLoginBonusNew && !m_bHakkenOn);
        if (m_objSprite_RecipeIcon != null || !slot.ShowsRecipe || !(isDiscovery || slot.m_eRecipe == m_eRecipeEffect))
            return false;
        m_objSprite_RecipeIcon = slot.m_objRIcon!;
        m_objSprite_RecipeIcon.Active = false;
        var twin = RecipeIcon(slot, VEC_POS_HAKKEN);
        twin.Active = !isDiscovery;
        if (isDiscovery)
            (m_objSprite_Hakken, m_objSprite_Question) = (twin, row.m_bHakkenNew ? QuestionMark(slot) : BonusBox(slot));
        else m_objRecipeIconEffect = twin;
        return isDiscovery;
    }

    IEnumerator<Wait> Discover()
    {
        var dish = m_objSprite_Hakken!;
        m_compKeluControl?.SetAnim_KeluControl(eCHARA_POSE_CATEGORY_DEF.GOOD, eCHARA_POSE_TYPE_DEF.NO1);
        yield return Wait.For(StartRoutine(
            dish.JumpOutOf(m_objSprite_Question, m_compMenuCombi.GetEffect_CircleKira(), FRAME_ANIM_IN)));
        Congratulate();
        yield return FrameCounter.Frames(FRAME_HAKEN_END);
        EndShow(dish);
    }

    void Congratulate()
    {
        m_compMenuCombi.SetKeluMessage(eKELUCOMMENT.MESS_KELU_U190);
        keluSound.KeluVoicePlay(SoundManagerTable.eKELU_VOICE_YATTANE);
        SoundManager.playSE(SE.SHOP_JINGLE_SOSO);
        foreach (var secret in _secrets)
        {
            secret.Active = true;
            secret.Pop(eCELLFADE_MODE.IN, FRAME_FADE_IN_NEW);
        }
    }

    IEnumerator<Wait> Greet()
    {
        var dish = m_objRecipeIconEffect!;
        var pop =
            task_Bofun.Entry_Relative(dish, dish, VEC_PARA_BOFUN00, VEC_PARA_BOFUN01, FRAME_PARA_BOFUN, SE.SE_NONE, 1, true);
        SoundManager.playSEone(SE.KELU4_MGCOM_GETTIME);
        yield return Wait.Until(() => pop == null || pop.m_bTerminate);
        EndShow(dish);
    }

    void EndShow(SceneObject twin)
    {
        m_objSprite_RecipeIcon!.Active = true;
        twin.Destroy();
        m_objSprite_RecipeIcon = m_objSprite_Hakken = m_objSprite_Question = m_objRecipeIconEffect = null;
        Go(Step.Idle);
    }
}
