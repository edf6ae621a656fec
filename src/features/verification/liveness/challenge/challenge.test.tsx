/*
 * Walks somebody through a challenge on another device, from the link to the result, with the
 * server answering by path and the service's page mocked. The mock keeps the props that WebPage
 * got last, so a test can read the address that was opened and speak as the page through
 * onMessage. Server answers are set before the step that asks for them.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setEnvConfig } from '@/core/env/globals';
import type { WebPageProps } from '@/platform/webPageRecord';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { livenessFeature } from '../feature';
import type { LivenessChallenge } from '../records';
import { challengeFeature } from './feature';
import { LivenessChallengePage } from './LivenessChallengePage';

/**
 * Holds the props of the last rendered WebPage; undefined until a sheet with the service's page
 * has been drawn, hence the optional chaining below.
 */
let page: WebPageProps | undefined;
jest.mock('@/platform/WebPage', () => ({
  WebPage(props: WebPageProps) {
    page = props;
    return null;
  },
}));

const SERVICE = 'https://faces.test';
const PATH = '/api/v1/liveness_challenges/T1';

/**
 * A challenge on which nothing has happened yet; facts replace whole top-level fields, so a row
 * that gives user_document gives all of it.
 */
const challenge = (facts: Partial<LivenessChallenge> = {}): LivenessChallenge => ({
  verification: null,
  continuous_failed_count: 0,
  user: { id: 5, username: 'diya' },
  user_document: { document_statuses: { liveness_detection_face: 'empty' } },
  ...facts,
});
/**
 * The environment is set first, because the address of the service is built from its URL and
 * locale when the page is drawn.
 */
const open = (token = 'T1') => {
  setEnvConfig({ serverEnv: { locale: 'en', liveness_detection_service_url: SERVICE } });
  return renderApp(<LivenessChallengePage match={{ params: { token } }} />, livenessFeature, challengeFeature);
};

test('a stranger to this device goes on with their check here, and is sent back when it is done', async () => {
  server.answers(PATH, challenge());
  open();
  fireEvent.press(await screen.findByRole('button', { name: 'Start the face check' }));
  await waitFor(() => expect(page?.address).toContain('u=diya&rid=5'));

  // Both answers have to be there before the message: verify posts the key and then puts
  // fetchResultVerify, whose load must now find K1 instead of the null from above.
  server.answers(`${PATH}/K1`, true, { method: 'POST' });
  server.answers(PATH, challenge({ verification: { status: 'verifying', identity_access_key: 'K1' } }));
  const message = { eventName: 'ld_service.success', args: { identityAccessKey: 'K1' } };
  await act(async () => page?.onMessage?.(JSON.stringify(message), SERVICE));
  expect(await screen.findByText(/We're checking your video/)).toBeOnTheScreen();
  // The key travels in the path alone, so the request has no body.
  expect(server.requests).toContainEqual({ method: 'POST', path: `${PATH}/K1`, body: undefined });
});

test.each<[string, Partial<LivenessChallenge>, RegExp]>([
  ['accepted', { user_document: { document_statuses: { liveness_detection_face: 'verified' } } }, /all on this device/],
  [
    'refused for good',
    { user_document: { document_statuses: { liveness_detection_face: 'permanently_rejected' } } },
    /can't take new documents/,
  ],
  ['failed too often', { continuous_failed_count: 3 }, /verify in another way/],
  [
    'refused',
    {
      user_document: {
        document_statuses: { liveness_detection_face: 'rejected' },
        document_reasons: { liveness_detection_face: 'Your eyes were closed.' },
      },
    },
    /Your eyes were closed/,
  ],
])('a link to a check that was %s says so', async (_, facts, words) => {
  // The first load already brings the final state, so the words have to appear without a press of
  // any button.
  server.answers(PATH, challenge(facts));
  open();
  expect(await screen.findByText(words)).toBeOnTheScreen();
});

// The refusal's own message has to come through load and fetchResultVerifyError to the screen
// unchanged.
test('a link that leads nowhere says so', async () => {
  server.refuses('/api/v1/liveness_challenges/OLD', "This link doesn't work any more.", { status: 404 });
  open('OLD');
  expect(await screen.findByText("This link doesn't work any more.")).toBeOnTheScreen();
});
