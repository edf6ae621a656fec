/*
 * Writes the careers pages of the home mode, either the list or a single position. The address
 * decides between allJobs and oneJob, and the setting about_us_v2_enabled decides what each gives.
 * Both return the same kind of page, which writePage puts into the template together with
 * structured data.
 */
import { structuredData } from '@/features/company/structuredData';
import { availableJobItemsByCountry } from '@/features/missions/careers/lists';
import type { JobItem } from '@/features/missions/careers/records';
import { lastingAddress } from '@/navigation/router/lastingAddress';
import { parseHtml } from '@/ui/base/html/parseHtml';
import { writePage } from '../company/writePage';
import type { First } from '../records';
import { asText } from '../template';
import type { Reader } from '../visit';
import { writeHtml } from '../writeHtml';

const PATH = '/api/v1/job_items';

/** The open positions, written into the page. Older pages have them whole, newer ones lead to a page for each. */
export const firstJobs: First = async visit => {
  const { mode, country, rest } = visit;
  // /careers gives no slug, /careers/android-engineer gives android-engineer, and /press does not
  // match, so the address is left to others.
  const [isCareers, slug] = /^\/careers(?:\/([\w-]+))?$/.exec(rest) ?? [];
  const reader = mode === 'home' && country && isCareers ? await visit.reader() : undefined;
  if (!reader) return;
  const page = await (slug ? oneJob(reader, slug) : allJobs(reader));
  if (!page) return () => ({ status: 404, body: '' }); // the app says so in words
  return templateOf => {
    const address = reader.site + lastingAddress(`/home/${country}${rest}`, reader.language);
    const jsonLd = structuredData('WebPage', { ...reader, name: page.title, address });
    // The page is spread last, so the parts of a list replace the empty ones given here.
    const { body, tags = [] } = writePage(templateOf('firstPage'), reader, { parts: [], jsonLd, ...page });
    // Only a single position has a description, and so a title of its own for the head; for the
    // list headOf keeps its own.
    const own = 'description' in page ? { title: page.title, description: page.description } : {};
    return { ...own, tags, body: body.replace('<!--content-->', () => page.content ?? '') };
  };
};

/**
 * The text is parsed and written anew, not copied into the page as it came.
 */
const whole = ({ job_detail }: JobItem) => writeHtml(parseHtml(job_detail));

async function oneJob({ ask, serverEnv }: Reader, slug: string) {
  // Without the newer pages a position has no address of its own, which ends as a 404.
  if (!serverEnv.about_us_v2_enabled) return;
  const job = await ask<JobItem>(`${PATH}/${slug}`);
  return (
    job && {
      title: job.job_title,
      description: job.description,
      content: `<section>${whole(job)}</section>`,
    }
  );
}

async function allJobs({ ask, country, market, say, serverEnv }: Reader) {
  const jobs = availableJobItemsByCountry((await ask<JobItem[]>(PATH)) ?? [], country);
  const title = say('cano_h1_careers');
  if (serverEnv.about_us_v2_enabled)
    return {
      title,
      parts: [{ heading: '', text: say('join_our_team_description') }],
      links: jobs.map(job => ({ title: job.job_title, address: `/home/${market}/careers/${job.slug}` })),
    };
  const content = jobs.map(job => `<section><h2>${asText(job.job_title)}</h2>${whole(job)}</section>`).join('');
  return { title, content };
}
