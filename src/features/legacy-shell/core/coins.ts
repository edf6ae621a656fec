/** A coin's code as the shell keeps it; nothing for a text that can be none. */
export const localizeCoinCurrency = (code: string | null | undefined): string => {
  const coin = (code ?? '').trim().toLowerCase();
  return /^[a-z\d]{2,12}$/.test(coin) ? coin : '';
};
