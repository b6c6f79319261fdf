import { circle, sparkle } from '../../../assets-src/shapes';

type Random = () => number;

const many = (count: number, draw: (i: number) => string) =>
  Array.from({ length: count }, (_, i) => draw(i)).join('');
const layer = (d: string, opacity: number, fill = '#fff') =>
  `<path d="${d}" fill="${fill}" opacity="${opacity}"/>`;

/** What lies behind the hero of a picture of 300 by 360 units, from the horizon's colour and the ink. */
export const sceneries = {
  rays: () =>
    `<g transform="translate(150 150)">${many(14, (i) => `<path d="M0 0L-22 -330H22z" transform="rotate(${i * 25.714})" fill="#fff" opacity=".16"/>`)}</g>`,
  dunes: (random: Random, ink: string) => {
    const sun = 60 + random() * 180;
    return (
      layer(circle(sun, 130, 62), 0.35) +
      layer(circle(sun, 130, 46), 0.5) +
      layer('M0 236C60 190 120 250 190 214C240 190 280 210 300 200V360H0z', 0.3, ink) +
      layer('M0 276C80 236 130 286 210 250C250 232 280 246 300 240V360H0z', 0.45, ink)
    );
  },
  hills: (random: Random, ink: string) =>
    layer(circle(70 + random() * 160, 90, 44), 0.55) +
    layer('M0 200C30 130 80 130 110 190C140 120 200 110 230 180C250 150 280 150 300 170V360H0z', 0.25, ink) +
    layer('M0 270C50 200 110 220 150 262C190 210 260 200 300 250V360H0z', 0.45, ink),
  peaks: (random: Random, ink: string) =>
    layer(
      `M-20 ${90 + random() * 30}C80 10 160 130 320 ${30 + random() * 40}V90C180 170 100 70 -20 150z`,
      0.3,
    ) +
    many(16, () => layer(circle(random() * 300, random() * 150, 0.8 + random() * 1.6), 0.8)) +
    layer('M0 240L54 150L96 214L150 120L206 212L250 160L300 226V360H0z', 0.35, ink) +
    layer('M0 290L70 226L128 280L196 216L300 292V360H0z', 0.5, ink),
  stars: (random: Random) =>
    many(46, () => layer(circle(random() * 300, random() * 330, 0.7 + random() * 1.9), 0.85)) +
    many(6, () => layer(sparkle(random() * 300, random() * 240, 6 + random() * 8), 0.9)) +
    layer(circle(40 + random() * 220, 60 + random() * 60, 26), 0.22),
  bubbles: (random: Random, ink: string) =>
    many(
      7,
      (i) =>
        `<path d="M${i * 52 - 20} -20L${i * 60 - 70} 360H${i * 60 - 34}L${i * 52 + 4} -20z" fill="#fff" opacity=".1"/>`,
    ) +
    many(22, () => {
      const [x, y, r] = [random() * 300, random() * 300, 3 + random() * 11];
      return `${layer(circle(x, y, r), 0.22)}${layer(circle(x - r / 3, y - r / 3, r / 4), 0.8)}`;
    }) +
    layer('M0 300C50 270 90 310 150 286C210 266 250 300 300 280V360H0z', 0.4, ink),
  clouds: (random: Random) =>
    many(
      14,
      (i) =>
        `<path d="M0 0L-14 -300H14z" transform="translate(150 60) rotate(${i * 25.7})" fill="#fff" opacity=".14"/>`,
    ) +
    many(5, (i) => {
      const [x, y] = [i * 70 - 10 + random() * 30, 226 + random() * 40];
      return layer(circle(x, y, 34) + circle(x + 34, y + 6, 28) + circle(x - 30, y + 10, 24), 0.35);
    }),
  lights: (random: Random, ink: string) =>
    many(
      3,
      (i) =>
        `<path d="M${40 + i * 110} -10L${-40 + i * 120} 300H${80 + i * 120}z" fill="#fff" opacity=".1"/>`,
    ) +
    many(26, () => layer(circle(random() * 300, random() * 200, 3 + random() * 12), 0.06 + random() * 0.2)) +
    layer('M0 262C80 232 220 232 300 262V360H0z', 0.55, ink),
  climb: (random: Random) =>
    many(5, (i) => `<path d="M0 ${60 + i * 60}H300M${30 + i * 60} 0V360" stroke="#fff" opacity=".12"/>`) +
    many(20, () => layer(circle(random() * 300, random() * 300, 0.7 + random() * 1.7), 0.8)) +
    '<path d="M-10 318C120 310 210 240 282 40L300 360H-10z" fill="#fff" opacity=".14"/>' +
    '<path d="M-10 318C120 310 210 240 282 40" stroke="#fff" stroke-width="6" fill="none" opacity=".7"/>',
} satisfies Record<string, (random: Random, ink: string) => string>;

export type Scenery = keyof typeof sceneries;
