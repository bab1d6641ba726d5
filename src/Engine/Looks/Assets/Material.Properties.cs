namespace Kelu.Engine;

// The properties by name. A name that the light doesn't know is kept all the same, for components that read it.
public sealed partial class Material
{
    public const string ColorName = "_Color";
    public const string TintName = "_TintColor";
    public const string MottleColorName = "_MottleColor";
    public const string RimColorName = "_RimColor";
    public const string TextureName = "_MainTex";
    public const string GlossName = "_Gloss";
    public const string GlowName = "_Glow";
    public const string MottleShareName = "_MottleShare";
    public const string RimPowerName = "_RimPower";

    Dictionary<string, object?>? _others;

    public Color GetColor(string property) => property switch
    {
        ColorName => Color,
        TintName => Tint,
        MottleColorName => MottleColor,
        RimColorName => RimColor,
        _ => Other<Color>(property),
    };

    public void SetColor(string property, Color value)
    {
        switch (property)
        {
            case ColorName: Color = value; break;
            case TintName: Tint = value; break;
            case MottleColorName: MottleColor = value; break;
            case RimColorName: RimColor = value; break;
            default: (_others ??= [])[property] = value; break;
        }
    }

    public void SetFloat(string property, float value)
    {
        switch (property)
        {
            case GlossName: Gloss = value; break;
            case GlowName: Glow = value; break;
            case MottleShareName: MottleShare = value; break;
            case RimPowerName: RimPower = value; break;
            default: (_others ??= [])[property] = value; break;
        }
    }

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
