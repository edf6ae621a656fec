import { fireEvent, screen } from '@testing-library/react-native';
import { openPage } from '@/testing/openPage';
import * as page from '.';

test('a stranger is led in under the name of the campaign, a user is not asked', () => {
  const { moves } = openPage(page);
  fireEvent.press(screen.getByRole('button', { name: 'Create account with your email' }));
  expect(moves).toMatchObject([{ type: 'root.login', query: { utm_medium: '221031_ac' } }]);
  screen.unmount();

  openPage(page, {}, {});
  expect(screen.queryByRole('button', { name: /^Create account/ })).toBeNull();
});

test('an activity leads to its post, or says that it has still to come', () => {
  const { moves } = openPage(page);
  expect(screen.getByRole('button', { name: 'Coming soon' })).toBeDisabled();
  fireEvent.press(screen.getByRole('button', { name: 'Join in' }));
  expect(moves).toMatchObject([{ type: 'root.postDetails', payload: { id: 116303 }, query: { ref: '5647553' } }]);
});
