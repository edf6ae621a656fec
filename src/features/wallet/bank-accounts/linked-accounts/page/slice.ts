/*
 * Holds the linked accounts by id, their order in a separate list, and the state of loading.
 * Linking, renewing and removing share isWorking: the command itself raises it, and leftForBank or
 * the outcome of the removal lowers it, so a saga has to end in one of these.
 */
import { defineSlice } from '@/core/store';
import type { P2pBankingClient } from '../records';
import {
  addP2pBankingClient,
  deleteP2pBankingClient,
  deleteP2pBankingClientError,
  deleteP2pBankingClientSuccess,
  fetchP2pBankingClients,
  fetchP2pBankingClientsError,
  fetchP2pBankingClientsSuccess,
  leftForBank,
  reverifyP2pBankingClient,
  setAddingP2pBankName,
  updateClientStatus,
} from './actions';

interface P2pBankingClientsState {
  /**
   * Object keys are strings, so an id from the address finds its account as well as a number does.
   */
  clients: Record<string, P2pBankingClient>;
  /** In the servers' order. */
  clientIds: P2pBankingClient['id'][];
  loading: boolean;
  /**
   * Stays true during later loads and after a failed one, while the accounts already known are
   * kept.
   */
  loaded: boolean;
  error: string | null;
  addingP2pBankName: string | null;
  /** The bank's page is being opened, or an account removed. */
  isWorking: boolean;
}

const works = (state: P2pBankingClientsState) => ({ ...state, isWorking: true });
const rests = (state: P2pBankingClientsState) => ({ ...state, isWorking: false });

export const p2pBankingClientsSlice = defineSlice<P2pBankingClientsState>({
  key: 'p2pBankingClients',
  initial: {
    ...{ clients: {}, clientIds: [], loading: false, loaded: false, error: null },
    ...{ addingP2pBankName: null, isWorking: false },
  },
  on: on => {
    on(fetchP2pBankingClients, state => ({ ...state, loading: true, error: null }));
    // Replaces the whole list, so accounts that the servers no longer name disappear.
    on(fetchP2pBankingClientsSuccess, (state, { clients }) => ({
      ...state,
      clients: Object.fromEntries(clients.map(one => [one.id, one])),
      clientIds: clients.map(({ id }) => id),
      loading: false,
      loaded: true,
    }));
    on(fetchP2pBankingClientsError, (state, { error }) => ({ ...state, loading: false, error }));
    on(setAddingP2pBankName, (state, addingP2pBankName) => ({ ...state, addingP2pBankName }));
    on(addP2pBankingClient, works);
    on(reverifyP2pBankingClient, works);
    on(leftForBank, rests);
    on(deleteP2pBankingClient, works);
    on(deleteP2pBankingClientError, rests);
    // The account has to leave both the record and the order, or an id would point to nothing.
    on(deleteP2pBankingClientSuccess, (state, { deletingClientId }) => {
      const { [deletingClientId]: _, ...clients } = state.clients;
      return { ...rests(state), clients, clientIds: state.clientIds.filter(id => id !== deletingClientId) };
    });
    // A known account keeps its place, a new one goes to the end: with [7, 9], an update of 9
    // leaves the order alone and one of 12 gives [7, 9, 12].
    on(updateClientStatus, (state, client) => ({
      ...state,
      clients: { ...state.clients, [client.id]: client },
      clientIds: state.clientIds.includes(client.id) ? state.clientIds : [...state.clientIds, client.id],
    }));
  },
  resetAtLogout: true,
});
