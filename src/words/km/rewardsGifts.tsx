/*
 * Supplies Khmer texts for invitations, promotional material and the lucky draws, many of them
 * with bold parts, line breaks or a link. Plain sentences are built as strings from Values, while
 * texts with markup are functions that return elements and take Nodes. The difference matters when
 * an entry changes: an element put into a template string would come out as "[object Object]". The
 * numbered lucky draw entries are alternative wordings of three outcomes: a gift, no gift, and an
 * amount too small to take part.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { marketingEmail } from '@/ui/markup/addresses';
import type { rewardsGifts as english } from '../en/rewardsGifts';

/**
 * Entries with markup are functions even when they take no values, so they have to be called to
 * get the text.
 */
export const rewardsGifts: Translated<typeof english> = {
  // Games
  game_unknown: 'រកហ្គេមនេះមិនឃើញទេ',
  game_refused: 'ឥឡូវអ្នកមិនអាចលេងហ្គេមនេះបានទេ។ សូមព្យាយាមម្ដងទៀតនៅពេលក្រោយ។',

  // Inviting friends
  new_referral_terms_2: () => (
    <VText>
      អ្នករកកម្រៃជើងសាបានតែពីមិត្តភក្ដិដែល៖{'\n'} - ទិញកាក់តាម "ទិញពីប្រកាសល្អបំផុត" ឬពីបញ្ជីប្រកាសលើទំព័រ "ទីផ្សារ"{'\n'} -
      ទិញកាក់ដោយប្រើរូបិយប័ណ្ណនៃប្រទេសរបស់គេ តាម "ប្ដូរតាមតម្លៃទីផ្សារ" <VText italic>(គ្មានកម្រៃជើងសាលើ "ប្ដូរតាមតម្លៃរបស់អ្នក")</VText>។
    </VText>
  ),
  rate_app_popup_title: 'អ្នកចូលចិត្ត Vantorix ទេ?',
  rate_app_text: 'ការវាយតម្លៃរបស់អ្នកជួយអ្នកដទៃក្នុងការជ្រើសរើស។ ចំណាយពេលមួយនាទី។',
  rate_app_text_in_za: 'ការវាយតម្លៃរបស់អ្នកជួយអ្នកដទៃនៅអាហ្វ្រិកខាងត្បូងក្នុងការជ្រើសរើស។ ចំណាយពេលមួយនាទី។',
  review_now: 'សរសេរការវាយតម្លៃ',
  // The 200 DOGE and the 40% are written into the sentence and come from no setting. If the offer
  // changes, this text has to be edited by hand.
  referral_reward_description: () => (
    <VText>
      អញ្ជើញមិត្តម្នាក់ឥឡូវ ហើយទទួល <VText bold>200 DOGE ដោយឥតគិតថ្លៃ</VText> និង <VText bold>កម្រៃជើងសាជាង 40% ពេញមួយជីវិត!</VText>
    </VText>
  ),
  // The amount is variable but the target of 2 BTC is fixed in the wording. No spaces surround the
  // bold part, so the amount touches the Khmer words on both sides.
  referral_reward_one_time_at_two_btc: ({ amount }: Nodes<'amount'>) => (
    <VText>
      ទទួល<VText bold>{amount}</VText>ពេលមិត្តអ្នកបានជួញដូរ 2 BTC។
    </VText>
  ),
  // The 20% is fixed text and refers to income from people brought directly or indirectly, so it
  // covers more than the reader's own friends.
  referral_reward_twenty_percent_in_one_year: () => (
    <VText>
      ទទួលភ្លាមៗ <VText bold>20%</VText> នៃចំណូលដែល Vantorix រកបានពីមនុស្សទាំងអស់ ដែលអ្នកបាននាំមកដោយផ្ទាល់ ឬដោយប្រយោល។
    </VText>
  ),
  // The one amount is shown twice, once for the reader and once for the friend, so this text suits
  // only offers with equal shares. The reward is per trade: with "1 USDT" and 10, each side can
  // get 10 USDT from one friend. JSX drops the line break before maxTimes, so no space appears
  // there.
  referral_reward_two_sides: ({ amount, maxTimes }: Nodes<'amount' | 'maxTimes'>) => (
    <VText>
      ទទួលភ្លាមៗ <VText bold>{amount}</VText>សម្រាប់អ្នក និង<VText bold>{amount}</VText>សម្រាប់មិត្តអ្នក រាល់ការជួញដូររបស់គេ ក្នុងចំណោម
      <VText bold>{maxTimes}</VText>លើកដំបូង។
    </VText>
  ),
  // The limit counts for each friend separately: with 10, two friends can bring the bonus 20
  // times. Keep maxTimes equal to the one given to the offer above, because this states its terms.
  referral_terms_two_sides: ({ maxTimes }: Nodes<'maxTimes'>) => (
    <VText>
      អ្នកអាចទទួលរង្វាន់បន្ថែមនេះរហូតដល់<VText bold>លើកទី {maxTimes}</VText>សម្រាប់មិត្តម្នាក់ៗ។ យើងអាចបដិសេធវា បើយើងរកឃើញការប៉ុនប៉ងឆបោក។
    </VText>
  ),
  // Reports a finished sending, so show it after the request succeeds. The address is repeated to
  // let the reader notice a typing mistake.
  invitation_email_sent: ({ email }: Values<'email'>) => `យើងបានផ្ញើការអញ្ជើញរបស់អ្នកទៅ ${email} ហើយ។`,
  // Level 1 is the phone number check. The text has no closing full stop, unlike the full
  // sentences around it, so it can stand as an item in a list of steps.
  what_your_friend_need_to_do_kyc_level_1_description: ({
    requiredTradeVolumeInUsdt,
    days,
  }: Values<'requiredTradeVolumeInUsdt' | 'days'>) =>
    `ផ្ទៀងផ្ទាត់លេខទូរសព្ទ ហើយទិញកាក់ដោយប្រាក់ ឬលក់កាក់យកប្រាក់ តម្លៃយ៉ាងតិច ${requiredTradeVolumeInUsdt} USDT ក្នុងរយៈពេល ${days} ថ្ងៃក្រោយចូលរួម`,
  // Level 2 asks for completed proof of identity. Both levels take the volume as a bare number,
  // since "USDT" follows it in the text.
  what_your_friend_need_to_do_kyc_level_2_description: ({
    requiredTradeVolumeInUsdt,
    days,
  }: Values<'requiredTradeVolumeInUsdt' | 'days'>) =>
    `ផ្ទៀងផ្ទាត់អត្តសញ្ញាណឱ្យបានសម្រេច ហើយទិញកាក់ដោយប្រាក់ ឬលក់កាក់យកប្រាក់ តម្លៃយ៉ាងតិច ${requiredTradeVolumeInUsdt} USDT ក្នុងរយៈពេល ${days} ថ្ងៃក្រោយចូលរួម`,
  // Takes the coin's name without an amount, as a label for a figure shown elsewhere.
  coin_rewards_given: ({ coin }: Values<'coin'>) => `រង្វាន់ ${coin} ដែលបានផ្ដល់`,

  // Distributors
  advertisement_assets_description: () => (
    <VText>
      ឡូហ្គោ និងរូបភាពសម្រាប់ផ្សព្វផ្សាយ Vantorix។ ត្រូវការអ្វីផ្សេង? សូមសរសេរទៅ{' '}
      <ExternalLink href={`mailto:${marketingEmail()}`}>{marketingEmail()}</ExternalLink>។
    </VText>
  ),

  // Lucky draws
  lucky_trade_due_date: ({ campaign_name, due_date }: Values<'campaign_name' | 'due_date'>) =>
    `${campaign_name} បញ្ចប់នៅ ${due_date}`,
  lucky_trade_congrats: 'សូមអបអរសាទរ',
  // First of ten wordings for a win. They take the same two values, so one can replace another
  // without a change in the call. The amount needs its coin, and due_date must be ready to read.
  lucky_trade_coin_gift1: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} នៅក្នុងកាបូបរបស់អ្នកហើយ។ ការចាប់រង្វាន់មានដល់ ${due_date}។`,
  lucky_trade_coin_gift2: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `អ្នកឈ្នះ ${amount}។ វានៅក្នុងកាបូបរបស់អ្នកហើយ។ ការចាប់រង្វាន់មានដល់ ${due_date}។`,
  // The amount is called extra here, and the draw is said to go on until the date. The date is the
  // end of the draw, not a deadline for claiming the gift.
  lucky_trade_coin_gift3: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} បន្ថែម សម្រាប់អ្នកម្នាក់គត់។ ការចាប់រង្វាន់បន្តដល់ ${due_date}។`,
  lucky_trade_coin_gift4: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `ថ្ងៃនេះជាថ្ងៃសំណាងរបស់អ្នក៖ អ្នកឈ្នះ ${amount}។ ការចាប់រង្វាន់បញ្ចប់នៅ ${due_date}។`,
  lucky_trade_coin_gift5: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `ការអរគុណបន្តិចបន្តួចពីយើង៖ ${amount}។ ការចាប់យកកាដូបន្ទាប់មានដល់ ${due_date}។`,
  lucky_trade_coin_gift6: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} បានចូលមកកាបូបរបស់អ្នកហើយ។ ការចាប់រង្វាន់បញ្ចប់នៅ ${due_date}។`,
  // Here the date tells how long friends can still win, so it must lie ahead when the text is
  // shown.
  lucky_trade_coin_gift7: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `អ្នកឈ្នះ ${amount}។ មិត្តភក្ដិក៏អាចឈ្នះបានដែរ រហូតដល់ ${due_date}។`,
  lucky_trade_coin_gift8: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `អ្នកឈ្នះ ${amount}។ ការចាប់រង្វាន់បន្តដល់ ${due_date}។`,
  lucky_trade_coin_gift9: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `អ្នកឈ្នះ ${amount}។ ការចាប់យកកាដូបន្ទាប់មានដល់ ${due_date}។`,
  // Like gift7, it invites friends until the date, but presents the amount as a present from the
  // site.
  lucky_trade_coin_gift10: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `យើងជូនអ្នក៖ ${amount}។ មិត្តភក្ដិក៏អាចឈ្នះបានដែរ រហូតដល់ ${due_date}។`,
  // Wordings for a draw without a gift. Those built as strings take username as plain text, and it
  // is placed in the middle or at the end of a sentence, so an empty name would leave a gap before
  // the full stop.
  lucky_trade_good_luck_next_time1: ({ username }: Values<'username'>) =>
    `លើកនេះគ្មានកាដូទេ ${username}។ ការចាប់រង្វាន់បន្ទាប់ជាឱកាសថ្មី។`,
  lucky_trade_good_luck_next_time3: ({ username }: Values<'username'>) =>
    `លើកនេះគ្មានកាដូទេ ${username}។ លើកក្រោយប្រហែលជាមាន។`,
  lucky_trade_good_luck_next_time4: ({ username }: Values<'username'>) =>
    `លើកនេះមិនទាន់មែន ${username}។ សូមឱ្យសំណាងល្អក្នុងការចាប់រង្វាន់បន្ទាប់។`,
  lucky_trade_good_luck_next_time5: ({ username }: Values<'username'>) =>
    `ថ្ងៃនេះគ្មានកាដូទេ ${username}។ ប្រហែលជាលើកក្រោយ។`,
  lucky_trade_good_luck_next_time6: ({ username }: Values<'username'>) =>
    `លើកនេះកាដូទៅអ្នកដទៃ ${username}។ កាដូបន្ទាប់អាចជារបស់អ្នក។`,
  lucky_trade_good_luck_next_time7: ({ username }: Values<'username'>) =>
    `លើកនេះអ្នកដទៃមានសំណាងជាង ${username}។ លើកក្រោយអាចជាអ្នក។`,
  lucky_trade_good_luck_next_time8: ({ username }: Values<'username'>) =>
    `មិនឈ្នះ ហើយក៏មិនខាតអ្វីដែរ ${username}។ ការចាប់រង្វាន់បន្ទាប់ជាឱកាសមួយទៀត។`,
  lucky_trade_good_luck_next_time9: ({ username }: Values<'username'>) =>
    `ការចាប់រង្វាន់នេះគ្មានអ្វីសម្រាប់អ្នកទេ ${username}។ សូមអរគុណដែលបានមក។`,
  lucky_trade_good_luck_next_time10: ({ username }: Values<'username'>) =>
    `លើកនេះមិនបានកាដូទេ ${username}។ លើកក្រោយអាចបាន។`,
  lucky_trade_good_luck_next_time11: ({ username }: Values<'username'>) =>
    `ថ្ងៃនេះការចាប់រង្វាន់ស្ងាត់បន្តិច ${username}។ សូមសំណាងល្អលើកក្រោយ។`,
  lucky_trade_good_luck_next_time12: ({ username }: Values<'username'>) =>
    `សូមអរគុណដែលបានចូលរួម ${username}។ ជួបគ្នាក្នុងការចាប់រង្វាន់បន្ទាប់។`,
  // The one wording in this group that takes a node, because the name is bold. A caller that
  // treats the numbered texts alike has to cope with an element here and strings elsewhere.
  lucky_trade_good_luck_next_time2: ({ username }: Nodes<'username'>) => (
    <VText>
      សួស្ដី <VText bold>{username}</VText>៖ លើកនេះគ្មានកាដូទេ។ ការចាប់រង្វាន់បន្ទាប់ជាឱកាសមួយទៀត។ #កាដូពីចក្រវាល
    </VText>
  ),
  lucky_trade_good_luck_next_time13: 'លើកនេះគ្មានកាដូទេ។ ការជួញដូរបន្ទាប់របស់អ្នកនឹងចូលរួមម្ដងទៀត។ #កាដូពីចក្រវាល',
  // For amounts below the minimum. The wording includes the limit itself: with 50, a trade of
  // exactly 50 USDT takes part and one of 49 does not. Only this variant of the four names the
  // user.
  lucky_trade_trade_more1: ({ min_volume_usdt, username }: Nodes<'min_volume_usdt' | 'username'>) => (
    <VText>
      <VText bold>{username}</VText> ចក្រវាលចង់ប្រាប់អ្នកថា៖ មានតែចំនួនចាប់ពី <VText bold>{min_volume_usdt} USDT</VText> ឡើងទៅទេ
      ដែលមានវេនក្នុងការចាប់រង្វាន់។ #Pellucor
    </VText>
  ),
  // Needs the minimum alone. USDT stands inside the bold part, so the value must be without a
  // unit.
  lucky_trade_trade_more2: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      ចំនួននេះតូចពេកសម្រាប់ការចាប់រង្វាន់។ ចក្រវាលផ្ដល់កាដូដល់ចំនួនចាប់ពី <VText bold>{min_volume_usdt} USDT</VText> ឡើងទៅ។ #កាដូពីចក្រវាល
    </VText>
  ),
  // Explains that there was no turn in the draw, which differs from having taken part and lost.
  lucky_trade_trade_more3: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      លើកនេះគ្មានវេនក្នុងការចាប់រង្វាន់ទេ។ ចំនួនចាប់ពី <VText bold>{min_volume_usdt} USDT</VText> ឡើងទៅ មានឱកាសឈ្នះអ្វីមួយពិសេស។
      #កាដូពីចក្រវាល
    </VText>
  ),
  // Points to the next trade: one single trade has to reach the minimum, and the gift is put as a
  // possibility and not as a promise.
  lucky_trade_trade_more4: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      ជិតបានហើយ! ជួញដូរលើកក្រោយយ៉ាងតិច <VText bold>{min_volume_usdt} USDT</VText> ហើយកាដូពិសេសអាចជារបស់អ្នក។ #កាដូពីចក្រវាល
    </VText>
  ),
  trade_more_for_more_gift: 'ជួញដូរកាន់តែច្រើន បានកាដូកាន់តែច្រើន',
  reward_center_use: 'ប្រើ',
  reward_center_use_later: 'ប្រើពេលក្រោយ',
};
