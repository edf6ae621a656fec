/*
 * Supplies the Russian wording for a running trade: its states, countdown captions, payment
 * instructions, disputes, coin transfers and feedback. Fixed phrases are plain strings, while
 * wording that depends on the trade is a function taking one object of named values. Template
 * literals give back text; functions with JSX give back markup, so bold parts, links and button
 * labels can sit inside a sentence. Nothing here holds state, formats numbers or decides which
 * phrase applies: the caller picks a key and hands in values ready to print.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ButtonName, ExternalLink, Li, Ol, Ul, VText } from '@/ui/markup';
import { helpArticle, siteName } from '@/ui/markup/addresses';
import type { p2pTradeRoom as english } from '../en/p2pTradeRoom';
import { p2pTradeNow } from './p2pTradeNow';

/**
 * The spread has to stay first. In an object literal a later key replaces an earlier one, so an
 * entry written below wins over one of the same name from p2pTradeNow; with the spread at the end
 * it would be the other way round. The annotation is derived from the type of the English table,
 * which is imported as a type only and so adds no English text at run time.
 */
export const p2pTradeRoom: Translated<typeof english> = {
  ...p2pTradeNow,

  // Where a trade stands
  trade_initialize: 'Начало',
  trade_seller_deposit: 'В резерве',
  trade_wait_for_buyer: 'Покупатель принимает',
  trade_seller_wait_for_payment: 'Покупатель платит',
  trade_seller_fiat_token_wait_for_payment: 'Вам платят',
  // Value names are case-sensitive: this entry reads COIN, while many others read coin. Passing
  // the wrong spelling would print the word "undefined" inside the label.
  trade_seller_release: ({ COIN }: Values<'COIN'>) => `Передача ${COIN}`,
  status_aborted: 'Не началась',
  status_processing: 'В процессе',
  trade_status_stopped: 'Остановлена',
  status_delivered: 'Доставлено',
  statusAwaiting: 'Ждём криптовалюту',
  statusAwaitingFiat: 'Ждём пополнения',
  statusUnpaid: 'Ждём оплату',
  statusPaid: 'Отмечено как оплаченное',
  statusReleased: 'Завершена',
  processing: 'Проверяем оплату',
  money_transfer: 'Переведите деньги',
  buyer_notices_payment: 'Оплата заявлена',
  trade_decided_by_support: 'Решила служба поддержки',
  the_buyer_canceled: 'Покупатель отменил сделку',
  trade_canceled_automatically: 'Отменена автоматически',
  trade_cancelled_title: 'Сделка закончена',
  trade_cancelled_automatically_title: 'Время вышло, поэтому сделка отменена',
  invalid_recipient: 'счёта получателя не существует',
  trade_disputed_title: 'Открыт спор',
  trade_seller_unpaid: 'Ждём оплату',
  trade_seller_unpaid_fiat_token: 'Ждём, когда покупатель вам заплатит',
  fiat_deposit_step_complete_title: 'Готово',
  // The four short titles from here name the outcome without a sum: wallet topped up, coin bought,
  // money withdrawn, coin sold. The four after them say the same with an amount, so a change of
  // wording in one group usually belongs in the other too.
  trade_deposit_fiat_token_released_title: ({ coin }: Values<'coin'>) => `Кошелёк ${coin} пополнен`,
  trade_buy_coin_released_title: ({ coin }: Values<'coin'>) => `Вы купили ${coin}`,
  trade_sell_fiat_token_released_title: ({ coin }: Values<'coin'>) => `Вы вывели ${coin}`,
  trade_sell_coin_released_title: ({ coin }: Values<'coin'>) => `Вы продали ${coin}`,
  // Amount and unit arrive separately and are joined by a space here. With amount "0.5" and coin
  // "BTC" the title ends in «на 0.5 BTC», so an amount that already carries its unit would show it
  // twice.
  trade_deposited_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) =>
    `Кошелёк пополнен на ${amount} ${coin}`,
  trade_bought_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `Вы купили ${amount} ${coin}`,
  trade_withdrawn_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `Вы вывели ${amount} ${coin}`,
  trade_sold_released_title: ({ amount, coin }: Values<'amount' | 'coin'>) => `Вы продали ${amount} ${coin}`,
  transaction_successful: 'Готово',
  transaction_failed: 'Отменено',
  transaction_processing: 'В процессе',
  pickingBuyerStatusUnpaid: 'Принять сделку',
  pickingBuyerStatusPicked: 'Переведите деньги',
  pickingBuyerStatusUnpicked: 'Вы не приняли сделку',
  pickingSellerStatusUnpaid: 'Ждём, пока покупатель примет сделку',
  pickingSellerStatusPicked: 'Покупатель платит',
  pickingSellerStatusUnpicked: 'Покупатель не принял сделку',

  // What has to happen now, and how long there is
  trade_time_left: 'Осталось времени на оплату',
  time_left_to_transfer: 'Осталось времени на перевод',
  time_left_to_pick: 'Осталось времени, чтобы принять сделку',
  trade_receiving_time_left: 'Осталось времени, чтобы покупатель заплатил',
  trade_receiving_time_left_fiat_token: 'Осталось времени, чтобы покупатель вам заплатил',
  trade_confirm_in_time: 'Осталось времени на проверку оплаты',
  trade_deposit_seller_message: 'Осталось времени, чтобы внести криптовалюту',
  // An entry with markup is a function even when it takes no values, so its elements are created
  // on each call and not once when the module loads. The bold words open the sentence, which keeps
  // the remaining time as its subject.
  trade_waiting_seller_confirmation_payment: () => (
    <VText>
      <VText bold>Осталось времени</VText> у продавца, чтобы подтвердить вашу оплату
    </VText>
  ),
  trade_disputed_buyer_title_message: 'Служба поддержки разбирается с этой сделкой.',
  trade_disputed_seller_title_message: 'Служба поддержки разбирается с этой сделкой.',
  trade_disputed_buyer_warning:
    'Если вы заплатили, сейчас же отправьте в чат фото чека об оплате. Без него криптовалюта может вернуться к продавцу. Ни о чём не договаривайтесь вне этого чата.',
  trade_disputed_only_here: 'Ни о чём не договаривайтесь вне этого чата.',
  // The noun «продавца» carries the grammatical case, so the seller's name can be inserted
  // unchanged. The last sentence matters to both sides: the coin stays reserved while support
  // checks the trade.
  trade_seller_banned: ({ seller }: Values<'seller'>) =>
    `Сделки для продавца ${seller} сейчас недоступны, поэтому эту сделку проверяет служба поддержки. Криптовалюта остаётся в резерве.`,
  // JSX drops whitespace that contains a line break, so the explicit {' '} is what separates
  // «поступят,» from the bold words. Without it the two would run together.
  trade_seller_wait_for_buyer_to_deposit_fiat: ({ CURRENCY, coin }: Nodes<'CURRENCY' | 'coin'>) => (
    <VText>
      Покупатель вносит {CURRENCY} за ваши {coin}. Как только они поступят,{' '}
      <VText bold>вы автоматически получите оплату</VText>. От вас ничего не требуется.
    </VText>
  ),
  // Shares its second sentence with trade_deposit_time_left; only the reason for sending differs.
  // Here the coins are said to be taken into reserve, there they are needed so that the trade can
  // start. Edit the shared sentence in both places.
  trade_deposit: ({ buyer_username, coin, coin_amount }: Nodes<'buyer_username' | 'coin' | 'coin_amount'>) => (
    <VText>
      Отправьте <VText bold>{coin_amount}</VText> {coin} на адрес ниже, и мы возьмём их в резерв для сделки. Сделка с
      покупателем <VText bold>{buyer_username}</VText> начнётся, как только сеть подтвердит перевод.
    </VText>
  ),
  // coin_amount is bold and coin is not, so the figure the seller has to copy stands out. The
  // trade is promised only after the network confirms the transfer, not at the moment of sending.
  trade_deposit_time_left: ({
    buyer_username,
    coin,
    coin_amount,
  }: Nodes<'buyer_username' | 'coin' | 'coin_amount'>) => (
    <VText>
      Отправьте <VText bold>{coin_amount}</VText> {coin} на адрес ниже, чтобы мы могли начать сделку. Сделка с
      покупателем <VText bold>{buyer_username}</VText> начнётся, как только сеть подтвердит перевод.
    </VText>
  ),
  // CURRENCY is used twice, first for what to pay in and then for the wallet that receives late
  // money. Both have to be the same currency, because a late payment cancels the trade but is
  // still credited to that wallet.
  trade_please_deposit: ({ CURRENCY }: Values<'CURRENCY'>) =>
    `Внесите ${CURRENCY}, как показано ниже. Если деньги придут с опозданием, сделка отменится, а они поступят в ваш кошелёк ${CURRENCY}.`,
  // payment_window is a bare number of minutes, since the text adds «мин» itself: 30 gives «У вас
  // 30 мин». The abbreviation also avoids the Russian plural forms, which would differ between 1,
  // 2 and 5 minutes. Paying alone is not enough; the button has to be pressed within the same
  // window, or the coin returns to the seller.
  mark_as_paid_on_time: ({ coin, payment_window }: Nodes<'coin' | 'payment_window'>) => (
    <VText>
      У вас {payment_window} мин, чтобы заплатить продавцу и нажать <ButtonName of="trade_mark_as_paid" />. Если вы
      заплатите, но не нажмёте <ButtonName of="trade_mark_as_paid" /> за {payment_window} мин, {coin} вернутся к
      продавцу, и вы можете потерять деньги.
    </VText>
  ),
  // The label of trade_release reads «Оплата получена» and does not say that coin changes hands.
  // This sentence is where the seller learns that the button gives the coin away for good, so keep
  // that part if the text is shortened.
  release_when_get_paid: ({ coin }: Nodes<'coin'>) => (
    <VText>
      Нажимайте <ButtonName of="trade_release" />, только когда деньги уже на вашем счёте. Эта кнопка передаёт ваши{' '}
      {coin} покупателю, и отменить это нельзя.
    </VText>
  ),
  // The order is the message: pay the full sum, add the receipt, then mark the trade as paid. The
  // label of upload_proof is the noun «Чек об оплате» and serves as the object of «добавьте»;
  // turning that label into a verb would break this sentence and the next one.
  trade_unpaid_buyer_warning: () => (
    <VText>
      Сначала переведите всю сумму. Затем добавьте <ButtonName of="upload_proof" /> и нажмите{' '}
      <ButtonName of="trade_mark_as_paid" />, чтобы сделка завершилась вовремя.
    </VText>
  ),
  trade_unpaid_buyer_warning_proof: () => (
    <VText>
      Когда заплатите, добавьте <ButtonName of="upload_proof" />.
    </VText>
  ),
  // Opens with «Затем», so it reads as the step after trade_unpaid_buyer_warning_proof and makes
  // little sense shown alone or before it.
  trade_unpaid_buyer_warning_submit: () => (
    <VText>
      Затем нажмите <ButtonName of="trade_mark_as_paid" />, чтобы продавец узнал об этом.
    </VText>
  ),
  // The button's wording comes from the caller here, not from a key named in the sentence, so it
  // must match the button actually shown below. The 15 minutes are part of the text, unlike the
  // window in mark_as_paid_on_time, and do not follow a changed deadline.
  trade_warning_confirm_payment: ({ button_text }: Nodes<'button_text'>) => (
    <VText>
      Когда заплатите, нажмите ниже <VText bold>{button_text}</VText>. Иначе через 15 мин сделка автоматически
      отменится, и вы можете потерять отправленные деньги.
    </VText>
  ),
  // Meant for a buyer who paid before the trade closed. Reopening comes before marking as paid,
  // and the warning against a second payment stands between them and the fallback to support, so
  // that nobody pays again just to get the trade moving.
  trade_reopen_alert: () => (
    <VText>
      Уже заплатили? Нажмите <ButtonName of="trade_reopen" />, затем <ButtonName of="trade_mark_as_paid" />. Не платите
      второй раз. Если открыть сделку снова нельзя или вопрос в другом, нажмите <ButtonName of="contact_support" />.
    </VText>
  ),
  trade_only_this_account:
    'Платите только на счёт, указанный в этой сделке. Если в сообщении или условиях назван другой счёт, не платите на него.',
  // A late transfer may arrive only in the morning, so the buyer is told to mark the payment at
  // once and not wait for it to land. The receipt bridges the gap: without it the coin may go back
  // before the money arrives.
  trade_banks_rest_at_night: () => (
    <VText>
      Перевод в другой банк поздно вечером может прийти только утром. Нажмите <ButtonName of="trade_mark_as_paid" />{' '}
      сразу после перевода и добавьте чек: без него криптовалюта может вернуться продавцу раньше, чем придут ваши
      деньги.
    </VText>
  ),
  // The payment description is what lets the payment be found, which is why it has to be copied
  // without changes, however small.
  trade_content_transfer_exactly: () => (
    <VText>
      Скопируйте назначение платежа <VText bold>точно как есть</VText>, чтобы вашу оплату можно было найти.
    </VText>
  ),
  // The text after the red heading starts in lower case because it continues past the colon.
  // &nbsp; is needed there: JSX would drop an ordinary space after the line break, while the
  // entity survives and also keeps the next word on the same line as the heading.
  phone_number_warning: ({ phone_number }: Nodes<'phone_number'>) => (
    <VText>
      <VText bold color="danger">
        Предупреждение:
      </VText>
      &nbsp;принимайте деньги только со счёта, привязанного к номеру телефона {phone_number}. Всё остальное может быть
      мошенничеством.
    </VText>
  ),
  // Asks for the zeros to be counted because a sum short of one zero is easy to misread: 100 000
  // in place of 1 000 000 is a tenth of the price. The check comes before handing anything over,
  // as a release cannot be undone.
  warning_before_release_trade: () => (
    <VText>
      <VText bold>Остерегайтесь мошенников.</VText> Мошенник может прислать гораздо меньше, чем договорились. Прежде чем
      что-либо передавать, проверьте сумму на счёте и пересчитайте каждый «0».
    </VText>
  ),
  go_to_merchant_charge: 'Вернуться к платежу',
  go_to_investments: 'Вернуться к инвестициям',

  // Buttons and their questions
  trade_mark_as_paid: 'Оплата продавцу отправлена',
  trade_release: 'Оплата получена',
  trade_cancel: 'Отменить сделку',
  remittance_trade_cancel: 'Отменить перевод',
  trade_reopen: 'Открыть сделку снова',
  boolean_yes: 'Да',
  boolean_no: 'Нет',
  other_confirmation: 'Подтвердите действие',
  trade_confirm_fully_paid: 'Вы перевели всю сумму?',
  trade_not_yet_received_payment: 'Оплата не получена',
  view_your_balance: 'Посмотреть баланс',
  back_to_your_investment: 'Вернуться к инвестиции',
  // The colon lets any page title follow in its basic form, for example «Назад: Кошелёк», without
  // a preposition that would force a case ending.
  back_to_page: ({ page }: Values<'page'>) => `Назад: ${page}`,
  complete_your_order: 'Завершите заявку',
  trade_remind: 'Напомнить',
  // Asks a question to which the labels remind_via_app («В приложении») and remind_via_phone
  // («Звонком») are the answers. Reword the three together so that they still fit.
  trade_remind_username_via: ({ username }: Values<'username'>) => `Как напомнить пользователю ${username}?`,
  report_a_user: ({ username }: Values<'username'>) => `Пожаловаться на ${username}`,
  reported: 'Жалоба отправлена',
  // Tells the reporter who will see the text: support only, not the reported user. That promise
  // has to stay true wherever the report is displayed.
  report_dialog_desc: ({ username }: Values<'username'>) =>
    `Расскажите, что не так с пользователем ${username}. Это увидит только служба поддержки.`,
  DIALOGS_CLOSE: 'Закрыть',
  DIALOGS_NOTIFICATION: 'Уведомление',
  fiat_agency_registration: 'Стать агентом',

  // Disputes
  dispute_trade_dispute: 'Открыть спор',
  dispute_trade_confirm_have_problem: 'Что пошло не так?',
  dispute_trade_confirm_dont_see_deposit: 'Мне не заплатили',
  dispute_trade_confirm_dont_see_depositor_name: 'Имя отправителя отсутствует или не совпадает',
  dispute_trade_buyer_sent_incorrect_amount: 'Покупатель перевёл неверную сумму',
  dispute_trade_send_money_from_suspicious_account: 'Деньги пришли с подозрительного счёта',
  dispute_trade_already_paid: 'Оплата отправлена, но продавец не передаёт криптовалюту',
  dispute_have_successful_remittance_receipt: 'У меня есть чек, подтверждающий, что платёж прошёл',
  dispute_trade_already_paid_with_successful_remittance_receipt:
    'Оплата отправлена, чек есть, но продавец не передаёт криптовалюту',
  dispute_trade_information_payment_is_incorrect: 'Реквизиты продавца неверны',
  dispute_trade_dispute_not_to_negotiate: 'Я открываю спор из-за настоящей проблемы, а не чтобы изменить цену',

  // The coin on its way
  btc_sent_internally: ({ coin }: Values<'coin'>) => `${coin} поступят в выбранный вами кошелёк Vantorix.`,
  // The keys in this group speak of btc, but the coin is a parameter and the wording holds for
  // other coins too. «Ваши … поступили» is plural, so the coin's name is treated as a plural noun.
  btc_credited: ({ coin }: Values<'coin'>) => `Ваши ${coin} поступили в кошелёк.`,
  coin_withdrawal_will_be_sent_to: ({ coin }: Values<'coin'>) => `Адрес для ваших ${coin}`,
  // Not a full sentence: it reads "until your coin is sent" and needs the remaining time next to
  // it. The entry after it likewise points to «этот адрес», so the address has to be visible
  // beside that text.
  btc_will_be_sent_in: ({ coin }: Values<'coin'>) => `До отправки ваших ${coin}`,
  trade_btc_withdrew_to: ({ coin }: Values<'coin'>) => `Ваши ${coin} отправлены на этот адрес`,
  // Used for an address without a tag; the next entry is the same sentence with the tag added.
  // Choosing between them is up to the caller, because this one has no place to show a tag.
  trade_btc_will_be_withdrawn_to: ({ address, coin }: Nodes<'address' | 'coin'>) => (
    <VText>
      Когда сделка завершится, ваши {coin} будут отправлены на адрес <VText bold>{address}</VText>.
    </VText>
  ),
  // &nbsp; ties the short preposition «с» to the end of the address, and {' '} keeps a space
  // before the bold tag after the line break. The word memo stands in brackets because the same
  // field goes by either name.
  trade_btc_will_be_withdrawn_to_with_destination_tag: ({
    address,
    coin,
    destination_tag,
  }: Nodes<'address' | 'coin' | 'destination_tag'>) => (
    <VText>
      Когда сделка завершится, ваши {coin} будут отправлены на адрес <VText bold>{address}</VText>&nbsp;с тегом (memo){' '}
      <VText bold>{destination_tag}</VText>.
    </VText>
  ),
  // receiveCoin is a single node and has to include both the amount and the coin, as the sentence
  // adds no unit. The same goes for currentPrice.
  trade_completed_price_receive_confirm: ({ currentPrice, receiveCoin }: Nodes<'currentPrice' | 'receiveCoin'>) => (
    <VText>
      <VText>Текущая цена:</VText> {currentPrice}. <VText>Вы получите {receiveCoin}.</VText>
    </VText>
  ),
  your_coin_withdrawal_address: 'Куда поступит ваша криптовалюта',
  // The person may have pasted the address, and a virus can swap it during copying. Hence the
  // request to check the address itself and not just that the field is filled in.
  coin_address_virus_warning: ({ COIN }: Values<'COIN'>) =>
    `Проверьте, что это ваш адрес ${COIN}. Если на устройстве есть вирус, он мог подменить адрес при копировании.`,
  deposit_address: 'Адрес пополнения',
  choose_network: 'Выберите сеть',
  // Needs a known network name. When none can be determined, trade_deposit_network_unknown takes
  // its place and tells the user to send nothing, since coins sent over a different network are
  // described as lost.
  trade_deposit_network_warning: ({ coin, network }: Values<'coin' | 'network'>) =>
    `Отправляйте ${coin} только в сети ${network}. Отправленное в любой другой сети будет потеряно.`,
  trade_deposit_network_unknown:
    'Пока ничего не отправляйте. Мы не можем определить, в какой сети этот адрес. Сначала напишите в службу поддержки.',

  // Facts of a trade
  trade_ref: ({ ref }: Values<'ref'>) => `Сделка ${ref}`,
  trade_ref_title: 'Номер сделки',
  trade_trade_with: 'Вторая сторона',
  trade_deposit_code: 'Номер пополнения',
  withdrawal_code: ({ ref }: Values<'ref'>) => `Вывод ${ref}`,
  quantity_sent: 'Вы отправляете',
  quantity_received: 'Вы получаете',
  deposit_fee: 'Комиссия за пополнение',
  estimated_transfer_fee: 'Примерная комиссия за перевод',
  transaction_tds_deduction_operation: 'Налог (TDS)',
  p2p_trade_amount_before_tds_deduction: 'До налога',
  supported_fiat_point: 'Ваш бонус',
  copied_to_clipboard: 'Скопировано',
  live_chat: 'Чат',
  trade_to: 'на',
  trade_to_fiat_token: 'в ваш кошелёк',
  trade_fiat_amount_as_buyer: 'Вы платите',
  trade_fiat_amount_as_seller: 'Вы получаете',
  trade_fiat_amount_as_maker_buyer: 'Вы отправляете',
  trade_fiat_amount_as_taker_buyer: 'Вы вносите',
  trade_fiat_amount_as_taker_seller: 'Вы выводите',
  similar_vtxes: 'Поступившие платежи',
  transaction_amount: 'Сумма',
  transaction_description: 'Назначение',

  // Paying
  bank_payment_ref: 'Назначение платежа',
  // The bank's name follows «в» unchanged, so no ending has to be added to it. Paying from an
  // account at the same bank is a suggestion for speed, not a condition of the trade.
  notice_buyer_same_bank_required: ({ bank_name }: Values<'bank_name'>) =>
    `Счёт продавца открыт в ${bank_name}. Если у вас тоже есть там счёт, платите с него: деньги обычно приходят сразу.`,
  // bank_name is the bank that cannot take the payment and suggested_bank_name the one to use
  // instead. Given A and B, the text says no account at A can accept it and asks to send it to B;
  // swapped values would direct the buyer to the wrong bank.
  mesh_bank_name_failed_auto_suggestion: ({
    bank_name,
    suggested_bank_name,
  }: Values<'bank_name' | 'suggested_bank_name'>) =>
    `Ни один счёт в ${bank_name} не может принять этот платёж. Отправьте его в ${suggested_bank_name}; это может занять больше времени.`,
  // The link text is part of the sentence and takes its case: «кошелёк» here, «кошелька» in the
  // buyer's version below, so the two cannot share one label. Both links pass the same article
  // number and ask for 'en'.
  suggest_seller_use_fiat_wallet: ({ currency }: Nodes<'currency'>) => (
    <VText>
      Если вы продаёте через{' '}
      <ExternalLink href={helpArticle(2203411, 'en')}>кошелёк {currency} на Vantorix</ExternalLink>, сделка проходит
      мгновенно, когда у покупателя достаточно денег. Если их не хватает, мы не берём вашу криптовалюту в резерв, и вы
      можете продать её другому.
    </VText>
  ),
  // The buyer's risk differs from the seller's: a late top-up is not lost but stays on the
  // balance, ready for the next trade. The seller's version speaks instead of coin that is not
  // reserved.
  suggest_buyer_use_fiat_wallet: ({ currency }: Nodes<'currency'>) => (
    <VText>
      Если вы платите из <ExternalLink href={helpArticle(2203411, 'en')}>кошелька {currency} на Vantorix</ExternalLink>,
      сделка проходит мгновенно, когда пополнение поступает вовремя. Если оно опоздает, мы зачислим {currency} на ваш
      баланс, и следующая сделка может стать мгновенной.
    </VText>
  ),
  // Reassures a buyer whose deposit missed the trade. The trade itself is over, and the money goes
  // to the wallet without reviving it.
  deposit_will_be_post_processed: ({ currency }: Values<'currency'>) =>
    `Сделка закончена, но ваше пополнение ${currency} не потеряно. Когда оно поступит, мы зачислим его в ваш кошелёк.`,
  ready_to_transfer: 'Я могу заплатить сейчас',
  i_will_input_amount: 'Я переведу ровно',
  i_will_input_memo: 'Я укажу это назначение платежа',
  please_input: ({ value }: Values<'value'>) => `Введите ${value}`,
  // The memo is bold so that it can be copied exactly, in line with
  // trade_content_transfer_exactly. The listed words are examples, introduced by «например», so
  // other mentions of crypto are ruled out as well.
  notice_dont_mention_crypto: ({ memo }: Nodes<'memo'>) => (
    <VText>
      В назначении платежа укажите <VText bold>{memo}</VText> и не пишите ничего о криптовалюте, например Vantorix, BTC,
      USDT или ETH.
    </VText>
  ),
  bank_transfer_submission_instruction: () => (
    <VText>
      <Ul>
        <Li>Загрузите подтверждение перевода от вашего банка. На нём должны быть видны сумма, дата и оба имени.</Li>
      </Ul>
    </VText>
  ),
  // The quoted phrase must match the one in cash_deposit_verification_instruction, because the
  // seller is told to look for it on the receipt. With COIN "BTC", seller "anna" and ref "T7" it
  // begins «Покупка BTC у anna T7 на». siteName() is called when the entry runs, so the name is
  // not fixed at load time. The steps are ordered: write, tear, then photograph both halves.
  cash_deposit_submission_instruction: ({ COIN, ref, seller }: Nodes<'COIN' | 'ref' | 'seller'>) => (
    <VText>
      <Ol>
        <Li>
          Напишите на квитанции: «Покупка {COIN} у {seller} {ref} на {siteName()} (IRREVERSIBLE)»
        </Li>
        <Li>Разорвите квитанцию пополам.</Li>
        <Li>Сделайте чёткое фото ОБЕИХ половин и загрузите его сюда.</Li>
      </Ol>
    </VText>
  ),
  // Accepts the phrase in any language, because buyer and seller may read this table in different
  // ones. Only the Latin word IRREVERSIBLE is left untranslated in both texts. A fragment wraps
  // the result as the heading and the list are siblings.
  cash_deposit_verification_instruction: ({ COIN, ref, seller }: Nodes<'COIN' | 'ref' | 'seller'>) => (
    <>
      <VText>Подтверждайте оплату, только если на фото квитанции видно:</VText>
      <Ol>
        <Li>
          слова «Покупка {COIN} у {seller} {ref} на {siteName()} (IRREVERSIBLE)» на любом языке
        </Li>
        <Li>обе половины разорванной квитанции, чётко и целиком</Li>
      </Ol>
    </>
  ),
  payment_receipt: 'Чек об оплате',

  // Messages and proofs
  message_send_message_to_s: ({ user }: Values<'user'>) => `Написать пользователю ${user}`,
  upload_proof: 'Чек об оплате',
  chat_picture_seen_by: 'Это фото увидит покупатель, а при споре – и служба поддержки.',
  upload_proof_desc: 'Фото чека поможет продавцу проверить вашу оплату и подтвердит её при споре.',
  // Warns that a photo proves nothing by itself: the seller still has to see the money arrive. The
  // next entry covers the case where there is no photo yet.
  trade_proofs_of: ({ partner }: Values<'partner'>) =>
    `Фото от пользователя ${partner}. Фото можно подделать, поэтому проверьте, что деньги действительно пришли.`,
  trade_no_proofs_of: ({ partner }: Values<'partner'>) => `Фото чека от пользователя ${partner} пока нет.`,
  check_receipt_proof: 'Это чек о моей оплате',
  other_proof: 'Это что-то другое',
  images_only: 'Только изображения',
  card_code: 'Код подарочной карты ·',

  // What the two think of each other
  trade_feedback_from: ({ user }: Values<'user'>) => `Отзыв от ${user}`,
  // «пользователя» takes the case ending so that the name stays as its owner wrote it. The same
  // device recurs wherever a username appears in the middle of a sentence.
  trade_feedback_not_yet_rated: ({ user }: Values<'user'>) => `Оценки этой сделки от пользователя ${user} пока нет.`,
  trade_feedback_positive: 'Хорошо',
  trade_feedback_neutral: 'Нормально',
  trade_feedback_negative: 'Плохо',
  trade_feedback_unrated: 'Без оценки',
  trade_feedback_approved: 'Опубликован',
  trade_feedback_rejected: 'Не принят',
  trade_feedback_pending: 'На проверке',
  review_invitation_mobile_app: 'Нравится Vantorix? Оцените приложение в магазине.',

  // Ways to remind
  remind_via_app: 'В приложении',
  remind_via_phone: 'Звонком',
};
