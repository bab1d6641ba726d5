namespace Kelu.Game;

/// <summary>The side to which a jump's arc bulges: U is plus, D is minus.</summary>
public enum eCIRCLE_JUMP_DIR
{
    eCIRCLE_JUMP_DIR_U_X,
    eCIRCLE_JUMP_DIR_U_Y,
    eCIRCLE_JUMP_DIR_U_Z,
    eCIRCLE_JUMP_DIR_D_X,
    eCIRCLE_JUMP_DIR_D_Y,
    eCIRCLE_JUMP_DIR_D_Z,
    eCIRCLE_JUMP_DIR_MAX,
}

public enum eCIRCLE_JUMP_AXIS { _eX, _eY, _eZ, _MAX }

public enum eCIRCLE_JUMP_PROC
{
    eCIRCLE_JUMP_PROC_NOT_INIT,
    eCIRCLE_JUMP_PROC_EXECUTE,
    eCIRCLE_JUMP_PROC_STOP,
    eCIRCLE_JUMP_PROC_RELEASE,
    eCIRCLE_JUMP_PROC_END,
    eCIRCLE_JUMP_PROC_MAX,
}
