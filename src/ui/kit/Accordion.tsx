/*
 * Keeps the open state of one title row and leaves the drawing to `AccordionItem`. It starts
 * closed, and both render functions run at every draw, also while it is closed.
 */
import { type ReactNode, useState } from 'react';
import { AccordionItem } from '../base/AccordionItem';

export interface AccordionProps {
  renderTitle: () => ReactNode;
  renderContent: () => ReactNode;
  size?: 'small';
  testID?: string;
}

/** A title row that opens and closes what is below it. */
export function Accordion({ renderTitle, renderContent, size, testID }: AccordionProps) {
  const [isOpen, setOpen] = useState(false);
  return (
    <AccordionItem
      testID={testID}
      isOpen={isOpen}
      isSmall={size === 'small'}
      onToggle={() => setOpen(!isOpen)}
      title={renderTitle()}
    >
      {renderContent()}
    </AccordionItem>
  );
}
