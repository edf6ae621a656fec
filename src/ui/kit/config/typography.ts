import type { TextStyle } from 'react-native';

const variant = (fontSize: number, lineHeight: number, fontWeight: '400' | '600' | '700'): TextStyle => ({
  fontSize,
  lineHeight,
  fontWeight,
});

/** "d" for the one big number of a screen, "h" for headings, "l" for everything that is read. */
export const DEFAULT_TYPO_CONFIGS = {
  d4: variant(32, 40, '700'),
  h2: variant(28, 36, '700'),
  h3: variant(24, 32, '700'),
  h4: variant(20, 28, '700'),
  h5: variant(18, 26, '600'),
  h6: variant(16, 24, '600'),
  l1: variant(18, 26, '400'),
  l2: variant(16, 24, '400'),
  l3: variant(14, 20, '400'),
  l4: variant(13, 18, '400'),
  l5: variant(12, 16, '400'),
  l6: variant(10, 14, '400'),
};

export type TypoVariant = keyof typeof DEFAULT_TYPO_CONFIGS;

export const TYPO_VARIANT_NAMES = Object.fromEntries(Object.keys(DEFAULT_TYPO_CONFIGS).map(name => [name, name])) as {
  [Name in TypoVariant]: Name;
};
