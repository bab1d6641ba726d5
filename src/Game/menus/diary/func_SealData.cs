namespace Kelu.Game;

/// <summary>The stickers of one set.</summary>
public sealed class SEAL_DATA : IShared
{
    public Sprite[] SpriteData = [];
}

/// <summary>The stickers of the diary by set ("category") and number ("kind"), and a picture for each set.</summary>
public sealed class func_SealData : Component
{
    public SEAL_DATA[] p_SealData = [];
    public Sprite[] p_TitleSealData = [];
    public float[] p_TitleSealSize = [];

    public Sprite? GetSealSpriteData(int in_Category, int in_Kind) =>
        p_SealData.ElementAtOrDefault(in_Category)?.SpriteData.ElementAtOrDefault(in_Kind);

    public float GetTitleSealSize(int in_Category) =>
        in_Category < p_TitleSealSize.Length ? p_TitleSealSize[in_Category] : 1;

    public SEAL_DATA GetSealData(int in_Category) => p_SealData[in_Category];

    public Sprite GetTitleSealData(int in_Category) => p_TitleSealData[in_Category];
}
