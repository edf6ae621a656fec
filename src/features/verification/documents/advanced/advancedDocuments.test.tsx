/*
 * Runs the page for advanced documents against a fake server, from the code on the paper to the
 * verified status. Most tests go through openPage, which sets the server's first answer, renders
 * and then sets the user; later answers are swapped in between presses to play the server's next
 * state. Codes carry an expiry time, and some tests wait for it in real time.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setEnvConfig } from '@/core/env/globals';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { loadWords } from '@/i18n';
import * as filePicker from '@/platform/filePicker';
import * as pictures from '@/platform/pictures';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import type { DocumentType, UserDocument } from '../../records';
import VerifyAdvancedDocuments, { features } from '.';
import { documentTaken } from './actions';
import { DocReasons } from './DocReasons';
import { FileUploadNote } from './FileUploadNote';
import { documentsFor } from './steps';

const DOCUMENTS = '/api/v1/users/document';
const HAND_IN = '/api/v1/documents/upload_advanced_documents';
beforeEach(() => loadWords('verification', 'coreStatuses'));

/**
 * The addresses are plain words, so that a mix-up between documents shows in the expected list.
 */
const everything = {
  id_over_paper: { address: 'paper', instruction: 'ABCDEF' },
  front_voter_id: { address: 'front' },
  back_voter_id: { address: 'back' },
  man_hold_id_video: { address: 'video', instruction: 'GHIJKL' },
  dob_proof: { address: 'birth' },
};
const types = Object.keys(everything) as DocumentType[];

test('documents are handed in in their order, each with what belongs to it', () => {
  const source = 'upload';
  // The copy is reversed, which leaves types itself in order and shows that the result doesn't
  // follow the order of asking.
  expect(documentsFor([...types].reverse(), everything)).toEqual([
    { document_type: 'id_over_paper', source, remote_image_url: 'paper', random_instruction: 'ABCDEF' },
    { document_type: 'front_voter_id', source, remote_image_url: 'front' },
    { document_type: 'back_voter_id', source, remote_image_url: 'back' },
    { document_type: 'man_hold_id_video', source, remote_video_url: 'video', random_instruction: 'GHIJKL' },
    { document_type: 'dob_proof', source, remote_image_url: 'birth' },
  ]);
  // One side of a card is no card, and nobody gets what they didn't ask for.
  expect(documentsFor(['front_voter_id', 'back_voter_id'], { front_voter_id: { address: 'front' } })).toEqual([]);
  // Five documents are taken but one is asked for, so one is handed in.
  expect(documentsFor(['dob_proof'], everything)).toHaveLength(1);
});

async function openPage(document: UserDocument, props = {}) {
  setEnvConfig({ serverEnv: {} });
  // Stands before rendering, so that the page's first request already finds this document.
  server.answers(DOCUMENTS, { user_document: document });
  const { store } = renderApp(<VerifyAdvancedDocuments {...props} />, sessionFeature, ...(features ?? []));
  // Plays a change of the user's status; act lets the page react before the next line looks at it.
  const be = (doc_status: string) =>
    act(() => void store.dispatch(setCurrentUser({ id: 1, username: 'nam', email: 'nam@example.com', doc_status })));
  be('empty');
  return { store, be };
}
/**
 * The expiry is in seconds while Date.now() gives milliseconds, hence the division. paper(180)
 * runs out in three minutes, and a negative number gives a code that is already over by this
 * device's clock.
 */
const paper = (seconds: number, random_instruction = 'ABCDEF'): UserDocument => ({
  required_document_specification: [
    { document_type: 'id_over_paper', random_instruction, expired_at_timestamp: Date.now() / 1000 + seconds },
  ],
});
/**
 * Counts refused tries too, so after one failure the successful one is sent()[1].
 */
const sent = () => server.requests.filter(({ path }) => path === HAND_IN);

test('a paper with a code is handed in once, and what was taken stays when that fails', async () => {
  const onDocVerified = jest.fn();
  const { store, be } = await openPage(paper(180), { redirectAfterSubmit: false, onDocVerified });
  expect(await screen.findByText(/nam@example.com .* ABCDEF/)).toBeOnTheScreen();
  const handIn = screen.getByRole('button', { name: 'Send for checking' });
  expect(handIn).toBeDisabled();

  // Takes the place of camera and upload: with an address in the store the step counts as taken
  // and the button opens.
  act(
    () => void store.dispatch(documentTaken({ type: 'id_over_paper', address: '/paper.png', instruction: 'ABCDEF' })),
  );
  server.refuses(HAND_IN, 'Closed for a minute.', { method: 'POST' });
  fireEvent.press(handIn);
  await waitFor(() => expect(sent()).toHaveLength(1));
  // The new answers are set only after the first try has arrived, or that one would succeed as
  // well.
  server.answers(HAND_IN, { doc_status: 'awaiting_review' }, { method: 'POST' });
  server.answers(DOCUMENTS, { user_document: { doc_status: 'awaiting_review', required_document_specification: [] } });
  // While the first try runs the button is loading; that it opens again without a new photo shows
  // that the paper was kept.
  await waitFor(() => expect(handIn).toBeEnabled());
  fireEvent.press(handIn);
  expect(await screen.findByText("We're checking your documents")).toBeOnTheScreen();
  expect(sent()[1]?.body).toMatchObject({
    documents: [{ document_type: 'id_over_paper', remote_image_url: '/paper.png', random_instruction: 'ABCDEF' }],
  });

  // Waiting for review isn't verified yet, so the callback has to stay silent until the status
  // changes.
  expect(onDocVerified).not.toHaveBeenCalled();
  server.answers(DOCUMENTS, { user_document: { doc_status: 'verified' } });
  be('verified');
  expect(onDocVerified).toHaveBeenCalledTimes(1);
  expect(await screen.findByText('Your documents are accepted')).toBeOnTheScreen();
});

test('documents that count for now are not called accepted: they can still be refused', async () => {
  const { be } = await openPage({
    doc_status: 'temporarily_verified',
    document_statuses: { id_over_paper: 'temporarily_verified' },
  });
  // Has to follow openPage, which empties the server settings; the status set next makes the page
  // render with the new ones.
  setEnvConfig({ serverEnv: { async_kyc_enabled: true } });
  be('temporarily_verified');
  expect(
    await screen.findByText(/^Your documents are accepted for now\. We're still checking them\./),
  ).toBeOnTheScreen();
  expect(screen.queryByText('Your documents are accepted')).toBeNull();
});

test('a code whose time is over gives way to a new one', async () => {
  await openPage(paper(1));
  // The code lasts a second and the clock is real, so the usual waiting time of one second would
  // be too short.
  expect(await screen.findByText(/Time ran out/, undefined, { timeout: 12_000 })).toBeOnTheScreen();
  expect(screen.queryByText(/nam@example.com/)).toBeNull();
  server.answers(DOCUMENTS, { user_document: paper(180, 'UVWXYZ') });
  fireEvent.press(screen.getByRole('button', { name: 'Get a new code' }));
  expect(await screen.findByText(/nam@example.com .* UVWXYZ/)).toBeOnTheScreen();
});

// The server gives out ABCDEF each time. At -200 the code looks expired from the start; at 1 it
// runs out while the page is open, and only then is there a button to press.
test.each([
  ['minutes fast', -200],
  ['a little fast', 1],
])('on a device whose clock is %s, a code that the servers still take can be used', async (_, seconds) => {
  await openPage(paper(seconds));
  await screen.findByText(/nam@example.com .* ABCDEF/);
  if (seconds > 0) fireEvent.press(await screen.findByRole('button', { name: 'Get a new code' }, { timeout: 12_000 }));
  expect(await screen.findByText(/nam@example.com .* ABCDEF/)).toBeOnTheScreen();
  expect(screen.queryByRole('timer')).toBeNull(); // it would be over at once
  expect(screen.getByRole('button', { name: 'Take a photo' })).toBeEnabled();
});

test('whoever opens the page with a code that is nearly over writes down a new one', async () => {
  await openPage(paper(60));
  // A second request shows that the page didn't settle for the code with 60 seconds left.
  await waitFor(() =>
    expect(server.requests.filter(({ path }) => path.startsWith(DOCUMENTS)).length).toBeGreaterThan(1),
  );
  expect(screen.queryByText(/ABCDEF/)).toBeNull();
  // The request is searched as text, so it doesn't matter which part of it holds the parameter.
  expect(JSON.stringify(server.requests.at(-1))).toContain('needed_seconds');
});

test('a photo that comes too late for its code leads to a new one, not to being sent again for ever', async () => {
  await openPage(paper(180));
  await screen.findByText(/nam@example.com .* ABCDEF/);
  // Here the upload of the photo is refused, a step before handing in.
  server.refuses('/api/v1/uploaded_documents', 'document_uploading_time_has_expired', { method: 'POST' });
  const file = { name: 'paper.jpg', type: 'image/jpeg', part: new Blob(), size: 1, address: 'file://paper.jpg' };
  jest.spyOn(filePicker, 'pickFiles').mockResolvedValue([file]);
  // A large, bright and sharp picture, so that nothing about the photo itself stops it before the
  // upload.
  jest.spyOn(pictures, 'lookAtPicture').mockResolvedValue({ width: 900, height: 600, isDark: false, isBlurred: false });
  fireEvent.press(screen.getByRole('button', { name: 'Take a photo' }));
  // Must be in place before the next press, which fetches the document again.
  server.answers(DOCUMENTS, { user_document: paper(180, 'UVWXYZ') });
  fireEvent.press(await screen.findByRole('button', { name: 'Get a new code' }));
  expect(await screen.findByText(/nam@example.com .* UVWXYZ/)).toBeOnTheScreen();
  // Sending the same photo again would meet the same refusal, so that choice must not be offered.
  expect(screen.queryByText('Send again')).toBeNull();
});

test('whoever still owes other documents is led to them', async () => {
  // A face is asked for but has no step on this page: the list of documents isn't empty while the
  // list of steps is.
  await openPage({ required_document_specification: [{ document_type: 'face' }] });
  expect(await screen.findByTestId('other-documents-first')).toBeOnTheScreen();
});

test('notes say something even without facts', () => {
  // Neither component gets any facts: the note falls back on its default limit, and the reasons
  // are an empty record.
  renderApp(
    <>
      <FileUploadNote />
      <DocReasons documentReasons={{}} />
    </>,
  );
  expect(screen.getByText(/Up to 10 MB per file/)).toBeOnTheScreen();
  expect(screen.getByTestId('document-reasons')).toHaveTextContent('Reason:');
});
