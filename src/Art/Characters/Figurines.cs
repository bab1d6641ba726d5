namespace Kelu.Art;

/// <summary>
/// Kelu and Brom holding a pose, for pictures. They stand on y = 0, look towards +z and are as high as in the game: 104 and 131.
/// </summary>
public static class Figurines
{
    /// <param name="seconds">How far into the act the pose is taken.</param>
    public static SceneObject Kelu(SceneObject parent, Act act, float seconds = 0, EyeLook eyes = EyeLook.Bright,
        MouthLook mouth = MouthLook.Happy)
    {
        var body = Bodies.Kelu(parent, "Kelu", Cut.Apron, "Apron");
        return Pose(body, Heads.Kelu(body.Get<Puppet>()!.Neck, "Head", "Hair", "Hat"), act, seconds, eyes, mouth);
    }

    public static SceneObject Brom(SceneObject parent, Act act, float seconds = 0, EyeLook eyes = EyeLook.Bright,
        MouthLook mouth = MouthLook.Laugh)
    {
        var body = Bodies.Brom(parent, "Brom");
        return Pose(body, Heads.Brom(body.Get<Puppet>()!.Neck, "Head"), act, seconds, eyes, mouth);
    }

    static SceneObject Pose(SceneObject body, FaceSurface face, Act act, float seconds, EyeLook eyes, MouthLook mouth)
    {
        // A loop is there at once, where anything else would first have to get there.
        body.Animate(new Act(act.Seconds, _ => act.PoseAt(seconds)) { Loops = true }.ToClip("Pose"));
        face.RightEye.SharedMaterial.Texture = face.Style.RightEyes[(int)eyes];
        face.LeftEye.SharedMaterial.Texture = face.Style.LeftEyes[(int)eyes];
        face.Mouth.SharedMaterial.Texture = face.Style.Mouths[(int)mouth.Under(eyes)];
        return body;
    }
}
