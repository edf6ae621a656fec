import type { Translated, Values } from '@/i18n/table';
import type { files as english } from '../en/files';

/** Why a chosen file can't be taken. The servers say it in the same words. */
export const files: Translated<typeof english> = {
  file_not_taken: ({ names }: Values<'names'>) => `ພວກເຮົາເປີດໄຟລ໌ນີ້ບໍ່ໄດ້. ເລືອກປະເພດໃດໜຶ່ງນີ້: ${names}.`,
  file_cut_off: 'ຮູບນີ້ຂາດບາງສ່ວນ. ເລືອກສຳເນົາອື່ນ, ຫຼື ຖ່າຍຮູບໃໝ່.',
  file_too_large: ({ megabytes }: Values<'megabytes'>) => `ໄຟລ໌ນີ້ໃຫຍ່ເກີນໄປ. ເລືອກໄຟລ໌ທີ່ບໍ່ເກີນ ${megabytes} MB.`,

  // Writing with marks and pictures
  ui_bold: 'ຕົວໜາ',
  ui_link: 'ລິ້ງ',
  ui_italic: 'ຕົວອຽງ',
  ui_struck: 'ຂີດຂ້າ',
  ui_quote: 'ຄຳອ້າງອີງ',
  ui_write: 'ຂຽນ',
  ui_preview: 'ເບິ່ງກ່ອນ',
  ui_add_picture: 'ເພີ່ມຮູບໃສ່ຂໍ້ຄວາມ',
  ui_remove: 'ເອົາອອກ',
};
