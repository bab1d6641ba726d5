/*
 * Plays a message as two routines, Speak for the entrance and the words and Leave for the exit, of
 * which one at most runs at a time. Entry stores who speaks and what, and OnStarted draws the
 * person and starts Speak. The owner then polls IsTouchClose, calls SetOut, polls IsEnd and
 * finally calls Release. Nothing leaves or is destroyed by itself: the tap only raises a flag.
 * GetCharaObject stands apart and uses just the drawing.
 */
using static Kelu.Game.eSYS_LAYER_DEF;

namespace Kelu.Game;

/// <summary>
/// Somebody rises from below the screen and says one or two lines. A tap anywhere is reported; the owner then sends them away.
/// </summary>
public sealed class task_Character_Message : Component, IDismissible
{
    const float F_CHARA_POS_LIMIT_Y = -100, F_TEXT_LINESPACE = 0.75f;

    // The way up goes a little past the highest point and back, and the way down begins with the same small hop.
    const float Sweep = 110, HopStart = 70;

    static readonly float F_TIME_CHARA_IN = qzSysDef.qzCHG_FPS60(15), F_TIME_CHARA_OUT = qzSysDef.qzCHG_FPS60(15);
    static readonly float F_FADE_FRAME = qzSysDef.qzCHG_FPS60(10);
    static readonly Vector3 V3_POS_CHARA_INIT = new(0, -700, 0), V3_POS_CHARA_END = new(0, -65, 0),
        V3_SCA_CHARA = new(1.4f, 1.4f, 1);
    static readonly Vector3 V3_POS_BOARD = new(0, -220, -0.2f);
    /// <summary>
    /// A lone line sits at V3_POS_TEXT; with a second one the first moves up to V3_POS_TEXTUP.
    /// Their z of -0.4 puts them in front of the board at -0.2.
    /// </summary>
    static readonly Vector3 V3_POS_TEXT = new(0, -225, -0.4f), V3_POS_TEXTUP = new(0, -205, -0.4f);
    static readonly Vector3 V3_POS_SUBTEXT = new(0, -265, -0.4f), V3_SCA_TEXT = new(0.75f, 0.75f, 1);
    static readonly Vector3 V3_POS_BUTTON = new(-380, -250, 0), V3_SCA_BUTTON = new(1.5f, 1.5f, 1);
    /// <summary>
    /// Indexed by the person's value less one, so BOY, which is 1, takes entry 0. A new person
    /// needs an entry here.
    /// </summary>
    static readonly Vector3[] FACEPOS_DATA_TBL = [new(0, 65, -1), new(0, 65, -1), new(0, 55, -1), new(0, 50, -1)];

    /// <summary>The body and the two faces of each person.</summary>
    public Sprite[] m_sprBoy = [], m_sprMan = [], m_sprGirl = [], m_sprWoman = [];

    public SceneObject m_BoardPrefab = null!, m_TextPrefab = null!, m_BtnPrefab = null!;

    /// <summary>
    /// Indexed by CHARA_FACE_TYPE. Slot 0, for NONE, stays null, and without a person they all do.
    /// </summary>
    readonly SceneObject?[] m_objCharaFace = new SceneObject?[(int)CHARA_FACE_TYPE.MAX];
    CHARA_DATA m_eCharaData;
    CHARA_FACE_TYPE m_eFaceType;
    eKELU_TEXT m_eText;
    eKELU_TEXT? m_eSubText;
    SceneObject m_objChara = null!;
    SceneObject? m_objBoard;
    task_SpriteButton? m_compButton;
    Routine? _speech;
    readonly List<qzFontText> _lines = [];
    /// <summary>
    /// Both only ever go from false to true, so the owner may ask late without missing the moment.
    /// </summary>
    bool m_bTouch, m_bEnd;

    public static SceneObject Template => UiTemplates.Of<task_Character_Message>();

    public static task_Character_Message Entry(
        SceneObject template, SceneObject? objOya, CHARA_DATA eChara, CHARA_FACE_TYPE eFace, eKELU_TEXT eText)
    {
        var message = Placing.Copy<task_Character_Message>(template, objOya);
        (message.m_eCharaData, message.m_eFaceType, message.m_eText) = (eChara, eFace, eText);
        return message;
    }

    /// <summary>Only the person's picture, or null if there is none.</summary>
    public static SceneObject? GetCharaObject(SceneObject template, SceneObject? objOya, CHARA_DATA eChara, CHARA_FACE_TYPE eFace)
    {
        // These two have no entry in FACEPOS_DATA_TBL: they would give the indices -1 and 4.
        if (eChara is CHARA_DATA.NONE or CHARA_DATA.MAX) return null;
        var person = Ui.Group(objOya, "Character");
        template.Get<task_Character_Message>()!.Draw(person, eChara, eFace);
        return person;
    }

    /// <summary>Adds a second line, in the frame of the entry.</summary>
    public void SetSubText(eKELU_TEXT eSubText) => m_eSubText = eSubText;

    public bool IsTouchClose() => m_bTouch;

    public void SetOut()
    {
        // Speak may still be waiting for the board or the tap; stopped here, it can't add words or
        // a button to a figure that is leaving.
        _speech?.Stop();
        _speech = StartRoutine(Leave());
    }

    public bool IsEnd() => m_bEnd;

    public void Release() => Object.Destroy();

    protected override void OnCreated()
    {
        m_objChara = Ui.Group(Object, "Character");
        (m_objChara.LocalPosition, m_objChara.LocalScale) = (V3_POS_CHARA_INIT, V3_SCA_CHARA);
    }

    protected override void OnStarted()
    {
        if (m_eCharaData is not (CHARA_DATA.NONE or CHARA_DATA.MAX))
            Draw(m_objChara, m_eCharaData, m_eFaceType).CopyTo(m_objCharaFace, 0);
        SoundManager.playSEone(SE.SE_JYOUCHU_ICON_FADE_IN);
        // If SetOut came first, _speech already holds Leave and Speak must not start.
        _speech ??= StartRoutine(Speak());
    }

    /// <summary>
    /// Lets callers pass NONE or MAX; both mean the first face.
    /// </summary>
    static CHARA_FACE_TYPE Usable(CHARA_FACE_TYPE face) =>
        face is CHARA_FACE_TYPE.NONE or CHARA_FACE_TYPE.MAX ? CHARA_FACE_TYPE._01 : face;

    static void Show(SceneObject?[] faces, CHARA_FACE_TYPE shown)
    {
        for (int i = 0; i < faces.Length; i++) qzModelUtil.SetActive(faces[i], i == (int)shown);
    }

    SceneObject?[] Draw(SceneObject holder, CHARA_DATA person, CHARA_FACE_TYPE face)
    {
        var sprites = person switch
        {
            CHARA_DATA.BOY => m_sprBoy,
            CHARA_DATA.MAN => m_sprMan,
            CHARA_DATA.GIRL => m_sprGirl,
            _ => m_sprWoman,
        };
        Ui.Image(holder, sprites[0], name: "Body");
        var place = FACEPOS_DATA_TBL[(int)person - 1];
        // The leading null shifts the faces by one, so that _01 and _02 are found at 1 and 2. The
        // result must fit into m_objCharaFace, so a set holds at most two faces.
        SceneObject?[] faces =
            [null, .. sprites.Skip(1).Select(sprite => Ui.Image(holder, sprite, name: "Face").Object.At(place))];
        Show(faces, Usable(face));
        return faces;
    }

    IEnumerator<Wait> Speak()
    {
        float lastY = V3_POS_CHARA_INIT.Y;
        for (float time = 0; time < F_TIME_CHARA_IN;)
        {
            time = Math.Min(time + qzSysDef.qzCOUNT_UP(), F_TIME_CHARA_IN);
            float y = HeightAt(Sweep * time / F_TIME_CHARA_IN);
            // The sine peaks at 90 of the 110 degrees, at y -65, and would then sink to about
            // -103; the limit stops it at -100. It applies only on the way down, since on the way
            // up it would lift the figure to -100 at once.
            if (y < lastY) y = Math.Max(y, F_CHARA_POS_LIMIT_Y);
            m_objChara.LocalPosition = V3_POS_CHARA_INIT with { Y = lastY = y };
            yield return Wait.Frame;
        }

        m_objBoard = m_BoardPrefab.Copy(Object);
        m_objBoard.LocalPosition = V3_POS_BOARD;
        yield return Wait.Until(Scale(m_objBoard, eCELLFADE_MODE.IN).Get_End);
        // Swaps to the other face as the words appear. An entry with _01 or NONE now shows _02,
        // and one with _02 shows _01.
        m_eFaceType = Usable(m_eFaceType) == CHARA_FACE_TYPE._01 ? CHARA_FACE_TYPE._02 : CHARA_FACE_TYPE._01;
        Show(m_objCharaFace, m_eFaceType);
        // The second line is read only now, when the board has grown, and decides where the first
        // one goes.
        AddLine(m_eText, m_eSubText == null ? V3_POS_TEXT : V3_POS_TEXTUP);
        if (m_eSubText is { } second) AddLine(second, V3_POS_SUBTEXT);

        m_compButton = task_SpriteButton.EntrySpriteButton(m_BtnPrefab, Object, V3_POS_BUTTON, V3_SCA_BUTTON, eL_2D_COM).Ready();
        // The button sits at the lower left, but with the free area a tap elsewhere counts too.
        m_compButton.SetTouch_FreeArea(true);
        yield return Wait.Until(m_compButton.IsButtonTouch);
        m_bTouch = true;
        m_compButton.ReleaseSpriteButton();
    }

    IEnumerator<Wait> Leave()
    {
        // SetOut may come before the button, the board or the lines exist, hence the null checks;
        // the list is then just empty.
        if (m_compButton != null) m_compButton.ReleaseSpriteButton();
        foreach (var line in _lines) line.Release();
        var closing = m_objBoard == null ? null : Scale(m_objBoard, eCELLFADE_MODE.OUT);
        for (float time = 0; time < F_TIME_CHARA_OUT;)
        {
            time = Math.Min(time + qzSysDef.qzCOUNT_UP(), F_TIME_CHARA_OUT);
            // Starts at 70 degrees, about y -103 and so close to where Speak left the figure,
            // rises to the peak at 90 and ends at 180, where the sine is 0 and y is -700.
            m_objChara.LocalPosition = V3_POS_CHARA_INIT with { Y = HeightAt(HopStart + Sweep * time / F_TIME_CHARA_OUT) };
            yield return Wait.Frame;
        }
        // The board shrinks while the figure falls, and the end is reported only when both are
        // done.
        if (closing != null) yield return Wait.Until(closing.Get_End);
        m_bEnd = true;
    }

    /// <summary>
    /// The sine is the share of the way from -700 to -65: 0 degrees is hidden, 90 is the top.
    /// </summary>
    static float HeightAt(float degrees) => float.Lerp(V3_POS_CHARA_INIT.Y, V3_POS_CHARA_END.Y, Maths.Sin(degrees));

    static task_CellFade Scale(SceneObject board, eCELLFADE_MODE mode) =>
        task_CellFade.EntryTask(board, eCELLFADE_TYPE.SCALE, mode, F_FADE_FRAME, useBase: true);

    void AddLine(eKELU_TEXT words, Vector3 place)
    {
        var line = qzFontText.Entry(m_TextPrefab, Object);
        line.SetText(keluTextTable.Get(words));
        line.SetLayerEx(eL_2D_COM);
        line.SetPosition(place);
        line.SetScale(V3_SCA_TEXT);
        line.SetColor(FONTTEXT_COLOR.W_BROWN);
        line.SetLineSpacing(F_TEXT_LINESPACE);
        // Kept so that Leave can release the line before the board shrinks.
        _lines.Add(line);
    }
}
