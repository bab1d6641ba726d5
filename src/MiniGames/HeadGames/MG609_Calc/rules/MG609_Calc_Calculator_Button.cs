/*
 * Builds one calculator key from its number and reports when it has been clicked. Entry takes
 * caption and place from the key table and hangs face, caption and shade in one group, so that the
 * press clips squeeze them together. The number in getNum decides the rest: type, colour and, for
 * a sign, which picture. Afterwards isTouch has to be polled, since it both drives the clips and
 * sounds and returns the click.
 */
using static Kelu.MiniGames.MG609.MG609_CALCULATOR_TYPE;

namespace Kelu.MiniGames.MG609;

enum MG609_CALCULATOR_TYPE { FIGURE, SYMBOL, BACK }

/// <summary>A key of the calculator: ten digits, four signs, and one that clears the entry.</summary>
sealed class MG609_Calc_Calculator_Button : Component
{
    const string Looks = "Looks";

    static readonly Vector3 VEC_SCA_TEXT = new(2, 2, 1), VEC_POS_NUM = new(0, 3, -3);

    /// <summary>
    /// Pressing ends at a height of 0.9 and releasing starts there, so the key doesn't jump between
    /// the two clips.
    /// </summary>
    static readonly Clip Resting = Clip.Once("Rest"), Pressed = Clip.Once("Press", 0.04f).Scale(Looks, 1, 0.9f);
    static readonly Clip Released = Clip.Once("Release", 0.16f).Scale(Looks, 0.9f, 1.06f, 1);

    /// <summary>The signs are painted.</summary>
    static readonly (string Caption, float X, float Y)[] Keys =
    [
        ("０", -175, -185), ("１", -255, -100), ("２", -90, -100), ("３", 75, -100), ("４", -255, -17), ("５", -90, -17),
        ("６", 75, -17), ("７", -255, 66), ("８", -90, 66), ("９", 75, 66),
        ("", 240, -185), ("", 240, -100), ("", 240, -17), ("", 240, 66), ("C", 75, -185),
    ];

    ClickPlace _click = null!;
    Animator _motion = null!;
    SceneObject _shade = null!;

    public static int MG609_BUTTON_MAX => Keys.Length;

    public int getNum { get; private set; }

    public MG609_CALCULATOR_TYPE getType => getNum < 10 ? FIGURE : getNum < 14 ? SYMBOL : BACK;

    /// <summary>
    /// Takes off the 10 that MG609_Calc_Quest.NextKey adds to a sign: key 12 is the sign with value
    /// 2. Use it only where getType is SYMBOL.
    /// </summary>
    public MG609_QUEST_SYMBOL Symbol => (MG609_QUEST_SYMBOL)(getNum - 10);

    /// <summary>A key that is not wanted at present is dimmed.</summary>
    public bool IsWanted
    {
        get => !_shade.Active;
        set => _shade.Active = !value;
    }

    public static MG609_Calc_Calculator_Button Entry(SceneObject board, int in_ButtonNum)
    {
        var (caption, x, y) = Keys[in_ButtonNum];
        var size = in_ButtonNum == 0 ? CalculatorArt.LongKey : CalculatorArt.Key;
        var button = Ui.Group(board, $"Key{in_ButtonNum}", x, y, z: -10);
        var looks = Ui.Group(button, Looks);
        // The key has to exist before its face is painted, because getType and Symbol are worked
        // out from getNum.
        var key = button.Add(new MG609_Calc_Calculator_Button
        {
            getNum = in_ButtonNum,
            _click = ClickPlace.BuildBox(button, size),
            _motion = button.Animate(Resting, Pressed, Released),
            _shade = Ui.Image(Ui.Group(looks, "Front", z: -4), CalculatorArt.Shade(size)).Object.Hidden(),
        });
        Ui.Image(looks, CalculatorArt.Face(size, key.getType));
        if (key.getType == SYMBOL)
        {
            Ui.Image(Ui.Group(looks, "Caption").At(VEC_POS_NUM), CalculatorArt.Sign(key.Symbol, FONTTEXT_COLOR.PINK_PURPLE));
            return key;
        }

        var text = _GameMainCommon.EntryFontText(looks);
        text.SetText(caption);
        text.SetColor(key.getType == FIGURE ? FONTTEXT_COLOR.Y_BROWN : FONTTEXT_COLOR.W_ORANGE);
        text.SetScale(VEC_SCA_TEXT);
        text.SetPosition(VEC_POS_NUM);
        return key;
    }

    /// <summary>Whether it is clicked; to be asked in every frame in which keys may be used.</summary>
    public bool isTouch()
    {
        var step = _click.Watch();
        // Every step but None and Begun lets the key spring back, not just a finished click.
        if (step == ClickStep.Begun) _motion.Play(Pressed.Name);
        else if (step != ClickStep.None) _motion.Play(Released.Name);
        // A dimmed key still moves and sounds, with another effect, but the click isn't passed on.
        if (step == ClickStep.Done) SoundManager.playSEone(IsWanted ? SE.SE_JIKAN_SET : SE.KELU4_MGCOM_BOYON);
        return step == ClickStep.Done && IsWanted;
    }
}
