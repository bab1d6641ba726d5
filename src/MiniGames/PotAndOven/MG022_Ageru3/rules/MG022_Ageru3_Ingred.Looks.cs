namespace Kelu.MiniGames.MG022;

// What the player sees and hears of its state.
sealed partial class MG022_Ageru3_Ingred
{
    const float AlmostDone = 0.85f, Dark = 1.3f, DarkensFrom = 0.5f;

    /// <summary>How flat boiled food gets before it falls apart.</summary>
    const float Slump = 0.3f;

    public SceneObject Splashes = null!, Ripples = null!, Bubbles = null!;

    SceneObject? s_BubbleObj;

    void Show(SceneObject model)
    {
        (p_BaseIngredObj.Active, p_OKIngredObj.Active, p_NGIngredObj.Active) =
            (model == p_BaseIngredObj, model == p_OKIngredObj, model == p_NGIngredObj);
    }

    void Wobble(float depth) => Object.GetInTree<Jelly>()?.Slap(depth);

    void Brown(float share)
    {
        if (p_BaseIngredObj.GetInTree<Cooking>() is { } cooking)
            cooking.Doneness = MathF.Max(cooking.Doneness, AlmostDone * share);
    }

    /// <summary>A last warning before it is lost.</summary>
    void Darken(float share)
    {
        float late = Maths.SmoothStep(DarkensFrom, 1, share);
        if (p_OKIngredObj.GetInTree<Cooking>() is { } cooking) cooking.Doneness = Maths.Lerp(Cooking.Done, Dark, late);
        else p_OKIngredObj.LocalScale = new(1 + 0.5f * Slump * late, 1 - Slump * late, 1 + 0.5f * Slump * late);
    }

    void Splash()
    {
        var place = Object.LocalPosition.WithY(_data.p_WaterY);
        effPT_Sibuki_EX.Entry(Splashes, Object.Parent, eEFF_SIBUKI_TYPE._02_00, _data.p_SibukiColor,
            eEFF_SIBUKI_MOVE_PAT.DEF, place, in_AutReleaseFlag: true);
        var ripple = effPT_Ripple_EX.Entry(Ripples, Object.Parent, eEFF_RIPPLE_TYPE._00_00, place);
        qzParticle.SetEmitterScale(ripple, p_RippleScale);
        Liquid.Plop(place.X, place.Z);
    }

    /// <summary>While it can be taken it bubbles.</summary>
    void FollowWithBubbles()
    {
        bool isReady = CheckGoodTiming();
        if (isReady == (s_BubbleObj != null)) return;

        if (!isReady)
        {
            StopBubbles();
            return;
        }

        s_BubbleObj = effPT_Bubble_EX.Entry(Bubbles, Object.Parent, eEFF_BUBBLE_TYPE._06_00, eEFF_BUBBLE_COLOR.DEF,
            eEFF_BUBBLE_MOVE_PAT.DEF, Object.LocalPosition.WithY(_data.p_WaterY), false);
        s_BubbleObj.LocalScale = new(_data.p_BubbleSize);
    }

    void StopBubbles()
    {
        if (s_BubbleObj == null) return;
        effPT_Bubble_EX.Release(s_BubbleObj);
        s_BubbleObj = null;
    }
}
