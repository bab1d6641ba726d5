using static Kelu.Game.Menu_Fishing_Tbl;
using static Kelu.Game.Menu_Fishing_Tbl.FISH_TYPE;

namespace Kelu.Game;

/// <summary>
/// Shows whatever can be caught on flat boards, pictured from its model. Its nose points to the left. Take <see cref="Template"/>
/// for the template that the functions want.
/// </summary>
public sealed class Menu_Fishing_Prefab_Tbl : Component
{
    /// <summary>How large a catch may be at scale 1, and the same for its icon.</summary>
    public const float FishWidth = 230, FishHeight = 190, IconWidth = 92, IconHeight = 52;

    const float Pitch = 8;

    /// <summary>The ordinary fish shrink from the first to the last of each build.</summary>
    static readonly float[] FISH_NORMAL_SCA = [1, 0.85f, 0.7f, 0.55f, 0.4f, 1, 0.85f, 0.7f, 0.55f, 0.4f];

    /// <summary>The brown one is warmer than life, so that it shows under water.</summary>
    static readonly Color[] FISH_NORMAL_COL =
        [Catches.Blue, Catches.Purple, Catches.Black, Catches.Yellow, Color.Lerp(Catches.Brown, Palette.Tangerine, 0.5f),
            Catches.Red, Catches.Navy, Catches.Pink, Catches.LightBlue, Catches.YellowGreen];

    static readonly Vector2[] FISH_NORMAL_MOUTH =
        [new(0.1f, 0.47f), new(0.1f, 0.39f), new(0.1f, 0.49f), new(0.11f, 0.43f), new(0.11f, 0.47f),
            new(0.1f, 0.43f), new(0.1f, 0.49f), new(0.25f, 0.48f), new(0.1f, 0.47f), new(0.11f, 0.48f)];

    /// <summary>By <see cref="FISH_TYPE"/>.</summary>
    public Sprite[] m_spriteFish = [], m_spriteFishIcon_Normal = [];

    /// <summary>One for all rare catches: which it is stays a surprise.</summary>
    public Sprite m_spriteFishIcon_Rare = null!;

    public static SceneObject Template => SceneObject.Template(static () =>
    {
        var types = Enumerable.Range(0, (int)MAX).Select(static type => (FISH_TYPE)type);
        return Ui.Group(null, "Catches").Add(new Menu_Fishing_Prefab_Tbl
        {
            m_spriteFish = [.. types.Select(PictureOf)],
            m_spriteFishIcon_Normal =
                [.. getFishTypeListByCategory(FISH_CATEGORY.NORMAL)
                    .Select(static type => PictureOf(type, IconWidth, IconHeight))],
            m_spriteFishIcon_Rare = RareIcon(),
        }).Object;
    });

    /// <summary>The picture of a catch, to be shown at its <see cref="ScaleOf"/>.</summary>
    public static Sprite PictureOf(FISH_TYPE type) => PictureOf(type, FishWidth * Boost(type), FishHeight * Boost(type));

    /// <summary>How large a catch is among its like.</summary>
    public static float ScaleOf(FISH_TYPE type) =>
        GetFishNoByCategory(FISH_CATEGORY.NORMAL, type) is >= 0 and var normal ? FISH_NORMAL_SCA[normal] : 1;

    /// <summary>Where an ordinary fish's mouth is on its picture, as shares of width and height.</summary>
    public static Vector2 MouthOf(FISH_TYPE type) => FISH_NORMAL_MOUTH[GetFishNoByCategory(FISH_CATEGORY.NORMAL, type)];

    /// <summary>The picture of a catch, which just fills the given size.</summary>
    public static Sprite PictureOf(FISH_TYPE type, float width, float height)
    {
        var model = ModelOf(type);
        return Photos.Of("catch", width, height, place => place.Part("Catch", Materials.Wet, Meshes.Of(model)), type, Pitch);
    }

    /// <summary>A catch as large as it is among its like.</summary>
    public static SceneObject? GetFishObject(SceneObject? objPrefab, FISH_TYPE eFishType)
    {
        if (objPrefab?.Get<Menu_Fishing_Prefab_Tbl>() is not { } table || eFishType >= MAX) return null;
        return Ui.Image(null, table.m_spriteFish[(int)eFishType], name: $"{eFishType}").Object.Scaled(ScaleOf(eFishType));
    }

    /// <summary>The colour by which a catch can be told while it is still on the hook. All rare ones are golden.</summary>
    public static Color ColorOf(FISH_TYPE eFishType) => getFishData(eFishType).m_eCategory switch
    {
        FISH_CATEGORY.NORMAL => FISH_NORMAL_COL[GetFishNoByCategory(FISH_CATEGORY.NORMAL, eFishType)],
        FISH_CATEGORY.RARE => Palette.Sunshine,
        _ => Palette.SteelShade,
    };

    /// <summary>The icon of a catch; rubbish has none.</summary>
    public static SceneObject? GetFishIcon(SceneObject? objPrefab, FISH_TYPE eFishType)
    {
        if (objPrefab?.Get<Menu_Fishing_Prefab_Tbl>() is not { } table || eFishType >= MAX) return null;
        return getFishData(eFishType).m_eCategory switch
        {
            FISH_CATEGORY.NORMAL =>
                Icon(table.m_spriteFishIcon_Normal[GetFishNoByCategory(FISH_CATEGORY.NORMAL, eFishType)]),
            FISH_CATEGORY.RARE => Icon(table.m_spriteFishIcon_Rare),
            _ => null,
        };

        static SceneObject Icon(Sprite sprite) => Ui.Image(null, sprite, name: "FishIcon").Object;
    }

    /// <summary>Small fish are pictured larger than life, so that one can still see them when they are scaled down.</summary>
    static float Boost(FISH_TYPE type) => 1 / MathF.Sqrt(ScaleOf(type));

    static int GetFishNoByCategory(FISH_CATEGORY category, FISH_TYPE type) =>
        Array.IndexOf(getFishTypeListByCategory(category), type);

    /// <summary>A golden fish under a star, which is none of the rare ones.</summary>
    static Sprite RareIcon() => Painter.Sprite("RareCatch", IconWidth + 24, IconHeight + 24, static p =>
    {
        var fish = Figure.Oval(58, 34).At(-8, -2) + Figure.Polygon((14, -2), (36, 15), (31, -2), (36, -19)).Grown(3);
        p.Sticker(fish, Slabs.Fair, 3).Fill(Figure.Circle(3.4f).At(-24, 3), Palette.Text)
            .Sticker(Figure.Star(13).At(8, 12), new(Palette.Enamel, Palette.Butter, Palette.Tangerine), 3);
    });

    static Func<Shape> ModelOf(FISH_TYPE type) => type switch
    {
        BURI_BLUE => Catches.BlueFish,
        BURI_PURPLE => Catches.PurpleFish,
        BURI_BLACK => Catches.BlackFish,
        BURI_YELLOW => Catches.YellowFish,
        BURI_BROWN => Catches.BrownFish,
        TAI_RED => Catches.RedFish,
        TAI_NAVY => Catches.NavyFish,
        TAI_PINK => Catches.PinkFish,
        TAI_LIGHTBLUE => Catches.SkyBlueFish,
        TAI_YELLOWGREEN => Catches.GreenFish,
        MANBOU => Catches.Sunfish,
        MAGURO => Catches.Tuna,
        KAJIKI => Catches.Swordfish,
        SYATIHOKO => Catches.RoofFish,
        TAKO => Catches.Octopus,
        SHIRAKANSU => Catches.Coelacanth,
        OMAR_EBI => Catches.Lobster,
        TAIYAKI => Catches.FishCake,
        AROWANA => Catches.Arowana,
        KING_SAMON => Catches.KingSalmon,
        DORADO => Catches.Dorado,
        KOINOBORI => Catches.CarpStreamer,
        NISHIKIGOI => Catches.Koi,
        BLACKBUS => Catches.BlackBass,
        NAMAZU => Catches.Catfish,
        KAPPA => Catches.Kappa,
        NAGAGUTU => Catches.Boot,
        _ => Catches.Can,
    };
}
