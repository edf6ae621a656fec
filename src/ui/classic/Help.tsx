/*
 * Shows a field's help either as an info `Message`, which brings its icon, or as plain text of
 * size 14, depending on `showHelpIcon`.
 */
import type { ReactNode } from 'react';
import { Message } from './Message';
import { VTextWrapper } from './VTextWrapper';

export interface HelpProps {
  help?: ReactNode;
  showHelpIcon?: boolean;
}

/** What helps to fill in a field. */
export const Help = ({ help, showHelpIcon }: HelpProps) =>
  showHelpIcon ? (
    <Message type="info" message={help} />
  ) : (
    <VTextWrapper size={14} color="base">
      {help}
    </VTextWrapper>
  );
