import type { Translated } from '@/i18n/table';
import type { navigationHeader as english } from '../en/navigationHeader';

/** The website's header: its menus, the bell, and the form for support. They open by a press and load with it. */
export const navigationHeader: Translated<typeof english> = {
  buy_crypto: '买币',
  lending: '借贷',
  menu_learn: '币的入门知识',
  menu_buy_with_usd: '用 USD 买币',
  dashboard_menu_title: '钱包',
  menu_price_alerts: '价格提醒',
  dashboard_menu_total_value: '总价值',
  dashboard_menu_swap_history: '兑换记录',
  dashboard_menu_swing_history: '投资记录',
  trading_history: '交易记录',
  view_profile: '查看主页',
  menu_verify_account: '身份认证',
  menu_referral: '邀请好友',
  header_settings: '设置',

  setting_notifications: '通知设置',

  customer_support_request_submitted: '我们已收到您的留言。客服会通过邮件回复。',
  chat_request_name: '您的称呼',
  chat_request_name_missing: '请输入您的称呼。',
  chat_request_email: '接收回复的邮箱',
  chat_request_content: '需要什么帮助？',
  chat_request_content_missing: '请说明是什么事情。',
  chat_request_another: '再写一条留言',
  discover: '发现',
  loyalty_bronze: '青铜',
  loyalty_silver: '白银',
  loyalty_gold: '黄金',
};
