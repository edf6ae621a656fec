/*
 * Draws two coin icons in a row, the left one on top of the right one's edge, and on request both
 * units after them. The icons are looked up by lowercase codes, while `displayCurrency` gets the
 * codes as they were given.
 */
import { View } from 'react-native';
import { displayCurrency } from '@/core/amounts';
import { withComponentMemo } from '../base/withComponentMemo';
import { CoinIconWithText } from './CoinIconWithText';
import { PlainText } from './PlainText';

export interface TwoOverlappedIconsProps {
  /** Coin codes. */
  leftIcon: string;
  rightIcon: string;
  /**
   * The right icon moves left by a fifth of this: 4.8 for the default 24.
   */
  iconSize?: number;
  withUnits?: boolean;
}

/** A pair of coins. */
export const TwoOverlappedIcons = withComponentMemo(
  ({ leftIcon, rightIcon, iconSize = 24, withUnits = false }: TwoOverlappedIconsProps) => (
    <View style={{ flexDirection: 'row', alignItems: 'center' }}>
      <View style={{ zIndex: 1 }}>
        <CoinIconWithText icon={leftIcon.toLowerCase()} size={iconSize} />
      </View>
      <View style={{ marginLeft: -iconSize * 0.2 }}>
        <CoinIconWithText icon={rightIcon.toLowerCase()} size={iconSize} />
      </View>
      {withUnits && (
        <PlainText size={16} style={{ marginLeft: 8 }}>
          {`${displayCurrency(leftIcon)}/${displayCurrency(rightIcon)}`}
        </PlainText>
      )}
    </View>
  ),
  'TwoOverlappedIcons',
);
