using Kind = Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.Game;

/// <summary>The tub in which sushi rice is mixed, the paddle for it, and the fan that cools it.</summary>
sealed class SushiPropTemplates : IContent
{
    /// <summary>From the middle of the fan's paper down to the hand.</summary>
    const float FanReach = 11;

    public void Register(Catalogue catalogue)
    {
        PropTemplates.Add(catalogue, Kind.tool_syamoji_00, root => PropTemplates.Model(root, Tools.RicePaddle));
        PropTemplates.Add(catalogue, Kind.tool_tarai_00, root => root.Add(new tool_tarai_00
        {
            m_objIngredPos = PropTemplates.Inside(PropTemplates.Model(root, Tools.RiceTub), Tools.RiceTub, 0),
        }));
        PropTemplates.Add(catalogue, Kind.tool_uchiwa_00, Fan);
    }

    static void Fan(SceneObject root)
    {
        // Games hide this child by its name while a copy fans.
        var hand = root.AddChild(root.Name, new(0, -FanReach, 0));
        Tools.Fan.Build(hand).At(0, FanReach, 0);
        root.Add(new BoxCollider { Center = new(0, -2, 0), Size = new(14, 20, 3), IsTrigger = true });
        root.Add(new tool_uchiwa_00
        {
            m_cmpLinkedAnimator = hand.AsMover().Animate(new AnimationController(
                    Clip.Once("rest"),
                    Clip.Once("fan", tool_uchiwa_00.c_fFrm_AnimLength)
                        .TurnX("", 0, (0.07f, 24, Ease.OutQuad), (0.17f, -42, Ease.InOutSine), (0.267f, 0, Ease.OutQuad)))
                .OnTrigger(tool_uchiwa_00.c_strAnimTriggerName, "fan")),
        });
    }
}
