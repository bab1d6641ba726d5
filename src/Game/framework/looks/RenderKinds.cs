namespace Kelu.Game;

/// <summary>Whether an object draws models, sprites or both, which decides how it is coloured and faded.</summary>
public enum eRENDER_KIND_DEF
{
    eRENDER_KIND_NONE,
    eRENDER_KIND_MODEL,
    eRENDER_KIND_SPRITE,
    eRENDER_KIND_MODEL_AND_SP,
    eRENDER_KIND_MAX,
}

public enum eSYS_SORTING_LAYER_DEF
{
    eSL_DEFAULT,
    eSL_FOREGROUND,
    eSL_MAX,
}

/// <summary>The shaders of <see cref="qzShader"/>. Despite their names they all keep a material's clay light.</summary>
public enum eSHADER_TYPE_DEF
{
    eQZ_UNLIT_TEXTURE,
    eQZ_UNLIT_TEXTURE_VERTEXCOLOR,
    eQZ_UNLIT_TEXTURE_ANIM,
    eQZ_UNLIT_TRANSPARENT,
    eQZ_OUTLINE,
    eQZ_OUTLINE_TRANSPARENT,
    eQZ_SPECULAR,
    eMOBILE_VERTEXLIT,
    eMAX,
}
