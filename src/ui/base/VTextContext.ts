import { createContext } from 'react';
import type { AnyColor } from './palette';

/** What a text, or a control that holds one, tells the texts below it. */
interface TextContext {
  /** Inside a text: what follows flows with its words instead of opening a block of its own. */
  hasAncestor?: boolean;
  size?: number;
  color?: AnyColor;
  bold?: boolean;
  webSelectable?: boolean;
}

export const VTextContext = createContext<TextContext>({});
