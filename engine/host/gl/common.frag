// Every surface that has no shader of its own. All colours carry their alpha multiplied in.
in vec2 uv;
in vec4 color;
in vec4 second;
out vec4 result;

uniform sampler2D picture;
uniform vec4 _TintColor;
uniform vec4 _SecondaryColor;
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

vec4 premultiplied(vec4 c)
{
    return vec4(c.rgb * c.a, c.a);
}

void main()
{
    vec4 shown = texture(picture, uv) * color;
    if (shown.a < _Cutoff)
        discard;
    if (SET_HUE + OFFSET_HUE > 0.0 && shown.a > 0.0) {
        vec3 hsv = toHsv(shown.rgb / shown.a);
        hsv.x = SET_HUE > 0.0 ? _Hue : fract(hsv.x + _Hue);
        shown.rgb = fromHsv(hsv) * shown.a;
    }
    if (GRAYSCALE > 0.0)
        shown.rgb = vec3(dot(shown.rgb, vec3(0.299, 0.587, 0.114)));
    shown *= premultiplied(_TintColor) * premultiplied(_SecondaryColor);
    shown.rgb = mix(shown.rgb, _FillColor.rgb * shown.a, _FillAlpha);
    result = shown;
}
