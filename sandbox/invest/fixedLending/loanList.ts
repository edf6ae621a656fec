/*
 * Keeps the loans of one sandbox in a closure array and turns each into the record that people
 * see. A stored loan holds only its facts; the liquidation price and threshold are worked out on
 * each read, so they follow a change of debt or collateral by themselves. New loans enter through
 * add. Later edits belong in change, which alters the facts in place first and then sends the
 * fresh record to the owner's room.
 */
import type Big from 'big.js';
import type { FixedLoan } from '@/features/invest/fixed-lending/records';
import { liquidationPriceOf } from '@/features/invest/fixed-lending/terms';
import { missing } from '../../core/refuse';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { marketPrices } from '../../market';
import { decimalsOf, Exact } from '../../swap/coins';
import { reserves } from './reserves';

export interface Loan {
  owner: SandboxUser;
  facts: Omit<FixedLoan, 'liquidation_price' | 'liquidation_threshold'>;
}

const FIRST_NUMBER = 5210;

/**
 * A currency without a reserve falls back to 1; the collateral coins listed in reserves have 0.85.
 */
const thresholdOf = ({ facts }: Loan) =>
  reserves.find(({ currency }) => currency === facts.collateral_currency)?.liquidation_threshold ?? 1;

const announcedPrice = (loan: Loan): Big =>
  liquidationPriceOf({
    debt: loan.facts.total_debt,
    collateral: loan.facts.current_collateral_amount,
    threshold: thresholdOf(loan),
    digits: decimalsOf(loan.facts.borrow_currency),
  }) ?? new Exact(0);

/** All loans for a fixed time. */
export const loanList = service(sandbox => {
  const { rooms } = sandbox;
  const market = marketPrices(sandbox);
  const all: Loan[] = [];
  const read = (loan: Loan): FixedLoan => ({
    ...loan.facts,
    liquidation_price: announcedPrice(loan).toFixed(),
    liquidation_threshold: thresholdOf(loan),
  });

  return {
    read,
    announcedPrice,
    /** What one unit of the collateral is worth in the borrowed currency. */
    priceNow: ({ facts }: Loan) =>
      new Exact(market.usd(facts.collateral_currency)).div(market.usd(facts.borrow_currency)),
    active: () => all.filter(({ facts }) => facts.status === 'active'),
    /** Newest first. */
    of: (user: SandboxUser) => all.filter(({ owner }) => owner === user).reverse(),
    own(user: SandboxUser, ref: string) {
      const found = all.find(({ owner, facts }) => owner === user && facts.ref === ref);
      if (!found) missing("We couldn't find this loan.", 'Không tìm thấy khoản vay này.');
      return found;
    },
    add(owner: SandboxUser, facts: Omit<Loan['facts'], 'ref' | 'status'>) {
      // Counts from the length before the push: the first loan is FL5210, the second FL5211.
      // Taking loans out of the list would make numbers repeat.
      const loan: Loan = { owner, facts: { ...facts, ref: `FL${FIRST_NUMBER + all.length}`, status: 'active' } };
      all.push(loan);
      return loan;
    },
    change(loan: Loan, facts: Partial<Loan['facts']>) {
      Object.assign(loan.facts, facts);
      rooms.send(`${loan.owner.id}:fixed_lending_loans`, 'update', read(loan));
    },
  };
});
