namespace Kelu.Game;

/// <summary>Registers the templates of step items: the common ones, and for games their own.</summary>
public sealed class StepItems : IContent
{
    /// <summary>Serves for every item without a template, and shows nothing.</summary>
    public const string Blank = "MENU_GameSelect_000_00";

    /// <summary>The cutting board, the one item that step select itself puts out.</summary>
    public const string Board = "MENU_GameSelect_Manaita00";

    /// <summary>
    /// Registers an item whose models <paramref name="build"/> adds as children of the object that it is given.
    /// </summary>
    public static void Register(Catalogue catalogue, string name, Action<SceneObject> build) =>
        catalogue.Template(_Fenk_Folder.MGSELECT_ITEM + name, () =>
        {
            var root = new SceneObject(name);
            build(root);
            return root.Add(new Menu_GameSelect_Item { IsBlank = name == Blank }).Object;
        });

    public void Register(Catalogue catalogue)
    {
        Register(catalogue, Blank, _ => { });
        Register(catalogue, Board, root =>
        {
            Tool_Common.Load(eRES_TOOL_COMMON.tool_manaita_00)!.Copy(root);
            // Without one it would be given a ball, against which the food of a game could bump.
            root.Add(new BoxCollider { Size = new(40, 1, 22), Enabled = false });
        });
    }
}
