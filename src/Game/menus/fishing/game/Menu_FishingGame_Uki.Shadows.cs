using static Kelu.Game.eCELLFADE_MODE;

namespace Kelu.Game;

// The shadows of fish: of the one that comes to the float, and of those that the chum attracts.
public sealed partial class Menu_FishingGame_Uki
{
    const float ShadowSize = 0.75f, ChumDepth = 600;

    /// <summary>Where a shadow appears, waits and goes, seen from the float.</summary>
    static readonly Vector3 FISH_DEF_POS = new(250, -40, 0), FISH_STP_POS = new(200, -40, 0), FISH_END_POS = new(0, -200, 0);

    static readonly float FISH_FADE_FRM = qzSysDef.qzCHG_FPS60(30), FISH_MOVE_FRM = qzSysDef.qzCHG_FPS60(30);

    /// <summary>The shadow reaches the float so long before the bite.</summary>
    static readonly float FISH_AFTER_FRM = qzSysDef.qzCHG_FPS60(10);

    /// <summary>Lets a shadow come to the float, unless the bite comes too soon for that.</summary>
    public void SetAnim_FishShadow(SceneObject prefFish, float waitFrm)
    {
        float spare = waitFrm - (FISH_FADE_FRM + FISH_MOVE_FRM + FISH_AFTER_FRM);
        if (spare >= 0) StartRoutine(Approach(Entry_FishShadow(prefFish, m_objUki.Object, FISH_DEF_POS, ShadowSize), waitFrm,
            spare));
    }

    /// <summary>One of the small shadows around the chum.</summary>
    public static void SetAnim_MakieFishShadow(SceneObject prefFish, SceneObject oya)
    {
        var place = new Vector3(qzRand.qzGetRandF(0, 50), qzRand.qzGetRandF(-50, 50), ChumDepth);
        var fish = Entry_FishShadow(prefFish, oya, place, qzRand.qzGetRandF(0.1f, 0.2f));
        fish.StartRoutine(PassBy(fish));
    }

    /// <summary>A hidden shadow on either side, with its nose towards the middle.</summary>
    static FishIcon Entry_FishShadow(SceneObject prefFish, SceneObject oya, Vector3 pos, float scl)
    {
        float side = qzRand.qzGetRand(2) == 0 ? 1 : -1;
        var holder = Ui.Group(oya, "Fish", pos.X * side, pos.Y, pos.Z).Scaled(side, 1, 1);
        var icon = prefFish.Copy(holder).Scaled(scl, scl, 1).Get<FishIcon>()!.AsShadow();
        icon.Object.SetLayerOfTree(oya.Layer);
        icon.Body.Enabled = icon.Tail.Enabled = false;
        return icon;
    }

    static void Glide(FishIcon fish, Vector3 target, float frames, eCELLFADE_MODE mode)
    {
        fish.Body.Enabled = fish.Tail.Enabled = true;
        var holder = fish.Object.Parent!;
        task_ModelCircleJump.Entry(holder, target, 0, frames, eCIRCLE_JUMP_DIR.eCIRCLE_JUMP_DIR_D_Y, in_bAutoRelease: true);
        task_CellFade.EntryTask_Kill(fish.Object, eCELLFADE_TYPE.ALPHA, mode, frames, useBase: true);
    }

    static IEnumerator<Wait> PassBy(FishIcon fish)
    {
        var holder = fish.Object.Parent!;
        yield return FrameCounter.Frames(qzRand.qzGetRandF(0, 60));
        float frames = qzRand.qzGetRandF(30, 60);
        Glide(fish, holder.LocalPosition - new Vector3(holder.LocalScale.X * qzRand.qzGetRandF(10, 50), 0, 0), frames, IN);
        yield return FrameCounter.Frames(frames + 1);
        frames = qzRand.qzGetRandF(20, 60);
        Glide(fish, holder.LocalPosition - new Vector3(holder.LocalScale.X * qzRand.qzGetRandF(10, 50), 0, 0), frames, OUT);
        yield return FrameCounter.Frames(frames + 1);
        holder.Destroy();
    }

    IEnumerator<Wait> Approach(FishIcon fish, float waitFrames, float spare)
    {
        var holder = fish.Object.Parent!;
        float side = holder.LocalScale.X, before = qzRand.qzGetRandF(0, spare);
        yield return FrameCounter.Frames(before);
        Glide(fish, FISH_STP_POS with { X = FISH_STP_POS.X * side }, FISH_FADE_FRM, IN);
        yield return FrameCounter.Frames(waitFrames - FISH_MOVE_FRM - FISH_AFTER_FRM - before);
        Tween.Stop(holder);
        Glide(fish, FISH_END_POS, FISH_MOVE_FRM, OUT);
        Tween.TurnToLocal(holder, new(0, 0, 45 * side), FISH_MOVE_FRM / qzSysDef._FPS_UPDATE);
        yield return FrameCounter.Frames(FISH_MOVE_FRM + 1);
        holder.Destroy();
    }
}
