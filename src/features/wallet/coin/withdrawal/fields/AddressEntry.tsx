import { useFormikContext } from 'formik';
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { beforeValue, translate } from '@/i18n';
import { pastedText } from '@/platform/pastedText';
import { FieldBox } from '@/ui/base/field/FieldBox';
import { Icon } from '@/ui/classic/Icon';
import { Input } from '@/ui/kit/Input';
import { WholeAddress } from '../../../dashboard/networks';
import { AddressScanner } from './AddressScanner';
import { NotAsPasted } from './NotAsPasted';
import { readQrCode } from './qrAddress';

interface Props {
  id: string;
  value: string;
  /** What is wrong with it; said once nobody types any more. */
  error?: string | false;
  disabled?: boolean;
  onChange(address: string): void;
  /** A whole address came, and a tag when its code has one. */
  onTake(address: string, tag?: string): void;
  onBlur(): void;
}

const HEIGHT = 64;

/** An address that is pasted or scanned. Once it is there it can be compared by eye. */
export function AddressEntry({ value, error, onChange, onTake, onBlur, ...field }: Props) {
  const [isTyping, setTyping] = useState(false);
  /** What is wrong isn't said while somebody types, until they leave the field or try to send the form. */
  const { submitCount } = useFormikContext();
  const [typedAfter, setTypedAfter] = useState<number>();
  const [isScanning, setScanning] = useState(false);
  /** What was pasted, scanned or chosen, whatever typing has made of it since. */
  const [original, setOriginal] = useState({ address: value, typed: value });
  if (original.typed !== value) setOriginal({ address: value, typed: value });

  const type = (text: string) => {
    setTypedAfter(submitCount);
    const typed = text.replace(/\s/g, '');
    if (typed === '') return onTake(''); // the tag of an address goes with it
    const pasted = pastedText(value, typed);
    const isAnother = value !== '' && !pasted?.includes(value);
    if (pasted && (isAnother || /[:?]/.test(pasted))) {
      // The text of a code, an address with its tag, or one to which the tag of before says nothing.
      const { address, tag } = readQrCode(pasted);
      return onTake(address, tag);
    }
    setOriginal({ address: pasted ?? original.address, typed });
    onChange(typed);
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
  return (
    <>
      {isTyping || value === '' || error ? (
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
          error={typedAfter !== submitCount && error}
          onChangeText={type}
          onFocus={() => setTyping(true)}
          onBlur={() => {
            setTyping(false);
            setTypedAfter(undefined);
            onBlur();
          }}
        />
      ) : (
        <FieldBox height={HEIGHT} right={scan}>
          <Pressable
            testID="whole-address"
            role="button"
            aria-label={`${beforeValue(translate('address'))}${value}`}
            onPress={() => setTyping(true)}
            style={styles.address}
          >
            <WholeAddress type="l2" address={value} />
          </Pressable>
        </FieldBox>
      )}
      {value !== '' && original.address !== '' && value !== original.address && (
        <NotAsPasted original={original.address} onRestore={() => onChange(original.address)} />
      )}
      {isScanning && (
        <AddressScanner
          onClose={() => setScanning(false)}
          onScan={({ address, tag }) => {
            setScanning(false);
            onTake(address, tag);
          }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ address: { flex: 1, justifyContent: 'center', paddingVertical: 8 } });
