namespace Kelu.Game;

/// <summary>How far an advert has loaded.</summary>
public enum eAdLoadState { NONE, LOADING, DONE, ERROR, MAX }

/// <summary>How the showing of an advert stands: DONE with its reward, CLOSE without.</summary>
public enum eAdState { NONE, RUNNING, DONE, CLOSE, MAX }
