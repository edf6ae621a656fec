/** The navigation bar above the website's pages about trading with others. */
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { NavBarView } from './NavBarView';

export const LandingNavBar = withComponentMemo(NavBarView, 'LandingNavBar');
