/*
 * Gives the Khmer wording for a trade as it runs: titles, what happens next and who has to act,
 * then time labels, questions before final steps, and feedback. Buyer and seller get separate
 * sentences for the same state, and such a pair has to tell one story, since both describe the
 * same coin and money. Sentences that name a button are functions returning JSX; the others are
 * strings or functions returning strings. The table is spread into p2pTradeRoom, which also holds
 * the labels of some buttons named here.
 */
import type { Translated, Values } from '@/i18n/table';
import { ButtonName, VText } from '@/ui/markup';
import type { p2pTradeNow as english } from '../en/p2pTradeNow';

/**
 * The values shared by the sentences about a state. Many functions take Facts yet use one or two
 * of the names, so a caller can pass the same object whichever state it shows. Sentences that need
 * something else, such as a card or an account, declare their own Values.
 */
type Facts = Values<'partner' | 'coin' | 'money'>;

/** What goes on in a trade at this moment, by who reads it and where the trade stands. */
export const p2pTradeNow: Translated<typeof english> = {
  // Titles where a status has no other
  trade_title_buyer_awaiting: 'កុំទាន់បង់ប្រាក់',
  trade_title_buyer_stopped: 'កុំបង់ប្រាក់',
  trade_title_buyer_aborted: 'ការជួញដូរនេះមិនបានចាប់ផ្ដើមទេ',
  trade_title_buyer_awaiting_fiat: 'ដាក់ប្រាក់ចូលកាបូបរបស់អ្នក',
  trade_title_buyer_aborted_fiat: 'ការជួញដូរនេះមិនបានចាប់ផ្ដើមទេ',
  trade_title_seller_awaiting: ({ coin }: Facts) => `ដាក់ ${coin} ដែលអ្នកកំពុងលក់`,
  trade_title_seller_aborted: 'ការជួញដូរនេះមិនបានចាប់ផ្ដើមទេ',
  trade_title_seller_awaiting_fiat: 'កំពុងរង់ចាំប្រាក់ពីអ្នកទិញ',
  trade_title_seller_paid: 'ពិនិត្យមើលថាប្រាក់ចូលហើយឬនៅ',
  trade_title_seller_card_given: 'ប្រើកូដកាតកាដូ',
  trade_title_seller_aborted_fiat: 'ការជួញដូរនេះមិនបានចាប់ផ្ដើមទេ',

  // What happens next, and who has to act
  trade_now_buyer_awaiting: ({ partner, coin }: Facts) =>
    `${partner} នៅត្រូវដាក់ ${coin}។ ពេលវាត្រូវបានចាក់សោទុកឱ្យអ្នក យើងនឹងបង្ហាញរបៀបបង់ប្រាក់ភ្លាម។`,
  // Unlike the sentence above, the buyer pays from the wallet here: the money is taken at the
  // moment the coin arrives, with no payment step in between. The balance therefore has to be
  // there beforehand, which is why the last sentence asks for it.
  trade_now_buyer_awaiting_from_wallet: ({ partner, coin, money }: Facts) =>
    `${partner} នៅត្រូវដាក់ ${coin}។ ពេលវាមកដល់ អ្នកទទួលបានវាភ្លាម ហើយ ${money} ត្រូវបានកាត់ពីកាបូបរបស់អ្នក។ សូមទុកប្រាក់ដែលអាចប្រើបានឱ្យគ្រប់ចំនួននេះក្នុងកាបូប មុនពេលនោះ។`,
  trade_now_buyer_aborted: ({ coin }: Facts) => `${coin} មិនដែលត្រូវបានចាក់សោទុកឱ្យអ្នកទេ ដូច្នេះកុំបង់អ្វីទាំងអស់។`,
  // Promises the coin on condition that the partner still has it when the wallet is full enough.
  // Nothing is reserved for the buyer while the money is short, and the seller's version,
  // trade_now_seller_awaiting_fiat, makes the same condition.
  trade_now_buyer_awaiting_fiat: ({ partner, coin, money }: Facts) =>
    `អ្នកបង់ ${money} ពីកាបូបរបស់អ្នក តែប្រាក់ដែលអាចប្រើបានក្នុងនោះមិនទាន់គ្រប់ទេ។ ពេលគ្រប់ អ្នកនឹងទទួលបាន ${coin} ភ្លាម បើ ${partner} នៅមានវានៅពេលនោះ។`,
  trade_now_buyer_aborted_fiat: 'យើងមិនបានកាត់ប្រាក់ពីកាបូបរបស់អ្នកទេ។ បើអ្នកបានផ្ទេរប្រាក់ដើម្បីដាក់ចូលរួចហើយ វានឹងចូលកាបូបនោះ។',
  // The button is named by its key, not by its words, so the sentence holds no copy of a label
  // that could drift from it. The label for trade_mark_as_paid stands in p2pTradeRoom.
  trade_now_buyer_unpaid: () => (
    <VText>
      ផ្ទេរប្រាក់ចំនួននេះគត់ ទៅគណនីខាងក្រោម រួចចុច <ButtonName of="trade_mark_as_paid" />។
    </VText>
  ),
  // A reopened trade may already have been paid, so the warning against a second payment comes
  // first and the instruction to pay comes last, for those who have not paid.
  trade_now_buyer_reopened: () => (
    <VText>
      បើអ្នកបានបង់រួចហើយ កុំបង់ម្ដងទៀត៖ គ្រាន់តែចុច <ButtonName of="trade_mark_as_paid" />។ បើមិនទាន់ទេ សូមបង់ប្រាក់ចំនួននេះគត់ជាមុនសិន។
    </VText>
  ),
  trade_now_buyer_terms: ({ partner }: Facts) => `សូមអានលក្ខខណ្ឌរបស់ ${partner} ជាមុនសិន។ បន្ទាប់មក យើងនឹងបង្ហាញរបៀបបង់ប្រាក់។`,
  trade_now_buyer_to_confirm: 'សូមបំពេញទម្រង់ខាងក្រោមជាមុនសិន។ បន្ទាប់មក យើងនឹងបង្ហាញរបៀបបង់ប្រាក់។',
  // Word for word the same as trade_now_buyer_unpaid, for a buyer who has first accepted the
  // trade. A change to one usually belongs in the other.
  trade_now_buyer_picked: () => (
    <VText>
      ផ្ទេរប្រាក់ចំនួននេះគត់ ទៅគណនីខាងក្រោម រួចចុច <ButtonName of="trade_mark_as_paid" />។
    </VText>
  ),
  trade_now_buyer_pickable: 'ទទួលយកតែពេលអ្នកអាចផ្ទេរប្រាក់ចំនួននេះបានភ្លាមៗប៉ុណ្ណោះ។ បន្ទាប់មក យើងនឹងបង្ហាញកន្លែងដែលត្រូវបង់។',
  // The way out for a buyer who paid before the stop is trade_paid_already, labelled in this
  // table, and it works until the time runs out. The explicit {' '} after the button is needed
  // because JSX drops a space at a line break, which would join the label to the next word.
  trade_now_buyer_stopped: ({ partner }: Facts) => (
    <VText>
      យើងបានបញ្ឈប់ការជួញដូរនេះជាមួយ {partner} ដូច្នេះអ្នកមិនត្រូវបង់អ្វីទេ។ បានបង់រួចហើយឬ? ចុច <ButtonName of="trade_paid_already" />{' '}
      មុនអស់ពេល ហើយក្រុមជំនួយរបស់យើងនឹងសម្រេច។
    </VText>
  ),
  trade_paid_already: 'ខ្ញុំបានបង់រួចហើយ',
  trade_now_buyer_unpicked: 'កាក់លែងត្រូវបានចាក់សោទុកឱ្យអ្នកហើយ ដូច្នេះកុំបង់អ្វីទាំងអស់។',
  // Running out of time here leads to a look by support, not to a cancellation, because the buyer
  // has already said they paid. Compare trade_now_buyer_cancelled_automatically, where that word
  // never came.
  trade_now_buyer_paid: ({ partner, coin }: Facts) =>
    `${partner} ត្រូវពិនិត្យថាប្រាក់ចូលហើយឬនៅ រួចប្រគល់ ${coin} ឱ្យអ្នក។ សូមទុកបង្កាន់ដៃរហូតដល់ពេលនោះ។ បើអស់ពេលមុន ក្រុមជំនួយរបស់យើងនឹងពិនិត្យ។`,
  trade_now_buyer_disputed: ({ coin }: Facts) =>
    `ក្រុមជំនួយរបស់យើងកំពុងពិនិត្យការជួញដូរនេះ ហើយនឹងសម្រេច។ រហូតដល់ពេលនោះ ${coin} នៅតែចាក់សោ។ បើគេមានសំណួរ សូមឆ្លើយក្នុងឆាត។`,
  trade_now_buyer_released: ({ coin }: Facts) => `${coin} ជារបស់អ្នកហើយ។`,
  // Conditional on purpose: the coin goes to the shop payment if that payment is still open. The
  // investment sentence below is built the same way, so neither promises a use that may have
  // lapsed.
  trade_now_buyer_released_for_shop: ({ coin }: Facts) => `${coin} មកដល់ហើយ។ បើការទូទាត់ឱ្យហាងរបស់អ្នកនៅបើក យើងយកវាទៅទូទាត់។`,
  trade_now_buyer_released_for_investment: ({ coin }: Facts) =>
    `${coin} មកដល់ហើយ។ បើការវិនិយោគរបស់អ្នកនៅរង់ចាំវា យើងយកវាទៅប្រើសម្រាប់ការវិនិយោគនោះ។`,
  trade_now_buyer_decided_released: ({ coin }: Facts) => `ក្រុមជំនួយរបស់យើងបានរកឃើញការបង់ប្រាក់របស់អ្នក។ ${coin} ជារបស់អ្នកហើយ។`,
  // Support gave the coin back to the seller, yet the buyer may have paid. The sentence therefore
  // asks for the receipt if the money has not been returned.
  trade_now_buyer_decided_cancelled: ({ partner, coin }: Facts) =>
    `ក្រុមជំនួយរបស់យើងបានសម្រេចប្រគល់ ${coin} ទៅ ${partner} វិញ។ បើអ្នកបានបង់ប្រាក់ ហើយមិនទាន់ទទួលប្រាក់វិញទេ សូមផ្ញើបង្កាន់ដៃទៅក្រុមជំនួយ។`,
  trade_now_buyer_cancelled: ({ partner, coin }: Facts) => `ឥឡូវកុំបង់អ្វីទាំងអស់។ ${coin} ត្រូវបានប្រគល់ទៅ ${partner} វិញហើយ។`,
  // Adds the reason to trade_now_buyer_cancelled: time ran out before the buyer said they had
  // paid. The values are picked by name, so coin standing before partner in the braces makes no
  // difference.
  trade_now_buyer_cancelled_automatically: ({ coin, partner }: Facts) =>
    `អស់ពេលមុនអ្នកបញ្ជាក់ថាបានបង់ប្រាក់ ដូច្នេះ ${coin} ត្រូវបានប្រគល់ទៅ ${partner} វិញ។ ឥឡូវកុំបង់អ្វីទាំងអស់។`,

  // The order matters to the seller: the coin is sent, then locked, and the partner pays after
  // that.
  trade_now_seller_awaiting: ({ partner }: Facts) =>
    `ផ្ញើចំនួននេះទៅអាសយដ្ឋានខាងក្រោម។ យើងនឹងចាក់សោវាទុក បន្ទាប់មក ${partner} បង់ប្រាក់ឱ្យអ្នក។`,
  // For a seller whose wallet has come to hold enough, so sending coin again is not needed. If the
  // trade still does not start, the sentence points to trade_try_start, whose label is in this
  // table.
  trade_now_seller_covered: () => (
    <VText>
      ឥឡូវកាបូបរបស់អ្នកមានគ្រប់គ្រាន់ហើយ ដូច្នេះកុំផ្ញើអ្វីទាំងអស់។ បើបន្តិចទៀតការជួញដូរនៅតែមិនចាប់ផ្ដើម សូមចុច{' '}
      <ButtonName of="trade_try_start" />។
    </VText>
  ),
  // Covers coin that was sent although the trade never began: it ends up in the seller's wallet
  // instead of being lost.
  trade_now_seller_aborted: ({ coin }: Facts) =>
    `${coin} នៅតែជារបស់អ្នក។ បើអ្នកបានផ្ញើវាទៅអាសយដ្ឋាននៃការជួញដូរនេះរួចហើយ វានឹងចូលកាបូបរបស់អ្នក។`,
  // The coin is not locked while the buyer's money is missing, so the seller keeps it and may use
  // it elsewhere. Payment on arrival therefore depends on the seller still having it.
  trade_now_seller_awaiting_fiat: ({ partner, coin }: Facts) =>
    `${partner} នៅត្រូវដាក់ប្រាក់ចូលកាបូបរបស់ខ្លួន។ ពេលប្រាក់ចូល អ្នកនឹងទទួលបានប្រាក់ភ្លាម បើអ្នកនៅមាន ${coin} នៅពេលនោះ។ រហូតដល់ពេលនោះ ${coin} នៅតែជារបស់អ្នក។`,
  trade_now_seller_aborted_fiat: ({ coin }: Facts) => `អ្នកមិនបានទទួលប្រាក់ទេ ហើយយើងក៏មិនបានយក ${coin} ពីអ្នកដែរ។`,
  // The release rule repeated in several seller sentences: the partner gets the coin when the
  // seller or the support team confirms the payment, not when the partner claims to have paid.
  // Keep the wording alike in the reopened, picked and card versions.
  trade_now_seller_unpaid: ({ partner, coin }: Facts) =>
    `${partner} ត្រូវផ្ទេរប្រាក់ចំនួននេះមកអ្នក។ ${partner} ទទួលបាន ${coin} របស់អ្នក តែពេលអ្នក ឬក្រុមជំនួយរបស់យើង បញ្ជាក់ថាបានទទួលការបង់ប្រាក់ហើយ។`,
  trade_now_seller_reopened: ({ partner, coin }: Facts) =>
    `${partner} បានបើកការជួញដូរនេះឡើងវិញ ហើយប្រហែលជាបានបង់រួចហើយ។ ${partner} ទទួលបាន ${coin} របស់អ្នក តែពេលអ្នក ឬក្រុមជំនួយរបស់យើង បញ្ជាក់ថាបានទទួលការបង់ប្រាក់ហើយ។`,
  trade_now_seller_picked: ({ partner, coin }: Facts) =>
    `${partner} បានទទួលយក ហើយកំពុងផ្ទេរប្រាក់ចំនួននេះមកអ្នក។ ${partner} ទទួលបាន ${coin} របស់អ្នក តែពេលអ្នក ឬក្រុមជំនួយរបស់យើង បញ្ជាក់ថាបានទទួលការបង់ប្រាក់ហើយ។`,
  trade_now_seller_pickable: ({ partner }: Facts) => `${partner} ត្រូវទទួលយកការជួញដូរជាមុនសិន បន្ទាប់មកទើបផ្ទេរប្រាក់ចំនួននេះមកអ្នក។`,
  // The return of the coin has one exception, a partner who had already paid. It matches the
  // buyer's sentence for the same state, where pressing trade_paid_already hands the decision to
  // support.
  trade_now_seller_stopped: ({ partner, coin }: Facts) =>
    `យើងបានបញ្ឈប់ការជួញដូរនេះ ហើយបានប្រាប់ ${partner} កុំឱ្យបង់ប្រាក់។ ${coin} របស់អ្នកត្រឡប់ចូលកាបូបអ្នកវិញ លើកលែងតែ ${partner} បានបង់រួចហើយ។`,
  trade_now_seller_unpicked: ({ coin }: Facts) => `${coin} របស់អ្នកបានត្រឡប់ចូលកាបូបអ្នកវិញហើយ។`,
  // Treats the partner's word as a claim: the seller is told to look in the account and confirm
  // when this exact amount is there. Softening this would invite releasing the coin unpaid.
  trade_now_seller_paid: ({ partner }: Facts) =>
    `${partner} ប្រាប់ថាបានផ្ទេរប្រាក់ហើយ។ សូមពិនិត្យគណនីដែលអ្នកទទួលប្រាក់ ហើយបញ្ជាក់តែពេលអ្នកឃើញប្រាក់ចំនួននេះគត់នៅទីនោះ។ បើអស់ពេលមុន ក្រុមជំនួយរបស់យើងនឹងពិនិត្យ។`,
  trade_now_seller_disputed: ({ coin }: Facts) =>
    `ក្រុមជំនួយរបស់យើងកំពុងពិនិត្យការជួញដូរនេះ ហើយនឹងសម្រេច។ រហូតដល់ពេលនោះ ${coin} របស់អ្នកនៅតែចាក់សោ។ បើអ្នកមិនបានទទួលប្រាក់ទេ សូមសរសេរប្រាប់ក្នុងឆាត ហើយឆ្លើយសំណួររបស់ក្រុមយើងនៅទីនោះ។`,
  trade_now_seller_released: ({ partner, coin }: Facts) => `អ្នកមានប្រាក់ហើយ ហើយ ${partner} មាន ${coin} ហើយ។`,
  trade_now_seller_decided_released: ({ partner, coin }: Facts) =>
    `ក្រុមជំនួយរបស់យើងបានរកឃើញការបង់ប្រាក់ ដូច្នេះ ${partner} បានទទួល ${coin} ហើយ។ បើប្រាក់មិនទាន់ចូលដល់អ្នកទេ សូមទាក់ទងក្រុមជំនួយ។`,
  trade_now_seller_decided_cancelled: ({ coin }: Facts) =>
    `ក្រុមជំនួយរបស់យើងបានសម្រេចប្រគល់ ${coin} ចូលកាបូបអ្នកវិញ។ បើអ្នកបានទទួលប្រាក់ហើយ សូមប្រាប់ក្រុមជំនួយរបស់យើង។`,
  // The coin is back with the seller, but a payment may have arrived all the same, so the seller
  // is asked to tell support. The automatic and decided versions end with the same request.
  trade_now_seller_cancelled: ({ coin }: Facts) =>
    `${coin} របស់អ្នកបានត្រឡប់ចូលកាបូបអ្នកវិញហើយ។ ប៉ុន្តែបើអ្នកបានទទួលប្រាក់ហើយ សូមប្រាប់ក្រុមជំនួយរបស់យើង។`,
  trade_now_seller_cancelled_automatically: ({ partner, coin }: Facts) =>
    `${partner} មិនបានបញ្ជាក់ការបង់ប្រាក់ទាន់ពេលទេ ដូច្នេះ ${coin} របស់អ្នកបានត្រឡប់ចូលកាបូបអ្នកវិញហើយ។ ប៉ុន្តែបើអ្នកបានទទួលប្រាក់ហើយ សូមប្រាប់ក្រុមជំនួយរបស់យើង។`,
  trade_now_withdrawer_unpaid:
    'ទំព័រដកប្រាក់របស់អ្នកបង្ហាញថាបន្ទាប់នឹងមានអ្វី។ ប៉ុន្តែបើអ្នកបានទទួលប្រាក់ក្នុងការជួញដូរនេះហើយ សូមប្រាប់ក្រុមជំនួយរបស់យើង។',
  // The reader is taking money out of a wallet, so instead of saying what happens to a coin it
  // points to the withdrawal page, which trade_see_withdrawal leads to.
  trade_now_withdrawer_stopped: ({ partner }: Facts) =>
    `យើងបានបញ្ឈប់ការជួញដូរនេះ ហើយបានប្រាប់ ${partner} កុំឱ្យបង់ប្រាក់។ ទំព័រដកប្រាក់របស់អ្នកបង្ហាញថាបន្ទាប់នឹងមានអ្វី។`,
  trade_see_withdrawal: 'មើលការដកប្រាក់របស់អ្នក',

  // Paid to an account whose bank tells us of payments
  trade_title_arrived: 'ប្រាក់ចូលហើយ',
  trade_title_paid_to_bank: 'កំពុងរង់ចាំធនាគារ',
  // Here the seller's bank reports payments and that report releases the coin. The buyer is
  // therefore asked for two extra things, the transfer note and an account in their own name,
  // besides the exact amount.
  trade_now_buyer_unpaid_to_bank: ({ partner, coin }: Facts) => (
    <VText>
      ផ្ទេរប្រាក់ចំនួននេះគត់ ទៅគណនីខាងក្រោម ដោយដាក់កំណត់សម្គាល់ផ្ទេរប្រាក់ ហើយពីគណនីដែលជាឈ្មោះរបស់អ្នកផ្ទាល់។ រួចចុច{' '}
      <ButtonName of="trade_mark_as_paid" />។ អ្នកទទួលបាន {coin} ភ្លាម ពេលធនាគាររបស់ {partner} ប្រាប់ថាបានទទួលប្រាក់ពីអ្នក។
    </VText>
  ),
  trade_now_buyer_paid_to_bank: ({ coin, partner }: Facts) =>
    `អ្នកទទួលបាន ${coin} ភ្លាម ពេលធនាគាររបស់ ${partner} ប្រាប់ថាបានទទួលប្រាក់ពីអ្នក។ សូមទុកបង្កាន់ដៃរហូតដល់ពេលនោះ។`,
  // The bank has reported the money but the coin has not moved yet, so the sentence speaks of the
  // next few seconds. trade_now_buyer_released is the one that says the coin has arrived.
  trade_now_buyer_arrived: ({ partner, coin }: Facts) =>
    `ធនាគាររបស់ ${partner} បានប្រាប់ថាទទួលប្រាក់ពីអ្នកហើយ។ ${coin} នឹងជារបស់អ្នក ក្នុងរយៈពេលប៉ុន្មានវិនាទី។`,
  trade_now_seller_unpaid_to_bank: ({ partner, coin }: Facts) =>
    `${partner} ត្រូវផ្ទេរប្រាក់ចំនួននេះមកអ្នក។ ពេលធនាគាររបស់អ្នកប្រាប់ថាប្រាក់ចូល យើងប្រគល់ ${coin} ជំនួសអ្នកភ្លាម។`,
  // The site releases the coin once the bank reports the payment, but the seller may do it sooner
  // by hand after seeing the exact amount in the account.
  trade_now_seller_paid_to_bank: ({ partner, coin }: Facts) =>
    `${partner} ប្រាប់ថាបានផ្ទេរប្រាក់ហើយ។ យើងប្រគល់ ${coin} ភ្លាម ពេលធនាគាររបស់អ្នកប្រាប់ថាប្រាក់ចូល។ បើអ្នកឃើញប្រាក់ចំនួននេះគត់ក្នុងគណនីរបស់អ្នកមុននោះ អ្នកអាចប្រគល់វាដោយខ្លួនឯង។`,
  trade_now_seller_arrived: ({ partner, coin }: Facts) =>
    `ធនាគាររបស់អ្នកបានប្រាប់ថាប្រាក់ចំនួននេះគត់ចូលហើយ។ ${partner} នឹងទទួលបាន ${coin} ក្នុងរយៈពេលប៉ុន្មានវិនាទី។`,
  // For money that reached the seller and may be this buyer's, with no certainty. It warns against
  // paying twice before naming the button, and asks the buyer to settle the doubt in the chat.
  trade_now_buyer_may_have_paid: ({ partner }: Facts) => (
    <VText>
      {partner} បានទទួលប្រាក់មួយ ដែលអាចជារបស់អ្នក។ បើមែន កុំផ្ទេរប្រាក់ម្ដងទៀត៖ ចុច <ButtonName of="trade_mark_as_paid" /> ហើយសួរ{' '}
      {partner} ក្នុងឆាត។
    </VText>
  ),
  // The same doubt once the trade has ended. Marking as paid is no longer the first step, so the
  // button named is trade_reopen, with support as the way on if reopening is refused.
  trade_now_buyer_paid_after_end: ({ partner }: Facts) => (
    <VText>
      {partner} បានទទួលប្រាក់មួយ ដែលអាចជារបស់អ្នក។ បើមែន កុំផ្ទេរប្រាក់ម្ដងទៀត៖ ចុច <ButtonName of="trade_reopen" />។ បើលែងអាចធ្វើបាន
      សូមទាក់ទងក្រុមជំនួយរបស់យើង។
    </VText>
  ),
  // The partner has not yet said they paid, so the seller is told to ask. The next sentence is for
  // the time after that claim, when checking the bank account comes first.
  trade_now_seller_may_have_paid: ({ partner, coin }: Facts) =>
    `ធនាគាររបស់អ្នកបានប្រាប់ថាមានប្រាក់ចូល ដែលអាចជារបស់ ${partner} ដូច្នេះសូមសួរគេក្នុងឆាត។ ពេលគេបញ្ជាក់នៅទីនេះថាបានបង់ហើយ អ្នកជាអ្នកសម្រេចថាគេទទួលបាន ${coin} ឬអត់។`,
  trade_now_seller_may_be_paid: ({ partner }: Facts) =>
    `ធនាគាររបស់អ្នកបានប្រាប់ថាមានប្រាក់ចូល ដែលអាចជារបស់ ${partner}។ សូមពិនិត្យគណនីធនាគាររបស់អ្នក ហើយបញ្ជាក់តែពេលអ្នកឃើញប្រាក់ចំនួននេះគត់នៅទីនោះ។ បើអស់ពេលមុន ក្រុមជំនួយរបស់យើងនឹងពិនិត្យ។`,
  similar_vtxes_buyer: ({ partner }: Facts) =>
    `ប្រាក់នេះបានចូលគណនីរបស់ ${partner}។ យើងមិនអាចប្រាកដថាវាជាប្រាក់សម្រាប់ការជួញដូរនេះទេ ដូច្នេះ ${partner} ត្រូវពិនិត្យវា។`,
  similar_vtxes_seller: ({ partner }: Facts) =>
    `នេះអាចជាប្រាក់ដែល ${partner} បង់។ សូមផ្ទៀងវាជាមួយការជួញដូរនេះ ហើយពិនិត្យក្នុងគណនីរបស់អ្នក។`,
  similar_vtxes_sender: ({ name }: Values<'name'>) => `ពី៖ ${name}`,
  // Warns that the sender's name is not the partner's. No names are compared here, so the caller
  // has to establish the mismatch before showing it; trade partner and sender may otherwise be the
  // same person.
  similar_vtxes_other_sender: ({ partner }: Values<'partner'>) =>
    `នេះមិនមែនជាឈ្មោះរបស់ ${partner} ទេ ដូច្នេះវាអាចជាការបោកប្រាស់។ បើសង្ស័យ សូមសួរក្រុមជំនួយរបស់យើង មុនពេលប្រគល់អ្វីទាំងអស់។`,

  // The same for gift cards
  trade_now_buyer_card_reopened: () => (
    <VText>
      បើអ្នកបានផ្ញើកូដរួចហើយ កុំផ្ញើកូដផ្សេងទៀត៖ គ្រាន់តែចុច <ButtonName of="trade_mark_as_paid" />។ បើមិនទាន់ទេ
      សូមបញ្ចូលកូដនៅខាងក្រោមជាមុនសិន។
    </VText>
  ),
  // Takes card alone, unlike the sentences built on Facts, so the amount is referred to as this
  // amount and has to be visible nearby.
  trade_now_buyer_card: ({ card }: Values<'card'>) => (
    <VText>
      បញ្ចូលកូដកាតកាដូ {card} របស់អ្នកនៅខាងក្រោម។ កាតត្រូវតែមានតម្លៃស្មើចំនួននេះ។ រួចចុច <ButtonName of="trade_mark_as_paid" />។
    </VText>
  ),
  trade_now_buyer_card_pickable: ({ card }: Values<'card'>) =>
    `ទទួលយកតែពេលអ្នកមានកាតកាដូ ${card} ដែលមានតម្លៃស្មើចំនួននេះរួចហើយប៉ុណ្ណោះ។ បន្ទាប់មក អ្នកអាចបញ្ចូលកូដរបស់វានៅទីនេះ។`,
  trade_now_seller_card: ({ partner, card, coin }: Values<'partner' | 'card' | 'coin'>) =>
    `${partner} ត្រូវផ្ញើកូដកាតកាដូ ${card} ដែលមានតម្លៃស្មើចំនួននេះមកអ្នក។ ${partner} ទទួលបាន ${coin} របស់អ្នក តែពេលអ្នក ឬក្រុមជំនួយរបស់យើង បញ្ជាក់ថាបានទទួលការបង់ប្រាក់ហើយ។`,
  // A code proves nothing until it is used, so the seller redeems it first and confirms after
  // receiving its full value. This is the card version of looking in the bank account.
  trade_now_seller_card_given: ({ partner, card }: Values<'partner' | 'card'>) =>
    `${partner} ប្រាប់ថាបានផ្ញើកូដកាតកាដូ ${card} ហើយ។ សូមប្រើកូដនោះជាមុនសិន ហើយបញ្ជាក់តែពេលអ្នកទទួលបានតម្លៃពេញរបស់វា។`,
  trade_now_buyer_card_given: ({ partner, coin }: Facts) =>
    `${partner} ត្រូវប្រើកូដកាតកាដូ រួចប្រគល់ ${coin} ឱ្យអ្នក។ សូមទុកកាត និងបង្កាន់ដៃរបស់វារហូតដល់ពេលនោះ។ បើអស់ពេលមុន ក្រុមជំនួយរបស់យើងនឹងពិនិត្យ។`,
  trade_now_seller_card_released: ({ partner, coin }: Facts) => `កាតកាដូជារបស់អ្នកហើយ ហើយ ${partner} មាន ${coin} ហើយ។`,
  // Shows the code back to the buyer together with its expected worth, so a typing slip or a card
  // of the wrong value can be caught.
  trade_card_confirm_code: ({ partner, code, money }: Values<'partner' | 'code' | 'money'>) =>
    `អ្នកបានផ្ញើកូដ ${code} ទៅ ${partner}។ តើកាតកាដូនេះមានតម្លៃពេញ ${money} មែនទេ?`,
  trade_card_cancel_not_when_sent: 'កុំបោះបង់ បើអ្នកបានផ្ញើកូដរួចហើយ។',
  // A sent code cannot be called back: after a cancellation the partner could still spend the card
  // while the coin has gone back. Hence the advice to dispute instead.
  trade_card_cancel_after_paying: ({ partner }: Facts) =>
    `បើអ្នកបានផ្ញើកូដត្រឹមត្រូវហើយ កុំបោះបង់។ ក្រោយពេលបោះបង់ ${partner} នៅតែអាចប្រើកូដកាតកាដូនោះបាន។ សូមតវ៉ាវិញ ហើយក្រុមជំនួយរបស់យើងនឹងជួយអ្នក។`,
  trade_card_why_unused: 'តើកាតកាដូនោះយ៉ាងណាហើយ?',
  trade_card_not_sent: 'ខ្ញុំមិនដែលផ្ញើកូដត្រឹមត្រូវទេ។',
  trade_card_not_redeemed: 'កូដនោះមិនទាន់ត្រូវបានប្រើទេ។',
  trade_card_still_full: ({ money }: Facts) => `ខ្ញុំបានពិនិត្យហើយថា កាតកាដូនៅមានពេញ ${money}`,
  trade_card_payment: 'បង់ដោយកាតកាដូ',
  trade_card_send_code: 'ផ្ញើកូដ',
  trade_card_code_sent: ({ code }: Values<'code'>) => `កូដដែលបានផ្ញើ៖ ${code}`,
  trade_card_is_redeemed: ({ money }: Values<'money'>) => `ខ្ញុំបានប្រើកូដកាតនេះហើយ ហើយវាមានតម្លៃ ${money}`,

  // Steps of the buyer
  trade_buyer_step_locked: ({ coin }: Values<'coin'>) => `ចាក់សោ ${coin}`,
  trade_buyer_step_money: 'ប្រាក់រួចរាល់',
  trade_buyer_step_accept: 'អ្នកទទួលយក',
  trade_buyer_step_pay: 'អ្នកបង់ប្រាក់',
  trade_buyer_step_get: ({ coin }: Values<'coin'>) => `អ្នកបាន ${coin}`,

  // Around the coin
  trade_locked_for_you: 'ចាក់សោទុកឱ្យអ្នក',
  trade_buyer_is_safe: ({ partner, coin }: Facts) =>
    `យើងបានចាក់សោ ${coin} ដូច្នេះ ${partner} មិនអាចយកវាទៅវិញបានទេ ពេលអ្នកកំពុងបង់ប្រាក់។`,
  trade_disputed_buyer_is_safe: ({ partner, coin }: Facts) =>
    `${partner} មិនអាចយក ${coin} ទៅវិញបានទេ ពេលក្រុមជំនួយរបស់យើងកំពុងសម្រេច។`,
  // Tells a buyer who has paid that a late confirmation brings in support, with the coin still
  // locked, so the deadline is not a loss.
  trade_paid_buyer_is_safe: ({ coin }: Facts) =>
    `${coin} នៅតែចាក់សោ។ បើការបង់ប្រាក់មិនត្រូវបានបញ្ជាក់ទាន់ពេល ក្រុមជំនួយរបស់យើងនឹងជួយដោះស្រាយ។`,
  trade_time_seller_deposits: ({ partner }: Facts) => `ពេលនៅសល់ឱ្យ ${partner} ដាក់កាក់`,
  trade_time_bank_reports: ({ partner }: Facts) => `ពេលនៅសល់ឱ្យធនាគាររបស់ ${partner} ប្រាប់ថាបានទទួលប្រាក់ពីអ្នក`,
  trade_time_own_bank_reports: 'ពេលនៅសល់ឱ្យធនាគាររបស់អ្នកប្រាប់ថាបានទទួលប្រាក់',
  trade_buyer_time_to_add_money: 'ពេលនៅសល់ឱ្យអ្នកទិញដាក់ប្រាក់',
  trade_buyer_time_to_accept: 'ពេលនៅសល់ឱ្យអ្នកទិញទទួលយក',
  // Asked when the money is already in the wallet. Money comes first in the sentence, then the
  // coin it is to buy.
  trade_go_on_to_coin: ({ money, coin }: Values<'money' | 'coin'>) =>
    `${money} របស់អ្នកនៅក្នុងកាបូបហើយ។ យកវាទៅទិញ ${coin} ឥឡូវនេះទេ?`,
  trade_add_money: 'ដាក់ប្រាក់',
  trade_time_add_money: 'ពេលនៅសល់សម្រាប់ដាក់ប្រាក់',
  // Both values are put in as given, so the unit belongs inside them: '50 USD' and '4 នាទី' read
  // as having sent 50 USD in 4 minutes.
  trade_given_for_it: ({ given, time }: Values<'given' | 'time'>) => `អ្នកបានផ្ញើ ${given}។ ចំណាយពេល ${time}។`,

  // The money of somebody who took it out of their wallet
  trade_payout_delivered: 'ចូលគណនីធនាគាររបស់អ្នកហើយ',
  trade_payout_cancelled: 'ត្រឡប់ចូលកាបូបអ្នកវិញ',
  trade_payout_failed: 'បានបដិសេធ ត្រឡប់ចូលកាបូបអ្នកវិញ',
  trade_payout_on_its_way: 'កំពុងទៅធនាគាររបស់អ្នក',

  // Depositing a coin for a trade
  trade_try_start: 'ពិនិត្យឥឡូវ',

  // Questions before something final
  trade_something_wrong: 'មានបញ្ហាអ្វីមួយ?',
  trade_do_not_accept: 'ឥឡូវខ្ញុំមិនអាចបង់បានទេ',
  trade_command_under_way: 'វាយូរជាងធម្មតា។ យើងនៅតែកំពុងធ្វើ ដូច្នេះអ្នកមិនបាច់ចុចម្ដងទៀតទេ។',
  trade_keep: 'បន្តការជួញដូរ',
  trade_open_buyer: ({ partner, coin }: Values<'partner' | 'coin'>) => `អ្នកកំពុងទិញ ${coin} ពី ${partner}`,
  trade_open_seller: ({ partner, coin }: Values<'partner' | 'coin'>) => `អ្នកកំពុងលក់ ${coin} ឱ្យ ${partner}`,
  trade_next: ({ partner, money }: Facts) => `បន្ទាប់៖ ${partner} · ${money}`,
  trade_not_released: ({ coin }: Facts) => `${coin} មិនបានប្រគល់ទេ ហើយនៅតែចាក់សោ។`,
  // Buyer and seller lines differ by one word, to and from the partner. No currency is added, so
  // amount has to carry it.
  trade_open_money_buyer: ({ amount, partner }: Values<'amount' | 'partner'>) => `${amount} ឱ្យ ${partner}`,
  trade_open_money_seller: ({ amount, partner }: Values<'amount' | 'partner'>) => `${amount} ពី ${partner}`,
  // Count is the number left over, not the total: with 5 open trades and 2 shown, the caller
  // passes 3 and gets +3 more.
  trade_open_more: ({ count }: Values<'count'>) => `+${count} ទៀត`,
  trade_task_pay: 'បង់ប្រាក់ឥឡូវ',
  trade_task_say_paid: 'បញ្ជាក់ថាអ្នកបានបង់ហើយ',
  trade_task_release: 'ពិនិត្យថាប្រាក់ចូល រួចប្រគល់កាក់',
  trade_task_redeem: 'ប្រើកូដកាតកាដូ រួចប្រគល់កាក់',
  trade_task_deposit: 'ដាក់កាក់របស់អ្នក',
  trade_task_prove: 'បន្ថែមបង្កាន់ដៃបង់ប្រាក់',
  trade_may_be_old: 'ឥឡូវមិនអាចភ្ជាប់ទៅម៉ាស៊ីនមេរបស់យើងបានទេ ដូច្នេះនេះអាចប្រែប្រួលហើយ។ យើងបន្តព្យាយាម។',
  trade_not_found: 'គ្មានការជួញដូរបែបនេះក្នុងគណនីរបស់អ្នកទេ។ សូមពិនិត្យលេខរបស់វា។',
  trade_confirm_sent_to: ({ money, account }: Values<'money' | 'account'>) =>
    `តើអ្នកបានផ្ទេរ ${money} ទៅ ${account} ហើយឬ?`,
  // Written for the buyer, as it says the coin goes back to the partner and the reader gets
  // nothing. When no coin is locked yet, trade_cancel_before_start is the truthful one.
  trade_cancel_explanation: ({ partner, coin }: Facts) => `${coin} នឹងត្រូវប្រគល់ទៅ ${partner} វិញ ហើយអ្នកនឹងមិនទទួលបានអ្វីទេ។`,
  trade_cancel_before_start: 'មិនទាន់មានអ្វីត្រូវបានចាក់សោទេ។ ការជួញដូរនឹងចប់ ហើយអ្នកទាំងពីរនៅរក្សាអ្វីដែលខ្លួនមាន។',
  trade_cancel_not_when_paid: 'កុំបោះបង់ បើអ្នកបានផ្ទេរប្រាក់រួចហើយ។',
  trade_cancel_after_paying: ({ partner }: Facts) =>
    `ការជួញដូរនេះត្រូវបានសម្គាល់ថាបង់ប្រាក់ហើយ។ បើ ${partner} ទទួលប្រាក់របស់អ្នកហើយ កុំបោះបង់។ សូមតវ៉ាវិញ ហើយក្រុមជំនួយរបស់យើងនឹងជួយអ្នក។`,
  trade_cancel_in_dispute: ({ partner }: Facts) =>
    `បើ ${partner} បានទទួលប្រាក់ហើយ កុំបោះបង់។ ក្រុមជំនួយរបស់យើងកំពុងពិនិត្យការជួញដូរនេះហើយ។`,
  trade_where_is_money: 'ឥឡូវប្រាក់របស់អ្នកនៅឯណា?',
  trade_money_not_sent: 'នៅក្នុងគណនីរបស់ខ្ញុំ។ ខ្ញុំមិនដែលផ្ទេរទេ។',
  trade_money_returned: 'វាបានត្រឡប់ចូលគណនីខ្ញុំវិញ។',
  trade_see_full_amount: ({ money }: Facts) => `ខ្ញុំឃើញពេញ ${money} នៅទីនោះ`,
  trade_looked_for_message: ({ memo }: Values<'memo'>) => `ខ្ញុំបានរកការផ្ទេរប្រាក់ដែលមានកំណត់សម្គាល់ ${memo}`,
  trade_release_question: ({ coin }: Facts) => `ប្រគល់ ${coin} ឱ្យអ្នកទិញ?`,
  trade_release_later: 'មិនទាន់',
  trade_release_confirm: ({ coin }: Facts) => `ប្រគល់ ${coin}`,
  // The last words before a release, which cannot be undone. Both the receiver and the coin are
  // named so that the seller can notice a wrong trade.
  trade_release_is_final: ({ partner, coin }: Facts) => `${partner} នឹងទទួលបាន ${coin} ភ្លាមៗ។ មិនអាចត្រឡប់ក្រោយវិញបានទេ។`,
  // Spoken in the seller's own voice, with the full amount in it, so agreeing means stating that
  // this sum has been seen in the account.
  trade_money_is_there: ({ money }: Facts) => `ខ្ញុំបានពិនិត្យគណនីដែលខ្ញុំទទួលប្រាក់ ហើយ ${money} នៅទីនោះហើយ`,
  trade_remind_partner: ({ username }: Values<'username'>) => `រំលឹក ${username}`,
  trade_what_happened: 'មានអ្វីកើតឡើង?',

  // What they think of each other
  trade_feedback_question: ({ user }: Values<'user'>) => `តើការជួញដូរជាមួយ ${user} យ៉ាងណាដែរ?`,
  trade_feedback_words: 'មតិរបស់អ្នក ដែលគ្រប់គ្នាអាចអានបាន (មិនចាំបាច់)',
  trade_feedback_send: 'ផ្ញើ',
  survey: 'ការស្ទង់មតិ',
};
