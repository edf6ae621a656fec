import dayjs from 'dayjs';
import { formatLongDate } from '@/core/dates/longDate';
import type { CurrentUserRecord } from './records';

/** So long somebody who has asked for their account to be closed can still change their mind. */
const DAYS = 30;

/** The day on which the account will close. */
export const closesOn = ({ suspended_at }: Pick<CurrentUserRecord, 'suspended_at'> = {}) =>
  formatLongDate(dayjs(suspended_at).add(DAYS, 'day').toDate());
