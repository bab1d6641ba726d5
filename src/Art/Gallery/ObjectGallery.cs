/*
 * Runs a belt of dishes to show templates, routines and the time scale. Register files BuildPlate
 * under PlatePath, and Belt looks the template up by the same path. Belt's routine places a copy
 * at the left end at intervals and gives it a dish; from there Plate moves the copy along and
 * destroys it past the right end. Belt also slows time while a finger is down.
 */
namespace Kelu.Art;

/// <summary>
/// The gallery page of the engine's core: a template, a routine that copies it, copies that end themselves, and the time scale.
/// </summary>
sealed class ObjectGallery : IContent
{
    const string PlatePath = "Gallery/Plate";
    const float BeltEnd = 640, SlowMotion = 0.2f;

    static readonly string[] Dishes = ["sushi", "shortcake", "rice_ball", "custard", "dango"];

    public void Register(Catalogue catalogue)
    {
        catalogue.Scene("Gallery_Objects", Page);
        catalogue.Template(PlatePath, BuildPlate);
    }

    static void Page()
    {
        var page = GalleryPage.Flat("Templates, routines and time", Palette.TileTop);
        Ui.Backdrop(page, BackdropPattern.Gingham, Palette.Coral);
        Ui.Image(page, UiSprites.Card(2 * BeltEnd, 200), y: 20);
        Ui.Label(page, "Hold a finger down for slow motion.", TextStyles.Caption, y: -170, width: 760);
        Ui.Group(page, "Belt", y: 20).Add<Belt>();
    }

    // In each copy, Food is that copy's own picture.
    static SceneObject BuildPlate()
    {
        var plate = Ui.Image(null, UiSprites.Well(150, 150, corner: 75), name: "Plate").Object;
        return plate.Add(new Plate { Food = Ui.Picture(plate, Dishes[0], 110) }).Object;
    }

    sealed class Belt : Component
    {
        protected override void OnStarted() => StartRoutine(Serve());

        protected override void OnUpdate() => Time.Scale = Input.Touches.IsEmpty ? 1 : SlowMotion;

        /// <summary>
        /// The time scale outlives the belt, so without this a page left with a finger down would
        /// pass its slow motion on to what comes next.
        /// </summary>
        protected override void OnDestroyed() => Time.Scale = 1;

        IEnumerator<Wait> Serve()
        {
            var template = Resources.Template(PlatePath)!;
            for (int served = 0; ; served++)
            {
                // At 280 units a second, a plate every 0.7 seconds leaves 196 between them. A
                // crossing of 1280 takes about 4.6 seconds, so some seven are under way.
                var plate = template.Copy(Object).At(-BeltEnd, 0, 0).Get<Plate>()!;
                plate.Food.Sprite = Pictures.Shadowed(Dishes[served % Dishes.Length], 110);
                yield return Wait.Seconds(0.7f);
            }
        }
    }

    sealed class Plate : Component
    {
        const float Speed = 280;

        public SpriteRenderer Food = null!;

        protected override void OnUpdate()
        {
            Object.LocalPosition += Vector3.UnitX * Speed * Time.Delta;
            // The swing follows the place on the belt instead of the clock, so it slows down with
            // the plate.
            Food.Object.LocalAngles = new(0, 0, 8 * Maths.Sin(Object.LocalPosition.X * 2));
            if (Object.LocalPosition.X > BeltEnd) Object.Destroy();
        }
    }
}
