/*
 * Lays content over the lower edge of a coloured band. The band is two boxes of one colour: the
 * first holds `upper`, the second is empty and adds overlapSize below it; the content is then
 * moved up by that same amount.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { AnyColor } from '../base/palette';
import { Box } from './Box';
import type { SpacingUnit } from './config/spacing';

export interface SeparateBackgroundLayoutProps {
  upper?: ReactNode;
  backgroundColor?: AnyColor;
  /**
   * Used both for the band's extra height and for the shift, so the content covers the added strip
   * and not what stands in `upper`.
   */
  overlapSize?: SpacingUnit;
  paddingHorizontal?: SpacingUnit;
  testID?: string;
  children?: ReactNode;
}

/** A coloured band whose lower edge the content overlaps. */
export const SeparateBackgroundLayout = ({
  upper,
  backgroundColor = 'violet900',
  overlapSize = '4x',
  paddingHorizontal = '4x',
  testID,
  children,
}: SeparateBackgroundLayoutProps) => (
  <View testID={testID}>
    <Box squareCorner backgroundColor={backgroundColor} paddingHorizontal={paddingHorizontal}>
      {upper}
    </Box>
    <Box squareCorner backgroundColor={backgroundColor} paddingBottom={overlapSize} />
    <Box backgroundColor="transparent" paddingHorizontal={paddingHorizontal} paddingVertical="0x" moveUp={overlapSize}>
      {children}
    </Box>
  </View>
);
