namespace Kelu.Game;

/// <summary>
/// The fixed cameras. The first seven are listed in the order in which they draw; the scene's 3D camera comes third.
/// </summary>
public enum eMODEL_CAMERA_DEF
{
    e2D_Sys_BEFORE, e2D_BEFORE, e2D_COM, e3D_01, e2D_LAST, e2D_Sys_LAST, e2D_DEBUG, e3D, e2D, e2D_Engix, eMAX,
}

public enum eMODEL_CAMERA_TYPE_DEF { NONE, _3D, _2D, MAX }

public enum eMODEL_CAMERA_CLEARFLAG_DEF { SKYBOX, SOLIDCOLOR, DEPTH, NOTHING, MAX }

/// <summary>Which parts of its position a move of the main camera takes from its target.</summary>
public enum eMODEL_CAMERA_MOVE_MODE_POS { NONE, _XYZ, _X, _YZ, MAX }

/// <summary>A move of the main camera takes all of its target's rotation or none.</summary>
public enum eMODEL_CAMERA_MOVE_MODE_ROT { NONE, _XYZ, _X, _YZ, MAX }
