/*
 * Renders the heading of level 1. A narrower screen changes only its look, from 1 to 2; the level
 * stays.
 */
import type { ReactNode } from 'react';
import { isWeb } from '@/platform/target';
import { BaseHeading } from '../base/BaseHeading';
import type { TextTransform } from '../base/props';
import { useMdScreen } from '../kit/config/screens';

export interface SEOTitleProps {
  bold?: boolean;
  transform?: TextTransform;
  testID?: string;
  children?: ReactNode;
}

/** A page's main title, the one that search engines read. */
export function SEOTitle({ testID, bold, transform, children }: SEOTitleProps) {
  const look = useMdScreen() ? 1 : 2;
  // Missing parts drop out before joining: the testID 'top' with bold gives 'top responsive
  // font-weight-bold'. Only the web gets the classes.
  const className = [testID, 'responsive', bold && 'font-weight-bold', transform && `text-${transform}`];
  return (
    <BaseHeading
      level={1}
      look={look}
      testID={testID}
      bold={bold}
      transform={transform}
      className={isWeb ? className.filter(Boolean).join(' ') : undefined}
    >
      {children}
    </BaseHeading>
  );
}
