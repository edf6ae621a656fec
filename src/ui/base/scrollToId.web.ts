import { movement } from '@/platform/movement';

/** Brings the element with this id to the top of the window. */
export const scrollToId = (id: string) =>
  document
    .getElementById(id)
    ?.scrollIntoView({ behavior: movement(1) ? 'smooth' : 'auto', block: 'start', inline: 'nearest' });
