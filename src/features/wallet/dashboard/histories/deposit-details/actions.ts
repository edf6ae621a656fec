/*
 * Defines the actions for loading one deposit: the request carries its id, and the outcome carries
 * either the record or a message.
 */
import { action } from '@/core/store/action';
import type { CoinDeposit } from '../coin-deposits/records';

const type = (step: string) => `vantorix/deposit-coin/details/FETCH_DEPOSIT_COIN_DETAIL_DATA__${step}`;

export const getDepositCoinDetails = {
  request: action<{ id: string; refreshingScreen?: string }>(type('REQUEST')),
  requestSuccess: action<CoinDeposit>(type('REQUEST_SUCCESS')),
  requestError: action<{ message: string }>(type('REQUEST_ERROR')),
};
