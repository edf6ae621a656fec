/*
 * Builds the first view of the careers list or of one position, from what the job_items requests
 * answer. It gives undefined for addresses that aren't its own, and a 404 for a position it can't
 * show. With about_us_v2_enabled the list links to a page for each job; without it the list holds
 * every job whole and there are no single pages.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { structuredData } from '@/features/company/structuredData';
import { availableJobItemsByCountry } from '@/features/missions/careers/lists';
import type { JobItem } from '@/features/missions/careers/records';
import { readMarket } from '@/navigation/router/market';
import { companyHeads } from '@/navigation/website/head/companyHeads';
import { parseHtml } from '@/ui/base/html/parseHtml';
import { type Reader, readerOf } from '../../company/readerOf';
import { writePage } from '../../company/writePage';
import type { FirstView } from '../../core/pages';
import { asText } from '../../core/template';
import { writeHtml } from '../../forum/writeHtml';

const PATH = '/api/v1/job_items';
const head = companyHeads['root.careers'];

/** The open positions, written into the page. Older pages have them whole, newer ones lead to a page for each. */
export function firstJobs(api: FastifyInstance) {
  return async (request: FastifyRequest, template: string): Promise<FirstView | undefined> => {
    const { mode, country, rest } = readMarket(request.url);
    // '/careers/support-agent' gives the slug 'support-agent', and '/careers' gives none. If
    // nothing matches, the empty array leaves both names undefined, and the next line gives up.
    const [isCareers, slug] = /^\/careers(?:\/([\w-]+))?$/.exec(rest) ?? [];
    if (mode !== 'home' || !country || !isCareers) return;

    const reader = await readerOf(api, request);
    if (!reader) return;
    const page = await (slug ? oneJob(reader, slug) : allJobs(reader));
    if (!page) return { status: 404, body: '' }; // the app says so in words
    const address = `${reader.site}/home/${country}${rest}`;
    const jsonLd = structuredData('WebPage', { ...reader, name: page.title, address });
    // The page comes last, so the head of a single job and the parts of the list replace the
    // defaults before them.
    const { body, ...view } = writePage(template, reader, { head, parts: [], address, jsonLd, ...page });
    // With a function the content goes in as it is. In a plain string, replace would read signs
    // such as '$&' in a job's text as instructions.
    return { ...view, body: body.replace('<!--content-->', () => page.content ?? '') };
  };
}

const whole = ({ job_detail }: JobItem) => writeHtml(parseHtml(job_detail));

async function oneJob({ ask, serverEnv }: Reader, slug: string) {
  if (!serverEnv.about_us_v2_enabled) return;
  const answer = await ask(`${PATH}/${slug}`);
  // No job for any other status, such as that of an unknown slug; the caller turns this into its
  // 404.
  if (answer.statusCode !== 200) return;
  const job = answer.json<JobItem>();
  return {
    title: job.job_title,
    head: { seoTitle: () => job.job_title, description: () => job.description },
    content: `<section>${whole(job)}</section>`,
  };
}

async function allJobs({ ask, country, say, serverEnv }: Reader) {
  const jobs = availableJobItemsByCountry((await ask(PATH)).json<JobItem[]>(), country);
  const title = say('cano_h1_careers');
  if (serverEnv.about_us_v2_enabled)
    return {
      title,
      parts: [{ heading: '', text: say('join_our_team_description') }],
      links: jobs.map(job => ({ title: job.job_title, address: `/home/${country}/careers/${job.slug}` })),
    };
  const content = jobs.map(job => `<section><h2>${asText(job.job_title)}</h2>${whole(job)}</section>`).join('');
  return { title, content };
}
