/*
 * Builds two pages for looking over faces and costumes. FacesPage lays eyes and mouths out as a
 * flat grid, while CostumesPage hands DressInTurn to the stage, which creates the dressed figures
 * one by one as the scene runs. In DressInTurn the order of load, Entry and wait matters, because
 * the next load overwrites what the last figure is dressed from.
 */
using BodyKind = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_BODY_TYPE;
using HeadKind = Kelu.Game.eKELU_SAVE_USE_ITEM_KELUISHOU_HEAD_TYPE;

namespace Kelu.Game;

// The pages of faces and costumes
sealed partial class CharacterGallery
{
    const int CostumeColumns = 11;

    static void FacesPage()
    {
        var page = GalleryPage.Flat("Faces", Paper);
        FaceStyle[] styles = [FaceStyle.Kelu, FaceStyle.Brom];
        foreach (var (row, style) in styles.Index())
        {
            // Eleven tiles make a line and each style has two: Kelu's picture 0 stands at x −505,
            // y 196, her picture 11 below it at y 68, and Brom's first at y −60. Mouths start over
            // when there are fewer of them than eyes.
            for (int i = 0; i < style.LeftEyes.Length; i++)
            {
                var tile = Ui.Image(page, UiSprites.Card(92, 112, Palette.KeluSkin), (i % 11 - 5) * 101,
                    196 - 128 * (2 * row + i / 11)).Object;
                Ui.Image(tile, new Sprite(style.RightEyes[i], 5.4f), -21, 22);
                Ui.Image(tile, new Sprite(style.LeftEyes[i], 5.4f), 21, 22);
                Ui.Image(tile, new Sprite(style.Mouths[i % style.Mouths.Length], 5.4f), 0, -24);
            }
        }
        // The portraits take the last place in each style's second line, which is free while a
        // style has fewer than 22 eye pictures.
        Ui.Image(page, Portraits.Kelu(104), 505, 72);
        Ui.Image(page, Portraits.Brom(104), 505, -188);
    }

    static void CostumesPage()
    {
        var stage = Stage("Costumes", viewHeight: 470);
        stage.Play(DressInTurn());
    }

    // The characters share one set of buffers, so each is made when its costume has been loaded and the one before is dressed.
    static IEnumerator<Wait> DressInTurn()
    {
        int count = 0;
        keluControl Next(keluControl character)
        {
            character.Object.At(GalleryPage.InRow(count % CostumeColumns, CostumeColumns, 74, 0)
                .WithY(76 - 146 * (count++ / CostumeColumns)));
            return character;
        }

        var kelu = SceneObject.Template(() => Characters.SceneKelu().Object);
        var loader = SceneObject.Template(() => Characters.SceneKelu().Object).Get<keluControl>()!;
        for (int i = 0; i < 25; i++)
        {
            var body = i < (int)BodyKind._BROM ? (BodyKind)i : (BodyKind)(i % 3);
            // From the fourth figure on, a body gets the head whose enum name equals its own. The
            // first three, and bodies without such a namesake, take head i % 3.
            var head = i >= 3 && Enum.TryParse(body.ToString(), out HeadKind own) ? own : (HeadKind)(i % 3);
            // A body may lack a colour: figure 10 asks for colour 4 and takes 0 if the table has
            // no such row.
            int color = keluControlTbl.GetKeluTbl(body, i % 6) is null ? 0 : i % 6;
            int jewels = i < 18 ? 0 : i % 5 + 1;
            loader.Load_KeluIshouData(body, color, head, head.IsHood ? i % 6 : 0, i < 9 ? i / 8 : i % 10);
            loader.Load_KeluAcce(jewels, jewels, jewels, Math.Max(0, i - 17), i % 6);
            Next(keluControl.Entry(kelu));
            yield return Wait.Seconds(0.03f);
        }

        var brom = SceneObject.Template(() => Characters.Brom().Object);
        foreach (var head in Enum.GetValues<HeadKind>()
            .Where(kind => !kind.IsHood && !kind.IsCostumeHead && kind != HeadKind.MAX))
        {
            keluControl.DressBrom(head, 0);
            // At 0.85 his 131 units become about 111, close to Kelu's 104, so that he fits the
            // same rows.
            Next(keluControl.Entry(brom)).Object.Scaled(0.85f);
            yield return Wait.Seconds(0.03f);
        }
        keluControl.Load_KeluData();
    }
}
