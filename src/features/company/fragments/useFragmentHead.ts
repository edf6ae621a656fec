/*
 * Sets the page's title, description and preview tags from a text, on the website only. Tags
 * without content are left out, and the tags are taken away again when the text changes or the
 * page goes.
 */
import { useEffect } from 'react';
import { setTranslated } from '@/core/env';
import { setOwnHead } from '@/platform/ownHead';
import { isNativeApp } from '@/platform/target';
import type { FragmentRecord } from './records';

type Texts = { [Field in 'title' | 'description' | 'seo_image']: FragmentRecord[Field] | null };

/** Names the website's page after the text that it shows, for the browser's tab, search engines and link previews. */
export function useFragmentHead({ title, description, seo_image }: Partial<Texts> = {}) {
  useEffect(() => {
    // A call without a text ends here, which is how a page in the background leaves the head
    // alone.
    if (isNativeApp || !title) return;
    setTranslated(title);
    const og = (name: string, content?: string | null) =>
      content ? [{ meta: 'property', name: `og:${name}`, content } as const] : [];
    setOwnHead([
      ...(description ? [{ meta: 'name', name: 'description', content: description } as const] : []),
      ...og('title', title),
      ...og('description', description),
      ...og('image', seo_image),
    ]);
    return () => setOwnHead([]);
  }, [title, description, seo_image]);
}
