/*
 * Fills one table that leads from a picture's path to the function that draws it. A few entries
 * are written out; loops over the projects and the advertised banners add the rest while the
 * module loads, so the table is complete for whoever imports it. Nothing is kept after drawing:
 * each call builds the picture again.
 */
import { launchpadProjects as english } from '@/words/en/launchpadProjects';
import { launchpadProjects as vietnamese } from '@/words/vi/launchpadProjects';
import { banner, coin, growth, part, people, poster, still } from './draw';
import type { SceneName } from './scenes';

const words = { en: english, vi: vietnamese };
/**
 * The literal types let a language index the words, the chart texts and the sale texts without a
 * cast.
 */
const languages = ['en', 'vi'] as const;

interface Project {
  id: string;
  /**
   * Also part of the key for the project's title, projects.<scene>.name, so a scene can't be
   * renamed without its words.
   */
  scene: SceneName;
  type: keyof typeof english;
  /** The first author is a group. */
  group: string;
  /**
   * Like the group, this becomes the end of a path; the group is drawn as four people, this as
   * one.
   */
  person: string;
  videos: string[];
  /** Income so far at the end of each year, in percent of the cost, as its makers plan it. */
  plan: number[];
}

const projects: Project[] = [
  {
    id: '1',
    scene: 'radio',
    type: 'projects.type.album',
    group: 'band',
    person: 'producer',
    videos: ['mai-ton', 'tieng-vong'],
    plan: [30, 60, 85, 105, 120],
  },
  {
    id: '2',
    scene: 'ferry',
    type: 'projects.type.film',
    group: 'studio',
    person: 'director',
    videos: ['nuoc-rong', 'cho-som', 'ghe-nha'],
    plan: [45, 80, 105, 120, 130],
  },
  {
    id: '3',
    scene: 'lantern',
    type: 'projects.type.animated-film',
    group: 'studio',
    person: 'director',
    videos: ['con-to-he', 'gac-xep'],
    plan: [0, 35, 80, 115, 140],
  },
  {
    id: '4',
    scene: 'salt',
    type: 'projects.type.documentary',
    group: 'studio',
    person: 'director',
    videos: ['gio-lao', 'mua-can'],
    plan: [25, 55, 80, 95, 110],
  },
];

const chart = {
  en: { title: 'Planned income, of what it costs', year: 'Year' },
  vi: { title: 'Doanh thu dự kiến so với chi phí', year: 'Năm' },
};
const sale = { en: 'Share in what it earns', vi: 'Cùng hưởng doanh thu' };

/** Each picture by the path under which the pages ask for it. It is drawn when somebody does. */
export const pictures: Record<string, () => string> = {
  'artuvo-project-2-composer': () => people('ferry', 1),
  'artuvo-project-2-lead': () => people('ferry', 1),
  'artuvo-project-2-on-set': () => part({ width: 202, height: 264 }, 'ferry'),
  // The operator has a picture for this one, although the app has no texts.
  'artuvo-project-9-thumbnail': () => coin({ width: 496, height: 278 }, '9'),
  'artuvo-news-ferry': () => part({ width: 252, height: 252 }, 'ferry'),
  'artuvo-news-owners': () => part({ width: 252, height: 252 }, 'radio'),
  'artuvo-news-risk': () => part({ width: 252, height: 252 }, 'lantern'),
  'artuvo-qelta': () => coin({ width: 550, height: 216 }, 'Q'),
  'artuvo-live-support-banner': () => part({ width: 1440, height: 200 }, 'lantern', 130),
  'artuvo-live-support-banner-mobile': () => part({ width: 390, height: 200 }, 'lantern', 520),
};

for (const { id, scene, type, group, person, videos, plan } of projects) {
  const add = (name: string, draw: () => string) => {
    // The first project's first video, for example, is found under artuvo-project-1-mai-ton. A
    // name used twice would replace the earlier picture.
    pictures[`artuvo-project-${id}-${name}`] = draw;
  };
  add('thumbnail', () => part({ width: 496, height: 278 }, scene));
  add(group, () => people(scene, 4));
  add(person, () => people(scene, 1));
  // Each video looks at another height of the same scene, 220, 310 and 400 for three of them, so
  // that the stills differ.
  videos.forEach((video, at) => {
    add(video, () => still(scene, 220 + at * 90));
  });
  for (const language of languages) {
    const texts = words[language];
    add(`poster-${language}`, () => poster(scene, texts[`projects.${scene}.name`], texts[type]));
    // The chart's title and year word come from the language, while the plan is the same in both.
    add(`growth-${language}`, () => growth({ ...chart[language], plan }));
    add(`sale-${language}`, () => banner({ width: 496, height: 160 }, scene, sale[language]));
  }
}

/**
 * Which scene stands behind each banner number. The words are found by number alone, so both must
 * be changed together.
 */
const advertised = { 1: 'ferry', 2: 'lantern', 3: 'salt' } as const;
for (const number of [1, 2, 3] as const)
  for (const language of languages) {
    const path = `artuvo-launchpad-banner-${number}-${language}`;
    const text = words[language][`projects.banner.${number}`];
    pictures[path] = () => banner({ width: 1140, height: 200 }, advertised[number], text);
    // The same words on a narrower picture show more of the scene: about 200 of its 600 units in
    // height, against about 70 at a width of 1140.
    pictures[`${path}-mobile`] = () => banner({ width: 400, height: 200 }, advertised[number], text);
  }
