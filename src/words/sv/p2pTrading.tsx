/*
 * Supplies the Swedish wording around a trade: the checks and choices before it opens, quick
 * trades, the lists of own and followed trades, chat, deposits and the form for publishing an
 * offer. Plain strings stand beside functions that put the caller's values into a sentence, and a
 * few functions return JSX for bold text, a pressable link or a button label. Several entries come
 * in pairs, one for each side of a trade, and the caller has to pick the one that fits the reader.
 * Some amounts arrive with their unit and others without, which shows in whether the template adds
 * one.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import { openTradingPolicy } from '@/ui/markup/addresses';
import type { p2pTrading as english } from '../en/p2pTrading';

/**
 * The headings inside only group the entries. The object is flat, so a key has to be unique across
 * all groups, and a second use of it further down is a compile error.
 */
export const p2pTrading: Translated<typeof english> = {
  // Before a trade opens
  account_phone_is_required: 'Verifiera ditt telefonnummer för att starta affären.',
  account_verification_is_required_to_buy: 'Verifiera din identitet för att starta affären.',
  trade_require_kyc_message: 'Verifiera din identitet för att starta affären.',
  buyer_sending_bank_name_label: 'Från vilken bank betalar du?',
  buyer_sending_bank_name_confirming_label:
    'Jag har en annan bank än säljaren. Jag förstår att pengarna kanske inte kommer fram förrän nästa bankdag.',
  other_bank: 'En annan bank',
  choose_transfer_bank: 'Välj din bank',
  choose_transfer_bank_description:
    'Vi visar det av säljarens konton som passar bäst med din bank, så att pengarna kommer fram snabbare.',
  deposit_from_bank_name: 'Betala från',
  // The code has a VText of its own, so the full stop is not taken for a part of what the user
  // passes on to support. The {' '} keeps the space after the colon, which JSX would drop together
  // with the line break.
  trade_created_error: ({ errorCode }: Nodes<'errorCode'>) => (
    <VText>
      Något gick fel när vi letade efter en motpart. Om det händer igen, ge kundtjänst det här referensnumret:{' '}
      <VText bold>{errorCode}</VText>.
    </VText>
  ),

  trade_change_amount: 'Ändra beloppet',
  // The same trade has two readers: the one who buys from username sees this, the one who sells to
  // username sees the next entry.
  trade_buying_from: ({ username }: Values<'username'>) => `Köper av ${username}`,
  trade_selling_to: ({ username }: Values<'username'>) => `Säljer till ${username}`,
  trade_how_it_goes: 'Vad som händer sedan',
  trade_ready_to_open: 'Redo att starta affären',
  trade_open: 'Starta affären',
  // For the buyer, before the trade starts. The lock comes with the start, and payment has to wait
  // until the trade asks for it, because before that no crypto is held for the buyer.
  trade_coin_locked_for_you: ({ coin }: Values<'coin'>) =>
    `Vi låser säljarens ${coin} för dig när affären börjar. Betala först när affären ber dig om det.`,
  // The seller's view of the same lock. It names both ways the coin can leave: the seller's own
  // confirmation, or a decision by support in a dispute.
  trade_your_coin_locked: ({ coin }: Values<'coin'>) =>
    `Vi låser dina ${coin} innan köparen betalar. Köparen får dem först när betalningen är bekräftad: av dig eller, vid en tvist, av kundtjänst.`,
  trade_pay_from_own_account:
    'Betala från ett konto i ditt eget namn, och nämn inte krypto i meddelandet till mottagaren.',
  trade_do_not_explain_again: 'Jag kan det här. Visa det inte igen.',
  // money brings its currency, since nothing is added around it: '100 EUR' gives '100 EUR dras
  // från din plånbok'. The debit follows directly from starting the trade, with no later step in
  // which to pay.
  trade_wallet_pays_now: ({ money }: Values<'money'>) => `${money} dras från din plånbok så snart du startar affären.`,
  // Holds when the wallet covers the whole sum. For a balance that is too low,
  // trade_wallet_can_wait describes what happens instead.
  trade_wallet_gets_coin: ({ coin }: Values<'coin'>) => `Du får dina ${coin} genast. Det finns inget mer att betala.`,
  // Tells the buyer that a low balance does not reserve anything: the crypto is not locked until
  // the money is there. minutes is a bare number, so 15 gives 'upp till 15 minuter'.
  trade_wallet_can_wait: ({ minutes }: Values<'minutes'>) =>
    `Om ditt saldo inte räcker väntar affären upp till ${minutes} minuter på dina pengar. Tills dess är säljarens krypto inte låst för dig.`,
  // In a wallet trade the handover needs no press by the seller. The text would mislead in a trade
  // where the seller has to confirm the payment first.
  trade_wallet_coin_goes: ({ coin }: Values<'coin'>) =>
    `Dina ${coin} går automatiskt till köparen. Du behöver inte lämna över dem själv.`,
  trade_wallet_gets_money: ({ money }: Values<'money'>) => `${money} kommer från köparens plånbok till din.`,
  // The seller's counterpart of trade_wallet_can_wait. Both state one rule from two sides: what is
  // not yet locked for the buyer still belongs to the seller.
  trade_wallet_buyer_can_wait: ({ minutes, coin }: Values<'minutes' | 'coin'>) =>
    `Om köparens saldo inte räcker väntar affären upp till ${minutes} minuter på pengarna. Tills dess är dina ${coin} dina egna.`,
  trade_wallet_pay: ({ money }: Values<'money'>) => `Betala ${money} nu`,
  // coins is an amount with its unit, unlike coin in the entries around it: '0,5 BTC' gives 'Sälj
  // 0,5 BTC'.
  trade_wallet_sell: ({ coins }: Values<'coins'>) => `Sälj ${coins}`,
  trade_card_to_pay_with: 'Vilket presentkort betalar du med?',
  trade_card_to_get: 'Vilket presentkort vill du ha?',
  // The gift card form of trade_coin_locked_for_you. What has to wait here is the code, because a
  // code that someone has read cannot be taken back.
  trade_card_coin_locked_for_you: ({ coin }: Values<'coin'>) =>
    `Vi låser säljarens ${coin} för dig när affären börjar. Skicka koden först när affären ber dig om det.`,
  trade_card_send_code_there:
    'Skicka presentkortets kod på affärens sida. Där ser även kundtjänst den och kan hjälpa dig.',
  // Two things have to happen within the time: the code is sent, and the sending is confirmed. The
  // sentence names both, since the first alone does not stop the coin from going back to the
  // seller.
  trade_card_time: ({ coin, minutes }: Values<'coin' | 'minutes'>) =>
    `Du har ${minutes} minuter på dig att skicka koden och bekräfta det. Därefter får säljaren tillbaka sina ${coin}.`,
  // Redeem, compare with the full value, then hand over. The handover has to be last, because it
  // is the one step that cannot be undone.
  trade_card_redeem_first: ({ coin }: Values<'coin'>) =>
    `Lös in presentkortet först, och lämna över dina ${coin} bara när du har fått hela värdet. Det går inte att ångra.`,
  trade_open_accepts_terms: 'När du startar affären godkänner du de här villkoren.',
  // 'från' avoids the genitive. Swedish adds an s to most names but not to those that end in s,
  // and this form suits both.
  trade_terms_of: ({ username }: Values<'username'>) => `Villkor från ${username}`,
  trade_your_bank: 'Din bank',
  trade_choose_bank: 'Välj en bank',
  trade_service_to_pay_with: 'Vilken betalar du med?',
  trade_known_accounts: 'Dina sparade konton:',
  trade_where_you_are_paid: 'Var vill du få betalt?',
  // username is the other party in the trade, the one user besides the reader who gets to see the
  // account details.
  trade_where_you_are_paid_description: ({ username }: Values<'username'>) =>
    `Bara ${username} och kundtjänst kan se det här.`,
  offer_publish_needs_phone: 'Verifiera ditt telefonnummer för att publicera annonsen.',
  offer_publish_needs_documents: 'Verifiera din identitet innan annonsen publiceras. Allt du har skrivit finns kvar.',
  trade_search: 'Namn, belopp eller affärsnummer',
  trade_verify_phone: 'Ditt telefonnummer',
  trade_opening: 'Affären startas',
  trade_opening_description: 'Det tar några sekunder. Betala ingenting än.',
  trade_none_prepared: 'Det finns ingen affär att starta än. Välj en annons först.',
  trade_choose_offer: 'Se annonser',

  // Trading across countries
  document_type: 'Dokument',
  note: 'Anteckning',
  submit_cross_country_trade_request_success: 'Vi har fått din begäran. Du ser resultatet här.',
  document_photo: 'Foto av dokumentet',
  document_photo_required: 'Lägg till ett foto av dokumentet.',
  passport: 'Pass',
  driving_license: 'Körkort',
  national_id: 'Nationellt id-kort',
  cross_country_request_title: ({ country }: Values<'country'>) => `Handla i ${country}`,
  // 'även' carries the rule: the country that issued the identity document is already open, and an
  // approved request adds country to it. The sentence speaks of offers to buy, not of offers in
  // general.
  cross_country_request_description: ({ country }: Values<'country'>) =>
    `Du kan skapa köpannonser i det land som har utfärdat din id-handling. Skicka ett dokument till oss för att även skapa dem i ${country}. Vi granskar det och visar resultatet här.`,
  // For a market that needs no request. The request belongs to the market that is chosen at the
  // moment, so asking for another country starts with switching market.
  cross_country_already_allowed: ({ country }: Values<'country'>) =>
    `Du kan redan handla i ${country}. Vill du begära ett annat land, byt först till dess marknad.`,
  cross_country_request_send: 'Skicka begäran',
  cross_country_request_pending: 'Granskas',
  cross_country_request_pending_text: 'Vi granskar ditt dokument. Du kan lämna sidan: vi hör av oss.',
  cross_country_request_approved: 'Godkänd',
  cross_country_request_approved_text: ({ country }: Values<'country'>) => `Nu kan du handla i ${country}.`,
  cross_country_request_rejected: 'Inte godkänd',
  cross_country_request_rejected_text: 'Vi kunde inte godkänna dokumentet. Du kan skicka ett annat.',
  cross_country_request_again: 'Skicka ett annat dokument',
  cross_country_request_sent_at: 'Skickad',
  // The state before anything has been sent. After a request come pending, approved or rejected,
  // and a rejection leads to sending another document.
  cross_country_request_none: ({ country }: Values<'country'>) => `Du har inte bett om att få handla i ${country} än.`,
  cross_country_request_ask: 'Begär nu',
  cross_country_request_not_loaded: 'Det gick inte att läsa in din begäran.',

  // Best offers for an amount
  noOffers: 'Inga annonser just nu. Skapa en egen och låt andra komma till dig.',
  // amount and currency arrive apart and are joined by a no-break space, so amount is a bare
  // number: '500' and 'EUR' give '500 EUR'. quick_no_offers takes one finished string instead.
  noOffersWithAmountAndCurrency: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `Inga annonser för ${amount}\u00a0${currency} just nu. Prova ett annat belopp eller skapa en egen annons.`,
  no_ads_text: 'Inga annonser här än',
  create_advertisement: 'Skapa annons',
  // The hyphen makes a single Swedish word of the code and 'plånbok': 'EUR-plånbok'. A space would
  // split the compound.
  menu_fiat_wallet: ({ currency }: Values<'currency'>) => `${currency}-plånbok`,
  secure: 'direkt',
  upgrade_kyc_guide_message: 'Verifiera din identitet för att köpa och sälja.',
  price_impact: 'Prispåverkan',
  price_impact_warning: 'Stor prispåverkan',
  price_impact_explanation: 'Stora ordrar flyttar priset. Så mycket sämre är ditt pris än marknadspriset.',
  // The percentage brings its own % sign and has to be positive: '3 %' gives 'Du skulle betala 3 %
  // mer än marknadspriset'. The direction lies in 'mer', so a minus sign would contradict it.
  price_impact_buy_coin_warning: ({ formattedPriceImpactPercentage }: Values<'formattedPriceImpactPercentage'>) =>
    `Du skulle betala ${formattedPriceImpactPercentage} mer än marknadspriset.`,
  // For a seller a worse price is a lower one. The figure stays positive here as well, and
  // 'mindre' gives the direction.
  price_impact_sell_coin_warning: ({ formattedPriceImpactPercentage }: Values<'formattedPriceImpactPercentage'>) =>
    `Du skulle få ${formattedPriceImpactPercentage} mindre än marknadspriset.`,
  agree_to_buy_with_worse_price: 'Jag godkänner att köpa till det här priset',
  agree_to_sell_with_worse_price: 'Jag godkänner att sälja till det här priset',
  // Speaks only of other users, which leaves room for a trade with the service itself, the case
  // that quick_pool_explanation describes.
  quick_nobody_sells: ({ amount }: Values<'amount'>) => `Ingen annan användare säljer ${amount} just nu.`,
  quick_no_offers: ({ amount }: Values<'amount'>) =>
    `Ingen tar emot ${amount} just nu. Prova ett annat belopp eller betalningssätt.`,
  // near lies above amount: '50 EUR' with near '100 EUR' gives 'Prova 100 EUR eller mer'. Both
  // values bring their own currency.
  quick_try_more: ({ amount, near }: Values<'amount' | 'near'>) =>
    `Ingen tar emot ${amount} just nu. Prova ${near} eller mer.`,
  // The opposite case, with near below amount: '900 EUR' with near '500 EUR' gives 'Prova 500 EUR
  // eller mindre'. Choosing the wrong one of the two would point the user away from the amounts
  // that work.
  quick_try_less: ({ amount, near }: Values<'amount' | 'near'>) =>
    `Ingen tar emot ${amount} just nu. Prova ${near} eller mindre.`,
  // 'lagd' says that the order is placed. It does not say that the coin has arrived.
  amm_swap_quick_buy_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `Din order att köpa ${coinCurrency} är lagd.`,
  amm_swap_quick_sell_order_created_successfully: ({ coinCurrency }: Values<'coinCurrency'>) =>
    `Din order att sälja ${coinCurrency} är lagd.`,
  // Creating the deposit moves no money. The second sentence is needed because the user still has
  // to send it.
  fiat_deposit_created_successfully: ({ currency }: Values<'currency'>) =>
    `Vi väntar på din ${currency}-insättning. Skicka pengarna för att slutföra den.`,

  // Quick trade: the last question
  you_buy_coin: ({ formattedCoinAmount, formattedFiatAmount }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `Du köper ungefär ${formattedCoinAmount} för ${formattedFiatAmount}.`,
  offer_buy_coin: ({ coin }: Values<'coin'>) => `Köp ${coin}`,
  offer_sell_coin: ({ coin }: Values<'coin'>) => `Sälj ${coin}`,
  // 'ungefär' stands at the fiat amount here, since the seller gives a set amount of coin and the
  // proceeds are the estimate. In you_buy_coin it stands at the coin amount for the opposite
  // reason.
  you_sell_coin: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `Du säljer ${formattedCoinAmount} för ungefär ${formattedFiatAmount}.`,
  quick_pool_fee: 'Avgift, inräknad',
  quick_pool_explanation:
    'Du handlar med Vantorix, inte med en annan användare. Din plånbok betalar och får betalt så snart ordern är utförd.',
  quick_see_offer: 'Se hela annonsen',
  // A trade with a named user, so neither figure is called approximate. coinAmount gets its unit
  // from coinCurrency, while the total comes finished: '0,5', 'BTC', 'anna' and '300 EUR' give
  // 'Vill du köpa 0,5 BTC av anna för 300 EUR?'
  quick_buy_confirmation: ({
    coinCurrency,
    user,
    coinAmount,
    totalAmountFormatted,
  }: Values<'coinCurrency' | 'user' | 'coinAmount' | 'totalAmountFormatted' | 'offerCurrency'>) =>
    `Vill du köpa ${coinAmount}\u00a0${coinCurrency} av ${user} för ${totalAmountFormatted}?`,
  // Mirrors the buying question: 'till' replaces 'av', and the total is now what the reader
  // receives instead of what the reader pays.
  quick_sell_confirmation: ({
    coinCurrency,
    user,
    coinAmount,
    totalAmountFormatted,
  }: Values<'coinCurrency' | 'user' | 'coinAmount' | 'totalAmountFormatted' | 'offerCurrency'>) =>
    `Vill du sälja ${coinAmount}\u00a0${coinCurrency} till ${user} för ${totalAmountFormatted}?`,
  // The two amounts go in opposite directions: the fiat amount is sent to user, the token amount
  // arrives in the reader's wallet. Swapping them would still give a well-formed question, so the
  // mistake would be hard to notice.
  quick_deposit_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'user'>) =>
    `Vill du skicka ${fiatAmountFormatted} till ${user} och få ${fiatTokenAmountFormatted} i din plånbok?`,
  // The reverse of the deposit: the token amount leaves the wallet and the fiat amount comes back.
  // 'på ditt bankkonto' is fixed in the sentence, so it suits only a payout to a bank.
  quick_withdraw_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'user'>) =>
    `Vill du skicka ${fiatTokenAmountFormatted} från din plånbok till ${user} och få ${fiatAmountFormatted} på ditt bankkonto?`,
  // For a payout by other means than a bank account. method is inserted as a name after 'via', for
  // example 'via Alipay'.
  quick_withdraw_by_confirmation: ({
    fiatAmountFormatted,
    fiatTokenAmountFormatted,
    method,
    user,
  }: Values<'fiatAmountFormatted' | 'fiatTokenAmountFormatted' | 'method' | 'user'>) =>
    `Vill du skicka ${fiatTokenAmountFormatted} från din plånbok till ${user} och få ${fiatAmountFormatted} via ${method}?`,
  // No user is named, since the other side is the service and not a person. As in you_buy_coin,
  // the money spent is set and the coin amount is the estimate.
  amm_swap_quick_buy_confirmation: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `Vill du köpa ungefär ${formattedCoinAmount} för ${formattedFiatAmount}?`,
  // 'ungefär' has moved to the fiat amount, in step with you_sell_coin, so both texts agree on
  // which figure may still change.
  amm_swap_quick_sell_confirmation: ({
    formattedCoinAmount,
    formattedFiatAmount,
  }: Values<'formattedCoinAmount' | 'formattedFiatAmount'>) =>
    `Vill du sälja ${formattedCoinAmount} för ungefär ${formattedFiatAmount}?`,
  // onPress gets the function itself and does not call it, so the policy opens on a press and not
  // during rendering. Only the inner VText has the handler, so pressing the words before it does
  // not open the policy.
  agree_terms_checkbox_title: () => (
    <VText type="l2">
      Jag har läst och godkänner Vantorix{' '}
      <VText color="primaryA" onPress={openTradingPolicy}>
        användarvillkor för P2P
      </VText>
    </VText>
  ),
  insufficient_balance: 'Saldot räcker inte',
  dont_have_enough_balance: ({ coin }: Values<'coin'>) => `Du har inte tillräckligt med ${coin} tillgängligt`,
  // totalAmount is the sum to pay in, with its currency, and coin is what it will buy. The
  // purchase is tied to the balance, so the text does not promise that it happens by itself after
  // the deposit.
  explain_deposit_not_enough_blance: ({ coin, totalAmount }: Values<'coin' | 'totalAmount'>) =>
    `Sätt in ${totalAmount}. Du kan köpa dina ${coin} när saldot räcker.`,
  deposit_coin_title: ({ coin }: Values<'coin'>) => `Sätt in ${coin}`,
  kyc_required_notice: 'Verifiera din identitet för att starta affären.',

  // My trades
  dashboard_escrow_active_trades: 'Pågående affärer',
  dashboard_escrow_disputed_trades: 'Affärer i tvist',
  dashboard_escrow_closed_trades: 'Avbrutna affärer',
  dashboard_escrow_completed_trades: 'Avslutade affärer',
  reference: 'Affärsnummer',
  tradesNotFound: 'Inga affärer här än',
  download_csv_button: 'Mejla mig listan',
  download_trade_history_notice: 'Vi gör i ordning din lista. Du får den med e-post om några minuter.',
  download_trade_history_error: 'Det gick inte att göra i ordning din lista. Försök igen senare.',
  time_remaining: 'Tid kvar',
  // With the number after a colon there is no choice to make between singular and plural: 'Nya
  // meddelanden: 1' and 'Nya meddelanden: 5' both work. banker_open_trades uses the same form.
  trade_unread_messages: ({ count }: Values<'count'>) => `Nya meddelanden: ${count}`,
  banker_open_trades: ({ count }: Values<'count'>) => `Pågående affärer som ombud: ${count}`,
  banker_commission_now: 'Din provision',
  banker_commission_next: 'Provision efter fler affärer',
  value: 'Belopp',
  tradeValue: 'Värde',
  time: 'Tid',
  tradePrefixBuyer: '(du köper)',
  tradePrefixSeller: '(du säljer)',

  // Followed trades
  follow: 'Följ',
  unfollow: 'Sluta följa',
  followed_trades: 'Affärer',
  // For the empty list. The key follow resolves to a label in this same table, 'Följ', so the
  // sentence reads 'Välj Följ på en avslutad affär'. A new label has to fit after 'Välj'.
  followed_none: () => (
    <VText>
      Välj <ButtonName of="follow" /> på en avslutad affär, så ser du här vad den skulle vara värd i dag.
    </VText>
  ),
  followed_swaps: 'Byten',
  followed_bought: ({ value }: Values<'value'>) => `Köpt: ${value}`,
  followed_sold: ({ value }: Values<'value'>) => `Sålt: ${value}`,
  followed_worth_now: 'Värt nu',
  followed_buys_now: 'För pengarna får du nu',
  trade_back_now: 'Handla tillbaka nu',
  follow_trade_success: 'Du följer affären.',
  follow_trade_not_success: 'Det gick inte att följa affären. Försök igen.',
  unfollow_trade_success: 'Du följer inte längre affären.',
  unfollow_trade_not_success: 'Det gick inte, så du följer fortfarande affären. Försök igen.',

  // Where the money of a trade goes
  trade_where_to_pay: 'Betala hit',
  trade_where_you_paid: 'Du betalade hit',
  trade_where_you_get_paid: 'Här får du betalt',
  // The partner's name is the subject of the sentence and needs no genitive ending, so a name that
  // ends in s works like the others.
  trade_where_partner_gets_paid: ({ partner }: Values<'partner'>) => `Här får ${partner} betalt`,
  trade_deposit_needs_details: 'Berätta mer om din överföring så att vi kan hitta den',
  trade_faster_next_time: 'Gör nästa affär snabbare',

  // Chat
  chat_with: 'Chatt:',
  quick_our_offer: 'Erbjudande från Vantorix',
  chat_system: 'Automatiskt',
  chat_auto_reply: '(autosvar)',
  trade_status: 'Affär',
  opening: 'pågår',
  trade_dispute: 'i tvist',
  unknown: 'okänt',
  view_file: 'Öppna filen',
  live_chat_enable_placeholder: 'Skriv ett meddelande',
  live_chat_disable_placeholder: 'Chatten är stängd',
  // The limit comes first and the user's own count second: most 1000 and length 1200 give 'upp
  // till 1000 tecken. Ditt har 1200.' The arguments are taken by name, so their order in the call
  // does not matter.
  chat_too_long: ({ length, most }: Values<'length' | 'most'>) =>
    `Ett meddelande kan ha upp till ${most} tecken. Ditt har ${length}. Korta det eller skicka det i två delar.`,
  chat_support_team: 'Kundtjänst',
  chat_message_unreadable: 'Vi kan inte visa meddelandet.',
  chat_unreadable: 'Vi kan inte visa chatten just nu. Affären påverkas inte.',
  chat_empty: 'Inga meddelanden än',
  chat_new_messages: 'Nya meddelanden',
  chat_earlier_messages: 'Tidigare meddelanden',
  today: 'I dag',
  yesterday: 'I går',
  chat_sending: 'Skickar…',
  chat_not_sent: 'Inte skickat',
  chat_send_again: 'Skicka igen',
  chat_picture: 'Bild från chatten',
  chat_open_picture: 'Se hela bilden',
  chat_add_picture: 'Lägg till en bild',
  chat_another_picture: 'Välj en annan bild',
  chat_contact_warning:
    'Är det ett telefonnummer, en e-postadress eller en annan chattapp? Vi kan bara hjälpa till med det ni kommer överens om här.',
  chat_no_contact: 'Nej, det är något annat',

  // Paying for an offer
  deposit_at_partner: 'Online, hos vår betalpartner',
  fiat_deposit_select_method: 'Hur vill du betala?',
  fiat_deposit_sum: ({ amount }: Values<'amount'>) => `Du sätter in ${amount}.`,
  no_deposit_methods_available:
    'Det går inte att sätta in det här beloppet just nu. Prova ett annat belopp eller kom tillbaka senare.',
  no_deposit_methods_available_or_pick_awaiting_fiat_withdrawal:
    'Eller betala någon som tar ut det här beloppet eller mindre',
  // Says the same as no_deposit_methods_available but offers another way out, an offer of the
  // user's own. The &nbsp; that opens the next line is the space after the button label, because
  // the line break itself leaves none.
  no_deposit_methods_available_suggest_p2p_fiat: () => (
    <VText>
      Det går inte att sätta in det här beloppet just nu. Tryck på <ButtonName of="escrow_create_offer" />
      &nbsp;och låt andra komma till dig.
    </VText>
  ),
  no_deposit_methods_available_suggest_p2p_fiat_or_pick_awaiting_fiat_withdrawal:
    'Eller betala någon som tar ut det här beloppet eller mindre',
  or_pick_awaiting_fiat_withdrawal_to_get_bonus:
    'Eller betala någon som gör ett uttag. Vissa betalningar ger dig en bonus.',
  link_an_account: 'Koppla ett bankkonto',
  // A deposit can be made by paying another user who is withdrawing. bankName is therefore the
  // bank of that user, not the reader's own.
  deposit_pay_withdrawal: ({ amount, bankName }: Values<'amount' | 'bankName'>) => `Skicka ${amount} till ${bankName}`,
  deposit_withdrawal_bonus: ({ amount }: Values<'amount'>) => `Du får en bonus på ${amount}`,
  deposit_no_withdrawals: 'Ingen tar ut det här beloppet eller mindre just nu.',
  deposit_linked_accounts: 'Dina kopplade konton',
  // banks is one finished string. Nothing here joins names, so the commas and the 'och' have to be
  // in it already.
  deposit_linkable_banks: ({ banks }: Values<'banks'>) => `Du kan koppla konton hos ${banks}.`,

  // Publishing an offer
  offer_offer_created_successfully: 'Din annons är publicerad.',
  offer_offer_created_successfully_and_adjusted:
    'Din annons är publicerad. Vi sänkte beloppet så att det ryms inom din nuvarande gräns.',
  offer_offer_created_successfully_and_disabled_due_to_aml:
    'Din annons är sparad men avstängd, eftersom du har nått gränsen för din nivå.',
  offer_offer_updated_successfully: 'Din annons är sparad.',
  offer_offer_updated_successfully_and_adjusted:
    'Din annons är sparad. Vi sänkte beloppet så att det ryms inom din nuvarande gräns.',
  offer_offer_updated_successfully_and_disabled_due_to_aml:
    'Din annons är sparad men avstängd, eftersom du har nått gränsen för din nivå.',
  // The verb tells what the owner of the offer does, not what the person answering it does. The
  // colon form fits both a new offer and one being changed.
  offer_title_sell: ({ coin }: Values<'coin'>) => `Annons: sälja ${coin}`,
  offer_title_buy: ({ coin }: Values<'coin'>) => `Annons: köpa ${coin}`,
  offer_total_amount_sell: 'Så mycket säljer du',
  offer_total_amount_buy: 'Så mycket köper du',
  offer_fee: 'Avgift',
  // 'nuvarande pris' limits the statement: for an offer that follows the market, the sum changes
  // as the price does. amount includes its currency.
  offer_sells_for: ({ amount }: Values<'amount'>) => `Med ditt nuvarande pris får du ${amount} när allt är sålt.`,
  offer_buys_for: ({ amount }: Values<'amount'>) => `Med ditt nuvarande pris betalar du ${amount} när allt är köpt.`,
  // Only the unit goes into this label, not the limit. offer_minimum_amount is its pair for the
  // lower end.
  offer_maximum_amount: ({ COIN }: Values<'COIN'>) => `Största affär i ${COIN}`,
  offer_largest_below_smallest: 'Det högsta beloppet är lägre än det lägsta. Ändra ett av dem.',
  offer_total_below_smallest: 'Det här är mindre än din minsta affär. Ange mer, eller sänk det lägsta beloppet.',
  // Four labels cover both kinds of offer from both sides. On an offer to sell, the person
  // answering it is a buyer and pays, while the owner receives; on an offer to buy it is the other
  // way round. A fee can make the two prices of one offer differ, as offer_unit_price_explain
  // tells the user.
  offer_sell_taker_btc_price: ({ coin }: Values<'coin'>) => `Köpare betalar per ${coin}`,
  offer_buy_taker_btc_price: ({ coin }: Values<'coin'>) => `Säljare får per ${coin}`,
  // From here on 'Du' is the owner of the offer, so these two labels belong beside the owner's own
  // price and not beside the one others see.
  offer_sell_maker_btc_price: ({ coin }: Values<'coin'>) => `Du får per ${coin}`,
  offer_buy_maker_btc_price: ({ coin }: Values<'coin'>) => `Du betalar per ${coin}`,
  offer_dollar_rate: 'Din kurs för en US-dollar',
  // rate is the value of one coin in US dollars, not the exchange rate the owner types under
  // offer_dollar_rate. The currency is written out, so the number comes alone: 'BTC' and '60 000'
  // give 'En BTC är värd 60 000 US-dollar nu.'
  offer_dollar_rate_help: ({ coin, rate }: Values<'coin' | 'rate'>) =>
    `En ${coin} är värd ${rate} US-dollar nu. Ditt pris följer med.`,
  offer_margin: 'Procent av marknadspriset',
  offer_market_price: ({ price }: Values<'price'>) => `Marknadspris: ${price}`,
  offer_seen_by_buyers: 'Så här ser köpare det',
  offer_seen_by_sellers: 'Så här ser säljare det',
  offer_fee_included: 'inklusive avgift',
  offer_best_now: 'Bästa annons nu',
  offers_by_side: 'Typ',
  offers_by_state: 'Läge',
  offer_column_offer: 'Annons',
  offer_column_price: 'Ditt pris',
  offer_column_limits: 'Per affär',
  offer_column_payment: 'Betalas med',
  offer_column_seen: 'Andra ser den',
  // place is a rank among count offers: 3 and 12 give 'Pris: nr 3 av 12 annonser'. offer_place_far
  // is for an offer far down the list and gives no numbers.
  offer_place: ({ place, count }: Values<'place' | 'count'>) => `Pris: nr ${place} av ${count} annonser`,
  offer_place_far: 'Många annonser har ett bättre pris',
  // The offer stays hidden from everyone until the consent is renewed. bank is named because the
  // renewal has to be made for that bank.
  offer_lacks_consent: ({ bank }: Values<'bank'>) => `Ingen ser annonsen förrän du förnyar ditt samtycke hos ${bank}`,
  // The template adds the % sign here, so percent is a bare number, unlike in the price impact
  // texts. The question follows from the arithmetic: one digit too many makes a price ten times as
  // high, which is 900% above the market.
  offer_price_far_above: ({ percent }: Values<'percent'>) =>
    `Det här är ${percent}% över marknadspriset. Är det en siffra för mycket?`,
  // percent stays positive, since 'under' gives the direction. A lost digit leaves a tenth of the
  // price, which is 90% below the market.
  offer_price_far_below: ({ percent }: Values<'percent'>) =>
    `Det här är ${percent}% under marknadspriset. Saknas det en siffra?`,
  offer_look_again: 'Några fält ovan behöver ses över.',
  offer_publishing: 'Din annons publiceras',
  offer_publishing_description: 'Det tar några sekunder.',
  offer_none_prepared: 'Det finns ingen annons att publicera än. Skapa en först.',
  offer_step_1_description: 'Valuta och betalning',
  offer_step_2_description: 'Pris och belopp',
  offer_step_3_description: 'Villkor',
  offer_unit_price: 'Pris per styck',
  offer_enter_your_price: 'Ditt pris',
  offer_order_limit: 'Minsta och största affär',
  offer_currency: 'Prisets valuta',
  offer_unit_price_explain:
    'Vad du får eller betalar per styck. Om det finns en avgift läggs den på för köpare och dras av för säljare, så andra kan se ett lite annat pris.',
  offer_payment_time_explain:
    'Så länge har köpare på sig att betala och säga till att de har betalat. Tar det längre tid avbryts affären, och säljaren får tillbaka sin krypto.',
  offer_payment_account: 'Här får du betalt',
  offer_choose_banks: 'Välj banker',
  offer_bank_missing: 'Välj minst en bank.',
  offer_choose_gift_cards: 'Välj presentkort',
  offer_gift_card_missing: 'Välj minst ett presentkort.',
  offer_choose_services: 'Välj tjänster',
  offer_service_missing: 'Välj minst en betaltjänst.',
  offer_payment_account_missing: 'Välj var du får betalt, eller lägg till ett nytt konto.',
  offer_payment_account_forget: 'Vill du ta bort kontot från din lista? Dina annonser behåller det.',
  offer_payment_account_new: 'Nytt konto',
  offer_tags: 'Etiketter',
  offer_auto_reply: 'Automatiskt meddelande',
  offer_auto_reply_explain: 'Motparten får det så snart en affär startar.',
  // Speaks to an owner who gives out coin, because the other party is the one buying. The ceiling
  // is therefore the coin the owner has available.
  offer_validate_maximum_quantity_when_buying_coin: ({ coin }: Values<'coin'>) =>
    `Du har inte så mycket ${coin} tillgängligt. Sänk beloppet eller sätt in mer.`,
  // Here the owner pays with fiat, so the ceiling comes from the wallet and the price: 1 000 EUR
  // at 500 EUR per coin gives a maxQuantity of 2. The caller works it out; this function only puts
  // it into words.
  offer_validate_maximum_quantity_when_selling_coin: ({
    coin,
    fiat,
    maxQuantity,
  }: Values<'coin' | 'fiat' | 'maxQuantity'>) =>
    `Din ${fiat}-plånbok räcker till ${maxQuantity}\u00a0${coin}. Sänk beloppet eller sätt in mer ${fiat}.`,
  // Both limits are shares of the market price and bring their own % sign: '80%' and '120%' give
  // 'mellan 80% och 120%'. At a market price of 100 that means 80 to 120.
  offer_validate_margin_limit: ({ max, min }: Values<'max' | 'min'>) =>
    `Välj ett pris mellan ${min} och ${max} av marknadspriset.`,
  preview: 'Förhandsgranska',
  offer_form_preview_text: 'Se din annons så som andra ser den.',
  offer_price_type_fixed: 'Fast pris',
  offer_price_type_dynamic: 'Följer marknaden',
  offer_max_coin_price: 'Högsta pris du betalar',
  offer_min_coin_price: 'Lägsta pris du godtar',
  offer_reference_exchange: 'Marknadspris från',
  offer_minimum_amount: ({ COIN }: Values<'COIN'>) => `Minsta affär i ${COIN}`,
  // The no-break space keeps the lower limit and its unit together at a line end, so amount comes
  // without a unit: '0,01' and 'BTC' give 'Minst 0,01 BTC'.
  offers_explain_min_amount: ({ COIN, amount }: Values<'COIN' | 'amount'>) => `Minst ${amount}\u00a0${COIN}`,
  payment_time_limit: 'Tid att betala',
  // JSX drops the line breaks around the bold part, so the brackets close tightly around the
  // number: rate '10,5' reads '(10,5).' exchange is used twice in the compound
  // '{exchange}-kursen', the second time to say what makes the price move.
  offer_maker_btc_price_explanation: ({ coin, exchange, rate }: Nodes<'coin' | 'exchange' | 'rate'>) => (
    <VText>
      Det här är {coin}-priset med den nuvarande {exchange}-kursen (
      <VText bold color="primary">
        {rate}
      </VText>
      ). <VText color="base-light">Det ändras när {exchange}-kursen ändras.</VText>
    </VText>
  ),
  offers_explain_terms: 'Berätta för motparten vad som är viktigt för dig, till exempel vilka banker du godtar.',
  terms_of_trade_invalid: 'Skriv dina villkor för det här betalningssättet.',
  allow_user_level_from: 'Motpartens lägsta nivå',
  not_set: 'Alla nivåer',
  advertisements: 'Annonser',
  market_buy_price: 'Marknadens köppris',
  market_sell_price: 'Marknadens säljpris',
  accept_bad_buy_price: 'Jag godkänner att köpa över marknadspriset',
  accept_bad_sell_price: 'Jag godkänner att sälja under marknadspriset',

  // Payment details
  buy_more_than_missing: 'Du kan också köpa mer än så. Det som blir över stannar i din plånbok.',
  trade_payment_details: 'Betalningsuppgifter',
  vantorix_wallet: 'Vantorix-plånbok',
  bank_name: 'Bank',
  bank_account_number: 'Kontonummer',
  bank_account_name: 'Kontohavarens namn',
  payment_method: 'Betalningssätt',
  ifsc_code: 'IFSC-kod',
  document_id_number: 'Id-nummer',
  phone_number: 'Telefonnummer',
  account_holder_looking: 'Frågar banken vems konto det är…',
  account_holder_unknown:
    'Vi kunde inte ta reda på vems konto det är. Kontrollera numret och skriv sedan namnet själv.',
  linked_account: 'Kopplat bankkonto',
  linked_accounts_none: 'Du har inget kopplat bankkonto som kan användas just nu.',
  // The example comes from the caller, since the form of a phone number differs between countries.
  // The e-mail check below has its example written into the text.
  account_check_phone: ({ example }: Values<'example'>) => `Ange hela telefonnumret, till exempel ${example}.`,
  account_check_email: 'Ange en e-postadress, till exempel linh@example.com.',
  trade_check_account_number: 'Det här ser inte rätt ut. Kopiera det från din banks app.',
  invalid_bank_account_number: 'Kontonumret ser inte rätt ut. Kontrollera det och försök igen.',
  add_new: 'Lägg till',
  p2p_banking_notice_info:
    'Välj ett kopplat bankkonto, så lämnar vi över din krypto åt dig när banken har rapporterat betalningen.',
  alipay_email: 'Alipay-konto',
  alipay_qr_url: 'QR-kod för Alipay',
  wechat_qr_url: 'QR-kod för WeChat',
  offer_alipay_email: 'Alipay-konto',
  offer_alipay_email_explain: 'E-postadressen eller telefonnumret till ditt Alipay-konto',
  offer_alipay_qr_url: 'QR-kod för Alipay',
  offer_alipay_qr_url_explain: 'En bild på koden som andra skannar för att betala dig',
  offer_wechat_qr_url: 'QR-kod för WeChat',
  offer_wechat_qr_url_explain: 'En bild på koden som andra skannar för att betala dig',
};
