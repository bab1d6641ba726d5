namespace Kelu.Game;

/// <summary>Waves, angles, attachments and colliders that several games need.</summary>
public static class func_HeslipLocal
{
    public const float ONE_WAVE_MOVE_CNT = 8;

    /// <summary>A wave that repeats every eight frames.</summary>
    public static float GetWaveMoveDiv(float fCnt, float fAmplitude) =>
        fAmplitude * Maths.Sin(360 * GetFloatSurplus(fCnt, ONE_WAVE_MOVE_CNT) / ONE_WAVE_MOVE_CNT);

    /// <summary>
    /// The remainder of a division by the divisor's whole part. A divisor below 1 has none, and divides as it is.
    /// </summary>
    public static float GetFloatSurplus(float fValue, float fDivisor) =>
        fValue < fDivisor ? fValue : fValue % (fDivisor >= 1 ? MathF.Truncate(fDivisor) : fDivisor);

    public static int GetNumSign(float fValue) => fValue < 0 ? -1 : 1;

    /// <summary>The angle after some frames of a turn that goes the short way round.</summary>
    public static float GetNowCntRot(float fStart, float fEnd, float fCnt, float fLength)
    {
        if (fCnt >= fLength) return fEnd;
        float turn = fEnd - fStart;
        if (MathF.Abs(turn) > 180) turn -= 360 * GetNumSign(turn);
        return fStart + turn * fCnt / fLength;
    }

    /// <summary>Hangs an object, where it is, on a parent or on the parent's locator at a path.</summary>
    public static void SetObj_Attach(SceneObject obj, SceneObject objOya, string? strLocator = null)
    {
        var holder = string.IsNullOrEmpty(strLocator) ? objOya : objOya.Child(strLocator);
        if (holder != null) obj.SetParent(holder);
        else qzDebug.Warning($"{objOya.Name} has no locator {strLocator}.");
    }

    public static Vector3 GetObj_ParentWorldTrans(SceneObject obj, SceneObject objOther) => obj.Position - objOther.Position;

    public static BoxCollider? SetObj_MeshBoxCollider(SceneObject model) => FirstMeshOf(model)?.Add<BoxCollider>();

    public static MeshCollider? SetObj_MeshPosMeshCollider(SceneObject model) =>
        FirstMeshOf(model)?.Add<MeshCollider>().Object.Get<MeshCollider>();

    public static SphereCollider? SetObj_MeshSpfereCollider(SceneObject model) => FirstMeshOf(model)?.Add<SphereCollider>();

    static SceneObject? FirstMeshOf(SceneObject model) => model.GetInTree<MeshRenderer>()?.Object;
}
