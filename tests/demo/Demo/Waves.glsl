// Lets a picture swing from side to side.
#pragma value _Height 0.02
in vec2 uv;
in vec4 color;
out vec4 result;

uniform sampler2D picture;
uniform float _Height;

void main()
{
    result = texture(picture, uv + vec2(sin(uv.y * 40.0) * _Height, 0.0)) * color;
}
