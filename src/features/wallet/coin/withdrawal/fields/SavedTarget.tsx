/*
 * Shows the saved address that the form points to now, with a link to let go of it. The name comes
 * from the saved record, the address and tag from the form's values, and the network from the
 * props. Whether this view is shown at all is decided by the parent, which compares those same
 * values with the saved ones.
 */
import { useFormikContext } from 'formik';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Link } from '@/ui/kit/Link';
import { VText } from '@/ui/kit/VText';
import type { WithdrawalValues } from '../form/values';
import { CoinAddressForm } from './CoinAddressForm';
import { CoinLayerForm } from './CoinLayerForm';
import { DestinationTagForm } from './DestinationTagForm';
import { NetworkNotice } from './NetworkNotice';
import type { ModeFormProps } from './props';

/** One of the user's own addresses: nothing in it can be mistyped. */
export function SavedTarget({
  name,
  coinCurrency,
  selectedCoinLayer,
  switchLayer,
  faults,
}: ModeFormProps & { name: string }) {
  const { values, setFieldValue } = useFormikContext<WithdrawalValues>();
  // One message at most, the address before the tag. It does not wait for a field to be touched,
  // as useFormText does.
  const fault = faults.coin_address ?? faults.destination_tag;
  // Emptying the address is what closes this view: findSaved has no match any more, and the parent
  // goes back to the list or the typed entry.
  const forget = () => {
    void setFieldValue('coin_address', '');
    // A tag left behind would still be in the form when the next address is typed.
    void setFieldValue('destination_tag', '');
    switchLayer(null); // the next address may be on another one
  };
  return (
    <>
      <View style={styles.head}>
        <VText type="h6">{name}</VText>
        <Link type="l4" onPress={forget}>
          {translate('withdrawal_other_address')}
        </Link>
      </View>
      <CoinAddressForm coinAddress={values.coin_address} />
      <CoinLayerForm selectedCoinLayer={selectedCoinLayer} />
      <NetworkNotice
        coinAddress={values.coin_address}
        coinCurrency={coinCurrency}
        currentNetwork={selectedCoinLayer}
        autoMatched={false}
      />
      <DestinationTagForm destinationTag={values.destination_tag} />
      {fault && (
        <VText type="l4" color="red500">
          {fault}
        </VText>
      )}
    </>
  );
}

const styles = StyleSheet.create({ head: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 } });
