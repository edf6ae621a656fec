/*
 * Bundles the slice with the saga that feeds it, to be registered together.
 */
import type { Feature } from '@/core/store';
import { watchP2pBankingClients } from './routine';
import { p2pBankingClientsSlice } from './slice';

export const p2pBankingClientsFeature: Feature = {
  slices: [p2pBankingClientsSlice],
  routines: { watchP2pBankingClients },
};
