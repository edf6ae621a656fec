/*
 * Decides what stands in the address's place by the first case that holds: closed, not loaded,
 * address there, network not chosen, none created yet. The order matters, as a closed network may
 * still have an address that must not be shown.
 */
import { displayCurrency, displayCurrencyName } from '@/core/amounts';
import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';
import { VText } from '@/ui/kit/VText';
import { isCoinRestricted, layersOf } from '../../dashboard/networks';
import { CoinAddress, RegenerateButton } from '../address';
import { AddressOnItsWay } from './AddressOnItsWay';
import type { ShownAddress } from './useDepositAddress';

interface Props extends ShownAddress {
  coinCurrency: string;
}

/** The address, or why there is none. */
export function AddressPlace({ coinCurrency, address, message, currentAddressType, ...shown }: Props) {
  const coin = displayCurrency(coinCurrency);
  const networks = layersOf(coinCurrency);
  if (shown.isClosed) {
    // If tron is closed but ethereum open, the reader is pointed to another network; with no
    // networks this is false and the coin reads as closed.
    const hasOpenNetwork = networks.some(network => !isCoinRestricted(coinCurrency, 'deposit', network));
    return (
      <VText>{hasOpenNetwork ? translate('network_restricted_messsage') : translate('deposit_closed', { coin })}</VText>
    );
  }
  // Must come before the cases below, or an address still loading would look like one never
  // created.
  if (!shown.isLoaded) return <AddressOnItsWay onReload={shown.load} />;
  if (address)
    return (
      <>
        <CoinAddress
          {...{ address, coinCurrency, currentAddressType }}
          coinName={displayCurrencyName(coinCurrency)}
          onRegenerate={shown.regenerate}
        />
        {message && <AlertSection type="warning" hideCloseBtn content={message} />}
      </>
    );
  if (networks.length > 0 && !currentAddressType) return <VText>{translate('choose_network')}</VText>;
  // The key gives each network its own button, so waiting on one doesn't carry over to the next.
  return (
    <>
      <VText>{translate('deposit_no_address', { coin })}</VText>
      <RegenerateButton key={currentAddressType} title={translate('create_address')} onRegenerate={shown.generate} />
    </>
  );
}
