/*
 * Answers with all open positions or with one of them, found by its slug. The records are made
 * once, when the feature is set up, and both requests read the same array.
 */
import type { JobItem } from '@/features/missions/careers/records';
import { said } from '../../core/languages';
import { missing } from '../../core/refuse';
import type { SandboxFeature } from '../../core/sandbox';
import { type Position, positions } from './positions';

const list = (title: string, lines: string[]) =>
  `<p><strong>${title}</strong></p><ul>${lines.map(line => `<li>${line}</li>`).join('')}</ul>`;

/**
 * does and brings are taken out here, so they reach the client only as lists inside job_detail.
 */
function recordOf({ does, brings, description, ...facts }: Position, index: number): JobItem {
  const { contact_email } = facts;
  // Without a contact_email this stays undefined, and join writes the last part as nothing. The
  // text for 'compliance-officer' therefore ends after its second list.
  const address = contact_email && `<a href="mailto:${contact_email}">${contact_email}</a>`;
  return {
    id: index + 1,
    description,
    ...facts,
    job_detail: [
      `<p>${description}</p>`,
      list(said('What you do', 'Công việc của bạn'), does),
      list(said('What you bring', 'Bạn cần có'), brings),
      address && `<p>${said(`Write to ${address}.`, `Hãy viết thư đến ${address}.`)}</p>`,
    ].join(''),
  };
}

/** Whom the exchange is looking for. */
export const jobs: SandboxFeature = ({ api }) => {
  const records = positions.map(recordOf);
  api.get('/api/v1/job_items', async () => records);
  api.get<{ Params: { slug: string } }>('/api/v1/job_items/:slug', async ({ params }) => {
    const job = records.find(({ slug }) => slug === params.slug);
    if (!job) missing('This job is no longer open.', 'Vị trí này không còn tuyển.');
    return job;
  });
};
