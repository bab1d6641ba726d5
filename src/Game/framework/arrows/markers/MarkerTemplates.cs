/*
 * Builds in code the object trees that the finger guides are copied from. Register files the two
 * trails and the timing ring in the catalogue, while TraceGuide and ExchangeMarker hand their
 * templates straight to the caller. Each builder puts the child objects into the public fields of
 * its component, so the copying code reaches them without a search by name. Sizes set here work
 * together with scales that the components apply later, so the two must change together.
 */
using static Kelu.Game.eKELU_TOUCH_LINE_FILE_NO;

namespace Kelu.Game;

/// <summary>The templates of the finger's trail, the timing ring, the trace guide and the exchange marker.</summary>
public sealed class MarkerTemplates : IContent
{
    const int OverTheScene = (int)eSYS_LAYER_DEF.eL_3D_01;
    const int OverEverything = (int)eSYS_LAYER_DEF.eL_2D_LAST;

    /// <summary>The template for <see cref="MG_Line_Nazori.Entry"/>.</summary>
    public static SceneObject TraceGuide() => SceneObject.Template(BuildTraceGuide);

    /// <summary>The template for <see cref="MG_Line_Exchange.Entry"/>.</summary>
    public static SceneObject ExchangeMarker() => SceneObject.Template(BuildExchangeMarker);

    public void Register(Catalogue catalogue)
    {
        // The paths come from qzTouchDisp.TemplatePath, which its Load also uses, so both sides
        // agree on the key. The dot colour comes first, then the border's.
        catalogue.Template(qzTouchDisp.TemplatePath(WHITE), () => BuildTrail(Color.White, Slabs.Pink.Top));
        catalogue.Template(qzTouchDisp.TemplatePath(BLUE), () => BuildTrail(Slabs.Low.Bottom, Color.White));
        catalogue.Template(task_TimingTouch.TemplatePath, BuildTimingRing);
    }

    static SceneObject BuildTrail(Color color, Color border)
    {
        const float BorderScale = 1.6f;
        // A straight piece is stretched along x when it is drawn, so its border is widened only
        // across, by 1.6; the round dot's border grows both ways.
        var trail = new qzTouchDisp
        {
            p_ModelData = Piece(GuideSprites.TrailDot(color), GuideSprites.TrailDot(border), new(BorderScale, BorderScale, 1)),
            p_LineModelData = Piece(GuideSprites.TrailPiece(color), GuideSprites.TrailPiece(border), new(1, BorderScale, 1)),
        };
        return new SceneObject("Trail") { Layer = OverEverything, Moving = true }.Add(trail).Object;
    }

    /// <summary>The borders of all pieces are drawn first, so that they join into one outline.</summary>
    static SceneObject Piece(Sprite core, Sprite border, Vector3 borderScale) => SceneObject.Template(() =>
    {
        var piece = new SceneObject(core.Name) { Layer = OverEverything };
        piece.Add(new SpriteRenderer { Sprite = core });
        new SceneObject("Border", piece) { LocalScale = borderScale }
            .Add(new SpriteRenderer { Sprite = border, SortingOrder = -1 });
        return piece;
    });

    static SceneObject BuildTimingRing()
    {
        var ring = new SceneObject("TimingRing") { Layer = Ui.Layer, Moving = true };
        ring.Add(new SpriteRenderer { Sprite = GuideSprites.TimingRing });
        return ring.Add<task_TimingTouch>().Object;
    }

    static SceneObject BuildTraceGuide()
    {
        var root = new SceneObject("TraceGuide") { Layer = OverTheScene, Moving = true };
        SceneObject track = root.AddChild("Base3d");
        // Created before the knob and the hand, because both take it as their Light. The sorting
        // orders 1, 2 and 3, not the order of creation, put the hand on top.
        SceneObject target = track.AddChild("Target");
        track.AddChild("Knob").Add(new TraceHandle { Light = target, SortingOrder = 1 });
        target.Add(
            new UprightMark { Sprite = GuideSprites.TraceLight, Scale = 1 / GuideFigures.DesignUnitsPerUnit, SortingOrder = 2 });
        track.AddChild("Hand").Add(new TraceHandle { Light = target, IsHand = true, SortingOrder = 3 });

        var touchArea = new SceneObject("Base2d", root) { Layer = OverEverything };
        // A radius of 1 is enough, because MG_Line_Nazori.Entry scales this object by TouchRadius:
        // 1 × 70 gives 70 design units.
        touchArea.Add(new FlatCircleCollider { Radius = 1 });
        // Hidden until the finger first lands on the target, when the guide switches it on.
        var ring = new SceneObject("Area", touchArea) { Active = false };
        // Cancels the parent's scale, 70 × 1/70 = 1, so the ring's sprite is not blown up along
        // with the collider.
        ring.Add(new UprightMark { Sprite = GuideSprites.TraceArea, Scale = 1 / MG_Line_Nazori.TouchRadius });

        return root.Add(new MG_Line_Nazori { m_base3d = track, m_base2d = touchArea, m_ObjTarget = target, m_ObjArea = ring })
            .Object;
    }

    static SceneObject BuildExchangeMarker()
    {
        SceneObject marker = Ui.Group(null, "ExchangeMarker");
        SceneObject normal = Ui.Image(marker, GuideSprites.Exchange(pressed: false), name: "Off").Object;
        SceneObject pressed = Ui.Image(marker, GuideSprites.Exchange(pressed: true), name: "On").Object;
        // The marker starts with its normal look, so only one of the two pictures shows.
        pressed.Active = false;
        // Must sit on the marker itself, since MG_Line_Exchange.Entry looks for the collider
        // there.
        marker.Add(new FlatBoxCollider { Size = new Vector2(130, 70) });
        return marker.Add(new MG_Line_Exchange { p_oOff = normal, p_oOn = pressed }).Object;
    }
}
