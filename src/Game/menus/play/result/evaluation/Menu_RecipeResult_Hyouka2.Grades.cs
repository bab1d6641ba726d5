namespace Kelu.Game;

// The board with the stars of every step, then the score and the rank on the medal.
public sealed partial class Menu_RecipeResult_Hyouka2
{
    const float MGRESULT_OFF_X = 32, F_NUMBER_WIDTH = 64, FPS_NUMBER_FRAME = 20, F_NUMBER_ROT = 720;
    const float F_RECIPENAME_LINESPACING = 0.65f;

    /// <summary>Leaves a gap between the stars of one step and the next.</summary>
    const float StepStarsScale = 0.78f;

    internal static readonly Vector3 VEC_POS_MGICON = new(0, -18, -60), VEC_SCA_MGICON = new(0.9f, 0.9f, 1);
    internal static readonly Vector3 VEC_POS_STARBIG_POS = new(0, 100, 0), VEC_POS_NUMBER = new(0, -142, -59);
    internal static readonly Vector3 VEC_POS_DIFF = new(-290, -15, 0), VEC_SCA_DIFF = new(1.5f, 1.5f, 1);
    internal static readonly Vector3 VEC_POS_RECIPENAME_01 = new(0, 138, 0), VEC_POS_RECIPENAME_02 = new(0, 140, 0);
    static readonly Vector3 VEC_POS_MGRESULT = new(32, -30, 1), VEC_SCA_NUMBER = Vector3.One;
    static readonly Color32 NameColor = new(246, 139, 203, 255), NameOutline = new(167, 94, 117, 255);

    public SceneObject m_objBoard = null!;

    /// <summary>The plates for one name and for two.</summary>
    public SceneObject m_objBoardRecipe = null!, PairPlate = null!;

    public qzFontText m_compFontText_RecipeName = null!;
    public SceneObject m_prefab_ResultStar = null!, m_prefab_Menu_GameSelect_Icon = null!, m_prefab_Star = null!;
    public SceneObject m_prefabNumber = null!;
    public task_PrefabBuff m_prefab_DiffIcon = null!;
    public Sprite MissingStar = null!;
    public RecipeMedal Medal = null!;

    /// <summary>The parents of what is added later; the template moves and scales them to suit its board.</summary>
    public SceneObject StepsPlace = null!, DifficultyPlace = null!, ScorePlace = null!, RankPlace = null!;

    /// <summary>How many steps have their stars.</summary>
    int m_iCnt;

    Menu_GameSelect_Icon m_compSelectIcon = null!;
    task_ModelEffect_In? m_comp_ModelEffect_In_MGResult;
    task_ResultStar? m_compResultStar;
    task_Number? m_compNumber;
    task_NumberHyouka? m_compNumberHyouka;

    /// <summary>The steps of a recorded result are not saved: the grades at hand are shown only if they make its score.</summary>
    bool AreGradesKnown => !m_bLookMode || keluGameInfo.getRecipeScore() == m_iScore;

    IEnumerator<Wait> ShowBoard()
    {
        m_objBoard.Active = true;
        WriteRecipeName();
        Menu_Combi.EntryDiff(m_eRankNow, m_prefab_DiffIcon, DifficultyPlace, VEC_POS_DIFF, VEC_SCA_DIFF)
            .SetLayerOfTree((int)Layer);
        m_objBoard.Pop(eCELLFADE_MODE.IN, FRAME_BOARD_IN);
        m_compSelectIcon.EntryIcon_Normal(VEC_POS_MGICON, VEC_SCA_MGICON, Layer);
        yield return FrameCounter.Frames(FRAME_TEXT_RESULT_OUT);
        yield return Wait.Until(m_compSelectIcon.IsAnimEnd);
    }

    void WriteRecipeName()
    {
        var (main, sub) = CookedRecipes;
        bool isPair = sub != RECIPE_NO_DEF.NONE;
        (m_objBoardRecipe.Active, PairPlate.Active) = (!isPair, isPair);
        var name = m_compFontText_RecipeName;
        name.SetText(isPair ? $"{RecipeTbl.GetName((int)main)}\n{RecipeTbl.GetName((int)sub)}" : RecipeTbl.GetName((int)main));
        name.SetPosition(isPair ? VEC_POS_RECIPENAME_02 : VEC_POS_RECIPENAME_01);
        if (isPair) name.SetLineSpacing(F_RECIPENAME_LINESPACING);
        name.SetColors(NameColor, NameOutline);
    }

    IEnumerator<Wait> GradeUnlessSkipped()
    {
        if (!m_bSkip_Effect)
        {
            var grading = StartRoutine(Grade());
            yield return Wait.Until(() => grading.IsDone || m_bSkip_Effect);
            grading.Stop();
        }
        if (m_bSkip_Effect) yield return Play(Step.CatchUp, CatchUp());
    }

    IEnumerator<Wait> Grade()
    {
        while (m_iCnt < m_iRecipeMGMax)
        {
            int step = m_iCnt++;
            if (PlaceStepStars(step) is not { } stars) continue;
            ReactTo(keluGameInfo.GET_GAME_SCORE(step));
            m_comp_ModelEffect_In_MGResult = task_ModelEffect_In.Entry(stars);
            yield return Wait.Until(HaveStepStarsPopped);
        }
        yield return FrameCounter.Frames(1.5f * FRAME_TEXT_RESULT_OUT);
        Taste();
        m_compNumberHyouka = task_NumberHyouka.EntryNumerHyouka(PlaceScore());
        m_compNumberHyouka.SetFrameMax(FPS_NUMBER_FRAME);
        m_compNumberHyouka.SetRotMax(F_NUMBER_ROT);
        m_compNumberHyouka.SetSkipSe_End(true);
        yield return Wait.Until(m_compNumberHyouka.IsNumerHyouka_AnimEnd);
        yield return Wait.Until(PlaceRankStars().IsEnd);
        Medal.Award(m_eScore, withFanfare: true);
        yield return FrameCounter.Frames(2 * FRAME_TEXT_RESULT_OUT);
    }

    IEnumerator<Wait> CatchUp()
    {
        yield return Wait.Until(HaveStepStarsPopped);
        while (m_iCnt < m_iRecipeMGMax) PlaceStepStars(m_iCnt++);
        PlaceRankStars().SetSkip_Effect();
        PlaceScore();
        m_compNumberHyouka?.SetSkip_Effect();
        Medal.Award(m_eScore, withFanfare: false);
    }

    bool HaveStepStarsPopped()
    {
        if (m_comp_ModelEffect_In_MGResult?.IsAnimEnd() == false) return false;
        m_comp_ModelEffect_In_MGResult?.Release();
        m_comp_ModelEffect_In_MGResult = null;
        return true;
    }

    /// <summary>Null for a step that was not played.</summary>
    SceneObject? PlaceStepStars(int step)
    {
        bool wasPlayed = !keluGameInfo.CHK_MENU_MODE_FOODON() || keluRecipeTbl.GetRecipeTbl(m_eRecipeNo, step)?.m_cCombiPri == 1;
        if (!wasPlayed || !AreGradesKnown || m_compSelectIcon.GetMGIconObj(step) is not { } icon) return null;
        var holder = icon.AddChild($"MG_{step:000}").Scaled(StepStarsScale, StepStarsScale, 1);
        holder.Rotation = Quaternion.Identity;
        for (int i = 0; i < keluGameInfo.MGRESULT_STAR_MAX; i++)
        {
            var star = m_prefab_Star.Copy(holder).At(VEC_POS_MGRESULT - new Vector3(i * MGRESULT_OFF_X, 0, 0));
            if (i >= keluGameInfo.StarsOfStep(step)) star.GetInTree<SpriteRenderer>()!.Sprite = MissingStar;
        }
        return holder;
    }

    task_Number PlaceScore()
    {
        if (m_compNumber != null) return m_compNumber;
        Medal.Show();
        m_compNumber = task_Number.Entry(m_iScore, m_prefabNumber, ScorePlace, F_NUMBER_WIDTH, VEC_POS_NUMBER,
            eNUMBER_LAYOUT_DEF._CENTER)!;
        m_compNumber.SetScale(VEC_SCA_NUMBER);
        m_compNumber.SetLayer(Layer);
        return m_compNumber;
    }

    task_ResultStar PlaceRankStars() =>
        m_compResultStar ??= task_ResultStar.Entry(m_prefab_ResultStar, RankPlace, VEC_POS_STARBIG_POS, m_eScore, false);
}
