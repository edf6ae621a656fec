import { action } from '@/core/store/action';
import type { P2pBankingClient } from '../records';

const type = (name: string) => `vantorix/p2p_banking/${name}`;

export const fetchP2pBankingClients = action<{ refreshingScreen?: string } | undefined>(
  type('FETCH_P2P_BANKING_CLIENTS'),
);
export const fetchP2pBankingClientsSuccess = action<{ clients: P2pBankingClient[] }>(
  type('FETCH_P2P_BANKING_CLIENTS_SUCCESS'),
);
export const fetchP2pBankingClientsError = action<{ error: string }>(type('FETCH_P2P_BANKING_CLIENTS_ERROR'));

/** The bank that somebody is about to link. */
export const setAddingP2pBankName = action<string | null>(type('SET_ADDING_P2P_BANK_NAME'));
/** Leads to the bank's own page. */
export const addP2pBankingClient = action<Pick<P2pBankingClient, 'bank_name'>>(type('ADD_P2P_BANKING_CLIENT'));
/** The same for an account that is known, whose consent has ended or will. */
export const reverifyP2pBankingClient = action<P2pBankingClient['id']>(type('REVERIFY_P2P_BANKING_CLIENT'));
/** The way to the bank is open, or there is none. */
export const leftForBank = action(type('LEFT_FOR_BANK'));
/** Somebody is back with the word that the bank gave them. */
export const bringBackConsent = action<{ id: string; state: string }>(type('BRING_BACK_CONSENT'));

export const deleteP2pBankingClient = action<P2pBankingClient['id']>(type('DELETE_P2P_BANKING_CLIENT'));
export const deleteP2pBankingClientSuccess = action<{ deletingClientId: P2pBankingClient['id'] }>(
  type('DELETE_P2P_BANKING_CLIENT_SUCCESS'),
);
export const deleteP2pBankingClientError = action(type('DELETE_P2P_BANKING_CLIENT_ERROR'));

export const subscribeAccountStatusChange = action(type('SUBSCRIBE_ACCOUNT_STATUS_CHANGE'));
export const unsubscribeAccountStatusChange = action(type('UNSUBSCRIBE_ACCOUNT_STATUS_CHANGE'));
/** An account as it stands now; it may be a new one. */
export const updateClientStatus = action<P2pBankingClient>(type('UPDATE_CLIENT_STATUS'));
