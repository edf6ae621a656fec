import { COLORS as KIT_COLORS } from '../kit/config/colors';

const OWN_COLORS = {
  transparent: 'rgba(0,0,0,0)',
  white: '#FFFFFF',
  black: '#000000',
  'primary-dark': '#9354AC',
  primary: '#9B59B6',
  'primary-lightest': '#F4F0F9',
  'secondary-dark': '#59535D',
  secondary: '#5E5862',
  'secondary-light': '#A29DA5',
  'secondary-lightest': '#EAEAEC',
  'success-dark': '#26957B',
  success: '#299D82',
  'success-lightest': '#F5FBFB',
  'danger-dark': '#DA5151',
  danger: '#E65656',
  'danger-lightest': '#FEF8F7',
  warning: '#FFAB00',
  'warning-lightest': '#FEFDF3',
  info: '#308CD5',
  'info-lightest': '#F4F9FD',
  'muted-darker': '#8C8C8C',
  muted: '#BEBEBE',
  'muted-lighter': '#F3F3F3',
  'gray-darkest': '#49474A',
  'gray-darker': '#767478',
  'gray-dark': '#99999B',
  gray: '#B8B7BE',
  'gray-light': '#D8D9DE',
  'gray-lighter': '#EBECF0',
  'gray-lightest': '#FBFBFC',
  'gray-20': '#C4C4C4',
  'gray-variant-1': '#6F6D71',
  'ghost-dark': '#F3F3F5',
  ghost: '#F8F8FA',
  'violet-dark': '#210C34',
  violet: '#27133A',
  'violet-light': '#2F1C41',
  'violet-lighter': '#41225D',
  'violet-lightest': '#3F2D4F',
  'violet-variant-1': '#420757',
  'violet-variant-2': '#F6EEF7',
  'violet-variant-3': '#733E8C',
  red: '#DA1E28',
  orange400: '#FF6937',
  orange300: '#FA9269',
  orange200: '#FABDA5',
  orange100: '#FFE1D6',
  orange50: '#FFF3EF',
  twitter: '#55ACEE',
  facebook: '#3B5998',
  apple: '#323232',
  weibo: '#DF2029',
  renren: '#005BAA',
  reddit: '#FF2A00',
  simplex: '#6ECF69',
  btc: '#f7931a',
  eth: '#0a5483',
  usdt: '#00a17b',
  bch: '#478558',
  ltc: '#d3d3d3',
  xrp: '#018ac4',
  bnb: '#ad8107',
  'green-dark': '#2C5963',
  'green-light': '#B1E7CA',
};

/**
 * Every colour of the component layer by name; where the kit has the same name, the kit's value counts. Our code takes
 * from it only what the kit's `COLORS` lack.
 */
export const COLORS_PALETTE = { ...OWN_COLORS, ...KIT_COLORS };

export type PaletteColor = keyof typeof COLORS_PALETTE;

export const COLORS = Object.keys(COLORS_PALETTE) as PaletteColor[];

/** Colours that only texts have: body text, quieter body text, and the price of something for sale. */
export const TEXT_ONLY_COLORS = { base: KIT_COLORS.text800, 'base-light': KIT_COLORS.text500, sell: KIT_COLORS.red500 };

/** A name of the palette or of the texts, or a colour written out. */
export type ColorName = PaletteColor | keyof typeof TEXT_ONLY_COLORS;
export type AnyColor = ColorName | `#${string}` | `rgb${string}`;

export const ALIGNMENTS = ['left', 'center', 'right'] as const;
export type Alignment = (typeof ALIGNMENTS)[number];

export const ZINDEXES = { toast: 10000 };

const TABLE: Record<string, string> = { ...COLORS_PALETTE, ...TEXT_ONLY_COLORS };

/** The value of a colour; one that is no name stands for itself. */
export const colorValue = <Name extends string | undefined>(name: Name) =>
  (name === undefined || name === '' ? undefined : (TABLE[name] ?? name)) as Name extends string ? string : undefined;
