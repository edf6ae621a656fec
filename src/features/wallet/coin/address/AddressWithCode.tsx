/*
 * Renders an address in full inside a copy area and, below it, a QR code of `code`, which falls
 * back to the address when the caller passes nothing else. What is copied is `address` and what is
 * scanned is `code`, so the two can differ by a tag. The button for a new address needs both
 * showRegenerate and a handler; centring drops the hint beside the code but not that button. It is
 * keyed by the address, so a new address remounts it and ends its waiting state.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { CopiableArea } from '@/ui/classic/CopiableArea';
import { VText } from '@/ui/kit/VText';
import { ZorvQR } from '@/ui/media/ZorvQR';
import { WholeAddress } from '../../dashboard/networks';
import type { CoinAddressDivProps } from './CoinAddressDiv';
import { RegenerateButton } from './RegenerateButton';

/**
 * CoinAddressDiv has already used the mode to choose this component.
 */
type Props = Omit<CoinAddressDivProps, 'mode'>;

/** The whole address, and the same as a code for another device. */
export const AddressWithCode = ({ address, code = address, name, center = false, testID = '', ...props }: Props) => (
  <View testID={`qr-coin-address ${testID}`.trim()} style={styles.block}>
    <View testID="coin-address-copiable-area">
      <CopiableArea
        testID="address"
        value={address}
        name={name}
        textTruncate={false}
        noBorder
        buttonVariant="primary"
        buttonSpacing="md"
      >
        <WholeAddress address={address} type="l2" color="text900" />
      </CopiableArea>
    </View>
    <View style={[styles.codeRow, center && styles.center]}>
      <ZorvQR text={code} sm />
      <View style={!center && styles.beside}>
        {!center && (
          <VText type="l4" color="text500">
            {translate('scan_address_elsewhere')}
          </VText>
        )}
        {props.showRegenerate && props.onRegenerate && (
          <View>
            <RegenerateButton key={address} onRegenerate={props.onRegenerate} addressType={props.addressType} />
            <VText type="l5" color="text500">
              {translate('old_addresses_work')}
            </VText>
          </View>
        )}
      </View>
    </View>
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 12 },
  codeRow: { flexDirection: 'row', gap: 16 },
  center: { justifyContent: 'center' },
  beside: { flex: 1, justifyContent: 'space-between', alignItems: 'flex-start', gap: 8 },
});
