/*
 * Draws the receiving side: its heading, the amount and the coin. The coin and the amount come
 * from the form state, and the whole is wrapped in `UntilQuoted`, which watches the quote's status
 * by itself.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { displayCurrency } from '@/core/amounts';
import { translate } from '@/i18n';
import { maxDestinationPrecision } from '../../engines';
import { SWAP_FORM_DESTINATION_AMOUNT_NAME } from '../../rules/constants';
import { selectSwapFormDestinationCoin, selectSwapQuoteStatus } from '../state/selectors';
import { DestinationCoinFieldLabel } from './DestinationCoinFieldLabel';
import { SwapCoinFields } from './SwapCoinFields';
import { useTypedAmount } from './useTypedAmount';

/** What the user gets. It pales while it still belongs to an earlier amount. */
export function SwapDestinationCoinView({ onClick }: { onClick(): void }) {
  const coinCurrency = useSelector(selectSwapFormDestinationCoin) ?? '';
  // This side can be typed in as well: the hook then notes it as the last one typed, and the
  // amount to pay is worked out from it.
  const field = useTypedAmount('destinationAmount');
  return (
    <UntilQuoted>
      <DestinationCoinFieldLabel coin={coinCurrency} />
      <SwapCoinFields
        {...field}
        label={translate('to')}
        inputID={SWAP_FORM_DESTINATION_AMOUNT_NAME}
        inputName={SWAP_FORM_DESTINATION_AMOUNT_NAME}
        coinCurrency={coinCurrency}
        coinCurrencyName={displayCurrency(coinCurrency)}
        maxPrecisions={maxDestinationPrecision({ sourceCoin: '', destinationCoin: coinCurrency })}
        onClick={onClick}
      />
    </UntilQuoted>
  );
}

/** Draws itself alone with every key: not the field inside. */
function UntilQuoted({ children }: { children: ReactNode }) {
  // Read here and not in the parent: when only the status changes, `children` is still the same
  // element and React skips it. Read one level up, each change to "waiting" and back would draw
  // the label and the input again.
  const isOld = useSelector(selectSwapQuoteStatus) === 'waiting';
  return <View style={isOld && styles.old}>{children}</View>;
}

/**
 * Only the opacity changes and nothing is unmounted, so the focus stays in the input while a quote
 * is on its way.
 */
const styles = StyleSheet.create({ old: { opacity: 0.6 } });
