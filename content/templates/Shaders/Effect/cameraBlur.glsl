// Lays a new picture over older ones, so that what moves leaves a trace.
#pragma value _Blend 1
in vec2 uv;
out vec4 result;

uniform sampler2D picture;
uniform float _Blend;

void main()
{
    result = vec4(texture(picture, uv).rgb * _Blend, _Blend);
}
