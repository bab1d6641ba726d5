namespace Kelu.Game;

/// <summary>On a model's root: swings its spring bones in every frame, after the animators have posed it.</summary>
public sealed class qzModelAnim_SpringManager : Component
{
    /// <summary>From the animated pose alone (0) to the full swing (1).</summary>
    public float dynamicRatio = 1;

    /// <summary>Parents before their children.</summary>
    public qzModelAnim_SpringBone[] springBones = [];

    protected override void OnLateUpdate()
    {
        if (dynamicRatio == 0) return;
        foreach (var bone in springBones)
            if (bone.threshold < dynamicRatio && bone.Object.ActiveInTree) bone.UpdateSpring();
    }
}
