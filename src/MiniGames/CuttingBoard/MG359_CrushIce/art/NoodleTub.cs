using static Kelu.Art.Palette;

namespace Kelu.MiniGames.MG359;

/// <summary>Noodles with fruit and vegetables in a tub of water, which fills up with ice.</summary>
sealed class NoodleTub : Component
{
    const int Fills = 5, LumpsPerFill = 5;
    const float WaterFill = 0.66f, WaterLevel = 4.2f;

    Liquid _water = null!;
    SceneObject[] _ice = [];
    int _filled;

    public static NoodleTub Fill(SceneObject basin)
    {
        basin.Part("Depth", Materials.Clay, () => Shape.Cylinder(12.1f, 2.4f).Paint(Sky.Lighter(0.45f)).Move(0, 1.1f, 0))
            .WithoutShadow();
        basin.Part("Noodles", Materials.Wet, () => Preparations.Noodles(Garnish.Cream, 7.6f, 2.2f, 0.36f).Move(0, 3.2f, 0)
            .Add(Garnish.Blob(Tangerine, 1, 0.8f, 2).Turn(0, 40, 0).Row(3, 2).At(3, 2.4f, 5))
            .Add(Foods.Cucumber.Slice().Turn(20, 0, 20).Row(3, 2).At(-3.4f, 1.6f, 5.9f, 25))
            .Add(Garnish.CherryTomato().Row(2, 2.8f).At(-0.4f, -3, 4.6f)));
        return basin.Add(new NoodleTub
        {
            _water = Liquid.In(basin, Tools.RiceTub, WaterFill, Liquids.Water),
            _ice = [.. Enumerable.Range(0, Fills).Select(fill =>
                basin.Part($"Ice {fill}", Materials.Wet, Meshes.Of(("ice in the tub", fill), it => Floes(it.fill)))
                    .NeverShaded().Hidden())],
        });
    }

    public void Splash(Vector3 place) => _water.Plop(place.X, place.Z);

    /// <summary>The ice that has fallen in comes into sight.</summary>
    public void AddIce(float frames)
    {
        if (_filled == _ice.Length) return;
        var ice = _ice[_filled++];
        ice.Active = true;
        task_CellFade.EntryTask_Kill(ice, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.IN, frames, useBase: true);
    }

    /// <summary>Every fifth lump of a ring along the rim.</summary>
    static Shape Floes(int fill) => Shape.Many(LumpsPerFill, i =>
    {
        int number = fill + Fills * i;
        return Ice.Lump(1.9f + 0.7f * Shape.Jitter(number), number)
            .Move(9.6f + 1.2f * Shape.Jitter(number, 3), WaterLevel, 0).Turn(0, 360f * number / (Fills * LumpsPerFill), 0);
    });
}
