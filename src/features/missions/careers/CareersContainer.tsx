/*
 * Draws the newer or the older careers view, as the server's setting in the store decides, with
 * the same structured data for both.
 */
import { useSelector } from 'react-redux';
import { selectAboutUsV2Enabled } from '@/core/env';
import { useStructuredData } from '@/features/company/useStructuredData';
import { translate } from '@/i18n';
import { CareersView } from './newer/CareersView';
import { OlderCareersView } from './older/OlderCareersView';

export function CareersContainer() {
  useStructuredData('CollectionPage', translate('cano_title_root_careers'));
  return useSelector(selectAboutUsV2Enabled) ? <CareersView /> : <OlderCareersView />;
}
