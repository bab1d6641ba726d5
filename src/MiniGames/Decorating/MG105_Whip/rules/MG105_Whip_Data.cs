namespace Kelu.MiniGames.MG105;

/// <summary>What one variant pipes, with which tool and where. It sits on the variant's template.</summary>
sealed class MG105_Whip_Data : Component
{
    public int p_TimeLimit;

    /// <summary>The tool, the tray with all places, and one pastry with the state "Pipe".</summary>
    public SceneObject p_ItemData = null!, p_BaseData = null!, p_IngredData = null!;

    /// <summary>Marks the current pastry, for a tool that rides along on it.</summary>
    public SceneObject? p_GuideData;

    /// <summary>Drops on every pastry at the end.</summary>
    public SceneObject? p_FallIngredData;

    public Vector3[] p_IngredPosTbl = [];

    /// <summary>The tool's place, seen from a pastry's.</summary>
    public Vector3 p_ItemStartDivPos;

    public float p_ItemRotZ = 10;

    /// <summary>How far the tool rises while cream flows.</summary>
    public float p_ItemMoveY;

    public float p_DivCameraY = 4, DIV_Y_EFFECT = 3, DIV_OK_EFFECT = 110;

    public int p_NearCameraTblNo, p_EndCameraTblNo = 1;

    /// <summary>The tray jumps in. Otherwise it has come from step select.</summary>
    public bool p_StartBaseAnimFlag;

    /// <summary>The tool is a dispenser for batter, over a hot plate.</summary>
    public bool p_UseKonatsugiFlag;

    /// <summary>Pastries and tool take these in turn, if there are any.</summary>
    public Color[] Colors = [];

    public Tip Opening => p_UseKonatsugiFlag ? Tip.Pour : Tip.Hold;

    public int p_PlayMaxNum => p_IngredPosTbl.Length;

    public Vector3 GetIngredPos(int n) => p_IngredPosTbl[n];
}
