/*
 * Remembers only whether the curtain is closed, and it starts open. SetClose and SetOpen take
 * effect at once, so a caller polling IsClosed or IsOpened can go on without delay.
 */
namespace Kelu.Game;

/// <summary>The curtain behind which scenes change.</summary>
public sealed class KeluCurtain : Component
{
    public static void ReloadCurtain(int iLoadNo)
    {
    }

    public sealed class LOAD_DATA;

    public static void LoadAll(int iLoadNo) { }

    public static KeluCurtain Entry(LOAD_DATA clsLoadData, SceneObject? parent, Vector3 pos) => new SceneObject("Curtain", parent).Add<KeluCurtain>();

    public void SetClose() => _closed = true;

    public void SetOpen() => _closed = false;

    public bool IsClosed() => _closed;

    public bool IsOpened() => !_closed;

    public void SetPausePlusCnt(float fPausePlusCnt) { }

    bool _closed;
}
