import { seededRandom } from './seeded-random';

const COLORS = ['#2F2F2F', '#FFFFFF', '#544BC9', '#D83939', '#20C4DA'];

/** Scraps of paper in the air, thinner towards the middle, where something stands. */
export function drawConfetti(width = 210, height = 150): string {
  const random = seededRandom('confetti');
  const scraps = Array.from({ length: 46 }, (_, index) => {
    const angle = random() * 2 * Math.PI;
    const distance = 0.55 + random() * 0.42;
    const x = width / 2 + (Math.cos(angle) * distance * width) / 2;
    const y = height / 2 + (Math.sin(angle) * distance * height) / 2;
    const place = `translate(${x.toFixed(1)} ${y.toFixed(1)}) rotate(${Math.round(random() * 180)})`;
    const fill = COLORS[index % COLORS.length];
    return index % 3
      ? `<rect transform="${place}" width="${(4 + random() * 5).toFixed(1)}" height="3" rx="1" fill="${fill}"/>`
      : `<circle transform="${place}" r="${(1.5 + random() * 1.5).toFixed(1)}" fill="${fill}"/>`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${scraps.join('')}</svg>`;
}
