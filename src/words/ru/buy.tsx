/*
 * Holds the Russian wording for buying and selling cryptocurrency: card payments through an
 * outside partner, quick and one-step trades, and recurring purchases. Fixed texts are plain
 * strings, while a text that takes values or contains markup is a function that has to be called
 * to get the wording. Functions typed with Values build a string with a template literal; those
 * typed with Nodes place what they are given inside VText as JSX children. The table keeps no
 * state, so entries can be read and called in any order.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { cardPartner } from '@/ui/markup/addresses';
import type { buy as english } from '../en/buy';

/**
 * The annotation ties this table to the type of the English one, which is imported as a type only,
 * so the English texts are not loaded at run time through this import. Some entries quote others:
 * recurring_buy_none_ongoing names the tab «На паузе», which is the wording of
 * recurring_buy_paused, so the two have to change together.
 */
export const buy: Translated<typeof english> = {
  // Buying with a card
  simplex_confirm_payment_redirect_simplex_body: () => (
    <VText>
      После подтверждения вы перейдёте на{' '}
      <ExternalLink href={cardPartner()} variant="simplex">
        simplex.com
      </ExternalLink>
      &nbsp;для оплаты.{'\n'}Платежи картой проводит <VText color="simplex">Simplex</VText>, отдельная платформа,
      которая принадлежит другой компании.
    </VText>
  ),
  // The wording starts with "if you have paid", so it holds whether or not the payment went
  // through. JSX drops a line break next to a tag together with the spaces around it, so the {' '}
  // is what keeps a gap before the link. The address is requested when the entry is called, not
  // when the module loads.
  you_will_receive_detail_simplex_email: () => (
    <VText>
      Если вы заплатили, вам придёт письмо от <VText color="simplex">Simplex</VText> с подробностями. Проверьте{' '}
      <ExternalLink href={cardPartner('payment-status')} variant="simplex">
        статус платежа
      </ExternalLink>
    </VText>
  ),
  you_can_contact_simplex: () => (
    <VText>
      Есть вопросы? Обратитесь в{' '}
      <ExternalLink href={cardPartner('support')} variant="simplex">
        службу поддержки Simplex
      </ExternalLink>
    </VText>
  ),

  // Quick buying and selling
  buy_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `Купить ${coin_currency}`,
  sell_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `Продать ${coin_currency}`,
  // The two amounts are separate children, so each can be bold or be an element itself. In a
  // template literal an element would turn into "[object Object]". The money comes first and the
  // coin second, the reverse of the parameter order, which does not matter because both are
  // matched by name.
  qbs_deposit_to_complete_buy_order: ({ coin_amount, fiat_amount }: Nodes<'coin_amount' | 'fiat_amount'>) => (
    <VText>
      Внесите <VText bold>{fiat_amount}</VText>, чтобы завершить покупку <VText bold>{coin_amount}</VText>
    </VText>
  ),
  // Takes just the money side, because the missing coin is not named. The sentence says "about"
  // and "at the current price", so the figure is an estimate and not a promised payout.
  qbs_deposit_to_complete_sell_order: ({ fiat_amount }: Nodes<'fiat_amount'>) => (
    <VText>
      Внесите недостающую криптовалюту и вернитесь сюда, чтобы продать. По текущей цене вы получите около{' '}
      <VText bold>{fiat_amount}</VText>.
    </VText>
  ),
  qbs_phone_number_otp_verification: ({ userPhoneNumber }: Nodes<'userPhoneNumber'>) => (
    <VText>
      Мы отправили код на <VText bold>{userPhoneNumber}</VText>. Введите его ниже, чтобы подтвердить номер.
    </VText>
  ),
  // The currency sits inside the bold part, so the whole phrase "не хватает BTC" stands out.
  // Russian needs the genitive here; a code such as BTC does not change form, but a full coin name
  // would have to arrive already declined.
  qbs_vantorix_wallet_not_enough: ({ currency }: Nodes<'currency'>) => (
    <VText>
      В вашем кошельке Vantorix <VText bold>не хватает {currency}</VText>.
    </VText>
  ),
  // The keys here are coinCurrency and formattedFiatAmount, unlike coin_currency and fiat_amount
  // above. Callers must use the exact names of each entry. The amount is shown as given, so its
  // currency sign and digit grouping must already be in place.
  you_have_deposited_to_buy_coin: ({
    coinCurrency,
    formattedFiatAmount,
  }: Nodes<'coinCurrency' | 'formattedFiatAmount'>) => (
    <VText>
      Вы внесли {formattedFiatAmount} для покупки {coinCurrency}.
    </VText>
  ),
  // Source and destination follow a dash instead of a preposition, so names can stay in their
  // basic form whatever their gender or ending.
  transfer_to_complete_purchase: ({ destination, source }: Nodes<'destination' | 'source'>) => (
    <VText>
      Переведите деньги: откуда – <VText bold>{source}</VText>, куда – <VText bold>{destination}</VText>. Тогда покупка
      завершится.
    </VText>
  ),
  transaction_only_accept_coin_currency: ({ coin }: Nodes<'coin'>) => (
    <VText>
      Для этой операции отправляйте только <VText bold>{coin}</VText>.
    </VText>
  ),
  // Describes a rule that the purchase process has to match: too little money means nothing is
  // bought and the plan is paused. If that behaviour changes, this sentence must change too.
  recurring_buy_payment_info: ({ sourceCoin }: Values<'sourceCoin'>) =>
    `Каждая покупка оплачивается из вашего кошелька ${sourceCoin}. Если в нём не хватает денег, ничего не покупается, а регулярная покупка приостанавливается.`,

  // Buying and selling in one step
  buy_sell_crypto_directly_with_vantorix: 'Покупайте и продавайте криптовалюту напрямую у Vantorix',
  excellent_speed_secured_transaction: 'За секунды, и сначала вы проверяете цену',
  trade_directly_with_vantorix: 'Сделки напрямую с Vantorix.',
  vantorix_express_recent_orders: 'Недавние заявки',
  no_orders: 'Заявок пока нет.',
  express_note: 'Вы заключаете сделку напрямую с Vantorix, за секунды, с тем, что есть в вашем кошельке.',
  express_history: 'История',
  express_buy_at: ({ coin }: Values<'coin'>) => `Цена покупки 1 ${coin}`,
  express_sell_at: ({ coin }: Values<'coin'>) => `Цена продажи 1 ${coin}`,
  express_pay: 'Хочу заплатить',
  express_give: 'Хочу продать',
  express_get: 'Получу около',
  express_returned: ({ coin }: Values<'coin'>) => `Ваши ${coin} снова в кошельке.`,
  express_in_wallet: ({ amount }: Values<'amount'>) => `Доступно: ${amount}.`,
  express_deposit_rest: 'Не хватает? Внесите остаток на следующем шаге.',
  // The text itself says that the fee is included, so the price passed in must already contain it;
  // nothing is added here.
  express_price: ({ price }: Values<'price'>) => `${price}, с комиссией`,
  // The amount is what the customer spends, as in "Купить на R500". In the sell entry below it is
  // what the customer gives up, as in "Продать 0.01 BTC". Swapping the two would reverse the
  // meaning.
  express_buy_for: ({ amount }: Values<'amount'>) => `Купить на ${amount}`,
  express_sell_amount: ({ amount }: Values<'amount'>) => `Продать ${amount}`,
  express_before_confirm: 'Перед подтверждением вы ещё раз увидите цену.',
  // Expects a bare positive number, because both the percent sign and the word "worse" are in the
  // text: 1.5 gives "хуже на 1.5%", while -1.5 would read as worse by a negative amount.
  express_price_impact: ({ percentage }: Values<'percentage'>) =>
    `При этой сумме цена хуже на ${percentage}%. При меньшей цена лучше.`,
  express_quota: 'Ваши лимиты',
  express_quota_day: 'За 24 часа',
  express_quota_month: 'За 30 дней',
  express_quota_verify:
    'Это больше, чем можно купить или продать, пока мы не знаем, кто вы. Подтвердите личность, чтобы повысить лимиты.',
  express_quota_waiting:
    'Это больше, чем можно купить или продать, пока мы проверяем ваш документ. Выберите меньшую сумму или вернитесь, когда его подтвердят.',
  express_quota_reached: 'Это больше, чем сейчас позволяют ваши лимиты. Выберите меньшую сумму.',
  express_change_amount: 'Изменить сумму',
  express_price_with_fee: 'Цена с комиссией',
  qbs_document_verification: 'Подтвердите личность',

  // The card partner's form
  simplex_form_info_title: 'Об этой покупке',
  simplex_seller: 'Продавец',
  simplex_limit_range: ({ max, min }: Values<'max' | 'min'>) => `от ${min} до ${max}`,
  simplex_you_pay: 'Вы платите',
  simplex_you_get: 'Вы получаете',
  simplex_confirm_title: 'Проверьте покупку',
  simplex_email: 'Ваша почта',
  limit_amount: 'Лимит',
  payment_methods: 'Способы оплаты',
  what_you_can_do_next: 'Что будет дальше',
  back_to_home: 'На главную',

  // Recurring buys
  create_recurring_buy: 'Настроить регулярную покупку',
  edit_recurring_buy: 'Изменить регулярную покупку',
  confirm_to_create_recurring_buy_schedule: 'Включить эту регулярную покупку?',
  confirm_to_edit_recurring_buy_schedule: 'Сохранить эти изменения?',
  create_recurring_buy_schedule_success: 'Регулярная покупка включена.',
  edit_recurring_buy_schedule_success: 'Регулярная покупка изменена.',
  amount_per_period: 'Сумма каждой покупки',
  minimum: 'Минимум:',
  frequency: 'Как часто',
  daily: 'Каждый день',
  weekly: 'Каждую неделю',
  monthly: 'Каждый месяц',
  day_of_week: 'День недели',
  monday: 'Понедельник',
  tuesday: 'Вторник',
  wednesday: 'Среда',
  thursday: 'Четверг',
  friday: 'Пятница',
  saturday: 'Суббота',
  sunday: 'Воскресенье',
  local_time: 'ваше местное время',
  recurring_buy_time_warning: 'Покупка может пройти на несколько минут позже указанного часа.',
  recurring_buy_price_note:
    'Каждая покупка проходит по рыночной цене на тот момент. Комиссия уже включена в сумму и к тому времени может измениться.',
  buying_history: 'Прошлые покупки',
  recurring_buy_schedule_history_empty: 'Покупок пока не было. Каждая появится здесь, когда пройдёт.',

  // What a recurring buy does
  recurring_buy_intro:
    'Мы покупаем за вас каждый день, неделю или месяц. Приостановить или остановить это можно в любой момент.',
  recurring_buy_none_ongoing: 'Сейчас регулярных покупок нет. Приостановленные – на вкладке «На паузе».',
  recurring_buy_none_paused: 'Приостановленных регулярных покупок нет.',
  recurring_buy_none_cancelled: 'Остановленных регулярных покупок нет.',
  recurring_buy_coin: 'Монета',
  recurring_buy_every_day: ({ time }: Values<'time'>) => `Каждый день в ${time}`,
  // The day follows a colon, so the weekday names from this table fit without being declined:
  // "Каждую неделю: Среда, 09:00".
  recurring_buy_every_week: ({ day, time }: Values<'day' | 'time'>) => `Каждую неделю: ${day}, ${time}`,
  // Here the day is a bare number and the ordinal ending is added by the text: 5 and 09:00 give
  // "Каждый месяц, 5-го числа в 09:00". A weekday name or a number with its own ending would not
  // fit.
  recurring_buy_every_month: ({ day, time }: Values<'day' | 'time'>) => `Каждый месяц, ${day}-го числа в ${time}`,
  recurring_buy_next: 'Следующая покупка',
  recurring_buy_spent: 'Всего потрачено',
  recurring_buy_bought: 'Всего куплено',

  // How it stands, and what can be done about it
  recurring_buy_ongoing: 'Активные',
  recurring_buy_paused: 'На паузе',
  recurring_buy_cancelled: 'Остановленные',
  recurring_buy_pause: 'Приостановить',
  recurring_buy_resume: 'Возобновить',
  recurring_buy_cancel: 'Остановить',
  recurring_buy_leave: 'Оставить как есть',
  recurring_buy_pause_question: 'Приостановить эту регулярную покупку?',
  recurring_buy_resume_question: 'Возобновить эту регулярную покупку?',
  recurring_buy_cancel_question: 'Остановить эту регулярную покупку?',
  recurring_buy_pause_effect: 'Ничего не будет покупаться, пока вы её не возобновите.',
  recurring_buy_resume_effect: 'Мы снова начнём покупать со следующей даты. Пропущенное позже не покупается.',
  recurring_buy_cancel_effect:
    'Больше ничего не будет покупаться. То, что у вас есть, останется в кошельке. Отменить это нельзя.',
  confirm_to_pause_recurring_buy_schedule_success: 'Регулярная покупка приостановлена',
  confirm_to_resume_recurring_buy_schedule_success: 'Регулярная покупка снова работает',
  confirm_to_cancel_recurring_buy_schedule_success: 'Регулярная покупка остановлена',
};
