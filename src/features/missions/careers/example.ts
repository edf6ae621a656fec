import type { JobItem } from './records';

/** A job as the server could send it. */
export const jobItem = (more: Partial<JobItem> = {}): JobItem => ({
  id: 1,
  slug: 'designer',
  job_title: 'Designer',
  job_detail: '<p>You draw screens.</p>',
  description: 'Draw screens.',
  country_codes: [],
  contact_email: 'jobs@exchange.test',
  ...more,
});
