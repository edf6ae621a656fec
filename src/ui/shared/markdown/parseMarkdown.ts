import { marked } from 'marked';
import { parseHtml } from '../../base/html/parseHtml';

/** Markdown may hold HTML: whoever shows a stranger's text cleans what comes of it. */
export const parseMarkdown = (text: string) => parseHtml(marked.parse(text, { async: false, breaks: true }));
