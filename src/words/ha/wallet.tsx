/*
 * Supplies the Hausa wording for the wallet screens: balances, deposits, withdrawals, saved
 * addresses, history, fees and the messages of amount forms. Everything sits in one object checked
 * against a type derived from the English table, so a key ties the two languages together while
 * sentence order and wording may differ. Fixed phrases are plain strings, phrases with inserted
 * text are functions returning a string, and phrases that need markup are functions returning
 * VText elements. The functions only insert what they are given, with no formatting, rounding or
 * fallback, so callers must pass values that are ready to read. The English table is imported as a
 * type alone and adds nothing at run time.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { VText } from '@/ui/markup';
import type { wallet as english } from '../en/wallet';

/**
 * An entry must keep the shape its English counterpart gives it: turning a string into a function,
 * or renaming a placeholder, affects the callers as well as this table. Several keys share the
 * same text, for example transaction_amm_order_operation and transaction_instant_order_operation
 * both read "Musaya", so entries must be told apart by key and never by wording. Loanwords such as
 * coin, network, balance and tag recur throughout, and new text should reuse them so that one
 * thing keeps one name on screen. Text containing an apostrophe, as in "na'ura", is double quoted
 * so the apostrophe doesn't end the string.
 */
export const wallet: Translated<typeof english> = {
  // Wallets and their actions
  wallets: 'Wallets',
  dashboard_menu_wallet: 'Wallets',
  coin_name: 'Kuɗi',
  action: 'Aiki',
  available: 'Akwai',
  frozen: 'An kulle',
  detail: 'Bayani',
  dashboard_swap: 'Musaya',
  supply: 'Bayar da bashi',
  mine_kovra: 'Mining',
  rewards: 'Lada',
  amount_other_coin: 'Zaɓi wani coin',
  view_balance: 'Duba balance ɗinku',
  hide_zero_balances: 'Ɓoye marasa komai',
  swap_to: 'Musanya zuwa',
  wallet_all_coins: 'Duk coins',
  wallet_total: 'Jimlar balance ɗinku',
  wallet_own_offers: 'Tallana',
  wallet_other_coin: 'Nuna da wani coin',
  wallet_show_balances: 'Nuna balance',
  wallet_hide_balances: 'Ɓoye balance',
  wallet_last_day: 'Awa 24 da suka wuce:',
  wallet_liability: 'Ana bin ku bashi',
  wallet_nothing_yet: 'Babu komai a nan tukuna. Coin da kuka saya ko aka turo muku zai fito a nan.',
  wallet_buy_first: 'Sayi coin ɗinku na farko',
  wallet_none_found: 'Ba a samu irin wannan kuɗi ba',
  wallet_not_loaded: 'Mun kasa buɗe balance ɗinku. Ku duba intanet ɗinku, sannan ku sake gwadawa.',
  wallet_partly_loaded:
    'Mun kasa buɗe wasu balance ɗinku, don haka ba za mu iya nuna jimla ba. Ku sake gwadawa bayan minti ɗaya.',
  wallet_prices_missing: 'Babu wasu farashi na yanzu, don haka ba za mu iya nuna jimla ba.',
  // The time is set in the middle of the sentence, between "na" and "ne", so it must read as a
  // moment at which the balance was right, not as an elapsed duration. With time "14:30" the first
  // sentence becomes "Wannan balance na 14:30 ne."
  wallet_not_current: ({ time }: Values<'time'>) => `Wannan balance na ${time} ne. Mun kasa buɗe na yanzu.`,
  // The noun is plural whatever the number of addresses listed, since no count is passed in.
  recent_coin_addresses: ({ coin }: Values<'coin'>) => `Adiresoshin ${coin} na kwanan nan`,
  coin_detail_project: 'Je zuwa shafin aikin',
  coin_detail_learn_and_earn: 'Koyo da samun lada:',
  // The value ends the sentence directly before the full stop, so it should be a bare code or
  // name. With "NGN" the text closes with "wallet ɗinku na NGN."
  account_verification_is_required_to_use_fiat: ({ currency }: Values<'currency'>) =>
    `Ku tabbatar da shaidarku don amfani da wallet ɗinku na ${currency}.`,
  // Returns elements because the words to be copied by hand must stand out in bold within the
  // sentence. JSX drops the line break and indentation after the opening quotation mark, so the
  // mark sits tight against the bold text; a space added there on the same line would show up
  // inside the quotes. The closing mark follows the inner VText on the same line for the same
  // reason.
  request_unblock_balance_message: ({ handWrittenContent }: Nodes<'handWrittenContent'>) => (
    <VText>
      Don buɗe balance ɗinku da yake kulle, ku ɗauki selfie kuna riƙe da katin shaidarku da takarda wadda kuka rubuta "
      <VText bold>{handWrittenContent}</VText>" a kanta.
    </VText>
  ),
  unblock_title: 'Buɗe balance ɗinku da yake kulle',
  unblock_selfie_required: 'Ku saka selfie ɗinku.',
  unblock_note: 'Akwai wani abu da ya kamata mu sani? (ba dole ba)',
  unblock_send: 'Tura buƙata',
  unblock_sent: 'Mun samu buƙatarku. Za mu duba hotonku, mu turo muku email.',

  // Money of countries
  money_vnd: 'Dong na Biyetinam',
  money_ngn: 'Nairar Nijeriya',
  money_zar: 'Rand na Afirka ta Kudu',
  money_kes: 'Shilling na Kenya',
  money_ves: 'Bolivar na Venezuela',
  money_inr: 'Rupee na Indiya',
  money_idr: 'Rupiah na Indonesiya',
  money_php: 'Peso na Philippines',
  money_khr: 'Riel na Cambodia',
  money_lak: 'Kip na Laos',
  money_thb: 'Baht na Thailand',
  money_gbp: 'Fam na Ingila',
  money_usd: 'Dalar Amurka',

  // Deposit coins
  deposit_network_notice:
    'Ku zaɓi network ɗin da kuke turawa daga gare shi. Coin da aka tura ta wani network zai ɓace.',
  withdrawal_network_notice: 'Ku zaɓi network da adireshin mai karɓa yake karɓa.',
  deposit_network_question: 'Ta wane network za ku tura?',
  deposit_same_network:
    'A wallet ɗin da kuke turawa daga gare shi, ku zaɓi wannan network ɗin dai. Coin da aka tura ta wani network zai ɓace.',
  // Speaks of "this network" without naming it, so it makes sense only where the chosen network is
  // already visible to the reader.
  deposit_no_address: ({ coin }: Values<'coin'>) => `Ba ku da adireshin ${coin} a wannan network tukuna.`,
  deposit_address_not_loaded: 'Mun kasa buɗe adireshinku. Ku sake gwadawa nan gaba kaɗan.',
  // Takes the name of the coin, not an amount, because it is worded for the stage when the deposit
  // is still awaited. The two entries below take an amount instead.
  deposit_is_watched: ({ coin }: Values<'coin'>) =>
    `Muna jiran ${coin} ɗinku. Zai shiga wallet ɗinku kai tsaye, don haka za ku iya rufe wannan shafi.`,
  // The amount opens the sentence and no coin name is added, so the unit must be part of the
  // value. "0.01 BTC" gives "0.01 BTC yana hanya.", while a bare "0.01" would leave the reader
  // without a coin.
  deposit_on_its_way: ({ amount }: Values<'amount'>) => `${amount} yana hanya. Network yana tabbatar da shi.`,
  // Follows the same rule as the entry above: the unit travels inside the amount, so one formatted
  // value can serve both stages of a deposit.
  deposit_has_arrived: ({ amount }: Values<'amount'>) => `${amount} ya shiga wallet ɗinku.`,
  your_deposits: 'Abin da kuka saka',
  // The form without a network. Use the next entry where the same coin can have addresses on more
  // than one network and the reader has to tell them apart.
  coin_address_of: ({ coin }: Values<'coin'>) => `Adireshinku na ${coin}`,
  // Both values are needed, since a missing one would be printed as the word "undefined". Coin
  // "BTC" and network "Bitcoin" give "Adireshinku na BTC a Bitcoin".
  coin_address_on: ({ coin, network }: Values<'coin' | 'network'>) => `Adireshinku na ${coin} a ${network}`,
  copy_address: 'Kwafa adireshin',
  create_address: 'Samu adireshi',
  new_address: 'Sabon adireshi',
  old_addresses_work: 'Tsofaffin adiresoshinku suna aiki har yanzu.',
  scan_address_elsewhere: "Kuna turawa daga wata na'ura? Ku yi scan ɗin wannan code a can.",
  destination_tag_needed:
    'A wallet ɗin da kuke turawa daga gare shi, ku rubuta wannan lamba a wurin tag ko memo. Idan babu ita, coin ɗinku ba zai iso ba.',
  // A short label rather than a sentence, hence no full stop. The unit has to be part of min:
  // "0.001 BTC" gives "Aƙalla 0.001 BTC".
  network_min_deposit: ({ min }: Values<'min'>) => `Aƙalla ${min}`,
  // The fee is printed as passed, so a zero shows as a zero; wording for a free transfer lives in
  // separate entries such as fees_free.
  network_fee: ({ fee }: Values<'fee'>) => `Caji: ${fee}`,
  network_closed: 'Babu shi yanzu',
  network_of_other_address: 'Adireshin ba na wannan network ba ne',
  // Names the wallet by its coin, placed last because the Hausa possessive puts the owner term
  // after the noun.
  your_coin_wallet: ({ coin }: Values<'coin'>) => `Wallet ɗinku na ${coin}`,
  // The same node is placed twice, once as the least deposit and once as the threshold below which
  // money is neither credited nor returned. Using one value for both keeps the two figures from
  // drifting apart. The line break inside the last sentence collapses to a single space in JSX, so
  // the text still reads as one line. The unit must come with min, because nothing is added after
  // it.
  deposit_min: ({ min }: Nodes<'min'>) => (
    <VText>
      Ku saka aƙalla <VText bold>{min}</VText>. Abin da bai kai <VText bold>{min}</VText> ba, ba zai shiga balance ɗinku
      ba kuma ba za a mayar muku da shi ba.
    </VText>
  ),
  cancel_withdrawal: 'Soke cirewar',
  cancel_withdrawal_question: 'A soke wannan cirewar?',
  cancel_withdrawal_result: 'Abin da ba a tura ba tukuna zai zauna a wallet ɗinku, kuma za ku iya amfani da shi.',
  cancel_withdrawal_confirm: 'Soke ta',
  cancel_withdrawal_keep: 'Kada a soke',
  no_deposits: 'Ba a saka komai ba tukuna',
  to: 'Zuwa',
  created_at: 'Rana',

  // Withdraw coins
  withdraw_to_address: 'Zuwa wani adireshi',
  withdraw_to_address_description: 'Wallet ɗinku na wani wuri, ko na wani mutum',
  withdraw_to_user: 'Zuwa mai amfani da Vantorix',
  withdraw_to_user_description: 'Ta username, nan take kuma ba caji',
  // Used as a title, so it carries no full stop; "BTC" gives "Cire BTC".
  withdraw_coin_title: ({ coin }: Values<'coin'>) => `Cire ${coin}`,
  address: 'Adireshi',
  destination_tag: 'Tag ko memo',
  fee: 'Caji',
  fees_free: 'kyauta',
  // The placeholder is COIN in capitals, unlike the lower-case coin elsewhere in this table.
  // Property names are case sensitive, so passing coin here would print "undefined" between the
  // brackets.
  withdrawal_fee: ({ COIN }: Values<'COIN'>) => `Cajin cirewa (${COIN})`,
  button_submit: 'Ci gaba',
  network_auto_match_notice: 'Mun gano network ɗin wannan adireshi.',
  network_manual_match_required: 'Ku zaɓi network ɗin wannan adireshi. Idan ba ku tabbata ba, ku tambayi mai karɓa.',
  network_restricted_messsage: 'Babu wannan network yanzu. Ku zaɓi wani ko ku sake gwadawa anjima.',
  network_congestion_exclamation: 'Wannan network yana da cunkoso',
  network_congestion_warning: 'Coin ɗinku zai iya ɗaukar awanni kafin ya isa.',
  i_got_it: 'Na gane',
  withdrawal_you_receive: 'Mai karɓa zai samu',
  withdraw_to: 'Zuwa',
  receiver_name: 'Mai karɓa',
  receiver_name_not_found: 'Ba mu samu kowa a wannan adireshi ba. Ku duba shi, sannan ku sake gwadawa.',
  donate_message_title: 'Saƙo',
  donate_phone_number_warning: 'Ku duba lambar wayar. Duk wanda yake da ita zai iya karɓar coin ɗin.',
  do_not_withdraw_to_crowdfund_or_ico:
    'Kada ku tura coin kai tsaye zuwa wurin tara gudummawa ko sayar da tokens. Ba za ku samu tokens ɗinsu ba.',
  dashboard_wallets_coin_withdraw_confirm_yes: 'Tabbatar',
  withdrawal_what_follows:
    'Bayan wannan za mu iya tambayar ku code. Idan ba mu tambaya ba, coin ɗin zai fita nan take.',
  disclaimer: 'Ku lura',
  derivative_disclaimer_body:
    'Kuna tura coin zuwa wani kamfanin cinikin derivatives na waje. Za ku iya rasa duk abin da kuka saka, kuma Vantorix ba zai iya dawo muku da shi ba.',
  derivatives_disclaimer_read_and_agreed: 'Na karanta wannan kuma na yarda da haɗarin',
  give_coin_gift_req_success: 'An tura kyautarku.',
  lucky_gift_not_confirmed_warning: 'Za a tura wannan kyauta ne sai kun tabbatar da ita',
  withdraw_to_any_address: 'Kowane adireshi',
  withdraw_to_derivatives: 'Kamfanin derivatives',
  withdraw_lucky_money: 'Kyauta',
  withdraw_voucher: 'Voucher',
  withdraw_voucher_description: 'Za mu turo muku code ta email. Duk wanda ya rubuta shi zai samu coin ɗin.',
  withdrawal_address_paste: 'Saka adireshi ko yi scan',
  withdrawal_network_missing: 'Ku zaɓi network.',
  withdrawal_saved_address_missing: 'Ku zaɓi ɗaya daga cikin adiresoshin da kuka ajiye.',
  // Names the coin because an address can be valid for one coin and unusable for another. The
  // advice covers two ways out: check that the address is complete, or use a different one.
  withdrawal_address_wrong: ({ coin }: Values<'coin'>) =>
    `Ba za mu iya tura ${coin} zuwa wannan adireshi ba. Ku duba ko ya cika, ko ku yi amfani da wani.`,
  withdrawal_address_not_as_pasted: 'Wannan ba adireshin da kuka saka ba ne. Kun saka:',
  withdrawal_address_restore: 'Yi amfani da wannan',
  withdrawal_other_address: 'Wani adireshi',
  withdrawal_save_address: 'Ajiye wannan adireshi',
  // Here the unit is a separate value, so most must be a bare number: "0.5" and "BTC" end the
  // sentence with "0.5 BTC." A value that already held its unit would show it twice.
  withdrawal_amount_too_large: ({ most, currency }: Values<'most' | 'currency'>) =>
    `Za ku iya tura har zuwa ${most} ${currency}.`,
  // Covers the case where no amount can be accepted, because the most that can be sent lies below
  // the least that may be withdrawn. Only most is followed by currency; minimum is printed alone
  // and must bring its own unit. With most "0.5", currency "BTC" and minimum "1 BTC" the reader
  // sees 0.5 BTC against 1 BTC.
  withdrawal_most_below_minimum: ({ most, currency, minimum }: Values<'most' | 'currency' | 'minimum'>) =>
    `Za ku iya tura har zuwa ${most} ${currency}. Mafi ƙarancin abin da za ku iya cirewa shi ne ${minimum}.`,
  // The remaining limit is described as a worth, "coin mai darajar", not as a quantity of the coin
  // being sent. It should therefore be a money value with its currency, such as "200 USD".
  withdrawal_over_daily_limit: ({ left }: Values<'left'>) =>
    `Akwai iyaka cikin kowace awa 24. Abin da ya rage muku yanzu: coin mai darajar ${left}.`,
  // Repeats the second sentence of the entry two above, with the same demand that minimum already
  // include its unit. Keep the two in step when rewording.
  withdrawal_least: ({ minimum }: Values<'minimum'>) => `Mafi ƙarancin abin da za ku iya cirewa shi ne ${minimum}.`,
  withdrawal_needs_phone_number: 'Kuna buƙatar ta don tura coin. Tana ɗaukar minti ɗaya.',
  withdrawal_left_today: 'Abin da ya rage cikin iyakarku ta awa 24',
  receiver_is_you: 'Ku ne wannan. Ku rubuta wani mutum.',
  withdrawal_arrives: 'Zai isa',
  // The time stands after "sai", meaning until, so it must name the moment when sending becomes
  // possible again. A remaining duration such as "3 hours" would read wrongly there.
  money_stopped: ({ time }: Values<'time'>) =>
    `An canja wani abu da yake kare account ɗinku. Don tsaro, ba za ku iya cirewa ko tura komai ba sai ${time}.`,
  withdrawal_checked_again: 'Za ku iya sake duba komai kafin a tura.',
  withdrawal_limits: 'Iyakoki',
  withdrawal_limits_text: 'Dole ku tura aƙalla wannan adadi zuwa adireshi. Idan mutum kuke tura wa, babu mafi ƙaranci.',
  destination_tag_wrong: 'Babu irin wannan tag. Lamba ce har zuwa 4294967295.',
  withdrawal_without_tag:
    'Babu tag ko memo. Idan an ba ku shi tare da adireshin, ku koma baya ku rubuta shi. Idan kuka tura ba tare da shi ba, coin ɗinku zai iya ɓacewa.',
  scan_address: 'Yi scan ɗin QR code',
  scan_address_guide: 'Ku nuna wa kyamararku QR code na adireshin.',
  // Confirms a match by showing the username back, which lets the sender notice a wrong person
  // before going on.
  receiver_found: ({ username }: Values<'username'>) => `An samu ${username} a Vantorix.`,
  receiver_username_unknown: 'Babu mai wannan username. Ku duba shi da mai karɓa.',
  receiver_username_wrong: 'Ku rubuta username na mai karɓa.',
  receiver_phone_number_wrong: 'Ku rubuta cikakkiyar lambar waya.',
  receiver_username_or_email: 'Username ko email',
  receiver_username_or_email_wrong: 'Ku rubuta username ko email na mai karɓa.',

  // Coins that were sent
  sent_coin_unconfirmed_note:
    'Babu abin da zai fita daga wallet ɗinku sai kun tabbatar. Idan ba ku tabbatar cikin minti 30 ba, za a soke.',
  sent_coin_signing: 'Ana turawa',
  sent_coin_signing_note: 'Muna ba network coin ɗinku.',
  sent_coin_on_its_way: 'Yana hanya',
  sent_coin_on_its_way_note: 'Network yana tabbatar da shi. Za ku iya rufe wannan shafi.',
  sent_coin_arrived: 'An tura',
  sent_coin_back_note: 'Coin ɗin ya dawo wallet ɗinku.',
  sent_gift_waits: 'Ana jira a karɓa',
  sent_gift_waits_note: 'Idan ba wanda ya karɓa cikin mako ɗaya bayan turawa, coin ɗin zai dawo muku.',
  sent_gift_claimed: 'An karɓa',
  sent_gift_unclaimed: 'Ba a karɓa ba',
  sent_coin_total: 'Zai fita daga wallet ɗinku',
  sent_coin_hash: 'Transaction',

  // Saved addresses
  manage_saved_addresses: 'Gyara adiresoshin da aka ajiye',
  create_saved_address: 'Ajiye adireshi',
  create_saved_address_successfully: 'An ajiye adireshin.',
  // The placeholder here is address_name, while the deletion text further down calls the similar
  // value name. Each caller has to use the key of its own entry.
  delete_saved_address_successfully: ({ address_name }: Values<'address_name'>) => `An goge ${address_name}.`,
  saved_addresses_none: 'Ba ku ajiye adireshi na wannan coin ba tukuna.',
  saved_address_code: 'Don ajiye adireshin, ku rubuta code daga app ɗinku na authenticator',
  saved_address_wrong_code: 'Wannan code ba daidai ba ne, don haka ba a ajiye adireshin ba.',
  saved_address_failed:
    'Mun kasa ajiye adireshin. Wannan bai shafi coin ɗin da kuke turawa ba. Ku je Saituna > Adiresoshin da aka ajiye don dubawa.',
  saved_address_coin: 'Coin',
  saved_address_choose_coin: 'Zaɓi coin',
  saved_address_name: 'Suna',
  saved_address_name_example: 'Misali, Wallet ɗina na biyu',
  saved_address_tag_info:
    'Idan an ba ku tag ko memo tare da adireshin, ku rubuta shi a nan. Idan babu shi, coin ɗinku zai iya ɓacewa.',
  saved_address_delete: 'A goge wannan adireshi?',
  // Opens with the name, then says that coins already on their way will still arrive: deleting the
  // entry changes the saved list and doesn't stop a transfer.
  saved_address_delete_text: ({ name }: Values<'name'>) =>
    `${name} ba zai ƙara kasancewa a jerinku ba. Coin da yake hanya zai isa duk da haka.`,
  saved_address_every_coin: 'Kowane coin',
  universal_address_title: 'Adireshi ɗaya don kowane coin na network ɗinsa',
  universal_address_content:
    'Za ku ga wannan adireshi a kowane coin na network ɗinsa. Kafin ku tura coin, ku tabbata ana iya karɓarsa a can.',
  withdrawal_whitelist: 'Cirewa zuwa adiresoshin da aka ajiye kawai',
  withdrawal_whitelist_on:
    'Idan aka kunna wannan, za ku iya cire coin zuwa adiresoshin da kuka ajiye ne kawai, kuma ba za ku iya tura kyauta ba.',
  withdrawal_whitelist_off: 'Idan aka kashe wannan, coin ɗinku zai iya zuwa kowane adireshi.',
  withdrawal_whitelist_reason:
    'Idan an kunna wannan, ko da wani ya shiga account ɗinku, ba zai iya tura coin ɗinku zuwa adireshinsa ba.',
  withdrawal_whitelist_more: 'Me zai canja?',
  withdrawal_whitelist_setting_notice_title: 'Idan an kunna wannan:',
  withdrawal_whitelist_setting_notice_message_1: 'Za ku iya cire coin zuwa adiresoshin da kuka ajiye ne kawai.',
  withdrawal_whitelist_setting_notice_message_2:
    'Tsawon awa 24 bayan kun ajiye sabon adireshi, ba za ku iya cirewa ko tura kuɗi ko coin ba.',

  // History
  coin_wallet_deposit: 'An saka',
  coin_wallet_withdrawal: 'An cire',
  coin_withdrawal: 'An cire',
  coin_gift: 'Kyaututtuka',
  changes: 'Abin da ya faru',
  latest_deposits_and_withdrawals: 'Shiga da fita',
  no_changes: 'Babu abin da ya faru tukuna',
  // The value is inserted as a JSX child, so an element passed as downloadType is rendered as
  // such. In a template string the same element would turn into "[object Object]", which is why
  // this stays a component.
  download_all_withdrawals: ({ downloadType }: Nodes<'downloadType'>) => <VText>Duka, a {downloadType}</VText>,
  // Counterpart of the entry above, limited to finished withdrawals. Both end with the same "a"
  // plus format, so the two choices read as a pair.
  download_completed_withdrawals: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Waɗanda aka gama kawai, a {downloadType}</VText>
  ),
  withdrawal_completion_time: 'Lokacin da ya ɗauka:',
  withdrawal_processing_time: 'Lokaci zuwa yanzu:',
  no_coin_withdrawals: 'Ba a cire komai ba tukuna',
  no_coin_gifts: 'Babu kyauta tukuna',
  // Accepts whatever identifies the receiver, since the wording fits a username as well as an
  // address.
  history_sent_to: ({ receiver }: Values<'receiver'>) => `Zuwa ${receiver}`,
  history_file_requested: 'Muna tura fayil ɗin zuwa email ɗinku.',
  history_change_account: 'Canja account',
  fiat_deposit_ownership_proof_dialog_title: 'Ku nuna cewa wannan account naku ne',
  fiat_deposit_ownership_proof_instruction:
    'Ku ɗauki gajeren bidiyo na app ɗin bankinku da yake nuna sunanku da wannan biyan kuɗi.',
  add_ownership_proof_success_notice:
    'Mun samu bidiyonku kuma muna duba shi. Shafin kuɗin da kuka saka yana nuna yadda ake ciki.',
  transaction_trade_operation: 'Cinikin P2P',
  transaction_fiat_withdrawal_operation: 'Cire kuɗi',
  transaction_deposit_fiat_operation: 'Saka kuɗi',
  transaction_trade_brought: 'Ya shiga wallet ɗinku',
  transaction_coin_withdrawal_operation: 'Cire coin',
  transaction_coin_deposit_operation: 'Saka coin',
  transaction_coin_gift_operation: 'Kyautar coin',
  transaction_amm_order_operation: 'Musaya',
  transaction_instant_order_operation: 'Musaya',
  transaction_limit_order_operation: 'Musaya a farashinku',
  transaction_add_liquidity_operation: 'An saka a pool',
  transaction_remove_liquidity_operation: 'An cire daga pool',
  transaction_lending_supply_operation: 'An ba pool bashi',
  transaction_lending_borrow_operation: 'An karɓi bashi daga pool',
  transaction_lending_withdraw_operation: 'An cire daga pool na bashi',
  transaction_lending_repay_operation: 'Biyan bashi',
  transaction_open_investment_operation: 'An buɗe jari',
  transaction_close_investment_operation: 'An rufe jari',
  transaction_earn_deposit_operation: 'Zuwa asusun jari',
  transaction_earn_withdrawal_operation: 'Daga asusun jari',
  transaction_came_back: 'Ya dawo wallet ɗinku',
  transaction_fixed_loan_operation: 'Bashi',
  transaction_fixed_loan_collateral_operation: 'Jinginar bashi',
  transaction_fixed_loan_repayment_operation: 'Biyan bashi',
  transaction_fixed_loan_liquidation_operation: 'An sayar da jingina',
  transaction_agency_bonus_operation: 'Bonus na agent',
  transaction_cashback_operation: 'Cashback',
  transaction_nft_purchase_operation: 'An sayi NFTs',
  transaction_mining_operation: 'An yi mining ɗin KOVRA',
  transaction_mission_operation: 'Aiki',
  transaction_referral_reward_operation: 'Ladan gayyata',
  transaction_lae_course_operation: 'Ladan darasi',
  transaction_lae_credit_operation: 'An musanya maki',
  received_charge: 'An karɓi biya',
  paid_charge: 'An tura biya',

  // Fees
  fees_of_trade: 'Cajin ciniki',
  fees_in_price: 'Cajin yana cikin farashin da kuke gani.',
  fees_swap_at_market_price: 'Musaya a farashin kasuwa',
  fees_swap_at_own_price: 'Musaya a farashinku',
  fees_swap_note: 'Kuna ganin cajin kafin ku tabbatar da musaya.',
  fees_minimum: 'Mafi ƙaranci',
  fees_none: 'Kyauta',
  deposit_or_withdraw_coin: 'Saka ko cire coin',
  deposit_or_withdraw_fiat: 'Saka ko cire –',
  deposit_fee_each_coin: 'Cajin sakawa',
  withdrawal_fee_each_coin: 'Cajin cirewa',
  withdraw_fee: 'Cajin cirewa',
  withdrawal_fee_varies_by_blockchain_networks_status: 'Cajin ya danganta da cunkoson kowane network.',
  // Warns about a charge taken by the reader's own bank, separate from the fees shown elsewhere in
  // this table. The placeholder is fiat here, whereas the neighbouring entries call it currency.
  deposit_fee_note: ({ fiat }: Values<'fiat'>) => `Bankinku zai iya cire nasa cajin don tura ${fiat}.`,

  // The wallet for a country's money
  deposit_fiat_title: ({ currency }: Values<'currency'>) => `Saka ${currency}`,
  // Shares its verb with the title for withdrawing a coin, so "NGN" gives "Cire NGN" in the same
  // pattern as "Cire BTC".
  withdraw_fiat_title: ({ currency }: Values<'currency'>) => `Cire ${currency}`,
  // The sentence prints currency before country, the reverse of the parameter list. That is
  // harmless because values are matched by name, not by position.
  fiat_account_unsupported: ({ country, currency }: Values<'country' | 'currency'>) =>
    `Babu wallet na ${currency} a ${country} tukuna.`,
  // Worded as a passing state, with advice to try again later. The entry above says instead that
  // the wallet isn't offered in that country yet, so the two shouldn't be swapped.
  fiat_account_cant_open: ({ currency }: Values<'currency'>) =>
    `Ba za ku iya saka ${currency} yanzu ba. Ku sake gwadawa anjima.`,
  link_account_unsuccessfully: 'Mun kasa haɗa account ɗinku na banki. Ku sake gwadawa.',
  link_account_declined: 'Ba a haɗa wannan account ɗin banki ba. Za ku iya haɗa shi duk lokacin da kuke so.',
  // Forms a pair with the next entry and differs from it in the verb alone, "sayen" for buying and
  // "sayar da" for selling. The two words look alike, so check which one is being edited.
  you_can_buy_currency_now: ({ currency }: Values<'currency'>) => `Yanzu za ku iya sayen ${currency}.`,
  // The selling half of the pair; currency is again what is traded, not what is received for it.
  you_can_sell_currency_now: ({ currency }: Values<'currency'>) => `Yanzu za ku iya sayar da ${currency}.`,
  go_to_buy_and_sell: 'Je kasuwa',
  express_continue: 'Ci gaba da sayenku',
  // What a form with an amount says
  amount_exceeds_balance: ({ balance, currency }: Values<'balance' | 'currency'>) =>
    `Kuna iya amfani da ${balance} ${currency}. Ku rubuta wannan adadi ko ƙasa da haka.`,
  // Speaks of what can be used now, not of what is owned, so it stays true when the wallet holds
  // money that is locked.
  amount_none_in_wallet: ({ currency }: Values<'currency'>) => `Babu ${currency} da za ku iya amfani da shi yanzu.`,
  // Neither value is followed by a currency, so both must include their unit. This differs from
  // amount_exceeds_balance, which adds the currency after a bare balance; the same balance string
  // can't be passed to both without losing or doubling the unit.
  amount_balance_below_minimum: ({ balance, minimum }: Values<'balance' | 'minimum'>) =>
    `Kuna iya amfani da ${balance}. Mafi ƙarancin abin da za ku iya cirewa shi ne ${minimum}.`,
  // Inclusive lower bound: with "10 USD" the text accepts exactly 10 USD, through "ko fiye", or
  // more.
  amount_greater_equal_minimum_amount: ({ minimum }: Values<'minimum'>) => `Ku rubuta ${minimum} ko fiye.`,
  // Strict lower bound: with "10 USD" the text asks for more than 10 USD, so an entry of exactly
  // 10 USD is still too small. The choice between this entry and the previous one must follow the
  // comparison the form makes.
  amount_greater_than_minimum_amount: ({ minimum }: Values<'minimum'>) => `Ku rubuta fiye da ${minimum}.`,
  // Inclusive upper bound, the mirror of the "or more" wording: the maximum itself may be entered.
  amount_lower_equal_maximum_amount: ({ maximum }: Values<'maximum'>) => `Ku rubuta ${maximum} ko ƙasa da haka.`,
  // Compares worth rather than the typed quantity. The one currency is printed after both figures,
  // so minimum and currentValue must be bare numbers converted to that currency. Minimum "10",
  // currentValue "7" and currency "USD" show 10 USD as the bound and 7 USD as the present worth.
  amount_value_greater_equal_min_currency_amount: ({
    currency,
    currentValue,
    minimum,
  }: Values<'currency' | 'currentValue' | 'minimum'>) =>
    `Ku rubuta adadi mai darajar ${minimum} ${currency} ko fiye. Darajar naku ${currentValue} ${currency} ce.`,
  // Opens with "Don musaya", so the sentence is true only of swaps and doesn't suit other amount
  // forms. As above, both figures are bare numbers in the same currency.
  amount_value_greater_than_min_currency_amount: ({
    currency,
    currentValue,
    minimum,
  }: Values<'currency' | 'currentValue' | 'minimum'>) =>
    `Don musaya, ku rubuta adadi mai darajar aƙalla ${minimum} ${currency}. Darajar naku ${currentValue} ${currency} ce.`,
  // The upper-bound version, with the limit itself allowed. With maximum "1000", currentValue
  // "1200" and currency "USD", the reader sees that 1200 USD must come down to 1000 USD or less.
  amount_value_less_equal_max_currency_amount: ({
    currency,
    currentValue,
    maximum,
  }: Values<'currency' | 'currentValue' | 'maximum'>) =>
    `Ku rubuta adadi mai darajar ${maximum} ${currency} ko ƙasa da haka. Darajar naku ${currentValue} ${currency} ce.`,
  // Both values arrive fully formatted, as their names say, and no currency is added. The verb
  // "fi" makes the bound strict: the total has to exceed the minimum. The minimum is printed first
  // and the current total second, opposite to the parameter order.
  total_amount_value_greater_than_min_currency_amount: ({
    formatted_current_value,
    formatted_minimum_value,
  }: Values<'formatted_current_value' | 'formatted_minimum_value'>) =>
    `Dole jimlar ta fi ${formatted_minimum_value}. Yanzu ${formatted_current_value} ce.`,
  // Adds a way forward to the plain shortage message: swap another coin into this currency first.
  // The currency is inserted twice, so it must read well both at the start of a sentence and at
  // its end.
  insufficient_balance_to_perform_action: ({ currency }: Values<'currency'>) =>
    `${currency} da za ku iya amfani da shi yanzu bai isa ba. Ku fara musanya wani coin zuwa ${currency}.`,
  // The same first sentence without the advice to swap, for places where that step wouldn't help.
  // Keep the shared wording equal in both.
  insufficient_coin_balance: ({ currency }: Values<'currency'>) =>
    `${currency} da za ku iya amfani da shi yanzu bai isa ba.`,
  // A field label, with the placeholder coinName rather than the coin used in most other entries;
  // "BTC" gives "Adadin BTC".
  amount_of_coin: ({ coinName }: Values<'coinName'>) => `Adadin ${coinName}`,

  input_invalid_format: 'Wannan kamar ba daidai ba ne. Ku duba shi, sannan ku sake gwadawa.',
};
