namespace QxUtil;

/// <summary>Entries for a scroll area, until all are loaded and measured.</summary>
public class AeScrollAreaElementAeList
{
    private readonly List<AeScrollAreaElementAe> elm_ae_list_ = [];

    public IReadOnlyList<AeScrollAreaElementAe> ElmAeList => elm_ae_list_;

    public bool Ready => elm_ae_list_.TrueForAll(static element => element.Ready);

    public float SizeY => elm_ae_list_.Sum(static element => element.Height);

    public void Add(AeScrollAreaElementAe elm_ae) => elm_ae_list_.Add(elm_ae);

    public void Clear()
    {
        foreach (var element in elm_ae_list_)
        {
            element.Delete();
        }
        elm_ae_list_.Clear();
    }

    public void Delete() => Clear();
}
