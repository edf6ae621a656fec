/** The kit's colours. Violet is for what the user can do next; green and red mean up/down, buy/sell, done/failed. */
export const COLORS = {
  transparent: 'rgba(0,0,0,0)',
  white: '#FFFFFF',
  black: '#000000',
  purple: '#8442A6',
  primaryA: '#8442A6',
  primaryB: '#5B2C83',
  contentPrimary: '#2F2839',
  backgroundSecondary: '#FFFFFF',
  shadowColorPrimary: '#27133A',
  text200: '#B9B3C2',
  text400: '#7A7385',
  text500: '#6E6779',
  text600: '#5A5366',
  text700: '#463F52',
  text800: '#2F2839',
  text900: '#1D1627',
  gray20: '#FBFAFC',
  gray50: '#F6F4F8',
  gray100: '#EEEBF2',
  gray200: '#DFDBE5',
  gray300: '#C9C4D1',
  gray500: '#857F8C',
  gray600: '#6B6573',
  gray700: '#4B4553',
  violet40: '#F5EFFA',
  violet50: '#F0E7F7',
  violet100: '#E4D5F0',
  violet150: '#D8C3E9',
  violet200: '#C9ADDF',
  violet700: '#6A3590',
  violet800: '#4D2570',
  violet900: '#351A50',
  violet1000: '#27133A',
  violettwo50: '#F8F6FB',
  violettwo100: '#E7E1EF',
  lightPurple400: '#9B6DC0',
  lightPurple700: '#CDB6E2',
  lightPurple800: '#E2D4EF',
  lightPurple900: '#F1EAF8',
  lightPurple960: '#FAF7FD',
  darkPurple60: '#EDE6F3',
  darkPurple400: '#6F4A93',
  darkPurple500: '#553374',
  darkPurple700: '#34194F',
  darkPurple800: '#2C1544',
  green50: '#EAF7F3',
  green100: '#CDEDE3',
  green500: '#14805F',
  green600: '#0F6B4F',
  red50: '#FDEEEE',
  red100: '#FBDCDC',
  red400: '#D94848',
  red500: '#C62F2F',
  orange50: '#FFF3EF',
  orange200: '#FABDA5',
  orange400: '#FF6937',
  /** For words: the lighter ones are too pale to read. */
  orange500: '#B8460F',
  yellow50: '#FFF9E8',
  yellow100: '#FFF0C7',
  yellow500: '#8F6500',
  /** The buyer's side of a trade, money coming in. */
  positive: '#14805F',
  /** The seller's side, money going out. */
  negative: '#C62F2F',

  // Names that the component layer has too. Its own values are too pale to be read on white; these hold for both families.
  primary: '#8442A6',
  success: '#14805F',
  danger: '#C62F2F',
  warning: '#8F6500',
  info: '#6A3590',
  muted: '#6E6779',
  'muted-darker': '#5A5366',
  'gray-dark': '#6E6779',
  /** On white only for icons; texts in it stand on violet. */
  'secondary-light': '#8F8996',
  simplex: '#2E7D32',
};

export type KitColor = keyof typeof COLORS;
export type ColorTable = Partial<Record<string, string>>;

/** Each name as a constant: `COLOR_NAMES.primaryA` is "primaryA". */
export const COLOR_NAMES = Object.fromEntries(Object.keys(COLORS).map(name => [name, name])) as {
  [Name in KitColor]: Name;
};
