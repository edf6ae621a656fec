import type { Translated, Values } from '@/i18n/table';
import type { files as english } from '../en/files';

/** Why a chosen file can't be taken. The servers say it in the same words. */
export const files: Translated<typeof english> = {
  file_not_taken: ({ names }: Values<'names'>) =>
    `Non possiamo aprire questo file. Scegline uno di questi tipi: ${names}.`,
  file_cut_off: "Manca una parte di questa immagine. Scegli un'altra copia, o scatta di nuovo la foto.",
  file_too_large: ({ megabytes }: Values<'megabytes'>) =>
    `Questo file è troppo grande. Scegline uno fino a ${megabytes} MB.`,

  // Writing with marks and pictures
  ui_bold: 'Grassetto',
  ui_link: 'Link',
  ui_italic: 'Corsivo',
  ui_struck: 'Barrato',
  ui_quote: 'Citazione',
  ui_write: 'Scrivi',
  ui_preview: 'Anteprima',
  ui_add_picture: "Aggiungi un'immagine al testo",
  ui_remove: 'Rimuovi',
};
