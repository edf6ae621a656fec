import { getCoinMinDepositFromLayer } from '../../../coin/networks';
import { detectCoinLayer, layersOf } from '../../networks';
import type { CoinDeposit } from './records';

/** Several networks have addresses of one form: the address tells only where the server does not. */
export const layerOf = ({ network = '', coin_address, coin_currency: coin }: CoinDeposit) =>
  layersOf(coin).find(layer => layer === network.toLowerCase()) ?? detectCoinLayer(coin_address, coin);

/** It will not be credited, which the exchange says only once the network has confirmed it. */
export const isTooSmall = (deposit: CoinDeposit) =>
  Number(deposit.coin_amount) < getCoinMinDepositFromLayer(deposit.coin_currency, layerOf(deposit));
