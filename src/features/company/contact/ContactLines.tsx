import type { ServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { ExternalLink, Li, Ul } from '@/ui/markup';

/** Each line stands there even when the country has nothing for it. */
export const ContactLines = ({ address, email, phone_number }: NonNullable<ServerEnv['country_contact']>) => (
  <Ul>
    <Li>{`${translate('contact_address')}: ${address}`}</Li>
    <Li>
      {translate('email')}: <ExternalLink href={`mailto:${email}`}>{email}</ExternalLink>
    </Li>
    <Li>{`${translate('contact_phone_number')}: ${phone_number}`}</Li>
  </Ul>
);
