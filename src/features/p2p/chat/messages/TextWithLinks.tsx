import { createContext, useContext } from 'react';
import { ExternalLink } from '@/ui/shared/ExternalLink';

/** Between people who trade, nobody is led to other pages by a press. Where links are what was asked for, they open. */
export const LinksOpen = createContext(false);

/** The stop after an address belongs to its sentence. */
const ADDRESS = /(https?:\/\/[^\s<>"]*[^\s<>".,;:!?)\]])/i;

export function TextWithLinks({ text }: { text: string }) {
  if (!useContext(LinksOpen)) return text;
  return text.split(ADDRESS).map((part, at) =>
    at % 2 ? (
      <ExternalLink key={String(at)} href={part}>
        {part}
      </ExternalLink>
    ) : (
      part
    ),
  );
}
