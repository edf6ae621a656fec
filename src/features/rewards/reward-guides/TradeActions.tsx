/*
 * Shows what belongs to the trading step of a guide: the buttons to trade while the step is
 * current, and the conditions under which a trade counts. The list of pairs is split at commas and
 * then at slashes, and each code is turned into its display name by itself. The conditions stay
 * readable when the step isn't current.
 */
import { StyleSheet, View } from 'react-native';
import { displayCurrency, fiatTokenToCurrency } from '@/core/amounts';
import { inSeries, translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import { DAYS_TO_TRADE } from '../referral-program/records';
import { TradeButtons } from './TradeButtons';

interface Props {
  /** It is what has to be done now. */
  isCurrent: boolean;
  /** "btc/usdt,eth/vndk" */
  unsupportedPairs?: string;
  /**
   * Called by the trade buttons once they have moved to the form.
   */
  onLeave(): void;
}

/** "btc/usdt,eth/vndk" → "BTC-USDT, ETH-VND", as the swap form calls them. */
const namesOf = (pairs: string) =>
  inSeries(
    pairs.split(',').map(pair =>
      pair
        .split('/')
        .map(code => displayCurrency(fiatTokenToCurrency(code)))
        .join('-'),
    ),
  );

/** The way to trade, and which trades count. */
export function TradeActions({ isCurrent, unsupportedPairs = '', onLeave }: Props) {
  const pairs = namesOf(unsupportedPairs);
  return (
    <View style={styles.actions}>
      {isCurrent && <TradeButtons onLeave={onLeave} />}
      <Condition>{translate('qualified_trade_volume_within_days', { day: DAYS_TO_TRADE })}</Condition>
      {pairs && <Condition>{translate('swap_coin_pairs_not_count', { pairs })}</Condition>}
    </View>
  );
}

/**
 * Has no close button, so a condition can't be dismissed.
 */
const Condition = ({ children }: { children: string }) => (
  <AlertSection type="warning" hideIcon hideCloseBtn>
    {children}
  </AlertSection>
);

const styles = StyleSheet.create({ actions: { gap: 8 } });
