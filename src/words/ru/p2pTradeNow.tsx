/*
 * Supplies the words of a running trade: titles, next steps, countdown labels, questions before a
 * final action and the review afterwards. The caller chooses an entry by reader and state, which
 * many keys spell out, and passes in names and amounts; nothing here decides how a trade stands.
 * Entries that point at a button return markup, while the others are strings or functions
 * returning strings. One event is worded separately for buyer and seller, and again for
 * bank-reported and gift card payments, so a changed rule usually touches several entries.
 */
import type { Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import type { p2pTradeNow as english } from '../en/p2pTradeNow';

/**
 * The partner is the other side as the reader sees it: the seller in a buyer's text, the buyer in
 * a seller's. Money is printed with no currency added, so it has to arrive as «5000 RUB». Each
 * sentence unpacks only the values it uses, and those that also need a card, code or account
 * declare their own set.
 */
type Facts = Values<'partner' | 'coin' | 'money'>;

/** What goes on in a trade at this moment, by who reads it and where the trade stands. */
export const p2pTradeNow: Translated<typeof english> = {
  // Titles where a status has no other
  trade_title_buyer_awaiting: 'Пока не платите',
  trade_title_buyer_stopped: 'Не платите',
  trade_title_buyer_aborted: 'Сделка не началась',
  trade_title_buyer_awaiting_fiat: 'Пополните кошелёк',
  trade_title_buyer_aborted_fiat: 'Сделка не началась',
  // The relative clause makes the coin plural: BTC gives «Внесите BTC, которые продаёте».
  trade_title_seller_awaiting: ({ coin }: Facts) => `Внесите ${coin}, которые продаёте`,
  trade_title_seller_aborted: 'Сделка не началась',
  trade_title_seller_awaiting_fiat: 'Ждём деньги покупателя',
  trade_title_seller_paid: 'Проверьте, пришли ли деньги',
  trade_title_seller_card_given: 'Активируйте подарочную карту',
  trade_title_seller_aborted_fiat: 'Сделка не началась',

  // What happens next, and who has to act
  trade_now_buyer_awaiting: ({ partner, coin }: Facts) =>
    `Продавец ${partner} ещё должен внести ${coin}. Как только они будут в резерве для вас, мы покажем, как платить.`,
  // Unlike the entry above, this one promises no payment instructions: the money leaves the wallet
  // by itself when the coins arrive. That is why it asks the buyer to keep enough available until
  // then.
  trade_now_buyer_awaiting_from_wallet: ({ partner, coin, money }: Facts) =>
    `Продавец ${partner} ещё должен внести ${coin}. Как только они поступят, вы их получите, а из вашего кошелька спишется ${money}. Проследите, чтобы к этому моменту доступной суммы в нём хватало.`,
  // The sentence opens with the inserted value, so its first letter is whatever the caller passes.
  trade_now_buyer_aborted: ({ coin }: Facts) => `${coin} так и не были в резерве для вас, поэтому ничего не платите.`,
  // Two conditions must hold before the coins arrive: the wallet covers the sum and the seller
  // still has them. If the price is 5000 RUB and 3000 is available, the buyer is still 2000 short
  // and even a top-up is no guarantee.
  trade_now_buyer_awaiting_fiat: ({ partner, coin, money }: Facts) =>
    `Вы платите ${money} из кошелька, но доступной суммы в нём пока не хватает. Как только её хватит, вы получите ${coin}, если у продавца ${partner} они ещё будут.`,
  trade_now_buyer_aborted_fiat:
    'Из вашего кошелька ничего не списано. Если вы уже отправили пополнение, оно поступит туда.',
  // The order matters: pressing the button tells the seller that the money has been sent, so the
  // transfer comes first. «Ниже» relies on the account details being shown under this text.
  trade_now_buyer_unpaid: () => (
    <VText>
      Переведите ровно эту сумму на счёт ниже, затем нажмите <ButtonName of="trade_mark_as_paid" />.
    </VText>
  ),
  // In a reopened trade the buyer may have paid already, so the warning against paying twice comes
  // before the instruction to transfer.
  trade_now_buyer_reopened: () => (
    <VText>
      Если вы уже заплатили, не платите снова: просто нажмите <ButtonName of="trade_mark_as_paid" />. Если ещё нет,
      сначала переведите ровно эту сумму.
    </VText>
  ),
  // Says that payment instructions come later, so it suits the moment before the account is
  // revealed.
  trade_now_buyer_terms: ({ partner }: Facts) =>
    `Сначала прочитайте условия продавца ${partner}. Потом мы покажем, как платить.`,
  trade_now_buyer_to_confirm: 'Сначала заполните форму ниже. Потом мы покажем, как платить.',
  // Worded exactly like the text for an unpaid trade but under its own key, so an edit there does
  // not reach a buyer who has accepted a trade.
  trade_now_buyer_picked: () => (
    <VText>
      Переведите ровно эту сумму на счёт ниже, затем нажмите <ButtonName of="trade_mark_as_paid" />.
    </VText>
  ),
  trade_now_buyer_pickable:
    'Принимайте сделку, только если можете перевести эту сумму прямо сейчас. Потом мы покажем, куда платить.',
  // Speaks to two readers at once. Whoever has not paid owes nothing; whoever has must press the
  // button before the time runs out, which brings in support. That button's label is the next
  // entry.
  trade_now_buyer_stopped: ({ partner }: Facts) => (
    <VText>
      Мы остановили эту сделку с пользователем {partner}, поэтому вы ничего не должны. Уже заплатили? Нажмите{' '}
      <ButtonName of="trade_paid_already" />, пока не вышло время, и служба поддержки примет решение.
    </VText>
  ),
  trade_paid_already: 'Оплата уже отправлена',
  trade_now_buyer_unpicked: 'Криптовалюта больше не в резерве для вас, поэтому ничего не платите.',
  // A timeout at this stage does not return the coins: support takes the trade over, which is why
  // the buyer is told to keep the receipt.
  trade_now_buyer_paid: ({ partner, coin }: Facts) =>
    `Теперь продавец ${partner} должен проверить, поступили ли деньги, и передать вам ${coin}. До тех пор храните чек. Если время выйдет раньше, разберётся служба поддержки.`,
  // Says that the reserve lasts until support decides, so neither side gets the coins during a
  // dispute.
  trade_now_buyer_disputed: ({ coin }: Facts) =>
    `Служба поддержки разбирается с этой сделкой и примет решение. До этого ${coin} остаются в резерве. Если у неё будут вопросы, ответьте на них в чате.`,
  trade_now_buyer_released: ({ coin }: Facts) => `${coin} теперь ваши.`,
  // The first sentence is true in any case. Paying the shop is conditional, because that payment
  // may have closed while the trade was going on.
  trade_now_buyer_released_for_shop: ({ coin }: Facts) =>
    `${coin} поступили. Если ваш платёж магазину ещё открыт, мы оплатим его этой суммой.`,
  // Built the same way for an investment: the coins have arrived for certain, but they are passed
  // on only if it is still waiting.
  trade_now_buyer_released_for_investment: ({ coin }: Facts) =>
    `${coin} поступили. Если ваша инвестиция ещё ждёт их, мы направим их туда.`,
  // For a release decided by support; the plain released text above gives no reason for the
  // outcome.
  trade_now_buyer_decided_released: ({ coin }: Facts) => `Служба поддержки нашла вашу оплату. ${coin} теперь ваши.`,
  // A decision against the buyer, so it leaves a way forward for someone who paid and was not
  // refunded: sending support the receipt.
  trade_now_buyer_decided_cancelled: ({ partner, coin }: Facts) =>
    `Служба поддержки решила вернуть ${coin} продавцу ${partner}. Если вы платили, а деньги вам не вернули, отправьте службе поддержки чек.`,
  // A cancellation without a stated cause. «Теперь» matters, since until this moment the buyer was
  // being asked to pay.
  trade_now_buyer_cancelled: ({ partner, coin }: Facts) =>
    `Теперь ничего не платите. ${coin} вернулись к продавцу ${partner}.`,
  // Names the cause, a deadline that passed before the buyer confirmed payment, so the return of
  // the coins does not look like the seller's doing.
  trade_now_buyer_cancelled_automatically: ({ coin, partner }: Facts) =>
    `Время вышло раньше, чем вы подтвердили оплату, поэтому ${coin} вернулись к продавцу ${partner}. Теперь ничего не платите.`,

  // Neither the sum nor the address is inserted, so both have to be visible around this text.
  trade_now_seller_awaiting: ({ partner }: Facts) =>
    `Отправьте эту сумму на адрес ниже. Мы возьмём её в резерв, и тогда покупатель ${partner} вам заплатит.`,
  // Replaces the request to deposit once the wallet covers the sale, so that the seller does not
  // send coins twice. The button it points to is trade_try_start, labelled further down in this
  // table.
  trade_now_seller_covered: () => (
    <VText>
      В вашем кошельке теперь достаточно средств, поэтому ничего не отправляйте. Если сделка вскоре не начнётся, нажмите{' '}
      <ButtonName of="trade_try_start" />.
    </VText>
  ),
  // Covers a deposit already on its way when the trade ended: it is credited to the seller's
  // wallet instead of being used for the trade.
  trade_now_seller_aborted: ({ coin }: Facts) =>
    `Ваши ${coin} остались у вас. Если вы уже отправили их на адрес этой сделки, они поступят в ваш кошелёк.`,
  // The coins are not reserved while the buyer's wallet is being filled, hence the condition that
  // the seller still has them when the money appears.
  trade_now_seller_awaiting_fiat: ({ partner, coin }: Facts) =>
    `Кошелёк покупателя ${partner} ещё нужно пополнить. Вы получите деньги, как только они там появятся, если ${coin} ещё будут у вас. До этого ${coin} остаются вашими.`,
  trade_now_seller_aborted_fiat: ({ coin }: Facts) => `Вам не заплатили, и мы не списали у вас ${coin}.`,
  // The second sentence is the seller's main assurance and stands word for word in the reopened,
  // accepted and gift card versions, so all four should change together.
  trade_now_seller_unpaid: ({ partner, coin }: Facts) =>
    `Покупатель ${partner} должен перевести вам эту сумму. Ваши ${coin} перейдут покупателю, только когда оплату подтвердите вы или служба поддержки.`,
  // Says only that payment may have been sent, because reopening a trade does not prove it.
  trade_now_seller_reopened: ({ partner, coin }: Facts) =>
    `Покупатель ${partner} снова открыл эту сделку: возможно, оплата уже отправлена. Ваши ${coin} перейдут покупателю, только когда оплату подтвердите вы или служба поддержки.`,
  trade_now_seller_picked: ({ partner, coin }: Facts) =>
    `Сделка принята, ${partner} переводит вам эту сумму. Ваши ${coin} перейдут покупателю, только когда оплату подтвердите вы или служба поддержки.`,
  // Two steps are still ahead, accepting and then paying, so the seller should not expect money
  // yet.
  trade_now_seller_pickable: ({ partner }: Facts) =>
    `Сначала покупатель ${partner} должен принять сделку, а затем перевести вам эту сумму.`,
  // The return of the coins has one exception: a payment already sent. It mirrors the buyer's
  // stopped text, where such a buyer can still say so.
  trade_now_seller_stopped: ({ partner, coin }: Facts) =>
    `Мы остановили эту сделку и попросили покупателя ${partner} не платить. Ваши ${coin} вернутся в кошелёк, если только оплата уже не отправлена.`,
  trade_now_seller_unpicked: ({ coin }: Facts) => `Ваши ${coin} снова в кошельке.`,
  // The buyer's statement is not proof, so the seller is sent to the account itself. The sum must
  // match exactly: 4990 RUB received for a 5000 RUB trade is no reason to confirm.
  trade_now_seller_paid: ({ partner }: Facts) =>
    `${partner} сообщает, что деньги отправлены. Проверьте счёт, на который вам платят, и подтверждайте, только когда увидите там ровно эту сумму. Если время выйдет раньше, разберётся служба поддержки.`,
  // Tells an unpaid seller to say so in the chat, where support also asks its questions.
  trade_now_seller_disputed: ({ coin }: Facts) =>
    `Служба поддержки разбирается с этой сделкой и примет решение. До этого ваши ${coin} остаются в резерве. Если вам не заплатили, напишите об этом в чате и отвечайте там на вопросы службы поддержки.`,
  trade_now_seller_released: ({ partner, coin }: Facts) => `Деньги у вас, а ${coin} – у покупателя ${partner}.`,
  trade_now_seller_decided_released: ({ partner, coin }: Facts) =>
    `Служба поддержки нашла оплату, поэтому ${coin} теперь у покупателя ${partner}. Если оплата до вас не дошла, напишите в службу поддержки.`,
  // Ends by asking for honesty in the other direction: a seller who was paid after all is told to
  // report it.
  trade_now_seller_decided_cancelled: ({ coin }: Facts) =>
    `Служба поддержки решила вернуть вам ${coin}: они снова в кошельке. Если вам заплатили, сообщите в службу поддержки.`,
  trade_now_seller_cancelled: ({ coin }: Facts) =>
    `Ваши ${coin} снова в кошельке. Если вам всё же заплатили, сообщите в службу поддержки.`,
  // Says that confirmation did not come in time, not that no money was sent, because the buyer may
  // have paid without pressing the button.
  trade_now_seller_cancelled_automatically: ({ partner, coin }: Facts) =>
    `Подтверждение оплаты от покупателя ${partner} не пришло вовремя, поэтому ваши ${coin} снова в кошельке. Если вам всё же заплатили, сообщите в службу поддержки.`,
  trade_now_withdrawer_unpaid:
    'Что будет дальше, показано на странице вывода. Если вам всё же заплатили в этой сделке, сообщите в службу поддержки.',
  // For a reader whose trade serves a withdrawal, so the next step is on the withdrawal page and
  // not in the trade.
  trade_now_withdrawer_stopped: ({ partner }: Facts) =>
    `Мы остановили эту сделку и попросили пользователя ${partner} не платить. Что будет дальше, показано на странице вывода.`,
  trade_see_withdrawal: 'Открыть вывод',

  // Paid to an account whose bank tells us of payments
  trade_title_arrived: 'Деньги поступили',
  trade_title_paid_to_bank: 'Ждём банк',
  // Here the bank's report brings the coins, so the details that identify a payment are spelled
  // out: exact sum, given reference, account in the buyer's own name. The button is still pressed
  // after the transfer.
  trade_now_buyer_unpaid_to_bank: ({ partner, coin }: Facts) => (
    <VText>
      Переведите ровно эту сумму на счёт ниже, с указанным назначением платежа и со счёта на ваше имя. Затем нажмите{' '}
      <ButtonName of="trade_mark_as_paid" />. Вы получите {coin}, как только банк продавца {partner} сообщит о вашей
      оплате.
    </VText>
  ),
  // Once the buyer has said the money is sent, the wait is for the bank and not for the seller, so
  // no action by the seller is mentioned.
  trade_now_buyer_paid_to_bank: ({ coin, partner }: Facts) =>
    `Вы получите ${coin}, как только банк продавца ${partner} сообщит о вашей оплате. До тех пор храните чек.`,
  trade_now_buyer_arrived: ({ partner, coin }: Facts) =>
    `Банк продавца ${partner} сообщил о вашей оплате. Через несколько секунд ${coin} будут вашими.`,
  // Coins are handed over on the seller's behalf when the bank reports the sum, so unlike the
  // ordinary unpaid text this one asks for no confirmation.
  trade_now_seller_unpaid_to_bank: ({ partner, coin }: Facts) =>
    `Покупатель ${partner} должен перевести вам эту сумму. Как только ваш банк сообщит о ней, мы передадим ${coin} за вас.`,
  // Leaves the seller a choice: wait for the bank's report, or release by hand on seeing the exact
  // sum first.
  trade_now_seller_paid_to_bank: ({ partner, coin }: Facts) =>
    `${partner} сообщает, что деньги отправлены. Мы передадим ${coin}, как только ваш банк сообщит об оплате. Если вы раньше увидите на счёте ровно эту сумму, можете передать ${coin} сами.`,
  // The report matched the sum exactly, so release is only seconds away and nothing is asked of
  // the seller.
  trade_now_seller_arrived: ({ partner, coin }: Facts) =>
    `Ваш банк сообщил ровно об этой сумме. Через несколько секунд ${partner} получит ${coin}.`,
  // A payment came in but could not be tied to this buyer with certainty. The wording stays
  // conditional and puts the warning against a second transfer before the button.
  trade_now_buyer_may_have_paid: ({ partner }: Facts) => (
    <VText>
      К продавцу {partner} поступила оплата, возможно ваша. Если это она, не переводите деньги снова: нажмите{' '}
      <ButtonName of="trade_mark_as_paid" /> и напишите продавцу в чате.
    </VText>
  ),
  // The same doubt after the trade has ended. There is no open trade to mark as paid, so the
  // button is the one that reopens it, with support as the fallback.
  trade_now_buyer_paid_after_end: ({ partner }: Facts) => (
    <VText>
      К продавцу {partner} поступила оплата, возможно ваша. Если это она, не переводите деньги снова: нажмите{' '}
      <ButtonName of="trade_reopen" />. Если это уже невозможно, напишите в службу поддержки.
    </VText>
  ),
  // The buyer has not yet said they paid, so the seller can only ask; the decision to release
  // comes after that confirmation.
  trade_now_seller_may_have_paid: ({ partner, coin }: Facts) =>
    `Ваш банк сообщил о платеже, возможно от покупателя ${partner}. Спросите об этом в чате. Когда покупатель подтвердит здесь оплату, вы решите, передать ли ему ${coin}.`,
  // Here the seller can already confirm, so the text sends them to check the account instead of
  // asking in the chat.
  trade_now_seller_may_be_paid: ({ partner }: Facts) =>
    `Ваш банк сообщил о платеже, возможно от покупателя ${partner}. Проверьте счёт и подтверждайте, только когда увидите там ровно эту сумму. Если время выйдет раньше, разберётся служба поддержки.`,
  // Explains to the buyer why a payment that did arrive has not released the coins: the match is
  // uncertain and the seller has to check it.
  similar_vtxes_buyer: ({ partner }: Facts) =>
    `Этот платёж поступил на счёт продавца ${partner}. Мы не уверены, что это оплата этой сделки, поэтому продавец должен его проверить.`,
  similar_vtxes_seller: ({ partner }: Facts) =>
    `Возможно, это платёж покупателя ${partner}. Сравните его со сделкой и проверьте на своём счёте.`,
  similar_vtxes_sender: ({ name }: Values<'name'>) => `Отправитель: ${name}`,
  // A name that differs is treated as a possible sign of fraud, not as proof, so the advice is to
  // ask support before handing anything over.
  similar_vtxes_other_sender: ({ partner }: Values<'partner'>) =>
    `Имя отправителя не совпадает с именем покупателя ${partner}, поэтому это может быть мошенничество. Если сомневаетесь, спросите службу поддержки, прежде чем что-либо передавать.`,

  // The same for gift cards
  trade_now_buyer_card_reopened: () => (
    <VText>
      Если вы уже отправили код, не отправляйте другой: просто нажмите <ButtonName of="trade_mark_as_paid" />. Если ещё
      нет, сначала введите его ниже.
    </VText>
  ),
  // The card's face value must equal the sum of the trade, since one code is the whole payment.
  // The code goes in first, then the button is pressed.
  trade_now_buyer_card: ({ card }: Values<'card'>) => (
    <VText>
      Введите ниже код своей подарочной карты {card}. Её номинал должен быть равен этой сумме. Затем нажмите{' '}
      <ButtonName of="trade_mark_as_paid" />.
    </VText>
  ),
  // Asks for a card already in hand, because accepting commits the buyer to sending its code.
  trade_now_buyer_card_pickable: ({ card }: Values<'card'>) =>
    `Принимайте сделку, только если у вас уже есть подарочная карта ${card} на эту сумму. Потом вы сможете ввести её код здесь.`,
  trade_now_seller_card: ({ partner, card, coin }: Values<'partner' | 'card' | 'coin'>) =>
    `Покупатель ${partner} должен отправить вам код подарочной карты ${card} на эту сумму. Ваши ${coin} перейдут покупателю, только когда оплату подтвердите вы или служба поддержки.`,
  // Activating comes before confirming: until the full value has been received, the code is only a
  // claim by the buyer.
  trade_now_seller_card_given: ({ partner, card }: Values<'partner' | 'card'>) =>
    `${partner} сообщает, что код подарочной карты ${card} отправлен. Сначала активируйте её и подтверждайте, только когда получите весь номинал.`,
  // The card is kept as well as the receipt, since both can help if support has to settle the
  // trade.
  trade_now_buyer_card_given: ({ partner, coin }: Facts) =>
    `Теперь продавец ${partner} должен активировать подарочную карту и передать вам ${coin}. До тех пор храните карту и чек на неё. Если время выйдет раньше, разберётся служба поддержки.`,
  trade_now_seller_card_released: ({ partner, coin }: Facts) =>
    `Подарочная карта ваша, а ${coin} – у покупателя ${partner}.`,
  // Asked before the code counts as payment. For a 5000 RUB trade a card worth 4000 means the
  // honest answer is no.
  trade_card_confirm_code: ({ partner, code, money }: Values<'partner' | 'code' | 'money'>) =>
    `Вы отправили продавцу ${partner} код ${code}. На этой подарочной карте вся сумма ${money}?`,
  trade_card_cancel_not_when_sent: 'Не отменяйте, если вы уже отправили код.',
  // Cancelling does not take the code back: the seller can still use it, so a dispute is the way
  // out for a buyer who sent the right one.
  trade_card_cancel_after_paying: ({ partner }: Facts) =>
    `Если вы отправили правильный код, не отменяйте: продавец ${partner} сможет активировать подарочную карту и после отмены. Откройте спор, и служба поддержки вам поможет.`,
  trade_card_why_unused: 'Что случилось с подарочной картой?',
  trade_card_not_sent: 'Правильный код не отправлен.',
  trade_card_not_redeemed: 'Код не использован.',
  // Worded as something the reader has checked, and it claims the whole sum is untouched, so a
  // partly used card does not fit.
  trade_card_still_full: ({ money }: Facts) => `Проверено: на подарочной карте по-прежнему вся сумма ${money}`,
  trade_card_payment: 'Оплата подарочной картой',
  trade_card_send_code: 'Отправить код',
  trade_card_code_sent: ({ code }: Values<'code'>) => `Отправленный код: ${code}`,
  trade_card_is_redeemed: ({ money }: Values<'money'>) => `Карта активирована, на ней было ${money}`,

  // Steps of the buyer
  trade_buyer_step_locked: ({ coin }: Values<'coin'>) => `${coin} в резерве`,
  trade_buyer_step_money: 'Деньги готовы',
  trade_buyer_step_accept: 'Вы принимаете',
  trade_buyer_step_pay: 'Вы платите',
  trade_buyer_step_get: ({ coin }: Values<'coin'>) => `Вы получаете ${coin}`,

  // Around the coin
  trade_locked_for_you: 'В резерве для вас',
  // Explains why paying first carries no loss of the coins: they are held in reserve and the
  // seller cannot withdraw them meanwhile.
  trade_buyer_is_safe: ({ partner, coin }: Facts) =>
    `${coin} у нас в резерве, поэтому ${partner} не может забрать их, пока вы платите.`,
  trade_disputed_buyer_is_safe: ({ partner, coin }: Facts) =>
    `${partner} не может забрать ${coin}, пока служба поддержки принимает решение.`,
  trade_paid_buyer_is_safe: ({ coin }: Facts) =>
    `${coin} остаются в резерве. Если оплату не подтвердят вовремя, подключится служба поддержки.`,
  // Only the label of a countdown. No time is inserted, so the remaining minutes have to be shown
  // beside it.
  trade_time_seller_deposits: ({ partner }: Facts) => `Осталось времени, чтобы продавец ${partner} внёс криптовалюту`,
  trade_time_bank_reports: ({ partner }: Facts) =>
    `Осталось времени, чтобы банк продавца ${partner} сообщил о вашей оплате`,
  trade_time_own_bank_reports: 'Осталось времени, чтобы ваш банк сообщил об оплате',
  trade_buyer_time_to_add_money: 'Осталось времени, чтобы покупатель пополнил кошелёк',
  trade_buyer_time_to_accept: 'Осталось времени, чтобы покупатель принял сделку',
  // The purchase is a question because the money has merely reached the wallet; nothing has been
  // bought with it yet.
  trade_go_on_to_coin: ({ money, coin }: Values<'money' | 'coin'>) =>
    `${money} уже в вашем кошельке. Купить на эти деньги ${coin} сейчас?`,
  trade_add_money: 'Пополнить',
  trade_time_add_money: 'Осталось времени, чтобы пополнить кошелёк',
  trade_given_for_it: ({ given, time }: Values<'given' | 'time'>) => `Вы отправили ${given}. Время сделки: ${time}.`,

  // The money of somebody who took it out of their wallet
  trade_payout_delivered: 'На вашем банковском счёте',
  trade_payout_cancelled: 'Снова в вашем кошельке',
  trade_payout_failed: 'Отклонено, деньги снова в кошельке',
  trade_payout_on_its_way: 'На пути в ваш банк',

  // Depositing a coin for a trade
  trade_try_start: 'Проверить сейчас',

  // Questions before something final
  trade_something_wrong: 'Что-то не так?',
  trade_do_not_accept: 'Не могу заплатить сейчас',
  trade_command_under_way:
    'Это занимает больше времени, чем обычно. Мы ещё выполняем действие, нажимать снова не нужно.',
  trade_keep: 'Продолжить сделку',
  // The partner follows a role noun after a comma, so the name needs no case ending: «Вы покупаете
  // BTC, продавец Anna».
  trade_open_buyer: ({ partner, coin }: Values<'partner' | 'coin'>) => `Вы покупаете ${coin}, продавец ${partner}`,
  trade_open_seller: ({ partner, coin }: Values<'partner' | 'coin'>) => `Вы продаёте ${coin}, покупатель ${partner}`,
  trade_next: ({ partner, money }: Facts) => `Далее: ${partner}, ${money}`,
  trade_not_released: ({ coin }: Facts) => `${coin} не переданы и остаются в резерве.`,
  // For the buyer the partner is the recipient of the money; the next entry calls the partner the
  // sender.
  trade_open_money_buyer: ({ amount, partner }: Values<'amount' | 'partner'>) => `${amount}, получатель ${partner}`,
  trade_open_money_seller: ({ amount, partner }: Values<'amount' | 'partner'>) => `${amount}, отправитель ${partner}`,
  // Takes the number of trades not listed, not the total: with 5 open and 2 shown, pass 3 to get
  // «ещё 3».
  trade_open_more: ({ count }: Values<'count'>) => `ещё ${count}`,
  trade_task_pay: 'Заплатите сейчас',
  trade_task_say_paid: 'Подтвердите, что оплата отправлена',
  trade_task_release: 'Проверьте, пришли ли деньги, затем передайте криптовалюту',
  trade_task_redeem: 'Активируйте подарочную карту, затем передайте криптовалюту',
  trade_task_deposit: 'Внесите криптовалюту',
  trade_task_prove: 'Добавьте чек об оплате',
  trade_may_be_old: 'Сейчас нет связи с нашими серверами, поэтому данные могли измениться. Мы продолжаем попытки.',
  trade_not_found: 'В вашем аккаунте нет такой сделки. Проверьте её номер.',
  // Repeats both sum and account so that a transfer to the wrong place is noticed before it is
  // reported as sent.
  trade_confirm_sent_to: ({ money, account }: Values<'money' | 'account'>) =>
    `Вы перевели ${money} на счёт ${account}?`,
  trade_cancel_explanation: ({ partner, coin }: Facts) =>
    `${coin} вернутся к продавцу ${partner}, а вы ничего не получите.`,
  trade_cancel_before_start: 'В резерве пока ничего нет. Сделка закончится, и каждый останется при своём.',
  trade_cancel_not_when_paid: 'Не отменяйте, если вы уже перевели деньги.',
  // Cancelling after payment would return the coins to a seller who may already have the money, so
  // the buyer is pointed to a dispute.
  trade_cancel_after_paying: ({ partner }: Facts) =>
    `Сделка отмечена как оплаченная. Если деньги уже у продавца ${partner}, не отменяйте. Откройте спор, и служба поддержки вам поможет.`,
  // The dispute already exists here, so the text does not suggest opening one.
  trade_cancel_in_dispute: ({ partner }: Facts) =>
    `Если оплата дошла до продавца ${partner}, не отменяйте. Служба поддержки уже разбирается с этой сделкой.`,
  trade_where_is_money: 'Где сейчас ваши деньги?',
  trade_money_not_sent: 'На моём счёте. Перевода не было.',
  trade_money_returned: 'Они вернулись на мой счёт.',
  trade_see_full_amount: ({ money }: Facts) => `Вся сумма там: ${money}`,
  // Names the payment reference that was searched for, which a seller needs when several transfers
  // have the same sum.
  trade_looked_for_message: ({ memo }: Values<'memo'>) => `Проверено по назначению платежа ${memo}`,
  // The question form, with a question mark; trade_release_confirm has the same words without it,
  // for the answer that carries it out.
  trade_release_question: ({ coin }: Facts) => `Передать ${coin}?`,
  trade_release_later: 'Пока нет',
  trade_release_confirm: ({ coin }: Facts) => `Передать ${coin}`,
  // Release takes effect at once and cannot be undone, so this belongs before the confirmation,
  // never after it.
  trade_release_is_final: ({ partner, coin }: Facts) => `${partner} сразу получит ${coin}. Отменить это нельзя.`,
  // A statement in the seller's own voice: agreeing to it means having seen the sum on the
  // account, not just the buyer's message.
  trade_money_is_there: ({ money }: Facts) => `Я вижу ${money} на счёте, на который мне платят`,
  trade_remind_partner: ({ username }: Values<'username'>) => `Напомнить пользователю ${username}`,
  trade_what_happened: 'Что случилось?',

  // What they think of each other
  trade_feedback_question: ({ user }: Values<'user'>) => `Как прошла сделка с пользователем ${user}?`,
  trade_feedback_words: 'Ваш отзыв, его увидят все (необязательно)',
  trade_feedback_send: 'Отправить',
  survey: 'Опрос',
};
