/*
 * Serves the list of stories and questions about lessons, takes new ones, and takes likes. What is
 * written goes into the book as pending and is then handed to the sharing life, which decides
 * later whether others see it. Reading goes through the book's view for the signed-in user, so
 * authors find their own pending texts in the list.
 */
import type { LaeSharing } from '@/features/distributors/learn-and-earn/sharings/records';
import { said } from '../../core/languages';
import { type PageQuery, pageOf } from '../../core/paging';
import { refuse } from '../../core/refuse';
import { Refusal, type SandboxFeature, signedIn } from '../../core/sandbox';
import { learning, lessonOf } from '../courses/learning';
import { recordOf, sharingBook } from './sharingBook';
import { sharingLife } from './sharingLife';

interface Query extends PageQuery {
  mlm_lesson_id?: string;
  is_question?: string;
}

/** Stories and questions about lessons. */
export const sharings: SandboxFeature = sandbox => {
  const { api, operator } = sandbox;
  operator.hint('Stories about lessons', 'One with the word "spam" is not shown to others.');
  const book = sharingBook(sandbox);
  const life = sharingLife(sandbox);

  api.get<{ Querystring: Query }>('/api/v1/lae_sharings', async request => {
    const user = signedIn(request);
    const { mlm_lesson_id, is_question, ...page } = request.query;
    // Without a lesson this is NaN, which is falsy, so the filter below lets each lesson through.
    const lessonId = Number(mlm_lesson_id);
    const seen = book.seenBy(
      user,
      sharing => sharing.is_question === (is_question === 'true') && (!lessonId || sharing.mlm_lesson_id === lessonId),
    );
    // Five is only the default: a per_page in the query comes later in the spread and wins.
    const { items, meta } = pageOf(seen, { per_page: '5', ...page });
    return { lae_sharings: items, meta };
  });

  api.post<{ Body: Partial<LaeSharing> }>('/api/v1/lae_sharings', async request => {
    const author = signedIn(request);
    const { mlm_lesson_id = 0, parent_id, is_question = false } = request.body;
    const content = String(request.body.content ?? '').trim();
    const lesson = lessonOf(mlm_lesson_id);
    if (!content) refuse('Write something first.', 'Hãy viết nội dung trước.');
    if (parent_id) {
      const parent = book.byId(parent_id);
      // Answers go one level deep: the parent must exist, belong to the same lesson and not be an
      // answer itself. Questions and answers don't need a finished lesson, only stories do.
      if (parent?.mlm_lesson_id !== lesson.id || parent.parent_id) throw gone();
    } else if (!is_question && !learning(sandbox).isComplete(author, lesson)) {
      refuse('Finish the lesson first.', 'Hãy học xong bài này trước.');
    }
    const sharing = { content, mlm_lesson_id: lesson.id, parent_id, is_question };
    // The book would approve it by default, so pending has to be given here.
    const written = book.add(author, sharing, { status: 'pending' });
    life.receive(author, written);
    return recordOf(written);
  });

  api.post<{ Params: { id: string } }>('/api/v1/lae_sharings/:id/like', async request => {
    const user = signedIn(request);
    const sharing = book.byId(Number(request.params.id));
    if (!sharing) throw gone();
    life.like(sharing, user);
    return true;
  });
};

const gone = () => new Refusal(404, said('This is no longer there.', 'Nội dung này không còn nữa.'));
