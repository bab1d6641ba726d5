/*
 * Plays the closing scene after the twelfth stroke, with no input from the player. Strokes starts
 * Finish once the tool has left, and waits for it to end. Finish goes strictly in sequence: a
 * branch falls, the strainer flies in, Sift shakes it while the sugar fades in, the strainer
 * leaves and the sparkle plays. Both flights go through Fly, which the strokes use as well.
 */
namespace Kelu.MiniGames.MG389;

// What happens by itself once the bark is done: a branch, and sugar like snow.
sealed partial class MG389_Main
{
    const float c_fFrm_ChakoshiArrive = 12, c_fFrm_ChakoshiMove = 180, c_fFrm_ChakoshiSePlay = 12;
    /// <summary>
    /// Over a share of 0 to 1 these degrees make two full swings sideways and twelve in depth. Both
    /// are whole turns, so the shaking ends about where the strainer arrived.
    /// </summary>
    const float c_fLenX_ChakoshiMove = 8.5f, c_fLenZ_ChakoshiMove = 4, c_fRot_ChakoshiMoveX = 720, c_fRot_ChakoshiMoveZ = 4320;
    const float IngredNameY = -255;
    const SE c_seKona = SE.SE_KONAFURUI;

    static readonly Vector3 c_vec3Pos_IngredSubInit = new(0, 20, 0), c_vec3Pos_IngredSubMove = default;
    static readonly Vector3 c_vec3Pos_ChakoshiInit = new(0, 30, 2), c_vec3Pos_ChakoshiArrive = new(0, 17.5f, 2);

    /// <summary>Leaves room for the strainer.</summary>
    static readonly MOVE_CAMERA_PARA WideView = new(104, new(0, 8.6f, 0), new(335, Aside, 0));

    static readonly Vector3 c_vec3Pos_IngredEx = new(-0.37f, 0.1f, 0);

    IEnumerator<Wait> Finish()
    {
        qzMoveCamera.Entry_Kill(SceneCameras.Main, WideView, c_fFrm_ToolKnifeIn);
        var branch = MG389_IngredSub.Entry(m_resIngredSub, m_cmpIngred.m_objLinkedTop, c_vec3Pos_IngredSubInit);
        branch.SetProcFalling(c_vec3Pos_IngredSubMove);
        yield return Wait.Until(() => branch.IsEnd);

        var strainer = m_resTool_Chakoshi.Copy(m_objMainParent).At(c_vec3Pos_ChakoshiInit);
        m_resIngredPowder.Copy(strainer);
        var sugar = m_resIngredEx.Copy(m_cmpIngred.Object).At(c_vec3Pos_IngredEx);
        // Sift raises this to 1; without it the sugar would lie there before any powder has
        // fallen.
        qzModel_Material.SetAlpha_AllRenders(sugar, 0);
        var powder = effPT_Powder_EX.Entry(m_resPowder, strainer, eEFF_POWDER_TYPE._01_00, eEFF_POWDER_COLOR.DEF,
            eEFF_POWDER_MOVE_PAT.DEF, Vector3.Zero, in_AutReleaseFlag: false);
        effPT_BaseFunc.Stop(powder);
        effPT_BaseFunc.SetLoop(powder, true);
        // In world space, powder that is already falling keeps its own path and doesn't swing
        // along with the strainer.
        effPT_BaseFunc.SetSimulationSpace(powder, _ePT_SIMULATE_SPACE._WORLD);
        effPT_BaseFunc.SetSortingLayer(powder);
        yield return Fly(strainer, c_vec3Pos_ChakoshiArrive, height: 0, c_fFrm_ChakoshiArrive);

        effPT_BaseFunc.Play(powder);
        MG_IngredName.SetIngredName_RecpeTbl(y: IngredNameY);
        yield return Wait.For(StartRoutine(Sift(strainer, sugar)));
        effPT_BaseFunc.Stop(powder);
        yield return Fly(strainer, c_vec3Pos_ChakoshiInit, height: 0, c_fFrm_ChakoshiArrive);
        strainer.Active = false;
        qzMoveCamera.Entry_Kill(SceneCameras.Main, View, c_fFrm_ToolKnifeIn);

        m_cmpLinkedAreaKira.SetExecute();
        yield return FrameCounter.Frames(eff_PT_AreaKira.c_fDefaultAppCountMax);
    }

    IEnumerator<Wait> Sift(SceneObject strainer, SceneObject sugar)
    {
        float frames = 0;
        // Counts elapsed frames, not passes. At one frame a pass the sound comes at 0, 12, 24 and
        // so on to 168, which makes 15 times.
        for (int sounds = 0; frames < c_fFrm_ChakoshiMove; frames += qzSysDef.qzCOUNT_UP())
        {
            if (frames >= c_fFrm_ChakoshiSePlay * sounds)
            {
                SoundManager.playSE(c_seKona);
                sounds++;
            }

            float share = frames / c_fFrm_ChakoshiMove;
            strainer.LocalPosition = c_vec3Pos_ChakoshiArrive + new Vector3(
                c_fLenX_ChakoshiMove * Maths.Sin(share * c_fRot_ChakoshiMoveX), 0,
                c_fLenZ_ChakoshiMove * Maths.Sin(share * c_fRot_ChakoshiMoveZ));
            qzModel_Material.SetAlpha_AllRenders(sugar, share);
            yield return Wait.Frame;
        }

        // The loop ends before it has set a share of 1, so full opacity is set here.
        qzModel_Material.SetAlpha_AllRenders(sugar, 1);
    }
}
