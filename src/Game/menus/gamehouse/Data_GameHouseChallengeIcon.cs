namespace Kelu.Game;

/// <summary>The pictures of the categories of challenge games, handed out on a template object.</summary>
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
            p_IconData =
            [
                Pictures.Hinted("cooking", "sports_medal", IconSize),
                Pictures.Hinted("red_paper_lantern", "party_popper", IconSize),
                Pictures.Hinted("brain", "light_bulb", IconSize),
                Pictures.Hinted("hatching_chick", "seedling", IconSize),
                Pictures.Hinted("broom", "basket", IconSize),
                Pictures.Hinted("shopping_bags", "ice_cream", IconSize),
                Pictures.Hinted("framed_picture", "puzzle_piece", IconSize),
            ],
        });
        return root;
    }
}
