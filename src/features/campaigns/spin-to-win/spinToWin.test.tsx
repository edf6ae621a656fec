/*
 * Checks the popup about rewards and the way to the wheel on the whole page, then the rating
 * section by itself with three reviews from a fake server.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { publicReviewsFeature } from '@/features/company/public-reviews';
import { openPage } from '@/testing/openPage';
import { server } from '@/testing/server';
import * as page from '.';
import { Rating } from './Rating';

test('how a reward is received can be read before the first spin', async () => {
  const { moves } = openPage(page);
  fireEvent.press(screen.getByRole('button', { name: 'Detail on how to receive prize rewards' }));
  expect(await screen.findByText(/^Step 3: Within 24 hours/)).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'OK' }));
  expect(screen.queryByText(/^Step 3/)).toBeNull();

  // This button exists just in the native branch of the wheel's section; the presses before it
  // made no move, so its own is alone in the list.
  fireEvent.press(screen.getByRole('button', { name: 'LUCKY WHEEL' }));
  expect(moves).toEqual([{ type: 'root.spinToWinWheel' }]);
});

test('customers speak for themselves, two at a time; without them nobody does', async () => {
  // The section is opened without its page, so the feature it needs is named here.
  const features = [publicReviewsFeature];
  const review = (author_name: string) => ({ review_url: `/${author_name}`, author_name, score: 90, content: 'Fine.' });
  server.answers('/api/v1/public_reviews', { public_reviews: ['Amaka', 'Sipho', 'Lerato'].map(review), meta: {} });
  openPage({ default: Rating, features });
  // The answer is not there yet, and without reviews even the heading is left out.
  expect(screen.queryByText('They trusted us')).toBeNull();
  expect(await screen.findByText('Sipho')).toBeOnTheScreen();
  // Three reviews at two per step: the third waits for the button.
  expect(screen.queryByText('Lerato')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Show more' }));
  expect(screen.getByText('Lerato')).toBeOnTheScreen();
});
