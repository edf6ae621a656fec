/*
 * Supplies the Portuguese wording around a trade: opening one, choosing or publishing an offer,
 * quick trades, trade lists, chat and payment details. Callers look an entry up by key, then
 * either show the string or invoke the function with the values it names. Amounts whose sentence
 * adds no currency or percent sign have to arrive already formatted, while bare numbers are used
 * where the unit is part of the text. Many entries come in pairs for buyer and seller or for a
 * coin and a wallet, so a change of fact in one usually concerns its partner. No state is kept and
 * no condition is tested here; the caller decides which wording fits.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import { openTradingPolicy } from '@/ui/markup/addresses';
import type { p2pTrading as english } from '../en/p2pTrading';

/**
 * The English table is imported only as a type and serves to derive the type of this object, so a
 * key added or renamed there has to be followed here. Function entries take one object, which lets
 * each language place the values in its own order.
 */
export const p2pTrading: Translated<typeof english> = {
  // Before a trade opens
  account_phone_is_required: 'Verifique seu celular para abrir esta negociação.',
  account_verification_is_required_to_buy: 'Verifique sua identidade para abrir esta negociação.',
  trade_require_kyc_message: 'Verifique sua identidade para abrir esta negociação.',
  buyer_sending_bank_name_label: 'De qual banco você vai pagar?',
  buyer_sending_bank_name_confirming_label:
    'Meu banco é diferente do banco do vendedor. Entendo que o dinheiro pode chegar só no próximo dia útil.',
  other_bank: 'Outro banco',
  choose_transfer_bank: 'Escolha seu banco',
  choose_transfer_bank_description:
    'Vamos mostrar a conta do vendedor que funciona melhor com seu banco, para o dinheiro chegar mais rápido.',
  deposit_from_bank_name: 'Pagar de',
  // errorCode is printed to the user as a reference to pass on to support, so it should be a short
  // code and not a raw error text. It is a function returning markup because the code is set in
  // bold.
  trade_created_error: ({ errorCode }: Nodes<'errorCode'>) => (
    <VText>
      Algo deu errado enquanto procurávamos alguém para negociar com você. Se continuar acontecendo, informe esta
      referência à nossa equipe de suporte: <VText bold>{errorCode}</VText>.
    </VText>
  ),

  trade_change_amount: 'Alterar o valor',
  trade_buying_from: ({ username }: Values<'username'>) => `Comprando de ${username}`,
  trade_selling_to: ({ username }: Values<'username'>) => `Vendendo para ${username}`,
  trade_how_it_goes: 'O que acontece agora',
  trade_ready_to_open: 'Tudo pronto para abrir a negociação',
  trade_open: 'Abrir a negociação',
  // For the buyer. The coins are locked when the trade starts, so paying earlier would mean paying
  // without that protection; hence the request to wait until the trade asks.
  // trade_card_coin_locked_for_you says the same for gift cards, with sending the code in place of
  // paying.
  trade_coin_locked_for_you: ({ coin }: Values<'coin'>) =>
    `Bloqueamos os ${coin} do vendedor quando a negociação começa. Só pague quando a negociação pedir.`,
  // The seller's side of trade_coin_locked_for_you. It names both ways the coins can leave the
  // lock: confirmation by the seller, or a support decision in a dispute. Leaving out the second
  // would promise the seller more control than the dispute texts describe.
  trade_your_coin_locked: ({ coin }: Values<'coin'>) =>
    `Bloqueamos seus ${coin} antes de o comprador pagar. O comprador só os recebe depois que o pagamento é confirmado: por você ou, em uma disputa, pela nossa equipe de suporte.`,
  trade_pay_from_own_account: 'Pague de uma conta no seu nome e não fale de criptos na descrição da transferência.',
  trade_do_not_explain_again: 'Já sei disso. Não mostrar de novo.',
  // The verb is plural, so money should be a formatted sum such as "R$ 500,00". The sentence warns
  // that payment happens on opening the trade, with no later step at which to stop it.
  trade_wallet_pays_now: ({ money }: Values<'money'>) =>
    `${money} saem da sua carteira assim que você abrir a negociação.`,
  trade_wallet_gets_coin: ({ coin }: Values<'coin'>) => `Você recebe os ${coin} na hora. Não há mais nada a pagar.`,
  // The exception to the instant payment described above. minutes is a bare number, so 15 yields
  // "por até 15 minutos". In contrast to trade_coin_locked_for_you, the coins are not reserved
  // during this wait, and the buyer has to know that before relying on it.
  trade_wallet_can_wait: ({ minutes }: Values<'minutes'>) =>
    `Se sua carteira não tiver o suficiente, a negociação espera seu dinheiro por até ${minutes} minutos. Até lá, as criptos não ficam reservadas para você.`,
  // In a wallet trade the seller has no release step, unlike the trades where the coins wait for a
  // confirmation. Showing this text for a bank transfer would tell the seller to expect something
  // that doesn't happen.
  trade_wallet_coin_goes: ({ coin }: Values<'coin'>) =>
    `Seus ${coin} vão para o comprador automaticamente. Você não precisa entregá-los.`,
  trade_wallet_gets_money: ({ money }: Values<'money'>) => `${money} da carteira do comprador chegam à sua.`,
  // Mirrors trade_wallet_can_wait for the seller: while the buyer's wallet is short, the coins
  // remain the seller's. Both entries should be given the same minutes for one trade.
  trade_wallet_buyer_can_wait: ({ minutes, coin }: Values<'minutes' | 'coin'>) =>
    `Se a carteira do comprador não tiver o suficiente, a negociação espera o dinheiro por até ${minutes} minutos. Até lá, seus ${coin} continuam sendo seus.`,
  trade_wallet_pay: ({ money }: Values<'money'>) => `Pagar ${money} agora`,
  // Takes coins, not coin: the value includes the quantity, for example "0,5 BTC", which gives
  // "Vender 0,5 BTC". offer_sell_coin is the version with only a coin name.
  trade_wallet_sell: ({ coins }: Values<'coins'>) => `Vender ${coins}`,
  trade_card_to_pay_with: 'Com qual cartão-presente você vai pagar?',
  trade_card_to_get: 'Qual cartão-presente você quer?',
  trade_card_coin_locked_for_you: ({ coin }: Values<'coin'>) =>
    `Bloqueamos os ${coin} do vendedor quando a negociação começa. Só envie o código quando a negociação pedir.`,
  trade_card_send_code_there:
    'Envie o código do cartão-presente na página da negociação. Nossa equipe de suporte também o vê ali e pode ajudar você.',
  // Two actions must fit in the time given, sending the code and confirming it. With minutes 30
  // and coin "USDT" it says there are 30 minutes, after which the USDT go back to the seller.
  trade_card_time: ({ coin, minutes }: Values<'coin' | 'minutes'>) =>
    `Você tem ${minutes} minutos para enviar o código e confirmar. Depois disso, os ${coin} voltam para o vendedor.`,
  // The order protects the seller: a code proves its value only once redeemed, and handing over
  // the coins can't be reversed. Redeeming therefore comes first in the sentence.
  trade_card_redeem_first: ({ coin }: Values<'coin'>) =>
    `Resgate o cartão-presente primeiro e só entregue seus ${coin} quando tiver o valor total. Isso não pode ser desfeito.`,
  trade_open_accepts_terms: 'Ao abrir a negociação, você aceita estas condições.',
  trade_terms_of: ({ username }: Values<'username'>) => `Condições de ${username}`,
  trade_your_bank: 'Seu banco',
  trade_choose_bank: 'Escolha um banco',
  trade_service_to_pay_with: 'Com qual você vai pagar?',
  trade_known_accounts: 'Suas contas salvas:',
  trade_where_you_are_paid: 'Onde você quer receber?',
  // Names who can see the account details. The statement has to stay true to what the trade
  // screens show, because the user relies on it when entering bank data.
  trade_where_you_are_paid_description: ({ username }: Values<'username'>) =>
    `Só ${username} e nossa equipe de suporte podem ver isto.`,
  offer_publish_needs_phone: 'Verifique seu celular para publicar seu anúncio.',
  offer_publish_needs_documents:
    'Para publicar seu anúncio, verifique sua identidade. Tudo o que você digitou fica salvo.',
  trade_search: 'Nome, valor ou número da negociação',
  trade_verify_phone: 'Seu celular',
  trade_opening: 'Abrindo a negociação',
  trade_opening_description: 'Isso leva alguns segundos. Não pague nada ainda.',
  trade_none_prepared: 'Ainda não há negociação para abrir. Escolha um anúncio primeiro.',
  trade_choose_offer: 'Ver anúncios',

  // Trading across countries
  document_type: 'Documento',
  note: 'Observação',
  submit_cross_country_trade_request_success: 'Recebemos seu pedido. O resultado vai aparecer aqui.',
  document_photo: 'Foto do documento',
  document_photo_required: 'Adicione uma foto do documento.',
  passport: 'Passaporte',
  driving_license: 'Carteira de motorista',
  national_id: 'Carteira de identidade',
  // In this group the country follows a colon, because Portuguese would otherwise need "no", "na"
  // or "em" depending on the name. "Negociar em outro país: Índia" works for any country without a
  // table of genders.
  cross_country_request_title: ({ country }: Values<'country'>) => `Negociar em outro país: ${country}`,
  // country is the market the user is asking for, not the country that issued the document. The
  // first sentence covers the issuing country without naming it, since only one value is passed.
  cross_country_request_description: ({ country }: Values<'country'>) =>
    `Você pode criar anúncios de compra no país que emitiu seu documento. Para criar também neste país, envie um documento: ${country}. Vamos analisar e mostrar o resultado aqui.`,
  // Shown instead of the request form's explanation when the market is already open to the user. A
  // request concerns the market being viewed, which is why asking for another country starts with
  // switching to it.
  cross_country_already_allowed: ({ country }: Values<'country'>) =>
    `Você já pode negociar neste país: ${country}. Para pedir outro, mude primeiro para o mercado dele.`,
  cross_country_request_send: 'Enviar pedido',
  cross_country_request_pending: 'Em análise',
  cross_country_request_pending_text: 'Estamos conferindo seu documento. Você pode sair desta página: nós avisamos.',
  cross_country_request_approved: 'Aprovado',
  cross_country_request_approved_text: ({ country }: Values<'country'>) =>
    `Agora você pode negociar neste país: ${country}.`,
  cross_country_request_rejected: 'Não aprovado',
  cross_country_request_rejected_text: 'Não pudemos aceitar este documento. Você pode enviar outro.',
  cross_country_request_again: 'Enviar outro documento',
  cross_country_request_sent_at: 'Enviado',
  cross_country_request_none: ({ country }: Values<'country'>) =>
    `Você ainda não pediu para negociar neste país: ${country}.`,
  cross_country_request_ask: 'Pedir agora',
  cross_country_request_not_loaded: 'Não conseguimos carregar seu pedido.',

  // Best offers for an amount
  noOffers: 'Nenhum anúncio no momento. Crie o seu e deixe que os outros venham até você.',
  // Used when a search had an amount; noOffers covers the case without one. amount and currency
  // arrive separately and are joined by a non-breaking space, so "500" and "BRL" stay on one line.
  noOffersWithAmountAndCurrency: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `Nenhum anúncio para ${amount}\u00a0${currency} no momento. Tente outro valor ou crie seu próprio anúncio.`,
  no_ads_text: 'Nenhum anúncio aqui ainda',
  create_advertisement: 'Criar anúncio',
  menu_fiat_wallet: ({ currency }: Values<'currency'>) => `Carteira em ${currency}`,
  secure: 'na hora',
  upgrade_kyc_guide_message: 'Verifique sua identidade para comprar e vender.',
  price_impact: 'Impacto no preço',
  price_impact_warning: 'Impacto alto no preço',
  price_impact_explanation: 'Ordens grandes mexem no preço. Isto mostra quanto seu preço é pior que o de mercado.',
  // The value must bring its own percent sign, as the sentence adds none: "1,5%" gives "Você
  // pagaria 1,5% a mais". The direction is in the words, so a minus sign in the value would be
  // misleading.
  price_impact_buy_coin_warning: ({ formattedPriceImpactPercentage }: Values<'formattedPriceImpactPercentage'>) =>
    `Você pagaria ${formattedPriceImpactPercentage} a mais que o preço de mercado.`,
  // For a seller the same impact means receiving less, so "a menos" replaces "a mais". The value
  // stays a positive percentage here too.
  price_impact_sell_coin_warning: ({ formattedPriceImpactPercentage }: Values<'formattedPriceImpactPercentage'>) =>
    `Você receberia ${formattedPriceImpactPercentage} a menos que o preço de mercado.`,
  agree_to_buy_with_worse_price: 'Aceito comprar por este preço',
  agree_to_sell_with_worse_price: 'Aceito vender por este preço',
  quick_nobody_sells: ({ amount }: Values<'amount'>) => `Nenhum outro usuário está vendendo ${amount} no momento.`,
  // The general answer when no offer takes the amount, used if no nearby amount can be suggested.
  // The two entries after it are more helpful because they name one.
  quick_no_offers: ({ amount }: Values<'amount'>) =>
    `Ninguém aceita ${amount} no momento. Tente outro valor ou outra forma de pagamento.`,
  // near is the closest amount above the one asked for. If someone enters R$ 20 and offers start
  // at R$ 50, the text suggests "Tente R$ 50 ou mais".
  quick_try_more: ({ amount, near }: Values<'amount' | 'near'>) =>
    `Ninguém aceita ${amount} no momento. Tente ${near} ou mais.`,
  // The opposite case, where the amount is too large. With R$ 9.000 asked and R$ 5.000 as the
  // nearest, it suggests "Tente R$ 5.000 ou menos". Swapping this with quick_try_more would send
  // the user further from a match.
  quick_try_less: ({ amount, near }: Values<'amount' | 'near'>) =>
    `Ninguém aceita ${amount} no momento. Tente ${near} ou menos.`,
  amm_swap_quick_buy_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `Sua ordem de compra de ${coinCurrency} foi criada.`,
  amm_swap_quick_sell_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `Sua ordem de venda de ${coinCurrency} foi criada.`,
  // The deposit is only registered at this point, not received. The second sentence is needed
  // because the user still has to send the money, unlike after the buy and sell orders above.
  fiat_deposit_created_successfully: ({ currency }: Values<'currency'>) =>
    `Estamos esperando seu depósito em ${currency}. Envie o dinheiro para concluir.`,

  // Quick trade: the last question
  you_buy_coin: ({ formattedCoinAmount, formattedFiatAmount }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `Você compra cerca de ${formattedCoinAmount} por ${formattedFiatAmount}.`,
  offer_buy_coin: ({ coin }: Values<'coin'>) => `Comprar ${coin}`,
  offer_sell_coin: ({ coin }: Values<'coin'>) => `Vender ${coin}`,
  // "Cerca de" stands before the money, because a seller fixes the coins and the proceeds are the
  // estimate. In you_buy_coin it stands before the coins, since there the money is fixed.
  you_sell_coin: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `Você vende ${formattedCoinAmount} por cerca de ${formattedFiatAmount}.`,
  quick_pool_fee: 'Taxa, já incluída',
  quick_pool_explanation:
    'Você negocia com o Vantorix, não com outro usuário. Sua carteira paga e recebe assim que a ordem é executada.',
  quick_see_offer: 'Ver o anúncio completo',
  // coinAmount and coinCurrency come apart and are joined with a non-breaking space, whereas
  // totalAmountFormatted is printed as it is and so has to include its currency. "0,1", "BTC",
  // "loja7" and "R$ 30.000" give "Comprar 0,1 BTC de loja7 por R$ 30.000?".
  quick_buy_confirmation: ({
    coinCurrency,
    user,
    coinAmount,
    totalAmountFormatted,
  }: Values<'coinCurrency' | 'user' | 'coinAmount' | 'totalAmountFormatted' | 'offerCurrency'>) =>
    `Comprar ${coinAmount}\u00a0${coinCurrency} de ${user} por ${totalAmountFormatted}?`,
  quick_sell_confirmation: ({
    coinCurrency,
    user,
    coinAmount,
    totalAmountFormatted,
  }: Values<'coinCurrency' | 'user' | 'coinAmount' | 'totalAmountFormatted' | 'offerCurrency'>) =>
    `Vender ${coinAmount}\u00a0${coinCurrency} para ${user} por ${totalAmountFormatted}?`,
  // Money goes out and the token comes in. fiatAmountFormatted is what the user sends to the other
  // person, fiatTokenAmountFormatted is what reaches the wallet; the two can differ, so both are
  // shown before the user agrees.
  quick_deposit_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'user'>) =>
    `Enviar ${fiatAmountFormatted} para ${user} e receber ${fiatTokenAmountFormatted} na sua carteira?`,
  // The reverse of quick_deposit_confirmation: the token leaves the wallet and the money arrives
  // in the bank account. The value names are the same in both, so only their position in the
  // sentence tells the direction.
  quick_withdraw_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'user'>) =>
    `Enviar ${fiatTokenAmountFormatted} da sua carteira para ${user} e receber ${fiatAmountFormatted} na sua conta bancária?`,
  // For a withdrawal paid by some other means than a bank account: method takes the place of "na
  // sua conta bancária" in the entry above. It follows "por", so it should be a name that reads
  // well there.
  quick_withdraw_by_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    method,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'method' | 'user'>) =>
    `Enviar ${fiatTokenAmountFormatted} da sua carteira para ${user} e receber ${fiatAmountFormatted} por ${method}?`,
  // No user is named, because in this kind of quick trade the other side is the platform itself,
  // as quick_pool_explanation says. The coin amount is marked as approximate and the money isn't.
  amm_swap_quick_buy_confirmation: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `Comprar cerca de ${formattedCoinAmount} por ${formattedFiatAmount}?`,
  // Here the coins are exact and the money is approximate, the opposite of the buy question.
  // Moving "cerca de" to the other amount would misstate which figure can still change.
  amm_swap_quick_sell_confirmation: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `Vender ${formattedCoinAmount} por cerca de ${formattedFiatAmount}?`,
  // openTradingPolicy is handed over as the press handler, not called, so the policy opens on a
  // press of the coloured words. Writing a call there would run it as soon as the text is built.
  // The explicit space keeps "os" apart from the link.
  agree_terms_checkbox_title: () => (
    <VText type="l2">
      Li e aceito os{' '}
      <VText color="primaryA" onPress={openTradingPolicy}>
        Termos de Serviço P2P do Vantorix
      </VText>
    </VText>
  ),
  insufficient_balance: 'Saldo insuficiente',
  dont_have_enough_balance: ({ coin }: Values<'coin'>) => `Você não tem saldo disponível suficiente em ${coin}`,
  // Tells the user what to deposit, then what it makes possible. totalAmount needs its own
  // currency because none is added, and coin is what the user wants to buy, not what has to be
  // deposited.
  explain_deposit_not_enough_blance: ({ coin, totalAmount }: Values<'coin' | 'totalAmount'>) =>
    `Deposite ${totalAmount}. Você poderá comprar seus ${coin} quando sua carteira tiver o suficiente.`,
  deposit_coin_title: ({ coin }: Values<'coin'>) => `Depositar ${coin}`,
  kyc_required_notice: 'Verifique sua identidade para abrir esta negociação.',

  // My trades
  dashboard_escrow_active_trades: 'Negociações abertas',
  dashboard_escrow_disputed_trades: 'Negociações em disputa',
  dashboard_escrow_closed_trades: 'Negociações canceladas',
  dashboard_escrow_completed_trades: 'Negociações concluídas',
  reference: 'Número da negociação',
  tradesNotFound: 'Nenhuma negociação aqui ainda',
  download_csv_button: 'Receber esta lista por e-mail',
  download_trade_history_notice: 'Estamos preparando sua lista. Ela chega por e-mail em alguns minutos.',
  download_trade_history_error: 'Não conseguimos preparar sua lista. Tente de novo mais tarde.',
  time_remaining: 'Tempo restante',
  // Placing the count after a colon avoids separate singular and plural forms: 1 gives "Mensagens
  // novas: 1" and 5 gives "Mensagens novas: 5".
  trade_unread_messages: ({ count }: Values<'count'>) => `Mensagens novas: ${count}`,
  banker_open_trades: ({ count }: Values<'count'>) => `Negociações abertas como agente: ${count}`,
  banker_commission_now: 'Sua comissão',
  banker_commission_next: 'Comissão com mais negociações',
  value: 'Valor',
  tradeValue: 'Valor',
  time: 'Horário',
  tradePrefixBuyer: '(você compra)',
  tradePrefixSeller: '(você vende)',

  // Followed trades
  follow: 'Seguir',
  unfollow: 'Deixar de seguir',
  followed_trades: 'Negociações',
  // Shown while the list of followed trades is empty. It names the button by its key, follow, so
  // the instruction points to the same entry as the button that fills the list.
  followed_none: () => (
    <VText>
      Toque em <ButtonName of="follow" /> em uma negociação concluída e veja aqui quanto ela valeria hoje.
    </VText>
  ),
  followed_swaps: 'Conversões',
  // The colon lets one wording serve any coin or amount, since "Comprado" doesn't have to agree
  // with what follows. value has to hold the full text to show, including any unit.
  followed_bought: ({ value }: Values<'value'>) => `Comprado: ${value}`,
  followed_sold: ({ value }: Values<'value'>) => `Vendido: ${value}`,
  followed_worth_now: 'Vale agora',
  followed_buys_now: 'Hoje o dinheiro compraria',
  trade_back_now: 'Fazer a operação inversa agora',
  follow_trade_success: 'Você está seguindo esta negociação.',
  follow_trade_not_success: 'Não conseguimos seguir esta negociação para você. Tente de novo.',
  unfollow_trade_success: 'Você não segue mais esta negociação.',
  unfollow_trade_not_success: 'Não deu certo, então você ainda segue esta negociação. Tente de novo.',

  // Where the money of a trade goes
  trade_where_to_pay: 'Pague aqui',
  trade_where_you_paid: 'Você pagou aqui',
  trade_where_you_get_paid: 'Você recebe aqui',
  // For someone watching where the other person is paid. The three entries above address the
  // reader directly and differ by whether payment is still due, already made or coming in.
  trade_where_partner_gets_paid: ({ partner }: Values<'partner'>) => `${partner} recebe aqui`,
  trade_deposit_needs_details: 'Conte mais sobre sua transferência para conseguirmos encontrá-la',
  trade_faster_next_time: 'Faça sua próxima negociação mais rápido',

  // Chat
  chat_with: 'Chat:',
  quick_our_offer: 'Anúncio do Vantorix',
  chat_system: 'Sistema',
  chat_auto_reply: '(resposta automática)',
  trade_status: 'Negociação',
  opening: 'em andamento',
  trade_dispute: 'em disputa',
  unknown: 'desconhecido',
  view_file: 'Abrir o arquivo',
  live_chat_enable_placeholder: 'Escreva uma mensagem',
  live_chat_disable_placeholder: 'Este chat está encerrado',
  // Gives both numbers so the writer can see how much to cut: with most 500 and length 620, it
  // says 500 are allowed and 620 were written, so 120 have to go. Splitting the text in two is
  // offered as the alternative.
  chat_too_long: ({ length, most }: Values<'length' | 'most'>) =>
    `Uma mensagem pode ter até ${most} caracteres. A sua tem ${length}. Encurte ou envie em duas partes.`,
  chat_support_team: 'Equipe de suporte',
  chat_message_unreadable: 'Não conseguimos mostrar esta mensagem.',
  chat_unreadable: 'Não conseguimos mostrar este chat no momento. A negociação não é afetada.',
  chat_empty: 'Nenhuma mensagem ainda',
  chat_new_messages: 'Mensagens novas',
  chat_earlier_messages: 'Mensagens anteriores',
  today: 'Hoje',
  yesterday: 'Ontem',
  chat_sending: 'Enviando…',
  chat_not_sent: 'Não enviada',
  chat_send_again: 'Enviar de novo',
  chat_picture: 'Imagem do chat',
  chat_open_picture: 'Ver a imagem inteira',
  chat_add_picture: 'Adicionar uma imagem',
  chat_another_picture: 'Escolher outra imagem',
  chat_contact_warning:
    'Isto é um telefone, um e-mail ou outro app de mensagens? Só podemos ajudar com o que vocês combinarem aqui.',
  chat_no_contact: 'Não, é outra coisa',

  // Paying for an offer
  deposit_at_partner: 'Online, com nosso parceiro de pagamentos',
  fiat_deposit_select_method: 'Como você quer pagar?',
  fiat_deposit_sum: ({ amount }: Values<'amount'>) => `Você deposita ${amount}.`,
  no_deposit_methods_available: 'Não há como depositar este valor no momento. Tente outro valor ou volte mais tarde.',
  no_deposit_methods_available_or_pick_awaiting_fiat_withdrawal:
    'Ou pague a alguém que está sacando este valor ou menos',
  // Suggests creating an offer when no deposit method fits the amount. The non-breaking space at
  // the start of the line after the button is what separates the label from "e deixe", as JSX
  // drops the line break between them.
  no_deposit_methods_available_suggest_p2p_fiat: () => (
    <VText>
      Não há como depositar este valor no momento. Toque em <ButtonName of="escrow_create_offer" />
      &nbsp;e deixe que outras pessoas venham até você.
    </VText>
  ),
  no_deposit_methods_available_suggest_p2p_fiat_or_pick_awaiting_fiat_withdrawal:
    'Ou pague a alguém que está sacando este valor ou menos',
  or_pick_awaiting_fiat_withdrawal_to_get_bonus:
    'Ou pague a alguém que está sacando. Alguns pagamentos dão um bônus a você.',
  link_an_account: 'Vincular uma conta bancária',
  // Names the bank and not the person who is withdrawing. The amount is what the user will send,
  // so it belongs to the chosen withdrawal, which may be smaller than the sum first entered.
  deposit_pay_withdrawal: ({ amount, bankName }: Values<'amount' | 'bankName'>) => `Enviar ${amount} para ${bankName}`,
  deposit_withdrawal_bonus: ({ amount }: Values<'amount'>) => `Você ganha um bônus de ${amount}`,
  deposit_no_withdrawals: 'Ninguém está sacando este valor ou menos no momento.',
  deposit_linked_accounts: 'Suas contas vinculadas',
  // banks is one ready-made text, such as "Banco A, Banco B": the separators have to be in it, as
  // nothing here joins a list. An empty value would leave the sentence ending right after the
  // colon.
  deposit_linkable_banks: ({ banks }: Values<'banks'>) => `Você pode vincular contas destes bancos: ${banks}.`,

  // Publishing an offer
  offer_offer_created_successfully: 'Seu anúncio está no ar.',
  offer_offer_created_successfully_and_adjusted:
    'Seu anúncio está no ar. Reduzimos o valor para caber no seu limite atual.',
  offer_offer_created_successfully_and_disabled_due_to_aml:
    'Seu anúncio foi salvo, mas está inativo, porque você atingiu o limite do seu nível.',
  offer_offer_updated_successfully: 'Seu anúncio foi salvo.',
  offer_offer_updated_successfully_and_adjusted:
    'Seu anúncio foi salvo. Reduzimos o valor para caber no seu limite atual.',
  offer_offer_updated_successfully_and_disabled_due_to_aml:
    'Seu anúncio foi salvo, mas está inativo, porque você atingiu o limite do seu nível.',
  offer_title_sell: ({ coin }: Values<'coin'>) => `Anúncio de venda de ${coin}`,
  offer_title_buy: ({ coin }: Values<'coin'>) => `Anúncio de compra de ${coin}`,
  offer_total_amount_sell: 'Quanto você vende',
  offer_total_amount_buy: 'Quanto você compra',
  offer_fee: 'Taxa',
  // A total for the whole offer, not for one trade, and valid only at the current price. When the
  // price follows the market, the sum has to be worked out again as it moves.
  offer_sells_for: ({ amount }: Values<'amount'>) => `Pelo seu preço atual, você recebe ${amount} quando vender tudo.`,
  offer_buys_for: ({ amount }: Values<'amount'>) => `Pelo seu preço atual, você paga ${amount} quando comprar tudo.`,
  // Sets the limit for a single trade, in contrast to the total that offer_total_amount_sell and
  // offer_total_amount_buy ask for. COIN tells the user which unit to type.
  offer_maximum_amount: ({ COIN }: Values<'COIN'>) => `Negociação máxima em ${COIN}`,
  offer_largest_below_smallest: 'O máximo é menor que o mínimo. Altere um dos dois.',
  offer_total_below_smallest: 'Isto é menos que sua negociação mínima. Digite mais ou reduza o mínimo.',
  // First of four price labels that depend on the side of the offer and on who is reading. On a
  // sell offer the other person is the one who buys, so the taker's label speaks of paying.
  offer_sell_taker_btc_price: ({ coin }: Values<'coin'>) => `Quem compra paga por ${coin}`,
  offer_buy_taker_btc_price: ({ coin }: Values<'coin'>) => `Quem vende recebe por ${coin}`,
  // The owner's view of the same sell offer. The fee is added for the buyer and taken from the
  // seller, so this figure can differ from the taker's; using one label for both would hide that.
  offer_sell_maker_btc_price: ({ coin }: Values<'coin'>) => `Você recebe por ${coin}`,
  offer_buy_maker_btc_price: ({ coin }: Values<'coin'>) => `Você paga por ${coin}`,
  offer_dollar_rate: 'Sua cotação para um dólar americano',
  // rate is a bare number because "dólares americanos" is in the sentence: coin "USDT" and rate
  // "1,001" give "Um USDT vale 1,001 dólares americanos agora". It explains why a price set
  // through a dollar rate still moves.
  offer_dollar_rate_help: ({ coin, rate }: Values<'coin' | 'rate'>) =>
    `Um ${coin} vale ${rate} dólares americanos agora. Seu preço acompanha esse valor.`,
  offer_margin: 'Porcentagem do preço de mercado',
  offer_market_price: ({ price }: Values<'price'>) => `Preço de mercado: ${price}`,
  offer_seen_by_buyers: 'É isto que os compradores veem',
  offer_seen_by_sellers: 'É isto que os vendedores veem',
  offer_fee_included: 'taxa incluída',
  offer_best_now: 'Melhor anúncio agora',
  offers_by_side: 'Compra ou venda',
  offers_by_state: 'Situação',
  offer_column_offer: 'Anúncio',
  offer_column_price: 'Seu preço',
  offer_column_limits: 'Por negociação',
  offer_column_payment: 'Pagamento',
  offer_column_seen: 'Visível para outros',
  // Both numbers are needed to judge the rank: place 3 and count 40 give "posição 3 de 40
  // anúncios". offer_place_far is the alternative that gives no position at all.
  offer_place: ({ place, count }: Values<'place' | 'count'>) => `Preço: posição ${place} de ${count} anúncios`,
  offer_place_far: 'Muitos anúncios têm um preço melhor',
  // The offer exists but stays hidden until the authorisation at the bank is renewed. Naming the
  // bank tells an owner with several accounts which one needs attention.
  offer_lacks_consent: ({ bank }: Values<'bank'>) =>
    `Ninguém vê este anúncio até você renovar sua autorização no ${bank}`,
  // percent comes without a sign, since the text adds it. One digit too many makes a price ten
  // times as high: 5.000 against a market price of 500 is 4.500 over, or 900% above, which is the
  // kind of slip the question is about.
  offer_price_far_above: ({ percent }: Values<'percent'>) =>
    `Isto é ${percent}% acima do preço de mercado. Não tem um dígito a mais?`,
  // A missing digit leaves a tenth of the price: 50 against 500 is 90% below. Pass the size of the
  // gap without a minus, because "abaixo" already gives the direction.
  offer_price_far_below: ({ percent }: Values<'percent'>) =>
    `Isto é ${percent}% abaixo do preço de mercado. Não falta um dígito?`,
  offer_look_again: 'Confira de novo alguns campos acima.',
  offer_publishing: 'Publicando seu anúncio',
  offer_publishing_description: 'Isso leva alguns segundos.',
  offer_none_prepared: 'Ainda não há anúncio para publicar. Crie um primeiro.',
  offer_step_1_description: 'Cripto e pagamento',
  offer_step_2_description: 'Preço e quantidade',
  offer_step_3_description: 'Condições',
  offer_unit_price: 'Preço por unidade',
  offer_enter_your_price: 'Seu preço',
  offer_order_limit: 'Menor e maior negociação',
  offer_currency: 'Moeda do preço',
  offer_unit_price_explain:
    'Quanto você recebe ou paga por uma unidade da cripto. Se houver taxa, ela é somada para quem compra e descontada de quem vende, por isso os outros podem ver um preço um pouco diferente.',
  offer_payment_time_explain:
    'Este é o prazo que o comprador tem para pagar e avisar que pagou. Se demorar mais, a negociação é cancelada e as criptos voltam para o vendedor.',
  offer_payment_account: 'Onde você recebe',
  offer_choose_banks: 'Escolher bancos',
  offer_bank_missing: 'Escolha pelo menos um banco.',
  offer_choose_gift_cards: 'Escolher cartões-presente',
  offer_gift_card_missing: 'Escolha pelo menos um cartão-presente.',
  offer_choose_services: 'Escolher serviços',
  offer_service_missing: 'Escolha pelo menos um serviço de pagamento.',
  offer_payment_account_missing: 'Escolha onde você recebe ou adicione uma conta nova.',
  offer_payment_account_forget: 'Remover esta conta da sua lista? Seus anúncios continuam com ela.',
  offer_payment_account_new: 'Nova conta',
  offer_tags: 'Etiquetas',
  offer_auto_reply: 'Mensagem automática',
  offer_auto_reply_explain: 'A outra pessoa a recebe assim que uma negociação é aberta.',
  // Speaks of coins the user doesn't have, so it fits an offer in which the user gives coins away.
  // Choose between this and the next entry by which balance falls short, not by the wording of the
  // key.
  offer_validate_maximum_quantity_when_buying_coin: ({ coin }: Values<'coin'>) =>
    `Você não tem tantos ${coin} disponíveis. Reduza a quantidade ou deposite mais.`,
  // The shortage is in the money wallet, but maxQuantity is counted in coins: a wallet holding
  // 1.000 BRL at a price of 5 covers 200, giving "Sua carteira em BRL cobre 200 USDT". fiat
  // appears twice, as the wallet's currency and as what to deposit.
  offer_validate_maximum_quantity_when_selling_coin: ({
    coin,
    fiat,
    maxQuantity,
  }: Values<'coin' | 'fiat' | 'maxQuantity'>) =>
    `Sua carteira em ${fiat} cobre ${maxQuantity}\u00a0${coin}. Reduza a quantidade ou deposite mais ${fiat}.`,
  // The limits are shares of the market price, not distances from it, and must include their
  // percent signs: "80%" and "120%" give "entre 80% e 120% do preço de mercado". Passing "-20%"
  // and "20%" would change the meaning.
  offer_validate_margin_limit: ({ max, min }: Values<'max' | 'min'>) =>
    `Escolha um preço entre ${min} e ${max} do preço de mercado.`,
  preview: 'Prévia',
  offer_form_preview_text: 'Veja seu anúncio como os outros vão ver.',
  offer_price_type_fixed: 'Preço fixo',
  offer_price_type_dynamic: 'Acompanha o mercado',
  offer_max_coin_price: 'Maior preço que você paga',
  offer_min_coin_price: 'Menor preço que você aceita',
  offer_reference_exchange: 'Preço de mercado de',
  offer_minimum_amount: ({ COIN }: Values<'COIN'>) => `Negociação mínima em ${COIN}`,
  // A short hint under the field, where offer_minimum_amount is its label. The non-breaking space
  // keeps the figure and the coin together in a narrow form.
  offers_explain_min_amount: ({ COIN, amount }: Values<'COIN' | 'amount'>) => `No mínimo ${amount}\u00a0${COIN}`,
  payment_time_limit: 'Prazo para pagar',
  // The line breaks next to the parentheses are dropped by JSX, so the bold rate sits directly
  // between them with no gaps. exchange is printed twice, each time after "da", so it has to be a
  // name that takes a feminine article.
  offer_maker_btc_price_explanation: ({ coin, exchange, rate }: Nodes<'coin' | 'exchange' | 'rate'>) => (
    <VText>
      Este é o preço de {coin} pela cotação atual da {exchange} (
      <VText bold color="primary">
        {rate}
      </VText>
      ). <VText color="base-light">Ele muda sempre que a cotação da {exchange} muda.</VText>
    </VText>
  ),
  offers_explain_terms: 'Diga à outra pessoa o que é importante para você, por exemplo quais bancos você aceita.',
  terms_of_trade_invalid: 'Escreva suas condições para esta forma de pagamento.',
  allow_user_level_from: 'Nível mínimo da outra pessoa',
  not_set: 'Qualquer nível',
  advertisements: 'Anúncios',
  market_buy_price: 'Preço de compra no mercado',
  market_sell_price: 'Preço de venda no mercado',
  accept_bad_buy_price: 'Aceito comprar acima do preço de mercado',
  accept_bad_sell_price: 'Aceito vender abaixo do preço de mercado',

  // Payment details
  buy_more_than_missing: 'Você também pode comprar mais do que isso. O que sobrar fica na sua carteira.',
  trade_payment_details: 'Dados para pagamento',
  vantorix_wallet: 'Carteira Vantorix',
  bank_name: 'Banco',
  bank_account_number: 'Número da conta',
  bank_account_name: 'Nome do titular',
  payment_method: 'Forma de pagamento',
  ifsc_code: 'Código IFSC',
  document_id_number: 'Número do documento',
  phone_number: 'Celular',
  account_holder_looking: 'Perguntando ao banco de quem é esta conta…',
  account_holder_unknown:
    'Não conseguimos descobrir de quem é esta conta. Confira o número e depois digite o nome do titular.',
  linked_account: 'Conta bancária vinculada',
  linked_accounts_none: 'No momento, você não tem nenhuma conta bancária vinculada que possa ser usada.',
  // The example comes from the caller, so the number shown can follow the format of the user's
  // country. It should be a complete number, since the sentence asks for one written like it.
  account_check_phone: ({ example }: Values<'example'>) => `Digite o número completo, como ${example}.`,
  account_check_email: 'Digite um e-mail, como linh@example.com.',
  trade_check_account_number: 'Este número não parece certo. Copie do app do seu banco.',
  invalid_bank_account_number: 'Este número de conta não parece certo. Confira e tente de novo.',
  add_new: 'Adicionar',
  p2p_banking_notice_info:
    'Escolha uma conta bancária vinculada, e entregamos suas criptos ao comprador por você assim que o banco dela informar o pagamento.',
  alipay_email: 'Conta Alipay',
  alipay_qr_url: 'Código QR do Alipay',
  wechat_qr_url: 'Código QR do WeChat',
  offer_alipay_email: 'Conta Alipay',
  offer_alipay_email_explain: 'O e-mail ou celular da sua conta Alipay',
  offer_alipay_qr_url: 'Código QR do Alipay',
  offer_alipay_qr_url_explain: 'Uma imagem do código que as pessoas leem para pagar a você',
  offer_wechat_qr_url: 'Código QR do WeChat',
  offer_wechat_qr_url_explain: 'Uma imagem do código que as pessoas leem para pagar a você',
};
