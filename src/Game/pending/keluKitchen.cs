/*
 * Accepts requests to texture or destroy the kitchen and does nothing.
 */
namespace Kelu.Game;

/// <summary>The kitchen set.</summary>
public sealed class keluKitchen : Component
{
    public sealed class LOAD_DATA;

    public const string TemplatePath = "";

    public static void SetTexture() { }

    public static void Destroy_Kitchen() { }
}
