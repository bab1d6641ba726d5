namespace Kelu.Game;

/// <summary>
/// The word of a bonus pop-up: great, too many, too soon, too late, too strong, too weak, a game's name, none, lost, hit, too
/// fast.
/// </summary>
public enum eMG_BONUS_PIC_TYPE
{
    _NORMAL, _OOSUGI, _HAYAI, _OSOI, _TUYOSUGI, _YOWASUGI, _MGNAME, _GET, _LOST, _HIT, _TOO_FAST, _MAX
}

/// <summary>How much fuss a bonus pop-up makes: all, a smaller board without the voice, or no sound at all.</summary>
public enum eMG_BONUS_MODE { _NORMAL, _SCALE_HALF_NO_VOICE, _MODEL_ANIM_ONLY, _MAX }

/// <summary>The board behind the word of a bonus pop-up.</summary>
public enum eMG_BONUS_BOARD { _NOMAL, _GET, _LOST, _HIT, _MAX }
