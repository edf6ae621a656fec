import { type ImageStyle, StyleSheet as PlatformStyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { DIMENS } from '@/navigation/phone/dimensions';

type Style = ViewStyle & TextStyle & ImageStyle;

/** A length of the drawings, which are 375 wide, on this screen. */
export const scale = (length?: number) => (length ? Math.round(length * DIMENS.CONTENT_SCALE * 10) / 10 : 0);

const isLength = (name: string, value: unknown): value is number =>
  typeof value === 'number' && !/flex|opacity/i.test(name);

function scaled(style: Style, extra: Style): Style {
  const own = Object.entries(style).map(([name, value]) => [name, isLength(name, value) ? scale(value) : value]);
  return own.length ? { ...extra, ...Object.fromEntries(own) } : {};
}

/** The platform's style sheet for games, whose pictures and words keep their places to each other on every screen. */
export const StyleSheet = {
  ...PlatformStyleSheet,
  /** What stands in `extra` is given to each style as it is. */
  create: <Name extends string>(styles: Record<Name, Style>, extra: Style = {}) =>
    PlatformStyleSheet.create(
      Object.fromEntries(Object.entries<Style>(styles).map(([name, style]) => [name, scaled(style, extra)])) as Record<
        Name,
        Style
      >,
    ),
};
