import { translate } from '@/i18n';
import { VButton } from '@/ui/components/VButton';
import { RootLink } from '@/ui/shared/RootLink';

/** Back to the shop whose bill the bought coin pays. */
export const TradeGoToMerchantButton = ({ tradableRef }: { tradableRef: string }) => (
  <RootLink to={{ type: 'root.merchantPaymentPay', payload: { ref: tradableRef } }}>
    <VButton variant="warning">{translate('go_to_merchant_charge')}</VButton>
  </RootLink>
);
