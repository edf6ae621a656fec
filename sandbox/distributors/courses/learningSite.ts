import { said } from '../../core/languages';
import type { SandboxFeature } from '../../core/sandbox';
import { sitePage } from '../../core/sitePage';
import { serverSettings } from '../../environment/settings';

const PATH = '/sandbox/learning-site';

/** The site to which the courses can move. The operator does it with the setting `disable_lae`. */
export const learningSite: SandboxFeature = sandbox => {
  const site = `http://localhost:${sandbox.options.port}${PATH}`;
  serverSettings(sandbox).bring({
    learning_site_url: site,
    learning_site_article_urls: { en: `${site}?locale=en`, vi: `${site}?locale=vi` },
  });
  const page = sitePage({
    title: 'Ostavel',
    paragraphs: [said('Our courses live here now.', 'Các khóa học của chúng tôi nay ở đây.')],
  });
  sandbox.api.get(PATH, async (_, reply) => reply.type('text/html; charset=utf-8').send(page));
};
