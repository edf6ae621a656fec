import type { Translated, Values } from '@/i18n/table';
import type { launchpadMarket as english } from '../en/launchpadMarket';

/** Creative projects and their NFTs. These keys have dots; those of the app have none. */
export const launchpadMarket: Translated<typeof english> = {
  // Used in several places
  'common.buy': 'خرید',
  'common.sell': 'فروش',
  'common.login': 'ورود',
  'common.confirm': 'تأیید:',
  'common.known-for': 'شناخته‌شده با',
  'common.cancelling-order': 'دارید این سفارش را لغو می‌کنید.',
  'common.confirm-place-order': 'هر چه هنوز انجام نشده به کیف پولتان برمی‌گردد.',

  // The projects
  'projects.invest-from': 'قیمت هر NFT:',
  'projects.description': 'دربارهٔ این پروژه',
  'projects.see': 'دیدن پروژه',
  'projects.closed': 'پایان فروش',
  'projects.unknown': 'به‌زودی دربارهٔ این پروژه بیشتر می‌گوییم.',
  'projects.trailer': 'پیش‌پرده',
  'projects.interview': 'مصاحبه',
  'projects.presale.you-own': 'NFTهای شما:',
  'projects.presale.nft-of-this-project': '(این پروژه)',
  'projects.presale.on-offer': ({ amount }: Values<'amount'>) => `در سفارش‌های فروش شما: ${amount}.`,

  // A project's page
  'project.nft-ownership-info': 'با یک NFT چه به دست می‌آورید',
  'project.stats.ete-description-1': 'هر NFT سهمی از درآمد پروژه است: بلیت، حق پخش و هر چیز دیگری که فروخته شود.',
  'project.stats.simple-calculation': 'سهم شما = NFTهای شما ÷ همهٔ NFTهای پروژه',
  'project.stats.ete-description-2':
    'درآمد به کیف پولتان پرداخت می‌شود. هیچ‌کس نمی‌تواند قول بدهد پروژه چقدر درآمد دارد، یا اصلاً درآمدی دارد یا نه.',
  'project.references': 'کارهای قبلی',
  'project.presale.sold-out': 'تمام شد',
  'project.info.about.price-per-nft': 'قیمت هر NFT',
  'project.classification.nft-amount': 'موجود',

  // Buying and selling
  'project.market.bid-component.ongoing': 'در حال فروش',
  'project.market.bid-component.sell': 'فروش',
  'project.market.buy-nft': 'خرید NFT',
  'project.market.sell-nft': 'فروش NFT',
  'project.market.sell-dialog.total-order-price': 'می‌گیرید',
  'project.market.buy-from': 'خرید از',
  'project.market.sell-for': 'فروش تا قیمت',
  'project.market.buy-dialog.own-price': 'قیمت را خودم تعیین می‌کنم',
  'project.market.buy-dialog.total-order-price': 'می‌پردازید',
  'project.market.waits-for-price':
    'سفارش منتظر می‌ماند تا کسی آن را به این قیمت بپذیرد. تا آن موقع می‌توانید لغوش کنید.',
  'project.market.taken-at-once':
    'هر تعداد NFT که ممکن باشد همان لحظه جابه‌جا می‌شود، به قیمت شما یا بهتر. بقیهٔ سفارش منتظر می‌ماند تا کسی آن را بپذیرد. تا آن موقع می‌توانید لغوش کنید.',
  'project.market.buy-worse': ({ percent }: Values<'percent'>) =>
    `قیمت شما ${percent}% بالاتر از ارزان‌ترین پیشنهاد است.`,
  'project.market.sell-worse': ({ percent }: Values<'percent'>) =>
    `قیمت شما ${percent}% پایین‌تر از قیمت بهترین خریدار است.`,
  'project.market.accept-worse': 'همین قیمت را می‌خواهم',
  'project.market.costs-more': 'قیمت بالا رفته است. مبلغ جدید را بررسی کنید، بعد دوباره تأیید کنید.',
  'project.market.at-this-price': 'دقیقاً همین را می‌پردازید. اگر پیش از آن قیمت بالا برود، چیزی خریده نمی‌شود.',
  'project.market.not-enough-usdt': 'موجودی USDT در دسترس شما کافی نیست.',
  'project.market.get-usdt': 'تهیهٔ USDT',
  'project.presale.paid-from-wallet': 'این را از کیف پول USDT شما برمی‌داریم و NFTها همان لحظه مال شماست.',

  // Orders
  'project.order-book.order-book': 'دفتر سفارش‌ها',
  'project.order-book.buyers': 'خریداران',
  'project.order-book.sellers': 'فروشندگان',
  'project.order-book.your-orders': 'سفارش‌های شما',
  'project.order-book.unit': 'قیمت به',
  'project.order-book.amount-nfts': 'تعداد NFT',
  'project.order-book.buy-status-pending': ({ count }: Values<'count'>) => `باز (${count})`,
  'project.order-book.sell-status-pending': ({ count }: Values<'count'>) => `باز (${count})`,
  'project.order-book.status-filled': ({ count }: Values<'count'>) => `گذشته (${count})`,
  'project.order-book.empty-user-order-book-guest': 'برای دیدن سفارش‌هایتان وارد شوید.',
  'project.order-book.cancel-buy-order': 'سفارش خرید لغو شود؟',
  'project.order-book.cancel-sell-order': 'سفارش فروش لغو شود؟',
  'project.order-book.no-longer-open': 'این سفارش دیگر باز نیست.',
  'success_message.pending-order-cancelled': 'سفارشتان را لغو می‌کنیم. هر چه هنوز انجام نشده به کیف پولتان برمی‌گردد.',
};
