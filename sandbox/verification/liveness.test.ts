/*
 * Plays a face check from the key that the outside service gives to the decision of the reviewers,
 * on one device or continued on another by link. The helpers look at it from both sides: the
 * running verification and the status of the face among the documents. Time passes only where a
 * test advances the clock.
 */
import { useExchange } from '../testing';

const exchange = useExchange();

const LIVENESS = '/api/v1/liveness_verifications';
/**
 * Like the page of the service, this asks without a session and names the user in the body.
 */
const keyFor = async (username: string, service = 'liveness') =>
  (await exchange.as()('POST', `/sandbox/${service}/keys`, { username })).body.key;
const current = async () => (await exchange.as('diya')('GET', `${LIVENESS}/current`)).body.verification;
const faceStatus = async () =>
  (await exchange.as('diya')('GET', '/api/v1/users/document')).body.user_document.document_statuses
    .liveness_detection_face;

test('a face that was seen goes to the reviewers after a while; its key counts once, and for nobody else', async () => {
  const diya = exchange.as('diya');
  const key = await keyFor('diya');
  // A stranger's attempt is refused and must not use the key up, since its owner succeeds right
  // after.
  expect((await exchange.as('nam')('POST', `${LIVENESS}/${key}`)).status).toBe(422);
  expect((await diya('POST', `${LIVENESS}/${key}`)).status).toBe(200);
  expect((await diya('POST', `${LIVENESS}/${key}`)).status).toBe(422);
  expect(await current()).toMatchObject({ identity_access_key: key });
  expect(await faceStatus()).toBe('empty');

  // The check ends after 3 seconds and the review 7 seconds later, so both states can be seen
  // apart.
  exchange.sandbox.clock.advance(3000);
  expect(await current()).toBeNull();
  expect(await faceStatus()).toBe('awaiting_review');
  exchange.sandbox.clock.advance(7000);
  expect(await faceStatus()).toBe('verified');
});

test('a service that breaks down leaves its key, and the face can be shown again', async () => {
  await exchange.operate('fail-face-check');
  // The switch breaks one check only: the first round ends in "error", the second leaves no
  // running verification and so no status.
  for (const status of ['error', undefined]) {
    await exchange.as('diya')('POST', `${LIVENESS}/${await keyFor('diya')}`);
    exchange.sandbox.clock.advance(5000);
    expect((await current())?.status).toBe(status);
  }
});

test('another device goes on with a link alone, and what fails there counts here', async () => {
  const diya = exchange.as('diya');
  const stranger = exchange.as();
  // The last part of the link is all that the other device has to know.
  const token = (await diya('POST', `${LIVENESS}/pre_build`)).body.url.split('/').at(-1);
  const challenge = `/api/v1/liveness_challenges/${token}`;
  await stranger('POST', `${challenge}/fail`);
  expect((await diya('GET', `${LIVENESS}/continuous_failed_count`)).body).toEqual({ continuous_failed_count: 1 });

  await stranger('POST', `${challenge}/${await keyFor('diya')}`);
  // The failure counted before is gone: a key handed in sets the count from 1 back to 0.
  expect((await stranger('GET', challenge)).body).toMatchObject({
    verification: { status: 'verifying' },
    continuous_failed_count: 0,
    user: { username: 'diya' },
    user_document: { document_statuses: { liveness_detection_face: 'empty' } },
  });
  expect((await stranger('GET', '/api/v1/liveness_challenges/GUESSED')).status).toBe(404);
  // One millisecond more than an hour.
  exchange.sandbox.clock.advance(3600_001); // whoever finds the link later has nothing of it
  expect((await stranger('GET', challenge)).status).toBe(404);
});
