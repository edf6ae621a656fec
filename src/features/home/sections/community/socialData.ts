import { getServerEnvFromStore } from '@/core/env';
import { settings } from '@/platform/settings';

type Account = 'facebook' | 'facebookAfrica' | 'twitter' | 'youtube' | 'instagram' | 'telegram' | 'tiktok';

const NAMES: Record<Account, string> = {
  facebook: 'Facebook',
  facebookAfrica: 'Facebook',
  twitter: 'Twitter',
  youtube: 'YouTube',
  instagram: 'Instagram',
  telegram: 'Telegram',
  tiktok: 'TikTok',
};

/** The operator's channels elsewhere, as far as this build knows them. */
export const socialAddresses = (): Partial<Record<Account, string>> => JSON.parse(settings.SOCIAL_URLS);

/** Where the operator speaks outside the app: other places count in South Africa. */
export function getSocialData() {
  const isSouthAfrica = getServerEnvFromStore('current_country') === 'za';
  const accounts: [icon: string, account: Account][] = [
    ['facebook-squared-1', isSouthAfrica ? 'facebookAfrica' : 'facebook'],
    ['twitter-circle', 'twitter'],
    ['youtube-red-circle', 'youtube'],
    isSouthAfrica ? ['instagram-circle', 'instagram'] : ['telegram-circle-blue', 'telegram'],
    ['tiktok', 'tiktok'],
  ];
  const addresses = socialAddresses();
  return accounts.flatMap(([icon, account]) => {
    const link = addresses[account];
    return link ? [{ icon, link, name: NAMES[account] }] : [];
  });
}
