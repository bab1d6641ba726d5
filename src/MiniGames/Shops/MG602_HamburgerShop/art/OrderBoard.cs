/*
 * Shows the ordered foods on a board that moves between y 585, out of sight, and y 0. SlideIn and
 * SlideOut just set the goal and play a sound; OnUpdate does the moving, and IsAtRest tells the
 * game when its next step may begin. Show swaps the pictures and does not move the board.
 */
namespace Kelu.MiniGames.MG602;

/// <summary>The slip that says what is ordered. It slides in from above, over everything else.</summary>
sealed class OrderBoard : Component
{
    /// <summary>
    /// The full way of 585 takes 10 counts, which is 58.5 for each count.
    /// </summary>
    const float F_LIMIT_FADE_BOARD = 10, HiddenY = 585, Width = 450, Height = 470;

    static readonly Vector2 VEC_POS_CLOSE_BUTTON = new(-170, 170), VEC_POS_TEXT_BOARD = new(24, 176);

    /// <summary>
    /// Keyed by the number of foods ordered. A length without an entry here makes Show throw.
    /// </summary>
    static readonly Dictionary<int, Vector2[]> IconPlaces = new()
    {
        [2] = [new(-75, 0), new(75, 0)],
        [3] = [new(-75, 75), new(75, 75), new(0, -75)],
        [4] = [new(-75, 75), new(75, 75), new(-75, -75), new(75, -75)],
    };

    float _y = HiddenY, _goal = HiddenY;
    SceneObject? _icons;

    /// <summary>
    /// Comparing floats exactly works here, since MoveTowards stops on the goal itself and does not
    /// overshoot.
    /// </summary>
    public bool IsAtRest => _y == _goal;

    public static OrderBoard Build(SceneObject flat)
    {
        var board = Ui.Board(flat, Width, Height);
        board.Name = "Order board";
        board.LocalPosition = new(0, HiddenY, -20);
        Ui.Label(board, qzTextManager.GetTextMgName("_602_Order"), TextStyles.Heading with { Size = 36 },
            VEC_POS_TEXT_BOARD.X, VEC_POS_TEXT_BOARD.Y, width: 290, height: 56);
        // Any click closes the board; the cross only says so.
        Ui.Image(board, Symbols.Sticker(Symbol.Close, 64), VEC_POS_CLOSE_BUTTON.X, VEC_POS_CLOSE_BUTTON.Y);
        return board.Add<OrderBoard>();
    }

    public static void LoadSounds() => SoundManager.loadSE(SE.KELU4_MGCOM_GETTIME, SE.SE_JYOUCHU_ICON_FADE_OUT);

    public void Show(FoodData[] order)
    {
        // The earlier order's pictures go first, or they would show through between the new ones.
        _icons?.Destroy();
        _icons = Ui.Group(Object, "Icons", y: -16, z: -1);
        foreach (var (i, food) in order.Index())
            Ui.Image(_icons, BurgerFoods.Picture(food), IconPlaces[order.Length][i].X, IconPlaces[order.Length][i].Y);
    }

    public void SlideIn()
    {
        _goal = 0;
        SoundManager.playSEone(SE.KELU4_MGCOM_GETTIME);
    }

    public void SlideOut()
    {
        // Leave can call this repeatedly, and the sound must not start anew each time.
        if (_goal == HiddenY) return;
        _goal = HiddenY;
        SoundManager.playSEone(SE.SE_JYOUCHU_ICON_FADE_OUT, vol: 0.5f);
    }

    protected override void OnUpdate()
    {
        if (IsAtRest) return;
        _y = Maths.MoveTowards(_y, _goal, HiddenY / F_LIMIT_FADE_BOARD * qzSysDef.qzCOUNT_UP());
        Object.LocalPosition = Object.LocalPosition with { Y = _y };
    }
}
