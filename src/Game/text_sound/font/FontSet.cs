namespace Kelu.Game;

/// <summary>The resource names of a font and of the materials of its letters and their outline.</summary>
internal sealed record FontSet(string Font, string Fill, string Outline, string? Language = null) : IShared
{
    public static readonly FontSet Master = new("qzFontText_Master", "qzFontText_Master_Mat", "qzFontText_Master_OL_Mat");
    public static readonly FontSet Default = new("qzFontText", "qzFontText_Material", "qzFontTextOutline_Material");

    /// <summary>Looks the same in every language, and has one material of its own for letters and outline.</summary>
    public static readonly FontSet Zero = new("qzFontTextZero", "qzFontTextZero", "qzFontTextZero", Language: "en");

    public void Register(Catalogue catalogue)
    {
        catalogue.Asset(_Fenk_Folder.FONT + Font, () => new Font(Font, Language));
        catalogue.Asset(_Fenk_Folder.FONT + Fill, () => Paint(Fill, qzFontText.ShownColorsOf(FONTTEXT_COLOR.BASE).Fill));
        if (Outline != Fill)
            catalogue.Asset(_Fenk_Folder.FONT + Outline, () =>
                Paint(Outline, qzFontText.ShownColorsOf(FONTTEXT_COLOR.BASE).Outline));
    }

    static Material Paint(string name, Color color)
    {
        var material = Material.Flat.Clone(name);
        material.Color = color;
        return material;
    }
}
