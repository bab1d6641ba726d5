using static Kelu.Art.Garnish;
using static Kelu.Art.Preparations;

namespace Kelu.MiniGames.MG295;

/// <summary>The cake, whose top is iced already, with the parts of its side; and the knife for these.</summary>
static class CreamCake
{
    const float Radius = 9.4f, Height = 7.8f, TouchDepth = 1.6f;

    /// <summary>Leaves no gap between neighbours.</summary>
    const float TouchWidth = MathF.Tau * Radius / MG295_Main.c_iIngredMax + 0.4f;

    static readonly Color Icing = Color.Lerp(Cream, Frosting, 0.3f);

    public static SceneObject Build()
    {
        var cake = new SceneObject("Cake").AsMover();
        cake.Part("Layers", Materials.Vegetable, () => StrawberrySponge(Radius));
        cake.Part("Top", Materials.Wet, () => Foods.CreamLayer(Icing, Radius + 0.1f).Move(0, Height, 0));
        var places = new Vector3[MG295_Main.c_iIngredMax];
        for (int i = 0; i < places.Length; i++)
            places[i] = Rotations.Euler(0, 360f * i / places.Length, 0) * new Vector3(0, Height / 2, Radius);
        var icing = new Paste(Icing, Color.Lerp(Icing, SpongeDough, 0.3f))
            { Thickness = 0.95f, Ridges = 0.34f, Smoothness = 0.65f, Furrow = Foods.CreamShade };
        var cream = PasteLayer.Build(cake, icing, PasteGround.Side(Radius, Height + 0.45f), places);
        foreach (var (i, place) in places.Index())
        {
            var part = cake.AddChild("Part", place).Turned(0, 360f * i / places.Length, 0);
            part.Add(new BoxCollider { Size = new(TouchWidth, Height, TouchDepth), IsTrigger = true });
            part.Add(new MG295_Ingred { Cream = cream, Number = i });
        }

        return cake;
    }

    /// <summary>At the sides: the cream that goes on now, and the berries that come next.</summary>
    public static void LayTable(SceneObject root)
    {
        root.Part("Berries", Materials.Vegetable, static () => Pantry.Strawberries(Palette.Sunshine)
            .Add(Pantry.Strawberry(0.5f).Turn(0, 30, 0).Move(1.4f, 0, 6.6f))).At(20, 0, -6);
        root.Part("Cream", Materials.Vegetable, static () => Pantry.BowlOf(Icing, Palette.Mint, Palette.Wood))
            .At(-19.8f, 0, -4.5f).Turned(0, -80, 0);
    }

    public static MG295_PaintTool Knife(SceneObject root)
    {
        var pivot = root.AddChild("Knife").AsMover();
        var held = pivot.AddChild("Held", new(Radius + 1.3f, 8.8f, 0)).Turned(20, 0, 0).AsMover().Add<ReachingHand>().Object;
        var knife = Tool_Common.Load(eRES_TOOL_COMMON.tool_pknife_00)!.Copy(held).Turned(270, 90, 0).Scaled(0.7f);
        PlayerHand.Gripping(knife, Tools.PaletteKnife);
        return pivot.Add(new MG295_PaintTool { m_objPaintTool = held.Hidden() });
    }
}
