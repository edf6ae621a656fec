import type { Translated, Values } from '@/i18n/table';
import type { files as english } from '../en/files';

/** Why a chosen file can't be taken. The servers say it in the same words. */
export const files: Translated<typeof english> = {
  file_not_taken: ({ names }: Values<'names'>) => `無法開啟此檔案。請選擇以下格式之一：${names}。`,
  file_cut_off: '這張圖片不完整。請選擇另一份，或重新拍攝。',
  file_too_large: ({ megabytes }: Values<'megabytes'>) => `檔案太大。請選擇不超過 ${megabytes} MB 的檔案。`,

  // Writing with marks and pictures
  ui_bold: '粗體',
  ui_link: '連結',
  ui_italic: '斜體',
  ui_struck: '刪除線',
  ui_quote: '引用',
  ui_write: '撰寫',
  ui_preview: '預覽',
  ui_add_picture: '在文中新增圖片',
  ui_remove: '移除',
};
