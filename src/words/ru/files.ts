import type { Translated, Values } from '@/i18n/table';
import type { files as english } from '../en/files';

/** Why a chosen file can't be taken. The servers say it in the same words. */
export const files: Translated<typeof english> = {
  file_not_taken: ({ names }: Values<'names'>) => `Мы не можем открыть этот файл. Выберите один из этих: ${names}.`,
  file_cut_off: 'Часть этого изображения отсутствует. Выберите другую копию или сделайте фото ещё раз.',
  file_too_large: ({ megabytes }: Values<'megabytes'>) =>
    `Этот файл слишком большой. Выберите файл до ${megabytes} МБ.`,

  // Writing with marks and pictures
  ui_bold: 'Жирный',
  ui_link: 'Ссылка',
  ui_italic: 'Курсив',
  ui_struck: 'Зачёркнутый',
  ui_quote: 'Цитата',
  ui_write: 'Текст',
  ui_preview: 'Предпросмотр',
  ui_add_picture: 'Добавить изображение в текст',
  ui_remove: 'Удалить',
};
