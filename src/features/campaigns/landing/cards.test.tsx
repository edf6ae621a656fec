/*
 * Checks that cards appear step by step and that the button goes once none are left.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Cards } from './Cards';

test('a small screen shows a few cards at a time', () => {
  render(
    <Cards step={3}>
      {[1, 2, 3, 4].map(at => (
        <Text key={at}>Card {at}</Text>
      ))}
    </Cards>,
  );
  expect(screen.getAllByText(/^Card/)).toHaveLength(3);
  // A second page allows 2 * 3 = 6 cards, more than the 4 there are.
  fireEvent.press(screen.getByRole('button', { name: 'Show more' }));
  expect(screen.getAllByText(/^Card/)).toHaveLength(4);
  expect(screen.queryByRole('button', { name: 'Show more' })).toBeNull();
});
