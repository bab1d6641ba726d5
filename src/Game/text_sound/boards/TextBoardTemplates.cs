/*
 * Assembles texts, drawn boards and the components that animate them into ready objects. Both
 * components receive their board as a template, copy it at run time and set a scale on the copy,
 * so Unstretched builds boards whose pieces cancel that scale.
 */
namespace Kelu.Game;

/// <summary>Builds the name label and the multiplier roulette, on the common 2D layer. "Gallery_TextBoards" shows both.</summary>
public sealed class TextBoardTemplates : IContent
{
    const float NameBoardWidth = 460;
    const float NameBoardHeight = 60;

    public void Register(Catalogue catalogue) => catalogue.Scene("Gallery_TextBoards", BuildGallery);

    /// <summary>A name label as a part of a scene or template. Its board measures 460 by 60 units.</summary>
    public static keluMGName NameLabel(SceneObject? parent, float x = 0, float y = 0)
    {
        var root = Ui.Group(parent, "keluMGName", x, y);
        return root.Add(new keluMGName
        {
            m_objLabel = FontTextTemplates.Build(root, width: NameBoardWidth - 50).Object,
            m_prefab_Board = SceneObject.Template(() =>
                Unstretched(keluMGName.VEC_SCA_BOARD, board =>
                    Ui.Image(board, UiSprites.Band(NameBoardWidth, NameBoardHeight, Slabs.Title)))),
        });
    }

    /// <summary>The template for <see cref="qzTextMagnification.Entry"/>, 210 by 84 units.</summary>
    public static SceneObject Magnification() => SceneObject.Template(() =>
    {
        var root = Ui.Group(null, "qzTextMagnification");
        var number = FontTextTemplates.Build(root, x: 20, size: 56, name: "Number");
        number.Object.LocalPosition -= Vector3.UnitZ;
        var sign = FontTextTemplates.Build(root, "×", size: 38, name: "Sign");
        sign.SetTextAnchorEx(TextAnchor.UpperCenter);
        return root.Add(new qzTextMagnification
        {
            m_compFont_x = sign,
            m_compFont_1_0 = number,
            m_prefabBd = SceneObject.Template(() => Unstretched(qzTextMagnification.BoardScale, board =>
            {
                // The component finds both pieces by these names to colour them: the frame white
                // once, the face anew with each step shown.
                Ui.Image(board, UiSprites.Card(210, 84, corner: 32), name: qzTextMagnification.FrameName);
                Ui.Image(board, UiSprites.Flat(196, 70, corner: 26), name: qzTextMagnification.FaceName);
            })),
        }).Object;
    });

    // The components scale their boards; the pieces are to keep their own shape under that scale.
    static SceneObject Unstretched(Vector3 scale, Action<SceneObject> addPieces)
    {
        var board = Ui.Group(null, "Board");
        var pieces = board.AddChild("Pieces");
        // For the name board's scale of 0.84 by 0.55 the pieces get about 1.19 by 1.82, so the
        // product is 1. Another scale given to SetBoardOn would stretch them.
        pieces.LocalScale = Vector3.One / scale;
        addPieces(pieces);
        return board;
    }

    static void BuildGallery()
    {
        var page = GalleryPage.Flat("", Palette.Counter);
        for (var color = FONTTEXT_COLOR.BASE; color < FONTTEXT_COLOR.MAX; color++)
        {
            // BASE is 1 and takes cell 0. Colour 8 gives i = 7: second column, second row, at
            // (-276, 120).
            int i = (int)color - 1;
            FontTextTemplates.Build(page, $"{color}", color, i % 6 * 184 - 460, 170 - i / 6 * 50, size: 26, width: 170);
        }
        // A fresh label is in mode NONE, so this skips the shrinking and grows at once, with its
        // board shown.
        NameLabel(page, -200, 260).SetAnim_OutIn("Chop the onion!");
        page.Add<Roulette>();
    }

    sealed class Roulette : Component
    {
        /// <summary>
        /// From 1 to 3 in the default steps of 0.5, the highest step is 4.
        /// </summary>
        protected override void OnStarted() =>
            qzTextMagnification.Entry(Magnification(), Object, new Vector3(300, 260, 0), Vector3.One, 1, 3).startRand();
    }
}
