import type { IncomingHttpHeaders, OutgoingHttpHeaders } from 'node:http';
import type { StateParams } from '@/core/location/records';
import type { HeadTag } from '@/platform/ownHeadRecord';
import type { PageHead } from '@/platform/pageHeadRecord';
import type { BuildSettings } from '@/platform/settingsRecord';
import type { PagePartners } from './pageHeaders';
import type { Visit } from './visit';

/** The exchange whose pages are sent, as its own settings name it: nothing of it is taken from what a visitor says. */
export interface Exchange {
  /** Where people open the website, without a closing slash; nothing where only the API's servers know it. */
  address?: string;
  /** Written into every page. */
  settings: Partial<BuildSettings>;
  /** Where else its servers answer browsers. */
  hosts?: string[];
  partners?: PagePartners;
  /** Asks the API as a stranger would; `path` has its query. Fails with `NoAnswer` when nobody is there. */
  ask(path: string): Promise<{ status: number; text: string }>;
}

/** The exchange's servers can't be reached: no fault of ours. */
export class NoAnswer extends Error {}

/** What a browser asks for. */
export interface Asked {
  /** Path and query. */
  url: string;
  headers: IncomingHttpHeaders;
}

export interface Answer {
  status: number;
  headers: OutgoingHttpHeaders;
  body?: Buffer;
}

/** What can be read before the app's code is there, and what only this page can say of itself (see `headOf`). */
export interface FirstView extends Partial<Pick<PageHead, 'title' | 'description' | 'image'>> {
  /** Tells search engines when there is nothing at this address. */
  status?: number;
  /** The same tags that the app writes when it has drawn the page. */
  tags?: HeadTag[];
  /** What the page's address should name, where it may also be reached by older names. */
  params?: StateParams;
  body: string;
}

/** The template of this name, out of `public`. */
export type TemplateOf = (name: string) => string;

/**
 * Loads what a page begins with, and gives what draws it, all in one go (see `inCountry`). Nothing where the address names
 * another page, or the app begins with something else.
 */
export type First = (visit: Visit) => Promise<((templateOf: TemplateOf) => FirstView) | undefined>;
