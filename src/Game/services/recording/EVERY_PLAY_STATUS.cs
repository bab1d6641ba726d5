namespace Kelu.Game;

/// <summary>The commentary of a video recording: none, by microphone, or with the face camera.</summary>
public enum EVERY_PLAY_STATUS { NONE, MIK, FACE, MAX }
