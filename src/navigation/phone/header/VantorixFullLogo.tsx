import { SvgIcon } from '@/ui/base/SvgIcon';
import { useTestingPublishedFeature } from '../hooks';
import { useIsOnHomeScreen } from './useIsOnHomeScreen';

/** The exchange's name, five times as wide as it is high. */
export function VantorixFullLogo({ width = 100 }: { width?: number }) {
  const isOnHome = useIsOnHomeScreen();
  const isNewHome = useTestingPublishedFeature('new_home_page_mobile');
  const ofNewHome = isOnHome ? 'zorv-purple-logo' : 'zorv-white-logo';
  return <SvgIcon name={isNewHome ? ofNewHome : 'vantorix-full-logo'} width={width} height={width / 5} />;
}
