namespace Kelu.Tests;

/// <summary>A run with the game's services and the lasting Kelu, who has started and is waiting.</summary>
public abstract class CharacterTest : GameTest
{
    protected CharacterTest()
    {
        Launch.StartServices();
        Cook = Enter(() => Characters.Kelu());
        Hand.Frames(3);
    }

    protected keluControl Cook { get; }

    protected static keluControl Enter(Func<keluControl> build) => keluControl.Entry(SceneObject.Template(() => build().Object));

    protected static bool Shows(keluControl character, string part) =>
        character.Object.Descendant(part) is { ActiveInTree: true };

    /// <summary>The name of the picture on a part of the model.</summary>
    protected string PictureOn(string part) => Cook.Object.Descendant(part)!.Get<MeshRenderer>()!.SharedMaterial.Texture!.Name;
}
