/*
 * Shows the page about the apps under one title, which also goes into its structured data. In the
 * mobile app a short note says that the app is already here, and elsewhere the block with the
 * store links takes its place.
 */
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { isMobileApp } from '@/platform/target';
import { Container } from '@/ui/base/Container';
import { VText } from '@/ui/kit/VText';
import { useStructuredData } from '../../useStructuredData';
import BlockDownloadApp from '..';

export function AppsDownloadPage() {
  useStructuredData('WebPage', translate('cano_title_root_apps_download'));
  return (
    <>
      <Container>
        <PageHead title={translate('cano_title_root_apps_download')} />
        {isMobileApp && <VText type="l2">{translate('apps_already_here')}</VText>}
      </Container>
      {!isMobileApp && <BlockDownloadApp textSize={{ vantorixText: 20, tradeText: 16 }} />}
    </>
  );
}
