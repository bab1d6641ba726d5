using System.Diagnostics.CodeAnalysis;

namespace Kelu.Game;

/// <summary>The pair of colours that makes a neutral particle look like a food.</summary>
public sealed record ParticleColors(Color32 m_StartColor, Color32 m_TintColor) : IShared
{
    public static Color32 White => new(255, 255, 255);

    public static Color32 Black => new(0, 0, 0);

    public static ParticleColors Plain { get; } = new(White, White);

    public void ApplyTo(SceneObject? particles)
    {
        qzParticle.ChangeColor(particles, m_StartColor);
        qzParticle.ChangeTintColor(particles, m_TintColor);
    }
}

/// <summary>What the families of bubbles, fire, food, powder, ripples, splashes, smoke and liquid have in common.</summary>
static class ParticleFamily
{
    public const string TextureFolder = _Morvane_Folder.MG_PT + "_Particle/Textures/";

    public static SceneObject? Load(string name) => EffectSpawn.Load(_Morvane_Folder.COM_RES_PT + name);

    public static Texture? LoadTexture(string name) => qzFileIO.LoadObjectOne<Texture>(new QZ_FILE_PARA(TextureFolder + name));

    [return: NotNullIfNotNull(nameof(template))]
    public static SceneObject? Spawn(SceneObject? template, SceneObject? parent, Vector3 position, bool removesItself) =>
        EffectSpawn.Place(qzParticle.Entry(template, position, removesItself), parent, position);

    /// <param name="pair">A template and, perhaps, the texture for its particles.</param>
    public static SceneObject? Textured(SceneObject? copy, object?[] pair)
    {
        if (copy != null && pair[1] is Texture texture) qzParticle.SetTexture(copy, texture);
        return copy;
    }

    public static void Spread(SceneObject copy, float size, float speed)
    {
        qzParticle.SetEmitterScale(copy, size);
        qzParticle.SetEmitterSpeedDirect(copy, speed);
    }
}
