/*
 * Renders the wrapper with its whole feature against a fake server, so that loading, drawing lots
 * and counting presses are tested together. Each draw needs a new rendering, because a poster
 * keeps its place for as long as it is mounted.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import PostPoster, { postPosterFeature, postPosterSlice } from '.';

const picture = async () => (await screen.findByTestId('post-poster-image')).props.source?.uri;

test('only places with a link are shown, each of them now and then, and a press is counted', async () => {
  const posters = {
    first_link: '',
    first_image_url: '/1.png',
    third_link: 'https://a.test',
    third_image_url: '/3.png',
  };
  server.answers('/api/v1/post_posters', posters);
  const { unmount } = renderApp(<PostPoster />, postPosterFeature);
  // The first place has a picture but an empty link, so the third is the only choice.
  expect(await picture()).toContain('/3.png');
  server.answers('/api/v1/click_statistics', true, { method: 'POST' });
  fireEvent.press(screen.getByRole('link'));
  await waitFor(() => expect(server.requests.at(-1)?.body).toMatchObject({ place: 'post_poster' }));
  unmount();

  server.answers('/api/v1/post_posters', { ...posters, first_link: 'https://b.test' });
  const draw = jest.spyOn(Math, 'random');
  // Two places are linked now: 0 times 2 gives index 0, the first, and 0.99 times 2 is rounded
  // down to 1, the third.
  for (const [chance, shown] of [
    [0, '/1.png'],
    [0.99, '/3.png'],
  ] as const) {
    draw.mockReturnValue(chance);
    const poster = renderApp(<PostPoster />, postPosterFeature);
    expect(await picture()).toContain(shown);
    poster.unmount();
  }
  draw.mockRestore();
});

test('without a poster nobody is told of a failure', async () => {
  server.refuses('/api/v1/post_posters', 'Closed for an hour.');
  const { store } = renderApp(<PostPoster />, postPosterFeature);
  // The message is kept in the state, but with `data` null nothing is drawn.
  const failed = { loading: false, loaded: false, data: null, error: 'Closed for an hour.' };
  await waitFor(() => expect(postPosterSlice.select(store.getState())).toEqual(failed));
  expect(screen.queryByText('Closed for an hour.')).toBeNull();
  expect(screen.queryByRole('link')).toBeNull();
});
