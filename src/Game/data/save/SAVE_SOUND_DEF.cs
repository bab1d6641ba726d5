namespace Kelu.Game;

/// <summary>The channels whose volume and mute are saved.</summary>
public enum SAVE_SOUND_DEF { NONE, _BGM, _SE, MAX }
