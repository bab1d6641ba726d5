namespace Kelu.Engine;

// The properties by name. A name that the light doesn't know is kept all the same, for components that read it.
public sealed partial class Material
{
    public const string TextureName = "_MainTex";

    Dictionary<string, object?>? _others;

    public Texture? GetTexture(string property) => property == TextureName ? Texture : Other<Texture>(property);

    public void SetTexture(string property, Texture? value)
    {
        if (property == TextureName)
            Texture = value;
        else
            (_others ??= [])[property] = value;
    }

    T? Other<T>(string property) => _others?.GetValueOrDefault(property) is T value ? value : default;
}
