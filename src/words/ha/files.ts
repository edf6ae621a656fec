import type { Translated, Values } from '@/i18n/table';
import type { files as english } from '../en/files';

/** Why a chosen file can't be taken. The servers say it in the same words. */
export const files: Translated<typeof english> = {
  file_not_taken: ({ names }: Values<'names'>) =>
    `Ba ma iya buɗe wannan fayil. Ku zaɓi ɗaya daga cikin waɗannan: ${names}.`,
  file_cut_off: 'Wani ɓangare na wannan hoto babu shi. Ku zaɓi wani kwafi, ko ku sake ɗaukar hoton.',
  file_too_large: ({ megabytes }: Values<'megabytes'>) =>
    `Wannan fayil ya yi girma da yawa. Ku zaɓi wanda bai wuce ${megabytes} MB ba.`,

  // Writing with marks and pictures
  ui_bold: 'Rubutu mai kauri',
  ui_link: 'Link',
  ui_italic: 'Rubutu a karkace',
  ui_struck: 'Rubutu da layi a tsakiya',
  ui_quote: 'Maganar wani',
  ui_write: 'Rubuta',
  ui_preview: 'Duba',
  ui_add_picture: 'Saka hoto a rubutun',
  ui_remove: 'Cire',
};
