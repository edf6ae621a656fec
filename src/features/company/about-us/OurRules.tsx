/*
 * Supplies TextWithLinks with a question, its short answer and links to the terms, the escrow page
 * and the AML policy. The titles must differ once translated, because TextWithLinks uses them as
 * keys.
 */
import { translate } from '@/i18n';
import { TextWithLinks } from './TextWithLinks';

export const OurRules = () => (
  <TextWithLinks
    title={translate('about_us_rules_title')}
    text={translate('about_us_rules_text')}
    links={[
      { to: { type: 'root.policy', payload: { page: 'terms' } }, title: translate('footer_legal_policy') },
      { to: { type: 'root.escrowService' }, title: translate('main_title_escrowService') },
      { to: { type: 'root.antiMoneyLaunderingPolicy' }, title: translate('Anti-Money Laundering (AML) Policy') },
    ]}
  />
);
