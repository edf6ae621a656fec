/*
 * Runs the feature against a fake server, from the view's own first load to two refused ones. It
 * shows that places don't disturb each other.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { BackgroundImagesView, backgroundImagesFeature } from '.';
import { loadBackgroundImages } from './actions';

test('a place shows the pictures that it has, and none after a failure', async () => {
  server.answers('/api/v1/background_images', { top_image_url: '/hills.svg', bottom_image_url: '' });
  const { store } = renderApp(<BackgroundImagesView place="lending" />, backgroundImagesFeature);
  expect(await screen.findByTestId('background-top-image')).toBeOnTheScreen();
  // An empty address counts as no picture, so the bottom element is never rendered.
  expect(screen.queryByTestId('background-bottom-image')).toBeNull();

  server.refuses('/api/v1/background_images', 'Not now.');
  const load = (place: string) => act(() => void store.dispatch(loadBackgroundImages({ place })));
  load('elsewhere');
  // Waiting for the second request makes sure that the load for 'elsewhere' has begun before the
  // picture of 'lending' is checked.
  await waitFor(() => expect(server.requests).toHaveLength(2));
  expect(screen.getByTestId('background-top-image')).toBeOnTheScreen();
  // This load concerns the displayed place, whose record is emptied.
  load('lending');
  await waitFor(() => expect(screen.queryByTestId('background-top-image')).not.toBeOnTheScreen());
});
