import type { Translated, Values } from '@/i18n/table';
import type { files as english } from '../en/files';

/** Why a chosen file can't be taken. The servers say it in the same words. */
export const files: Translated<typeof english> = {
  file_not_taken: ({ names }: Values<'names'>) => `File ini tidak bisa dibuka. Pilih salah satu jenis ini: ${names}.`,
  file_cut_off: 'Sebagian gambar ini hilang. Pilih salinan lain, atau ambil fotonya lagi.',
  file_too_large: ({ megabytes }: Values<'megabytes'>) => `File ini terlalu besar. Pilih file hingga ${megabytes} MB.`,

  // Writing with marks and pictures
  ui_bold: 'Tebal',
  ui_link: 'Tautan',
  ui_italic: 'Miring',
  ui_struck: 'Coret',
  ui_quote: 'Kutipan',
  ui_write: 'Tulis',
  ui_preview: 'Pratinjau',
  ui_add_picture: 'Tambahkan gambar ke teks',
  ui_remove: 'Hapus',
};
