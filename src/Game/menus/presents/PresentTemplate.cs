/*
 * Paints the gift box, bow, cushion and mark, and assembles them into the object tree that a
 * task_GetPresent works on. Register hands Build to the templates. Build puts the box, cushion and
 * boards on a stage and the mark on a separate front layer, then passes the pieces to the
 * component along with sprites and prefabs. Box, cushion, boards and mark start hidden, and the
 * captions start empty, so the component has to show and fill them.
 */
namespace Kelu.Game;

/// <summary>Builds the showing of a present: a gift box with a bow, rays behind the present, and the captions under it.</summary>
sealed class PresentTemplate : IContent
{
    const float BoxWidth = 700, BoxHeight = 430, Depth = -26;

    /// <summary>
    /// The clip finds its target by name, so the image of the rays in Build must keep the name
    /// "Rays".
    /// </summary>
    static readonly Clip Shine = Clip.Loop("Shine", 16, Ease.Linear).Spin("Rays", new(0, 0, 360));

    /// <summary>
    /// The canvas is 50 wider and 60 higher than the box, which leaves a margin around it for the
    /// lip.
    /// </summary>
    static Sprite Box => Painter.Sprite("GiftBox", BoxWidth + 50, BoxHeight + 60, p =>
    {
        var inside = Figure.Box(BoxWidth - 22, BoxHeight - 22, corner: 30);
        p.Slab(Figure.Box(BoxWidth, BoxHeight, corner: 40), Slabs.White, lip: 8).Fill(inside, Slabs.Pink.Face);
        p.Inside(inside, () =>
        {
            p.Soft(Figure.Circle(210), Slabs.Gold.Top.WithAlpha(0.85f), blur: 50);
            foreach (int side in new[] { -1, 1 })
            {
                // Mirrors one ribbon into both upper corners: side 1 lands at x = 350 - 62 = 288,
                // y = 215 - 62 = 153, turned by -45 degrees, and side -1 at x = -288, turned by
                // 45.
                var ribbon = Figure.Box(300, 40).Turned(-45 * side).At(side * (BoxWidth / 2 - 62), BoxHeight / 2 - 62);
                p.Slab(ribbon, Slabs.Gold, lip: 3);
            }
        });
    });

    static Sprite Bow => Painter.Sprite("Bow", 240, 130, p =>
    {
        foreach (int side in new[] { -1, 1 })
            p.Slab(Figure.Drop(104).Turned(side * 104).At(side * 50, 12), Slabs.Gold, lip: 4);
        // The knot is drawn last so that it covers the inner ends of the two loops.
        p.Slab(Figure.Circle(20), Slabs.Gold, lip: 4);
    });

    static Sprite Cushion => Painter.Sprite("Cushion", 360, 120, p => p.Slab(Figure.Oval(320, 72), Slabs.Violet, lip: 10));

    static Sprite GetMark => Painter.Sprite("GetMark", 330, 330, p => p
        .Sticker(Figure.Star(140, points: 12, waist: 0.78f), Slabs.Fair, border: 8)
        .Picture("party_popper", 160, shadow: true));

    public void Register(Catalogue catalogue) => UiTemplates.Register(catalogue, Build);

    static task_GetPresent Build(SceneObject root)
    {
        var stage = FacingCamera.Group(root, "Stage", z: Depth);
        var box = Ui.Image(stage, Box, y: -4, name: "Ribbon").Object.Hidden();
        Ui.Image(box, UiSprites.Rays(330), y: 18, name: "Rays");
        box.Animate(Shine);
        // Bow, band and gift caption are children of the box, so they stay hidden until it is
        // shown.
        var bow = Ui.Image(box, Bow, y: BoxHeight / 2 + 38).Object;
        Ui.Image(box, UiSprites.Band(400), y: BoxHeight / 2);
        var cushion = Ui.Image(stage, Cushion, y: -64).Object.Hidden();
        var upper = Ui.Group(stage, "BoardUp", y: -176, z: -1).Hidden();
        var board = Ui.Image(stage, UiSprites.Card(540, 72, Slabs.Cream, corner: 36)).Object.At(0, -258, -1).Hidden();
        var front = FacingCamera.Group(root, "Front", eSYS_LAYER_DEF.eL_2D_LAST, z: 5);
        return new()
        {
            Stage = stage,
            Ribbon = box,
            Banner = bow,
            GiftCaption = Texts.On(box, "", Slabs.Title, 29, y: BoxHeight / 2, width: 350),
            Cushion = cushion,
            UpperBoard = upper,
            UpperCaption = Texts.On(upper, "", Slabs.Title, 34, width: 460),
            KindCaption = Texts.On(upper, "", Slabs.Violet, 20, y: 34, width: 460),
            CaptionBoard = board,
            Caption = Texts.Body(board, "", size: 30, width: 440),
            GetMark = Ui.Image(front, GetMark).Object.Hidden(),
            m_sprite_KeluIcon = KeluFace.Now(140),
            m_sprite_BromIcon = Portraits.Brom(130),
            TicketSprite = Pictures.Shadowed("admission_tickets", 200),
            UnloadedSprite = Pictures.Shadowed("wrapped_gift", 200),
            CoinSprite = Symbols.Coin(200),
            m_prefab_BlackBoard = keluFunc_Menu.ReadKelu_WhiteBoard(),
            m_prefab_KeluCoin = task_DispCoin.Template,
            m_prefab_TapTheScreen = task_DispTapTheScreen.Template,
        };
    }
}
