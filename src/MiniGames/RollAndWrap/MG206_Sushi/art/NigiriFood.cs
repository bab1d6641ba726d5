using static Kelu.Art.Garnish;

namespace Kelu.MiniGames.MG206;

/// <summary>Rice and toppings, larger than in the dish.</summary>
static class NigiriFood
{
    public const int Toppings = 3;

    const float Size = 1.3f, Turn = -24;

    /// <summary>They need only half of it, on the side of the hands.</summary>
    public const float TrayMiddle = 3.2f;

    /// <summary>From the place that follows the palm to the palm's middle.</summary>
    static readonly Vector3 InPalm = new(-1, -0.3f, -1.8f);

    static readonly Vector3 LooseRadii = new(2.1f, 1.25f, 2.7f);

    public static SceneObject Rice() => Build("Rice", 0, Meshes.Of(LooseRice), Meshes.Of(Preparations.NigiriRice));

    public static SceneObject Topping(int kind)
    {
        var topping = Build("Topping", Preparations.NigiriHeight,
            Meshes.Of(("nigiri topping", kind, false), Slice), Meshes.Of(("nigiri topping", kind, true), Slice));
        topping.Add(new BoxCollider { Center = InPalm + new Vector3(0, 3, 0), Size = new(5.4f, 4, 9), IsTrigger = true });
        return topping;

        static Shape Slice((string, int Kind, bool IsShaped) it) => Preparations.NigiriTopping(it.Kind, it.IsShaped);
    }

    /// <summary>Two of each kind behind one another. They are modelled as high as they lie on rice.</summary>
    public static Vector3 PlaceOnTray(int number)
    {
        float column = TrayMiddle + 6.3f * (1 - number / 2), row = 8.4f * (number % 2 - 0.5f);
        return new Vector3(column, 0.6f - Preparations.NigiriHeight * Size, row) - InPalm;
    }

    /// <summary>A wooden board beside the hand, on which the finished pieces gather in three columns of two.</summary>
    public static FinishedRow Board(SceneObject parent)
    {
        const float size = 0.68f, column = 3.75f, row = 6.2f;
        var board = parent.AddChild("Board", new(12.6f, 0, -3));
        board.Part("Wood", Materials.Clay, static () => Shape.Box(11.8f, 1, 13.4f, 0.4f).Move(0, 2, 0).Paint(Palette.Wood)
            .Add(Shape.Box(2, 1.8f, 12.4f, 0.3f).Move(4, 0.9f, 0).AndMirrored().Paint(Palette.Grain)));
        return board.Add(new FinishedRow
        {
            Size = size,
            Places = [.. Enumerable.Range(0, MG206_Sushi.CLEAR_MAX)
                .Select(static i => new Vector3(column * (i / 2 - 1), 2.5f, row * (i % 2 - 0.5f)) - size * InPalm)],
        });
    }

    /// <param name="foot">What gives way under pressure is above this height.</param>
    static SceneObject Build(string name, float foot, Mesh loose, Mesh shaped)
    {
        var root = new SceneObject(name).AsMover();
        var place = root.AddChild("Body", InPalm + Size * foot * Vector3.UnitY).Turned(0, Turn, 0).Scaled(Size).AsMover();
        var body = place.AddChild("Soft").AsMover().Add<Jelly>();
        return root.Add(new MG206_Sushui_Ingred
        {
            Body = body,
            p_StartObj = body.Object.Part("Loose", Materials.Wet, loose).At(0, -foot, 0).AsMover(),
            p_AfterObj = body.Object.Part("Shaped", Materials.Wet, shaped).At(0, -foot, 0).AsMover().Hidden(),
        }).Object;
    }

    static Shape LooseRice() => Shape.Ball(LooseRadii.X, LooseRadii.Y, LooseRadii.Z).Paint(Cream.Darker(0.05f))
        .Add(Bit(Cream, 0.42f, 0.2f, 0.22f).OverBall(150, LooseRadii, -0.3f)).Wobble(0.1f, 3).Move(0, LooseRadii.Y, 0);
}
