interface Settings {
  /** Country, or "default", → address. */
  referralLinkDownloadEbookJson: string;
  currentCountry: string;
}

/** An empty address switches the book off for a country; one that isn't named has the default. */
export function getEbookDownloadUrl({ referralLinkDownloadEbookJson, currentCountry }: Settings): string | undefined {
  try {
    const addresses: Record<string, string | null> = JSON.parse(referralLinkDownloadEbookJson) ?? {};
    return (Object.hasOwn(addresses, currentCountry) ? addresses[currentCountry] : addresses.default) || undefined;
  } catch {
    return undefined;
  }
}
