/*
 * Supplies Khmer wording for money wallets: depositing, withdrawing, proving a payment, and
 * earning as an agent who helps others do both. The caller picks the entry that fits the state of
 * an order, then either uses the string or calls the function with its values. No entry formats a
 * number, adds a currency to an amount or checks a condition, so values must arrive ready to read
 * and the choice of entry must already be right. Several texts state limits, times and fees as
 * fixed words, which have to be edited here when the rules behind them change.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { Li, Ul, VText } from '@/ui/markup';
import type { walletMoney as english } from '../en/walletMoney';

/** The wallet for a country's money: what goes in, what comes out, and who helps with both. */
export const walletMoney: Translated<typeof english> = {
  // Depositing and withdrawing a country's money
  deposit_currency: ({ currency }: Values<'currency'>) => `ដាក់ ${currency}`,
  // The bank named is the one left out: "Bank A" yields a label for banks other than Bank A.
  deposit_other_bank: ({ bankName }: Values<'bankName'>) => `ធនាគារផ្សេងក្រៅពី ${bankName}`,
  // The closing word means "instead", so this suits a reader whose first amount did not fit. The
  // amount needs its currency included, since none is added.
  fiat_deposit_amount_suggested: ({ suggest_amount }: Values<'suggest_amount'>) => `សូមដាក់ ${suggest_amount} វិញ។`,
  // The promise of a free deposit is fixed wording and no value can soften it. It fits only
  // currencies where no deposit fee is charged; the sentence about the reader's own bank covers
  // costs from that side.
  fiat_deposit_fee_notice: ({ currency }: Values<'currency'>) =>
    `ការដាក់ ${currency} ឥតគិតថ្លៃ៖ Vantorix មិនយកថ្លៃសេវាដាក់ ${currency} ទេ។ ធនាគាររបស់អ្នកអាចយកថ្លៃសេវាផ្ទេរបន្តិចបន្តួច។`,
  // Says that withdrawing is free, whereas fiat_withdrawal_costs names a fee. The caller has to
  // choose between them, because shown together they would contradict each other.
  fiat_withdrawal_fee_notice: ({ currency }: Values<'currency'>) =>
    `ការដក ${currency} ឥតគិតថ្លៃ៖ Vantorix មិនយកថ្លៃសេវាដក ${currency} ទេ។ ធនាគាររបស់អ្នកអាចយកថ្លៃសេវាផ្ទេរបន្តិចបន្តួច។`,
  // The second sentence tells the reader that the fee comes out of the amount withdrawn: taking
  // out 100 with a fee of 2 leaves 98. The subtraction itself happens elsewhere and has to agree
  // with this.
  fiat_withdrawal_costs: ({ fee }: Values<'fee'>) => `ការដកម្ដងអស់ ${fee}។ យើងកាត់វាពីចំនួនដែលដក។`,
  // JSX folds line breaks in the source into single spaces, so the explicit newline is what
  // separates the warning about mistakes from the part about other people's accounts. The refund
  // period of 2 months is repeated in in_virtual_deposit_warning, and the two should change
  // together.
  fiat_deposit_recommendation: () => (
    <VText>
      យើងទទួលការដាក់ប្រាក់រាប់ពាន់រាល់ថ្ងៃ។ សូមផ្ទេរឱ្យត្រូវចំនួនគត់ ដោយប្រើកំណត់សម្គាល់ផ្ទេរប្រាក់ដូចដែលបង្ហាញ ដើម្បីឱ្យយើងអាចបញ្ចូលប្រាក់របស់អ្នក។
      កំហុសមួយអាចធ្វើឱ្យអ្នកបាត់ប្រាក់។{'\n'}
      ប្រាក់ពីគណនីធនាគារដែលមិនមែនជារបស់អ្នក ត្រូវការការពិនិត្យបន្ថែម។ បើយើងមិនអាចផ្ទៀងផ្ទាត់ការដាក់ប្រាក់បាន យើងសងវាវិញក្រោយ 2 ខែ។
    </VText>
  ),
  exactly_transfer_displaying_amount: 'ផ្ទេរគត់ចំនួនដែលបង្ហាញ',
  // Goes on where the words above end.
  accurately_to_digits: ({ number_of_digits }: Values<'number_of_digits'>) => `ឱ្យត្រូវដល់ ${number_of_digits} ខ្ទង់ចុងក្រោយ`,
  transaction_not_success_due_to_not_exact_fiat_amount:
    'សូមផ្ទេរឱ្យត្រូវចំនួនគត់ ទាំងលេខរាយផង ដើម្បីឱ្យយើងអាចដំណើរការប្រាក់របស់អ្នកទាន់ពេល។',
  // The spaces around the bold words survive because they share a line with the tags. Moving a tag
  // to its own line would make JSX drop the space and join the words.
  fiat_deposit_trade_pre_completion_message: () => (
    <VText>
      ការជួញដូររបស់អ្នកចប់ <VText bold>ដោយស្វ័យប្រវត្តិ</VText> ពេលប្រាក់ចូលគណនីធនាគារក្នុងរយៈពេលកំណត់។
    </VText>
  ),
  // Takes no values, so its numbers are fixed: at least 200 INR for a deposit or withdrawal, 10
  // rupees for each one, and a refund after 2 months when a deposit can't be verified. The wording
  // is specific to India's transfer systems and can't be reused for another currency.
  in_virtual_deposit_warning: () => (
    <VText>
      <Ul>
        <Li>សូមបង់ទៅគណនីធនាគារខាងក្រោម តាម IMPS, NEFT ឬ RTGS ប៉ុណ្ណោះ។</Li>
        <Li>កុំដាក់ប្រាក់ពីគណនីធនាគាររបស់អ្នកដទៃ។ បើយើងមិនអាចផ្ទៀងផ្ទាត់ការដាក់ប្រាក់បាន យើងសងវាវិញក្រោយ 2 ខែ។</Li>
        <Li>សូមដាក់ ឬដកយ៉ាងតិច 200 INR។</Li>
        <Li>ការដាក់ ឬដកម្ដងៗអស់ 10 រូពី។</Li>
      </Ul>
    </VText>
  ),
  // Here address is the bank account number to pay to and content is the transfer note. The reader
  // is told to copy the note exactly, so pass it without added punctuation or spacing. The
  // explicit space at the end of the line is needed because JSX would otherwise drop it and the
  // next word would touch the note.
  dont_change_prefill_memo: ({ address, content }: Nodes<'address' | 'content'>) => (
    <VText>
      ផ្ទេរទៅលេខគណនី <VText bold>{address}</VText> ដោយសរសេរកំណត់សម្គាល់ឱ្យដូចបេះបិទ <VText bold>{content}</VText>{' '}
      ហើយយើងនឹងបញ្ជាក់ការដាក់ប្រាក់របស់អ្នកដោយស្វ័យប្រវត្តិ។
    </VText>
  ),
  // Each step is a separate text element inside a fragment, so the parent decides how they are
  // stacked. The space after each label sits inside the bold part, which keeps the label apart
  // from its sentence.
  pay_qr_code_instruction: () => (
    <>
      <VText>
        <VText bold>ជំហានទី 1៖ </VText>បើកកម្មវិធីធនាគាររបស់អ្នក
      </VText>
      <VText>
        <VText bold>ជំហានទី 2៖ </VText>ស្កេនកូដនេះ ឬរូបថតអេក្រង់របស់វា។ អ្វីៗត្រូវបានបំពេញរួចហើយ។
      </VText>
    </>
  ),
  // The address follows.
  sending_this_amount: ({ amount }: Values<'amount'>) => `ផ្ញើ ${amount}`,
  // The same currency fills both gaps: it names the wallet, then the money to be put in it.
  trade_what_is_fiat_wallet_explain: ({ currency }: Values<'currency'>) =>
    `កាបូប ${currency} រក្សាប្រាក់របស់អ្នកលើ Vantorix។ ដាក់ ${currency} តែម្ដង អ្នកអាចបង់ និងទទួលប្រាក់បានភ្លាមៗ។`,
  // Covers both cases in one answer: with enough balance the coin comes at once, otherwise it
  // comes when the deposit lands. The caller therefore needn't know the reader's balance before
  // showing it.
  trade_fiat_wallet_when_receive_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `បើអ្នកមាន ${currency} គ្រប់គ្រាន់លើ Vantorix ហើយ អ្នកទទួលបាន ${coin} ភ្លាមៗ។ បើមិនទាន់ទេ សូមដាក់ចូលកាបូប ${currency} របស់អ្នកលើ Vantorix៖ អ្នកទទួលបាន ${coin} ភ្លាម ពេលប្រាក់មកដល់។`,
  // Written for the buyer, so the coin belongs to the seller and the currency to the reader. It
  // says that both sides are locked during the trade.
  trade_fiat_wallet_is_it_safe_to_buy_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `បាទ/ចាស។ ${coin} របស់អ្នកលក់ និង ${currency} របស់អ្នក ត្រូវបានចាក់សោទាំងពីរលើ Vantorix ក្នុងពេលជួញដូរ។ យើងបញ្ជាក់ការបង់ប្រាក់របស់អ្នក ហើយបញ្ជូនកាក់ចូលកាបូបរបស់អ្នក។`,
  // The seller's counterpart of the answer above, with ownership turned round: the coin is the
  // reader's and the currency is the buyer's. Swapping the two entries would tell people that the
  // wrong side holds the money.
  trade_fiat_wallet_is_it_safe_to_sell_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `${coin} របស់អ្នកនឹងត្រូវប្រគល់ឱ្យអ្នកទិញ តែពេល ${currency} របស់អ្នកទិញនៅលើ Vantorix ហើយប៉ុណ្ណោះ។ បន្ទាប់មក ${currency} ចូលកាបូបរបស់អ្នកផ្ទាល់។`,
  // The banks follow.
  fiat_wallet_sell_offer_info_description: ({ currency }: Values<'currency'>) =>
    `អ្នកទទួលប្រាក់ពីកាបូប Vantorix របស់អ្នកទិញ ចូលកាបូបរបស់អ្នក៖ ភ្លាមៗ បើអ្នកទិញមាន ${currency} គ្រប់គ្រាន់ក្នុងនោះ។ បន្ទាប់មក អ្នកអាចដកប្រាក់ទៅគណនីនៅធនាគារទាំងនេះ៖`,

  // A deposit, by how it stands
  initializing_fiat_deposit_title: ({ currency }: Values<'currency'>) => `កំពុងរៀបចំការដាក់ ${currency} របស់អ្នក`,
  // From this title the reader has to act, unlike while the deposit is being set up. The
  // fiat_deposit_next_ready texts go with that moment and give 10 minutes to pay.
  ready_fiat_deposit_title: ({ currency }: Values<'currency'>) => `សូមផ្ទេរ ${currency} របស់អ្នកឥឡូវ`,
  // Says that checking is under way, and so asks nothing of the reader.
  verifying_fiat_deposit_title: ({ currency }: Values<'currency'>) => `យើងកំពុងពិនិត្យការដាក់ ${currency} របស់អ្នក`,
  // Says the money is on its way, not that it has arrived; that claim is left to the completed
  // title.
  awaiting_fiat_deposit_title: ({ currency }: Values<'currency'>) => `${currency} របស់អ្នកកំពុងមក`,
  // States that the money is there, so it must not appear before the wallet has been credited.
  completed_fiat_deposit_title: ({ currency }: Values<'currency'>) => `${currency} របស់អ្នកមកដល់ហើយ`,
  // The wording is "paused", which leaves the outcome open. The matching fiat_deposit_next_locked
  // text says that the team must look at the money first.
  locked_fiat_deposit_title: ({ currency }: Values<'currency'>) => `ការដាក់ ${currency} របស់អ្នកត្រូវបានផ្អាក`,
  // Unlike the paused title, this one is a refusal, and fiat_deposit_next_illegal sends the reader
  // to support about the money.
  illegal_fiat_deposit_title: ({ currency }: Values<'currency'>) => `ការដាក់ ${currency} របស់អ្នកត្រូវបានបដិសេធ`,
  // Names no one as having cancelled, so it reads correctly whether the reader or the system ended
  // the deposit.
  cancelled_fiat_deposit_title: ({ currency }: Values<'currency'>) => `ការដាក់ ${currency} របស់អ្នកត្រូវបានបោះបង់`,
  // Describes a refund still in progress. Its companion text warns that the money may take some
  // days to arrive.
  refunding_fiat_deposit_title: ({ currency }: Values<'currency'>) => `យើងកំពុងផ្ទេរ ${currency} ទៅអ្នកវិញ`,
  // Means that the money has been sent back, not that the reader's bank already shows it;
  // fiat_deposit_next_refunded still allows some days for that.
  refunded_fiat_deposit_title: ({ currency }: Values<'currency'>) => `យើងបានផ្ទេរ ${currency} ទៅអ្នកវិញហើយ`,
  successful: 'រួចរាល់',
  creation_time: 'បានបង្កើត',
  investment_ref: 'លេខយោង',
  reason: 'មូលហេតុ',
  trade_you_received: 'អ្នកបានទទួល',
  go_to_swap: 'ទៅមើលការប្ដូរកាក់',

  // Ordering a deposit
  fiat_deposit_how_much: 'តើអ្នកចង់ដាក់ប្រាក់ចូលកាបូបប៉ុន្មាន?',
  fiat_deposit_fee: 'ថ្លៃសេវាដាក់ប្រាក់',
  fiat_deposit_you_send: 'អ្នកត្រូវផ្ទេរ',
  fiat_deposit_step_pay: 'បង់ប្រាក់',
  // The amount is what the reader pays and needs its own unit, while the currency only names the
  // wallet that receives it. "A few minutes" is described as usual, not promised.
  fiat_deposit_method_explained: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `បន្ទាប់ យើងបង្ហាញរបៀបបង់ ${amount}។ ក្រោយពីនោះ ជាធម្មតាប្រាក់ចូលកាបូប ${currency} របស់អ្នក ក្នុងរយៈពេលប៉ុន្មាននាទី។`,
  // Suits an account number reserved for one user. It differs from
  // fiat_deposit_pre_credit_message, which tells the reader to use the account for a single
  // deposit and start afresh next time, so mixing them up would give the opposite instruction.
  fiat_deposit_own_account: ({ currency }: Values<'currency'>) =>
    `លេខគណនីនេះសម្រាប់អ្នកតែម្នាក់គត់។ ប្រាក់ដែលផ្ទេរទៅទីនោះ ជាធម្មតាចូលកាបូប ${currency} របស់អ្នក ក្នុងរយៈពេលប៉ុន្មាននាទី។`,
  // Asks which of several accounts at one bank will be used, so it makes sense after the bank has
  // been chosen.
  fiat_deposit_from_account: ({ bankName }: Values<'bankName'>) => `តើអ្នកបង់ពីគណនី ${bankName} មួយណា?`,
  fiat_deposit_choose_account: 'ជ្រើសរើសគណនីរបស់អ្នក',
  // A label for the reader's own account at that bank, not for the account that receives the
  // deposit.
  fiat_deposit_add_account_at: ({ bankName }: Values<'bankName'>) => `គណនីរបស់អ្នកនៅ ${bankName}`,

  // A deposit: where the money is, what happens next, and when it is there
  fiat_deposit_next_pending: 'យើងកំពុងរៀបចំគណនីសម្រាប់ការបង់ប្រាក់របស់អ្នក។',
  fiat_deposit_unfinished: 'ការដាក់ប្រាក់នេះនៅបើក។ បើអ្នកមិនទាន់បង់ទេ សូមបង់ ឬបោះបង់វា មុនចាប់ផ្ដើមមួយទៀត។',
  fiat_deposit_next_ready:
    'សូមផ្ទេរវាក្នុងការបង់តែម្ដង ហើយប្រាប់យើងនៅទីនេះថាអ្នកបានបង់ ក្នុងរយៈពេល 10 នាទី ក្រោយចាប់ផ្ដើម ឬព្យាយាមម្ដងទៀត។ ជាធម្មតាប្រាក់ចូលកាបូបរបស់អ្នក ប៉ុន្មាននាទីក្រោយមក។',
  fiat_deposit_next_ready_online:
    'សូមបង់ក្នុងរយៈពេល 10 នាទី ក្រោយចាប់ផ្ដើម ឬព្យាយាមម្ដងទៀត។ ជាធម្មតាប្រាក់ចូលកាបូបរបស់អ្នក ប៉ុន្មាននាទីក្រោយមក។',
  fiat_deposit_next_informed: 'យើងកំពុងរកការបង់ប្រាក់របស់អ្នកនៅធនាគារយើង។ ជាធម្មតាវាចូលកាបូបរបស់អ្នក ក្នុងរយៈពេលប៉ុន្មាននាទី។',
  fiat_deposit_next_verifying: 'យើងកំពុងពិនិត្យការបង់ប្រាក់របស់អ្នក។ ជាធម្មតាវាចូលកាបូបរបស់អ្នក ក្នុងរយៈពេលប៉ុន្មាននាទី។',
  fiat_deposit_next_longer: 'ប្រាក់នៅជាមួយយើងហើយ ហើយយើងនៅតែកំពុងពិនិត្យវា។ អ្នកមិនបាច់ធ្វើអ្វីទេ។',
  fiat_next_unknown: 'Vantorix កំណែនេះមិនអាចបង្ហាញស្ថានភាពនេះបានទេ។ សូមបើកកំណែថ្មីបំផុត ឬសួរក្រុមជំនួយរបស់យើង។',
  fiat_deposit_next_ownership: 'ប្រាក់នៅជាមួយយើងហើយ។ យើងកំពុងពិនិត្យភស្តុតាងរបស់អ្នក។ បើយើងអាចទទួលយកវា ប្រាក់ចូលកាបូបរបស់អ្នក។',
  fiat_deposit_next_locked: 'ប្រាក់នៅជាមួយយើងហើយ។ ក្រុមរបស់យើងត្រូវពិនិត្យវា មុនពេលវាអាចចូលកាបូបរបស់អ្នក។ អ្នកមិនបាច់ធ្វើអ្វីទេ។',
  fiat_deposit_next_unproven:
    'ប្រាក់នៅជាមួយយើងហើយ។ សូមបង្ហាញយើងថា គណនីដែលអ្នកបានបង់ចេញ ជារបស់អ្នក។ ពេលយើងទទួលយកភស្តុតាងរបស់អ្នក ប្រាក់ចូលកាបូបរបស់អ្នក។',
  fiat_deposit_next_arriving: 'ប្រាក់នៅជាមួយយើងហើយ ហើយយើងកំពុងបញ្ចូលវាទៅក្នុងកាបូបរបស់អ្នក។',
  fiat_deposit_next_cancelled: 'កុំបង់ប្រាក់នេះទៀត។ បើអ្នកបានបង់រួចហើយ សូមទាក់ទងក្រុមជំនួយ។',
  fiat_deposit_next_failed: 'គ្មានប្រាក់ណាមកដល់យើងទេ។ បើអ្នកបានបង់រួចហើយ សូមទាក់ទងក្រុមជំនួយ មុនពេលព្យាយាមម្ដងទៀត។',
  fiat_deposit_next_illegal: 'យើងមិនអាចទទួលយកការបង់ប្រាក់នេះបានទេ។ សូមទាក់ទងក្រុមជំនួយអំពីប្រាក់របស់អ្នក។',
  fiat_deposit_next_refunding: 'ប្រាក់កំពុងត្រឡប់ទៅវិញ តាមវិធីដែលអ្នកបានបង់។ វាអាចត្រូវការពេលប៉ុន្មានថ្ងៃ ទើបទៅដល់។',
  fiat_deposit_next_refunded: 'ប្រាក់បានត្រឡប់ទៅវិញហើយ តាមវិធីដែលអ្នកបានបង់។ វាអាចត្រូវការពេលប៉ុន្មានថ្ងៃ ទើបទៅដល់។',
  fiat_deposit_step_check: 'យើងពិនិត្យ',
  fiat_deposit_step_wallet: 'ចូលកាបូបអ្នក',
  fiat_deposit_time: 'ពេលកន្លងមក តាំងពីអ្នកចាប់ផ្ដើម',
  fiat_deposit_over_at: 'បានចប់',
  fiat_deposit_try_less: 'ធនាគាររបស់អ្នកអាចមានដែនកំណត់សម្រាប់ការបង់ម្ដង។ អ្នកក៏អាចសាកចំនួនតិចជាងនេះ៖',
  fiat_deposit_not_found: 'រកការដាក់ប្រាក់នេះមិនឃើញទេ។ កាបូបរបស់អ្នកបង្ហាញទាំងអស់។',

  // Where a deposit has to go
  fiat_deposit_details: 'កន្លែងដែលត្រូវផ្ទេរប្រាក់',
  fiat_deposit_instruction: 'សូមបង់ពីគណនីដែលជាឈ្មោះរបស់អ្នកផ្ទាល់។',
  deposit_stanbic_notice_message: 'ការផ្ទេរទៅធនាគារ Stanbic ពីធនាគារផ្សេង អាចចំណាយពេលរហូតដល់មួយថ្ងៃ។',
  account_managed_by_vantorix: 'គណនីរបស់ Vantorix',
  certified_bank_account: 'គណនីធនាគារដែលបានផ្ទៀងផ្ទាត់',
  fiat_deposit_pre_credit_message:
    'គណនីនេះជារបស់ Vantorix។ សូមប្រើវាសម្រាប់តែការដាក់ប្រាក់នេះប៉ុណ្ណោះ។ ចាប់ផ្ដើមថ្មីរាល់ពេលអ្នកដាក់ប្រាក់ ដើម្បីឱ្យយើងដឹងថាវាជាប្រាក់របស់អ្នក។',
  fiat_deposit_amount: 'ចំនួន',
  amount_must_be_exact: 'គត់ចំនួននេះ',
  fiat_deposit_memo: 'កំណត់សម្គាល់ផ្ទេរប្រាក់',
  transfer_with_this_content: 'សរសេរតែប៉ុណ្ណេះ មិនថែមអ្វីទៀត',
  fiat_deposit_confirm_amount_and_memo_instruction:
    'សូមពិនិត្យចំនួន និងកំណត់សម្គាល់ផ្ទេរប្រាក់ជាមុនសិន។ បើខុសមួយណា ប្រាក់របស់អ្នកអាចត្រូវការពេលច្រើនថ្ងៃ ទើបមកដល់ ឬអាចត្រឡប់ទៅគណនីដើមវិញ។',
  fiat_deposit_confirm_amount_instruction: 'សូមពិនិត្យចំនួនជាមុនសិន។ បើអ្នកផ្ទេរចំនួនផ្សេង ប្រាក់អាចត្រឡប់ទៅគណនីដើមវិញ។',
  fiat_deposit_banks_rest: 'ការផ្ទេរទៅធនាគារផ្សេងនៅពេលយប់ជ្រៅ អាចមកដល់ព្រឹកស្អែក។',
  fiat_deposit_scan: 'ឬស្កេនវា',
  fiat_deposit_show_code: 'បង្ហាញកូដ',
  fiat_deposit_hide_code: 'លាក់កូដ',
  pago_movil: 'Pago móvil',
  fee_details: 'ថ្លៃសេវាដាក់ប្រាក់',
  // One row of a fee table, where the range is read before the fee: from 0, to 100 and fee 2 give
  // "ពី 0 ដល់ 100៖ 2". The words don't say which row a boundary amount belongs to.
  fee_limit: ({ fee, from, to }: Values<'fee' | 'from' | 'to'>) => `ពី ${from} ដល់ ${to}៖ ${fee}`,
  // For the open-ended top row, which has no upper limit to pass. From 100 with fee 5 gives
  // "ចាប់ពី 100៖ 5".
  fee_limit_and_more: ({ fee, from }: Values<'fee' | 'from'>) => `ចាប់ពី ${from}៖ ${fee}`,

  // Saying that it is paid, and calling it off
  fiat_deposit_confirm_money_sent: 'ខ្ញុំបានបង់ហើយ',
  waiting_for_approval: 'យើងកំពុងពិនិត្យការបង់ប្រាក់របស់អ្នក',
  deposit_informed: 'យើងដឹងអំពីការបង់ប្រាក់របស់អ្នក ហើយកំពុងពិនិត្យវា។',
  fiat_deposit_pay_at_partner: 'បង់លើទំព័ររបស់ដៃគូយើង',
  fiat_deposit_cancel_now: 'បោះបង់ការដាក់ប្រាក់',
  deposit_cancelled_successfully: 'ការដាក់ប្រាក់របស់អ្នកត្រូវបានបោះបង់។',
  fiat_deposit_cancel_warning: 'តើអ្នកបានផ្ទេរប្រាក់រួចហើយឬ? បើដូច្នោះ កុំបោះបង់៖ ប្រាក់មកដល់លឿនជាង ពេលការដាក់ប្រាក់នេះនៅបើក។',
  fiat_deposit_cancel_reason: 'ហេតុអ្វីអ្នកចង់បោះបង់?',
  // The gap takes a ready label, which the sentence then qualifies after the colon: only from an
  // account in the reader's own name. As the result is a plain string, the label can't carry bold
  // or other markup.
  landing_explain_take_send_money: ({ send_money }: Values<'send_money'>) => `${send_money}៖ តែពីគណនីដែលជាឈ្មោះរបស់អ្នកផ្ទាល់`,
  // Shares its gap's name with the take_of_payment_proof entry, but doesn't look that entry up;
  // the caller passes the words in. Using that entry's text yields "ថតរូបបង្កាន់ដៃ៖
  // យើងអាចសុំវាពីអ្នក".
  landing_explain_take_payment_proof: ({ take_of_payment_proof }: Values<'take_of_payment_proof'>) =>
    `${take_of_payment_proof}៖ យើងអាចសុំវាពីអ្នក`,
  take_of_payment_proof: 'ថតរូបបង្កាន់ដៃ',
  sent_money: 'ផ្ទេរប្រាក់',

  // The proof of a payment
  trade_submit_appendix: 'បង្កាន់ដៃបង់ប្រាក់',
  fiat_deposit_proof_helps: 'សូមប្រាប់យើងថាអ្នកបានបង់តាមណា ដើម្បីឱ្យយើងរកឃើញប្រាក់របស់អ្នកលឿនជាង។',
  pay_via: 'អ្នកបានបង់តាម',
  deposit_mobile_banking: 'កម្មវិធីធនាគារលើទូរសព្ទ',
  deposit_ibank: 'ធនាគារតាមអ៊ីនធឺណិត',
  deposit_mpesa: 'M-PESA',
  deposit_ussd: 'កូដ USSD',
  offer_payment_method_cash_deposit: 'សាច់ប្រាក់នៅសាខា',
  sending_account_number: 'គណនីដែលអ្នកបានបង់ចេញ',
  sending_phone_number: 'លេខទូរសព្ទដែលអ្នកបានបង់ចេញ',
  image_need_to_be_crystal: 'អ្វីៗក្នុងរូបត្រូវតែអានបានច្បាស់។',

  // Paying through the bank itself
  stitch_payment_authorization: 'បង់តាមធនាគាររបស់អ្នក',
  fiat_deposit_bank_asks: 'ធនាគាររបស់អ្នកសុំឱ្យអ្នកអនុម័តការបង់ប្រាក់នេះ។ បន្ទាប់មក អ្នកត្រឡប់មកទីនេះវិញ។',
  payment_authorization_has_been_successful: 'ធនាគាររបស់អ្នកបានអនុម័តការបង់ប្រាក់ហើយ។',
  payment_authorization_has_failed:
    'ធនាគាររបស់អ្នកមិនបានប្រាប់ថាមានការបង់ប្រាក់ដែលអនុម័តទេ។ មុនបង់ម្ដងទៀត សូមពិនិត្យថា គ្មានប្រាក់ចេញពីគណនីរបស់អ្នក។',

  // Withdrawals
  select_withdrawal_type: 'តើឱ្យយើងបង់ប្រាក់ឱ្យអ្នកតាមណា?',
  fiat_withdrawal_add_new_account: 'បន្ថែមគណនីធនាគារ',
  fiat_withdrawal_order_title: 'ការដកប្រាក់របស់អ្នក',
  fiat_withdrawal_awaiting_title: 'រង់ចាំបើកប្រាក់ឱ្យ',
  sub_payments: 'បង់ជាផ្នែកៗ',
  fiat_withdrawal_how_much: 'តើអ្នកចង់ដកប្រាក់ប៉ុន្មាន?',
  fiat_withdrawal_to_account: 'តើយើងបង់ទៅគណនីណា?',
  fiat_withdrawal_choose_account: 'សូមជ្រើសរើស ឬបន្ថែមគណនីដែលយើងត្រូវបង់ទៅ។',
  // States what can be used now, so pass the spendable balance; money already set aside for
  // another withdrawal would make the line misleading.
  fiat_withdrawal_available: ({ amount }: Values<'amount'>) => `អាចប្រើបាន៖ ${amount}`,
  fiat_withdrawal_check_note: 'អ្នកអាចពិនិត្យទាំងអស់ម្ដងទៀត មុនពេលប្រាក់ចេញ។',
  fiat_withdrawal_own_name: 'យើងបង់តែទៅគណនីដែលជាឈ្មោះរបស់អ្នកផ្ទាល់ប៉ុណ្ណោះ។',
  // Takes one gap for the whole list, so joining several names is the caller's work. With no names
  // the line would end at its colon, so leave it out then.
  fiat_withdrawal_fastest_banks: ({ banks }: Values<'banks'>) => `លឿនជាងគេឥឡូវ៖ ${banks}`,
  fiat_withdrawal_more_accounts: 'គណនីផ្សេងទៀត',
  fiat_withdrawal_confirm_account: 'បញ្ជាក់គណនីនេះ ដើម្បីប្រើវា',
  fiat_withdrawal_delete_account: 'ដកគណនីនេះចេញ?',
  fiat_withdrawal_check: 'ពិនិត្យការដកប្រាក់របស់អ្នក',
  fiat_withdrawal_you_get: 'អ្នកទទួលបាន',
  // Names the amount being withdrawn. Since fiat_withdrawal_costs says a fee is taken from that
  // amount, it can be larger than the figure beside fiat_withdrawal_you_get.
  fiat_withdrawal_submit: ({ amount }: Values<'amount'>) => `ដក ${amount}`,
  fiat_withdrawal_by_user: 'ឱ្យអ្នកប្រើម្នាក់ទៀតបង់ឱ្យខ្ញុំ',
  fiat_withdrawal_by_user_explained:
    'គេផ្ទេរប្រាក់ពីធនាគាររបស់គេមកអ្នក។ អ្នកពិនិត្យគណនីធនាគាររបស់អ្នក រួចបញ្ជាក់ថាបានទទួល ហើយគេទទួលបានចំនួនដូចគ្នាពីកាបូបរបស់អ្នក។',
  fiat_withdrawal_next_unconfirmed: 'ប្រាក់ត្រូវបានទុកដោយឡែកក្នុងកាបូបរបស់អ្នក។ ពេលអ្នកបញ្ជាក់ការដកប្រាក់ យើងរកអ្នកដែលនឹងបង់ឱ្យអ្នក។',
  fiat_withdrawal_next_awaiting: 'ប្រាក់ត្រូវបានទុកដោយឡែកក្នុងកាបូបរបស់អ្នក។ យើងកំពុងរកអ្នកដែលនឹងបង់ឱ្យអ្នក អាចចំណាយពេលប៉ុន្មាននាទី។',
  fiat_withdrawal_next_trade: 'អ្នកប្រើម្នាក់ទៀតកំពុងបង់ឱ្យអ្នក។ សូមពិនិត្យគណនីធនាគាររបស់អ្នក៖ ពេលប្រាក់ចូលហើយ សូមបញ្ជាក់ក្នុងការជួញដូរ។',
  fiat_withdrawal_next_processing: 'ប្រាក់ត្រូវបានទុកដោយឡែកក្នុងកាបូបរបស់អ្នក។ យើងកំពុងរៀបចំការផ្ទេរទៅធនាគាររបស់អ្នក។',
  fiat_withdrawal_next_pending: 'ប្រាក់កំពុងទៅធនាគាររបស់អ្នក។',
  fiat_withdrawal_next_delivered: 'យើងបានផ្ទេរប្រាក់ទៅគណនីរបស់អ្នកហើយ។ ធនាគាររបស់អ្នកអាចត្រូវការពេលបន្តិច ទើបបង្ហាញវា។',
  fiat_withdrawal_next_paid_by_user: 'អ្នកប្រើម្នាក់ទៀតបានផ្ទេរប្រាក់ទៅគណនីរបស់អ្នកហើយ។',
  fiat_withdrawal_next_cancelled: 'មិនបានផ្ទេរអ្វីទេ។ ប្រាក់បានត្រឡប់ចូលកាបូបរបស់អ្នកវិញហើយ។',
  fiat_withdrawal_next_error: 'យើងមិនអាចបង់ទៅគណនីនេះបានទេ។ ប្រាក់បានត្រឡប់ចូលកាបូបរបស់អ្នកវិញហើយ។ សូមប្ដូរគណនី ដើម្បីព្យាយាមម្ដងទៀត។',
  fiat_withdrawal_next_partly: 'ប្រាក់មួយផ្នែកត្រូវបានផ្ទេរហើយ ដូចអ្នកឃើញខាងក្រោម។ ប្រាក់នៅសល់បានត្រឡប់ចូលកាបូបរបស់អ្នកវិញហើយ។',
  fiat_withdrawal_next_rest:
    'ប្រាក់មួយផ្នែកត្រូវបានផ្ទេរហើយ ដូចអ្នកឃើញខាងក្រោម។ ប្រាក់នៅសល់បានត្រឡប់ចូលកាបូបរបស់អ្នកវិញហើយ។ សូមប្ដូរគណនី ដើម្បីផ្ទេរតែប្រាក់នៅសល់ម្ដងទៀត។',
  fiat_withdrawal_next_rest_prepared: 'ប្រាក់មួយផ្នែកត្រូវបានផ្ទេរហើយ ដូចអ្នកឃើញខាងក្រោម។ យើងកំពុងរៀបចំការផ្ទេរប្រាក់នៅសល់។',
  fiat_withdrawal_next_rest_pending: 'ប្រាក់មួយផ្នែកត្រូវបានផ្ទេរហើយ ដូចអ្នកឃើញខាងក្រោម។ ប្រាក់នៅសល់កំពុងទៅធនាគាររបស់អ្នក។',
  // The duration must include its unit, as in "5 នាទី", and no full stop, because one is added
  // here. When this time has passed, fiat_withdrawal_takes_longer is the text that fits.
  fiat_withdrawal_usually: ({ duration }: Values<'duration'>) => `ពេលធម្មតាដើម្បីទៅដល់ធនាគាររបស់អ្នក៖ ${duration}។`,
  fiat_withdrawal_takes_longer: 'វាយូរជាងធម្មតា។ សូមទាក់ទងក្រុមជំនួយ បើអ្នកបារម្ភ។',
  fiat_withdrawal_step_prepare: 'កំពុងរៀបចំ',
  fiat_withdrawal_step_send: 'កំពុងផ្ទេរ',
  fiat_withdrawal_step_bank: 'ដល់ធនាគារអ្នក',
  fiat_withdrawal_time: 'ពេលកន្លងមក តាំងពីអ្នកចាប់ផ្ដើម',
  fiat_withdrawal_open_trade: 'បើកមើលការជួញដូរ',
  fiat_withdrawal_not_found: 'រកការដកប្រាក់នេះមិនឃើញទេ។ កាបូបរបស់អ្នកបង្ហាញទាំងអស់។',

  // Agents
  deposit_ads: 'ការដាក់ប្រាក់',
  withdrawal_ads: 'ការដកប្រាក់',
  total_bonus: 'រង្វាន់បន្ថែមសរុប',
  include: 'ក្នុងនេះមាន៖',
  volume_of_deposits: 'ការដាក់ប្រាក់ គិតតាមទឹកប្រាក់',
  volume_of_withdrawals: 'ការដកប្រាក់ គិតតាមទឹកប្រាក់',
  number_of_deposits: 'ការដាក់ប្រាក់ គិតតាមចំនួនដង',
  number_of_withdrawals: 'ការដកប្រាក់ គិតតាមចំនួនដង',
  transactions: 'ការបង់ប្រាក់',
  // Names offers by what the customer does, not the agent: a deposit offer is one where the agent
  // sells.
  supporting_deposit_ads: ({ currency }: Values<'currency'>) => `ប្រកាសដាក់ ${currency}`,
  // The reverse of the label above: the customer withdraws, so the agent is the one buying.
  supporting_withdrawal_ads: ({ currency }: Values<'currency'>) => `ប្រកាសដក ${currency}`,
  // The gap is the token that agents trade, kept apart from the currency paid through banks. The
  // two may have different names even though agency_landing_text gives them equal value.
  please_create_fiat_ads_to_become_agent: ({ fiat_token }: Values<'fiat_token'>) =>
    `ដើម្បីក្លាយជាភ្នាក់ងារ សូមបង្កើតប្រកាសសម្រាប់ ${fiat_token}`,
  // Nothing here compares the rates, so the caller must choose this reason only when the reader's
  // rate is below the average. Both rates need their percent sign: bonus 5, your_rate 2% and
  // avg_rate 8% end in "(2% ធៀបនឹងមធ្យម 8%)".
  cpl_commission_by_months_extra_bonus_reason_cancel_rate: ({
    avg_rate,
    bonus,
    your_rate,
  }: Values<'avg_rate' | 'bonus' | 'your_rate'>) =>
    `បន្ថែម ${bonus} ព្រោះអ្នកបោះបង់ការជួញដូរតិចជាង (${your_rate} ធៀបនឹងមធ្យម ${avg_rate})`,
  // For a bonus granted by the team, where there are no rates to show as a reason.
  cpl_commission_by_months_extra_bonus_reason_manual_add: ({ bonus }: Values<'bonus'>) =>
    `បន្ថែម ${bonus} ពីក្រុម Vantorix`,
  agency_about: 'អំពី',
  agency_offers: 'ប្រកាសខ្ញុំ',
  agency_today: 'ថ្ងៃនេះ',
  agency_income: 'ចំណូល',
  agency_banks: 'ធនាគាររបស់ខ្ញុំ',
  agency_help_deposit: 'ជួយអ្នកដទៃដាក់ប្រាក់',
  // Helping someone deposit means selling: the agent gives up the token and is paid in the
  // currency through a bank.
  agency_help_deposit_how: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `លក់ ${fiat_token} តាមតម្លៃរបស់អ្នកផ្ទាល់។ អ្នកទិញបង់ ${currency} ឱ្យអ្នកតាមធនាគារ។`,
  agency_help_withdraw: 'ជួយអ្នកដទៃដកប្រាក់',
  // The money flows the other way from agency_help_deposit_how: the agent pays the currency out
  // and receives the token. The two names must not be swapped, or the agent would expect the wrong
  // side of the trade.
  agency_help_withdraw_how: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `ទិញ ${fiat_token} តាមតម្លៃរបស់អ្នកផ្ទាល់។ អ្នកត្រូវបង់ ${currency} ឱ្យអ្នកលក់តាមធនាគារ។`,
  agency_create_deposit_offer: 'បង្កើតប្រកាសដាក់ប្រាក់',
  agency_create_withdrawal_offer: 'បង្កើតប្រកាសដកប្រាក់',
  // Mentions the currency rather than the token, because newcomers know the money they want to
  // help with before they know the token.
  agency_landing_title: ({ currency }: Values<'currency'>) => `ជួយអ្នកដទៃដាក់ និងដក ${currency}`,
  // The one-to-one value given here is the base for an agent's earnings: whatever price is set
  // above or below 1 makes the difference described in agency_get_difference.
  agency_landing_text: ({ fiat_token, currency }: Values<'fiat_token' | 'currency'>) =>
    `ភ្នាក់ងារទិញ និងលក់ ${fiat_token}។ 1 ${fiat_token} ស្មើ 1 ${currency} ក្នុងកាបូប Vantorix។ អ្នកកំណត់តម្លៃខ្លួនឯង ហើយប្រាក់លើសជារបស់អ្នក។`,
  agency_agents: 'ភ្នាក់ងារ',
  agency_deposits: 'បានដាក់តាមភ្នាក់ងារ',
  agency_withdrawals: 'បានដកតាមភ្នាក់ងារ',
  // The number is passed in and the colon is part of the label, so 2 gives "ជំហានទី 2៖". Any space
  // before the step's own text has to come from the caller.
  agency_step: ({ number }: Values<'number'>) => `ជំហានទី ${number}៖`,
  // Opens the deposit sequence with a sell offer. The bank account named is where the agent will
  // be paid.
  agency_deposit_step_1: ({ fiat_token }: Values<'fiat_token'>) =>
    `បង្កើតប្រកាសលក់ ${fiat_token} ដោយដាក់តម្លៃរបស់អ្នក និងគណនីធនាគារដែលអ្នកចង់ទទួលប្រាក់។`,
  // The agent's own token is the one locked, and it stays so while the customer is transferring
  // the money.
  agency_deposit_step_2: ({ fiat_token }: Values<'fiat_token'>) =>
    `មានអ្នកទទួលយកប្រកាសរបស់អ្នក។ ${fiat_token} របស់អ្នកត្រូវបានចាក់សោ ពេលគេកំពុងផ្ទេរប្រាក់មកអ្នក។`,
  // The order within the sentence matters: the agent checks their bank first and hands over the
  // token afterwards. Reversed, it would tell them to give up the token before being paid.
  agency_deposit_step_3: ({ fiat_token }: Values<'fiat_token'>) =>
    `ពិនិត្យថាប្រាក់ចូលគណនីធនាគាររបស់អ្នកហើយ រួចប្រគល់ ${fiat_token}។`,
  // Opens the withdrawal sequence with a buy offer. Here the banks are those the agent can pay to,
  // not where they receive money.
  agency_withdrawal_step_1: ({ fiat_token }: Values<'fiat_token'>) =>
    `បង្កើតប្រកាសទិញ ${fiat_token} ដោយដាក់តម្លៃរបស់អ្នក និងធនាគារដែលអ្នកអាចបង់ទៅ។`,
  // Compared with step 2 of a deposit, the locked token is the customer's and is held for the
  // agent.
  agency_withdrawal_step_2: ({ fiat_token }: Values<'fiat_token'>) =>
    `មានអ្នកទទួលយកប្រកាសរបស់អ្នក។ ${fiat_token} របស់គេត្រូវបានចាក់សោទុកឱ្យអ្នក។`,
  // The token arrives only after the seller confirms the payment, so the agent pays first. The
  // reader is also told to pay from an account of their own.
  agency_withdrawal_step_3: ({ fiat_token }: Values<'fiat_token'>) =>
    `ផ្ទេរប្រាក់ទៅអ្នកលក់ ពីគណនីធនាគាររបស់អ្នកផ្ទាល់។ ពេលគេបញ្ជាក់ថាបានទទួលប្រាក់ហើយ អ្នកទទួលបាន ${fiat_token}។`,
  agency_what_you_get: 'អ្វីដែលអ្នកទទួលបាន',
  // Explains the margin per token against a value of 1. Selling 100 tokens at 1.02 leaves 100 ×
  // 0.02 = 2 in the currency, and buying 100 at 0.98 leaves the same.
  agency_get_difference: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `ប្រាក់លើសធៀបនឹង 1 ${currency} សម្រាប់ ${fiat_token} នីមួយៗ ដែលអ្នកបានលក់ថ្លៃជាង ឬបានទិញថោកជាង។`,
  agency_get_points: 'ពិន្ទុសម្រាប់ការដាក់ និងដកប្រាក់ម្ដងៗ។ វាកំណត់ចំណាត់ថ្នាក់របស់អ្នកក្នុងចំណោមភ្នាក់ងារ។',
  agency_get_bonus: 'រង្វាន់បន្ថែមពិសេសនៅខែខ្លះ ឧទាហរណ៍ ពេលអ្នកបោះបង់ការជួញដូរតិចជាងអ្នកដទៃ។',
  agency_read_more: 'អានបន្ថែម',
  agency_bonus_this_month: 'រង្វាន់បន្ថែមពិសេសខែនេះ',
  agency_no_bonus_yet: 'មិនទាន់មានរង្វាន់បន្ថែមពិសេសទេ។',
  // Supplies only last month's figure; this month's heading and the words for having no bonus yet
  // are separate entries.
  agency_bonus_last_month: ({ bonus }: Values<'bonus'>) => `ខែមុន៖ ${bonus}`,
  agency_apr: 'ផលចំណេញប្រចាំឆ្នាំប៉ាន់ស្មាន (APR)',
  agency_apr_needs_capital: 'សូមបញ្ចូលប្រាក់ដើមរបស់អ្នក ដើម្បីមើលការប៉ាន់ស្មាន។',
  agency_apr_meaning: 'នេះជាអ្វីដែលអ្នកនឹងរកបានក្នុងមួយឆ្នាំ បើរាល់ថ្ងៃដូចថ្ងៃដែលបង្ហាញខាងក្រោម។ វាអាចច្រើនជាង ឬតិចជាងនេះ។',
  agency_capital: 'ប្រាក់ដើមរបស់អ្នក',
  agency_earned: 'រកបានពីប្រកាសរបស់អ្នក',
  agency_days: 'ថ្ងៃ',
  agency_earned_today: 'រកបានថ្ងៃនេះ',
  agency_nothing_today: 'ថ្ងៃនេះមិនទាន់មានការជួញដូរណាចប់ទេ។',
  // The wording ties the rank to today, so a weekly or monthly rank would need other words.
  agency_rank: ({ rank }: Values<'rank'>) => `ចំណាត់ថ្នាក់របស់អ្នកក្នុងចំណោមភ្នាក់ងារថ្ងៃនេះ៖ ${rank}`,
  // A plain total, unlike the next two entries, which explain how points are earned.
  agency_points: ({ points }: Values<'points'>) => `ពិន្ទុ៖ ${points}`,
  // Rate for points that grow with the money moved: amount "100 USD" and points 3 give
  // "ពិន្ទុសម្រាប់រាល់ 100 USD៖ 3". The amount is the size of one step, not the agent's total.
  agency_points_for: ({ amount, points }: Values<'amount' | 'points'>) => `ពិន្ទុសម្រាប់រាល់ ${amount}៖ ${points}`,
  // Rate for points counted per payment, whatever its size. Together with the rate by amount it
  // matches the two kinds described in agency_points_meaning.
  agency_points_for_one: ({ points }: Values<'points'>) => `ពិន្ទុសម្រាប់ការបង់ប្រាក់ម្ដងៗ៖ ${points}`,
  agency_what_are_points: 'ពិន្ទុជាអ្វី?',
  agency_points_meaning:
    'អ្នកទទួលបានពិន្ទុ សម្រាប់ការដាក់ និងដកប្រាក់ម្ដងៗដែលអ្នកបានជួយ៖ ខ្លះគិតតាមទឹកប្រាក់ ខ្លះគិតតាមការបង់ប្រាក់។ វាកំណត់ចំណាត់ថ្នាក់របស់អ្នកក្នុងចំណោមភ្នាក់ងារ។',
  agency_by_day: 'ថ្ងៃ',
  agency_by_week: 'សប្ដាហ៍',
  agency_by_month: 'ខែ',
  agency_no_income: 'មិនទាន់មានចំណូលទេ។ វាចាប់ផ្ដើមពីការជួញដូរដំបូងរបស់អ្នកដែលចប់។',
  // Withdrawing through another user means selling the token, which is why a lack of buyers stops
  // it and why the advice is to create a sell offer. The same token fills both gaps.
  withdraw_p2p_error_message: ({ fiat_token }: Values<'fiat_token'>) =>
    `ឥឡូវគ្មានអ្នកទិញ ${fiat_token} ទេ។ សូមព្យាយាមម្ដងទៀតនៅពេលក្រោយ ឬបង្កើតប្រកាសលក់ ${fiat_token} ផ្ទាល់ខ្លួន។`,

  // Before somebody uses their wallet for a country's money
  fiat_wallet_verify_phone: 'ផ្ទៀងផ្ទាត់លេខទូរសព្ទរបស់អ្នក',
  // Gives the reason for the phone check, with the currency naming the wallet it opens. It
  // promises a single message, so it fits only where the phone check is the last thing needed.
  fiat_wallet_verify_phone_why: ({ currency }: Values<'currency'>) =>
    `សារទូរសព្ទតែមួយ ហើយអ្នកអាចប្រើកាបូប ${currency} របស់អ្នកបាន។`,
  fiat_wallet_verify_documents: 'ផ្ទៀងផ្ទាត់ដោយឯកសារអត្តសញ្ញាណវិញ',
};
