import ArrowLeft from 'lucide/dist/esm/icons/arrow-left.mjs';
import ArrowRight from 'lucide/dist/esm/icons/arrow-right.mjs';
import ArrowRightLeft from 'lucide/dist/esm/icons/arrow-right-left.mjs';
import ArrowUpDown from 'lucide/dist/esm/icons/arrow-up-down.mjs';
import Bell from 'lucide/dist/esm/icons/bell.mjs';
import Check from 'lucide/dist/esm/icons/check.mjs';
import ChevronUp from 'lucide/dist/esm/icons/chevron-up.mjs';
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
import Lock from 'lucide/dist/esm/icons/lock.mjs';
import MessageSquare from 'lucide/dist/esm/icons/message-square.mjs';
import Pencil from 'lucide/dist/esm/icons/pencil.mjs';
import Plus from 'lucide/dist/esm/icons/plus.mjs';
import RefreshCw from 'lucide/dist/esm/icons/refresh-cw.mjs';
import RotateCcwClock from 'lucide/dist/esm/icons/rotate-ccw-clock.mjs';
import Search from 'lucide/dist/esm/icons/search.mjs';
import SquareMinus from 'lucide/dist/esm/icons/square-minus.mjs';
import Star from 'lucide/dist/esm/icons/star.mjs';
import Trash from 'lucide/dist/esm/icons/trash.mjs';
import Wallet from 'lucide/dist/esm/icons/wallet.mjs';
import X from 'lucide/dist/esm/icons/x.mjs';
import type { Shape } from '@/platform/drawingRecord';

/** What nearly every other page shows. */
export const EVERYDAY_ICONS: Record<string, Shape[]> = {
  back: ArrowLeft,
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
  question: CircleQuestionMark,
  help: CircleQuestionMark,
  search: Search,
  searchCoin: Search,
  'global-search-back': Search,
  bell: Bell,
  notification: Bell,
  'notification-white': Bell,
  'nav-icon-noti': Bell,
  more: Ellipsis,
  plus: Plus,
  add: Plus,
  'circle-plus': Plus,
  clock: Clock,
  stopwatch: Clock,
  timer: Clock,
  eye: Eye,
  preview: Eye,
  'eye-slash': EyeOff,
  'link-ext': ExternalLink,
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
  'tab-icon-history': RotateCcwClock,
  'tab-icon-history-active': RotateCcwClock,
  'tab-icon-new-ad': CirclePlus,
  'tab-icon-new-ad-active': CirclePlus,
  edit: Pencil,
  delete: Trash,
  refresh: RefreshCw,
  reload: RefreshCw,
  lock: Lock,
  globe: Globe,
  language: Globe,
  star: Star,
  'checkbox-disabled': SquareMinus,
  empty: Inbox,
  chat: MessageSquare,
  intercom: MessageSquare,
  'intercom-white': MessageSquare,
  'live-chat': MessageSquare,
  comment: MessageSquare,
  'add-comment': MessageSquare,
};
