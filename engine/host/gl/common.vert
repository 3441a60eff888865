// For every shader: corners come in the world's space, colours with their alpha multiplied in.
layout(location = 0) in vec3 position;
layout(location = 1) in vec2 place;
layout(location = 2) in vec4 tone;

uniform mat4 sight;
uniform vec3 towardsCamera;
uniform vec2 flip;
uniform vec4 _Color;
uniform vec4 _TintColor;
uniform vec4 _SecondaryColor;
uniform float _DepthOffset;
uniform float _ZOffset;

out vec2 uv;
out vec4 color;

void main()
{
    gl_Position = sight * vec4(position, 1.0);
    float nearer = _DepthOffset + _ZOffset;
    if (nearer != 0.0) {
        // Only the distance changes, not where the corner appears. What would come to lie behind the eye stays right before it.
        vec4 moved = sight * vec4(position + towardsCamera * nearer, 1.0);
        float depth = moved.w > 0.0 ? max(moved.z / moved.w, -0.9999) : -0.9999;
        gl_Position.z = depth * gl_Position.w;
    }
    uv = vec2(place.x, flip.x + flip.y * place.y);
    vec4 tint = _Color * _TintColor * _SecondaryColor;
    color = tone * vec4(tint.rgb * tint.a, tint.a);
}
