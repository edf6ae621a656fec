/** Thirty-two letters and digits that nobody can guess. */
export const randomText = () =>
  Array.from(crypto.getRandomValues(new Uint8Array(16)), byte => byte.toString(16).padStart(2, '0')).join('');
