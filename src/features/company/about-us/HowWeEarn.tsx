/*
 * Hands the fee texts and a single link to the fees page to TextWithLinks, which does the layout.
 */
import { translate } from '@/i18n';
import { TextWithLinks } from './TextWithLinks';

export const HowWeEarn = () => (
  <TextWithLinks
    title={translate('about_us_fees_title')}
    text={translate('about_us_fees_text')}
    links={[{ to: { type: 'root.fees' }, title: translate('about_us_fees_link') }]}
  />
);
