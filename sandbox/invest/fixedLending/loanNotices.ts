/*
 * Sends loan notices in two languages to the owner, each with the path to the repay page.
 * Reminders and closing notices go out at each call; the price warning alone remembers which loans
 * it has told about.
 */
import { said } from '../../core/languages';
import { service } from '../../core/service';
import type { Loan } from './loanList';

/** What people are told of their loans wherever they are in the app. Each notice leads to the loan. */
export const loanNotices = service(({ notices }) => {
  // Holds the loan objects themselves, so it needs one lasting object per loan. The list provides
  // that by editing facts in place.
  const warned = new Set<Loan>();
  const tell = ({ owner, facts }: Loan, message: string) =>
    notices.notify(owner.id, { message, path: `/fixed-lending/${owner.record.country_code}/repay/${facts.ref}` });

  return {
    /** Once, until the price is far away again. */
    warn(loan: Loan, isNear: boolean) {
      // Forgetting the loan arms the warning again: near, near, far, near gives two notices.
      if (!isNear) return void warned.delete(loan);
      if (warned.has(loan)) return;
      warned.add(loan);
      tell(
        loan,
        said(
          'The collateral of your loan is close to being sold. Repay a part or add collateral.',
          'Tài sản thế chấp của khoản vay sắp bị bán. Hãy trả bớt nợ hoặc thêm tài sản thế chấp.',
        ),
      );
    },
    remind: (loan: Loan) =>
      tell(
        loan,
        said(
          'Your loan has to be paid back by tomorrow. What is missing then, we take from your collateral.',
          'Khoản vay của bạn đến hạn vào ngày mai. Phần chưa trả sẽ được trừ vào tài sản thế chấp.',
        ),
      ),
    closed: (loan: Loan) =>
      tell(
        loan,
        said(
          'Your loan was closed: we sold collateral to pay it back.',
          'Khoản vay của bạn đã đóng: chúng tôi đã bán tài sản thế chấp để trả nợ.',
        ),
      ),
  };
});
