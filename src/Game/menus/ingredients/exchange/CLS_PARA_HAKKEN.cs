namespace Kelu.Game;

/// <summary>A discovery: the main and the side recipe that went together.</summary>
public sealed record CLS_PARA_HAKKEN(RECIPE_NO_DEF m_eRecipeNo_Main, RECIPE_NO_DEF m_eRecipeNo_Sub) : IShared;
