import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { courses } from '../courses/learning';
import { creditBook } from '../credits/creditBook';
import { recordOf, sharingBook, type Written } from './sharingBook';
import { answers, questions, stories } from './texts';

/** How long we take to read what was written, and others to like and answer it, in ms. */
const READING = 8000;
const LIKING = 4000;
const ANSWERING = 9000;
const BETWEEN_OTHERS = 20_000;

/** What becomes of each story and question: we read it before others see it, who then like and answer it. */
export const sharingLife = service(sandbox => {
  const { clock, rooms, random } = sandbox;
  const book = sharingBook(sandbox);
  const credits = creditBook(sandbox);

  const channelOf = (lessonId: number) => `lae_sharings_${lessonId}`;
  const show = (sharing: Written) =>
    rooms.send(channelOf(sharing.mlm_lesson_id), 'updated', { sharing: recordOf(sharing) });
  const like = (sharing: Written, { id }: SandboxUser) => {
    if (sharing.likes.has(id)) return;
    sharing.likes.add(id);
    if (sharing.status === 'approved') show(sharing);
  };
  const answer = ({ id, parent_id, mlm_lesson_id, username }: Written) => {
    const other = book.someone(id, username);
    if (other) show(book.add(other, { mlm_lesson_id, parent_id: parent_id ?? id, content: random.pick(answers) }));
  };

  /** Points for a lesson are given once for a story about it, and once for a question. */
  const rewarded = new Set<string>();
  const reward = (author: SandboxUser, { mlm_lesson_id, is_question, parent_id }: Written) => {
    const merit = is_question ? 'QuestionLaeSharing' : 'LaeSharing';
    const key = [author.id, mlm_lesson_id, merit].join();
    if (parent_id || rewarded.has(key)) return;
    rewarded.add(key);
    credits.earn(author, merit);
  };
  const approve = (author: SandboxUser, sharing: Written) => {
    if (/spam/i.test(sharing.content)) {
      sharing.status = 'rejected';
      return;
    }
    sharing.status = 'approved';
    show(sharing);
    reward(author, sharing);
    const other = book.someone(sharing.id + 1, sharing.username);
    clock.after(LIKING, () => other && like(sharing, other));
    clock.after(ANSWERING, () => answer(sharing));
  };

  // Somebody reads along: others do too, and like, answer, ask and tell by turns.
  let turn = 0;
  clock.every(BETWEEN_OTHERS, () => {
    for (const { id: mlm_lesson_id } of courses.flatMap(({ lessons }) => lessons)) {
      if (!rooms.isHeard(channelOf(mlm_lesson_id))) continue;
      turn += 1;
      const other = book.someone(turn * 5);
      const known = book.ofLesson(mlm_lesson_id).filter(({ status, parent_id }) => status === 'approved' && !parent_id);
      const latest = known[known.length - 1 - (turn % 3)];
      if (!other || !latest) continue;
      if (turn % 4 === 0) answer(latest);
      else if (turn % 4 === 2)
        for (const is_question of [true, false])
          show(
            book.add(other, { mlm_lesson_id, is_question, content: random.pick(is_question ? questions : stories) }),
          );
      else like(latest, other);
    }
  });

  return {
    like,
    receive: (author: SandboxUser, sharing: Written) => void clock.after(READING, () => approve(author, sharing)),
  };
});
