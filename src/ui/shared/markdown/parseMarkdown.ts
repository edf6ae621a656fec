import { Marked } from 'marked';
import { type HtmlNode, parseHtml } from '../../base/html/parseHtml';

/** No paragraph has more of these signs. With thousands, looking for their ends would take minutes. */
const MOST_SIGNS = 200;
/** The library asks again at each letter: a paragraph is counted once. */
let last = { paragraph: '', isCrowded: false };
function isCrowded(paragraph: string) {
  if (last.paragraph !== paragraph)
    last = { paragraph, isCrowded: (paragraph.match(/[*_]/g)?.length ?? 0) > MOST_SIGNS };
  return last.isCrowded;
}

const markdown = new Marked({
  async: false,
  breaks: true,
  // "false" leaves it to the library; without an answer the signs stay as they are written.
  tokenizer: { emStrong: (_, paragraph) => (isCrowded(paragraph) ? undefined : false) },
});

/** Markdown may hold HTML: whoever shows a stranger's text cleans what comes of it. */
export function parseMarkdown(text: string): HtmlNode[] {
  try {
    return parseHtml(markdown.parse(text) as string);
  } catch {
    return [text]; // quotes within quotes, thousands deep: nobody writes so to be read
  }
}
