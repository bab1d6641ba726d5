/*
 * Fills the large bowl and lets it react to what is poured in. Build hangs the food and the sauce
 * under one node and keeps both, with the dish, for later. Add then looks up a topping by its
 * number, shakes the food, lays pieces on it and raises the sauce.
 */
namespace Kelu.MiniGames.MG006;

/// <summary>The large bowl's contents, to which each ingredient adds itself.</summary>
sealed class MixingBowl : Component
{
    const float Seconds = 0.45f;

    static readonly Material Glaze = new("Glaze") { Gloss = 0.9f, Blended = true, Color = Color.White.WithAlpha(0.45f) };

    Mixing _dish = null!;
    Liquid _sauce = null!;
    Jelly _food = null!;

    public static MixingBowl Build(SceneObject bowl, Mixing dish)
    {
        var root = bowl.AddChild("Contents");
        var food = root.AddChild("Food", new(0, Tools.Bowl.Hollow!.Floor, 0));
        dish.Food(food);
        return root.Add(new MixingBowl
        {
            _dish = dish,
            _sauce = Liquid.In(root, Tools.Bowl, 0, Mixing.Clear, Mixing.Dark),
            _food = food.Add<Jelly>(),
        });
    }

    /// <summary>What is left of an ingredient that was poured in.</summary>
    public void Add(int number)
    {
        // The number is an index into the dish's toppings, so these must stand in the same order
        // as the ingredients of that dish in MG006_IngredTbl.
        var topping = _dish.Toppings[number];
        _food.Slap(0.25f);
        if (topping.Pieces != null)
        {
            var pieces = _food.Object.Part(
                "Topping", topping.IsGlaze ? Glaze : Materials.Wet, Meshes.Of(topping, it => it.Pieces!())).WithoutShadow();
            Tween.ScaleTo(pieces.Scaled(topping.IsGlaze ? 0.9f : 0.1f), Vector3.One, Seconds, Ease.OutBack);
        }

        // A dark topping without juice would not darken the sauce, as it ends here.
        if (topping.Juice == 0) return;
        if (topping.IsDark) Tween.Value(Object, 0, 1, Seconds, Ease.Linear, share => _sauce.Stage = share);
        Tween.Value(Object, _sauce.Fill, _sauce.Fill + topping.Juice, Seconds, Ease.OutQuad, fill => _sauce.Fill = fill);
        _sauce.Plop(0, 0);
    }
}
