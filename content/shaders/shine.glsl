// A thing that is partly lit from within: gold, a lamp, a crystal, a cloud.
#pragma per_vertex
uniform float _Shine; // 0.5
uniform float _Clear; // 0 fades into the haze as everything does, 1 shines through it

vec4 shade() {
    vec4 own = painted();
    float distance = length(way);
    vec3 direction = way / distance;
    vec3 colour = mix(lit(own.rgb, normalize(normal), -direction), own.rgb, _Shine);
    return vec4(mix(colour, sky(direction), hidden(distance, direction) * (1.0 - _Clear)) * own.a, own.a);
}
