namespace Kelu.MiniGames.MG610;

/// <summary>A flower stall on Mother's Day: a counter with a belt, and customers beyond it who wait for their box.</summary>
sealed class Stall : Component
{
    const float CounterEdge = -19, BeltWidth = 12.5f, BeltHalf = 56, BeltTop = 0.3f, BeltDoor = 45.5f, ShedHeight = 9;
    const float CustomerSize = 1.25f, HopSeconds = 0.9f;

    static readonly Vector3 VEC_POS_CONVEYOR = new(0, 0, 27);
    static readonly Vector3 Entrance = new(-95, Shop.FloorY, -36);

    static readonly ShopLook Look = new(Palette.Rgb(0xFFF0E2), Palette.Rgb(0xFF9DB0), Palette.Rgb(0xFFE3D0));

    /// <summary>Beside the score, which hides what is behind the counter's middle and left.</summary>
    static Vector3 Waiting => new(float.Lerp(-40, -45, MiniGameStage.RoomAtSides), Shop.FloorY, -32);

    Visitors _visitors = null!;
    LivingModel _customer = null!;

    public ConveyorBelt Belt { get; private set; } = null!;

    /// <summary>The belt's space, in which flowers go from +x to -x.</summary>
    public SceneObject BeltPlace { get; private set; } = null!;

    public static Stall Build(SceneObject root)
    {
        var shop = Shop.Build(root, Look, CounterEdge);
        var place = root.AddChild("Belt", VEC_POS_CONVEYOR);
        var belt = ConveyorBelt.Build(place, BeltWidth, 2 * BeltHalf, Palette.Rgb(0xFFC48F));
        belt.Object.At(BeltHalf, BeltTop, 0).Turned(0, -90, 0);
        place.Part("Sheds", Materials.Clay, Shed);
        if (MiniGameStage.RoomAtSides > 0.6f)
            Shop.Sign(place, Look, ForMom).At(-BeltDoor - 4, ShedHeight, 0).Turned(0, 10, 0).Scaled(1.1f);
        root.Part("Buckets", Materials.Clay, Buckets).At(50, Shop.FloorY, -34).WithoutShadow();
        return root.AddChild("Stall").Add(new Stall
        {
            Belt = belt, BeltPlace = place, _visitors = Visitors.Build(shop, CustomerSize),
        });
    }

    public void Enjoy(Vector3 flower) => _customer.LooksAt = flower;

    public void Celebrate() => _customer.Do(Gesture.Cheer, Mood.Loving, 2);

    public void Regret() => _customer.Do(Gesture.Startle, Mood.Surprised, 1.4f);

    public void NextCustomer()
    {
        _visitors.Go(_customer, Entrance, HopSeconds);
        Call();
    }

    protected override void OnStarted() => Call();

    /// <summary>Two houses of striped paper: flowers come from the one, and go into the other.</summary>
    static Shape Shed()
    {
        const int Stripes = 7;
        const float Stripe = 3, Depth = 18;
        var shed = Shape.Many(Stripes, static i => Shape.Box(Stripe + 0.02f, ShedHeight, Depth, 0.9f)
            .Paint(i % 2 == 0 ? Look.Band : Palette.Enamel).Move(BeltDoor + (i + 0.5f) * Stripe, ShedHeight / 2, 0));
        var door = Shape.Box(0.4f, ShedHeight - 2, BeltWidth, 0.2f).Paint(Palette.Rgb(0x9C5670))
            .Move(BeltDoor, ShedHeight / 2 - 1, 0);
        return shed.Add(door).AndMirrored();
    }

    /// <summary>Tin buckets full of flowers.</summary>
    static Shape Buckets() => Shape.Many(3, static i =>
    {
        const int Blooms = 7;
        MG610_COLOR[] kinds = [MG610_COLOR.PINK, MG610_COLOR.WHITE, MG610_COLOR.BLUE];
        var bucket = Shape.Lathe(20, (0, 0), (4.6f, 0, 0.5f), (6, 10, 0.5f), (5.2f, 10, 0.3f), (5, 8), (0, 8))
            .Paint(Palette.SteelShade.Lighter(0.3f));
        return bucket.Add(Blossoms.Model(kinds[i]).Scale(0.6f).OverBall(Blooms, new(5, 4, 5), lowest: 0.2f).Move(0, 10.5f, 0))
            .Move(12.5f * (1 - i), 0, i == 1 ? 4 : 0);
    });

    /// <summary>What a child has drawn.</summary>
    static void ForMom(Painter p)
    {
        p.Pen(Figure.Curve("M0 -30 Q-3 -12 0 6 M0 -20 Q14 -18 18 -8 M0 -24 Q-14 -22 -18 -12"), Palette.DarkLeaf, 4.5f);
        p.At(0, 16, () => Blossoms.Stamp(p, MG610_COLOR.RED, 20, Blossoms.ColorOf(MG610_COLOR.RED)));
        foreach (int side in (int[])[-1, 1]) p.Fill(Figure.Heart(15).At(31 * side, -24 + 8 * side), Palette.Cherry);
    }

    void Call()
    {
        _customer = _visitors.Come(Waiting, Entrance, HopSeconds);
        _customer.HoldsStill = true;
    }
}
