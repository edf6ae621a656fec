import type { Translated } from '@/i18n/table';
import type { navigationHeader as english } from '../en/navigationHeader';

/** The website's header: its menus, the bell, and the form for support. They open by a press and load with it. */
export const navigationHeader: Translated<typeof english> = {
  buy_crypto: 'コインを購入',
  lending: '借りる・貸す',
  menu_learn: 'コイン入門',
  menu_buy_with_usd: 'USDで購入',
  dashboard_menu_title: 'ウォレット',
  menu_price_alerts: '価格アラート',
  dashboard_menu_total_value: '合計評価額',
  dashboard_menu_swap_history: 'スワップ',
  dashboard_menu_swing_history: '投資',
  trading_history: '取引',
  view_profile: 'プロフィールを見る',
  menu_verify_account: '本人確認',
  menu_referral: '友達を招待',
  header_settings: '設定',

  setting_notifications: '通知の設定',

  customer_support_request_submitted: 'メッセージを受け付けました。サポートチームがメールでお返事します。',
  chat_request_name: 'お名前',
  chat_request_name_missing: 'お名前を入力してください。',
  chat_request_email: '返信先のメールアドレス',
  chat_request_content: 'どのようなご用件ですか？',
  chat_request_content_missing: 'ご用件を入力してください。',
  chat_request_another: '別のメッセージを書く',
  discover: '見つける',
  loyalty_bronze: 'ブロンズ',
  loyalty_silver: 'シルバー',
  loyalty_gold: 'ゴールド',
};
