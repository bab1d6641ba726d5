namespace Kelu.Game;

/// <summary>The positions of adverts as the publisher names them: p_ interstitials, v_ the rewarded video.</summary>
public static class VideoData
{
    public const string p_game_win = "game_win", p_game_fail = "game_fail";
    public const string p_activity_win = "activity_win", p_activity_fail = "activity_fail";
    public const string p_level_win = "level_win", p_level_fail = "level_fail";
    public const string p_pause = "pause", p_exit_game = "exit_game";
    public const string v_buff_mfzs = "buff_mfzs";
    public const string Banner = "banner", Native = "load_msg", MiniVideo = "mini_video";
}
