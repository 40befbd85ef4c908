namespace QxUtil;

/// <summary>Something with resources that its owner deletes.</summary>
public interface ISafeDelete
{
    void Delete();
}
