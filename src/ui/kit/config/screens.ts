import { useWindowDimensions } from 'react-native';
import { useConfigResponsive } from './ConfigProvider';
import type { DEFAULT_RESPONSIVE_CONFIGS } from './defaults';

export type Breakpoint = keyof typeof DEFAULT_RESPONSIVE_CONFIGS.breakpoints;

const useIsAtLeast = (name: Breakpoint) => {
  const { breakpoints } = useConfigResponsive();
  return useWindowDimensions().width >= breakpoints[name];
};

export const useSmScreen = () => useIsAtLeast('sm');
export const useMdScreen = () => useIsAtLeast('md');
export const useLgScreen = () => useIsAtLeast('lg');
export const useXlScreen = () => useIsAtLeast('xl');
