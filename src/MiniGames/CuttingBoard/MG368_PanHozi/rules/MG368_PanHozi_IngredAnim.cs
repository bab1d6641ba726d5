namespace Kelu.MiniGames.MG368;

/// <summary>What one scoop throws out. Its pieces ride on places that fly apart, and fade away.</summary>
sealed class MG368_PanHozi_IngredAnim : Component
{
    const float FADE_START_CNT = 10, FADE_CNT = 20;

    /// <summary>The pieces, of which there are no more than places.</summary>
    public SceneObject[] p_IngredPieceData = [];
    public SceneObject[] p_LocatorObj = [];

    public static void SetInit(SceneObject template, SceneObject parent, Vector3 position) =>
        template.Copy(parent).At(position).Turned(0, Chance.Range(0f, 360), 0);

    protected override void OnStarted()
    {
        var free = p_LocatorObj.ToList();
        foreach (var template in p_IngredPieceData)
        {
            int place = Chance.Range(0, free.Count);
            template.Copy(free[place]).At(0, 0, 0);
            free.RemoveAt(place);
        }

        StartRoutine(FadeAway());
    }

    IEnumerator<Wait> FadeAway()
    {
        yield return FrameCounter.Frames(FADE_START_CNT);
        foreach (var place in p_LocatorObj) Tween.FadeTo(place, 0, FADE_CNT / qzSysDef._FPS_UPDATE);
        yield return Wait.Until(() => qzModelAnim_Mecanim.IsEnd(Object.Get<Animator>(), 0));
        Object.Destroy();
    }
}
