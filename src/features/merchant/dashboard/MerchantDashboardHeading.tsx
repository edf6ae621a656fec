import { memo } from 'react';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { IntegrationGuide } from './IntegrationGuide';

export const MerchantDashboardHeading = memo(function MerchantDashboardHeading() {
  return (
    <>
      <PageHead title={translate('merchant')} />
      <IntegrationGuide />
    </>
  );
});
