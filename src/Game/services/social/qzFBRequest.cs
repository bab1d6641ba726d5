using System.Globalization;
using static Kelu.Game.eFB_REQUEST_KIND;
using ePack_ItemIdx = Kelu.Game.GameSecret.ePack_ItemIdx;

namespace Kelu.Game;

/// <summary>What friends ask of each other: to lend a pack of recipes, to have one lent, to join or to play.</summary>
public enum eFB_REQUEST_KIND
{
    NONE, PACK_SEND, PACK_SEND_RESPONSE, PACK_REQUEST, PACK_REQUEST_RESPONSE, INVITE, INVITE_RESPONSE, PLAY_SEND, MAX,
}

/// <summary>A request from a friend. Its data text tells what it is; one that can't be read is of the kind NONE.</summary>
public sealed class qzFBRequest : IShared
{
    internal const string Send = "SEND", SendResponse = "SEND_RESPONSE";
    internal const string Request = "REQUEST", RequestResponse = "REQUEST_RESPONSE";
    internal const string InviteResponse = "INVITE_RESPONSE", SendPlay = "SEND_PLAY";

    public readonly string? m_RequestId, m_Data, m_Name, m_FromId;
    public readonly eFB_REQUEST_KIND m_eKind;
    public readonly ePack_ItemIdx m_ePackNo;

    public qzFBRequest() { }

    public qzFBRequest(string req_id, string? data, string from_id, string name)
    {
        (m_RequestId, m_Data, m_FromId, m_Name) = (req_id, data, from_id, name);
        switch ((data ?? "").Split(':'))
        {
            case [""]:
                m_eKind = INVITE;
                break;
            case [SendPlay]:
                m_eKind = PLAY_SEND;
                break;
            case [InviteResponse, var responder]:
                (m_eKind, m_FromId) = (INVITE_RESPONSE, responder);
                break;
            case [var word, var number]
                when PackKind(word) != NONE && int.TryParse(number, CultureInfo.InvariantCulture, out int pack)
                    && Enum.IsDefined((ePack_ItemIdx)pack):
                (m_eKind, m_ePackNo) = (PackKind(word), (ePack_ItemIdx)pack);
                break;
        }
    }

    internal static string PackData(string word, ePack_ItemIdx pack) => $"{word}:{(int)pack:00}";

    static eFB_REQUEST_KIND PackKind(string word) => word switch
    {
        Send => PACK_SEND,
        SendResponse => PACK_SEND_RESPONSE,
        Request => PACK_REQUEST,
        RequestResponse => PACK_REQUEST_RESPONSE,
        _ => NONE,
    };
}
