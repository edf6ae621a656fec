import type { ForumPost, PostGroup, WholePost } from '@/features/forum/posts/records';
import { said } from '../core/languages';
import { service } from '../core/service';
import { written } from './texts';
import type { WrittenPost } from './writtenPost';

/** A post as it is kept here. What changes, such as its number of comments, is changed on it. */
export interface SandboxPost extends ForumPost, Pick<WholePost, 'content' | 'category_name'> {
  /** Only there; everywhere when absent. */
  country?: string;
  movedTo?: number;
  isPinned?: boolean;
  /** The name of the series that it belongs to. */
  series?: string;
  /** Only its own address leads to it. */
  isUnlisted?: boolean;
}

/** "What's a block?" becomes "whats-a-block". A title in another script has a name all the same: addresses need one. */
export const slugOf = (title: string) =>
  title
    .normalize('NFD')
    .replace(/[\u0300-\u036f'’]/g, '')
    .replace(/đ/gi, 'd')
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '') || 'post';

const HOURS = 3600;

/** Everything that was written in the forum. */
export const postBook = service(({ options, clock }) => {
  let lastId = 9000;
  const all: SandboxPost[] = [];

  const publish = (post: Pick<SandboxPost, 'title' | 'group' | 'content'> & Partial<SandboxPost>) => {
    const record: SandboxPost = {
      id: ++lastId,
      slug: slugOf(post.title),
      description: '',
      cover_image_url: '/sandbox/covers/star.svg',
      published_at_timestamp: clock.seconds(),
      likes_count: 0,
      comments_count: 0,
      is_game: post.group === 'game',
      author_name: 'Vantorix',
      category_name: '',
      ...post,
    };
    all.push(record);
    all.sort((one, other) => other.published_at_timestamp - one.published_at_timestamp);
    return record;
  };

  const publishWritten = (group: PostGroup, { en, vi, cover, author_name, ...post }: WrittenPost, hoursAgo: number) =>
    publish({
      group,
      slug: slugOf(en.title),
      title: said(en.title, vi.title),
      description: said(en.description, vi.description),
      content: said(en.content, vi.content),
      cover_image_url: `/sandbox/covers/${cover}.svg`,
      published_at_timestamp: Math.floor(options.start / 1000) - hoursAgo * HOURS,
      likes_count: 3 + ((hoursAgo * 7) % 60),
      author_name: author_name ?? 'Vantorix',
      ...post,
    });
  Object.entries(written).forEach(([group, posts], place) => {
    for (const [index, post] of posts.entries()) publishWritten(group as PostGroup, post, index * 16 + place * 5 + 2);
  });

  return {
    publish,
    all: () => all,
    byId: (id: number) => all.find(post => post.id === id),
    /** What the readers of a country see, the newest first. */
    in: (country?: string) => all.filter(post => !post.isUnlisted && (!post.country || post.country === country)),
  };
});

/** A post as lists have it. */
export const listed = ({
  content,
  category_name,
  country,
  movedTo,
  isPinned,
  isUnlisted,
  series,
  ...post
}: SandboxPost): ForumPost => post;
