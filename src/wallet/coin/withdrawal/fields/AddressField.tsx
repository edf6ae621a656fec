/*
 * Lets the user type, paste, scan or choose the address of a withdrawal, and shows it whole once
 * it is there. The form holds the address and the tag; the component keeps which view is open and
 * the original text. Scanner and address book both end in `take`, while the input goes through
 * `type`. When the form's address differs from the original, a notice offers to restore it.
 */
import { useFormikContext } from 'formik';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { pastedText } from '@/platform/pastedText';
import { FieldBox } from '@/ui/base/field/FieldBox';
import { Icon } from '@/ui/components/Icon';
import { Input } from '@/ui/kit/Input';
import { Link } from '@/ui/kit/Link';
import { VText } from '@/ui/kit/VText';
import { WholeAddress } from '../../../dashboard/networks';
import type { WithdrawalValues } from '../form/values';
import { AddressBook } from './AddressBook';
import { AddressScanner } from './AddressScanner';
import { NotAsPasted } from './NotAsPasted';
import type { ModeFormProps } from './props';
import { useFormText } from './useFormText';

const HEIGHT = 64;

/** Where the coins go: pasted, scanned or chosen. Once it is there it can be compared by eye. */
export function AddressField({ coinCurrency, faults, switchLayer }: ModeFormProps) {
  const { setFieldValue, setFieldTouched } = useFormikContext<WithdrawalValues>();
  // `onBlur` stays in `field` and is spread onto the input, where a later handler replaces it and
  // calls it by hand.
  const { value, error, ...field } = useFormText('coin_address', faults);
  // Decides between input and whole address, and also gives the input its focus when it appears
  // after a press.
  const [isTyping, setTyping] = useState(false);
  const [isScanning, setScanning] = useState(false);
  const [isChoosing, setChoosing] = useState(false);
  /** What was pasted, scanned or chosen, whatever has become of it since. */
  const [original, setOriginal] = useState('');

  // Sets address, tag and network together, so that nothing of an earlier recipient stays behind.
  // A scan brings no network and passes `null` to `switchLayer`; a saved address brings its own.
  const take = (address: string, tag = '', layer: string | null = null) => {
    setOriginal(address);
    void setFieldValue('coin_address', address);
    void setFieldValue('destination_tag', tag);
    // Marks the field as touched, since an address that is scanned or chosen may never have had
    // the focus.
    void setFieldTouched('coin_address');
    switchLayer(layer);
  };
  const type = (typed: string) => {
    // The input has several lines, and a pasted address may be broken over them: "ab cd" on one
    // line and "ef" on the next become "abcdef".
    const address = typed.replace(/\s/g, '');
    // `value` is still the text before this change, so the two can be compared to find a paste.
    // When none is found the former original stays, and later edits are measured against it.
    setOriginal(pastedText(value, address) ?? original);
    void setFieldValue('coin_address', address);
  };

  const scan = (
    <Icon
      icon="qrcode"
      size={24}
      color="primaryA"
      accessibilityLabel={translate('scan_address')}
      onClick={() => setScanning(true)}
    />
  );
  // The input shows while somebody types, while the field is empty, or while the address has a
  // fault that must be corrected. Otherwise the whole address stands there, and pressing it brings
  // the input back.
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
      {isTyping || value === '' || faults.coin_address ? (
        <Input
          {...field}
          testID="coin_address"
          accessibilityLabel={translate('address')}
          placeholder={translate('withdrawal_address_paste')}
          multiline
          numberOfLines={2}
          autoFocus={isTyping}
          autoCorrect={false}
          autoCapitalize="none"
          autoComplete="off"
          value={value}
          right={scan}
          error={!isTyping && error}
          onChangeText={type}
          onFocus={() => setTyping(true)}
          onBlur={() => {
            // Errors are held back while typing, so leaving the field is what lets them show. The
            // form's own `onBlur` has to be called as well, because this handler takes its place.
            setTyping(false);
            field.onBlur();
          }}
        />
      ) : (
        <FieldBox height={HEIGHT} right={scan}>
          <Pressable
            testID="whole-address"
            role="button"
            aria-label={`${translate('address')}: ${value}`}
            onPress={() => setTyping(true)}
            style={styles.address}
          >
            <WholeAddress type="l2" address={value} />
          </Pressable>
        </FieldBox>
      )}
      {value !== '' && original !== '' && value !== original && (
        <NotAsPasted original={original} onRestore={() => take(original)} />
      )}
      {isScanning && (
        <AddressScanner
          onClose={() => setScanning(false)}
          onScan={({ address, tag }) => {
            // The scanner is mounted only while this is true, so one result also removes it.
            setScanning(false);
            take(address, tag);
          }}
        />
      )}
      {isChoosing && (
        <AddressBook
          coinCurrency={coinCurrency}
          onClose={() => setChoosing(false)}
          onChoose={({ coin_address, destination_tag, coin_layer }) => {
            setChoosing(false);
            // The saved network goes along, so that the form changes to the one this address was
            // kept for.
            take(coin_address, destination_tag, coin_layer);
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, marginBottom: 6 },
  address: { flex: 1, justifyContent: 'center', paddingVertical: 8 },
});
