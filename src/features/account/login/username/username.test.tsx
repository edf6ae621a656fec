/*
 * Tests the form's view alone, with a mock in place of the dispatch, so the server's refusal is
 * simply a prop.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderApp } from '@/testing/renderApp';
import { LoginUsernameView } from './LoginUsernameView';

const WRONG = /^Use 3 to 20/;

test('nothing moves under the finger that goes from the name to the terms; a capital letter is no mistake', async () => {
  const create = jest.fn();
  renderApp(<LoginUsernameView error="This username is taken." submitting={false} onLogin={create} />);
  const name = screen.getByPlaceholderText('For example, linh_92');
  const send = () => fireEvent.press(screen.getByRole('button', { name: 'Create account' }));

  // The space is what breaks the rule here; the capital is lowered while typing.
  fireEvent.changeText(name, 'Linh 92');
  fireEvent(name, 'blur');
  // Passes only if no complaint appears within 100 ms of leaving the field; one appearing there
  // could push the checkbox away before the press.
  await expect(screen.findByText(WRONG, {}, { timeout: 100 })).rejects.toThrow();
  fireEvent.press(screen.getByTestId('policy-agreement-checkbox'));
  send();
  expect(await screen.findByText(WRONG)).toBeOnTheScreen();
  expect(screen.queryByText('This username is taken.')).toBeNull(); // that was another name

  fireEvent.changeText(name, 'Linh_92');
  send();
  await waitFor(() => expect(create.mock.lastCall?.[0]).toMatchObject({ username: 'linh_92', policy_agreement: true }));
});
