/*
 * Supplies the Italian wording for investing in coins, the lending pool, funds and loans for a
 * fixed time. Entries come in three forms: fixed strings, functions that return a string from
 * named values, and functions that return markup where a part must be bold or clickable. Unlike
 * the type imports around it, the import of P and VText stays at run time, because the markup
 * entries render with them. Nothing is calculated or formatted here: the caller picks the entry
 * that fits the state and passes amounts, prices and percentages ready to show.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { P, VText } from '@/ui/markup';
import type { invest as english } from '../en/invest';

/**
 * Several keys share a wording or nearly do, and they are kept apart because Italian endings
 * follow the noun meant. A cancelled investment is "Annullato", while lending_request_cancelled
 * says "Annullata" because it speaks of a "richiesta". Merging such keys would break the agreement
 * in one of the places.
 */
export const invest: Translated<typeof english> = {
  // Investments
  you_re_investing_form_title: ({ coinName }: Values<'coinName'>) => `Stai investendo in ${coinName}`,
  // The amount is the shortfall and not the price of the investment: with 80 USDT in the wallet
  // and 100 needed, pass "20 USDT". The unit must be part of the value, since the sentence adds
  // none.
  not_enough_usdt_to_start_investment_msg: ({ formattedAmount }: Values<'formattedAmount'>) =>
    `Per iniziare questo investimento ti mancano ${formattedAmount}.`,
  // The percentage is the fall in the coin's price, not the share of the person's own money that
  // is lost. With 100 of their own and 100 lent, a fall of 45% takes 90 from the 200 invested,
  // which is 90% of their own part before any costs. The sign is written here, so pass the bare
  // number.
  investment_liquidited_loss_warning: ({ liquidatedLossPercentage }: Nodes<'liquidatedLossPercentage'>) => (
    <VText>
      <VText>
        Se il prezzo della cripto scende di circa <VText bold>{liquidatedLossPercentage}%</VText>, chiudiamo il tuo
        investimento per rimborsare il prestito, e restituiamo al tuo wallet l'eventuale resto.
      </VText>
    </VText>
  ),
  // The unit USDT is part of the sentence, so originalUsdtAmount must come without it. The
  // non-breaking spaces keep each number on the same line as its coin. The explicit space at the
  // end of the line is needed because JSX drops white space next to a line break, and "di" would
  // otherwise touch the amount.
  setup_auto_close_title: ({
    coinAmount,
    coinName,
    originalUsdtAmount,
  }: Nodes<'coinAmount' | 'coinName' | 'originalUsdtAmount'>) => (
    <VText>
      <P>
        Stai impostando la chiusura automatica per <VText bold>{coinAmount}</VText>&nbsp;{coinName}, un investimento di{' '}
        <VText bold>{originalUsdtAmount}</VText>&nbsp;USDT
      </P>
    </VText>
  ),
  // The format goes in as a node, so this returns markup and can't be used where a plain string is
  // required. "CSV" gives "Investimenti aperti in formato CSV".
  download_open_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Investimenti aperti in formato {downloadType}</VText>
  ),
  // A sentence of its own rather than a shared one with the state as a value, so each language can
  // word open and closed investments freely.
  download_finalized_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Investimenti chiusi in formato {downloadType}</VText>
  ),
  // The name comes first and the code in brackets: Bitcoin and BTC give "i tuoi Bitcoin (BTC)".
  // The text promises no amount, because the sale is at the market price, and it keeps the order
  // of payment: the loan first, then whatever is left to the wallet.
  stop_instruction_content: ({ coinCurrency, coinName }: Values<'coinCurrency' | 'coinName'>) =>
    `Venderemo i tuoi ${coinName} (${coinCurrency}) al prezzo di mercato. Se ti abbiamo prestato soldi, prima si rimborsa il prestito. Il resto va nel tuo wallet.`,

  // Outside exchanges for derivatives
  derivatives_kine_io_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Scambia futures perpetui con leva fino a 100x, liquidità illimitata e uno slippage molto basso. Visita{' '}
      <VText color="primary" onClick={onClick}>
        Kine Exchange
      </VText>
    </VText>
  ),
  // The caller supplies what happens on a click, so the destination is not part of the
  // translation. The name of the exchange sits in its own coloured element to make that part alone
  // clickable, and the explicit space before it keeps it apart from "Visita".
  derivatives_delta_exchange_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Scambia derivati con leva fino a 100x. Visita{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
    </VText>
  ),
  // Says the same leverage as the entry above in another sentence. The figure of 100x is written
  // into both, so a change for this exchange has to be made twice.
  derivatives_notice_delta_exchange_li_2: ({ onClick }: { onClick: () => void }) => (
    <VText>
      Puoi scambiare con leva fino a 100x su{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
    </VText>
  ),

  // Choosing a coin
  invest_title: 'Investi in cripto',
  invest_note: 'Scegli una cripto e un importo. Puoi chiudere il tuo investimento in qualsiasi momento.',
  invest_risk: 'Le cripto possono scendere in fretta quanto salgono. Investi solo soldi di cui puoi fare a meno.',
  invest_coin_closed: 'Chiusa per ora',
  invest_coin_unavailable: "Al momento non puoi investire in questa cripto. Scegline un'altra.",
  invest_other_coin: "Scegli un'altra cripto",
  invest_whose_money: 'Di chi sono i soldi investiti',
  invest_own_money: 'Solo soldi tuoi',
  invest_with_loan: '2x: ti prestiamo altrettanto',
  invest_coins_for: 'Compri cripto per',
  // The amount is the person's own money, without the loan. If a coin was bought at 60.000 with
  // 100 USDT of their own and 100 lent, a closing at 33.000 is 45% lower and loses about 90 of
  // those 100. The non-breaking space is written as an escape because a template literal, unlike
  // JSX text, does not turn an HTML entity into a character.
  invest_loss_with_loan: ({ coin, price, loss, amount }: Values<'coin' | 'price' | 'loss' | 'amount'>) =>
    `Succede quando 1\u00a0${coin} costa circa ${price}. Perdi allora circa ${loss} sui tuoi ${amount}, e di più se il prezzo scende in fretta.`,
  invest_check: 'Controlla il tuo investimento',
  // The amount needs its unit, as in "Investi 100 USDT". The later key start_investment is the
  // wording without an amount.
  invest_now: ({ amount }: Values<'amount'>) => `Investi ${amount}`,
  invest_not_started: 'Il tuo investimento non è stato avviato. Controllalo e riprova.',

  // Articles about coins
  invest_articles: 'Cosa scrivono gli altri sulle cripto',
  invest_articles_about: ({ coin }: Values<'coin'>) => `Articoli su ${coin}`,
  invest_articles_all: 'Tutti gli articoli',
  invest_articles_none: 'Ancora nessun articolo qui',
  // Names the place where the whole article can be read, so source is a readable name and not an
  // address.
  invest_article_whole: ({ source }: Values<'source'>) => `Leggi tutto su ${source}`,

  // Starting an investment, and what became of it
  mangage_investments: 'I tuoi investimenti',
  investments_list_empty: 'Nessun investimento qui.',
  start_investment: 'Investi',
  starting_amount: 'Investi',
  loan_capital: 'Ti prestiamo',
  confirm_starting_investment_message: 'Vuoi avviare questo investimento?',
  confirm_starting_investment_margin2x_message:
    'Vuoi avviare questo investimento con soldi presi in prestito? Se il prezzo scende, può essere chiuso in perdita.',
  investment_created_successfully: 'Il tuo investimento è stato creato.',
  investment_waiting_for_deposit: 'In attesa dei tuoi soldi',
  auto_cancel_after: "Tempo rimasto prima dell'annullamento:",
  investment_stopped_time: 'Chiuso',
  investment_aborted_by_user: 'Hai annullato questo investimento.',
  investment_aborted_by_timeout_deposit: 'Annullato: i soldi non sono arrivati in tempo.',
  investment_aborted_by_cancelled_amm_order: 'Annullato: non è stato possibile comprare le cripto.',
  investment_aborted_by_liquidity: 'Annullato: il mercato aveva troppo poche cripto per questo importo.',
  investment_nothing_taken: 'Dal tuo wallet non è stato preso nulla.',
  take_profit_stop_loss: 'Chiudi investimento',
  stop_instruction: 'Cosa comporta la chiusura',
  setup_auto_close_current_profit: 'Guadagno attuale',
  setup_auto_close_current_loss: 'Perdita attuale',
  investment_auto_close_setup_success:
    "I tuoi limiti sono salvati. Chiudiamo l'investimento quando ne viene raggiunto uno.",
  investment_limits_removed: 'I tuoi limiti sono stati rimossi. Non chiudono più questo investimento.',
  message_auto_send_csv_via_email_for_open_investments:
    'Stiamo inviando i tuoi investimenti aperti al tuo indirizzo email.',
  message_auto_send_csv_via_email_for_finalized_investments:
    'Stiamo inviando i tuoi investimenti chiusi al tuo indirizzo email.',

  // What an investment is worth, and what ends it
  open_investments_list: 'Aperti',
  finalized_investments_list: 'Chiusi',
  profit: 'Guadagno',
  loss: 'Perdita',
  investment_status_awaiting: 'In attesa dei tuoi soldi',
  investment_status_starting: 'Acquisto delle cripto',
  investment_status_started: 'Aperto',
  investment_status_ending: 'Vendita delle cripto',
  investment_status_stopped: 'Chiuso',
  investment_status_aborted: 'Annullato',
  investment_status_rejected: 'Non accettato',
  investment_payout_now: 'Se lo chiudi ora, ricevi circa',
  investment_payout_coming: 'Riceverai circa',
  investment_paid_out: 'Hai ricevuto',
  investment_loan_repaid: 'Prestito, rimborsato',
  // Speaks of a closing that happens at the market price of that moment, hence "circa": the amount
  // is an estimate and must not be presented as the final payout, for which investment_paid_out
  // has the wording.
  investment_payout_about: ({ amount }: Values<'amount'>) =>
    `Ricevi circa ${amount}, in base al prezzo di mercato in quel momento.`,
  investment_price_now: 'Prezzo attuale',
  investment_bought_at: 'Hai comprato a',
  investment_closes_take_profit: 'Si chiude in guadagno a',
  investment_closes_stop_loss: 'Si chiude in perdita a',
  investment_closes_liquidation: 'Si chiude per rimborsare il prestito a',
  // The direction is in the words, so pass the distance without a minus sign. With a price of 100
  // now and a limit at 88, the value is 12 and the text "12% sotto il prezzo attuale".
  investment_price_lower: ({ percentage }: Values<'percentage'>) => `${percentage}% sotto il prezzo attuale`,
  // The counterpart for a limit above the current price: 100 now and 125 as the limit give 25. The
  // caller compares the two prices and chooses between the entries.
  investment_price_higher: ({ percentage }: Values<'percentage'>) => `${percentage}% sopra il prezzo attuale`,
  // The conditional "Riceveresti" marks a payout that depends on a limit being reached, unlike
  // investment_payout_now, which speaks of closing at once.
  investment_payout_then: ({ amount }: Values<'amount'>) => `Riceveresti circa ${amount}`,
  // Fits an investment that no falling price closes, so neither a stop loss nor a loan may apply.
  // The amount is then everything the person put in, because a coin that falls to zero takes all
  // of it.
  investment_risk_of_all: ({ coin, amount }: Values<'coin' | 'amount'>) =>
    `Se il prezzo scende, nulla chiude questo investimento. Se i tuoi ${coin} non valgono più niente, perdi tutto: ${amount}.`,
  // The percentage is measured from the current price, so it changes as the market moves. For a
  // coin bought at 120 that stands at 100 and closes at 90, pass 10. The text in
  // liquidity_risk_explanation measures from the buying price, where the same closing is 25%
  // lower.
  investment_next_closing: ({ price, percentage }: Values<'price' | 'percentage'>) =>
    `Si chiude in perdita a ${price}, ${percentage}% sotto il prezzo attuale`,
  investment_no_closing: 'Se il prezzo scende, nulla lo chiude',
  investment_closes_for_loan: 'Se il prezzo scende troppo, chiudiamo questo investimento per rimborsare il prestito.',
  investment_risk: 'Rischio del prestito',
  liquidity_risk_level_of_low: 'Basso',
  liquidity_risk_level_of_medium: 'Medio',
  liquidity_risk_level_of_high: 'Alto',
  investment_closed_by_take_profit: 'Il tuo take profit è stato raggiunto, quindi abbiamo chiuso questo investimento.',
  investment_closed_by_stop_loss: 'Il tuo stop loss è stato raggiunto, quindi abbiamo chiuso questo investimento.',
  investment_closed_by_liquidation:
    'Il prezzo è sceso così tanto che abbiamo venduto le cripto per rimborsare il prestito. Se è rimasto qualcosa, è tornato nel tuo wallet.',
  investment_started_time: 'Iniziato',
  investment_too_large: 'È troppo per un solo investimento. Inserisci meno.',
  investment_covered: "Nel tuo wallet c'è abbastanza. L'investimento inizia tra un attimo.",
  investment_money_late: 'I soldi che arrivano troppo tardi restano nel tuo wallet.',
  investment_waits_for_trade: 'Se apri uno scambio prima che scada il tempo, il tuo investimento ne aspetta la fine.',
  // Written in the voice of the person asking and not in ours, since it is the opening of their
  // own message. The reference tells the reader which item is meant.
  intercom_message_with_ref: ({ ref }: Values<'ref'>) => `Ho una domanda su ${ref}.`,
  investment_set_limits: 'Imposta i limiti',
  investment_take_profit: 'Take profit: chiudi quando il guadagno raggiunge',
  investment_stop_loss: 'Stop loss: chiudi quando la perdita raggiunge',
  // Worded without gain or loss, so it suits both a take profit and a stop loss. The price is that
  // of one whole coin, while the amount is what this investment would pay out at that price.
  investment_limit_hint: ({ coin, price, amount }: Values<'coin' | 'price' | 'amount'>) =>
    `Quando 1\u00a0${coin} costa ${price}. Riceveresti circa ${amount}.`,
  investment_limit_positive: 'Inserisci un numero maggiore di 0, o lascia vuoto.',
  investment_limit_passed: 'Il prezzo ha già superato questo limite. Inserisci di più.',
  // The bound itself is excluded: with 45 the text asks for less than 45%, so 45 must be refused
  // and 44,9 accepted. At the lower end, investment_limit_positive excludes 0 but allows an empty
  // field.
  investment_limit_too_deep: ({ percentage }: Values<'percentage'>) => `Inserisci meno di ${percentage}%.`,
  // Gives the closing as a price and as a percentage, and the two must agree. The percentage
  // counts from the price at purchase: bought at 60.000 and closed at 33.000, it is 45. The values
  // are nodes, and the price is set in bold. Line breaks inside the JSX text become single spaces,
  // so the sentence may be wrapped anywhere between words.
  liquidity_risk_explanation: ({
    baseCoin,
    liquidatedLossPercentage,
    liquidatedPrice,
  }: Nodes<'baseCoin' | 'liquidatedLossPercentage' | 'liquidatedPrice'>) => (
    <VText>
      Se 1&nbsp;{baseCoin} scende a circa <VText bold>{liquidatedPrice}</VText>&nbsp;(circa {liquidatedLossPercentage}%
      in meno rispetto a quando hai comprato), chiudiamo il tuo investimento per rimborsare il prestito, e restituiamo
      al tuo wallet l'eventuale resto.
    </VText>
  ),

  // Lending and borrowing in the pool
  lending_banner_title: 'Dai in prestito le tue cripto, o usale come garanzia',
  lending_banner_subtitle: 'Interessi ogni secondo. Prelevi ciò che non garantisce un prestito, se il pool ne ha.',
  lending_asset_list: 'Cripto',
  asset_name: 'Cripto',
  lending_apy_header: 'Tasso annuo',
  borrow: 'Prendi in prestito',
  repay: 'Rimborsa',
  lending_enter_value: 'Inserisci un importo',
  earn_hero_title: 'Guadagna anche mentre dormi',
  earn_hero_text: 'Più leva, nessun prestito, nessuna liquidazione',
  // This entry and the next three take the same value, so a caller can switch the action without
  // changing the argument. It may be a coin or an amount with its coin: "USDT" and "50 USDT" both
  // read well after the verb.
  lending_supply_this: ({ what }: Values<'what'>) => `Dai in prestito ${what}`,
  lending_borrow_this: ({ what }: Values<'what'>) => `Prendi in prestito ${what}`,
  lending_withdraw_this: ({ what }: Values<'what'>) => `Preleva ${what}`,
  lending_repay_this: ({ what }: Values<'what'>) => `Rimborsa ${what}`,
  lending_insufficient_balance: 'Saldo disponibile insufficiente',
  lending_exceed_supply_limit: 'Più di quanto il pool accetta',
  lending_exceed_borrow_limit: 'Più di quanto puoi prendere in prestito',
  lending_exceed_withdraw_limit: 'Più di quanto puoi prelevare',
  lending_login_to_continue: 'Accedi per continuare',
  lending_borrow_limit: 'Puoi prendere in prestito fino a',
  lending_withdraw_available: 'Puoi prelevare',
  lending_borrowed: 'Devi restituire',
  lending_borrowed_coin: 'Cripto presa in prestito',
  lending_collateral_coin: 'Garanzia',
  lending_no_collateral_title: 'Prima ti serve una garanzia',
  lending_no_collateral_description: 'Dai in prestito una cripto al pool. Poi puoi usarla come garanzia.',
  lending_balance_less_than_borrowed_amount:
    'Il tuo saldo disponibile è inferiore a quanto devi. Puoi rimborsare una parte.',
  // Speaks of the free balance in one coin, so the person may still own other coins. When there is
  // some balance but less than the debt, lending_balance_less_than_borrowed_amount applies, which
  // offers repaying a part.
  lending_nothing_to_repay_with: ({ coin }: Values<'coin'>) => `Non hai ${coin} disponibili per rimborsare.`,
  lending_status_good: 'Rischio basso',
  lending_status_normal: 'Rischio medio',
  lending_status_high: 'Rischio alto',
  lending_other_coin: "Scegli un'altra cripto",
  lending_transaction_reference_id: 'Riferimento',

  // How a loan stands, and what can happen to its collateral
  lending_risk_title: 'Quanto manca alla vendita della tua garanzia',
  // A label for a distance that must be shown beside it. It suits a coin given as collateral,
  // whose fall makes the collateral worth less against the loan.
  lending_risk_can_fall: ({ coin }: Values<'coin'>) =>
    `Di quanto può scendere ${coin} prima che la tua garanzia sia venduta`,
  // The opposite case, for a borrowed coin: when its price rises, the debt grows while the
  // collateral stays the same, so a rise can also lead to a sale.
  lending_risk_can_rise: ({ coin }: Values<'coin'>) =>
    `Di quanto può salire ${coin} prima che la tua garanzia sia venduta`,
  // Puts the price of the sale before the current one. The words name no direction, so exchanging
  // the two values would give a sentence that looks right but misleads.
  lending_risk_fall_to: ({ price, now }: Values<'price' | 'now'>) => `Vendita a: ${price} · Ora: ${now}`,
  lending_risk_can_lose: 'Quanto valore può perdere la tua garanzia prima di essere venduta',
  lending_risk_sale: 'Vendiamo qui',
  lending_risk_now: 'Ora',
  // Ends in "a" on purpose, because the price follows as a separate piece. Shown alone, the phrase
  // is incomplete.
  lending_risk_price_falls: ({ coin }: Values<'coin'>) => `Vendita quando ${coin} scende a`,
  // Used when a higher price brings the sale closer. Like the entry above, it needs the price
  // right after it.
  lending_risk_price_rises: ({ coin }: Values<'coin'>) => `Vendita quando ${coin} sale a`,
  lending_risk_price_now: ({ price }: Values<'price'>) => `Ora: ${price}`,
  lending_risk_no_single_price: 'Al momento il prezzo di una sola cripto non può portare a una vendita.',
  lending_risk_what_happens:
    'Vendiamo solo quanto serve al tuo prestito; il resto rimane tuo. Una vendita non si può annullare.',
  lending_risk_what_happens_several:
    'Vendiamo solo quanto serve al tuo prestito; il resto rimane tuo. Una vendita non si può annullare. Ogni prezzo vale se gli altri restano come sono.',
  lending_risk_warning:
    'La tua garanzia è vicina alla vendita. Rimborsa ora una parte del prestito o dai in prestito altre cripto.',
  lending_risk_sold_now:
    'La tua garanzia non vale più abbastanza per il tuo prestito. La stiamo vendendo per rimborsarlo.',
  lending_risk_no_loan:
    'Non devi nulla al pool di prestiti, quindi nessun prezzo può farti perdere le cripto che hai lì.',
  lending_risk_no_loan_after:
    'Così non devi più nulla al pool di prestiti, e nessun prezzo può farti perdere le cripto che hai lì.',
  lending_risk_unknown:
    'Al momento non conosciamo tutti i prezzi, quindi non possiamo dire quanto manca alla vendita della tua garanzia.',

  // The pool
  lending_pool_supplied: 'Dato in prestito al pool',
  lending_pool_borrowed: 'Preso in prestito dal pool',
  lending_pool_available: 'Disponibile ora',
  lending_pool_coins: 'Cripto',
  lending_sort_by_rate: 'Ordina per tasso annuo',
  lending_how_to_supply: 'Come dare in prestito',
  lending_how_to_supply_step_1: 'Scegli una cripto',
  lending_how_to_supply_step_1_text: "Qualsiasi cripto dell'elenco che hai nel tuo wallet.",
  lending_how_to_supply_step_2: 'Dalla in prestito al pool',
  lending_how_to_supply_step_2_text: 'Esce dal tuo wallet e guadagna interessi ogni secondo.',
  lending_how_to_supply_step_3: 'Riprendila',
  lending_how_to_supply_step_3_text:
    'Con i suoi interessi, quando il pool ha abbastanza di quella cripto e nessun tuo prestito ne ha bisogno.',
  lending_how_to_borrow: 'Come prendere in prestito',
  lending_how_to_borrow_step_1: 'Dai in prestito una cripto',
  lending_how_to_borrow_step_1_text:
    'Diventa la tua garanzia e continua a guadagnare interessi. La parte che serve al tuo prestito resta lì finché non rimborsi.',
  lending_how_to_borrow_step_2: 'Usala come garanzia',
  lending_how_to_borrow_step_2_text: 'Prendi in prestito fino a una parte del suo valore. Ogni cripto ha la sua.',
  lending_how_to_borrow_step_3: 'Rimborsa quando vuoi',
  lending_how_to_borrow_step_3_text: 'Fino ad allora gli interessi crescono ogni secondo.',
  lending_how_to_borrow_step_3_foot_note:
    'Se la tua garanzia non vale più abbastanza per il tuo prestito, la vendiamo per rimborsarlo. Puoi vedere quanto manca.',

  // What somebody has there
  lending_total_supplied: 'Dai in prestito',
  lending_total_borrowed: 'Devi restituire',
  lending_average_rate: "Guadagni in media, all'anno",
  lending_limit_use: 'Uso del tuo limite',
  lending_supply_empty: 'Non stai dando in prestito nessuna cripto.',
  lending_borrow_empty: 'Non devi nulla al pool di prestiti.',
  lending_supply_assets: 'Dai in prestito cripto',
  lending_borrow_assets: 'Prendi in prestito cripto',
  lending_take_back: 'Preleva',
  // Adds no percent sign, unlike investment_price_lower, so the value must bring its own: "3,2%"
  // gives "3,2% all'anno".
  lending_rate_earned: ({ percent }: Values<'percent'>) => `Interessi che guadagni: ${percent} all'anno`,
  // The same yearly form for the borrower's side. The two rates need separate entries because
  // "guadagni" and "paghi" decide whether the figure is income or cost.
  lending_rate_paid: ({ percent }: Values<'percent'>) => `Interessi che paghi: ${percent} all'anno`,
  // A sum and not a rate, so the value needs its coin or currency. "Finora" makes it a running
  // total.
  lending_interest_earned: ({ amount }: Values<'amount'>) => `Interessi finora: ${amount}`,

  // The form
  lending_amount: 'Importo',
  lending_choose_coin: 'Scegli una cripto',
  lending_rate_supply: "Guadagni, all'anno",
  lending_rate_borrow: "Paghi, all'anno",
  lending_utilization: 'Parte usata del tuo limite di prestito',
  lending_limit_left: 'Limite di prestito rimasto',
  lending_pool_room: 'Spazio rimasto nel pool',
  // For a coin that is not in the pool at all, which is why it rules out both lending and
  // borrowing. A coin that is listed but paused has the two entries below.
  lending_coin_unknown: ({ coin }: Values<'coin'>) =>
    `Il pool non ha ${coin}. Qui non puoi darne né prenderne in prestito.`,
  lending_see_coins: 'Vedi le cripto del pool',
  // "Al momento" says that the stop may be lifted. Supplying and borrowing have separate texts, so
  // a coin can be closed for one and open for the other.
  lending_supply_closed: ({ coin }: Values<'coin'>) => `Al momento non si può dare in prestito ${coin}.`,
  lending_borrow_closed: ({ coin }: Values<'coin'>) => `Al momento non si può prendere in prestito ${coin}.`,
  lending_withdraw_warning:
    'Hai un prestito. Puoi prelevare solo quello che lascia libero, e ogni prelievo avvicina la vendita della tua garanzia.',
  // The amount is what the pool can hand out now, which can be less than the person's own balance
  // or limit.
  lending_pool_short: ({ amount }: Values<'amount'>) => `Al momento il pool ha solo ${amount}.`,
  // "Altri" makes the amount the room left and not the full cap: with a cap of 1.000 and 940
  // already supplied, pass 60 with its coin.
  lending_pool_full: ({ amount }: Values<'amount'>) => `Al momento il pool accetta solo altri ${amount}.`,
  // Covers a single coin, so a debt in another coin may remain. The wording for no debt at all is
  // lending_borrow_empty.
  lending_nothing_owed: ({ coin }: Values<'coin'>) => `Non devi restituire ${coin}.`,
  lending_repay_with: 'Rimborsa con',
  lending_repay_from_wallet: 'Il tuo wallet',
  lending_repay_from_collateral: 'La tua garanzia',
  lending_repay_note: 'Include gli interessi dei prossimi due minuti. Quello che è di troppo resta nel tuo wallet.',
  lending_collateral_note:
    'Una stima al prezzo di mercato, commissione inclusa. Non vendiamo più di quanto serve per rimborsare il tuo prestito.',
  lending_collateral_too_much: 'Hai meno garanzia di così.',
  lending_collateral_none:
    'Al momento non possiamo vendere questo importo. Provane un altro, o rimborsa dal tuo wallet.',
  lending_after_supply: 'Le cripto escono dal tuo wallet. Puoi riprenderle quando il pool ne ha abbastanza.',
  lending_request_pending: 'La tua richiesta è in attesa.',
  lending_request_processing: 'La tua richiesta è in corso.',
  lending_request_processed: 'Fatto.',
  lending_request_cancelled: "Annullata: il pool non poteva più farlo. I tuoi soldi sono rimasti dov'erano.",
  lending_request_details: 'Vedi i dettagli',

  // Its requests
  lending_transactions_empty: 'Ancora niente qui. Dai o prendi in prestito una cripto, e la vedrai qui.',
  lending_transaction_status_pending: 'In attesa',
  lending_transaction_status_processing: 'In corso',
  lending_transaction_status_processed: 'Concluso',
  lending_transaction_status_cancelled: 'Annullato',
  lending_type_supply: 'Dato in prestito',
  lending_type_borrow: 'Preso in prestito',
  lending_type_withdraw: 'Prelevato',
  lending_type_repay: 'Rimborsato',
  lending_type_liquidation: 'Vendita della garanzia',
  lending_detail_amount: 'Richiesto',
  lending_detail_processed: 'Eseguito',
  lending_detail_fee: 'Commissione',
  lending_detail_ltv: 'Del suo valore, puoi prendere in prestito fino a',
  lending_detail_sold: 'Garanzia venduta',
  lending_detail_price: 'Prezzo',
  lending_detail_time: 'Data e ora',
  lending_detail_liquidation:
    'La tua garanzia non valeva più abbastanza per il tuo prestito, quindi ne abbiamo venduta una parte e abbiamo rimborsato il prestito.',
  lending_detail_liquidation_all:
    "La tua garanzia non valeva più abbastanza per il tuo prestito, quindi l'abbiamo venduta tutta per rimborsarlo.",

  // Funds
  deposit_to_fund_success: 'Il tuo deposito nel fondo è in corso.',
  withdraw_from_fund_success: 'Il tuo prelievo dal fondo è in corso.',
  transactions_history: 'Depositi e prelievi',
  Maximum: 'Massimo',
  fund_you_have: 'Hai',
  fund_assets: 'Nel fondo',
  fund_shares: 'Quote',
  fund_management_fee: 'Commissione di gestione al giorno',
  fund_performance_fee: 'Commissione sui guadagni',
  fund_can_lose: 'Un fondo può anche perdere valore. Potresti riavere meno di quanto ci hai messo.',
  fund_full: 'Al momento questo fondo è pieno.',
  fund_page: 'Di più su questo fondo',
  fund_rebalances: 'Cronologia dei ribilanciamenti',
  fund_deposits: 'Depositi',
  fund_withdrawals: 'Prelievi',
  fund_put_in: 'Deposita',
  fund_take_out: 'Preleva',
  // The amount is a node that must already include its unit. The name of the fund is bold, which
  // is why this returns markup instead of a string.
  fund_confirm_deposit: ({ amount, fund }: Nodes<'amount' | 'fund'>) => (
    <VText>
      Conferma che depositi {amount} in <VText bold>{fund}</VText>
    </VText>
  ),
  // Not built from the entry above with a swapped verb, because the preposition changes too:
  // "depositi ... in" but "prelevi ... da".
  fund_confirm_withdrawal: ({ amount, fund }: Nodes<'amount' | 'fund'>) => (
    <VText>
      Conferma che prelevi {amount} da <VText bold>{fund}</VText>
    </VText>
  ),

  // Loans for a fixed time
  fixed_lending_active_loans: 'Prestiti aperti',
  fixed_lending_borrow_amount: 'Prendi in prestito',
  fixed_lending_collateral_amount: 'La tua garanzia',
  fixed_lending_collateral: 'Garanzia',
  fixed_lending_total_debt: 'In totale devi restituire',
  fixed_lending_borrowed: 'Preso in prestito',
  fixed_lending_was_sold_at: 'Garanzia venduta a',
  // The smaller bound comes first, and each value carries its own unit: "50 USDT" and "5.000 USDT"
  // give "Da 50 USDT a 5.000 USDT".
  fixed_lending_range: ({ least, most }: Values<'least' | 'most'>) => `Da ${least} a ${most}`,
  fixed_lending_term: 'Per quanti giorni',
  fixed_lending_rate: 'Interessi annui',
  fixed_lending_interest: 'Interessi per questo prestito',
  fixed_lending_due: 'Restituisci entro',
  fixed_lending_time_left: 'Tempo rimasto',
  fixed_lending_late: 'Quello che non è restituito entro allora, lo prendiamo dalla tua garanzia.',
  // The amount is what the person receives, not what they will owe. The debt with interest belongs
  // to fixed_lending_total_debt.
  fixed_lending_borrow: ({ amount }: Values<'amount'>) => `Prendi in prestito ${amount}`,
  fixed_lending_risk: 'Quando la tua garanzia viene venduta',
  fixed_lending_risk_explained:
    'La vendiamo quando il suo prezzo scende a quello indicato qui, o quando il prestito non è restituito in tempo. Vendiamo solo quanto basta a pagare il tuo debito. Quello che resta torna nel tuo wallet.',
  fixed_lending_near_sale:
    'La tua garanzia è vicina alla vendita. Rimborsa ora una parte del prestito o aggiungi garanzia.',
  // The count is in days, so a length kept in another unit must be converted first: 720 hours
  // become 30 and read "30 giorni".
  fixed_lending_days: ({ count }: Values<'count'>) => `${count} giorni`,
  fixed_lending_created: 'Il tuo prestito è nel tuo wallet.',
  fixed_lending_collateral_added: 'Ora il tuo prestito ha più garanzia.',
  fixed_lending_repaid: 'Questo prestito è stato rimborsato. La tua garanzia è tornata nel tuo wallet.',
  fixed_lending_liquidated:
    'Questo prestito è stato chiuso: abbiamo venduto tutta la tua garanzia o una parte per rimborsarlo. Se è rimasto qualcosa, è tornato nel tuo wallet.',
  fixed_lending_payment_arrived: 'Il tuo pagamento è arrivato.',
};
