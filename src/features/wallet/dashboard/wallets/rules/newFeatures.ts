/*
 * Decides which wallets carry the dot, from names that the server lists. A coin is either an
 * altcoin or a P2P coin, so one name at most applies to it; money has its own.
 */
import { SERVER_ENV } from '@/core/env/globals';
import type { CurrencyType } from '../records';

/** What is new in the wallet carries a dot for a while. */
const isNew = (name: string) => !!SERVER_ENV.new_feature_indicators?.includes(name);
/**
 * Compares the code as given, unlike its namesake in capabilities, which lowers it first.
 */
const isAltcoin = (code: string) => !!SERVER_ENV.altcoin_currencies?.includes(code);

export const showNewFeatureOnAltcoinsWallet = (code: string, type: CurrencyType) =>
  type === 'coin' && isAltcoin(code) && isNew('altcoins_wallet');
export const showNewFeatureOnP2pCoinsWallet = (code: string, type: CurrencyType) =>
  type === 'coin' && !isAltcoin(code) && isNew('p2p_coins_wallet');
export const showNewFeatureOnFiatWallet = (type: CurrencyType) => type === 'fiat' && isNew('fiat_wallet');

export const showNewFeatureOnWallet = (code: string, type: CurrencyType) =>
  showNewFeatureOnAltcoinsWallet(code, type) ||
  showNewFeatureOnP2pCoinsWallet(code, type) ||
  showNewFeatureOnFiatWallet(type);
