namespace Kelu.MiniGames.MG078;

// What the rules fix. Times are seconds unless they say otherwise.
sealed partial class MG078_Oven
{
    const float BURN_MULT = 3.25f, BURN_SPEED = 1 / BURN_MULT, BURN_TIME = 1.35f * BURN_MULT, NG_TIME = BURN_TIME;
    const float DOOR_SPEED = 2, SWITCH_OFF_SPEED = 3;
    const float ENTRY_TIME = 0.6f, ENTER_TIME = 1, DOWN_TIME = 0.5f, ENTER_WAIT_TIME = 0.6f;
    const float KIRA_WAIT_TIME = 0.4f, KIRA_TIME = 1, END_WAIT_TIME = 1, STOP_WAIT_TIME = 0.5f;
    const float CAMERA_MOVE_TIME = 30, ENTER_CAMERA_FRAMES = 15 * ENTER_TIME;

    /// <summary>The tray's depth before it is pushed in, and its heights: before the closed door, and carried in.</summary>
    const float WAIT_Z = 46, WAIT_Y = 2.5f, CARRIED_Y = 5;

    /// <summary>By difficulty: none, easy, normal, hard.</summary>
    static readonly float[] meterFrame = [1, 2, 1.2f, 1], areas = [1, 2, 1.2f, 1];

    static readonly MOVE_CAMERA_PARA OpenCamera = new(196, new(-140, 18, 0), new(345, 0, 0));
    static readonly MOVE_CAMERA_PARA EnterCamera = new(93, new(-140, 24, 0), new(346, 0, 0));
    static readonly MOVE_CAMERA_PARA WaitCloseCamera = new(170, new(-140, 14, 0), new(347.9f, 0, 0));
    static readonly MOVE_CAMERA_PARA CloseCamera = new(126, new(-146, 24, 0), new(350, 0, 0));
    static readonly MOVE_CAMERA_PARA BurningCamera = new(84, new(-140, 16, 0), new(333, 0, 0));

    static readonly MG078_VARIANT[] Variants =
    [
        new(20, 270), new(21, 180), new(0, 120), new(16, 210), new(4, 120), new(22, 180), new(23, 120),
        new(24, 210), new(12, 120), new(13, 180), new(10, 210), new(25, 180), new(26, 210), new(27, 210),
    ];

    /// <param name="MG078_IngredNo">The number of the food.</param>
    /// <param name="MG078_AreaRot">The middle of the best zone, in degrees clockwise from the top.</param>
    sealed record MG078_VARIANT(int MG078_IngredNo, float MG078_AreaRot) : IShared
    {
        /// <summary>In frames.</summary>
        public int gameTime => 1200;
    }
}
