namespace Kelu.Art;

/// <summary>
/// A face. Its looks are the four textures of its skin's material: the main one is the complexion, and the three named here are
/// shown on patches that lie just above the skin.
/// </summary>
public sealed class FaceSurface : Component
{
    public const string RightEyeName = "_DecalTex";
    public const string MouthName = "_DecalTex2";
    public const string LeftEyeName = "_DecalTex3";

    const float PalingPerSecond = 2;

    public FaceStyle Style = null!;
    public MeshRenderer Skin = null!;

    /// <summary>How far fright drives the colour from the face, from 0 to 1.</summary>
    public float Pallor;

    internal MeshRenderer Ears = null!;
    internal MeshRenderer RightEye = null!;
    internal MeshRenderer LeftEye = null!;
    internal MeshRenderer Mouth = null!;

    float _shownPallor;

    protected override void OnLateUpdate()
    {
        Show(RightEye, RightEyeName);
        Show(LeftEye, LeftEyeName);
        Show(Mouth, MouthName);
        if (_shownPallor == Pallor) return;
        _shownPallor = Maths.MoveTowards(_shownPallor, Pallor, PalingPerSecond * Time.Delta);
        Skin.Material.Color = Ears.Material.Color = Color.Lerp(Style.Skin, Palette.Fright, _shownPallor);
    }

    void Show(MeshRenderer patch, string property)
    {
        if (Skin.SharedMaterial.GetTexture(property) is { } picture && picture != patch.SharedMaterial.Texture)
            patch.Material.Texture = picture;
    }
}
