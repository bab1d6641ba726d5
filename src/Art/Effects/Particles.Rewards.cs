namespace Kelu.Art;

// These are for the flat layers and measured in design units. They play once.
public static partial class Particles
{
    public static SlabColors[] Rainbow => [Slabs.Gold, Slabs.Pink, Slabs.Low, Slabs.Good, Slabs.Violet];

    /// <summary>One sprite that pops up on the spot and shrinks away.</summary>
    public static ParticleEmitter Pop(Sprite sprite, float size, float seconds, float spin = 0) => new ParticleEmitter
    {
        Sprites = [sprite], Size = size, Lifetime = seconds, Speed = 0, Spin = (-spin, spin), SizeOverLife =
            Popping, SortingOrder = 1,
    }.Once(1);

    /// <summary>Sprites that fly about <paramref name="reach"/> units in all directions.</summary>
    public static ParticleEmitter Scatter(Sprite[] sprites, int count, float size, float reach, float seconds = 0.7f) =>
        new ParticleEmitter
        {
            Sprites = sprites, Shape = EmitterShape.Circle() with { Hollow = true }, Direction = Vector3.UnitZ, Drag = 5,
            Lifetime = (0.75f * seconds, seconds), Speed = (3.2f * reach, 5.4f * reach), Size = (0.55f * size, size),
            Gravity = reach / 12, Rotation = (-25, 25), Spin = (-70, 70), SizeOverLife = Popping,
        }.Once(count);

    /// <summary>A ring or rays that spread and fade.</summary>
    public static ParticleEmitter Wave(Sprite sprite, float size, float seconds = 0.4f) => new ParticleEmitter
    {
        Sprites = [sprite], Size = size, Lifetime = seconds, Speed = 0,
        SizeOverLife = [0.25f, (1, 1, Ease.OutCubic)], AlphaOverLife = [1, (0.5f, 1), 0],
    }.Once(1);

    /// <summary>Sprites that shoot up about <paramref name="height"/> units and hang there.</summary>
    public static ParticleEmitter Fountain(Sprite[] sprites, int count, float size, float height) => new ParticleEmitter
    {
        Sprites = sprites, Shape = EmitterShape.Cone(32), Drag = 4, Lifetime = (0.75f, 1), Speed = (2.8f * height, 4.6f * height),
        Size = (0.55f * size, size), Rotation = (-20, 20), Sway = size / 8, SizeOverLife = Popping,
    }.Once(count);

    public static ParticleEmitter Confetti(int count = 24, float height = 180) => new ParticleEmitter
    {
        Sprites = [ParticleSprites.Confetto], Colors = [Palette.Sunshine, Palette.Rose, Palette.Sky, Palette.Mint, Palette.Coral],
        Shape = EmitterShape.Cone(55), Drag = 3.5f, Lifetime = (1, 1.5f), Speed = (2.5f * height, 5 * height), Size = (14, 22),
        Gravity = height / 4, Rotation = (-180, 180), Spin = (-420, 420), Sway = 8, SizeOverLife = Lasting,
    }.Once(count);
}
