import type { ReactElement, ReactNode } from 'react';
import { isWeb } from '@/platform/target';
import { StickyTop } from '@/ui/classic/StickyTop';

interface StickyViewWrapperProps {
  stickyView: ReactElement;
  /** The page greets with its prices: nothing has to stay in sight yet. */
  adsRatesVisible: boolean;
  children: ReactNode;
}

/** On the website the choice above a list stays in sight while the list scrolls. */
export const StickyViewWrapper = ({ stickyView, adsRatesVisible, children }: StickyViewWrapperProps) => (
  <>
    {isWeb && !adsRatesVisible ? <StickyTop className="top-10">{stickyView}</StickyTop> : stickyView}
    {children}
  </>
);
