const lookAlikes: Record<string, string> = { 0: 'o', 1: 'i', l: 'i', 3: 'e', 4: 'a', 5: 's', 7: 't' };
/** What a hurried reader takes a name for: "vant0riix_" for "vantorix". */
const asRead = (name: string) =>
  [...name]
    .map(sign => lookAlikes[sign] ?? sign)
    .join('')
    .replace(/[^a-z]/g, '')
    .replace(/(.)\1+/g, '$1');

/** Names that speak for the exchange, however they are written: usernames, and those that people choose to show. */
export function speaksForUs(chosen: string) {
  const name = chosen.normalize('NFKD').toLowerCase();
  return (
    [name.replace(/\d/g, ''), name]
      .map(asRead)
      .some(read => ['vantorix', 'support', 'moderator'].some(word => read.includes(asRead(word)))) ||
    ['system', 'admin', 'staff', 'distributor'].some(word => asRead(name.replace(/[_\s\d]+$/, '')) === asRead(word))
  );
}
