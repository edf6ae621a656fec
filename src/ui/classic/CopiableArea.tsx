/*
 * Shows a value next to a button that copies it. `useCopy` holds the copied state, and the icon,
 * the colour and the spoken label all follow from it. The layout props only decide on the frame
 * and on where the pair stands.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { translate } from '@/i18n/translate';
import { beforeValue } from '@/i18n/withColon';
import { calculateTextColorName } from '../base/buttonColors';
import { itemSpacingMap } from '../base/itemSpacing';
import { type Alignment, colorValue } from '../base/palette';
import { SIDES } from '../base/sides';
import { touchTarget } from '../base/touchTarget';
import { useCopy } from '../base/useCopy';
import { COLORS } from '../kit/config/colors';
import { Icon } from './Icon';
import { PlainText } from './PlainText';
import { VTextWrapper } from './VTextWrapper';

export interface CopiableAreaProps {
  /** What is copied; shown unless there are children. */
  value: string | number;
  /** What the value is: a page can hold several that can be copied. */
  name?: string;
  /**
   * Stands beside the icon and then names the button itself, so the `aria-label` is dropped.
   */
  caption?: string;
  onCopy?: () => void;
  /** Shows the whole value when false. */
  textTruncate?: boolean;
  /**
   * Text size of the value and the caption; the icon stays at 18.
   */
  size?: number;
  align?: Alignment;
  noBorder?: boolean;
  /**
   * A frame at least 40 high instead of 48; no effect without a frame.
   */
  sm?: boolean;
  /**
   * Drops the frame and, unless `fitContent` says otherwise, keeps the area as wide as its
   * content.
   */
  inline?: boolean;
  fitContent?: boolean;
  buttonVariant?: string;
  buttonSpacing?: 'none' | 'xs' | 'sm' | 'md';
  testID?: string;
  children?: ReactNode;
}

/** A value that can be copied: in a frame of its own, or without one in a line. */
export function CopiableArea({
  value,
  name,
  caption,
  onCopy,
  textTruncate = true,
  size = 14,
  align = 'left',
  noBorder = false,
  sm = false,
  inline = false,
  fitContent = inline,
  buttonVariant = 'link',
  buttonSpacing = 'sm',
  testID,
  children,
}: CopiableAreaProps) {
  const { isCopied, copy } = useCopy(value, onCopy);
  // The copied state wins over the variant's colour.
  const color = isCopied ? 'green500' : calculateTextColorName(buttonVariant, buttonVariant !== 'link');
  const verb = translate(isCopied ? 'ui_copied' : 'ui_copy');
  // Tells several buttons on a page apart by adding the name to the verb; without a name the verb
  // stands alone.
  const label = name ? `${beforeValue(verb)}${name}` : verb;
  // The value grows only when aligned left and not fitted, which pushes the button to the far
  // edge. Otherwise both stay together and `justifyContent` places them.
  return (
    <View
      testID={testID}
      style={[
        styles.row,
        { gap: itemSpacingMap[buttonSpacing], justifyContent: SIDES[align] },
        !noBorder && !inline && [styles.frame, { minHeight: sm ? 40 : 48 }],
        fitContent && { alignSelf: SIDES[align] },
      ]}
    >
      <View style={{ flexShrink: 1, flexGrow: fitContent || align !== 'left' ? 0 : 1 }}>
        <VTextWrapper size={size} bold clampLines={textTruncate ? 1 : undefined}>
          {children ?? value}
        </VTextWrapper>
      </View>
      <Pressable
        role="button"
        aria-label={caption ? undefined : label}
        onPress={copy}
        style={[styles.row, { gap: 4 }, touchTarget(18)]}
      >
        <Icon icon={isCopied ? 'tick' : 'chain'} size={18} color={color} />
        {caption && (
          <PlainText size={size} color={color} webSelectable={false}>
            {caption}
          </PlainText>
        )}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  frame: {
    borderWidth: 1,
    borderColor: COLORS.gray200,
    borderRadius: 4,
    paddingHorizontal: 12,
    backgroundColor: colorValue('white'),
  },
});
