import type { PostGroup } from '@/features/forum/posts/records';
import type { Cover } from './covers';
import type { SandboxPost } from './postBook';

interface Words {
  title: string;
  description: string;
  /** Markdown. */
  content: string;
}

/** A post that was there from the start, in both languages. */
export interface WrittenPost
  extends Partial<
    Pick<SandboxPost, 'id' | 'slug' | 'country' | 'author_name' | 'movedTo' | 'isPinned' | 'isUnlisted' | 'series'>
  > {
  cover: Cover;
  en: Words;
  vi: Words;
}

/** The newest first. */
export type WrittenGroups = Partial<Record<PostGroup, WrittenPost[]>>;
