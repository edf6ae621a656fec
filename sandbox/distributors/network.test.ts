/*
 * Drives the sandbox through its HTTP routes as several users and checks invitations and monthly
 * figures. The expected months and numbers of people come from the members that the network
 * feature enters at the start, counted from the sandbox's clock, so a change to either shows up
 * here.
 */
import { useExchange } from '../testing';

const exchange = useExchange();
const PROFILE = '/api/v1/mlm/my_profile';

test('an invitation is good once, for the invited alone, and brings its sender somebody', async () => {
  const { as, sandbox } = exchange;
  // The last part of the letter's link is what the invitation routes take. Without a letter the
  // path would end in "undefined", and the check for the inviter's name below would fail.
  const [mail] = sandbox.operator.letters().filter(({ to }) => to === 'chidi@example.com');
  const path = `/api/v1/mlm_invitations/${mail?.link?.split('/').at(-1)}`;
  const count = async () =>
    (await as('linh')('GET', `${PROFILE}/${sandbox.users.named('linh').id}`)).body.referrals_in_month_count;

  // Somebody else's invitation answers 404, for looking as well as for replying. The later success
  // on the same path shows that the 404 came from the user and not from a bad path.
  expect((await as('arjun')('POST', path)).status).toBe(404);
  expect((await as('arjun')('POST', `${path}/reply?accepted=true`)).status).toBe(404);
  expect((await as('chidi')('POST', path)).body.invitation.inviter_username).toBe('linh');
  // Read after the refused attempts and before the acceptance, so the difference below is due to
  // the two accepting replies alone.
  const before = await count();
  // Accepting again is answered with 200 as well, but must not count a second person: the number
  // rises by one, not by two.
  for (let time = 1; time <= 2; time += 1)
    expect((await as('chidi')('POST', `${path}/reply?accepted=true`)).status).toBe(200);
  expect(await count()).toBe(before + 1);
  expect((await as('chidi')('GET', '/api/v1/users/me')).body.mlm_enabled).toBe(true);
  // Once accepted, an invitation can neither be declined nor opened again; both give 422.
  expect((await as('chidi')('POST', `${path}/reply?accepted=false`)).status).toBe(422);
  expect((await as('chidi')('POST', path)).status).toBe(422);
});

test('everybody sees their own months alone, and the sums hold', async () => {
  const { as, sandbox } = exchange;
  const { id } = sandbox.users.named('linh');
  expect((await as('arjun')('GET', `${PROFILE}/${id}`)).status).toBe(403);
  const { body: profile } = await as('linh')('GET', `${PROFILE}/${id}`);
  // The seed puts her start four months before the current one: March 2026 less four is November
  // 2025.
  expect(profile).toMatchObject({ earliest_month_in_history: '2025-11-01', current_month: '2026-03-01' });
  // The page size has to be given, as the route shows 5 by default and the 13 friends wouldn't
  // fit.
  const { body } = await as('linh')('GET', `${PROFILE}/direct_distributors?per_page=20`);
  expect(body.direct_distributors).toHaveLength(13);
  const values = body.direct_distributors.map((one: { total_profit_value: number }) => one.total_profit_value);
  const ofOthers = values.reduce((sum: number, value: number) => sum + value, 0);
  // Her profit value is her own work plus the totals of these 13, so their sum can equal it but
  // not pass it.
  expect(ofOthers).toBeLessThanOrEqual(profile.profit_value);
  const { body: past } = await as('linh')('GET', `${PROFILE}/direct_distributors?month=2025-12`);
  // Of the 13 friends, one joined in November and twelve in March, so December knows only the
  // first.
  expect(past.direct_distributors).toHaveLength(1);
});
