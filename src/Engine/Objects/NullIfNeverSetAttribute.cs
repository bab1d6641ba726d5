namespace Kelu.Engine;

/// <summary>
/// The scene object or component in it still counts after its end, so <c>is null</c> and <c>??</c> are right here: a move that is
/// over has been begun, a touched model remains the area. Elsewhere the analyzers want <c>== null</c>.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class NullIfNeverSetAttribute : Attribute;
