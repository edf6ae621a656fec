import { useMemo } from 'react';
import { useCurrentUser } from '@/core/session';
import type { CurrentUserRecord } from '@/core/session/records';
import type { TextKey } from '@/i18n/words';
import { isBuilt } from '@/navigation';
import { isMobileApp } from '@/platform/target';

export interface SettingItem {
  /** Names the state of its page too: "root.settings.<name>". */
  name: string;
  label: TextKey;
  isShown?: (user: CurrentUserRecord) => boolean;
}

export interface SettingsSection {
  name: 'account' | 'security' | 'other';
  heading: TextKey;
  items: SettingItem[];
}

/** Closing is offered to who may; who has asked for it finds the way back there. */
const canClose = ({ account_closeable, status }: CurrentUserRecord) => !!account_closeable || status === 'suspended';

/** Everything that can be set. A setting shows as soon as `pages.ts` has its page. */
const sections: SettingsSection[] = [
  {
    name: 'account',
    heading: 'settings_section_account',
    items: [
      { name: 'profile', label: 'settings_section_profile' },
      { name: 'referral_code', label: 'referral_code' },
      { name: 'app_authorizations', label: 'app_authorization' },
      { name: 'close_my_account', label: 'close_my_account', isShown: canClose },
    ],
  },
  {
    name: 'security',
    heading: 'settings_section_security',
    items: [
      { name: 'authenticator', label: 'settings_section_authenticator_auth' },
      { name: 'touch_id', label: 'settings_section_touch_id', isShown: () => isMobileApp },
      { name: 'device_management', label: 'device_management' },
      { name: 'saved_addresses', label: 'saved_addresses' },
      { name: 'anti_phishing_code', label: 'anti_phishing_code' },
      { name: 'vpn_access', label: 'vpn_access' },
      { name: 'recent_used_ips', label: 'settings_section_other_recent_used_ips' },
      { name: 'blacklist', label: 'settings_section_other_blacklist' },
      { name: 'deactivate_my_account', label: 'deactivate_my_account' },
    ],
  },
  {
    name: 'other',
    heading: 'settings_section_other',
    items: [
      { name: 'notification', label: 'settings_section_notifications' },
      { name: 'api_key', label: 'api_access' },
    ],
  },
];

export const stateOf = ({ name }: SettingItem) => `root.settings.${name}`;

/** The sections with what this user can set on this device; none while we don't know the user. */
export function useSettingsSections(): SettingsSection[] {
  const user = useCurrentUser();
  return useMemo(() => {
    if (!user) return [];
    const isShown = (item: SettingItem) => isBuilt(stateOf(item)) && (item.isShown?.(user) ?? true);
    return sections
      .map(section => ({ ...section, items: section.items.filter(isShown) }))
      .filter(({ items }) => items.length > 0);
  }, [user]);
}
