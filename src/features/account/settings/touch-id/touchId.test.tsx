/*
 * Runs the touch ID page against a faked server, a faked biometric prompt and the web versions of
 * the keychain modules. The tests follow a key from the server's answer into the keychain and back
 * out as a one-time code, then cover the ways it can stop: a refused prompt, a keychain that fails
 * to write, and a user without the authenticator.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { biometricsFeature } from '@/core/biometrics/feature';
import { oneTimeCode } from '@/core/biometrics/oneTimeCode';
import { setCurrentUser } from '@/core/session/actions';
import { currentUserSlice } from '@/core/session/slice';
import { authenticate, isBiometrySupported } from '@/platform/biometrics';
import { keychain } from '@/platform/keychain';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import TouchIdPage, { features } from '.';

jest.mock('@/platform/biometrics', () => ({ isBiometrySupported: jest.fn(), authenticate: jest.fn() }));
jest.mock('@/platform/keychain', () => jest.requireActual('@/platform/keychain.web'));
jest.mock('@/platform/guardedSecrets', () => jest.requireActual('@/platform/guardedSecrets.web'));

const secret = 'GEZDGNBVGY3TQOJQGEZDGNBVGY3TQOJQ';
const me = { id: 3, username: 'thandi', authenticator_enabled: true };

// Set again before each test, so the refusal that one test gives to authenticate does not reach
// the next.
beforeEach(() => {
  jest.mocked(isBiometrySupported).mockResolvedValue('TouchID');
  // Resolving means that the user was recognised; a rejection means the opposite.
  jest.mocked(authenticate).mockResolvedValue();
  server.answers('/api/v1/touch_id/enable', { secret }, { method: 'POST' });
  server.answers('/api/v1/touch_id/disable', true, { method: 'POST' });
});

function open(user = {}) {
  const { store } = renderApp(<TouchIdPage />, { slices: [currentUserSlice] }, biometricsFeature, ...features);
  act(() => void store.dispatch(setCurrentUser({ ...me, ...user })));
  return store;
}
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
const sent = () => server.requests.filter(({ method }) => method === 'POST').map(({ path }) => path);

async function turnOn() {
  await press('Turn on fingerprint or face');
  fireEvent.changeText(await screen.findByLabelText('Authenticator code'), '123456');
  await press('Turn on');
}

test('the key goes into the keychain and nowhere else, and one touch turns it off again', async () => {
  const store = open();
  await turnOn();
  expect(await screen.findByText('On')).toBeOnTheScreen();
  expect((await keychain.read('secret_3'))?.secret).toBe(secret);
  // The whole state is searched as text, so a copy of the key in any slice would fail here.
  expect(JSON.stringify(store.getState())).not.toContain(secret);

  await press('Turn off fingerprint or face');
  expect(await screen.findByText('Off')).toBeOnTheScreen();
  // Nobody typed this code: it is worked out from the kept key, which is why turning off takes a
  // single press.
  expect(server.requests.at(-1)?.body).toMatchObject({ authy_code: oneTimeCode(secret) });
  await waitFor(async () => expect(await keychain.read('3')).toBeUndefined());
});

test('who is not recognised is not asked for a code', async () => {
  jest.mocked(authenticate).mockRejectedValue(new Error('cancelled'));
  open();
  await press('Turn on fingerprint or face');
  // Waiting for the button to be usable again lets the refusal be dealt with first; the field is
  // also absent before anything has happened.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Turn on fingerprint or face' })).toBeEnabled());
  expect(screen.queryByLabelText('Authenticator code')).not.toBeOnTheScreen();
});

test('a key that this phone could not keep is of no use: touch id goes off again', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  // Only the first write fails.
  jest.spyOn(keychain, 'write').mockRejectedValueOnce(new Error('locked'));
  open();
  await turnOn();
  // The order matters: the server had already turned it on, so it has to be told to turn it off.
  await waitFor(() => expect(sent()).toEqual(['/api/v1/touch_id/enable', '/api/v1/touch_id/disable']));
  expect(screen.getByText('Off')).toBeOnTheScreen();
});

test('the authenticator comes first', async () => {
  open({ authenticator_enabled: false });
  expect(await screen.findByRole('button', { name: 'Turn on the authenticator app' })).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Turn on fingerprint or face' })).not.toBeOnTheScreen();
});
