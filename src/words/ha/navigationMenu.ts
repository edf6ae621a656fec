/*
 * Holds the Hausa labels for the phone's menu, its panel, the device details and the QR code
 * pages. Nearly everything is a fixed string looked up by key; one entry builds its text from an
 * amount. Some keys are whole English labels, quoted because they contain spaces, and they must
 * keep their exact spelling for a lookup to find them.
 */
import type { Translated, Values } from '@/i18n/table';
import type { navigationMenu as english } from '../en/navigationMenu';

/** The phone's menu, the panel above its tabs, and the pages that only they lead to. */
export const navigationMenu: Translated<typeof english> = {
  menu_nfts: 'Ayyukan fasaha',
  menu_invest: 'Zuba jari',
  menu_news: 'Labarai',
  menu_blog: 'Blog',
  menu_mining: 'Mining ɗin KOVRA',
  menu_pools: 'Pools na liquidity',
  menu_public_profile: 'Profile ɗinku da kowa yake gani',
  menu_welcome: 'Ku shiga don yin ciniki da ganin wallet ɗinku.',
  menu_new: 'Sabo',
  // The amount is inserted as passed, so it should arrive formatted and with its unit: "0.5 BTC"
  // gives "0.5 BTC a kulle" (locked). Zero is not treated specially.
  menu_locked: ({ amount }: Values<'amount'>) => `${amount} a kulle`,
  menu_more: 'Ƙari',
  menu_get_the_app: 'Sauke app',
  menu_loyalty: 'Ladan kwastomomi',
  'App Version': 'Version na app',
  'Unique ID': "Lambar na'ura",
  Device: "Na'ura",
  System: 'System',
  'FCM Token': 'FCM Token',
  'Available Features': 'Abubuwan da ake da su',
  'Install Source': 'Inda aka sauke',

  panel_new_offer: 'Saka talla',
  panel_chart: 'Chart na farashi',
  panel_qr_code: 'QR code',
  panel_invite: 'Gayyata',
  panel_verify: 'Tabbatarwa',

  qr_your_code: 'Mutane su yi scan na wannan code don tura muku USDT.',
  qr_show: 'Code ɗina',
  qr_scan: 'Scan',
  qr_point_at_code: 'Ku nuna wa kyamararku QR code na Vantorix.',
  qr_no_camera: 'Ba ma iya amfani da kyamararku. Ku ba da izini a saitunanku, sannan ku sake gwadawa.',
  invalid_qr_code: 'Wannan QR code ba ya aiki a nan',
  invalid_qr_code_description: 'Ba code na Vantorix ba ne. Ku nemi wani, ku sake yin scan.',
  qr_share: 'Raba link',
};
