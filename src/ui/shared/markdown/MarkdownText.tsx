import { useMemo } from 'react';
import { HtmlNodes } from '../../base/html/HtmlNodes';
import { parseMarkdown } from './parseMarkdown';

/** Markdown as it reads. */
export function MarkdownText({ text }: { text: string }) {
  const nodes = useMemo(() => parseMarkdown(text), [text]);
  return <HtmlNodes nodes={nodes} />;
}
