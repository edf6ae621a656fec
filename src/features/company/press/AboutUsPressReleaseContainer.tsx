import { useSelector } from 'react-redux';
import { selectAboutUsV2Enabled } from '@/core/env';
import { translate } from '@/i18n';
import { isNativeApp } from '@/platform/target';
import { useStructuredData } from '../useStructuredData';
import { AboutUsPressView } from './newer/AboutUsPressView';
import { PressReleaseView } from './older/PressReleaseView';

/** The phone app has only the newer page. Until the country has it, no entry leads here there, but a link may. */
export function AboutUsPressReleaseContainer() {
  useStructuredData('CollectionPage', translate('cano_title_root_press'));
  const isNewer = useSelector(selectAboutUsV2Enabled) || isNativeApp;
  return isNewer ? <AboutUsPressView /> : <PressReleaseView />;
}
AboutUsPressReleaseContainer.displayName = 'AboutUsPressReleaseContainer';
