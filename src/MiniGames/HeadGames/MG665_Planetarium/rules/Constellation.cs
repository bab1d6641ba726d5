namespace Kelu.MiniGames.MG665;

/// <summary>
/// A constellation in the sky. Only its stars can be seen at first; its lines appear step by step as a hint, and in colour once
/// it has been found.
/// </summary>
sealed class Constellation : Component
{
    const float STAR_COLI_RAD = 90, STAR_NAME_ALPHA_FRAME = 60, STAR_LINE_ALPHA_FRAME = 10;
    const float STAR_EXPAND_SCALE_X = 1.2f, STAR_EXPAND_FRAME = 2;
    const float NameDistance = 120;

    /// <summary>So much nearer than the neighbours, that none covers a part of the name.</summary>
    const float NameBefore = 2;

    const int STAR_LINE_ALPHA_FLOOR = 3;

    /// <summary>The hill hides a part of the name below a constellation as low as this, so it stands above.</summary>
    const float LowInTheSky = 0;

    /// <summary>The frames in sight before each step of the lines, and before a hand points at it.</summary>
    static readonly float[] STAR_LINE_WAIT_FRAME = [160, 220, 300, 400];

    StarSprites _looks = null!;
    SceneObject _name = null!, _halo = null!;
    float m_fLineFadeCnt;
    int m_nLineFadeCnt;
    bool m_bCleared;

    /// <summary>What it shows, as an index of <see cref="StarPicture.All"/>.</summary>
    public int Kind { get; private set; }

    public SpriteRenderer[] Stars => _looks.Stars;

    /// <summary>It has been in sight for so long that a hand may point at it.</summary>
    public bool NeedsHand => m_fLineFadeCnt >= STAR_LINE_WAIT_FRAME[STAR_LINE_ALPHA_FLOOR];

    /// <summary>A click has just ended on it.</summary>
    public bool IsClicked => qzCommon.chkTPcellJustEnded_Camera_Multi(Object);

    public static Constellation Entry(SceneObject holder, int kind)
    {
        var picture = StarPicture.All[kind];
        var constellation = Ui.Group(holder, picture.Name);
        constellation.Add(new FlatCircleCollider { Radius = STAR_COLI_RAD });
        var halo = Ui.Image(constellation, NightSky.Halo).Object.Hidden();
        var looks = picture.Build(constellation);
        foreach (var hidden in (SceneObject[])[looks.Thing, looks.Lines, looks.Heart]) hidden.Active = false;
        string? name = qzTextManager.GetTextMgName($"_665_{picture.Name}");
        return constellation.Add(new Constellation
        {
            Kind = kind,
            _looks = looks,
            _halo = halo,
            _name = Ui.Label(holder, name, NightSky.NameStyle, width: 320).Object.Hidden(),
        });
    }

    /// <summary>Answers a press, which may become a click.</summary>
    public void ShowPress() =>
        _halo.Active = qzCommon.chkTPcell_Camera(Object, qzModel_Camera.GetCamera(eMODEL_CAMERA_DEF.e2D_COM));

    public void ForgetPress() => _halo.Active = false;

    /// <summary>It is asked for: its heart shines in the colour of the request.</summary>
    public void Light() => _looks.Heart.Active = true;

    /// <summary>It has been found, and keeps its lines and colours.</summary>
    /// <returns>Its beat, for the game to wait for and release.</returns>
    public task_CellFade Reveal()
    {
        (m_bCleared, m_fLineFadeCnt, m_nLineFadeCnt) = (true, 0, STAR_LINE_ALPHA_FLOOR);
        _looks.Lines.GetAll<task_CellFade>().ForEach(static fade => fade.ReleaseTask());
        foreach (var shown in (SceneObject[])[_looks.Thing, _looks.Lines, _name])
        {
            shown.Active = true;
            qzModel_Material.SetAlpha_AllRenders(shown, 1);
        }
        // However the sky is turned, the name is upright, and no edge of the window cuts it off.
        _name.Rotation = Quaternion.Identity;
        float room = Screen.Width / 2 - _name.Get<TextRenderer>()!.Bounds.Extents.X;
        float y = Object.Position.Y + (Object.Position.Y < LowInTheSky ? NameDistance : -NameDistance);
        _name.Position = new(Math.Clamp(Object.Position.X, -room, room), y, Object.Position.Z - NameBefore);
        task_CellFade.EntryTask_Kill(_name, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.OUT, STAR_NAME_ALPHA_FRAME);
        return task_CellFade.EntryTask(
            Object, eCELLFADE_TYPE.SCALE, eCELLFADE_MODE.INOUT, STAR_EXPAND_FRAME, 1, STAR_EXPAND_SCALE_X, 1);
    }

    /// <summary>To be called in every frame in which it is in sight and wanted.</summary>
    public void ConsiderHints()
    {
        float wait = STAR_LINE_WAIT_FRAME[m_nLineFadeCnt];
        if (m_fLineFadeCnt < wait) m_fLineFadeCnt += qzSysDef.qzCOUNT_UP();
        if (m_fLineFadeCnt < wait || m_nLineFadeCnt == STAR_LINE_ALPHA_FLOOR || m_bCleared) return;
        float before = (float)m_nLineFadeCnt++ / STAR_LINE_ALPHA_FLOOR, now = (float)m_nLineFadeCnt / STAR_LINE_ALPHA_FLOOR;
        _looks.Lines.Active = true;
        task_CellFade.EntryTask_Kill(_looks.Lines, eCELLFADE_TYPE.ALPHA, eCELLFADE_MODE.IN, STAR_LINE_ALPHA_FRAME, 1, now,
            before);
    }
}
