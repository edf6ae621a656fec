/*
 * Gives the Russian words for paying a country's money in, taking it out, and earning as an agent
 * who helps others do either. Short texts with values are template functions that return strings;
 * texts with bold words, lists or separate steps are functions that return markup. No entry reads
 * another, does a sum or picks a state, so a screen combines a title, a next step and labels by
 * itself. Amounts, rates and durations have to arrive already formatted, because they are put into
 * the sentence unchanged. Several periods and limits are written out in the words, so a change to
 * such a rule means changing each sentence that states it.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { Li, Ul, VText } from '@/ui/markup';
import type { walletMoney as english } from '../en/walletMoney';

/** The wallet for a country's money: what goes in, what comes out, and who helps with both. */
export const walletMoney: Translated<typeof english> = {
  // Depositing and withdrawing a country's money
  deposit_currency: ({ currency }: Values<'currency'>) => `Внести ${currency}`,
  // The name stands after "не" in its basic form, so it needs no ending: "Другой банк, не Bank A".
  deposit_other_bank: ({ bankName }: Values<'bankName'>) => `Другой банк, не ${bankName}`,
  // No unit is added here, so the amount has to bring its own: "500 INR" gives "Внесите вместо
  // этого 500 INR.", while 500 alone would leave the currency out.
  fiat_deposit_amount_suggested: ({ suggest_amount }: Values<'suggest_amount'>) =>
    `Внесите вместо этого ${suggest_amount}.`,
  // The promise covers our own fee and leaves room for one from the sender's bank. It fits only
  // where we charge nothing for the deposit; where there are fee bands, fee_limit and
  // fee_limit_and_more word them.
  fiat_deposit_fee_notice: ({ currency }: Values<'currency'>) =>
    `Пополнение ${currency} бесплатно: Vantorix не берёт комиссию за внесение ${currency}. Ваш банк может взять небольшую комиссию за перевод.`,
  // Says that we charge nothing, so it contradicts fiat_withdrawal_costs if both are shown for the
  // same withdrawal. The adjective differs from the deposit text because "вывод" is masculine and
  // "пополнение" is neuter.
  fiat_withdrawal_fee_notice: ({ currency }: Values<'currency'>) =>
    `Вывод ${currency} бесплатен: Vantorix не берёт комиссию за вывод ${currency}. Ваш банк может взять небольшую комиссию за перевод.`,
  // The fee comes out of the amount entered and is not added on top: for 1000 with a fee of 10,
  // the reader expects 990 to arrive. Fee and amount therefore have to be in the same currency.
  fiat_withdrawal_costs: ({ fee }: Values<'fee'>) => `Вывод стоит ${fee}. Мы вычтем это из суммы.`,
  // Takes no values but is still a function, so it has to be called to get the markup. The newline
  // is written as an expression because JSX folds an ordinary line break in text into a space. The
  // refund period of 2 months is also stated in in_virtual_deposit_warning, and the two have to
  // agree.
  fiat_deposit_recommendation: () => (
    <VText>
      Каждый день к нам поступают тысячи пополнений. Чтобы мы зачислили ваше, переведите точную сумму с точно таким
      назначением платежа, как показано. Ошибка может стоить вам денег.{'\n'}Деньги с чужого банковского счёта требуют
      дополнительной проверки. Если мы не сможем подтвердить пополнение, вернём его через 2 месяца.
    </VText>
  ),
  exactly_transfer_displaying_amount: 'Переведите точно указанную сумму',
  // Goes on where the words above end.
  accurately_to_digits: ({ number_of_digits }: Values<'number_of_digits'>) =>
    `вплоть до последних цифр (${number_of_digits})`,
  transaction_not_success_due_to_not_exact_fiat_amount:
    'Переведите точную сумму, включая мелочь, чтобы мы успели обработать ваше пополнение вовремя.',
  // One word is bold in the middle of the sentence, which a plain string could not carry. The
  // spaces around the bold part share a line with it; JSX would drop them if the line were broken
  // there.
  fiat_deposit_trade_pre_completion_message: () => (
    <VText>
      Сделка завершится <VText bold>АВТОМАТИЧЕСКИ</VText>, если деньги поступят на банковский счёт в отведённое время.
    </VText>
  ),
  // The transfer methods, the minimum of 200 INR and the cost of 10 rupees are fixed in the text,
  // so these words fit deposits in Indian rupees only. The line break inside the second point is
  // harmless: JSX turns it into a single space, giving "через 2 месяца".
  in_virtual_deposit_warning: () => (
    <VText>
      <Ul>
        <Li>Платите на банковский счёт ниже только через IMPS, NEFT или RTGS.</Li>
        <Li>
          Не вносите деньги с чужого банковского счёта. Если мы не сможем подтвердить пополнение, вернём его через 2
          месяца.
        </Li>
        <Li>Вносите или выводите не меньше 200 INR.</Li>
        <Li>Каждое пополнение и каждый вывод стоят 10 рупий.</Li>
      </Ul>
    </VText>
  ),
  // The explicit space after the colon is needed because JSX drops white space at the end of a
  // line, and the payment reference would otherwise touch the colon. The reference should be
  // passed exactly as it must be typed, since the sentence asks for precisely that text.
  dont_change_prefill_memo: ({ address, content }: Nodes<'address' | 'content'>) => (
    <VText>
      Переведите деньги на счёт <VText bold>{address}</VText> с точно таким назначением платежа:{' '}
      <VText bold>{content}</VText> – и мы подтвердим пополнение автоматически.
    </VText>
  ),
  // Two separate blocks in a fragment, one for each step, with no common text element around them.
  // The space after each step number sits inside the bold part, on the same line as the words, so
  // it is kept.
  pay_qr_code_instruction: () => (
    <>
      <VText>
        <VText bold>Шаг 1: </VText>Откройте банковское приложение
      </VText>
      <VText>
        <VText bold>Шаг 2: </VText>Отсканируйте этот код или его снимок экрана. Всё заполнится само.
      </VText>
    </>
  ),
  // The address follows.
  sending_this_amount: ({ amount }: Values<'amount'>) => `Отправьте ${amount}`,
  // The currency appears twice, first naming the wallet and then as the thing paid in. A code such
  // as INR suits both places because it does not change with the grammar.
  trade_what_is_fiat_wallet_explain: ({ currency }: Values<'currency'>) =>
    `В кошельке ${currency} хранятся ваши деньги на Vantorix. Внесите ${currency} один раз – и сможете мгновенно платить и получать оплату.`,
  // Covers both cases in one text, so the caller need not know the balance: with enough currency
  // already here the coin comes at once, otherwise it comes when the deposit arrives. With BTC and
  // INR, each code appears wherever its name is needed.
  trade_fiat_wallet_when_receive_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `Если на Vantorix у вас уже достаточно ${currency}, вы сразу получите ${coin}. Если нет, пополните кошелёк ${currency} на Vantorix: вы получите ${coin}, как только поступят деньги.`,
  // Answers a buyer, so the coin is the seller's and the currency is the reader's. Swapping the
  // two values would still give a fluent sentence, but it would say the wrong side holds each one.
  trade_fiat_wallet_is_it_safe_to_buy_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `Да. На время сделки и ${coin} продавца, и ваши ${currency} находятся в резерве Vantorix. Мы подтверждаем вашу оплату и зачисляем криптовалюту в ваш кошелёк.`,
  // The seller's counterpart of the answer above: here the coin belongs to the reader and the
  // currency to the buyer. It states an order, with the buyer's currency in place first and the
  // coin handed over after that.
  trade_fiat_wallet_is_it_safe_to_sell_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `Ваши ${coin} передаются, только когда ${currency} покупателя уже на Vantorix. После этого ${currency} сразу поступают в ваш кошелёк.`,
  // The banks follow.
  fiat_wallet_sell_offer_info_description: ({ currency }: Values<'currency'>) =>
    `Деньги поступают из кошелька покупателя на Vantorix в ваш – мгновенно, если у покупателя там достаточно ${currency}. Потом их можно вывести на счёт в этих банках:`,

  // A deposit, by how it stands
  initializing_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Готовим ваше пополнение ${currency}`,
  // This title asks for action, while the ones around it report progress. It belongs with
  // fiat_deposit_next_ready or fiat_deposit_next_ready_online, which add the time limit of 10
  // minutes.
  ready_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Переведите ${currency} сейчас`,
  // Names the check only. Whether the reader has to do something is said by the next-step texts,
  // which differ between a check still running and an account whose owner is not yet proven.
  verifying_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Проверяем ваше пополнение ${currency}`,
  // The plural "Ваши" fits a currency code. A singular noun in its place, such as "рубль", would
  // not agree with it.
  awaiting_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Ваши ${currency} в пути`,
  // Both the pronoun and the verb are plural, so "Ваши INR поступили" works where a singular
  // currency name would not.
  completed_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Ваши ${currency} поступили`,
  // Held is not refused: fiat_deposit_next_locked says that the money is with us, that staff must
  // look at it first, and that the reader need do nothing.
  locked_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Ваше пополнение ${currency} задержано`,
  // The reader is told that the deposit was turned down, without the harsher word in the key.
  // fiat_deposit_next_illegal then sends them to support about the money.
  illegal_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Ваше пополнение ${currency} отклонено`,
  // Does not say that money comes back, because a cancelled deposit may never have been paid.
  // fiat_deposit_next_cancelled covers somebody who did pay.
  cancelled_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Ваше пополнение ${currency} отменено`,
  // Present tense, for a refund still under way. The title below differs only in tense, so mixing
  // up the two would report a refund as sent too early.
  refunding_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Возвращаем вам ${currency}`,
  // Past tense means that we have sent the money, not that it has landed:
  // fiat_deposit_next_refunded still allows several days for it to arrive.
  refunded_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Мы вернули вам ${currency}`,
  successful: 'Готово',
  creation_time: 'Создано',
  investment_ref: 'Номер',
  reason: 'Причина',
  trade_you_received: 'Вы получили',
  go_to_swap: 'Перейти к обмену',

  // Ordering a deposit
  fiat_deposit_how_much: 'На сколько вы хотите пополнить кошелёк?',
  fiat_deposit_fee: 'Комиссия за пополнение',
  fiat_deposit_you_send: 'Вы отправляете',
  fiat_deposit_step_pay: 'Оплата',
  // Needs both values because they do different jobs: the amount is what to pay, as in "500 INR",
  // and the currency names the wallet that receives it, as in "INR".
  fiat_deposit_method_explained: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `Дальше мы покажем, как заплатить ${amount}. После оплаты деньги обычно поступают в кошелёк ${currency} за несколько минут.`,
  // For an account number that belongs to one person. Unlike the texts for a deposit that was
  // started, it gives no amount and no time limit, so it should not be used for an account that
  // serves a single deposit.
  fiat_deposit_own_account: ({ currency }: Values<'currency'>) =>
    `Этот номер счёта принадлежит только вам. Отправленные на него деньги обычно поступают в кошелёк ${currency} за несколько минут.`,
  // A full question, to stand above a choice of accounts at one bank. The name follows "в"
  // unchanged, so it reads best in a form that needs no ending.
  fiat_deposit_from_account: ({ bankName }: Values<'bankName'>) => `С какого счёта в ${bankName} вы платите?`,
  fiat_deposit_choose_account: 'Выберите свой счёт',
  // A label rather than a question, for adding an account at the bank. It ends with the name and
  // has no closing stop.
  fiat_deposit_add_account_at: ({ bankName }: Values<'bankName'>) => `Ваш счёт в ${bankName}`,

  // A deposit: where the money is, what happens next, and when it is there
  fiat_deposit_next_pending: 'Готовим счёт для вашего платежа.',
  fiat_deposit_unfinished:
    'Это пополнение ещё открыто. Если вы пока не платили, оплатите или отмените его, прежде чем начинать новое.',
  fiat_deposit_next_ready:
    'Переведите всё одним платежом и сообщите здесь об оплате в течение 10 минут после начала или повторной попытки. Деньги обычно поступают в кошелёк через несколько минут после этого.',
  fiat_deposit_next_ready_online:
    'Заплатите в течение 10 минут после начала или повторной попытки. Деньги обычно поступают в кошелёк через несколько минут после этого.',
  fiat_deposit_next_informed: 'Ищем ваш платёж в нашем банке. Деньги обычно поступают в кошелёк за несколько минут.',
  fiat_deposit_next_verifying: 'Проверяем ваш платёж. Деньги обычно поступают в кошелёк за несколько минут.',
  fiat_deposit_next_longer: 'Деньги у нас, проверка ещё идёт. От вас ничего не требуется.',
  fiat_next_unknown:
    'Эта версия Vantorix не может показать текущий статус. Откройте последнюю версию или спросите службу поддержки.',
  fiat_deposit_next_ownership:
    'Деньги у нас. Мы проверяем ваше подтверждение. Если мы сможем его принять, деньги поступят в кошелёк.',
  fiat_deposit_next_locked:
    'Деньги у нас. Прежде чем они поступят в кошелёк, их должны проверить наши сотрудники. От вас ничего не требуется.',
  fiat_deposit_next_unproven:
    'Деньги у нас. Подтвердите, что счёт, с которого вы платили, принадлежит вам. Когда мы примем подтверждение, деньги поступят в кошелёк.',
  fiat_deposit_next_arriving: 'Деньги у нас, и мы зачисляем их в ваш кошелёк.',
  fiat_deposit_next_cancelled: 'Больше не отправляйте этот платёж. Если вы уже заплатили, напишите в поддержку.',
  fiat_deposit_next_failed:
    'Платёж к нам не поступил. Если вы уже заплатили, напишите в поддержку, прежде чем пробовать снова.',
  fiat_deposit_next_illegal: 'Мы не смогли принять этот платёж. Напишите в поддержку о своих деньгах.',
  fiat_deposit_next_refunding:
    'Деньги возвращаются тем же способом, которым вы платили. Они могут идти несколько дней.',
  fiat_deposit_next_refunded:
    'Деньги отправлены обратно тем же способом, которым вы платили. Они могут идти несколько дней.',
  fiat_deposit_step_check: 'Наша проверка',
  fiat_deposit_step_wallet: 'В кошельке',
  fiat_deposit_time: 'Прошло с начала',
  fiat_deposit_over_at: 'Закончено',
  fiat_deposit_try_less: 'У вашего банка может быть лимит на один платёж. Попробуйте сумму меньше:',
  fiat_deposit_not_found: 'Не удалось найти это пополнение. Все пополнения видны в кошельке.',

  // Where a deposit has to go
  fiat_deposit_details: 'Куда перевести деньги',
  fiat_deposit_instruction: 'Платите со счёта на своё имя.',
  deposit_stanbic_notice_message: 'Переводы в Stanbic Bank из другого банка могут идти до одного дня.',
  account_managed_by_vantorix: 'Счёт Vantorix',
  certified_bank_account: 'Проверенный банковский счёт',
  fiat_deposit_pre_credit_message:
    'Этот счёт принадлежит Vantorix. Используйте его только для этого пополнения. Каждый раз начинайте новое, чтобы мы знали, что это ваши деньги.',
  fiat_deposit_amount: 'Сумма',
  amount_must_be_exact: 'Ровно эта сумма',
  fiat_deposit_memo: 'Назначение платежа',
  transfer_with_this_content: 'Только это и ничего больше',
  fiat_deposit_confirm_amount_and_memo_instruction:
    'Сначала проверьте сумму и назначение платежа. Если что-то из них отличается, деньги могут идти несколько дней или вернуться на счёт, с которого пришли.',
  fiat_deposit_confirm_amount_instruction:
    'Сначала проверьте сумму. Если вы переведёте другую, деньги могут вернуться на счёт, с которого пришли.',
  fiat_deposit_banks_rest: 'Перевод в другой банк поздно вечером может прийти только утром.',
  fiat_deposit_scan: 'Или отсканируйте',
  fiat_deposit_show_code: 'Показать код',
  fiat_deposit_hide_code: 'Скрыть код',
  pago_movil: 'Pago móvil',
  fee_details: 'Комиссии за пополнение',
  // One band of a fee table, with both ends named: 100, 500 and 10 give "От 100 до 500: 10". The
  // words do not say which band an amount of exactly 500 falls into when the next one starts
  // there.
  fee_limit: ({ fee, from, to }: Values<'fee' | 'from' | 'to'>) => `От ${from} до ${to}: ${fee}`,
  // The open band at the top, which has no upper end: 500 and 20 give "От 500: 20". Use it instead
  // of passing an empty upper end to fee_limit, which would leave "до" with nothing after it.
  fee_limit_and_more: ({ fee, from }: Values<'fee' | 'from'>) => `От ${from}: ${fee}`,

  // Saying that it is paid, and calling it off
  fiat_deposit_confirm_money_sent: 'Оплата отправлена',
  waiting_for_approval: 'Проверяем ваш платёж',
  deposit_informed: 'Мы знаем о вашем платеже и проверяем его.',
  fiat_deposit_pay_at_partner: 'Оплатить на странице партнёра',
  fiat_deposit_cancel_now: 'Отменить пополнение',
  deposit_cancelled_successfully: 'Пополнение отменено.',
  fiat_deposit_cancel_warning:
    'Уже перевели деньги? Тогда не отменяйте: они придут быстрее, если пополнение останется открытым.',
  fiat_deposit_cancel_reason: 'Почему вы хотите отменить?',
  // The value opens the sentence, so it has to start with a capital and carry no stop. With the
  // words of sent_money it gives "Переведите деньги: только со счёта на своё имя".
  landing_explain_take_send_money: ({ send_money }: Values<'send_money'>) =>
    `${send_money}: только со счёта на своё имя`,
  // The value has the same name as the entry below, but nothing links them here: the caller passes
  // the words in. With that entry's text the result is "Сфотографируйте чек: мы можем его
  // запросить".
  landing_explain_take_payment_proof: ({ take_of_payment_proof }: Values<'take_of_payment_proof'>) =>
    `${take_of_payment_proof}: мы можем его запросить`,
  take_of_payment_proof: 'Сфотографируйте чек',
  sent_money: 'Переведите деньги',

  // The proof of a payment
  trade_submit_appendix: 'Чек об оплате',
  fiat_deposit_proof_helps: 'Расскажите, как вы платили, чтобы мы быстрее нашли ваши деньги.',
  pay_via: 'Как вы платили',
  deposit_mobile_banking: 'Мобильное приложение банка',
  deposit_ibank: 'Интернет-банк',
  deposit_mpesa: 'M-PESA',
  deposit_ussd: 'Код USSD',
  offer_payment_method_cash_deposit: 'Наличными в отделении',
  sending_account_number: 'Счёт, с которого вы платили',
  sending_phone_number: 'Номер телефона, с которого вы платили',
  image_need_to_be_crystal: 'Всё на изображении должно легко читаться.',

  // Paying through the bank itself
  stitch_payment_authorization: 'Оплатить через свой банк',
  fiat_deposit_bank_asks: 'Банк попросит вас одобрить этот платёж. Потом вы вернётесь сюда.',
  payment_authorization_has_been_successful: 'Банк одобрил платёж.',
  payment_authorization_has_failed:
    'Банк не сообщил об одобренном платеже. Прежде чем платить снова, проверьте, что деньги не списались с вашего счёта.',

  // Withdrawals
  select_withdrawal_type: 'Как вам заплатить?',
  fiat_withdrawal_add_new_account: 'Добавить банковский счёт',
  fiat_withdrawal_order_title: 'Ваш вывод',
  fiat_withdrawal_awaiting_title: 'Ожидает выплаты',
  sub_payments: 'Выплачено частями',
  fiat_withdrawal_how_much: 'Сколько вы хотите вывести?',
  fiat_withdrawal_to_account: 'На какой счёт заплатить?',
  fiat_withdrawal_choose_account: 'Выберите или добавьте счёт, на который мы заплатим.',
  // The amount is shown as it comes, so it should be what can be withdrawn now, with its currency:
  // "Доступно: 500 INR".
  fiat_withdrawal_available: ({ amount }: Values<'amount'>) => `Доступно: ${amount}`,
  fiat_withdrawal_check_note: 'Перед отправкой денег вы сможете ещё раз всё проверить.',
  fiat_withdrawal_own_name: 'Мы платим только на счета на ваше имя.',
  // One string holds all the names, so the caller joins them first: "Bank A, Bank B". An empty
  // string would leave the colon with nothing after it, so the line should be left out when there
  // is no bank to name.
  fiat_withdrawal_fastest_banks: ({ banks }: Values<'banks'>) => `Сейчас быстрее всего: ${banks}`,
  fiat_withdrawal_more_accounts: 'Другие счета',
  fiat_withdrawal_confirm_account: 'Подтвердите этот счёт, чтобы его использовать',
  fiat_withdrawal_delete_account: 'Удалить этот счёт?',
  fiat_withdrawal_check: 'Проверьте вывод',
  fiat_withdrawal_you_get: 'Вы получите',
  // The amount is part of the words for the action, so it has to match the one on the check
  // screen. Whether it is the sum before or after the fee is up to the caller.
  fiat_withdrawal_submit: ({ amount }: Values<'amount'>) => `Вывести ${amount}`,
  fiat_withdrawal_by_user: 'Пусть мне заплатит другой пользователь',
  fiat_withdrawal_by_user_explained:
    'Другой пользователь переводит вам деньги из своего банка. Вы проверяете счёт и подтверждаете, и тогда он получает ту же сумму из вашего кошелька.',
  fiat_withdrawal_next_unconfirmed:
    'Деньги отложены в вашем кошельке. Когда вы подтвердите вывод, мы найдём того, кто вам заплатит.',
  fiat_withdrawal_next_awaiting:
    'Деньги отложены в вашем кошельке. Мы ищем того, кто вам заплатит; это может занять несколько минут.',
  fiat_withdrawal_next_trade:
    'Вам платит другой пользователь. Проверьте счёт: когда деньги поступят, подтвердите это в сделке.',
  fiat_withdrawal_next_processing: 'Деньги отложены в вашем кошельке. Мы готовим перевод в ваш банк.',
  fiat_withdrawal_next_pending: 'Деньги на пути в ваш банк.',
  fiat_withdrawal_next_delivered: 'Мы перевели деньги на ваш счёт. Банк может показать их не сразу.',
  fiat_withdrawal_next_paid_by_user: 'Другой пользователь перевёл деньги на ваш счёт.',
  fiat_withdrawal_next_cancelled: 'Ничего не отправлено. Деньги снова в вашем кошельке.',
  fiat_withdrawal_next_error:
    'Заплатить на этот счёт не удалось. Деньги снова в вашем кошельке. Смените счёт, чтобы попробовать ещё раз.',
  fiat_withdrawal_next_partly: 'Часть денег отправлена, как показано ниже. Остаток снова в вашем кошельке.',
  fiat_withdrawal_next_rest:
    'Часть денег отправлена, как показано ниже. Остаток снова в вашем кошельке. Смените счёт, чтобы ещё раз отправить только остаток.',
  fiat_withdrawal_next_rest_prepared: 'Часть денег отправлена, как показано ниже. Мы готовим перевод остатка.',
  fiat_withdrawal_next_rest_pending: 'Часть денег отправлена, как показано ниже. Остаток на пути в ваш банк.',
  // The full stop is added here, so the duration must not end with one: "5 минут" works, while "5
  // мин." would give two stops. After the colon it stands in its basic form.
  fiat_withdrawal_usually: ({ duration }: Values<'duration'>) => `Обычное время до вашего банка: ${duration}.`,
  fiat_withdrawal_takes_longer: 'Это занимает больше времени, чем обычно. Если беспокоитесь, напишите в поддержку.',
  fiat_withdrawal_step_prepare: 'Подготовка',
  fiat_withdrawal_step_send: 'В пути',
  fiat_withdrawal_step_bank: 'В вашем банке',
  fiat_withdrawal_time: 'Прошло с начала',
  fiat_withdrawal_open_trade: 'Открыть сделку',
  fiat_withdrawal_not_found: 'Не удалось найти этот вывод. Все выводы видны в кошельке.',

  // Agents
  deposit_ads: 'Пополнения',
  withdrawal_ads: 'Выводы',
  total_bonus: 'Всего бонусов',
  include: 'Сюда входит:',
  volume_of_deposits: 'Пополнения, по сумме',
  volume_of_withdrawals: 'Выводы, по сумме',
  number_of_deposits: 'Пополнения, по количеству',
  number_of_withdrawals: 'Выводы, по количеству',
  transactions: 'платежи',
  // Names offers by what they do for the customer, not for the agent. A deposit offer is one where
  // the agent sells, as agency_help_deposit_how explains.
  supporting_deposit_ads: ({ currency }: Values<'currency'>) => `Объявления о пополнении ${currency}`,
  // The opposite side: in a withdrawal offer the agent buys and pays out from their own bank.
  supporting_withdrawal_ads: ({ currency }: Values<'currency'>) => `Объявления о выводе ${currency}`,
  // Takes the token and not the currency, because an agent's offer trades the token. The two may
  // look alike on screen, so passing the wrong one is easy to miss.
  please_create_fiat_ads_to_become_agent: ({ fiat_token }: Values<'fiat_token'>) =>
    `Чтобы стать агентом, создайте объявление ${fiat_token}`,
  // The text claims that the reader cancels less often but compares nothing itself. It is true
  // only when your_rate is below avg_rate, for example 2% against 6%; with the values swapped it
  // would praise somebody for the worse rate. Both rates have to bring their own percent sign.
  cpl_commission_by_months_extra_bonus_reason_cancel_rate: ({
    avg_rate,
    bonus,
    your_rate,
  }: Values<'avg_rate' | 'bonus' | 'your_rate'>) =>
    `Ещё ${bonus} за то, что вы реже отменяете сделки: ${your_rate} против ${avg_rate} в среднем`,
  // For a bonus given by hand, so there is no rate or other ground to show, only the amount.
  cpl_commission_by_months_extra_bonus_reason_manual_add: ({ bonus }: Values<'bonus'>) =>
    `Ещё ${bonus} от команды Vantorix`,
  agency_about: 'О программе',
  agency_offers: 'Мои объявления',
  agency_today: 'Сегодня',
  agency_income: 'Доход',
  agency_banks: 'Мои банки',
  agency_help_deposit: 'Помогать вносить деньги',
  // Helping with a deposit means selling: the token leaves the agent and the currency comes to the
  // agent's bank. The customer ends up with the token as wallet money.
  agency_help_deposit_how: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `Продавайте ${fiat_token} по своей цене. Покупатель платит вам ${currency} банковским переводом.`,
  agency_help_withdraw: 'Помогать выводить деньги',
  // The mirror of the deposit text: the agent gives currency from their bank and receives the
  // token. Exchanging the two values in either text would turn the trade around.
  agency_help_withdraw_how: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `Покупайте ${fiat_token} по своей цене. Вы платите продавцу ${currency} банковским переводом.`,
  agency_create_deposit_offer: 'Объявление о пополнении',
  agency_create_withdrawal_offer: 'Объявление о выводе',
  // Uses the currency because it speaks to somebody who may not know the token yet;
  // agency_landing_text then explains how the two relate.
  agency_landing_title: ({ currency }: Values<'currency'>) => `Помогайте другим вносить и выводить ${currency}`,
  // States that one token equals one unit of currency in the wallet. The later texts on earnings
  // rest on this, since an agent's gain is the distance between their price and 1.
  agency_landing_text: ({ fiat_token, currency }: Values<'fiat_token' | 'currency'>) =>
    `Агенты покупают и продают ${fiat_token}. 1 ${fiat_token} – это 1 ${currency} в кошельке Vantorix. Вы выбираете цену, а разница остаётся вам.`,
  agency_agents: 'Агенты',
  agency_deposits: 'Внесено через агентов',
  agency_withdrawals: 'Выведено через агентов',
  // The colon is part of the label, so the step's text follows without another one: 1 gives "Шаг
  // 1:".
  agency_step: ({ number }: Values<'number'>) => `Шаг ${number}:`,
  // The bank account named here is where the agent is paid, since the agent is the seller. The
  // matching withdrawal step asks for banks the agent can pay to instead.
  agency_deposit_step_1: ({ fiat_token }: Values<'fiat_token'>) =>
    `Создайте объявление о продаже ${fiat_token}, укажите свою цену и банковский счёт, на который вам платить.`,
  // The agent's own tokens are set aside before the buyer's transfer arrives, so they need to have
  // them when the trade opens.
  agency_deposit_step_2: ({ fiat_token }: Values<'fiat_token'>) =>
    `Кто-то открывает сделку по вашему объявлению. Ваши ${fiat_token} в резерве, пока вам переводят деньги.`,
  // The order matters: the agent looks at the bank account first and hands over the tokens second.
  // Turned around, the tokens would be gone before the payment was confirmed.
  agency_deposit_step_3: ({ fiat_token }: Values<'fiat_token'>) =>
    `Проверьте, что деньги на вашем банковском счёте, и затем передайте ${fiat_token}.`,
  // Here the agent buys, so the offer lists the banks they can send money to and asks for no
  // account of their own to be paid on.
  agency_withdrawal_step_1: ({ fiat_token }: Values<'fiat_token'>) =>
    `Создайте объявление о покупке ${fiat_token}, укажите свою цену и банки, в которые вы можете платить.`,
  // This time the other person's tokens are set aside, which is why the agent can send money in
  // the next step before holding them.
  agency_withdrawal_step_2: ({ fiat_token }: Values<'fiat_token'>) =>
    `Кто-то открывает сделку по вашему объявлению. Его ${fiat_token} теперь в резерве для вас.`,
  // The seller's confirmation, not the agent's transfer, is what brings the tokens over, so there
  // can be a wait between the two.
  agency_withdrawal_step_3: ({ fiat_token }: Values<'fiat_token'>) =>
    `Переведите продавцу деньги со своего банковского счёта. Когда он подтвердит получение, ${fiat_token} станут вашими.`,
  agency_what_you_get: 'Что вы получаете',
  // The gain is counted against 1 in both directions: a token sold at 1.02 or bought at 0.98
  // brings 0.02, so 100 of either bring 2. A sale below 1 or a purchase above it brings no such
  // gain.
  agency_get_difference: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `Разницу с 1 ${currency} за каждый ${fiat_token}, который вы продали дороже или купили дешевле.`,
  agency_get_points: 'Баллы за каждое пополнение и каждый вывод. От них зависит ваше место среди агентов.',
  agency_get_bonus: 'Дополнительный бонус в некоторые месяцы, например за то, что вы реже других отменяете сделки.',
  agency_read_more: 'Подробнее',
  agency_bonus_this_month: 'Дополнительный бонус в этом месяце',
  agency_no_bonus_yet: 'Дополнительного бонуса пока нет.',
  // Only the amount changes; the month is not named, so the value has to be the total of the month
  // before the current one.
  agency_bonus_last_month: ({ bonus }: Values<'bonus'>) => `Прошлый месяц: ${bonus}`,
  agency_apr: 'Примерный доход за год (APR)',
  agency_apr_needs_capital: 'Введите сумму, с которой вы работаете, чтобы увидеть оценку.',
  agency_apr_meaning:
    'Столько вы заработали бы за год, если бы каждый день был таким, как дни ниже. Может выйти больше или меньше.',
  agency_capital: 'Деньги, с которыми вы работаете',
  agency_earned: 'Заработано на ваших объявлениях',
  agency_days: 'Дни',
  agency_earned_today: 'Заработано сегодня',
  agency_nothing_today: 'Сегодня завершённых сделок пока нет.',
  // A number after a colon avoids Russian endings for ranks: 3 is shown as "3", with no suffix to
  // agree with "место".
  agency_rank: ({ rank }: Values<'rank'>) => `Ваше место среди агентов сегодня: ${rank}`,
  // The word comes before the number because Russian would otherwise need three forms: 1 балл, 2
  // балла, 5 баллов. This way one text suits every count.
  agency_points: ({ points }: Values<'points'>) => `Баллы: ${points}`,
  // For the share of points that grows with the sum: 100 INR and 2 give "Баллы за каждые 100 INR:
  // 2". The plural "каждые" fits such an amount.
  agency_points_for: ({ amount, points }: Values<'amount' | 'points'>) => `Баллы за каждые ${amount}: ${points}`,
  // The fixed share for each payment, whatever its size. It adds to the share for the sum: with 2
  // points for every 100 and 5 for the payment, a deposit of 300 earns 6 + 5 = 11.
  agency_points_for_one: ({ points }: Values<'points'>) => `Баллы за каждый платёж: ${points}`,
  agency_what_are_points: 'Что такое баллы?',
  agency_points_meaning:
    'Вы получаете баллы за каждое пополнение и каждый вывод, с которыми помогли: часть за сумму, часть за сам платёж. От них зависит ваше место среди агентов.',
  agency_by_day: 'Дни',
  agency_by_week: 'Недели',
  agency_by_month: 'Месяцы',
  agency_no_income: 'Дохода пока нет. Он начнётся с первой завершённой сделки.',
  // A withdrawal of this kind needs a buyer for the token, so the advice is to offer it for sale:
  // the reader is the seller here, and the agent would be the buyer. Both places take the token,
  // not the currency.
  withdraw_p2p_error_message: ({ fiat_token }: Values<'fiat_token'>) =>
    `Сейчас никто не покупает ${fiat_token}. Попробуйте позже или создайте своё объявление о продаже ${fiat_token}.`,

  // Before somebody uses their wallet for a country's money
  fiat_wallet_verify_phone: 'Подтвердить номер телефона',
  // Gives the reason for the phone check and promises that a single message is enough, so it suits
  // a wallet where nothing else is still needed. Where a document is wanted as well, this promise
  // would be too much.
  fiat_wallet_verify_phone_why: ({ currency }: Values<'currency'>) =>
    `Одно СМС – и вы сможете пользоваться кошельком ${currency}.`,
  fiat_wallet_verify_documents: 'Подтвердить по документу',
};
