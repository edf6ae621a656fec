/*
 * Holds the Portuguese wording for one offer and the trader behind it: price, limits, protection
 * notes, reasons why it cannot be taken, profile facts, and blocking. Callers choose the entry
 * that fits the offer's state and the user's side, since the texts themselves decide nothing.
 * Values are inserted as given, without rounding or number formatting. Amounts and currencies are
 * mostly separate values, joined here by a non-breaking space, so an amount that already carries
 * its currency would show it twice.
 */
import type { Translated, Values } from '@/i18n/table';
import type { p2pOffer as english } from '../en/p2pOffer';

export const p2pOffer: Translated<typeof english> = {
  // An offer on its own page
  offer_price_with_fee: ({ coin }: Values<'coin'>) => `Preço por ${coin}, taxa incluída`,
  // No currency is added to price here, so it has to arrive with its currency if one is to be
  // seen. The percent sign, by contrast, is supplied: price 'R$ 100' and percent 1 give 'R$ 100
  // antes da taxa de 1%'.
  offer_price_without_fee: ({ price, percent }: Values<'price' | 'percent'>) => `${price} antes da taxa de ${percent}%`,
  // The wording does not say above or below, so the sign has to come with the value: -2 reads '-2%
  // em relação ao mercado'. A difference of zero has its own text, offer_price_as_market.
  offer_price_to_market: ({ percent }: Values<'percent'>) => `${percent}% em relação ao mercado`,
  offer_price_as_market: 'A preço de mercado',
  offer_you_pay_by: 'Como você paga',
  offer_you_are_paid_by: 'Como você recebe',
  offer_whole_trade_takes: 'A negociação toda costuma levar',
  // The abbreviation 'min' is the same for one and for many, so no plural form has to be chosen.
  offer_minutes_to_pay: ({ minutes }: Values<'minutes'>) => `${minutes} min`,
  offer_available: 'Disponível',
  offer_still_wanted: 'O comprador ainda quer',
  offer_see_profile: 'Perfil',
  // Article and pronoun are masculine plural ('os', 'eles', 'pegá-los') and refer to the coins,
  // not to an amount. A coin name is expected to read well after 'os'.
  explain: ({ coin }: Values<'coin'>) =>
    `Quando a negociação começa, os ${coin} que você está comprando saem da carteira do vendedor e ficam sob custódia do Vantorix. Eles permanecem bloqueados até a negociação ser confirmada ou cancelada, então o vendedor não pode pegá-los de volta enquanto você paga.`,
  // For a payment that somebody has to confirm. The other protection notes differ in what releases
  // the coins, so picking the wrong one would promise the wrong event.
  offer_buyer_protection: ({ coin }: Values<'coin'>) =>
    `Bloqueamos o valor em ${coin} do vendedor até o pagamento ser confirmado. Só pague quando a negociação pedir.`,
  // For a seller whose bank reports payments: that report, not the seller's own confirmation,
  // releases the coins. 'O' in 'você o recebe' refers back to 'valor'.
  offer_automatic_buyer_protection: ({ coin }: Values<'coin'>) =>
    `Bloqueamos o valor em ${coin} do vendedor. Quando o banco dele informa seu pagamento, você o recebe automaticamente. Só pague quando a negociação pedir.`,
  // For a sale paid from wallet to wallet, where coins and money change hands at the same moment
  // and nobody has to confirm a payment.
  offer_wallet_seller_protection: ({ coin }: Values<'coin'>) =>
    `Seu valor em ${coin} só vai para o comprador no momento em que o dinheiro dele chega à sua carteira.`,
  // For a sale paid outside the wallet. It names two who can confirm, the seller and the support
  // team, because support can also decide a trade.
  offer_seller_protection: ({ coin }: Values<'coin'>) =>
    `Seu valor em ${coin} só vai para o comprador depois que você ou nossa equipe de suporte confirmar o pagamento.`,

  // How much to trade
  offer_you_pay: 'Você paga',
  offer_you_send: 'Você envia',
  offer_you_receive: 'Você recebe',
  offer_limits_range: ({ min, max, currency }: Values<'min' | 'max' | 'currency'>) =>
    `De ${min} a ${max}\u00a0${currency} por negociação`,
  // Names both bounds whichever one was missed, so a single message serves amounts that are too
  // low and too high.
  offer_amount_out_of_limits: ({ min, max, currency }: Values<'min' | 'max' | 'currency'>) =>
    `Digite um valor de ${min} a ${max}\u00a0${currency}.`,
  // The amount is the tax itself, not what remains. 'Já foram descontados' says that the sum shown
  // as received is already net, so the reader must not subtract it again.
  offer_tax_withheld: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `Do que você recebe já foram descontados ${amount}\u00a0${currency} de imposto.`,
  offer_agree: 'Aceito as condições',
  offer_agree_first: 'Aceite as condições para continuar.',
  // The amount is the money to be paid, not the quantity of coins, and it ends up on the label of
  // the action.
  offer_buy_for: ({ amount, currency }: Values<'amount' | 'currency'>) => `Comprar por ${amount}\u00a0${currency}`,
  offer_sell_for: ({ amount, currency }: Values<'amount' | 'currency'>) => `Vender por ${amount}\u00a0${currency}`,
  offer_login_keeps_amount: 'Agora você entra na sua conta. Não vai precisar digitar o valor de novo.',
  offer_price_warning: 'Confira o preço',

  // Paying from the wallet
  offer_wallet_lacks_money: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `Faltam ${amount}\u00a0${currency} na sua carteira em ${currency} para esta negociação.`,
  // Takes the amount to be deposited; for a wallet short of money that is the gap named by
  // offer_wallet_lacks_money, not the whole price of the trade.
  offer_deposit_money: ({ amount, currency }: Values<'amount' | 'currency'>) => `Depositar ${amount}\u00a0${currency}`,
  offer_finish_deposit: 'Concluir seu depósito',

  // Why an offer cannot be taken
  offer_gone: 'Este anúncio não existe mais.',
  offer_not_loaded: 'Não conseguimos carregar este anúncio. Confira sua conexão e tente de novo.',
  offer_see_others: 'Ver outros anúncios',
  offer_switched_off: 'Este anúncio está fechado por enquanto.',
  offer_user_barred: 'Sua conta não pode negociar no momento. Nossa equipe de suporte pode explicar o motivo.',
  offer_is_yours_off: 'Este anúncio é seu. Ele está inativo, então ninguém pode negociar com ele.',
  offer_asks_for_documents:
    'Primeiro, verifique sua identidade. Enviar o documento leva alguns minutos, e depois nós o conferimos.',
  offer_documents_in_review:
    'Ainda estamos conferindo seus documentos. Você poderá negociar assim que eles forem aceitos.',
  // The buyer's side of offer_wallet_seller_protection: both describe the same simultaneous
  // exchange.
  offer_wallet_buyer_protection: ({ coin }: Values<'coin'>) =>
    `Você paga com sua carteira e recebe ${coin} no mesmo momento.`,
  offer_is_yours: 'Este anúncio é seu, então você não pode negociar com ele.',
  offer_change: 'Editar anúncio',

  // Who a trader is
  trader_about: ({ username }: Values<'username'>) => `Sobre ${username}`,
  trader_country: 'País',
  trader_phone: 'Celular',
  trader_documents: 'Documento',
  trader_bank: 'Conta bancária',
  trader_peers: 'Outros usuários confiam',
  trader_bank_known: 'Cadastrada',
  trader_verified: 'Verificado',
  trader_not_verified: 'Não verificado',
  trader_in_review: 'Em análise',
  trader_rejected: 'Recusado',
  trader_vouched_for: 'Sim',
  trader_not_vouched_for: 'Ainda não',
  trader_good_reviews: 'Boas avaliações',
  trader_positive: 'Boa',
  trader_neutral: 'Regular',
  trader_negative: 'Ruim',
  // Starts in lower case because it continues a line and does not open a sentence.
  trader_since: ({ date }: Values<'date'>) => `desde ${date}`,
  trader_no_volume: 'Nenhuma negociação ainda',

  // Around an offer and its trader
  offer_title_v2: ({ giftCardType, currency }: Values<'giftCardType' | 'currency'>) =>
    `· ${giftCardType} · ${currency}`,
  // Text for sending outside the page, hence a bare string holding the whole offer. coinName
  // 'Bitcoin' and coinCurrency 'BTC' give 'Bitcoin (BTC)', while currency is the money in which
  // the price is stated.
  offer_sharing_text: ({
    offerType,
    coinName,
    coinCurrency,
    pricePerCoin,
    currency,
  }: Values<'offerType' | 'coinName' | 'coinCurrency' | 'pricePerCoin' | 'currency'>) =>
    `Anúncio de um usuário (${offerType}): ${coinName} (${coinCurrency}) no Vantorix, ${pricePerCoin}\u00a0${currency}`,
  // Shown when what is left of an offer no longer covers its own minimum, so no amount the user
  // could type would work. The text therefore sends them to another offer.
  offer_detail_total_smaller_than_min_amount: ({ coin_currency }: Values<'coin_currency'>) =>
    `Este anúncio não tem mais ${coin_currency} suficientes nem para a menor negociação. Escolha outro anúncio para negociar ${coin_currency}.`,
  // The percentage is measured from the buyer's price, not from the market's. With a bid of 100
  // and a market price of 125 the gap is 25%, although the bid lies just 20% below the market.
  low_bid_rate_confirmation: ({ percent }: Values<'percent'>) =>
    `O preço de mercado está mais de ${percent}% acima do preço deste comprador. Vender mesmo assim?`,
  // Here the market price is the base: a market price of 100 and an asking price of 125 give 25%.
  // The base differs from the warning for sellers, so the two percentages need separate sums.
  high_ask_rate_confirmation: ({ percent }: Values<'percent'>) =>
    `Este vendedor cobra mais de ${percent}% acima do preço de mercado. Comprar mesmo assim?`,
  profile_block: 'Bloquear',
  profile_blocked: 'Você bloqueou este usuário.',
  profile_block_explanation: 'Vocês não vão mais ver os anúncios um do outro.',
  profile_unblock: 'Desbloquear',
  profile_unblock_explanation:
    'Vocês vão voltar a ver os anúncios um do outro, a menos que este usuário também tenha bloqueado você.',
  profile_error_blocking: 'Não deu certo. Tente de novo.',
  unblock: 'Desbloquear',
  blockExplanation: 'Vocês não vão mais ver os anúncios um do outro.',
  unblockExplanation:
    'Vocês vão voltar a ver os anúncios um do outro, a menos que este usuário também tenha bloqueado você.',
  tradeVolume: 'Volume negociado',
  tradeCount: 'Negociações concluídas',
  partnerCount: 'Pessoas com quem negociou',
  // The name follows 'de' without an article, which avoids guessing the trader's gender.
  feedbackFor: ({ username }: Values<'username'>) => `Avaliações de ${username}`,
  certify_this_account: 'Conheço esta pessoa e confio nela',
  certified_this_account: 'Você confia nesta pessoa',
  certify_explanation: 'Outras pessoas se baseiam nisso. Só confirme se você realmente conhece esta pessoa.',
  offer_payment_time: 'Prazo para pagar',
  offers_out_of_sight: 'Ninguém vê seus anúncios até você poder negociar de novo.',
  offers_all_paused: 'Ninguém pode negociar com seus anúncios no momento. Ative um para receber negociações.',
  offer_more: 'Mais sobre este anúncio',
  number_of_uncompleted_trade_tooltip: 'Negociações que já começaram, mas ainda não terminaram.',

  price_included_fee: 'Os preços incluem a taxa.',
  blockedAccounts: 'Usuários bloqueados',
  profileErrorBlocking: 'Não deu certo. Tente de novo.',
};
