namespace Kelu.Game;

/// <summary>The template on which <see cref="qzScreenShot"/> shows its picture: a quad with a camera of its own.</summary>
public sealed class ScreenShotDisplay : IContent
{
    public const string Path = _Fenk_Folder.MG + "Prefab_MGResult_Screen";
    public const string QuadName = "MGResult_Screen_Quad";
    public const string MaterialName = "MGResult_Screen_Material";

    /// <summary>Over the kitchen and the scene's own 2D camera, under the boards of the common one.</summary>
    public const float CameraDepth = SceneCameras.MainDepth + 7;

    public void Register(Catalogue catalogue) => catalogue.Template(Path, Build);

    static SceneObject Build()
    {
        const eSYS_LAYER_DEF Layer = eSYS_LAYER_DEF.eL_2D_MGRESULT;
        var display = new SceneObject("Prefab_MGResult_Screen") { Layer = (int)Layer };
        display.AddChild(QuadName).Add(new MeshRenderer { Mesh = Mesh.Quad, SharedMaterial = Material.Flat.Clone(MaterialName) });
        SceneCameras.Flat("Scene_2D_Camera_MGResult", Layer, CameraDepth, display);
        display.Add<FillsScreen>();
        return display;
    }

    /// <summary>In a window that has become wider, the picture loses something above and below.</summary>
    public sealed class FillsScreen : Component
    {
        public void Fill()
        {
            var picture = Object.Child(QuadName)!.LocalScale;
            var camera = Object.GetInTree<Camera>()!;
            camera.OrthographicSize = MathF.Min(picture.Y, picture.X / camera.Aspect) / 2;
        }

        protected override void OnUpdate() => Fill();
    }
}
