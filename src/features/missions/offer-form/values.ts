import { serverNow } from '@/core/clock';
import { translate } from '@/i18n';
import type { MissionCategory, MissionOfferFields } from '../records';

/** What both forms hold. Numbers are as they are typed. */
export interface OfferValues {
  title: string;
  description: string;
  requirements: string;
  work_submission_in_hour: string;
  country_codes: string[];
  application_required: boolean;
  expired_at?: Date | string;
  category: MissionCategory | '';
}

/** People can start until then at the latest: on the same day six months later, or as many days into the next month. */
export function latestDeadline(now = new Date(serverNow())) {
  const latest = new Date(now);
  latest.setMonth(latest.getMonth() + 6);
  return latest;
}

export const isCount = (text: string) => /^\d+$/.test(text.trim()) && Number(text) >= 1;

/** A year: nobody waits longer for a small job. */
const MOST_HOURS = 8760;
const isTimeForWork = (hours: string) => isCount(hours) && Number(hours) <= MOST_HOURS;

/** What is wrong with each field, in words. */
export function faultsOf({ title, work_submission_in_hour, expired_at, category }: OfferValues) {
  const now = new Date(serverNow());
  const deadline = new Date(expired_at ?? Number.NaN);
  return {
    ...(!title.trim() && { title: translate('mission_offer_title_missing') }),
    ...(!isTimeForWork(work_submission_in_hour) && {
      work_submission_in_hour: translate('mission_offer_hours_missing', { most: MOST_HOURS }),
    }),
    ...(!(deadline > now && deadline <= latestDeadline(now)) && {
      expired_at: translate('mission_offer_deadline_wrong'),
    }),
    ...(!category && { category: translate('mission_offer_category_missing') }),
  };
}

/** As the server reads them. Only what has been checked comes here. */
export const fieldsOf = ({ title, description, requirements, ...values }: OfferValues) =>
  ({
    title: title.trim(),
    description: description.trim(),
    requirements: requirements.trim(),
    work_submission_in_hour: Number(values.work_submission_in_hour),
    country_codes: values.country_codes,
    application_required: values.application_required,
    expired_at: new Date(values.expired_at as Date).toISOString(),
    category: values.category as MissionCategory,
  }) satisfies Omit<MissionOfferFields, 'price' | 'total_slots'>;
