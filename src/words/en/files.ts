import type { Values } from '@/i18n/table';

/** Why a chosen file can't be taken. The servers say it in the same words. */
export const files = {
  file_not_taken: ({ names }: Values<'names'>) => `We can't open this file. Choose one of these: ${names}.`,
  file_cut_off: 'Part of this picture is missing. Choose another copy, or take the picture again.',
  file_too_large: ({ megabytes }: Values<'megabytes'>) =>
    `This file is too large. Choose one of up to ${megabytes} MB.`,

  // Writing with marks and pictures
  ui_bold: 'Bold',
  ui_link: 'Link',
  ui_italic: 'Italic',
  ui_struck: 'Strikethrough',
  ui_quote: 'Quote',
  ui_write: 'Write',
  ui_preview: 'Preview',
  ui_add_picture: 'Add a picture to the text',
  ui_remove: 'Remove',
};
