/*
 * Provides the Japanese labels for the phone's menu, its quick panel, the QR code screens and the
 * details of the app and device. All are fixed strings except the one that carries an amount. Keys
 * with spaces, such as 'App Version', need their quotes and are matched exactly, capitals
 * included.
 */
import type { Translated, Values } from '@/i18n/table';
import type { navigationMenu as english } from '../en/navigationMenu';

/** The phone's menu, the panel above its tabs, and the pages that only they lead to. */
export const navigationMenu: Translated<typeof english> = {
  menu_nfts: 'クリエイティブ作品',
  menu_invest: '投資',
  menu_news: 'ニュース',
  menu_blog: 'ブログ',
  menu_mining: 'KOVRAをマイニング',
  menu_pools: '流動性プール',
  menu_public_profile: '公開プロフィール',
  menu_welcome: '取引とウォレットの確認には、ログインしてください。',
  menu_new: '新着',
  // amount has to bring its own unit, because only the word for locked is added: '0.5 BTC' gives
  // '0.5 BTCロック中'.
  menu_locked: ({ amount }: Values<'amount'>) => `${amount}ロック中`,
  menu_more: 'その他',
  menu_get_the_app: 'アプリを入手',
  menu_loyalty: 'ロイヤルティプログラム',
  'App Version': 'アプリのバージョン',
  'Unique ID': '固有ID',
  Device: '端末',
  System: 'システム',
  'FCM Token': 'FCMトークン',
  'Available Features': '利用できる機能',
  'Install Source': 'インストール元',

  panel_new_offer: 'オファーを作成',
  panel_chart: '価格チャート',
  panel_qr_code: 'QRコード',
  panel_invite: '招待',
  panel_verify: '本人確認',

  qr_your_code: 'このコードを読み取ってもらうと、USDTを受け取れます。',
  qr_show: '自分のコード',
  qr_scan: '読み取る',
  qr_point_at_code: 'VantorixのQRコードにカメラを向けてください。',
  qr_no_camera: 'カメラを使えません。設定でアクセスを許可して、もう一度お試しください。',
  invalid_qr_code: 'このQRコードは使えません',
  invalid_qr_code_description: 'Vantorixのコードではありません。別のコードをもらって、もう一度読み取ってください。',
  qr_share: 'リンクをシェア',
};
