namespace Kelu.Game;

/// <summary>
/// The scenery behind a game: backgrounds that scroll without end, turn, and take the colour of a time of day, and clouds.
/// A game registers its objects under tags.
/// </summary>
public sealed class task_BG_Common : Component
{
    public enum TAG_DATA { _00, _01, _02, _03, _04, _05, _06, _07, _08, _09, _10 }

    public enum COLOR_DATA { NONE, AFTERNOON, EVENING, NIGHT, MAX }

    public enum STATE { NONE, WAIT, CHANGE_COLOR, MAX }

    public enum ANGLE { NONE, _X, _Y, _Z, _MAX }

    static readonly Color32[] COLOR_ARRAY =
        [new(0, 0, 0, 0), new(135, 223, 255), new(255, 160, 0), new(0, 0, 135), new(0, 0, 0, 0)];

    readonly List<BG_Data> m_clsBGList = [];
    Vector3 m_vecScrollMove;
    bool m_bChangeSpeed, m_bChangeColorAddTime;
    ColorChange? change;
    Clouds? clouds;
    task_BG_Cloud? cloudRow;

    public static task_BG_Common Entry(SceneObject? parent, Vector3 position, eSYS_LAYER_DEF layer) =>
        new SceneObject("BG", parent) { LocalPosition = position, Layer = (int)layer }.Add<task_BG_Common>();

    /// <summary>Registers a background that stands still.</summary>
    public void SetBG(SceneObject background, TAG_DATA tag) => m_clsBGList.Add(new BG_Data(background, tag));

    /// <summary>
    /// Registers a scrolling background and makes its twin. Each goes back to the start when it passes the end.
    /// </summary>
    /// <param name="ratio">Its speed compared with the scroll speed: smaller is farther away.</param>
    public void SetScrollBG(
        SceneObject background, float ratio, Vector3 spacing, Vector3 start, Vector3 end, Vector3 copyPosition, TAG_DATA tag)
    {
        var copy = Widget.Put(background, background.Parent, copyPosition);
        var scroll = task_ModelScroll.Entry(Object, spacing, eSYS_LAYER_DEF.eL_2D_COM);
        float z = background.LocalPosition.Z;
        foreach (var piece in new[] { background, copy })
        {
            scroll.SetScrollObj(piece, start.WithZ(z), end.WithZ(z));
            piece.SetParent(scroll.Object, keepWorldPose: false);
        }
        m_clsBGList.Add(new BG_Data(background, tag) { m_objBGCopy = copy, m_cmpScroll = scroll, m_fScrollRatio = ratio });
    }

    /// <summary>Turns the first background of the tag that does not turn yet, by so many degrees a frame.</summary>
    public void SetRoll(TAG_DATA tag, ANGLE angle, float step) =>
        m_clsBGList.Find(bg => bg.m_eTag == tag && bg.m_cmpRoll == null)?.Roll((int)angle - 1, step);

    public void SetRollSpeed(TAG_DATA tag, float step) =>
        m_clsBGList.Find(bg => bg.m_eTag == tag && bg.m_cmpRoll != null)?.Roll(0, step);

    /// <summary>In units a frame.</summary>
    public void SetScrollSpeed(Vector3 velocity) => (m_vecScrollMove, m_bChangeSpeed) = (velocity, true);

    /// <summary>Lets clouds drift to the right, with the scroll speed once that is set.</summary>
    public void SetCloud(SceneObject template, float minX, float maxX, float minY, float maxY, float z) =>
        clouds = new Clouds(template, minX, maxX, minY, maxY, z);

    /// <summary>Colours all backgrounds of a tag within so many frames; below 0 at once.</summary>
    public void SetColor(COLOR_DATA color, TAG_DATA tag, float frames)
    {
        if (m_clsBGList.Count == 0 || change is not null)
        {
            qzDebug.Warning($"task_BG_Common: no colour change now ({m_clsBGList.Count} backgrounds, {GetState()})");
            return;
        }
        var backgrounds = m_clsBGList.FindAll(bg => bg.m_eTag == tag);
        change = new ColorChange(backgrounds, backgrounds.ConvertAll(bg => bg.ReadColor()), COLOR_ARRAY[(int)color], frames);
    }

    /// <summary>The same, but from now on colours change with the way that is scrolled.</summary>
    public void SetColorAddScrollTime(COLOR_DATA color, TAG_DATA tag, float frames)
    {
        m_bChangeColorAddTime = true;
        SetColor(color, tag, frames);
    }

    public STATE GetState() => change is null ? STATE.WAIT : STATE.CHANGE_COLOR;

    /// <summary>The first background of a tag and its twin; null while nothing is registered.</summary>
    public SceneObject?[]? GetObj(TAG_DATA tag)
    {
        if (m_clsBGList.Count == 0)
        {
            qzDebug.Warning("task_BG_Common: there are no backgrounds");
            return null;
        }
        var found = m_clsBGList.Find(bg => bg.m_eTag == tag);
        return [found?.m_objBG, found?.m_objBGCopy];
    }

    protected override void OnUpdate()
    {
        if (m_bChangeSpeed)
            HandOnSpeed();
        if (clouds is { } row && cloudRow == null)
            cloudRow = row.Build(Object);
        if (change is { } running && running.Advance(m_bChangeColorAddTime ? m_vecScrollMove.X : 1))
            change = null;
    }

    void HandOnSpeed()
    {
        m_bChangeSpeed = false;
        foreach (var bg in m_clsBGList)
            bg.m_cmpScroll?.SetSpeed(bg.m_fScrollRatio * m_vecScrollMove);
        cloudRow?.SetMoveSpd(-m_vecScrollMove.X);
    }

    sealed record ColorChange(List<BG_Data> Backgrounds, List<Color32> From, Color32 To, float Frames)
    {
        float time;

        /// <summary>Answers whether it is complete.</summary>
        public bool Advance(float speed)
        {
            time = Math.Clamp(time + speed * qzSysDef.qzCOUNT_UP(), 0, Math.Max(Frames, 0));
            float share = Frames > 0 ? time / Frames : 1;
            for (int i = 0; i < Backgrounds.Count; i++)
                Backgrounds[i].Blend(From[i], To, share);
            return share >= 1;
        }
    }

    sealed record Clouds(SceneObject Template, float MinX, float MaxX, float MinY, float MaxY, float Z)
    {
        const float RightwardSpeed = -1;

        public task_BG_Cloud Build(SceneObject parent)
        {
            var row = task_BG_Cloud.Entry(Template, parent);
            row.SetPosXRange(MinX, MaxX);
            row.SetPosYRange(MinY, MaxY);
            row.SetPosZ(Z);
            row.SetMoveSpd(RightwardSpeed);
            return row;
        }
    }
}
