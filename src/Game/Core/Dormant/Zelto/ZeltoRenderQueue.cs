/*
 * Writes the configured number into the material's queue when the component starts, then disables
 * itself. With autoPlay off, that waits until SetQueue is called, for instance by its inspector
 * button. SetQueue and GetQueue both rely on GetMaterial and do nothing more when it returns null.
 */
namespace Scamper.Game.Core.Dormant;

/// <summary>Sets the drawing order once, for everything that shares the material.</summary>
public sealed class ZeltoRenderQueue : Component
{
    [ZeltoInspectorLabel("绘制顺序")]
    public int renderQueueBase = 3000;

    [ZeltoInspectorLabel("自动设置"), ZeltoInspectorButton("设置", nameof(SetQueue)), ZeltoInspectorButton("查看", nameof(GetQueue))]
    public bool autoPlay = true;

    protected override void OnStarted()
    {
        if (!autoPlay) return;
        SetQueue();
        Enabled = false;
    }

    public Material? GetMaterial()
    {
        var view = Owner.Get<MeshView>();
        // The message tells which is missing, the view or its material, so callers need only check
        // for null.
        if (view?.Material is null) ZeltoLog.Error(view is null ? "当前对象找不到 渲染对象" : "当前对象找不到 材质球");
        return view?.Material;
    }

    public void SetQueue()
    {
        if (GetMaterial() is not { } material) return;
        material.Queue = renderQueueBase;
        ZeltoLog.Log("当前序列", material.Queue);
    }

    public void GetQueue()
    {
        if (GetMaterial() is { } material) ZeltoLog.Log("当前序列", material.Queue);
    }
}
