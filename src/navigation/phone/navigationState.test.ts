/*
 * Checks how the focused route is found in nested states and how a state is reset to a given route
 * without touching the original.
 */
import { getCurrentRoute, resetNavigationState } from './navigationState';

/**
 * The last name is the focused route. The known names stay the same three, so 'menu' can be valid
 * without being open.
 */
const stack = (...names: string[]) => ({
  index: names.length - 1,
  routeNames: ['tabs', 'trade', 'menu'],
  routes: names.map(name => ({ name })),
});

test('the route that the user looks at is the innermost one', () => {
  // Index 1 outside picks 'trade', whose own state leads on to 'offer'.
  const inner = { index: 0, routes: [{ name: 'offer' }] };
  expect(getCurrentRoute({ index: 1, routes: [{ name: 'tabs' }, { name: 'trade', state: inner }] })?.name).toBe(
    'offer',
  );
  expect(getCurrentRoute(undefined)).toBeNull();
});

test.each([
  [
    'a route that is open is gone back to',
    stack('tabs', 'trade', 'menu'),
    'trade',
    { names: ['tabs', 'trade'], index: 1 },
  ],
  ['a route that is closed stands alone', stack('tabs'), 'menu', { names: ['menu'], index: 0 }],
  ['without a state to change nothing happens', undefined, 'menu', undefined],
])('%s', (_, state, first, expected) => {
  const before = JSON.stringify(state);
  // The same name twice: the first pass brings the route to the front, the second finds it there
  // and adds the parameters.
  const after = resetNavigationState(state, first, first, { id: 1 });
  expect(after && { names: after.routes.map(route => route.name), index: after.index }).toEqual(expected);
  expect(after?.routes.at(-1)?.params).toEqual(expected && { id: 1 });
  expect(JSON.stringify(state)).toBe(before);
});
