namespace Kelu.Game;

/// <summary>The outcome of applying a configuration file.</summary>
public enum KELU_JSON_STATE { NONE, SUCCESS, ERROR, MAX }

/// <summary>How renting recipes from friends is limited.</summary>
public enum FB_RENTAL_LIMIT_MODE { NONE, OFF, ONLY, ALL, MAX }
