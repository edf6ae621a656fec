/*
 * Tests small shared pieces for showing data: loading states, price changes, table presses, page
 * numbers, deep equality and amounts. Each is checked through what it draws, calls or returns.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { pageNumbers } from '../base/pageNumbers';
import { VTable } from '../classic/VTable';
import { isDeepEqual } from './isDeepEqual';
import { PriceChangeDisplayer } from './PriceChangeDisplayer';
import { RichAmount } from './RichAmount';
import { type SimpleLoadingProps, withSimpleLoading } from './withSimpleLoading';

const Coins = withSimpleLoading(({ coins }: { coins: string[] }) => <Text>{coins.join()}</Text>, {
  skeleton: <Text>waiting</Text>,
  // Gives `false` for a list with entries, and then the component itself is drawn.
  whenEmpty: ({ coins }) => coins.length === 0 && <Text>no coins yet</Text>,
});

// The order of precedence: waiting beats an error, and so does "not found". A `loaded` that is
// passed as `undefined` means waiting, while one that is left out doesn't.
test.each<[SimpleLoadingProps, string]>([
  [{ loading: true, loaded: true, error: 'away' }, 'waiting'],
  [{ loaded: undefined }, 'waiting'],
  [{ loading: false, loaded: true, error: 'The server is away' }, 'The server is away'],
  [{ notFound: true, error: 'away' }, "We couldn't find this. It may be gone, or the link may be wrong."],
  [{ loading: false, loaded: true, error: false }, 'btc,eth'],
  [{ loading: false }, 'btc,eth'],
])('data with %j shows "%s"', (state, shown) => {
  render(<Coins coins={['btc', 'eth']} {...state} />);
  expect(screen.getByText(shown)).toBeOnTheScreen();
  // A state replaces the data and never stands beside it.
  if (shown !== 'btc,eth') expect(screen.queryByText('btc,eth')).toBeNull();
});

test('a list without entries says so; a failed load can be tried again', () => {
  const reload = jest.fn();
  const { rerender } = render(<Coins coins={[]} loaded />);
  expect(screen.getByText('no coins yet')).toBeOnTheScreen();
  rerender(<Coins coins={[]} error="The server is away" onReload={reload} />);
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(reload).toHaveBeenCalledTimes(1);
});

// The sign follows the rounded figure: -0.004 rounds to zero and loses its minus. For NaN nothing
// is drawn, so the query finds no element and the text is `undefined`.
test.each([
  [1.234, '+ 1.23%'],
  [-0.5, '- 0.50%'],
  [-0, '0.00%'],
  [-0.004, '0.00%'],
  [Number.NaN, undefined],
])('a change of %p reads %p', (change, text) => {
  render(<PriceChangeDisplayer percentageOfChange={change} />);
  expect(screen.queryByTestId('coin-price-change')?.props.children).toBe(text);
});

test('a cell without a press of its own leaves it to its row', () => {
  const openRow = jest.fn();
  const copy = jest.fn();
  render(
    <VTable>
      <VTable.Row onClick={openRow}>
        <VTable.Data>BTC</VTable.Data>
        <VTable.Data onClick={copy}>1,655</VTable.Data>
      </VTable.Row>
    </VTable>,
  );
  fireEvent.press(screen.getByText('BTC'));
  fireEvent.press(screen.getByText('1,655'));
  // One call each: the press on the second cell ran `copy` and didn't reach the row as well.
  expect([openRow.mock.calls.length, copy.mock.calls.length]).toEqual([1, 1]);
});

// `undefined` marks a gap. Page 50 has two neighbours on either side and one page at each end;
// page 1 still gets five numbers in a row. For page 4 of 8 only 7 would be left out, so it is
// shown instead of a gap.
test.each([
  [50, 100, [1, undefined, 48, 49, 50, 51, 52, undefined, 100]],
  [1, 100, [1, 2, 3, 4, 5, undefined, 100]],
  [4, 8, [1, 2, 3, 4, 5, 6, 7, 8]],
  [1, 1, [1]],
])('page %i of %i offers %j', (page, count, offered) => {
  expect(pageNumbers(page, count, 2, 1)).toEqual(offered);
});

// A key that holds `undefined` equals a missing one, NaN equals itself, and an empty array equals
// an empty object. `null` equals neither of them.
test.each([
  [{ a: { b: [1, Number.NaN] } }, { a: { b: [1, Number.NaN] } }, true],
  [{ a: undefined }, {}, true],
  [[], {}, true],
  [null, {}, false],
  [{ a: 1 }, { a: 1, b: 2 }, false],
  [{ a: null }, { a: {} }, false],
])('%j equals %j: %s', (a, b, expected) => {
  expect(isDeepEqual(a, b)).toBe(expected);
});

// Number and unit are separate elements with their own test IDs; 2 is shown with two decimals and
// the currency in capitals.
test('number and unit of an amount can look different', () => {
  render(<RichAmount amount={2} currency="usdt" amountBold />);
  expect(screen.getByTestId('amount')).toHaveTextContent('2.00');
  expect(screen.getByTestId('currency')).toHaveTextContent('USDT');
});
