/*
 * Connects the routes for investments, and one operator command, to the code that does the work.
 * Each route begins with the signed-in user, and a single investment is looked up together with
 * that user. Opening, limits and course keep their own rules and refuse by themselves, so the
 * routes hold hardly any checks. Where an answer shows investments, they pass through the list's
 * read first.
 */
import type { AutoCloseRequest, InvestmentGroup, PendingInvestment } from '@/features/invest/investments/records';
import { isUnderWay } from '@/features/invest/investments/standing';
import { said } from '../../core/languages';
import { mailList } from '../../core/mailList';
import { type PageQuery, pageOf } from '../../core/paging';
import { refuse } from '../../core/refuse';
import { type SandboxFeature, signedIn } from '../../core/sandbox';
import { serverSettings } from '../../environment/settings';
import { FAILURES, investmentCourse } from './course';
import { csvOf } from './csv';
import type { Investment } from './investment';
import { investmentList } from './investmentList';
import { setLimits } from './limits';
import { openInvestment } from './newInvestment';
import { investmentSettings } from './settings';

type Ref = { Params: { ref: string } };

/**
 * Only 'finalized' selects the finished ones. Any other value, or none, selects those under way.
 */
const isOfGroup =
  (group?: InvestmentGroup) =>
  ({ facts }: Investment) =>
    isUnderWay(facts) === (group !== 'finalized');

/** Investing in coins, from the first press to the money back. */
export const investmentRequests: SandboxFeature = sandbox => {
  const { api, operator } = sandbox;
  const investments = investmentList(sandbox);
  const course = investmentCourse(sandbox);
  // openInvestment reads its smallest and largest amounts from the server settings. With no global
  // limit there it would take 0 and refuse every amount above that.
  serverSettings(sandbox).bring(investmentSettings);

  api.post<{ Body: PendingInvestment }>('/api/v1/investments', async request =>
    investments.read(openInvestment(sandbox, signedIn(request), request.body)),
  );
  api.get<{ Querystring: PageQuery & { status?: InvestmentGroup } }>('/api/v1/investments', async request => {
    const { query } = request;
    const found = investments.of(signedIn(request)).filter(isOfGroup(query.status));
    // The query is spread last, so a per_page in it wins over the 10.
    const { items, meta } = pageOf(found, { per_page: '10', ...query });
    return { investments: items.map(investments.read), meta };
  });
  api.get<Ref>('/api/v1/investments/:ref', async request =>
    investments.read(investments.own(signedIn(request), request.params.ref)),
  );
  // The word in the path is also the name of the course's method, so the two have to be renamed
  // together. The investment is read after the command, and the answer shows its new state.
  for (const command of ['stop', 'abort'] as const)
    api.put<Ref>(`/api/v1/investments/:ref/${command}`, async request => {
      const investment = investments.own(signedIn(request), request.params.ref);
      course[command](investment);
      return investments.read(investment);
    });
  api.put<Ref & { Body: AutoCloseRequest }>('/api/v1/investments/:ref/setup_auto_close', async request => {
    setLimits(sandbox, investments.own(signedIn(request), request.params.ref), request.body);
    return true;
  });
  api.post<{ Body: { status?: InvestmentGroup } }>('/api/v1/investments/download', async request => {
    const user = signedIn(request);
    // The download takes the whole group, not just one page of it.
    const rows = investments.of(user).filter(isOfGroup(request.body.status)).map(investments.read);
    mailList(sandbox)(user, said('Your investments', 'Các khoản đầu tư của bạn'), csvOf(rows));
    return true;
  });

  operator.add({
    name: 'next-investment',
    group: 'Investments',
    label: `Let the next investment fail when its coins are bought: ${FAILURES.join(', ')}`,
    fields: { outcome: 'by_cancelled_amm_order' },
    run({ outcome }) {
      // The outcome is free text from the operator, so it is looked up among the known failures.
      // Anything else is refused before the course is told.
      const failure = FAILURES.find(one => one === outcome);
      if (!failure) refuse(`It can be ${FAILURES.join(', ')}`);
      course.failNext(failure);
    },
  });
};
