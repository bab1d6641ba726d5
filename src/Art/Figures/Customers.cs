namespace Kelu.Art;

/// <summary>
/// Animals that come to a shop, 18 high with their ears down. They stand on y = 0, look towards +z and are dressed differently,
/// so that a queue of them is a colourful one.
/// </summary>
public static class Customers
{
    const float HeadTilt = -14;

    static readonly Customer[] All =
    [
        new("Rabbit", Palette.Rgb(0xFFF1E6), Palette.Rgb(0xFFFFFF), Palette.Sky, static fur => Shape
            .Ball(1.25f, 3.9f, 0.9f).Paint(fur)
            .Add(Shape.Ball(0.7f, 2.9f, 0.4f).Paint(Palette.Rose.Lighter(0.25f)).Move(0, -0.2f, 0.68f))
            .Turn(-8, 0, -12).Move(2.2f, 10.6f, 0).AndMirrored()),
        new("Cat", Palette.Rgb(0xF7B05B), Palette.Rgb(0xFFEBCF), Palette.Mint, static fur => Shape
            .Lathe(20, (0, 0), (2, 0, 0.5f), (0, 3.6f, 0.5f)).Scale(1, 1, 0.6f).Paint(fur)
            .Add(Shape.Ball(1, 1.3f, 0.3f).Paint(Palette.Rose.Lighter(0.25f)).Move(0, 1.2f, 0.85f))
            .Turn(0, 0, -24).Move(3.1f, 6.7f, 0).AndMirrored()
            .Add(Shape.Many(3, static i => Shape.Capsule(new(0, 0, -0.7f), new(0, 0, 1.1f), 0.3f).Paint(Palette.Rgb(0xE08A3C))
                .Turn(24, 0, 0).Move(1.1f * (i - 1), 8 - 0.2f * Math.Abs(i - 1), 1.9f)))),
        new("Panda", Palette.Rgb(0xFFFAF2), Palette.Rgb(0xFFFFFF), Palette.Coral, static _ => Shape
            .Ball(1.75f, 1.7f, 1).Move(3.9f, 7.5f, 0)
            .Add(Shape.Ball(1.45f, 1.75f, 0.6f).Turn(0, 18, 28).Move(2, 4.6f, 3.85f)).AndMirrored().Paint(Palette.Rgb(0x6A5C8E))),
        new("Pig", Palette.Rgb(0xFFB7B9), Palette.Rgb(0xFF9CA6), Palette.Sunshine, static fur => Shape
            .Ball(1.5f, 1.9f, 0.5f).Turn(38, 0, -20).Paint(fur.Darker(0.12f)).Move(3.3f, 7.5f, 1).AndMirrored()),
        new("Dog", Palette.Rgb(0xFFF3E0), Palette.Rgb(0xFFFFFF), Palette.Lilac, static _ => Shape
            .Ball(1.3f, 3.1f, 1.6f).Turn(0, 0, 14).Paint(Palette.Rgb(0xB97A52)).Move(5, 4.4f, 0).AndMirrored()
            .Add(Shape.Ball(1.8f, 1.9f, 0.7f).Turn(0, 20, 0).Paint(Palette.Rgb(0xD89A6A)).Move(2.1f, 5.3f, 3.7f))),
        new("Koala", Palette.Rgb(0xB9B4DC), Palette.Rgb(0xEDE9FA), Palette.Tangerine, static fur => Shape
            .Ball(2.7f, 2.5f, 1.2f).Paint(fur)
            .Add(Shape.Ball(1.8f, 1.6f, 0.5f).Paint(Palette.Rose.Lighter(0.45f)).Move(0, 0, 0.9f))
            .Move(4.7f, 6.6f, -0.2f).AndMirrored()),
    ];

    public static int Count => All.Length;

    /// <summary>For what else a customer brings along.</summary>
    public static (Color Fur, Color Jumper) ColorsOf(LivingModel customer)
    {
        var known = Array.Find(All, known => known.Name == customer.Object.Name)!;
        return (known.Fur, known.Jumper);
    }

    public static LivingModel Build(SceneObject parent, int number)
    {
        var customer = All[number];
        return LivingModel.Build(parent, customer.Name, new()
        {
            Body = Meshes.Of(customer, Body),
            Head = Meshes.Of(customer, Head),
            Arm = customer.Arm,
            Neck = new(0, 9.2f, 0.2f),
            Shoulder = new(3.4f, 7.8f, 0.4f),
            Eye = new(1.9f, 4.7f, 4.3f),
            EyeSize = 0.66f,
            Mouth = new(0, 1.95f, 5.25f),
            HeadTilt = HeadTilt,
        });
    }

    /// <summary>A round body in a jumper, on two feet.</summary>
    static Shape Body(Customer customer) => Shape.Ball(4.3f, 5, 3.7f, squareness: 2.4f).Paint(customer.Jumper).Move(0, 5.4f, 0)
        .Add(Shape.Torus(3.7f, 0.5f).Scale(1, 1, 0.86f).Paint(customer.Jumper.Lighter(0.5f)).Move(0, 2.7f, 0))
        .Add(Shape.Torus(2.6f, 0.7f).Scale(1, 1, 0.95f).Paint(customer.Jumper.Lighter(0.5f)).Move(0, 9.3f, 0.2f))
        .Add(Shape.Ball(1.7f, 1, 2.3f).Paint(customer.Fur).Move(1.9f, 0.9f, 1).AndMirrored());

    static Shape Head(Customer customer)
    {
        bool isPig = customer.Name == "Pig", isKoala = customer.Name == "Koala";
        var nose = isPig ? Shape.Ball(1.5f, 1.15f, 0.8f).Paint(customer.Muzzle)
                .Add(Shape.Ball(0.3f, 0.42f, 0.2f).Paint(Palette.Cherry.Darker(0.3f)).Move(0.55f, 0, 0.72f).AndMirrored())
            : Shape.Ball(isKoala ? 0.95f : 0.7f, isKoala ? 1.3f : 0.5f, 0.5f).Paint(Palette.Cocoa.Darker(0.5f));
        return Shape.Ball(5.2f, 4.4f, 4.4f, squareness: 2.2f).Move(0, 4, 0.2f).Paint(customer.Fur)
            .Add(customer.Ears(customer.Fur))
            .Add(Shape.Ball(2.2f, 1.55f, 1.4f).Paint(isPig ? customer.Fur : customer.Muzzle).Move(0, 2.7f, 3.95f))
            .Add(nose.Move(0, isPig ? 3.55f : 3.6f, 5.05f))
            .Add(Shape.Ball(0.95f, 0.6f, 0.3f).Turn(0, 38, 0).Paint(Palette.Rose).Move(3.5f, 3, 3.65f).AndMirrored());
    }

    /// <param name="Ears">With the markings that set this animal apart.</param>
    sealed record Customer(string Name, Color Fur, Color Muzzle, Color Jumper, Func<Color, Shape> Ears)
    {
        public Shape Arm() => Shape.Capsule(Vector3.Zero, new(2.4f, -2.8f, 1.6f), 1.3f, 1.35f).Paint(Jumper)
            .Add(Shape.Ball(1.2f).Paint(Fur).Move(2.8f, -3.3f, 2));
    }
}
