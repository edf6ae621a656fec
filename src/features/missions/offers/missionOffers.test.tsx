/*
 * Opens the page against a fake server and checks the rows, their link, the queries sent, and the
 * way from a failure back to a loaded list.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { SERVER_ENV } from '@/core/env/globals';
import { openPage } from '@/testing/openPage';
import { server } from '@/testing/server';
import { missionOffer } from '../example';
import { loadMissionOffers } from './actions';
import * as offers from './index';

const PATH = '/api/v1/mission_offers';
const meta = { current_page: 1, total_pages: 1 };

test('missions stand in the order of the exchange, with what they pay and whether one can still start', async () => {
  // Id 7 comes before id 3, so sorting by id would break the order expected below. The 9 people at
  // work fill the second offer.
  const mission_offers = [
    missionOffer(),
    missionOffer({ id: 7, title: 'Full one', wip_count: 9 }),
    missionOffer({ id: 3, title: 'Old one', expired: true, application_required: true }),
  ];
  server.answers(PATH, { mission_offers, meta });
  const { moves, store } = openPage(offers);
  await screen.findByText('Full one');
  const rows = screen.getAllByTestId(/^mission-offer-/);
  // The patterns follow the order of the texts within a row; closed rows end with their label and
  // show no deadline.
  expect(rows[0]).toHaveTextContent(/^Show your parents.*8\.00 USDT.*Video.*Places left: 6/);
  expect(rows[1]).toHaveTextContent(/Full$/);
  expect(rows[2]).toHaveTextContent(/Apply first.*Over$/);
  fireEvent.press(screen.getByText('Old one'), { nativeEvent: {} });
  expect(moves).toEqual([{ type: 'root.missionOfferDetails', payload: { id: 3 } }]);

  // Without a country in the action, the one from the server's settings is asked for.
  SERVER_ENV.country = 'ng';
  await act(async () => void store.dispatch(loadMissionOffers()));
  await act(async () => void store.dispatch(loadMissionOffers({ page: 2, country_code: 'za' })));
  // The first request is the page's own load and is left out.
  const asked = server.requests.map(({ path }) => path);
  expect(asked.slice(1)).toEqual([`${PATH}?page=1&country_code=ng`, `${PATH}?page=2&country_code=za`]);
});

test('a list that fails is empty and can be asked for again', async () => {
  server.refuses(PATH, 'Not now.');
  const { notices } = openPage(offers);
  const retry = await screen.findByRole('button', { name: 'Try again' });
  expect(screen.getByText('Not now.')).toBeOnTheScreen();
  // The failure is told in the list itself, not in a passing notice as well.
  expect(notices).toEqual([]);
  // The retry gets an empty answer with meta, and only that brings up the text for no missions.
  server.answers(PATH, { mission_offers: [], meta });
  fireEvent.press(retry);
  await waitFor(() => expect(screen.getByText('No missions here yet.')).toBeOnTheScreen());
});
