/*
 * Lists what the user sent with a registration, and when. An empty note gets no row, while the
 * other rows are there in any case; the certificate isn't among them.
 */
import { formatDateTime } from '@/core/dates';
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { Fact, Facts } from '@/ui/shared/Facts';
import type { MerchantRegistrationRequest } from '../records';

/** What was sent, so that a mistake is found before we find it. */
export function RegistrationFacts({ request }: { request: MerchantRegistrationRequest }) {
  // A country without a name in the settings is shown by its code, ng instead of Nigeria.
  const countries = useServerEnv('country_names', {});
  const { website_url, phone_number, country_code, user_note, created_at_timestamp } = request;
  return (
    <Card>
      <Facts>
        <Fact label={translate('website_url')}>{website_url}</Fact>
        <Fact label={translate('phone_number')}>{phone_number}</Fact>
        <Fact label={translate('business_location')}>{countries[country_code] ?? country_code}</Fact>
        {user_note !== '' && <Fact label={translate('note')}>{user_note}</Fact>}
        <Fact label={translate('merchant_payment_time')}>{formatDateTime(created_at_timestamp)}</Fact>
      </Facts>
    </Card>
  );
}
