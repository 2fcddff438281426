// A bubble of glass or soap: clear where one looks straight through it, bright at its rim, with a gleam of the sun.
uniform float _Cloudy; // 0.08
vec4 shade() {
    vec3 n = normalize(normal);
    vec3 toEye = -normalize(way);
    float rim = pow(1.0 - max(dot(n, toEye), 0.0), 2.0);
    float gleam = smoothstep(0.975, 0.985, dot(n, normalize(toEye + vec3(-0.9, 1.3, 0.0))));
    float alpha = clamp(_Cloudy + rim * 0.8 + gleam * 0.75, 0.0, 1.0) * paint.a;
    return vec4(mix(paint.rgb, vec3(1.0), max(gleam, rim * rim)) * alpha, alpha);
}
