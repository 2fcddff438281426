using Scamper.Game.Bridge;

namespace Scamper.Game.App;

/// <summary>The screens of a run, as long as the game has no others: loading, the figures of the run, and another try at its end.</summary>
public sealed partial class LoadingUI : Component, MobbleGameInf
{
    public static LoadingUI? instance;

    /// <summary>The three screens.</summary>
    public SceneObject loading = null!, figures = null!, result = null!;

    public Slider bar = null!;

    /// <summary>Each holds a text.</summary>
    public SceneObject coins = null!, distance = null!, resultCoins = null!, resultDistance = null!;

    /// <summary>Holds a heart for each life.</summary>
    public SceneObject lives = null!;
    public Picture? heart, lostHeart;

    static MobbleUIInf Run => MobbleUIManager.getInstance().mInf!;

    protected override void OnCreated()
    {
        instance = this;
        MobbleGameManager.getInstance().initialize(this);
        Show(loading);
    }

    protected override void OnUpdate()
    {
        if (figures.ActiveInTree) WriteFigures();
        // Whoever runs by keys need not look for the mouse.
        else if (result.ActiveInTree && Keys.Down(Key.Enter)) RunAgain();
    }

    void WriteFigures()
    {
        TextOf(coins).Write($"{Run.GetPlayCoin():N0}");
        TextOf(distance).Write($"{(int)Run.GetGameDistance()} 米");
        for (var i = 0; i < lives.Children.Count; i++) lives.Children[i].Get<Image>()!.Picture = i < Run.GetLife() ? heart : lostHeart;
    }

    /// <summary>Nobody runs on while the player turns to something else.</summary>
    protected override void OnBackground(bool away)
    {
        if (away && Master.gameState == GameState.Running)
        {
            Master.gameState = GameState.Pause;
            MusicManager.self?.PauseBackMusic();
        }
        else if (!away && Master.gameState == GameState.Pause && figures.ActiveInTree) ResumeGame();
    }

    /// <summary>From 0 to 1.</summary>
    public void SetProgressValue(float value) => bar.Value = value;

    /// <summary>Pictures are read when they are first shown: there is nothing to wait for.</summary>
    public void StartLoadImages(CallBack_Void callback) => callback();

    public void LoadSceneAsset() => StartRun();

    /// <summary>Goes on with the run that has just ended.</summary>
    public void Revive() => Run.SurrectionPlayer();

    public void RunAgain()
    {
        Run.OnMenu();
        StartRun();
    }

    void StartRun()
    {
        Run.StartGame1(GAME_TYPE.EndLess);
        Master.gameState = GameState.Running;
        ShowGameRunUI();
        MusicManager.self?.PlayBackgroundMusic();
    }

    public void ShowGameRunUI()
    {
        Show(figures);
        WriteFigures();
    }

    public void ResumeGame()
    {
        Master.gameState = GameState.Running;
        ShowGameRunUI();
        MusicManager.self?.ContinueBackMusic();
    }

    public void ShowPreDieUI(bool isShowCount)
    {
        Show(result);
        TextOf(resultCoins).Write($"金币 +{Run.GetPlayCoin():N0}");
        TextOf(resultDistance).Write($"奔跑 {(int)Run.GetGameDistance()} 米    得分 {(int)Run.GetGameScore():N0}");
    }

    public void ShowDieUI(bool isShowCount) => ShowPreDieUI(isShowCount);

    static Label TextOf(SceneObject figure) => figure.GetBelow<Label>()!;

    void Show(SceneObject screen)
    {
        foreach (var one in (ReadOnlySpan<SceneObject>)[loading, figures, result]) one.Active = one == screen;
    }
}
