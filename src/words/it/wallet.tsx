/*
 * Supplies the Italian wording for the wallet screens, from balances, deposits and withdrawals to
 * history, fees and the errors of amount forms. Fixed sentences are plain strings, and sentences
 * with changing parts are functions that receive one object of named values. Those typed with
 * Values return a string, while those typed with Nodes return VText markup, because what they
 * receive may be an element. The functions keep no state and do no formatting or checking: what a
 * caller passes appears as given, so numbers, times and units must be ready to read. The English
 * table is imported as a type alone, so it adds nothing at run time.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { VText } from '@/ui/markup';
import type { wallet as english } from '../en/wallet';

/**
 * The type of the English table is what this object is checked against, so keys and parameter
 * names are a contract shared with it and with callers. Change the Italian text freely, but rename
 * a key or a value only together with the English side. Parameter names differ in spelling from
 * entry to entry (coin, COIN, coinName, address_name), so copy them exactly.
 */
export const wallet: Translated<typeof english> = {
  // Wallets and their actions
  wallets: 'Wallet',
  dashboard_menu_wallet: 'Wallet',
  coin_name: 'Valuta',
  action: 'Azione',
  available: 'Disponibile',
  frozen: 'Bloccato',
  detail: 'Dettagli',
  dashboard_swap: 'Converti',
  supply: 'Presta',
  mine_kovra: 'Mina KOVRA',
  rewards: 'Premi',
  amount_other_coin: "Scegli un'altra cripto",
  view_balance: 'Vedi il tuo saldo',
  hide_zero_balances: 'Nascondi vuoti',
  swap_to: 'Converti in',
  wallet_all_coins: 'Tutte le cripto',
  wallet_total: 'Il tuo saldo totale',
  wallet_own_offers: 'I miei annunci',
  wallet_other_coin: "Mostra in un'altra cripto",
  wallet_show_balances: 'Mostra i saldi',
  wallet_hide_balances: 'Nascondi i saldi',
  wallet_last_day: 'Ultime 24 ore:',
  wallet_liability: 'Devi restituire',
  wallet_nothing_yet: 'Ancora niente qui. Le cripto che compri o ricevi compariranno qui.',
  wallet_buy_first: 'Compra le tue prime cripto',
  wallet_none_found: 'Nessuna valuta trovata',
  wallet_not_loaded: 'Non siamo riusciti a caricare i tuoi saldi. Controlla la connessione e riprova.',
  wallet_partly_loaded:
    'Non siamo riusciti a caricare tutti i tuoi saldi, quindi non possiamo mostrare un totale. Riprova tra un minuto.',
  wallet_prices_missing: 'Mancano alcuni prezzi attuali, quindi non possiamo mostrare un totale.',
  // The time sits after a colon inside the brackets, so an hour such as 14:30 and a full date both
  // read correctly. A preposition like "alle" would fit only an hour.
  wallet_not_current: ({ time }: Values<'time'>) =>
    `Saldi non aggiornati (ultimo dato: ${time}). Non siamo riusciti a caricarne di più recenti.`,
  // The coin goes between noun and adjective, as Italian word order wants: BTC gives "Indirizzi
  // BTC recenti".
  recent_coin_addresses: ({ coin }: Values<'coin'>) => `Indirizzi ${coin} recenti`,
  coin_detail_project: 'Vai al progetto',
  coin_detail_learn_and_earn: 'Impara e guadagna:',
  // The currency follows "wallet" without an article, so a code such as EUR needs no gender or
  // plural form.
  account_verification_is_required_to_use_fiat: ({ currency }: Values<'currency'>) =>
    `Verifica la tua identità per usare il tuo wallet ${currency}.`,
  // Returns markup because the words to copy by hand are set in bold and may themselves be an
  // element. JSX drops whitespace that contains a line break, so the explicit {' '} keeps
  // "scritto" apart from the opening quotation mark. The quotation marks belong to this text, so
  // the caller passes the content without them. The result is an element and can't go where a
  // plain string is needed, such as a placeholder.
  request_unblock_balance_message: ({ handWrittenContent }: Nodes<'handWrittenContent'>) => (
    <VText>
      Per sbloccare il tuo saldo, scatta un selfie tenendo in mano il tuo documento e un foglio su cui hai scritto{' '}
      <VText bold>"{handWrittenContent}"</VText>.
    </VText>
  ),
  unblock_title: 'Sblocca il tuo saldo',
  unblock_selfie_required: 'Aggiungi il tuo selfie.',
  unblock_note: "C'è altro che dobbiamo sapere? (facoltativo)",
  unblock_send: 'Invia richiesta',
  unblock_sent: "Abbiamo ricevuto la tua richiesta. Guarderemo la foto e ti scriveremo un'email.",

  // Money of countries
  money_vnd: 'Dong vietnamita',
  money_ngn: 'Naira nigeriana',
  money_zar: 'Rand sudafricano',
  money_kes: 'Scellino keniota',
  money_ves: 'Bolivar venezuelano',
  money_inr: 'Rupia indiana',
  money_idr: 'Rupia indonesiana',
  money_php: 'Peso filippino',
  money_khr: 'Riel cambogiano',
  money_lak: 'Kip laotiano',
  money_thb: 'Baht thailandese',
  money_gbp: 'Sterlina britannica',
  money_usd: 'Dollaro USA',

  // Deposit coins
  deposit_network_notice: 'Scegli la rete da cui invii. Le cripto inviate su qualsiasi altra rete andranno perse.',
  withdrawal_network_notice: "Scegli una rete che l'indirizzo di destinazione supporta.",
  deposit_network_question: 'Su quale rete invii?',
  deposit_same_network:
    'Nel wallet da cui invii, scegli questa stessa rete. Le cripto inviate su qualsiasi altra rete andranno perse.',
  // Covers one coin on one network, and the network stays unnamed: "su questa rete" relies on the
  // screen already showing which one is chosen.
  deposit_no_address: ({ coin }: Values<'coin'>) => `Non hai ancora un indirizzo ${coin} su questa rete.`,
  deposit_address_not_loaded: 'Non siamo riusciti a caricare il tuo indirizzo. Riprova tra poco.',
  // "Dei tuoi" is a fixed masculine plural, which suits a code such as BTC. A full coin name of
  // another gender would not agree with it.
  deposit_is_watched: ({ coin }: Values<'coin'>) =>
    `Teniamo d'occhio l'arrivo dei tuoi ${coin}. Compariranno nel tuo wallet automaticamente, quindi puoi chiudere questa pagina.`,
  // The amount has to bring its own unit, since the sentence adds none: "0,5 BTC" gives "In
  // arrivo: 0,5 BTC." The colon avoids a verb that would have to agree with the number.
  deposit_on_its_way: ({ amount }: Values<'amount'>) => `In arrivo: ${amount}. La rete sta confermando l'invio.`,
  // Takes the amount with its unit, like the message for a deposit still on its way, so the same
  // formatted value can serve both stages.
  deposit_has_arrived: ({ amount }: Values<'amount'>) => `Nel tuo wallet sono arrivati ${amount}.`,
  your_deposits: 'I tuoi depositi',
  // Names the coin alone; the next entry is the form for when the network has to be told apart as
  // well.
  coin_address_of: ({ coin }: Values<'coin'>) => `Il tuo indirizzo ${coin}`,
  // The union in the type lists the names of the values needed, not alternatives: both coin and
  // network are read. BTC and Bitcoin give "Il tuo indirizzo BTC su Bitcoin".
  coin_address_on: ({ coin, network }: Values<'coin' | 'network'>) => `Il tuo indirizzo ${coin} su ${network}`,
  copy_address: "Copia l'indirizzo",
  create_address: 'Crea indirizzo',
  new_address: 'Nuovo indirizzo',
  old_addresses_work: 'I tuoi indirizzi precedenti continuano a funzionare.',
  scan_address_elsewhere: 'Invii da un altro dispositivo? Scansiona lì questo codice.',
  destination_tag_needed:
    'Nel wallet da cui invii, inserisci questo numero come tag o memo. Senza, le tue cripto non arriveranno.',
  // The minimum carries its unit, and "almeno" includes the figure itself: with "10 USDT", a
  // deposit of exactly 10 is enough.
  network_min_deposit: ({ min }: Values<'min'>) => `Almeno ${min}`,
  // Expects the fee with its unit, because nothing after the value says which coin it is in.
  network_fee: ({ fee }: Values<'fee'>) => `Commissione: ${fee}`,
  network_closed: 'Al momento non disponibile',
  network_of_other_address: "L'indirizzo non è su questa rete",
  // Same pattern as the address title: the coin follows the noun unchanged, so BTC gives "Il tuo
  // wallet BTC".
  your_coin_wallet: ({ coin }: Values<'coin'>) => `Il tuo wallet ${coin}`,
  // The same node is placed twice, so it must be something that can be rendered in two spots. The
  // limit itself is accepted: with a minimum of 10, a deposit of 10 counts, while 9,99 is neither
  // credited nor refunded. The &nbsp; keeps the bold figure on the same line as "non", so the
  // negation isn't split from it when the text wraps. The line break before "né" becomes a single
  // space.
  deposit_min: ({ min }: Nodes<'min'>) => (
    <VText>
      Deposita almeno <VText bold>{min}</VText>. Un deposito sotto <VText bold>{min}</VText>&nbsp;non verrà accreditato
      né rimborsato.
    </VText>
  ),
  cancel_withdrawal: 'Annulla prelievo',
  cancel_withdrawal_question: 'Vuoi annullare questo prelievo?',
  cancel_withdrawal_result: 'Quello che non è ancora stato inviato resta nel tuo wallet e torna disponibile.',
  cancel_withdrawal_confirm: 'Annulla il prelievo',
  cancel_withdrawal_keep: 'Non annullare',
  no_deposits: 'Ancora nessun deposito',
  to: 'A',
  created_at: 'Data',

  // Withdraw coins
  withdraw_to_address: 'A un indirizzo',
  withdraw_to_address_description: 'Un tuo wallet altrove, o quello di qualcun altro',
  withdraw_to_user: 'A un utente Vantorix',
  withdraw_to_user_description: 'Con il nome utente, immediato e gratis',
  // Takes the coin as a code or name without an article: BTC gives "Preleva BTC".
  withdraw_coin_title: ({ coin }: Values<'coin'>) => `Preleva ${coin}`,
  address: 'Indirizzo',
  destination_tag: 'Memo/Tag',
  fee: 'Commissione',
  fees_free: 'gratis',
  // The value is named COIN in capitals here, unlike the lowercase coin used in other entries.
  // Reading it under another spelling would yield undefined, and the template would print that
  // word between the brackets.
  withdrawal_fee: ({ COIN }: Values<'COIN'>) => `Commissione di prelievo (${COIN})`,
  button_submit: 'Continua',
  network_auto_match_notice: 'Abbiamo trovato la rete di questo indirizzo.',
  network_manual_match_required:
    'Scegli la rete di questo indirizzo. Se non ne hai la certezza, chiedi al destinatario.',
  network_restricted_messsage: "Questa rete al momento non è disponibile. Scegline un'altra o riprova più tardi.",
  network_congestion_exclamation: 'Questa rete è molto trafficata',
  network_congestion_warning: 'Le tue cripto potrebbero metterci qualche ora ad arrivare.',
  i_got_it: 'Ho capito',
  withdrawal_you_receive: 'Il destinatario riceve',
  withdraw_to: 'A',
  receiver_name: 'Destinatario',
  receiver_name_not_found: 'Non abbiamo trovato nessuno a questo indirizzo. Controllalo e riprova.',
  donate_message_title: 'Messaggio',
  donate_phone_number_warning: 'Controlla il numero di telefono. Chi lo possiede può riscuotere le cripto.',
  do_not_withdraw_to_crowdfund_or_ico:
    'Non inviare cripto direttamente a una raccolta fondi o a una vendita di token. Non riceveresti i token.',
  dashboard_wallets_coin_withdraw_confirm_yes: 'Conferma',
  withdrawal_what_follows:
    'Il prossimo passo può essere un codice che ti chiediamo. Se non lo chiediamo, le cripto partono subito.',
  disclaimer: 'Attenzione',
  derivative_disclaimer_body:
    'Stai inviando cripto a una piattaforma esterna di derivati. Puoi perdere tutto quello che ci metti, e Vantorix non può recuperarlo per te.',
  derivatives_disclaimer_read_and_agreed: 'Ho letto e accetto il rischio',
  give_coin_gift_req_success: 'Il tuo regalo è stato inviato.',
  lucky_gift_not_confirmed_warning: 'Questo regalo parte solo quando lo confermi',
  withdraw_to_any_address: 'Qualsiasi indirizzo',
  withdraw_to_derivatives: 'Piattaforma di derivati',
  withdraw_lucky_money: 'Regalo',
  withdraw_voucher: 'Voucher',
  withdraw_voucher_description: 'Ti inviamo un codice per email. Chi lo inserisce riceve le cripto.',
  withdrawal_address_paste: "Incolla o scansiona l'indirizzo",
  withdrawal_network_missing: 'Scegli la rete.',
  withdrawal_saved_address_missing: 'Scegli uno dei tuoi indirizzi salvati.',
  // The coin is named because an address is judged for that coin: the same address may be complete
  // and still belong to something else.
  withdrawal_address_wrong: ({ coin }: Values<'coin'>) =>
    `Non possiamo inviare ${coin} a questo indirizzo. Controlla che sia completo o usane un altro.`,
  withdrawal_address_not_as_pasted: "Questo non è l'indirizzo che hai incollato. Hai incollato:",
  withdrawal_address_restore: 'Usa questo',
  withdrawal_other_address: 'Altro indirizzo',
  withdrawal_save_address: 'Salva questo indirizzo',
  withdrawal_amount_too_large: ({ most, currency }: Values<'most' | 'currency'>) =>
    `Puoi inviare fino a ${most}\u00a0${currency}.`,
  // For the case where no amount can work, because the most that can be sent lies below the least
  // that can be withdrawn. The values have different shapes: most is a bare number joined to
  // currency, while minimum brings its own unit. With 0,001, BTC and "0,002 BTC" it reads "fino a
  // 0,001 BTC. Il minimo che puoi prelevare è 0,002 BTC."
  withdrawal_most_below_minimum: ({ most, currency, minimum }: Values<'most' | 'currency' | 'minimum'>) =>
    `Puoi inviare fino a ${most}\u00a0${currency}. Il minimo che puoi prelevare è ${minimum}.`,
  // The limit is a worth, not a quantity of coins, so left must be money with its currency, such
  // as "500 €". It is what remains of the allowance, not the allowance itself.
  withdrawal_over_daily_limit: ({ left }: Values<'left'>) =>
    `C'è un limite per ogni periodo di 24 ore. Ora puoi ancora inviare cripto per un valore di ${left}.`,
  // The same sentence closes the message for a maximum below the minimum and the one for a balance
  // below it, so reword the three together. The minimum comes with its unit.
  withdrawal_least: ({ minimum }: Values<'minimum'>) => `Il minimo che puoi prelevare è ${minimum}.`,
  withdrawal_needs_phone_number: 'Ti serve per inviare cripto. Ci vuole un minuto.',
  withdrawal_left_today: 'Residuo del limite di 24 ore',
  receiver_is_you: "Sei tu. Inserisci un'altra persona.",
  withdrawal_arrives: 'Arriva',
  // The time is when the block ends, not when the change was made. It follows a colon, so both an
  // hour and a full date fit without a preposition.
  money_stopped: ({ time }: Values<'time'>) =>
    `È stato cambiato qualcosa che protegge il tuo account. Per sicurezza, non puoi prelevare né inviare nulla. Potrai farlo di nuovo da: ${time}.`,
  withdrawal_checked_again: "Puoi ricontrollare tutto prima dell'invio.",
  withdrawal_limits: 'Limiti',
  withdrawal_limits_text:
    "A un indirizzo devi inviare almeno questo importo. Per inviare a una persona non c'è minimo.",
  destination_tag_wrong: 'Questo tag non può esistere. È un numero fino a 4294967295.',
  withdrawal_without_tag:
    "Non c'è nessun Memo/Tag. Se ne hai ricevuto uno con l'indirizzo, torna indietro e inseriscilo, altrimenti le tue cripto potrebbero andare perse.",
  scan_address: 'Scansiona un codice QR',
  scan_address_guide: "Inquadra il codice QR dell'indirizzo.",
  // The name opens the sentence and the verb carries no gender, so nothing about the person has to
  // be known.
  receiver_found: ({ username }: Values<'username'>) => `${username} è su Vantorix.`,
  receiver_username_unknown: 'Nessuno ha questo nome utente. Verificalo con il destinatario.',
  receiver_username_wrong: 'Inserisci il nome utente del destinatario.',
  receiver_phone_number_wrong: 'Inserisci il numero di telefono completo.',
  receiver_username_or_email: 'Nome utente o email',
  receiver_username_or_email_wrong: "Inserisci il nome utente o l'email del destinatario.",

  // Coins that were sent
  sent_coin_unconfirmed_note:
    'Dal tuo wallet non esce nulla finché non confermi. Se non confermi entro 30 minuti, viene annullato.',
  sent_coin_signing: 'Invio in corso',
  sent_coin_signing_note: 'Stiamo passando le tue cripto alla rete.',
  sent_coin_on_its_way: 'In viaggio',
  sent_coin_on_its_way_note: "La rete sta confermando l'invio. Puoi chiudere questa pagina.",
  sent_coin_arrived: 'Inviato',
  sent_coin_back_note: 'Le cripto sono tornate nel tuo wallet.',
  sent_gift_waits: 'In attesa di essere riscosso',
  sent_gift_waits_note: "Se nessuno lo riscuote entro una settimana dall'invio, le cripto tornano a te.",
  sent_gift_claimed: 'Riscosso',
  sent_gift_unclaimed: 'Non riscosso',
  sent_coin_total: 'Esce dal tuo wallet',
  sent_coin_hash: 'Transazione',

  // Saved addresses
  manage_saved_addresses: 'Gestisci gli indirizzi salvati',
  create_saved_address: 'Salva indirizzo',
  create_saved_address_successfully: "L'indirizzo è stato salvato.",
  // "Eliminato" agrees with "indirizzo", not with the label the user chose, so it stays masculine
  // whatever the name is.
  delete_saved_address_successfully: ({ address_name }: Values<'address_name'>) => `${address_name} è stato eliminato.`,
  saved_addresses_none: 'Non hai ancora salvato un indirizzo per questa cripto.',
  saved_address_code: "Per salvare l'indirizzo, inserisci il codice della tua app di autenticazione",
  saved_address_wrong_code: "Il codice non era giusto, quindi l'indirizzo non è salvato.",
  saved_address_failed:
    "Non siamo riusciti a salvare l'indirizzo. Questo non riguarda le cripto che stai inviando. Per controllare, vai su Impostazioni > Indirizzi salvati.",
  saved_address_coin: 'Cripto',
  saved_address_choose_coin: 'Scegli una cripto',
  saved_address_name: 'Nome',
  saved_address_name_example: 'Per esempio, Il mio altro wallet',
  saved_address_tag_info:
    "Con l'indirizzo hai ricevuto un tag o un memo? Inseriscilo qui, altrimenti le tue cripto potrebbero andare perse.",
  saved_address_delete: 'Vuoi eliminare questo indirizzo?',
  // This value is called name, while the message after deletion calls the same kind of label
  // address_name; the two can't be swapped. The second sentence makes clear that removing an entry
  // doesn't stop coins already sent.
  saved_address_delete_text: ({ name }: Values<'name'>) =>
    `${name} non sarà più nel tuo elenco. Le cripto già in viaggio arrivano lo stesso.`,
  saved_address_every_coin: 'Tutte le cripto',
  universal_address_title: 'Un indirizzo per tutte le cripto della sua rete',
  universal_address_content:
    'Troverai questo indirizzo per ogni cripto della sua rete. Prima di inviarne una, assicurati che lì possa essere ricevuta.',
  withdrawal_whitelist: 'Preleva solo verso indirizzi salvati',
  withdrawal_whitelist_on:
    'Quando è attivo, puoi prelevare cripto solo verso i tuoi indirizzi salvati e non puoi inviare regali.',
  withdrawal_whitelist_off: 'Quando è disattivato, le tue cripto possono andare a qualsiasi indirizzo.',
  withdrawal_whitelist_reason:
    'Quando è attivo, neanche chi riesce a entrare nel tuo account può inviare le tue cripto a un proprio indirizzo.',
  withdrawal_whitelist_more: 'Cosa cambia?',
  withdrawal_whitelist_setting_notice_title: 'Quando è attivo:',
  withdrawal_whitelist_setting_notice_message_1: 'Puoi prelevare cripto solo verso i tuoi indirizzi salvati.',
  withdrawal_whitelist_setting_notice_message_2:
    'Per 24 ore dopo aver salvato un nuovo indirizzo, non puoi prelevare né inviare soldi o cripto.',

  // History
  coin_wallet_deposit: 'Depositi',
  coin_wallet_withdrawal: 'Prelievi',
  coin_withdrawal: 'Prelievi',
  coin_gift: 'Regali',
  changes: 'Movimenti',
  latest_deposits_and_withdrawals: 'Entrate e uscite',
  no_changes: 'Ancora nessun movimento',
  // The format arrives as a node, so it can be plain text or an element placed within the
  // sentence. That is why this short line is markup and not a string.
  download_all_withdrawals: ({ downloadType }: Nodes<'downloadType'>) => <VText>Tutto in formato {downloadType}</VText>,
  // Narrower than the entry above, covering finished items only. "Quelli conclusi" is masculine
  // plural, matching "prelievi". JSX trims the line breaks around the text, so no stray spaces
  // surround it.
  download_completed_withdrawals: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Solo quelli conclusi, in formato {downloadType}</VText>
  ),
  withdrawal_completion_time: 'Durata:',
  withdrawal_processing_time: 'Tempo trascorso:',
  no_coin_withdrawals: 'Ancora nessun prelievo',
  no_coin_gifts: 'Ancora nessun regalo',
  // The receiver is inserted as given, so an address and a username both work: "A anna". An empty
  // value would leave a bare "A ".
  history_sent_to: ({ receiver }: Values<'receiver'>) => `A ${receiver}`,
  history_file_requested: 'Ti stiamo inviando il file per email.',
  history_change_account: 'Cambia conto',
  fiat_deposit_ownership_proof_dialog_title: 'Dimostra che questo conto è tuo',
  fiat_deposit_ownership_proof_instruction:
    "Registra un breve video dell'app della tua banca in cui si vedono il tuo nome e questo pagamento.",
  add_ownership_proof_success_notice:
    'Abbiamo ricevuto il tuo video e lo stiamo controllando. La pagina del tuo deposito mostra come prosegue.',
  transaction_trade_operation: 'Scambio P2P',
  transaction_fiat_withdrawal_operation: 'Prelievo',
  transaction_deposit_fiat_operation: 'Deposito',
  transaction_trade_brought: 'Aggiunto al tuo wallet',
  transaction_coin_withdrawal_operation: 'Prelievo di cripto',
  transaction_coin_deposit_operation: 'Deposito di cripto',
  transaction_coin_gift_operation: 'Regalo in cripto',
  transaction_amm_order_operation: 'Conversione',
  transaction_instant_order_operation: 'Conversione',
  transaction_limit_order_operation: 'Conversione al tuo prezzo',
  transaction_add_liquidity_operation: 'Aggiunto a un pool',
  transaction_remove_liquidity_operation: 'Ritirato da un pool',
  transaction_lending_supply_operation: 'Prestato al pool',
  transaction_lending_borrow_operation: 'Preso in prestito dal pool',
  transaction_lending_withdraw_operation: 'Ritirato dal pool di prestiti',
  transaction_lending_repay_operation: 'Rimborso prestito',
  transaction_open_investment_operation: 'Investimento aperto',
  transaction_close_investment_operation: 'Investimento chiuso',
  transaction_earn_deposit_operation: 'In un fondo',
  transaction_earn_withdrawal_operation: 'Da un fondo',
  transaction_came_back: 'Tornato nel tuo wallet',
  transaction_fixed_loan_operation: 'Prestito',
  transaction_fixed_loan_collateral_operation: 'Garanzia per un prestito',
  transaction_fixed_loan_repayment_operation: 'Rimborso prestito',
  transaction_fixed_loan_liquidation_operation: 'Garanzia venduta',
  transaction_agency_bonus_operation: 'Bonus agente',
  transaction_cashback_operation: 'Cashback',
  transaction_nft_purchase_operation: 'NFT comprati',
  transaction_mining_operation: 'KOVRA minati',
  transaction_mission_operation: 'Missione',
  transaction_referral_reward_operation: 'Premio per un invito',
  transaction_lae_course_operation: 'Premio per un corso',
  transaction_lae_credit_operation: 'Punti convertiti',
  received_charge: 'Pagamento ricevuto',
  paid_charge: 'Pagamento inviato',

  // Fees
  fees_of_trade: 'Commissione di uno scambio',
  fees_in_price: 'I prezzi che vedi la includono già.',
  fees_swap_at_market_price: 'Conversione al prezzo di mercato',
  fees_swap_at_own_price: 'Conversione al tuo prezzo',
  fees_swap_note: 'Vedi la commissione prima di confermare una conversione.',
  fees_minimum: 'Minimo',
  fees_none: 'Gratis',
  deposit_or_withdraw_coin: 'Deposita o preleva cripto',
  deposit_or_withdraw_fiat: 'Deposita o preleva –',
  deposit_fee_each_coin: 'Commissioni di deposito',
  withdrawal_fee_each_coin: 'Commissioni di prelievo',
  withdraw_fee: 'Commissione di prelievo',
  withdrawal_fee_varies_by_blockchain_networks_status: 'Le commissioni dipendono dal traffico di ogni rete.',
  // The value is named fiat here, although nearby entries call a country's money currency. The fee
  // meant is the bank's own, so no figure is given.
  deposit_fee_note: ({ fiat }: Values<'fiat'>) =>
    `La tua banca potrebbe applicare una propria commissione per inviare ${fiat}.`,

  // The wallet for a country's money
  deposit_fiat_title: ({ currency }: Values<'currency'>) => `Deposita ${currency}`,
  // Mirrors the deposit title above with the same value, so both can be filled from one currency
  // code.
  withdraw_fiat_title: ({ currency }: Values<'currency'>) => `Preleva ${currency}`,
  // The country stands after a colon because Italian prepositions change with the name: "in
  // Italia", but "negli Stati Uniti" and "nelle Filippine". Put inside the sentence, a bare name
  // would often read wrong.
  fiat_account_unsupported: ({ country, currency }: Values<'country' | 'currency'>) =>
    `Il wallet ${currency} non è ancora disponibile in questo paese: ${country}.`,
  // Speaks of a temporary state and invites another try, unlike the entry above, where the country
  // is the reason and trying again wouldn't help.
  fiat_account_cant_open: ({ currency }: Values<'currency'>) =>
    `Al momento non puoi depositare ${currency}. Riprova più tardi.`,
  link_account_unsuccessfully: 'Non siamo riusciti a collegare il tuo conto bancario. Riprova.',
  link_account_declined: 'Questo conto bancario non è stato collegato. Puoi farlo quando vuoi.',
  // Differs from the next entry by one verb, buying against selling, so a mix-up is easy to miss
  // when editing.
  you_can_buy_currency_now: ({ currency }: Values<'currency'>) => `Ora puoi comprare ${currency}.`,
  // Takes the same value as its buying counterpart; keep the two sentences parallel.
  you_can_sell_currency_now: ({ currency }: Values<'currency'>) => `Ora puoi vendere ${currency}.`,
  go_to_buy_and_sell: 'Vai al mercato',
  express_continue: "Continua l'acquisto",
  // What a form with an amount says
  amount_exceeds_balance: ({ balance, currency }: Values<'balance' | 'currency'>) =>
    `Puoi usare ${balance}\u00a0${currency}. Inserisci questo importo o meno.`,
  // Serves an empty balance, where quoting a usable figure would only say zero. "Disponibili" is
  // plural to suit a code such as BTC.
  amount_none_in_wallet: ({ currency }: Values<'currency'>) => `Non hai ${currency} disponibili.`,
  // Here balance includes its unit, while amount_exceeds_balance just above takes a bare number
  // and adds the currency itself. Passing the bare form here would show "Puoi usare 5." with no
  // currency. With "5 EUR" and "10 EUR" it tells the user that no amount can succeed.
  amount_balance_below_minimum: ({ balance, minimum }: Values<'balance' | 'minimum'>) =>
    `Puoi usare ${balance}. Il minimo che puoi prelevare è ${minimum}.`,
  // The limit itself passes: with a minimum of 10, entering 10 is fine.
  amount_greater_equal_minimum_amount: ({ minimum }: Values<'minimum'>) => `Inserisci ${minimum} o più.`,
  // The strict form: with a minimum of 10, entering 10 is still refused. Choose between this and
  // the entry above by whether the check allows equality.
  amount_greater_than_minimum_amount: ({ minimum }: Values<'minimum'>) => `Inserisci più di ${minimum}.`,
  // The upper limit is included, so with a maximum of 100, entering 100 passes.
  amount_lower_equal_maximum_amount: ({ maximum }: Values<'maximum'>) => `Inserisci ${maximum} o meno.`,
  // Compares what the amount is worth, not the number typed. Minimum and currentValue are bare
  // figures in the same currency, which is added to both after a no-break space. With 10, 8 and
  // EUR it reads "10 EUR o più. Il tuo vale 8 EUR."
  amount_value_greater_equal_min_currency_amount: ({
    currency,
    currentValue,
    minimum,
  }: Values<'currency' | 'currentValue' | 'minimum'>) =>
    `Inserisci un importo che valga ${minimum}\u00a0${currency} o più. Il tuo vale ${currentValue}\u00a0${currency}.`,
  // Takes the same three values as the entry above, but opens with "Per convertire", so it fits
  // only a form that converts.
  amount_value_greater_than_min_currency_amount: ({
    currency,
    currentValue,
    minimum,
  }: Values<'currency' | 'currentValue' | 'minimum'>) =>
    `Per convertire, inserisci un importo che valga almeno ${minimum}\u00a0${currency}. Il tuo vale ${currentValue}\u00a0${currency}.`,
  // The counterpart for a ceiling, which is itself allowed: with a maximum of 1000 and a worth of
  // 1200 in EUR, the user sees both figures and how far to come down.
  amount_value_less_equal_max_currency_amount: ({
    currency,
    currentValue,
    maximum,
  }: Values<'currency' | 'currentValue' | 'maximum'>) =>
    `Inserisci un importo che valga ${maximum}\u00a0${currency} o meno. Il tuo vale ${currentValue}\u00a0${currency}.`,
  // Both values come already formatted with their currency, so none is added here. "Superare" is
  // strict: with a minimum of "10 €" and a total of "10 €", the message still holds true.
  total_amount_value_greater_than_min_currency_amount: ({
    formatted_current_value,
    formatted_minimum_value,
  }: Values<'formatted_current_value' | 'formatted_minimum_value'>) =>
    `Il totale deve superare ${formatted_minimum_value}. Ora è ${formatted_current_value}.`,
  // Adds a way out to the plain shortage message below: convert another coin into the missing one.
  // Use it where converting is possible, and keep its first sentence in step with that entry.
  insufficient_balance_to_perform_action: ({ currency }: Values<'currency'>) =>
    `Non hai abbastanza ${currency} disponibili. Prima converti un'altra cripto in ${currency}.`,
  // States the shortage alone, for places where advice to convert would not fit.
  insufficient_coin_balance: ({ currency }: Values<'currency'>) => `Non hai abbastanza ${currency} disponibili.`,
  // "Di" takes the coin without an article, so a code or a bare name both work: "Quantità di BTC".
  // The value is coinName here, not coin.
  amount_of_coin: ({ coinName }: Values<'coinName'>) => `Quantità di ${coinName}`,

  input_invalid_format: 'Non sembra corretto. Controlla e riprova.',
};
