/*
 * Holds the Italian wording for invitations, locked money, reward steps, vouchers, cashback and
 * games. Fixed wording is a plain string, while wording with gaps is a function that takes one
 * object of named values and returns a finished string. Nothing here formats or checks those
 * values, so callers must pass numbers, dates and amounts in the form the reader should see. The
 * English table is imported as a type only: it shapes this table at compile time and adds no
 * import at run time.
 */
import type { Translated, Values } from '@/i18n/table';
import type { rewards as english } from '../en/rewards';

/** Inviting friends, vouchers and gifts. */
export const rewards: Translated<typeof english> = {
  // Inviting friends
  earn_passive: 'Invita amici e guadagna con loro',
  refer_friends_profit_text: 'Quando i tuoi amici comprano cripto, ricevi una parte della nostra commissione.',
  referral_join_now: 'Invita amici',
  referees_invited: 'Amici invitati',
  grab_your_reward: 'Ottieni il tuo premio',
  remind_trade: 'Manda un promemoria',
  invitation_expired: 'Scaduto',
  referral_ebook_title: 'Una guida per i tuoi amici',
  referral_ebook_desc: "Spiega le cripto dall'inizio.",
  referral_change_default_link_successfully: 'Da ora in poi questo è il tuo link.',
  chat_with_them_now: 'Scrivi loro',
  referral_share_via_email: 'Invita per email',
  enter_email: 'Email di chi inviti',
  referralCompleted: 'Fatto',
  referral_earn_together: 'Invita una persona: un premio per ciascuno',
  referral_promise_campaign: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `Tu ricevi ${forYou} e chi inviti riceve ${forFriend} quando chi inviti ha comprato o venduto cripto in cambio di denaro, per un valore di ${volume}\u00a0USDT, entro ${days} giorni dall'iscrizione.`,
  // Same gaps as the campaign wording, but the friend must also verify a phone number. Choose the
  // variant by the check the campaign demands, since the values passed in don't reveal it.
  referral_promise_phone_verified: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `Tu ricevi ${forYou} e chi inviti riceve ${forFriend} se chi inviti verifica il proprio numero di telefono e compra o vende cripto in cambio di denaro, per un valore di ${volume}\u00a0USDT, entro ${days} giorni dall'iscrizione.`,
  // Here the extra condition is a verified identity instead of a phone number. The rest of the
  // sentence matches the phone variant, so a correction to one usually belongs in both.
  referral_promise_document_verified: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `Tu ricevi ${forYou} e chi inviti riceve ${forFriend} se chi inviti verifica la propria identità e compra o vende cripto in cambio di denaro, per un valore di ${volume}\u00a0USDT, entro ${days} giorni dall'iscrizione.`,
  // Pass the percentage as a whole figure without its sign: 20 gives "20%", whereas a fraction
  // such as 0.2 would give "0.2%".
  referral_promise_share: ({ percentage }: Values<'percentage'>) =>
    `Quando una persona che hai invitato compra cripto da altri, o converte denaro in cripto al prezzo di mercato, ricevi una parte della nostra commissione: ${percentage}%.`,
  referral_link: 'il tuo link di invito',
  referral_share: 'Condividi il mio link',
  referral_message: 'Vieni con me su Vantorix: qui le persone comprano e vendono cripto fra loro.',
  // This is the message the friend reads, so reward must be the friend's share, the value that the
  // promise texts call forFriend. Passing the inviter's share would promise the wrong amount.
  referral_message_campaign: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `Vieni con me su Vantorix e ricevi ${reward} quando hai comprato o venduto cripto in cambio di denaro, per un valore di ${volume}\u00a0USDT, entro ${days} giorni dall'iscrizione.`,
  // Speaks to the friend directly and pairs with the phone variant of the promise, so both should
  // be chosen by the same campaign rule.
  referral_message_phone_verified: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `Vieni con me su Vantorix e ricevi ${reward} se verifichi il tuo numero di telefono e compri o vendi cripto in cambio di denaro, per un valore di ${volume}\u00a0USDT, entro ${days} giorni dall'iscrizione.`,
  // Pairs with the identity variant of the promise. Volume again comes without a unit, because
  // USDT follows it in the text.
  referral_message_document_verified: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `Vieni con me su Vantorix e ricevi ${reward} se verifichi la tua identità e compri o vendi cripto in cambio di denaro, per un valore di ${volume}\u00a0USDT, entro ${days} giorni dall'iscrizione.`,
  referral_inviters: 'Persone che invitano',
  referral_earned: 'Guadagnato finora',
  referral_verified: 'Di loro, con identità verificata',
  referral_friends_traded: 'Amici per cui hai ricevuto un premio',
  referral_friends_waiting: 'Amici in attesa',
  // Unlike volume, amount needs its unit included: "5 USDT" gives "In attesa: 5 USDT", while a
  // bare 5 would leave the currency unsaid.
  referral_amount_waiting: ({ amount }: Values<'amount'>) => `In attesa: ${amount}`,
  // Addressed to the person who invited: the friends have to meet the conditions. The checks are
  // described as those that may be required, so one sentence fits campaigns with and without
  // verification.
  referral_waiting_referrer: ({ days }: Values<'days'>) =>
    `Sarà tuo se i tuoi amici completano le verifiche eventualmente richieste e scambiano abbastanza entro ${days} giorni dall'iscrizione`,
  // The counterpart for the person who was invited, who must meet the conditions personally.
  // Swapping this with the referrer text would tell the reader that somebody else has to act.
  referral_waiting_referee: ({ days }: Values<'days'>) =>
    `Sarà tuo se completi le verifiche eventualmente richieste e scambi abbastanza entro ${days} giorni dall'iscrizione`,
  referral_show_friends: 'Vedi i miei amici',
  referral_own_pending: 'Ti aspetta un premio',
  referral_own_processed: 'Hai ricevuto un premio perché qualcuno ti ha invitato',
  // Volume is the target and traded the progress so far, both bare USDT figures. With 100, 30 and
  // 40 it asks for 100 USDT within 30 days and ends with "Finora: 40 USDT." The remainder is not
  // worked out, so pass the amount reached, not the amount left.
  referral_own_progress_campaign: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `Qualcuno ti ha invitato. Sarà tuo quando avrai comprato o venduto cripto in cambio di denaro, per un valore di ${volume}\u00a0USDT, entro ${days} giorni dall'iscrizione. Finora: ${traded}\u00a0USDT.`,
  // Adds identity verification to the target. The progress figure covers trading only, so reaching
  // the volume does not show the reader that the check is done.
  referral_own_progress_document_verified: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `Qualcuno ti ha invitato. Sarà tuo se verifichi la tua identità e compri o vendi cripto in cambio di denaro, per un valore di ${volume}\u00a0USDT, entro ${days} giorni dall'iscrizione. Finora: ${traded}\u00a0USDT.`,
  // Same progress sentence with a phone number as the check; it must agree with the promise the
  // reader was given when invited.
  referral_own_progress_phone_verified: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `Qualcuno ti ha invitato. Sarà tuo se verifichi il tuo numero di telefono e compri o vendi cripto in cambio di denaro, per un valore di ${volume}\u00a0USDT, entro ${days} giorni dall'iscrizione. Finora: ${traded}\u00a0USDT.`,
  referral_swaps_count: 'Anche le conversioni possono contare.',
  referral_how: 'Come funziona',
  referral_step_share: 'Condividi il tuo link',
  referral_step_share_text: 'Mandalo ai tuoi amici, o fai scansionare il suo codice QR.',
  referral_step_join: 'Chi inviti si iscrive',
  referral_step_join_text: 'Crea un account con il tuo link e compra cripto.',
  referral_step_trade: 'Chi inviti si iscrive e fa scambi',
  referral_step_reward: 'Il premio arriva nel tuo wallet',
  // Putting the number after a label avoids choosing between singular and plural: 0, 1 and 12 all
  // read correctly. Other counts in this table use the same form.
  referral_link_friends: ({ count }: Values<'count'>) => `Amici arrivati: ${count}`,
  referral_link_default: 'In uso',
  referral_link_make_default: 'Usa questo link',
  referral_tier_1: 'I miei amici',
  referral_tier_2: 'Amici di amici',
  // The date is inserted as given, so format it for Italian readers before the call.
  referral_joined: ({ date }: Values<'date'>) => `Iscrizione: ${date}`,
  referral_no_friends: 'Ancora nessun amico qui. Per invitarne, condividi il tuo link.',
  referral_no_friends_here: 'Nessun amico qui.',
  // Shows a single amount with no fixed currency, so the unit has to arrive as part of the value.
  referral_traded: ({ amount }: Values<'amount'>) => `Scambiato: ${amount}`,
  referral_tab_all: 'Tutti',
  referral_tab_pending: 'In attesa',
  referral_tab_processed: 'Conclusi',
  referral_tab_expired: 'Scaduti',
  // Worded in the past tense, so it fits only after the reminder has gone out, not while the
  // request is still running.
  referral_reminded: ({ username }: Values<'username'>) => `Abbiamo mandato un promemoria a ${username}.`,

  // Money that is still locked. The amount stands above these.
  frozen_title: ({ coin }: Values<'coin'>) => `${coin} bloccati`,
  frozen_explanation: 'Cosa aspetta ogni importo, e cosa lo sblocca.',
  frozen_none: 'Non è bloccato nulla.',
  frozen_see_details: 'Vedi i dettagli',
  frozen_for_trade: 'In uno scambio, finché non è concluso o annullato',
  frozen_for_withdrawal: 'In un prelievo, finché non è partito o annullato',
  frozen_for_order: 'In un ordine di conversione, finché non è eseguito o annullato',
  frozen_for_investment: 'Garanzia di un prestito, o in viaggio verso un investimento o un prestito',
  frozen_for_mission: 'Messo da parte per le tue missioni, finché non sono concluse, eliminate o finite',
  frozen_for_payment: 'In un pagamento in corso',
  frozen_for_gift: 'In un regalo che nessuno ha ancora preso',
  frozen_for_other: 'Messo da parte per qualcosa che è ancora in corso',
  frozen_deposit_unproved: 'In un deposito, finché non è dimostrato che il conto bancario è tuo',
  amount_kovra_locked_on_blockchain: 'Bloccato sulla rete',
  kovra_frozen_description: 'Prima i tuoi amici devono verificare la loro identità.',
  pending_referrer_give_away_amount: 'Tuo appena i tuoi amici hanno verificato la loro identità',
  // Counts the friends whose identity check is still open, not those already verified; the label
  // form works for one friend as well as for several.
  referred_friends_without_document_verification: ({ count }: Values<'count'>) =>
    `Amici che devono ancora verificare la loro identità: ${count}`,
  pending_fiat_withdrawal_amount: 'In un prelievo, finché non è partito o annullato',
  coin_amount_locked_profit_share: 'Il tuo bonus, quando avrai fatto il tuo primo scambio',
  // For someone who joined through an invitation: the verbs address the reader, who must complete
  // the checks and trade. Coin is a name or symbol, not an amount.
  coin_amount_locked_reward_as_refereree: ({ coin, days }: Values<'coin' | 'days'>) =>
    `Il tuo premio in ${coin} per l'iscrizione con un invito, se completi le verifiche eventualmente richieste e scambi abbastanza entro ${days} giorni dall'iscrizione`,
  // For the person who invited: here the verbs refer to the friends. Both texts take the same
  // values, so the type checker cannot catch a mix-up between them.
  coin_amount_locked_reward_as_referrer: ({ coin, days }: Values<'coin' | 'days'>) =>
    `Il tuo premio in ${coin} per aver invitato amici, se completano le verifiche eventualmente richieste e scambiano abbastanza entro ${days} giorni dall'iscrizione`,

  // How to get a reward
  how_to_get_your_reward: 'Come ottenere il tuo premio',
  verify_your_document: 'Verifica la tua identità',
  verify_your_phone_number: 'Verifica il tuo numero di telefono',
  successful_setup_profile: 'Fatto.',
  please_verify_document: 'Servono pochi minuti e il tuo documento.',
  reward_documents_in_review: 'Stiamo ancora controllando i tuoi documenti.',
  reward_documents_refused: 'Non possiamo ricevere altri documenti da te.',
  please_verify_phone: 'Ti inviamo un codice.',
  buy_sell_swap_crypto_fiat: 'Compra o vendi cripto in cambio di denaro',
  buy_sell_swap_cryptocurrency: 'Compra, vendi o converti cripto',
  landing_buy_now: 'Compra',
  landing_sell_now: 'Vendi',
  landing_swap_now: 'Converti',
  // States a minimum, so a total equal to value qualifies by this wording. Leave out the unit,
  // which the sentence supplies.
  buy_or_sell_total_value: ({ value }: Values<'value'>) => `Scambia in totale almeno ${value}\u00a0USDT.`,
  // Narrows the same minimum to trades between crypto and one named currency: value 100 and fiat
  // "EUR" give "almeno 100 USDT, tra cripto e EUR". The threshold stays in USDT whatever fiat is.
  buy_or_sell_total_value_with_fiat: ({ value, fiat }: Values<'value' | 'fiat'>) =>
    `Scambia in totale almeno ${value}\u00a0USDT, tra cripto e ${fiat}.`,
  // The gap is called day, not days as in the neighbouring texts, and the object passed in must
  // use that name. The noun after it is fixed in the plural, so the sentence suits values above
  // one.
  qualified_trade_volume_within_days: ({ day }: Values<'day'>) =>
    `Contano solo gli scambi entro ${day} giorni dall'iscrizione.`,
  // Expects one ready-made list, such as "BTC/USDT, ETH/USDT". A raw array in a template string
  // would be joined by commas without spaces.
  swap_coin_pairs_not_count: ({ pairs }: Values<'pairs'>) => `Le conversioni in queste coppie non contano: ${pairs}.`,
  wait_for_friends: ({ count }: Values<'count'>) => `Amici in attesa: ${count}`,
  // Level 1 in the key corresponds to a verified phone number in the text. The volume applies to
  // each friend separately, as "ognuno" says, not to the group's total.
  they_need_to_kyc_level_1_and_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `Entro ${days} giorni dall'iscrizione, ognuno verifica il proprio numero di telefono, e compra o vende cripto in cambio di denaro, per un valore di ${value}\u00a0USDT.`,
  // Level 2 corresponds to a verified identity. Level, volume and time limit are all conditions of
  // one sentence, so a campaign without the identity check needs another variant.
  they_need_to_kyc_level_2_and_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `Entro ${days} giorni dall'iscrizione, ognuno verifica la propria identità, e compra o vende cripto in cambio di denaro, per un valore di ${value}\u00a0USDT.`,
  // The variant with no verification step, only the volume and the time limit.
  they_need_to_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `Entro ${days} giorni dall'iscrizione, ognuno compra o vende cripto in cambio di denaro, per un valore di ${value}\u00a0USDT.`,
  get_free_coin: ({ coin }: Values<'coin'>) => `Ottieni i tuoi ${coin}`,
  // Own is the reader's amount and other the friend's. Both include their unit, so "5 USDT" and "3
  // USDT" give "5 USDT per te, e 3 USDT per il tuo amico".
  get_amount_of_dollar_in_coin_for_both: ({ own, other }: Values<'own' | 'other'>) =>
    `${own} per te, e ${other} per il tuo amico`,
  first_trade_bonus_trade: 'Fai il tuo primo scambio',
  first_trade_bonus_paid: 'Il bonus arriva nel tuo wallet',
  // The share comes with a ceiling: at 10 percent up to 50 USDT, a trade of 200 USDT would bring
  // 20, and one of 800 would stop at 50. The text only states the rule; no amount is calculated
  // here.
  first_trade_bonus_share: ({ percentage, amount }: Values<'percentage' | 'amount'>) =>
    `${percentage}% di quanto scambi, fino a ${amount}`,
  first_trade_bonus_up_to: ({ amount }: Values<'amount'>) => `Fino a ${amount}`,

  // Vouchers
  reward_center_description: 'I tuoi voucher, e cosa ottieni in cambio.',
  reward_center_list: 'I tuoi voucher',
  reward_center_valid: 'Validi',
  reward_center_expired: 'Finiti',
  reward_center_placeholder: 'Codice del voucher',
  apply: 'Aggiungi',
  reward_center_use_now: 'Usalo',
  reward_center_exp: 'Valido fino a',
  valid_from: 'Valido da',
  // Least is the smallest conversion that counts and most the upper bound named at the end. With
  // 5, "100 USDT" and "20 USDT" it reads 5% cashback on a conversion of at least 100 USDT, up to
  // 20 USDT.
  reward_center_cashback: ({ percentage, least, most }: Values<'percentage' | 'least' | 'most'>) =>
    `${percentage}% di cashback su una conversione di almeno ${least}, fino a ${most}.`,
  reward_center_brings: ({ amount }: Values<'amount'>) => `${amount} per il tuo wallet.`,
  // Says that the money is already in the wallet, whereas the text above describes what a voucher
  // will bring. Use this one only after the voucher has paid out.
  reward_center_brought: ({ amount }: Values<'amount'>) => `Nel tuo wallet: ${amount}.`,
  reward_center_used: 'Hai già usato questo voucher.',
  reward_center_lapsed: 'Questo voucher è scaduto.',
  reward_center_added: ({ title }: Values<'title'>) => `Aggiunto ai tuoi voucher: ${title}`,
  reward_center_voucher: 'Il tuo voucher',
  reward_center_none: 'Ancora nessun voucher. Se hai un codice, aggiungilo qui sopra.',
  reward_center_none_expired: 'Nessun voucher usato o scaduto.',

  // Cashback of swaps
  cashback_promise: ({ percentage, least }: Values<'percentage' | 'least'>) =>
    `${percentage}% di cashback su ogni conversione di almeno ${least}, finché ce n'è.`,
  // Tells how much cashback remains now, so the amount should be current when the text is shown; a
  // stored string will not follow later changes.
  cashback_left: ({ amount }: Values<'amount'>) => `Restano ora: ${amount}.`,
  // The date is named as the last day, so it is still included. If the source holds the first day
  // without cashback, step back one day before passing it.
  cashback_until: ({ date }: Values<'date'>) => `Ultimo giorno: ${date}.`,

  // Games
  ongoing: 'In corso',
  upcoming: 'Presto',
  ended: 'Finito',
  gamehub_none: 'Al momento nessun gioco. Torna presto.',
  gamehub_list: 'Elenco dei giochi',
  cano_h1_gamehub: 'Giochi',
  gamehub_description: 'Piccoli giochi per una breve pausa.',
};
