namespace Kelu.Engine;

/// <summary>
/// A copy of a component does not take over this field but keeps what its own initialiser gave it:
/// for handles, caches and buffers. On an automatic property write <c>[field: NotCopied]</c>.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class NotCopiedAttribute : Attribute;
