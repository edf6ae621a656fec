import type { Values } from '@/i18n/table';

/** Why a chosen file can't be taken. The servers say it in the same words. */
export const files = {
  file_not_taken: ({ names }: Values<'names'>) => `We can't open this file. Choose one of these: ${names}.`,
  file_cut_off: 'Part of this picture is missing. Choose another copy, or take the picture again.',
  file_too_large: ({ megabytes }: Values<'megabytes'>) =>
    `This file is too large. Choose one of up to ${megabytes} MB.`,
};
