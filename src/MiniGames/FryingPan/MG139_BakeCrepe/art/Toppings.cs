namespace Kelu.MiniGames.MG139;

/// <summary>Egg, ham and tomato, which drop onto the galette one after another. The egg white sets in its heat.</summary>
static class Toppings
{
    const float Ground = -1.2f, AbovePicture = 43, DropSeconds = 1.6f, BakeSeconds = 0.7f;

    public static SceneObject Build()
    {
        var root = new SceneObject("Topping").AsMover();
        var all = root.AddChild("All", new(0, Ground, 0)).Scaled(1.3f);
        Eggs.Raw(all.AddChild("Egg")).Object.Scaled(1.05f);
        all.Part("Fried egg", Materials.Wet, () => Foods.FriedEgg().Scale(1, 0.9f, 1)).Hidden();
        all.Part("Ham", Materials.Wet, Ham);
        all.Part("Tomato", Foods.Tomato.Material, Tomatoes);
        var animator = all.Animate(new AnimationController(
                Drop("Egg", 0, Clip.Once("fall", DropSeconds)).Show("Fried egg", false),
                Clip.Once("fry", BakeSeconds).Show("Egg", true, (0.3f, false)).Show("Fried egg", false, (0.3f, true))
                    .Scale("Fried egg", 0.9f, (0.3f, 0.9f), (0.5f, 1.06f), 1),
                Clip.Once(MG139_IngredEx.c_sName_AnimStateEnd).Show("Egg", false).Show("Fried egg", true))
            .When(MG139_IngredEx.c_sName_AnimPara, true, "fry", from: "fall").Then("fry", MG139_IngredEx.c_sName_AnimStateEnd));
        return root.Add(new MG139_IngredEx { m_cmpLinkedAnimator = animator }).Object;
    }

    /// <summary>The three follow each other by half a second.</summary>
    static Clip Drop(string first, float start, Clip clip)
    {
        foreach (string name in (string[])[first, "Ham", "Tomato"])
        {
            clip = clip.MoveY(name, AbovePicture, (start + 0.001f, AbovePicture), (start + 0.34f, 0, Ease.InQuad), 0)
                .Squash(name, 1, (start + 0.34f, 1), (start + 0.42f, 0.6f), (start + 0.56f, 1.12f), 1)
                .Show(name, false, (start, true));
            start += 0.5f;
        }

        return clip;
    }

    /// <summary>With a rim of fat, and streaks of it.</summary>
    static Shape Ham() => Shape.Cylinder(2.1f, 0.3f, 0.1f, 36).Paint(Palette.Fat)
        .Add(Shape.Cylinder(1.8f, 0.2f, 0.08f, 36).Paint(Palette.RawHam.Lighter(0.1f)).Move(0, 0.16f, 0))
        .Add(Shape.Many(3, static i => Shape.Capsule(new(-0.7f, 0, 0), new(0.7f, 0, 0.25f), 0.09f).Paint(Palette.Fat)
            .Turn(0, 25, 0).Move(0.5f * i - 0.5f, 0.36f, 0.75f * i - 0.75f)))
        .Scale(1.15f, 1, 0.92f).Move(0, 0.4f, 5).Around(4).Turn(0, 45, 0);

    static Shape Tomatoes() => Foods.Tomato.Slice().Scale(0.42f).Move(0, 0.5f, 5.2f).Around(4);
}
