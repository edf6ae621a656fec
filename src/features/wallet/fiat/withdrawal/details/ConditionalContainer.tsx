import type { ReactNode } from 'react';

type Wrapper = (content: ReactNode) => ReactNode;

interface ConditionalContainerProps {
  isCompact: boolean;
  compactWrapper: Wrapper;
  wrapper: Wrapper;
  children: ReactNode;
}

/** The same content in one of two frames. */
export const ConditionalContainer = ({ isCompact, compactWrapper, wrapper, children }: ConditionalContainerProps) =>
  (isCompact ? compactWrapper : wrapper)(children);
