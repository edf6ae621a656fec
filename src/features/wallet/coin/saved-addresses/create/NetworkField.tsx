/*
 * Lets the user pick the network of the address and writes the pick into the form as `coin_layer`.
 * The network shown as selected comes from `networkOf`, not straight from that field.
 */
import { useFormikContext } from 'formik';
import { VText } from '@/ui/kit/VText';
import { SwitchCoinLayerView } from '../../../dashboard/networks';
import { networkOf, type SavedAddressValues } from './values';

/** The network of the address; chosen by itself where there can be only one. */
export function NetworkField() {
  const { values, errors, touched, setFieldValue } = useFormikContext<SavedAddressValues>();
  const { coin_currency, coin_address } = values;
  // Without a coin there are no networks to offer. The check is for `undefined` alone, so the
  // choice that stands for every coin passes.
  if (coin_currency === undefined) return null;
  return (
    <>
      <SwitchCoinLayerView
        hasLongNames
        operation="withdrawal"
        coinCurrency={coin_currency}
        coinAddress={coin_address}
        selectedCoinLayer={networkOf(values)}
        switchLayer={layer => void setFieldValue('coin_layer', layer)}
      />
      {touched.coin_layer && errors.coin_layer && (
        <VText type="l4" color="red500">
          {errors.coin_layer}
        </VText>
      )}
    </>
  );
}
