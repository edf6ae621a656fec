/*
 * Drives the page for basic documents through its real store and features, with the server's
 * answers, the file picker and the look at a picture replaced. A test sets what the server knows,
 * opens the page, and then acts as a user would by button names and labels. What was sent is read
 * from the server's list of requests. Changes from outside, such as a new status, come in by
 * dispatching setCurrentUser.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setEnvConfig } from '@/core/env/globals';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { socketFeature } from '@/core/socket/feature';
import { REINITIALIZE } from '@/core/store/slice';
import * as filePicker from '@/platform/filePicker';
import * as pictures from '@/platform/pictures';
import type { PictureFacts } from '@/platform/records';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { pageScroll } from '@/ui/base/pageScroll';
import type { UserDocument } from '../../records';
import VerifyBasicDocuments, { features } from '.';
import { documentFlowValues } from './slice';

const nam = { id: 5, username: 'nam', doc_country: 'vn', basic_doc_status: 'empty', doc_status: 'empty' };
const submitPath = '/api/v1/documents/upload_basic_documents';
/**
 * Counts refused requests too: a failed try and its repetition are two entries.
 */
const submitted = () => server.requests.filter(({ path }) => path === submitPath).map(({ body }) => body);
/**
 * Waits for the button to appear, but not for it to be enabled. A press on a disabled one does
 * nothing, so tests wait for that themselves where an upload has to finish first.
 */
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

/**
 * Can be called again in the middle of a test: what the page asks for from then on gets the newer
 * answer.
 */
const know = (user_document: UserDocument) => server.answers('/api/v1/users/document', { user_document });

/**
 * The answer is set before rendering, so that the page's first request already finds it. The user
 * follows afterwards, because the store to dispatch to comes from renderApp.
 */
function open(documents: UserDocument) {
  setEnvConfig({ serverEnv: { countries: ['vn', 'global'], country_names: { vn: 'Vietnam', global: 'Global' } } });
  know(documents);
  const { store } = renderApp(<VerifyBasicDocuments />, ...(features ?? []), sessionFeature, socketFeature);
  act(() => void store.dispatch(setCurrentUser(nam)));
  return store;
}

/** Takes a photo that looks so. */
async function take(name: string, facts: Partial<PictureFacts> = {}) {
  // Any name that doesn't end in .jpg counts as a PDF, which is how a test offers a file of the
  // wrong kind.
  const type = name.endsWith('.jpg') ? 'image/jpeg' : 'application/pdf';
  const file = { name, type, part: new Blob(), size: 1, address: `file://${name}` };
  jest.spyOn(filePicker, 'pickFiles').mockResolvedValue([file]);
  // A sharp, bright picture of 900 by 600 unless the test says otherwise: facts are spread last,
  // so { isDark: true } changes that alone.
  jest.spyOn(pictures, 'lookAtPicture').mockResolvedValue({
    width: 900,
    height: 600,
    isDark: false,
    isBlurred: false,
    ...facts,
  });
  // The label differs between a first photo and a repeated one; the pattern takes either.
  fireEvent.press(await screen.findByRole('button', { name: /^Take (a|another) photo$/ }));
}
/**
 * Answers the POST only. The name is part of the returned address, so a test can tell later which
 * file ended up in the values.
 */
const uploads = (name: string) =>
  server.answers(
    '/api/v1/uploaded_documents',
    { filename: name, attachment_full_url: `https://x/${name}` },
    { method: 'POST' },
  );

test('somebody new hands in an ID; nothing is lost by a dark photo, a broken line or a refusal', async () => {
  // Keeps the real function from running and records its calls for the check near the end.
  const forgotten = jest.spyOn(filePicker, 'forgetFile').mockImplementation(() => {});
  const store = open({
    document_statuses: { id: 'empty' },
    required_document_specification: [{ document_type: 'id' }],
  });
  await press('Verify now');
  expect(await screen.findByText('Vietnam')).toBeOnTheScreen();
  await press('Next');
  await screen.findByText('Passport');
  // Nothing is chosen yet, so the step has to stay and say so.
  await press('Next');
  expect(await screen.findByText("This can't be empty.")).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Passport'));
  await press('Next');

  await take('dark.jpg', { isDark: true });
  expect(await screen.findByText(/^This photo looks too dark/)).toBeOnTheScreen();
  // The dark photo was stopped on the device: it never got as far as an upload.
  expect(server.requests.some(({ method }) => method === 'POST')).toBe(false);

  server.refuses('/api/v1/uploaded_documents', 'The line broke.', { method: 'POST' });
  await take('id.jpg');
  expect(await screen.findByText('The line broke.')).toBeOnTheScreen();
  // A picture that was taken but not uploaded isn't enough to go on.
  expect(screen.getByRole('button', { name: 'Next' })).toBeDisabled();
  uploads('id.jpg');
  // Sends the picture that is already there; no file is picked again.
  await press('Send again');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Next' })).toBeEnabled());
  // The PDF is refused after id.jpg went through. Next still works below, and the values checked
  // at the end still hold id.jpg.
  await take('ticket.pdf');
  expect(
    await screen.findByText("We can't open this file. Choose one of these: JPG, PNG, WEBP, HEIC."),
  ).toBeOnTheScreen();
  await press('Next');

  fireEvent.changeText(await screen.findByLabelText('Last name'), 'Tran');
  fireEvent.changeText(screen.getByLabelText('First name and middle names'), 'Van Nam');
  fireEvent.changeText(screen.getByLabelText('ID number'), '0010');
  await press('Send for checking');
  expect(await screen.findByText("This can't be empty.")).toBeOnTheScreen();
  // The empty field stopped the whole submission, not just its display.
  expect(submitted()).toEqual([]);
  expect(forgotten).toHaveBeenCalledWith(expect.objectContaining({ name: 'id.jpg' }));

  // Whoever leaves meanwhile finds everything again, but for whoever comes next there is nothing.
  screen.unmount();
  // Read from the store after unmounting, which shows that the values don't live in the
  // components.
  const { values } = documentFlowValues.select(store.getState());
  expect(values).toMatchObject({ id_document_url: 'https://x/id.jpg', last_name: 'Tran', id_type: 'passport' });
  // Stands for the reset of the store before somebody else uses it.
  act(() => void store.dispatch({ type: REINITIALIZE, payload: undefined }));
  expect(Object.values(documentFlowValues.select(store.getState()).values).join('')).toBe('');
});

test('what was refused says why, and leads back to that step alone', async () => {
  jest.spyOn(filePicker, 'forgetFile').mockImplementation(() => {});
  open({
    document_statuses: { id: 'verified', face: 'rejected' },
    document_reasons: { face: 'Take off your sunglasses.' },
    required_document_specification: [{ document_type: 'face' }],
  });
  // The reason from the server is shown twice: here on the first screen beside the document's
  // name, and below within the step.
  expect(await screen.findByText('- Photo of your face: Take off your sunglasses.')).toBeOnTheScreen();
  await press('Verify now');
  expect(await screen.findByTestId('refusal')).toHaveTextContent('Take off your sunglasses.');
  // Set before the photo is taken, since taking it starts the upload.
  uploads('face.jpg');
  await take('face.jpg');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Send for checking' })).toBeEnabled());

  server.refuses(submitPath, 'Try later.', { method: 'POST' });
  await press('Send for checking');
  // The button was enabled before the press too. Without waiting for the request first, the next
  // check could pass before anything was sent.
  await waitFor(() => expect(submitted()).toHaveLength(1));
  await waitFor(() => expect(screen.getByRole('button', { name: 'Send for checking' })).toBeEnabled());

  // The refused request was sent with these values: they still have to go out.
  server.answers(submitPath, { basic_doc_status: 'awaiting_review' }, { method: 'POST' });
  // Changed before the press, so that the page finds the new standing when it asks again after
  // sending.
  know({ document_statuses: { id: 'verified', face: 'awaiting_review' } });
  await press('Send for checking');
  expect(await screen.findByText("We're checking your documents")).toBeOnTheScreen();
  // Index 1 is the second try; it carries the same photo as the refused one, without another
  // upload.
  expect(submitted()[1]).toMatchObject({ face_document_url: 'https://x/face.jpg', source: 'upload' });
});

test('a document that was refused without a reason is named all the same', async () => {
  open({ document_statuses: { id: 'verified', face: 'rejected' } });
  expect(await screen.findByText('Photo of your face')).toBeOnTheScreen();
  // No reason came with the refusal, so no empty line for one may appear.
  expect(screen.queryByText(/^Reason/)).toBeNull();
});

test('whose face is still to be shown is not told that a photo of the PAN card is enough', async () => {
  const store = open({ document_statuses: { id: 'verified', pan_card: 'rejected', face: 'rejected' } });
  // Replaces the user from open, whose country is Vietnam, because a PAN card is asked for in
  // India only.
  act(() => void store.dispatch(setCurrentUser({ ...nam, doc_country: 'in' })));
  // With a PAN card and a face left there are two steps, so needsOf chooses the text with the time
  // needed. The one about a single photo is for a PAN card that is left alone.
  expect(await screen.findByText(/^About 4 minutes/)).toBeOnTheScreen();
  expect(screen.queryByText(/One photo is enough/)).toBeNull();
});

test('after a part was handed in, the steps are counted on, not anew', async () => {
  jest.spyOn(filePicker, 'forgetFile').mockImplementation(() => {});
  open({ document_statuses: { pan_card: 'empty', face: 'empty' } });
  await press('Verify now');
  expect(await screen.findByText('Step 1: Your PAN card')).toBeOnTheScreen();
  uploads('pan.jpg');
  await take('pan.jpg');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Send for checking' })).toBeEnabled());
  server.answers(submitPath, { basic_doc_status: 'uploading' }, { method: 'POST' });
  // Now only the face is left to do, yet the PAN card has to go on counting as step 1.
  know({ document_statuses: { pan_card: 'awaiting_review', face: 'empty' } });
  await press('Send for checking');
  // Sending led back to the first screen, so the steps are entered a second time.
  await press('Verify now');
  expect(await screen.findByText('Step 2: Photo of your face')).toBeOnTheScreen();
});

test('the next step begins at its top, wherever its reader was in the last one', async () => {
  // Newer browsers answer a scroll with a promise.
  const goTo = jest.spyOn(pageScroll, 'goTo').mockReturnValue(Promise.resolve() as never);
  open({ document_statuses: { id: 'empty' }, required_document_specification: [{ document_type: 'id' }] });
  await press('Verify now');
  expect(await screen.findByText('Vietnam')).toBeOnTheScreen();
  // Forgets the scrolls made while opening the page and the first step, but keeps the mocked
  // return value.
  goTo.mockClear();
  await press('Next');
  expect(await screen.findByText('Step 2: Kind of ID')).toBeOnTheScreen();
  // Exactly one call, with 0 as its only argument: a second scroll would fail this as well.
  expect(goTo.mock.calls).toEqual([[0]]);
});

test('from whom nothing more is taken learns it, until that is lifted', async () => {
  const store = open({ document_statuses: { id: 'rejected' }, will_be_banned_soon: true });
  expect(await screen.findByText("We couldn't accept your documents")).toBeOnTheScreen();
  // Only changes what the server would answer. The page learns of it through the user's new status
  // in the next line.
  know({ document_statuses: { id: 'empty' }, will_be_banned_soon: false });
  act(() => void store.dispatch(setCurrentUser({ ...nam, basic_doc_status: 'uploading' })));
  expect(await screen.findByRole('button', { name: 'Verify now' })).toBeOnTheScreen();
});

test('who was refused for good is told so, whatever stands in their documents', async () => {
  const store = open({ document_statuses: { id: 'permanently_rejected' }, required_document_specification: [] });
  expect(await screen.findByText("We're checking your documents")).toBeOnTheScreen();
  act(() => void store.dispatch(setCurrentUser({ ...nam, doc_status: 'permanently_rejected' })));
  // No waiting is needed: the status comes from the session, not from a request. It outweighs the
  // documents, whose answer hasn't changed.
  expect(screen.getByText(/^We can't take new documents from you/)).toBeOnTheScreen();
  expect(screen.queryByText("We're checking your documents")).toBeNull();
});

test('who still has to send other documents is not left waiting for these alone', async () => {
  const store = open({ document_statuses: { id: 'awaiting_review' }, required_document_specification: [] });
  const known = { ...nam, phone_number_verified: true, phone_number_status: 'verified' };
  // Changes the overall status alone; the basic one stays at awaiting_review, so any difference on
  // the screen comes from doc_status.
  const stand = (doc_status: string) =>
    act(() => void store.dispatch(setCurrentUser({ ...known, basic_doc_status: 'awaiting_review', doc_status })));
  stand('empty');
  expect(await screen.findByText(/need to send more documents/)).toBeOnTheScreen();
  stand('awaiting_review');
  expect(screen.getByText('Once everything is accepted, you can trade with others.')).toBeOnTheScreen();
});
