namespace Kelu.MiniGames.MG304;

/// <summary>Cherries with and without their stones.</summary>
static class FlyingCherries
{
    public const float Size = 1.95f;

    public static SceneObject Cherry()
    {
        var root = new SceneObject("Cherry").AsMover();
        return root.Add(new MG304_CherrySeed_Ingred
        {
            p_IngredModel = root.Part("Whole", Materials.Wet, () => Foods.WholeCherry()).Scaled(Size).NeverShaded(),
            p_IngredAfterModel = root.Part("Stoned", Materials.Wet, () => Foods.StonedCherry()).Scaled(Size).NeverShaded()
                .Hidden(),
        }).Object;
    }

    public static SceneObject Stone()
    {
        var root = new SceneObject("Stone").AsMover();
        root.Part("Stone", Materials.Vegetable, () => Shape.Ball(0.85f, 1, 0.8f).Paint(Palette.Cocoa.Lighter(0.2f)));
        return root;
    }

    /// <summary>Stoned ones, heaped in a bowl.</summary>
    public static IEnumerable<SceneObject> InBowl(SceneObject bowl, float size) =>
        Enumerable.Range(0, MG304_CherrySeed.CHERRY_SEED_TAKE_PLAY_MAX).Select(i => bowl
            .Part("Cherry", Materials.Wet, () => Detail.Coarse(() => Foods.StonedCherry())).At(PlaceOf(i))
            .Turned(70 * Shape.Jitter(i) - 15, 0, 70 * Shape.Jitter(i, 1) - 35).Scaled(size));

    static Vector3 PlaceOf(int i) => i switch
    {
        < 7 => Ring(i / 7f, 4.6f, 4.3f),
        7 => new(0, 5, 0),
        < 16 => Ring((i - 8) / 8f, 5.8f, 7),
        _ => Ring((i - 16) / 4f, 2.6f, 8.8f),
    };

    static Vector3 Ring(float turn, float radius, float height) =>
        new(radius * Maths.Sin(360 * turn), height, radius * Maths.Cos(360 * turn));
}
