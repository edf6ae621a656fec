/*
 * Draws a picture from its address with React Native's `Image`, or a placeholder once that address
 * has failed. Both take the same style object, so a failed picture keeps its width, corners and
 * border. Two states steer this: the address that failed and the proportions of the picture that
 * loaded.
 */
import { useState } from 'react';
import { Image, type ImageStyle, type ViewStyle } from 'react-native';
import type { VImageProps } from '../base/imageProps';
import { MissingPicture } from '../base/MissingPicture';
import { addDomainIfEligible } from '../base/pictureAddress';
import { SIDES } from '../base/sides';
import { COLORS } from '../kit/config/colors';

export type { VImageProps } from '../base/imageProps';

/** A picture. */
export function VImage({
  src = '',
  width = '100%',
  height,
  resizeMode = 'cover',
  borderRadius = 0,
  hasBorder = false,
  fixedHeight,
  align,
  alt,
  label = alt,
  onError,
  onLoadEnd,
  testID,
}: VImageProps) {
  // Holds the failed address instead of a flag, so a new `src` is tried at once without a reset.
  const [missing, setMissing] = useState<string>();
  // Width over height, known after loading: 300 by 150 gives 2. It shapes the picture while no
  // `height` is given.
  const [ratio, setRatio] = useState<number>();
  const look = {
    width,
    height,
    aspectRatio: height === undefined ? ratio : undefined,
    borderRadius,
    borderWidth: hasBorder ? 1 : 0,
    borderColor: COLORS.gray200,
    flexShrink: fixedHeight ? 0 : undefined,
    alignSelf: align && SIDES[align],
  };
  if (missing === src) return <MissingPicture label={label} style={look as ViewStyle} />;
  return (
    <Image
      testID={testID}
      source={{ uri: addDomainIfEligible(src) }}
      alt={label}
      resizeMode={resizeMode}
      onLoad={({ nativeEvent: { source } }) => setRatio(source.width / source.height)}
      onError={() => {
        setMissing(src);
        onError?.();
      }}
      onLoadEnd={onLoadEnd}
      style={look as ImageStyle}
    />
  );
}
