/*
 * Draws a button around `BaseButton`, with its measures, colours and words worked out from a few
 * props. `VButton` settles the size first, from its prop or from whether a text input surrounds
 * it, and passes that one size to the calculate functions, so that box and words fit each other.
 * Colours follow from variant, `outline` and `disabled`. The calculate functions use no hooks and
 * can serve other components that need the same look.
 */
import { type ReactElement, type ReactNode, useContext } from 'react';
import { type FlexStyle, View, type ViewStyle } from 'react-native';
import { BaseButton } from '../base/BaseButton';
import { calculateBgColorName, calculateBorderColorName, calculateTextColorName } from '../base/buttonColors';
import { type Alignment, COLORS_PALETTE, colorValue } from '../base/palette';
import type { PressHandler } from '../base/props';
import { SIDES } from '../base/sides';
import { useHover } from '../base/useHover';
import { VTextContext } from '../base/VTextContext';
import { VTextInputContext } from '../base/VTextInputContext';
import { AutoStackedInlineList } from './AutoStackedInlineList';
import { VTextWrapper } from './VTextWrapper';

export interface VButtonProps {
  size?: 'xs' | 'md' | 'lg' | 'xl';
  variant?: string;
  outline?: boolean;
  bold?: boolean;
  wider?: boolean;
  block?: boolean;
  fullWidth?: boolean;
  align?: Alignment;
  alignItems?: FlexStyle['alignItems'];
  icon?: ReactElement | false;
  /**
   * Matters only when there are children too; an icon alone has no side.
   */
  iconRight?: boolean;
  disabled?: boolean;
  loading?: boolean;
  borderRadius?: number;
  onClick?: PressHandler;
  /** Goes on with what was typed: the enter key in a field around it presses it. */
  takesEnter?: boolean;
  /** For buttons that show only an icon. */
  accessibilityLabel?: string;
  /** For buttons with a menu: whether it is open. */
  isMenuOpen?: boolean;
  testID?: string;
  children?: ReactNode;
}

type Size = NonNullable<VButtonProps['size']>;

/**
 * Minimum heights include the paddings and the border of 1: md leaves 40 - 14 - 2 = 24 for its
 * content, xs 36 - 14 - 2 = 20.
 */
const SIZES: Record<Size, { paddingVertical: number; paddingHorizontal: number; minHeight: number }> = {
  xs: { paddingVertical: 7, paddingHorizontal: 7, minHeight: 36 },
  md: { paddingVertical: 7, paddingHorizontal: 15, minHeight: 40 },
  lg: { paddingVertical: 11, paddingHorizontal: 15, minHeight: 48 },
  xl: { paddingVertical: 19, paddingHorizontal: 15, minHeight: 64 },
};
/**
 * Inside an input only xs and md have measures.
 */
const SIZES_IN_INPUT: Partial<typeof SIZES> = {
  xs: { paddingVertical: 5, paddingHorizontal: 7, minHeight: 32 },
  md: { paddingVertical: 7, paddingHorizontal: 7, minHeight: 40 },
};
const TEXT_SIZE: Record<Size, number> = { xs: 13, md: 14, lg: 16, xl: 18 };

interface ButtonLook
  extends Pick<
    VButtonProps,
    | 'size'
    | 'wider'
    | 'block'
    | 'variant'
    | 'outline'
    | 'disabled'
    | 'align'
    | 'alignItems'
    | 'fullWidth'
    | 'borderRadius'
  > {
  isTextInputSupport?: boolean;
}

/**
 * Gives undefined for lg and xl inside an input, so callers must be ready for that. As lg is also
 * the default, a caller that sets `isTextInputSupport` has to name a size to get measures.
 */
export function calculatePaddings({
  size = 'lg',
  wider,
  isTextInputSupport,
}: Pick<ButtonLook, 'size' | 'wider' | 'isTextInputSupport'>) {
  const measures = (isTextInputSupport ? SIZES_IN_INPUT : SIZES)[size];
  // `wider` adds 8 on each side, so md goes from 15 to 23. The copy leaves the shared table as it
  // is.
  return measures && { ...measures, paddingHorizontal: measures.paddingHorizontal + (wider ? 8 : 0) };
}

export function calculateButtonStyle({
  size,
  wider,
  block,
  variant = 'primary',
  outline,
  disabled,
  align,
  alignItems,
  isTextInputSupport,
  fullWidth,
  borderRadius = 4,
}: ButtonLook): ViewStyle {
  // The order of the spreads counts: for a `block` button the 7 replaces the horizontal padding
  // from the measures, including what `wider` added. Such a button also ignores `align`.
  return {
    ...calculatePaddings({ size, wider, isTextInputSupport }),
    // Its words are in the middle anyway: long ones need the room.
    ...(block && { paddingHorizontal: 7 }),
    ...(variant === 'link' && disabled && { cursor: 'not-allowed' as ViewStyle['cursor'] }),
    alignSelf: block || !align ? undefined : SIDES[align],
    alignItems,
    justifyContent: 'center',
    backgroundColor: colorValue(calculateBgColorName(variant, outline, disabled)),
    borderColor: colorValue(calculateBorderColorName(variant, outline, disabled)),
    borderWidth: 1,
    borderRadius,
    width: fullWidth ? '100%' : undefined,
  };
}

/**
 * Words are bold except in links. The default applies to undefined only, so `bold={false}` still
 * wins.
 */
export const calculateTextProps = ({
  buttonSize = 'lg',
  variant = 'primary',
  outline,
  disabled,
  bold = variant !== 'link',
}: Pick<VButtonProps, 'variant' | 'outline' | 'disabled' | 'bold'> & { buttonSize?: Size }) => ({
  color: calculateTextColorName(variant, outline, disabled),
  size: TEXT_SIZE[buttonSize],
  bold,
});

/** The component layer's button. Inside a link the press is the link's. */
export function VButton({
  size: givenSize,
  variant = 'primary',
  outline,
  bold,
  wider,
  block,
  fullWidth,
  align,
  alignItems = 'center',
  icon,
  iconRight,
  disabled,
  loading,
  borderRadius,
  onClick,
  takesEnter,
  accessibilityLabel,
  isMenuOpen,
  testID,
  children,
}: VButtonProps) {
  // Any context value but undefined counts, even null.
  const isTextInputSupport = useContext(VTextInputContext) !== undefined;
  // Settled before anything is measured, because the functions' own default of lg has no measures
  // inside an input.
  const size = givenSize ?? (isTextInputSupport ? 'md' : 'lg');
  // The handlers are attached to links only, the one variant whose underline depends on hovering.
  const [hoverProps, isHovered] = useHover();
  const textProps = calculateTextProps({ buttonSize: size, variant, outline, disabled, bold });
  // Falsy children such as 0 or '' give no label; an icon is then drawn by itself, without the
  // list around it.
  const label = children ? (
    <VTextContext value={{ ...textProps, webSelectable: false }}>
      <VTextWrapper align="center" underline={variant === 'link' && !disabled && isHovered}>
        {children}
      </VTextWrapper>
    </VTextContext>
  ) : null;
  // While loading, children that are a plain string also become the accessibility label, unless
  // one is given. The height is asked for without `wider`, which changes only the horizontal
  // padding.
  return (
    // In a row, too, it never grows past the edge: a button can say why nothing was sent.
    <View style={{ maxWidth: '100%' }}>
      <BaseButton
        {...(variant === 'link' && hoverProps)}
        testID={testID}
        accessibilityLabel={accessibilityLabel ?? (loading && typeof children === 'string' ? children : undefined)}
        takesEnter={takesEnter}
        isMenuOpen={isMenuOpen}
        disabled={disabled}
        loading={loading}
        block={block}
        onPress={onClick}
        height={calculatePaddings({ size, isTextInputSupport })?.minHeight}
        spinnerColor={textProps.color === 'base' ? COLORS_PALETTE['gray-darkest'] : colorValue(textProps.color)}
        style={calculateButtonStyle({
          size,
          wider,
          block,
          variant,
          outline,
          disabled,
          align,
          alignItems,
          isTextInputSupport,
          fullWidth,
          borderRadius,
        })}
      >
        {icon && label ? (
          <AutoStackedInlineList itemSpacing="sm">
            {!iconRight && icon}
            {label}
            {iconRight && icon}
          </AutoStackedInlineList>
        ) : (
          icon || label
        )}
      </BaseButton>
    </View>
  );
}
