import type { Hero } from './games-artwork/heroes';
import type { Scenery } from './games-artwork/scenery';

export type Lettering = 'round' | 'noble' | 'neon' | 'slab';

/** What the games of one family share: the words of their names and the look of their pictures. */
export interface Theme {
  first: string;
  second: string;
  heroes: readonly Hero[];
  scenery: Scenery;
  lettering: Lettering;
  /** Each: sky, horizon, and the two colours of what stands before them. */
  palettes: readonly (readonly [string, string, string, string])[];
}

export const slotThemes = {
  desert: {
    first: 'Scarab Oasis Amber Sandstorm Golden Sphinx',
    second: 'Kings Tombs Riches Mirage Secrets Nights',
    heroes: ['pyramid', 'scarab', 'urn'],
    scenery: 'dunes',
    lettering: 'noble',
    palettes: [
      ['#3b1261', '#ff8a3c', '#ffd45e', '#e0761a'],
      ['#0b3c5d', '#f6c667', '#ffe08a', '#c9531f'],
    ],
  },
  sea: {
    first: 'Coral Mermaid Kraken Pearl Saltwater Siren',
    second: 'Treasure Depths Bounty Song Wreck Tide',
    heroes: ['anchor', 'chest', 'fish', 'shell'],
    scenery: 'bubbles',
    lettering: 'slab',
    palettes: [
      ['#04245c', '#16b5c7', '#ffd166', '#ef6f4d'],
      ['#08304a', '#2fd6a2', '#ffe9a8', '#e8588a'],
    ],
  },
  orchard: {
    first: 'Cherry Lucky Juicy Twilight Velvet Triple',
    second: 'Orchard Sevens Harvest Bells Plums Jam',
    heroes: ['cherries', 'seven', 'bell', 'clover'],
    scenery: 'rays',
    lettering: 'round',
    palettes: [
      ['#7a0b2e', '#ff5a36', '#ffe14d', '#e3163c'],
      ['#3c0f6e', '#d64bd8', '#ffd84d', '#f0324b'],
      ['#0e5a34', '#9be15d', '#fff07a', '#e8262d'],
    ],
  },
  lantern: {
    first: 'Jade Crimson Lantern Paper Silk Thunder',
    second: 'Dragon Garden Empress Tiger Festival Gate',
    heroes: ['lantern', 'fan', 'coin'],
    scenery: 'hills',
    lettering: 'noble',
    palettes: [
      ['#5c0a1e', '#ff6b3d', '#ffcf4d', '#d81e2c'],
      ['#083d3b', '#3ecf8e', '#ffe27a', '#d8342c'],
    ],
  },
  north: {
    first: 'Frost Raven Iron Northern Rune Wolf',
    second: 'Saga Hammer Longship Throne Oath Lights',
    heroes: ['hammer', 'shield', 'crown'],
    scenery: 'peaks',
    lettering: 'noble',
    palettes: [
      ['#0a1f4a', '#5fd3e8', '#e9f7ff', '#4f8fd0'],
      ['#12123f', '#3ee0a0', '#f3f6ff', '#8272d8'],
    ],
  },
  space: {
    first: 'Cosmic Neon Orbit Lunar Quasar Star',
    second: 'Rush Raiders Drift Diner Signal Miners',
    heroes: ['planet', 'rocket', 'star'],
    scenery: 'stars',
    lettering: 'neon',
    palettes: [
      ['#0b0638', '#7b2ff7', '#ff9de2', '#f2459b'],
      ['#041c3c', '#1277d8', '#7ef9ff', '#ff8f3f'],
    ],
  },
  jungle: {
    first: 'Panther Lost Emerald Monkey Ivy Orchid',
    second: 'Temple Idol Canopy Trail Drums Ruins',
    heroes: ['idol', 'leaf', 'gem'],
    scenery: 'hills',
    lettering: 'slab',
    palettes: [
      ['#06351f', '#b5d338', '#ffd65a', '#2fa84f'],
      ['#093a3a', '#ff9f45', '#ffe07a', '#1d9e7a'],
    ],
  },
  west: {
    first: 'Dusty Prairie Outlaw Silver Canyon Wild',
    second: 'Saloon Spurs Express Bandits Stampede Duel',
    heroes: ['badge', 'cactus', 'horseshoe'],
    scenery: 'dunes',
    lettering: 'slab',
    palettes: [
      ['#5b1d1a', '#ffa14a', '#ffdf8e', '#b5532a'],
      ['#26305e', '#ff7d5c', '#ffe2a0', '#3f9a5b'],
    ],
  },
  sweets: {
    first: 'Candy Sugar Honey Jelly Toffee Cupcake',
    second: 'Cascade Kingdom Pop Parade Rumble Clouds',
    heroes: ['lollipop', 'cupcake', 'heart'],
    scenery: 'rays',
    lettering: 'round',
    palettes: [
      ['#e2408f', '#ffc1e3', '#fff3b0', '#ff5fa8'],
      ['#5a48d8', '#9fe8ff', '#fff6c2', '#ff6f91'],
    ],
  },
  night: {
    first: 'Moonlit Haunted Hollow Witching Phantom Gothic',
    second: 'Manor Masquerade Potions Whispers Carriage Castle',
    heroes: ['potion', 'moon', 'candle'],
    scenery: 'peaks',
    lettering: 'noble',
    palettes: [
      ['#120a2e', '#7a3fb8', '#c6ff6b', '#8f5be8'],
      ['#1c0714', '#b3203f', '#ffd9a0', '#d8405a'],
    ],
  },
  gems: {
    first: 'Ruby Opal Diamond Prism Crystal Sapphire',
    second: 'Burst Forge Vault Cluster Mine Crown',
    heroes: ['gem', 'crown', 'ring'],
    scenery: 'rays',
    lettering: 'neon',
    palettes: [
      ['#12064a', '#2b7bff', '#b8f3ff', '#3d6bff'],
      ['#3a0336', '#ff3f8e', '#ffd1ec', '#e21b6f'],
      ['#03342c', '#1fd6a5', '#dcffe9', '#10a978'],
    ],
  },
  clockwork: {
    first: 'Brass Clockwork Steam Tinker Rivet Automaton',
    second: 'Circus Carnival Machine Wonders Alchemist Airship',
    heroes: ['gear', 'balloon', 'hat'],
    scenery: 'rays',
    lettering: 'slab',
    palettes: [
      ['#2d1a12', '#d18b3c', '#ffe1a1', '#b5652a'],
      ['#1c2b3a', '#4fa8a0', '#ffd98a', '#c8553d'],
    ],
  },
  lake: {
    first: 'Big Lazy Sunny River Old Reel',
    second: 'Catch Carp Lake Angler Trout Splash',
    heroes: ['fish', 'lure', 'boat'],
    scenery: 'bubbles',
    lettering: 'round',
    palettes: [
      ['#0a5ea8', '#8be0f5', '#ffe066', '#ff7a3d'],
      ['#0c6b58', '#b6f0a0', '#fff1a6', '#f2603f'],
    ],
  },
  myth: {
    first: 'Zephyr Titan Olympian Storm Laurel Oracle',
    second: 'Gates Fury Wrath Gold Rise Trials',
    heroes: ['bolt', 'urn', 'crown'],
    scenery: 'clouds',
    lettering: 'noble',
    palettes: [
      ['#123a8c', '#8fd0ff', '#fff0a8', '#f0a626'],
      ['#3b1a6e', '#ff9e7a', '#fff3c4', '#e8b02e'],
    ],
  },
} as const satisfies Record<string, Theme>;

const velvet = [
  ['#10283f', '#2f7fa8', '#ffe6a3', '#c8283c'],
  ['#2a0a24', '#a8325f', '#ffe9b8', '#1f1f2b'],
  ['#06301f', '#2f9e5f', '#fff0b8', '#b8202e'],
] as const;

export const otherThemes = {
  roulette: { heroes: ['wheel'], scenery: 'lights', lettering: 'noble', palettes: velvet },
  cards: { heroes: ['cards'], scenery: 'lights', lettering: 'noble', palettes: velvet },
  dice: { heroes: ['dice'], scenery: 'lights', lettering: 'noble', palettes: velvet },
  climb: {
    heroes: ['rocket', 'balloon', 'kite'],
    scenery: 'climb',
    lettering: 'neon',
    palettes: [
      ['#0a0b2e', '#3a49d8', '#7dffcf', '#ff5a4f'],
      ['#23063d', '#b02fd0', '#ffe45c', '#ff4f7b'],
    ],
  },
} as const satisfies Record<string, Omit<Theme, 'first' | 'second'>>;

export const gameThemes = { ...slotThemes, ...otherThemes };
export type ThemeName = keyof typeof gameThemes;
