/** The code that stands behind a card's name in a message, whatever language its writer had; an empty text without one. */
export function codeAfter(card: string, content = '') {
  const lead = `${card}: `;
  const at = card ? content.indexOf(lead) : -1;
  return at < 0 ? '' : content.slice(at + lead.length).trim();
}
