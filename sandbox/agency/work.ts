import Big from 'big.js';
import type { IncomeRecord } from '@/features/agency/page/records';
import type { Sandbox } from '../core/sandbox';
import type { SandboxUser } from '../core/users';
import { countries } from '../environment/countries';
import { perDollar } from '../market/money';
import { type Trade, tradeBook } from '../p2p/trades/tradeBook';

/**
 * What agents have done for others in a country, newest first: every trade of their offers in its token. Whoever pays
 * out a single withdrawal is none of them.
 */
export const agencyTrades = (sandbox: Sandbox, country: string) =>
  tradeBook(sandbox)
    .all()
    .filter(({ offer_data, withdrawal }) => offer_data.coin_currency === countries[country]?.fiatToken && !withdrawal);

export const agentOf = ({ offer }: Trade) => offer.owner;
export const ofAgent = (trades: Trade[], agent: SandboxUser) => trades.filter(trade => agentOf(trade) === agent);
/** Those that reached their end. */
export const released = (trades: Trade[]) => trades.filter(({ status }) => status === 'released');
export const within = (trades: Trade[], { from, to }: { from: number; to: number }) =>
  trades.filter(({ released_at, created_at }) => {
    const at = released_at ?? created_at;
    return from <= at && at < to;
  });

const isDeposit = ({ offer_data }: Trade) => offer_data.offer_type === 'sell';
const sum = (trades: Trade[], part: (trade: Trade) => Big.BigSource) =>
  trades.reduce((all, trade) => all.plus(part(trade)), new Big(0));

/** What the agents keep: one of the token is worth one of the money, and they sell it for more or buy it for less. */
export const earnedWith = (trades: Trade[]) =>
  sum(trades, trade =>
    isDeposit(trade)
      ? new Big(trade.fiat_amount).minus(trade.seller_sending_coin_amount)
      : new Big(trade.buyer_receiving_coin_amount).minus(trade.fiat_amount),
  );

export const depositedWith = (trades: Trade[]) => sum(trades.filter(isDeposit), ({ fiat_amount }) => fiat_amount);
export const withdrawnWith = (trades: Trade[]) =>
  sum(
    trades.filter(trade => !isDeposit(trade)),
    ({ fiat_amount }) => fiat_amount,
  );

/** So many dollars bring one point. */
const DOLLARS = { deposit: 50, withdrawal: 25 };

export function recordOf(trades: Trade[], country: string): IncomeRecord {
  const { currency = '' } = countries[country] ?? {};
  const inMoney = (dollars: number) => Number((dollars * (perDollar[currency] ?? 1)).toPrecision(1));
  const deposits = trades.filter(isDeposit).length;
  return {
    fiat_currency: currency,
    supported_deposit_amount: depositedWith(trades).toNumber(),
    supported_withdrawal_amount: withdrawnWith(trades).toNumber(),
    supported_deposit_count: deposits,
    supported_withdrawal_count: trades.length - deposits,
    p2p_fiat_deposit_amount_per_one_point: inMoney(DOLLARS.deposit),
    p2p_fiat_withdrawal_amount_per_one_point: inMoney(DOLLARS.withdrawal),
    p2p_fixed_point_for_one_fiat_deposit: 1,
    p2p_fixed_point_for_one_fiat_withdrawal: 2,
  };
}

export function pointsFor(trades: Trade[], country: string) {
  const record = recordOf(trades, country);
  return (
    record.supported_deposit_amount / record.p2p_fiat_deposit_amount_per_one_point +
    record.supported_withdrawal_amount / record.p2p_fiat_withdrawal_amount_per_one_point +
    record.supported_deposit_count * record.p2p_fixed_point_for_one_fiat_deposit +
    record.supported_withdrawal_count * record.p2p_fixed_point_for_one_fiat_withdrawal
  );
}
