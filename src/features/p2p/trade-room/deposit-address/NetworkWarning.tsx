/*
 * Warns a sender with one of two texts: a known network is named together with the coin, and an
 * absent one gives words that name no network, so that none is suggested.
 */
import { displayCurrency } from '@/core/amounts';
import { translate } from '@/i18n';
import { AlertSection } from '@/ui/kit/AlertSection';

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
