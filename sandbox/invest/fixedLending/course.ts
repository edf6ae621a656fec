/*
 * Moves a loan from its active state to its end, which is either repayment or the sale of its
 * collateral. A sale has two causes: a market move down to the announced price, or the last day.
 * Both go through liquidate, which settles the collateral in the ledger, changes the loan and then
 * tells its owner. Collateral stays frozen in the owner's account until one of these ends is
 * reached.
 */
import Big from 'big.js';
import { said } from '../../core/languages';
import { refuse } from '../../core/refuse';
import { service } from '../../core/service';
import { marketPrices } from '../../market';
import { decimalsOf, Exact, keptAs } from '../../swap/coins';
import { makers } from '../../swap/makers';
import { type Loan, loanList } from './loanList';
import { loanNotices } from './loanNotices';

/** Nothing is owed any more, and nothing stands for it. */
const ended = { total_debt: '0', current_collateral_amount: '0' };

/** So near to the announced price its owner is warned. */
const NEAR = 1.1;
const DAY = 24 * 3600_000;

/** What happens to a loan after its first day. The makers lend, and buy the collateral that is sold. */
export const loanCourse = service(sandbox => {
  const { clock, ledger, operator } = sandbox;
  const loans = loanList(sandbox);
  const notices = loanNotices(sandbox);
  const { take } = makers(sandbox);
  const causeOf = ({ facts }: Loan, type: string) => ({ type, ref: facts.ref });

  // Only the ledger changes here. The loan's own collateral amount is set to zero by the caller.
  function giveBack(loan: Loan, amount: Big) {
    const { owner, facts } = loan;
    ledger.unfreeze(owner.id, facts.collateral_currency, amount, causeOf(loan, 'fixed_loan_collateral'));
  }

  /** Sells as much of the collateral as pays the debt. The rest is its owner's again. */
  function liquidate(loan: Loan, price: Big) {
    const { owner, facts } = loan;
    const { collateral_currency: coin, ref } = facts;
    const whole = new Exact(facts.current_collateral_amount);
    // Rounded up at the coin's last digit, so that the sale covers the debt: 100.58 ÷ 11832.94 is
    // a little over 0.0085, and with eight digits 0.00850001 is sold.
    const needed = new Exact(facts.total_debt).div(price).round(decimalsOf(coin), Big.roundUp);
    // When the collateral is worth less than the debt, all of it is sold and the debt still ends
    // at zero.
    const sold = needed.gt(whole) ? whole : needed;
    take(owner.id, coin, sold, causeOf(loan, 'fixed_loan_liquidation'));
    giveBack(loan, whole.minus(sold));
    loans.change(loan, {
      ...ended,
      status: 'liquidated',
      sold_at_price: price.toFixed(),
      sold_collateral_amount: sold.toFixed(),
    });
    notices.closed(loan);
    operator.send({
      kind: 'mail',
      to: owner.record.email,
      subject: said(`Your loan ${ref} was closed`, `Khoản vay ${ref} của bạn đã bị đóng`),
      text: said(
        `We sold ${sold} ${coin.toUpperCase()} to pay it back. Anything left of your collateral is in your wallet.`,
        `Chúng tôi đã bán ${sold} ${coin.toUpperCase()} để trả nợ. Phần thế chấp còn lại, nếu có, đã về ví của bạn.`,
      ),
    });
  }

  marketPrices(sandbox).onMove(() => {
    for (const loan of loans.active()) {
      const announced = loans.announcedPrice(loan);
      const price = loans.priceNow(loan);
      // The sale uses the announced price even if the market has fallen further: at 11832.90 a
      // loan announced at 11832.94 is sold at 11832.94. Above that, the warning is on up to 1.1
      // times the price, here about 13016.23, and warn is also told when the loan is out of that
      // range.
      if (price.lte(announced)) liquidate(loan, announced);
      else notices.warn(loan, price.lte(announced.times(NEAR)));
    }
  });

  return {
    watchLastDay(loan: Loan) {
      const left = loan.facts.due_at_timestamp * 1000 - clock.now();
      // The timers are not taken back when a loan ends early, so each looks at the status when it
      // fires.
      const ifActive = (then: () => void) => () => {
        if (loan.facts.status === 'active') then();
      };
      clock.after(
        left - DAY,
        ifActive(() => notices.remind(loan)),
      );
      // On the last day the current price counts, not the announced one.
      clock.after(
        left,
        ifActive(() => liquidate(loan, loans.priceNow(loan))),
      );
    },
    // Serves the first collateral as well as any added later: 0.01 on top of 0.01 is recorded as
    // 0.02. The freeze comes first, so if it fails the loan stays as it was.
    secure(loan: Loan, amount: Big) {
      const { owner, facts } = loan;
      ledger.freeze(owner.id, facts.collateral_currency, amount, causeOf(loan, 'fixed_loan_collateral'));
      loans.change(loan, { current_collateral_amount: amount.plus(facts.current_collateral_amount).toFixed() });
    },
    repay(loan: Loan, amount: Big) {
      const { owner, facts } = loan;
      // Checked before any coins move. Paying 50 of 100.58 leaves 50.58, the loan stays active and
      // all its collateral stays frozen; only a rest of exactly zero releases it.
      const rest = new Exact(facts.total_debt).minus(amount);
      if (rest.lt(0)) refuse('This is more than you owe.', 'Số này nhiều hơn số bạn nợ.');
      const cause = causeOf(loan, 'fixed_loan_repayment');
      ledger.freeze(owner.id, keptAs(facts.borrow_currency), amount, cause);
      take(owner.id, facts.borrow_currency, amount, cause);
      if (rest.eq(0)) giveBack(loan, new Exact(facts.current_collateral_amount));
      loans.change(loan, rest.eq(0) ? { ...ended, status: 'repaid' } : { total_debt: rest.toFixed() });
    },
  };
});
