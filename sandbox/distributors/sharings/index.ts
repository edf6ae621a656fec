import type { LaeSharing } from '@/distributors/learn-and-earn/sharings/records';
import { type Language, languageOf, recordInLanguage, said } from '../../core/languages';
import { type PageQuery, pageOf } from '../../core/paging';
import { refuse } from '../../core/refuse';
import { Refusal, type SandboxFeature, signedIn } from '../../core/sandbox';
import type { SandboxUser } from '../../core/users';
import { learning, lessonOf } from '../courses/learning';
import { creditBook } from '../credits/creditBook';
import { recordOf, sharingBook, type Written } from './sharingBook';
import { answers, questions, stories } from './texts';

/** How long we take to read what was written, and others to like and answer it, in ms. */
const READING = 8000;
const LIKING = 4000;
const ANSWERING = 9000;
const BETWEEN_OTHERS = 20_000;

/** The shortest story, in characters. */
const LEAST = 350;

interface Query extends PageQuery {
  mlm_lesson_id?: string;
  is_question?: string;
}

/** Stories and questions about lessons: we read each before others see it, and others write too. */
export const sharings: SandboxFeature = sandbox => {
  const { api, clock, rooms, random } = sandbox;
  const book = sharingBook(sandbox);
  const credits = creditBook(sandbox);
  /** In which language each lesson was read last: whoever reads along speaks it too. */
  const languages = new Map<number, Language>();

  api.get<{ Querystring: Query }>('/api/v1/lae_sharings', async request => {
    const user = signedIn(request);
    const { mlm_lesson_id, is_question, ...page } = request.query;
    const lessonId = Number(mlm_lesson_id);
    if (lessonId) languages.set(lessonId, languageOf(request));
    const seen = book.seenBy(
      user,
      sharing => sharing.is_question === (is_question === 'true') && (!lessonId || sharing.mlm_lesson_id === lessonId),
    );
    const { items, meta } = pageOf(seen, { per_page: '5', ...page });
    return { lae_sharings: items, meta };
  });

  const show = (sharing: Written) =>
    rooms.send(`lae_sharings_${sharing.mlm_lesson_id}`, 'updated', {
      sharing: recordInLanguage(recordOf(sharing), languages.get(sharing.mlm_lesson_id)),
    });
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
  const read = (author: SandboxUser, sharing: Written) => {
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

  api.post<{ Body: Partial<LaeSharing> }>('/api/v1/lae_sharings', async request => {
    const author = signedIn(request);
    const { mlm_lesson_id = 0, parent_id, is_question = false } = request.body;
    const content = String(request.body.content ?? '').trim();
    const lesson = lessonOf(mlm_lesson_id);
    if (!content) refuse('Write something first.', 'Hãy viết nội dung trước.');
    if (parent_id) {
      const parent = book.byId(parent_id);
      if (parent?.mlm_lesson_id !== lesson.id || parent.parent_id) throw gone();
    } else if (!is_question) {
      if (!learning(sandbox).isComplete(author, lesson))
        refuse('Finish the lesson first.', 'Hãy học xong bài này trước.');
      if (content.length < LEAST)
        refuse(`A story has at least ${LEAST} characters.`, `Câu chuyện có ít nhất ${LEAST} ký tự.`);
    }
    const sharing = { content, mlm_lesson_id: lesson.id, parent_id, is_question };
    const written = book.add(author, sharing, { status: 'pending' });
    clock.after(READING, () => read(author, written));
    return recordOf(written);
  });

  api.post<{ Params: { id: string } }>('/api/v1/lae_sharings/:id/like', async request => {
    const user = signedIn(request);
    const sharing = book.byId(Number(request.params.id));
    if (!sharing) throw gone();
    like(sharing, user);
    return true;
  });

  // Somebody reads along: others do too, and like, answer, ask and tell by turns.
  let turn = 0;
  clock.every(BETWEEN_OTHERS, () => {
    for (const mlm_lesson_id of languages.keys()) {
      if (!rooms.isHeard(`lae_sharings_${mlm_lesson_id}`)) continue;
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
};

const gone = () => new Refusal(404, said('This is no longer there.', 'Nội dung này không còn nữa.'));
