/*
 * Tells both sides of a running or finished trade, in Portuguese, what is happening and who has to
 * act next. Titles and messages are grouped by side (buyer, seller, withdrawer) and by status,
 * with further variants for payment from a wallet, to a bank that reports payments, or by gift
 * card. The caller picks the key for the current state and passes the facts of the trade. Texts
 * that name a button return JSX with a ButtonName inside; the rest are strings or functions
 * returning strings. Many sentences speak of 'this amount' or 'the account below', so they depend
 * on what is shown beside them.
 */
import type { Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import type { p2pTradeNow as english } from '../en/p2pTradeNow';

/**
 * The three facts shared by most messages about a trade; a message unpacks just those it uses. No
 * currency is added to money anywhere below, so it has to arrive complete, as in 'R$ 100', unlike
 * the separate amount and currency of an offer.
 */
type Facts = Values<'partner' | 'coin' | 'money'>;

/**
 * A change to a status usually touches several entries: its title, the message for the buyer, the
 * one for the seller, and their bank or card variants. They are not derived from each other, so
 * they have to be kept in agreement by hand.
 */
export const p2pTradeNow: Translated<typeof english> = {
  // Titles where a status has no other
  trade_title_buyer_awaiting: 'Não pague ainda',
  trade_title_buyer_stopped: 'Não pague',
  trade_title_buyer_aborted: 'Esta negociação não começou',
  trade_title_buyer_awaiting_fiat: 'Adicione dinheiro à sua carteira',
  trade_title_buyer_aborted_fiat: 'Esta negociação não começou',
  // The one title in this group that needs a value, so it is a function among plain strings and
  // has to be called.
  trade_title_seller_awaiting: ({ coin }: Facts) => `Deposite os ${coin} que você está vendendo`,
  trade_title_seller_aborted: 'Esta negociação não começou',
  trade_title_seller_awaiting_fiat: 'Aguardando o dinheiro do comprador',
  trade_title_seller_paid: 'Confira se o dinheiro chegou',
  trade_title_seller_card_given: 'Resgate o cartão-presente',
  trade_title_seller_aborted_fiat: 'Esta negociação não começou',

  // What happens next, and who has to act
  trade_now_buyer_awaiting: ({ partner, coin }: Facts) =>
    `${partner} ainda precisa depositar os ${coin}. Assim que eles estiverem reservados para você, mostramos como pagar.`,
  // Unlike the plain waiting message, this one warns that money will leave the wallet without
  // another step by the buyer. The balance therefore has to stay available until the coins arrive.
  trade_now_buyer_awaiting_from_wallet: ({ partner, coin, money }: Facts) =>
    `${partner} ainda precisa depositar os ${coin}. Assim que chegarem, você os recebe, e ${money} saem da sua carteira. Garanta que esse saldo esteja disponível nela até lá.`,
  // Says 'nunca ficaram reservados' because this trade ended before the coins were locked. Once
  // they had been locked, the cancelled texts apply instead, which say that the coins went back.
  trade_now_buyer_aborted: ({ coin }: Facts) => `Os ${coin} nunca ficaram reservados para você, então não pague nada.`,
  // Two conditions are open here: the buyer's wallet needs the money, and the partner must still
  // have the coins then. Nothing is reserved yet, so the text promises the coins only under both.
  trade_now_buyer_awaiting_fiat: ({ partner, coin, money }: Facts) =>
    `Você vai pagar ${money} com sua carteira, mas ela ainda não tem esse saldo disponível. Assim que tiver, você recebe os ${coin}, se ${partner} ainda os tiver até lá.`,
  trade_now_buyer_aborted_fiat: 'Não tiramos nada da sua carteira. Se você já enviou um depósito, ele vai chegar nela.',
  // Returns JSX because a button is named in the middle of the sentence. ButtonName receives the
  // button's key and not its words, so this text does not hold a second copy of the label.
  trade_now_buyer_unpaid: () => (
    <VText>
      Envie exatamente este valor para a conta abaixo e depois toque em <ButtonName of="trade_mark_as_paid" />.
    </VText>
  ),
  // A reopened trade may already have been paid, so the warning against paying again comes before
  // the instruction to pay. The reverse order could lead to a second transfer.
  trade_now_buyer_reopened: () => (
    <VText>
      Se você já pagou, não pague de novo: só toque em <ButtonName of="trade_mark_as_paid" />. Se ainda não pagou, pague
      primeiro exatamente este valor.
    </VText>
  ),
  // Payment details follow after the terms are read, so this text mentions no account and no
  // amount.
  trade_now_buyer_terms: ({ partner }: Facts) =>
    `Leia primeiro as condições de ${partner}. Depois mostramos como pagar.`,
  trade_now_buyer_to_confirm: 'Preencha primeiro o formulário abaixo. Depois mostramos como pagar.',
  // Word for word the same as trade_now_buyer_unpaid, but for a buyer who has accepted the trade
  // first. A change to one wording most likely belongs in both.
  trade_now_buyer_picked: () => (
    <VText>
      Envie exatamente este valor para a conta abaixo e depois toque em <ButtonName of="trade_mark_as_paid" />.
    </VText>
  ),
  trade_now_buyer_pickable: 'Só aceite se puder enviar este valor agora mesmo. Depois mostramos onde pagar.',
  // Covers two buyers at once: one who has not paid owes nothing, and one who has paid must say so
  // before the time runs out. The button named here has its label in trade_paid_already, just
  // below.
  trade_now_buyer_stopped: ({ partner }: Facts) => (
    <VText>
      Interrompemos esta negociação com {partner}, então você não deve nada. Você já pagou? Toque em{' '}
      <ButtonName of="trade_paid_already" /> antes que o tempo acabe, e nossa equipe de suporte vai decidir.
    </VText>
  ),
  trade_paid_already: 'Já paguei',
  trade_now_buyer_unpicked: 'As criptos não estão mais reservadas para você, então não pague nada.',
  // The buyer has done their part, so the duty passes to the partner. Running out of time leads to
  // a look by support here, not to an automatic return of the coins.
  trade_now_buyer_paid: ({ partner, coin }: Facts) =>
    `${partner} precisa conferir se o dinheiro chegou e depois entregar seus ${coin}. Guarde o comprovante até lá. Se o tempo acabar antes, nossa equipe de suporte analisa o caso.`,
  // 'Ela' is the support team, not the trade partner.
  trade_now_buyer_disputed: ({ coin }: Facts) =>
    `Nossa equipe de suporte está analisando esta negociação e vai decidir. Até lá, os ${coin} continuam bloqueados. Se ela tiver perguntas, responda no chat.`,
  // The plain ending for a trade released in the ordinary way; the variants below add what happens
  // to the coins next, or who decided.
  trade_now_buyer_released: ({ coin }: Facts) => `Os ${coin} são seus.`,
  // The coins may be spent on a shop payment right after they arrive. The condition 'se ainda
  // estiver aberto' matters because that payment may have closed meanwhile, in which case the text
  // promises no use of them.
  trade_now_buyer_released_for_shop: ({ coin }: Facts) =>
    `Os ${coin} chegaram. Se seu pagamento à loja ainda estiver aberto, vamos usá-los para isso.`,
  // Same pattern as for a shop, with an investment waiting for the coins.
  trade_now_buyer_released_for_investment: ({ coin }: Facts) =>
    `Os ${coin} chegaram. Se seu investimento ainda estiver esperando por eles, vamos usá-los para isso.`,
  // Names the support team because the release followed its decision and not the seller's
  // confirmation.
  trade_now_buyer_decided_released: ({ coin }: Facts) =>
    `Nossa equipe de suporte encontrou seu pagamento. Os ${coin} são seus.`,
  // The decision can go against a buyer who did pay, so the text tells them what to send and to
  // whom.
  trade_now_buyer_decided_cancelled: ({ partner, coin }: Facts) =>
    `Nossa equipe de suporte decidiu devolver os ${coin} a ${partner}. Se você pagou e não recebeu seu dinheiro de volta, envie o comprovante à nossa equipe de suporte.`,
  // Makes no statement about who cancelled; the next entry is for a trade ended by the clock.
  trade_now_buyer_cancelled: ({ partner, coin }: Facts) => `Não pague nada agora. Os ${coin} voltaram para ${partner}.`,
  // The cause named is the missing confirmation, not a missing payment: a buyer who paid but did
  // not say so in time also ends up here.
  trade_now_buyer_cancelled_automatically: ({ coin, partner }: Facts) =>
    `O tempo acabou antes de você confirmar seu pagamento, então os ${coin} voltaram para ${partner}. Não pague nada agora.`,

  // Order matters for the seller: coins go in first, are then locked, and only after that is the
  // partner asked to pay. Quantity and address are shown beside the text, not in it.
  trade_now_seller_awaiting: ({ partner }: Facts) =>
    `Envie esta quantidade para o endereço abaixo. Vamos bloqueá-la, e depois ${partner} paga a você.`,
  // The wallet has come to cover the sale by itself, so a deposit is no longer needed. The button
  // it names is labelled by trade_try_start, further down.
  trade_now_seller_covered: () => (
    <VText>
      Sua carteira agora tem o suficiente, então não envie nada. Se a negociação não começar em instantes, toque em{' '}
      <ButtonName of="trade_try_start" />.
    </VText>
  ),
  // A deposit may still be on its way when the trade ends. The text says where it will land, so
  // that the seller does not take it for lost.
  trade_now_seller_aborted: ({ coin }: Facts) =>
    `Seus ${coin} continuam sendo seus. Se você já os enviou para o endereço desta negociação, eles vão chegar à sua carteira.`,
  // The coins are not locked in this state: they stay the seller's until the buyer's money is
  // there, which is why the sale depends on the seller still having them.
  trade_now_seller_awaiting_fiat: ({ partner, coin }: Facts) =>
    `${partner} ainda precisa adicionar dinheiro à própria carteira. Você recebe assim que o dinheiro estiver lá, se ainda tiver os ${coin}. Até então, os ${coin} continuam sendo seus.`,
  // Two separate assurances, no payment received and no coins taken, because the trade ended
  // before either side gave anything.
  trade_now_seller_aborted_fiat: ({ coin }: Facts) =>
    `Você não recebeu pagamento, e não tiramos nada dos seus ${coin}.`,
  // Shares its closing sentence with the reopened and picked variants below. What differs is the
  // first part, which says how far the partner has got.
  trade_now_seller_unpaid: ({ partner, coin }: Facts) =>
    `${partner} precisa enviar este valor a você. Só vai receber seus ${coin} depois que você ou nossa equipe de suporte confirmar o pagamento.`,
  // Says 'talvez' because reopening does not prove a payment; the seller still has to look.
  trade_now_seller_reopened: ({ partner, coin }: Facts) =>
    `${partner} reabriu esta negociação e talvez já tenha pago. Só vai receber seus ${coin} depois que você ou nossa equipe de suporte confirmar o pagamento.`,
  // For a partner who accepted the trade and is now paying, one step after
  // trade_now_seller_pickable.
  trade_now_seller_picked: ({ partner, coin }: Facts) =>
    `${partner} aceitou e está enviando este valor a você. Só vai receber seus ${coin} depois que você ou nossa equipe de suporte confirmar o pagamento.`,
  // Acceptance comes before payment in this kind of trade, so the seller should not expect money
  // yet.
  trade_now_seller_pickable: ({ partner }: Facts) =>
    `${partner} precisa primeiro aceitar a negociação e depois envia este valor a você.`,
  // The return of the coins is conditional: if the partner had already paid, the stop does not
  // send them back by itself. The buyer's counterpart asks such a payer to report it.
  trade_now_seller_stopped: ({ partner, coin }: Facts) =>
    `Interrompemos esta negociação e pedimos a ${partner} que não pague. Seus ${coin} voltam para sua carteira, a menos que ${partner} já tenha pago.`,
  trade_now_seller_unpicked: ({ coin }: Facts) => `Seus ${coin} voltaram para sua carteira.`,
  // Reports the partner's claim as a claim ('diz que enviou'). The seller is to confirm after
  // seeing the exact amount in their own account, because confirming hands over the coins.
  trade_now_seller_paid: ({ partner }: Facts) =>
    `${partner} diz que enviou o dinheiro. Confira a conta em que você recebe e só confirme quando vir exatamente este valor nela. Se o tempo acabar antes, nossa equipe de suporte analisa o caso.`,
  // Asks a seller without the money to write so in the chat, where the support team also puts its
  // questions.
  trade_now_seller_disputed: ({ coin }: Facts) =>
    `Nossa equipe de suporte está analisando esta negociação e vai decidir. Até lá, seus ${coin} continuam bloqueados. Se você não recebeu o dinheiro, escreva isso no chat e responda ali às perguntas da equipe.`,
  trade_now_seller_released: ({ partner, coin }: Facts) =>
    `Você está com o dinheiro, e ${partner} está com os ${coin}.`,
  // Support can decide for the buyer although the seller saw no payment, so the text leaves that
  // seller a way to object.
  trade_now_seller_decided_released: ({ partner, coin }: Facts) =>
    `Nossa equipe de suporte encontrou o pagamento, então ${partner} está com os ${coin}. Se o pagamento não chegou até você, fale com nossa equipe de suporte.`,
  // The mirror case: coins are returned by decision, and a seller who did get money is asked to
  // report it.
  trade_now_seller_decided_cancelled: ({ coin }: Facts) =>
    `Nossa equipe de suporte decidiu devolver seus ${coin} à sua carteira. Se você recebeu o dinheiro, avise nossa equipe de suporte.`,
  trade_now_seller_cancelled: ({ coin }: Facts) =>
    `Seus ${coin} voltaram para sua carteira. Se mesmo assim você recebeu o dinheiro, avise nossa equipe de suporte.`,
  // As with the buyer's version, the clock ended the trade for want of a confirmation. Money may
  // still have been sent, hence the last sentence.
  trade_now_seller_cancelled_automatically: ({ partner, coin }: Facts) =>
    `${partner} não confirmou um pagamento a tempo, então seus ${coin} voltaram para sua carteira. Se mesmo assim você recebeu o dinheiro, avise nossa equipe de suporte.`,
  trade_now_withdrawer_unpaid:
    'Seu saque mostra o que acontece agora. Se mesmo assim você recebeu o dinheiro desta negociação, avise nossa equipe de suporte.',
  // For somebody whose sale serves a withdrawal: what comes next is shown there and not in the
  // trade, so the text points to it. trade_see_withdrawal labels the way.
  trade_now_withdrawer_stopped: ({ partner }: Facts) =>
    `Interrompemos esta negociação e pedimos a ${partner} que não pague. Seu saque mostra o que acontece agora.`,
  trade_see_withdrawal: 'Ver seu saque',

  // Paid to an account whose bank tells us of payments
  trade_title_arrived: 'O dinheiro chegou',
  trade_title_paid_to_bank: 'Aguardando o banco',
  // The description and an account in the buyer's own name are demanded here, unlike in
  // trade_now_buyer_unpaid, because the coins are released on the bank's report. It takes values
  // as well as a button, so it is JSX with the facts as children.
  trade_now_buyer_unpaid_to_bank: ({ partner, coin }: Facts) => (
    <VText>
      Envie exatamente este valor para a conta abaixo, com a descrição indicada e de uma conta no seu nome. Depois toque
      em <ButtonName of="trade_mark_as_paid" />. Você recebe os {coin} assim que o banco de {partner} informar seu
      pagamento.
    </VText>
  ),
  // The wait is for the bank and not for the partner to check, which is the difference from
  // trade_now_buyer_paid.
  trade_now_buyer_paid_to_bank: ({ coin, partner }: Facts) =>
    `Você recebe os ${coin} assim que o banco de ${partner} informar seu pagamento. Guarde o comprovante até lá.`,
  // The report is in but the release is not finished, so it says 'serão' and not 'são'.
  trade_now_buyer_arrived: ({ partner, coin }: Facts) =>
    `O banco de ${partner} informou seu pagamento. Os ${coin} serão seus em alguns segundos.`,
  // Here the bank's report is enough for a release, so the seller is not asked to confirm
  // anything.
  trade_now_seller_unpaid_to_bank: ({ partner, coin }: Facts) =>
    `${partner} precisa enviar este valor a você. Assim que seu banco informar o pagamento, entregamos os ${coin} por você.`,
  // The seller may act before the bank's report, but only on seeing the exact amount. That
  // shortcut sits next to the automatic release and does not replace it.
  trade_now_seller_paid_to_bank: ({ partner, coin }: Facts) =>
    `${partner} diz que enviou o dinheiro. Entregamos os ${coin} assim que seu banco informar o pagamento. Se antes disso você vir exatamente este valor na sua conta, já pode fazer a entrega.`,
  trade_now_seller_arrived: ({ partner, coin }: Facts) =>
    `Seu banco informou exatamente este valor. ${partner} recebe os ${coin} em alguns segundos.`,
  // A payment was reported that could not be matched with certainty, so the text says 'pode ser'.
  // It warns against sending twice before naming the button.
  trade_now_buyer_may_have_paid: ({ partner }: Facts) => (
    <VText>
      {partner} recebeu um pagamento que pode ser seu. Se for, não envie o dinheiro de novo: toque em{' '}
      <ButtonName of="trade_mark_as_paid" /> e pergunte a {partner} no chat.
    </VText>
  ),
  // The same doubt once the trade is over: marking as paid no longer fits, so the button is
  // trade_reopen, with support as the way out if reopening is impossible.
  trade_now_buyer_paid_after_end: ({ partner }: Facts) => (
    <VText>
      {partner} recebeu um pagamento que pode ser seu. Se for, não envie o dinheiro de novo: toque em{' '}
      <ButtonName of="trade_reopen" />. Se isso não for mais possível, fale com nossa equipe de suporte.
    </VText>
  ),
  // The buyer has not yet said that they paid, so the seller is told to ask first. Deciding about
  // the coins comes after that confirmation.
  trade_now_seller_may_have_paid: ({ partner, coin }: Facts) =>
    `Seu banco informou um pagamento que pode ser de ${partner}, então pergunte no chat. Quando a pessoa confirmar aqui que pagou, você decide se ela recebe os ${coin}.`,
  // Goes straight to checking the account, without first asking the partner in the chat as the
  // entry above does.
  trade_now_seller_may_be_paid: ({ partner }: Facts) =>
    `Seu banco informou um pagamento que pode ser de ${partner}. Confira sua conta bancária e só confirme quando vir exatamente este valor nela. Se o tempo acabar antes, nossa equipe de suporte analisa o caso.`,
  // The buyer sees that the match is uncertain and that the check rests with the partner.
  similar_vtxes_buyer: ({ partner }: Facts) =>
    `Isto chegou à conta de ${partner}. Não temos certeza de que é o pagamento desta negociação, então ${partner} precisa conferir.`,
  // The seller gets the same finding as a task: compare it with the trade, then with the account.
  similar_vtxes_seller: ({ partner }: Facts) =>
    `Este pode ser o pagamento de ${partner}. Compare com esta negociação e confira na sua conta.`,
  similar_vtxes_sender: ({ name }: Values<'name'>) => `De: ${name}`,
  // For a sender whose name differs from the partner's. It speaks of a possible fraud, not a
  // proven one, and sends the seller to support before anything is handed over.
  similar_vtxes_other_sender: ({ partner }: Values<'partner'>) =>
    `Este não é o nome de ${partner}, então pode ser golpe. Na dúvida, pergunte à nossa equipe de suporte antes de entregar qualquer coisa.`,

  // The same for gift cards
  trade_now_buyer_card_reopened: () => (
    <VText>
      Se você já enviou o código, não envie outro: só toque em <ButtonName of="trade_mark_as_paid" />. Se ainda não
      enviou, digite-o abaixo primeiro.
    </VText>
  ),
  // Takes card and not the usual facts. The value the card must have is shown beside the text, so
  // it is not repeated here.
  trade_now_buyer_card: ({ card }: Values<'card'>) => (
    <VText>
      Digite abaixo o código do seu cartão-presente {card}. Ele precisa ter este valor. Depois toque em{' '}
      <ButtonName of="trade_mark_as_paid" />.
    </VText>
  ),
  // Asks for a card already in hand, since accepting is the step right before entering its code.
  trade_now_buyer_card_pickable: ({ card }: Values<'card'>) =>
    `Só aceite se já tiver um cartão-presente ${card} com este valor. Depois você poderá digitar o código dele aqui.`,
  // Both the card's name and the coin appear, so this entry declares its own three values instead
  // of Facts, which has no card.
  trade_now_seller_card: ({ partner, card, coin }: Values<'partner' | 'card' | 'coin'>) =>
    `${partner} precisa enviar a você o código de um cartão-presente ${card} com este valor. Só vai receber seus ${coin} depois que você ou nossa equipe de suporte confirmar o pagamento.`,
  // Redeeming comes before confirming: a code that was merely received does not show that the card
  // holds the full value.
  trade_now_seller_card_given: ({ partner, card }: Values<'partner' | 'card'>) =>
    `${partner} diz que enviou o código do cartão-presente ${card}. Resgate primeiro e só confirme quando tiver o valor total.`,
  // The buyer is told to keep the card as well as the receipt, as support may have to look at the
  // case when the time runs out.
  trade_now_buyer_card_given: ({ partner, coin }: Facts) =>
    `${partner} precisa resgatar o cartão-presente e depois entregar seus ${coin}. Guarde o cartão e o comprovante até lá. Se o tempo acabar antes, nossa equipe de suporte analisa o caso.`,
  trade_now_seller_card_released: ({ partner, coin }: Facts) =>
    `O cartão-presente é seu, e ${partner} está com os ${coin}.`,
  // Repeats the code and the full value so that the buyer can spot a typing mistake before saying
  // yes.
  trade_card_confirm_code: ({ partner, code, money }: Values<'partner' | 'code' | 'money'>) =>
    `Você enviou a ${partner} o código ${code}. Este cartão-presente vale o total de ${money}?`,
  trade_card_cancel_not_when_sent: 'Não cancele se você já enviou o código.',
  // A code that has been sent cannot be taken back, so the partner could redeem it after a
  // cancellation. That is why this text steers to a dispute.
  trade_card_cancel_after_paying: ({ partner }: Facts) =>
    `Se você enviou o código certo, não cancele: ${partner} ainda pode resgatar o cartão-presente depois. Abra uma disputa, e nossa equipe de suporte vai ajudar você.`,
  trade_card_why_unused: 'O que aconteceu com o cartão-presente?',
  trade_card_not_sent: 'Não cheguei a enviar o código certo.',
  trade_card_not_redeemed: 'O código não foi resgatado.',
  // A statement the user makes about the present value of the card, so money has to be its full
  // value and not what is left of it.
  trade_card_still_full: ({ money }: Facts) => `Conferi que o cartão-presente ainda tem o valor total de ${money}`,
  trade_card_payment: 'Pagamento com cartão-presente',
  trade_card_send_code: 'Enviar o código',
  trade_card_code_sent: ({ code }: Values<'code'>) => `Código enviado: ${code}`,
  // The past tense 'valia' fits a card whose value has already been taken off it.
  trade_card_is_redeemed: ({ money }: Values<'money'>) => `Resgatei o cartão, e ele valia ${money}`,

  // Steps of the buyer
  trade_buyer_step_locked: ({ coin }: Values<'coin'>) => `${coin} reservados`,
  trade_buyer_step_money: 'Dinheiro pronto',
  trade_buyer_step_accept: 'Você aceita',
  trade_buyer_step_pay: 'Você paga',
  // The last of the buyer's steps; together with the ones above it names stages, so the wording
  // stays short enough for a list.
  trade_buyer_step_get: ({ coin }: Values<'coin'>) => `Você recebe ${coin}`,

  // Around the coin
  trade_locked_for_you: 'Reservado para você',
  // States that the coins are locked, so it fits from the moment of locking while the buyer pays,
  // not while a deposit is still awaited.
  trade_buyer_is_safe: ({ partner, coin }: Facts) =>
    `Bloqueamos os ${coin}, então ${partner} não pode pegá-los de volta enquanto você paga.`,
  // The same assurance for a dispute, lasting until support decides.
  trade_disputed_buyer_is_safe: ({ partner, coin }: Facts) =>
    `${partner} não pode pegar os ${coin} de volta enquanto nossa equipe de suporte decide.`,
  // After payment the worry is no longer the partner taking the coins back but a late
  // confirmation, so the text says what happens then.
  trade_paid_buyer_is_safe: ({ coin }: Facts) =>
    `Os ${coin} continuam bloqueados. Se o pagamento não for confirmado a tempo, nossa equipe de suporte entra no caso.`,
  // The remaining-time texts name whose time is running. Here it is the partner's, so a buyer does
  // not take the clock for a deadline to pay.
  trade_time_seller_deposits: ({ partner }: Facts) => `Tempo que ${partner} ainda tem para depositar as criptos`,
  // Both parties are waiting for the partner's bank; the seller sees trade_time_own_bank_reports
  // for the same wait.
  trade_time_bank_reports: ({ partner }: Facts) =>
    `Tempo que o banco de ${partner} ainda tem para informar seu pagamento`,
  trade_time_own_bank_reports: 'Tempo que seu banco ainda tem para informar o pagamento',
  trade_buyer_time_to_add_money: 'Tempo que o comprador tem para adicionar o dinheiro',
  trade_buyer_time_to_accept: 'Tempo que o comprador tem para aceitar',
  // Verb and pronoun are plural ('estão', 'com eles') and agree with a sum such as 'R$ 100'. A
  // singular form would not fit there.
  trade_go_on_to_coin: ({ money, coin }: Values<'money' | 'coin'>) =>
    `Seus ${money} estão na sua carteira. Comprar ${coin} com eles agora?`,
  trade_add_money: 'Adicionar dinheiro',
  trade_time_add_money: 'Tempo restante para adicionar o dinheiro',
  // Both values come ready for reading: given 'R$ 100' and time '5 min' read 'Você enviou R$ 100.
  // Levou 5 min.'
  trade_given_for_it: ({ given, time }: Values<'given' | 'time'>) => `Você enviou ${given}. Levou ${time}.`,

  // The money of somebody who took it out of their wallet
  trade_payout_delivered: 'Na sua conta bancária',
  trade_payout_cancelled: 'De volta à sua carteira',
  trade_payout_failed: 'Recusado, de volta à sua carteira',
  trade_payout_on_its_way: 'A caminho do seu banco',

  // Depositing a coin for a trade
  trade_try_start: 'Conferir agora',

  // Questions before something final
  trade_something_wrong: 'Algo errado?',
  trade_do_not_accept: 'Não posso pagar agora',
  trade_command_under_way:
    'Está demorando mais que o normal. Ainda estamos trabalhando nisso, então não precisa tocar de novo.',
  trade_keep: 'Manter a negociação',
  // This and the entry below differ in verb and preposition, which is all that tells the reader
  // which side they are on.
  trade_open_buyer: ({ partner, coin }: Values<'partner' | 'coin'>) => `Você está comprando ${coin} de ${partner}`,
  trade_open_seller: ({ partner, coin }: Values<'partner' | 'coin'>) => `Você está vendendo ${coin} para ${partner}`,
  // 'Próxima' is feminine because it refers to the next negociação, not to the partner.
  trade_next: ({ partner, money }: Facts) => `Próxima: ${partner}, ${money}`,
  trade_not_released: ({ coin }: Facts) => `Os ${coin} não foram entregues e continuam bloqueados.`,
  // In this short form 'para' alone marks money that goes out.
  trade_open_money_buyer: ({ amount, partner }: Values<'amount' | 'partner'>) => `${amount} para ${partner}`,
  // 'De' marks money that comes in; mixing up the two entries would reverse who pays whom.
  trade_open_money_seller: ({ amount, partner }: Values<'amount' | 'partner'>) => `${amount} de ${partner}`,
  // The count is of the trades not listed, not of all open ones: with 5 open and 2 shown, it
  // should be 3.
  trade_open_more: ({ count }: Values<'count'>) => `Mais ${count}`,
  trade_task_pay: 'Pague agora',
  trade_task_say_paid: 'Confirme que você pagou',
  trade_task_release: 'Confira se o dinheiro chegou e só então entregue',
  trade_task_redeem: 'Resgate o cartão-presente e só então entregue',
  trade_task_deposit: 'Deposite suas criptos',
  trade_task_prove: 'Adicione seu comprovante de pagamento',
  trade_may_be_old: 'Não conseguimos falar com nossos servidores, então isto pode ter mudado. Continuamos tentando.',
  trade_not_found: 'Esta negociação não existe na sua conta. Confira o número.',
  // Amount and destination are both repeated in the question, so a transfer to a wrong account can
  // be noticed before the buyer confirms it.
  trade_confirm_sent_to: ({ money, account }: Values<'money' | 'account'>) => `Você enviou ${money} para ${account}?`,
  // Spells out both results of cancelling for the buyer. Before anything is locked,
  // trade_cancel_before_start applies instead, since no coins would go back.
  trade_cancel_explanation: ({ partner, coin }: Facts) =>
    `Os ${coin} vão voltar para ${partner}, e você não vai receber nada.`,
  trade_cancel_before_start: 'Nada está bloqueado ainda. A negociação vai terminar, e cada um fica com o que tem.',
  trade_cancel_not_when_paid: 'Não cancele se você já enviou o dinheiro.',
  // The trade is already marked as paid, so cancelling could leave the buyer with neither money
  // nor coins. The text points to a dispute instead.
  trade_cancel_after_paying: ({ partner }: Facts) =>
    `Esta negociação está marcada como paga. Se ${partner} está com seu dinheiro, não cancele. Abra uma disputa, e nossa equipe de suporte vai ajudar você.`,
  // Support is already on the case here, so there is no further advice to open a dispute.
  trade_cancel_in_dispute: ({ partner }: Facts) =>
    `Se ${partner} recebeu o pagamento, não cancele. Nossa equipe de suporte já está analisando esta negociação.`,
  trade_where_is_money: 'Onde está seu dinheiro agora?',
  trade_money_not_sent: 'Na minha conta. Não cheguei a enviar.',
  trade_money_returned: 'Ele voltou para minha conta.',
  // 'Nela' refers to an account named outside this sentence, so the statement has to stand below
  // wording that names it.
  trade_see_full_amount: ({ money }: Facts) => `Vejo o valor total de ${money} nela`,
  // Memo is the description the buyer was to give with the transfer. The user states that they
  // searched for it, not that they found it.
  trade_looked_for_message: ({ memo }: Values<'memo'>) => `Procurei uma transferência com a descrição ${memo}`,
  // Question, refusal and confirmation are three entries that belong to one step, with
  // trade_release_later as the way back.
  trade_release_question: ({ coin }: Facts) => `Entregar os ${coin} ao comprador?`,
  trade_release_later: 'Ainda não',
  trade_release_confirm: ({ coin }: Facts) => `Entregar os ${coin}`,
  // Handing over is final, so this warning belongs before the confirming button and not after it.
  trade_release_is_final: ({ partner, coin }: Facts) =>
    `${partner} vai receber os ${coin} na hora. Isso não pode ser desfeito.`,
  // The seller vouches for having looked into the account, and the exact sum is part of the
  // statement. 'Estão' is plural to agree with the amount.
  trade_money_is_there: ({ money }: Facts) => `Conferi a conta em que recebo, e ${money} estão lá`,
  // Takes username where the messages above take partner, so the facts of a trade cannot be passed
  // on unchanged.
  trade_remind_partner: ({ username }: Values<'username'>) => `Avisar ${username}`,
  trade_what_happened: 'O que aconteceu?',

  // What they think of each other
  trade_feedback_question: ({ user }: Values<'user'>) => `Como foi sua negociação com ${user}?`,
  trade_feedback_words: 'Seu comentário, visível para todos (opcional)',
  trade_feedback_send: 'Enviar',
  survey: 'Pesquisa',
};
