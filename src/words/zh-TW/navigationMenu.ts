/*
 * Holds the Traditional Chinese wording of the phone's menu, typed against the English table
 * through a type-only import that is gone once compiled. Keys such as 'App Version' contain spaces
 * and need their quotes; renaming one here alone breaks the match with the English table.
 */
import type { Translated, Values } from '@/i18n/table';
import type { navigationMenu as english } from '../en/navigationMenu';

/** The phone's menu, the panel above its tabs, and the pages that only they lead to. */
export const navigationMenu: Translated<typeof english> = {
  menu_nfts: '創意專案',
  menu_invest: '投資',
  menu_news: '新聞',
  menu_blog: '部落格',
  menu_mining: '挖 KOVRA',
  menu_pools: '流動性池',
  menu_public_profile: '您的公開頁面',
  menu_welcome: '登入後即可交易和查看錢包。',
  menu_new: '新',
  // No coin is added here, so amount has to bring its own: '5 USDT' gives '5 USDT 已鎖定'.
  menu_locked: ({ amount }: Values<'amount'>) => `${amount} 已鎖定`,
  menu_more: '更多',
  menu_get_the_app: '下載 App',
  menu_loyalty: '會員計畫',
  'App Version': 'App 版本',
  'Unique ID': '唯一識別碼',
  Device: '裝置',
  System: '系統',
  'FCM Token': 'FCM 權杖',
  'Available Features': '可用功能',
  'Install Source': '安裝來源',

  panel_new_offer: '刊登廣告',
  panel_chart: '價格走勢',
  panel_qr_code: 'QR 碼',
  panel_invite: '邀請',
  panel_verify: '驗證',

  qr_your_code: '讓對方掃描此碼，向您轉 USDT。',
  qr_show: '我的 QR 碼',
  qr_scan: '掃描',
  qr_point_at_code: '請將相機對準 Vantorix QR 碼。',
  qr_no_camera: '無法使用相機。請在設定中允許存取，然後重試。',
  invalid_qr_code: '此 QR 碼在這裡無法使用',
  invalid_qr_code_description: '這不是 Vantorix QR 碼。請索取新的 QR 碼，再掃一次。',
  qr_share: '分享連結',
};
