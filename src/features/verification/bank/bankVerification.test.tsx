/*
 * Runs the bank page with its real features against the testing server. The helper open prepares
 * the settings, the answers and the signed-in user, and returns a function that delivers news over
 * the socket; fill types into the first stage, and sent lists what was posted. Each test opens the
 * page first, and sets the answer to a POST before the press that sends it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setEnvConfig } from '@/core/env/globals';
import { fileUploadFeature } from '@/core/file-upload';
import { useIsLoggedIn } from '@/core/session';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { socketMessageReceived } from '@/core/socket';
import { socketFeature } from '@/core/socket/feature';
import { profileFeature } from '@/features/p2p/offers/profile/feature';
import * as filePicker from '@/platform/filePicker';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import type { VerificationStatus } from '../records';
import { BankVerificationPage } from './BankVerificationPage';
import { bankVerificationFeature } from './feature';
import type { BankVerificationAnswer } from './records';

const path = '/api/v1/bank_verifications';
/**
 * The starting point that other answers are spread from. With its limit of 3, a rejected_count of
 * 2 gives 2 + 3 - 3 = 2 in FormMessages, which is the warning about one try left.
 */
const nobody: BankVerificationAnswer = { bank_verification: null, rejected_count: 0, max_mismatched: 3 };
const account = { bank_name: 'Vietcombank', account_number: '0071001234567' };

/** As the router does it for pages of users. */
const WhenSignedIn = () => useIsLoggedIn() && <BankVerificationPage />;

function open(serverEnv = {}, answer: BankVerificationAnswer = nobody, doc_status: VerificationStatus = 'verified') {
  // A test's own settings are spread last, so they can replace the default banks as well as add to
  // them.
  setEnvConfig({ serverEnv: { fiat_wallet_default_banks_by_countries: { vn: 'Vietcombank' }, ...serverEnv } });
  server.answers(path, answer);
  server.answers(`${path}/supported_banks`, { banks: [{ name: 'Vietcombank' }, { name: 'ACB' }] });
  // The country 'vn' picks Vietcombank as the default bank, so no test has to choose one. The
  // accents in the name show that names are compared without them.
  server.answers('/api/v1/private_profile', { doc_country: 'vn', real_name: 'Trần Thị Linh' });
  const features = [bankVerificationFeature, profileFeature, fileUploadFeature, sessionFeature, socketFeature];
  const { store } = renderApp(<WhenSignedIn />, ...features);
  // WhenSignedIn shows nothing until there is a user, so the page starts loading here, and the
  // answers have to be set by then.
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh', doc_status })));
  return (news: BankVerificationAnswer) => {
    // The channel begins with the id of the user signed in above, and the same channel goes into
    // both the event name and the data.
    const channel = '3:bank_verification';
    const data = { ...news, channel, event: 'update' };
    act(() => void store.dispatch(socketMessageReceived({ eventFullName: `socket:${channel}:update`, data })));
  };
}

/**
 * Waits for the number field, since the form opens only after loading and comes back only after a
 * rejection. The blur marks the name as touched, which the warning about another name depends on.
 */
async function fill(number: string, name: string) {
  fireEvent.changeText(await screen.findByLabelText('Account number'), number);
  fireEvent.changeText(screen.getByLabelText('Name on the account'), name);
  fireEvent(screen.getByLabelText('Name on the account'), 'blur');
}
/**
 * Requests of other methods are left out, so an empty list means that nothing was submitted or
 * uploaded.
 */
const sent = () => server.requests.filter(({ method }) => method === 'POST');

test('another name counts as a try and leaves the form; the right one is checked before our eyes', async () => {
  const tell = open();
  await fill('0071/0012 345.67', 'NGUYEN VAN AN');
  // The slash and the dot are dropped while typing and the space stays: '0071/0012 345.67' becomes
  // '00710012 34567'.
  expect(screen.getByDisplayValue('00710012 34567')).toBeOnTheScreen();
  expect(screen.getByText(/^This isn't the name on your ID/)).toBeOnTheScreen();

  const rejected = { ...account, status: 'rejected' } as const;
  server.answers(path, { ...nobody, bank_verification: rejected, rejected_count: 2 }, { method: 'POST' });
  fireEvent.press(screen.getByRole('button', { name: 'Verify' }));
  expect(await screen.findByText("The names still don't match. You have one try left.")).toBeOnTheScreen();
  // The space is gone as well by now, because the number is made plain at submit and not in the
  // field.
  expect(sent()[0]?.body).toMatchObject({ bank_name: 'Vietcombank', account_number: '0071001234567' });

  // The form is still there after the rejection. Capitals without accents pass as the name on the
  // documents, so the warning goes away.
  await fill('0071001234567', 'TRAN THI LINH');
  expect(screen.queryByText(/^This isn't the name on your ID/)).toBeNull();
  const verifying = { ...account, status: 'verifying' } as const;
  server.answers(path, { ...nobody, bank_verification: verifying }, { method: 'POST' });
  fireEvent.press(screen.getByRole('button', { name: 'Verify' }));
  expect(await screen.findByText("We're checking your account")).toBeOnTheScreen();
  // No further request is made for this step: the socket message alone takes the page from
  // checking to verified.
  tell({ ...nobody, bank_verification: { ...account, status: 'verified' } });
  expect(await screen.findByText('Your bank account is verified')).toBeOnTheScreen();
});

test('a number that no bank has is not sent, and a lost line loses nothing', async () => {
  open();
  // Two digits are too few for isAccountNumber in this country, so validation ends the submit
  // before anything is sent.
  await fill('12', 'TRAN THI LINH');
  fireEvent.press(screen.getByRole('button', { name: 'Verify' }));
  expect(await screen.findByText(/^This doesn't look right/)).toBeOnTheScreen();
  expect(sent()).toEqual([]);

  await fill('0071001234567', 'TRAN THI LINH');
  // A refused request brings an error and no verification, so the page keeps the form and the
  // values in it.
  server.refuses(path, 'The bank is closed.', { method: 'POST' });
  fireEvent.press(screen.getByRole('button', { name: 'Verify' }));
  expect(await screen.findByText('The bank is closed.')).toBeOnTheScreen();
  expect(screen.getByDisplayValue('TRAN THI LINH')).toBeOnTheScreen();
});

test('where a proof is needed it comes after the account, and can be taken back', async () => {
  // The profile's country is in this list, so the first button reads Continue and leads to the
  // proof. No size limits are set, so the text falls back to 10 and 100 MB.
  open({ doc_countries_need_bank_proof: ['vn'], image_exts: ['jpg', 'png'], video_exts: ['mp4'] });
  await fill('0071001234567', 'TRAN THI LINH');
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  expect(await screen.findByText(/jpg, png, mp4\. Images up to 10 MB, videos up to 100 MB\./)).toBeOnTheScreen();
  const verify = screen.getByRole('button', { name: 'Verify' });
  expect(verify).toBeDisabled();

  const file = { part: new Blob(), address: '' };
  const pick = jest.spyOn(filePicker, 'pickFiles');
  // At 101 MB the film is one over the limit for videos, and it is turned down before any upload
  // starts.
  pick.mockResolvedValue([{ ...file, name: 'film.mp4', type: 'video/mp4', size: 101 * 1024 * 1024 }]);
  fireEvent.press(screen.getByRole('button', { name: /^Choose/ }));
  expect(await screen.findByText(/^This file is too large/)).toBeOnTheScreen();
  expect(sent()).toEqual([]);

  pick.mockResolvedValue([{ ...file, name: 'film.mp4', type: 'video/mp4', size: 1 }]);
  const upload = { filename: 'film.mp4', attachment_full_url: 'https://x/film.mp4' };
  server.answers('/api/v1/files', upload, { method: 'POST' });
  fireEvent.press(screen.getByRole('button', { name: /^Choose/ }));
  // The button waits for the address from the upload's answer to reach the form's values.
  await waitFor(() => expect(verify).toBeEnabled());

  // Another name was needed: the long upload isn't.
  const rejected = { ...account, status: 'rejected' } as const;
  // The count goes from 0 to 1, and that change is what brings the form back to its first stage.
  const refusal = { bank_verification: rejected, rejected_count: 1, reject_reason: 'It is your aunt’s.' };
  server.answers(path, { ...nobody, ...refusal }, { method: 'POST' });
  fireEvent.press(verify);
  expect(await screen.findByText(refusal.reject_reason)).toBeOnTheScreen();
  // Only the account is typed again. The address and name of the film have stayed in the form's
  // values all along.
  await fill('0071001234567', 'TRAN LINH');
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  expect(await screen.findByText('film.mp4')).toBeOnTheScreen();
  // The proof stage leaves out the reason, which was read in the stage before.
  expect(screen.queryByText(refusal.reject_reason)).toBeNull();
  expect(screen.getByRole('button', { name: 'Verify' })).toBeEnabled();
  // Removing the file clears its address, and without an address the button is disabled.
  fireEvent.press(screen.getByRole('button', { name: 'Remove this file' }));
  expect(screen.getByRole('button', { name: 'Verify' })).toBeDisabled();
});

test('after too many other names the support team helps', async () => {
  // The documents are verified here, so it is the refusal alone that keeps the form away.
  open({}, { ...nobody, bank_verification: { status: 'permanently_rejected' }, disabled: true, rejected_count: 3 });
  expect(await screen.findByRole('button', { name: 'Contact support' })).toBeOnTheScreen();
  expect(screen.queryByLabelText('Account number')).toBeNull();
});

// Neither status is 'verified', so both lead to the page about documents. They differ in the text,
// which isRefusedForGood decides.
test.each([
  ['awaiting_review', /once your ID is verified/],
  ['permanently_rejected', /^We can't take new documents from you/],
] as const)('who has no accepted documents reads whether there will be any: %s', async (documents, text) => {
  open({}, nobody, documents);
  expect(await screen.findByText(text)).toBeOnTheScreen();
});
