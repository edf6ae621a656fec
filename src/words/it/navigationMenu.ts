/*
 * Italian labels for a menu, a panel of shortcuts and a page for showing or scanning a QR code.
 * All entries are plain strings except the one for a locked balance, which has to be called with
 * its amount. Some keys are quoted because they contain spaces, such as 'App Version'; they are
 * looked up letter by letter, so their spelling and capitals must stay as they are.
 */
import type { Translated, Values } from '@/i18n/table';
import type { navigationMenu as english } from '../en/navigationMenu';

/** The phone's menu, the panel above its tabs, and the pages that only they lead to. */
export const navigationMenu: Translated<typeof english> = {
  menu_nfts: 'Progetti creativi',
  menu_invest: 'Investi',
  menu_news: 'Notizie',
  menu_blog: 'Blog',
  menu_mining: 'Mina KOVRA',
  menu_pools: 'Pool di liquidità',
  menu_public_profile: 'Il tuo profilo pubblico',
  menu_welcome: 'Accedi per fare scambi e vedere i tuoi wallet.',
  menu_new: 'Novità',
  // amount has to bring its own unit, as none is added here: "25 USDT" gives "Bloccato: 25 USDT".
  // The colon makes the word a label, so it need not agree with the amount.
  menu_locked: ({ amount }: Values<'amount'>) => `Bloccato: ${amount}`,
  menu_more: 'Altro',
  menu_get_the_app: "Scarica l'app",
  menu_loyalty: 'Programma fedeltà',
  'App Version': "Versione dell'app",
  'Unique ID': 'ID univoco',
  Device: 'Dispositivo',
  System: 'Sistema',
  'FCM Token': 'Token FCM',
  'Available Features': 'Funzioni disponibili',
  'Install Source': "Origine dell'installazione",

  panel_new_offer: 'Crea annuncio',
  panel_chart: 'Grafico dei prezzi',
  panel_qr_code: 'Codice QR',
  panel_invite: 'Invita',
  panel_verify: 'Verifica',

  qr_your_code: 'Fai scansionare questo codice a chi vuole inviarti USDT.',
  qr_show: 'Il mio codice',
  qr_scan: 'Scansiona',
  qr_point_at_code: 'Inquadra un codice QR di Vantorix.',
  qr_no_camera: "Non possiamo usare la fotocamera. Consenti l'accesso nelle impostazioni e riprova.",
  invalid_qr_code: 'Questo codice QR non funziona qui',
  invalid_qr_code_description: 'Non è un codice Vantorix. Chiedine un altro e scansionalo di nuovo.',
  qr_share: 'Condividi il link',
};
