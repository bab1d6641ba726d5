namespace Kelu.Game;

/// <summary>What has failed.</summary>
public enum SERVER_ERROR_TYPE { NONE, ERROR, WEB_ERROR = 4, ERROR_RECIPE, ERROR_RESTAURANT, MAX = 9 }

/// <summary>Stand-in for the board that reports a failed request.</summary>
public sealed class task_ServerError : Component
{
    public static task_ServerError EntryError(SceneObject? template, SceneObject? fileDialog, SceneObject? parent, SERVER_ERROR_TYPE eErrorType) =>
        new SceneObject("ServerError", parent).Add<task_ServerError>();
    public bool IsEnd() => true;
}
