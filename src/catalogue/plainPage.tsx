import type { ComponentType } from 'react';
import type { CataloguePage, PropItems } from './page';

/** A page whose example needs nothing but props: their controls follow from what each takes and starts with. */
export const plainPage = <Props extends object>(
  name: string,
  Component: ComponentType<Props>,
  props: PropItems,
  start: Partial<Props> = {},
  description?: string,
): CataloguePage => ({
  name,
  description,
  props,
  useExample: ({ fitting }) => (
    <Component {...(start as Props)} {...fitting(props, start as Record<string, unknown>)} />
  ),
});
