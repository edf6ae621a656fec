/*
 * Provides short labels for the menu, the panel and the QR code screens, nearly all of them plain
 * strings. Keys with a space, such as 'App Version', can only be read in brackets, and there the
 * key and the text are the same words.
 */
import type { Values } from '@/i18n/table';

/** The phone's menu, the panel above its tabs, and the pages that only they lead to. */
export const navigationMenu = {
  menu_express: 'Buy and sell instantly',
  menu_nfts: 'Creative projects',
  menu_invest: 'Invest',
  menu_news: 'News',
  menu_blog: 'Guides',
  menu_mining: 'Mine KOVRA',
  menu_pools: 'Liquidity pools',
  menu_public_profile: 'Your public profile',
  menu_welcome: 'Log in to trade and see your wallets.',
  menu_new: 'New',
  // The amount arrives ready to show, unit included: "5 USDT" gives "5 USDT locked". Nothing is
  // rounded or added here.
  menu_locked: ({ amount }: Values<'amount'>) => `${amount} locked`,
  menu_more: 'More',
  menu_get_the_app: 'Get the app',
  menu_loyalty: 'Loyalty programme',
  'App Version': 'App Version',
  'Unique ID': 'Unique ID',
  Device: 'Device',
  System: 'System',
  'FCM Token': 'FCM Token',
  'Available Features': 'Available Features',
  'Install Source': 'Install Source',

  panel_new_offer: 'Create offer',
  panel_chart: 'Price chart',
  panel_qr_code: 'QR code',
  panel_invite: 'Invite',
  panel_verify: 'Verify',

  qr_your_code: 'Let others scan this code to send you USDT.',
  qr_show: 'My code',
  qr_scan: 'Scan',
  qr_point_at_code: 'Point your camera at a Vantorix QR code.',
  qr_no_camera: "We can't use your camera. Allow access in your settings and try again.",
  qr_share: 'Share link',
};
