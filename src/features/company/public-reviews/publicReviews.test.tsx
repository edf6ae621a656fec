/*
 * Checks the two helpers as plain functions and the grid by rendering it, with no store around it.
 */
import { render, screen } from '@testing-library/react-native';
import { PublicReviewsGrid } from './PublicReviewsGrid';
import { pickWithRequiredStats } from './pickWithRequiredStats';
import type { PublicReview } from './records';
import { starsFor } from './Stars';

// Both limits belong to the lower step: exactly 90 gives 4.5 and exactly 80 gives 4. A missing
// score counts as 0 and gets the lowest step.
test.each([
  [100, 5],
  [90.5, 5],
  [90, 4.5],
  [80.5, 4.5],
  [80, 4],
  [35, 4],
  [undefined, 4],
])('a rating of %s is %s stars', (score, stars) => expect(starsFor(score)).toBe(stars));

test('only sites that tell both their rating and its number of reviews are named', () => {
  const trustpilot = { avg_score: 94, total_items: 1840, company_page_url: '/trustpilot' };
  // Facebook has a rating but no total, so it is dropped.
  expect(pickWithRequiredStats({ facebook: { avg_score: 90 }, trustpilot })).toEqual({ trustpilot });
  expect(pickWithRequiredStats(null)).toEqual({});
});

test('nine reviews stand on three slides, each with a way to where it was written', () => {
  // The records have no score or source, hence the cast.
  const reviews = Array.from({ length: 9 }, (_, at) => ({
    review_url: `https://reviews.test/${at}`,
    author_name: 'Ngozi',
    content: `<b>Review ${at}</b>`,
  })) as PublicReview[];
  render(<PublicReviewsGrid reviews={reviews} />);
  expect(screen.getAllByTestId('reviews-slide')).toHaveLength(3);
  expect(screen.getAllByRole('link')).toHaveLength(9);
  // The tags are expected on the screen as characters: the item prints the content as text and
  // does not render it as HTML.
  expect(screen.getByText('<b>Review 8</b>')).toBeOnTheScreen();
});
