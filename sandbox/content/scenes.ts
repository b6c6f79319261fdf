/*
 * Gives each offer the ingredients of its picture: three light colours, an ink, five paints, five
 * things and a confetti shape. Scenes are looked up by name, and those for promotions use the
 * promotion's slug, so renaming a slug means renaming its key here too. A name that is not listed
 * gives undefined. Paints and things have equal length, and in `welcome` the cherry paint and the
 * cherries both come fourth, so reorder the two lists together.
 */
import type { Scene } from './banners-artwork';

/**
 * These pairs are shared by reference: `gold` appears in many scenes and sometimes twice in one.
 * `as const` types each as a readonly pair, not as a list of any length, but does not freeze it at
 * run time, so a change made in place would show in every scene using it.
 */
const gold = ['#ffc21a', '#ff8a1f'] as const;
const red = ['#f0324b', '#ffd84d'] as const;
const blue = ['#38a9ff', '#e4f6ff'] as const;
const green = ['#2fbf71', '#fff07a'] as const;
/**
 * Joins the first colour of `green` to the first of `red`. The values are copied, so a change to
 * either of those pairs does not reach this one.
 */
const cherry = ['#2fbf71', '#f0324b'] as const;
const pink = ['#ff4f9a', '#ffe14d'] as const;
const violet = ['#8a5be8', '#ffd9f2'] as const;

/** The picture of every offer, by its name. */
export const scenes: Record<string, Scene> = {
  welcome: {
    light: ['#ffe68a', '#ffd23f', '#fbcd2b'],
    ink: '#3a1d0a',
    paints: [gold, red, blue, cherry, green],
    things: ['chest', 'seven', 'gem', 'cherries', 'clover'],
    confetti: 'coin',
  },
  'welcome-night-readers': {
    light: ['#d9c7ff', '#b79bff', '#e9ddff'],
    ink: '#231045',
    paints: [violet, gold, pink, blue, gold],
    things: ['moon', 'star', 'candle', 'potion', 'coin'],
    confetti: 'star',
  },
  'lantern-festival': {
    light: ['#ffc26b', '#ff9a62', '#ffd98a'],
    ink: '#3d0a1e',
    paints: [
      ['#e8262d', '#ffcf4d'],
      ['#ff6b3d', '#ffe27a'],
      ['#ffcf4d', '#e8262d'],
      red,
      ['#ffe27a', '#ff6b3d'],
    ],
    things: ['lantern', 'lantern', 'lantern', 'fan', 'boat'],
    confetti: 'coin',
  },
  'orchard-race': {
    light: ['#d8f7a0', '#9fe07a', '#e6f7a8'],
    ink: '#123a1a',
    paints: [cherry, gold, pink, green, gold],
    things: ['cherries', 'bell', 'seven', 'clover', 'crown'],
    confetti: 'leaf',
  },
  'friday-spins': {
    light: ['#b8f0ff', '#5fcdf2', '#c9f4ff'],
    ink: '#06304f',
    paints: [['#ff8a3d', '#ffe066'], gold, pink, blue, red],
    things: ['fish', 'chest', 'shell', 'anchor', 'lure'],
    confetti: 'coin',
  },
  'table-evening': {
    light: ['#8be0b4', '#2f9e6f', '#9fe8c2'],
    ink: '#06281a',
    paints: [['#e8313d', '#ffe6a3'], red, blue, gold, red],
    things: ['wheel', 'cards', 'dice', 'coin', 'heart'],
    confetti: 'coin',
  },
  'crown-drops': {
    light: ['#ffd1ec', '#ff8cc6', '#ffe0f1'],
    ink: '#43052c',
    paints: [gold, blue, violet, green, pink],
    things: ['crown', 'gem', 'gem', 'ring', 'gem'],
    confetti: 'gem',
  },
  'rocket-week': {
    light: ['#b9c4ff', '#7f8cff', '#d6dcff'],
    ink: '#12103f',
    paints: [['#ff5a4f', '#ffe45c'], gold, pink, violet, blue],
    things: ['rocket', 'planet', 'star', 'balloon', 'kite'],
    confetti: 'star',
  },
  cashback: {
    light: ['#c9f0d2', '#8fdba6', '#dff7e0'],
    ink: '#0d3a22',
    paints: [gold, green, gold, blue, gold],
    things: ['chest', 'coin', 'horseshoe', 'coin', 'clover'],
    confetti: 'coin',
  },
  'spin-the-lighthouse': {
    light: ['#a9c8ff', '#4f86d9', '#c6dbff'],
    ink: '#0a1c3d',
    paints: [['#e8313d', '#ffe6a3'], gold, violet, pink, gold],
    things: ['wheel', 'star', 'moon', 'shell', 'coin'],
    confetti: 'star',
  },
  'harbour-quiz': {
    light: ['#aef0e4', '#4fc4b5', '#c9f7ee'],
    ink: '#06312e',
    paints: [gold, red, blue, pink, green],
    things: ['boat', 'anchor', 'fish', 'shell', 'lure'],
    confetti: 'coin',
  },
  'wall-of-the-week': {
    light: ['#ffe28a', '#ffc83a', '#ffedb0'],
    ink: '#3a2200',
    paints: [gold, violet, blue, red, gold],
    things: ['crown', 'star', 'shield', 'star', 'crown'],
    confetti: 'star',
  },
};
