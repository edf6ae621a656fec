/*
 * Holds the Russian texts of a coin and fiat wallet: balances, deposits, withdrawals, saved
 * addresses, history, fees and the errors of amount forms. A text with nothing to fill in is a
 * plain string, and one that depends on runtime data is an arrow function taking a single object
 * of named arguments. Functions typed with Values build a string from a template literal, while
 * those typed with Nodes return a VText element because they place their argument inside markup.
 * Nothing here formats, rounds or checks an argument, so the caller must pass it ready for
 * display. The table keeps no state and its members don't call one another.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { VText } from '@/ui/markup';
import type { wallet as english } from '../en/wallet';

/**
 * The annotation ties this table to the type of the English one, so look there before renaming a
 * key or an argument. Reading typeof from a type-only import works because just the type is
 * needed, and that import is erased, so it doesn't load the English texts. The alias english
 * avoids a clash with the wallet exported here. Some keys hold the same text, such as wallets and
 * dashboard_menu_wallet; changing one leaves the other as it is.
 */
export const wallet: Translated<typeof english> = {
  // Wallets and their actions
  wallets: 'Кошельки',
  dashboard_menu_wallet: 'Кошельки',
  coin_name: 'Валюта',
  action: 'Действие',
  available: 'Доступно',
  frozen: 'В резерве',
  detail: 'Подробности',
  dashboard_swap: 'Обменять',
  supply: 'Дать в долг',
  mine_kovra: 'Майнить',
  rewards: 'Награды',
  amount_other_coin: 'Выбрать другую монету',
  view_balance: 'К балансу',
  hide_zero_balances: 'Скрыть пустые',
  swap_to: 'Обменять на',
  wallet_all_coins: 'Все монеты',
  wallet_total: 'Общий баланс',
  wallet_own_offers: 'Мои объявления',
  wallet_other_coin: 'Показать в другой монете',
  wallet_show_balances: 'Показать балансы',
  wallet_hide_balances: 'Скрыть балансы',
  wallet_last_day: 'За последние 24 часа:',
  wallet_liability: 'Ваш долг',
  wallet_nothing_yet: 'Здесь пока ничего нет. Купленная или полученная криптовалюта появится здесь.',
  wallet_buy_first: 'Купить первую криптовалюту',
  wallet_none_found: 'Подходящей валюты нет',
  wallet_not_loaded: 'Не удалось загрузить ваши балансы. Проверьте соединение и попробуйте ещё раз.',
  wallet_partly_loaded:
    'Загрузились не все балансы, поэтому мы не можем показать общий. Попробуйте ещё раз через минуту.',
  wallet_prices_missing: 'Не хватает некоторых текущих цен, поэтому мы не можем показать общий баланс.',
  // For balances that are on screen but old, unlike wallet_not_loaded, where there are none to
  // show. The time follows "на" in the sense of "as of", so '14:05' gives "Балансы на 14:05."
  wallet_not_current: ({ time }: Values<'time'>) => `Балансы на ${time}. Более новые загрузить не удалось.`,
  // The coin follows the noun without being declined, which suits a ticker: 'BTC' gives "Недавние
  // адреса BTC". A full Russian coin name would need a case ending that nothing here adds. The
  // same holds for the other texts that take a coin.
  recent_coin_addresses: ({ coin }: Values<'coin'>) => `Недавние адреса ${coin}`,
  coin_detail_project: 'Перейти к проекту',
  coin_detail_learn_and_earn: 'Учитесь и зарабатывайте:',
  account_verification_is_required_to_use_fiat: ({ currency }: Values<'currency'>) =>
    `Подтвердите личность, чтобы пользоваться кошельком ${currency}.`,
  // JSX drops the whitespace around a line break next to a tag, so the explicit {' '} is what
  // keeps a space between "написали" and the bold phrase. The guillemets sit inside the bold
  // element and are added here, so the phrase has to come without quotes of its own.
  request_unblock_balance_message: ({ handWrittenContent }: Nodes<'handWrittenContent'>) => (
    <VText>
      Чтобы разблокировать баланс, сделайте селфи с документом и листом бумаги, на котором вы от руки написали{' '}
      <VText bold>«{handWrittenContent}»</VText>.
    </VText>
  ),
  unblock_title: 'Разблокировать баланс',
  unblock_selfie_required: 'Добавьте селфи.',
  unblock_note: 'Что ещё нам нужно знать? (необязательно)',
  unblock_send: 'Отправить запрос',
  unblock_sent: 'Ваш запрос получен. Мы посмотрим фото и напишем вам на почту.',

  // Money of countries
  money_vnd: 'Вьетнамский донг',
  money_ngn: 'Нигерийская найра',
  money_zar: 'Южноафриканский рэнд',
  money_kes: 'Кенийский шиллинг',
  money_ves: 'Венесуэльский боливар',
  money_inr: 'Индийская рупия',
  money_idr: 'Индонезийская рупия',
  money_php: 'Филиппинское песо',
  money_khr: 'Камбоджийский риель',
  money_lak: 'Лаосский кип',
  money_thb: 'Тайский бат',
  money_gbp: 'Британский фунт',
  money_usd: 'Доллар США',

  // Deposit coins
  deposit_network_notice:
    'Выберите сеть, из которой отправляете. Криптовалюта, отправленная в любой другой сети, будет потеряна.',
  withdrawal_network_notice: 'Выберите сеть, которую поддерживает адрес получателя.',
  deposit_network_question: 'В какой сети вы отправляете?',
  deposit_same_network:
    'В кошельке, из которого отправляете, выберите эту же сеть. Криптовалюта, отправленная в любой другой сети, будет потеряна.',
  // Speaks of "this network" but receives just the coin, so the network has to be clear from the
  // surrounding screen. This is the case of an address that doesn't exist yet; a failed load has
  // its own text, deposit_address_not_loaded.
  deposit_no_address: ({ coin }: Values<'coin'>) => `У вас ещё нет адреса ${coin} в этой сети.`,
  deposit_address_not_loaded: 'Не удалось загрузить ваш адрес. Попробуйте ещё раз чуть позже.',
  // The coin follows the plural "ваши", and the next sentence refers back to it with the plural
  // "Они". Changing one of the two means changing the other.
  deposit_is_watched: ({ coin }: Values<'coin'>) =>
    `Мы ждём ваши ${coin}. Они появятся в кошельке автоматически, поэтому страницу можно закрыть.`,
  // The amount opens the sentence and no unit is added, so it must bring its coin: '0.5 BTC' gives
  // "0.5 BTC в пути." At this stage the network is still confirming; deposit_has_arrived is the
  // text for credited money.
  deposit_on_its_way: ({ amount }: Values<'amount'>) => `${amount} в пути. Сеть подтверждает перевод.`,
  // Putting the amount after a colon lets "Зачислено" stay the same for any number or coin. '0.5
  // BTC' gives "Зачислено в ваш кошелёк: 0.5 BTC."
  deposit_has_arrived: ({ amount }: Values<'amount'>) => `Зачислено в ваш кошелёк: ${amount}.`,
  your_deposits: 'Ваши пополнения',
  coin_address_of: ({ coin }: Values<'coin'>) => `Ваш адрес ${coin}`,
  // Names the network as well, because one coin can exist on several networks and an address is
  // tied to the one shown. 'ETH' and 'Ethereum' give "Ваш адрес ETH в сети Ethereum". Use
  // coin_address_of where the network isn't to be named.
  coin_address_on: ({ coin, network }: Values<'coin' | 'network'>) => `Ваш адрес ${coin} в сети ${network}`,
  copy_address: 'Скопировать адрес',
  create_address: 'Создать адрес',
  new_address: 'Новый адрес',
  old_addresses_work: 'Ваши прежние адреса продолжают работать.',
  scan_address_elsewhere: 'Отправляете с другого устройства? Отсканируйте этот код там.',
  destination_tag_needed:
    'В кошельке, из которого отправляете, укажите этот номер как тег (tag) или memo. Без него криптовалюта не дойдёт.',
  // A short label without a full stop. The unit must be part of min, as in '0.001 BTC'.
  network_min_deposit: ({ min }: Values<'min'>) => `Не меньше ${min}`,
  network_fee: ({ fee }: Values<'fee'>) => `Комиссия: ${fee}`,
  network_closed: 'Сейчас недоступна',
  network_of_other_address: 'Адрес не из этой сети',
  your_coin_wallet: ({ coin }: Values<'coin'>) => `Ваш кошелёк ${coin}`,
  // The minimum appears twice but comes from one argument, so the two figures can't disagree. The
  // text warns that a smaller sum is neither credited nor returned, so a wrong value here could
  // cost the reader money. The line break before "возвращена" collapses to a single space in JSX,
  // so no {' '} is needed there.
  deposit_min: ({ min }: Nodes<'min'>) => (
    <VText>
      Внесите не меньше <VText bold>{min}</VText>. Сумма меньше <VText bold>{min}</VText> не будет ни зачислена, ни
      возвращена.
    </VText>
  ),
  cancel_withdrawal: 'Отменить вывод',
  cancel_withdrawal_question: 'Отменить этот вывод?',
  cancel_withdrawal_result: 'То, что ещё не отправлено, останется в кошельке и снова будет доступно.',
  cancel_withdrawal_confirm: 'Отменить вывод',
  cancel_withdrawal_keep: 'Не отменять',
  no_deposits: 'Пополнений пока нет',
  to: 'На',
  created_at: 'Дата',

  // Withdraw coins
  withdraw_to_address: 'На адрес',
  withdraw_to_address_description: 'Ваш кошелёк в другом месте или чужой',
  withdraw_to_user: 'Пользователю Vantorix',
  withdraw_to_user_description: 'По имени пользователя, мгновенно и бесплатно',
  withdraw_coin_title: ({ coin }: Values<'coin'>) => `Вывести ${coin}`,
  address: 'Адрес',
  destination_tag: 'Тег (memo)',
  fee: 'Комиссия',
  fees_free: 'бесплатно',
  // The argument is COIN in capitals, unlike coin in the neighbouring texts. Names match by exact
  // case, so an object with just coin would leave it undefined and print "Комиссия за вывод
  // (undefined)".
  withdrawal_fee: ({ COIN }: Values<'COIN'>) => `Комиссия за вывод (${COIN})`,
  button_submit: 'Продолжить',
  network_auto_match_notice: 'Мы определили сеть этого адреса.',
  network_manual_match_required: 'Выберите сеть этого адреса. Если не уверены, спросите получателя.',
  network_restricted_messsage: 'Эта сеть сейчас недоступна. Выберите другую или попробуйте позже.',
  network_congestion_exclamation: 'Сеть перегружена',
  network_congestion_warning: 'Криптовалюта может идти несколько часов.',
  i_got_it: 'Понятно',
  withdrawal_you_receive: 'Получатель получит',
  withdraw_to: 'Куда',
  receiver_name: 'Получатель',
  receiver_name_not_found: 'По этому адресу никто не найден. Проверьте его и попробуйте ещё раз.',
  donate_message_title: 'Сообщение',
  donate_phone_number_warning: 'Проверьте номер телефона. Владелец этого номера сможет забрать криптовалюту.',
  do_not_withdraw_to_crowdfund_or_ico:
    'Не отправляйте криптовалюту напрямую на краудфандинг или продажу токенов. Вы не получите их токены.',
  dashboard_wallets_coin_withdraw_confirm_yes: 'Подтвердить',
  withdrawal_what_follows: 'Дальше мы можем попросить код. Если не попросим, криптовалюта уйдёт сразу.',
  disclaimer: 'Обратите внимание',
  derivative_disclaimer_body:
    'Вы отправляете криптовалюту на стороннюю биржу деривативов. Вы можете потерять всё, что туда внесёте, и Vantorix не сможет это вернуть.',
  derivatives_disclaimer_read_and_agreed: 'Прочитано, я принимаю риск',
  give_coin_gift_req_success: 'Подарок отправлен.',
  lucky_gift_not_confirmed_warning: 'Подарок отправится только после вашего подтверждения',
  withdraw_to_any_address: 'Любой адрес',
  withdraw_to_derivatives: 'Биржа деривативов',
  withdraw_lucky_money: 'Подарок',
  withdraw_voucher: 'Ваучер',
  withdraw_voucher_description: 'Мы пришлём вам код на почту. Кто его введёт, тот получит криптовалюту.',
  withdrawal_address_paste: 'Вставьте или отсканируйте адрес',
  withdrawal_network_missing: 'Выберите сеть.',
  withdrawal_saved_address_missing: 'Выберите один из сохранённых адресов.',
  // Names the coin because an address refused for one coin may be valid for another. The advice
  // covers both an address that was cut short and one that is simply the wrong kind.
  withdrawal_address_wrong: ({ coin }: Values<'coin'>) =>
    `Мы не можем отправить ${coin} на этот адрес. Проверьте, полный ли он, или укажите другой.`,
  withdrawal_address_not_as_pasted: 'Это не тот адрес, который вы вставили. Вы вставили:',
  withdrawal_address_restore: 'Взять этот адрес',
  withdrawal_other_address: 'Другой адрес',
  withdrawal_save_address: 'Сохранить этот адрес',
  // Here most is a bare number and the currency is added after it: '2' and 'ETH' give "Можно
  // отправить до 2 ETH." A value that already carries its unit would show the unit twice.
  withdrawal_amount_too_large: ({ most, currency }: Values<'most' | 'currency'>) =>
    `Можно отправить до ${most} ${currency}.`,
  // For a balance too small to withdraw at all, where asking for a smaller amount would be no
  // help. The units are handled differently: currency is added after most, but nothing is added
  // after minimum. So most '5', currency 'ETH' and minimum '10 ETH' give "Можно отправить до 5
  // ETH. Вывести можно не меньше 10 ETH."
  withdrawal_most_below_minimum: ({ most, currency, minimum }: Values<'most' | 'currency' | 'minimum'>) =>
    `Можно отправить до ${most} ${currency}. Вывести можно не меньше ${minimum}.`,
  // Takes what remains of the 24-hour limit, not the limit itself. With a limit of 1000 USD and
  // 400 USD already used, left should be '600 USD'. It must include its currency, as none is
  // added.
  withdrawal_over_daily_limit: ({ left }: Values<'left'>) =>
    `На каждые 24 часа действует лимит. Сейчас вы ещё можете отправить криптовалюту на сумму ${left}.`,
  // Repeats the second sentence of withdrawal_most_below_minimum, without the sendable maximum.
  // Keep the wording of the two the same when editing either.
  withdrawal_least: ({ minimum }: Values<'minimum'>) => `Вывести можно не меньше ${minimum}.`,
  withdrawal_needs_phone_number: 'Он нужен, чтобы отправлять криптовалюту. Это займёт минуту.',
  withdrawal_left_today: 'Осталось от лимита на 24 часа',
  receiver_is_you: 'Это вы. Укажите кого-нибудь другого.',
  withdrawal_arrives: 'Поступит',
  // The time follows "до" and marks the end of the pause, so it has to be the moment when sending
  // works again, not the moment of the change. The pause covers withdrawing and sending alike.
  money_stopped: ({ time }: Values<'time'>) =>
    `Изменилось то, что защищает ваш аккаунт. Для безопасности вы ничего не сможете вывести или отправить до ${time}.`,
  withdrawal_checked_again: 'Перед отправкой вы сможете ещё раз всё проверить.',
  withdrawal_limits: 'Лимиты',
  withdrawal_limits_text: 'На адрес нужно отправить не меньше этой суммы. При отправке людям минимума нет.',
  destination_tag_wrong: 'Такого тега не бывает. Это число не больше 4294967295.',
  withdrawal_without_tag:
    'Тег (memo) не указан. Если вы получили его вместе с адресом, вернитесь и введите его, иначе криптовалюта может быть потеряна.',
  scan_address: 'Сканировать QR-код',
  scan_address_guide: 'Наведите камеру на QR-код адреса.',
  // The present tense "есть" has no gender in Russian, so the sentence fits any user without
  // knowing more than the username.
  receiver_found: ({ username }: Values<'username'>) => `${username} есть на Vantorix.`,
  receiver_username_unknown: 'Такого имени пользователя нет. Уточните его у получателя.',
  receiver_username_wrong: 'Введите имя пользователя получателя.',
  receiver_phone_number_wrong: 'Введите номер телефона полностью.',
  receiver_username_or_email: 'Имя пользователя или почта',
  receiver_username_or_email_wrong: 'Введите имя пользователя или почту получателя.',

  // Coins that were sent
  sent_coin_unconfirmed_note:
    'Пока вы не подтвердите, из кошелька ничего не уйдёт. Если не подтвердить за 30 минут, вывод отменится.',
  sent_coin_signing: 'Отправляется',
  sent_coin_signing_note: 'Мы передаём вашу криптовалюту в сеть.',
  sent_coin_on_its_way: 'В пути',
  sent_coin_on_its_way_note: 'Сеть подтверждает перевод. Страницу можно закрыть.',
  sent_coin_arrived: 'Отправлено',
  sent_coin_back_note: 'Криптовалюта снова в вашем кошельке.',
  sent_gift_waits: 'Подарок ждёт получателя',
  sent_gift_waits_note: 'Если за неделю после отправки его никто не заберёт, криптовалюта вернётся к вам.',
  sent_gift_claimed: 'Получен',
  sent_gift_unclaimed: 'Не получен',
  sent_coin_total: 'Спишется из кошелька',
  sent_coin_hash: 'Транзакция',

  // Saved addresses
  manage_saved_addresses: 'Управлять сохранёнными адресами',
  create_saved_address: 'Сохранить адрес',
  create_saved_address_successfully: 'Адрес сохранён.',
  // This argument is address_name, while the question before deletion, saved_address_delete_text,
  // takes name for the same label. The guillemets are added here, so the label is passed without
  // quotes.
  delete_saved_address_successfully: ({ address_name }: Values<'address_name'>) => `Адрес «${address_name}» удалён.`,
  saved_addresses_none: 'Для этой монеты у вас пока нет сохранённых адресов.',
  saved_address_code: 'Чтобы сохранить адрес, введите код из приложения-аутентификатора',
  saved_address_wrong_code: 'Код неверный, поэтому адрес не сохранён.',
  saved_address_failed:
    'Не удалось сохранить адрес. На отправку криптовалюты это не влияет. Проверьте в разделе Настройки > Сохранённые адреса.',
  saved_address_coin: 'Монета',
  saved_address_choose_coin: 'Выберите монету',
  saved_address_name: 'Название',
  saved_address_name_example: 'Например, Мой второй кошелёк',
  saved_address_tag_info:
    'Вместе с адресом вы получили тег (memo)? Введите его здесь, иначе криптовалюта может быть потеряна.',
  saved_address_delete: 'Удалить этот адрес?',
  // The case ending is carried by "Адреса", so the quoted label stays as the user wrote it: 'Дом'
  // gives "Адреса «Дом» больше не будет в вашем списке." The last sentence matters because
  // removing a saved address doesn't recall coins already on their way.
  saved_address_delete_text: ({ name }: Values<'name'>) =>
    `Адреса «${name}» больше не будет в вашем списке. То, что уже в пути, дойдёт.`,
  saved_address_every_coin: 'Все монеты',
  universal_address_title: 'Один адрес для всех монет его сети',
  universal_address_content:
    'Этот адрес будет доступен для каждой монеты его сети. Перед отправкой убедитесь, что эту монету там можно получить.',
  withdrawal_whitelist: 'Вывод только на сохранённые адреса',
  withdrawal_whitelist_on:
    'Когда это включено, криптовалюту можно вывести только на ваши сохранённые адреса, а подарки отправлять нельзя.',
  withdrawal_whitelist_off: 'Когда это выключено, криптовалюту можно вывести на любой адрес.',
  withdrawal_whitelist_reason:
    'Когда это включено, даже тот, кто проникнет в ваш аккаунт, не сможет отправить криптовалюту на свой адрес.',
  withdrawal_whitelist_more: 'Что изменится?',
  withdrawal_whitelist_setting_notice_title: 'Когда это включено:',
  withdrawal_whitelist_setting_notice_message_1: 'Вывести криптовалюту можно только на сохранённые адреса.',
  withdrawal_whitelist_setting_notice_message_2:
    'В течение 24 часов после сохранения нового адреса нельзя выводить и отправлять деньги и криптовалюту.',

  // History
  coin_wallet_deposit: 'Пополнения',
  coin_wallet_withdrawal: 'Выводы',
  coin_withdrawal: 'Выводы',
  coin_gift: 'Подарки',
  changes: 'Операции',
  latest_deposits_and_withdrawals: 'Поступления и списания',
  no_changes: 'Операций пока нет',
  // The argument is typed with Nodes and placed as a child, so the file type can be an element and
  // not just text. With 'CSV' it reads "Всё в CSV".
  download_all_withdrawals: ({ downloadType }: Nodes<'downloadType'>) => <VText>Всё в {downloadType}</VText>,
  // The narrower choice next to download_all_withdrawals: just the finished withdrawals. It takes
  // the same argument, so a caller can handle both alike.
  download_completed_withdrawals: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Только завершённое в {downloadType}</VText>
  ),
  withdrawal_completion_time: 'Заняло времени:',
  withdrawal_processing_time: 'Прошло времени:',
  no_coin_withdrawals: 'Выводов пока нет',
  no_coin_gifts: 'Подарков пока нет',
  // The colon keeps the receiver in its basic form, so a username, an address or a phone number
  // all fit without declension.
  history_sent_to: ({ receiver }: Values<'receiver'>) => `Получатель: ${receiver}`,
  history_file_requested: 'Мы отправляем файл вам на почту.',
  history_change_account: 'Сменить счёт',
  fiat_deposit_ownership_proof_dialog_title: 'Подтвердить, что это ваш счёт',
  fiat_deposit_ownership_proof_instruction:
    'Запишите короткое видео банковского приложения, где видны ваше имя и этот платёж.',
  add_ownership_proof_success_notice:
    'Видео получено, мы его проверяем. Что будет дальше, видно на странице пополнения.',
  transaction_trade_operation: 'Сделка P2P',
  transaction_fiat_withdrawal_operation: 'Вывод',
  transaction_deposit_fiat_operation: 'Пополнение',
  transaction_trade_brought: 'Зачислено в кошелёк',
  transaction_coin_withdrawal_operation: 'Вывод криптовалюты',
  transaction_coin_deposit_operation: 'Пополнение криптовалютой',
  transaction_coin_gift_operation: 'Подарок в криптовалюте',
  transaction_amm_order_operation: 'Обмен',
  transaction_instant_order_operation: 'Обмен',
  transaction_limit_order_operation: 'Обмен по вашей цене',
  transaction_add_liquidity_operation: 'Внесено в пул',
  transaction_remove_liquidity_operation: 'Выведено из пула',
  transaction_lending_supply_operation: 'Дано в долг через пул',
  transaction_lending_borrow_operation: 'Заём из пула',
  transaction_lending_withdraw_operation: 'Выведено из кредитного пула',
  transaction_lending_repay_operation: 'Погашение займа',
  transaction_open_investment_operation: 'Инвестиция открыта',
  transaction_close_investment_operation: 'Инвестиция закрыта',
  transaction_earn_deposit_operation: 'Внесено в фонд',
  transaction_earn_withdrawal_operation: 'Выведено из фонда',
  transaction_came_back: 'Снова в кошельке',
  transaction_fixed_loan_operation: 'Заём',
  transaction_fixed_loan_collateral_operation: 'Залог по займу',
  transaction_fixed_loan_repayment_operation: 'Погашение займа',
  transaction_fixed_loan_liquidation_operation: 'Залог продан',
  transaction_agency_bonus_operation: 'Бонус агента',
  transaction_cashback_operation: 'Кешбэк',
  transaction_nft_purchase_operation: 'Покупка NFT',
  transaction_mining_operation: 'Намайнено KOVRA',
  transaction_mission_operation: 'Задание',
  transaction_referral_reward_operation: 'Награда за приглашение',
  transaction_lae_course_operation: 'Награда за курс',
  transaction_lae_credit_operation: 'Обмен баллов',
  received_charge: 'Платёж получен',
  paid_charge: 'Платёж отправлен',

  // Fees
  fees_of_trade: 'Комиссия за сделку',
  fees_in_price: 'Цены, которые вы видите, уже её включают.',
  fees_swap_at_market_price: 'Обмен по рыночной цене',
  fees_swap_at_own_price: 'Обмен по вашей цене',
  fees_swap_note: 'Вы видите комиссию до подтверждения обмена.',
  fees_minimum: 'Минимум',
  fees_none: 'Бесплатно',
  deposit_or_withdraw_coin: 'Пополнение и вывод криптовалюты',
  deposit_or_withdraw_fiat: 'Пополнение и вывод –',
  deposit_fee_each_coin: 'Комиссии за пополнение',
  withdrawal_fee_each_coin: 'Комиссии за вывод',
  withdraw_fee: 'Комиссия за вывод',
  withdrawal_fee_varies_by_blockchain_networks_status: 'Комиссии зависят от загрузки каждой сети.',
  // Warns of a fee charged by the reader's bank, apart from the wallet's own. Because fiat stands
  // uninflected after "перевод", a currency code such as 'KES' fits.
  deposit_fee_note: ({ fiat }: Values<'fiat'>) => `Ваш банк может взять свою комиссию за перевод ${fiat}.`,

  // The wallet for a country's money
  deposit_fiat_title: ({ currency }: Values<'currency'>) => `Пополнение ${currency}`,
  withdraw_fiat_title: ({ currency }: Values<'currency'>) => `Вывод ${currency}`,
  // The country comes after a colon because a Russian country name would change its ending after
  // "в". 'KES' and 'Кения' give "Кошелёк KES здесь пока недоступен. Страна: Кения." This is about
  // a country without support, not a passing outage.
  fiat_account_unsupported: ({ country, currency }: Values<'country' | 'currency'>) =>
    `Кошелёк ${currency} здесь пока недоступен. Страна: ${country}.`,
  // The passing counterpart of fiat_account_unsupported: it mentions just paying in and asks the
  // reader to try later, so it needs no country.
  fiat_account_cant_open: ({ currency }: Values<'currency'>) => `Сейчас внести ${currency} нельзя. Попробуйте позже.`,
  link_account_unsuccessfully: 'Не удалось привязать банковский счёт. Попробуйте ещё раз.',
  link_account_declined: 'Этот банковский счёт не привязан. Это можно сделать в любое время.',
  you_can_buy_currency_now: ({ currency }: Values<'currency'>) => `Теперь вы можете покупать ${currency}.`,
  you_can_sell_currency_now: ({ currency }: Values<'currency'>) => `Теперь вы можете продавать ${currency}.`,
  go_to_buy_and_sell: 'Перейти на рынок',
  express_continue: 'Продолжить покупку',
  // What a form with an amount says
  amount_exceeds_balance: ({ balance, currency }: Values<'balance' | 'currency'>) =>
    `Вам доступно ${balance} ${currency}. Введите эту сумму или меньше.`,
  // The empty-balance case. With a zero, amount_exceeds_balance would read "Вам доступно 0 BTC.
  // Введите эту сумму или меньше.", which nobody can follow, so this text gives no amount to
  // enter.
  amount_none_in_wallet: ({ currency }: Values<'currency'>) => `У вас нет доступных ${currency}.`,
  // For a balance under the minimum, where no amount could pass. Both arguments need their own
  // unit, unlike amount_exceeds_balance, which adds the currency to a bare balance. '0.01 ETH' and
  // '0.02 ETH' give "Вам доступно 0.01 ETH. Вывести можно не меньше 0.02 ETH."
  amount_balance_below_minimum: ({ balance, minimum }: Values<'balance' | 'minimum'>) =>
    `Вам доступно ${balance}. Вывести можно не меньше ${minimum}.`,
  // An inclusive bound: the minimum itself is accepted. Pair it with a check that rejects amounts
  // below the minimum but not equal to it.
  amount_greater_equal_minimum_amount: ({ minimum }: Values<'minimum'>) => `Введите ${minimum} или больше.`,
  // A strict bound: with a minimum of 10, entering 10 is still too little. Using it for an
  // inclusive check would turn readers away from a valid amount.
  amount_greater_than_minimum_amount: ({ minimum }: Values<'minimum'>) => `Введите больше ${minimum}.`,
  // The inclusive upper bound, so the maximum itself may be entered.
  amount_lower_equal_maximum_amount: ({ maximum }: Values<'maximum'>) => `Введите ${maximum} или меньше.`,
  // The limit applies to what the amount is worth, not to the number typed. Both figures are in
  // the same currency and are passed bare: minimum '10', currentValue '7.5' and currency 'USD'
  // give "Введите сумму стоимостью 10 USD или больше. Сейчас она стоит 7.5 USD." Showing the
  // current worth tells the reader how far off they are.
  amount_value_greater_equal_min_currency_amount: ({
    currency,
    currentValue,
    minimum,
  }: Values<'currency' | 'currentValue' | 'minimum'>) =>
    `Введите сумму стоимостью ${minimum} ${currency} или больше. Сейчас она стоит ${currentValue} ${currency}.`,
  amount_value_greater_than_min_currency_amount: ({
    currency,
    currentValue,
    minimum,
  }: Values<'currency' | 'currentValue' | 'minimum'>) =>
    `Для обмена нужна сумма стоимостью не меньше ${minimum} ${currency}. Сейчас она стоит ${currentValue} ${currency}.`,
  // The upper-bound twin of amount_value_greater_equal_min_currency_amount, also inclusive. Its
  // limit is named maximum, while currency and currentValue keep their meaning, so one conversion
  // can feed both.
  amount_value_less_equal_max_currency_amount: ({
    currency,
    currentValue,
    maximum,
  }: Values<'currency' | 'currentValue' | 'maximum'>) =>
    `Введите сумму стоимостью ${maximum} ${currency} или меньше. Сейчас она стоит ${currentValue} ${currency}.`,
  // Unlike the value texts above, it takes no currency, so both arguments must arrive with their
  // unit, as in '10 USD'. The bound is strict: a total equal to the minimum doesn't satisfy the
  // sentence.
  total_amount_value_greater_than_min_currency_amount: ({
    formatted_current_value,
    formatted_minimum_value,
  }: Values<'formatted_current_value' | 'formatted_minimum_value'>) =>
    `Итог должен быть больше ${formatted_minimum_value}. Сейчас он ${formatted_current_value}.`,
  // Uses the currency twice, once for what is lacking and once for what to swap into. 'ETH' gives
  // "У вас не хватает доступных ETH. Сначала обменяйте на ETH другую монету."
  insufficient_balance_to_perform_action: ({ currency }: Values<'currency'>) =>
    `У вас не хватает доступных ${currency}. Сначала обменяйте на ${currency} другую монету.`,
  // The first sentence of insufficient_balance_to_perform_action without the advice to swap, for
  // places where that advice wouldn't fit.
  insufficient_coin_balance: ({ currency }: Values<'currency'>) => `У вас не хватает доступных ${currency}.`,
  // The argument is coinName, not the coin used by most texts here. After "в" a ticker needs no
  // ending: 'BTC' gives "Сумма в BTC".
  amount_of_coin: ({ coinName }: Values<'coinName'>) => `Сумма в ${coinName}`,

  input_invalid_format: 'Похоже на ошибку. Проверьте и попробуйте ещё раз.',
};
