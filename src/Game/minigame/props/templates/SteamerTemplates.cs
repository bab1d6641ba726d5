using Kind = Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.Game;

/// <summary>
/// The bamboo steamer whose four cloths hang over its rim until they are folded over the food, and the lids of both steamers.
/// </summary>
sealed class SteamerTemplates : IContent
{
    const float Hanging = 58, Folded = -180;

    /// <summary>The sides on which the cloths hang: the player's right, the far side, the left and the near side.</summary>
    static readonly float[] Sides = [0, 270, 180, 90];

    public void Register(Catalogue catalogue)
    {
        PropTemplates.Add(catalogue, Kind.tool_mushiki_00, Basket);
        foreach (var lid in (Kind[])[Kind.tool_mushiki_Futa_00, Kind.tool_mushiki_Futa_10])
            PropTemplates.Add(catalogue, lid, root => PropTemplates.BoxAround(root, PropTemplates.Model(root, Tools.SteamerLid)));
    }

    static void Basket(SceneObject root)
    {
        var basket = PropTemplates.Model(root, Tools.Steamer);
        root.Part("Lining", Materials.Clay, Tools.SteamerLining);
        SceneObject[] cloths = [.. Sides.Select((_, i) => root.AddChild($"Cloth {i}"))];
        root.Add(new tool_mushiki_Base
        {
            m_objIngredPos = PropTemplates.Inside(basket, Tools.Steamer, 0),
            m_objFutaPos = PropTemplates.Inside(basket, Tools.Steamer, 1),
        });
        root.Add(new tool_mushiki_00
        {
            p_ClothObjTbl = cloths,
            p_CommandPosTbl = [.. Sides.Select(side =>
                root.AddChild("Command", Rotations.Euler(0, side, 0) * new Vector3(-8.5f, 5, 0)))],
            p_AnimTaskTbl = [.. cloths.Select((cloth, i) => Cloth(cloth.Turned(0, Sides[i], 0)))],
        });
    }

    static func_SaveAnimID Cloth(SceneObject cloth)
    {
        var hem = cloth.AddChild("Hem", new(-9.5f, 6.5f, 0)).AsMover();
        hem.Part("Flap", Materials.Clay, Tools.SteamerCloth).Turned(0, 0, Hanging);
        hem.Add(new BoxCollider { Center = new(-2.6f, -3.6f, 0), Size = new(8, 9, 14), IsTrigger = true });
        hem.Animate(
            Clip.Once("rest", 0.01f),
            Clip.Once("fold", 0.45f).TurnZ("Flap", 0, (0.45f, Folded - Hanging, Ease.InOutSine)),
            Clip.Once("unfold", 0.35f).TurnZ("Flap", Folded - Hanging, (0.35f, 0, Ease.InOutSine)));
        return cloth.Add(new func_SaveAnimID { p_Model = hem, p_AnimName = ["fold", "unfold"] });
    }
}
