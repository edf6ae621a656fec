import { useMemo } from 'react';
import { cleanNodes, USERS_ARTICLE } from '../../base/html/cleanNodes';
import { HtmlNodes } from '../../base/html/HtmlNodes';
import { parseMarkdown } from './parseMarkdown';

interface Props {
  text: string;
  /** Other users wrote it: nothing of theirs runs or frames another page here. */
  isByUsers?: boolean;
}

/** Markdown as it reads. */
export function MarkdownText({ text, isByUsers = false }: Props) {
  const nodes = useMemo(() => {
    const parsed = parseMarkdown(text);
    return isByUsers ? cleanNodes(parsed, USERS_ARTICLE) : parsed;
  }, [text, isByUsers]);
  return <HtmlNodes nodes={nodes} />;
}
