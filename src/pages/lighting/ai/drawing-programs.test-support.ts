/** Programs as an AI service writes them: it draws every pixel of every frame anew, and saves no work. */

const stars = `// 40 twinkling stars
const frameCount = 60;
const stars = [];
for (let i = 0; i < 40; i++) {
  const a = Math.sin(i * 12.9898) * 43758.5453;
  const b = Math.sin(i * 78.233) * 12543.123;
  stars.push({
    x: (a - Math.floor(a)) * width,
    y: (b - Math.floor(b)) * height,
    phase: i * 0.7,
    speed: 1 + (i % 3),
  });
}
for (let f = 0; f < frameCount; f++) {
  const t = (f / frameCount) * Math.PI * 2;
  const glow = stars.map(star => 0.5 + 0.5 * Math.sin(t * star.speed + star.phase));
  emitFrame(6, frame => {
    for (let y = 0; y < height; y++) {
      for (let x = 0; x < width; x++) {
        let light = 0;
        for (let i = 0; i < stars.length; i++) {
          const dx = x - stars[i].x;
          const dy = y - stars[i].y;
          const distance = dx * dx + dy * dy;
          if (distance < 30) light += glow[i] * Math.exp(-distance / 8);
        }
        frame.setPixel(x, y, mixColor(0x000010, 0xffffff, Math.min(1, light)));
      }
    }
  });
}`

/**
 * Each pixel takes two noise values of four hashes each, so 68 x 24 pixels and 40 frames cost
 * 522,240 sines. In the last frame t is 0.975: the second layer has nearly all the weight and is
 * only 0.15 away from where the first layer starts, so frame 0 follows smoothly. Heat is held
 * below 1 because palette[i + 1] must exist: 0.999 * 6 gives 5.994, hence entries 5 and 6.
 */
const fire = `// Flames that rise from the bottom row
const frameCount = 40;
const palette = [0x000000, 0x330000, 0x8b0000, 0xff2400, 0xff7b00, 0xffc300, 0xfff3a0];
function hash(x, y) {
  const n = Math.sin(x * 127.1 + y * 311.7) * 43758.5453;
  return n - Math.floor(n);
}
function noise(x, y) {
  const ix = Math.floor(x), iy = Math.floor(y);
  const fx = x - ix, fy = y - iy;
  const ux = fx * fx * (3 - 2 * fx), uy = fy * fy * (3 - 2 * fy);
  const top = hash(ix, iy) * (1 - ux) + hash(ix + 1, iy) * ux;
  const bottom = hash(ix, iy + 1) * (1 - ux) + hash(ix + 1, iy + 1) * ux;
  return top * (1 - uy) + bottom * uy;
}
function fireColor(heat) {
  const h = Math.max(0, Math.min(0.999, heat)) * (palette.length - 1);
  const i = Math.floor(h);
  return mixColor(palette[i], palette[i + 1], h - i);
}
for (let f = 0; f < frameCount; f++) {
  const t = f / frameCount;
  emitFrame(5, frame => {
    for (let y = 0; y < height; y++) {
      const ny = y / (height - 1);
      for (let x = 0; x < width; x++) {
        const nx = (x / width) * 12;
        // Two layers scroll up; blending them makes the loop seamless.
        const a = noise(nx, ny * 4 + t * 6);
        const b = noise(nx, ny * 4 + (t - 1) * 6);
        frame.setPixel(x, y, fireColor(ny * 0.9 + (a * (1 - t) + b * t) * 0.6 - 0.25));
      }
    }
  });
}`

/**
 * Every pixel measures its distance to three drops in each frame. A ring fades as it ages, so it
 * has almost vanished when its age wraps to 0 and it starts again from the middle. For the third
 * drop in frame 24, 0.5 + 0.66 wraps to 0.16: the ring has 16% of the largest radius and at most
 * 84% of its colour.
 */
const ripples = `// Ripples that spread from three drops
const frameCount = 48;
const drops = [
  { x: 0.2, y: 0.5, offset: 0, color: 0x00c8ff },
  { x: 0.55, y: 0.3, offset: 0.33, color: 0x3b6bff },
  { x: 0.85, y: 0.7, offset: 0.66, color: 0x8a4bff },
];
const maxRadius = Math.hypot(width, height) * 0.6;
const ringWidth = Math.max(3, width * 0.05);
for (let f = 0; f < frameCount; f++) {
  const progress = f / frameCount;
  emitFrame(5, frame => {
    for (let y = 0; y < height; y++) {
      for (let x = 0; x < width; x++) {
        let color = 0x000814;
        for (const drop of drops) {
          const age = (progress + drop.offset) % 1;
          const distance = Math.hypot(x - drop.x * width, y - drop.y * height);
          const delta = Math.abs(distance - age * maxRadius);
          if (delta < ringWidth) color = mixColor(color, drop.color, (1 - delta / ringWidth) * (1 - age));
        }
        frame.setPixel(x, y, color);
      }
    }
  });
}`

/**
 * The timing test takes its cases from this object, so a program added here is tested under its
 * key. It must emit at least two frames to count as dynamic, and `stars` already has the 60 that
 * generate.ts gives as the maximum. Backticks and dollar-brace placeholders inside a program would
 * have to be escaped.
 */
export const drawingPrograms = { stars, fire, ripples }
