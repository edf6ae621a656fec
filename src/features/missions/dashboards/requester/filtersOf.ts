/** The countries that an address asks for. People change addresses, and break them. */
export function filtersOf(text: unknown): { country_codes: string[] } {
  try {
    const { country_codes } = JSON.parse(String(text));
    if (Array.isArray(country_codes)) return { country_codes: country_codes.filter(code => typeof code === 'string') };
  } catch {
    // The whole list is shown.
  }
  return { country_codes: [] };
}
