namespace Kelu.Engine;

/// <summary>
/// Marks data that is shared as it is: copies of a template point at the same one, and a fresh start leaves it alone.
/// </summary>
public interface IShared;
