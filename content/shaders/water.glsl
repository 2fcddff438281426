// Water: two nets of light slide over each other above a clear depth. A flat look sees the sky in it.
uniform vec4 _WaveOffset;

void main() {
    float distance = length(way);
    vec3 direction = way / distance;
    vec3 n = normalize(normal);
    float light = 0.0;
#ifdef PICTURE
    float one = texture(picture, uv + _WaveOffset.xy).r;
    float other = texture(picture, uv.yx * 1.3 - _WaveOffset.xy).r;
    light = 0.16 * (one + other) + 0.9 * one * other;
#endif
    vec3 colour = lit(mix(paint.rgb, vec3(1.0), min(light, 1.0)), n, -direction);
    float mirror = pow(1.0 - max(dot(n, -direction), 0.0), 4.0);
    colour = mix(colour, sky(reflect(direction, n)), mirror * 0.5);
    result = vec4(mix(colour, sky(direction), hidden(distance, direction)), 1.0);
}
