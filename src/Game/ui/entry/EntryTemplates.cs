/*
 * Builds in code the boards for entering a date and for the parental gate, and registers a builder
 * for each with UiTemplates. Each builder receives the root object, lays out what belongs to it,
 * and returns the component with its sprites, templates and places filled in. The gate's keys are
 * supplied apart from their positions: p_ButtonPosObj holds empty places, and the key templates
 * come in separate fields.
 */
using static Kelu.Game.PARENTAL_CONTROL_BUTTON_NO;

namespace Kelu.Game;

/// <summary>Builds the boards on which a date or a number is entered.</summary>
sealed class EntryTemplates : IContent
{
    /// <summary>
    /// KeyStep runs from centre to centre, which leaves a gap of 12 between neighbouring keys.
    /// </summary>
    const float KeyStep = 76, KeySize = 64;

    // The date board is laid out at two thirds of the size at which it is seen.
    const float DateScale = 1.5f;

    public void Register(Catalogue catalogue)
    {
        UiTemplates.Register(catalogue, DateBoard);
        UiTemplates.Register(catalogue, Gate);
    }

    static task_DateSet DateBoard(SceneObject root)
    {
        root.LocalScale = new(DateScale, DateScale, 1);
        return new()
        {
            p_sprMain = DateButton(ButtonState.Normal),
            p_sprMain_On = DateButton(ButtonState.Pressed),
            p_sprPlus = Stepper(Symbol.Plus, ButtonState.Normal),
            p_sprPlus_On = Stepper(Symbol.Plus, ButtonState.Pressed),
            p_sprMinus = Stepper(Symbol.Minus, ButtonState.Normal),
            p_sprMinus_On = Stepper(Symbol.Minus, ButtonState.Pressed),
            p_oOKButton = Answer("OK", Slabs.Good),
            p_oNGButton = Answer("NG", Slabs.Over),
            p_oText = FontTextTemplates.Common,
            p_oBoard = SceneObject.Template(static () =>
            {
                var board = Ui.Group(null, "Board");
                var face = Ui.Group(board, "Face", y: -27);
                // Cancels the scale of the root, since 1.5 times 1 / 1.5 is 1, so the sizes inside
                // the face are those seen on the screen. The face's own y of -27 lies outside this
                // and is still enlarged, to 40.5.
                face.LocalScale = new(1 / DateScale, 1 / DateScale, 1);
                Ui.Image(face, UiSprites.Board(640, 376));
                Ui.Image(face, UiSprites.Well(540, 56, Color.White), y: 40);
                return board;
            }),
        };
    }

    /// <summary>
    /// Both states share one sprite name, so the variant has to tell them apart.
    /// </summary>
    static Sprite DateButton(ButtonState state) => Painter.Sprite("DateButton", 120, 120, p => p
        .Slab(Figure.Box(100, 100, 26), Slabs.Secondary).Picture("calendar", 68), variant: state);

    static Sprite Stepper(Symbol symbol, ButtonState state) => UiSprites.RoundButton(symbol, 74, Slabs.Secondary, state);

    static SceneObject Answer(string name, SlabColors colors) =>
        Buttons.Template(() => Buttons.Pill(null, name, "", width: 270, height: 76, colors: colors));

    static task_ParentalControl Gate(SceneObject root)
    {
        const float Width = 620, Height = 400, TaskX = -150, KeysX = 80, KeysY = 112;
        Ui.Image(root, UiSprites.Board(Width, Height));
        Ui.Image(root, UiSprites.Band(430), y: Height / 2);
        Ui.Image(root, UiSprites.Well(200, 84, Color.White), TaskX, -16);
        // The order of the places counts: index 0 is OK, 1 the clear key, 2 the zero, and digits 1
        // to 9 follow at 3 to 11. KeyPlace relies on whole-number division: key 6, the digit 5,
        // has column 1 and row 1 and lands at (156, 36). The zero is centred at x 118 and 140
        // wide, so it spans 48 to 188, exactly the first two columns.
        return new()
        {
            p_FontTask =
            [
                Text("Title", 0, Height / 2, 30, 390), Text("Explanation", TaskX, 140, 36, 380),
                Text("Answer", TaskX, -16, 56, 180), Text("Question", TaskX, 74, 46, 260),
            ],
            p_ButtonPosObj = [Place(TaskX, -122), .. Enumerable.Range(0, 11).Select(KeyPlace)],
            p_ButtonData_OK = Buttons.Template(() => Buttons.Pill(null, $"{OK}", "", width: 220, height: 66, colors: Slabs.Good)),
            p_ButtonData_Clear = Key(KeySize, Slabs.Secondary),
            p_ButtonData_RedS = Key(KeySize, Slabs.Pink),
            p_ButtonData_RedL = Key(KeySize + KeyStep, Slabs.Pink),
            p_OKEffect = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_OK_HEART_00_00)!,
            p_NGEffect = eff_PT_Common.LoadCustomEffect(eRES_EFF_CUSTOM_EFFECT.pPT_NG_SMOKE_00_00)!,
        };

        // The clear key, the wide zero, and the other digits as on a telephone.
        SceneObject KeyPlace(int key) => key switch
        {
            0 => Place(KeysX + 2 * KeyStep, KeysY - 3 * KeyStep),
            1 => Place(KeysX + KeyStep / 2, KeysY - 3 * KeyStep),
            _ => Place(KeysX + (key - 2) % 3 * KeyStep, KeysY - (key - 2) / 3 * KeyStep),
        };

        // All places bear the same name, so only their position in the array distinguishes them.
        SceneObject Place(float x, float y) => Ui.Group(root, "Place", x, y, -1);

        qzFontText Text(string name, float x, float y, float size, float width) =>
            FontTextTemplates.Build(root, x: x, y: y, size: size, width: width, name: name);
    }

    /// <summary>
    /// The corner is half the height, so a key of width 64 comes out round and the wide one gets
    /// round ends. The caption starts empty.
    /// </summary>
    static SceneObject Key(float width, SlabColors colors) => Buttons.Template(() =>
        Buttons.Tile(null, "Key", width, KeySize, colors: colors, corner: KeySize / 2).Captioned("", size: 30, on: colors));
}
