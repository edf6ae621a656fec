/*
 * Answers the distributors' pages: one's own profile for a month, the people one has brought, and
 * the next lesson to take. It first fills the network book with demo members, and every figure is
 * then worked out from that book when a request comes. Months travel as text such as "2026-03",
 * which sorts and compares like a date; the profile adds "-01" where it sends a whole date. A
 * missing or empty month means the current one.
 */
import type { DirectDistributorsPage, MlmProfile, PendingLesson } from '@/features/distributors/profile/records';
import { said } from '../core/languages';
import { type PageQuery, pageOf } from '../core/paging';
import { Refusal, type SandboxFeature, signedIn } from '../core/sandbox';
import type { SandboxUser } from '../core/users';
import { serverSettings } from '../environment/settings';
import { courseWith, learning } from './courses/learning';
import { distributorNetwork, levels, monthFrom } from './networkBook';

const PATH = '/api/v1/mlm/my_profile';
/** Own work and that of one's network, in a month: from here on it brings commission. */
const QUALIFIED = 100;

/** The distributors' own figures, and whom they have brought. */
export const network: SandboxFeature = sandbox => {
  const { api, users } = sandbox;
  const book = distributorNetwork(sandbox);
  serverSettings(sandbox).bring({ published_features: { new_mlm: true } });

  // Linh began four months ago with one friend. This month she has brought twelve more.
  const traders = users.all().filter(({ played, record }) => played && record.country_code === 'vn');
  const linh = users.named('linh');
  const begun = monthFrom(book.now(), -4);
  // May find nobody. The next member then joins without a sponsor, and her profile shows no
  // referrer and lets one be set.
  const sponsor = users.byName('nhatrang_coin');
  if (sponsor) book.join(sponsor, undefined, begun);
  book.join(linh, sponsor, begun);
  // Position 0 is falsy, so the first friend gets the early month and the up to twelve others the
  // current one. No one may end up above themselves in the chain of sponsors: totalValue walks
  // down it by recursion and would not come to an end.
  for (const [at, friend] of traders.slice(0, 13).entries()) book.join(friend, linh, at ? book.now() : begun);

  api.get(`${PATH}/training/pending_lesson`, async (request): Promise<{ mlm_lesson: PendingLesson | null }> => {
    const lesson = learning(sandbox).pending(signedIn(request));
    if (!lesson) return { mlm_lesson: null };
    const { id, title } = lesson;
    return { mlm_lesson: { id, title, mlm_course_id: courseWith(lesson).id } };
  });

  // Turns a missing membership into a 403, so the code after it can count on a member.
  const memberOf = (user: SandboxUser) => {
    const member = book.of(user);
    if (!member) throw new Refusal(403, said("You aren't a distributor yet.", 'Bạn chưa phải là nhà phân phối.'));
    return member;
  };

  // The pattern lets only digits through, so the word direct_distributors can't be taken for an
  // id.
  api.get<{ Params: { id: string }; Querystring: { month?: string } }>(
    `${PATH}/:id(^\\d+$)`,
    async (request): Promise<MlmProfile> => {
      const user = signedIn(request);
      // Path parameters are strings, hence the conversion of the numeric id. This comes before the
      // membership check, so another person's id is refused even for somebody who is no
      // distributor.
      if (request.params.id !== String(user.id))
        throw new Refusal(403, said("This is someone else's profile.", 'Đây là hồ sơ của người khác.'));
      const member = memberOf(user);
      const month = request.query.month || book.now();
      // Covers the member's own work and that of everybody below them, at any depth, who had
      // joined by that month.
      const profit_value = book.totalValue(member, month);
      // The better of two months counts, so a level lasts one month longer than the work behind
      // it. 1,200 last month and 150 now are levels 3 and 1, which gives level 3 and 16 percent.
      // For January, monthFrom steps back to December of the year before.
      const level = Math.max(book.levelIn(member, month), book.levelIn(member, monthFrom(month, -1)));
      // Unlike the level, qualified looks at the chosen month alone and also needs the
      // certificate. Finding the percentage with levels[level] works only while each level stands
      // at its own index. The pool estimate is 2.5 percent as text: a value of 400 gives "10.00".
      return {
        earliest_month_in_history: `${member.joined}-01`,
        current_month: `${book.now()}-01`,
        referrer: member.sponsor ? { username: member.sponsor.record.username } : null,
        referrer_editable: !member.sponsor,
        level,
        qualified: profit_value >= QUALIFIED && user.record.mlm_certificated === true,
        profit_value,
        qualified_profit_value: QUALIFIED,
        commission_percentage: levels[level]?.commission_percentage ?? 0,
        estimated_pool_commission: (profit_value * 0.025).toFixed(2),
        referrals_in_month_count: book.directOf(user, month).filter(({ joined }) => joined === month).length,
        levels,
      };
    },
  );

  api.get<{ Querystring: PageQuery & { month?: string } }>(
    `${PATH}/direct_distributors`,
    async (request): Promise<DirectDistributorsPage> => {
      const month = request.query.month || book.now();
      // Somebody who has brought nobody gets an empty list here, not a 403, as membership isn't
      // asked for.
      const rows = book.directOf(signedIn(request), month).map(member => book.seen(member, month));
      // Sorting before paging puts the largest totals on the first page. It changes only the new
      // array that map made, not the book. The query is spread last, so a per_page from the
      // request replaces the default.
      const { items, meta } = pageOf(
        rows.sort((a, b) => b.total_profit_value - a.total_profit_value),
        { per_page: '5', ...request.query },
      );
      return { direct_distributors: items, meta };
    },
  );

  api.get<{ Querystring: PageQuery & { month?: string } }>(
    `${PATH}/direct_distributors/in_month`,
    async (request): Promise<DirectDistributorsPage> => {
      // Takes a whole date such as "2026-03-01" too. The cut to seven characters matters because
      // the next line compares for equality.
      const month = request.query.month?.slice(0, 7) || book.now();
      // directOf gives everybody brought up to that month, so the newcomers have to be picked out.
      const joined = book.directOf(signedIn(request), month).filter(member => member.joined === month);
      // Pages first and works out figures afterwards, so the recursive totals are computed only
      // for the rows shown. They keep the order in which they were entered.
      const { items, meta } = pageOf(joined, { per_page: '10', ...request.query });
      return { direct_distributors: items.map(member => book.seen(member, month)), meta };
    },
  );
};
