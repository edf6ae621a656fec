/*
 * Draws the button that submits the withdrawal form and works out from the form, the slice and the
 * chosen network whether it can be pressed. It is recomputed on every render, so editing the
 * address or changing the network can switch it on or off.
 */
import { useFormikContext } from 'formik';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { detectPossibleCoinLayers, isCoinRestricted, layersOf } from '../../../dashboard/networks';
import { goesToAddress, type Sending } from '../form/sendingOf';
import type { WithdrawalValues } from '../form/values';
import { withdrawalCreate } from '../slice';

/** On to the last look. It stays off while the coins would go over a wrong or closed network. */
export function SubmitButtonForm({ coinCurrency, withdrawalType, selectedCoinLayer }: Sending) {
  const { values, isSubmitting, handleSubmit } = useFormikContext<WithdrawalValues>();
  // `loading` keeps the button busy for work in the slice, beside Formik's own `isSubmitting`.
  const { loading, derivativePartner } = useSelector(withdrawalCreate.select);
  // Coins without layers, and ways of sending that do not go to an address, skip the comparison of
  // address and network.
  const needsNetwork = goesToAddress(withdrawalType) && layersOf(coinCurrency).length > 0;
  const fitting = detectPossibleCoinLayers(values.coin_address, coinCurrency);
  // Any one reason is enough: the chosen network is not among those that fit the address, a
  // derivative withdrawal has no partner, or withdrawals of the coin are restricted on that
  // network. The last applies to every way of sending.
  const isOff =
    (needsNetwork && !fitting.includes(selectedCoinLayer ?? '')) ||
    (withdrawalType === 'derivative_withdrawal' && !derivativePartner) ||
    isCoinRestricted(coinCurrency, 'withdrawal', selectedCoinLayer);
  return (
    <View style={styles.step}>
      <Button
        testID={`${coinCurrency}-btn`}
        fullWidth
        title={translate('button_submit')}
        disabled={isOff}
        loading={isSubmitting || loading}
        onPress={() => handleSubmit()}
      />
      <VText type="l5" color="text500" align="center">
        {translate('withdrawal_checked_again')}
      </VText>
    </View>
  );
}

const styles = StyleSheet.create({ step: { gap: 8 } });
