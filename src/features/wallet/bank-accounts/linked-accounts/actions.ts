/*
 * Defines the request for the linked accounts and its two outcomes: the list of clients, or an
 * error text.
 */
import { action } from '@/core/store/action';
import type { P2pBankingClient } from './records';

const type = (name: string) => `vantorix/p2p_banking/${name}`;

export const loadP2pBanks = action(type('LOAD_P2P_BANKS'));
export const loadP2pBanksSuccess = action<{ clients: P2pBankingClient[] }>(type('LOAD_P2P_BANKS_SUCCESS'));
export const loadP2pBanksError = action<{ error: string }>(type('LOAD_P2P_BANKS_ERROR'));
