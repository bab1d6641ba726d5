namespace Kelu.Game;

/// <summary>Stand-in: knows only which way the layers' cameras look.</summary>
public static class qzModel_Camera
{
    public static bool IsCameraEngixType(eSYS_LAYER_DEF eLayer) =>
        eLayer is eSYS_LAYER_DEF.eL_2D_COM or eSYS_LAYER_DEF.eL_2D_MGRESULT or eSYS_LAYER_DEF.eL_2D_DEBUG;
}
