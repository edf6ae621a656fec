/*
 * Draws the gradient as a CSS background image, which the caller's style can override.
 */
import { View, type ViewStyle } from 'react-native';
import type { GradientProps } from './gradientRecord';

export function Gradient({ colors, locations, angle, style, ...props }: GradientProps) {
  // Red at 0.25 becomes "red 25%"; without a location the browser places the colour.
  const stops = colors.map((color, index) => {
    const place = locations?.[index];
    return place === undefined ? color : `${color} ${place * 100}%`;
  });
  const image = { backgroundImage: `linear-gradient(${angle}deg, ${stops.join(', ')})` } as ViewStyle;
  return <View {...props} style={[image, style]} />;
}
