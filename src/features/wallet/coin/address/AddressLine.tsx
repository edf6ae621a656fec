/*
 * Shows an address on one line, cut off where it is too long, with buttons to show its code, copy
 * it or make a new one, as the caller asks. The regenerate button also needs a handler, and its
 * key is the address, so a new address mounts a fresh button.
 */
import { StyleSheet, View } from 'react-native';
import { CopiableButton } from '@/ui/classic/CopiableButton';
import { PlainText } from '@/ui/classic/PlainText';
import type { CoinAddressDivProps } from './CoinAddressDiv';
import { QRButton } from './QRButton';
import { RegenerateButton } from './RegenerateButton';

type Props = Omit<CoinAddressDivProps, 'mode'>;

/** As much of an address as fits in one line. */
export const AddressLine = ({ address, code, coinName, testID = '', onRegenerate, ...shown }: Props) => (
  <View testID={`input-coin-address ${testID}`.trim()} style={styles.line}>
    <View style={styles.address}>
      <PlainText size={16} color="base" clampLines={1}>
        {address}
      </PlainText>
    </View>
    {shown.showQRCode && <QRButton {...{ address, code, coinName }} />}
    {shown.showCopy && (
      <CopiableButton testID="input-coin-address" value={address} buttonProps={{ size: 'extra-small' }} />
    )}
    {shown.showRegenerate && onRegenerate && <RegenerateButton key={address} onRegenerate={onRegenerate} />}
  </View>
);

/**
 * The address takes the spare width and is the part set to shrink.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  address: { flexGrow: 1, flexShrink: 1 },
});
