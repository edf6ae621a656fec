/*
 * Tests the page as a whole against a fake server: what applicants, strangers and owners see, and
 * what they can do. Each test sets the server's answers, opens offer 12, then presses buttons or
 * plays in socket messages. The checks read the screen, the recorded moves, the notices and the
 * requests.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { socketMessageReceived } from '@/core/socket';
import { openPage } from '@/testing/openPage';
import { server } from '@/testing/server';
import { missionApplication, missionOffer } from '../example';
import type { MissionOffer } from '../records';
import * as details from './index';

const OFFER = '/api/v1/mission_offers/12';
const APPLICATIONS = '/api/v1/mission_offer_applications';
const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole('button', { name })));
/**
 * The default user is a logged-in one. A stranger is passed as null, since undefined would bring
 * the default back.
 */
const open = async (facts: Partial<MissionOffer>, user: object | null = {}) => {
  // The answer has to be set before the page opens, because opening it loads the offer.
  server.answers(OFFER, missionOffer(facts));
  const page = openPage(details, { id: '12' }, user ?? undefined);
  // The counters need a loaded offer, so finding them means that the page is ready.
  await screen.findByTestId('mission-offer-slots');
  // Plays in a message on this offer's channel, with the event named both in the envelope and in
  // the data.
  const hears = (news: object) => {
    const data = { channel: '3:mission_offer_12', event: 'updated', ...news };
    act(
      () => void page.store.dispatch(socketMessageReceived({ eventFullName: `socket:${data.channel}:updated`, data })),
    );
  };
  return { ...page, hears };
};

test('who applies with a file reads what became of it, without a reload', async () => {
  const { hears, moves } = await open({ application_required: true });
  expect(screen.getByTestId('mission-offer-slots')).toHaveTextContent('In progress: 3/10Done: 1/10');
  expect(screen.getByTestId('upload-application')).toBeOnTheScreen();

  // An application without a status must read like one that is being reviewed, so both forms are
  // played in.
  for (const application of [missionApplication(), { ...missionApplication(), status: undefined }]) {
    hears({ mission_offer: { current_user_application: application } });
    expect(screen.getByText('Your application is being read.')).toBeOnTheScreen();
    expect(screen.getByTestId('upload-application')).toBeOnTheScreen(); // for whoever sent the wrong file
  }
  // The message holds only what changed. The total of 10 has to survive from the loaded offer for
  // the counter to read 4/10.
  hears({ mission_offer: { current_user_application: missionApplication({ status: 'approved' }), wip_count: 4 } });
  expect(screen.getByText(/^You've been chosen/)).toBeOnTheScreen();
  expect(screen.queryByTestId('upload-application')).toBeNull();
  expect(screen.getByTestId('mission-offer-slots')).toHaveTextContent(/4\/10/);
  await press('Start this mission');
  expect(moves).toEqual([{ type: 'root.missionCreate', query: { missionOfferId: '12' } }]);
});

// The example offer has 10 places and 1 completed, so 9 in progress fill it: 9 + 1 = 10. With 0 in
// progress and 10 completed it is just as full, but no place can come free, and the words differ
// for somebody who was chosen.
test.each<[string, Partial<MissionOffer>, string]>([
  ['that is over', { expired: true }, 'This mission is over. No one can start it any more.'],
  ['that is full', { wip_count: 9 }, 'All places in this mission are taken.'],
  [
    'for which others were faster',
    { wip_count: 9, current_user_application: missionApplication({ status: 'approved' }) },
    'minhanh chose you, but others were faster: all places are taken. If somebody gives up, you can start here, unless someone is faster again.',
  ],
  [
    'that is done, so that nobody can give up',
    { wip_count: 0, completed_count: 10, current_user_application: missionApplication({ status: 'approved' }) },
    'All places in this mission are taken.',
  ],
  [
    'for which others were chosen',
    { current_user_application: missionApplication({ status: 'rejected' }) },
    'Each person who does it gets this',
  ],
  ['of one’s own choice', { current_user_mission_id: 34 }, 'Go to your mission'],
])('a mission %s has no way in, but says why or leads on', async (_, facts, words) => {
  // Applications are required in each case, so the upload would be there if the way in were open;
  // that makes its absence telling.
  await open({ application_required: true, ...facts });
  expect(screen.getByText(words)).toBeOnTheScreen();
  expect(screen.queryByTestId('upload-application')).toBeNull();
});

test("strangers are asked to log in, and an owner's words can't bring anything but words", async () => {
  // One piece of markdown that has to work, then a frame and a script link that must come to
  // nothing.
  const requirements = '**Film** it\n\n<iframe src="https://bad.example"></iframe>\n\n[a link](javascript:alert(1))';
  await open({ requirements, application_required: true }, null);
  expect(screen.getByRole('button', { name: 'Log in to take part' })).toBeOnTheScreen();
  expect(screen.queryByTestId('upload-application')).toBeNull();
  expect(screen.getByText('Film')).toBeOnTheScreen();
  expect(screen.getByText(/a link/)).toBeOnTheScreen();
  // The words of the link stay, but they can't be pressed.
  expect(screen.queryByRole('link', { name: 'a link' })).toBeNull();
  // The whole rendered tree is searched, since an address in a prop would not show up as text.
  expect(JSON.stringify(screen.toJSON())).not.toContain('bad.example');
});

test('its owner chooses among applicants, and reminds one who has not started until it has worked', async () => {
  // One for each stage: hoa waits for a decision, nam is chosen but has not started, and mai has
  // started mission 34.
  const [hoa, nam, mai] = [
    missionApplication(),
    missionApplication({ id: 2, username: 'nam', status: 'approved' }),
    missionApplication({ id: 3, username: 'mai', status: 'approved', last_mission_id: 34 }),
  ];
  server.answers(APPLICATIONS, { mission_offer_applications: [hoa, nam, mai] });
  // The offer belongs to linh, the name of the logged-in test user, which makes the page show the
  // owner's side.
  const facts = { username: 'linh', application_required: true, applications_count: 3 };
  const { moves, notices, hears } = await open(facts);
  await screen.findByTestId('applicant-hoa');
  await press('Choose');
  // Choosing only opens the question; nothing may be sent before the answer is Yes.
  expect(server.requests.filter(({ method }) => method === 'POST')).toEqual([]);
  // The application comes back as approved, which moves hoa to another group and leaves the open
  // one empty.
  server.answers(`${APPLICATIONS}/1/approve`, { ...hoa, status: 'approved' }, { method: 'POST' });
  await press('Yes');
  expect(await screen.findByText('No one here yet.')).toBeOnTheScreen();

  fireEvent.press(screen.getByTestId('applicants-approved'));
  // Looked up anew each time, and by row, because hoa and nam both have such a button by now.
  const remind = () => within(screen.getByTestId('applicant-nam')).getByRole('button');
  server.refuses(`${APPLICATIONS}/2/remind`, 'Wait a minute.', { method: 'POST' });
  await act(async () => void fireEvent.press(remind()));
  await waitFor(() => expect(notices).toEqual(['Wait a minute.']));
  // The refused reminder must not count: the button offers it again instead of saying that it was
  // done.
  expect(remind()).toHaveTextContent('Remind');
  server.answers(`${APPLICATIONS}/2/remind`, nam, { method: 'POST' });
  await act(async () => void fireEvent.press(remind()));
  await waitFor(() => expect(remind()).toHaveTextContent('Reminded'));
  // Reminders are kept by application, so nam's leaves hoa's button as it was.
  expect(within(screen.getByTestId('applicant-hoa')).getByRole('button')).toHaveTextContent('Remind');

  // With 1 completed, 9 in progress take the last of the 10 places, and the button has to go.
  hears({ mission_offer: { wip_count: 9 } }); // nobody is told that they can start now
  expect(within(screen.getByTestId('applicant-nam')).queryByRole('button')).toBeNull();

  fireEvent.press(within(screen.getByTestId('applicant-mai')).getByRole('button', { name: 'View' }));
  expect(moves).toEqual([{ type: 'root.mission', payload: { id: 34 } }]);
});

test('an offer that cannot be deleted stays on the screen; one that is gone leads to the others', async () => {
  const path = '/api/v1/my_mission_offers/12';
  // First the server refuses: the reason must come up as a notice, and the offer must stay.
  server.refuses(path, 'Someone is working on this mission.', { method: 'DELETE' });
  const { moves, notices } = await open({ username: 'linh' });
  await press('Delete');
  await press('Yes');
  await waitFor(() => expect(notices).toEqual(['Someone is working on this mission.']));
  expect(screen.getByTestId('mission-offer-slots')).toBeOnTheScreen();

  // This answer takes the place of the refusal for the same path and method.
  server.answers(path, true, { method: 'DELETE' });
  await act(() => new Promise(resolve => setTimeout(resolve, 650))); // a double press is one
  await press('Delete');
  await press('Yes');
  // The list must match in length too, so the refused attempt can't have moved anywhere.
  await waitFor(() => expect(moves).toMatchObject([{ type: 'root.dashboard.requesterOffers' }]));
});
