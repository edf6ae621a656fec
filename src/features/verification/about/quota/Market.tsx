import { translate, withSpace } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';

/** Who can put larger offers on the market. */
export const Market = () => (
  <Card style={{ gap: 8 }}>
    <VText type="h6" heading={2}>
      {translate('kyc_market_quota_title')}
    </VText>
    <VText type="l2">
      {withSpace(translate('kyc_market_quota_desc1'))}
      <VText bold>{translate('level_name', { level: 4 })}</VText>
      {` ${translate('and').toLowerCase()} `}
      <VText bold>{translate('level_name', { level: 5 })}</VText>
      {` ${translate('kyc_market_quota_desc2')}`}
    </VText>
  </Card>
);
