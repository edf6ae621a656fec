import type { BuiltInProject, CrewInfo, ProjectAuthor } from '../records';
import type { NftText } from '../translator/keys';

const SALE_BANNER_HEIGHT = 160;

export const picture = (id: string, name: string) => ({ src: `/artuvo-project-${id}-${name}.png` });

/** The pictures that each project has in both languages. */
export function picturesOf(id: string): Pick<BuiltInProject, 'pic' | 'stats' | 'saleOff'> {
  const inBoth = (name: string) => ({ en: picture(id, `${name}-en`), vi: picture(id, `${name}-vi`) });
  const banners = inBoth('sale');
  return {
    pic: inBoth('poster'),
    stats: inBoth('growth'),
    saleOff: {
      en: { ...banners.en, height: SALE_BANNER_HEIGHT },
      vi: { ...banners.vi, height: SALE_BANNER_HEIGHT },
    },
  };
}

/** Whoever has a text about themselves: "projects.ferry.lead" has "projects.ferry.lead-about". */
type Person = { [Key in NftText]: `${Key}-about` extends NftText ? Key : never }[NftText];

const aboutOf = (name: Person): NftText[] => [`${name}-about`];
/** "projects.ferry.lead" is on the picture "lead". */
const portraitOf = (id: string, name: Person) => picture(id, name.split('.').at(-1) ?? '');

/** Somebody behind a project, with earlier works by the ids of their videos. */
export const author = (id: string, type: NftText, name: Person, works: Record<string, string>): ProjectAuthor => ({
  about: { type, name, avatar: portraitOf(id, name), description: aboutOf(name) },
  products: Object.entries(works).map(([video, title]) => ({ id: video, image: picture(id, video), title })),
});

export const crewMember = (id: string, type: NftText, name: Person, products?: CrewInfo['products']): CrewInfo => ({
  background: portraitOf(id, name).src,
  type,
  name,
  description: aboutOf(name),
  products,
});
