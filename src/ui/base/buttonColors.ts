/*
 * Turns the variant of a button into the names of three colours, for its background, its border
 * and its words. The three exported functions take the same variant, outline flag and disabled
 * flag, so a caller should pass the same flags to each to get colours that belong together. They
 * share two tables, one for filled and one for outlined looks, with fallbacks for variants that
 * have no entry.
 */
import type { ColorName } from './palette';

interface Look {
  background: ColorName;
  text: ColorName;
}

const FILLED: Record<string, Look> = {
  primary: { background: 'primaryA', text: 'white' },
  secondary: { background: 'violet40', text: 'primaryA' },
  tertiary: { background: 'gray100', text: 'base' },
  danger: { background: 'red500', text: 'white' },
  success: { background: 'green500', text: 'white' },
  warning: { background: 'violet50', text: 'violet800' },
  info: { background: 'violet100', text: 'violet800' },
  light: { background: 'violet40', text: 'primaryA' },
  'gray-lighter': { background: 'gray100', text: 'base' },
  'gray-dark': { background: 'gray600', text: 'white' },
  white: { background: 'white', text: 'primaryA' },
  transparent: { background: 'transparent', text: 'base' },
  link: { background: 'transparent', text: 'primaryA' },
};

/** A frame and words in one colour; the quiet ones have a grey frame. */
const OUTLINE: Record<string, { border: ColorName; text: ColorName }> = {
  primary: { border: 'primaryA', text: 'primaryA' },
  secondary: { border: 'gray300', text: 'base' },
  tertiary: { border: 'gray200', text: 'text700' },
  danger: { border: 'red500', text: 'red500' },
  success: { border: 'green500', text: 'green500' },
  white: { border: 'white', text: 'white' },
};

const isBare = (variant: string) => variant === 'link' || variant === 'transparent';
/**
 * A variant without an entry is itself taken as the name of a colour: "red500" gives a red500
 * background with white words. The cast hides this from the type check, so a misspelt variant
 * passes through as a colour name too.
 */
const filled = (variant: string): Look => FILLED[variant] ?? { background: variant as ColorName, text: 'white' };
/**
 * Variants without an outline of their own borrow their fill as the frame: "warning" gets a
 * violet50 border and words in "base".
 */
const outline = (variant: string) => OUTLINE[variant] ?? { border: filled(variant).background, text: 'base' };

export function calculateBgColorName(variant: string, isOutline = false, disabled = false): ColorName {
  // This comes before the disabled flag is looked at, so a disabled link gets no grey box. An
  // outlined button keeps its background when disabled as well; only its border and words change.
  if (isBare(variant)) return 'transparent';
  if (isOutline) return variant === 'white' ? 'transparent' : 'white';
  return disabled ? 'gray100' : filled(variant).background;
}

export function calculateBorderColorName(variant: string, isOutline = false, disabled = false): ColorName {
  // A filled button has a border of the same colour as its background, so the frame can't be told
  // from it.
  if (!isOutline || isBare(variant)) return calculateBgColorName(variant, false, disabled);
  return disabled ? 'gray200' : outline(variant).border;
}

export function calculateTextColorName(variant: string, isOutline = false, disabled = false): ColorName {
  // Disabled wins over everything else here, also for links, whose background gives no sign of it.
  if (disabled) return 'text500';
  return isOutline && !isBare(variant) ? outline(variant).text : filled(variant).text;
}
