/*
 * Puts the loan list and the loan course behind HTTP routes. The loan routes start from the
 * signed-in user and look a loan up among that user's own, so the ref of somebody else counts as
 * not found. Loans leave through loans.read, which adds the derived fields.
 */
import type { FixedLoanRequest } from '@/features/invest/fixed-lending/records';
import { type PageQuery, pageOf } from '../../core/paging';
import { refuse } from '../../core/refuse';
import { type SandboxFeature, signedIn } from '../../core/sandbox';
import { serverSettings } from '../../environment/settings';
import { amountOf } from '../../swap/coins';
import { loanCourse } from './course';
import { loanList } from './loanList';
import { openLoan } from './newLoan';
import { reserves } from './reserves';

const LOANS = '/api/v1/fixed_lending_loans';
type Ref = { Params: { ref: string } };

/** Loans for a fixed time, on coins that stay with the exchange until they are paid back. */
export const fixedLendingRequests: SandboxFeature = sandbox => {
  const { api } = sandbox;
  const loans = loanList(sandbox);
  const course = loanCourse(sandbox);
  serverSettings(sandbox).bring({ published_features: { fixed_lending: true } });

  api.get('/api/v1/fixed_lending_reserves', async () => ({ fixed_lending_reserves: reserves }));
  api.get<{ Querystring: PageQuery & { status?: string } }>(LOANS, async request => {
    // status is split off here, so pageOf receives only the rest of the query.
    const { status, ...query } = request.query;
    const found = loans.of(signedIn(request)).filter(({ facts }) => !status || facts.status === status);
    // Ten loans a page, unless the query brings its own per_page, which is spread later and wins.
    const { items, meta } = pageOf(found, { per_page: '10', ...query });
    return { fixed_lending_loans: items.map(loans.read), meta };
  });
  api.get<Ref>(`${LOANS}/:ref`, async request => loans.read(loans.own(signedIn(request), request.params.ref)));
  api.post<{ Body: FixedLoanRequest }>(LOANS, async request =>
    loans.read(openLoan(sandbox, signedIn(request), request.body)),
  );

  // Each row pairs a command with the fact that names its currency, since collateral and
  // repayments are counted in different coins. The functions are called detached from course, so
  // they can't rely on this.
  for (const [command, run, currencyOf] of [
    ['add_collateral', course.secure, 'collateral_currency'],
    ['repay', course.repay, 'borrow_currency'],
  ] as const)
    api.post<Ref & { Body: { amount: string } }>(`${LOANS}/:ref/${command}`, async request => {
      const loan = loans.own(signedIn(request), request.params.ref);
      if (loan.facts.status !== 'active') refuse('This loan is closed.', 'Khoản vay này đã đóng.');
      run(loan, amountOf(request.body.amount, loan.facts[currencyOf]));
      return loans.read(loan);
    });
};
