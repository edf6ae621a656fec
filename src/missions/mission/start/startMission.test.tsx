/*
 * Checks three states of a mission offer in which the page must show a notice or a link in place
 * of the start button.
 */
import { screen } from '@testing-library/react-native';
import { openPage } from '@/testing/openPage';
import { server } from '@/testing/server';
import { missionOffer } from '../../example';
import type { MissionOffer } from '../../records';
import * as start from '.';

test.each<[string, Partial<MissionOffer>, string]>([
  ['is over', { expired: true }, 'This mission is over. No one can start it any more.'],
  ['enough people do', { wip_count: 9 }, 'Enough people are doing this mission already.'],
  ['one has begun', { current_user_mission_id: 34 }, 'Go to your mission'],
])('a mission that %s promises no money and cannot be started', async (_, facts, words) => {
  // The answer has to stand ready before the page opens.
  server.answers('/api/v1/mission_offers/12', missionOffer(facts));
  openPage(start, { missionOfferId: '12' }, {});
  // Waiting for these words comes first: on a page still loading, the two absence checks below
  // would pass for nothing.
  expect(await screen.findByText(words)).toBeOnTheScreen();
  expect(screen.queryByText('Start this mission')).toBeNull();
  expect(screen.queryByText(/has already locked/)).toBeNull();
});
