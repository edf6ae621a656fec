/*
 * Offers buttons that each report a fraction of a balance; working out the amount is left to the
 * caller. A wide screen on the web gets a quarter, a half and the maximum, anything else the
 * maximum alone.
 */
import { type GestureResponderEvent, Pressable } from 'react-native';
import { inPercent } from '@/i18n';
import { translate } from '@/i18n/translate';
import { isWeb } from '@/platform/target';
import type { AnyColor } from '../base/palette';
import type { SpacingName } from '../base/props';
import { tallTarget } from '../base/touchTarget';
import { useMdScreen } from '../kit/config/screens';
import { AutoStackedInlineList } from './AutoStackedInlineList';
import { PlainText } from './PlainText';

export interface QuickPercentButtonsProps {
  itemSpacing?: SpacingName;
  /**
   * The rate is a fraction of 1: the button labelled with 25 percent passes 0.25.
   */
  onClick?(event: GestureResponderEvent, rate: number): void;
  color?: AnyColor;
  /** Offers the whole balance alone. */
  maxOnly?: boolean;
}

/**
 * Shared by both sets; the rate of exactly 1 is also what selects the word for the maximum in
 * place of a percentage.
 */
const ALL = { rate: 1, testID: 'max-btn' };
const PARTS = [{ rate: 0.25, testID: 'quarter-btn' }, { rate: 0.5, testID: 'half-btn' }, ALL];

/** Shares of a balance, to be filled in with one press. */
export function QuickPercentButtons({ itemSpacing, onClick, color, maxOnly }: QuickPercentButtonsProps) {
  // The hook stands first because && would skip it after a false operand, and hooks must run on
  // every render.
  const hasRoom = useMdScreen() && isWeb && !maxOnly;
  return (
    <AutoStackedInlineList itemSpacing={itemSpacing}>
      {(hasRoom ? PARTS : [ALL]).map(({ rate, testID }) => (
        <Pressable
          key={rate}
          testID={testID}
          role="button"
          onPress={event => onClick?.(event, rate)}
          style={tallTarget(20)}
        >
          <PlainText size={14} color={color} webSelectable={false}>
            {rate === 1 ? translate('ui_max') : inPercent(rate * 100)}
          </PlainText>
        </Pressable>
      ))}
    </AutoStackedInlineList>
  );
}
