/*
 * Supplies the Hausa wording for depositing and withdrawing a country's money, and for the agents
 * who serve both. A screen takes a plain string as it is, or calls a function with named values
 * that are put into the sentence unchanged; amounts therefore have to arrive formatted, with their
 * currency. Values go into template literals and give strings, whereas the entries with bold
 * words, lists or steps return JSX. Nothing here picks a text by status: the caller matches a
 * deposit or withdrawal to its title and its next step. The agent texts mirror each other, since
 * helping a deposit means selling the token and helping a withdrawal means buying it.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { Li, Ul, VText } from '@/ui/markup';
import type { walletMoney as english } from '../en/walletMoney';

/** The wallet for a country's money: what goes in, what comes out, and who helps with both. */
export const walletMoney: Translated<typeof english> = {
  // Depositing and withdrawing a country's money
  deposit_currency: ({ currency }: Values<'currency'>) => `Saka ${currency}`,
  // The bank named here is the one left out: the Hausa negation wraps it, so 'Banki A' gives "Wani
  // banki ba Banki A ba", some bank other than that one.
  deposit_other_bank: ({ bankName }: Values<'bankName'>) => `Wani banki ba ${bankName} ba`,
  // Opens with "instead", so it makes sense beside a message that turned down or questioned
  // another amount. The key suggest_amount is written with an underscore and has to be passed that
  // way.
  fiat_deposit_amount_suggested: ({ suggest_amount }: Values<'suggest_amount'>) =>
    `Maimakon haka, ku saka ${suggest_amount}.`,
  // Says that the deposit itself is free but that the reader's bank may charge for the transfer.
  // The second half keeps the first from being read as a promise about the total cost.
  fiat_deposit_fee_notice: ({ currency }: Values<'currency'>) =>
    `Saka ${currency} kyauta ne: Vantorix ba ya cire cajin saka ${currency}. Bankinku zai iya cire ɗan caji na transfer.`,
  // The withdrawal twin of fiat_deposit_fee_notice. It fits a currency without a withdrawal
  // charge; where there is one, fiat_withdrawal_costs names it, and showing both would contradict.
  fiat_withdrawal_fee_notice: ({ currency }: Values<'currency'>) =>
    `Cire ${currency} kyauta ne: Vantorix ba ya cire cajin cire ${currency}. Bankinku zai iya cire ɗan caji na transfer.`,
  // Tells the reader that the charge comes out of the amount and is not added to it: by this
  // wording, withdrawing 5000 at a charge of 50 brings 4950 to the bank. The text does no sum
  // itself.
  fiat_withdrawal_costs: ({ fee }: Values<'fee'>) => `Cajin cire kuɗi ${fee} ne. Muna cire shi daga adadin.`,
  // The '\n' sits in braces because JSX folds an ordinary source line break into a space, which
  // would run the two parts together. The two months before unproven money goes back are also
  // stated in in_virtual_deposit_warning, so a change to that period touches both.
  fiat_deposit_recommendation: () => (
    <VText>
      Muna karɓar dubban kuɗin da ake sakawa kowace rana. Ku tura daidai adadin da bayanin transfer da aka nuna, don mu
      iya saka naku a balance ɗinku. Kuskure zai iya sa ku rasa kuɗinku.{'\n'}Kuɗi daga account ɗin bankin da ba naku ba
      suna buƙatar ƙarin dubawa. Idan ba mu iya tabbatar da kuɗin da aka saka ba, za mu mayar da su bayan wata 2.
    </VText>
  ),
  exactly_transfer_displaying_amount: 'Ku tura daidai adadin da aka nuna',
  // Goes on where the words above end.
  accurately_to_digits: ({ number_of_digits }: Values<'number_of_digits'>) =>
    `har zuwa lambobi ${number_of_digits} na ƙarshe`,
  transaction_not_success_due_to_not_exact_fiat_amount:
    'Ku tura daidai adadin, har da canji, don mu iya kammala saka kuɗinku a kan lokaci.',
  // Although it takes no values, this is a function and has to be called to get its JSX. The bold
  // words stress that the trade completes by itself, on the condition that the money arrives
  // within the time allowed.
  fiat_deposit_trade_pre_completion_message: () => (
    <VText>
      Za a gama cinikinku <VText bold>KAI TSAYE</VText> da zarar kuɗin sun shiga account ɗin bankin cikin lokacin da aka
      bayar.
    </VText>
  ),
  // The minimum of 200 INR, the charge of Rs 10, the three transfer types and the two months are
  // written into the sentences, not passed in. If one of those rules changes, this list has to be
  // edited by hand, and it suits INR deposits alone.
  in_virtual_deposit_warning: () => (
    <VText>
      <Ul>
        <Li>Ku biya zuwa account ɗin bankin da ke ƙasa ta IMPS, NEFT ko RTGS kawai.</Li>
        <Li>
          Kada ku saka kuɗi daga account ɗin bankin wani. Idan ba mu iya tabbatar da kuɗin da aka saka ba, za mu mayar
          da su bayan wata 2.
        </Li>
        <Li>Ku saka ko ku cire aƙalla 200 INR.</Li>
        <Li>Kowace sakawa ko cirewa cajinta Rs 10 ne.</Li>
      </Ul>
    </VText>
  ),
  // Here address is the account number to pay into and content is the transfer note to copy
  // exactly. The {' '} keeps a space before the note, since JSX drops the line break and
  // indentation between text and the next element.
  dont_change_prefill_memo: ({ address, content }: Nodes<'address' | 'content'>) => (
    <VText>
      Ku yi transfer zuwa lambar account <VText bold>{address}</VText> da daidai wannan bayani{' '}
      <VText bold>{content}</VText>, mu kuma za mu tabbatar da kuɗin da kuka saka kai tsaye.
    </VText>
  ),
  // Returns a fragment with two separate VText blocks, one per step, instead of a single outer
  // VText. The space after each bold "Mataki" label stays because it shares a line with its
  // closing tag; moved to a line end, it would vanish.
  pay_qr_code_instruction: () => (
    <>
      <VText>
        <VText bold>Mataki 1: </VText>Ku buɗe app ɗin bankinku
      </VText>
      <VText>
        <VText bold>Mataki 2: </VText>Ku yi scan ɗin wannan code ko screenshot ɗinsa. An riga an cike komai.
      </VText>
    </>
  ),
  // The address follows.
  sending_this_amount: ({ amount }: Values<'amount'>) => `Ku tura ${amount}`,
  // The currency fills two places, first as the wallet's name and then as the money put in, so a
  // short form such as NGN reads well in both.
  trade_what_is_fiat_wallet_explain: ({ currency }: Values<'currency'>) =>
    `Wallet ɗinku na ${currency} yana riƙe da kuɗinku a Vantorix. Ku saka ${currency} sau ɗaya, za ku iya biya kuma a biya ku nan take.`,
  // Covers both cases in one answer: with enough money in the wallet the coin comes at once,
  // otherwise after the deposit arrives. The caller therefore needs no balance check to choose the
  // wording.
  trade_fiat_wallet_when_receive_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `Idan kuna da isasshen ${currency} a Vantorix, za ku samu ${coin} ɗinku nan take. Idan ba ku da shi, ku saka kuɗi a wallet ɗinku na ${currency} a Vantorix: za ku samu ${coin} ɗinku da zarar kuɗin sun iso.`,
  // Answers a buyer: the seller's coin and the buyer's money are both held during the trade. For a
  // seller use trade_fiat_wallet_is_it_safe_to_sell_explain, because here "your" goes with the
  // currency.
  trade_fiat_wallet_is_it_safe_to_buy_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `Eh. ${coin} ɗin mai sayarwa da ${currency} ɗinku duka suna kulle a Vantorix yayin cinikin. Mu ne muke tabbatar da kuɗin da kuka biya, mu kai coin ɗin wallet ɗinku.`,
  // Answers a seller, so "your" goes with the coin and the currency belongs to the buyer. It gives
  // the order of events: money held first, coin released next, money into the seller's wallet
  // last.
  trade_fiat_wallet_is_it_safe_to_sell_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `Ba a miƙa ${coin} ɗinku sai ${currency} ɗin mai saye yana Vantorix. Sannan ${currency} ɗin zai shiga wallet ɗinku kai tsaye.`,
  // The banks follow.
  fiat_wallet_sell_offer_info_description: ({ currency }: Values<'currency'>) =>
    `Ana biyan ku daga wallet ɗin Vantorix na mai saye zuwa naku: nan take, idan akwai isasshen ${currency} a ciki. Sannan za ku iya cire kuɗin zuwa account a waɗannan bankuna:`,

  // A deposit, by how it stands
  initializing_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Ana shirya saka ${currency} ɗinku`,
  // This title asks the reader to act, unlike the ones around it that report progress. The
  // matching instructions are fiat_deposit_next_ready and fiat_deposit_next_ready_online, which
  // both state the ten-minute limit; the first also asks the payer to report the payment.
  ready_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Ku tura ${currency} ɗinku yanzu`,
  // For money that was paid and is being checked. fiat_deposit_next_verifying fits below it, and
  // fiat_deposit_next_longer when the check drags on.
  verifying_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Muna duba ${currency} da kuka saka`,
  // Says the money is on its way. The verb is masculine singular whatever currency is passed, so a
  // code such as NGN fits better than a plural phrase.
  awaiting_fiat_deposit_title: ({ currency }: Values<'currency'>) => `${currency} ɗinku yana hanya`,
  // Reports arrival as done, so it belongs after the wallet has been credited; while the credit is
  // still being made, fiat_deposit_next_arriving has the right tense.
  completed_fiat_deposit_title: ({ currency }: Values<'currency'>) => `${currency} ɗinku ya iso`,
  // Says the deposit is held up, not refused. The texts fiat_deposit_next_locked and
  // fiat_deposit_next_unproven tell the two situations apart: in the first the reader waits, in
  // the second they have to send proof.
  locked_fiat_deposit_title: ({ currency }: Values<'currency'>) => `An dakatar da ${currency} da kuka saka`,
  // Says the deposit was not accepted. The "illegal" in the key does not reach the reader, and the
  // wording accuses nobody.
  illegal_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Ba a karɓi ${currency} da kuka saka ba`,
  // Speaks of a deposit that was called off, so it makes no claim about money already sent;
  // fiat_deposit_next_cancelled deals with that case.
  cancelled_fiat_deposit_title: ({ currency }: Values<'currency'>) => `An soke saka ${currency} ɗinku`,
  // Ongoing form: the money is being returned. Keep it distinct from refunded_fiat_deposit_title,
  // which differs in little more than the tense.
  refunding_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Muna mayar muku da ${currency} ɗinku`,
  // Completed form of the refund. The money may still take days to show at the bank, which
  // fiat_deposit_next_refunded explains, so the title alone does not promise that it has arrived.
  refunded_fiat_deposit_title: ({ currency }: Values<'currency'>) => `Mun mayar muku da ${currency} ɗinku`,
  successful: 'An gama',
  creation_time: 'An fara',
  investment_ref: 'Lambar bayani',
  reason: 'Dalili',
  trade_you_received: 'Kun samu',
  go_to_swap: 'Je zuwa musayar',

  // Ordering a deposit
  fiat_deposit_how_much: 'Nawa kuke so ku saka a wallet ɗinku?',
  fiat_deposit_fee: 'Cajin saka kuɗi',
  fiat_deposit_you_send: 'Za ku tura',
  fiat_deposit_step_pay: 'Biya',
  // The amount stands alone in the first sentence and currency names the wallet in the second, so
  // pass '5000 NGN' with 'NGN'. A bare 5000 would leave the sum to pay without a unit.
  fiat_deposit_method_explained: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `Yanzu za mu nuna muku yadda za ku biya ${amount}. Bayan haka, yawanci kuɗin suna shiga wallet ɗinku na ${currency} cikin ƴan mintuna.`,
  // Describes an account number that belongs to this reader alone and can take money sent to it.
  // Don't swap it with fiat_deposit_pre_credit_message, which tells the reader to use the account
  // for one deposit and start a new one next time.
  fiat_deposit_own_account: ({ currency }: Values<'currency'>) =>
    `Wannan lambar account taku ce ku kaɗai. Kuɗin da aka tura can yawanci suna shiga wallet ɗinku na ${currency} cikin ƴan mintuna.`,
  // Asks which of the reader's accounts at the bank will pay. It names the sender's bank, not the
  // one that receives the deposit.
  fiat_deposit_from_account: ({ bankName }: Values<'bankName'>) => `Daga wane account na ${bankName} za ku biya?`,
  fiat_deposit_choose_account: 'Zaɓi account ɗinku',
  // Labels an account at the bank already chosen, so the name here should be the same one that
  // fiat_deposit_from_account shows.
  fiat_deposit_add_account_at: ({ bankName }: Values<'bankName'>) => `Account ɗinku a ${bankName}`,

  // A deposit: where the money is, what happens next, and when it is there
  fiat_deposit_next_pending: 'Muna shirya account da za ku biya a ciki.',
  fiat_deposit_unfinished:
    'Ba a gama saka waɗannan kuɗin ba tukuna. Idan ba ku biya ba, ku biya ko ku soke kafin ku fara wani.',
  fiat_deposit_next_ready:
    'Ku tura su a lokaci guda, kuma ku gaya mana a nan cewa kun biya, cikin minti 10 bayan kun fara ko kun sake gwadawa. Yawanci suna shiga wallet ɗinku bayan ƴan mintuna.',
  fiat_deposit_next_ready_online:
    'Ku biya cikin minti 10 bayan kun fara ko kun sake gwadawa. Yawanci kuɗin suna shiga wallet ɗinku bayan ƴan mintuna.',
  fiat_deposit_next_informed:
    'Muna neman kuɗin da kuka biya a bankinmu. Yawanci suna shiga wallet ɗinku cikin ƴan mintuna.',
  fiat_deposit_next_verifying: 'Muna duba kuɗin da kuka biya. Yawanci suna shiga wallet ɗinku cikin ƴan mintuna.',
  fiat_deposit_next_longer: 'Kuɗin suna wurinmu, kuma har yanzu muna duba su. Ba sai kun yi komai ba.',
  fiat_next_unknown:
    'Wannan version na Vantorix ba ya iya nuna yadda ake ciki. Ku buɗe sabon version, ko ku tambayi customer care.',
  fiat_deposit_next_ownership:
    'Kuɗin suna wurinmu. Muna duba shaidarku. Idan za mu iya karɓarta, kuɗin za su shiga wallet ɗinku.',
  fiat_deposit_next_locked:
    "Kuɗin suna wurinmu. Dole ma'aikatanmu su duba su kafin su shiga wallet ɗinku. Ba sai kun yi komai ba.",
  fiat_deposit_next_unproven:
    'Kuɗin suna wurinmu. Ku nuna mana cewa account ɗin da kuka biya daga gare shi naku ne. Da zarar mun karɓi shaidarku, kuɗin za su shiga wallet ɗinku.',
  fiat_deposit_next_arriving: 'Kuɗin suna wurinmu, muna saka su a wallet ɗinku.',
  fiat_deposit_next_cancelled:
    'An soke wannan, don haka kada ku tura kuɗin. Idan kun riga kun tura, ku tuntuɓi customer care.',
  fiat_deposit_next_failed:
    'Babu kuɗin da suka iso gare mu. Idan kun riga kun biya, ku tuntuɓi customer care kafin ku sake gwadawa.',
  fiat_deposit_next_illegal: 'Ba mu iya karɓar waɗannan kuɗin ba. Ku tuntuɓi customer care game da kuɗinku.',
  fiat_deposit_next_refunding: 'Kuɗin suna komawa ta hanyar da kuka biya. Za su iya ɗaukar ƴan kwanaki kafin su isa.',
  fiat_deposit_next_refunded: 'Kuɗin sun koma ta hanyar da kuka biya. Za su iya ɗaukar ƴan kwanaki kafin su isa.',
  fiat_deposit_step_check: 'Dubawarmu',
  fiat_deposit_step_wallet: 'A wallet ɗinku',
  fiat_deposit_time: 'Lokaci tun da kuka fara',
  fiat_deposit_over_at: 'Ya ƙare',
  fiat_deposit_try_less: 'Bankinku zai iya samun iyaka a tura kuɗi sau ɗaya. Za ku iya gwada ƙasa da haka:',
  fiat_deposit_not_found: 'Ba mu ga waɗannan kuɗin ba. Wallet ɗinku yana nuna duk abin da kuka saka.',

  // Where a deposit has to go
  fiat_deposit_details: 'Inda za ku tura kuɗin',
  fiat_deposit_instruction: 'Ku biya daga account mai sunanku.',
  deposit_stanbic_notice_message: 'Transfer zuwa Stanbic Bank daga wani banki zai iya kaiwa kwana ɗaya.',
  account_managed_by_vantorix: 'Account ɗin Vantorix',
  certified_bank_account: 'Account ɗin banki da aka tabbatar',
  fiat_deposit_pre_credit_message:
    'Wannan account na Vantorix ne. Ku yi amfani da shi don wannan saka kuɗi kawai. Ku fara sabo duk lokacin da za ku saka kuɗi, don mu san cewa kuɗinku ne.',
  fiat_deposit_amount: 'Adadi',
  amount_must_be_exact: 'Daidai wannan adadi',
  fiat_deposit_memo: 'Bayanin transfer (narration)',
  transfer_with_this_content: 'Wannan kaɗai, ba wani abu ba',
  fiat_deposit_confirm_amount_and_memo_instruction:
    'Ku fara duba adadin da bayanin transfer. Idan ɗayansu ya bambanta, kuɗinku za su iya ɗaukar kwanaki kafin su iso, ko su koma account ɗin da suka fito.',
  fiat_deposit_confirm_amount_instruction:
    'Ku fara duba adadin. Idan kuka tura wani adadi dabam, kuɗin za su iya komawa account ɗin da suka fito.',
  fiat_deposit_banks_rest: 'Transfer zuwa wani banki da dare zai iya kaiwa washegari kafin ya isa.',
  fiat_deposit_scan: 'Ko ku yi scan',
  fiat_deposit_show_code: 'Nuna code ɗin',
  fiat_deposit_hide_code: 'Ɓoye code ɗin',
  pago_movil: 'Pago móvil',
  fee_details: 'Cajin saka kuɗi',
  // One row of the charge table, for a range with both ends. With from '0 NGN', to '5000 NGN' and
  // fee '10 NGN' it reads "Daga 0 NGN zuwa 5000 NGN: 10 NGN".
  fee_limit: ({ fee, from, to }: Values<'fee' | 'from' | 'to'>) => `Daga ${from} zuwa ${to}: ${fee}`,
  // The last, open-ended range. Use it when there is no upper end, because passing an undefined
  // end to fee_limit would print the word "undefined".
  fee_limit_and_more: ({ fee, from }: Values<'fee' | 'from'>) => `Daga ${from}: ${fee}`,

  // Saying that it is paid, and calling it off
  fiat_deposit_confirm_money_sent: 'Na biya',
  waiting_for_approval: 'Muna duba kuɗin da kuka biya',
  deposit_informed: 'Mun san kun biya, kuma muna duba kuɗin.',
  fiat_deposit_pay_at_partner: 'Biya a shafin abokin hulɗarmu',
  fiat_deposit_cancel_now: 'Soke saka kuɗin',
  deposit_cancelled_successfully: 'An soke saka kuɗinku.',
  fiat_deposit_cancel_warning:
    'Kun riga kun tura kuɗin? Idan haka ne, kada ku soke: za su fi saurin isowa idan ba ku soke ba.',
  fiat_deposit_cancel_reason: 'Me ya sa kuke so ku soke?',
  // The slot takes a ready phrase that names the step, and the text adds the colon and the
  // condition that the paying account bears the reader's name. The words of sent_money fit it.
  landing_explain_take_send_money: ({ send_money }: Values<'send_money'>) =>
    `${send_money}: daga account mai sunanku kawai`,
  // The placeholder shares its name with the plain entry take_of_payment_proof, whose words fit
  // the slot: "Ku ɗauki hoton rasit: za mu iya tambayar ku shi".
  landing_explain_take_payment_proof: ({ take_of_payment_proof }: Values<'take_of_payment_proof'>) =>
    `${take_of_payment_proof}: za mu iya tambayar ku shi`,
  take_of_payment_proof: 'Ku ɗauki hoton rasit',
  sent_money: 'Ku tura kuɗin',

  // The proof of a payment
  trade_submit_appendix: 'Rasit ɗin biya',
  fiat_deposit_proof_helps: 'Ku gaya mana yadda kuka biya, don mu yi saurin gano kuɗinku.',
  pay_via: 'Yadda kuka biya',
  deposit_mobile_banking: 'App ɗin banki',
  deposit_ibank: 'Internet banking',
  deposit_mpesa: 'M-PESA',
  deposit_ussd: 'Lambar USSD',
  offer_payment_method_cash_deposit: 'Tsabar kuɗi a reshen banki',
  sending_account_number: 'Account ɗin da kuka biya daga gare shi',
  sending_phone_number: 'Lambar wayar da kuka biya daga gare ta',
  image_need_to_be_crystal: 'Dole a iya karanta komai a hoton da sauƙi.',

  // Paying through the bank itself
  stitch_payment_authorization: 'Biya ta bankinku',
  fiat_deposit_bank_asks: 'Bankinku zai ce ku amince da wannan biya. Bayan haka za ku dawo nan.',
  payment_authorization_has_been_successful: 'Bankinku ya amince da biyan.',
  payment_authorization_has_failed:
    'Bankinku bai sanar da cewa an amince da biyan ba. Kafin ku sake biya, ku duba ko kuɗi sun fita daga account ɗinku.',

  // Withdrawals
  select_withdrawal_type: 'Ta yaya za mu biya ku?',
  fiat_withdrawal_add_new_account: 'Saka account ɗin banki',
  fiat_withdrawal_order_title: 'Cire kuɗinku',
  fiat_withdrawal_awaiting_title: 'Ana jiran a biya ku',
  sub_payments: 'Ana biya kashi-kashi',
  fiat_withdrawal_how_much: 'Nawa kuke so ku cire?',
  fiat_withdrawal_to_account: 'A wane account za mu biya ku?',
  fiat_withdrawal_choose_account: 'Ku zaɓi ko ku saka account ɗin da za mu biya.',
  // Shows what can be withdrawn, as in "Akwai: 5000 NGN". The amount is shown as given, so any
  // reserve or charge has to be taken off before the call.
  fiat_withdrawal_available: ({ amount }: Values<'amount'>) => `Akwai: ${amount}`,
  fiat_withdrawal_check_note: 'Za ku iya sake duba komai kafin kuɗin su fita.',
  fiat_withdrawal_own_name: 'Muna biya zuwa accounts masu sunanku kawai.',
  // Expects the bank names already joined into one string. An array would be joined by bare
  // commas, so ['A', 'B'] would show as "A,B" without a space.
  fiat_withdrawal_fastest_banks: ({ banks }: Values<'banks'>) => `Mafi sauri yanzu: ${banks}`,
  fiat_withdrawal_more_accounts: 'Ƙarin accounts',
  fiat_withdrawal_confirm_account: 'Ku tabbatar da wannan account don amfani da shi',
  fiat_withdrawal_delete_account: 'A cire wannan account?',
  fiat_withdrawal_check: 'Duba cire kuɗinku',
  fiat_withdrawal_you_get: 'Za ku samu',
  // Repeats the amount in the final step so the reader sees what they agree to; pass the same
  // formatted sum that the check before it shows.
  fiat_withdrawal_submit: ({ amount }: Values<'amount'>) => `Cire ${amount}`,
  fiat_withdrawal_by_user: 'Ina so wani mutum ya biya ni',
  fiat_withdrawal_by_user_explained:
    'Zai tura muku kuɗin daga bankinsa. Ku duba account ɗinku na banki, sannan ku tabbatar, shi kuma zai samu daidai wannan adadi daga wallet ɗinku.',
  fiat_withdrawal_next_unconfirmed:
    'An ware kuɗin a wallet ɗinku. Da zarar kun tabbatar da cirewar, za mu nemi wanda zai biya ku.',
  fiat_withdrawal_next_awaiting:
    'An ware kuɗin a wallet ɗinku. Muna neman wanda zai biya ku; wannan zai iya ɗaukar ƴan mintuna.',
  fiat_withdrawal_next_trade:
    'Wani mutum yana biyan ku. Ku duba account ɗinku na banki: idan kuɗin sun shigo, ku tabbatar a cinikin.',
  fiat_withdrawal_next_processing: 'An ware kuɗin a wallet ɗinku. Muna shirya transfer zuwa bankinku.',
  fiat_withdrawal_next_pending: 'Kuɗin suna hanya zuwa bankinku.',
  fiat_withdrawal_next_delivered: 'Mun tura kuɗin zuwa account ɗinku. Bankinku zai iya ɗan daɗewa kafin ya nuna su.',
  fiat_withdrawal_next_paid_by_user: 'Wani mutum ya tura kuɗin zuwa account ɗinku.',
  fiat_withdrawal_next_cancelled: 'Ba a tura komai ba. Kuɗin sun dawo wallet ɗinku.',
  fiat_withdrawal_next_error:
    'Ba mu iya biya a wannan account ba. Kuɗin sun dawo wallet ɗinku. Ku canja account don sake gwadawa.',
  fiat_withdrawal_next_partly:
    'An tura wani ɓangare na kuɗin, kamar yadda kuke gani a ƙasa. Sauran sun dawo wallet ɗinku.',
  fiat_withdrawal_next_rest:
    'An tura wani ɓangare na kuɗin, kamar yadda kuke gani a ƙasa. Sauran sun dawo wallet ɗinku. Ku canja account don sake tura sauran kawai.',
  fiat_withdrawal_next_rest_prepared:
    'An tura wani ɓangare na kuɗin, kamar yadda kuke gani a ƙasa. Muna shirya transfer na sauran.',
  fiat_withdrawal_next_rest_pending:
    'An tura wani ɓangare na kuɗin, kamar yadda kuke gani a ƙasa. Sauran suna hanya zuwa bankinku.',
  // The full stop after the duration is part of the text, so '2 hours' must come without one, and
  // in Hausa. When that time has passed, fiat_withdrawal_takes_longer is the text to show.
  fiat_withdrawal_usually: ({ duration }: Values<'duration'>) => `Lokacin da aka saba zuwa bankinku: ${duration}.`,
  fiat_withdrawal_takes_longer: 'Wannan ya wuce lokacin da aka saba. Ku tuntuɓi customer care idan kuna damuwa.',
  fiat_withdrawal_step_prepare: 'Ana shiri',
  fiat_withdrawal_step_send: 'Yana hanya',
  fiat_withdrawal_step_bank: 'A bankinku',
  fiat_withdrawal_time: 'Lokaci tun da kuka fara',
  fiat_withdrawal_open_trade: 'Buɗe cinikin',
  fiat_withdrawal_not_found: 'Ba mu ga wannan cire kuɗi ba. Wallet ɗinku yana nuna duk abin da kuka cire.',

  // Agents
  deposit_ads: 'Saka kuɗi',
  withdrawal_ads: 'Cire kuɗi',
  total_bonus: 'Jimlar bonus',
  include: 'Wannan ya haɗa da:',
  volume_of_deposits: 'Kuɗin da aka saka, ta adadi',
  volume_of_withdrawals: 'Kuɗin da aka cire, ta adadi',
  number_of_deposits: 'Saka kuɗi, sau nawa',
  number_of_withdrawals: 'Cire kuɗi, sau nawa',
  transactions: 'biyan kuɗi',
  // Names offers by what the customer wants to do. An offer that supports deposits is one where
  // the agent sells the token.
  supporting_deposit_ads: ({ currency }: Values<'currency'>) => `Tallan saka ${currency}`,
  // The opposite label: behind an offer that supports withdrawals the agent buys the token and
  // pays out through a bank.
  supporting_withdrawal_ads: ({ currency }: Values<'currency'>) => `Tallan cire ${currency}`,
  // Takes the token, not the currency as the two labels above do, because the agent trades the
  // token.
  please_create_fiat_ads_to_become_agent: ({ fiat_token }: Values<'fiat_token'>) =>
    `Don zama agent, ku saka tallan ${fiat_token}`,
  // Compares the agent's cancellation rate with that of others. The text adds no percent sign, so
  // pass '2%' and '6%', not 2 and 6; the bonus is earned for cancelling less, so your_rate is
  // expected to be the lower one.
  cpl_commission_by_months_extra_bonus_reason_cancel_rate: ({
    avg_rate,
    bonus,
    your_rate,
  }: Values<'avg_rate' | 'bonus' | 'your_rate'>) =>
    `Ƙarin ${bonus} saboda kuna soke ciniki kaɗan: ${your_rate}, yayin da na sauran yake ${avg_rate}`,
  // Gives staff as the source of the bonus, in contrast to the cancellation-rate reason above,
  // which needs two rates to compare.
  cpl_commission_by_months_extra_bonus_reason_manual_add: ({ bonus }: Values<'bonus'>) =>
    `Ƙarin ${bonus} daga ma'aikatan Vantorix`,
  agency_about: 'Bayani',
  agency_offers: 'Tallana',
  agency_today: 'Yau',
  agency_income: 'Kuɗin shiga',
  agency_banks: 'Bankunana',
  agency_help_deposit: 'Taimaka wa mutane su saka kuɗi',
  // The agent's side of a customer's deposit: the agent gives up the token and receives the
  // currency by bank transfer. Swapping the two values would reverse who hands over what.
  agency_help_deposit_how: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `Ku sayar da ${fiat_token} a farashinku. Mai saye zai biya ku ${currency} ta transfer ɗin banki.`,
  agency_help_withdraw: 'Taimaka wa mutane su cire kuɗi',
  // The agent's side of a customer's withdrawal: the agent buys the token and pays the currency by
  // bank transfer, the reverse of agency_help_deposit_how.
  agency_help_withdraw_how: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `Ku sayi ${fiat_token} a farashinku. Za ku biya mai sayarwa ${currency} ta transfer ɗin banki.`,
  agency_create_deposit_offer: 'Saka tallan saka kuɗi',
  agency_create_withdrawal_offer: 'Saka tallan cire kuɗi',
  // Uses the currency because it addresses the service to people; agency_landing_text below brings
  // in the token and how the two relate.
  agency_landing_title: ({ currency }: Values<'currency'>) => `Ku taimaka wa wasu su saka kuma su cire ${currency}`,
  // The sentence itself fixes one token at one unit of the currency, which is what makes the price
  // gap a profit. It suits only a token with that one-to-one value.
  agency_landing_text: ({ fiat_token, currency }: Values<'fiat_token' | 'currency'>) =>
    `Agents suna saye da sayar da ${fiat_token}. 1 ${fiat_token} shi ne 1 ${currency} a wallet ɗin Vantorix. Ku ne kuke zaɓar farashi, bambancin kuma ribarku ne.`,
  agency_agents: 'Agents',
  agency_deposits: 'An saka ta hannun agents',
  agency_withdrawals: 'An cire ta hannun agents',
  // Adds the number and colon that the step texts leave out, so number 2 gives "Mataki 2:".
  // Numbering stays with the caller.
  agency_step: ({ number }: Values<'number'>) => `Mataki ${number}:`,
  // First of three deposit steps: the agent offers the token for sale and names the account to be
  // paid on.
  agency_deposit_step_1: ({ fiat_token }: Values<'fiat_token'>) =>
    `Ku saka tallan sayar da ${fiat_token}, da farashinku da account ɗin bankin da kuke so a biya ku.`,
  // The agent's own token is locked while the customer sends money, so the agent must already hold
  // it when the offer is taken.
  agency_deposit_step_2: ({ fiat_token }: Values<'fiat_token'>) =>
    `Wani zai zaɓi tallanku. Za a kulle ${fiat_token} ɗinku yayin da yake tura muku kuɗin.`,
  // The order matters here: the agent looks for the money in the bank account first and releases
  // the token afterwards, because the token is what secures the payment.
  agency_deposit_step_3: ({ fiat_token }: Values<'fiat_token'>) =>
    `Ku duba ko kuɗin sun shiga account ɗinku na banki, sannan ku miƙa ${fiat_token} ɗin.`,
  // First of three withdrawal steps. The agent lists banks they can pay to, where the deposit
  // offer lists the account that receives.
  agency_withdrawal_step_1: ({ fiat_token }: Values<'fiat_token'>) =>
    `Ku saka tallan sayen ${fiat_token}, da farashinku da bankunan da za ku iya biya.`,
  // Here the customer's token is locked for the agent, the reverse of agency_deposit_step_2; the
  // possessive changes with it.
  agency_withdrawal_step_2: ({ fiat_token }: Values<'fiat_token'>) =>
    `Wani zai zaɓi tallanku. Za a kulle muku ${fiat_token} ɗinsa.`,
  // The agent pays first and gains the token once the seller confirms, so the seller's
  // confirmation ends the trade.
  agency_withdrawal_step_3: ({ fiat_token }: Values<'fiat_token'>) =>
    `Ku tura wa mai sayarwa kuɗin daga account ɗinku na banki. Da zarar ya tabbatar, ${fiat_token} ɗin ya zama naku.`,
  agency_what_you_get: 'Abin da za ku samu',
  // Measures profit from a price of one. Selling a token at 1.02 earns 0.02, and buying one at
  // 0.99 earns 0.01; a sale below one or a purchase above it falls outside this sentence.
  agency_get_difference: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `Bambancin da 1 ${currency}, kan kowane ${fiat_token} da kuka sayar a farashi sama da haka ko kuka saya a farashi ƙasa da haka.`,
  agency_get_points: 'Maki kan kowane saka kuɗi da cire kuɗi. Su suke nuna matsayinku a cikin agents.',
  agency_get_bonus: 'Ƙarin bonus a wasu watanni, misali idan kuna soke ciniki ƙasa da sauran.',
  agency_read_more: 'Ƙarin bayani',
  agency_bonus_this_month: 'Ƙarin bonus na wannan wata',
  agency_no_bonus_yet: 'Babu ƙarin bonus zuwa yanzu.',
  // Looks back one month, while agency_bonus_this_month and agency_no_bonus_yet speak of the
  // current one.
  agency_bonus_last_month: ({ bonus }: Values<'bonus'>) => `Watan da ya wuce: ${bonus}`,
  agency_apr: 'Kiyasin ribar shekara (APR)',
  agency_apr_needs_capital: 'Ku rubuta kuɗin da kuke aiki da su don ganin kiyasinku.',
  agency_apr_meaning:
    'Wannan shi ne abin da za ku samu a shekara idan kowace rana ta kasance kamar kwanakin da ke ƙasa. Zai iya zama fiye ko ƙasa da haka.',
  agency_capital: 'Kuɗin da kuke aiki da su',
  agency_earned: 'An samu daga tallanku',
  agency_days: 'Kwanaki',
  agency_earned_today: 'An samu yau',
  agency_nothing_today: 'Ba a gama wani ciniki ba yau.',
  // Says "today", so pass the rank for the current day, not one for a week or month.
  agency_rank: ({ rank }: Values<'rank'>) => `Matsayinku a cikin agents yau: ${rank}`,
  // A plain total; the two entries below say how points are earned.
  agency_points: ({ points }: Values<'points'>) => `Maki: ${points}`,
  // The rate that depends on size: amount is the unit it is counted by, such as "Maki kan kowane
  // 1000 NGN: 2".
  agency_points_for: ({ amount, points }: Values<'amount' | 'points'>) => `Maki kan kowane ${amount}: ${points}`,
  // The flat rate for a payment whatever its size. Together with agency_points_for it matches the
  // two sources named in agency_points_meaning.
  agency_points_for_one: ({ points }: Values<'points'>) => `Maki kan kowane biya: ${points}`,
  agency_what_are_points: 'Mene ne maki?',
  agency_points_meaning:
    'Kuna samun maki kan kowane saka kuɗi da cire kuɗi da kuka taimaka: wasu saboda adadin, wasu saboda biyan kansa. Su suke nuna matsayinku a cikin agents.',
  agency_by_day: 'Kwanaki',
  agency_by_week: 'Makonni',
  agency_by_month: 'Watanni',
  agency_no_income: 'Babu kuɗin shiga tukuna. Za su fara da cinikin farko da kuka gama.',
  // Shown when nobody is buying the token at the moment. It offers two ways on, trying later or
  // posting a sell offer, so the reader isn't left at a dead end.
  withdraw_p2p_error_message: ({ fiat_token }: Values<'fiat_token'>) =>
    `Babu mai sayen ${fiat_token} yanzu. Ku sake gwadawa anjima, ko ku saka tallanku na sayar da ${fiat_token}.`,

  // Before somebody uses their wallet for a country's money
  fiat_wallet_verify_phone: 'Tabbatar da lambar wayarku',
  // Gives the reason for the phone check, with the currency naming the wallet it opens.
  // fiat_wallet_verify_documents offers the other route.
  fiat_wallet_verify_phone_why: ({ currency }: Values<'currency'>) =>
    `Saƙon SMS ɗaya kawai, sannan za ku iya amfani da wallet ɗinku na ${currency}.`,
  fiat_wallet_verify_documents: 'Maimakon haka, tabbatar da katin shaida',
};
