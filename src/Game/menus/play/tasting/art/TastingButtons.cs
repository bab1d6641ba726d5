namespace Kelu.Game;

/// <summary>What the scenes in which a dish is eaten have in common.</summary>
static class TastingButtons
{
    /// <summary>The arrow in the lower right corner that leads on.</summary>
    public static task_SpriteButton Next(SceneObject root, SlabColors? colors = null)
    {
        const float FromEdge = 47;
        var corner = new SceneObject("Anchor", root) { Layer = (int)eSYS_LAYER_DEF.eL_2D_LAST }
            .Add(new qzAnchor { side = qzAnchor.Side.BottomRight, bCamera_Use2DLast = true, bPosZ_Zero = true }).Object;
        return Buttons.Round(corner, Symbol.Next, FromEdge, FromEdge, 80, colors ?? Slabs.Primary);
    }
}
