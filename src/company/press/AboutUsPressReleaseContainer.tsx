import { useSelector } from 'react-redux';
import { selectAboutUsV2Enabled } from '@/core/env';
import { isNativeApp } from '@/platform/target';
import { AboutUsPressView } from './newer/AboutUsPressView';
import { PressReleaseView } from './older/PressReleaseView';

/** The phone app has only the newer page: until the country has it, no entry leads here there. */
export function AboutUsPressReleaseContainer() {
  const isNewer = useSelector(selectAboutUsV2Enabled);
  if (isNewer) return <AboutUsPressView />;
  return isNativeApp ? null : <PressReleaseView />;
}
AboutUsPressReleaseContainer.displayName = 'AboutUsPressReleaseContainer';
