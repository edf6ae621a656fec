/*
 * Supplies the Thai wording shared across the app: errors, update notices, sign-in prompts, units
 * of time, ages such as "5 minutes ago", device dialogs and the price chart. The entries hold no
 * logic, so choosing between a singular and a plural key, or between two units, is left to the
 * caller. Some keys are English messages and have to match their source text exactly.
 */
import type { Translated, Values } from '@/i18n/table';
import type { core as english } from '../en/core';

export const core: Translated<typeof english> = {
  other_internal_server_error: 'ระบบของเรามีปัญหา กรุณาลองอีกครั้ง',
  fetching_data_error: 'โหลดข้อมูลไม่สำเร็จ กรุณาลองอีกครั้ง',

  // When something goes wrong
  other_error: 'เกิดข้อผิดพลาด กรุณาลองอีกครั้ง',
  other_something_went_wrong: 'เกิดข้อผิดพลาด กรุณาลองอีกครั้ง',
  exchange_not_reached: 'ติดต่อเซิร์ฟเวอร์ของเราไม่ได้ กรุณาตรวจสอบการเชื่อมต่อแล้วลองอีกครั้ง',
  exchange_too_slow: 'เซิร์ฟเวอร์ของเราตอบสนองช้าเกินไป กรุณาลองอีกครั้ง',
  network_disconnected: 'คุณออฟไลน์อยู่ เราจะเชื่อมต่อใหม่ทันทีที่เครือข่ายกลับมา',
  document_uploading_time_has_expired: 'หมดเวลาก่อนที่เอกสารจะอัปโหลดเสร็จ กรุณาเริ่มใหม่เพื่อรับรหัสใหม่',
  fatal_unexpected_error_occurs: 'Vantorix หยุดทำงาน',
  fatal_unexpected_error_message: 'เกิดเหตุขัดข้องที่ไม่คาดคิด เปิดแอปใหม่ แล้วตรวจสอบว่าสิ่งที่คุณทำล่าสุดสำเร็จหรือไม่',
  fatal_unexpected_error_action: 'เปิดใหม่',

  // A new version
  keep_app_up_to_date_message: ({ version }: Values<'version'>) => `เวอร์ชัน ${version} มาแล้ว`,
  use: 'อัปเดตเลย',
  // The word for version is already in the sentence, so pass the bare number: "2.4.0" gives
  // "เวอร์ชัน 2.4.0 พร้อมให้ติดตั้งแล้ว".
  update_notice: ({ version }: Values<'version'>) => `เวอร์ชัน ${version} พร้อมให้ติดตั้งแล้ว`,
  button_update: 'อัปเดต',

  // Signing in
  account_email_is_required: 'กรอกอีเมลของคุณ',
  account_invalid_email: 'กรอกอีเมลให้ครบ เช่น name@example.com',
  account_logged_in: 'เข้าสู่ระบบแล้ว',
  register_or_login_to_continue: 'เข้าสู่ระบบหรือสร้างบัญชีเพื่อดำเนินการต่อ',
  other_login_first: 'เข้าสู่ระบบเพื่อเปิดหน้านี้',
  session_ended: 'คุณออกจากระบบแล้ว เข้าสู่ระบบอีกครั้งเพื่อทำต่อจากเดิม',
  phone_verified: 'ยืนยันเบอร์โทรศัพท์ของคุณแล้ว',

  // Units of time, and how they stand beside their number
  time_format_day: 'วัน',
  time_format_days: 'วัน',
  time_format_hour: 'ชั่วโมง',
  time_format_hours: 'ชั่วโมง',
  time_format_minute: 'นาที',
  time_format_minutes: 'นาที',
  time_format_second: 'วินาที',
  time_format_seconds: 'วินาที',
  // Joins a number and a unit name with a space: 3 and "ชั่วโมง" give "3 ชั่วโมง". Thai nouns do
  // not change for number, which is why each singular and plural pair above holds the same word.
  time_in_unit: ({ count, unit }: Values<'count' | 'unit'>) => `${count} ${unit}`,

  // How long ago
  time_just_now: 'เมื่อสักครู่',
  time_minute_ago: '1 นาทีที่แล้ว',
  // One minute has its own fixed entry above, and time_just_now covers less, so this is meant for
  // counts from 2. Nothing is checked: 0 would print as "0 นาทีที่แล้ว".
  time_minutes_ago: ({ count }: Values<'count'>) => `${count} นาทีที่แล้ว`,
  time_hour_ago: '1 ชั่วโมงที่แล้ว',
  time_hours_ago: ({ count }: Values<'count'>) => `${count} ชั่วโมงที่แล้ว`,
  time_day_ago: '1 วันที่แล้ว',
  // The count must already be in whole days; 49 hours has to arrive as 2 to read "2 วันที่แล้ว".
  time_days_ago: ({ count }: Values<'count'>) => `${count} วันที่แล้ว`,

  // What is shown inside a dialog or read with a camera
  qr_code: 'QR',
  embedded_page: 'หน้าเว็บ',
  embedded_video: 'วิดีโอ',

  // Dialogs of the device
  ok: 'ตกลง',
  copy: 'คัดลอก',
  confirm: 'ยืนยัน',
  support: 'ช่วยเหลือ',
  sign_in_with_account: 'เข้าสู่ระบบด้วย',
  choose_date: 'เลือกวันที่',
  biometrics_not_available: 'อุปกรณ์นี้ไม่รองรับการสแกนลายนิ้วมือหรือใบหน้า',
  biometrics_not_enrolled: 'ตั้งค่าสแกนลายนิ้วมือหรือใบหน้าในการตั้งค่าของโทรศัพท์ก่อน',
  biometrics_cancelled: 'ยกเลิกการยืนยันแล้ว',
  biometrics_failed: 'ระบบจำคุณไม่ได้ กรุณาลองอีกครั้ง',
  'Authentication Required': 'ยืนยันว่าเป็นคุณ',
  'Authen by Touch ID': 'ใช้ลายนิ้วมือหรือใบหน้าของคุณ',
  'Missing TouchID Key': 'อุปกรณ์นี้ยังยืนยันแทนคุณไม่ได้ เปิดใช้ลายนิ้วมือหรือใบหน้าในการตั้งค่าก่อน',

  // The price chart
  chart_no_prices: 'ยังไม่มีราคาในขณะนี้ เราจะลองต่อไปเรื่อยๆ',
};
