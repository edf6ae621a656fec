/*
 * Tests the choice of a product at three levels: the schedule as a plain function, the whole way
 * from the server's answer to the drawn link, and the conditions under which a product is offered.
 * The last group passes an identifier to the container, so it needs neither a schedule nor a
 * server answer.
 */
import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { setEnvConfig } from '@/core/env/globals';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { HomeProductSection, ProductWidgetLoader, productWidgetFeature } from '.';
import { getActiveProductWidget } from './activeWidget';
import { ProductWidgetContainer } from './ProductWidgetContainer';
import type { ProductWidgetData } from './records';

// Replaces the flag with a plain object, which the last test can then change.
jest.mock('@/navigation/menus/isArtuvoProjectsFeatureEnabled', () => ({ isArtuvoProjectsFeatureEnabled: true }));

const weekdays = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'];
/** The same every day: in which zone the test runs does not matter. */
const data = (today: unknown, content: ProductWidgetData['content'] = []): ProductWidgetData => ({
  content,
  schedule: {
    schedule: Object.fromEntries(weekdays.map(day => [day, typeof today === 'string' ? today : JSON.stringify(today)])),
  },
});

// Without this the fixed clock and the fixed toISOString would reach into later tests.
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const morning = { '08:00-12:00': 'homepage_widget_swap' };
// Both ends are excluded: at 08:00:00 the start is not smaller than the time, one second later it
// is. At 11:00 two slots run and the later key wins. For 23:00-01:00 the time 23:30:00 is past the
// start but not below 01:00:00, so nothing is advertised.
test.each([
  ['08:00:00', morning, undefined],
  ['08:00:01', morning, 'homepage_widget_swap'],
  ['11:59:59', morning, 'homepage_widget_swap'],
  ['12:00:00', morning, undefined],
  ['11:00:00', { ...morning, '10:00-14:00': 'homepage_pool_list' }, 'homepage_pool_list'],
  ['23:30:00', { '23:00-01:00': 'homepage_widget_swap' }, undefined],
])('at %s UTC the schedule %j advertises %s', (time, today, expected) => {
  jest.useFakeTimers({ now: new Date(`2027-01-04T${time}Z`) });
  expect(getActiveProductWidget(data(today))?.identifier).toBe(expected);
  // Missing content gives null even inside a slot, unlike the empty list, which falls back to the
  // app's own words.
  expect(getActiveProductWidget({ ...data(today), content: undefined })).toBeNull();
});

test('a schedule that cannot be read advertises nothing', () => {
  const report = jest.spyOn(console, 'error').mockImplementation();
  // A string passes through the helper unchanged, so JSON.parse meets text that is not JSON and
  // throws.
  expect(getActiveProductWidget(data('no record'))).toBeNull();
  expect(report).toHaveBeenCalled();
});

test('the product of the hour leads to its page, in the words of the operator', async () => {
  setEnvConfig({ serverEnv: { swap_landing_published: true } });
  const always = { '00:00-23:59': 'homepage_widget_swap' };
  server.answers(
    '/api/v1/product_widgets',
    data(always, [{ identifier: 'homepage_widget_swap', title: 'Swap for free today', sub_title: 'Until midnight' }]),
  );
  // Fixes just the text from which the hour is cut, here 10:00:00, and leaves the timers real for
  // the waiting below.
  jest.spyOn(Date.prototype, 'toISOString').mockReturnValue('2027-01-04T10:00:00.000Z');
  renderApp(
    <ProductWidgetLoader>
      <Text>Products</Text>
      <HomeProductSection />
    </ProductWidgetLoader>,
    productWidgetFeature,
  );
  expect(await screen.findByText('Swap for free today')).toBeOnTheScreen();
  expect(screen.getByRole('link')).toHaveTextContent(/Until midnight/);
});

test.each([
  ['homepage_widget_express', { vantorix_express_enabled: true }],
  ['homepage_reward_center', { published_features: { reward_center: true } }],
  ['homepage_pool_list', { published_features: { amm_pool: true } }],
] as const)('%s is advertised once it is open', (identifier, opened) => {
  // The closed state comes first and proves that it is the setting that brings the link.
  // Unmounting keeps the two renders apart.
  for (const [serverEnv, links] of [
    [{}, 0],
    [opened, 1],
  ] as const) {
    setEnvConfig({ serverEnv });
    renderApp(<ProductWidgetContainer identifier={identifier} />, productWidgetFeature);
    expect(screen.queryAllByRole('link')).toHaveLength(links);
    screen.unmount();
  }
});

test.each([
  [true, 1],
  [false, 0],
])('creative projects are advertised only where they may be sold: %s', (isArtuvoProjectsFeatureEnabled, links) => {
  // Works after the import because the condition in products.ts reads the flag when it is called.
  Object.assign(jest.requireMock('@/navigation/menus/isArtuvoProjectsFeatureEnabled'), {
    isArtuvoProjectsFeatureEnabled,
  });
  renderApp(<ProductWidgetContainer identifier="homepage_artuvo_launchpad" />, productWidgetFeature);
  expect(screen.queryAllByRole('link')).toHaveLength(links);
});
