namespace Scamper.Game.App;

/// <summary>The edition of the build: standard, 2018 or fast.</summary>
public enum GameType { 标准版, _2018, 极速版 }
