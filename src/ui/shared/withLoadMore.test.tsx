/*
 * Leads one wrapped list through its life by drawing it again with other props: first load,
 * failure, a page, loading more, another failure and the end. What `onLoad` was asked for shows
 * which page the wrapper takes to be next.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { type GrowingList, withLoadMore } from './withLoadMore';

const Courses = withLoadMore({ testID: 'more-courses' })(({ courses }: GrowingList & { courses: string[] }) => (
  <Text>{courses.join() || 'no courses'}</Text>
));

test('a list grows by a page with each press until there are no more, and a page that failed is asked for again', () => {
  const onLoad = jest.fn();
  const show = (courses: string[], state: Partial<GrowingList>) =>
    screen.rerender(<Courses courses={courses} loadMoreText="Show more" onLoad={onLoad} {...state} />);
  const more = () => screen.queryByRole('button', { name: 'Show more' });
  const meta = { current_page: 1, total_pages: 3 };

  // With neither data nor a state given, drawing it is enough to ask for page 1.
  render(<Courses courses={[]} loadMoreText="Show more" onLoad={onLoad} />);
  expect(onLoad.mock.calls).toEqual([[{ page: 1 }]]);
  // While the first page is on its way, the list must not claim to be empty.
  show([], { loading: true });
  expect(screen.queryByText('no courses')).toBeNull();

  show([], { error: 'The server is away' });
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(onLoad.mock.calls.slice(1)).toEqual([[{ page: 1 }]]);

  show(['a', 'b'], { meta });
  fireEvent.press(screen.getByTestId('more-courses'));
  expect(onLoad).toHaveBeenLastCalledWith({ page: 2 });

  show(['a', 'b'], { meta, loading: true });
  expect(screen.getByText('a,b')).toBeOnTheScreen();
  expect(more()).toBeDisabled();

  // `current_page` is still 1 after the failure, so the press asks for page 2 once more.
  show(['a', 'b'], { meta, error: 'The server is away' });
  expect(screen.getByText('The server is away')).toBeOnTheScreen();
  fireEvent.press(more() as NonNullable<ReturnType<typeof more>>);
  expect(onLoad.mock.calls.slice(2)).toEqual([[{ page: 2 }], [{ page: 2 }]]);

  // Page 2 of 3 would leave one to load, but a `next_page` of null ends the list.
  show(['a', 'b', 'c'], { meta: { current_page: 2, total_pages: 3, next_page: null } });
  expect(more()).toBeNull();
});
