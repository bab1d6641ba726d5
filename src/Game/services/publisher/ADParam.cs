/*
 * Reads the platform's JSON report on demand, each property looking up its own key when it is
 * asked. A missing field gives an empty text or a default number, so a partial or empty report can
 * still be read.
 */
namespace Kelu.Game;

/// <summary>How an advert ended.</summary>
public enum ADResult { NotReady = -1, Success, Failed }

/// <summary>
/// The report's number is cast straight to this type, so the order matters: 2 is Stage1.
/// </summary>
public enum ADRewardStatus { NoReward, Plaque, Stage1, Stage2, Stage3 }

/// <summary>The platform's report on an advert that has ended. An empty one tells that all went wrong.</summary>
public sealed class ADParam(JsonTree report)
{
    public string adName => Text("adName");
    public string palatformName => Text("palatformName");
    public string msg => Text("msg");
    public string adType => Text("adType");
    public string adSourceType => Text("adSourceType");
    public string tradeId => Text("tradeId");
    public string sid => Text("sid");
    public string openType => Text("openType");
    public int code => Number("code");
    public int ecpm => Number("ecpm");
    public int status => Number("status");
    public int isPlayAgain => Number("isPlayAgain", 1);
    public ADRewardStatus rewardStatus => (ADRewardStatus)Number("rewardStatus");

    /// <summary>
    /// The code is looked for under errCode first, then under err_code.
    /// </summary>
    public (string Message, string Code) error =>
        (report["error"]?["errMsg"]?.Text ?? "", report["error"]?["errCode"]?.Text ?? report["error"]?["err_code"]?.Text ?? "");

    /// <summary>
    /// A missing adResult counts as Failed, which is how ADManager's timeout, with its empty
    /// report, ends as a failure. Numbers other than 0 and 1 give NotReady.
    /// </summary>
    public ADResult Result => Number("adResult", (int)ADResult.Failed) switch
    {
        0 => ADResult.Success,
        1 => ADResult.Failed,
        _ => ADResult.NotReady,
    };

    string Text(string name) => report[name]?.Text ?? "";

    int Number(string name, int otherwise = 0) => (int)(report[name]?.Whole ?? otherwise);
}
