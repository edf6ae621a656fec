import ArrowDownUp from 'lucide/dist/esm/icons/arrow-down-up.mjs';
import ChevronDown from 'lucide/dist/esm/icons/chevron-down.mjs';
import ChevronLeft from 'lucide/dist/esm/icons/chevron-left.mjs';
import ChevronRight from 'lucide/dist/esm/icons/chevron-right.mjs';
import CircleExclamationPoint from 'lucide/dist/esm/icons/circle-exclamation-point.mjs';
import Info from 'lucide/dist/esm/icons/info.mjs';
import List from 'lucide/dist/esm/icons/list.mjs';
import Menu from 'lucide/dist/esm/icons/menu.mjs';
import ShieldCheck from 'lucide/dist/esm/icons/shield-check.mjs';
import SlidersHorizontal from 'lucide/dist/esm/icons/sliders-horizontal.mjs';
import Square from 'lucide/dist/esm/icons/square.mjs';
import User from 'lucide/dist/esm/icons/user.mjs';
import Zap from 'lucide/dist/esm/icons/zap.mjs';
import type { Shape } from '@/platform/drawingRecord';

/** The menu button mirrors it, so that the short line begins at the edge of the screen. */
const SHORTENED_MENU: Shape[] = [['path', { d: 'M4 6h16M4 12h16M9 18h11' }]];

/** What the market shows: these come with the first screen. */
export const FIRST_ICONS: Record<string, Shape[]> = {
  'left-open-big': ChevronLeft,
  'left-open': ChevronLeft,
  'left-arrow': ChevronLeft,
  'chevron-left': ChevronLeft,
  'right-open-big': ChevronRight,
  'right-open': ChevronRight,
  'right-open-1': ChevronRight,
  'chevron-right': ChevronRight,
  'chev-right': ChevronRight,
  'chev-right-light': ChevronRight,
  right: ChevronRight,
  'down-open-big': ChevronDown,
  'down-open-1': ChevronDown,
  'chevron-down': ChevronDown,
  info: Info,
  'circle-info': Info,
  warning: CircleExclamationPoint,
  'error-circle': CircleExclamationPoint,
  menu: Menu,
  'user-menu': SHORTENED_MENU,
  shield: ShieldCheck,
  'shield-check': ShieldCheck,
  'shield-white-check': ShieldCheck,
  'shield-flash': ShieldCheck,
  secure: ShieldCheck,
  verified_level2: ShieldCheck,
  lightning: Zap,
  filter: SlidersHorizontal,
  sliders: SlidersHorizontal,
  user: User,
  profile: User,
  'profile-v3': User,
  'nav-icon-user': SHORTENED_MENU,
  p2p: ArrowDownUp,
  market: ArrowDownUp,
  'tab-icon-p2p-gray': ArrowDownUp,
  'tab-icon-p2p-active': ArrowDownUp,
  'tab-icon-ads': List,
  'tab-icon-ads-active': List,
  'tab-icon-profile': User,
  'tab-icon-profile-active': User,
  'nav-icon-back': ChevronLeft,
  checkbox: Square,
};
