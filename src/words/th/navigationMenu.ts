/*
 * Maps message keys to Thai text, with the English table supplying the shape through a type import
 * that leaves nothing behind at run time. Entries are plain strings to read directly, except
 * `menu_locked`, which has to be called with its amount. Keys that contain a space, such as 'App
 * Version', need their quotes and must be looked up with exactly that spelling.
 */
import type { Translated, Values } from '@/i18n/table';
import type { navigationMenu as english } from '../en/navigationMenu';

/** The phone's menu, the panel above its tabs, and the pages that only they lead to. */
export const navigationMenu: Translated<typeof english> = {
  menu_nfts: 'โปรเจกต์สร้างสรรค์',
  menu_invest: 'ลงทุน',
  menu_news: 'ข่าว',
  menu_blog: 'บล็อก',
  menu_mining: 'ขุด KOVRA',
  menu_pools: 'พูลสภาพคล่อง',
  menu_public_profile: 'โปรไฟล์สาธารณะของคุณ',
  menu_welcome: 'เข้าสู่ระบบเพื่อซื้อขายและดูกระเป๋าเงินของคุณ',
  menu_new: 'ใหม่',
  // Nothing is added after the amount, so it has to bring its own unit: '120 KOVRA' gives
  // 'ล็อกอยู่ 120 KOVRA'.
  menu_locked: ({ amount }: Values<'amount'>) => `ล็อกอยู่ ${amount}`,
  menu_more: 'เพิ่มเติม',
  menu_get_the_app: 'ดาวน์โหลดแอป',
  menu_loyalty: 'โปรแกรมสมาชิก',
  'App Version': 'เวอร์ชันแอป',
  'Unique ID': 'รหัสเครื่อง',
  Device: 'อุปกรณ์',
  System: 'ระบบ',
  'FCM Token': 'โทเคน FCM',
  'Available Features': 'ฟีเจอร์ที่ใช้ได้',
  'Install Source': 'ติดตั้งจาก',

  panel_new_offer: 'ลงประกาศ',
  panel_chart: 'กราฟราคา',
  panel_qr_code: 'QR',
  panel_invite: 'ชวนเพื่อน',
  panel_verify: 'ยืนยันตัวตน',

  qr_your_code: 'ให้คนอื่นสแกน QR นี้เพื่อส่ง USDT ให้คุณ',
  qr_show: 'QR ของฉัน',
  qr_scan: 'สแกน',
  qr_point_at_code: 'หันกล้องไปที่ QR ของ Vantorix',
  qr_no_camera: 'ใช้กล้องของคุณไม่ได้ กรุณาอนุญาตให้เข้าถึงกล้องในการตั้งค่าแล้วลองอีกครั้ง',
  invalid_qr_code: 'QR นี้ใช้ที่นี่ไม่ได้',
  invalid_qr_code_description: 'นี่ไม่ใช่ QR ของ Vantorix ให้ขออันใหม่แล้วสแกนอีกครั้ง',
  qr_share: 'แชร์ลิงก์',
};
