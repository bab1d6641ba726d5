namespace Kelu.MiniGames.MG615;

/// <summary>The ice-cream parlour: the case with its tubs, and the customers behind it.</summary>
sealed class Parlour : Component
{
    const float CaseBack = -35, CustomerSize = 1.15f, StepHeight = 5, WalkSeconds = 0.3f;

    /// <summary>As long as their orders take to slide in, which would else stand there without them.</summary>
    const float ComeSeconds = 1 / 6f;

    const int Tubs = 5;
    const float CASE_DIS = 17;

    static readonly Vector3 ICEINCASE_POS = new(34, 0.8f, -26), FloorPlace = new(0, Shop.FloorY + StepHeight, -40);

    /// <summary>The paw of a customer who holds an ice cream, and where that then has its origin.</summary>
    static readonly Vector3 Paw = new(7.4f, 10.4f, 4),
        ConeInPaw = Paw + new Vector3(0, 3.6f, 0), CupInPaw = Paw + new Vector3(0, 0.6f, 0);

    static readonly ShopLook Look = new(Palette.Rgb(0xBDE6E4), Palette.Coral, Palette.Rgb(0xFFDCC2));

    readonly List<Eater> _eaters = [];
    Visitors _visitors = null!;

    public ClickPlace[] IceCase { get; private set; } = [];

    public static Parlour Build(SceneObject parent)
    {
        var shop = Shop.Build(parent, Look, CaseBack);
        shop.Part("Case", Materials.Enamel, Case).At(ICEINCASE_POS with { X = 0 });
        shop.Part("Doily", Materials.Clay, Doily).At(0, 0, 1).Scaled(0.94f);
        foreach (int end in (int[])[-1, 1]) shop.Part("Sprinkles", Materials.Enamel, Sprinkles).At(46.5f * end, 0, -2.5f);
        shop.Part("Cherries", Materials.Enamel, Cherries).At(-45.1f, 0, 7).Scaled(0.78f);
        ParlourRoom.Build(shop, Look);
        ClickPlace[] tubs = [.. Enumerable.Range(0, Tubs).Select(flavour =>
        {
            var tub = IceArt.Tub(shop, flavour).At(ICEINCASE_POS - new Vector3(CASE_DIS * flavour, 0, 0));
            tub.Add(new BoxCollider { Center = new(0, 1.5f, IceArt.TubMiddle), Size = new(16.4f, 5, IceArt.TubDepth) });
            return tub.Add<ClickPlace>();
        })];
        return shop.Add(new Parlour { _visitors = Visitors.Build(shop, CustomerSize), IceCase = tubs });
    }

    /// <summary>Somebody comes to where a place on the screen is, and those who are only eating make room.</summary>
    /// <param name="side">From which end of the shop, +1 for the player's left.</param>
    public LivingModel Call(float x, float side)
    {
        MakeRoom();
        float unit = MGMaker.GetScreenPos(FloorPlace with { X = -1 }).X;
        return _visitors.Come(FloorPlace with { X = -x / unit }, DoorAt(side), ComeSeconds);
    }

    /// <summary>Those who are only eating leave with their ice creams.</summary>
    public void MakeRoom()
    {
        foreach (var eater in _eaters) Dismiss(eater.Customer, eater.IceCream, eater.Side);
        _eaters.Clear();
    }

    /// <summary>The customer leaves with the ice cream.</summary>
    public void Dismiss(LivingModel customer, SceneObject iceCream, float side)
    {
        Dismiss(customer, side);
        After(WalkSeconds, () =>
        {
            iceCream.Destroy();
            ShowArm(customer, true);
        });
    }

    public void Dismiss(LivingModel customer, float side) => _visitors.Go(customer, DoorAt(side), WalkSeconds);

    /// <summary>The customer enjoys the ice cream at the counter until the next one comes.</summary>
    public void LetEat(LivingModel customer, SceneObject iceCream, float side)
    {
        LetHold(customer, iceCream);
        customer.LooksAt = iceCream.Position;
        customer.Do(Gesture.Munch, Mood.Loving, seconds: 3);
        _eaters.Add(new(customer, iceCream, side));
    }

    public static void LetHold(LivingModel customer, SceneObject iceCream)
    {
        iceCream.SetParent(customer.Object, keepWorldPose: true);
        iceCream.SetLayerOfTree(customer.Object.Layer);
        ShowArm(customer, false);
        customer.Object.Part("Holding arm", Materials.Clay, Meshes.Of(Customers.ColorsOf(customer), HoldingArm)).WithoutShadow()
            .SetParent(iceCream, keepWorldPose: true);
    }

    /// <summary>Lets an ice cream fly to its customer.</summary>
    public task_ModelCircleJump HandOver(SceneObject iceCream, MG615_USE_TYPE use, LivingModel customer, float frames)
    {
        var paw = customer.Object.PointToWorld(use == MG615_USE_TYPE.CORN ? ConeInPaw : CupInPaw);
        var flight = task_ModelCircleJump.Entry(iceCream, iceCream.Parent!.PointFromWorld(paw), 3, frames);
        flight.SetScale(new(0.8f, 0.8f, 0.8f));
        return flight;
    }

    /// <summary>The tub gives way to the disher.</summary>
    public static void Dip(SceneObject tub) => tub.Get<Animator>()!.Play(IceArt.Dipped);

    /// <summary>The place at a height that is seen where a flat thing is.</summary>
    public Vector3 BehindScreen(Vector3 flat, float height)
    {
        var seen = qzModel_Camera.GetCamera(eSYS_LAYER_DEF.eL_2D_COM)!.WorldToScreen(flat);
        return MGMaker.GetTouchWorldPos(MGM_TOUCH_W_WAY.Y, height, seen);
    }

    /// <summary>The arm that holds an ice cream takes the place of the usual one.</summary>
    static void ShowArm(LivingModel customer, bool on) => customer.Object.Descendant("LeftArm")!.Active = on;

    static Shape HoldingArm((Color Paws, Color Jumper) colors) =>
        Shape.Capsule(new(2.4f, 7, 0.6f), Paw - new Vector3(0.9f, 0.3f, 0.4f), 1.25f, 1.3f).Paint(colors.Jumper)
            .Add(Shape.Ball(1.35f).Paint(colors.Paws).Move(Paw + new Vector3(0, 0, 1)));

    static Vector3 DoorAt(float side) => FloorPlace with { X = side * 88 };

    /// <summary>Of paper lace, where the ice creams are made.</summary>
    static Shape Doily() => Shape.Cylinder(10.4f, 0.12f, 0.05f)
        .Add(Shape.Cylinder(1.5f, 0.12f, 0.05f).Move(10.4f, 0, 0).Around(22))
        .Paint(Palette.Enamel)
        .Add(Shape.Cylinder(0.6f, 0.1f, 0.02f).Move(10.2f, 0.08f, 0).Around(22).Paint(Look.Top.Darker(0.12f)))
        .Add(Shape.Torus(8.2f, 0.16f).Move(0, 0.08f, 0).Paint(Palette.Rose.Lighter(0.3f)));

    static Shape Sprinkles() =>
        Jar(Palette.Rgb(0xFFF3DC), Palette.Coral, static i => Preparations.Sprinkle(i).Scale(1.7f));

    static Shape Cherries() => Jar(Palette.Rgb(0xF9B4C0), Palette.Sunshine,
        static _ => Shape.Ball(0.8f, 0.8f, 0.8f, segments: 10).Paint(Palette.Cherry));

    /// <summary>Closed, with what is in it showing all around.</summary>
    static Shape Jar(Color inside, Color lid, Func<int, Shape> bit) =>
        Shape.Lathe(30, (0, 0), (3.4f, 0, 0.8f), (3.6f, 6.6f, 0.9f), (2.8f, 7.4f, 0.3f), (0, 7.4f)).Paint(inside)
            .Add(Detail.Coarse(() => Shape.Many(44, i => bit(i).Turn(0, 0, 180 * Shape.Jitter(i, 1)).Scale(1, 1, 0.5f)
                .Move(0, 0.8f + 5.2f * Shape.Jitter(i, 2), 3.5f).Turn(0, 137.5f * i, 0))))
            .Add(Shape.Cylinder(3.3f, 1.3f, 0.5f).Move(0, 7.4f, 0).Add(Shape.Ball(1.1f).Move(0, 9.3f, 0)).Paint(lid));

    static Shape Case() => Shape.Box(92, 2.6f, IceArt.TubDepth + 3.4f, 1.1f).Paint(Palette.Enamel).Move(0, -0.4f, 0)
        .Add(Shape.Box(88.6f, 0.4f, IceArt.TubDepth + 0.4f, 0.1f).Paint(Palette.Rgb(0x86B4DE)).Move(0, 0.85f, 0))
        .Move(0, 0, IceArt.TubMiddle);

    sealed record Eater(LivingModel Customer, SceneObject IceCream, float Side);
}
