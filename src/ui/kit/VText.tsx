import type { ReactNode } from 'react';
import { useContext } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { BaseText } from '../base/BaseText';
import type { AnyColor } from '../base/palette';
import type { PressHandler, TextTransform } from '../base/props';
import { calculateTextSize, lookStyle } from '../base/textStyle';
import { VTextContext } from '../base/VTextContext';
import { useConfig } from './config/ConfigProvider';
import { getHexColor } from './config/getHexColor';
import type { TypoVariant } from './config/typography';

export interface VTextProps {
  type?: TypoVariant;
  /** Makes it a heading of this level in the page's outline, whatever it looks like. */
  heading?: 1 | 2 | 3;
  color?: AnyColor;
  bold?: boolean;
  italic?: boolean;
  underline?: boolean;
  align?: 'left' | 'center' | 'right';
  transform?: TextTransform;
  /** The text, where it isn't given as children. */
  title?: ReactNode;
  numberOfLines?: number;
  selectable?: boolean;
  /** In pixels, instead of the variant's own size. */
  size?: number;
  style?: StyleProp<TextStyle>;
  onPress?: PressHandler;
  onClick?: PressHandler;
  /** What a pressable text is to a screen reader. */
  pressRole?: 'button' | 'link';
  testID?: string;
  children?: ReactNode;
}

/** The kit's text, in the style of a variant. A text inside a text keeps what it doesn't change. */
export function VText({
  type,
  heading,
  color,
  bold,
  italic,
  underline,
  align,
  transform,
  title,
  size,
  style,
  onPress,
  onClick,
  children,
  ...props
}: VTextProps) {
  const typography = useConfig('typography');
  const colors = useConfig('colors');
  const around = useContext(VTextContext);
  const variant = type ?? (around.hasAncestor || around.size ? undefined : 'l3');
  const ownColor =
    color ?? around.color ?? (around.hasAncestor ? undefined : isHeading(variant) ? 'text900' : 'text800');
  const ownSize = size ?? (type ? undefined : around.size);
  return (
    <BaseText
      {...props}
      {...(heading && ({ role: 'heading', 'aria-level': heading } as object))}
      onPress={onPress ?? onClick}
      style={[
        variant && typography[variant],
        ownSize !== undefined && calculateTextSize(ownSize),
        ownColor && { color: getHexColor(colors, ownColor) },
        lookStyle({ bold: bold ?? around.bold, italic, underline, align, transform }),
        style,
      ]}
    >
      {children ?? title}
    </BaseText>
  );
}

const isHeading = (variant: TypoVariant | undefined) => variant?.startsWith('h') || variant?.startsWith('d');
