/*
 * Types the props of `CardAccordion`, which `placeholder` makes by name; title and content must be
 * elements, not plain strings.
 */
import type { ReactElement } from 'react';
import type { PressHandler } from '../base/props';
import { placeholder } from '../pending';

export interface CardAccordionProps {
  title: ReactElement;
  content: ReactElement;
  actionButtons?: ReactElement[];
  onItemClick?: PressHandler;
  multiple?: boolean;
  testID?: string;
}

export const CardAccordion = placeholder<CardAccordionProps>('atoms/CardAccordion');
