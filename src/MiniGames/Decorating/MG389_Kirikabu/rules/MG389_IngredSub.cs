namespace Kelu.MiniGames.MG389;

/// <summary>The branch that drops onto the log.</summary>
sealed class MG389_IngredSub : Component
{
    const float c_fFrm_Fall = 30, LandingWobble = 0.3f;
    const SE c_seFall = SE.SE_KYOTSU_OTOSU_HANNYOU, c_seArrive = SE.SE_WD1_MG052_KUTTSUKERU;

    public bool IsEnd { get; private set; }

    public static MG389_IngredSub Entry(SceneObject template, SceneObject parent, Vector3 position) =>
        template.Copy(parent).At(position).Get<MG389_IngredSub>()!;

    public void SetProcFalling(Vector3 position) => StartRoutine(Fall(position));

    IEnumerator<Wait> Fall(Vector3 position)
    {
        SoundManager.playSEone(c_seFall);
        yield return Wait.Until(task_ModelCircleJump.Entry(Object, position, 0, c_fFrm_Fall).Finish);
        SoundManager.playSEone(c_seArrive);
        Object.GetInTree<Jelly>()!.Slap(LandingWobble);
        IsEnd = true;
    }
}
