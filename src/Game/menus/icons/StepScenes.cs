using static Kelu.Art.Garnish;

namespace Kelu.Game;

/// <summary>Builds a model of a food below the object that it is given, in any size.</summary>
delegate void StepFood(SceneObject place);

/// <summary>Shows a tool at work on a food.</summary>
delegate void StepScene(SceneObject place, StepFood food);

/// <summary>The little scenes on the icons of cooking steps. The player sees +x on the left and +z in front.</summary>
static class StepScenes
{
    const float FoodWidth = 15;

    /// <summary>Handles point at the player and a little to the right, where they take least room.</summary>
    const float HandleTurn = -20;

    public static void Alone(SceneObject place, StepFood food) => Lay(place, food, FoodWidth);

    /// <summary>A utensil that lies across the food, its handle at the lower right.</summary>
    public static StepScene With(Tool utensil) => (place, food) =>
    {
        float height = Lay(place, food, FoodWidth);
        utensil.Build(place).Scaled(0.85f).At(-2.5f, height + 0.8f, -0.5f).Turned(0, -32, 0);
    };

    /// <summary>The food in a pan or on a tray, at the bottom.</summary>
    public static StepScene In(Tool vessel) => (place, food) =>
    {
        vessel.Build(place).Turned(0, HandleTurn, 0);
        var hollow = vessel.Hollow!;
        Lay(place, food, 1.7f * hollow.RadiusAt(hollow.IsRounded ? 0.45f : 0), hollow.HeightAt(hollow.IsRounded ? 0.25f : 0));
    };

    /// <summary>The food in a bowl on the scales.</summary>
    public static void Weighed(SceneObject place, StepFood food)
    {
        Tools.Scales.Build(place).Turned(0, HandleTurn, 0);
        In(Tools.Bowl)(place.AddChild("Plate").At(0, 18, 0), food);
    }

    /// <summary>The food in the liquid of a pot.</summary>
    public static StepScene In(Tool vessel, Color liquid, Tool? utensil = null) => (place, food) =>
    {
        const float fill = 0.75f;
        vessel.Build(place).Turned(0, HandleTurn, 0);
        var (height, radius) = (vessel.Hollow!.HeightAt(fill), vessel.Hollow.RadiusAt(fill));
        place.Part("Liquid", Materials.Wet, Shape.Cylinder(radius, 0.3f).Paint(liquid).ToMesh()).At(0, height - 0.3f, 0);
        Lay(place, food, 1.5f * radius, height - 0.4f);
        utensil?.Build(place).At(-2, height + 1.5f, -1).Turned(30, HandleTurn, 0);
    };

    /// <summary>The food before a machine.</summary>
    public static StepScene Before(Tool machine) => (place, food) =>
    {
        Fit(place, behind => machine.Build(behind), width: 15, mostHeight: 16).At(1.5f, 0, -3);
        Lay(place.AddChild("Front").At(-1.5f, 0, 6.5f), food, 11.5f);
    };

    /// <summary>The food before a machine that only its game knows.</summary>
    public static StepScene Before(eRES_TOOL_COMMON machine) => (place, food) =>
    {
        Fit(place, behind => Tool_Common.Load(machine)!.Copy(behind).Turned(0, -24, 0), width: 22, mostHeight: 19).At(0, 0, -1);
        Lay(place.AddChild("Front").At(-1, 0, 6.5f), food, 11);
    };

    /// <summary>The food in an open plastic bag.</summary>
    public static void Bagged(SceneObject place, StepFood food)
    {
        Lay(place, food, width: 10, floor: 1.2f);
        Fit(place, around => Tool_Common.Load(eRES_TOOL_COMMON.tool_hukuro_00_00)!.Copy(around), width: 14);
    }

    /// <summary>The food on a grater.</summary>
    public static void Grated(SceneObject place, StepFood food)
    {
        Fit(place, below => Tools.Grater.Build(below).Turned(0, 30, 0), FoodWidth);
        Lay(place, food, 0.75f * FoodWidth, floor: 1);
    }

    /// <summary>The food on its way out of a piping bag.</summary>
    public static void Piped(SceneObject place, StepFood food)
    {
        float height = Lay(place, food, FoodWidth);
        Tools.PipingBag.Build(place).At(-2, height + 0.5f, 0).Turned(0, 0, 24);
    }

    /// <summary>A blender full of something; the food gives its colour away and lies before it.</summary>
    public static StepScene Blended(Color content) => (place, food) =>
    {
        place.Part("Blender", Materials.Enamel, Shape.Lathe((0, 0), (4.4f, 0, 0.8f), (3.6f, 4, 0.8f), (0, 4)).Paint(Palette.Coral)
            .Add(Shape.Lathe((3, 4, 0, content), (4.2f, 11, 0, content), (4.2f, 11, 0, Palette.Glass), (4.6f, 13.5f, 0.3f),
                (0, 13.5f)))
            .Add(Disc(Palette.Coral, 4.7f, 1.2f).Move(0, 13.4f, 0)).Add(Disc(Palette.Enamel, 1.4f, 1.2f).Move(0, 14.4f, 0))
            .Add(Shape.Sweep([new(-4, 11.5f, 0), new(-7, 11, 0), new(-6.6f, 7, 0), new(-3.4f, 6, 0)], 0.6f).Paint(Palette.Coral))
            .ToMesh()).At(2, 0, -4);
        Lay(place.AddChild("Front").At(-3.4f, 0, 4.4f), food, 9.5f);
    };

    /// <summary>The food before the mixer that stands over a bowl.</summary>
    public static void BelowWhisk(SceneObject place, StepFood food)
    {
        Fit(place, behind =>
        {
            var mixer = Tools.StandMixer.Build(behind).Turned(0, -30, 0);
            Tools.Bowl.Build(mixer, Palette.Mint);
            var head = Tools.MixerHead.Build(mixer).At(Tools.MixerHinge).Turned(0, 180, 0);
            head.Part("Whisk", Materials.Steel, Tools.MixerWhisk).At(Tools.MixerBeater);
        }, width: 18).At(1.5f, 0, -3);
        Lay(place.AddChild("Front").At(-3.4f, 0, 6), food, 10);
    }

    /// <summary>Puts the food down in the given width and answers how high it reaches.</summary>
    static float Lay(SceneObject place, StepFood food, float width, float floor = 0)
    {
        var model = Fit(place, food, width);
        model.LocalPosition += new Vector3(0, floor, 0);
        return floor + BoundsOf(model).Size.Y;
    }

    static SceneObject Fit(SceneObject place, StepFood build, float width, float mostHeight = float.MaxValue)
    {
        var model = place.AddChild("Fitted");
        var inner = model.AddChild("Model");
        build(inner);
        // Measured where the place is, which is neither turned nor scaled.
        var bounds = BoundsOf(model);
        float scale = MathF.Min(width / MathF.Max(bounds.Size.X, bounds.Size.Z), mostHeight / bounds.Size.Y);
        inner.Scaled(scale).At(-scale * (bounds.Center - place.Position) with { Y = bounds.Min.Y - place.Position.Y });
        return model;
    }

    static Bounds BoundsOf(SceneObject model) =>
        model.GetAllInTree<MeshRenderer>().Select(renderer => renderer.Bounds).Aggregate((a, b) => a.Union(b));
}
