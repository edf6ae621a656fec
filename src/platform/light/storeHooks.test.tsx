/*
 * Runs the same tests against react-redux and against the light hooks, so that the package itself
 * shows what is expected. One test counts how often a component draws while the store changes,
 * another compares pairs of values. The last one reads the source of the app and checks that each
 * hook imported from the package by name also exists here.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import * as fromPackage from 'react-redux';
import { createStore } from 'redux';
import * as light from './storeHooks';

interface State {
  prices: Record<string, string>;
  offers: number[];
}
const first: State = { prices: { btc: '100', eth: '10' }, offers: [1, 2, 3] };
/**
 * Redux sends an action of its own when the store is made; its type is not "change", so the state
 * begins as `first`.
 */
const reducer = (state: State = first, { type, ...change }: { type: string } & Partial<State>) =>
  type === 'change' ? { ...state, ...change } : state;

describe.each([
  ['the package', fromPackage],
  ['the stand-in', light as unknown as typeof fromPackage],
])('%s', (_, { Provider, useDispatch, useSelector, useStore, shallowEqual }) => {
  test('draws what is in the store, and again only when that changes', () => {
    const store = createStore(reducer);
    const drawn: string[] = [];
    function Price({ coin }: { coin: string }) {
      const price = useSelector((state: State) => state.prices[coin]);
      // The filter makes a new array each time. Only `shallowEqual` keeps a change of other offers
      // from drawing again.
      const small = useSelector((state: State) => state.offers.filter(id => id < 3), shallowEqual);
      const isSame = useStore() === (store as unknown) && useDispatch() === store.dispatch;
      drawn.push(`${price} ${small} ${isSame}`);
      return <Text>{price}</Text>;
    }
    const page = (coin: string) => (
      <Provider store={store}>
        <Price coin={coin} />
      </Provider>
    );
    const change = (more: Partial<State>) => act(() => void store.dispatch({ type: 'change', ...more }));

    const { rerender, unmount } = render(page('btc'));
    // 1, 2, 3 becomes 1, 2, 4, yet both leave 1, 2 after the filter: nothing is drawn.
    change({ offers: [1, 2, 4] });
    change({ prices: { btc: '101', eth: '10' } });
    rerender(page('eth'));
    expect(screen.getByText('10')).toBeOnTheScreen();
    change({ offers: [2] });
    unmount();
    // After unmounting, no selector may cause another draw, so the list ends with four entries.
    change({ prices: {} });
    expect(drawn).toEqual(['100 1,2 true', '101 1,2 true', '10 1,2 true', '10 2 true']);
  });

  // The less obvious pairs: an undefined entry differs from an absent one, NaN equals itself, and
  // two empty arrays one level down are different objects.
  test.each([
    [{ a: 1 }, { a: 1 }, true],
    [{ a: 1 }, { a: 1, b: undefined }, false],
    [{ a: undefined }, { b: undefined }, false],
    [[1, Number.NaN], [1, Number.NaN], true],
    [[[]], [[]], false],
    [null, {}, false],
    ['a', 'a', true],
  ])('compares %j with %j', (a, b, isEqual) => expect(shallowEqual(a, b)).toBe(isEqual));
});

test('the stand-in has all that our code takes from the package', () => {
  const source = join(__dirname, '../..');
  const files = readdirSync(source, { recursive: true, encoding: 'utf8' }).filter(name => /\.tsx?$/.test(name));
  const taken = files.flatMap(name => {
    const lists = readFileSync(join(source, name), 'utf8').matchAll(/^import \{([^}]+)\} from 'react-redux'/gm);
    return [...lists].flatMap(([, list = '']) => list.split(',').map(one => one.trim()));
  });
  // Names marked with `type` are gone at run time, so the keys of the module cannot contain them.
  expect(Object.keys(light)).toEqual(
    expect.arrayContaining([...new Set(taken)].filter(name => !name.startsWith('type '))),
  );
});
