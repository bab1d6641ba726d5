namespace Kelu.Game;

/// <summary>The layers of scene objects. Each camera draws one; <see cref="qzModel_Camera"/> knows which.</summary>
public enum eSYS_LAYER_DEF
{
    eL_DEFALUT = 0,
    eL_2D_BEFORE = 8,
    eL_3D = 9,
    eL_2D = 10,
    eL_3D_01 = 11,
    eL_2D_LAST = 12,
    eL_2D_COM = 13,
    eL_LAYER00 = 14,
    eL_LAYER01 = 15,
    eL_LAYER02 = 16,
    eL_2D_MGRESULT = 17,
    eL_3D_MGRESULT = 18,
    eL_2D_DEBUG = 29,
    eL_2D_SYS_BEFORE = 30,
    eL_2D_SYS_LAST = 31,
}
