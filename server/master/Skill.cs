/*
 * Keeps one passive skill's top level under its number as text.
 */
namespace Server.Master;

/// <summary>A passive skill.</summary>
sealed class Skill : IRecord
{
    public int id;
    public int lv_max;

    public string GetKey() => id.ToString();
}
