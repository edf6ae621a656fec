/*
 * Shows where a coin is to be sent, below a warning that names the coin and its network, or says
 * that the network is unknown. The given address may carry a destination tag at its end; this is
 * cut off first, so that the QR code and the copy field hold the bare address and the tag gets a
 * field of its own. The warning can also be used alone, without an address.
 */
import { StyleSheet, View } from 'react-native';
import { displayCurrency } from '@/core/amounts';
import { translate } from '@/i18n';
import { CopiableArea } from '@/ui/components/CopiableArea';
import { AlertSection } from '@/ui/kit/AlertSection';
import { Space } from '@/ui/kit/Space';
import { VText } from '@/ui/kit/VText';
import { ZorvQR } from '@/ui/media/ZorvQR';

const TAG = '?dt=';

/** All users share one address of this coin there; the tag says whose it is. */
const splitAddress = (address: string, coin: string) => {
  // Other coins keep their text whole, even if it contains the marker. For `xrp`, `rAbc?dt=42` is
  // found at 4 and gives the address `rAbc` with the tag `42`; without the marker there is no tag
  // at all.
  const at = coin === 'xrp' ? address.indexOf(TAG) : -1;
  return at < 0 ? { address } : { address: address.slice(0, at), tag: address.slice(at + TAG.length) };
};

interface NetworkWarningProps {
  coinCurrency: string;
  /** As people know it; absent when nobody can tell. */
  network?: string;
}

export const NetworkWarning = ({ coinCurrency, network }: NetworkWarningProps) => (
  <AlertSection
    type="warning"
    hideIcon
    hideCloseBtn
    content={
      network
        ? translate('trade_deposit_network_warning', { coin: displayCurrency(coinCurrency), network })
        : translate('trade_deposit_network_unknown')
    }
  />
);

interface CoinAddressProps extends NetworkWarningProps {
  address: string;
}

/** An address to send a coin to: to be scanned, or copied. */
export function CoinAddress({ address: given, coinCurrency, network }: CoinAddressProps) {
  const { address, tag } = splitAddress(given, coinCurrency);
  return (
    <View>
      <NetworkWarning coinCurrency={coinCurrency} network={network} />
      <Space size="4x" />
      <View testID="coin-address-section">
        <QRCoinAddress address={address} center />
      </View>
      {tag && (
        <View testID="destination-tag" style={styles.tag}>
          <VText bold>{translate('trade_destination_tag')}</VText>
          <CopiableArea value={tag} name={translate('trade_destination_tag')} textTruncate={false} />
          <VText type="l4" color="text600">
            {translate('trade_destination_tag_needed')}
          </VText>
        </View>
      )}
    </View>
  );
}

/**
 * Both the picture and the copied text lack the tag, so whoever scans or copies here still has to
 * take over the tag from the section below.
 */
const QRCoinAddress = ({ address, center }: { address: string; center?: boolean }) => (
  <>
    <ZorvQR text={address} sm center={center} />
    <Space size="4x" />
    <View testID="coin-address-copiable-area">
      <CopiableArea
        testID="address"
        value={address}
        textTruncate={false}
        buttonVariant="primary"
        buttonSpacing="sm"
        caption="Copy address"
      />
    </View>
  </>
);

const styles = StyleSheet.create({ tag: { gap: 6, marginTop: 16 } });
