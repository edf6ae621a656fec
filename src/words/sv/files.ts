import type { Translated, Values } from '@/i18n/table';
import type { files as english } from '../en/files';

/** Why a chosen file can't be taken. The servers say it in the same words. */
export const files: Translated<typeof english> = {
  file_not_taken: ({ names }: Values<'names'>) => `Vi kan inte öppna filen. Välj någon av de här: ${names}.`,
  file_cut_off: 'En del av bilden saknas. Välj en annan kopia, eller ta om bilden.',
  file_too_large: ({ megabytes }: Values<'megabytes'>) => `Filen är för stor. Välj en på högst ${megabytes} MB.`,

  // Writing with marks and pictures
  ui_bold: 'Fet',
  ui_link: 'Länk',
  ui_italic: 'Kursiv',
  ui_struck: 'Genomstruken',
  ui_quote: 'Citat',
  ui_write: 'Skriv',
  ui_preview: 'Förhandsgranska',
  ui_add_picture: 'Lägg till en bild i texten',
  ui_remove: 'Ta bort',
};
