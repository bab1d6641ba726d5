namespace Kelu.Game;

/// <summary>Leafs through testers, each with its explanations.</summary>
sealed class TesterViewer : DebugViewer
{
    public (string Title, Action<SceneObject> Fill)[] Testers = [];

    /// <summary>The testers work on what the scene shows, so nothing hides that.</summary>
    public bool IsOverScene;

    protected override int PageCount => Testers.Length;

    protected override string Show(SceneObject content)
    {
        if (!IsOverScene) Ui.Backdrop(content, BackdropPattern.Dots, Palette.Sky);
        qzDebug_Font.Show(content);
        Testers[Page].Fill(content);
        return Testers[Page].Title;
    }
}
