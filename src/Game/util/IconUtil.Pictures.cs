/// <content>Pictures that are still loading. One pending picture a layer: a cell that is filled again never shows the old one.</content>
public static partial class IconUtil
{
    private static readonly List<IconSetData> list_ = [];
    private static Qx.Task? task_;

    public readonly record struct IconSetData(Qx.AeLayer Layer, Qx.Atlas IconAtlas);

    /// <summary>
    /// Shows the layer, and the atlas's picture on it as soon as that is there. Who hides the layer meanwhile has the last word.
    /// </summary>
    /// <param name="layer">Where it appears.</param>
    /// <param name="atlas">What <c>Loader.Atlas</c> gave.</param>
    /// <param name="keep">Show what the layer has until then, instead of nothing.</param>
    public static void IconTaskSet(Qx.AeLayer layer, Qx.Atlas atlas, bool keep)
    {
        IconTaskCancel(layer);
        layer.Visible = true;
        if (atlas.Ready)
        {
            layer.Texture = atlas[0];
            return;
        }
        layer.Texture = keep ? layer.Texture : null;
        list_.Add(new IconSetData(layer, atlas));
        task_ ??= Qx.Task.Create(IconTaskMain, Qx.Priority.QX_SCENE_MAIN);
    }

    public static void IconTaskCancel(Qx.AeLayer layer)
    {
        for (var i = list_.Count - 1; i >= 0; i--)
        {
            if (list_[i].Layer == layer)
            {
                list_.RemoveAt(i);
            }
        }
    }

    /// <summary>With every change of the scene: the pictures' atlases go with it.</summary>
    public static void Clear()
    {
        task_?.Clear();
        task_ = null;
        list_.Clear();
    }

    private static void IconTaskMain()
    {
        for (var i = list_.Count - 1; i >= 0; i--)
        {
            var (layer, atlas) = list_[i];
            if (atlas.Settled)
            {
                layer.Texture = atlas.Ready ? atlas[0] : layer.Texture;
                list_.RemoveAt(i);
            }
        }
        if (list_.Count == 0)
        {
            Clear();
        }
    }
}
