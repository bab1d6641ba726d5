/*
 * Measures frames and memory in every update and then shows or logs the result, so label and log
 * have the values of the same frame. The memory figures build on each other: the level from the
 * last update serves as the one before a collection, and the extremes and the growth come from the
 * new level. The label must be set before the start.
 */
namespace Kelu.Game;

/// <summary>
/// Shows what the device is like, what touches it, and how the managed memory comes and goes. Space starts the least and the most
/// anew, L logs them, M logs how much there is of each kind of thing, and C counts the textures.
/// </summary>
public sealed partial class qzDebug_SysMemory : Component
{
    const float Megabyte = 1 << 20, RateSeconds = 0.3f;

    public SceneObject g_clsLabel = null!;
    public float updateInterval = 0.5f;

    /// <summary>Logs what there is in every frame, in place of the label.</summary>
    public bool DEBUG_FONT_OFF;

    qzFontText s_uilabelTxt = null!;
    float accum, timeleft, fps;
    int frames;
    int s_iVramSize;
    int s_iTouchEnded;
    float lastCollect, delta, lastDeltaTime;
    int lastCollectNum;
    long allocRate, lastAllocMemory;
    /// <summary>
    /// Far enough back for the first update to take a reading at once.
    /// </summary>
    float lastAllocSet = -9999;
    long allocMem, collectAlloc, peakAlloc, peakAlloc_min;

    protected override void OnStarted()
    {
        s_uilabelTxt = g_clsLabel.GetInTree<qzFontText>()!;
        timeleft = updateInterval;
    }

    protected override void OnUpdate()
    {
        // Comes before the measuring, which then fills the least and the most with the present
        // level in the same update.
        if (Input.WasPressed(Key.Space)) allocMem = collectAlloc = peakAlloc = peakAlloc_min = 0;
        if (DEBUG_FONT_OFF || Input.WasPressed(Key.M)) LogKinds();
        MeasureFrames();
        MeasureMemory();
        if (!DEBUG_FONT_OFF) ShowLabel();
        if (Input.WasPressed(Key.L)) Log.Info($"type\tbase\tmin\tmax\nmanaged\t{allocMem}\t{peakAlloc_min}\t{peakAlloc}");
    }

    static void LogKinds()
    {
        var objects = Scenes.AllObjects();
        var renderers = Scenes.FindAll<Renderer>(includeInactive: true);
        // Materials that several renderers share count once, and so do meshes and textures.
        int materials = renderers.SelectMany(static renderer => renderer.SharedMaterials.ToArray()).Distinct().Count();
        int meshes = renderers.OfType<MeshRenderer>().Select(static renderer => renderer.Mesh).Distinct().Count();
        Log.Info($"scene objects {objects.Count}, components {objects.Sum(static thing => thing.Components.Length)}, "
            + $"textures {TexturesInUse().Count}, meshes {meshes}, materials {materials}");
    }

    /// <summary>
    /// A sprite's texture hangs on the sprite and not necessarily on a material, so it is added for
    /// each sprite renderer. OfType drops the nulls of renderers and materials without one.
    /// </summary>
    static List<Texture> TexturesInUse() =>
    [
        .. Scenes.FindAll<Renderer>(includeInactive: true)
            .SelectMany(static renderer => renderer.SharedMaterials.ToArray().Select(static material => material.Texture)
                .Append((renderer as SpriteRenderer)?.Sprite?.Texture))
            .OfType<Texture>().Distinct(),
    ];

    void MeasureFrames()
    {
        timeleft -= Time.UnscaledDelta;
        accum += Time.Scale / Time.UnscaledDelta;
        frames++;
        if (timeleft > 0) return;
        (fps, accum, frames, timeleft) = (accum / frames, 0, 0, updateInterval);
    }

    void MeasureMemory()
    {
        float now = Time.UnscaledNow;
        // A changed count means that the collector has run since the last update. allocMem still
        // has the level from then, so this must stay before the new reading: collectAlloc gets the
        // last level seen before the collection, and delta the time between two collections.
        if (GC.CollectionCount(0) is var collections && collections != lastCollectNum)
        {
            lastCollectNum = collections;
            (delta, lastCollect, lastDeltaTime, collectAlloc) = (now - lastCollect, now, Time.UnscaledDelta, allocMem);
        }

        allocMem = GC.GetTotalMemory(forceFullCollection: false);
        peakAlloc = Math.Max(peakAlloc, allocMem);
        // 0 stands for no value yet; without this case the least would stay at 0.
        peakAlloc_min = peakAlloc_min == 0 ? allocMem : Math.Min(peakAlloc_min, allocMem);
        if (now - lastAllocSet <= RateSeconds) return;
        // The growth between two readings more than 0.3 s apart, in bytes: from 10 to 12 MB it is
        // 2 MB. After a collection the level may drop, say to 5 MB; then the old rate stays, and
        // the next growth counts from 5.
        if (allocMem >= lastAllocMemory) allocRate = allocMem - lastAllocMemory;
        (lastAllocMemory, lastAllocSet) = (allocMem, now);
    }
}
