import { marked } from 'marked';
import { useMemo } from 'react';
import { HtmlNodes } from '../../base/html/HtmlNodes';
import { parseHtml } from '../../base/html/parseHtml';

/** Markdown as it reads. */
export function MarkdownText({ text }: { text: string }) {
  const nodes = useMemo(() => parseHtml(marked.parse(text, { async: false, breaks: true })), [text]);
  return <HtmlNodes nodes={nodes} />;
}
