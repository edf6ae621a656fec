/*
 * Plays whole visits against a fake server, from a wallet in the page's query to the consent.
 * `come` sets the usual answers, renders the page and then reports the location; a test that needs
 * a failure replaces an answer afterwards. What counts is the text on the screen and the bodies
 * that were posted.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setEnvConfig } from '@/core/env/globals';
import { locationChanged } from '@/core/location/actions';
import { locationSlice } from '@/core/location/slice';
import { loadWords } from '@/i18n';
import { buildLocation } from '@/navigation';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { PlainText } from '@/ui/classic/PlainText';
import { type ShareKycProps, ShareKycResultPage, withShareKycResult } from '.';
import { fetchShareKycResultStatusSuccess } from './actions';
import { shareKycResultFeature } from './feature';
import './ShareKycResult';
import './ShareKycTerms';

/**
 * Read whenever Page renders, so it has to be set before `come`.
 */
let isAboutPhone = false;
const PATH = '/api/v1/share_kyc_results';
/**
 * Prints wallet and status as one text, such as "0xabc processing", so that a test can wait for
 * both at once. What is missing reads "null".
 */
const Page = withShareKycResult(({ kycFromQuelmarWallet, shareKycStatus }: ShareKycProps) => (
  <>
    <PlainText>{`${kycFromQuelmarWallet} ${shareKycStatus}`}</PlainText>
    <ShareKycResultPage submitPhoneVerified={isAboutPhone} />
  </>
));

/**
 * `status` is what reading answers; posting a status is answered with "processing" whatever was
 * sent, unless a test replaces that.
 */
function come({ isOn = true, address = '', payload = {}, status = 'none', props = {} }) {
  setEnvConfig({ serverEnv: { enable_share_kyc_result_page: isOn } });
  server.answers(PATH, { status });
  server.answers(PATH, { status: 'processing' }, { method: 'POST' });
  server.answers(`${PATH}/wallet_address`, true, { method: 'POST' });
  const { store } = renderApp(<Page {...props} />, { slices: [locationSlice] }, shareKycResultFeature);
  const query = address ? { fromQuelmarWallet: address } : {};
  const location = buildLocation({ type: 'root.verifyBasicDocuments', payload, meta: { query } });
  act(() => void store.dispatch(locationChanged(location)));
  return store;
}
/**
 * Keeps the order of sending and leaves out reads, so comparing the list also proves what came
 * first.
 */
const sent = () => server.requests.filter(({ method }) => method === 'POST').map(({ body }) => body);

// Nobody presses anything here: the servers answer "none", and once the wallet is saved
// ShareKycResult submits "processing" by itself.
test('the wallet that somebody came from is noted first, then the sharing begins', async () => {
  come({ address: '0xabc' });
  expect(await screen.findByText('0xabc processing')).toBeOnTheScreen();
  expect(sent()).toEqual([{ wallet_address: '0xabc' }, { status: 'processing' }]);
});

// Each row holds a name, the facts for `come`, the text to wait for and the posted bodies. With
// "finished" the wallet is still noted, but no status follows, as only "none" begins the sharing.
test.each([
  ['switched off', { isOn: false, address: '0xabc' }, '0xabc null', []],
  ['nobody sent them', {}, 'null none', []],
  ['already begun', { address: '0xabc', status: 'finished' }, '0xabc finished', [{ wallet_address: '0xabc' }]],
  [
    'a page that names the wallet itself',
    { address: '0xdef', payload: { kycFromQuelmarWallet: '0xabc' }, status: 'processing' },
    '0xabc processing',
    [{ wallet_address: '0xabc' }],
  ],
  ['what the page is told counts more', { props: { shareKycStatus: 'finished' } }, 'null finished', []],
])('%s', async (_, facts, shown, requests) => {
  come(facts);
  expect(await screen.findByText(shown)).toBeOnTheScreen();
  await waitFor(() => expect(sent()).toEqual(requests));
});

test('a wallet that the exchange refuses gets nothing, and its owner learns why', async () => {
  come({ address: '0xbad' });
  // Comes after `come`, which sets a good answer for this same path.
  server.refuses(`${PATH}/wallet_address`, "We don't know this wallet.", { method: 'POST' });
  expect(await screen.findByText('0xbad none')).toBeOnTheScreen();
  expect(await screen.findByText("We don't know this wallet.")).toBeOnTheScreen();
  expect(sent()).toEqual([{ wallet_address: '0xbad' }]);
  // A refusal is drawn without a reload, since sending the same wallet again wouldn't help.
  expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull();
});

test('a wallet that could not be noted can be noted again', async () => {
  await loadWords('verification');
  const store = come({ address: '0xabc' });
  server.refuses(`${PATH}/wallet_address`, 'Closed for a minute.', { method: 'POST', status: 500 });
  await screen.findByRole('button', { name: 'Try again' });
  // A late status must not hide that the wallet is still unknown to the servers, so the button is
  // looked for once more.
  act(() => void store.dispatch(fetchShareKycResultStatusSuccess('none'))); // asked before, answered after
  const retry = await screen.findByRole('button', { name: 'Try again' });
  expect(screen.getByText(/^We couldn't share your result/)).toBeOnTheScreen();
  server.answers(`${PATH}/wallet_address`, true, { method: 'POST' });
  fireEvent.press(retry);
  expect(await screen.findByRole('button', { name: 'Agree and share' })).toBeOnTheScreen();
});

test('the terms name the wallet, and a lost answer can be tried again', async () => {
  await loadWords('verification');
  come({ address: '0xabc0000000000009876543' });
  const agree = await screen.findByRole('button', { name: 'Agree and share' });
  // The address is drawn in three pieces, "0xabc0", the middle and "876543"; together they must
  // give it back whole.
  expect(screen.getByTestId('share-kyc-wallet')).toHaveTextContent('0xabc0000000000009876543');

  server.refuses(PATH, 'Closed for a minute.', { method: 'POST' });
  fireEvent.press(agree);
  const retry = await screen.findByRole('button', { name: 'Try again' });
  // The reload reads the status instead of posting the consent again, so it is the answer to
  // reading that has to change.
  server.answers(PATH, { status: 'processing' });
  fireEvent.press(retry);
  // Takes the place of the "processing" from `come`, with which the terms would stay open.
  server.answers(PATH, { status: 'finished' }, { method: 'POST' });
  fireEvent.press(await screen.findByRole('button', { name: 'Agree and share' }));
  expect(await screen.findByText('0xabc0000000000009876543 finished')).toBeOnTheScreen();
  expect(screen.queryByText('Agree and share')).toBeNull();
});

test('a wallet that asks about the phone number hears of that alone, and may ask for the rest later', async () => {
  await loadWords('verification');
  isAboutPhone = true;
  come({ address: '0xabc' });
  fireEvent.press(await screen.findByRole('button', { name: 'Agree and share' }));
  // The last body is enough: the wallet and "processing" were posted before it.
  await waitFor(() => expect(sent().at(-1)).toEqual({ status: 'phone_submitted' }));
  isAboutPhone = false;
  // A second visit, now about the whole result: "phone_submitted" still counts as open there, so
  // the terms are shown again with the other sentence.
  come({ address: '0xabc', status: 'phone_submitted' });
  expect(await screen.findByText(/whether your identity is verified/)).toBeOnTheScreen();
});
