/*
 * Hands out the grill's coal and food places by index, both through the same lookup in Prop.
 */
namespace Kelu.Game;

/// <summary>The charcoal grill with its places for coals (sumi) and food.</summary>
public sealed class tool_grill_00 : Component
{
    const string NoSuchPlace = "idx is over!!!";

    public SceneObject[] m_objLocates_Sumi = [];
    public SceneObject[] m_objLocates_Food = [];

    public static tool_grill_00 Entry(SceneObject template, SceneObject? parent, Vector3 position) =>
        Prop.Entry<tool_grill_00>(template, parent, position);

    /// <summary>
    /// The result can be null, so check it. With 3 places the array holds n from 0 to 2.
    /// </summary>
    public SceneObject? GetLocate_Sumi(int n) => Prop.Locator(m_objLocates_Sumi, n, NoSuchPlace);

    public int GetLocateNum_Sumi() => m_objLocates_Sumi.Length;

    public SceneObject? GetLocate_Food(int n) => Prop.Locator(m_objLocates_Food, n, NoSuchPlace);

    public int GetLocateNum_Food() => m_objLocates_Food.Length;
}
