/*
 * Takes in an article, checks it and publishes it as a discussion after a delay. The request is
 * answered as soon as the checks pass, so its author learns of the post and its address from a
 * notice later. Picture addresses are cut to local paths first, and the check for foreign pictures
 * then runs on the result.
 */
import type { Article } from '@/features/forum/submit/records';
import type { HtmlNode } from '@/ui/base/html/parseHtml';
import { parseMarkdown } from '@/ui/shared/markdown/parseMarkdown';
import { said } from '../../core/languages';
import { refuse } from '../../core/refuse';
import { type SandboxFeature, signedIn } from '../../core/sandbox';
import { postBook } from '../postBook';

const SHORTEST_TITLE = 10;
const LONGEST = 50_000;
/** How long we take to read an article, in ms. */
const READING = 15_000;

/**
 * Walks the parsed nodes to any depth. A picture without a source yields an empty string, which
 * pathOf can't resolve, so the article is refused too.
 */
const picturesIn = (nodes: HtmlNode[]): string[] =>
  nodes.flatMap(node => {
    if (typeof node === 'string') return [];
    return [...(node.name === 'img' ? [node.attributes.src ?? ''] : []), ...picturesIn(node.children)];
  });

/** Articles that users send in. We read them, and then they stand among the discussions. */
export const articles: SandboxFeature = sandbox => {
  const { api, clock, files, notices } = sandbox;
  const posts = postBook(sandbox);

  /** Where one of our pictures lies, whatever host was named before it. */
  const pathOf = (address = '') => {
    // Keeps what starts at /uploads/ and runs to the end: "somehost/uploads/b.png" becomes
    // "/uploads/b.png", provided that an image is stored there.
    const [path] = /\/uploads\/[\w.-]+$/.exec(address) ?? [];
    return path && files.find(path, 'image') ? path : undefined;
  };

  api.post<{ Body: Partial<Article> }>('/api/v1/posts/submit', async request => {
    const { id: author, record } = signedIn(request);
    const { title = '', content: written = '', description = '', cover_image_url, country_code } = request.body;
    if (title.trim().length < SHORTEST_TITLE)
      refuse(`A title needs ${SHORTEST_TITLE} letters or more.`, `Tiêu đề cần có ít nhất ${SHORTEST_TITLE} ký tự.`);
    if (!written.trim()) refuse('The article is empty.', 'Bài viết đang trống.');
    // Title, description and text count together: 50,000 characters pass, 50,001 don't.
    if ([title, description, written].join('').length > LONGEST)
      refuse('An article can have up to 50,000 characters.', 'Bài viết có tối đa 50.000 ký tự.');
    const cover = pathOf(cover_image_url);
    // Addresses of stored pictures lose their host here. Those that aren't stored stay as written,
    // so that the check below finds them.
    const content = written.replace(
      /https?:\/\/[^/\s"'()<>]+\/uploads\/[\w.-]+/g,
      address => pathOf(address) ?? address,
    );
    // On another host they would learn who reads the forum.
    if (!picturesIn(parseMarkdown(content)).every(address => address === pathOf(address)))
      refuse(
        'Pictures from other websites are not shown. Add them as files.',
        'Ảnh từ trang web khác không hiển thị được. Hãy thêm ảnh dưới dạng tệp.',
      );

    // What was checked above is what gets published, since the callback uses these same values.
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
