import { getApiDomains, getServiceApiPort } from '@/core/env';
import { settings } from '@/platform/settings';

/** What a user's own code says: the page that sends USDT to them. */
export async function getQrCodeData(username: string): Promise<string> {
  const { activeDomain } = await getApiDomains();
  const port = getServiceApiPort();
  const domain = activeDomain || settings.API_URL;
  return `${port ? `${domain}:${port}` : domain}/withdrawal-coin/usdt?username=${username}`;
}

/** Test machines have no camera that sees a code. */
export const getTestLink = () => getQrCodeData('buyer');
