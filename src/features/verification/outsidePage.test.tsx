/*
 * Checks that a load error takes the WebView off the page, and that pressing "Try again" brings it
 * back.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderApp } from '@/testing/renderApp';
import { OutsidePage } from './OutsidePage';

test('a page that a broken line kept away says so, and can be asked for again', () => {
  renderApp(<OutsidePage address="https://checks.test/" title="Your face" />);
  // A function, so that each expectation looks at the tree as it is then.
  const page = () => screen.UNSAFE_queryByType('WebView' as never);

  fireEvent(page() as never, 'error', { nativeEvent: {} });
  expect(page()).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(page()).not.toBeNull();
});
