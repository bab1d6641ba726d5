namespace Kelu.Game;

/// <summary>The game system, the runner and the clock, with the boards that they show.</summary>
sealed class GameSystemTemplate : IContent
{
    /// <summary>From the top left corner; the pause board's exit covers it there.</summary>
    static readonly Vector3 ClockPlace = new(-62, -66, 0);

    public static SceneObject Build()
    {
        var root = new SceneObject("_GameSystemPrefab");
        var system = root.Add(new _GameSystem
        {
            m_clsEndPrefab = SceneObject.Template(BoardTemplates.End),
            m_objAnchor = LastLayer.Corner(qzAnchor.Side.BottomLeft, root),
            m_spriteRetry = BoardTemplates.RetryMark,
        });
        root.AddChild("Runner").Add(new _GameMainCommon
        {
            s_clsMGCountDown = SceneObject.Template(BoardTemplates.CountDown),
            s_clsBonus = Resources.Template(MG_Bonus.TemplatePath)!,
            s_IngredNameObj = IngredNameTemplates.Board,
            s_clsPause = SceneObject.Template(BoardTemplates.Pause),
            p_RecData = task_EveryplayRecMark.Template,
            p_task_PopUp_PreTimeEnd = SceneObject.Template(ContinueTemplates.Offer),
            p_ScreenWideCover = SceneObject.Template(BoardTemplates.WideCover),
        });
        system.ClockCorner = LastLayer.Corner(qzAnchor.Side.TopLeft, root);
        ClockTemplates.Clock(system.ClockCorner).Object.At(ClockPlace);
        return root;
    }

    public void Register(Catalogue catalogue) => catalogue.Template(_GameSystem.TemplatePath, Build);
}
