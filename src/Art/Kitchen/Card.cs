namespace Kelu.Art;

/// <summary>
/// A picture of the picture set that stands in a 3D scene, for whole things that nobody cuts, cooks or turns.
/// It leans back as the camera rises and throws a soft shadow.
/// </summary>
public sealed class Card : Component
{
    const float LeanShare = 0.55f;
    const float FullLeanPitch = 45;

    // The pictures have an empty margin, which would leave them hovering.
    const float MarginShare = 0.04f;

    SceneObject _picture = null!;

    /// <summary>A card whose foot is at <paramref name="place"/>; 4 to 6 units is a good height.</summary>
    public static Card Build(SceneObject? parent, string picture, Vector3 place, float height)
    {
        var card = new SceneObject(picture, parent).At(place).Scaled(height);
        var sheet = card.Part("Picture", Material.Flat.Pictured(Pictures.Texture(picture)), () =>
            Shape.Sheet(1, 1).Move(0, 0.5f - MarginShare, 0));
        card.Part("Shadow", Materials.Clay, () => Shape.Ball(0.33f, 0.3f, 0.16f, segments: 10).Move(0, 0.3f, -0.12f))
            .Get<MeshRenderer>()!.ShadowOnly = true;
        return card.Add(new Card { _picture = sheet });
    }

    protected override void OnLateUpdate()
    {
        if (Camera.Showing(Object.Layer) is not { } camera)
        {
            return;
        }

        var pitch = Maths.DeltaAngle(0, camera.Object.Angles.X);
        var share = Maths.Lerp(LeanShare, 1, Maths.SmoothStep(FullLeanPitch - 8, FullLeanPitch, pitch));
        var lean = Rotations.Euler(-pitch * share, 0, 0);
        if (_picture.LocalRotation != lean)
        {
            _picture.LocalRotation = lean;
        }
    }
}
