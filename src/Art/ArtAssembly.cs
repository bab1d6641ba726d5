namespace Kelu.Art;

/// <summary>Names the assembly of the art kit.</summary>
public static class ArtAssembly;
