namespace Game.Battle.UI;

/// <summary>The health over a head. It falls and rises with the numbers that jump out, not with the rules, which are ahead.</summary>
public sealed class HpGuage : Component
{
    /// <summary>Of game time.</summary>
    const float Seconds = 0.3f;

    Character unit = null!;

    public GuageSliderBigValue slider = null!;
    public Image slider_fill_image = null!, frame = null!, chara_attribute = null!;
    public Sprite player_hp_frame = null!, enemy_hp_frame = null!, gimmick_hp_frame = null!;
    public Sprite player_hp_fill = null!, enemy_hp_fill = null!, gimmick_hp_fill = null!;

    /// <param name="colours">The side whose colours it has.</param>
    public void Show(Character newUnit, FACTION colours)
    {
        unit = newUnit;
        (frame.Sprite, slider_fill_image.Sprite) = colours switch
        {
            FACTION.PLAYER => (player_hp_frame, player_hp_fill),
            FACTION.ENEMY => (enemy_hp_frame, enemy_hp_fill),
            _ => (gimmick_hp_frame, gimmick_hp_fill),
        };
        chara_attribute.Sprite = ElementStones.Of(unit);
        slider.SetMinValue(0);
        slider.SetMaxValue(unit.Enhanced.TotalHpMax());
        slider.SetValue(unit.Status.HP);
    }

    public void Take(Hit hit) => slider.SetValue(slider.GetValue() + (hit.Kind == HitKind.Damage ? -hit.Amount : hit.Amount), Seconds);

    /// <summary>All has been shown: what is left is the truth.</summary>
    public void Settle()
    {
        slider.SetMaxValue(unit.Enhanced.TotalHpMax());
        if (slider.GetValue() != unit.Status.HP)
            slider.SetValue(unit.Status.HP, Seconds);
    }
}
