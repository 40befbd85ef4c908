using Engine;

/// <summary>Turns its node with the character camera, so that it always faces the player.</summary>
public sealed class SpineRotateSync : Component
{
    private Node? camera_;

    protected override void Start() => camera_ = SpineCamera.Cam?.Node;

    protected override void Update()
    {
        if (camera_ != null)
        {
            Node.Rotation = camera_.Rotation;
        }
    }
}
