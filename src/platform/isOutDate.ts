/** Whether the app is older than the latest version; versions are compared number by number: 1.10 is newer than 1.9. */
export function isOutDate(appVersion: string, latestVersion: string): boolean {
  const own = appVersion.split('.').map(Number);
  const latest = latestVersion.split('.').map(Number);
  for (let place = 0; place < Math.max(own.length, latest.length); place++) {
    const difference = (own[place] || 0) - (latest[place] || 0);
    if (difference !== 0) return difference < 0;
  }
  return false;
}
