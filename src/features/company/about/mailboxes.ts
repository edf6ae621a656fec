/*
 * Builds the list of addresses on each call instead of once at import, so addresses and
 * translations are those of the moment.
 */
import { translate } from '@/i18n';
import { marketingEmail, supportEmail } from '@/ui/markup/addresses';

/**
 * The link is derived from the email, so the address shown and the address written to agree.
 */
const mailbox = (email: string, description: string) => ({ email, link: `mailto:${email}`, description });

/** Whom to write to about what. */
export const mailboxes = () => [
  mailbox(supportEmail(), translate('about_assistance')),
  mailbox(supportEmail(), translate('about_law_enforcement')),
  mailbox(marketingEmail(), translate('about_marketing')),
];
