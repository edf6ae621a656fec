/*
 * Supplies the French wording for refused or damaged files and for the labels of a text editor
 * with formatting and pictures.
 */
import type { Translated, Values } from '@/i18n/table';
import type { files as english } from '../en/files';

export const files: Translated<typeof english> = {
  // The formats arrive as one readable list, such as 'JPG, PNG', without a final full stop, which
  // is added here.
  file_not_taken: ({ names }: Values<'names'>) => `Nous ne pouvons pas ouvrir ce fichier. Formats acceptés : ${names}.`,
  file_cut_off: 'Il manque une partie de cette photo. Choisissez une autre copie ou reprenez la photo.',
  // Expects megabytes, not bytes: 10 gives "10 Mo au maximum", a limit that includes 10 itself.
  file_too_large: ({ megabytes }: Values<'megabytes'>) =>
    `Ce fichier est trop lourd. Choisissez-en un de ${megabytes} Mo au maximum.`,

  // Writing with marks and pictures
  ui_bold: 'Gras',
  ui_link: 'Lien',
  ui_italic: 'Italique',
  ui_struck: 'Barré',
  ui_quote: 'Citation',
  ui_write: 'Écrire',
  ui_preview: 'Aperçu',
  ui_add_picture: 'Ajouter une photo au texte',
  ui_remove: 'Retirer',
};
