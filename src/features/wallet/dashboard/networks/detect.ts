import { COIN_CURRENCY_CONFIG } from '@/core/env/globals';

const ofEthereum = /^0x[\da-f]{40}$/i;
const base58 = '[1-9A-HJ-NP-Za-km-z]';

/** What addresses look like; one whose network is not in the list fits wherever there is a text. */
const addressForms: Record<string, RegExp> = {
  tron: new RegExp(`^T${base58}{33}$`),
  solana: new RegExp(`^${base58}{42,44}$`),
  ethereum: ofEthereum,
  bsc: ofEthereum,
  polygon: ofEthereum,
};

/** Every network of every coin, each once. */
const allLayers = () => [...new Set(Object.values(COIN_CURRENCY_CONFIG.coin_to_layers ?? {}).flat())];

/** The networks of a coin, its usual one first; of any coin when none is named. */
export const layersOf = (coin = '') => (coin ? (COIN_CURRENCY_CONFIG.coin_to_layers?.[coin] ?? []) : allLayers());

/** Those that such an address can be on. */
export const detectPossibleCoinLayers = (address = '', coin = '') =>
  layersOf(coin).filter(layer => (addressForms[layer] ?? /\S/).test(address.trim()));

/** The network that an address belongs to; several share one form, then it is the coin's usual one. */
export const detectCoinLayer = (address?: string, coin?: string): string | undefined =>
  detectPossibleCoinLayers(address, coin)[0];
