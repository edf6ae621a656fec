export type PolicyPage = 'terms' | 'privacy' | 'trading' | 'api' | 'aml';

/** The documents, in the order of their tabs, with the keys of their titles and texts. */
const POLICIES = [
  {
    page: 'terms',
    title: 'cano_title_root_terms_of_service',
    text: 'terms_of_service',
    event: 'View Policy Terms Tab',
  },
  {
    page: 'privacy',
    title: 'cano_title_root_privacy_policy',
    text: 'privacy_policy',
    event: 'View Policy Privacy Tab',
  },
  {
    page: 'trading',
    title: 'cano_title_root_trading_policy',
    text: 'trading_policy',
    event: 'View Policy Trading Tab',
  },
  {
    page: 'api',
    title: 'cano_title_root_api_terms_of_service',
    text: 'api_terms_of_service',
    event: 'View Policy Api Tab',
  },
  { page: 'aml', title: 'cano_title_root_aml', text: 'aml', event: '' },
] as const satisfies { page: PolicyPage; title: string; text: string; event: string }[];

/** The document of a page; the terms of service where the page names none. */
export const policyOf = (page: string | undefined) => POLICIES.find(one => one.page === page) ?? POLICIES[0];

/** What everybody has agreed to who has an account. */
export const isAgreedTo = (page: PolicyPage) => page === 'terms' || page === 'privacy';

/** Only one country has a tab for the rules against money laundering; its address opens them everywhere. */
export const getTabItems = (countryCode?: string) =>
  POLICIES.filter(({ page }) => page !== 'aml' || countryCode === 'ng');
