import type { Translated, Values } from '@/i18n/table';
import type { launchpadMarket as english } from '../en/launchpadMarket';

/** Creative projects and their NFTs. These keys have dots; those of the app have none. */
export const launchpadMarket: Translated<typeof english> = {
  // Used in several places
  'common.buy': 'Köp',
  'common.sell': 'Sälj',
  'common.login': 'Logga in',
  'common.confirm': 'Bekräfta:',
  'common.known-for': 'Känd för',
  'common.cancelling-order': 'Du är på väg att avbryta ordern.',
  'common.confirm-place-order': 'Det som inte är utfört än går tillbaka till din plånbok.',

  // The projects
  'projects.invest-from': 'Pris per NFT:',
  'projects.description': 'Om projektet',
  'projects.see': 'Se projektet',
  'projects.closed': 'Försäljningen är avslutad',
  'projects.unknown': 'Vi berättar snart mer om projektet.',
  'projects.trailer': 'Trailer',
  'projects.interview': 'Intervju',
  'projects.presale.you-own': 'NFT du äger:',
  'projects.presale.nft-of-this-project': '(det här projektet)',
  'projects.presale.on-offer': ({ amount }: Values<'amount'>) => `I dina säljordrar: ${amount}.`,

  // A project's page
  'project.nft-ownership-info': 'Vad du får med en NFT',
  'project.stats.ete-description-1':
    'Varje NFT är en andel av det projektet tjänar: biljetter, licenser och allt annat som säljs.',
  'project.stats.simple-calculation': 'Din andel = dina NFT ÷ projektets alla NFT',
  'project.stats.ete-description-2':
    'Intäkterna betalas till din plånbok. Hur mycket ett projekt kommer att tjäna, och om det gör det, kan ingen lova.',
  'project.references': 'Tidigare verk',
  'project.presale.sold-out': 'Slutsålt',
  'project.info.about.price-per-nft': 'Pris per NFT',
  'project.classification.nft-amount': 'Tillgängligt',

  // Buying and selling
  'project.market.bid-component.ongoing': 'Till salu',
  'project.market.bid-component.sell': 'Sälj',
  'project.market.buy-nft': 'Köp NFT',
  'project.market.sell-nft': 'Sälj NFT',
  'project.market.sell-dialog.total-order-price': 'Du får',
  'project.market.buy-from': 'Köp från',
  'project.market.sell-for': 'Säljs för upp till',
  'project.market.buy-dialog.own-price': 'Ange eget pris',
  'project.market.buy-dialog.total-order-price': 'Du betalar',
  'project.market.waits-for-price':
    'Din order väntar tills någon tar den till det här priset. Du kan avbryta den till dess.',
  'project.market.taken-at-once':
    'Så många NFT som möjligt byter ägare genast, till ditt pris eller ett bättre. Resten av din order väntar tills någon tar den. Du kan avbryta den till dess.',
  'project.market.buy-worse': ({ percent }: Values<'percent'>) =>
    `Ditt pris är ${percent}% över det billigaste erbjudandet.`,
  'project.market.sell-worse': ({ percent }: Values<'percent'>) =>
    `Ditt pris är ${percent}% under vad den bästa köparen betalar.`,
  'project.market.accept-worse': 'Jag vill ha det här priset',
  'project.market.costs-more': 'Priset har stigit. Kontrollera det nya beloppet och bekräfta sedan igen.',
  'project.market.at-this-price': 'Du betalar exakt det här. Om priset hinner stiga köps inget.',
  'project.market.not-enough-usdt': 'Du har inte tillräckligt med USDT tillgängligt.',
  'project.market.get-usdt': 'Skaffa USDT',
  'project.presale.paid-from-wallet': 'Vi drar det här från din USDT-plånbok, och dina NFT är dina genast.',

  // Orders
  'project.order-book.order-book': 'Orderbok',
  'project.order-book.buyers': 'Köpare',
  'project.order-book.sellers': 'Säljare',
  'project.order-book.your-orders': 'Dina ordrar',
  'project.order-book.unit': 'Priser i',
  'project.order-book.amount-nfts': 'Antal NFT',
  'project.order-book.buy-status-pending': ({ count }: Values<'count'>) => `Öppna (${count})`,
  'project.order-book.sell-status-pending': ({ count }: Values<'count'>) => `Öppna (${count})`,
  'project.order-book.status-filled': ({ count }: Values<'count'>) => `Tidigare (${count})`,
  'project.order-book.empty-user-order-book-guest': 'Logga in för att se dina ordrar.',
  'project.order-book.cancel-buy-order': 'Vill du avbryta köpordern?',
  'project.order-book.cancel-sell-order': 'Vill du avbryta säljordern?',
  'project.order-book.no-longer-open': 'Ordern är inte längre öppen.',
  'success_message.pending-order-cancelled':
    'Vi avbryter din order. Det som inte är utfört än går tillbaka till din plånbok.',
};
