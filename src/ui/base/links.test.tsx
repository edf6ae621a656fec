/*
 * Tests of links alone, around a button and within a sentence. What the store is sent and what a
 * click handler does land in one shared array, so that their order can be compared. That store is
 * a stub with nothing but dispatch, put in place before each test and taken away after it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { NativeAppActions } from '@/core/app-state/actions';
import { type AppStore, assignStore } from '@/core/store/current';
import { Link } from '../classic/Link';
import { PlainText } from '../classic/PlainText';
import { VButton } from '../classic/VButton';
import { VText } from '../kit/VText';
import { ExternalLink } from '../shared/ExternalLink';

const events: unknown[] = [];
beforeEach(() => {
  // Emptied in place, since the stub and the handlers push into this very array.
  events.length = 0;
  assignStore({ dispatch: (action: unknown) => events.push(action) } as unknown as AppStore);
});
afterEach(() => assignStore(undefined));

test('a link out of the app is opened once, by the shell, before anything else happens', () => {
  const onClick = jest.fn(() => events.push('clicked'));
  render(
    <ExternalLink href="https://example.com/?a=1" onClick={onClick}>
      The guide
    </ExternalLink>,
  );
  fireEvent.press(screen.getByRole('link', { name: 'The guide' }));
  // Equality of the whole array proves the order and also that neither event came twice.
  expect(events).toEqual([NativeAppActions.openLinkInApp('https://example.com/?a=1'), 'clicked']);
});

test('a button inside a link leaves the press to the link and keeps its colours', () => {
  const follow = jest.fn();
  render(
    <>
      <Link onClick={follow}>
        <VButton testID="inside">Pay</VButton>
      </Link>
      <VButton testID="alone">Pay</VButton>
    </>,
  );
  // The press would end at a second press target.
  expect(screen.getAllByRole('button')).toEqual([screen.getByTestId('alone')]);
  // The inner button is no press target, so the press has to reach the link around it, and only
  // once.
  fireEvent.press(screen.getByTestId('inside'));
  expect(follow).toHaveBeenCalledTimes(1);
  // The button that stands alone serves as the measure, so no colour is written down here.
  const { backgroundColor } = StyleSheet.flatten(screen.getByTestId('alone').props.style);
  expect(screen.getByTestId('inside')).toHaveStyle({ backgroundColor });
});

// Both text components have to take a link among their children, so the same sentence runs through
// each.
test.each([
  ['kit', VText],
  ['component layer', PlainText],
])('a link in a text of the %s flows with the sentence', (_family, Text) => {
  render(
    <Text testID="sentence">
      {'Read '}
      <Link onClick={() => {}}>the terms</Link>
      {' first.'}
    </Text>,
  );
  expect(screen.getByTestId('sentence')).toHaveTextContent('Read the terms first.');
});
