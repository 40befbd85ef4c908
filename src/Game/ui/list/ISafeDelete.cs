namespace QxUtil;

public interface ISafeDelete
{
    void Delete();
}
