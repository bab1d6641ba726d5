/*
 * Turns a kind of ingredient item into its picture, using the number of the enum as an index into
 * the array that the template fills from its list of names. A missing object, a missing component
 * or a number outside the array gives null.
 */
namespace Kelu.Game;

/// <summary>Holds the picture of each kind of ingredient item ("foodon").</summary>
public sealed class Data_Foodon : Component
{
    /// <summary>
    /// The order is the key: 0 is the basket, 1 the rice and 10 the milk, so a name put in between
    /// would shift the pictures of all later kinds.
    /// </summary>
    static readonly string[] PictureNames =
        ["basket", "cooked_rice", "red_apple", "bread", "cut_of_meat", "steaming_bowl", "broccoli", "fish", "candy", "egg",
            "glass_of_milk"];

    /// <summary>By <see cref="keluFoodon.eFOODON_TYPE"/>.</summary>
    public Sprite[] p_FoodonIconData = [];

    /// <summary>Its pictures are 48 units wide.</summary>
    public static SceneObject Template => SceneObject.Template(() => new SceneObject(nameof(Data_Foodon))
        .Add(new Data_Foodon { p_FoodonIconData = [.. PictureNames.Select(name => Pictures.Shadowed(name, 48))] }).Object);

    public static Sprite? GetIconData(SceneObject? in_Obj, keluFoodon.eFOODON_TYPE in_FoodonType)
    {
        if (in_Obj == null) return null;
        var data = in_Obj.Get<Data_Foodon>();
        if (data == null) qzDebug.Warning($"Data_FoodonIconに、Data_FoodonIconコンポーネントが無いObjectを渡しています:{in_Obj.Name}");
        return data?.p_FoodonIconData.ElementAtOrDefault((int)in_FoodonType);
    }

    public static SceneObject? GetIconDataObj(SceneObject? in_Obj, keluFoodon.eFOODON_TYPE in_FoodonType) =>
        GetIconData(in_Obj, in_FoodonType) is { } sprite ? qzSprite.EntrySprite(sprite) : null;
}
