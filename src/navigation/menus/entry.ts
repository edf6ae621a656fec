import type { ReactNode } from 'react';
import type { MenuItem } from './records';

/** An entry that looks the same wherever it is drawn. */
export const entry = (
  name: string,
  icon: string,
  text: ReactNode,
  sref: string,
  srefPayload?: Record<string, unknown>,
): MenuItem => ({
  name,
  text,
  sref,
  ...(srefPayload && { srefPayload }),
  mobileWebIcon: icon,
  desktopIcon: icon,
  appIcon: icon,
});

/** The front door of an area of the exchange. */
export const landing = (name: string, icon: string, text: ReactNode, mode: string) =>
  entry(name, icon, text, 'root.landing', { mode });

/** What belongs to it follows it, up to the next one. */
export const heading = (name: string, text: ReactNode): MenuItem => ({ name, isCategory: true, text });
