namespace Kelu.Game;

/// <summary>Whether the curtain or the white fade is on its way. END is any rest, open or closed.</summary>
public enum SCENE_WHITE_FADE_STATUS { NONE, MOVE, END, MAX }
