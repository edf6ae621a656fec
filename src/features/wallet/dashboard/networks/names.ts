import { displayCurrency } from '@/core/amounts/currencies';
import { getServerEnvFromStore, useServerEnv } from '@/core/env/read';
import { inSeries } from '@/i18n';
import { detectCoinLayer, detectPossibleCoinLayers, layersOf } from './detect';
import { isAddressClosed, isCoinOpen, isCoinRestricted } from './restrictions';

type Names = { chain_name: string; layer_name?: string };

const longName = ({ chain_name = '', layer_name }: Partial<Names> = {}) =>
  layer_name && chain_name ? `${chain_name} (${layer_name})` : chain_name;

/** "Tron (TRC20)": what people compare with the name that their other wallet shows. */
export const chainAndLayerName = (layer = '') => longName(getServerEnvFromStore('layer_to_names')?.[layer]);
export const detectCoinChainAndLayer = (address?: string, coin?: string) =>
  chainAndLayerName(detectCoinLayer(address, coin));

/** "TRON" */
export const useGetChainNameAbbr = (layer?: string | null) => (layer ?? '').toUpperCase();
export const useGetChainAndLayerName = (layer?: string | null) =>
  longName(useServerEnv('layer_to_names')?.[layer ?? '']);

/** What can't be moved now: "USDT (TRON)" while it still goes by another network, "USDT" when by none. */
const closedFor = (operation: 'deposit' | 'withdrawal', coin: string, layer?: string | null) =>
  layer && isCoinOpen(coin, operation) ? `${displayCurrency(coin)} (${layer.toUpperCase()})` : displayCurrency(coin);
export const closedForDeposit = (coin: string, layer?: string | null) => closedFor('deposit', coin, layer);
export const closedForWithdrawal = (coin: string, layer?: string | null) => closedFor('withdrawal', coin, layer);
/** The same for an address that nothing goes to now, with every network it can be on; nothing for an open one. */
export const closedForAddress = (coin: string, address: string) =>
  isAddressClosed(address, coin)
    ? closedForWithdrawal(coin, inSeries(detectPossibleCoinLayers(address, coin)))
    : undefined;

export interface NetworkOption {
  /** The network's code. */
  value: string;
  abbreviation: string;
  name: string;
  disabled: boolean;
}

/** Whether a network can be chosen: it is open for the coin, and the address, if there is one, can be on it. */
function isLayerOff(layer: string, coin: string, operation: 'deposit' | 'withdrawal', address?: string) {
  const possible = detectPossibleCoinLayers(address, coin);
  return (possible.length > 0 && !possible.includes(layer)) || isCoinRestricted(coin, operation, layer);
}

/** The networks of a coin, in their order; of every coin when none is named. */
export function useGetNetworkOptions(
  coin: string,
  operation: 'deposit' | 'withdrawal',
  address?: string,
): NetworkOption[] {
  const names = useServerEnv('layer_to_names');
  return layersOf(coin).map(layer => ({
    value: layer,
    abbreviation: layer.toUpperCase(),
    name: longName(names?.[layer]),
    disabled: isLayerOff(layer, coin, operation, address),
  }));
}
