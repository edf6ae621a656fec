/*
 * Runs the whole contest page against a fake server: the choice of week, failure and retry on the
 * boards, the page after the deadline, and the post with the rules for each country. The page
 * tests count on the real clock being past the deadline in August 2022. Settings and the country
 * are set on shared objects, so each test sets what it needs.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { SERVER_ENV } from '@/core/env/globals';
import { messagesMissed } from '@/core/socket/actions';
import { settings } from '@/platform/settings';
import { openPage } from '@/testing/openPage';
import { server } from '@/testing/server';
import * as page from '.';
import { rulesPost } from './contest';
import type { ContestRow } from './records';

const PATH = '/api/v1/investment_contests';
const week = (id: number, starts_at: string) => ({ id, name: `Week ${id}`, starts_at, ends_at: starts_at });
/**
 * The first row wins 8 and all later ones lose 2.5, which covers both signs: "+8%" and "-2.5%".
 */
const rows = (...names: string[]): { rows: ContestRow[] } => ({
  rows: names.map((name, at) => ({ rank: at + 1, name, avatar_url: '', profit_percentage: at ? '-2.5' : '8' })),
});
/**
 * Week 3 starts in 2999 and so has never begun; week 2 is the last that has.
 */
const weeks = { weeks: [week(1, '2022-07-01'), week(2, '2022-07-08'), week(3, '2999-01-01')] };

test('the boards begin with the last week that has begun; a broken line is no empty board', async () => {
  server.answers(`${PATH}/weeks`, weeks);
  for (const name of ['top_users', 'team_leader_board']) server.answers(`${PATH}/${name}`, rows());
  // One refused board out of three is enough to replace them all with the error and its button.
  server.refuses(`${PATH}/user_leader_board`, 'Not now.');
  const { store } = openPage(page);
  const retry = await screen.findByRole('button', { name: 'Try again' });
  // Only week 2 is answered, so the name can appear only if the retry asks for the default week.
  server.answers(`${PATH}/user_leader_board?week_id=2`, rows('minhanh', 'sipho'));
  fireEvent.press(retry);
  expect(await screen.findByText('minhanh')).toBeOnTheScreen();
  expect(screen.getByText('+8%')).toBeOnTheScreen();
  expect(screen.getByText('-2.5%')).toBeOnTheScreen();
  expect(screen.queryByText('Week 3')).toBeNull();

  server.refuses(`${PATH}/user_leader_board?week_id=1`, 'Not now.');
  fireEvent.press(screen.getByText('Week 1'));
  await screen.findByRole('button', { name: 'Try again' });
  server.answers(`${PATH}/user_leader_board?week_id=1`, rows('priya'));
  // Nobody presses the button here: missed messages alone make a page with an error load again.
  act(() => void store.dispatch(messagesMissed()));
  expect(await screen.findByText('priya')).toBeOnTheScreen();
});

test('a contest that is over promises no prize; all three ways in lead to the same form', async () => {
  settings.FORMS_URL = 'https://forms.test';
  // The list is not empty but nothing in it has begun, so the section stays and says so.
  server.answers(`${PATH}/weeks`, { weeks: [week(1, '2999-01-01')] });
  openPage(page);
  expect(screen.queryByText('0')).toBeNull(); // nothing counts down any more
  expect(screen.getByText(/^This contest ended/)).toBeOnTheScreen();
  expect(screen.queryByText(/4,000 USD/)).toBeNull();
  // A set drops equal addresses: three links, one distinct target.
  expect(new Set(screen.getAllByRole('link', { name: /^Sign up/ }).map(({ props }) => props.href)).size).toBe(1);
  expect(screen.getAllByRole('link', { name: /^Sign up/ })).toHaveLength(3);
  expect(await screen.findByText('The first week has yet to begin.')).toBeOnTheScreen();
  screen.unmount();

  server.answers(`${PATH}/weeks`, { weeks: [] }); // nor is there a next one
  openPage(page);
  expect(screen.getByText('Leader boards')).toBeOnTheScreen();
  // The section stands while the list is loading and goes only when the empty list arrives, hence
  // the wait.
  await waitFor(() => expect(screen.queryByText('Leader boards')).toBeNull());
});

test('the rules have a post of their own in Vietnam', () => {
  const posts = ['vn', 'za'].map(country => {
    SERVER_ENV.current_country = country;
    return rulesPost().payload?.id;
  });
  expect(posts).toEqual([70928, 72512]);
});
