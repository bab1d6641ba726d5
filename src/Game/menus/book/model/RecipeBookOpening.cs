namespace Kelu.Game;

/// <summary>Where the player left the recipe book, and what has come since.</summary>
public sealed record RecipeBookOpening
{
    /// <summary>The open pages of the main and the side recipes.</summary>
    public required int MainPage { get; init; }
    public required int SidePage { get; init; }

    /// <summary>The chosen recipes.</summary>
    public required RECIPE_NO_DEF Main { get; init; }
    public required RECIPE_NO_DEF Side { get; init; }
    public required eCM_TYPE Mode { get; init; }

    /// <summary>A hidden recipe and a tool's colour that the player has just won.</summary>
    public required RECIPE_NO_DEF Found { get; init; }
    public required eTOOL_CHG_COLOR_DEF NewTool { get; init; }

    public bool IsNextDay { get; init; }
    public bool HasLoginBonus { get; init; }
    public RECIPE_NO_DEF LoginBonus { get; init; } = RECIPE_NO_DEF.NONE;
    public QZ_FILE_SERVER_DATA?[] LoginBonusIcons { get; init; } = [];

    public bool IsAfterRecipe { get; init; }
    public bool IsAfterDojo { get; init; }
    public bool HasDojoOpened { get; init; }

    /// <summary>After a recipe has been rented, the book turns to its page, unless that is to be skipped.</summary>
    public bool IsAfterRental { get; init; }
    public bool SkipsRentalPage { get; init; }
}
