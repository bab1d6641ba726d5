using static Kelu.Game.qzSaveData;

namespace Kelu.Game;

// The whole save as one text: the JSON of its parts, compressed and spelt in hex.
public static partial class qzServerRawData
{
    public static string MakeSendData() => SetCompress(qzJSONFx.SerializeEx(new PackedSave
    {
        main = getKeluSAVEdata(),
        rest = getKeluSAVEdata_Restaurant(),
        farm = getKeluSAVEdata_HappyFarm(),
        chal = _MenuSystem.GET_LAST_SEND_CHALLENGE_RANKING_SCORE(),
        movie = getKeluSAVEdata_Movie(),
    }));

    /// <summary>Unpacks a save and checks it; null for what is no sound save of this version or an earlier one.</summary>
    public static ReceivedSave? MakeRcvData(string data)
    {
        if (SetUnCompress(data) is not { } text || qzJSONFx.DeserializeEx<PackedSave>(text) is not { main: { } main } packed)
            return null;
        var save = new ReceivedSave(main, packed.rest, packed.movie, packed.farm, packed.chal);
        return save.IsSound ? save : null;
    }

    public static string SetCompress(string text) => Convert.ToHexStringLower(qzZlib.CompressString(text));

    /// <summary>Null for what is no compressed text.</summary>
    public static string? SetUnCompress(string hex)
    {
        try
        {
            return qzZlib.UncompressString(Convert.FromHexString(hex));
        }
        catch (Exception failure) when (failure is FormatException or InvalidDataException)
        {
            return null;
        }
    }

    /// <summary>Its fields are the members of the text, in their order.</summary>
    sealed class PackedSave
    {
        public KELU_SAVE_DATA? main;
        public KELU_SAVE_RESTAURANT? rest;
        public KELU_SAVE_HAPPY_FARM? farm;
        public int chal = ReceivedSave.NoScore;
        public KELU_SAVE_MOVIE? movie;
    }
}
