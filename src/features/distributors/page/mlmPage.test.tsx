/*
 * Opens the page against a test server and checks what stands on the screen, which requests went
 * out and where a press leads. `openPage` hands back the store, the recorded `moves` and `turnTo`,
 * which gives the open page other params. Answers arrive later, so `findBy` queries wait for them
 * while `getBy` and `queryBy` look at once. That is why a test mostly waits for something visible
 * before it checks that something else is absent.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { setEnvConfig } from '@/core/env/globals';
import { locationSlice } from '@/core/location';
import type { PageProps } from '@/core/location/records';
import { setUserLoading } from '@/core/session/actions';
import { messagesMissed } from '@/core/socket/actions';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { openPage } from '@/testing/openPage';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { mlmLesson } from '../learn-and-earn/example';
import { fetchDirectDistributors, fetchMLMProfile, fetchPendingTrainingLessonSuccess } from '../profile/actions';
import { directDistributor, mlmProfile } from '../profile/example';
import * as page from '.';
import { LearningAnnouncementsGroup } from './LearningAnnouncementsGroup';
import { MlmGroupsPage } from './MlmGroupsPage';
import { fetchMlmLaeSharings } from './sharings/actions';

const PROFILE = '/api/v1/mlm/my_profile/3';
const PENDING = '/api/v1/mlm/my_profile/training/pending_lesson';
const DIRECT = '/api/v1/mlm/my_profile/direct_distributors';
const linh = { id: 3, username: 'linh', mlm_enabled: true, mlm_certificated: true };
/**
 * Compares paths without their query but returns them whole, so a test can check the parameters as
 * well. An empty array means that nothing was asked for at that path.
 */
const asked = (path: string) => server.requests.filter(one => one.path.split('?')[0] === path).map(one => one.path);
const rows = (direct_distributors: object[], meta = {}) => ({ direct_distributors, meta });

// Answers for what a distributor's profile asks for when it opens. A test that needs another
// answer sets it for the same path before opening the page.
beforeEach(() => {
  server.answers(PENDING, { mlm_lesson: null });
  server.answers(PROFILE, mlmProfile());
  server.answers(DIRECT, rows([]));
});

/**
 * The second argument is laid over `linh`, a certified distributor, so a test names just the
 * fields in which its user differs.
 */
const open = (params: object, user: object = {}) => openPage(page, params, { ...linh, ...user });

test('a past month shows its own figures, and the other months, the newest first', async () => {
  const { moves } = open({ group: 'profile', month: '2026-02' });
  expect(await screen.findByText('64 PV')).toBeOnTheScreen();
  expect(screen.getByText('No commission for this month')).toBeOnTheScreen();
  expect(screen.queryByText(/more to qualify/)).toBeNull(); // nothing can be added to it
  // Both requests carry the month of the address, so that the figures and the people belong
  // together. Comparing whole arrays also proves that each was sent once.
  expect(asked(PROFILE)).toEqual([`${PROFILE}?month=2026-02`]);
  expect(asked(DIRECT)).toEqual([`${DIRECT}?page=1&per_page=5&month=2026-02`]);
  expect(screen.getByTestId('commission-percentage')).toHaveTextContent(/13%/);
  expect(screen.queryByTestId('estimated-pool-commission-if-qualified')).toBeNull();
  expect(screen.getByText('No one on this list. Invite someone to your network.')).toBeOnTheScreen();

  fireEvent.press(screen.getByRole('button', { name: /February 2026/ }));
  const months = screen.getAllByText(/^\w+ 2026$/).map(month => String(month.props.children));
  // The picker reverses its list, so the earliest months come last. Comparing the end alone leaves
  // out later months and any other text of the same form further up.
  expect(months.slice(-3)).toEqual(['March 2026', 'February 2026', 'January 2026']);
  fireEvent.press(screen.getByText('January 2026'));
  // A choice changes no state in the page: it leads to the address of the other month.
  expect(moves).toMatchObject([{ type: 'root.mlm', payload: { group: 'profile', month: '2026-01' } }]);
});

test('people are counted on from page to page; a name opens their month, in which the higher level counts', async () => {
  const friend = directDistributor({ mlm_level: undefined, mlm_level_on_last_month: 4 });
  server.answers(DIRECT, rows([friend], { per_page: 5, current_page: 3 }));
  open({ group: 'profile' });
  // Page 3 with five people a page: two pages of five lie before it, so the first person here is
  // number 2 × 5 + 1 = 11.
  expect(await screen.findByText('# 11')).toBeOnTheScreen();
  // The example month has 64 PV, and 100 are needed: 100 - 64 = 36.
  expect(screen.getByTestId('qualified-for-commission')).toHaveTextContent(/You need 36 PV more to qualify/);
  expect(screen.getByTestId('estimated-pool-commission-if-qualified')).toHaveTextContent(/1,250\.50 USD/);
  fireEvent.press(screen.getByTestId('minhanh'));
  expect(screen.getByText('Level in January:')).toBeOnTheScreen();
  expect(screen.getByText('Level in February:')).toBeOnTheScreen();
  // Just the level of the last month is given, 4. It is expected twice: as the level of that
  // month, and as the higher of the two, which counts.
  expect(screen.getAllByText('4')).toHaveLength(2);
});

test('a month whose people could not be loaded shows neither those of another one nor that there are none', async () => {
  server.answers(DIRECT, rows([directDistributor()]));
  const { turnTo } = open({ group: 'profile' });
  expect(await screen.findByTestId('minhanh')).toBeOnTheScreen();
  // Refused after the first load, so that the store already holds people who could wrongly be
  // shown under January.
  server.refuses(DIRECT, 'Closed for an hour.');
  turnTo({ group: 'profile', month: '2026-01' });
  // Checked without waiting: the people of the former month have to go as soon as the address
  // changes, before the refusal arrives.
  expect(screen.queryByTestId('minhanh')).toBeNull();
  expect(screen.getByText('January 2026')).toBeOnTheScreen();
  expect(await screen.findByText('Closed for an hour.')).toBeOnTheScreen();
  expect(screen.queryByText(/^No one in your network yet/)).toBeNull();
});

test('on the phone a month that comes back to the front loads itself again, instead of showing the one above it', async () => {
  // Lets the test decide whether the page is in front: `covered` in the params turns
  // `FocusedContext` off, as if another page lay above.
  const Screen = ({ match }: Pick<PageProps, 'match'>) => (
    <FocusedContext value={!match.params.covered}>
      <page.default match={match} />
    </FocusedContext>
  );
  const february = { group: 'profile', month: '2026-02' };
  server.answers(DIRECT, rows([directDistributor()]));
  const { store, turnTo } = openPage({ ...page, default: Screen }, february, linh);
  expect(await screen.findByText('64 PV')).toBeOnTheScreen();

  fireEvent.press(screen.getByRole('button', { name: /February 2026/ }));
  fireEvent.press(screen.getByText('January 2026'));
  turnTo({ ...february, covered: true });
  // Other answers from here on, so that `11 PV` and `quang` can be told from what February loaded
  // at first.
  server.answers(PROFILE, mlmProfile({ profit_value: 11 }));
  server.answers(DIRECT, rows([directDistributor({ username: 'quang' })]));
  // These are the requests of a January page lying above. They fill the same store that the
  // covered February page reads.
  act(() => {
    store.dispatch(fetchMLMProfile({ profileId: 3, month: '2026-01' }));
    store.dispatch(fetchDirectDistributors({ page: 1, month: '2026-01' }));
  });
  // Lets the answers reach the store. Without this the checks below could pass just because
  // nothing had arrived yet.
  await act(async () => {});
  // A covered page must stay quiet when the line comes back. A request from it would appear as a
  // further entry in the lists at the end.
  act(() => void store.dispatch(messagesMissed()));
  expect(screen.queryByText('11 PV')).toBeNull();
  expect(screen.queryByText('quang')).toBeNull();

  turnTo(february);
  expect(await screen.findByText('quang')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: /February 2026/ })).toBeOnTheScreen();
  // The last two characters of each path are the month: the first load of February, January from
  // above, and February again on its return to the front.
  expect(asked(PROFILE).map(path => path.slice(-2))).toEqual(['02', '01', '02']);
  expect(asked(DIRECT).map(path => path.slice(-2))).toEqual(['02', '01', '02']);
});

test('who joined in the month is asked for when it is opened', async () => {
  const path = `${DIRECT}/in_month`;
  server.answers(path, rows([directDistributor()], { current_page: 1, total_pages: 2 }));
  const { store } = open({ group: 'profile', month: '2026-02' });
  const row = within(await screen.findByTestId('referrals-in-month'));
  // The row is already on the screen here, so the empty list shows that drawing it asks for
  // nothing.
  expect(asked(path)).toEqual([]);
  fireEvent.press(row.getByTestId('more-details'));
  expect(await screen.findByText('1,200 PV')).toBeOnTheScreen();
  // This request takes ten people a page and the first day of the month, while the list of direct
  // distributors takes five and the month without a day.
  expect(asked(path)).toEqual([`${path}?page=1&per_page=10&month=2026-02-01`]);

  // A line that comes back takes nothing out of a reader's hands.
  act(() => void store.dispatch(messagesMissed()));
  expect(screen.getByText('1,200 PV')).toBeOnTheScreen();

  // The next look begins at the first page again.
  fireEvent.press(screen.getByRole('button', { name: 'Next' }));
  // The page number is kept in the query of the address, so closing has to take it out again.
  expect(locationSlice.select(store.getState()).query).toEqual({ joined_page: 2 });
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(locationSlice.select(store.getState()).query.joined_page).toBeUndefined();
});

test('whoever has no one above them yet can still say who it was, and has nobody to write to', async () => {
  server.answers(PROFILE, mlmProfile({ referrer: null, referrer_editable: true, level: undefined }));
  const { moves } = open({ group: 'profile' });
  expect(await screen.findByText('(no one)')).toBeOnTheScreen();
  // The levels are nothing to look up without one.
  expect(screen.getAllByTestId('more-details')).toHaveLength(1);
  fireEvent.press(screen.getByRole('button', { name: 'More' }));
  expect(screen.queryByText('View profile')).toBeNull();
  fireEvent.press(screen.getByText('Change'));
  expect(moves).toEqual([{ type: 'root.settings.referral_code' }]);
});

test('a month that could not be loaded is asked for again', async () => {
  server.refuses(PROFILE, 'Closed for an hour.');
  open({ group: 'profile' });
  expect(await screen.findByText('Closed for an hour.')).toBeOnTheScreen();
  server.answers(PROFILE, mlmProfile());
  // The button gets `load` of `MlmProfileView` through `onReload`, so the month of the address is
  // asked for once more.
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(await screen.findByText('64 PV')).toBeOnTheScreen();
});

test('training that is missing opens where lessons are read now: inside their course', async () => {
  server.answers(PENDING, { mlm_lesson: mlmLesson() });
  // With this flag the press leads to course 16 and names lesson 40 in the payload, instead of
  // opening a page of the lesson alone.
  const { moves } = open({ group: 'profile' }, { testing_features: { new_learn_and_earn_detail: true } });
  fireEvent.press(await screen.findByText('Learn now'), { nativeEvent: {} });
  expect(moves).toMatchObject([{ type: 'root.mlmTrainingCourseDetail', payload: { id: 16, lesson: 40 } }]);
});

test('nobody is told that they are no distributor while we still look, and then nothing of the network is asked', async () => {
  const { store } = open({ group: 'profile' }, { mlm_enabled: false });
  // While the user is loading, `mlm_enabled: false` isn't final, so the page must not draw a
  // conclusion from it yet.
  act(() => void store.dispatch(setUserLoading(true)));
  expect(screen.queryByText("You aren't a distributor yet")).toBeNull();
  act(() => void store.dispatch(setUserLoading(false)));
  expect(screen.getByText("You aren't a distributor yet")).toBeOnTheScreen();
  expect(asked(PROFILE)).toEqual([]);
});

// The counts are the lengths of `allGroups` and `openGroups`, so a new group changes them.
test.each([
  ['a distributor', linh, 4],
  ['a stranger', undefined, 2],
])('the newer layout shows %s the groups that are open to them, and the news', async (_, user, count) => {
  server.answers('/api/v1/posts', { posts: [], meta: {} });
  openPage(page, { group: 'learning-announcements' }, user);
  expect(await screen.findByText('Nothing here yet.')).toBeOnTheScreen();
  expect(screen.getAllByRole('tab')).toHaveLength(count);
});

test('in the older layout a sign stands at the courses while some training is missing', async () => {
  server.answers('/api/v1/posts', { posts: [], meta: {} });
  const { store, moves, turnTo } = openPage(
    { ...page, default: MlmGroupsPage },
    { group: 'learning-announcements' },
    linh,
  );
  await screen.findByText('Nothing here yet.');
  fireEvent.press(screen.getByRole('button', { name: 'News' }));
  expect(screen.queryByLabelText('Some lessons are missing')).toBeNull();
  // `MlmGroupsPage` is opened without `MlmPage`, whose effect asks for the pending lesson, so the
  // test puts the lesson into the store itself. As `linh` is certified, the lesson alone brings
  // the sign.
  act(() => void store.dispatch(fetchPendingTrainingLessonSuccess(mlmLesson())));
  expect(screen.getByLabelText('Some lessons are missing')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Learn and earn'));
  expect(moves).toEqual([{ type: 'root.mlm', payload: { group: 'learn-and-earn' } }]);

  // The profile is no entry of the menu, and still it says where one is.
  turnTo({ group: 'profile' });
  expect(await screen.findByText('64 PV')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Your network' })).toBeOnTheScreen();
});

test.each([
  ['whoever is no distributor', false],
  ['a distributor', true],
])('what %s reads about PV and commission says whom it is for, unless it is them', async (_, mlm_enabled) => {
  server.answers('/api/v1/mlm_courses', { mlm_courses: [] });
  server.answers('/api/v1/mlm_courses/user_training_progress', {});
  server.answers('/api/v1/lae_sharings', { lae_sharings: [], meta: {} });
  open({ group: 'learn-and-earn' }, { mlm_enabled });
  const questions = ['What is PV?', 'What do I need to receive commission?', 'When do I get my commission?'];
  for (const question of [...questions, 'What do distributors get?'])
    fireEvent.press(await screen.findByText(question));
  expect(screen.getByText(/Earn at least 100 PV/)).toBeOnTheScreen();
  expect(screen.getByText(/^Every month, for the month before/)).toBeOnTheScreen();
  // One note for each answer opened above: the three in `questions` and the one about what
  // distributors get.
  expect(screen.queryAllByText('This is for distributors only.')).toHaveLength(mlm_enabled ? 0 : 4);
  expect(screen.queryAllByText(/ask one for an invitation/)).toHaveLength(mlm_enabled ? 0 : 4);
});

test('recent stories all show, and others take their place', async () => {
  const story = (id: number) => ({ id, username: `reader${id}`, content: `Story ${id}`, status: 'approved' });
  server.answers('/api/v1/mlm_courses', { mlm_courses: [] });
  server.answers('/api/v1/mlm_courses/user_training_progress', {});
  const SHARINGS = '/api/v1/lae_sharings';
  server.answers(SHARINGS, { lae_sharings: [1, 2, 3].map(story), meta: { current_page: 1, next_page: 2 } });
  const { store } = open({ group: 'learn-and-earn' });
  expect(await screen.findAllByText(/^Story/)).toHaveLength(3);
  server.answers(SHARINGS, { lae_sharings: [story(4)], meta: { current_page: 2, next_page: null } });
  fireEvent.press(screen.getByTestId('load-more-Lae-Sharing'));
  expect(await screen.findByText('Story 4')).toBeOnTheScreen();
  // The slice puts the new page in place of the old one, so one story is left and not 3 + 1 = 4.
  expect(screen.getAllByText(/^Story/)).toHaveLength(1);
  expect(asked(SHARINGS)).toEqual([`${SHARINGS}?page=1`, `${SHARINGS}?page=2`]);

  // Stories that were asked for on a cut line come with the line.
  server.refuses(SHARINGS, 'No connection.');
  act(() => void store.dispatch(fetchMlmLaeSharings()));
  expect(await screen.findByText('No connection.')).toBeOnTheScreen();
  server.answers(SHARINGS, { lae_sharings: [story(5)], meta: { current_page: 1, next_page: null } });
  // The container loads again because the slice still holds the error. The request has no payload,
  // which means page 1.
  act(() => void store.dispatch(messagesMissed()));
  expect(await screen.findByText('Story 5')).toBeOnTheScreen();
});

test('news that has moved with the courses is not asked for', async () => {
  // Set before rendering, so that the very first render already knows of the move and doesn't ask
  // for posts.
  setEnvConfig({ serverEnv: { disable_lae: true } });
  renderApp(<LearningAnnouncementsGroup />, ...(page.features ?? []));
  expect(await screen.findByText(/Our courses have moved to Ostavel/)).toBeOnTheScreen();
  expect(asked('/api/v1/posts')).toEqual([]);
});
