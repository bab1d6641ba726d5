using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG024;

/// <summary>
/// What is mixed in each variant. The first look is what the bowl holds at the beginning; which of the others follows which
/// pour stands in <see cref="MG024_Tbl"/>.
/// </summary>
static class Mixtures
{
    const float FirstFill = 0.42f, LastFill = 0.62f;

    static readonly Color Ginger = Color.Hex(0xE0AC6C), CocoaDough = Color.Hex(0x9A6048);

    static readonly LiquidLook RawEggs = new(Color.Hex(0xFFE7A0), Color.Hex(0xFFF3CC)) { StreakShare = 0.25f };
    static readonly LiquidLook EggWhite = new(Color.Hex(0xF6F1DF), Color.Hex(0xFFFFFF)) { Opacity = 0.85f };
    static readonly LiquidLook MeltedButter = new(Color.Hex(0xFFD868), Color.Hex(0xFFEBA2));

    /// <summary>Dry lumps, which water turns into smooth dough.</summary>
    static readonly DoughMix WetFlour = DoughMix.Wheat with
    {
        Raw = Flour.Lighter(0.55f),
        Pieces = [new(Lump(), 34, default, 0.85f, SizeWhenDone: -0.3f)],
    };

    /// <summary>Matte and full of spice, so that it is seen to be dough.</summary>
    static readonly DoughMix GingerDough = new(Color.Hex(0xEDBE76), Ginger, [],
        [new(Shape.Ball(0.14f, 0.07f, 0.1f, segments: 6).Paint(Ginger.Darker(0.4f)), 120, default, 0.85f, SizeWhenDone: 1.7f)])
    {
        Gloss = 0,
    };

    public static readonly Func<SceneObject>[] All =
    [
        Pancakes, Dumplings, Macarons, PumpkinCakes, Crepes, OctopusBalls, PoundCake, Gingerbread, HeartCookies, LemonMousse,
    ];

    static SceneObject Pancakes() => Build(
        [
            RawEggs, Liquids.Egg, Batter(0xFFDF8C, 0xFFF0C8, 0.3f),
            Batter(0xFCE4A4, 0xFFF3D0, 0.4f), Batter(0xFFF0C6, 0xFFFAE8, 0.8f),
        ],
        Yolks);

    /// <summary>Flour, which water turns into dough.</summary>
    static SceneObject Dumplings() => Build([Liquids.Batter, Liquids.Batter, Liquids.Batter], null,
        WetFlour, doughFrom: 0);

    static SceneObject Macarons() => Build(
        [EggWhite, Batter(0xFFFBF2, 0xEFEAF6, 0.5f), Liquids.WhippedCream], null);

    static SceneObject PumpkinCakes() => Build(
        [
            Batter(0xF28A1E, 0xFFAE45, 1), Batter(0xF6922A, 0xFFB552, 0.9f), Batter(0xFA9E3C, 0xFFC06A, 0.85f),
            Batter(0xFFAA4E, 0xFFCA80, 0.8f), Batter(0xFFB45E, 0xFFD595, 0.75f), Batter(0xFFBD6C, 0xFFE0AC, 0.7f),
        ], null);

    static SceneObject Crepes() => Build(
        [
            RawEggs, Liquids.Egg, Batter(0xFFE7A4, 0xFFF6D8, 0.05f),
            Batter(0xFFEBB8, 0xFFF8E0, 0.2f), Batter(0xFFE6A6, 0xFFF4CC, 0.15f),
        ],
        Yolks);

    static SceneObject OctopusBalls() => Build(
        [
            RawEggs, Liquids.Egg, Batter(0xFFE3A0, 0xFFF3CF, 0.5f),
            Batter(0xFBDDAA, 0xF0788C, 0.35f), Batter(0xF6DDB0, 0xF59AA4, 0.1f),
        ],
        Yolks);

    static SceneObject PoundCake() => Build(
        [
            MeltedButter, MeltedButter, Batter(0xFFE9A8, 0xFFF8E0, 0.1f),
            Batter(0xFCD878, 0xFFE9A8, 0.5f), Batter(0xFBE09A, 0xFFEFC4, 0.75f),
        ],
        null);

    static SceneObject Gingerbread() => Build(
        [RawEggs, Liquids.Egg, Batter(0xF6D086, 0xFFE9BC, 0.9f), Batter(0xEDBE76, 0xF8D8A0, 1), Batter(0xE0AC6C, 0xEEC590, 1)],
        Yolks, GingerDough, doughFrom: 3);

    static SceneObject HeartCookies() => Build(
        [
            Batter(0xFFDE7E, 0xFFEDB0, 0.9f), Batter(0xFFE08A, 0xFFF0BC, 0.9f), Batter(0xFFEBB0, 0xFFF8DC, 0.9f),
            Batter(0xFFDB78, 0xFFEBAA, 0.6f), Batter(0xF8D998, 0xFFEBC2, 1), Batter(0x9A6048, 0xB57C60, 1),
        ],
        ButterBlocks, new(Color.Hex(0xF8D998), CocoaDough, [], []) { Gloss = 0 }, doughFrom: 4);

    static SceneObject LemonMousse() => Build(
        [
            RawEggs, Liquids.Egg, Batter(0xFFE68C, 0xFFF7D2, 0.2f),
            Batter(0xFFEA9C, 0xFFF9DA, 0.3f), Batter(0xFFEE9E, 0xFFFAE0, 0.5f),
        ],
        Yolks);

    static LiquidLook Batter(uint color, uint streaks, float body) =>
        new(Color.Hex(color), Color.Hex(streaks)) { Body = body, Gloss = float.Lerp(0.7f, 0.3f, body) };

    static SceneObject Build(LiquidLook[] looks, Action<SceneObject>? raw, DoughMix? dough = null, int doughFrom = 0)
    {
        var root = new SceneObject("Mixture").AsMover();
        var liquid = Liquid.In(root, Tools.Bowl, FirstFill, looks);
        var model = new MixtureModel
        {
            Liquid = liquid, FirstFill = FirstFill, LastFill = LastFill, DoughFrom = doughFrom,
            Drops = root.AddChild("Drops", new(0, 8, 0)).Add(Particles.Splash(looks[^1].Color, 26, 1.7f, 34, 50)),
        };
        if (raw != null)
        {
            model.Raw = liquid.Object.AddChild("Raw", new(0, liquid.HeightAt(0, 0), 0));
            raw(model.Raw);
        }

        if (dough != null) model.Dough = DoughBody.Build(liquid.Object, dough, DoughForm.InBowl);
        root.Add(model);
        return root.Add(new MG024_Ingred { Mixture = model }).Object;
    }

    static Shape Lump() => Shape.Ball(1.1f, 0.8f, 0.95f, segments: 10).Wobble(0.15f).Paint(Flour.Lighter(0.3f));

    static void Yolks(SceneObject eggs)
    {
        for (int i = 0; i < 3; i++) Eggs.Yolk(eggs).At(3.6f * new Vector3(Maths.Sin(120 * i + 20), 0, Maths.Cos(120 * i + 20)));
    }

    static void ButterBlocks(SceneObject bowl) => bowl.Part("Butter", Materials.Vegetable, () => Shape.Many(5, i =>
        Shape.Box(3, 2.2f, 2.6f, 0.4f).Turn(10, 70 * i, 12).Move(Shape.Spread(i, 5, 4).WithY(0.3f))).Paint(Butter));
}
