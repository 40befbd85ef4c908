/*
 * Holds one layer's keys and picks the one in force at the player's current frame. Update comes
 * first: it sets the flag and key index that PreDisp and Disp then use. As that state sits in a
 * struct, call Update on the array element itself; on a copy the new index would be lost.
 */
namespace Qx;

public sealed partial class AePlayer
{
    /// <summary>A layer's place in the timeline.</summary>
    public struct LayerData
    {
        public AeLayer AeLayer;
        public float W;
        public float H;

        private readonly int in_frame_;
        private readonly int out_frame_;
        private readonly FrameData[] frame_;        // with a closing key behind the last frame
        private int now_;
        private bool disp_;

        internal LayerData(AeFileLayer layer, AeLayer ae_layer, int last_frame)
        {
            AeLayer = ae_layer;
            (W, H) = (layer.W, layer.H);
            (in_frame_, out_frame_) = (layer.InFrame, layer.OutFrame);
            // Without keys of its own the layer still has this element, so index 0 stays valid.
            frame_ = [.. layer.Keys, new FrameData { Frame = last_frame + 1 }];
        }

        /// <summary>Finds the key that holds in this frame.</summary>
        public void Update(AePlayer ae)
        {
            var frame = ae.Frame;
            disp_ = frame >= in_frame_ && frame <= out_frame_ && frame_.Length > 1;
            if (!disp_)
            {
                return;
            }
            // The usual step stays within its key or goes one on.
            while (now_ > 0 && frame < frame_[now_].Frame)
            {
                now_--;
            }
            // Stops at the layer's last own key. With keys at 0, 10 and 20, frame 12 moves the
            // index from 0 to 1, since 12 is below 20.
            while (now_ + 2 < frame_.Length && frame >= frame_[now_ + 1].Frame)
            {
                now_++;
            }
            PreDisp(ae);
        }

        public readonly void PreDisp(AePlayer ae)
        {
            if (disp_)
            {
                AeLayer.PreDisp?.Invoke(ae, ref frame_[now_]);
            }
        }

        public readonly void Disp(AePlayer ae)
        {
            if (disp_ && AeLayer.Visible)
            {
                AeLayer.Disp(ae, ref frame_[now_]);
            }
        }

        /// <summary>
        /// Not tied to the shown range: a hidden layer passes the key found last.
        /// </summary>
        public readonly void UpdatePos(AePlayer ae) => AeLayer.UpdatePos(ae, ref frame_[now_]);
    }
}
