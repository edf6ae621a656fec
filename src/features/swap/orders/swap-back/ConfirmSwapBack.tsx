/*
 * Asks whether to swap an order back while its worth goes on changing. now is the latest quote and
 * seen the one the user is reading. When now falls too far below seen, the dialog offers the new
 * price first, and accepting it makes now the seen one. What is confirmed is the request of seen,
 * so it belongs to the figures on screen.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { displayCurrency, formatUniAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { Fact, Facts } from '@/ui/shared/Facts';
import { usePriceImpactConsent } from '../../quote/at-market';
import type { SwapOrder } from '../records';
import { SLIPPAGE, type SwapBack, useSwapBack } from './useSwapBack';

interface Props {
  order: SwapOrder;
  /** As the page has shown it. */
  back: SwapBack;
  onConfirm(request: SwapBack['request']): void;
  onClose(): void;
}

/** Asks with the amount of this moment. Who reads while the price falls is shown the new one before they say yes. */
export function ConfirmSwapBack({ order, back, onConfirm, onClose }: Props) {
  // Until the hook has a quote, the one from the page is used.
  const now = useSwapBack(order, true) ?? back;
  // Takes now only on the first render; later quotes do not touch what the user is reading.
  const [seen, setSeen] = useState(now);
  const price = usePriceImpactConsent(seen.priceImpact);
  // If SLIPPAGE were 0.01, a seen worth of 100 would count as worse only below 99. A smaller fall,
  // or a rise, leaves the dialog and its figures as they are.
  const isWorse = Number(now.worth) < Number(seen.worth) * (1 - Number(SLIPPAGE));
  const { source_coin, destination_coin } = order;
  const dialog = { isOpened: true, title: translate('swap_back_now'), cancelText: translate('button_cancel'), onClose };
  if (isWorse)
    return (
      <ConfirmDialog
        {...dialog}
        body={translate('swap_price_moved', {
          amount: formatUniAmount(now.worth, source_coin, { unitFormat: 'unit' }),
        })}
        confirmText={translate('swap_take_new_price')}
        onConfirm={() => {
          // Consent given to the impact of the old price must not count for the new one, so it is
          // withdrawn as the quote changes.
          price.withdraw();
          setSeen(now);
        }}
      />
    );
  // The coins of the order change places here: its destination coin is what is given, its source
  // coin what comes back. The button stays disabled as long as a needed consent is missing.
  return (
    <ConfirmDialog
      {...dialog}
      body={
        <View style={styles.body}>
          {translate('swap_confirm_message', {
            sourceAmount: formatUniAmount(seen.amount, destination_coin),
            sourceCoin: displayCurrency(destination_coin),
            destinationAmount: `~ ${formatUniAmount(seen.worth, source_coin)}`,
            destinationCoin: displayCurrency(source_coin),
          })}
          <Facts>
            <Fact label={translate('swap_fee_inside')}>{seen.fee}</Fact>
          </Facts>
          {price.impact}
          {price.consent}
        </View>
      }
      disableConfirmButton={price.isMissing}
      confirmText={translate('swap')}
      onConfirm={() => onConfirm(seen.request)}
    />
  );
}

const styles = StyleSheet.create({ body: { gap: 12 } });
