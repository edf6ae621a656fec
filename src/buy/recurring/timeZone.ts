/** Where the device's clock belongs: "Asia/Ho_Chi_Minh". */
export const ownTimeZone = () => Intl.DateTimeFormat().resolvedOptions().timeZone;

/** "America/New_York" → "New York" */
export const placeOf = (timeZone: string) => timeZone.split('/').at(-1)?.replaceAll('_', ' ') ?? timeZone;
