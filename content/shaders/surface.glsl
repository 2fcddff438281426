// A thing of clay in the open air.
void main() {
    vec4 own = painted();
    float distance = length(way);
#ifndef PICTURE
    // What comes too near the eye would hide the rest: it dissolves, grain by grain. Ground has a picture, and stays.
    if (distance < 22.0 && distance < 12.0 + 10.0 * fract(52.98 * fract(dot(gl_FragCoord.xy, vec2(0.0671, 0.00584))))) discard;
#endif
    vec3 direction = way / distance;
    vec3 colour = mix(lit(own.rgb, normalize(normal), -direction), sky(direction), hidden(distance, direction));
    result = vec4(colour * own.a, own.a);
}
