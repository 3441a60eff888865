// Takes a colour in place of the picture's own, but only as far as the picture isn't white: a stroke never turns muddy
// and keeps its bright core.
#pragma blend Alpha
in vec2 uv;
in vec4 color;
out vec4 result;

uniform sampler2D picture;
uniform float _Hue;
uniform float GRAYSCALE;
uniform float SET_HUE;
uniform float OFFSET_HUE;

float hueOf(vec3 c, float high, float low)
{
    float range = max(high - low, 0.0001);
    float sixths = high == c.r ? (c.g - c.b) / range : high == c.g ? 2.0 + (c.b - c.r) / range : 4.0 + (c.r - c.g) / range;
    return sixths / 6.0;
}

vec3 pure(float hue)
{
    return clamp(abs(fract(hue + vec3(1.0, 2.0 / 3.0, 1.0 / 3.0)) * 6.0 - 3.0) - 1.0, 0.0, 1.0);
}

void main()
{
    vec4 shown = texture(picture, uv);
    vec3 tone = shown.rgb / max(shown.a, 0.001);
    float high = max(tone.r, max(tone.g, tone.b)), low = min(tone.r, min(tone.g, tone.b));
    float grey = mix(dot(tone, vec3(0.299, 0.587, 0.114)), high, 0.5);
    // What is nearly white takes more of a hue than it had itself.
    if (SET_HUE > 0.0)
        tone = mix(vec3(low * low), vec3(high), pure(_Hue));
    else if (OFFSET_HUE > 0.0)
        tone = mix(vec3(low), vec3(high), pure(hueOf(tone, high, low) + _Hue));
    float given = max(color.r, max(color.g, color.b)), least = min(color.r, min(color.g, color.b));
    tone = mix(tone, vec3(grey), GRAYSCALE > 0.0 ? 1.0 : (given - least) / max(given, 0.001));
    float core = smoothstep(0.9, 1.0, min(tone.r, min(tone.g, tone.b))) * 0.9;
    float alpha = shown.a * color.a;
    result = vec4(mix(tone * shown.a * color.rgb, vec3(alpha), core), alpha);
}
