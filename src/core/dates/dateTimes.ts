import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { SERVER_ENV } from '../env/globals';

dayjs.extend(customParseFormat);

const datePattern = () => SERVER_ENV.js_date_format ?? 'YYYY/MM/DD';
const dateTimePattern = () => SERVER_ENV.date_time_format ?? 'YYYY/MM/DD HH:mm';

/** The day of a time given in unix seconds, written as the country writes it. */
export const formatDate = (unixSeconds: number) => dayjs.unix(unixSeconds).format(datePattern());
export const formatDateTime = (unixSeconds: number) => dayjs.unix(unixSeconds).format(dateTimePattern());

/** A date in a form that the servers use; nothing when it is none. */
export function parseMoment(value: string | number | Date | null | undefined): dayjs.Dayjs | undefined {
  if (value === null || value === undefined) return undefined;
  const readings = [dayjs(value), dayjs(String(value), 'YYYY/MM/DD HH:mm:ss Z')];
  return readings.find(moment => moment.isValid());
}

/** The date in the country's form; what cannot be read stays as it is. */
export const formatDateString = (value: string) => parseMoment(value)?.format(dateTimePattern()) ?? value;
