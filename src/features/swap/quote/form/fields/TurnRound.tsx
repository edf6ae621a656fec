/*
 * Draws the line between the two amounts, with the value of the paid amount on the left and a
 * round button on the right. The button only dispatches the request to swap the coins; the form
 * state does the rest. `InOwnMoney` subscribes to the amount itself, so typing does not draw the
 * button anew.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { convertCoinAmountToFiatAmount } from '@/core/accounts';
import { formatFiatAmount, toLowerCase, toUpperCase } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import type { RootState } from '@/core/store';
import { translate } from '@/i18n';
import { Icon } from '@/ui/classic/Icon';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { swapFormRequestSwapCoinAction } from '../state/actions';
import { selectSwapFormInput, selectSwapFormSourceCoin } from '../state/selectors';

/** Between the two amounts: what the first one is worth, and the button that turns the pair round. */
export function TurnRound() {
  const dispatch = useDispatch();
  return (
    <View style={styles.line}>
      <InOwnMoney />
      <View style={styles.place}>
        <Pressable
          testID="swap-turn-round"
          role="button"
          aria-label={translate('swap_turn_round')}
          onPress={() => void dispatch(swapFormRequestSwapCoinAction())}
          hitSlop={4}
          style={styles.button}
        >
          <Icon icon="sort" size={16} color="primaryA" />
        </Pressable>
      </View>
    </View>
  );
}

/**
 * With nothing to say it still draws an empty text, because its `flex: 1` is what keeps the button
 * in the column of the coins.
 */
function InOwnMoney() {
  const money = useServerEnv('current_currency', '');
  const coin = useSelector(selectSwapFormSourceCoin) ?? '';
  const amount = useSelector((state: RootState) => selectSwapFormInput(state, 'sourceAmount'));
  // Coin codes are compared in lower case and the currency is converted in upper case. If somebody
  // pays with "usd" and their currency is "USD", both sides are "usd" and the conversion is
  // skipped, as it would only repeat the amount. The 0 then leaves the text empty, just like a
  // missing amount.
  const worth =
    amount && coin !== toLowerCase(money) ? convertCoinAmountToFiatAmount(amount, coin, toUpperCase(money)) : 0;
  return (
    <VText type="l4" color="text500" numberOfLines={1} style={styles.worth}>
      {worth ? `≈ ${formatFiatAmount(worth, toUpperCase(money), { unitFormat: 'unit' })}` : ''}
    </VText>
  );
}

/**
 * The radius of 18 is half the button's 36, which makes it a circle: they change together.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  worth: { flex: 1 },
  // As wide as the coins above and below.
  place: { width: 124, alignItems: 'center' },
  button: {
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.violet50,
  },
});
