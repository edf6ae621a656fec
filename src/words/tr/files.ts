/*
 * Gives the Turkish messages for files that can't be used and the labels of the text editor.
 */
import type { Translated, Values } from '@/i18n/table';
import type { files as english } from '../en/files';

export const files: Translated<typeof english> = {
  // The names end the sentence as one ready-joined list: 'JPG, PNG'.
  file_not_taken: ({ names }: Values<'names'>) => `Bu dosya açılamıyor. Şunlardan birini seçin: ${names}.`,
  file_cut_off: 'Bu resmin bir kısmı eksik. Başka bir kopyasını seçin veya resmi yeniden çekin.',
  // The limit is in megabytes and inclusive: 5 still allows 5 MB.
  file_too_large: ({ megabytes }: Values<'megabytes'>) =>
    `Bu dosya çok büyük. En fazla ${megabytes} MB olan bir dosya seçin.`,

  // Writing with marks and pictures
  ui_bold: 'Kalın',
  ui_link: 'Bağlantı',
  ui_italic: 'İtalik',
  ui_struck: 'Üstü çizili',
  ui_quote: 'Alıntı',
  ui_write: 'Yaz',
  ui_preview: 'Önizleme',
  ui_add_picture: 'Metne resim ekle',
  ui_remove: 'Kaldır',
};
