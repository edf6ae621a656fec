/*
 * Holds the Swedish wording for wallets: balances, deposits, withdrawals, saved addresses, gifts,
 * history, fees and the messages of amount fields. Pages read plain strings as they are and call
 * the function entries with named values, which are placed in a template or, where the type is
 * Nodes, in JSX. No entry checks a balance or a limit; the caller does that first and then picks
 * the message that fits the outcome. Some amounts get their currency from the template and others
 * must bring it, so the template shows which form a caller has to pass.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { VText } from '@/ui/markup';
import type { wallet as english } from '../en/wallet';

/**
 * Tied by type to the English wallet table, which is imported for its type alone and is not loaded
 * by this module at run time. Parameter names are part of that contract: values are read by exact
 * property name, so renaming one only here would break the match with what callers pass.
 */
export const wallet: Translated<typeof english> = {
  // Wallets and their actions
  wallets: 'Plånböcker',
  dashboard_menu_wallet: 'Plånböcker',
  coin_name: 'Valuta',
  action: 'Åtgärd',
  available: 'Tillgängligt',
  frozen: 'Låst',
  detail: 'Detaljer',
  dashboard_swap: 'Byt',
  supply: 'Låna ut',
  mine_kovra: 'Utvinn KOVRA',
  rewards: 'Belöningar',
  amount_other_coin: 'Välj en annan valuta',
  view_balance: 'Se ditt saldo',
  hide_zero_balances: 'Dölj tomma',
  swap_to: 'Byt till',
  wallet_all_coins: 'Alla valutor',
  wallet_total: 'Ditt totala saldo',
  wallet_own_offers: 'Mina annonser',
  wallet_other_coin: 'Visa i en annan valuta',
  wallet_show_balances: 'Visa saldon',
  wallet_hide_balances: 'Dölj saldon',
  wallet_last_day: 'Senaste 24 timmarna:',
  wallet_liability: 'Din skuld',
  wallet_nothing_yet: 'Inget här än. Krypto som du köper eller får visas här.',
  wallet_buy_first: 'Köp din första krypto',
  wallet_none_found: 'Ingen valuta matchar',
  wallet_not_loaded: 'Det gick inte att läsa in dina saldon. Kontrollera anslutningen och försök igen.',
  wallet_partly_loaded:
    'Det gick inte att läsa in alla dina saldon, så vi kan inte visa någon summa. Försök igen om en minut.',
  wallet_prices_missing: 'Några aktuella priser saknas, så vi kan inte visa någon summa.',
  // Meant for balances that are still shown although a newer load failed, so the time must be that
  // of the last successful load and not of the failed attempt. It follows "från" directly: "14:05"
  // gives "Saldona är från 14:05."
  wallet_not_current: ({ time }: Values<'time'>) => `Saldona är från ${time}. Det gick inte att läsa in nyare.`,
  // The hyphen makes a Swedish compound out of the coin and the noun, so a short code reads best:
  // BTC gives "Senaste BTC-adresserna". The other entries that join a coin to "-adress" or
  // "-plånbok" work in the same way.
  recent_coin_addresses: ({ coin }: Values<'coin'>) => `Senaste ${coin}-adresserna`,
  coin_detail_project: 'Gå till projektet',
  coin_detail_learn_and_earn: 'Lär dig och tjäna:',
  account_verification_is_required_to_use_fiat: ({ currency }: Values<'currency'>) =>
    `Verifiera din identitet för att använda din ${currency}-plånbok.`,
  // The content to copy is shown in bold between quotation marks. The opening mark ends a source
  // line, but JSX removes the break after it, so no stray space comes between the mark and the
  // first word. The closing mark and the full stop stand outside the bold, as they are not to be
  // written on the paper.
  request_unblock_balance_message: ({ handWrittenContent }: Nodes<'handWrittenContent'>) => (
    <VText>
      För att låsa upp ditt saldo tar du en selfie där du håller upp din id-handling och ett papper där du har skrivit "
      <VText bold>{handWrittenContent}</VText>".
    </VText>
  ),
  unblock_title: 'Lås upp ditt saldo',
  unblock_selfie_required: 'Lägg till din selfie.',
  unblock_note: 'Är det något mer vi bör veta? (valfritt)',
  unblock_send: 'Skicka begäran',
  unblock_sent: 'Vi har fått din begäran. Vi tittar på ditt foto och mejlar dig.',

  // Money of countries
  money_vnd: 'Vietnamesiska dong',
  money_ngn: 'Nigerianska naira',
  money_zar: 'Sydafrikanska rand',
  money_kes: 'Kenyanska shilling',
  money_ves: 'Venezuelanska bolívar',
  money_inr: 'Indiska rupier',
  money_idr: 'Indonesiska rupier',
  money_php: 'Filippinska pesos',
  money_khr: 'Kambodjanska riel',
  money_lak: 'Laotiska kip',
  money_thb: 'Thailändska baht',
  money_gbp: 'Brittiska pund',
  money_usd: 'US-dollar',

  // Deposit coins
  deposit_network_notice: 'Välj det nätverk du skickar från. Krypto som skickas på ett annat nätverk går förlorad.',
  withdrawal_network_notice: 'Välj ett nätverk som mottagarens adress stöder.',
  deposit_network_question: 'På vilket nätverk skickar du?',
  deposit_same_network:
    'Välj samma nätverk i plånboken du skickar från. Krypto som skickas på ett annat nätverk går förlorad.',
  deposit_no_address: ({ coin }: Values<'coin'>) => `Du har ingen ${coin}-adress på det här nätverket än.`,
  deposit_address_not_loaded: 'Det gick inte att läsa in din adress. Försök igen om en stund.',
  // Shown while a deposit is being waited for. The sentence treats the coin as a plural ("dina",
  // "De visas"), so the value should be a code or name that can be read that way.
  // deposit_on_its_way and deposit_has_arrived are the texts for the two stages that follow.
  deposit_is_watched: ({ coin }: Values<'coin'>) =>
    `Vi håller utkik efter dina ${coin}. De visas automatiskt i din plånbok, så du kan stänga sidan.`,
  // The first of two stages: the transfer has been seen but the network is still confirming it, so
  // this must not be shown as money already received. The amount brings its own coin, as in "0,5
  // ETH är på väg."
  deposit_on_its_way: ({ amount }: Values<'amount'>) => `${amount} är på väg. Nätverket bekräftar insättningen.`,
  // To be used once the amount has been credited, since it says that the money is in the wallet.
  // It takes the same amount value as deposit_on_its_way, so a page can switch between the two
  // without formatting again.
  deposit_has_arrived: ({ amount }: Values<'amount'>) => `${amount} har kommit till din plånbok.`,
  your_deposits: 'Dina insättningar',
  coin_address_of: ({ coin }: Values<'coin'>) => `Din ${coin}-adress`,
  // The form for a coin that exists on more than one network, where the coin alone does not tell
  // which address is meant. USDT and Tron give "Din USDT-adress på Tron". When no network needs
  // naming, coin_address_of gives the shorter label.
  coin_address_on: ({ coin, network }: Values<'coin' | 'network'>) => `Din ${coin}-adress på ${network}`,
  copy_address: 'Kopiera adressen',
  create_address: 'Skapa adress',
  new_address: 'Ny adress',
  old_addresses_work: 'Dina tidigare adresser fortsätter att fungera.',
  scan_address_elsewhere: 'Skickar du från en annan enhet? Skanna koden där.',
  destination_tag_needed:
    'Ange det här numret som tagg eller memo i plånboken du skickar från. Utan det kommer din krypto inte fram.',
  // A short label without a full stop, to be set beside a network. The minimum must include its
  // unit: "0,001 BTC" gives "Minst 0,001 BTC". deposit_min is the full sentence that also tells
  // what happens to a smaller deposit.
  network_min_deposit: ({ min }: Values<'min'>) => `Minst ${min}`,
  network_fee: ({ fee }: Values<'fee'>) => `Avgift: ${fee}`,
  network_closed: 'Inte tillgängligt just nu',
  network_of_other_address: 'Adressen finns inte på det här nätverket',
  your_coin_wallet: ({ coin }: Values<'coin'>) => `Din ${coin}-plånbok`,
  // The minimum is inserted twice, first as the rule and then in the warning that a smaller
  // deposit is neither credited nor returned. React accepts the same node in two places, so one
  // value is enough, but an element with its own state would get a separate state in each. The
  // no-break space after the second one ties it to "krediteras".
  deposit_min: ({ min }: Nodes<'min'>) => (
    <VText>
      Sätt in minst <VText bold>{min}</VText>. En insättning under <VText bold>{min}</VText>&nbsp;krediteras inte och
      betalas inte tillbaka.
    </VText>
  ),
  cancel_withdrawal: 'Avbryt uttaget',
  cancel_withdrawal_question: 'Vill du avbryta uttaget?',
  cancel_withdrawal_result: 'Det som inte har skickats än stannar i din plånbok och är tillgängligt igen.',
  cancel_withdrawal_confirm: 'Avbryt uttaget',
  cancel_withdrawal_keep: 'Behåll uttaget',
  no_deposits: 'Inga insättningar än',
  to: 'Till',
  created_at: 'Datum',

  // Withdraw coins
  withdraw_to_address: 'Till en adress',
  withdraw_to_address_description: 'Din plånbok någon annanstans, eller någon annans',
  withdraw_to_user: 'Till någon på Vantorix',
  withdraw_to_user_description: 'Med användarnamn, direkt och gratis',
  withdraw_coin_title: ({ coin }: Values<'coin'>) => `Ta ut ${coin}`,
  address: 'Adress',
  destination_tag: 'Destinationstagg',
  fee: 'Avgift',
  fees_free: 'gratis',
  // The property is spelled COIN in capitals, unlike coin in the neighbouring entries. Property
  // names are case-sensitive, so an object made for those entries does not fit here, and BTC has
  // to be passed as COIN to get "Uttagsavgift (BTC)".
  withdrawal_fee: ({ COIN }: Values<'COIN'>) => `Uttagsavgift (${COIN})`,
  button_submit: 'Fortsätt',
  network_auto_match_notice: 'Vi har hittat nätverket för adressen.',
  network_manual_match_required: 'Välj nätverket för adressen. Fråga mottagaren om du är osäker.',
  network_restricted_messsage: 'Nätverket är inte tillgängligt just nu. Välj ett annat eller försök igen senare.',
  network_congestion_exclamation: 'Hög belastning på nätverket',
  network_congestion_warning: 'Det kan ta några timmar innan din krypto kommer fram.',
  i_got_it: 'Jag förstår',
  withdrawal_you_receive: 'Mottagaren får',
  withdraw_to: 'Till',
  receiver_name: 'Mottagare',
  receiver_name_not_found: 'Vi hittade ingen på den här adressen. Kontrollera den och försök igen.',
  donate_message_title: 'Meddelande',
  donate_phone_number_warning: 'Kontrollera telefonnumret. Den som har numret kan hämta ut kryptovalutan.',
  do_not_withdraw_to_crowdfund_or_ico:
    'Skicka inte krypto direkt till en gräsrotsfinansiering eller tokenförsäljning. Du får inga tokens därifrån.',
  dashboard_wallets_coin_withdraw_confirm_yes: 'Bekräfta',
  withdrawal_what_follows: 'Härnäst kan vi be dig om en kod. Annars skickas din krypto direkt.',
  disclaimer: 'Observera',
  derivative_disclaimer_body:
    'Du skickar krypto till en extern derivatbörs. Du kan förlora allt du sätter in, och Vantorix kan inte få tillbaka det åt dig.',
  derivatives_disclaimer_read_and_agreed: 'Jag har läst det här och accepterar risken',
  give_coin_gift_req_success: 'Din gåva är skickad.',
  lucky_gift_not_confirmed_warning: 'Gåvan skickas först när du har bekräftat den',
  withdraw_to_any_address: 'Valfri adress',
  withdraw_to_derivatives: 'Derivatbörs',
  withdraw_lucky_money: 'Gåva',
  withdraw_voucher: 'Värdekod',
  withdraw_voucher_description: 'Vi mejlar dig en kod. Den som anger koden får kryptovalutan.',
  withdrawal_address_paste: 'Klistra in eller skanna adressen',
  withdrawal_network_missing: 'Välj nätverk.',
  withdrawal_saved_address_missing: 'Välj en av dina sparade adresser.',
  withdrawal_address_wrong: ({ coin }: Values<'coin'>) =>
    `Vi kan inte skicka ${coin} till den här adressen. Kontrollera att den är fullständig eller använd en annan.`,
  withdrawal_address_not_as_pasted: 'Det här är inte adressen du klistrade in. Du klistrade in:',
  withdrawal_address_restore: 'Använd den här',
  withdrawal_other_address: 'Annan adress',
  withdrawal_save_address: 'Spara adressen',
  withdrawal_amount_too_large: ({ most, currency }: Values<'most' | 'currency'>) =>
    `Du kan skicka upp till ${most}\u00a0${currency}.`,
  // Needed when the highest possible amount lies under the minimum, as with 3 available and a
  // minimum of 10. The shorter message would then invite the user to enter 3, which would be
  // refused next. Note the different forms: most is a bare figure that gets the currency here,
  // while minimum must already contain its own.
  withdrawal_most_below_minimum: ({ most, currency, minimum }: Values<'most' | 'currency' | 'minimum'>) =>
    `Du kan skicka upp till ${most}\u00a0${currency}. Det minsta du kan ta ut är ${minimum}.`,
  // The value left is what remains of the limit, not the limit itself, and it stands for the worth
  // of the coins ("krypto för"), so it should be passed with its currency. If the limit is 1000
  // and 400 has been used, the caller passes 600 with the currency added.
  withdrawal_over_daily_limit: ({ left }: Values<'left'>) =>
    `Det finns en gräns för varje 24 timmar. Just nu kan du fortfarande skicka krypto för ${left}.`,
  withdrawal_least: ({ minimum }: Values<'minimum'>) => `Det minsta du kan ta ut är ${minimum}.`,
  withdrawal_needs_phone_number: 'Du behöver det för att skicka krypto. Det tar en minut.',
  withdrawal_left_today: 'Kvar av din gräns för 24 timmar',
  receiver_is_you: 'Det är du. Ange någon annan.',
  withdrawal_arrives: 'Kommer fram',
  // The time completes "förrän", so it has to read as a moment and not as a duration: "klockan
  // 14:00" works, "2 timmar" does not. The text leaves open what was changed on the account, so
  // the same entry can serve several causes.
  money_stopped: ({ time }: Values<'time'>) =>
    `Något som skyddar ditt konto har ändrats. För säkerhets skull kan du inte ta ut eller skicka något förrän ${time}.`,
  withdrawal_checked_again: 'Du kan kontrollera allt en gång till innan det skickas.',
  withdrawal_limits: 'Gränser',
  withdrawal_limits_text:
    'Så mycket måste du minst skicka till en adress. När du skickar till personer finns ingen undre gräns.',
  destination_tag_wrong: 'Den taggen kan inte finnas. Det är ett tal upp till 4294967295.',
  withdrawal_without_tag:
    'Det finns ingen destinationstagg. Om du fick en med adressen, gå tillbaka och ange den, annars kan din krypto gå förlorad.',
  scan_address: 'Skanna en QR-kod',
  scan_address_guide: 'Rikta kameran mot adressens QR-kod.',
  receiver_found: ({ username }: Values<'username'>) => `${username} finns på Vantorix.`,
  receiver_username_unknown: 'Ingen har det användarnamnet. Kontrollera det med mottagaren.',
  receiver_username_wrong: 'Ange mottagarens användarnamn.',
  receiver_phone_number_wrong: 'Ange hela telefonnumret.',
  receiver_username_or_email: 'Användarnamn eller e-post',
  receiver_username_or_email_wrong: 'Ange mottagarens användarnamn eller e-post.',

  // Coins that were sent
  sent_coin_unconfirmed_note:
    'Inget lämnar din plånbok förrän du bekräftar. Om du inte bekräftar inom 30 minuter avbryts det.',
  sent_coin_signing: 'Skickas',
  sent_coin_signing_note: 'Vi skickar ut din krypto på nätverket.',
  sent_coin_on_its_way: 'På väg',
  sent_coin_on_its_way_note: 'Nätverket bekräftar. Du kan stänga sidan.',
  sent_coin_arrived: 'Skickat',
  sent_coin_back_note: 'Kryptovalutan är tillbaka i din plånbok.',
  sent_gift_waits: 'Väntar på att hämtas',
  sent_gift_waits_note: 'Om ingen hämtar gåvan inom en vecka efter att du skickat den får du tillbaka den.',
  sent_gift_claimed: 'Hämtad',
  sent_gift_unclaimed: 'Inte hämtad',
  sent_coin_total: 'Dras från din plånbok',
  sent_coin_hash: 'Transaktion',

  // Saved addresses
  manage_saved_addresses: 'Hantera sparade adresser',
  create_saved_address: 'Spara adress',
  create_saved_address_successfully: 'Adressen har sparats.',
  delete_saved_address_successfully: ({ address_name }: Values<'address_name'>) => `${address_name} har raderats.`,
  saved_addresses_none: 'Du har inte sparat någon adress för den här valutan än.',
  saved_address_code: 'Ange koden från din autentiseringsapp för att spara adressen',
  saved_address_wrong_code: 'Koden var fel, så adressen är inte sparad.',
  saved_address_failed:
    'Det gick inte att spara adressen. Det påverkar inte kryptovalutan du skickar. Kontrollera under Inställningar > Sparade adresser.',
  saved_address_coin: 'Valuta',
  saved_address_choose_coin: 'Välj valuta',
  saved_address_name: 'Namn',
  saved_address_name_example: 'Till exempel Min andra plånbok',
  saved_address_tag_info:
    'Fick du en tagg eller ett memo med adressen? Ange det här, annars kan din krypto gå förlorad.',
  saved_address_delete: 'Vill du radera adressen?',
  // Gives both consequences of deleting: the name leaves the list, and coins already on their way
  // still arrive. It goes with the question in saved_address_delete, which is a separate string
  // and names no address, so the name shown here is what tells the user which entry is meant.
  saved_address_delete_text: ({ name }: Values<'name'>) =>
    `${name} finns inte längre i din lista. Krypto som redan är på väg kommer ändå fram.`,
  saved_address_every_coin: 'Alla valutor',
  universal_address_title: 'En adress för alla valutor på sitt nätverk',
  universal_address_content:
    'Du ser adressen för alla valutor på dess nätverk. Innan du skickar en kryptovaluta, kontrollera att den kan tas emot där.',
  withdrawal_whitelist: 'Ta bara ut till sparade adresser',
  withdrawal_whitelist_on:
    'När det här är på kan du bara ta ut krypto till dina sparade adresser, och du kan inte skicka gåvor.',
  withdrawal_whitelist_off: 'När det här är av kan din krypto skickas till vilken adress som helst.',
  withdrawal_whitelist_reason:
    'När det här är på kan inte ens den som tar sig in på ditt konto skicka din krypto till sin egen adress.',
  withdrawal_whitelist_more: 'Vad ändras?',
  withdrawal_whitelist_setting_notice_title: 'När det här är på:',
  withdrawal_whitelist_setting_notice_message_1: 'Du kan bara ta ut krypto till dina sparade adresser.',
  withdrawal_whitelist_setting_notice_message_2:
    'I 24 timmar efter att du har sparat en ny adress kan du inte ta ut eller skicka pengar eller krypto.',

  // History
  coin_wallet_deposit: 'Insättningar',
  coin_wallet_withdrawal: 'Uttag',
  coin_withdrawal: 'Uttag',
  coin_gift: 'Gåvor',
  changes: 'Händelser',
  latest_deposits_and_withdrawals: 'In och ut',
  no_changes: 'Inga händelser än',
  // The value is a node, so the file type can be a link or another control inside the sentence.
  // The space after "som" survives because it is on the same source line as the value. This is the
  // choice that covers the whole list; download_completed_withdrawals limits it to finished ones.
  download_all_withdrawals: ({ downloadType }: Nodes<'downloadType'>) => <VText>Allt som {downloadType}</VText>,
  download_completed_withdrawals: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>Bara slutförda som {downloadType}</VText>
  ),
  withdrawal_completion_time: 'Tog:',
  withdrawal_processing_time: 'Tid hittills:',
  no_coin_withdrawals: 'Inga uttag än',
  no_coin_gifts: 'Inga gåvor än',
  history_sent_to: ({ receiver }: Values<'receiver'>) => `Till ${receiver}`,
  history_file_requested: 'Vi skickar filen till din e-post.',
  history_change_account: 'Ändra konto',
  fiat_deposit_ownership_proof_dialog_title: 'Visa att kontot är ditt',
  fiat_deposit_ownership_proof_instruction:
    'Spela in en kort video av din bankapp där ditt namn och den här betalningen syns.',
  add_ownership_proof_success_notice: 'Vi har fått din video och granskar den. Du kan följa det på insättningens sida.',
  transaction_trade_operation: 'P2P-affär',
  transaction_fiat_withdrawal_operation: 'Uttag',
  transaction_deposit_fiat_operation: 'Insättning',
  transaction_trade_brought: 'Till din plånbok',
  transaction_coin_withdrawal_operation: 'Kryptouttag',
  transaction_coin_deposit_operation: 'Kryptoinsättning',
  transaction_coin_gift_operation: 'Kryptogåva',
  transaction_amm_order_operation: 'Byte',
  transaction_instant_order_operation: 'Byte',
  transaction_limit_order_operation: 'Byte till ditt pris',
  transaction_add_liquidity_operation: 'Insatt i en pool',
  transaction_remove_liquidity_operation: 'Uttaget från en pool',
  transaction_lending_supply_operation: 'Utlånat till poolen',
  transaction_lending_borrow_operation: 'Lånat från poolen',
  transaction_lending_withdraw_operation: 'Uttaget från lånepoolen',
  transaction_lending_repay_operation: 'Återbetalning av lån',
  transaction_open_investment_operation: 'Investering startad',
  transaction_close_investment_operation: 'Investering avslutad',
  transaction_earn_deposit_operation: 'Till en fond',
  transaction_earn_withdrawal_operation: 'Från en fond',
  transaction_came_back: 'Tillbaka i din plånbok',
  transaction_fixed_loan_operation: 'Lån',
  transaction_fixed_loan_collateral_operation: 'Säkerhet för ett lån',
  transaction_fixed_loan_repayment_operation: 'Återbetalning av lån',
  transaction_fixed_loan_liquidation_operation: 'Säkerhet såld',
  transaction_agency_bonus_operation: 'Ombudsbonus',
  transaction_cashback_operation: 'Återbäring',
  transaction_nft_purchase_operation: 'Köp av NFT',
  transaction_mining_operation: 'KOVRA-utvinning',
  transaction_mission_operation: 'Uppdrag',
  transaction_referral_reward_operation: 'Belöning för en inbjudan',
  transaction_lae_course_operation: 'Kursbelöning',
  transaction_lae_credit_operation: 'Bytta poäng',
  received_charge: 'Betalning mottagen',
  paid_charge: 'Betalning skickad',

  // Fees
  fees_of_trade: 'Avgift för en affär',
  fees_in_price: 'Den ingår redan i priserna du ser.',
  fees_swap_at_market_price: 'Byte till marknadspris',
  fees_swap_at_own_price: 'Byte till ditt pris',
  fees_swap_note: 'Du ser avgiften innan du bekräftar ett byte.',
  fees_minimum: 'Minst',
  fees_none: 'Gratis',
  deposit_or_withdraw_coin: 'Sätta in eller ta ut krypto',
  deposit_or_withdraw_fiat: 'Sätta in eller ta ut –',
  deposit_fee_each_coin: 'Insättningsavgifter',
  withdrawal_fee_each_coin: 'Uttagsavgifter',
  withdraw_fee: 'Uttagsavgift',
  withdrawal_fee_varies_by_blockchain_networks_status: 'Avgifterna beror på hur belastat varje nätverk är.',
  deposit_fee_note: ({ fiat }: Values<'fiat'>) => `Din bank kan ta ut en egen avgift för att skicka ${fiat}.`,

  // The wallet for a country's money
  deposit_fiat_title: ({ currency }: Values<'currency'>) => `Sätt in ${currency}`,
  withdraw_fiat_title: ({ currency }: Values<'currency'>) => `Ta ut ${currency}`,
  // The country stands after "i" and before "än", so it must be a name in Swedish that fits there,
  // not a country code. VND and Norge give "VND-plånboken finns inte i Norge än." A passing
  // problem with deposits has its own text in fiat_account_cant_open.
  fiat_account_unsupported: ({ country, currency }: Values<'country' | 'currency'>) =>
    `${currency}-plånboken finns inte i ${country} än.`,
  fiat_account_cant_open: ({ currency }: Values<'currency'>) =>
    `Du kan inte sätta in ${currency} just nu. Försök igen senare.`,
  link_account_unsuccessfully: 'Det gick inte att koppla ditt bankkonto. Försök igen.',
  link_account_declined: 'Bankkontot har inte kopplats. Du kan göra det när du vill.',
  you_can_buy_currency_now: ({ currency }: Values<'currency'>) => `Nu kan du köpa ${currency}.`,
  you_can_sell_currency_now: ({ currency }: Values<'currency'>) => `Nu kan du sälja ${currency}.`,
  go_to_buy_and_sell: 'Gå till marknaden',
  express_continue: 'Fortsätt ditt köp',
  // What a form with an amount says
  amount_exceeds_balance: ({ balance, currency }: Values<'balance' | 'currency'>) =>
    `Du har ${balance}\u00a0${currency} tillgängligt. Ange det beloppet eller mindre.`,
  // Covers an available balance of nothing. The entry amount_exceeds_balance would then tell the
  // user to enter 0 or less, which helps nobody, so the caller should test for an empty balance
  // before it picks that message.
  amount_none_in_wallet: ({ currency }: Values<'currency'>) => `Du har inga tillgängliga ${currency}.`,
  // For a balance that is positive but smaller than the least that can be withdrawn, so no amount
  // would be accepted. Both values must contain their currency, since the template adds none, in
  // contrast to amount_exceeds_balance.
  amount_balance_below_minimum: ({ balance, minimum }: Values<'balance' | 'minimum'>) =>
    `Du har ${balance} tillgängligt. Det minsta du kan ta ut är ${minimum}.`,
  // The limit itself is allowed: with a minimum of 10, entering 10 is right. The message has to
  // match the comparison in the caller, and amount_greater_than_minimum_amount is the one for a
  // limit that is excluded.
  amount_greater_equal_minimum_amount: ({ minimum }: Values<'minimum'>) => `Ange ${minimum} eller mer.`,
  // The strict form: with a minimum of 10, entering 10 is still too little. Using it for an
  // inclusive check would turn the user away from an amount that would in fact be accepted.
  amount_greater_than_minimum_amount: ({ minimum }: Values<'minimum'>) => `Ange mer än ${minimum}.`,
  amount_lower_equal_maximum_amount: ({ maximum }: Values<'maximum'>) => `Ange ${maximum} eller mindre.`,
  // Compares worth, not the amount as typed, which may be in another coin. One currency is printed
  // after both figures, so minimum and currentValue must be converted to it first. With USD, 10
  // and 7 the text reads "Ange ett belopp värt 10 USD eller mer. Ditt är värt 7 USD."
  amount_value_greater_equal_min_currency_amount: ({
    currency,
    currentValue,
    minimum,
  }: Values<'currency' | 'currentValue' | 'minimum'>) =>
    `Ange ett belopp värt ${minimum}\u00a0${currency} eller mer. Ditt är värt ${currentValue}\u00a0${currency}.`,
  amount_value_greater_than_min_currency_amount: ({
    currency,
    currentValue,
    minimum,
  }: Values<'currency' | 'currentValue' | 'minimum'>) =>
    `Ange ett belopp värt minst ${minimum}\u00a0${currency} för att byta. Ditt är värt ${currentValue}\u00a0${currency}.`,
  // The upper counterpart of amount_value_greater_equal_min_currency_amount, and again the limit
  // itself is allowed. It takes maximum where that one takes minimum, while currency and
  // currentValue mean the same in both, so the converted value can be reused.
  amount_value_less_equal_max_currency_amount: ({
    currency,
    currentValue,
    maximum,
  }: Values<'currency' | 'currentValue' | 'maximum'>) =>
    `Ange ett belopp värt ${maximum}\u00a0${currency} eller mindre. Ditt är värt ${currentValue}\u00a0${currency}.`,
  // As the names say, both values arrive formatted, so they include their currency and no separate
  // currency is passed. The condition is strict ("mer än"): a sum equal to the minimum does not
  // meet it. The required value comes first in the sentence and the current one second.
  total_amount_value_greater_than_min_currency_amount: ({
    formatted_current_value,
    formatted_minimum_value,
  }: Values<'formatted_current_value' | 'formatted_minimum_value'>) =>
    `Summan måste vara mer än ${formatted_minimum_value}. Just nu är den ${formatted_current_value}.`,
  // The currency is used twice: once for what is lacking and once for what the user should swap
  // into. The advice makes sense only where such a swap is possible; insufficient_coin_balance
  // says the same without it.
  insufficient_balance_to_perform_action: ({ currency }: Values<'currency'>) =>
    `Du har inte tillräckligt med ${currency} tillgängligt. Byt först en annan valuta till ${currency}.`,
  insufficient_coin_balance: ({ currency }: Values<'currency'>) =>
    `Du har inte tillräckligt med ${currency} tillgängligt.`,
  amount_of_coin: ({ coinName }: Values<'coinName'>) => `Belopp i ${coinName}`,

  input_invalid_format: 'Det här ser inte rätt ut. Kontrollera och försök igen.',
};
