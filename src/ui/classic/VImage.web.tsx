/*
 * Draws a picture as a plain `img` element, or a placeholder once its address has failed. Both
 * share one style, and `objectFit` is added for the `img` alone.
 */
import { type CSSProperties, useState } from 'react';
import type { ViewStyle } from 'react-native';
import type { VImageProps } from '../base/imageProps';
import { MissingPicture } from '../base/MissingPicture';
import { addDomainIfEligible } from '../base/pictureAddress';
import { SIDES } from '../base/sides';
import { COLORS } from '../kit/config/colors';

export type { VImageProps } from '../base/imageProps';

/**
 * Translates React Native's resize modes into CSS `object-fit`. `scale-down` keeps a small picture
 * at its own size and shrinks one that is too large.
 */
const FIT = { cover: 'cover', contain: 'contain', center: 'scale-down', stretch: 'fill' } as const;

/** A picture. The browser loads it when it is needed. */
export function VImage({
  src = '',
  width = '100%',
  height,
  resizeMode = 'cover',
  lazyload = true,
  borderRadius = 0,
  hasBorder = false,
  fixedHeight,
  align,
  alt = '',
  label = alt,
  onError,
  onLoadEnd,
  className,
  testID,
}: VImageProps) {
  // The address that failed, not a flag: another `src` no longer matches it and is loaded.
  const [missing, setMissing] = useState<string>();
  const look = {
    boxSizing: 'border-box',
    width,
    height,
    borderRadius,
    border: hasBorder ? `1px solid ${COLORS.gray200}` : undefined,
    flexShrink: fixedHeight ? 0 : undefined,
    alignSelf: align && SIDES[align],
  };
  if (missing === src) return <MissingPicture label={label} style={look as ViewStyle} />;
  return (
    <img
      data-testid={testID}
      className={className}
      src={addDomainIfEligible(src)}
      alt={label}
      loading={lazyload ? 'lazy' : 'eager'}
      decoding="async"
      onError={() => {
        setMissing(src);
        onError?.();
        // The browser fires `load` after success alone, so a failure has to report the end itself.
        onLoadEnd?.();
      }}
      onLoad={onLoadEnd}
      style={{ ...look, objectFit: FIT[resizeMode] } as CSSProperties}
    />
  );
}
