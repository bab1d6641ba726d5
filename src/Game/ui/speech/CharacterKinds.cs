namespace Kelu.Game;

/// <summary>The people who speak to the player beside Kelu and Brom.</summary>
public enum CHARA_DATA { NONE, BOY, MAN, GIRL, WOMAN, MAX }

/// <summary>A smile and a laugh.</summary>
public enum CHARA_FACE_TYPE { NONE, _01, _02, MAX }
