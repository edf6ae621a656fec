import type { ComponentType } from 'react';
import type { AppStore, Feature } from '@/core/store';

/** One face of the exchange, as `App` starts it. */
export interface Face {
  Root: ComponentType;
  /** What is in the store from the start. */
  features: Feature[];
  /** Resolves when the first screen can be drawn. */
  open(store: AppStore): Promise<void>;
}
