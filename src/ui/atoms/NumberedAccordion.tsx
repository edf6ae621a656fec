/*
 * Builds `NumberedAccordion` through `placeholder`; the items are the only required prop.
 */
import type { NumberedAccordionItem } from '../base/props';
import { placeholder } from '../pending';

export interface NumberedAccordionProps {
  items: NumberedAccordionItem[];
  multiple?: boolean;
  indexSize?: 'sm' | 'md' | 'lg';
  /**
   * Hands back the item itself and not its index, so the caller has to tell items apart by their
   * content.
   */
  onItemToggle?(item: NumberedAccordionItem): void;
  hasHoverOpen?: boolean;
  hasOffsetContent?: boolean;
  /** Counted from 1. */
  defaultActive?: number;
  testID?: string;
}

export const NumberedAccordion = placeholder<NumberedAccordionProps>('atoms/NumberedAccordion');
