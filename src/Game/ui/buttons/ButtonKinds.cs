namespace Kelu.Game;

/// <summary>Whether a button is hidden, appearing, disappearing or waiting for a touch.</summary>
public enum BUTTON_MODE_DEF { NONE, IN, OUT, WAIT, TOUCH, MAX }

/// <summary>The sounds of a button. KETTEI is a decision.</summary>
public enum BUTTON_SE_DEF { NONE, KETTEI, CANCEL, ERROR, MAX }

/// <summary>The look of a button: pressed, normal or disabled.</summary>
public enum BUTTON_TYPE_DEF { ON, OFF, NOTOUCH, MAX }
