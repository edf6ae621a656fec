/*
 * Turns the standing of an order into a card with the pair, a sum and three steps. The same sum is
 * worded as an estimate while the order is open and as a result afterwards. The steps know only
 * three outcomes: done, still going on, or stopped.
 */
import { StyleSheet, View } from 'react-native';
import { type Amount, displayCurrency, formatUniAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { StepWizard } from '@/ui/shared/StepWizard';
import type { SwapOrder } from '../../records';
import { isFilledOrPartiallyFilled, isOpenOrder } from '../../standing';
import { SwapPairHeader } from './SwapPairHeader';

/**
 * The amount is worked out by the caller; without one the card shows only the pair and the steps.
 */
interface Props {
  order: SwapOrder;
  /** What it has brought, or will probably bring. */
  amount?: Amount | null;
}

/** What for what, how much comes of it, and how far it is. */
export function OrderResult({ order, amount }: Props) {
  const { status, order_type, destination_coin: coin } = order;
  const isFilled = status === 'filled';
  // While we look into an order, no price moves it on.
  const isWaiting = order_type === 'limit' && !isFilled && status !== 'verifying';
  const isOpen = isOpenOrder(order);
  // A stopping order is still open, so its sum keeps the wording of an estimate, but its steps
  // already show it as stopped at step 1. A filled one stands at step 2 with `done`; one that goes
  // on stands at step 1 with no end.
  const isGoingOn = isOpen && status !== 'stopping';
  // No amount gives NaN or 0 and hides the sum. So does an order that is closed without having
  // been filled at least in part, even if an amount is passed.
  const isShown = Number(amount) > 0 && (isOpen || isFilledOrPartiallyFilled(order));
  return (
    <Card style={styles.card}>
      <SwapPairHeader swap={order} />
      {isShown && (
        <View style={styles.amount}>
          <VText color="text500">{translate(isOpen ? 'swap_order_you_get_about' : 'swap_order_you_got')}</VText>
          <VText type="d4" align="center" style={{ fontVariant: ['tabular-nums'] }}>
            {formatUniAmount(amount, coin, {
              unitFormat: 'unit',
              recalculatePrecicionIfZero: true,
            })}
          </VText>
        </View>
      )}
      <StepWizard
        nonBackground
        step={isFilled ? 2 : 1}
        end={(isFilled && 'done') || (isGoingOn ? undefined : 'stopped')}
        stepList={[
          { activeValue: 0, stepName: 'swap_order_step_placed', testID: 'swap-step-placed' },
          {
            activeValue: 1,
            stepName: isWaiting ? 'swap_order_step_price' : 'swap_order_step_swapping',
            testID: 'swap-step-swapping',
          },
          {
            activeValue: 2,
            stepName: 'swap_order_step_got',
            translatedStepName: translate('swap_order_step_got', { coin: displayCurrency(coin) }),
            testID: 'swap-step-got',
          },
        ]}
      />
    </Card>
  );
}

const styles = StyleSheet.create({ card: { gap: 16 }, amount: { alignItems: 'center' } });
