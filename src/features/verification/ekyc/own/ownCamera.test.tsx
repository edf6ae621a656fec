/*
 * Runs `PhoneFlow` against a fake server and a fake camera, and judges it by what is on the
 * screen, what was requested and which files were forgotten. The platform mocks read module
 * variables, so a test changes the permission or the darkness of a picture by assigning to them. A
 * test first calls `open`, which sets the server's answers and renders the flow, and then presses
 * its way through. Those variables are shared by all tests, so `beforeEach` has to set them back.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useImperativeHandle } from 'react';
import { Dimensions } from 'react-native';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { setToaster } from '@/core/toast';
import { takeOwnWayBack } from '@/navigation/location/ownWayBack';
import type { PictureCameraProps } from '@/platform/pictureCameraRecord';
import { layoutOf } from '@/testing/layout';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { documentWizardFeature } from '../../documents/wizard';
import type { RequiredDocument, UserDocument } from '../../records';
import { ekycFeature } from '../feature';
import { PhoneFlow } from './PhoneFlow';

const forgotten: string[] = [];
/**
 * Jest lifts `jest.mock` above the imports and lets a factory name outside variables only if they
 * start with `mock`, so the prefix has to stay.
 */
let mockPermission = 'granted';
let mockCamera: PictureCameraProps;
let mockIsDark = false;
jest.mock('@/platform/permissions', () => ({ requestDevicePermission: async () => mockPermission }));
jest.mock('@/platform/pictures', () => ({ lookAtPicture: async () => ({ isDark: mockIsDark }) }));
jest.mock('@/platform/localFile', () => ({ localFile: async (uri: string) => new Blob([uri]) }));
// The arrow function puts off reading `mockForget` until a file is forgotten; naming it directly
// could read the constant before it is assigned.
jest.mock('@/platform/filePicker', () => ({ forgetFile: (file: { address: string }) => mockForget(file.address) }));
const mockForget = (address: string) => void forgotten.push(address);
jest.mock('@/platform/PictureCamera', () => ({ PictureCamera: (props: PictureCameraProps) => mockDraw(props) }));
let taken = 0;
/**
 * Draws `Camera` as an element, so that it can use hooks. The factory can't name `Camera` itself,
 * which lacks the prefix.
 */
const mockDraw = (props: PictureCameraProps) => <Camera {...props} />;
function Camera(props: PictureCameraProps) {
  // Keeps the latest props, so that a test can call `onReady` in place of a device.
  mockCamera = props;
  useImperativeHandle(props.ref, () => ({ takePicture: async () => ({ address: `file://${++taken}.jpg` }) }));
  return null;
}

const uploads = '/api/v1/uploaded_documents';
const handIns = '/api/v1/documents/upload_documents';
const card: RequiredDocument = { value: 'national_id', label: 'ID card', sides: 2 };
/**
 * The first pattern doesn't compile: `validationSchema` reports it and keeps the rule it had, and
 * the second must still apply.
 */
const bvn: RequiredDocument = {
  value: 'bvn',
  label: 'BVN',
  sides: 0,
  meta: {
    fields: [
      {
        key: 'bvn',
        label: 'BVN',
        validation_regexes: [
          { regex: '(', error_message: 'is a rule that makes no sense.' },
          { regex: '^\\d{11}$', error_message: 'has 11 digits.' },
        ],
      },
    ],
  },
};

/**
 * Each upload gets the same url until a test sets another answer.
 */
function open(user_document: UserDocument, required_documents = [card]) {
  server.answers('/api/v1/users/document', { user_document });
  server.answers('/api/v2/verifications/countries', { country_codes: ['vn', 'ng'] });
  server.answers('/api/v2/verifications/requirements', { required_documents });
  server.answers('/api/v2/verifications/update_country', true, { method: 'POST' });
  server.answers(handIns, { success: true, doc_status: 'uploading' }, { method: 'POST' });
  server.answers(uploads, { attachment_full_url: 'https://x/1.jpg' }, { method: 'POST' });
  const { store } = renderApp(<PhoneFlow />, ekycFeature, documentWizardFeature, sessionFeature);
  // The user is set after rendering because the store comes from `renderApp`.
  act(() => void store.dispatch(setCurrentUser({ id: 6, username: 'hoa', doc_country: 'vn', doc_status: 'empty' })));
}
const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));
/**
 * One element per request, in order: `handedIn()[1]` is the second time something was handed in.
 */
const handedIn = () =>
  server.requests.flatMap(({ path, body }) => (path === handIns ? [(body as { documents: unknown }).documents] : []));

beforeEach(() => {
  mockPermission = 'granted';
  mockIsDark = false;
  forgotten.length = 0;
  taken = 0;
  setToaster({ show: () => {}, hide: () => {} });
  jest.spyOn(console, 'error').mockImplementation(() => {}); // failures are reported there
});

/** Takes what the camera sees, once it is open. */
async function shoot(side: string) {
  expect(await screen.findByText(side)).toBeOnTheScreen();
  // The mock doesn't report ready by itself, and `Viewfinder` keeps its button disabled until
  // then. It ignores the argument.
  act(() => mockCamera.onReady?.(false));
  await press('Take a photo');
  expect(await screen.findByLabelText('Your photo')).toBeOnTheScreen();
}

const newcomer: UserDocument = {
  doc_status: 'empty',
  document_statuses: { id: 'empty', liveness_detection_face: 'empty' },
};

test('both sides of a card and a face are handed in, and nothing of them stays on the phone', async () => {
  open(newcomer);
  await press('Continue');
  await press('ID card');
  await shoot('Front of your ID');
  await press('Use photo');
  await shoot('Back of your ID');

  // The upload of the back fails from here on. Its picture stays on the screen and is sent again
  // as it is, so the camera isn't used a third time for the card.
  server.isAway();
  await press('Use photo');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Use photo' })).toBeEnabled());
  // A url of its own shows that `id_2` holds the answer to the second attempt and not that of the
  // front.
  server.answers(uploads, { attachment_full_url: 'https://x/2.jpg' }, { method: 'POST' });
  await press('Use photo');
  await press('Send for review');
  expect(await screen.findByText('Look into the circle')).toBeOnTheScreen();
  expect(handedIn()).toEqual([
    [
      {
        type: 'id',
        value: 'national_id',
        attachments: { id_1: { originalUrl: 'https://x/1.jpg' }, id_2: { originalUrl: 'https://x/2.jpg' } },
      },
    ],
  ]);

  server.answers(handIns, { success: true, doc_status: 'awaiting_review' }, { method: 'POST' });
  // Here `false` counts: it makes `isByHand` true in `useFaceChallenge`, and the recording is
  // started by a button.
  act(() => mockCamera.onReady?.(false));
  await press('Take my photos');
  await press('Send for review');
  expect(await screen.findByText(/We're checking|being checked/)).toBeOnTheScreen();
  expect(handedIn()[1]).toMatchObject([{ type: 'liveness_detection_face', attachments: { liveness: {} } }]);
  // Two sides and `FRAMES` = 3 pictures of the face make five files. Sorting leaves the order of
  // forgetting out of the check.
  expect(forgotten.sort()).toEqual(['file://1.jpg', 'file://2.jpg', 'file://3.jpg', 'file://4.jpg', 'file://5.jpg']);
});

test('a dark picture is named before it is sent, and taken again', async () => {
  mockIsDark = true;
  open(newcomer);
  await press('Continue');
  await press('ID card');
  await shoot('Front of your ID');
  expect(await screen.findByText(/too dark to read/)).toBeOnTheScreen();
  // The warning is already on the screen, and no upload has been requested.
  expect(server.requests.filter(({ path }) => path === uploads)).toEqual([]);
  await press('Take again');
  expect(await screen.findByRole('button', { name: 'Take a photo' })).toBeOnTheScreen();
  // Taking it again clears the picture in `EkycCamera`, and the effect's cleanup forgets its file
  // before there is a second one.
  expect(forgotten).toEqual(['file://1.jpg']);
});

test('whoever goes back while a picture is on its way takes another, and that one counts', async () => {
  open(newcomer);
  await press('Continue');
  await press('ID card');
  await shoot('Front of your ID');
  // The delay of 100 ms keeps this upload under way while the user goes back. The wait of 200 ms
  // below lets it arrive after `drop`, when its url must not be recorded.
  server.answers(uploads, { attachment_full_url: 'https://x/unwanted.jpg' }, { method: 'POST', delay: 100 });
  await press('Use photo');
  act(() => void takeOwnWayBack());
  await act(() => new Promise(resolve => setTimeout(resolve, 200)));
  // The front is asked for again: had the late answer counted, the flow would be at the back by
  // now.
  await shoot('Front of your ID');
  server.answers(uploads, { attachment_full_url: 'https://x/wanted.jpg' }, { method: 'POST' });
  await press('Use photo');
  await shoot('Back of your ID');
  await press('Use photo');
  await press('Send for review');
  await waitFor(() =>
    expect(handedIn()).toMatchObject([[{ attachments: { id_1: { originalUrl: 'https://x/wanted.jpg' } } }]]),
  );
});

test('what is typed follows the rules of the country, and can be changed', async () => {
  open(newcomer, [card, bvn]);
  await press('Continue');
  await press('BVN');
  // Three digits break the second pattern, so nothing is submitted, and the message is the label
  // followed by the rule's `error_message`.
  fireEvent.changeText(await screen.findByLabelText('BVN'), '123');
  await press('Continue');
  expect(await screen.findByText('BVN has 11 digits.')).toBeOnTheScreen();
  fireEvent.changeText(screen.getByLabelText('BVN'), '22200011122');
  await press('Continue');
  // Matches the start only, because the button's accessible name goes on with the label and the
  // number typed.
  await press(/^Change/);
  fireEvent.changeText(await screen.findByLabelText('BVN'), '22200011133');
  await press('Continue');
  await press('Send for review');
  // The number typed last replaces the first, and a typed document is handed in without
  // attachments.
  await waitFor(() => expect(handedIn()).toEqual([[{ type: 'id', value: 'bvn', docInfo: { bvn: '22200011133' } }]]));
});

test('whoever types the number of a document sees the button that goes on', async () => {
  open(newcomer, [bvn]);
  await press('Continue');
  await press('BVN');
  await screen.findByLabelText('BVN');
  const { width, height } = Dimensions.get('window');
  // Takes 500 off the window for a keyboard; the layout is then worked out for the height that
  // remains.
  const aboveKeyboard = height - 500;
  const drawn = screen.toJSON() as unknown as Parameters<typeof layoutOf>[0];
  const { 'next-step': next } = await layoutOf(drawn, width, aboveKeyboard);
  // The lower edge of the button must lie within that height. If `next` is missing, the matcher
  // gets undefined and fails too.
  expect(next && next.top + next.height).toBeLessThanOrEqual(aboveKeyboard);
});

test('whoever refuses the camera can allow it later, or verify without it', async () => {
  mockPermission = 'blocked';
  // The document is already awaiting review, so the flow opens at the face, where the refusal
  // shows at once.
  open({ ...newcomer, document_statuses: { id: 'awaiting_review', liveness_detection_face: 'empty' } });
  expect(await screen.findByText("We can't use your camera")).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Verify in another way' })).toBeEnabled();
  // The mock reads the variable at each request, so the retry gets the new answer without
  // rendering anew.
  mockPermission = 'granted';
  await press('Try again');
  expect(await screen.findByText('Look into the circle')).toBeOnTheScreen();
});

// Only the face was rejected while the document is verified, so sending again leads straight to
// the face and asks for no document.
test('whoever was refused reads why, and repeats that step alone', async () => {
  open({
    doc_status: 'rejected',
    document_statuses: { id: 'verified', liveness_detection_face: 'rejected' },
    document_reasons: { liveness_detection_face: 'Take off your hat.' },
  });
  expect(await screen.findByText(/Take off your hat/)).toBeOnTheScreen();
  await press('Send again');
  expect(await screen.findByText('Look into the circle')).toBeOnTheScreen();
});
