/*
 * Checks which sections components get under one or two `ConfigProvider`s, and on which side of
 * the `md` breakpoint a window width falls.
 */
import { render, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Dimensions } from 'react-native';
import { ConfigProvider, useConfig, useConfigColors } from './ConfigProvider';
import { COLORS } from './colors';
import { DEFAULT_CONFIG, DEFAULT_STEPPER_CONFIGS, type KitConfig } from './defaults';
import { getHexColor } from './getHexColor';
import { useMdScreen } from './screens';

/**
 * Reads both sections with the real hooks from a component rendered inside `wrapper`, so the
 * result is what a kit component would get there.
 */
const sectionsUnder = (wrapper: (props: { children: ReactNode }) => ReactNode) =>
  renderHook(() => ({ colors: useConfigColors(), stepper: useConfig('stepper') }), { wrapper }).result.current;

test('a section that is given replaces the default as a whole; an empty value is none', () => {
  const { colors, stepper } = sectionsUnder(({ children }) => (
    <ConfigProvider colors={{ white: '#fefefe' }} stepper={null as unknown as KitConfig['stepper']}>
      {children}
    </ConfigProvider>
  ));
  expect(colors).toEqual({ white: '#fefefe' });
  // `primaryA` is a kit name, so its lack in the given table means no value; the component layer
  // isn't asked.
  expect(getHexColor(colors, 'primaryA')).toBeUndefined();
  // `null` is falsy, so the provider keeps the default, and `toBe` shows that it is the same
  // object.
  expect(stepper).toBe(DEFAULT_STEPPER_CONFIGS);
});

test('a provider inside another starts from the defaults again', () => {
  // The inner provider is given only `stepper`, so its `colors` can come from the defaults or from
  // the outer one; the test tells which.
  const { colors } = sectionsUnder(({ children }) => (
    <ConfigProvider colors={{ white: '#fefefe' }}>
      <ConfigProvider stepper={DEFAULT_CONFIG.stepper}>{children}</ConfigProvider>
    </ConfigProvider>
  ));
  expect(colors).toBe(COLORS);
});

test.each([
  [768, true],
  [767, false],
])('a window %i wide is at least medium: %s', (width, expected) => {
  const window = { width, height: 800, scale: 1, fontScale: 1 };
  // Has to be in place before the render, which reads the width.
  const get = jest.spyOn(Dimensions, 'get').mockReturnValue(window);
  const seen: boolean[] = [];
  const Probe = () => {
    seen.push(useMdScreen());
    return null;
  };
  render(<Probe />);
  expect(seen.at(-1)).toBe(expected);
  get.mockRestore();
});
