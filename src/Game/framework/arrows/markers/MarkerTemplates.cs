namespace Kelu.Game;

/// <summary>The templates of the finger's trail, the timing ring, the trace guide and the exchange marker.</summary>
public sealed class MarkerTemplates : IContent
{
    private const int OverTheScene = (int)eSYS_LAYER_DEF.eL_3D_01;
    private const int OverEverything = (int)eSYS_LAYER_DEF.eL_2D_LAST;

    /// <summary>The template for <see cref="MG_Line_Nazori.Entry"/>.</summary>
    public static SceneObject TraceGuide() => SceneObject.Template(BuildTraceGuide);

    /// <summary>The template for <see cref="MG_Line_Exchange.Entry"/>.</summary>
    public static SceneObject ExchangeMarker() => SceneObject.Template(BuildExchangeMarker);

    public void Register(Catalogue catalogue)
    {
        catalogue.Template(qzTouchDisp.TemplatePath(eKELU_TOUCH_LINE_FILE_NO.WHITE), () => BuildTrail(Color.White));
        catalogue.Template(qzTouchDisp.TemplatePath(eKELU_TOUCH_LINE_FILE_NO.BLUE), () => BuildTrail(Slabs.Low.Bottom));
        catalogue.Template(task_TimingTouch.TemplatePath, BuildTimingRing);
    }

    private static SceneObject BuildTrail(Color color)
    {
        var trail = new qzTouchDisp
        {
            p_ModelData = Piece(GuideSprites.TrailDot(color)),
            p_LineModelData = Piece(GuideSprites.TrailPiece(color)),
        };
        return new SceneObject("Trail") { Layer = OverEverything, Moving = true }.Add(trail).Object;

        static SceneObject Piece(Sprite sprite) => SceneObject.Template(() =>
            new SceneObject(sprite.Name) { Layer = OverEverything }.Add(new SpriteRenderer { Sprite = sprite }).Object);
    }

    private static SceneObject BuildTimingRing()
    {
        var ring = new SceneObject("TimingRing") { Layer = Ui.Layer, Moving = true };
        ring.Add(new SpriteRenderer { Sprite = GuideSprites.TimingRing });
        return ring.Add<task_TimingTouch>().Object;
    }

    private static SceneObject BuildTraceGuide()
    {
        var root = new SceneObject("TraceGuide") { Layer = OverTheScene, Moving = true };
        SceneObject track = root.AddChild("Base3d");
        SceneObject target = track.AddChild("Target");
        track.AddChild("Knob").Add(new TraceHandle { Light = target, SortingOrder = 1 });
        target.Add(new UprightMark { Sprite = GuideSprites.TraceLight, Scale = 1 / GuideFigures.DesignUnitsPerUnit, SortingOrder = 2 });
        track.AddChild("Hand").Add(new TraceHandle { Light = target, IsHand = true, SortingOrder = 3 });

        var touchArea = new SceneObject("Base2d", root) { Layer = OverEverything };
        touchArea.Add(new FlatCircleCollider { Radius = 1 });
        var ring = new SceneObject("Area", touchArea) { Active = false };
        ring.Add(new UprightMark { Sprite = GuideSprites.TraceArea, Scale = 1 / MG_Line_Nazori.TouchRadius });

        return root.Add(new MG_Line_Nazori { m_base3d = track, m_base2d = touchArea, m_ObjTarget = target, m_ObjArea = ring }).Object;
    }

    private static SceneObject BuildExchangeMarker()
    {
        SceneObject marker = Ui.Group(null, "ExchangeMarker");
        SceneObject normal = Ui.Image(marker, GuideSprites.Exchange(pressed: false), name: "Off").Object;
        SceneObject pressed = Ui.Image(marker, GuideSprites.Exchange(pressed: true), name: "On").Object;
        pressed.Active = false;
        marker.Add(new FlatBoxCollider { Size = new Vector2(130, 70) });
        return marker.Add(new MG_Line_Exchange { p_oOff = normal, p_oOn = pressed }).Object;
    }
}
