import { useWindowDimensions } from 'react-native';
import { statusBarHeight } from '@/platform/bars';
import { useSafeAreaInsets } from '@/platform/safeArea';
import { useKycContext } from './kycContext';

/** The header above the flow, and the band in its colour that continues below it. */
export const BAND = 70;

/** The room between the header and the lower edge of the phone. */
export function useFlowSize() {
  const { width, height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const ownBar = useKycContext().renderFromOtherFeature ? (statusBarHeight ?? 0) : 0;
  return { width, height: height - top - bottom - BAND - ownBar };
}
