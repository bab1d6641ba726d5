/*
 * Turns a quarter of an apple into a rabbit by animating parts that are modelled beforehand.
 * Rabbit divides the skin into head, notch and two ears, adds the flesh and a hidden face, and
 * builds them all under one node. The clips, the cut marks, and the angles and sounds given to
 * scr014_RabbitCut share one order: the left side of the V, its right side, then the neck. Clips
 * find parts by name, so a part must be renamed in both places.
 */
namespace Kelu.MiniGames.MG014;

// The apple rabbit. It faces the player: a V is cut into the skin behind its head, and the two points are lifted as ears.
sealed partial class Preparation
{
    const float Neck = 1.6f;
    const float NotchTip = 0.9f;
    const float NotchAngle = 20;

    /// <summary>
    /// Each clip starts in the pose where the one before it ended, so nothing jumps: the second
    /// holds the left ear at -4, and the third starts with the ears at -4 and 4 and the notch gone.
    /// </summary>
    static readonly Clip[] RabbitCuts =
    [
        Clip.Once("Left", 0.3f, Ease.OutBack).TurnY("Left ear", 0, -4),
        Clip.Once("Right", 0.55f).TurnY("Left ear", -4, -4).TurnY("Right ear", 0, (0.2f, 4))
            .Move("Notch", Vector3.Zero, (0.15f, new Vector3(0, 2, 0)), (0.55f, new Vector3(-35, 12, -6), Ease.InQuad))
            .Show("Notch", true, (0.54f, false)),
        Clip.Once("Ears", 0.9f, Ease.OutBack).Show("Notch", false)
            .Turn("Left ear", new Vector3(0, -4, 0), (0.35f, new Vector3(38, -8, 0)))
            .Turn("Right ear", new Vector3(0, 4, 0), (0.45f, new Vector3(38, 8, 0)))
            .Show("Face", true).MoveY("Rabbit", 0, (0.5f, 0), (0.7f, 2.5f, Ease.OutQuad), (0.9f, 0, Ease.InQuad)),
    ];

    /// <summary>Carves a wedge that lies skin up along z.</summary>
    public Preparation Rabbit()
    {
        var wedge = Current.Peeled(_food);
        var top = wedge.Bounds.Max.Y;
        // Raised a little, so that the skin doesn't coincide with the surface of the flesh.
        var skin = wedge.Hollowed().Moved(new(0, 0.06f, 0));
        var back = skin.Below(Vector3.UnitZ, Neck, showsFace: false);
        Vector3 Outwards(int side) => new(side * Maths.Cos(NotchAngle), 0, Maths.Sin(NotchAngle));
        // Puts both planes of the V through z = NotchTip at x = 0. At z = -1.6 they are 2.5 * tan
        // 20° = 0.91 from the middle, which the marks at 0.9 must follow if the V changes.
        var level = NotchTip * Maths.Sin(NotchAngle);
        Carving Ear(int side) => back.Above(side * Vector3.UnitX, 0).Above(Outwards(side), level).Hollowed();
        (string Name, Morsel Morsel)[] parts =
        [
            ("Flesh", Morsel.Of(wedge.Peeled(_food with { Skin = Palette.Flour }))),
            ("Head", Morsel.Of(skin.Above(Vector3.UnitZ, Neck).Hollowed())),
            ("Notch", Morsel.Of(back.Below(Outwards(1), level).Below(Outwards(-1), level).Hollowed())),
            ("Left ear", Morsel.Of(Ear(1), new(0, top - 0.2f, Neck))),
            ("Right ear", Morsel.Of(Ear(-1), new(0, top - 0.2f, Neck))),
            ("Face", Morsel.Of(Detail.ShownAt(6, RabbitFace), new(0, top, Neck))),
        ];
        return Add(new(eMG014_CUT_TYPE.RABBIT, model =>
        {
            var rabbit = model.AddChild("Rabbit");
            Array.ForEach(parts, part => part.Morsel.Build(rabbit, part.Name).Active = part.Name != "Face");
            Animate(model, RabbitCuts);
            model.Add(MarkRabbitCuts(model, top));
            return [Piece(rabbit, HandAside)];
        }, CloseUp));
    }

    /// <summary>
    /// The nose is added after the mirroring, so only the eye is doubled.
    /// </summary>
    static Shape RabbitFace() => Shape.Ball(0.5f).Paint(Palette.Enamel)
        .Add(Shape.Ball(0.34f).Paint(Palette.MeatBurnt).Move(0, 0.26f, 0.14f)).Move(1.15f, -0.65f, 1.3f).AndMirrored()
        .Add(Shape.Ball(0.36f).Paint(Palette.Rose).Move(0, -1.25f, 2.6f));

    static scr014_RabbitCut MarkRabbitCuts(SceneObject model, float top)
    {
        (Vector3 Place, float Angle)[] cuts =
        [
            (new(0.9f, top, -1.6f), 90 + NotchAngle), (new(-0.9f, top, -1.6f), 90 - NotchAngle), (new(0, top, Neck), 0),
        ];
        // The marks take their names from the path that scr014_RabbitCut itself declares, numbered
        // from 00 in the order of the cuts.
        var path = scr014_RabbitCut.CutPointPath.Split('/');
        var marks = model.AddChild(path[0]).AddChild(path[1]);
        foreach (var (i, (place, angle)) in cuts.Index())
        {
            marks.AddChild($"{path[2]}{i:00}", place).Turned(0, 180 - angle, 0);
        }

        return new()
        {
            p_CommandAngle = [.. cuts.Select(cut => cut.Angle)],
            p_SE = [RABBIT_SE.SE_TAP_GIRI_KATAIMONO, RABBIT_SE.SE_TAP_GIRI_KATAIMONO, RABBIT_SE.SE_SLIDE_GIRI_SLIDE],
            p_YajiData = MG_Line.Load(MG_LINE_PAT_NO.MG_LINE_PAT_HASEN_01),
            p_CameraTbl = [new(PlayNo: 2, new(80, new(0, 5, 0), new(310, 0, 0)))],
            EFF_CUT_SCALE = new(2, 2, 2),
        };
    }
}
