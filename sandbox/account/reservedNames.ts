const lookAlikes: Record<string, string> = { 0: 'o', 1: 'i', l: 'i', 3: 'e', 4: 'a', 5: 's', 7: 't' };
/** What a hurried reader takes a name for: "vant0riix_" for "vantorix". */
const asRead = (name: string) =>
  [...name]
    .map(sign => lookAlikes[sign] ?? sign)
    .join('')
    .replace(/[^a-z]/g, '')
    .replace(/(.)\1+/g, '$1');

/** What can't be told apart at a glance: "l1nh" and "linh". */
const atAGlance = (username: string) => username.replaceAll('0', 'o').replace(/[1l]/g, 'i');
export const isMistakenFor = (one: string, other: string) => atAGlance(one) === atAGlance(other);

/**
 * Letters of another alphabet that look like ours among ours, letters for phonetics, and signs that turn the direction of
 * writing. No name needs them, and any word can be disguised with them.
 */
const isDisguised = (name: string) =>
  (/\p{Script=Latin}/u.test(name) && /[\p{Script=Cyrillic}\p{Script=Greek}]/u.test(name)) ||
  /[\u1D00-\u1DBF\u202A-\u202E\u2066-\u2069]/.test(name);

/** Offices of the exchange, and its own coin. Within a longer word they may be somebody's own: "badminton". */
const OURS = [
  ...[
    'system',
    'admin',
    'staff',
    'distributor',
    'official',
    'escrow',
    'security',
    'security team',
    'help desk',
    'kovra',
  ],
  ...[
    'customer service',
    'customer care',
    'cskh',
    'hỗ trợ',
    'hỗ trợ viên',
    'hỗ trợ khách hàng',
    'chăm sóc khách hàng',
    'nhân viên',
  ],
  ...['quản trị viên', 'ban quản trị', 'kiểm duyệt viên'],
].map(office => asRead(office.normalize('NFKD')));

/** Each word and each row of words in a name: "admin_vn" holds "admin", "vn" and "adminvn". */
function partsOf(name: string) {
  const words = name.split(/[^\p{L}\p{M}\d]+/u);
  return words.flatMap((_, from) => words.slice(from).map((_, more) => words.slice(from, from + more + 1).join('')));
}

/** A market's office: "adminvn", "vncskh". The codes of other countries are syllables of names: "Hồ Trọng". */
const withoutCountry = (part: string) => [part.replace(/^(vn|za)/, ''), part.replace(/(vn|za)$/, '')];

/** Names that speak for the exchange, however they are written: usernames, and those that people choose to show. */
export function speaksForUs(chosen: string) {
  const name = chosen.normalize('NFKD').toLowerCase();
  /** Digits are letters in disguise, or a number behind the name. */
  const readings = (text: string) => [text, text.replace(/\d+$/, ''), text.replace(/\d/g, '')].map(asRead);
  return (
    isDisguised(chosen) ||
    readings(name).some(read => ['vantorix', 'support', 'moderator'].some(word => read.includes(asRead(word)))) ||
    partsOf(name)
      .flatMap(part => [part, ...withoutCountry(part)])
      .flatMap(readings)
      .some(read => OURS.includes(read))
  );
}
