/*
 * Checks a flag of the user and picks the view for the linked accounts: adding, one account or the
 * list. `Accounts` is mounted only when the flag is set, so its request and its subscription start
 * for nobody else. The views get their accounts from the store once `loaded` is set.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { selectUserP2pBankingEnabled } from '@/core/session';
import { translate } from '@/i18n';
import { useLiveList } from '@/navigation/location/useLiveList';
import { Card } from '@/ui/kit/Card';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { Loaded } from '@/ui/shared/states/Loaded';
import { fetchP2pBankingClients, subscribeAccountStatusChange, unsubscribeAccountStatusChange } from './actions';
import { P2pBankingAddStep } from './P2pBankingAddStep';
import { P2pBankingClientDetail } from './P2pBankingClientDetail';
import { P2pBankingClientList } from './P2pBankingClientList';
import { p2pBankingClientsSlice } from './slice';

interface Props {
  /** Of the one account that is looked at. */
  id?: string;
  isAdding?: boolean;
}

/** The linked accounts of whoever may have some. For all others nothing is asked for. */
export const P2pBankingContainer = (props: Props) =>
  useSelector(selectUserP2pBankingEnabled) ? <Accounts {...props} /> : <NoInvitation />;

const NoInvitation = () => (
  <Card testID="p2p-banking-no-invitation">
    <EmptyBox title={translate('p2p_banking_no_invitation_message')} />
  </Card>
);

function Accounts({ id, isAdding }: Props) {
  const dispatch = useDispatch();
  const { clients, clientIds, loaded, error } = useSelector(p2pBankingClientsSlice.select);
  // Serves the first load, the live updates and the retry after a failure.
  const load = () => void dispatch(fetchP2pBankingClients());
  useEffect(load, [dispatch]);
  useLiveList({
    subscribe: subscribeAccountStatusChange,
    unsubscribe: unsubscribeAccountStatusChange,
    reload: load,
  });
  // `clientIds` gives the order and `clients` the records; an id without a record is skipped
  // instead of leaving a hole.
  const accounts = clientIds.flatMap(one => clients[one] ?? []);
  return (
    <Loaded data={loaded ? accounts : undefined} error={error} onLoad={load} rows={2}>
      {known => {
        // `isAdding` wins over `id`. An unknown id gives undefined, for which the detail shows its
        // not-found box.
        if (isAdding) return <P2pBankingAddStep accounts={known} />;
        return id ? <P2pBankingClientDetail account={clients[id]} /> : <P2pBankingClientList accounts={known} />;
      }}
    </Loaded>
  );
}
