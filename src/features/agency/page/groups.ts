import { translate } from '@/i18n';

/** The parts of the agents' page, as its address names them. */
const GROUPS = ['general', 'my-offers', 'today-achievements', 'income'] as const;
export type FiatAgencyGroup = (typeof GROUPS)[number];

export const groupNamed = (name?: string): FiatAgencyGroup => GROUPS.find(group => group === name) ?? 'general';

/** Everybody may read what the programme is; the rest belongs to whoever is signed in. */
export const groupsFor = (isSignedIn: boolean): { group: FiatAgencyGroup; name: string }[] => [
  { group: 'general', name: translate('agency_about') },
  ...(isSignedIn
    ? [
        { group: 'my-offers' as const, name: translate('agency_offers') },
        { group: 'today-achievements' as const, name: translate('agency_today') },
        { group: 'income' as const, name: translate('agency_income') },
      ]
    : []),
];
