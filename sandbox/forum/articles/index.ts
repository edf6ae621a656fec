import type { Article } from '@/features/forum/submit/records';
import { said } from '../../core/languages';
import { refuse } from '../../core/refuse';
import { type SandboxFeature, signedIn } from '../../core/sandbox';
import { postBook } from '../postBook';

const SHORTEST_TITLE = 10;
const LONGEST = 50_000;
/** How long we take to read an article, in ms. */
const READING = 15_000;

/** Articles that users send in. We read them, and then they stand among the discussions. */
export const articles: SandboxFeature = sandbox => {
  const { api, clock, files, notices } = sandbox;
  const posts = postBook(sandbox);

  api.post<{ Body: Partial<Article> }>('/api/v1/posts/submit', async request => {
    const { id: author, record } = signedIn(request);
    const { title = '', content = '', description = '', cover_image_url, country_code } = request.body;
    if (title.trim().length < SHORTEST_TITLE)
      refuse(`A title needs ${SHORTEST_TITLE} letters or more.`, `Tiêu đề cần có ít nhất ${SHORTEST_TITLE} ký tự.`);
    if (!content.trim()) refuse('The article is empty.', 'Bài viết đang trống.');
    if ([title, description, content].join('').length > LONGEST)
      refuse('An article can have up to 50,000 characters.', 'Bài viết có tối đa 50.000 ký tự.');
    // On another host it would learn who reads the forum.
    const cover = /\/uploads\/[\w.-]+$/.exec(String(cover_image_url))?.[0];
    if (cover_image_url && !(cover && files.find(cover, 'image')))
      refuse("We didn't get the picture. Add it again.", 'Chúng tôi không nhận được ảnh. Hãy thêm lại.');

    clock.after(READING, () => {
      const post = posts.publish({
        title: title.trim(),
        description,
        content,
        country: country_code,
        group: 'discussion',
        author_name: record.username,
        ...(cover && { cover_image_url: cover }),
      });
      notices.notify(author, {
        message: said(`Your article is published: ${post.title}`, `Bài viết của bạn đã được đăng: ${post.title}`),
        path: `/forum/${country_code}/${post.id}-${post.slug}`,
      });
    });
    return true;
  });
};
