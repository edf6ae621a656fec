/*
 * Serves a small site for each film or music project, in English and in Vietnamese, each language
 * under its own path. The texts come from the website's own word lists, so a project reads the
 * same in both places.
 */
import { launchpadProjects as english } from '@/words/en/launchpadProjects';
import { launchpadProjects as vietnamese } from '@/words/vi/launchpadProjects';
import type { Language } from '../../core/languages';
import type { SandboxFeature } from '../../core/sandbox';
import { sitePage } from '../../core/sitePage';
import type { SceneName } from '../pictures/scenes';

/**
 * The keys must match the language codes used in `sites`.
 */
const words = { en: english, vi: vietnamese };

/** The projects' own sites, one for each language. */
const sites: Record<string, [project: SceneName, id: string, language: Language]> = {
  'ferry-41': ['ferry', '2', 'en'],
  'chuyen-pha-41': ['ferry', '2', 'vi'],
  'ninth-lantern': ['lantern', '3', 'en'],
  'chiec-den-thu-chin': ['lantern', '3', 'vi'],
  'a-year-of-salt': ['salt', '4', 'en'],
  'mot-nam-cua-muoi': ['salt', '4', 'vi'],
  'rain-radio': ['radio', '1', 'en'],
  'radio-ngay-mua': ['radio', '1', 'vi'],
};

export const films: SandboxFeature = ({ api }) => {
  for (const [path, [project, id, language]] of Object.entries(sites)) {
    const texts = words[language];
    // Built once at start, then sent unchanged. For 'ferry-41' the picture is
    // `/artuvo-project-2-poster-en.png`.
    const page = sitePage({
      language,
      title: texts[`projects.${project}.name`],
      picture: `/artuvo-project-${id}-poster-${language}.png`,
      paragraphs: [texts[`projects.${project}.description-1`], texts[`projects.${project}.description-2`]],
    });
    api.get(`/artuvo/${path}`, async (_, reply) => reply.type('text/html; charset=utf-8').send(page));
  }
};
