using BodyKind = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_BODY_TYPE;
using HeadKind = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_HEAD_TYPE;

namespace Kelu.Game;

// Which clothes the types and places of the wardrobe stand for.
public sealed partial class task_ColorChangeOne
{
    /// <summary>From here on, the first tables of hats and bodies list the seasons; the last body is the T-shirt.</summary>
    public const int EVENT_ISHOU_TOP_NO = 3;

    /// <summary>The hats among the season costumes.</summary>
    public const int EVENT_ISHOU_SUB_NO_HEAD = 0;

    public static readonly HeadKind[] HeadDefTbl =
    [
        HeadKind._ZUKIN01, HeadKind._ZUKIN02, HeadKind._ZUKIN03, HeadKind._HALLOWEEN, HeadKind._CHRISTMAS, HeadKind._NEWYEAR,
        HeadKind._VALENTINE, HeadKind._SPRING, HeadKind._MOTHERS_DAY, HeadKind._FATHERS_DAY, HeadKind._SUMMER_FESTIVAL,
    ];

    public static readonly HeadKind[] Head2DefTbl =
        [HeadKind._MINZOKU, HeadKind._KIMONO, HeadKind._PATISSIERE, HeadKind._CHINA, HeadKind._CHEERLEADER];

    public static readonly BodyKind[] BodyDefTbl =
    [
        BodyKind._APRON01, BodyKind._APRON02, BodyKind._APRON03, BodyKind._HALLOWEEN, BodyKind._CHRISTMAS, BodyKind._NEWYEAR,
        BodyKind._VALENTINE, BodyKind._SPRING, BodyKind._MOTHERS_DAY, BodyKind._FATHERS_DAY, BodyKind._SUMMER_FESTIVAL,
        BodyKind._AMAZON_T,
    ];

    public static readonly BodyKind[] Body2DefTbl = Wardrobe.Costumes;
}
