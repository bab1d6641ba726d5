/*
 * Checks the requests that move a save between devices, and the packed save they carry, without
 * any screens. Each request runs in the shared buffer; Finish starts it and steps the server until
 * the buffer is idle, after which the answer can be read from it. The packing tests take the
 * static save, pack it, alter or damage the result, and see whether MakeRcvData returns a save or
 * null. A save must be loaded before it can be packed, which the constructor takes care of.
 */
using System.Text.Json.Nodes;
using Response = Kelu.Game.QZ_SERVER_RAW_RESPONSE;

namespace Kelu.Tests;

public sealed class TransferRequestTests : ServerTest
{
    /// <summary>
    /// The requests of a test go through this one buffer, and a response is read from it, so one
    /// request must end before the next begins.
    /// </summary>
    readonly QZ_FILE_SERVER_DATA?[] _buffer = qzServerRawData.GetFileServerData();

    public TransferRequestTests()
    {
        keluSaveData.InitKeluSAVEdata();
        keluSaveData.firstCardLoad();
    }

    /// <summary>
    /// No replies are registered, because only what is posted matters. Of the two load rows, the
    /// one with an empty check key must leave CheckKey out of the body altogether.
    /// </summary>
    [Fact]
    public void EachRequestPostsItsFields()
    {
        (string, string, Action)[] requests =
        [
            ("regist", """{"id":"ann1"}""", () => qzServerRawData.Regist(_buffer, "ann1", null)),
            ("save", """{"id":"ann1","pass":"pw","rawdata":"1f8b","version":"1.32.1"}""",
                () => qzServerRawData.Save(_buffer, "ann1", "pw", "1f8b", null)),
            ("load", """{"CheckKey":"0909120000000123","id":"ann1","pass":"pw","version":"1.32.1"}""",
                () => qzServerRawData.Load(_buffer, "ann1", "pw", "0909120000000123", null)),
            ("load", """{"id":"ann1","pass":"pw","version":"1.32.1"}""",
                () => qzServerRawData.Load(_buffer, "ann1", "pw", "", null)),
            ("status", """{"id":"ann1","pass":"pw"}""", () => qzServerRawData.Status(_buffer, "ann1", "pw", null)),
            ("rcv", """{"id":"ann1","pass":"pw"}""", () => qzServerRawData.RcvDone(_buffer, "ann1", "pw", null)),
            ("done", """{"id":"ann1","pass":"pw"}""", () => qzServerRawData.Done(_buffer, "ann1", "pw", null)),
            ("cancel", """{"id":"ann1","pass":"pw"}""", () => qzServerRawData.Cancel(_buffer, "ann1", "pw", null)),
        ];
        foreach (var (file, body, send) in requests)
        {
            // Clearing first lets Assert.Single count the request of this round alone.
            Server.Requests.Clear();
            Finish(send);
            var posted = Assert.Single(Server.Requests);
            Assert.Equal($"/jx00/rawData/{file}.php", posted.Path);
            // The JSON is compared as text, so a missing, extra or differently typed member makes
            // the test fail.
            Assert.Equal(body, TransferServer.BodyOf(posted).ToJsonString());
        }
    }

    /// <summary>
    /// Words must match exactly: "ok" in small letters, an array around "OK" and a page of HTML all
    /// end as NG. No password is handed out unless the answer is OK.
    /// </summary>
    [Theory]
    [InlineData("""{"result":"OK","pass":"pw"}""", Response.OK, "pw")]
    [InlineData("""{"result":"ALREADY"}""", Response.REGIST_NG, "")]
    [InlineData("""{"result":"NODATA"}""", Response.NO_DATA, "")]
    [InlineData("""{"result":"VERSION"}""", Response.VERSION, "")]
    [InlineData("""{"result":"ok"}""", Response.NG, "")]
    [InlineData("""{"result":["OK"],"pass":7}""", Response.NG, "")]
    [InlineData("<html>", Response.NG, "")]
    public void OnlyAKnownWordIsAnAnswer(string reply, Response response, string password)
    {
        Server.Serve(TransferServer.PathOf("regist"), reply);
        Finish(() => qzServerRawData.Regist(_buffer, "ann1", null));
        Assert.Equal(response, qzServerRawData.getRegistResponse(_buffer, out string issued));
        Assert.Equal(password, issued);
    }

    [Fact]
    public void TheWholeSaveIsPackedAndUnpacked()
    {
        // The name has letters outside ASCII, so the packing must keep them through compression
        // and back.
        keluSaveData.SET_SAVE_FB_USERID("Zoë, 東京");
        keluSaveData.ADD_SAVE_RESTAURANT_EXP(70);
        _MenuSystem.SET_LAST_SEND_CHALLENGE_RANKING_SCORE(650);
        string packed = qzServerRawData.MakeSendData();
        Assert.True(qzServerRawData.MakeRcvData(packed)!.Install());
        // Packing again after Install must give the identical text, which covers each packed value
        // and not just the two compared below.
        Assert.Equal(packed, qzServerRawData.MakeSendData());
        Assert.Equal(("Zoë, 東京", 70), (keluSaveData.GET_SAVE_FB_USERID(), keluSaveData.GET_SAVE_RESTAURANT_EXP()));
    }

    [Fact]
    public void ASaveWithImpossibleValuesIsRefused()
    {
        string text = qzServerRawData.SetUnCompress(qzServerRawData.MakeSendData())!;
        // The unchanged save has to be accepted; otherwise the refusals below could come from
        // unpacking and packing it again.
        Assert.NotNull(Received(static _ => { }));
        // The "chal" part may be missing, and the score is then -1. Without "main" there is no
        // save at all.
        Assert.Equal(-1, Received(static save => save.Remove("chal"))!.Score);

        Assert.Null(Received(static save => save.Remove("main")));
        // The game sends 1.32.1 as its own version, so this save comes from a newer one. A missing
        // version is refused as well.
        Assert.Null(Received(static save => save["main"]!["m_strVersion_Kelu"] = "1.33.0"));
        Assert.Null(Received(static save => save["main"]!["m_strVersion_Kelu"] = null));
        Assert.Null(Received(static save => save["main"]!["m_eLanguage"] = 4000));
        // 4000000000 would fit 32 bits without a sign but is above the signed limit of 2147483647.
        Assert.Null(Received(static save => save["main"]!["m_strPlaySecret"]!["m_uiKeluCoin"] = 4000000000));
        // A single bad entry in a list is enough to refuse the whole save.
        Assert.Null(Received(static save => save["main"]!["m_strRecipeSecret"]!["m_ucResult_Array"]![5] = 101));
        Assert.Null(Received(static save => save["main"]!["m_strUseItemInfo_KeluIshou"]!["m_ucKeluIshou_HeadType"] = 200));
        Assert.Null(Received(static save => save["rest"]!["clsParts"]![20]!["usIno"] = 9900));
        Assert.Null(Received(static save => save["farm"]!["clsFish"]!["iExp"] = -1));

        ReceivedSave? Received(Action<JsonObject> change)
        {
            // Each call parses the text anew, so changes do not add up and a refusal belongs to
            // the one change made.
            var save = JsonNode.Parse(text)!.AsObject();
            change(save);
            return qzServerRawData.MakeRcvData(qzServerRawData.SetCompress(save.ToJsonString()));
        }
    }

    [Fact]
    public void WhatIsNoSaveIsRefused()
    {
        string packed = qzServerRawData.MakeSendData();
        // Damage at either end or in the middle must give null and not an exception.
        foreach (string data in (string[])["", "save", "1f8b", packed[..^1], packed[..(packed.Length / 2)], packed[2..]])
            Assert.Null(qzServerRawData.MakeRcvData(data));
        // Here the packing is intact but "main" is a list instead of an object, so the refusal
        // comes from reading the JSON, and it is logged.
        Assert.Null(qzServerRawData.MakeRcvData(qzServerRawData.SetCompress("""{"main":[]}""")));
        AssertLogged("Cannot read PackedSave");
    }

    /// <summary>
    /// Starts the request and returns once the buffer is idle, whether it succeeded or not.
    /// </summary>
    void Finish(Action send)
    {
        send();
        LoopbackServer.StepUntil(() => !qzServerRawData.IsRun(_buffer));
    }
}
