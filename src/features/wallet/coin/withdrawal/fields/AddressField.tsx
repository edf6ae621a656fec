/*
 * Lets the user type, paste, scan or choose an address and writes it to the Formik form. Typed
 * text goes through onChangeText and changes the address alone. A whole address goes through take,
 * which replaces the tag and the network along with it.
 */
import { useFormikContext } from 'formik';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Link } from '@/ui/kit/Link';
import { VText } from '@/ui/kit/VText';
import type { WithdrawalValues } from '../form/values';
import { AddressBook } from './AddressBook';
import { AddressEntry } from './AddressEntry';
import type { ModeFormProps } from './props';
import { useFormText } from './useFormText';

/** Where the coins go: pasted, scanned or chosen. */
export function AddressField({ coinCurrency, faults, switchLayer }: ModeFormProps) {
  const { setFieldValue, setFieldTouched } = useFormikContext<WithdrawalValues>();
  const { onChangeText, ...field } = useFormText('coin_address', faults);
  const [isChoosing, setChoosing] = useState(false);
  // The defaults stand in for what a source doesn't know. A scan brings an address and perhaps a
  // tag, so its layer is null; a recent address gets the tag '' and the layer null.
  const take = (address: string, tag = '', layer: string | null = null) => {
    void setFieldValue('coin_address', address);
    // Written even when empty, or the tag of the former address would stay and go out with the new
    // one.
    void setFieldValue('destination_tag', tag);
    void setFieldTouched('coin_address');
    switchLayer(layer);
  };
  return (
    <View>
      <View style={styles.head}>
        <VText type="l4" bold>
          {translate('address')}
        </VText>
        <Link type="l4" onPress={() => setChoosing(true)}>
          {translate('saved_addresses')}
        </Link>
      </View>
      <AddressEntry {...field} onChange={onChangeText} onTake={take} />
      {isChoosing && (
        <AddressBook
          coinCurrency={coinCurrency}
          onClose={() => setChoosing(false)}
          onChoose={({ coin_address, destination_tag, coin_layer }) => {
            // The book doesn't close itself on a choice, so it is closed here.
            setChoosing(false);
            take(coin_address, destination_tag, coin_layer);
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, marginBottom: 6 },
});
