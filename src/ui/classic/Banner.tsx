/*
 * Fills a band with colour and keeps the content inside a `Container`, with vertical padding of 48
 * or 24 depending on `useMdScreen`. `backgroundImgs` comes before the container, so the content is
 * painted over it where they overlap.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Container } from '../base/Container';
import { type AnyColor, colorValue } from '../base/palette';
import { useMdScreen } from '../kit/config/screens';

export interface BannerProps {
  /** Drawn behind the content. */
  backgroundImgs?: ReactNode;
  isNoVerticalPadding?: boolean;
  bgColor?: AnyColor;
  children?: ReactNode;
}

/** A coloured band over the whole width. */
export function Banner({ backgroundImgs, isNoVerticalPadding, bgColor = 'violet', children }: BannerProps) {
  const space = useMdScreen() ? 48 : 24;
  return (
    <View style={{ backgroundColor: colorValue(bgColor), paddingVertical: isNoVerticalPadding ? 0 : space }}>
      {backgroundImgs}
      <Container>{children}</Container>
    </View>
  );
}
