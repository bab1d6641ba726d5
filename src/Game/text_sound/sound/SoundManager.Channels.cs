/*
 * Runs a channel from start to release for both effects and voices, which pass in their own arrays
 * and callbacks. A caller takes a channel from FindFree, fills it with Set and hands it to Start.
 * From then on RunChannels, called once a frame, either clears it when its sound has ended or
 * advances its fade. Whether a channel is free is read from its Use, not from its source.
 */
namespace Kelu.Game;

// What the channels of sound effects and of voices have in common.
public sealed partial class SoundManager
{
    const int NoChannel = -1;
    const int NoGroup = -1;
    const float MaxPitch = 2;

    static bool IsBusy(_MNG channel) => channel.isUse() || channel.isReserved();

    /// <summary>
    /// Array.FindIndex answers -1 when nothing matches, which is the value of NoChannel.
    /// </summary>
    static int FindFree(_MNG[] channels, string complaint)
    {
        int idx = Array.FindIndex(channels, static channel => !IsBusy(channel));
        if (idx == NoChannel)
            qzDebug.Warning(complaint, _DEBUG_WARNING);

        return idx;
    }

    static int FindCarrying(_MNG[] channels, int no, int from)
    {
        for (int idx = from; idx < channels.Length; idx++)
        {
            if (channels[idx].No == no)
                return idx;
        }

        return NoChannel;
    }

    static void ForEachChannel(_MNG[] channels, Action<int> act)
    {
        for (int idx = 0; isLoad && idx < channels.Length; idx++)
            act(idx);
    }

    /// <summary>
    /// The fade callback also runs for paused channels, where Fade does nothing, and for those
    /// still waiting, whose volume can thus fall before they are heard.
    /// </summary>
    static void RunChannels(_MNG[] channels, int kind, Action<int> clear, Action<int> fade)
    {
        for (int idx = 0; idx < channels.Length; idx++)
        {
            if (!IsBusy(channels[idx]))
                continue;

            if (channels[idx].update(kind))
                clear(idx);
            else
                fade(idx);
        }
    }

    /// <summary>
    /// The delay goes to the source and is also counted down in the channel; until it reaches 0,
    /// update does not ask whether the source is playing.
    /// </summary>
    static void Start(_MNG channel, SoundClip? clip)
    {
        var source = channel.audioSource!;
        source.Clip = clip;
        source.Loop = channel.Loop;
        source.Pitch = channel.Pitch;
        source.Play(channel.Wait);
    }

    /// <summary>Advances a running fade-out; true when it is complete.</summary>
    static bool Fade(_MNG channel)
    {
        if (channel.Pause || !channel.bFade)
            return false;

        bool complete = channel.fade();
        setAudioVolumeSE(channel.audioSource!, channel.Volume);
        return complete;
    }

    static void Stop(_MNG channel)
    {
        if (channel.isUse())
            Clear(channel);
        else
            channel.clear();
    }

    /// <summary>
    /// The channel's own clear leaves the fade fields as they are, so they are reset here.
    /// </summary>
    static void Clear(_MNG channel)
    {
        if (channel.audioSource is { } source)
            Silence(source);

        channel.clear();
        channel.setFade(0);
    }

    static void Pause(_MNG channel)
    {
        if (!channel.isUse())
            return;

        channel.audioSource!.Pause();
        // While this is set, update returns before it looks at IsPlaying, so the paused source is
        // not taken for a finished one.
        channel.Pause = true;
    }

    /// <summary>
    /// A sound that was still waiting for its start stays paused, and so is dropped when its delay has run out.
    /// </summary>
    static void Resume(_MNG channel)
    {
        if (!channel.Pause)
            return;

        if (!channel.getWait())
            channel.audioSource!.Resume();

        channel.Pause = false;
    }

    /// <summary>
    /// The empty clip also tells the music code that the source carries no piece.
    /// </summary>
    static void Silence(SoundSource source)
    {
        source.Stop();
        source.Volume = 0;
        source.Clip = null;
    }

    /// <summary>
    /// A failed load is cached as null under the file name, so the file is not tried again until
    /// the cache is cleared.
    /// </summary>
    static void Load(Dictionary<string, SoundClip?> cache, string folder, string file, bool log = _DEBUG_LOG)
    {
        var clip = qzFileIO.Load(folder + file, typeof(SoundClip), log) as SoundClip;
        cache[file] = clip;
        if (clip is not null)
            m_AudioListener?.Prepare(clip);
    }

    static void Unload(Dictionary<string, SoundClip?> cache, _MNG[] channels)
    {
        foreach (var clip in cache.Values)
            qzFileIO.Release(clip);

        cache.Clear();
        foreach (var channel in channels)
        {
            // Nobody could stop a loop whose channel is forgotten, so it ends with its current round.
            channel.audioSource?.Loop = false;
            channel.clear();
        }
    }
}
