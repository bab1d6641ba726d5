namespace Kelu.MiniGames.MG010;

/// <summary>The steps of the game.</summary>
enum MG010_MOVE_
{
    /// <summary>A hand holds the lump and waits for its tap.</summary>
    MEAT_THROW_COMMAND = 0,
    MEAT_THROW_MOVE = 1,

    /// <summary>The lump has dropped or bounced off.</summary>
    MEAT_NG_WAIT = 2,
    THROW_RESET = 3,

    /// <summary>A new lump falls in from above.</summary>
    RESET_MEAT_IN = 5,
    CLEAR_ANIM = 6,

    /// <summary>The hands are away at bowl and plate.</summary>
    GO_NEXT_MEAT = 7,
    MOVE_THROW_POS = 8,
    END = 9,
}

enum Tip { Toss, Again, Nearly, Hurry, Dropped, Bounced }

enum MG010_HAND_KIND { L, R }

enum MG010_HAND_ANIM_NO { THROW, OUT, IN, THROW_RETURN }

enum MG010_INGRED_STATE { THROW_WAIT, THROW_MOVE, PRE_NG_ANIM, HIT_OUT, ON_HAND, RESTART_FALL, RELEASE }

/// <summary>What the physics step does with a lump: hold it still, push it away, or leave it alone.</summary>
enum MG010_INGRED_FIXED { RESET, OUT_START, NONE }
