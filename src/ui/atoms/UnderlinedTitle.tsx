import type { ReactNode } from 'react';
import { VText } from '../components/VText';

export interface UnderlinedTitleProps {
  className?: string;
  text: ReactNode;
}

export const UnderlinedTitle = ({ className = '', text }: UnderlinedTitleProps) => (
  <VText className={`${className} underlined-title`.trim()}>{text}</VText>
);
