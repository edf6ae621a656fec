import { translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { Fact, Facts } from '@/ui/shared/Facts';
import type { MerchantCharge } from '../../payment/records';
import { ChargeAmount } from '../../shared';

/** How much is asked for, what for, and who gets it. */
export const MerchantPaymentDetailsBox = ({ merchantPayment: charge }: { merchantPayment: MerchantCharge }) => (
  <Card>
    <Facts>
      <Fact label={translate('amount')}>
        <ChargeAmount charge={charge} />
      </Fact>
      {charge.description && <Fact label={translate('description')}>{charge.description}</Fact>}
      <Fact label={translate('receiver')}>{charge.merchant_name}</Fact>
    </Facts>
  </Card>
);
