/*
 * Turns the living particles into world-space quads without changing them. AddQuads settles one
 * matrix for the whole emitter, AddQuad reads the curves at each particle's share of life, and
 * Sides gives the two half edges that are summed into corners.
 */
namespace Kelu.Engine;

public sealed partial class ParticleEmitter
{
    const float SwayDegreesPerSecond = 200;

    public override void AddQuads(QuadList quads)
    {
        if (_count == 0) return;
        float magnification = Magnification;
        // Of the object's scale only the magnification is used here, since Bear has already
        // stretched the start position by the rest.
        var toWorld = Space == ParticleSpace.World
            ? Matrix4x4.Identity
            : Matrix4x4.CreateScale(magnification) * Matrix4x4.CreateFromQuaternion(Object.Rotation)
                * Matrix4x4.CreateTranslation(Object.Position);
        quads.Transform = Matrix4x4.Identity;
        foreach (ref readonly var particle in Particles) AddQuad(quads, particle, toWorld, magnification);
    }

    void AddQuad(QuadList quads, in Particle particle, in Matrix4x4 toWorld, float magnification)
    {
        float life = Maths.InverseLerp(0, particle.Lifetime, particle.Age);
        var sprite = SpriteAt(FlipsThroughSprites ? life : particle.Whim);
        var color = particle.Color * (ColorOverLife?.At(life) ?? Color.White);
        color.A *= AlphaOverLife?.At(life) ?? 1;

        var center = Vector3.Transform(particle.Position, toWorld);
        if (Sway != 0) center += quads.ViewRight * SwayOf(particle) * magnification;
        float halfWidth = particle.Size * (SizeOverLife?.At(life) ?? 1) * magnification / 2;
        var halfSize = new Vector2(halfWidth, sprite is null ? halfWidth : halfWidth * sprite.Size.Y / sprite.Size.X);
        var (right, up) = Sides(quads, particle.Rotation, Vector3.TransformNormal(particle.Velocity, toWorld), halfSize);
        quads.Add(sprite?.Texture, center - right - up, center + right - up, center + right + up, center - right + up,
            sprite?.Uv ?? QuadList.WholeTexture, color);
    }

    /// <summary>
    /// A share of 1 would fall past the end: with 4 sprites, 0.5 gives index 2, and 1 gives 4, held
    /// to 3.
    /// </summary>
    Sprite? SpriteAt(float share) =>
        Sprites.Length == 0 ? null : Sprites[Math.Min((int)(share * Sprites.Length), Sprites.Length - 1)];

    /// <summary>
    /// Swells over the first half second, so a newborn is drawn where it was born.
    /// </summary>
    float SwayOf(in Particle particle) =>
        Sway * Math.Min(particle.Age * 2, 1) * Maths.Sin(particle.Age * SwayDegreesPerSecond + particle.Whim * 3600);

    (Vector3 Right, Vector3 Up) Sides(QuadList quads, float rotation, Vector3 velocity, Vector2 halfSize)
    {
        var (right, up) = Facing == ParticleFacing.Level ? (Vector3.UnitX, Vector3.UnitZ) : (quads.ViewRight, quads.ViewUp);
        if (Facing == ParticleFacing.Flight)
        {
            // X comes first in Atan2, so flying up gives 0 and flying right 90, clockwise. A speed
            // of 10 across the view with a Streak of 0.1 adds 1 to the whole length.
            var seen = new Vector2(Vector3.Dot(velocity, right), Vector3.Dot(velocity, up));
            rotation = Maths.Atan2(seen.X, seen.Y);
            halfSize.Y += seen.Length() * Streak / 2;
        }
        var (sin, cos) = MathF.SinCos(rotation * Maths.DegreesToRadians);
        return ((right * cos - up * sin) * halfSize.X, (up * cos + right * sin) * halfSize.Y);
    }
}
