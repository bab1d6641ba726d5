using Kind = Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.Game;

/// <summary>The deep fryer, full of oil, and the basket that goes into it.</summary>
sealed class FryerTemplates : IContent
{
    /// <summary>To the front right, where the player's hand hides no food.</summary>
    const float HandleAngle = -52;

    const float OilLevel = 0.78f;

    /// <summary>Clear enough for the food to be seen in it.</summary>
    static readonly LiquidLook Oil = Liquids.Oil with { Opacity = 0.36f, Foam = Palette.Butter };

    public void Register(Catalogue catalogue)
    {
        PropTemplates.Add(catalogue, Kind.tool_dogfryer_01_02, root =>
        {
            var fryer = PropTemplates.Model(root, Tools.Fryer);
            Liquid.In(fryer, Tools.Fryer, OilLevel, Oil).Boil = 0.12f;
            fryer.NeverShaded();
        });
        PropTemplates.Add(catalogue, Kind.tool_dogfryer_01_01, root =>
        {
            var basket = PropTemplates.Model(root, Tools.FryBasket).Turned(0, HandleAngle, 0);
            root.Add(new tool_dogfryer_01_01
            {
                m_objFoodPos = root.AddChild("Food", Tools.FryBasketFloor),
                m_objCommandPos = root.AddChild("Command", new(-10.5f, 14, 10.5f)),
            });
            PlayerHand.Gripping(basket, Tools.FryBasket);
        });
    }
}
