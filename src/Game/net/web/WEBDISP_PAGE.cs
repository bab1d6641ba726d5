namespace Kelu.Game;

/// <summary>The game's own four web pages ("riyou" is the terms of use), and its pages on the social networks.</summary>
public enum WEBDISP_PAGE { _MANUAL, _INFOMATION, _POLICY, _RIYOU, _FACEBOOK, _TWITTER, _WEIBO, _EVERYPLAY, _GOOGLE_PLUS, _MAX }
