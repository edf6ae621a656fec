import type { Translated, Values } from '@/i18n/table';
import type { files as english } from '../en/files';

/** Why a chosen file can't be taken. The servers say it in the same words. */
export const files: Translated<typeof english> = {
  file_not_taken: ({ names }: Values<'names'>) => `เปิดไฟล์นี้ไม่ได้ เลือกไฟล์แบบใดแบบหนึ่ง: ${names}`,
  file_cut_off: 'รูปนี้ขาดหายไปบางส่วน เลือกไฟล์อื่นหรือถ่ายใหม่',
  file_too_large: ({ megabytes }: Values<'megabytes'>) => `ไฟล์นี้ใหญ่เกินไป เลือกไฟล์ที่ไม่เกิน ${megabytes} MB`,

  // Writing with marks and pictures
  ui_bold: 'ตัวหนา',
  ui_link: 'ลิงก์',
  ui_italic: 'ตัวเอียง',
  ui_struck: 'ขีดฆ่า',
  ui_quote: 'คำพูดอ้างอิง',
  ui_write: 'เขียน',
  ui_preview: 'ดูตัวอย่าง',
  ui_add_picture: 'เพิ่มรูปในข้อความ',
  ui_remove: 'นำออก',
};
