import type { Translated, Values } from '@/i18n/table';
import type { launchpadMarket as english } from '../en/launchpadMarket';

/** Creative projects and their NFTs. These keys have dots; those of the app have none. */
export const launchpadMarket: Translated<typeof english> = {
  // Used in several places
  'common.buy': 'Compra',
  'common.sell': 'Vendi',
  'common.login': 'Accedi',
  'common.confirm': 'Conferma:',
  'common.known-for': 'Altri lavori noti',
  'common.cancelling-order': 'Stai per annullare questo ordine.',
  'common.confirm-place-order': 'Quello che non è ancora eseguito torna nel tuo wallet.',

  // The projects
  'projects.invest-from': 'Prezzo per NFT:',
  'projects.description': 'Su questo progetto',
  'projects.see': 'Vedi il progetto',
  'projects.closed': 'Vendita conclusa',
  'projects.unknown': 'Presto ti diremo di più su questo progetto.',
  'projects.trailer': 'Trailer',
  'projects.interview': 'Intervista',
  'projects.presale.you-own': 'NFT che possiedi:',
  'projects.presale.nft-of-this-project': '(questo progetto)',
  'projects.presale.on-offer': ({ amount }: Values<'amount'>) => `Nei tuoi ordini di vendita: ${amount}.`,

  // A project's page
  'project.nft-ownership-info': 'Cosa ottieni con un NFT',
  'project.stats.ete-description-1':
    'Ogni NFT è una quota di quanto guadagna il progetto: biglietti, licenze e tutto il resto che si vende.',
  'project.stats.simple-calculation': 'La tua quota = i tuoi NFT ÷ tutti gli NFT del progetto',
  'project.stats.ete-description-2':
    'I guadagni vengono pagati nel tuo wallet. Quanto guadagnerà un progetto, e se guadagnerà, nessuno può prometterlo.',
  'project.references': 'Lavori precedenti',
  'project.presale.sold-out': 'Esaurito',
  'project.info.about.price-per-nft': 'Prezzo per NFT',
  'project.classification.nft-amount': 'Disponibili',

  // Buying and selling
  'project.market.bid-component.ongoing': 'In vendita',
  'project.market.bid-component.sell': 'Vendi',
  'project.market.buy-nft': 'Compra NFT',
  'project.market.sell-nft': 'Vendi NFT',
  'project.market.sell-dialog.total-order-price': 'Ricevi',
  'project.market.buy-from': 'Compra da',
  'project.market.sell-for': 'Si vende fino a',
  'project.market.buy-dialog.own-price': 'Scegli il mio prezzo',
  'project.market.buy-dialog.total-order-price': 'Paghi',
  'project.market.waits-for-price':
    'Il tuo ordine aspetta finché qualcuno non lo accetta a questo prezzo. Fino ad allora puoi annullarlo.',
  'project.market.taken-at-once':
    'Il maggior numero possibile di NFT passa subito di mano, al tuo prezzo o a uno migliore. Il resto del tuo ordine aspetta finché qualcuno non lo accetta. Fino ad allora puoi annullarlo.',
  'project.market.buy-worse': ({ percent }: Values<'percent'>) =>
    `Il tuo prezzo supera quello più basso in vendita: +${percent}%.`,
  'project.market.sell-worse': ({ percent }: Values<'percent'>) =>
    `Il tuo prezzo è sotto quello del miglior acquirente: −${percent}%.`,
  'project.market.accept-worse': 'Voglio questo prezzo',
  'project.market.costs-more': 'Il prezzo è salito. Controlla il nuovo importo, poi conferma di nuovo.',
  'project.market.at-this-price': 'Paghi esattamente questo. Se prima il prezzo sale, non si compra nulla.',
  'project.market.not-enough-usdt': 'Non hai abbastanza USDT disponibili.',
  'project.market.get-usdt': 'Procurati USDT',
  'project.presale.paid-from-wallet': 'Li prendiamo dal tuo wallet USDT, e gli NFT sono subito tuoi.',

  // Orders
  'project.order-book.order-book': 'Libro ordini',
  'project.order-book.buyers': 'Acquirenti',
  'project.order-book.sellers': 'Venditori',
  'project.order-book.your-orders': 'I tuoi ordini',
  'project.order-book.unit': 'Prezzi in',
  'project.order-book.amount-nfts': 'Numero di NFT',
  'project.order-book.buy-status-pending': ({ count }: Values<'count'>) => `Aperti (${count})`,
  'project.order-book.sell-status-pending': ({ count }: Values<'count'>) => `Aperti (${count})`,
  'project.order-book.status-filled': ({ count }: Values<'count'>) => `Passati (${count})`,
  'project.order-book.empty-user-order-book-guest': 'Accedi per vedere i tuoi ordini.',
  'project.order-book.cancel-buy-order': "Vuoi annullare l'ordine di acquisto?",
  'project.order-book.cancel-sell-order': "Vuoi annullare l'ordine di vendita?",
  'project.order-book.no-longer-open': 'Questo ordine non è più aperto.',
  'success_message.pending-order-cancelled':
    'Stiamo annullando il tuo ordine. Quello che non è ancora eseguito torna nel tuo wallet.',
};
