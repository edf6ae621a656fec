import type { ReactNode } from 'react';
import { LinkContext } from '../LinkContext';
import { VTextContext } from '../VTextContext';
import { VTextInputContext } from '../VTextInputContext';

const NO_TEXT = {};
const NO_LINK = { hasLinkAncestor: false };

/** A modal opened from inside a text, a link or a field is none of their content. */
export const FreshContexts = ({ children }: { children: ReactNode }) => (
  <VTextContext value={NO_TEXT}>
    <LinkContext value={NO_LINK}>
      <VTextInputContext value={undefined}>{children}</VTextInputContext>
    </LinkContext>
  </VTextContext>
);
