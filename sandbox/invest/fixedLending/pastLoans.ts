/*
 * Gives listed people a loan that is already 12 days into its 30-day term, using the same list and
 * course as a new one. The collateral is deposited and then secured, while the borrowed amount is
 * only recorded and not paid out.
 */
import { interestOf } from '@/features/invest/fixed-lending/terms';
import { forPeople, type People } from '../../core/people';
import type { SandboxFeature } from '../../core/sandbox';
import { Exact } from '../../swap/coins';
import { loanCourse } from './course';
import { loanList } from './loanList';

const people: People<{ amount: string; coin: string; collateral: string }> = {
  arjun: { amount: '300', coin: 'bnb', collateral: '1' },
};

const DAY = 24 * 3600;
const DAYS_AGO = 12;

/** A loan that runs since before the sandbox opened: its money is spent, its collateral still there. */
export const pastLoans: SandboxFeature = sandbox => {
  const { clock, ledger } = sandbox;
  const course = loanCourse(sandbox);
  forPeople(sandbox, people, (owner, { amount, coin, collateral }) => {
    // Set back from the sandbox clock: with 12 days gone, 18 remain until the loan is due.
    const started = clock.seconds() - DAYS_AGO * DAY;
    const interest = interestOf({ amount, rate: 0.07, days: 30, digits: 2 }) ?? new Exact(0);
    const loan = loanList(sandbox).add(owner, {
      borrow_currency: 'usdt',
      borrow_amount: amount,
      interest_amount: interest.toFixed(),
      total_debt: interest.plus(amount).toFixed(),
      collateral_currency: coin,
      current_collateral_amount: '0',
      term: 30,
      started_at_timestamp: started,
      due_at_timestamp: started + 30 * DAY,
    });
    // Goes before secure, so that the coins are in the wallet when the loan needs them.
    ledger.deposit(owner.id, coin, collateral, { type: 'deposit' });
    course.secure(loan, new Exact(collateral));
    course.watchLastDay(loan);
  });
};
