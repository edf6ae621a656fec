import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useStateGo } from '@/core/location';
import { selectUserP2pBankingEnabled } from '@/core/session';
import { translate } from '@/i18n';
import { type PageProps, useLocationQuery } from '@/navigation';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { bringBackConsent } from './actions';
import { P2pBankingContainer } from './P2pBankingContainer';
import { p2pBankingClientsSlice } from './slice';

/** Where the linked accounts stand among the pages of whoever sells. */
const LIST = { type: 'root.fiatAgency', payload: { fiatAgencyGroup: 'auto-banking' } };

/** The bank's page leads back here. Its word goes to the servers once, and leaves the address. */
function useReturnFromBank() {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const { p2p_banking_client: id, state } = useLocationQuery() as { p2p_banking_client?: string; state?: string };
  useEffect(() => {
    if (!id) return;
    if (state) dispatch(bringBackConsent({ id, state }));
    stateGo({ type: 'root.p2pBanking', payload: { id, redirect: true } });
  }, [id, state]);
}

/** Linked accounts by their own addresses: all of them, one, or a new one. */
export function P2pBankingPage({ match }: Pick<PageProps, 'match'>) {
  const { id, action } = match.params;
  const isEnabled = useSelector(selectUserP2pBankingEnabled);
  const bank = useSelector(p2pBankingClientsSlice.select).clients[id ?? '']?.bank_name;
  useReturnFromBank();
  const title = action && isEnabled ? translate('p2p_banking_add_bank_account_title') : bank;
  return (
    <ContainerCompact testID="p2p-banking">
      <PageHead title={title ?? translate('p2p_banking_title')} back={id || action ? LIST : undefined} />
      <P2pBankingContainer id={id} isAdding={Boolean(action)} />
    </ContainerCompact>
  );
}
