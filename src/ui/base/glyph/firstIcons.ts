import ArrowDownUp from 'lucide/dist/esm/icons/arrow-down-up.mjs';
import ArrowLeft from 'lucide/dist/esm/icons/arrow-left.mjs';
import ArrowRight from 'lucide/dist/esm/icons/arrow-right.mjs';
import ArrowRightLeft from 'lucide/dist/esm/icons/arrow-right-left.mjs';
import ArrowUpDown from 'lucide/dist/esm/icons/arrow-up-down.mjs';
import Bell from 'lucide/dist/esm/icons/bell.mjs';
import Check from 'lucide/dist/esm/icons/check.mjs';
import ChevronDown from 'lucide/dist/esm/icons/chevron-down.mjs';
import ChevronLeft from 'lucide/dist/esm/icons/chevron-left.mjs';
import ChevronRight from 'lucide/dist/esm/icons/chevron-right.mjs';
import ChevronUp from 'lucide/dist/esm/icons/chevron-up.mjs';
import CircleExclamationPoint from 'lucide/dist/esm/icons/circle-exclamation-point.mjs';
import CirclePlus from 'lucide/dist/esm/icons/circle-plus.mjs';
import CircleQuestionMark from 'lucide/dist/esm/icons/circle-question-mark.mjs';
import Clock from 'lucide/dist/esm/icons/clock.mjs';
import Copy from 'lucide/dist/esm/icons/copy.mjs';
import Ellipsis from 'lucide/dist/esm/icons/ellipsis.mjs';
import ExternalLink from 'lucide/dist/esm/icons/external-link.mjs';
import Eye from 'lucide/dist/esm/icons/eye.mjs';
import EyeOff from 'lucide/dist/esm/icons/eye-off.mjs';
import Globe from 'lucide/dist/esm/icons/globe.mjs';
import House from 'lucide/dist/esm/icons/house.mjs';
import Inbox from 'lucide/dist/esm/icons/inbox.mjs';
import Info from 'lucide/dist/esm/icons/info.mjs';
import List from 'lucide/dist/esm/icons/list.mjs';
import Lock from 'lucide/dist/esm/icons/lock.mjs';
import Menu from 'lucide/dist/esm/icons/menu.mjs';
import MessageSquare from 'lucide/dist/esm/icons/message-square.mjs';
import Pencil from 'lucide/dist/esm/icons/pencil.mjs';
import Plus from 'lucide/dist/esm/icons/plus.mjs';
import RefreshCw from 'lucide/dist/esm/icons/refresh-cw.mjs';
import RotateCcwClock from 'lucide/dist/esm/icons/rotate-ccw-clock.mjs';
import Search from 'lucide/dist/esm/icons/search.mjs';
import ShieldCheck from 'lucide/dist/esm/icons/shield-check.mjs';
import SlidersHorizontal from 'lucide/dist/esm/icons/sliders-horizontal.mjs';
import Square from 'lucide/dist/esm/icons/square.mjs';
import SquareMinus from 'lucide/dist/esm/icons/square-minus.mjs';
import Star from 'lucide/dist/esm/icons/star.mjs';
import Trash from 'lucide/dist/esm/icons/trash.mjs';
import User from 'lucide/dist/esm/icons/user.mjs';
import Wallet from 'lucide/dist/esm/icons/wallet.mjs';
import X from 'lucide/dist/esm/icons/x.mjs';
import Zap from 'lucide/dist/esm/icons/zap.mjs';
import type { Shape } from '@/platform/drawingRecord';

/** The menu button mirrors it, so that the short line begins at the edge of the screen. */
const SHORTENED_MENU: Shape[] = [['path', { d: 'M4 6h16M4 12h16M9 18h11' }]];

/** What nearly every page shows: these come with the first screen. */
export const FIRST_ICONS: Record<string, Shape[]> = {
  back: ArrowLeft,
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
  'up-open-big': ChevronUp,
  'chevron-up': ChevronUp,
  'arrow-right': ArrowRight,
  close: X,
  cancel: X,
  'cancel-1': X,
  ok: Check,
  check: Check,
  tick: Check,
  'check-white': Check,
  chain: Copy,
  info: Info,
  'circle-info': Info,
  warning: CircleExclamationPoint,
  'error-circle': CircleExclamationPoint,
  question: CircleQuestionMark,
  help: CircleQuestionMark,
  search: Search,
  searchCoin: Search,
  'global-search-back': Search,
  bell: Bell,
  notification: Bell,
  'notification-white': Bell,
  'nav-icon-noti': Bell,
  menu: Menu,
  'user-menu': SHORTENED_MENU,
  more: Ellipsis,
  plus: Plus,
  add: Plus,
  'circle-plus': Plus,
  clock: Clock,
  stopwatch: Clock,
  timer: Clock,
  shield: ShieldCheck,
  'shield-check': ShieldCheck,
  'shield-white-check': ShieldCheck,
  'shield-flash': ShieldCheck,
  secure: ShieldCheck,
  verified_level2: ShieldCheck,
  lightning: Zap,
  eye: Eye,
  preview: Eye,
  'eye-slash': EyeOff,
  'link-ext': ExternalLink,
  filter: SlidersHorizontal,
  sliders: SlidersHorizontal,
  sort: ArrowUpDown,
  home: House,
  'home-v2': House,
  'nav-icon-home': House,
  'menu-home': House,
  wallet: Wallet,
  swap: ArrowRightLeft,
  'swap-flat': ArrowRightLeft,
  'coin-swap': ArrowRightLeft,
  switch_new_version: ArrowRightLeft,
  user: User,
  profile: User,
  'profile-v3': User,
  'nav-icon-user': SHORTENED_MENU,
  p2p: ArrowDownUp,
  market: ArrowDownUp,
  'tab-icon-p2p-gray': ArrowDownUp,
  'tab-icon-p2p-active': ArrowDownUp,
  'tab-icon-history': RotateCcwClock,
  'tab-icon-history-active': RotateCcwClock,
  'tab-icon-new-ad': CirclePlus,
  'tab-icon-new-ad-active': CirclePlus,
  'tab-icon-ads': List,
  'tab-icon-ads-active': List,
  'tab-icon-profile': User,
  'tab-icon-profile-active': User,
  edit: Pencil,
  delete: Trash,
  refresh: RefreshCw,
  reload: RefreshCw,
  lock: Lock,
  globe: Globe,
  language: Globe,
  star: Star,
  'nav-icon-back': ChevronLeft,
  checkbox: Square,
  'checkbox-disabled': SquareMinus,
  empty: Inbox,
  chat: MessageSquare,
  intercom: MessageSquare,
  'intercom-white': MessageSquare,
  'live-chat': MessageSquare,
  comment: MessageSquare,
  'add-comment': MessageSquare,
};
