import { useSelector } from 'react-redux';
import { selectAboutUsV2Enabled } from '@/core/env';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { useStructuredData } from '../useStructuredData';
import { AboutUsPressView } from './newer/AboutUsPressView';
import { PressReleaseView } from './older/PressReleaseView';

/** The phone app has only the newer page: until the country has it, no entry leads here there. */
export function AboutUsPressReleaseContainer() {
  useStructuredData('CollectionPage', translate('cano_title_root_press'));
  const isNewer = useSelector(selectAboutUsV2Enabled);
  if (isNewer) return <AboutUsPressView />;
  return isNativeApp ? null : <PressReleaseView />;
}
AboutUsPressReleaseContainer.displayName = 'AboutUsPressReleaseContainer';
