import type { ReactElement, ReactNode } from 'react';
import type { Controls } from './controls';

/** What kind of value a prop takes. */
type PropType =
  | 'String'
  | 'Number'
  | 'Boolean'
  | 'Function'
  | 'Node'
  | 'Object'
  | 'Array'
  | 'ArrayOfString'
  | 'ArrayOfNumber'
  | 'ArrayOfObject'
  | 'String|Number';

/** Prop to its type and, where there are any, its allowed values or a note. */
export type PropItems = Record<string, PropType | [type: PropType, values: readonly unknown[] | string]>;

export interface CataloguePage {
  /** Those of the kit that have a namesake in the component layer begin with "Kit ". */
  name: string;
  /** The heading, where it isn't the name. */
  title?: string;
  /** The component, where the page goes by another name; null where the page shows none. */
  element?: string | null;
  description?: ReactNode;
  /** What is shown, for components of several parts one after the other. */
  props: PropItems | Record<string, PropItems>;
  /** A hook: it lists its controls and draws the component with what they say. */
  useExample(controls: Controls): ReactElement;
}

export interface CatalogueGroup {
  name: string;
  pages: CataloguePage[];
}

/** The components that a page documents, each with its props. */
export function partsOf({ name, element = name.replace('Kit ', ''), props }: CataloguePage): [string, PropItems][] {
  const isFamily = Object.values(props).some(entry => typeof entry === 'object' && !Array.isArray(entry));
  if (isFamily) return Object.entries(props) as [string, PropItems][];
  return element ? [[element, props as PropItems]] : [];
}
