namespace Kelu.Game;

/// <summary>The networks of video adverts, numbered from 1 as the version file lists their priorities.</summary>
public enum eAdNet { NONE, APP_LOVIN, AD_COLONY, ENGIX_ADS, VENGLE, CHART_BOOST, MAX }

/// <summary>The networks of picture adverts, numbered likewise.</summary>
public enum eAdNetPIC { NONE, AMAZON, FACEBOOK, IN_MOBI, APP_LOVIN, CHART_BOOST, AD_COLONY, MAX }
