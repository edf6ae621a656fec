import type { Translated, Values } from '@/i18n/table';
import type { files as english } from '../en/files';

/** Why a chosen file can't be taken. The servers say it in the same words. */
export const files: Translated<typeof english> = {
  file_not_taken: ({ names }: Values<'names'>) => `این فایل باز نمی‌شود. یکی از این‌ها را انتخاب کنید: ${names}.`,
  file_cut_off: 'بخشی از این عکس نیست. نسخهٔ دیگری انتخاب کنید یا دوباره عکس بگیرید.',
  file_too_large: ({ megabytes }: Values<'megabytes'>) =>
    `این فایل بیش از حد بزرگ است. فایلی تا ${megabytes} MB انتخاب کنید.`,

  // Writing with marks and pictures
  ui_bold: 'ضخیم',
  ui_link: 'لینک',
  ui_italic: 'کج',
  ui_struck: 'خط‌خورده',
  ui_quote: 'نقل‌قول',
  ui_write: 'نوشتن',
  ui_preview: 'پیش‌نمایش',
  ui_add_picture: 'افزودن عکس به متن',
  ui_remove: 'حذف',
};
