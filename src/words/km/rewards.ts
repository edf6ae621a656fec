/*
 * Holds the Khmer wording for invitations, locked money, vouchers, swap cashback and the games
 * page. An entry is either a fixed string or a function that takes an object of named values and
 * returns the finished sentence. The values go into the text as they come: nothing here rounds,
 * converts, formats or checks them. A unit such as USDT or a percent sign therefore belongs either
 * to the sentence or to the value, and the template shows which. The English table is imported as
 * a type, so it shapes this object without being loaded at run time.
 */
import type { Translated, Values } from '@/i18n/table';
import type { rewards as english } from '../en/rewards';

/** Inviting friends, vouchers and gifts. */
export const rewards: Translated<typeof english> = {
  // Inviting friends
  earn_passive: 'អញ្ជើញមិត្តភក្ដិ រកចំណូលជាមួយគ្នា',
  refer_friends_profit_text: 'អ្នកទទួលបានចំណែកពីថ្លៃសេវារបស់យើង ពេលមិត្តភក្ដិទិញកាក់។',
  referral_join_now: 'អញ្ជើញមិត្តភក្ដិ',
  referees_invited: 'មិត្តភក្ដិដែលបានអញ្ជើញ',
  grab_your_reward: 'ទទួលរង្វាន់របស់អ្នក',
  remind_trade: 'រំលឹក',
  invitation_expired: 'ផុតកំណត់',
  referral_ebook_title: 'ការណែនាំសម្រាប់មិត្តភក្ដិរបស់អ្នក',
  referral_ebook_desc: 'វាពន្យល់អំពីកាក់ តាំងពីដំបូង។',
  referral_change_default_link_successfully: 'ចាប់ពីឥឡូវ នេះជាតំណរបស់អ្នក។',
  chat_with_them_now: 'សរសេរទៅគេ',
  referral_share_via_email: 'អញ្ជើញតាមអ៊ីមែល',
  enter_email: 'អ៊ីមែលរបស់មិត្តអ្នក',
  referralCompleted: 'រួចរាល់',
  referral_earn_together: 'អញ្ជើញមិត្តម្នាក់ បានរង្វាន់ម្នាក់មួយ',
  // Speaks to the person who invites. USDT is part of the sentence, so volume has to be a bare
  // number, while forYou and forFriend must bring their own coin. With volume 100 and days 30, the
  // friend has to trade 100 USDT within 30 days, counted from joining and not from the invitation.
  referral_promise_campaign: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `អ្នកទទួលបាន ${forYou} ហើយមិត្តរបស់អ្នកបាន ${forFriend} ពេលមិត្តនោះបានទិញកាក់ដោយប្រាក់ ឬលក់កាក់យកប្រាក់ តម្លៃ ${volume} USDT ក្នុងរយៈពេល ${days} ថ្ងៃក្រោយចូលរួម។`,
  // Adds one condition to the campaign promise: the friend must also verify a phone number.
  // Choosing the wrong variant would promise the reward on other terms than the ones that apply.
  referral_promise_phone_verified: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `អ្នកទទួលបាន ${forYou} ហើយមិត្តរបស់អ្នកបាន ${forFriend} បើមិត្តនោះផ្ទៀងផ្ទាត់លេខទូរសព្ទ ហើយទិញកាក់ដោយប្រាក់ ឬលក់កាក់យកប្រាក់ តម្លៃ ${volume} USDT ក្នុងរយៈពេល ${days} ថ្ងៃក្រោយចូលរួម។`,
  // The extra condition here is proof of identity instead of a phone number. It takes the same
  // four values as the two promises above, so a caller can switch between the three without
  // changing what it passes.
  referral_promise_document_verified: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `អ្នកទទួលបាន ${forYou} ហើយមិត្តរបស់អ្នកបាន ${forFriend} បើមិត្តនោះផ្ទៀងផ្ទាត់អត្តសញ្ញាណ ហើយទិញកាក់ដោយប្រាក់ ឬលក់កាក់យកប្រាក់ តម្លៃ ${volume} USDT ក្នុងរយៈពេល ${days} ថ្ងៃក្រោយចូលរួម។`,
  // The percent sign is in the text, so pass 20 and not "20%", which would print two signs. The
  // share is taken from the fee and not from the traded amount: at 20, a fee of 5 brings the
  // inviter 1.
  referral_promise_share: ({ percentage }: Values<'percentage'>) =>
    `អ្នកទទួលបាន ${percentage}% នៃថ្លៃសេវារបស់យើង ពេលមិត្តដែលអ្នកបានអញ្ជើញទិញកាក់ពីអ្នកដទៃ ឬប្ដូរប្រាក់យកកាក់តាមតម្លៃទីផ្សារ។`,
  referral_link: 'តំណអញ្ជើញរបស់អ្នក',
  referral_share: 'ចែករំលែកតំណខ្ញុំ',
  referral_message: 'មកប្រើ Vantorix ជាមួយខ្ញុំ៖ នៅទីនេះ មនុស្សទិញ និងលក់កាក់ឱ្យគ្នា។',
  // Written as the inviter's own words to a friend, so reward is what the friend gets, the figure
  // that the promises above call forFriend. Passing the inviter's share would mislead the friend.
  referral_message_campaign: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `មកប្រើ Vantorix ជាមួយខ្ញុំ ហើយទទួល ${reward} ពេលអ្នកបានទិញកាក់ដោយប្រាក់ ឬលក់កាក់យកប្រាក់ តម្លៃ ${volume} USDT ក្នុងរយៈពេល ${days} ថ្ងៃក្រោយចូលរួម។`,
  // Names the phone check as well, so that the friend reads the same condition as the inviter does
  // in the matching promise.
  referral_message_phone_verified: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `មកប្រើ Vantorix ជាមួយខ្ញុំ ហើយទទួល ${reward} បើអ្នកផ្ទៀងផ្ទាត់លេខទូរសព្ទ ហើយទិញកាក់ដោយប្រាក់ ឬលក់កាក់យកប្រាក់ តម្លៃ ${volume} USDT ក្នុងរយៈពេល ${days} ថ្ងៃក្រោយចូលរួម។`,
  // The identity variant of the message. Keep its terms in step with the promise for verified
  // documents, since the two describe one deal to two people.
  referral_message_document_verified: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `មកប្រើ Vantorix ជាមួយខ្ញុំ ហើយទទួល ${reward} បើអ្នកផ្ទៀងផ្ទាត់អត្តសញ្ញាណ ហើយទិញកាក់ដោយប្រាក់ ឬលក់កាក់យកប្រាក់ តម្លៃ ${volume} USDT ក្នុងរយៈពេល ${days} ថ្ងៃក្រោយចូលរួម។`,
  referral_inviters: 'អ្នកដែលអញ្ជើញ',
  referral_earned: 'រកបានមកដល់ឥឡូវ',
  referral_verified: 'ក្នុងនោះ បានផ្ទៀងផ្ទាត់អត្តសញ្ញាណ',
  referral_friends_traded: 'មិត្តភក្ដិដែលបាននាំរង្វាន់មក',
  referral_friends_waiting: 'មិត្តភក្ដិដែលអ្នកកំពុងរង់ចាំ',
  // No unit is added, so the amount must arrive with its coin, for example "5 USDT".
  referral_amount_waiting: ({ amount }: Values<'amount'>) => `កំពុងរង់ចាំ៖ ${amount}`,
  // Read by the inviter, so it is the friend who must verify and trade. It says "as required"
  // without naming the check, which lets it serve both phone and identity conditions.
  referral_waiting_referrer: ({ days }: Values<'days'>) =>
    `ជារបស់អ្នក បើមិត្តភក្ដិរបស់អ្នកផ្ទៀងផ្ទាត់តាមការតម្រូវ និងជួញដូរគ្រប់ចំនួន ក្នុងរយៈពេល ${days} ថ្ងៃក្រោយចូលរួម`,
  // The same condition read by the invited person, who has to act personally. Swapping this key
  // with the one above would tell the reader that someone else has to do the work.
  referral_waiting_referee: ({ days }: Values<'days'>) =>
    `ជារបស់អ្នក បើអ្នកផ្ទៀងផ្ទាត់តាមការតម្រូវ និងជួញដូរគ្រប់ចំនួន ក្នុងរយៈពេល ${days} ថ្ងៃក្រោយចូលរួម`,
  referral_show_friends: 'មើលមិត្តភក្ដិខ្ញុំ',
  referral_own_pending: 'មានរង្វាន់កំពុងរង់ចាំអ្នក',
  referral_own_processed: 'អ្នកបានទទួលរង្វាន់ ព្រោះមានមិត្តម្នាក់បានអញ្ជើញអ្នក',
  // Tells the invited person the target and the progress. USDT follows both figures, so with
  // volume 100 and traded 40 it names a target of 100 USDT and 40 USDT so far. The remaining 60 is
  // not worked out.
  referral_own_progress_campaign: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `មិត្តម្នាក់បានអញ្ជើញអ្នក។ វាជារបស់អ្នក ពេលអ្នកបានទិញកាក់ដោយប្រាក់ ឬលក់កាក់យកប្រាក់ តម្លៃ ${volume} USDT ក្នុងរយៈពេល ${days} ថ្ងៃក្រោយចូលរួម។ មកដល់ឥឡូវ៖ ${traded} USDT។`,
  // Has the same target and progress, with proof of identity as a further condition. A full traded
  // volume alone does not earn the reward under this wording.
  referral_own_progress_document_verified: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `មិត្តម្នាក់បានអញ្ជើញអ្នក។ វាជារបស់អ្នក បើអ្នកផ្ទៀងផ្ទាត់អត្តសញ្ញាណ ហើយទិញកាក់ដោយប្រាក់ ឬលក់កាក់យកប្រាក់ តម្លៃ ${volume} USDT ក្នុងរយៈពេល ${days} ថ្ងៃក្រោយចូលរួម។ មកដល់ឥឡូវ៖ ${traded} USDT។`,
  // The phone number variant. Its three values match those of the two progress texts above.
  referral_own_progress_phone_verified: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `មិត្តម្នាក់បានអញ្ជើញអ្នក។ វាជារបស់អ្នក បើអ្នកផ្ទៀងផ្ទាត់លេខទូរសព្ទ ហើយទិញកាក់ដោយប្រាក់ ឬលក់កាក់យកប្រាក់ តម្លៃ ${volume} USDT ក្នុងរយៈពេល ${days} ថ្ងៃក្រោយចូលរួម។ មកដល់ឥឡូវ៖ ${traded} USDT។`,
  referral_swaps_count: 'ការប្ដូរកាក់ក៏អាចរាប់បញ្ចូលបានដែរ។',
  referral_how: 'របៀបដំណើរការ',
  referral_step_share: 'ចែករំលែកតំណរបស់អ្នក',
  referral_step_share_text: 'ផ្ញើវាទៅមិត្តភក្ដិ ឬឱ្យគេស្កេនកូដ QR របស់វា។',
  referral_step_join: 'មិត្តម្នាក់ចូលរួម',
  referral_step_join_text: 'គេបង្កើតគណនីតាមតំណរបស់អ្នក ហើយទិញកាក់។',
  referral_step_trade: 'មិត្តម្នាក់ចូលរួម ហើយជួញដូរ',
  referral_step_reward: 'រង្វាន់ចូលកាបូបរបស់អ្នក',
  // The number stands after a colon, so one wording fits 0, 1 and 12 friends without a plural
  // form.
  referral_link_friends: ({ count }: Values<'count'>) => `មិត្តភក្ដិដែលបានមក៖ ${count}`,
  referral_link_default: 'កំពុងប្រើ',
  referral_link_make_default: 'ប្រើតំណនេះ',
  referral_tier_1: 'មិត្តភក្ដិខ្ញុំ',
  referral_tier_2: 'មិត្តរបស់មិត្តភក្ដិ',
  // The date is inserted as it is, so it must already be in the form the reader should see.
  referral_joined: ({ date }: Values<'date'>) => `ចូលរួម ${date}`,
  referral_no_friends: 'មិនទាន់មានមិត្តភក្ដិនៅទីនេះទេ។ ដើម្បីអញ្ជើញគេ សូមចែករំលែកតំណរបស់អ្នក។',
  referral_no_friends_here: 'គ្មានមិត្តភក្ដិនៅទីនេះទេ។',
  // This is the amount traded, not the reward earned from it, and it needs its own unit.
  referral_traded: ({ amount }: Values<'amount'>) => `បានជួញដូរ៖ ${amount}`,
  referral_tab_all: 'ទាំងអស់',
  referral_tab_pending: 'កំពុងរង់ចាំ',
  referral_tab_processed: 'រួចរាល់',
  referral_tab_expired: 'ផុតកំណត់',
  // Says that the reminder has already gone out, so it belongs after a successful request and not
  // before it.
  referral_reminded: ({ username }: Values<'username'>) => `យើងបានរំលឹក ${username} ហើយ។`,

  // Money that is still locked. The amount stands above these.
  frozen_title: ({ coin }: Values<'coin'>) => `${coin} ដែលចាក់សោ`,
  frozen_explanation: 'ចំនួននីមួយៗរង់ចាំអ្វី ហើយពេលណាវាលែងចាក់សោ។',
  frozen_none: 'គ្មានអ្វីចាក់សោទេ។',
  frozen_see_details: 'មើលលម្អិត',
  frozen_for_trade: 'ក្នុងការជួញដូរ រហូតដល់វារួចរាល់ ឬបោះបង់',
  frozen_for_withdrawal: 'ក្នុងការដក រហូតដល់វាចេញ ឬបោះបង់',
  frozen_for_order: 'ក្នុងការបញ្ជាប្ដូរកាក់ រហូតដល់វារួចរាល់ ឬបោះបង់',
  frozen_for_investment: 'ជាទ្រព្យធានាសម្រាប់កម្ចី ឬកំពុងចូលក្នុងការវិនិយោគ ឬកម្ចី',
  frozen_for_mission: 'ទុកសម្រាប់បេសកកម្មរបស់អ្នក រហូតដល់វារួចរាល់ លុប ឬបញ្ចប់',
  frozen_for_payment: 'ក្នុងការទូទាត់ដែលកំពុងដំណើរការ',
  frozen_for_gift: 'ក្នុងកាដូដែលមិនទាន់មានអ្នកទទួល',
  frozen_for_other: 'ទុកសម្រាប់អ្វីមួយដែលកំពុងដំណើរការ',
  frozen_deposit_unproved: 'ក្នុងការដាក់ប្រាក់ រហូតដល់មានការបញ្ជាក់ថាគណនីធនាគារជារបស់អ្នក',
  amount_kovra_locked_on_blockchain: 'ចាក់សោលើបណ្ដាញ',
  kovra_frozen_description: 'មុនដំបូង មិត្តភក្ដិរបស់អ្នកត្រូវផ្ទៀងផ្ទាត់អត្តសញ្ញាណ។',
  pending_referrer_give_away_amount: 'ជារបស់អ្នក ពេលមិត្តភក្ដិរបស់អ្នកបានផ្ទៀងផ្ទាត់អត្តសញ្ញាណភ្លាម',
  // Counts the friends who still have to prove their identity, so the number falls as they finish.
  referred_friends_without_document_verification: ({ count }: Values<'count'>) =>
    `មិត្តភក្ដិដែលនៅត្រូវផ្ទៀងផ្ទាត់អត្តសញ្ញាណ៖ ${count}`,
  pending_fiat_withdrawal_amount: 'ក្នុងការដក រហូតដល់វាចេញ ឬបោះបង់',
  coin_amount_locked_profit_share: 'រង្វាន់បន្ថែមរបស់អ្នក ពេលអ្នកបានជួញដូរលើកដំបូង',
  // For the reader who joined through a friend: the conditions fall on the reader. Only the coin's
  // name goes in, because the amount stands apart from this text.
  coin_amount_locked_reward_as_refereree: ({ coin, days }: Values<'coin' | 'days'>) =>
    `រង្វាន់ ${coin} របស់អ្នក សម្រាប់ការចូលរួមតាមមិត្តម្នាក់ បើអ្នកផ្ទៀងផ្ទាត់តាមការតម្រូវ និងជួញដូរគ្រប់ចំនួន ក្នុងរយៈពេល ${days} ថ្ងៃក្រោយចូលរួម`,
  // For the reader who invited others: here the friends must meet the conditions. The days run
  // from when they joined.
  coin_amount_locked_reward_as_referrer: ({ coin, days }: Values<'coin' | 'days'>) =>
    `រង្វាន់ ${coin} របស់អ្នក សម្រាប់ការអញ្ជើញមិត្តភក្ដិ បើគេផ្ទៀងផ្ទាត់តាមការតម្រូវ និងជួញដូរគ្រប់ចំនួន ក្នុងរយៈពេល ${days} ថ្ងៃក្រោយចូលរួម`,

  // How to get a reward
  how_to_get_your_reward: 'របៀបទទួលរង្វាន់របស់អ្នក',
  verify_your_document: 'ផ្ទៀងផ្ទាត់អត្តសញ្ញាណ',
  verify_your_phone_number: 'ផ្ទៀងផ្ទាត់លេខទូរសព្ទ',
  successful_setup_profile: 'រួចរាល់។',
  please_verify_document: 'ត្រូវការពេលប៉ុន្មាននាទី និងឯកសារអត្តសញ្ញាណរបស់អ្នក។',
  reward_documents_in_review: 'យើងនៅតែកំពុងពិនិត្យឯកសាររបស់អ្នក។',
  reward_documents_refused: 'យើងមិនអាចទទួលឯកសារថ្មីពីអ្នកបានទៀតទេ។',
  please_verify_phone: 'យើងផ្ញើកូដទៅអ្នក។',
  buy_sell_swap_crypto_fiat: 'ទិញកាក់ដោយប្រាក់ ឬលក់កាក់យកប្រាក់',
  buy_sell_swap_cryptocurrency: 'ទិញ លក់ ឬប្ដូរកាក់',
  landing_buy_now: 'ទិញ',
  landing_sell_now: 'លក់',
  landing_swap_now: 'ប្ដូរ',
  // The wording is "at least", so with a value of 100, a total of exactly 100 USDT is enough.
  // Several trades may add up to it.
  buy_or_sell_total_value: ({ value }: Values<'value'>) => `ជួញដូរសរុបយ៉ាងតិច ${value} USDT។`,
  // Narrows the total to trades between coins and the one currency named by fiat, so swaps from
  // coin to coin fall outside this wording. The threshold is still in USDT, whatever the currency.
  buy_or_sell_total_value_with_fiat: ({ value, fiat }: Values<'value' | 'fiat'>) =>
    `ជួញដូរសរុបយ៉ាងតិច ${value} USDT រវាងកាក់ និង ${fiat}។`,
  // The value is called day here, in the singular, while the other deadlines take days. The key
  // has to match, or the number would be printed as undefined.
  qualified_trade_volume_within_days: ({ day }: Values<'day'>) => `យើងរាប់តែការជួញដូរក្នុងរយៈពេល ${day} ថ្ងៃក្រោយចូលរួម។`,
  // Takes one ready string, so the caller joins the pairs and chooses the separator between them.
  swap_coin_pairs_not_count: ({ pairs }: Values<'pairs'>) => `ការប្ដូរក្នុងគូកាក់ទាំងនេះមិនរាប់ទេ៖ ${pairs}។`,
  // Puts a number behind the same words as referral_friends_waiting. Change both together to keep
  // the label and the count alike.
  wait_for_friends: ({ count }: Values<'count'>) => `មិត្តភក្ដិដែលអ្នកកំពុងរង់ចាំ៖ ${count}`,
  // Level 1 means a verified phone number in this text. The deadline opens the sentence, so days
  // is used before value even though it is passed second.
  they_need_to_kyc_level_1_and_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `ក្នុងរយៈពេល ${days} ថ្ងៃក្រោយចូលរួម ម្នាក់ៗត្រូវផ្ទៀងផ្ទាត់លេខទូរសព្ទ ហើយទិញកាក់ដោយប្រាក់ ឬលក់កាក់យកប្រាក់ តម្លៃ ${value} USDT។`,
  // Level 2 means proven identity. The trade and the deadline are worded as for level 1, so the
  // check is the sole difference.
  they_need_to_kyc_level_2_and_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `ក្នុងរយៈពេល ${days} ថ្ងៃក្រោយចូលរួម ម្នាក់ៗត្រូវផ្ទៀងផ្ទាត់អត្តសញ្ញាណ ហើយទិញកាក់ដោយប្រាក់ ឬលក់កាក់យកប្រាក់ តម្លៃ ${value} USDT។`,
  // For rewards without a check: trading within the days is the whole condition.
  they_need_to_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `ក្នុងរយៈពេល ${days} ថ្ងៃក្រោយចូលរួម ម្នាក់ៗត្រូវទិញកាក់ដោយប្រាក់ ឬលក់កាក់យកប្រាក់ តម្លៃ ${value} USDT។`,
  get_free_coin: ({ coin }: Values<'coin'>) => `ទទួល ${coin} របស់អ្នក`,
  // The order matters: own is the reader's share and other the friend's, and swapping them still
  // gives a sensible sentence with the wrong promise.
  get_amount_of_dollar_in_coin_for_both: ({ own, other }: Values<'own' | 'other'>) =>
    `${own} សម្រាប់អ្នក និង ${other} សម្រាប់មិត្តអ្នក`,
  first_trade_bonus_trade: 'ជួញដូរលើកដំបូង',
  first_trade_bonus_paid: 'រង្វាន់បន្ថែមចូលកាបូបរបស់អ្នក',
  // The amount is a ceiling. With 10 and "20 USDT", a trade of 150 USDT brings 15, while one of
  // 500 would bring 50 and is held at 20.
  first_trade_bonus_share: ({ percentage, amount }: Values<'percentage' | 'amount'>) =>
    `${percentage}% នៃចំនួនដែលអ្នកបានជួញដូរ រហូតដល់ ${amount}`,
  // For places that show the ceiling alone, without the percentage behind it.
  first_trade_bonus_up_to: ({ amount }: Values<'amount'>) => `រហូតដល់ ${amount}`,

  // Vouchers
  reward_center_description: 'ប័ណ្ណរង្វាន់របស់អ្នក និងអ្វីដែលអ្នកទទួលបានពីវា។',
  reward_center_list: 'ប័ណ្ណរង្វាន់របស់អ្នក',
  reward_center_valid: 'ប្រើបាន',
  reward_center_expired: 'បានបញ្ចប់',
  reward_center_placeholder: 'កូដប័ណ្ណរង្វាន់',
  apply: 'បន្ថែម',
  reward_center_use_now: 'ប្រើវា',
  reward_center_exp: 'ប្រើបានដល់',
  valid_from: 'ប្រើបានចាប់ពី',
  // Combines a minimum, a rate and a ceiling. With least "100 USDT", percentage 5 and most "10
  // USDT", a swap of 100 returns 5, one of 400 returns 10 instead of 20, and one of 99 returns
  // nothing.
  reward_center_cashback: ({ percentage, least, most }: Values<'percentage' | 'least' | 'most'>) =>
    `ប្ដូរកាក់យ៉ាងតិច ${least} អ្នកបានប្រាក់បង្វិលជូន ${percentage}% តែមិនលើស ${most}។`,
  // Says what the voucher will add to the wallet, so it fits before the voucher is used.
  reward_center_brings: ({ amount }: Values<'amount'>) => `${amount} សម្រាប់កាបូបរបស់អ្នក។`,
  // The counterpart for afterwards: it states that the money is already in the wallet.
  reward_center_brought: ({ amount }: Values<'amount'>) => `${amount} នៅក្នុងកាបូបរបស់អ្នកហើយ។`,
  reward_center_used: 'អ្នកបានប្រើប័ណ្ណរង្វាន់នេះរួចហើយ។',
  reward_center_lapsed: 'ប័ណ្ណរង្វាន់នេះផុតកំណត់ហើយ។',
  // The title comes last, after a colon, so it can be of any length or language without disturbing
  // the Khmer sentence.
  reward_center_added: ({ title }: Values<'title'>) => `បានបន្ថែមក្នុងប័ណ្ណរង្វាន់របស់អ្នក៖ ${title}`,
  reward_center_voucher: 'ប័ណ្ណរង្វាន់របស់អ្នក',
  reward_center_none: 'មិនទាន់មានប័ណ្ណរង្វាន់ទេ។ បើអ្នកមានកូដ សូមបន្ថែមវាខាងលើ។',
  reward_center_none_expired: 'គ្មានប័ណ្ណរង្វាន់ដែលប្រើរួច ឬផុតកំណត់ទេ។',

  // Cashback of swaps
  cashback_promise: ({ percentage, least }: Values<'percentage' | 'least'>) =>
    `បង្វិលជូន ${percentage}% លើការប្ដូរកាក់ម្ដងៗយ៉ាងតិច ${least} ដរាបណានៅមានសល់។`,
  // Belongs with the promise above, which holds only while something is left. The amount is what
  // remains, not what has been paid out.
  cashback_left: ({ amount }: Values<'amount'>) => `នៅសល់ឥឡូវ៖ ${amount}។`,
  // The sentence adds its own full stop, so the date must not bring one.
  cashback_until: ({ date }: Values<'date'>) => `បញ្ចប់នៅ ${date}។`,

  // Games
  ongoing: 'កំពុងដំណើរការ',
  upcoming: 'ឆាប់ៗនេះ',
  ended: 'បានបញ្ចប់',
  gamehub_none: 'ឥឡូវគ្មានហ្គេមទេ។ សូមត្រឡប់មកវិញឆាប់ៗ។',
  gamehub_list: 'ហ្គេម',
  cano_h1_gamehub: 'មជ្ឈមណ្ឌលហ្គេម',
  gamehub_description: 'ហ្គេមតូចៗសម្រាប់ពេលសម្រាកខ្លី។',
};
