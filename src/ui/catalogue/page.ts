import type { ReactElement } from 'react';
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
  name: string;
  /** The heading, where it isn't the name. */
  title?: string;
  /** The component, where the page goes by another name. */
  element?: string;
  description?: string;
  /** What is shown, for components of several parts one after the other. */
  props: PropItems | Record<string, PropItems>;
  /** A hook: it lists its controls and draws the component with what they say. */
  useExample(controls: Controls): ReactElement;
}

export interface CatalogueGroup {
  name: string;
  pages: CataloguePage[];
}
