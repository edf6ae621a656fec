import { isValidElement, type ReactNode } from 'react';

/** The words in a piece of the screen: what a screen reader says, and what a search finds. */
export function wordsOf(node: ReactNode): string {
  if (typeof node === 'string' || typeof node === 'number') return String(node);
  if (Array.isArray(node)) return node.map(wordsOf).join('');
  if (!isValidElement<Partial<Record<'children' | 'title' | 'label' | 'message', ReactNode>>>(node)) return '';
  const { children, title, label, message } = node.props;
  return wordsOf(children ?? title ?? label ?? message);
}
