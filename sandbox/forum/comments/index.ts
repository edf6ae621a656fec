/*
 * Serves the comments of a post, takes new ones and lets invented readers respond. A new comment
 * starts as pending, is judged after a delay, and is then either removed or shown and later
 * answered. The list request also notes the language of its reader, which later answers and
 * remarks are written in. Reports and proofs of sharing change no comment; they go to the operator
 * as mail.
 */
import type { NewComment, PostComment } from '@/features/forum/comments/records';
import { inLanguage, type Language, languageOf } from '../../core/languages';
import { type PageQuery, pageOf } from '../../core/paging';
import { missing, refuse } from '../../core/refuse';
import { type SandboxFeature, signedIn } from '../../core/sandbox';
import { postBook } from '../postBook';
import { commentBook } from './commentBook';
import { answers, remarks } from './texts';

const LONGEST = 2000;
/** How long we take to read a comment, and others to answer it, in ms. */
const READING = 6000;
/**
 * Counted from the moment the comment is shown, so an answer comes 6 + 8 = 14 seconds after the
 * comment was written.
 */
const ANSWERING = 8000;
const BETWEEN_STRANGERS = 40_000;

/**
 * Counts how often "http" occurs, in capitals or not. One link passes, as "https" holds it once;
 * two don't.
 */
const isAdvertising = (text: string) => (text.match(/http/gi)?.length ?? 0) > 1;

/** Comments on posts: we read each before others see it, and somebody answers. */
export const comments: SandboxFeature = sandbox => {
  const { api, clock, rooms, operator, random } = sandbox;
  operator.hint('Comments in the forum', 'One with two links is taken away.');
  const book = commentBook(sandbox);
  const posts = postBook(sandbox);

  /** In which language each post was read last: whoever reads along speaks it too. */
  const languages = new Map<number, Language>();
  // The texts hold two languages at once, and this picks one. For a post that nobody has read yet,
  // the language is undefined.
  const say = (postId: number, text: string) => inLanguage(text, languages.get(postId));

  api.get<{ Querystring: PageQuery & { post_id: string } }>('/api/v1/post_comments', async request => {
    const { query, user } = request;
    languages.set(Number(query.post_id), languageOf(request));
    const seen = book.seenBy(user?.record.username, Number(query.post_id));
    // Ten to a page, unless the query names its own per_page, which is spread later and wins.
    const { items, meta } = pageOf(seen, { per_page: '10', ...query });
    return { post_comments: items, meta };
  });

  api.post<{ Body: Partial<NewComment> }>('/api/v1/post_comments', async request => {
    const author = signedIn(request);
    const { post_id, parent_id } = request.body;
    // Trimmed before both checks, so spaces alone count as empty and don't add to the length.
    const content = String(request.body.content ?? '').trim();
    if (!content) refuse('Write something first.', 'Hãy viết nội dung trước.');
    if (content.length > LONGEST)
      refuse(`A comment has at most ${LONGEST} letters.`, `Bình luận có tối đa ${LONGEST} ký tự.`);
    const post = posts.byId(Number(post_id));
    const parent = parent_id ? book.byId(Number(parent_id)) : undefined;
    // A parent must exist, belong to the same post and not be an answer itself. This keeps the
    // tree one level deep, which is as deep as seenBy builds it.
    if (!post || (parent_id && (parent?.post_id !== post.id || parent.parent_id)))
      missing('What you answer is no longer there.', 'Nội dung bạn trả lời không còn nữa.');

    const written = book.add(author, { content, post_id: post.id, parent_id: parent?.id }, { status: 'pending' });
    // Works on the object that is in the book, so showing it changes the stored comment. The
    // return after removal also means that no answer is scheduled.
    clock.after(READING, () => {
      if (isAdvertising(content)) return book.remove(written);
      book.show(written);
      clock.after(ANSWERING, () => answer(written));
    });
    return written;
  });

  // Stays on the same level as an answer when it responds to one, by taking over its parent. The
  // book has already approved and counted the new comment; show is what sends it to the listeners.
  const answer = ({ id, post_id, parent_id, author }: PostComment) => {
    const reader = book.someone(id, author.username);
    if (reader)
      book.show(book.add(reader, { post_id, parent_id: parent_id ?? id, content: say(post_id, random.pick(answers)) }));
  };

  // Somebody reads along: others do too, and say what they think.
  clock.every(BETWEEN_STRANGERS, () => {
    for (const { id, group } of posts.all()) {
      // Becomes false or undefined unless the post is a discussion and somebody listens to its
      // room. The seconds of the clock vary who speaks.
      const stranger = group === 'discussion' && rooms.isHeard(`post_comments_${id}`) && book.someone(clock.seconds());
      if (stranger) book.show(book.add(stranger, { post_id: id, content: say(id, random.pick(remarks)) }));
    }
  });

  api.post<{ Params: { id: string }; Body: { reason?: string } }>('/api/v1/post_comments/:id/report', async request => {
    const { record } = signedIn(request);
    const comment = book.byId(Number(request.params.id));
    const reason = request.body.reason?.trim();
    if (!comment) missing('This comment is gone.', 'Bình luận này không còn nữa.');
    if (!reason) refuse('Tell us what is wrong.', 'Hãy cho biết có gì không ổn.');
    operator.send({
      kind: 'mail',
      to: 'forum@vantorix.example',
      subject: `${record.username} reports a comment by ${comment.author.username}`,
      text: `${reason}\n\n${comment.content}`,
    });
    return true;
  });

  api.post<{ Params: { id: string }; Body: { proof_url?: string } }>(
    '/api/v1/posts/:id(^\\d+$)/sharing_proof',
    async request => {
      const { record } = signedIn(request);
      const address = request.body.proof_url ?? '';
      // A missing proof becomes an empty string, which doesn't parse as an address and is refused
      // like an unknown post.
      if (!posts.byId(Number(request.params.id)) || !URL.canParse(address))
        refuse("We can't find a page there.", 'Không tìm thấy trang nào ở địa chỉ đó.');
      operator.send({
        kind: 'mail',
        to: 'forum@vantorix.example',
        subject: `${record.username} has shared post ${request.params.id}`,
        text: address,
      });
      return true;
    },
  );
};
