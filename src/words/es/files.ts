/*
 * Supplies the Spanish wording for choosing a file and for the buttons of a text editor.
 */
import type { Translated, Values } from '@/i18n/table';
import type { files as english } from '../en/files';

export const files: Translated<typeof english> = {
  // Pass the accepted kinds as one joined text: 'PNG, JPG' ends the sentence as "Elige uno de
  // estos: PNG, JPG."
  file_not_taken: ({ names }: Values<'names'>) => `No podemos abrir este archivo. Elige uno de estos: ${names}.`,
  file_cut_off: 'Falta una parte de esta imagen. Elige otra copia o toma la foto de nuevo.',
  // Expects whole megabytes, since the unit is in the text; a limit held in bytes must be
  // converted first.
  file_too_large: ({ megabytes }: Values<'megabytes'>) =>
    `Este archivo es demasiado grande. Elige uno de hasta ${megabytes} MB.`,

  // Writing with marks and pictures
  ui_bold: 'Negrita',
  ui_link: 'Enlace',
  ui_italic: 'Cursiva',
  ui_struck: 'Tachado',
  ui_quote: 'Cita',
  ui_write: 'Escribir',
  ui_preview: 'Vista previa',
  ui_add_picture: 'Agregar una imagen al texto',
  ui_remove: 'Quitar',
};
