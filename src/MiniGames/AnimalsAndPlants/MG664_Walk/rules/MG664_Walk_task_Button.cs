/*
 * Builds a board with a button for each suit and reports which one was clicked. _buttons and
 * _looks run in parallel and are indexed by the suit's number, so a suit, its click area and its
 * picture are found by the same index. Watch is polled for clicks, Forget drops presses that are
 * still held, and both redraw a changed button through Show. A guide arrow can be put on one suit
 * with setYaji and taken away with releaseYaji.
 */
namespace Kelu.MiniGames.MG664;

/// <summary>The row of buttons, one for each suit.</summary>
sealed class MG664_Walk_task_Button : Component
{
    const float Spacing = 200;

    /// <summary>The suit stays in sight.</summary>
    static readonly Vector3 GuideOffset = new(34, -40, 0);

    MG_Line? m_cmpYaji;
    ClickPlace[] _buttons = [];
    SpriteRenderer[] _looks = [];

    public static MG664_Walk_task_Button Entry(SceneObject parent, Vector3 place)
    {
        var row = Ui.Group(parent, "Button", place.X, place.Y, place.Z);
        Ui.Image(row, SuitArt.Board);
        var suits = Enum.GetValues<Suit>();
        var looks = Array.ConvertAll(suits, suit => Ui.Image(row, SuitArt.Button(suit), XOf(suit)));
        return row.Add(new MG664_Walk_task_Button
        {
            _looks = looks,
            _buttons = Array.ConvertAll(looks, look => ClickPlace.BuildDisc(look.Object, SuitArt.ButtonRadius)),
        });
    }

    public static void LoadSounds() => SoundManager.loadSE(SE.SE_1ST_FINGER_TEST);

    public Vector3 PlaceOf(Suit suit) => _buttons[(int)suit].Object.Position;

    /// <summary>Shows which one to click.</summary>
    public void setYaji(Suit suit)
    {
        m_cmpYaji = MG_Line.PointAt(Object, PlaceOf(suit) + GuideOffset);
        m_cmpYaji.UseFreePass();
    }

    public void releaseYaji()
    {
        m_cmpYaji?.Release();
        m_cmpYaji = null;
    }

    /// <summary>The suit that has been clicked in this frame.</summary>
    public Suit? Watch()
    {
        // Should two buttons finish in the same call, the one with the higher number wins, and the
        // sound still plays once.
        Suit? clicked = null;
        for (int i = 0; i < _buttons.Length; i++)
        {
            var step = _buttons[i].Watch();
            if (step == ClickStep.None) continue;
            Show(i);
            if (step == ClickStep.Done) clicked = (Suit)i;
        }
        if (clicked is not null) SoundManager.playSEone(SE.SE_1ST_FINGER_TEST);
        return clicked;
    }

    public void Forget()
    {
        for (int i = 0; i < _buttons.Length; i++)
        {
            if (!_buttons[i].IsPressed) continue;
            _buttons[i].Forget();
            // Drawn after the press is dropped, because Show picks the picture from IsPressed.
            Show(i);
        }
    }

    /// <summary>
    /// Centres four buttons around 0: Heart at -1.5 * 200 = -300, then -100, 100 and Club at 300.
    /// </summary>
    static float XOf(Suit suit) => ((int)suit - 1.5f) * Spacing;

    void Show(int button) => _looks[button].Sprite = SuitArt.Button((Suit)button, _buttons[button].IsPressed);
}
