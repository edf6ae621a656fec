/*
 * Chooses between two careers pages by a setting from the environment; the structured data is set
 * before that choice, so both pages have it.
 */
import { useSelector } from 'react-redux';
import { useStructuredData } from '@/company/useStructuredData';
import { selectAboutUsV2Enabled } from '@/core/env';
import { translate } from '@/i18n';
import { CareersView } from './newer/CareersView';
import { OlderCareersView } from './older/OlderCareersView';

export function CareersContainer() {
  useStructuredData('CollectionPage', translate('cano_title_root_careers'));
  return useSelector(selectAboutUsV2Enabled) ? <CareersView /> : <OlderCareersView />;
}
