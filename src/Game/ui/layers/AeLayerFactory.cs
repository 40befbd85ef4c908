namespace Qx;

/// <summary>Makes the layer objects that an animation file asks for.</summary>
internal static class AeLayerFactory
{
    public static AeLayer Create(AeFileLayer layer, Atlas[] atlases)
    {
        var (atlas, no) = Find(layer.Texture, atlases);
        switch (layer.Kind)
        {
            case AeKind.ATLAS:
                return layer.AnimeSize > 0 && atlas != null
                    ? new AeLayerAtlas.Anime(atlas, no, Pictures(layer, atlas, no), layer.AnimeInterval)
                    : new AeLayerAtlas(atlas?[no].Fit(layer.W, layer.H));
            case AeKind.ATLAS_3D:
                AeLayer picture = layer.AnimeSize > 0 && atlas != null
                    ? new AeLayerAtlas3d.Anime3d(atlas, no, Pictures(layer, atlas, no), layer.AnimeInterval)
                    : new AeLayerAtlas3d(atlas?[no]);
                picture.ZTest = !layer.NoZTest;
                return picture;
            case AeKind.MASK:
                return layer.Texture == "" ? new AeLayer() : new AeLayerMask(Need(layer, atlas)[no]);
            case AeKind.PARTICLE:
                return new AeLayerParticle(layer.BufferSize, layer.ParticleTexture, layer.Fade);
            case AeKind.PARTICLE_3D:
                return layer.ParticleTexture == AeFileLayer.OWN_TEXTURE
                    ? new AeLayerParticle3d(layer.BufferSize, Need(layer, atlas), no, Pictures(layer, atlas!, no), layer.AnimeInterval, layer.Gravity, layer.FadeRate)
                    : new AeLayerParticle3d(layer.BufferSize, layer.ParticleTexture, layer.Gravity, layer.FadeRate);
            case AeKind.TEXT:
                return new AeLayerText("", TextEnvironment(layer), ColorEx.White) { Room = layer.Room };
            case AeKind.TEXT_3D:
                return new AeLayerText3d("", TextEnvironment(layer), ColorEx.White) { ZTest = !layer.NoZTest, Room = layer.Room };
            case AeKind.AE:
                return new AeLayerAe(null, layer.W);
            case AeKind.EVENT:
                return new AeLayerEvent();
            case AeKind.BUTTON:
                if (layer.Texture == "")
                {
                    return new AeLayerAtlas(null);
                }
                var on = Need(layer, atlas).GetTextureNo(layer.Texture + "On");
                return on >= 0 ? new AeLayerButton(atlas![no].Fit(layer.W, layer.H), atlas[on].Fit(layer.W, layer.H)) : new AeLayerButtonColor(atlas![no].Fit(layer.W, layer.H), Define.AE_BUTTON_OFF, Define.AE_BUTTON_ON);
            case AeKind.NUMBER:
                CheckPictures(layer, Need(layer, atlas), no, AeLayerNumber.DIGITS);
                return new AeLayerNumber(atlas!, no, layer.Alignment, layer.Digits, layer.Decimals, layer.GlyphStep);
            default:
                throw new InvalidDataException($"Layer {layer.Name} is of the unknown kind {(int)layer.Kind}");
        }
    }

    private static (Atlas? Atlas, int No) Find(string texture, Atlas[] atlases)
    {
        foreach (var atlas in atlases)
        {
            if (texture != "" && atlas.GetTextureNo(texture) is >= 0 and var no)
            {
                return (atlas, no);
            }
        }
        return (null, -1);
    }

    private static Atlas Need(AeFileLayer layer, Atlas? atlas)
        => atlas ?? throw new InvalidDataException($"Layer {layer.Name} needs the picture \"{layer.Texture}\", which no atlas has");

    private static int Pictures(AeFileLayer layer, Atlas atlas, int no)
    {
        CheckPictures(layer, atlas, no, layer.AnimeSize);
        return layer.AnimeSize;
    }

    private static void CheckPictures(AeFileLayer layer, Atlas atlas, int no, int count)
    {
        if (no + count > atlas.Length)
        {
            throw new InvalidDataException($"Layer {layer.Name} needs {count} pictures from \"{layer.Texture}\" on, the atlas has {atlas.Length - no}");
        }
    }

    private static Text.Environment TextEnvironment(AeFileLayer layer)
    {
        var alignment = layer.Alignment switch
        {
            0 => Text.Align.CENTER,
            1 => Text.Align.LEFT,
            _ => Text.Align.RIGHT,
        };
        var environment = new Text.Environment((int)layer.H, alignment, 0, 0, escape_sequence: true) { SpacingY = MathF.Round(layer.H * Text.LINE_SPACING) };
        if (layer.EdgeWidth > 0)
        {
            environment.SetEdge(layer.EdgeWidth, layer.EdgeColor);
        }
        return environment;
    }
}
