/*
 * Declares the props of `Accordion` and creates it through `placeholder`; `items` is the only
 * required prop.
 */
import type { ReactNode } from 'react';
import { placeholder } from '../pending';

export interface AccordionProps {
  items: { title: ReactNode; content: ReactNode }[];
  /** Several may be open at once. */
  multiple?: boolean;
  /**
   * Gets the item itself, not its index.
   */
  onItemClick?(item: { title: ReactNode; content: ReactNode }): void;
  testID?: string;
}

export const Accordion = placeholder<AccordionProps>('components/Accordion');
