/*
 * Builds a board with one medal picture and one number for each row of a table, then writes the
 * numbers anew from the save in every frame, so that a medal credited while the board is up shows
 * without a further call.
 */
using static Kelu.Game.CALLENGE_MEDAL_KIND;

namespace Kelu.Game;

/// <summary>Shows how many medals of each kind the player has won in the weekly contests.</summary>
public sealed class task_SelectChallenge_RankingDataDisp : Component
{
    const float DIV_Y_NEDAL_NUM = 50, Width = 104, Height = 396, MedalSize = 74;

    static readonly (CALLENGE_MEDAL_KIND Kind, Vector3 Place)[] MEDAL_POS_TBL =
        [(_00, new(0, 135, -2)), (_01, new(0, 15, -2)), (_02, new(0, -105, -2))];

    readonly List<qzFontText> s_MedalNumFont = [];

    public static task_SelectChallenge_RankingDataDisp SetInit(SceneObject parent, Vector3 position)
    {
        var display = Ui.Group(parent, "Medals").At(position);
        Ui.Image(display, UiSprites.Board(Width, Height), y: -5);
        return display.Add<task_SelectChallenge_RankingDataDisp>();
    }

    /// <summary>The picture of a medal.</summary>
    public static Sprite MedalOf(CALLENGE_MEDAL_KIND kind, float size) => Symbols.StarMedal(1 + (int)kind, size);

    protected override void OnCreated()
    {
        foreach (var (kind, place) in MEDAL_POS_TBL)
        {
            Ui.Image(Object, MedalOf(kind, MedalSize)).Object.At(place);
            // The number hangs 50 below its medal, so the one for the medal at y 15 lands at -35.
            // OnUpdate finds each text by the row's index, which is why they are added in table
            // order.
            s_MedalNumFont.Add(Texts.Body(Object, "", size: 26, y: place.Y - DIV_Y_NEDAL_NUM, width: Width - 24));
        }
    }

    protected override void OnUpdate()
    {
        foreach (var (i, (kind, _)) in MEDAL_POS_TBL.Index())
            s_MedalNumFont[i].SetNumber(keluSaveData.GET_SAVE_CHALLENGE_MEDAL_NUM(kind));
    }
}
