/*
 * Drives the pages for creating and editing an offer through their visible controls, against a
 * fake server that records the requests. Each submission is followed from the field checks through
 * the question to the request and its outcome. The last test checks the deadline's arithmetic by
 * itself.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openPage } from '@/testing/openPage';
import { server } from '@/testing/server';
import { missionOffer } from '../example';
import * as create from './create';
import * as edit from './edit';
import { latestDeadline } from './values';

const OFFERS = '/api/v1/my_mission_offers';
/**
 * Requests stay in the order they were sent, so [1] is the second try, after the refused one.
 */
const sent = (method: string) => server.requests.filter(one => one.method === method);
/**
 * The async act lets the validation and submission that a press starts settle before the next line
 * looks at the screen.
 */
const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));
/**
 * Waits in real time, so that the next press counts as a new one and isn't swallowed.
 */
const moment = () => act(() => new Promise(resolve => setTimeout(resolve, 650))); // a double press is one
const write = (label: string | RegExp, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

test('a mission is offered once, after a question; a refusal keeps what was typed, and asks anew', async () => {
  const { notices } = openPage(create, {}, { mission_offer_create_enabled: true });
  // Sending the empty form brings up the faults and no question about locking money.
  await press('Create mission');
  expect(screen.getByText('Give your mission a title.')).toBeOnTheScreen();
  expect(screen.getByText('Choose a time within the next 6 months.')).toBeOnTheScreen();
  expect(screen.queryByText(/is locked in your wallet/)).toBeNull();

  // One day ahead in milliseconds, well within the six months.
  const deadline = new Date(Date.now() + 86_400_000);
  write('Title *', 'Test our café');
  write('Price *', '2.5');
  write('How many people', '50');
  // All digits, so isCount accepts it, but it is far above the 8760 hours allowed.
  write('Hours to do it', '99999999999999');
  expect(screen.getByText('Enter 1 to 8760 hours.')).toBeOnTheScreen();
  // The fraction is dropped on the way: the body below holds 24.
  write('Hours to do it', '24.5');
  fireEvent(screen.getByLabelText('Start by'), 'change', deadline);
  fireEvent.press(screen.getByRole('combobox', { name: 'Category' }));
  fireEvent.press(screen.getByText('Experience'));
  // 2.5 USDT for each of 50 people makes 125.
  expect(screen.getByTestId('mission-offer-total')).toHaveTextContent(/125\.00 USDT/);

  // A no sends nothing, and the form can be submitted again afterwards.
  await press('Create mission');
  await press('No');
  expect(sent('POST')).toEqual([]);
  server.refuses(OFFERS, "You don't have enough USDT.", { method: 'POST' });
  await press('Create mission');
  await press('Yes');
  await waitFor(() => expect(notices).toEqual(["You don't have enough USDT."]));
  expect(screen.getByLabelText('Title *')).toHaveDisplayValue('Test our café');

  // Without the pause this press would be taken for a double of the earlier one.
  await moment();
  server.answers(OFFERS, missionOffer(), { method: 'POST', delay: 20 });
  // The question comes up again after the refusal. The one POST counted here is the refused one;
  // the second goes out only after the yes.
  await press('Create mission');
  expect(sent('POST')).toHaveLength(1);
  await press('Yes');
  await waitFor(() => expect(notices).toContain('Your mission is online.'));
  expect(sent('POST')).toHaveLength(2);
  // Counts and hours go out as numbers and the price as text; no country means an empty list.
  expect(sent('POST')[1]?.body).toMatchObject({
    title: 'Test our café',
    price: '2.5',
    total_slots: 50,
    work_submission_in_hour: 24,
    country_codes: [],
    application_required: false,
    expired_at: deadline.toISOString(),
    category: 'experience',
  });
  // Success empties the form, so the same mission isn't offered twice by accident.
  await waitFor(() => expect(screen.getByLabelText('Title *')).toHaveDisplayValue(''));
});

// Without the permission flag the page shows a way to the missions instead of the form.
test('who may not offer missions is told so before they write one', () => {
  const { moves } = openPage(create, {}, {});
  expect(screen.queryByLabelText('Title *')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Find a mission' }));
  expect(moves).toMatchObject([{ type: 'root.missionOffers' }]);
});

test('an offer is changed as it stands now, without its price; a refused change keeps the form', async () => {
  server.answers(`${OFFERS}/12/edit`, missionOffer());
  const { moves, notices } = openPage(edit, { id: '12' }, {});
  await screen.findByLabelText('Title *');
  expect(screen.queryByLabelText(/Price/)).toBeNull();
  // Fewer people than the offer can be cut down to: 3 is refused because at least 4 are needed.
  write('How many people', '3');
  await press('Save changes');
  expect(screen.getByText(/^Enter 4 or more/)).toBeOnTheScreen();

  write('How many people', '12');
  server.refuses(`${OFFERS}/12`, 'Not now.', { method: 'PUT' });
  await press('Save changes');
  await press('Yes');
  await waitFor(() => expect(notices).toEqual(['Not now.']));
  // The refused change leaves the typed 12 in place instead of going back to the loaded number.
  expect(screen.getByLabelText('How many people')).toHaveDisplayValue('12');

  await moment();
  server.answers(`${OFFERS}/12`, missionOffer({ total_slots: 12 }), { method: 'PUT' });
  await press('Save changes');
  await press('Yes');
  await waitFor(() => expect(moves).toMatchObject([{ type: 'root.missionOfferDetails', payload: { id: 12 } }]));
  // The new number travels as new_total_slots, and the locked price must not be sent at all.
  const body = sent('PUT')[1]?.body;
  expect(body).toMatchObject({ id: 12, new_total_slots: 12 });
  expect(body).not.toHaveProperty('price');
});

// Months count from 0: six months after 31 December would be 31 June, which Date rolls over to 1
// July. The time of day stays.
test('people can start for half a year at most', () => {
  expect(latestDeadline(new Date(2026, 11, 31, 9, 30))).toEqual(new Date(2027, 6, 1, 9, 30));
});
