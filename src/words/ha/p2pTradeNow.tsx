/*
 * Tells each side of a trade what is happening and who must act next. Keys combine the reader
 * (buyer, seller, or someone withdrawing money) with the trade's state, and sometimes with how
 * payment is made: by bank transfer, from a wallet, through a bank that reports payments, or by
 * gift card. The caller works out that state, picks the key and passes the facts; no entry checks
 * them. Sentences that mention a button return elements, while the other functions return strings.
 * Buyer and seller texts for one state describe the same event, so they should be changed as a
 * pair.
 */
import type { Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import type { p2pTradeNow as english } from '../en/p2pTradeNow';

/**
 * The three facts that many sentences share: the other trader, the coin and the money. Entries
 * pick out just those they mention, so one object can serve all the entries typed with it.
 */
type Facts = Values<'partner' | 'coin' | 'money'>;

/** What goes on in a trade at this moment, by who reads it and where the trade stands. */
export const p2pTradeNow: Translated<typeof english> = {
  // Titles where a status has no other
  trade_title_buyer_awaiting: 'Kada ku biya tukuna',
  trade_title_buyer_stopped: 'Kada ku biya',
  trade_title_buyer_aborted: 'Wannan ciniki bai fara ba',
  trade_title_buyer_awaiting_fiat: 'Ku saka kuɗi a wallet ɗinku',
  trade_title_buyer_aborted_fiat: 'Wannan ciniki bai fara ba',
  // Unlike the neighbouring titles this is a function, because it names the coin the seller still
  // has to deposit.
  trade_title_seller_awaiting: ({ coin }: Facts) => `Ku saka ${coin} ɗin da kuke sayarwa`,
  trade_title_seller_aborted: 'Wannan ciniki bai fara ba',
  trade_title_seller_awaiting_fiat: 'Ana jiran kuɗin mai saye',
  trade_title_seller_paid: 'Ku duba ko an biya ku',
  trade_title_seller_card_given: 'Ku yi redeem ɗin gift card ɗin',
  trade_title_seller_aborted_fiat: 'Wannan ciniki bai fara ba',

  // What happens next, and who has to act
  trade_now_buyer_awaiting: ({ partner, coin }: Facts) =>
    `Muna jiran ${coin} ɗin daga ${partner}. Da zarar mun kulle muku shi, za mu nuna muku yadda za ku biya.`,
  // The money leaves the wallet when the coin arrives, without another step by the buyer. That is
  // why the text asks for enough usable balance beforehand instead of giving payment instructions.
  trade_now_buyer_awaiting_from_wallet: ({ partner, coin, money }: Facts) =>
    `Muna jiran ${coin} ɗin daga ${partner}. Da zarar ya iso, za ku same shi, kuma za a cire ${money} daga wallet ɗinku. Ku tabbata kuɗin da za ku iya amfani da su a ciki sun kai haka kafin lokacin.`,
  // The coin was never locked for this buyer, so nothing is owed and the text says not to pay.
  trade_now_buyer_aborted: ({ coin }: Facts) => `Ba a taɓa kulle muku ${coin} ɗin ba, don haka kada ku biya komai.`,
  // Two conditions must hold together: the wallet covers the money, and the partner still has the
  // coin at that moment. The coin is not reserved meanwhile, so the text must not promise it.
  trade_now_buyer_awaiting_fiat: ({ partner, coin, money }: Facts) =>
    `Za ku biya ${money} daga wallet ɗinku, amma kuɗin da za ku iya amfani da su a ciki ba su kai haka ba tukuna. Da zarar sun kai, za ku samu ${coin} ɗin, idan har yanzu yana hannun ${partner} a lokacin.`,
  trade_now_buyer_aborted_fiat:
    'Ba mu cire komai daga wallet ɗinku ba. Idan kun riga kun tura kuɗi, za su shigo wallet ɗin.',
  // "This amount" and "the account below" point at what the page shows around the sentence, so it
  // makes sense only beside those details. The button is given by key instead of having its words
  // typed out here.
  trade_now_buyer_unpaid: () => (
    <VText>
      Ku tura daidai wannan adadi zuwa account ɗin da ke ƙasa, sannan ku danna <ButtonName of="trade_mark_as_paid" />.
    </VText>
  ),
  // Separates two cases to prevent a double payment: whoever has paid just presses the button, and
  // whoever has not must first send the exact amount.
  trade_now_buyer_reopened: () => (
    <VText>
      Idan kun riga kun biya, kada ku sake biya: ku danna <ButtonName of="trade_mark_as_paid" /> kawai. Idan ba ku biya
      ba, ku fara biyan daidai wannan adadi.
    </VText>
  ),
  // A gate before payment: the partner's terms come first and the payment details follow, so this
  // text must not appear alongside the account.
  trade_now_buyer_terms: ({ partner }: Facts) =>
    `Ku fara karanta sharuɗɗan ${partner}. Sannan za mu nuna muku yadda za ku biya.`,
  trade_now_buyer_to_confirm: 'Ku fara cika fom ɗin da ke ƙasa. Sannan za mu nuna muku yadda za ku biya.',
  // Word for word the same as trade_now_buyer_unpaid, kept under its own key for a buyer who has
  // accepted the trade. Edit both when the instruction changes.
  trade_now_buyer_picked: () => (
    <VText>
      Ku tura daidai wannan adadi zuwa account ɗin da ke ƙasa, sannan ku danna <ButtonName of="trade_mark_as_paid" />.
    </VText>
  ),
  trade_now_buyer_pickable:
    'Kada ku karɓi cinikin sai idan za ku iya tura wannan adadi yanzu. Sannan za mu nuna muku inda za ku biya.',
  // Covers the buyer who paid just before the stop. The button it names is the next entry,
  // trade_paid_already, and it has to be pressed before time runs out so that customer care can
  // decide.
  trade_now_buyer_stopped: ({ partner }: Facts) => (
    <VText>
      Mun dakatar da wannan ciniki da {partner}, don haka babu abin da za ku biya. Kun riga kun biya? Ku danna{' '}
      <ButtonName of="trade_paid_already" /> kafin lokaci ya ƙare, customer care za su yanke hukunci.
    </VText>
  ),
  trade_paid_already: 'Na riga na biya',
  trade_now_buyer_unpicked: 'An daina kulle muku coin ɗin, don haka kada ku biya komai.',
  // Once the buyer has reported payment, running out of time leads to customer care and not to an
  // automatic return of the coin. Compare trade_now_buyer_cancelled_automatically, where no
  // payment was reported.
  trade_now_buyer_paid: ({ partner, coin }: Facts) =>
    `Yanzu sai mai sayarwa, ${partner}, ya duba ko kuɗin sun shigo, sannan ya miƙa muku ${coin} ɗinku. Ku ajiye rasit ɗinku har zuwa lokacin. Idan lokaci ya ƙare kafin nan, customer care za su duba lamarin.`,
  // During a dispute the coin stays locked and neither trader decides. The buyer's part is to
  // answer questions in the chat.
  trade_now_buyer_disputed: ({ coin }: Facts) =>
    `Customer care suna duba wannan ciniki, kuma su ne za su yanke hukunci. Har zuwa lokacin, ${coin} ɗin yana kulle. Idan suna da tambaya, ku amsa musu a chat.`,
  trade_now_buyer_released: ({ coin }: Facts) => `${coin} ɗin ya zama naku.`,
  // Worded with "if" because the purchase may already have been paid in another way. The coin goes
  // to the shop only when that payment is still open.
  trade_now_buyer_released_for_shop: ({ coin }: Facts) =>
    `${coin} ɗin ya iso. Idan har yanzu ba ku gama biyan shagon ba, za mu yi amfani da shi don haka.`,
  // Follows the pattern of the shop text: the coin is used for the investment only if that is
  // still waiting for it.
  trade_now_buyer_released_for_investment: ({ coin }: Facts) =>
    `${coin} ɗin ya iso. Idan har yanzu jarinku yana jiran sa, za mu yi amfani da shi don haka.`,
  // Says that customer care found the payment, which sets this apart from the ordinary release
  // above.
  trade_now_buyer_decided_released: ({ coin }: Facts) =>
    `Customer care sun gano kuɗin da kuka biya. ${coin} ɗin ya zama naku.`,
  // The decision returns the coin to the seller, yet the buyer may really have paid. The text
  // therefore leaves a way forward: send the receipt if the money was not refunded.
  trade_now_buyer_decided_cancelled: ({ partner, coin }: Facts) =>
    `Customer care sun yanke shawarar mayar da ${coin} ɗin wurin ${partner}. Idan kun biya kuma ba a mayar muku da kuɗinku ba, ku tura wa customer care rasit ɗinku.`,
  trade_now_buyer_cancelled: ({ partner, coin }: Facts) =>
    `Kada ku biya komai yanzu. ${coin} ɗin ya koma wurin ${partner}.`,
  // Gives the cause, that time ended before the buyer reported a payment, which the plain
  // cancellation text does not.
  trade_now_buyer_cancelled_automatically: ({ coin, partner }: Facts) =>
    `Lokaci ya ƙare kafin ku tabbatar da cewa kun biya, don haka ${coin} ɗin ya koma wurin ${partner}. Kada ku biya komai yanzu.`,

  // The order is deposit, lock, then payment by the buyer. The amount and the address are not in
  // the sentence; the page has to show them below it.
  trade_now_seller_awaiting: ({ partner }: Facts) =>
    `Ku tura wannan adadi zuwa adireshin da ke ƙasa. Za mu kulle shi, sannan mai saye, ${partner}, zai biya ku.`,
  // The wallet already covers the coin, so sending more would be needless. If the start is
  // delayed, the reader is pointed to trade_try_start, whose label stands further down in this
  // table.
  trade_now_seller_covered: () => (
    <VText>
      Coin ɗin da ke wallet ɗinku ya isa yanzu, don haka kada ku tura komai. Idan cinikin bai fara nan ba da daɗewa ba,
      ku danna <ButtonName of="trade_try_start" />.
    </VText>
  ),
  // A deposit that arrives after the trade was aborted is not lost: it goes to the seller's
  // wallet, and the text says so to anyone who has already sent it.
  trade_now_seller_aborted: ({ coin }: Facts) =>
    `${coin} ɗinku yana nan naku. Idan kun riga kun tura shi zuwa adireshin wannan ciniki, zai shigo wallet ɗinku.`,
  // The seller's view of trade_now_buyer_awaiting_fiat. Nothing is locked while the buyer's wallet
  // is short, so the coin remains the seller's, and the trade depends on it still being there.
  trade_now_seller_awaiting_fiat: ({ partner, coin }: Facts) =>
    `Muna jiran ${partner}: har yanzu kuɗin da ke wallet ɗin mai saye ba su isa ba. Za a biya ku da zarar sun isa, idan har yanzu kuna da ${coin} ɗin a lokacin. Har zuwa lokacin, ${coin} ɗin naku ne.`,
  // Reassures on both halves of the exchange: no money came in and no coin was taken.
  trade_now_seller_aborted_fiat: ({ coin }: Facts) =>
    `Ba a biya ku ba, kuma ba mu karɓi ${coin} ko kaɗan daga gare ku ba.`,
  // Closes with the rule that the coin is handed over only if the seller or customer care confirms
  // payment. The reopened, picked and gift card texts for sellers end in the same sentence, so
  // keep them alike.
  trade_now_seller_unpaid: ({ partner, coin }: Facts) =>
    `Muna jiran ${partner}: sai mai saye ya tura muku wannan adadi. Ba za a miƙa wa mai saye ${coin} ɗinku ba sai idan ku ko customer care kun tabbatar da biyan kuɗin.`,
  // Does not say that payment is awaited, because a buyer who reopens a trade may have paid
  // already.
  trade_now_seller_reopened: ({ partner, coin }: Facts) =>
    `Mai saye, ${partner}, ya sake buɗe wannan cinikin, kuma wataƙila ya riga ya biya. Ba za a miƙa wa mai saye ${coin} ɗinku ba sai idan ku ko customer care kun tabbatar da biyan kuɗin.`,
  trade_now_seller_picked: ({ partner, coin }: Facts) =>
    `Mai saye, ${partner}, ya karɓi cinikin kuma yana tura muku wannan adadi. Ba za a miƙa wa mai saye ${coin} ɗinku ba sai idan ku ko customer care kun tabbatar da biyan kuɗin.`,
  // The buyer has not accepted yet, so the seller is told of two steps still to come, acceptance
  // and then payment.
  trade_now_seller_pickable: ({ partner }: Facts) =>
    `Da farko sai mai saye, ${partner}, ya karɓi cinikin, sannan zai tura muku wannan adadi.`,
  // The counterpart of trade_now_buyer_stopped. The coin's return is conditional, since a buyer
  // who already paid can still say so.
  trade_now_seller_stopped: ({ partner, coin }: Facts) =>
    `Mun dakatar da wannan ciniki, kuma mun ce wa ${partner} kada a biya. ${coin} ɗinku zai koma wallet ɗinku, sai dai idan mai saye ya riga ya biya.`,
  trade_now_seller_unpicked: ({ coin }: Facts) => `${coin} ɗinku ya dawo wallet ɗinku.`,
  // The buyer's claim is not proof. The seller is told to confirm after seeing the exact amount in
  // the account, because handing over the coin cannot be undone.
  trade_now_seller_paid: ({ partner }: Facts) =>
    `Mai saye, ${partner}, ya ce ya tura kuɗin. Ku duba account ɗin da ake biyan ku, kuma kada ku tabbatar sai kun ga daidai wannan adadi a ciki. Idan lokaci ya ƙare kafin nan, customer care za su duba lamarin.`,
  // Tells the seller to state non-payment in the chat, where customer care also asks its
  // questions. The coin stays locked until they decide.
  trade_now_seller_disputed: ({ coin }: Facts) =>
    `Customer care suna duba wannan ciniki, kuma su ne za su yanke hukunci. Har zuwa lokacin, ${coin} ɗinku yana kulle. Idan ba a biya ku ba, ku rubuta haka a chat, kuma ku amsa tambayoyinsu a can.`,
  trade_now_seller_released: ({ partner, coin }: Facts) => `Kun samu kuɗin, kuma ${coin} ɗin yana hannun ${partner}.`,
  // Here the release was decided by customer care and not by the seller, so the text adds what to
  // do if the money never arrived.
  trade_now_seller_decided_released: ({ partner, coin }: Facts) =>
    `Customer care sun gano biyan kuɗin, don haka ${coin} ɗin yana hannun ${partner}. Idan kuɗin ba su iso muku ba, ku tuntuɓi customer care.`,
  // The coin is back, but a payment may still have come in; the seller is asked to report it, as
  // in the other cancellation texts.
  trade_now_seller_decided_cancelled: ({ coin }: Facts) =>
    `Customer care sun yanke shawarar mayar da ${coin} ɗinku cikin wallet ɗinku. Idan an biya ku, ku gaya wa customer care.`,
  trade_now_seller_cancelled: ({ coin }: Facts) =>
    `${coin} ɗinku ya dawo wallet ɗinku. Idan duk da haka an biya ku, ku gaya wa customer care.`,
  // Names the cause, the buyer's missing confirmation, and not a missing payment, because money
  // may still have been sent. Hence the closing request.
  trade_now_seller_cancelled_automatically: ({ partner, coin }: Facts) =>
    `Mai saye, ${partner}, bai tabbatar da biya a kan lokaci ba, don haka ${coin} ɗinku ya dawo wallet ɗinku. Idan duk da haka an biya ku, ku gaya wa customer care.`,
  trade_now_withdrawer_unpaid:
    'Shafin cire kuɗinku yana nuna abin da zai biyo baya. Idan duk da haka an biya ku a wannan ciniki, ku gaya wa customer care.',
  // For a reader whose trade serves a withdrawal from their wallet. It leads to the withdrawal
  // page for what comes next and says nothing about a coin coming back.
  trade_now_withdrawer_stopped: ({ partner }: Facts) =>
    `Mun dakatar da wannan ciniki, kuma mun ce wa ${partner} kada a biya. Shafin cire kuɗinku yana nuna abin da zai biyo baya.`,
  trade_see_withdrawal: 'Duba cire kuɗinku',

  // Paid to an account whose bank tells us of payments
  trade_title_arrived: 'Kuɗin sun iso',
  trade_title_paid_to_bank: 'Ana jiran banki',
  // Adds two demands to the usual instruction: include the transfer's description and pay from an
  // account in the buyer's own name. The partner's bank then triggers the handover by reporting
  // the money.
  trade_now_buyer_unpaid_to_bank: ({ partner, coin }: Facts) => (
    <VText>
      Ku tura daidai wannan adadi zuwa account ɗin da ke ƙasa, tare da bayanin transfer, kuma daga account mai sunanku.
      Sannan ku danna <ButtonName of="trade_mark_as_paid" />. Za ku samu {coin} ɗin da zarar bankin {partner} ya sanar
      da kuɗin da kuka biya.
    </VText>
  ),
  // The wait is for a bank report and not for the seller's check, unlike trade_now_buyer_paid.
  trade_now_buyer_paid_to_bank: ({ coin, partner }: Facts) =>
    `Za ku samu ${coin} ɗin da zarar bankin ${partner} ya sanar da kuɗin da kuka biya. Ku ajiye rasit ɗinku har zuwa lokacin.`,
  trade_now_buyer_arrived: ({ partner, coin }: Facts) =>
    `Bankin ${partner} ya sanar da kuɗin da kuka biya. ${coin} ɗin zai zama naku cikin sakan kaɗan.`,
  // The handover happens on the seller's behalf once the bank reports the money, so this text
  // leaves out the rule about confirming in person.
  trade_now_seller_unpaid_to_bank: ({ partner, coin }: Facts) =>
    `Muna jiran ${partner}: sai mai saye ya tura muku wannan adadi. Da zarar bankinku ya sanar da kuɗin, za mu miƙa wa mai saye ${coin} ɗin a madadinku.`,
  // The bank's report remains the normal route, but the seller may act sooner after seeing the
  // exact amount in the account.
  trade_now_seller_paid_to_bank: ({ partner, coin }: Facts) =>
    `Mai saye, ${partner}, ya ce ya tura kuɗin. Za mu miƙa masa ${coin} ɗin da zarar bankinku ya sanar da kuɗin. Idan kun ga daidai wannan adadi a account ɗinku kafin nan, za ku iya miƙa shi da kanku.`,
  // A short-lived state between the bank's report and the handover, so it asks nothing of the
  // seller.
  trade_now_seller_arrived: ({ partner, coin }: Facts) =>
    `Bankinku ya sanar da daidai wannan adadi. ${coin} ɗin zai je wurin ${partner} cikin sakan kaɗan.`,
  // Some money reached the partner's account, but it is not certain that this buyer sent it. The
  // sentence stays conditional and puts "do not send again" before the button, to avoid a second
  // payment.
  trade_now_buyer_may_have_paid: ({ partner }: Facts) => (
    <VText>
      Wasu kuɗi sun shiga account ɗin {partner}, kuma wataƙila ku ne kuka tura su. Idan ku ne, kada ku sake turawa: ku
      danna <ButtonName of="trade_mark_as_paid" />, sannan ku tambayi {partner} a chat.
    </VText>
  ),
  // The same uncertainty after the trade has ended. Reporting payment no longer fits, so the
  // button is the one for reopening, with customer care as the fallback.
  trade_now_buyer_paid_after_end: ({ partner }: Facts) => (
    <VText>
      Wasu kuɗi sun shiga account ɗin {partner}, kuma wataƙila ku ne kuka tura su. Idan ku ne, kada ku sake turawa: ku
      danna <ButtonName of="trade_reopen" />. Idan hakan ba ya yiwuwa yanzu, ku tuntuɓi customer care.
    </VText>
  ),
  // The buyer has not yet reported paying. The seller is told to ask in the chat, and that the
  // decision will be theirs if the buyer does report it.
  trade_now_seller_may_have_paid: ({ partner, coin }: Facts) =>
    `Bankinku ya sanar da wasu kuɗi da suka shigo. Wataƙila daga ${partner} suke, don haka ku tambaya a chat. Idan mai saye ya tabbatar a nan cewa ya biya, ku ne za ku yanke ko zai samu ${coin} ɗin.`,
  // Asks for a check of the bank account instead of a chat message, and adds what happens when
  // time runs out: customer care steps in.
  trade_now_seller_may_be_paid: ({ partner }: Facts) =>
    `Bankinku ya sanar da wasu kuɗi da suka shigo. Wataƙila daga ${partner} suke. Ku duba account ɗinku na banki, kuma kada ku tabbatar sai kun ga daidai wannan adadi a ciki. Idan lokaci ya ƙare kafin nan, customer care za su duba lamarin.`,
  // Shown to the buyer about money that could not be matched with certainty; the seller has to
  // judge it.
  similar_vtxes_buyer: ({ partner }: Facts) =>
    `Waɗannan kuɗi sun shiga account ɗin ${partner}. Ba mu da tabbacin cewa na wannan ciniki ne, don haka sai mai sayarwa, ${partner}, ya duba.`,
  // The same payments as seen by the seller, who can compare them with the account and the trade.
  similar_vtxes_seller: ({ partner }: Facts) =>
    `Wataƙila waɗannan kuɗi daga ${partner} suke. Ku kwatanta su da wannan ciniki, kuma ku duba su a account ɗinku.`,
  similar_vtxes_sender: ({ name }: Values<'name'>) => `Daga: ${name}`,
  // Raises a possible fraud when the sender's name differs from the partner's. It advises asking
  // before handing anything over, since a handover is final.
  similar_vtxes_other_sender: ({ partner }: Values<'partner'>) =>
    `Wannan ba sunan ${partner} ba ne, don haka zai iya zama damfara. Idan kuna shakka, ku tambayi customer care kafin ku miƙa komai.`,

  // The same for gift cards
  trade_now_buyer_card_reopened: () => (
    <VText>
      Idan kun riga kun tura code ɗin, kada ku tura wani: ku danna <ButtonName of="trade_mark_as_paid" /> kawai. Idan ba
      ku tura ba, ku fara rubuta shi a ƙasa.
    </VText>
  ),
  // The card's value must reach the trade's amount, and the code goes in before the button is
  // pressed. The card's kind comes from the caller as a separate value, not as one of the shared
  // facts.
  trade_now_buyer_card: ({ card }: Values<'card'>) => (
    <VText>
      Ku rubuta code ɗin gift card ɗinku na {card} a ƙasa. Dole darajar card ɗin ta kai wannan adadi. Sannan ku danna{' '}
      <ButtonName of="trade_mark_as_paid" />.
    </VText>
  ),
  trade_now_buyer_card_pickable: ({ card }: Values<'card'>) =>
    `Kada ku karɓi cinikin sai idan yanzu haka kuna da gift card na ${card} mai darajar wannan adadi. Sannan za ku iya rubuta code ɗinsa a nan.`,
  // Waits for a code instead of a transfer, but keeps the same closing rule on confirmation as
  // trade_now_seller_unpaid.
  trade_now_seller_card: ({ partner, card, coin }: Values<'partner' | 'card' | 'coin'>) =>
    `Muna jiran ${partner}: sai mai saye ya turo muku code ɗin gift card na ${card} mai darajar wannan adadi. Ba za a miƙa wa mai saye ${coin} ɗinku ba sai idan ku ko customer care kun tabbatar da biyan kuɗin.`,
  // Redeeming comes before confirming: a code that was merely received may be used up or worth
  // less, so the seller waits for its full value.
  trade_now_seller_card_given: ({ partner, card }: Values<'partner' | 'card'>) =>
    `Mai saye, ${partner}, ya ce ya turo code ɗin gift card na ${card}. Ku fara yin redeem ɗinsa, kuma kada ku tabbatar sai kun samu cikakkiyar darajarsa.`,
  trade_now_buyer_card_given: ({ partner, coin }: Facts) =>
    `Yanzu sai mai sayarwa, ${partner}, ya yi redeem ɗin gift card ɗin, sannan ya miƙa muku ${coin} ɗinku. Ku ajiye card ɗin da rasit ɗinsa har zuwa lokacin. Idan lokaci ya ƙare kafin nan, customer care za su duba lamarin.`,
  trade_now_seller_card_released: ({ partner, coin }: Facts) =>
    `Gift card ɗin ya zama naku, kuma ${coin} ɗin yana hannun ${partner}.`,
  // Asks about both the code and the full value before it is sent. The code is shown exactly as
  // passed, so the reader can spot a typing error.
  trade_card_confirm_code: ({ partner, code, money }: Values<'partner' | 'code' | 'money'>) =>
    `Kun tura wa ${partner} code ɗin ${code}. Darajar wannan gift card ta kai ${money} cikakke?`,
  trade_card_cancel_not_when_sent: 'Kada ku soke idan kun riga kun tura code ɗin.',
  // Cancelling does not take back a code that was sent, so the partner could still redeem the card
  // afterwards. That is why the reader is steered towards a dispute.
  trade_card_cancel_after_paying: ({ partner }: Facts) =>
    `Idan kun tura code ɗin da yake daidai, kada ku soke: ko bayan kun soke, za a iya yin redeem ɗin gift card ɗin a wurin ${partner}. Maimakon haka ku yi ƙorafi, customer care za su taimaka muku.`,
  trade_card_why_unused: 'Me ya faru da gift card ɗin?',
  trade_card_not_sent: 'Ban taɓa tura code ɗin da yake daidai ba.',
  trade_card_not_redeemed: 'Ba a yi redeem ɗin code ɗin ba.',
  // The buyer states here that the card was checked and still holds the full amount, which is a
  // stronger claim than merely not having sent it.
  trade_card_still_full: ({ money }: Facts) => `Na duba, har yanzu akwai ${money} cikakke a gift card ɗin`,
  trade_card_payment: 'Biya da gift card',
  trade_card_send_code: 'Tura code ɗin',
  trade_card_code_sent: ({ code }: Values<'code'>) => `Code da aka tura: ${code}`,
  trade_card_is_redeemed: ({ money }: Values<'money'>) => `Na yi redeem ɗin card ɗin, kuma darajarsa ${money} ce`,

  // Steps of the buyer
  trade_buyer_step_locked: ({ coin }: Values<'coin'>) => `An kulle ${coin}`,
  trade_buyer_step_money: 'Kuɗi a shirye',
  trade_buyer_step_accept: 'Ku karɓa',
  trade_buyer_step_pay: 'Ku biya',
  trade_buyer_step_get: ({ coin }: Values<'coin'>) => `Ku samu ${coin}`,

  // Around the coin
  trade_locked_for_you: 'An kulle muku',
  // Explains why the buyer can pay now: with the coin locked, the partner cannot take it back
  // during payment.
  trade_buyer_is_safe: ({ partner, coin }: Facts) =>
    `Mun kulle ${coin} ɗin, don haka ba zai iya komawa wurin ${partner} yayin da kuke biya ba.`,
  trade_disputed_buyer_is_safe: ({ partner, coin }: Facts) =>
    `${coin} ɗin ba zai iya komawa wurin ${partner} ba yayin da customer care suke yanke hukunci.`,
  // Once payment is reported the lock outlasts the deadline; a late confirmation brings in
  // customer care instead of returning the coin.
  trade_paid_buyer_is_safe: ({ coin }: Facts) =>
    `${coin} ɗin zai ci gaba da zama a kulle. Idan ba a tabbatar da biyan kuɗin a kan lokaci ba, customer care za su shiga lamarin.`,
  // A label for a countdown and not a whole sentence; the remaining time has to be shown beside
  // it.
  trade_time_seller_deposits: ({ partner }: Facts) => `Sauran lokacin jiran coin daga ${partner}`,
  trade_time_bank_reports: ({ partner }: Facts) => `Sauran lokaci don bankin ${partner} ya sanar da kuɗin da kuka biya`,
  trade_time_own_bank_reports: 'Sauran lokaci don bankinku ya sanar da kuɗin da aka biya',
  trade_buyer_time_to_add_money: 'Sauran lokacin da mai saye zai saka kuɗin',
  trade_buyer_time_to_accept: 'Sauran lokacin da mai saye zai karɓi cinikin',
  // Used when a deposit made for a trade has reached the wallet. It asks again because the
  // purchase does not follow from the deposit by itself.
  trade_go_on_to_coin: ({ money, coin }: Values<'money' | 'coin'>) =>
    `${money} ɗinku yana wallet ɗinku. Za ku sayi ${coin} da shi yanzu?`,
  trade_add_money: 'Saka kuɗi',
  trade_time_add_money: 'Sauran lokacin saka kuɗin',
  trade_given_for_it: ({ given, time }: Values<'given' | 'time'>) => `Kun tura ${given}. Ya ɗauki ${time}.`,

  // The money of somebody who took it out of their wallet
  trade_payout_delivered: 'Yana account ɗinku na banki',
  trade_payout_cancelled: 'Ya dawo wallet ɗinku',
  trade_payout_failed: 'Ba a karɓa ba, ya dawo wallet ɗinku',
  trade_payout_on_its_way: 'Yana hanya zuwa bankinku',

  // Depositing a coin for a trade
  trade_try_start: 'Ku duba yanzu',

  // Questions before something final
  trade_something_wrong: 'Akwai matsala?',
  trade_do_not_accept: 'Ba zan iya biya yanzu ba',
  trade_command_under_way: 'Wannan ya wuce lokacin da aka saba. Har yanzu muna kan aikin, ba sai kun sake dannawa ba.',
  trade_keep: 'Ci gaba da cinikin',
  // Direction lies in the small words: the buyer buys "daga" (from) the partner, while the
  // seller's line below uses "ga" (to).
  trade_open_buyer: ({ partner, coin }: Values<'partner' | 'coin'>) => `Kuna sayen ${coin} daga ${partner}`,
  trade_open_seller: ({ partner, coin }: Values<'partner' | 'coin'>) => `Kuna sayar da ${coin} ga ${partner}`,
  trade_next: ({ partner, money }: Facts) => `Na gaba: ${partner}, ${money}`,
  trade_not_released: ({ coin }: Facts) => `Ba a miƙa ${coin} ɗin ba, har yanzu yana kulle.`,
  // Money runs against the coin: the buyer's line reads "zuwa" (to) the partner and the seller's
  // "daga" (from). With 5,000 NGN and Musa they give "5,000 NGN zuwa Musa" and "5,000 NGN daga
  // Musa".
  trade_open_money_buyer: ({ amount, partner }: Values<'amount' | 'partner'>) => `${amount} zuwa ${partner}`,
  trade_open_money_seller: ({ amount, partner }: Values<'amount' | 'partner'>) => `${amount} daga ${partner}`,
  // Count means the trades left over, not the total: with five open and three listed, pass 2 for
  // "+2 kuma". Zero would read "+0 kuma", so leave the entry out then.
  trade_open_more: ({ count }: Values<'count'>) => `+${count} kuma`,
  trade_task_pay: 'Ku biya yanzu',
  trade_task_say_paid: 'Ku tabbatar da cewa kun biya',
  trade_task_release: 'Ku duba kuɗin, sannan ku miƙa coin ɗin',
  trade_task_redeem: 'Ku yi redeem ɗin gift card ɗin, sannan ku miƙa coin ɗin',
  trade_task_deposit: 'Ku saka coin ɗinku',
  trade_task_prove: 'Ku saka rasit ɗin biya',
  trade_may_be_old:
    'Ba ma iya haɗuwa da server ɗinmu yanzu, don haka wataƙila wannan ya canja. Muna ci gaba da gwadawa.',
  trade_not_found: 'Babu irin wannan ciniki a account ɗinku. Ku duba lambarsa.',
  // Repeats the amount and the destination so the buyer can compare them with what was really sent
  // before confirming.
  trade_confirm_sent_to: ({ money, account }: Values<'money' | 'account'>) => `Kun tura ${money} zuwa ${account}?`,
  trade_cancel_explanation: ({ partner, coin }: Facts) =>
    `${coin} ɗin zai koma wurin ${partner}, ku kuma ba za ku samu komai ba.`,
  trade_cancel_before_start: 'Ba a kulle komai ba tukuna. Cinikin zai ƙare, kowa zai riƙe abin da yake da shi.',
  trade_cancel_not_when_paid: 'Kada ku soke idan kun riga kun tura kuɗin.',
  // A payment has been reported on this trade, so cancelling could leave the buyer without both
  // money and coin. The text points to a dispute instead.
  trade_cancel_after_paying: ({ partner }: Facts) =>
    `An ce an biya kuɗin wannan cinikin. Idan kuɗinku suna hannun ${partner}, kada ku soke. Maimakon haka ku yi ƙorafi, customer care za su taimaka muku.`,
  // Customer care is already involved here, so unlike the text above it does not suggest opening a
  // dispute.
  trade_cancel_in_dispute: ({ partner }: Facts) =>
    `Idan kuɗin sun isa ga ${partner}, kada ku soke. Customer care suna kan duba wannan ciniki.`,
  trade_where_is_money: 'Ina kuɗinku suke yanzu?',
  trade_money_not_sent: 'Suna account ɗina. Ban taɓa tura su ba.',
  trade_money_returned: 'Sun dawo account ɗina.',
  trade_see_full_amount: ({ money }: Facts) => `Na ga ${money} cikakke a can`,
  // The seller confirms having looked for the transfer by its memo, the description sent along
  // with it, and not by the amount alone.
  trade_looked_for_message: ({ memo }: Values<'memo'>) => `Na duba ko akwai transfer mai bayanin ${memo}`,
  trade_release_question: ({ coin }: Facts) => `Za ku miƙa wa mai saye ${coin} ɗin?`,
  trade_release_later: 'Ba yanzu ba',
  trade_release_confirm: ({ coin }: Facts) => `Miƙa ${coin} ɗin`,
  // The last warning before the coin goes to the partner at once. There is no step back, which is
  // why the checks on the money come earlier.
  trade_release_is_final: ({ partner, coin }: Facts) =>
    `${coin} ɗin zai je wurin ${partner} nan take. Idan an yi, ba za a iya sokewa ba.`,
  // Has the seller confirm two things together: that the right account was opened and that the
  // full money is in it.
  trade_money_is_there: ({ money }: Facts) => `Na duba account ɗin da ake biya na a ciki, kuma ${money} yana ciki`,
  trade_remind_partner: ({ username }: Values<'username'>) => `Tunatar da ${username}`,
  trade_what_happened: 'Me ya faru?',

  // What they think of each other
  trade_feedback_question: ({ user }: Values<'user'>) => `Yaya cinikinku da ${user} ya kasance?`,
  trade_feedback_words: "Ra'ayinku, wanda kowa zai iya karantawa (ba dole ba)",
  trade_feedback_send: 'Tura',
  survey: "Tambayar ra'ayi",
};
