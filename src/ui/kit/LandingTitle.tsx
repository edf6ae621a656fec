import { PAGE_HEADING } from '../base/pageHeading';
import { useLgScreen } from './config/screens';
import { VText, type VTextProps } from './VText';

/** What a landing page is called: the only titles that are larger than those of all other pages, and all alike. */
export const LandingTitle = (props: Pick<VTextProps, 'color' | 'align' | 'children'>) => (
  <VText heading={PAGE_HEADING} type={useLgScreen() ? 'd4' : 'h2'} {...props} />
);
