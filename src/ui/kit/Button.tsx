import type { ReactNode } from 'react';
import { type AccessibilityRole, type StyleProp, View, type ViewStyle } from 'react-native';
import { BaseButton } from '../base/BaseButton';
import type { AnyColor } from '../base/palette';
import type { PressHandler } from '../base/props';
import { SIDES } from '../base/sides';
import { useConfig, useConfigColors } from './config/ConfigProvider';
import { getHexColor } from './config/getHexColor';
import { pixels, type SpacingUnit } from './config/spacing';
import { VText, type VTextProps } from './VText';

export interface ButtonProps {
  title?: ReactNode;
  onPress?: PressHandler;
  /** Of the page that it leads to. */
  href?: string;
  type?: 'primary' | 'light' | 'text';
  size?: 'large' | 'small' | 'extra-small' | 'ultra-small';
  titleProps?: Partial<VTextProps>;
  backgroundColor?: AnyColor;
  borderColor?: AnyColor;
  fullWidth?: boolean;
  disabled?: boolean;
  loading?: boolean;
  /** Stands before the title. */
  left?: ReactNode;
  /** Stands after the title. */
  right?: ReactNode;
  shape?: 'circle' | 'round';
  paddingHorizontal?: SpacingUnit;
  style?: StyleProp<ViewStyle>;
  accessibilityRole?: AccessibilityRole;
  /** Goes on with what was typed: the enter key in a field around it presses it. */
  takesEnter?: boolean;
  /** For buttons that are tabs. */
  selected?: boolean;
  /** For buttons with a menu: whether it is open. */
  isMenuOpen?: boolean;
  /** For buttons that show only an icon. */
  accessibilityLabel?: string;
  /** Older forms, of which `block` is `fullWidth` and `variant` the `type`. */
  variant?: string;
  block?: boolean;
  align?: 'left' | 'center' | 'right';
  wider?: boolean;
  testID?: string;
}

const OLD_TYPES: Record<string, NonNullable<ButtonProps['type']>> = { primary: 'primary', link: 'text' };

/** The kit's button. With `shape` "circle", a `left` icon and no title it is a round icon button. */
export function Button({
  title,
  titleProps,
  variant,
  type = variant ? (OLD_TYPES[variant] ?? 'light') : 'primary',
  size = 'large',
  backgroundColor,
  borderColor,
  block,
  fullWidth = block,
  disabled,
  loading,
  left,
  right,
  shape,
  paddingHorizontal,
  wider,
  align,
  style,
  onPress,
  href,
  accessibilityRole,
  takesEnter,
  selected,
  isMenuOpen,
  accessibilityLabel,
  testID,
}: ButtonProps) {
  const colors = useConfigColors();
  const config = useConfig('button');
  const measures = config.sizes[size];
  const look = disabled && type !== 'text' ? config.disabled : config.types[type];
  const textColor = disabled ? config.disabled.color : (titleProps?.color ?? look.color);
  const side = paddingHorizontal ? pixels(paddingHorizontal) : measures.paddingHorizontal + (wider ? 8 : 0);
  const isRound = shape === 'circle';
  return (
    <BaseButton
      testID={testID}
      accessibilityRole={accessibilityRole}
      takesEnter={takesEnter}
      selected={selected}
      isMenuOpen={isMenuOpen}
      accessibilityLabel={accessibilityLabel ?? (loading && typeof title === 'string' ? title : undefined)}
      disabled={disabled}
      loading={loading}
      onPress={onPress}
      href={href}
      height={measures.minHeight}
      spinnerColor={getHexColor(colors, textColor)}
      style={[
        {
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'center',
          gap: 8,
          minHeight: measures.minHeight,
          paddingHorizontal: isRound || (type === 'text' && !title) ? 0 : side,
          paddingVertical: 4,
          borderRadius: shape ? measures.minHeight / 2 : config.borderRadius,
          backgroundColor: getHexColor(colors, (!disabled && backgroundColor) || look.backgroundColor),
          alignSelf: fullWidth ? 'stretch' : align && SIDES[align],
        },
        fullWidth && { width: '100%' },
        isRound && { width: measures.minHeight },
        borderColor && { borderWidth: 1, borderColor: getHexColor(colors, borderColor) },
        style,
      ]}
    >
      {left}
      {title !== undefined && title !== null && (
        <View style={{ flexShrink: 1 }}>
          {typeof title === 'string' || typeof title === 'number' ? (
            <VText type={measures.type} bold align="center" selectable={false} {...titleProps} color={textColor}>
              {title}
            </VText>
          ) : (
            title
          )}
        </View>
      )}
      {right}
    </BaseButton>
  );
}
