/*
 * Gives one user a fixed history of express trades, made of purchases paid in vnd and sales paid
 * in coin. Two small builders turn each row into a swap with an age in days, and keepPast receives
 * the list for that user.
 */
import { forPeople } from '../../core/people';
import type { SandboxFeature } from '../../core/sandbox';
import { keepPast, type Past } from '../../swap/orders/pastOrders';

const source = 'vantorix_express';
/**
 * The amount is what is paid, here in vnd: '500000' with 'usdt' spends 500,000 vnd.
 */
const bought = (daysAgo: number, amount: string, coin: string): Past => ({
  daysAgo,
  swap: [amount, 'vnd', coin],
  source,
});
/**
 * Here the amount is in the coin that is given up, so '25' with 'usdt' sells 25 usdt.
 */
const sold = (daysAgo: number, amount: string, coin: string): Past => ({
  daysAgo,
  swap: [amount, coin, 'vnd'],
  source,
});

/** Over three months, oldest first. */
const orders: Past[] = [
  bought(86, '500000', 'usdt'),
  bought(84, '1000000', 'usdt'),
  sold(80, '25', 'usdt'),
  bought(76, '2000000', 'btc'),
  bought(71, '750000', 'eth'),
  { ...bought(66, '5000000', 'btc'), status: 'cancelled' },
  bought(65.9, '5000000', 'btc'),
  sold(60, '0.01', 'eth'),
  bought(54, '1500000', 'sol'),
  bought(49, '3000000', 'usdt'),
  sold(45, '100', 'usdt'),
  bought(40, '600000', 'bnb'),
  bought(36, '2500000', 'eth'),
  sold(33, '0.0008', 'btc'),
  bought(29, '4000000', 'usdt'),
  { ...sold(26, '0.5', 'sol'), status: 'cancelled' },
  bought(22, '1200000', 'sol'),
  bought(18, '900000', 'usdt'),
  sold(15, '60', 'usdt'),
  bought(11, '2000000', 'btc'),
  bought(7, '3000000', 'usdt'),
  sold(4, '0.01', 'eth'),
  bought(2, '2000000', 'btc'),
];

export const pastExpressOrders: SandboxFeature = sandbox => forPeople(sandbox, { linh: orders }, keepPast(sandbox));
