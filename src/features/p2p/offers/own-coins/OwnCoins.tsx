/*
 * Shows how much of one coin is available and, when that is above zero, a button that hands the
 * whole balance to the caller. Mounting dispatches a fetch of the coin's account, and the row
 * renders from whatever the store holds for that coin. Until a balance is there the component
 * renders nothing at all.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { useCoinAccount } from '@/core/accounts';
import { fetchCoinAccount } from '@/core/accounts/actions';
import { formatCoinAmount, parseFloatAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';

interface OwnCoinsProps {
  coin: string;
  /** Given everything, as a plain decimal. */
  onSellAll(amount: string): void;
}

/** How much of a coin the reader has, and the way to sell all of it. */
export function OwnCoins({ coin, onSellAll }: OwnCoinsProps) {
  const dispatch = useDispatch();
  // `void` makes the effect return undefined, because React would take a returned value for its
  // cleanup function. Another coin fetches again.
  useEffect(() => void dispatch(fetchCoinAccount({ coinCurrency: coin })), [dispatch, coin]);
  const balance = useCoinAccount(coin)?.available_balance;
  // Not known is no balance, not 0.
  if (balance === undefined || balance === null) return null;
  // This text is only for reading: a balance of 0.52 shows as "0.52 BTC", while the button passes
  // on the plain "0.52".
  const amount = formatCoinAmount(balance, coin, { unitFormat: 'unit', stripInsignificantZeros: true });
  return (
    <View style={styles.row} testID="own-coins">
      <VText type="l4" color="text600">
        {translate('quick_you_have', { amount })}
      </VText>
      {parseFloatAmount(balance) > 0 && (
        <Button
          type="text"
          size="extra-small"
          title={translate('quick_sell_all')}
          onPress={() => onSellAll(String(balance))}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8, marginVertical: -4 },
});
