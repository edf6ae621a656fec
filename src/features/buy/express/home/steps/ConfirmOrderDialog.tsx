/*
 * Shows the order for a last check and has it placed on confirmation. Two quotes are at work: the
 * one the user has read, held in state, and the one of the moment, which comes in as a prop. As
 * long as the new one is not clearly worse, the order goes out on the one that was read; otherwise
 * the confirm button gives way to one that takes the new price.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { CashbackFact } from '@/features/rewards/vouchers';
import { translate } from '@/i18n';
import { isTestEnv } from '@/platform/target';
import { useSheet } from '@/ui/base/modal/useSheet';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { Message } from '@/ui/classic/Message';
import { BottomSheet } from '@/ui/kit/BottomSheet';
import { VText } from '@/ui/kit/VText';
import { Fact, Facts } from '@/ui/shared/Facts';
import { inFull, priceOf } from '../../amounts';
import { vantorixExpress } from '../../slice';
import { useArrival } from '../useArrival';
import type { Quote } from '../useQuote';
import { useExpressTrade } from '../VantorixExpressContext';
import { PriceImpact } from './PriceImpact';
import { useConfirmOrder } from './useConfirmOrder';

interface Props {
  /** As the market stands now. */
  quote: Quote;
  onClose(): void;
}

/** The exchange turns an order down whose price got worse by more than this while it was on its way. */
const TOLERANCE = 0.005;

/** The last look. What is ordered is what the user has read: a price that got worse is shown to them first. */
export const ConfirmOrderDialog = withComponentMemo(({ quote, onClose }: Props) => {
  const { offerType, cashback } = useExpressTrade();
  const { selectedVoucher } = useSelector(vantorixExpress.select);
  // The prop counts only at mounting; later quotes leave this state alone, so the figures don't
  // change under the reader's eyes. NextStep removes the dialog when there is no quote, and the
  // next one starts from a fresh quote.
  const [seen, setSeen] = useState(quote);
  const { sourceCoin, sourceAmount, destinationCoin, destinationAmount } = seen;
  const { left, tax } = useArrival(seen);
  const newPrice = useArrival(quote);
  // With 1000 read, the limit is 995: a new quote of 994 counts as worse, one of 996 doesn't, and
  // neither does a better one. Taking the new price makes both quotes the same, which brings the
  // confirm button back.
  const isWorse = Number(quote.destinationAmount) < Number(destinationAmount) * (1 - TOLERANCE);
  // Bound to the quote that was read, not to the newest one. Passing the prop here would order
  // figures the user hasn't seen.
  const onConfirmOrder = useConfirmOrder(seen, onClose);
  const isBuying = offerType === 'buy';
  const paid = inFull(sourceAmount, sourceCoin);
  return (
    <BottomSheet
      ref={useSheet(true)}
      testID="express-confirm"
      title={translate('swap_check_order')}
      scroll
      animation={!isTestEnv}
      actionButtons={[
        { type: 'light', title: translate('cancel'), onPress: onClose },
        isWorse
          ? { title: translate('swap_take_new_price'), wider: true, onPress: () => setSeen(quote) }
          : {
              testID: 'dialog-confirm',
              title: translate(isBuying ? 'express_buy_for' : 'express_sell_amount', { amount: paid }),
              backgroundColor: isBuying ? 'green500' : 'red500',
              wider: true,
              onPress: onConfirmOrder,
            },
      ]}
      onClose={onClose}
    >
      <View style={styles.body}>
        <View style={styles.result}>
          <VText color="text500">{translate('swap_get_about')}</VText>
          <VText type="d4" align="center">
            {inFull(left, destinationCoin)}
          </VText>
          <VText color="text500">{translate('swap_given_for', { amount: paid })}</VText>
        </View>
        <Facts>
          <Fact label={translate('express_price_with_fee')}>{priceOf(offerType, seen)}</Fact>
          {tax && <Fact label={translate('transaction_tds_deduction_operation')}>{inFull(tax, destinationCoin)}</Fact>}
          {selectedVoucher && <CashbackFact amount={cashback} />}
        </Facts>
        <PriceImpact offerType={offerType} priceImpact={seen.priceImpact} />
        {isWorse && (
          <Message
            type="warning"
            message={translate('swap_price_moved', { amount: inFull(newPrice.left, destinationCoin) })}
          />
        )}
      </View>
    </BottomSheet>
  );
}, 'ConfirmOrderDialog');

const styles = StyleSheet.create({
  body: { gap: 12 },
  result: { alignItems: 'center', paddingVertical: 12 },
});
