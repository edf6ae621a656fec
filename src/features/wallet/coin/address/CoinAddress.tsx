/*
 * Takes an address as the server gives it, parts it from its tag and shows both, under a name that
 * says whose or on which network it is. CoinAddressDiv gets the bare address to show and copy but
 * the undivided string as its QR code, so a scan carries the tag along too.
 */
import { displayCurrency } from '@/core/amounts';
import { translate } from '@/i18n';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { VText } from '@/ui/kit/VText';
import { chainAndLayerName } from '../../dashboard/networks';
import { CoinAddressDiv, type CoinAddressDivProps } from './CoinAddressDiv';
import { DestinationTag } from './DestinationTag';
import { splitAddress } from './splitAddress';

interface Props extends Pick<CoinAddressDivProps, 'address' | 'coinName' | 'onRegenerate'> {
  coinCurrency: string;
  /** The network that the address is on. */
  currentAddressType?: string;
  /** What the address is, where it isn't the reader's own. */
  label?: string;
}

/** Where to send a coin, with everything that must go along. */
export function CoinAddress({
  address: given,
  coinName,
  coinCurrency,
  currentAddressType,
  label,
  onRegenerate,
}: Props) {
  // For 'xrp', `rHb9?dt=67827` becomes address `rHb9` and tag `67827`; for another coin the string
  // stays whole and there is no tag.
  const { address, tag } = splitAddress(given, coinCurrency);
  const coin = displayCurrency(coinCurrency);
  const network = chainAndLayerName(currentAddressType);
  const own = network ? translate('coin_address_on', { coin, network }) : translate('coin_address_of', { coin });
  const name = label ?? own;
  return (
    <VerticalLayout testID="coin-address-section" itemSpacing="xs">
      <VText type="l4" color="text500">
        {name}
      </VText>
      <CoinAddressDiv
        mode="qr"
        code={given}
        showRegenerate={onRegenerate !== undefined}
        {...{ address, coinName, name, onRegenerate }}
        addressType={currentAddressType}
      />
      {tag && <DestinationTag tag={tag} />}
    </VerticalLayout>
  );
}
