using static Kelu.Game.Quest_Main.eQUEST_CATEGORY;

namespace Kelu.Game;

public sealed partial class Quest_PatternTbl_Ex
{
    // In rising order of the packs that they need.
    static QuestRow[] IQuestLine.Rows =>
    [
        new((SEAL, 2), (BROMGOCHI, 1), (RECIPE, 1), Packs: 0),
        new((GOCHISOU, 1), (RESULT, 1), (BROMGOCHI, 2), Packs: 0),
        new((SEAL, 1), (COMBI, 1), (RECIPE, 1), Packs: 0),
        new((GOCHISOU, 2), (RECIPE, 2), (RESULT, 2), Packs: 0),
        new((SEAL, 2), (BROMGOCHI, 2), (RECIPE, 1), Packs: 0),
        new((GOCHISOU, 3), (BROMGOCHI, 1), (RESULT, 1), Packs: 0),
        new((SEAL, 2), (RESULT, 2), (RECIPE, 2), Packs: 0),
        new((GOCHISOU, 1), (COMBI, 1), (RECIPE, 2), Packs: 0),
        new((SEAL, 3), (COMBI, 3), (RESULT, 2), Packs: 0),
        new((GOCHISOU, 3), (RECIPE, 2), (BROMGOCHI, 2), Packs: 0),
        new((SEAL, 1), (BROMGOCHI, 2), (RESULT, 1), Packs: 1),
        new((GOCHISOU, 1), (COMBI, 2), (BROMGOCHI, 2), Packs: 1),
        new((SEAL, 3), (RESULT, 2), (RECIPE, 2), Packs: 1),
        new((GOCHISOU, 3), (BROMGOCHI, 2), (COMBI, 3), Packs: 1),
        new((SEAL, 2), (RECIPE, 2), (RESULT, 2), Packs: 2),
        new((GOCHISOU, 5), (RESULT, 1), (BROMGOCHI, 2), Packs: 2),
        new((SEAL, 2), (RECIPE, 2), (COMBI, 1), Packs: 2),
        new((GOCHISOU, 1), (COMBI, 3), (RESULT, 2), Packs: 2),
        new((SEAL, 2), (BROMGOCHI, 2), (RECIPE, 2), Packs: 3),
        new((GOCHISOU, 3), (COMBI, 1), (RESULT, 2), Packs: 3),
        new((SEAL, 3), (RECIPE, 1), (BROMGOCHI, 1), Packs: 3),
        new((GOCHISOU, 2), (BROMGOCHI, 2), (COMBI, 3), Packs: 3),
        new((SEAL, 1), (COMBI, 2), (RECIPE, 2), Packs: 4),
        new((GOCHISOU, 4), (BROMGOCHI, 1), (RESULT, 2), Packs: 4),
        new((SEAL, 2), (RECIPE, 1), (COMBI, 2), Packs: 4),
        new((GOCHISOU, 1), (BROMGOCHI, 2), (RESULT, 1), Packs: 4),
        new((SEAL, 3), (RECIPE, 2), (RESULT, 3), Packs: 5),
        new((GOCHISOU, 3), (COMBI, 3), (BROMGOCHI, 2), Packs: 5),
        new((SEAL, 2), (RESULT, 3), (RECIPE, 3), Packs: 5),
        new((GOCHISOU, 4), (COMBI, 2), (RESULT, 2), Packs: 5),
    ];
}
