namespace Scamper.Game.Ads;

/// <summary>The kinds of advert pools and units. <see cref="AD"/> is the interstitial.</summary>
public enum AdType { Null = -1, AD, Video, Banner, ScreenVideo, NativeModel, NatveRendering, OpenScreen, InformationFlow, FloatIcon }

/// <summary>The immediate result of a show request. A request that is accepted also gives <see cref="PLAYING"/>.</summary>
public enum AdStatus { VIP, NO_ADVANCE, RATE_SKIP, NO_CONFIG, NO_READY, ERROR, PLAYING, PALY_TIMES_LIMIT, READY }
