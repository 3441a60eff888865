// Every surface that has no shader of its own. Colours carry their alpha multiplied in.
#pragma value _Color 1
#pragma value _TintColor 1
#pragma value _SecondaryColor 1
#pragma value _DepthOffset 0
#pragma value _ZOffset 0
#pragma value _FillColor 1
#pragma value _Hue 0
#pragma extra _Cutoff 0
#pragma extra _FillAlpha 0
#pragma extra GRAYSCALE no
#pragma extra SET_HUE no
#pragma extra OFFSET_HUE no
in vec2 uv;
in vec4 color;
out vec4 result;

uniform sampler2D picture;

#ifdef PLAIN
void main()
{
    result = texture(picture, uv) * color;
}
#else
uniform vec4 _FillColor;
uniform float _FillAlpha;
uniform float _Cutoff;
uniform float _Hue;
uniform float GRAYSCALE;
uniform float SET_HUE;
uniform float OFFSET_HUE;

vec3 toHsv(vec3 c)
{
    vec4 p = mix(vec4(c.bg, -1.0, 2.0 / 3.0), vec4(c.gb, 0.0, -1.0 / 3.0), step(c.b, c.g));
    vec4 q = mix(vec4(p.xyw, c.r), vec4(c.r, p.yzx), step(p.x, c.r));
    float range = q.x - min(q.w, q.y);
    return vec3(abs(q.z + (q.w - q.y) / (6.0 * range + 1e-10)), range / (q.x + 1e-10), q.x);
}

vec3 fromHsv(vec3 c)
{
    vec3 p = abs(fract(c.xxx + vec3(1.0, 2.0 / 3.0, 1.0 / 3.0)) * 6.0 - 3.0);
    return c.z * mix(vec3(1.0), clamp(p - 1.0, 0.0, 1.0), c.y);
}

void main()
{
    vec4 shown = texture(picture, uv);
    if (shown.a < _Cutoff)
        discard;
    if (SET_HUE + OFFSET_HUE > 0.0 && shown.a > 0.0) {
        vec3 hsv = toHsv(shown.rgb / shown.a);
        hsv.x = SET_HUE > 0.0 ? _Hue : hsv.x + _Hue;
        shown.rgb = fromHsv(hsv) * shown.a;
    }
    if (GRAYSCALE > 0.0)
        shown.rgb = vec3(dot(shown.rgb, vec3(0.299, 0.587, 0.114)));
    shown *= color;
    result = vec4(mix(shown.rgb, _FillColor.rgb * shown.a, _FillAlpha), shown.a);
}
#endif
