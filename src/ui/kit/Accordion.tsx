import type { ReactNode } from 'react';
import { placeholder } from '../pending';

export interface AccordionProps {
  renderTitle: () => ReactNode;
  renderContent: () => ReactNode;
  size?: 'small';
  testID?: string;
}

export const Accordion = placeholder<AccordionProps>('kit/Accordion');
