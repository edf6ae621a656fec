import { SERVER_ENV } from '@/core/env/globals';
import type { JobItem } from './records';

/** The server sends the jobs of every country. */
export const availableJobItemsByCountry = (items: JobItem[], country = SERVER_ENV.country ?? '') =>
  items.filter(({ country_codes: codes }) => Array.isArray(codes) && (codes.length === 0 || codes.includes(country)));

export const departmentOf = ({ department }: Pick<JobItem, 'department'>) =>
  department && department !== 'null' ? department : '';

/** By department, in the order of each one's first job. Those without one stand under "". */
export function groupedJobItemsByDepartment(items?: JobItem[] | null) {
  const groups = new Map<string, JobItem[]>();
  for (const item of items ?? []) {
    const department = departmentOf(item);
    groups.set(department, [...(groups.get(department) ?? []), item]);
  }
  return Object.fromEntries(groups);
}
