/*
 * Works out which notices a network needs and draws those, or nothing. Congestion comes from the
 * Redux slice, restrictions from the network helpers, and the rest from the props. A closed
 * network outranks the others: it hides both the request to choose one and the congestion warning.
 */
import { useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { Message } from '@/ui/classic/Message';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import { VView } from '@/ui/kit';
import { closedForAddress, closedForWithdrawal, isCoinRestricted, layersOf } from '../../../dashboard/networks';
import { withdrawalCreate } from '../slice';

interface Props {
  coinAddress: string;
  coinCurrency: string;
  currentNetwork: string | null;
  /** It was read from the address. */
  autoMatched: boolean;
}

/** What somebody has to know about the network before coins go over it. */
export function NetworkNotice({ coinAddress, coinCurrency, currentNetwork, autoMatched }: Props) {
  const { networkCongestion } = useSelector(withdrawalCreate.select);
  // Congestion is listed by network and then by coin, so a network may be busy for one coin and
  // not for another. One without an entry counts as not busy.
  const isBusy = networkCongestion[currentNetwork ?? '']?.includes(coinCurrency);
  // A coin without layers has nothing to choose, so it never counts as lacking a network.
  const hasNone = coinAddress !== '' && !currentNetwork && layersOf(coinCurrency).length > 0;
  // The chosen network is checked first; the address is asked only when no network is set. The
  // result doubles as the name in the message.
  const closed = isCoinRestricted(coinCurrency, 'withdrawal', currentNetwork)
    ? closedForWithdrawal(coinCurrency, currentNetwork)
    : hasNone && closedForAddress(coinCurrency, coinAddress);
  // With an address, no network and nothing closed, the user is asked to choose by hand.
  const isMissing = hasNone && !closed;
  if (!autoMatched && !isMissing && !closed && !isBusy) return null;
  return (
    <VerticalLayout itemSpacing="xs">
      {autoMatched && (
        <VView testID="network-auto-match-notice">
          <Message type="success" message={translate('network_auto_match_notice')} />
        </VView>
      )}
      {isMissing && (
        <VView testID="network-manual-match-required">
          <Message type="warning" message={translate('network_manual_match_required')} />
        </VView>
      )}
      {closed && (
        <VView testID="network_restricted_messsage">
          {/* The address is on this network: by another one the coins could be lost. */}
          <Message type="danger" message={translate('withdrawal_closed', { coin: closed })} />
        </VView>
      )}
      {isBusy && !closed && (
        <VView testID="network-congestion-warning">
          <Message type="warning" message={translate('network_congestion_warning')} />
        </VView>
      )}
    </VerticalLayout>
  );
}
