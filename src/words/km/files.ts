import type { Translated, Values } from '@/i18n/table';
import type { files as english } from '../en/files';

/** Why a chosen file can't be taken. The servers say it in the same words. */
export const files: Translated<typeof english> = {
  file_not_taken: ({ names }: Values<'names'>) => `មិនអាចបើកឯកសារនេះបានទេ។ សូមជ្រើសរើសប្រភេទណាមួយក្នុងចំណោមនេះ៖ ${names}។`,
  file_cut_off: 'រូបភាពនេះបាត់មួយផ្នែក។ សូមជ្រើសរើសច្បាប់ផ្សេង ឬថតម្ដងទៀត។',
  file_too_large: ({ megabytes }: Values<'megabytes'>) => `ឯកសារនេះធំពេក។ សូមជ្រើសរើសឯកសារដែលមានទំហំមិនលើស ${megabytes} MB។`,

  // Writing with marks and pictures
  ui_bold: 'អក្សរដិត',
  ui_link: 'តំណ',
  ui_italic: 'អក្សរទ្រេត',
  ui_struck: 'អក្សរគូសឆូត',
  ui_quote: 'សម្រង់',
  ui_write: 'សរសេរ',
  ui_preview: 'មើលជាមុន',
  ui_add_picture: 'បន្ថែមរូបភាពក្នុងអត្ថបទ',
  ui_remove: 'ដកចេញ',
};
