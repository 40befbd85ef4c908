using Engine;

namespace Qx;

/// <summary>A camera with a queue of draw commands, drawn over the engine objects of its layer.</summary>
public sealed class LayerObject : Component
{
    private DrawObject? start_;
    private DrawObject? now_;
    private DrawObject? drawn_;     // where the drawing of the queue stands
    private bool three_d_;
    private Camera camera_ = null!;

    public Camera Camera => camera_;

    public void Init(Camera camera, bool three_d, Layer layer, float depth, ClearMode flag)
    {
        (camera_, three_d_) = (camera, three_d);
        camera.ClearColor = Define.BACK_COLOR;
        camera.ClearMode = flag;
        camera.LayerMask = 1 << ((int)layer & 31);
        camera.Depth = depth;
        camera.AfterRender += DrawQueue;
        Resize();
    }

    public void Resize()
    {
        camera_.Orthographic = !three_d_;
        if (three_d_)
        {
            Graphic.Fit(camera_);
        }
        else
        {
            camera_.OrthographicSize = Graphic.ScreenH / 2;
            (camera_.Near, camera_.Far) = (-1, 1);
        }
    }

    /// <summary>Appends a command, which may be in one queue once a frame.</summary>
    public void Disp(DrawObject command)
    {
        command.Next = null;
        if (now_ == null)
        {
            start_ = command;
        }
        else
        {
            now_.Next = command;
        }
        now_ = command;
    }

    public void Clear()
    {
        for (var command = start_; command != null; command = command.Next)
        {
            command.Clear();
        }
        start_ = now_ = null;
    }

    private void DrawQueue()
    {
        drawn_ = start_;
        while (!Mistakes.Contain(this, static layer => layer.DrawRest())) { }       // a command that fails is left out
    }

    private void DrawRest()
    {
        while (drawn_ is { } command)
        {
            drawn_ = command.Next;
            command.Draw();
        }
    }
}
