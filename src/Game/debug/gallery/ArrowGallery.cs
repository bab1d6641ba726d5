/*
 * Lays the exhibits out in a grid whose cells `NextPlace` hands out in turn, counting them in
 * `exhibits`. `OnStarted` fills it, first with arrows through `ShowArrow`, then with the marker,
 * the ring and the trace; `OnUpdate` moves the charging arrows and restarts the ring and the trace
 * once they are over. What lies on the table instead of the page gets its point from `InScene`,
 * which relies on the camera set up with the scene.
 */
using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.Game;

/// <summary>
/// Shows every guide arrow at less than half its size, and the markers. The trail and the trace guide can be tried out.
/// </summary>
public sealed class ArrowGallery : Component
{
    public const string SceneName = "Gallery_Arrows";

    const int Columns = 8;
    /// <summary>
    /// The camera and `InScene` share this distance, so that a point on the table shows in the same
    /// cell as its caption on the page.
    /// </summary>
    const float Distance = 100;
    const float Size = 0.42f;
    static readonly Vector2 Cell = new(138, 148);

    readonly List<MG_Line> charges = [];
    task_TimingTouch ring = null!;
    MG_Line_Nazori trace = null!;
    SceneObject page = null!;
    int exhibits;

    protected override void OnStarted()
    {
        page = Ui.Group(null, "Page");
        foreach (MG_LINE_PAT_NO pattern in GuideTemplates.Patterns)
        {
            if (pattern != MG_LINE_PAT_NAZORI)
            {
                ShowArrow(pattern);
            }
        }

        Vector2 place = NextPlace("Exchange");
        MG_Line_Exchange.Entry(MarkerTemplates.ExchangeMarker(), page, MG_Line_Exchange.LOOK_MODE.ME, null)
            .Object.At(place.X, place.Y, 0);
        place = NextPlace("Timing ring");
        SceneObject holder = Ui.Group(page, "Ring", place.X, place.Y);
        holder.LocalScale = new Vector3(Size);
        ring = task_TimingTouch.Entry(task_TimingTouch.Load(), holder, 0, 0, 0);
        ring.SetApp(eTIMING_TOUCH_DIFFICULTY._01);
        place = NextPlace("Trace") + new Vector2(0, 14);
        trace = MG_Line_Nazori.Entry(
            MarkerTemplates.TraceGuide(), MG_Line_Nazori.Load(), null, new(0, -90, 0), moveFrm: 120, lenScale: 0.75f,
            InScene(place));
        trace.UseFreePass();
        qzTouchDisp.SetTask(Object, qzTouchDisp.Load(), 0);
    }

    protected override void OnUpdate()
    {
        // The progress runs from 0 up to 1 every three seconds: at 4.5 seconds it is 0.5.
        charges.ForEach(static charge => charge.AnimFrame(Time.Now / 3 % 1, stopF: true));
        if (ring.IsEnd())
        {
            ring.SetApp(eTIMING_TOUCH_DIFFICULTY._01);
        }

        // The touch check holds for both modes, as the whole pattern is tested before `&&`; the
        // result stays until no touch is reported.
        if (trace.Mode is MG_Line_Nazori.MODE.OK or MG_Line_Nazori.MODE.NG && !qzInput.IsTpDat())
        {
            trace.ReStart();
        }
    }

    /// <summary>The point of the table, seen from straight above, that shows at a place of the page.</summary>
    static Vector3 InScene(Vector2 place) =>
        new Vector3(-place.X, 0, -place.Y) * (Distance / qzSysDef.CAMERA_LENGTH / GuideFigures.DesignUnitsPerUnit);

    Vector2 NextPlace(string caption)
    {
        // The row is a whole-number division, while the column is centred around zero. Exhibit 0
        // gets (-483, 229.4); exhibit 9, in row 1 and column 1, gets (-345, 81.4).
        var place = new Vector2(exhibits % Columns - (Columns - 1) / 2f, 1.55f - exhibits / Columns) * Cell;
        exhibits++;
        Ui.Label(page, caption, TextStyles.Body with { Size = 15 }, place.X, place.Y - Cell.Y / 2 - 6);
        return place;
    }

    void ShowArrow(MG_LINE_PAT_NO pattern)
    {
        Vector2 place = NextPlace(pattern.ToString()["MG_LINE_PAT_".Length..]);
        MG_Line arrow = MG_Line.EntryWithObject(null, pattern);
        if (arrow.mdl.Get<StrokeGuide>() is { Figure.Picture: var picture })
        {
            // A figure need not be drawn around its origin, so its centre, scaled like the arrow,
            // is taken off to bring the picture to the middle of the cell.
            place -= picture.Bounds.Center.XY * Size;
        }

        arrow.Line3D(arrow.dim ? InScene(place) : new Vector3(-place.X, place.Y, 0));
        arrow.CellLineScale_Per(Size, Size, Size);
        arrow.UseFreePass();
        if (pattern is MG_LINE_PAT_CHARGE_00 or MG_LINE_PAT_CHARGE_TOP)
        {
            charges.Add(arrow);
        }
    }

    sealed class Content : IContent
    {
        public void Register(Catalogue catalogue) => catalogue.Scene(SceneName, () =>
        {
            TouchBench.Build();
            SceneCameras.BuildMain(Vector3.Zero, new Vector3(-90, 0, 0), Distance);
            new SceneObject("Counter")
                .Part("Top", Materials.Clay, () => Shape.Ground(200, 200).Paint(Palette.Counter)).WithoutShadow();
            new SceneObject("Gallery").Add<ArrowGallery>();
        });
    }
}
