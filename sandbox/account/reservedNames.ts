const lookAlikes: Record<string, string> = { 0: 'o', 1: 'i', l: 'i', 3: 'e', 4: 'a', 5: 's', 7: 't' };
/** What a hurried reader takes a name for: "vant0riix_" for "vantorix". */
const asRead = (name: string) =>
  [...name]
    .map(sign => lookAlikes[sign] ?? sign)
    .join('')
    .replace(/[^a-z]/g, '')
    .replace(/(.)\1+/g, '$1');

/**
 * Letters of another alphabet that look like ours among ours, letters for phonetics, and signs that turn the direction of
 * writing. No name needs them, and any word can be disguised with them.
 */
const isDisguised = (name: string) =>
  (/\p{Script=Latin}/u.test(name) && /[\p{Script=Cyrillic}\p{Script=Greek}]/u.test(name)) ||
  /[\u1D00-\u1DBF\u202A-\u202E\u2066-\u2069]/.test(name);

/** Within a longer name they may be somebody's own: "Hồ Trọng Nhân" begins like "hỗ trợ". */
const ROLES = [
  ...['system', 'admin', 'staff', 'distributor', 'official', 'escrow', 'security', 'security team', 'help desk'],
  ...[
    'customer service',
    'customer care',
    'hỗ trợ',
    'hỗ trợ viên',
    'hỗ trợ khách hàng',
    'chăm sóc khách hàng',
    'nhân viên',
  ],
  ...['quản trị viên', 'ban quản trị', 'kiểm duyệt viên'],
].map(role => asRead(role.normalize('NFKD')));

/** Names that speak for the exchange, however they are written: usernames, and those that people choose to show. */
export function speaksForUs(chosen: string) {
  const name = chosen.normalize('NFKD').toLowerCase();
  return (
    isDisguised(chosen) ||
    [name.replace(/\d/g, ''), name]
      .map(asRead)
      .some(read => ['vantorix', 'support', 'moderator'].some(word => read.includes(asRead(word)))) ||
    ROLES.includes(asRead(name.replace(/[_\s\d]+$/, '')))
  );
}
