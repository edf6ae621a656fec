import { useWindowDimensions } from 'react-native';
import { useConfigResponsive } from './ConfigProvider';
import type { DEFAULT_RESPONSIVE_CONFIGS } from './defaults';

type Breakpoint = keyof typeof DEFAULT_RESPONSIVE_CONFIGS.breakpoints;

const useIsAtLeast = (name: Breakpoint) => {
  const { breakpoints } = useConfigResponsive();
  return useWindowDimensions().width >= breakpoints[name];
};

/** Low windows, such as those of a page enlarged to 400 %, have no room for what stays in sight. */
export const useTallScreen = () => useWindowDimensions().height >= 480;

export const useSmScreen = () => useIsAtLeast('sm');
export const useMdScreen = () => useIsAtLeast('md');
export const useLgScreen = () => useIsAtLeast('lg');
export const useXlScreen = () => useIsAtLeast('xl');
