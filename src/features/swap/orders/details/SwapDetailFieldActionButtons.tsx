/*
 * Picks the buttons for an order by a fixed precedence. A liquidity position comes before
 * everything else; then stopping a limit order that is still executing, then swapping back. Only
 * when neither of these applies can a fiat withdrawal take the place of the balance button.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { isFiatCurrencyType, toLowerCase, toUpperCase } from '@/core/amounts';
import { useStateGo } from '@/core/location';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { stopOrder } from '../item/actions';
import type { SwapOrder } from '../records';
import { StopOrderButton } from '../StopOrderButton';
import { isExecutingLimitOrder } from '../standing';
import type { SwapBack } from '../swap-back';
import { ProfitableButton } from '../swap-back';

interface Props {
  order: SwapOrder;
  /**
   * Absent when there is no swap back to offer; the button for it is then left out.
   */
  back?: SwapBack;
}

/** What can be done with an order as it stands. */
export function SwapDetailFieldActionButtons({ order, back }: Props) {
  const dispatch = useDispatch();
  const { destination_coin: coin, amm_position_ref: position } = order;
  // A missing amount becomes NaN or 0, and neither is above 0, so it counts as nothing arrived.
  const hasArrived = Number(order.filled_amount) > 0;
  if (position) return <ViewPositionButton positionRef={position} />;
  // At most one of the two: while a limit order can be stopped, swapping back is not offered even
  // if `back` is there.
  const first =
    (isExecutingLimitOrder(order) && <StopOrderButton block size="lg" onStop={() => dispatch(stopOrder(order))} />) ||
    (back && <ProfitableButton block size="lg" page="details" order={order} back={back} />);
  // Withdrawing needs money that has come in. An unfilled order into fiat falls through to the
  // balance button.
  if (!first && hasArrived && isFiatCurrencyType(coin)) return <WithdrawFiatButton destinationCoin={coin} />;
  return (
    <View style={styles.buttons}>
      {first && <View style={styles.button}>{first}</View>}
      <View style={styles.button}>
        <ViewBalanceButton isSecond={!!first} />
      </View>
    </View>
  );
}

function ViewPositionButton({ positionRef: ref }: { positionRef: string }) {
  const stateGo = useStateGo();
  return (
    <Button
      fullWidth
      title={translate('swap_order_see_position')}
      onPress={() => stateGo({ type: 'root.ammPositionDetails', payload: { ref, mode: 'pool' } })}
    />
  );
}

/**
 * Beside another action this one is drawn light, so that only one button stands out; alone it is
 * the primary one.
 */
function ViewBalanceButton({ isSecond }: { isSecond: boolean }) {
  const stateGo = useStateGo();
  return (
    <Button
      fullWidth
      type={isSecond ? 'light' : 'primary'}
      title={translate('view_balance')}
      onPress={() => stateGo({ type: 'root.dashboard.wallets' })}
    />
  );
}

function WithdrawFiatButton({ destinationCoin }: { destinationCoin: string }) {
  const stateGo = useStateGo();
  // The route takes the currency in small letters, while the title shows it in capitals.
  const payload = { currency: toLowerCase(destinationCoin) };
  return (
    <Button
      fullWidth
      title={translate('withdraw_fiat_title', { currency: toUpperCase(destinationCoin) })}
      onPress={() => stateGo({ type: 'root.fiatWithdrawalCreation', payload })}
    />
  );
}

/**
 * A single button grows over the whole line; two share it, or wrap onto two lines when their
 * titles are too long.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  button: { flexGrow: 1, maxWidth: '100%' },
});
