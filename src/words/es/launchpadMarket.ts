/*
 * Supplies the Spanish wording for a market in NFTs that each stand for a part of what a project
 * earns. It follows the user from the list of projects to a project's page, then to buying or
 * selling and finally to the orders that result. An order can be carried out at once, in part or
 * not at all, so several texts explain that the remainder waits and can still be cancelled.
 * Entries are plain strings, except where a count, an amount or a percentage has to be filled in.
 */
import type { Translated, Values } from '@/i18n/table';
import type { launchpadMarket as english } from '../en/launchpadMarket';

/**
 * The keys are flat: the dots belong to the name, so look up the whole string and don't nest
 * objects. Dots and hyphens also make the quotes necessary. In the two "worse" texts the
 * percentage is unsigned and compared with the other side: with the cheapest offer at 100, a bid
 * of 110 gives 10, "un 10% por encima". A share is one's own NFTs divided by all of them, so 5 of
 * 1000 is 0.5%. Open buy and sell orders read alike but keep separate keys, each with its own
 * count.
 */
export const launchpadMarket: Translated<typeof english> = {
  // Used in several places
  'common.buy': 'Comprar',
  'common.sell': 'Vender',
  'common.login': 'Iniciar sesión',
  'common.confirm': 'Confirma:',
  'common.known-for': 'Conocido por',
  'common.cancelling-order': 'Estás por cancelar esta orden.',
  'common.confirm-place-order': 'Lo que todavía no se ha ejecutado vuelve a tu cartera.',

  // The projects
  'projects.invest-from': 'Precio por NFT:',
  'projects.description': 'Sobre este proyecto',
  'projects.see': 'Ver el proyecto',
  'projects.closed': 'Venta terminada',
  'projects.unknown': 'Pronto te contaremos más sobre este proyecto.',
  'projects.trailer': 'Tráiler',
  'projects.interview': 'Entrevista',
  'projects.presale.you-own': 'NFT que tienes:',
  'projects.presale.nft-of-this-project': '(este proyecto)',
  'projects.presale.on-offer': ({ amount }: Values<'amount'>) => `En tus órdenes de venta: ${amount}.`,

  // A project's page
  'project.nft-ownership-info': 'Lo que recibes con un NFT',
  'project.stats.ete-description-1':
    'Cada NFT es una parte de lo que gana el proyecto: entradas, licencias y todo lo demás que se vende.',
  'project.stats.simple-calculation': 'Tu parte = tus NFT ÷ todos los NFT del proyecto',
  'project.stats.ete-description-2':
    'Las ganancias se pagan en tu cartera. Cuánto ganará un proyecto, y si ganará algo, nadie puede prometerlo.',
  'project.references': 'Trabajos anteriores',
  'project.presale.sold-out': 'Agotado',
  'project.info.about.price-per-nft': 'Precio por NFT',
  'project.classification.nft-amount': 'Disponibles',

  // Buying and selling
  'project.market.bid-component.ongoing': 'En venta',
  'project.market.bid-component.sell': 'Vender',
  'project.market.buy-nft': 'Comprar NFT',
  'project.market.sell-nft': 'Vender NFT',
  'project.market.sell-dialog.total-order-price': 'Recibes',
  'project.market.buy-from': 'Compra desde',
  'project.market.sell-for': 'Se vende hasta por',
  'project.market.buy-dialog.own-price': 'Poner mi propio precio',
  'project.market.buy-dialog.total-order-price': 'Pagas',
  'project.market.waits-for-price':
    'Tu orden espera hasta que alguien la tome a este precio. Hasta entonces puedes cancelarla.',
  'project.market.taken-at-once':
    'De inmediato se compran o venden tantos NFT como sea posible, a tu precio o a uno mejor. El resto de tu orden espera hasta que alguien la tome. Hasta entonces puedes cancelarla.',
  'project.market.buy-worse': ({ percent }: Values<'percent'>) =>
    `Tu precio está un ${percent}% por encima de la oferta más barata.`,
  'project.market.sell-worse': ({ percent }: Values<'percent'>) =>
    `Tu precio está un ${percent}% por debajo del que paga el mejor comprador.`,
  'project.market.accept-worse': 'Quiero este precio',
  'project.market.costs-more': 'El precio subió. Revisa el nuevo monto y confirma otra vez.',
  'project.market.at-this-price': 'Pagas exactamente esto. Si el precio sube antes, no se compra nada.',
  'project.market.not-enough-usdt': 'No tienes suficientes USDT disponibles.',
  'project.market.get-usdt': 'Conseguir USDT',
  'project.presale.paid-from-wallet': 'Lo tomamos de tu cartera de USDT, y los NFT son tuyos de inmediato.',

  // Orders
  'project.order-book.order-book': 'Libro de órdenes',
  'project.order-book.buyers': 'Compradores',
  'project.order-book.sellers': 'Vendedores',
  'project.order-book.your-orders': 'Tus órdenes',
  'project.order-book.unit': 'Precios en',
  'project.order-book.amount-nfts': 'Cantidad de NFT',
  'project.order-book.buy-status-pending': ({ count }: Values<'count'>) => `Abiertas (${count})`,
  'project.order-book.sell-status-pending': ({ count }: Values<'count'>) => `Abiertas (${count})`,
  'project.order-book.status-filled': ({ count }: Values<'count'>) => `Anteriores (${count})`,
  'project.order-book.empty-user-order-book-guest': 'Inicia sesión para ver tus órdenes.',
  'project.order-book.cancel-buy-order': '¿Cancelar la orden de compra?',
  'project.order-book.cancel-sell-order': '¿Cancelar la orden de venta?',
  'project.order-book.no-longer-open': 'Esta orden ya no está abierta.',
  'success_message.pending-order-cancelled':
    'Estamos cancelando tu orden. Lo que aún no se ejecutó vuelve a tu cartera.',
};
