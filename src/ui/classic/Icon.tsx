import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { disc } from '../base/disc';
import { Glyph } from '../base/Glyph';
import { Initials } from '../base/Initials';
import { Picture } from '../base/Picture';
import { type AnyColor, colorValue } from '../base/palette';
import type { PressHandler } from '../base/props';
import { touchTarget } from '../base/touchTarget';

export interface IconProps {
  icon: string;
  size?: number;
  color?: AnyColor;
  /** Makes the icon a press target. */
  onClick?: PressHandler;
  disabled?: boolean;
  /** In degrees. */
  rotate?: 0 | 90 | 180 | 270;
  bgShape?: 'circle' | '';
  bgColor?: AnyColor;
  /** The icon fills the share `ratio` of its circle. */
  cover?: boolean;
  ratio?: number;
  /** A picture at `imagePath` followed by `icon`, as for coin logos. */
  isImage?: boolean;
  imagePath?: string;
  /** Drawn when `icon` has no drawing. */
  defaultIcon?: string;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export const BG_SHAPES = ['circle'] as const;
export const ROTATIONS = [0, 90, 180, 270] as const;

/** An icon of the set, or a picture such as a coin's logo. */
export function Icon({
  icon,
  size = 16,
  color = 'secondary',
  onClick,
  disabled,
  rotate,
  bgShape,
  bgColor,
  cover,
  ratio = 0.75,
  isImage,
  imagePath = '',
  defaultIcon,
  accessibilityLabel,
  style,
  testID,
}: IconProps) {
  const hasShape = bgShape === 'circle';
  const glyphSize = hasShape ? size * (cover ? ratio : 0.6) : size;
  const glyph = <Glyph name={icon} defaultName={defaultIcon} size={glyphSize} color={colorValue(color)} />;
  const look = [
    hasShape && [disc(size), { backgroundColor: colorValue(bgColor || 'gray-lighter') }],
    rotate ? { transform: [{ rotate: `${rotate}deg` }] } : undefined,
    disabled && { opacity: 0.4 },
    style,
  ];
  const drawing = isImage ? (
    <Picture source={imagePath + icon} size={size} fallback={<Initials of={icon} size={size} />} />
  ) : (
    glyph
  );
  if (!onClick)
    return (
      <View testID={testID} {...(accessibilityLabel && { role: 'img', 'aria-label': accessibilityLabel })} style={look}>
        {drawing}
      </View>
    );
  return (
    <Pressable
      testID={testID}
      role="button"
      aria-label={accessibilityLabel}
      disabled={disabled}
      onPress={onClick}
      style={touchTarget(size)}
    >
      <View style={look}>{drawing}</View>
    </Pressable>
  );
}
