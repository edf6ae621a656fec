import { SERVER_ENV } from '@/core/env/globals';
import type { HeadTexts } from '@/core/location/records';

/** Texts whose translations stand under `cano_title_<name>` and `cano_desc_<name>`. */
export const named = (name: string): HeadTexts => ({
  seoTitle: translate => translate(`cano_title_${name}`),
  description: translate => translate(`cano_desc_${name}`),
});
/** A title that says little without the name of the site. */
const titled = (title: string, description: string): HeadTexts => ({
  seoTitle: translate => `${translate(title)} · Vantorix`,
  description,
});
const about: HeadTexts = {
  seoTitle: translate => translate('cano_seo_title_root_about'),
  description: (translate, { country }) =>
    translate('cano_desc_root_about', { country_name: SERVER_ENV.country_names?.[String(country)] ?? '' }),
  keywords: ['vantorix'],
  // Where the newer page is open, the older address leads to it.
  dynamicCanonical: ({ country }) => `/home/${country}/${SERVER_ENV.about_us_v2_enabled ? 'about-us' : 'about'}`,
};

/** Of the pages about the company. A server that writes their texts into its pages asks here too. */
export const companyHeads = {
  'root.about': about,
  'root.aboutv2': about,
  'root.careers': { ...named('root_careers'), keywords: ['vantorix'], image: '/vantorix-cover-world.jpg' },
  'root.press': { ...named('root_press'), keywords: ['vantorix'], image: '/vantorix-cover-world.jpg' },
  'root.contactUs': titled('contact_us', 'cano_desc_contact_us'),
  'root.partners': titled('cano_title_root_partners', 'cano_desc_root_partners'),
  'root.escrowService': titled('main_title_escrowService', 'cano_desc_root_escrowService'),
  'root.apps_download': titled('cano_title_root_apps_download', 'cano_desc_root_apps_download'),
  'root.products': {
    seoTitle: translate => translate('vantorix_products'),
    description: translate => translate('vantorix_products_explain'),
    keywords: ['vantorix'],
  },
  'root.antiMoneyLaunderingPolicy': {
    ...named('aml'),
    keywords: ['Anti Money Laundering', 'aml policy', 'vantorix'],
  },
} satisfies Record<string, HeadTexts>;
