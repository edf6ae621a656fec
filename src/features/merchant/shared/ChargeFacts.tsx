import { formatDateTime } from '@/core/dates';
import { translate } from '@/i18n';
import { CopiableArea } from '@/ui/classic/CopiableArea';
import { Card } from '@/ui/kit/Card';
import { Fact, Facts } from '@/ui/shared/Facts';
import type { MerchantCharge } from '../payment/records';
import { ChargeAmount } from './ChargeAmount';
import { ChargeStatus } from './ChargeStatus';

/** What somebody needs to know of a payment that comes to them: whether it is there, from whom, and for what. */
export const ChargeFacts = ({ charge }: { charge: MerchantCharge }) => (
  <Card>
    <Facts>
      <Fact label={translate('amount')}>
        <ChargeAmount charge={charge} />
      </Fact>
      <Fact label={translate('status')}>
        <ChargeStatus status={charge.status} />
      </Fact>
      {charge.payer_username && <Fact label={translate('merchant_payer')}>{charge.payer_username}</Fact>}
      {charge.description && <Fact label={translate('description')}>{charge.description}</Fact>}
      <Fact label={translate('merchant_payment_number')}>
        <CopiableArea value={charge.ref} name={translate('merchant_payment_number')} noBorder fitContent />
      </Fact>
      <Fact label={translate('merchant_payment_time')}>{formatDateTime(charge.created_at_timestamp)}</Fact>
    </Facts>
  </Card>
);
