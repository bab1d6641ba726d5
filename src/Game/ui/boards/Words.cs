namespace Kelu.Game;

/// <summary>What a caption says: a string, or an identifier of the text tables, which is looked up at once.</summary>
public readonly record struct Words(string? Text)
{
    public static implicit operator Words(string? text) => new(text);

    public static implicit operator Words(eKELU_TEXT id) => new(keluTextTable.Get(id));

    public static implicit operator Words(eKELU_SYS_TEXT id) => new(SysText.Get(id));
}
