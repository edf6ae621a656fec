/*
 * Checks that the history grows page by page and that a failed load costs nothing already shown.
 * The container runs with its real feature against prepared answers: page 1 arrives, page 2 fails,
 * and the same button then fetches page 2 after all.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { mission } from '../example';
import { missionHistoryFeature } from './feature';
import { MissionHistoryContainer } from './MissionHistoryContainer';

/**
 * Each page holds one mission named after the page's number, so the text on screen tells which
 * pages came. With total_pages at 2 there is one more to ask for after the first.
 */
const page = (number: number) => ({
  history_missions: [mission({ id: number, title: `Mission ${number}` })],
  meta: { current_page: number, total_pages: 2 },
});

test('each page joins those before, and a failure takes none away', async () => {
  const path = (id: number, number: number) => `/api/v1/my_missions/${id}/history_missions?page=${number}`;
  server.answers(path(34, 1), page(1));
  renderApp(<MissionHistoryContainer missionId={34} />, missionHistoryFeature);
  await screen.findByText('Mission 1');

  server.answers(path(34, 2), { error_message: 'Too busy' }, { status: 422 });
  fireEvent.press(screen.getByText('Show more'));
  await screen.findByText('Too busy');
  expect(screen.getByText('Mission 1')).toBeOnTheScreen();

  // The failure left meta at page 1, so the second press asks for page 2 again and not for page 3.
  server.answers(path(34, 2), page(2));
  fireEvent.press(screen.getByText('Show more'));
  await screen.findByText('Mission 2');
  expect(screen.getByText('Mission 1')).toBeOnTheScreen();
});
