/*
 * Keeps the local save in memory as a dictionary of texts and stores it as a single JSON text in
 * the preferences. Setters turn a value into text under its key and getters parse it back, so
 * nothing reaches the preferences until Save is called. Text that is no JSON gives the caller's
 * default, raises IsBroken and has the stored save copied to BROKEN_KEY first.
 */
using System.Globalization;
using System.Numerics;
using System.Text.Json;
using Engine;

/// <summary>Typed values over the one text in which the local save lies in the preferences.</summary>
public sealed class SaveDataBase
{
    /// <summary>Where a text goes that cannot be read, so that nothing the player had is overwritten.</summary>
    public const string BROKEN_KEY = SaveLoad.SAVE_KEY + "_BROKEN";

    /// <summary>
    /// Lists and objects lie here as JSON texts inside the outer JSON. Each is parsed only when
    /// read, so one broken entry does not cost the others.
    /// </summary>
    private Dictionary<string, string> mSaveDictionary = [];

    public SaveDataBase() => Load();

    /// <summary>The last <see cref="Load"/>, or a value read since, met text that is no JSON; defaults stand in its place.</summary>
    public bool IsBroken { get; private set; }

    public void Load()
    {
        IsBroken = false;
        var text = Preferences.Get(SaveLoad.SAVE_KEY);
        if (text == "")
        {
            return;
        }
        // When the whole text is broken the dictionary becomes empty and getters return defaults;
        // Parse has by then made the copy that the next Save would otherwise destroy.
        mSaveDictionary = Parse(text, ReadDictionary<string, string>, []);
    }

    public void Save()
    {
        Preferences.Set(SaveLoad.SAVE_KEY, WriteDictionary(mSaveDictionary));
        Preferences.Flush();
    }

    /// <summary>
    /// The invariant culture keeps numbers readable after the device's language changes: 0.5 is
    /// written as "0.5", not "0,5".
    /// </summary>
    public void SetInt(string key, int value) => SetString(key, value.ToString(CultureInfo.InvariantCulture));

    public void SetLong(string key, long value) => SetString(key, value.ToString(CultureInfo.InvariantCulture));

    public void SetFloat(string key, float value) => SetString(key, value.ToString(CultureInfo.InvariantCulture));

    public void SetString(string key, string value) => mSaveDictionary[Check(key)] = value;

    public int GetInt(string key, int default_value) => GetNumber(key, NumberStyles.Integer, default_value);

    public long GetLong(string key, long default_value) => GetNumber(key, NumberStyles.Integer, default_value);

    public float GetFloat(string key, float default_value) => GetNumber(key, NumberStyles.Float, default_value);

    public string GetString(string key, string default_value) => GetJsonString(key) ?? default_value;

    public string? GetJsonString(string key) => mSaveDictionary.GetValueOrDefault(Check(key));

    public void SetClass<T>(string key, T obj) => SetString(key, Json.ToText(obj));

    /// <summary>
    /// With a missing or broken entry the caller gets back the very object it passed as default,
    /// not a copy.
    /// </summary>
    public T GetClass<T>(string key, T default_value) => GetJsonString(key) is { } text ? Parse(text, Json.FromText<T>, default_value) : default_value;

    public void SetList<T>(string key, List<T> list) => SetString(key, Json.ToText(new Serialization<T>(list)));

    public List<T> GetList<T>(string key, List<T> default_value)
        => GetJsonString(key) is { } text ? Parse(text, static text => Json.FromText<Serialization<T>>(text).ToList(), default_value) : default_value;

    public void SetDictionary<TKey, TValue>(string key, Dictionary<TKey, TValue> dictionary) where TKey : notnull
        => SetString(key, WriteDictionary(dictionary));

    public Dictionary<TKey, TValue> GetDictionary<TKey, TValue>(string key, Dictionary<TKey, TValue> default_value) where TKey : notnull
        => GetJsonString(key) is { } text ? Parse(text, ReadDictionary<TKey, TValue>, default_value) : default_value;

    /// <summary>Empties the memory; the stored text changes with the next <see cref="Save"/>.</summary>
    public void Clear() => mSaveDictionary.Clear();

    public void Remove(string key) => mSaveDictionary.Remove(Check(key));

    public bool ContainsKey(string key) => mSaveDictionary.ContainsKey(key);

    /// <summary>
    /// A copy of the keys, so a caller may remove entries while walking through it.
    /// </summary>
    public List<string> Keys() => [.. mSaveDictionary.Keys];

    private static string Check(string? key) => string.IsNullOrEmpty(key) ? throw new ArgumentException("invalid key!!") : key;

    private static string WriteDictionary<TKey, TValue>(Dictionary<TKey, TValue> dictionary) where TKey : notnull
    {
        var record = new Serialization<TKey, TValue>(dictionary);
        // The record's hooks are called by hand, here before writing and in ReadDictionary after
        // reading; the two belong together.
        record.OnBeforeSerialize();
        return Json.ToText(record);
    }

    private static Dictionary<TKey, TValue> ReadDictionary<TKey, TValue>(string text) where TKey : notnull
    {
        var record = Json.FromText<Serialization<TKey, TValue>>(text);
        record.OnAfterDeserialize();
        return record.ToDictionary();
    }

    /// <summary>
    /// A missing key, a text that is no number and a number too large for the type all give the
    /// default, without raising IsBroken: "3000000000" read as an int does so.
    /// </summary>
    private T GetNumber<T>(string key, NumberStyles style, T default_value) where T : INumber<T>
        => T.TryParse(GetJsonString(key), style, CultureInfo.InvariantCulture, out var value) ? value : default_value;

    private T Parse<T>(string text, Func<string, T> parse, T default_value)
    {
        try
        {
            return parse(text);
        }
        catch (JsonException)
        {
            IsBroken = true;
            // Copies the whole stored save, even when only one entry failed to parse.
            Preferences.Set(BROKEN_KEY, Preferences.Get(SaveLoad.SAVE_KEY));
            return default_value;
        }
    }
}
