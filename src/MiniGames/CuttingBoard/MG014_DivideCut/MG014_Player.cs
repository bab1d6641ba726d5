using static Kelu.Game.MG_LINE_PAT_NO;

namespace Kelu.MiniGames.MG014;

/// <summary>
/// Knows no food and no cut: it does what the guide on the screen shows, as a newcomer would. For fewer stars it stops early.
/// </summary>
sealed class MG014_Player : MiniGamePlayer<MG014_DivideCut>
{
    const float Reaction = 0.35f, TapPause = 0.25f;

    public override string Scene => MG014_Scene.Name;

    /// <summary>One design unit in pixels.</summary>
    static float Unit => Screen.Size.Y / qzSysDef.SCREEN_HEIGHT;

    static int StarsSoFar =>
        Game.m_iModelMax > 1 ? StarsFor(Game.m_iModelNo, Game.m_iModelMax) : Game.m_scrFood.Get_Score().Stars();

    static MG_Line? Guide => Game.Object.GetAllInTree<MG_Line>().FindLast(guide => guide.bActive);

    public override bool CanEarn(int stars, int variant)
    {
        var foods = Variant.All.Single(it => it.Number == variant).Foods;
        var steps = foods.Length > 1 ? foods.Length : foods[0].Preparation.Stages;
        return Enumerable.Range(0, steps + 1).Any(done => StarsFor(done, steps) == stars);
    }

    protected override void Play()
    {
        while (StarsSoFar < Stars)
        {
            if (Game.m_scrFood.IsDirection() || Guide is not { } guide)
            {
                Hand.Frames();
                continue;
            }

            Hand.Wait(Reaction);
            if (guide != null)
            {
                Follow(guide);
            }
        }
    }

    static int StarsFor(int done, int all) => _GameMainCommon.GetScore_Ratio(done / (float)all).Stars();

    static Vector2 Towards(float degrees) => new Vector2(Maths.Cos(degrees), Maths.Sin(degrees)) * Unit;

    static T? Find<T>() where T : class => Game.Object.GetInTree<T>();

    void Follow(MG_Line guide)
    {
        switch (guide.pno)
        {
            case MG_LINE_PAT_YAJI_S when Find<qzTouchCheck_Line>() is { } stroke:
                var start = Hand.PlaceOf(guide.Object.Position);
                Hand.Swipe(start, start + 150 * Towards(stroke.s_r));
                break;
            case MG_LINE_PAT_HASEN_01 when Find<qzTouchCheck_SideLine>() is { } line:
                var middle = new Vector2(line.s_x, line.s_y);
                Hand.Swipe(middle + 80 * Towards(line.s_r), middle - 80 * Towards(line.s_r));
                break;
            case MG_LINE_PAT_ROLL when Find<qzTouchCheck_Roll>() is { } turn:
                Hand.Circle(new(turn.s_CenterX, turn.s_CenterY), 90 * Unit, turns: -1.15f, seconds: 1.2f);
                Hand.Release();
                break;
            case MG_LINE_PAT_TOUCH: Chop(); break;
            case MG_LINE_PAT_ZIGZAG: Rub(Hand.PlaceOf(guide.Object.Position)); break;
            case MG_LINE_PAT_KOKOKARA: Sweep(guide); break;
        }
    }

    /// <summary>Mincing shows its guide only for the first tap.</summary>
    void Chop()
    {
        var knife = Find<tool_hotyo_00>()!.Get_Locater(eTOOL_HOTYO_00_LOCATER.TOUCH);
        do
        {
            Hand.Tap(Hand.PlaceOf(knife));
            Hand.Wait(TapPause);
        }
        while (Guide == null && !Game.m_scrFood.IsDirection() && !Game.m_scrFood.IsEnd());
    }

    void Rub(Vector2 middle)
    {
        Hand.Trace(time => middle + new Vector2(100 * Maths.Sin(time * 3.5f * 360), 40 - 80 * time) * Unit, 1.4f);
        Hand.Release();
    }

    void Sweep(MG_Line guide)
    {
        var edge = Game.OBJ_MANAITA.Get<scr014_Manaita>()!.Get_EdgePos();
        Hand.Swipe(Hand.PlaceOf(guide.Object.Position), Hand.PlaceOf(edge), 0.8f);
        Hand.Wait(1);
    }
}
