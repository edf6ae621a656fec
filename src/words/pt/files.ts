/*
 * Holds the Portuguese messages for files that cannot be used and the labels of a text editor with
 * pictures.
 */
import type { Translated, Values } from '@/i18n/table';
import type { files as english } from '../en/files';

export const files: Translated<typeof english> = {
  // The accepted types arrive as one string, already joined, such as "PNG, JPG".
  file_not_taken: ({ names }: Values<'names'>) =>
    `Não conseguimos abrir este arquivo. Escolha um destes tipos: ${names}.`,
  file_cut_off: 'Falta uma parte desta imagem. Escolha outra cópia ou tire a foto de novo.',
  // The unit is in the text, and the limit itself is still allowed.
  file_too_large: ({ megabytes }: Values<'megabytes'>) =>
    `Este arquivo é grande demais. Escolha um de até ${megabytes} MB.`,

  // Writing with marks and pictures
  ui_bold: 'Negrito',
  ui_link: 'Link',
  ui_italic: 'Itálico',
  ui_struck: 'Riscado',
  ui_quote: 'Citação',
  ui_write: 'Escrever',
  ui_preview: 'Prévia',
  ui_add_picture: 'Adicionar uma imagem ao texto',
  ui_remove: 'Remover',
};
