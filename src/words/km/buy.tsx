/*
 * Supplies the Khmer wording for buying and selling coins: card payments, quick orders, express
 * trades and recurring buys. An entry is either finished text or a function that puts the caller's
 * values into a sentence. Functions taking Values return plain strings, while those taking Nodes
 * return VText markup, so a value can be bold or be an element itself. Nothing here formats
 * numbers, times or currency codes; they appear as passed in. The table keeps no state, so entries
 * can be used in any order.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { cardPartner } from '@/ui/markup/addresses';
import type { buy as english } from '../en/buy';

/**
 * The annotation ties these entries to the type of the English table, so a key or placeholder
 * should be changed in both places together. The English import is type-only and is erased, so it
 * loads no English text at run time.
 */
export const buy: Translated<typeof english> = {
  // Buying with a card
  simplex_confirm_payment_redirect_simplex_body: () => (
    <VText>
      ពេលអ្នកបញ្ជាក់ អ្នកនឹងទៅកាន់{' '}
      <ExternalLink href={cardPartner()} variant="simplex">
        simplex.com
      </ExternalLink>
      &nbsp;ដើម្បីបង់ប្រាក់។{'\n'}ការបង់ប្រាក់ដោយកាតផ្ដល់ដោយ <VText color="simplex">Simplex</VText> ដែលជាប្រព័ន្ធដាច់ដោយឡែក
      របស់ក្រុមហ៊ុនផ្សេង។
    </VText>
  ),
  // JSX drops the whitespace around a line break, so the explicit {' '} is what keeps a space
  // between the text and the link on the next line. The address is worked out when the entry is
  // called, not when the module loads.
  you_will_receive_detail_simplex_email: () => (
    <VText>
      បើអ្នកបានបង់ប្រាក់ហើយ អ្នកនឹងទទួលអ៊ីមែលពី <VText color="simplex">Simplex</VText> ដែលមានព័ត៌មានលម្អិត។ មើល{' '}
      <ExternalLink href={cardPartner('payment-status')} variant="simplex">
        ស្ថានភាពនៃការបង់ប្រាក់របស់អ្នក
      </ExternalLink>
    </VText>
  ),
  you_can_contact_simplex: () => (
    <VText>
      មានសំណួរ? ទាក់ទង{' '}
      <ExternalLink href={cardPartner('support')} variant="simplex">
        ផ្នែកបម្រើអតិថិជនរបស់ Simplex
      </ExternalLink>
    </VText>
  ),

  // Quick buying and selling
  buy_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `ទិញ ${coin_currency}`,
  sell_specific_coin: ({ coin_currency }: Values<'coin_currency'>) => `លក់ ${coin_currency}`,
  // Placeholders are matched by name, not position, so the Khmer sentence is free to put the money
  // first and the coin amount second. Both need their unit included, since the sentence adds none.
  qbs_deposit_to_complete_buy_order: ({ coin_amount, fiat_amount }: Nodes<'coin_amount' | 'fiat_amount'>) => (
    <VText>
      ដាក់ <VText bold>{fiat_amount}</VText> ដើម្បីបញ្ចប់ការបញ្ជាទិញ <VText bold>{coin_amount}</VText>
    </VText>
  ),
  // The reader is told to deposit the missing coins and then come back here to sell. The money is
  // worded as approximate because it follows the current price, so it must not be presented as a
  // fixed quote.
  qbs_deposit_to_complete_sell_order: ({ fiat_amount }: Nodes<'fiat_amount'>) => (
    <VText>
      សូមដាក់កាក់ដែលនៅខ្វះ រួចត្រឡប់មកទីនេះវិញ ដើម្បីលក់។ តាមតម្លៃឥឡូវ អ្នកនឹងទទួលបានប្រហែល <VText bold>{fiat_amount}</VText>។
    </VText>
  ),
  qbs_phone_number_otp_verification: ({ userPhoneNumber }: Nodes<'userPhoneNumber'>) => (
    <VText>
      យើងបានផ្ញើកូដទៅលេខ <VText bold>{userPhoneNumber}</VText>។ សូមបញ្ចូលវាខាងក្រោម ដើម្បីផ្ទៀងផ្ទាត់លេខរបស់អ្នក។
    </VText>
  ),
  // Khmer negation brackets the phrase, with មិន before it and ទេ after it. The bold part ends
  // before ទេ, and no space is put between them because the particle belongs to the same phrase.
  qbs_vantorix_wallet_not_enough: ({ currency }: Nodes<'currency'>) => (
    <VText>
      កាបូប Vantorix របស់អ្នកមាន <VText bold>{currency} មិនគ្រប់គ្រាន់</VText>ទេ។
    </VText>
  ),
  you_have_deposited_to_buy_coin: ({
    coinCurrency,
    formattedFiatAmount,
  }: Nodes<'coinCurrency' | 'formattedFiatAmount'>) => (
    <VText>
      អ្នកបានដាក់ {formattedFiatAmount} ដើម្បីទិញ {coinCurrency}។
    </VText>
  ),
  // The sentence reads from source to destination, although destination is destructured first.
  // Swapping the two would still compile but would tell the user to move money the wrong way.
  transfer_to_complete_purchase: ({ destination, source }: Nodes<'destination' | 'source'>) => (
    <VText>
      ផ្ទេរប្រាក់ពី <VText bold>{source}</VText> ទៅ <VText bold>{destination}</VText> ដើម្បីបញ្ចប់ការទិញរបស់អ្នក។
    </VText>
  ),
  transaction_only_accept_coin_currency: ({ coin }: Nodes<'coin'>) => (
    <VText>
      ផ្ញើតែ <VText bold>{coin}</VText> ប៉ុណ្ណោះ សម្រាប់ប្រតិបត្តិការនេះ។
    </VText>
  ),
  // This text promises behaviour: when the wallet named by sourceCoin runs short, nothing is
  // bought and the recurring buy is paused. There is no mention of a partial purchase, so the
  // wording must change if that rule does.
  recurring_buy_payment_info: ({ sourceCoin }: Values<'sourceCoin'>) =>
    `ការទិញម្ដងៗបង់ពីកាបូប ${sourceCoin} របស់អ្នក។ បើក្នុងនោះមិនគ្រប់គ្រាន់ យើងមិនទិញអ្វីទេ ហើយការទិញជាប្រចាំរបស់អ្នកនឹងផ្អាក។`,

  // Buying and selling in one step
  buy_sell_crypto_directly_with_vantorix: 'ទិញ និងលក់កាក់ដោយផ្ទាល់ជាមួយ Vantorix',
  excellent_speed_secured_transaction: 'រួចរាល់ក្នុងរយៈពេលប៉ុន្មានវិនាទី ហើយអ្នកពិនិត្យតម្លៃជាមុន',
  trade_directly_with_vantorix: 'ជួញដូរដោយផ្ទាល់ជាមួយ Vantorix។',
  vantorix_express_recent_orders: 'ការបញ្ជាថ្មីៗ',
  no_orders: 'មិនទាន់មានការបញ្ជាទេ។',
  express_note: 'អ្នកនឹងជួញដូរដោយផ្ទាល់ជាមួយ Vantorix ក្នុងរយៈពេលប៉ុន្មានវិនាទី ដោយប្រើអ្វីដែលមានក្នុងកាបូបរបស់អ្នក។',
  express_history: 'ប្រវត្តិ',
  express_buy_at: ({ coin }: Values<'coin'>) => `តម្លៃទិញ 1 ${coin}`,
  express_sell_at: ({ coin }: Values<'coin'>) => `តម្លៃលក់ 1 ${coin}`,
  express_pay: 'ខ្ញុំចង់បង់',
  express_give: 'ខ្ញុំចង់លក់',
  express_get: 'ខ្ញុំបានប្រហែល',
  express_returned: ({ coin }: Values<'coin'>) => `${coin} របស់អ្នកត្រឡប់ទៅកាបូបវិញហើយ។`,
  // The amount needs its own currency code: "0.5 BTC" gives "អាចប្រើបាន៖ 0.5 BTC។", while a bare
  // 0.5 would leave the unit unsaid.
  express_in_wallet: ({ amount }: Values<'amount'>) => `អាចប្រើបាន៖ ${amount}។`,
  express_deposit_rest: 'មិនគ្រប់គ្រាន់? អ្នកអាចដាក់ចំនួនដែលខ្វះនៅជំហានបន្ទាប់។',
  express_price: ({ price }: Values<'price'>) => `${price} រួមទាំងថ្លៃសេវា`,
  // Here the amount is what the buyer spends in total, whereas in express_sell_amount it is what
  // the seller hands over. The two are not interchangeable.
  express_buy_for: ({ amount }: Values<'amount'>) => `ទិញអស់ ${amount}`,
  express_sell_amount: ({ amount }: Values<'amount'>) => `លក់ ${amount}`,
  express_before_confirm: 'អ្នកឃើញតម្លៃម្ដងទៀត មុនពេលបញ្ជាក់។',
  // The percent sign is added here, so pass the bare figure: 2.5 becomes "2.5%", while "2.5%"
  // would show the sign twice. The sentence already says the price gets worse, so the figure
  // should be positive.
  express_price_impact: ({ percentage }: Values<'percentage'>) =>
    `ចំនួននេះធ្វើឱ្យតម្លៃអន់ជាងមុន ${percentage}%។ ចំនួនតូចជាងនេះបានតម្លៃល្អជាង។`,
  express_quota: 'ដែនកំណត់របស់អ្នក',
  express_quota_day: 'ក្នុង 24 ម៉ោង',
  express_quota_month: 'ក្នុង 30 ថ្ងៃ',
  express_quota_verify:
    'ចំនួននេះលើសពីអ្វីដែលអ្នកអាចជួញដូរបាន មុនពេលយើងស្គាល់អត្តសញ្ញាណអ្នក។ សូមផ្ទៀងផ្ទាត់អត្តសញ្ញាណ ដើម្បីបង្កើនដែនកំណត់របស់អ្នក។',
  express_quota_waiting:
    'ចំនួននេះលើសពីអ្វីដែលអ្នកអាចជួញដូរបាន ពេលយើងកំពុងពិនិត្យឯកសារអត្តសញ្ញាណរបស់អ្នក។ សូមជ្រើសរើសចំនួនតូចជាងនេះ ឬត្រឡប់មកវិញ ពេលផ្ទៀងផ្ទាត់រួច។',
  express_quota_reached: 'ឥឡូវចំនួននេះលើសដែនកំណត់របស់អ្នក។ សូមជ្រើសរើសចំនួនតូចជាងនេះ។',
  express_change_amount: 'កែចំនួន',
  express_price_with_fee: 'តម្លៃ រួមទាំងថ្លៃសេវា',
  qbs_document_verification: 'ផ្ទៀងផ្ទាត់អត្តសញ្ញាណ',

  // The card partner's form
  simplex_form_info_title: 'អំពីការទិញនេះ',
  simplex_seller: 'អ្នកលក់',
  // The lower bound comes first in the text, whatever the order of the destructured names: min 50
  // and max 20000 give "ពី 50 ដល់ 20000".
  simplex_limit_range: ({ max, min }: Values<'max' | 'min'>) => `ពី ${min} ដល់ ${max}`,
  simplex_you_pay: 'អ្នកបង់',
  simplex_you_get: 'អ្នកទទួលបាន',
  simplex_confirm_title: 'ពិនិត្យការទិញរបស់អ្នក',
  simplex_email: 'អ៊ីមែលរបស់អ្នក',
  limit_amount: 'ដែនកំណត់',
  payment_methods: 'វិធីបង់ប្រាក់',
  what_you_can_do_next: 'អ្វីនឹងកើតឡើងបន្ទាប់',
  back_to_home: 'ត្រឡប់ទៅទំព័រដើម',

  // Recurring buys
  create_recurring_buy: 'រៀបចំការទិញជាប្រចាំ',
  edit_recurring_buy: 'កែការទិញជាប្រចាំ',
  confirm_to_create_recurring_buy_schedule: 'រៀបចំការទិញជាប្រចាំនេះ?',
  confirm_to_edit_recurring_buy_schedule: 'រក្សាទុកការកែប្រែទាំងនេះ?',
  create_recurring_buy_schedule_success: 'ការទិញជាប្រចាំរបស់អ្នករៀបចំរួចហើយ។',
  edit_recurring_buy_schedule_success: 'ការទិញជាប្រចាំរបស់អ្នកបានកែហើយ។',
  amount_per_period: 'ចំនួនក្នុងម្ដងៗ',
  minimum: 'យ៉ាងតិច៖',
  frequency: 'ញឹកញាប់ប៉ុណ្ណា',
  daily: 'រាល់ថ្ងៃ',
  weekly: 'រាល់សប្ដាហ៍',
  monthly: 'រាល់ខែ',
  day_of_week: 'ថ្ងៃក្នុងសប្ដាហ៍',
  monday: 'ថ្ងៃចន្ទ',
  tuesday: 'ថ្ងៃអង្គារ',
  wednesday: 'ថ្ងៃពុធ',
  thursday: 'ថ្ងៃព្រហស្បតិ៍',
  friday: 'ថ្ងៃសុក្រ',
  saturday: 'ថ្ងៃសៅរ៍',
  sunday: 'ថ្ងៃអាទិត្យ',
  local_time: 'ម៉ោងនៅកន្លែងអ្នក',
  recurring_buy_time_warning: 'ការទិញរបស់អ្នកអាចដំណើរការយឺតជាងម៉ោងនោះប៉ុន្មាននាទី។',
  recurring_buy_price_note: 'ការទិញម្ដងៗធ្វើតាមតម្លៃទីផ្សារនៅពេលនោះ។ ថ្លៃសេវារួមក្នុងចំនួនប្រាក់រួចហើយ ហើយអាចប្រែប្រួលនៅពេលទិញ។',
  buying_history: 'ការទិញកន្លងមក',
  recurring_buy_schedule_history_empty: 'មិនទាន់បានទិញអ្វីទេ។ ការទិញនីមួយៗនឹងបង្ហាញនៅទីនេះ ពេលវាដំណើរការរួច។',

  // What a recurring buy does
  recurring_buy_intro: 'យើងទិញជំនួសអ្នករាល់ថ្ងៃ រាល់សប្ដាហ៍ ឬរាល់ខែ។ អ្នកអាចផ្អាក ឬបញ្ឈប់វាបានគ្រប់ពេល។',
  recurring_buy_none_ongoing: 'គ្មានការទិញជាប្រចាំណាកំពុងដំណើរការទេ។ ការទិញដែលបានផ្អាក នៅក្រោម "បានផ្អាក"។',
  recurring_buy_none_paused: 'គ្មានការទិញជាប្រចាំណាបានផ្អាកទេ។',
  recurring_buy_none_cancelled: 'អ្នកមិនទាន់បានបញ្ឈប់ការទិញជាប្រចាំណាមួយទេ។',
  recurring_buy_coin: 'កាក់',
  recurring_buy_every_day: ({ time }: Values<'time'>) => `រាល់ថ្ងៃ ម៉ោង ${time}`,
  // The day is a weekday name, such as the monday entry above: with time 09:00 it reads
  // "រាល់សប្ដាហ៍៖ ថ្ងៃចន្ទ ម៉ោង 09:00".
  recurring_buy_every_week: ({ day, time }: Values<'day' | 'time'>) => `រាល់សប្ដាហ៍៖ ${day} ម៉ោង ${time}`,
  // The day is a number within the month, because the text already contains ថ្ងៃទី: 15 and 09:00
  // give "រាល់ខែ នៅថ្ងៃទី 15 ម៉ោង 09:00". The weekly entry uses the same placeholder name, so the
  // name alone won't reveal a weekday passed here by mistake.
  recurring_buy_every_month: ({ day, time }: Values<'day' | 'time'>) => `រាល់ខែ នៅថ្ងៃទី ${day} ម៉ោង ${time}`,
  recurring_buy_next: 'ការទិញបន្ទាប់',
  recurring_buy_spent: 'បានចំណាយមកដល់ឥឡូវ',
  recurring_buy_bought: 'បានទិញមកដល់ឥឡូវ',

  // How it stands, and what can be done about it
  recurring_buy_ongoing: 'កំពុងដំណើរការ',
  recurring_buy_paused: 'បានផ្អាក',
  recurring_buy_cancelled: 'បានបញ្ឈប់',
  recurring_buy_pause: 'ផ្អាក',
  recurring_buy_resume: 'បន្តវិញ',
  recurring_buy_cancel: 'បញ្ឈប់',
  recurring_buy_leave: 'ទុកដដែល',
  recurring_buy_pause_question: 'ផ្អាកការទិញជាប្រចាំនេះ?',
  recurring_buy_resume_question: 'បន្តការទិញជាប្រចាំនេះវិញ?',
  recurring_buy_cancel_question: 'បញ្ឈប់ការទិញជាប្រចាំនេះ?',
  recurring_buy_pause_effect: 'យើងមិនទិញអ្វីទេ រហូតដល់អ្នកបន្តវាវិញ។',
  recurring_buy_resume_effect: 'យើងទិញវិញចាប់ពីកាលបរិច្ឆេទបន្ទាប់។ អ្វីដែលរំលងទៅ មិនទិញបំពេញនៅពេលក្រោយទេ។',
  recurring_buy_cancel_effect: 'យើងលែងទិញទៀតហើយ។ អ្វីដែលអ្នកមាន នៅក្នុងកាបូបរបស់អ្នកដដែល។ មិនអាចត្រឡប់ក្រោយវិញបានទេ។',
  confirm_to_pause_recurring_buy_schedule_success: 'ការទិញជាប្រចាំរបស់អ្នកបានផ្អាក',
  confirm_to_resume_recurring_buy_schedule_success: 'ការទិញជាប្រចាំរបស់អ្នកដំណើរការវិញហើយ',
  confirm_to_cancel_recurring_buy_schedule_success: 'ការទិញជាប្រចាំរបស់អ្នកបានបញ្ឈប់',
};
