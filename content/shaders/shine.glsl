// A thing that is partly lit from within: gold, a lamp, a crystal, a cloud.
uniform float _Shine; // 0.5

void main() {
    vec4 own = painted();
    float distance = length(way);
    vec3 direction = way / distance;
    vec3 colour = mix(lit(own.rgb, normalize(normal), -direction), own.rgb, _Shine);
    result = vec4(mix(colour, sky(direction), hidden(distance, direction)) * own.a, own.a);
}
