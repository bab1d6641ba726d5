namespace Kelu.MiniGames.MG666;

/// <summary>A toy factory: a car on its stand, and a belt with parts before it.</summary>
sealed class MG666_Scene : IContent
{
    public const string Name = "MG666_MakeCar";

    /// <summary>The car is behind all effects and captions.</summary>
    const float Depth = 300;

    public void Register(Catalogue catalogue)
    {
        MiniGameIcons.Add(catalogue, 666, Icon);
        catalogue.Scene(Name, Build);
    }

    static void Build()
    {
        var stage = new FlatStage(FactoryArt.Ground);
        var game = stage.Add(new MG666_MakeCar { Factory = Factory.Build(stage.Root) });
        game.Object.LocalPosition = new(0, 0, Depth);
        PaintAhead();
        Caption<Tip>.Build(stage.Root2D, game: 666, () => game.Advice, warnings: [Tip.WrongPart], y: Caption.Lowest);
    }

    /// <summary>Whichever cars may roll in are painted while the curtain is closed, with the parts on their fronts.</summary>
    static void PaintAhead()
    {
        for (int type = 0; type < CarPart.Types; type++)
        {
            _ = (CarArt.Front(type), CarArt.Side(type));
            for (var slot = SLOT.EMBLEM; slot <= SLOT.LIGHT_RIGHT; slot++) _ = PartArt.Picture(new(slot, type));
        }
    }

    static void Icon(Painter p) => p.At(0, -17, () =>
    {
        CarArt.PaintFront(p, color: 0);
        foreach (var part in (CarPart[])[new(SLOT.EMBLEM, 0), new(SLOT.LIGHT_LEFT, 0), new(SLOT.LIGHT_RIGHT, 0)])
            if (CarArt.PlaceOf(part.Slot) is var place) p.At(place.X, place.Y, () => PartArt.Paint(p, part));
        p.Face(Mood.Happy, CarArt.FrontFace.X, CarArt.FrontFace.Y, size: 2.4f);
    }, scale: 0.25f);
}
