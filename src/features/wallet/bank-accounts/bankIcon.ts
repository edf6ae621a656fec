/** For a bank without an icon of its own. */
export const DEFAULT_BANK_ICON = 'bank';

/** Under which name the icon of a bank is looked up; an empty text for no bank. */
export function getBankIcon(bankName?: string | null) {
  if (!bankName) return '';
  const plain = bankName.replace(/[^\0-\x7f]/g, '').replace('-', '');
  const words = plain.split(' ').filter(word => word.trim());
  return `bank-${words.join('-').toLowerCase()}`;
}
