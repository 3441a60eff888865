// The light over a whole picture: it changes colour, greys, and is covered or uncovered, all in its own time.
#pragma value _Color 1 1 1 1
#pragma value _From 1 1 1 1
#pragma value _Grey 0
#pragma value _Cover 0 0 0 1
#pragma value _CoverFrom 0
#pragma value _CoverTo 0
#pragma value _Duration 0
#pragma value _ElapsedTime 0
in vec2 uv;
out vec4 result;

uniform sampler2D picture;
uniform vec4 _Color;
uniform vec4 _From;
uniform float _Grey;
uniform vec4 _Cover;
uniform float _CoverFrom;
uniform float _CoverTo;
uniform float _Duration;
uniform float _ElapsedTime;

void main()
{
    float share = _Duration > 0.0 ? clamp(_ElapsedTime / _Duration, 0.0, 1.0) : 1.0;
    vec3 shown = texture(picture, uv).rgb;
    shown = mix(shown, vec3(dot(shown, vec3(0.299, 0.587, 0.114))), _Grey) * mix(_From.rgb, _Color.rgb, share);
    result = vec4(mix(shown, _Cover.rgb, mix(_CoverFrom, _CoverTo, share)), 1.0);
}
