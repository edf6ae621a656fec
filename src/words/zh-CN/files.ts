import type { Translated, Values } from '@/i18n/table';
import type { files as english } from '../en/files';

/** Why a chosen file can't be taken. The servers say it in the same words. */
export const files: Translated<typeof english> = {
  file_not_taken: ({ names }: Values<'names'>) => `无法打开此文件。请选择以下格式之一：${names}。`,
  file_cut_off: '这张图片不完整。请选择另一份，或重新拍摄。',
  file_too_large: ({ megabytes }: Values<'megabytes'>) => `文件太大。请选择不超过 ${megabytes} MB 的文件。`,

  // Writing with marks and pictures
  ui_bold: '粗体',
  ui_link: '链接',
  ui_italic: '斜体',
  ui_struck: '删除线',
  ui_quote: '引用',
  ui_write: '编写',
  ui_preview: '预览',
  ui_add_picture: '在文中添加图片',
  ui_remove: '移除',
};
