import type { Translated, Values } from '@/i18n/table';
import type { files as english } from '../en/files';

/** Why a chosen file can't be taken. The servers say it in the same words. */
export const files: Translated<typeof english> = {
  file_not_taken: ({ names }: Values<'names'>) => `このファイルは開けません。次のいずれかを選んでください：${names}。`,
  file_cut_off: '画像の一部が欠けています。別のコピーを選ぶか、撮り直してください。',
  file_too_large: ({ megabytes }: Values<'megabytes'>) =>
    `ファイルが大きすぎます。${megabytes} MBまでのファイルを選んでください。`,

  // Writing with marks and pictures
  ui_bold: '太字',
  ui_link: 'リンク',
  ui_italic: '斜体',
  ui_struck: '取り消し線',
  ui_quote: '引用',
  ui_write: '書く',
  ui_preview: 'プレビュー',
  ui_add_picture: '文章に画像を追加',
  ui_remove: '削除',
};
