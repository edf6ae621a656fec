/*
 * Holds Swedish labels and short messages in one constant object, looked up by key. The entries
 * are plain strings, except for one function that builds its text from a value given at call time.
 * The object is typed against the English table, which is imported as a type only, so that table
 * adds nothing to the running program.
 */
import type { Translated, Values } from '@/i18n/table';
import type { navigationMenu as english } from '../en/navigationMenu';

/** The phone's menu, the panel above its tabs, and the pages that only they lead to. */
export const navigationMenu: Translated<typeof english> = {
  menu_nfts: 'Kreativa projekt',
  menu_invest: 'Investera',
  menu_news: 'Nyheter',
  menu_blog: 'Blogg',
  menu_mining: 'Utvinn KOVRA',
  menu_pools: 'Likviditetspooler',
  menu_public_profile: 'Din offentliga profil',
  menu_welcome: 'Logga in för att handla och se dina plånböcker.',
  menu_new: 'Nytt',
  // The amount goes in as it comes, with no rounding or unit added: '5 BTC' gives '5 BTC låst', a
  // bare 5 gives '5 låst'.
  menu_locked: ({ amount }: Values<'amount'>) => `${amount} låst`,
  menu_more: 'Mer',
  menu_get_the_app: 'Hämta appen',
  menu_loyalty: 'Lojalitetsprogram',
  'App Version': 'Appversion',
  'Unique ID': 'Unikt ID',
  Device: 'Enhet',
  System: 'Operativsystem',
  'FCM Token': 'FCM-token',
  'Available Features': 'Tillgängliga funktioner',
  'Install Source': 'Installationskälla',

  panel_new_offer: 'Skapa annons',
  panel_chart: 'Prisdiagram',
  panel_qr_code: 'QR-kod',
  panel_invite: 'Bjud in',
  panel_verify: 'Verifiera',

  qr_your_code: 'Låt andra skanna koden för att skicka USDT till dig.',
  qr_show: 'Min kod',
  qr_scan: 'Skanna',
  qr_point_at_code: 'Rikta kameran mot en QR-kod från Vantorix.',
  qr_no_camera: 'Vi kan inte använda kameran. Tillåt det i inställningarna och försök igen.',
  invalid_qr_code: 'QR-koden fungerar inte här',
  invalid_qr_code_description: 'Den kommer inte från Vantorix. Be om en ny och skanna igen.',
  qr_share: 'Dela länk',
};
