import { later } from '@/ui/shared/later';

/** Somebody reads the first page of a list before turning it: a browser shows it without waiting for this. */
export const PageTurner = later(async () => (await import('./PageNumbers')).PageNumbers, null);
