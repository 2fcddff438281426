// A thing of clay in the open air.
uniform vec4 subject;   // the way to what has to be seen, and whether there is anything

// Whether a grain of a thing is left out, since the thing hides the subject or comes too near the eye.
bool dissolved(vec3 direction, float distance) {
    float far = length(subject.xyz);
    float before = smoothstep(0.98, 0.99, dot(direction, subject.xyz / far)) * step(distance, far - 6.0);
    float near = smoothstep(0.5, 0.3, distance / far);
    return max(before * 0.8, near) > fract(52.98 * fract(dot(gl_FragCoord.xy, vec2(0.0671, 0.00584))));
}

void main() {
    vec4 own = painted();
    float distance = length(way);
    vec3 direction = way / distance;
#ifndef PICTURE
    if (subject.w > 0.0 && dissolved(direction, distance)) discard;
#endif
    vec3 colour = mix(lit(own.rgb, normalize(normal), -direction), sky(direction), hidden(distance, direction));
    result = vec4(colour * own.a, own.a);
}
