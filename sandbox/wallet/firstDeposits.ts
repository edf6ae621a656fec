/*
 * Puts starting money into the ledger for the people listed, one deposit for each currency and all
 * with the same cause.
 */
import { said } from '../core/languages';
import { forPeople, type People } from '../core/people';
import type { SandboxFeature } from '../core/sandbox';
import { tokenOf } from './accounts';

/**
 * Amounts are decimal texts and go to the ledger as they stand.
 */
const people: People<Record<string, string>> = {
  linh: { btc: '0.0142031', usdt: '412.5', eth: '0.0205', vnd: '12400000' },
  chidi: { btc: '0.25', usdt: '1500', ngn: '850000' },
  thandi: { btc: '0.08', usdt: '320', zar: '9200' },
  arjun: { btc: '0.015', usdt: '700', inr: '76000', artuvotokenid1: '1250', artuvotokenid4: '3' },
  hoa: { usdt: '20' },
  sizwe: { usdt: '20' },
  bola: { usdt: '20' },
  diya: { usdt: '20' },
};

/** Everybody begins with some money, each kind from one deposit. */
export const firstDeposits: SandboxFeature = sandbox => {
  const cause = { type: 'deposit', description: said('First deposit', 'Lần nạp đầu tiên') };
  forPeople(sandbox, people, (user, money) => {
    // A currency that has a token is booked under the token, which is where withdrawals look for
    // it; any other keeps its own name.
    for (const [currency, amount] of Object.entries(money))
      sandbox.ledger.deposit(user.id, tokenOf(currency) ?? currency, amount, cause);
  });
};
