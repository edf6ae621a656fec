import { SERVER_ENV } from '@/core/env/globals';
import { openURL } from '@/platform/openURL';

/** Where texts link to. Each deployment can name its own addresses in the server environment. */
const setting = (key: string, usual: string) => {
  const own = SERVER_ENV[key];
  return typeof own === 'string' && own ? own : usual;
};

export const siteName = () => setting('root_domain', 'vantorix.com');

export const helpArticle = (id: number, language: 'en' | 'vi') =>
  `${setting('help_center_url', `https://help.${siteName()}`)}/${language}/articles/${id}`;
/** What merchants ask about taking payments. */
export const merchantHelp = () =>
  `${setting('help_center_url', `https://help.${siteName()}`)}/en/collections/3135524-payment-gateway`;

/** The people who help users. */
export const supportEmail = () => setting('support_email', `support@${siteName()}`);
/** The people to write to about working with us, and about press and advertising. */
export const businessEmail = () => setting('business_email', `business@${siteName()}`);
export const marketingEmail = () => setting('marketing_email', `marketing@${siteName()}`);

export const openTradingPolicy = () => void openURL('/btc/policy-trading');

export const artuvoDomain = () => setting('artuvo_domain', `artuvo.${siteName()}`);
export const artuvoDocs = () => setting('artuvo_docs_url', `https://docs.${siteName()}`);

/** Pages of the company that sells coins for cards. */
export const cardPartner = (page: '' | 'payment-status' | 'support' = '') =>
  `${setting('card_partner_url', 'https://www.simplex.com')}/${page}`;
