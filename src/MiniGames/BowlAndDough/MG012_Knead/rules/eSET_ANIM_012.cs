namespace Kelu.MiniGames.MG012;

/// <summary>A kneading gesture, and the number of its animation for hand and dough.</summary>
enum eSET_ANIM_012 { NONE, LEFT, RIGHT, DOWN, UP, ROLL_L, ROLL_R, MAX }

/// <summary>What each gesture means on the screen.</summary>
static class Gestures
{
    extension(eSET_ANIM_012 gesture)
    {
        public bool IsCircle => gesture is eSET_ANIM_012.ROLL_L or eSET_ANIM_012.ROLL_R;

        /// <summary>Where a swipe goes, in degrees counter-clockwise from the right.</summary>
        public float Direction => gesture switch
        {
            eSET_ANIM_012.UP => 90,
            eSET_ANIM_012.LEFT => 180,
            eSET_ANIM_012.DOWN => 270,
            _ => 0,
        };

        public eLINE_MOVE_TYPE ArrowMove => gesture switch
        {
            eSET_ANIM_012.LEFT => eLINE_MOVE_TYPE.LEFT,
            eSET_ANIM_012.RIGHT => eLINE_MOVE_TYPE.RIGHT,
            eSET_ANIM_012.DOWN => eLINE_MOVE_TYPE.DOWN,
            eSET_ANIM_012.UP => eLINE_MOVE_TYPE.UP,
            eSET_ANIM_012.ROLL_L => eLINE_MOVE_TYPE.TURN,
            _ => eLINE_MOVE_TYPE.ROLL,
        };
    }
}
