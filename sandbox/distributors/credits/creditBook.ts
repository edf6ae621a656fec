/*
 * Keeps two lists of point entries for each user in memory, earned and spent, and derives the
 * balance and the rank from them. Both ways of changing a book, earn and spend, go through one
 * write, which adds the entry and then works out both figures afresh on the user's record. Nothing
 * here checks that somebody can afford what they spend, so the caller has to do that first.
 */
import type { LaeCredit } from '@/features/distributors/learn-and-earn/credits/records';
import { said } from '../../core/languages';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';

/** Points for a lesson: alone, with a story and with a question about it. */
export const weights = { UserMlmLesson: 50, LaeSharing: 150, QuestionLaeSharing: 100 };
/**
 * Taken from the keys of weights, so a new kind of merit added there won't compile until reasons
 * has a text for it.
 */
type Merit = keyof typeof weights;

const reasons: Record<Merit, string> = {
  UserMlmLesson: said('A lesson finished', 'Học xong một bài'),
  LaeSharing: said('Your story about a lesson was approved', 'Câu chuyện của bạn về bài học được duyệt'),
  QuestionLaeSharing: said('Your question about a lesson was approved', 'Câu hỏi của bạn về bài học được duyệt'),
};

/** The rank follows from all points that somebody ever got. */
const RANKS = [
  [5000, 'gold'],
  [1000, 'silver'],
  [1, 'bronze'],
] as const;

/**
 * Starts at 0, so an empty list gives 0 and a user who has spent nothing keeps the whole total.
 */
const sum = (credits: LaeCredit[]) => credits.reduce((total, { credit }) => total + credit, 0);

/** Who got points for what, and what became of them. */
export const creditBook = service(({ clock }) => {
  // The key is the user object itself, not its id: a copy of a user would get a book of its own.
  const books = new Map<SandboxUser, Record<'earned' | 'spent', LaeCredit[]>>();
  // One counter serves both lists and all users, so no two entries of this book share an id. The
  // first entry gets 1.
  let lastId = 0;

  // Makes and stores an empty book at the first request. Callers get the stored lists themselves,
  // so later writes show up in them and changing them from outside would skip the balance and the
  // rank.
  const bookOf = (user: SandboxUser) => {
    const book = books.get(user) ?? { earned: [], spent: [] };
    books.set(user, book);
    return book;
  };
  // An undefined time passed on by earn or spend falls back to the clock here, because a default
  // also applies to an explicit undefined.
  const write = (user: SandboxUser, list: 'earned' | 'spent', credit: number, reason: string, at = clock.now()) => {
    const book = bookOf(user);
    const created_at = new Date(at).toISOString();
    // The newest comes first by order of writing, not by date, so entries with past dates must be
    // written from the oldest on.
    book[list].unshift({ id: ++lastId, reason, created_at, credit });
    // Counts the new entry already. The rank uses this total alone, so spending lowers the balance
    // but not the rank: 1,500 earned and 250 spent leave 1,250 points and "silver".
    const total = sum(book.earned);
    user.record.credit_balance = total - sum(book.spent);
    // Works because RANKS runs from the highest threshold down and find stops at the first match.
    // 1,500 misses 5,000 and stops at 1,000. With a total of 0 nothing matches and the rank is
    // undefined.
    user.record.credit_rank = RANKS.find(([least]) => total >= least)?.[1];
  };

  return {
    /** The newest first. */
    of: bookOf,
    earn: (user: SandboxUser, merit: Merit, at?: number) => write(user, 'earned', weights[merit], reasons[merit], at),
    spend: (user: SandboxUser, points: number, at?: number) =>
      write(user, 'spent', points, said('Swapped for KOVRA', 'Đổi lấy KOVRA'), at),
  };
});
