namespace Kelu.Game;

/// <summary>Whether a ray from the screen met something, and where in the world; zero if it did not.</summary>
public readonly record struct ScreenUtilResult(bool m_bResult, Vector3 m_vec3HitPosition);
