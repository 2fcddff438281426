// Water: two nets of light slide over each other above a clear depth. Grazing looks see the sky in it.
uniform vec4 _WaveOffset;

void main() {
    float distance = length(way);
    vec3 direction = way / distance;
    vec3 n = normalize(normal);
    float light = 0.0;
#ifdef PICTURE
    light = texture(picture, uv + _WaveOffset.xy).r * texture(picture, uv * 0.8 + 0.37 - _WaveOffset.yx).r
        + 0.35 * texture(picture, uv * 0.5 - _WaveOffset.xy).r;
#endif
    vec3 colour = lit(mix(paint.rgb, vec3(1.0), min(light, 1.0) * 0.6), n, -direction);
    float mirror = pow(1.0 - max(dot(n, -direction), 0.0), 4.0);
    colour = mix(colour, sky(reflect(direction, n)), mirror * 0.6);
    result = vec4(mix(colour, sky(direction), hidden(distance)), 1.0);
}
