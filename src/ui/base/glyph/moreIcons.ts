import ArrowDownUp from 'lucide/dist/esm/icons/arrow-down-up.mjs';
import ArrowRightLeft from 'lucide/dist/esm/icons/arrow-right-left.mjs';
import BadgeCheck from 'lucide/dist/esm/icons/badge-check.mjs';
import Ban from 'lucide/dist/esm/icons/ban.mjs';
import Banknote from 'lucide/dist/esm/icons/banknote.mjs';
import BookOpen from 'lucide/dist/esm/icons/book-open.mjs';
import Bookmark from 'lucide/dist/esm/icons/bookmark.mjs';
import Briefcase from 'lucide/dist/esm/icons/briefcase.mjs';
import Building from 'lucide/dist/esm/icons/building.mjs';
import Calculator from 'lucide/dist/esm/icons/calculator.mjs';
import CalendarDays from 'lucide/dist/esm/icons/calendar-days.mjs';
import Camera from 'lucide/dist/esm/icons/camera.mjs';
import ChartLine from 'lucide/dist/esm/icons/chart-line.mjs';
import ChartPie from 'lucide/dist/esm/icons/chart-pie.mjs';
import CircleCheck from 'lucide/dist/esm/icons/circle-check.mjs';
import CircleDollarSign from 'lucide/dist/esm/icons/circle-dollar-sign.mjs';
import CircleExclamationPoint from 'lucide/dist/esm/icons/circle-exclamation-point.mjs';
import CirclePlay from 'lucide/dist/esm/icons/circle-play.mjs';
import CirclePlus from 'lucide/dist/esm/icons/circle-plus.mjs';
import CircleStop from 'lucide/dist/esm/icons/circle-stop.mjs';
import Code from 'lucide/dist/esm/icons/code.mjs';
import Coffee from 'lucide/dist/esm/icons/coffee.mjs';
import Cpu from 'lucide/dist/esm/icons/cpu.mjs';
import CreditCard from 'lucide/dist/esm/icons/credit-card.mjs';
import DoorOpen from 'lucide/dist/esm/icons/door-open.mjs';
import Download from 'lucide/dist/esm/icons/download.mjs';
import Droplets from 'lucide/dist/esm/icons/droplets.mjs';
import FaceNeutral from 'lucide/dist/esm/icons/face-neutral.mjs';
import FaceSlightlyFrowning from 'lucide/dist/esm/icons/face-slightly-frowning.mjs';
import FaceSlightlySmiling from 'lucide/dist/esm/icons/face-slightly-smiling.mjs';
import FerrisWheel from 'lucide/dist/esm/icons/ferris-wheel.mjs';
import FileText from 'lucide/dist/esm/icons/file-text.mjs';
import FingerprintPattern from 'lucide/dist/esm/icons/fingerprint-pattern.mjs';
import Flag from 'lucide/dist/esm/icons/flag.mjs';
import Gamepad2 from 'lucide/dist/esm/icons/gamepad-2.mjs';
import Gauge from 'lucide/dist/esm/icons/gauge.mjs';
import Gift from 'lucide/dist/esm/icons/gift.mjs';
import GraduationCap from 'lucide/dist/esm/icons/graduation-cap.mjs';
import Hammer from 'lucide/dist/esm/icons/hammer.mjs';
import HandCoins from 'lucide/dist/esm/icons/hand-coins.mjs';
import Handshake from 'lucide/dist/esm/icons/handshake.mjs';
import Hash from 'lucide/dist/esm/icons/hash.mjs';
import Headset from 'lucide/dist/esm/icons/headset.mjs';
import Heart from 'lucide/dist/esm/icons/heart.mjs';
import Hourglass from 'lucide/dist/esm/icons/hourglass.mjs';
import IdCard from 'lucide/dist/esm/icons/id-card.mjs';
import Image from 'lucide/dist/esm/icons/image.mjs';
import Info from 'lucide/dist/esm/icons/info.mjs';
import Italic from 'lucide/dist/esm/icons/italic.mjs';
import KeyRound from 'lucide/dist/esm/icons/key-round.mjs';
import Landmark from 'lucide/dist/esm/icons/landmark.mjs';
import Layers from 'lucide/dist/esm/icons/layers.mjs';
import LayoutGrid from 'lucide/dist/esm/icons/layout-grid.mjs';
import LayoutTemplate from 'lucide/dist/esm/icons/layout-template.mjs';
import Lightbulb from 'lucide/dist/esm/icons/lightbulb.mjs';
import Link from 'lucide/dist/esm/icons/link.mjs';
import List from 'lucide/dist/esm/icons/list.mjs';
import LoaderCircle from 'lucide/dist/esm/icons/loader-circle.mjs';
import LockOpen from 'lucide/dist/esm/icons/lock-open.mjs';
import LogIn from 'lucide/dist/esm/icons/log-in.mjs';
import LogOut from 'lucide/dist/esm/icons/log-out.mjs';
import Mail from 'lucide/dist/esm/icons/mail.mjs';
import MapPin from 'lucide/dist/esm/icons/map-pin.mjs';
import Maximize2 from 'lucide/dist/esm/icons/maximize-2.mjs';
import Medal from 'lucide/dist/esm/icons/medal.mjs';
import Megaphone from 'lucide/dist/esm/icons/megaphone.mjs';
import Minimize2 from 'lucide/dist/esm/icons/minimize-2.mjs';
import Minus from 'lucide/dist/esm/icons/minus.mjs';
import Moon from 'lucide/dist/esm/icons/moon.mjs';
import Network from 'lucide/dist/esm/icons/network.mjs';
import Newspaper from 'lucide/dist/esm/icons/newspaper.mjs';
import Package from 'lucide/dist/esm/icons/package.mjs';
import Palette from 'lucide/dist/esm/icons/palette.mjs';
import Paperclip from 'lucide/dist/esm/icons/paperclip.mjs';
import Pause from 'lucide/dist/esm/icons/pause.mjs';
import Percent from 'lucide/dist/esm/icons/percent.mjs';
import Pickaxe from 'lucide/dist/esm/icons/pickaxe.mjs';
import Pin from 'lucide/dist/esm/icons/pin.mjs';
import Play from 'lucide/dist/esm/icons/play.mjs';
import Printer from 'lucide/dist/esm/icons/printer.mjs';
import QrCode from 'lucide/dist/esm/icons/qr-code.mjs';
import ReceiptText from 'lucide/dist/esm/icons/receipt-text.mjs';
import Repeat from 'lucide/dist/esm/icons/repeat.mjs';
import Rocket from 'lucide/dist/esm/icons/rocket.mjs';
import RotateCcwClock from 'lucide/dist/esm/icons/rotate-ccw-clock.mjs';
import Save from 'lucide/dist/esm/icons/save.mjs';
import Scale from 'lucide/dist/esm/icons/scale.mjs';
import ScanFace from 'lucide/dist/esm/icons/scan-face.mjs';
import Send from 'lucide/dist/esm/icons/send.mjs';
import Server from 'lucide/dist/esm/icons/server.mjs';
import Settings from 'lucide/dist/esm/icons/settings.mjs';
import Share2 from 'lucide/dist/esm/icons/share-2.mjs';
import ShoppingCart from 'lucide/dist/esm/icons/shopping-cart.mjs';
import Smartphone from 'lucide/dist/esm/icons/smartphone.mjs';
import Store from 'lucide/dist/esm/icons/store.mjs';
import Strikethrough from 'lucide/dist/esm/icons/strikethrough.mjs';
import Sun from 'lucide/dist/esm/icons/sun.mjs';
import Tag from 'lucide/dist/esm/icons/tag.mjs';
import Target from 'lucide/dist/esm/icons/target.mjs';
import TestTube from 'lucide/dist/esm/icons/test-tube.mjs';
import TextQuote from 'lucide/dist/esm/icons/text-quote.mjs';
import ThumbsDown from 'lucide/dist/esm/icons/thumbs-down.mjs';
import ThumbsUp from 'lucide/dist/esm/icons/thumbs-up.mjs';
import ToyBrick from 'lucide/dist/esm/icons/toy-brick.mjs';
import TrendingDown from 'lucide/dist/esm/icons/trending-down.mjs';
import TrendingUp from 'lucide/dist/esm/icons/trending-up.mjs';
import Trophy from 'lucide/dist/esm/icons/trophy.mjs';
import Undo2 from 'lucide/dist/esm/icons/undo-2.mjs';
import Upload from 'lucide/dist/esm/icons/upload.mjs';
import UserCheck from 'lucide/dist/esm/icons/user-check.mjs';
import UserSearch from 'lucide/dist/esm/icons/user-search.mjs';
import Users from 'lucide/dist/esm/icons/users.mjs';
import Video from 'lucide/dist/esm/icons/video.mjs';
import Volume2 from 'lucide/dist/esm/icons/volume-2.mjs';
import VolumeX from 'lucide/dist/esm/icons/volume-x.mjs';
import Vote from 'lucide/dist/esm/icons/vote.mjs';
import WifiOff from 'lucide/dist/esm/icons/wifi-off.mjs';
import Wrench from 'lucide/dist/esm/icons/wrench.mjs';
import Zap from 'lucide/dist/esm/icons/zap.mjs';
import type { Shape } from '@/platform/drawingRecord';

/** Icons of single features; the website loads them when one of them is first shown. */
export const MORE_ICONS: Record<string, Shape[]> = {
  // Six reasons to come to us, in the order in which the campaigns name them.
  'about-zorv-01': HandCoins,
  'about-zorv-02': Smartphone,
  'about-zorv-03': Banknote,
  'about-zorv-04': Newspaper,
  'about-zorv-05': BadgeCheck,
  'about-zorv-06': Headset,
  ads: Megaphone,
  // The tabs above one's trades.
  'peniding-trade': Hourglass,
  'square-exclamation': Scale,
  'cancel-trade': Ban,
  'complete-trade': BadgeCheck,
  'followed-trade': TrendingUp,
  bullhorn: Megaphone,
  speaker: Megaphone,
  'agency-flat': Store,
  'fiat-agency': Store,
  analytics: ChartLine,
  chart: ChartLine,
  bank: Landmark,
  'bank-account': Landmark,
  box: Package,
  calendar: CalendarDays,
  calendar_star: CalendarDays,
  'cog-v2': Settings,
  settings: Settings,
  credit: CreditCard,
  'swap-credit': CreditCard,
  bronze: Medal,
  silver: Medal,
  gold: Medal,
  dollar: CircleDollarSign,
  earn: CircleDollarSign,
  'buy-with-fiat': CircleDollarSign,
  fiat: Banknote,
  money: Banknote,
  download: Download,
  'download-v2': Download,
  'download-white-thin': Download,
  upload: Upload,
  'ekyc-checked': BadgeCheck,
  'ekyc-document': IdCard,
  'ekyc-selfie': ScanFace,
  'verify-account-v2': BadgeCheck,
  verified: BadgeCheck,
  kyc: BadgeCheck,
  'ekyc-verify': ScanFace,
  liveness: ScanFace,
  'share-kyc': UserCheck,
  'emo-positive': FaceSlightlySmiling,
  'emo-positive-active': FaceSlightlySmiling,
  'emo-positive-inactive': FaceSlightlySmiling,
  positive: FaceSlightlySmiling,
  'emo-neutral': FaceNeutral,
  'emo-neutral-active': FaceNeutral,
  'emo-neutral-inactive': FaceNeutral,
  neutral: FaceNeutral,
  'emo-negative': FaceSlightlyFrowning,
  'emo-negative-active': FaceSlightlyFrowning,
  'emo-negative-inactive': FaceSlightlyFrowning,
  negative: FaceSlightlyFrowning,
  'emo-sleep': Moon,
  hourglass: Hourglass,
  'flag-squared': Flag,
  flag: Flag,
  'forum-tab': Newspaper,
  forum_news_tab: Newspaper,
  newspaper: Newspaper,
  layout: LayoutTemplate,
  bricks: ToyBrick,
  'spin-wheel': FerrisWheel,
  news: Newspaper,
  'vantorix-news': Newspaper,
  'vantorix-blog': Newspaper,
  freelancer: Briefcase,
  missions: Briefcase,
  mission: Briefcase,
  'default-mission': Target,
  'swap-mission': ArrowRightLeft,
  'lending-mission': HandCoins,
  gift: Gift,
  'gift-alt': Gift,
  'gift-box': Gift,
  'coin-gift': Gift,
  'gift-null': Gift,
  'gift-btc': Gift,
  'gift-eth': Gift,
  'gift-shib': Gift,
  'gift-kovra': Gift,
  'gift-doge': Gift,
  'gift-usdt': Gift,
  'gift-eos': Gift,
  'gift-kai': Gift,
  'gift-matic': Gift,
  'gift-xrp': Gift,
  'gift-card': Gift,
  'menu-gift-card': Gift,
  'tab-icon-gift-card-gray': Gift,
  history: RotateCcwClock,
  'transaction-history': RotateCcwClock,
  'transaction-history-2': RotateCcwClock,
  'in-progress': LoaderCircle,
  'in-progress-circle': LoaderCircle,
  'check-circle': CircleCheck,
  'checkmark-green-circle': CircleCheck,
  'info-mute-circle': Info,
  'danger-circle': CircleExclamationPoint,
  processed: LoaderCircle,
  invoice: ReceiptText,
  payments: ReceiptText,
  products: Package,
  lending: HandCoins,
  'lending-active': HandCoins,
  loyalty: HandCoins,
  instant: Zap,
  like: Heart,
  'liability-icon': Scale,
  'liquidity-fill': Droplets,
  liquidity: Droplets,
  'magnifier-user': UserSearch,
  mail: Mail,
  maintenance: Wrench,
  'menu-more': LayoutGrid,
  merchant: Store,
  'merchant-charge': Store,
  'payment-gateway': Store,
  paperclip: Paperclip,
  'phone-verification': Smartphone,
  smartphone: Smartphone,
  phone: Smartphone,
  picture: Image,
  'play-circled': CirclePlay,
  'price-up': TrendingUp,
  'price-down': TrendingDown,
  qrcode: QrCode,
  'referral-earn': Users,
  referrer: Users,
  referrals: Users,
  'menu-referral': Users,
  released: LockOpen,
  reward: Trophy,
  'reward-center': Trophy,
  rewards: Trophy,
  'tab-icon-reward-center-gray': Trophy,
  room: DoorOpen,
  send: Send,
  share: Share2,
  'share-v2': Share2,
  'shopping-cart': ShoppingCart,
  'test-tube': TestTube,
  'video-player': Video,
  video: Video,
  volume: Volume2,
  'volume-off': VolumeX,
  logout: LogOut,
  'btn-logout': LogOut,
  login: LogIn,
  key: KeyRound,
  fingerprint: FingerprintPattern,
  camera: Camera,
  tag: Tag,
  percent: Percent,
  pie: ChartPie,
  calculator: Calculator,
  'map-pin': MapPin,
  headset: Headset,
  support: Headset,
  file: FileText,
  document: FileText,
  // Why one would take part in the sale of a token.
  proposal: FileText,
  unique: Trophy,
  profit: TrendingUp,
  save: Save,
  print: Printer,
  pin: Pin,
  bookmark: Bookmark,
  repeat: Repeat,
  recurring: Repeat,
  pause: Pause,
  play: Play,
  stop: CircleStop,
  ban: Ban,
  block: Ban,
  'thumbs-up': ThumbsUp,
  'thumbs-down': ThumbsDown,
  undo: Undo2,
  minus: Minus,
  expand: Maximize2,
  collapse: Minimize2,
  'markdown-italic': Italic,
  'markdown-strikethrough': Strikethrough,
  'markdown-link': Link,
  'circle-chain': Link,
  'markdown-code': Code,
  'markdown-quote': TextQuote,
  list: List,
  grid: LayoutGrid,
  moon: Moon,
  sun: Sun,
  'wifi-off': WifiOff,
  rocket: Rocket,
  gauge: Gauge,
  dashboard: Gauge,
  hammer: Hammer,
  'handshake-o': Handshake,
  'clock-o': RotateCcwClock,
  game: Gamepad2,
  cup: Coffee,
  layers: Layers,
  server: Server,
  cpu: Cpu,
  network: Network,
  pickaxe: Pickaxe,
  artuvo: Palette,
  'light-bulb': Lightbulb,
  hash: Hash,
  number: Hash,
  book: BookOpen,
  'artuvo-guide': BookOpen,
  graduation: GraduationCap,
  building: Building,
  vote: Vote,
  target: Target,
  'landing-ads': List,
  'my-offers': List,
  'new-ad': CirclePlus,

  // Products on the home page.
  'home-lending': HandCoins,
  'home-game-hub': Gamepad2,
  'home-p2p': ArrowDownUp,
  'home-swap': ArrowRightLeft,
  'home-liquidity': Droplets,
  'home-launchpad': Palette,
  'home-reward-center': Trophy,
  'home-recurring-buy': Repeat,
  'home-quick-buy-sell': Zap,
  'home-buy-sell-usd': CircleDollarSign,
  'home-gift-card': Gift,
  'home-trade': ChartLine,
  'home-earn': HandCoins,
};
