/*
 * Covers a puzzle picture with blinds and sells them one by one, keeping what was removed in the
 * save. Entry covers the pieces that the save does not list as cleared. Once the owner sets
 * TCH_CHECK, OnUpdate looks for a touched blind and starts Pay, which takes the blind away if the
 * coins suffice. Renew then goes back to TCH_CHECK, or to NO_BLIND when none is left.
 * CheckBlindStatus reports this to the owner.
 */
using static Kelu.Game.keluSaveData;

namespace Kelu.Game;

/// <summary>
/// Sixteen blinds over a picture of the puzzle. Each is taken away for good for some coins. The owner allows touching, and asks
/// how things stand.
/// </summary>
public sealed class task_BlindPieces : Component
{
    /// <summary>
    /// WAIT is the starting value, in which touches are ignored until the owner calls SetCommand.
    /// </summary>
    public enum BLIND_CMD { WAIT, TCH_CHECK, COIN_ANIM, NO_BLIND }

    public enum BLIND_STAT { NORMAL, COIN_ANIM, FULL_OPEN, MAX }

    const float Side = PuzzlePictures.Side / SAVE_EAWASE_PIECE_W, Edge = (PuzzlePictures.Side - Side) / 2, CoinDepth = -1;

    public SceneObject p_Piece = null!, p_Coin = null!;

    /// <summary>
    /// A null entry means that the piece is uncovered. The button and price under the same index
    /// count just while it is not null.
    /// </summary>
    readonly SceneObject?[] PieceObj = new SceneObject?[SAVE_EAWASE_PIECE_MAX];
    readonly task_SpriteButton[] ButtonTask = new task_SpriteButton[SAVE_EAWASE_PIECE_MAX];
    readonly task_DispCoin[] CoinTask = new task_DispCoin[SAVE_EAWASE_PIECE_MAX];
    BLIND_CMD ProcCmd;
    int nPictNo;

    public static SceneObject Template => SceneObject.Template(static () => Ui.Group(null, "BlindPieces").Add(new task_BlindPieces
    {
        p_Piece = SceneObject.Template(static () => Ui.Image(null, Blind, name: "Blind").Object),
        p_Coin = task_DispCoin.Template,
    }).Object);

    static Sprite Blind => Painter.Sprite("PuzzleBlind", Side, Side, static p => p
        .Slab(Figure.Box(Side - 4, Side - 8, 12).At(0, 3), Slabs.Violet, lip: 5)
        .Picture("puzzle_piece", 88, y: 4, alpha: 0.25f));

    bool IsCovering => Array.Exists(PieceObj, static piece => piece != null);

    public static task_BlindPieces Entry(SceneObject template, SceneObject parent, Vector3 position, int picture)
    {
        var copy = template.Copy(null);
        copy.SetParent(parent);
        var blinds = copy.At(position).Get<task_BlindPieces>()!;
        blinds.nPictNo = picture;
        for (int piece = 0; piece < SAVE_EAWASE_PIECE_MAX; piece++)
        {
            if (GET_SAVE_EAWASE_PIECE_CLEAR(picture, piece) == EAWASE_SAVE_OFF) blinds.Cover(piece);
        }
        // With every piece cleared in the save there is nothing to touch, and CheckBlindStatus
        // gives FULL_OPEN at once.
        if (!blinds.IsCovering) blinds.ProcCmd = BLIND_CMD.NO_BLIND;
        return blinds;
    }

    public void SetCommand(BLIND_CMD command) => ProcCmd = command;

    /// <summary>
    /// The blinds are looked at before the command, so FULL_OPEN holds whatever command is set.
    /// </summary>
    public BLIND_STAT CheckBlindStatus() => !IsCovering ? BLIND_STAT.FULL_OPEN :
        ProcCmd == BLIND_CMD.COIN_ANIM ? BLIND_STAT.COIN_ANIM : BLIND_STAT.NORMAL;

    protected override void OnUpdate()
    {
        if (ProcCmd != BLIND_CMD.TCH_CHECK) return;
        for (int piece = 0; piece < PieceObj.Length; piece++)
        {
            if (PieceObj[piece] == null || !ButtonTask[piece].IsButtonTouch()) continue;
            // Leaving TCH_CHECK before the routine starts keeps the next update from starting a
            // second payment.
            ProcCmd = BLIND_CMD.COIN_ANIM;
            SetTouch(false);
            StartRoutine(Pay(piece));
            return;
        }
    }

    /// <summary>
    /// Counts from the top left, with the picture's centre as origin. With four columns Side is 128
    /// and Edge 192, so piece 5 lies at x 128 − 192 = −64, y 192 − 128 = 64.
    /// </summary>
    static Vector3 PlaceOf(int piece) =>
        new(Side * (piece % SAVE_EAWASE_PIECE_W) - Edge, Edge - Side * (piece / SAVE_EAWASE_PIECE_W), 0);

    void Cover(int piece)
    {
        var holder = Ui.Group(Object, "PieceObj").At(PlaceOf(piece));
        var picture = p_Piece.Copy(holder).At(Vector3.Zero);
        qzModel_Colider.SetCollider_Sprite2D(picture, eCOLIDER_TYPE_DEF.eBOX);
        var button = task_SpriteButton.EntrySpriteButton_AddComp(holder, picture).Ready();
        button.m_bColorOff = true;
        button.SetButtonSE(BUTTON_SE_DEF.KETTEI, false, defineApl.SE_TOUCH, SE.SE_NONE);
        (PieceObj[piece], ButtonTask[piece], CoinTask[piece]) = (holder, button, Price(piece));
    }

    /// <summary>
    /// The price hangs on this object and not on the blind's holder, so destroying the holder does
    /// not remove it and Pay releases it separately.
    /// </summary>
    task_DispCoin Price(int piece) => task_DispCoin.SetInit(
        eKELUCOIN.COIN_BLIND_PIECE, p_Coin, Object, PlaceOf(piece).WithZ(CoinDepth), eSYS_LAYER_DEF.eL_2D_COM,
        bKeepWorld: false)!;

    IEnumerator<Wait> Pay(int piece)
    {
        var price = CoinTask[piece];
        // Asked once, before the coin animation, and kept, so that the whole routine follows the
        // same answer.
        bool pays = price.CheckAnimOK_CoinNum();
        price.SetChangeAnim();
        // In the same step as the payment, so that whatever ends the game ends it before or after both.
        if (pays) SET_SAVE_EAWASE_PIECE_CLEAR(nPictNo, piece);
        yield return Wait.Until(price.CheckAnimEnd);
        if (pays)
        {
            ButtonTask[piece].SetButtonAnimOut();
            price.SetOutAnim();
            // The blind and its price leave together; both must be done before either is removed.
            yield return Wait.Until(() => ButtonTask[piece].IsButtonAnimEnd() && price.CheckAnimEnd());
            price.Release();
            PieceObj[piece]!.Destroy();
            PieceObj[piece] = null;
        }
        // Also reached when the coins did not suffice: the blind stays and can be touched again.
        Renew();
    }

    /// <summary>Lets the blinds that are left listen again, with prices that show whether they can be paid.</summary>
    void Renew()
    {
        for (int piece = 0; piece < PieceObj.Length; piece++)
        {
            if (PieceObj[piece] == null) continue;
            // Prices are made anew because a payment can change what the player can still afford.
            // Uncovered pieces are skipped, their price having been released in Pay.
            CoinTask[piece].Release();
            CoinTask[piece] = Price(piece);
        }
        SetTouch(true);
        ProcCmd = IsCovering ? BLIND_CMD.TCH_CHECK : BLIND_CMD.NO_BLIND;
    }

    void SetTouch(bool on)
    {
        // Uncovered pieces are passed over, as their button went with the holder or was never
        // made.
        for (int piece = 0; piece < PieceObj.Length; piece++)
        {
            if (PieceObj[piece] != null) ButtonTask[piece].SetButtonTouchOn(on);
        }
    }
}
