using Engine;

namespace Qx;

/// <summary>
/// A queued draw command, valid for one frame. Commands that follow each other with equal state leave as one draw call: select the
/// state, then fill <see cref="Graphics.Quads"/>, <see cref="Graphics.Lines"/> or <see cref="Graphics.Mesh"/>.
/// </summary>
public class DrawObject
{
    public DrawObject? Next;

    /// <summary>Only lent; forgotten when the queue is emptied.</summary>
    public Engine.Texture? Tex;

    public virtual void Draw() { }

    public virtual void Clear() => Tex = null;

    /// <summary>Queues the command into the target layer; without one it is dropped.</summary>
    public void Disp() => Graphic.TargetLayer?.Disp(this);

    protected static void SetMaterial(Material mat, Engine.Texture? tex, int pass) => Graphics.Use(mat, pass, tex);

    protected static void SetMaterial(Material mat, Engine.Texture? tex, Engine.Texture? texa, int pass) => Graphics.Use(mat, pass, tex, texa);

    protected static void SetMaterial(Material mat, int pass) => Graphics.Use(mat, pass, null);

    protected static void SetMaterialLine(Material mat, int pass) => Graphics.Use(mat, pass, null);

    protected static void SetMaterialMesh(Material mat, Engine.Texture? tex, int pass) => Graphics.Use(mat, pass, tex);

    protected static void SetMaterialMesh(Material mat, Engine.Texture? tex, Engine.Texture? texa, int pass) => Graphics.Use(mat, pass, tex, texa);

    /// <summary>Sends out what was collected, before something that draws in its own way.</summary>
    protected static void SetMaterialNull() => Graphics.Flush();
}
