import type { CurrentUserRecord } from '@/core/session/records';
import { translate } from '@/i18n';

/** The parts of the agents' page, as its address names them. */
const GROUPS = ['general', 'my-offers', 'today-achievements', 'income', 'auto-banking'] as const;
export type FiatAgencyGroup = (typeof GROUPS)[number];

export const groupNamed = (name?: string): FiatAgencyGroup => GROUPS.find(group => group === name) ?? 'general';

/** Everybody may read what the programme is; the rest belongs to whoever is signed in. */
export const groupsFor = (user?: CurrentUserRecord): { group: FiatAgencyGroup; name: string }[] => [
  { group: 'general', name: translate('agency_about') },
  ...(user
    ? [
        { group: 'my-offers' as const, name: translate('agency_offers') },
        { group: 'today-achievements' as const, name: translate('agency_today') },
        { group: 'income' as const, name: translate('agency_income') },
      ]
    : []),
  ...(user?.p2p_banking_enabled ? [{ group: 'auto-banking' as const, name: translate('agency_banks') }] : []),
];
