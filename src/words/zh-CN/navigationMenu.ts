/*
 * Maps keys to Chinese text, as fixed strings except for one entry that takes an amount; keys with
 * spaces, such as 'App Version', need their quotes and must be matched letter for letter.
 */
import type { Translated, Values } from '@/i18n/table';
import type { navigationMenu as english } from '../en/navigationMenu';

/** The phone's menu, the panel above its tabs, and the pages that only they lead to. */
export const navigationMenu: Translated<typeof english> = {
  menu_nfts: '创意项目',
  menu_invest: '投资',
  menu_news: '新闻',
  menu_blog: '博客',
  menu_mining: '挖 KOVRA',
  menu_pools: '流动性池',
  menu_public_profile: '您的公开主页',
  menu_welcome: '登录后即可交易和查看钱包。',
  menu_new: '新',
  // The amount has to bring its own unit, since the text adds none: '5 USDT' gives '5 USDT 已锁定'.
  menu_locked: ({ amount }: Values<'amount'>) => `${amount} 已锁定`,
  menu_more: '更多',
  menu_get_the_app: '下载应用',
  menu_loyalty: '会员计划',
  'App Version': '应用版本',
  'Unique ID': '唯一标识',
  Device: '设备',
  System: '系统',
  'FCM Token': 'FCM 令牌',
  'Available Features': '可用功能',
  'Install Source': '安装来源',

  panel_new_offer: '发布广告',
  panel_chart: '价格走势',
  panel_qr_code: '二维码',
  panel_invite: '邀请',
  panel_verify: '认证',

  qr_your_code: '让对方扫描此码，向您转 USDT。',
  qr_show: '我的二维码',
  qr_scan: '扫一扫',
  qr_point_at_code: '请将相机对准 Vantorix 二维码。',
  qr_no_camera: '无法使用相机。请在设置中允许访问，然后重试。',
  invalid_qr_code: '此二维码在这里无法使用',
  invalid_qr_code_description: '这不是 Vantorix 二维码。请索取新的二维码，再扫一次。',
  qr_share: '分享链接',
};
