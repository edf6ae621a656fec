/*
 * Supplies the Brazilian Portuguese wording for a marketplace where people buy and sell NFTs of
 * projects, from the project page through placing an order to cancelling it. Fixed wording is a
 * plain string, while text that depends on a number is a function that takes a named value and
 * returns the finished sentence. Nothing here computes prices, counts or percentages: the caller
 * works them out and passes them in. Both imports are type-only, so the English table shapes this
 * one at compile time without being loaded by it. The entries share no state and can be read in
 * any order.
 */
import type { Translated, Values } from '@/i18n/table';
import type { launchpadMarket as english } from '../en/launchpadMarket';

/**
 * The annotation ties this table to the English one, so a key is changed in both. In buy-worse and
 * sell-worse the direction is in the words ("acima", "abaixo") and the % sign is in the text, so
 * percent has to be a bare positive number: 5 gives "Seu preço é 5% acima da oferta mais barata.",
 * while -5 would contradict itself. Counts stand in brackets, as in "Abertas (1)" and "Abertas
 * (3)", so one wording fits both. The ownership formula divides one's NFTs by all of the
 * project's: 5 of 1,000 is a share of 0.5%.
 */
export const launchpadMarket: Translated<typeof english> = {
  // Used in several places
  'common.buy': 'Comprar',
  'common.sell': 'Vender',
  'common.login': 'Entrar',
  'common.confirm': 'Confirme:',
  'common.known-for': 'Conhecido por',
  'common.cancelling-order': 'Você está prestes a cancelar esta ordem.',
  'common.confirm-place-order': 'O que ainda não foi executado volta para sua carteira.',

  // The projects
  'projects.invest-from': 'Preço por NFT:',
  'projects.description': 'Sobre este projeto',
  'projects.see': 'Ver o projeto',
  'projects.closed': 'Venda encerrada',
  'projects.unknown': 'Em breve contamos mais sobre este projeto.',
  'projects.trailer': 'Trailer',
  'projects.interview': 'Entrevista',
  'projects.presale.you-own': 'NFTs que você tem:',
  'projects.presale.nft-of-this-project': '(deste projeto)',
  'projects.presale.on-offer': ({ amount }: Values<'amount'>) => `Nas suas ordens de venda: ${amount}.`,

  // A project's page
  'project.nft-ownership-info': 'O que você recebe com um NFT',
  'project.stats.ete-description-1':
    'Cada NFT é uma parte do que o projeto rende: ingressos, licenças e tudo o mais que for vendido.',
  'project.stats.simple-calculation': 'Sua parte = seus NFTs ÷ todos os NFTs do projeto',
  'project.stats.ete-description-2':
    'Os ganhos são pagos na sua carteira. Quanto um projeto vai render, e se vai render, ninguém pode prometer.',
  'project.references': 'Trabalhos anteriores',
  'project.presale.sold-out': 'Esgotado',
  'project.info.about.price-per-nft': 'Preço por NFT',
  'project.classification.nft-amount': 'Disponíveis',

  // Buying and selling
  'project.market.bid-component.ongoing': 'À venda',
  'project.market.bid-component.sell': 'Vender',
  'project.market.buy-nft': 'Comprar NFT',
  'project.market.sell-nft': 'Vender NFT',
  'project.market.sell-dialog.total-order-price': 'Você recebe',
  'project.market.buy-from': 'Compra a partir de',
  'project.market.sell-for': 'Vende por até',
  'project.market.buy-dialog.own-price': 'Definir meu próprio preço',
  'project.market.buy-dialog.total-order-price': 'Você paga',
  'project.market.waits-for-price':
    'Sua ordem espera até alguém aceitá-la por este preço. Até lá, você pode cancelá-la.',
  'project.market.taken-at-once':
    'O máximo possível de NFTs muda de dono na hora, pelo seu preço ou por um melhor. O resto da ordem espera até alguém aceitá-lo. Até lá, você pode cancelá-la.',
  'project.market.buy-worse': ({ percent }: Values<'percent'>) =>
    `Seu preço é ${percent}% acima da oferta mais barata.`,
  'project.market.sell-worse': ({ percent }: Values<'percent'>) =>
    `Seu preço é ${percent}% abaixo do que paga o melhor comprador.`,
  'project.market.accept-worse': 'Quero este preço',
  'project.market.costs-more': 'O preço subiu. Confira o novo valor e confirme de novo.',
  'project.market.at-this-price': 'Você paga exatamente isto. Se o preço subir antes, nada é comprado.',
  'project.market.not-enough-usdt': 'Você não tem saldo disponível suficiente em USDT.',
  'project.market.get-usdt': 'Comprar USDT',
  'project.presale.paid-from-wallet': 'Tiramos isto da sua carteira de USDT, e os NFTs são seus na hora.',

  // Orders
  'project.order-book.order-book': 'Livro de ordens',
  'project.order-book.buyers': 'Compradores',
  'project.order-book.sellers': 'Vendedores',
  'project.order-book.your-orders': 'Suas ordens',
  'project.order-book.unit': 'Preços em',
  'project.order-book.amount-nfts': 'Número de NFTs',
  'project.order-book.buy-status-pending': ({ count }: Values<'count'>) => `Abertas (${count})`,
  'project.order-book.sell-status-pending': ({ count }: Values<'count'>) => `Abertas (${count})`,
  'project.order-book.status-filled': ({ count }: Values<'count'>) => `Anteriores (${count})`,
  'project.order-book.empty-user-order-book-guest': 'Entre para ver suas ordens.',
  'project.order-book.cancel-buy-order': 'Cancelar a ordem de compra?',
  'project.order-book.cancel-sell-order': 'Cancelar a ordem de venda?',
  'project.order-book.no-longer-open': 'Esta ordem não está mais aberta.',
  'success_message.pending-order-cancelled':
    'Estamos cancelando sua ordem. O que ainda não foi executado volta para sua carteira.',
};
