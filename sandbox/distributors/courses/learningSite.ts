import { inLanguage, languageOf, said } from '../../core/languages';
import type { SandboxFeature } from '../../core/sandbox';
import { serverSettings } from '../../environment/settings';

const PATH = '/sandbox/learning-site';

/** The site to which the courses can move. The operator does it with the setting `disable_lae`. */
export const learningSite: SandboxFeature = sandbox => {
  const site = `http://localhost:${sandbox.options.port}${PATH}`;
  serverSettings(sandbox).bring({
    learning_site_url: site,
    learning_site_article_urls: { en: `${site}?locale=en`, vi: `${site}?locale=vi` },
  });
  sandbox.api.get(PATH, async (request, reply) => {
    const text = said('Ostavel: our courses live here now.', 'Ostavel: các khóa học của chúng tôi nay ở đây.');
    return reply
      .type('text/html; charset=utf-8')
      .send(`<!doctype html><title>Ostavel</title><h1>${inLanguage(text, languageOf(request))}</h1>`);
  });
};
