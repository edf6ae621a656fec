import { useWindowDimensions } from 'react-native';
import { DEFAULT_RESPONSIVE_CONFIGS } from '../kit/config/defaults';
import type { BreakpointName } from './props';

/** From which window width on each name holds; "xs" is every window. */
export const BREAKPOINTS: Record<BreakpointName, number> = { xs: 0, ...DEFAULT_RESPONSIVE_CONFIGS.breakpoints };

export const useIsWiderThan = (name: BreakpointName) => useWindowDimensions().width >= BREAKPOINTS[name];
