import type { ComponentType, ReactNode } from 'react';
import { type Feature, getStore } from '@/core/store';
import { later } from '@/ui/shared/later';

/** What a part of the page brings: its view, and what this needs in the store. */
interface Section<Props extends object> {
  view: ComponentType<Props>;
  features?: Feature[];
}

/** A part of the page for which the first prices do not wait. */
export const laterSection = <Props extends object>(
  load: () => Promise<Section<Props>>,
  meanwhile: ReactNode | ((props: Props) => ReactNode) = null,
) =>
  later<Props>(async () => {
    const { view, features = [] } = await load();
    await Promise.all(features.map(feature => getStore()?.addFeature(feature)));
    return view;
  }, meanwhile);
