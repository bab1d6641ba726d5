namespace Kelu.Game;

/// <summary>Stand-in for sharing a link on the social network. It ends at once, and nothing is shared.</summary>
public sealed class task_FBShareLink : Component
{
    public static task_FBShareLink EntryShareLink(SceneObject? template) =>
        new SceneObject("ShareLink").Add<task_FBShareLink>();

    public void SetKoteiPic() { }

    public bool IsShareLinkEnd() => true;

    public bool IsSuccess() => false;

    public void ReleaseShareLink() => Object.Destroy();
}
