/*
 * Keeps what was written about lessons in one list, and fills it at the start with stories,
 * questions and answers for each lesson. The seeding is arithmetic on lesson id and place, without
 * chance, so authors, likes and answers come out the same for the same users. Entries are handed
 * out as the stored objects, and changes to their status or likes show in the next listing.
 */
import { isShownTo } from '@/core/discussions';
import type { LaeSharing, NewSharing } from '@/features/distributors/learn-and-earn/sharings/records';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { courses } from '../courses/learning';
import { answers, questions, stories } from './texts';

const HOUR = 60 * 60;

export interface Written extends Omit<LaeSharing, 'liked' | 'children' | 'like_counts'> {
  /** Who likes it, by user id. */
  likes: Set<number>;
}

/** As everybody hears of it. */
export const recordOf = ({ likes, ...sharing }: Written): LaeSharing => ({ ...sharing, like_counts: likes.size });

/** Who wrote what about each lesson. */
export const sharingBook = service(({ clock, users }) => {
  const readers = users.all().filter(({ played }) => played);
  const all: Written[] = [];

  const reader = (place: number) => readers[place % readers.length];
  const add = ({ record: { username } }: SandboxUser, sharing: NewSharing, facts: Partial<Written> = {}) => {
    // Later spreads win: the facts can replace status, time and likes. Ids count up from 1 and
    // stay unique only as long as nothing is removed from the list.
    const written: Written = {
      is_question: false,
      ...sharing,
      id: all.length + 1,
      status: 'approved',
      username,
      created_at_timestamp: clock.seconds(),
      likes: new Set(),
      ...facts,
    };
    all.push(written);
    return written;
  };

  const begin = (mlm_lesson_id: number, texts: string[], is_question: boolean) => {
    for (const [place, content] of texts.entries()) {
      const [author, other] = [reader(mlm_lesson_id + place * 3), reader(mlm_lesson_id + place + 1)];
      // Without readers the remainder is NaN and nobody is found, so nothing is seeded.
      if (!author || !other) continue;
      // Seven hours apart, the last one newest: of six texts the first is 42 hours old and the
      // last 7.
      const created_at_timestamp = clock.seconds() - (texts.length - place) * 7 * HOUR;
      // Between 0 and 11 likes: lesson 4, place 1 gives 33 % 12, so the first nine readers.
      const likes = new Set(readers.slice(0, (mlm_lesson_id * 7 + place * 5) % 12).map(({ id }) => id));
      const { id } = add(author, { mlm_lesson_id, content, is_question }, { created_at_timestamp, likes });
      if (place % 2) continue;
      const answer = { mlm_lesson_id, parent_id: id, content: answers[(mlm_lesson_id + place) % answers.length] ?? '' };
      add(other, answer, { created_at_timestamp: created_at_timestamp + HOUR });
    }
  };
  for (const { id } of courses.flatMap(({ lessons }) => lessons)) {
    // Each lesson has another one as its latest: the newest of all stand together on one page.
    const first = id % stories.length;
    // Lesson 40 starts at 40 % 6 = 4, so the order is 4, 5, 0, 1, 2, 3 and story 3 is its latest.
    begin(id, [...stories.slice(first), ...stories.slice(0, first)], false);
    begin(id, questions, true);
  }

  return {
    add,
    byId: (id: number) => all.find(sharing => sharing.id === id),
    ofLesson: (id: number) => all.filter(({ mlm_lesson_id }) => mlm_lesson_id === id),
    /** Somebody among the inhabitants who isn't this one. */
    someone: (place: number, except?: string) =>
      readers.filter(({ record }) => record.username !== except)[place % (readers.length - 1)],
    /** The newest first, each with the answers to it in their order; what we haven't approved only for who wrote it. */
    seenBy({ id, record }: SandboxUser, isWanted: (sharing: Written) => boolean): LaeSharing[] {
      const seen = all.filter(isShownTo(record.username));
      const show = (sharing: Written) => ({ ...recordOf(sharing), liked: sharing.likes.has(id) });
      return seen
        .filter(sharing => !sharing.parent_id && isWanted(sharing))
        .sort((one, other) => other.created_at_timestamp - one.created_at_timestamp || other.id - one.id)
        .map(sharing => ({
          ...show(sharing),
          children: seen.filter(({ parent_id }) => parent_id === sharing.id).map(show),
        }));
    },
  };
});
