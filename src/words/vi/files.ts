/*
 * Holds the Vietnamese wording for picking and uploading files and for the writing toolbar, with
 * functions where a value must be filled in.
 */
import type { Translated } from '@/i18n/table';
import type { files as english } from '../en/files';

export const files: Translated<typeof english> = {
  file_not_taken: ({ names }) => `Không mở được tệp này. Hãy chọn một trong các loại: ${names}.`,
  file_cut_off: 'Ảnh này bị thiếu một phần. Hãy chọn bản khác hoặc chụp lại ảnh.',
  // The unit is written here, so pass a bare number: 5 gives "5 MB".
  file_too_large: ({ megabytes }) => `Tệp này quá lớn. Hãy chọn tệp không quá ${megabytes} MB.`,

  // Writing with marks and pictures
  ui_bold: 'Chữ đậm',
  ui_link: 'Liên kết',
  ui_italic: 'Chữ nghiêng',
  ui_struck: 'Gạch ngang chữ',
  ui_quote: 'Trích dẫn',
  ui_write: 'Viết',
  ui_preview: 'Xem trước',
  ui_add_picture: 'Thêm ảnh vào bài',
  ui_remove: 'Gỡ',
};
