namespace QxUtil;

/// <summary>Any number of bits, in words that can be stored.</summary>
public sealed class Flag(int size)
{
    private readonly int[] flag_ = new int[size / 32 + 1];

    public void SetValue(int value, int index) => flag_[index] = value;

    public int GetValue(int index) => flag_[index];

    public bool GetFlag(int no) => (flag_[no / 32] & 1 << no % 32) != 0;

    public void SetFlag(int no, bool value)
    {
        if (value)
        {
            flag_[no / 32] |= 1 << no % 32;
        }
        else
        {
            flag_[no / 32] &= ~(1 << no % 32);
        }
    }

    /// <summary>Both ends included.</summary>
    public void SetFlag(int start, int end, bool value)
    {
        for (var no = start; no <= end; no++)
        {
            SetFlag(no, value);
        }
    }

    public void SetFlagAll(bool value) => Array.Fill(flag_, value ? -1 : 0);

    public bool CheckFlag(int no, bool value) => GetFlag(no) == value;

    /// <summary>Whether all of them, both ends included, have that value.</summary>
    public bool CheckFlag(int start, int end, bool value)
    {
        for (var no = start; no <= end; no++)
        {
            if (GetFlag(no) != value)
            {
                return false;
            }
        }
        return true;
    }
}
