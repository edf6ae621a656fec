import { translate } from '@/i18n';

const names = {
  'learn-and-earn': 'learn_and_earn',
  profile: 'distributor_profile',
  'learning-announcements': 'learning_announcements',
  credits: 'distributor_points',
} as const;

/** The parts of the page. Each has an address. */
export type MlmGroup = keyof typeof names;

export const allGroups = Object.keys(names) as MlmGroup[];
/** Strangers may look at these. */
export const openGroups: MlmGroup[] = ['learn-and-earn', 'learning-announcements'];

/** An address can hold any name. */
export const nameOfGroup = (group?: MlmGroup) =>
  translate(group && Object.hasOwn(names, group) ? names[group] : 'learn_and_earn_menu');
