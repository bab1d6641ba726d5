namespace Kelu.MiniGames.MG610;

/// <summary>A flower stall on Mother's Day: a counter with a belt, and customers beyond it who wait for their box.</summary>
sealed class Stall : Component
{
    const float BeltWidth = 12.5f, BeltHalf = 56, BeltTop = 0.3f, BeltDoor = 45.5f, ShedHeight = 9;
    const float CustomerSize = 1.25f, HopSeconds = 0.9f;

    static readonly Vector3 VEC_POS_CONVEYOR = new(0, 0, 27);
    static readonly Vector3 FarLeft = new(95, Shop.FloorY, -30), FarRight = new(-95, Shop.FloorY, -30);

    static readonly Color Lawn = Palette.Rgb(0x6DB86A);

    static readonly ShopLook Look = new(Palette.Rgb(0xFFF0E2), Palette.Rgb(0xFF9DB0), Palette.Rgb(0xFFE3D0));

    Visitors _visitors = null!;
    LivingModel _customer = null!, _nextOne = null!;

    /// <summary>There is no room beside the combo on the left, so that both stand on the right.</summary>
    static bool IsNarrow => MiniGameStage.RoomAtSides < 0.5f;

    /// <summary>Who gets the box. The score hides what is behind the middle of the counter.</summary>
    static Vector3 InFront => new(IsNarrow ? -33 : -46, Shop.FloorY, -28);

    static Vector3 NextInLine => new(IsNarrow ? -48 : 49, Shop.FloorY, IsNarrow ? -31 : -28);

    static Vector3 Entrance => IsNarrow ? FarRight : FarLeft;

    static Vector3 Exit => IsNarrow ? FarLeft : FarRight;

    public ConveyorBelt Belt { get; private set; } = null!;

    /// <summary>The belt's space, in which flowers go from +x to -x.</summary>
    public SceneObject BeltPlace { get; private set; } = null!;

    public static Stall Build(SceneObject root)
    {
        var shop = FlowerShop.Build(root);
        var place = root.AddChild("Belt", VEC_POS_CONVEYOR);
        var belt = ConveyorBelt.Build(place, BeltWidth, 2 * BeltHalf, Palette.Rgb(0xFFF0DC), Lawn);
        belt.Object.At(BeltHalf, BeltTop, 0).Turned(0, -90, 0);
        place.Part("Sheds", Materials.Clay, Shed);
        if (MiniGameStage.RoomAtSides > 0.6f)
            Shop.Sign(place, Look, ForMom).At(-BeltDoor - 4, ShedHeight, 0).Turned(0, 10, 0).Scaled(1.1f);
        return root.AddChild("Stall").Add(new Stall
        {
            Belt = belt, BeltPlace = place, _visitors = Visitors.Build(shop, CustomerSize),
        });
    }

    public void Enjoy(Vector3 flower) => _customer.LooksAt = _nextOne.LooksAt = flower;

    public void Celebrate()
    {
        _customer.Do(Gesture.Cheer, Mood.Loving, 2);
        _nextOne.Do(Gesture.Rest, Mood.Laughing, 2);
    }

    public void Regret()
    {
        _customer.Do(Gesture.Startle, Mood.Surprised, 1.4f);
        _nextOne.Do(Gesture.Refuse, Mood.Surprised, 1.4f);
    }

    public void NextCustomer()
    {
        _visitors.Go(_customer, Exit, HopSeconds);
        _customer = _nextOne;
        _visitors.Move(_customer, InFront, HopSeconds);
        _nextOne = Call(NextInLine);
    }

    protected override void OnStarted() => (_customer, _nextOne) = (Call(InFront), Call(NextInLine));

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

    /// <summary>What a child has drawn.</summary>
    static void ForMom(Painter p)
    {
        p.Pen(Figure.Curve("M0 -30 Q-3 -12 0 6 M0 -20 Q14 -18 18 -8 M0 -24 Q-14 -22 -18 -12"), Palette.DarkLeaf, 4.5f);
        p.At(0, 16, () => Blossoms.Stamp(p, MG610_COLOR.RED, 20, Blossoms.ColorOf(MG610_COLOR.RED)));
        foreach (int side in (int[])[-1, 1]) p.Fill(Figure.Heart(15).At(31 * side, -24 + 8 * side), Palette.Cherry);
    }

    LivingModel Call(Vector3 place)
    {
        var customer = _visitors.Come(place, Entrance, HopSeconds);
        customer.HoldsStill = true;
        return customer;
    }
}
