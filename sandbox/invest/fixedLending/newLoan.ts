/*
 * Turns a request into an active loan. The checks come first, while nothing is stored or moved.
 * Then the loan is listed with no collateral, the course secures the collateral, the makers pay
 * out the borrowed amount and the watch over the last day begins. The collateral, valued at the
 * present price in the borrowed currency, has to carry the whole debt, interest included.
 */
import { type FixedLoanRequest, TERMS } from '@/features/invest/fixed-lending/records';
import { interestOf } from '@/features/invest/fixed-lending/terms';
import { refuse } from '../../core/refuse';
import type { Sandbox } from '../../core/sandbox';
import type { SandboxUser } from '../../core/users';
import { amountOf, decimalsOf, Exact } from '../../swap/coins';
import { makers } from '../../swap/makers';
import { loanCourse } from './course';
import { loanList } from './loanList';
import { reserves, TOLERANCE } from './reserves';

const DAY = 24 * 3600;

/** Lends as somebody asks for it. The money is in their wallet at once. */
export function openLoan(sandbox: Sandbox, owner: SandboxUser, request: FixedLoanRequest) {
  const { borrow_currency: currency, collateral_currency: coin } = request;
  const borrowed = reserves.find(one => one.currency === currency && one.can_be_borrowed);
  const standsOn = reserves.find(one => one.currency === coin && one.can_be_collateral);
  // A term may arrive as text, so it becomes a number first. Whatever is not in TERMS ends as
  // undefined and is refused below.
  const days = TERMS.find(term => term === Number(request.term));
  if (!borrowed || !standsOn || !days) return refuse("We don't lend this.", 'Chúng tôi không cho vay khoản này.');
  const amount = amountOf(request.borrow_amount, currency);
  const collateral = amountOf(request.collateral_amount, coin);
  if (amount.lt(borrowed.min_amount) || amount.gt(borrowed.max_amount))
    refuse(
      `Borrow from ${borrowed.min_amount} to ${borrowed.max_amount} ${currency.toUpperCase()}.`,
      `Hãy vay từ ${borrowed.min_amount} đến ${borrowed.max_amount} ${currency.toUpperCase()}.`,
    );

  const { clock, ledger } = sandbox;
  const loans = loanList(sandbox);
  const interest =
    interestOf({ amount: amount.toFixed(), rate: borrowed.interest_rates[days], days, digits: decimalsOf(currency) }) ??
    new Exact(0);
  const facts = {
    borrow_currency: currency,
    borrow_amount: amount.toFixed(),
    interest_amount: interest.toFixed(),
    total_debt: amount.plus(interest).toFixed(),
    collateral_currency: coin,
    current_collateral_amount: '0',
    term: days,
    started_at_timestamp: clock.seconds(),
    due_at_timestamp: clock.seconds() + days * DAY,
  };
  // priceNow reads only the two currencies, so an object that never enters the list is enough
  // here.
  const price = loans.priceNow({ owner, facts: { ...facts, ref: '', status: 'active' } });
  // For example, 1 BNB at 600 USDT with an ltv of 0.5 carries 1 × 600 × 0.5 × 1.01 = 303 USDT of
  // debt.
  const lent = collateral.times(price).times(standsOn.ltv).times(TOLERANCE.plus(1));
  if (lent.lt(facts.total_debt))
    refuse('The price has moved: this needs more collateral.', 'Giá đã thay đổi: cần thêm tài sản thế chấp.');
  if (ledger.available(owner.id, coin).lt(collateral))
    refuse(`You don't have enough ${coin.toUpperCase()}.`, `Bạn không có đủ ${coin.toUpperCase()}.`);

  const loan = loans.add(owner, facts);
  const course = loanCourse(sandbox);
  // Comes before the payment, so that borrowed money goes out only once this step has returned.
  course.secure(loan, collateral);
  makers(sandbox).pay(owner.id, currency, amount, { type: 'fixed_loan', ref: loan.facts.ref });
  course.watchLastDay(loan);
  return loan;
}
