import { type ComponentType, memo } from 'react';

/** Draws the component again only when one of its props is another one than before. */
export function withComponentMemo<Props extends object>(component: ComponentType<Props>, displayName?: string) {
  const memoised = memo(component);
  memoised.displayName = displayName ?? component.displayName ?? component.name;
  return memoised;
}
