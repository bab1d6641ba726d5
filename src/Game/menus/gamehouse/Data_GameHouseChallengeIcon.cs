namespace Kelu.Game;

/// <summary>The categories of challenge games, pictured by their attractions, handed out on a template object.</summary>
public sealed class Data_GameHouseChallengeIcon : Component
{
    /// <summary>The width of a picture, without the room for its shadow.</summary>
    public const float IconSize = 100;

    /// <summary>By <see cref="CHALLENGE_SELECT_KIND"/>, the picture puzzles last.</summary>
    public Sprite[] p_IconData = [];

    public static SceneObject Template => SceneObject.Template(Build);

    public static Sprite? GetIconData(SceneObject? in_Object, CHALLENGE_SELECT_KIND in_Kind) =>
        in_Object == null ? null : in_Object.Get<Data_GameHouseChallengeIcon>()?.GetIconData_Local(in_Kind);

    public Sprite? GetIconData_Local(CHALLENGE_SELECT_KIND in_Kind) => p_IconData.ElementAtOrDefault((int)in_Kind);

    static SceneObject Build()
    {
        var root = new SceneObject("GameHouseChallengeIcon");
        root.Add(new Data_GameHouseChallengeIcon
        {
            p_IconData = [.. Enum.GetValues<CHALLENGE_SELECT_KIND>().Distinct().SkipLast(1)
                .Select(kind => Attractions.Picture(MENU_GameHouse_Tbl.GetGAMEHOUSE_KIND(kind), IconSize))],
        });
        return root;
    }
}
