// Covers with a colour, dark places of the picture first.
#pragma value _Color 0 0 0 1
#pragma value _Transition 0
#pragma value _Reverse no
in vec2 uv;
in vec4 color;
out vec4 result;

uniform sampler2D picture;
uniform float _Transition;
uniform float _Reverse;

// How much of the way lies between clear and covered.
const float edge = 0.08;

void main()
{
    float covered = _Reverse > 0.0 ? 1.0 - _Transition : _Transition;
    result = color * clamp((covered * (1.0 + edge) - texture(picture, uv).r) / edge, 0.0, 1.0);
}
