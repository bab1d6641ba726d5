/*
 * Assembles the stand mixer from a body, a recoloured head with a whisk, a face and a control
 * panel. Switch, gauge and whisk have an animator each, so tool_blender_00 can drive them apart.
 * The switch and gauge clips are laid out in whole seconds, one setting to a second.
 */
using Kind = Kelu.Game.eRES_TOOL_COMMON;

namespace Kelu.Game;

/// <summary>The mixer that stands over a bowl.</summary>
sealed class MixerTemplates : IContent
{
    static readonly Color[] Powers = [Palette.Mint, Palette.Tangerine, Palette.Cherry];

    public void Register(Catalogue catalogue) => PropTemplates.Add(catalogue, Kind.tool_blender_00, StandMixer);

    static void StandMixer(SceneObject root)
    {
        PropTemplates.Model(root, Tools.StandMixer);
        // The hinge holds the fixed half turn, so the joint under it starts at zero and can be
        // tilted without minding that turn. The whisk is a child of the joint and tilts along.
        var joint = root.AddChild("Hinge", Tools.MixerHinge).Turned(0, 180, 0).AddChild("Joint").AsMover();
        string texture = RecolourableTool.All[(int)eTOOL_CHG_COLOR_DEF._BLENDER].TextureName;
        Tools.MixerHead.BuildWithSlot(joint, Tools.MixerHead.Picture(texture, Tools.MixerHead.Paint)).WithoutShadow();
        var whisk = joint.Part("Whisk", Materials.Steel, Tools.MixerWhisk).At(Tools.MixerBeater);

        var face = FruitFace.Build(root, Tools.MixerFace);
        face.Object.Turned(-64, 0, 0).Scaled(1.5f);
        var panel = root.AddChild("Panel", Tools.MixerPanel).Turned(30, 0, 0);
        var button = panel.AddChild("Switch", new(6.5f, 0.4f, 0)).AsMover();
        button.Part("Button", Materials.Enamel, () => Shape.Cylinder(2, 1.6f, 0.6f).Paint(Palette.Enamel)
            .Add(Shape.Torus(0.8f, 0.2f).Paint(Palette.Text).Move(0, 1.6f, 0)));
        var touch = panel.AddChild("Touch", new(6.5f, 1, 0)).Hidden();
        touch.Add(new BoxCollider { Size = new(6, 4, 6), IsTrigger = true });

        // The button is up at time 0 and down from 1 to 2. The whisk turns 1200 * 0.3 = 360
        // degrees in a loop, a whole turn, so the repeat shows no jump.
        root.Add(new tool_blender_00
        {
            m_cmpLinkedSwitchAnimator = button.Animate(Clip.Once("switch", 2).MoveY("Button", 0, (0.9f, 0), (1, -1), (2, -1))),
            m_cmpLinkedGaugeAnimator = Gauge(panel.AddChild("Gauge", new(-4, 0.6f, 0))),
            m_cmpLinkedMixerAnimator = whisk.Animate(Clip.Loop("beat", 0.3f)
                .Computed((pose, t) => pose.Turn("", 0, 1200 * t, 0))),
            m_objLinkedJoint = joint,
            Face = face,
            m_objLinkedCollider_Switch = touch,
        });
    }

    /// <summary>Lamps that rise with the power: a short one for slow, a long one for fast.</summary>
    static Animator Gauge(SceneObject gauge)
    {
        // Lamp i comes on at i + 0.9 and stays on: none at time 0, one at 1, two at 2 and all
        // three at 3.
        var clip = Clip.Once("gauge", 4);
        foreach (var (i, color) in Powers.Index())
        {
            float length = 1.8f + 1.1f * i;
            // The lengths are 1.8, 2.9 and 4, from x = 2.9 to -2.9. Taking half the length off 2
            // lines up their ends at z = 2.
            var place = new Vector3(2.9f * (1 - i), 0, 2 - length / 2);
            gauge.Part($"Socket {i}", Materials.Enamel,
                () => Shape.Extrude(Outline.Rectangle(2.4f, length, 0.9f), 0.5f, 0.2f).Paint(Palette.Iron)).At(place);
            gauge.Part($"Lamp {i}", Materials.Glow.Tinted(color),
                    () => Shape.Extrude(Outline.Rectangle(1.8f, length - 0.6f, 0.6f), 0.5f, 0.3f).Paint(Color.White))
                .At(place + new Vector3(0, 0.3f, 0)).WithoutShadow();
            clip.Show($"Lamp {i}", false, (i + 0.9f, true));
        }
        return gauge.AsMover().Animate(clip);
    }
}
