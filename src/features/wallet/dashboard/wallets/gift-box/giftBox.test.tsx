/*
 * Follows one box from a refused request to an opened link, through the real slice and routine,
 * with the server's answers set by the test and openURL replaced by a mock.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { jstorage } from '@/core/storage';
import { openURL } from '@/platform/openURL';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import GiftBoxButton, { giftBox, watchGiftBox } from '.';

jest.mock('@/platform/openURL', () => ({ openURL: jest.fn() }));

const feature = { slices: [giftBox], routines: { watchGiftBox } };
const press = () => fireEvent.press(screen.getByRole('button', { name: 'Rewards' }));

test('a box that did not come is asked for again by a press, and then opened', async () => {
  // Set before rendering, because the button asks for the box as soon as it mounts.
  server.refuses('/api/v1/gift_boxes', 'Closed for an hour.');
  const { store } = renderApp(<GiftBoxButton />, feature);
  await waitFor(() => expect(giftBox.select(store.getState()).error).toBe('Closed for an hour.'));
  const link = 'https://gifts.test/7';
  server.answers('/api/v1/gift_boxes', { link });
  press();
  // There was no link at the time of this press, so it sent a request instead.
  expect(openURL).not.toHaveBeenCalled();
  await waitFor(() => expect(giftBox.select(store.getState()).loaded).toBe(true));
  // The same press now finds the loaded link and opens it.
  act(press);
  expect(openURL).toHaveBeenCalledWith(link);
  expect(jstorage.get('giftBox')).toEqual({ link });
});
