/*
 * Holds the Lao wording for friend referrals, locked balances, reward steps, vouchers, swap
 * cashback and games. Fixed sentences are plain strings. Those with changing parts are functions
 * that take one object of named values and return a finished string. Nothing is formatted, rounded
 * or counted here, so numbers, dates and coin amounts must arrive ready to show. The table is
 * typed from the English one, which is imported as a type only and so is not loaded at run time
 * through this import.
 */
import type { Translated, Values } from '@/i18n/table';
import type { rewards as english } from '../en/rewards';

/** Inviting friends, vouchers and gifts. */
export const rewards: Translated<typeof english> = {
  // Inviting friends
  earn_passive: 'ຊວນໝູ່, ໄດ້ລາຍໄດ້ນຳກັນ',
  refer_friends_profit_text: 'ເມື່ອໝູ່ຂອງທ່ານຊື້ຫຼຽນ, ທ່ານໄດ້ສ່ວນແບ່ງຈາກຄ່າທຳນຽມຂອງພວກເຮົາ.',
  referral_join_now: 'ຊວນໝູ່',
  referees_invited: 'ໝູ່ທີ່ຊວນມາ',
  grab_your_reward: 'ຮັບລາງວັນຂອງທ່ານ',
  remind_trade: 'ເຕືອນ',
  invitation_expired: 'ໝົດອາຍຸ',
  referral_ebook_title: 'ຄູ່ມືສຳລັບໝູ່ຂອງທ່ານ',
  referral_ebook_desc: 'ມັນອະທິບາຍກ່ຽວກັບຫຼຽນຕັ້ງແຕ່ຕົ້ນ.',
  referral_change_default_link_successfully: 'ຈາກນີ້ໄປ ນີ້ແມ່ນລິ້ງຂອງທ່ານ.',
  chat_with_them_now: 'ຂຽນຫາໝູ່',
  referral_share_via_email: 'ຊວນທາງອີເມວ',
  enter_email: 'ອີເມວຂອງໝູ່',
  referralCompleted: 'ສຳເລັດ',
  referral_earn_together: 'ຊວນໝູ່ມາ, ໄດ້ລາງວັນທັງສອງຄົນ',
  // The three referral_promise entries with a volume share one frame and differ in the condition
  // put on the friend; this one asks for trading alone. forYou and forFriend must carry their own
  // coin, while volume is a bare number because USDT is in the sentence. With '5 USDT', '3 USDT',
  // 100 and 30, the inviter reads 5 USDT for themselves, 3 USDT for the friend, after 100 USDT of
  // trades within 30 days of signing up.
  referral_promise_campaign: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `ທ່ານໄດ້ ${forYou} ແລະ ໝູ່ຂອງທ່ານໄດ້ ${forFriend} ເມື່ອໝູ່ຊື້ຂາຍຫຼຽນດ້ວຍເງິນ ມູນຄ່າຮອດ ${volume} USDT ພາຍໃນ ${days} ມື້ຫຼັງຈາກສະໝັກ.`,
  // Adds a confirmed phone number to the trading condition. Both must be met, so this text fits
  // only campaigns that stop at the phone check.
  referral_promise_phone_verified: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `ທ່ານໄດ້ ${forYou} ແລະ ໝູ່ຂອງທ່ານໄດ້ ${forFriend} ຖ້າໝູ່ຢືນຢັນເບີໂທ ແລະ ຊື້ຂາຍຫຼຽນດ້ວຍເງິນ ມູນຄ່າຮອດ ${volume} USDT ພາຍໃນ ${days} ມື້ຫຼັງຈາກສະໝັກ.`,
  // Same frame again, but the friend has to prove their identity instead of confirming a phone
  // number.
  referral_promise_document_verified: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `ທ່ານໄດ້ ${forYou} ແລະ ໝູ່ຂອງທ່ານໄດ້ ${forFriend} ຖ້າໝູ່ຢືນຢັນຕົວຕົນ ແລະ ຊື້ຂາຍຫຼຽນດ້ວຍເງິນ ມູນຄ່າຮອດ ${volume} USDT ພາຍໃນ ${days} ມື້ຫຼັງຈາກສະໝັກ.`,
  // The percent sign is in the text, so pass 20 for 20%, not 0.2 or '20%'. The share is of the
  // fee, not of the amount the friend trades.
  referral_promise_share: ({ percentage }: Values<'percentage'>) =>
    `ທ່ານໄດ້ ${percentage}% ຂອງຄ່າທຳນຽມພວກເຮົາ ເມື່ອໝູ່ທີ່ທ່ານຊວນຊື້ຫຼຽນຈາກຄົນອື່ນ, ຫຼື ແລກເງິນເປັນຫຼຽນຕາມລາຄາຕະຫຼາດ.`,
  referral_link: 'ລິ້ງຊວນໝູ່ຂອງທ່ານ',
  referral_share: 'ແຊຣ໌ລິ້ງຂອງຂ້ອຍ',
  referral_message: 'ມາ Vantorix ນຳຂ້ອຍ: ຢູ່ນີ້ຄົນຊື້ ແລະ ຂາຍຫຼຽນໃຫ້ກັນ.',
  // Written in the inviter's voice and read by the friend, so reward is the friend's part, the one
  // called forFriend in the promises above. Passing the inviter's part would promise the friend
  // the wrong amount.
  referral_message_campaign: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `ມາ Vantorix ນຳຂ້ອຍ ແລ້ວຮັບ ${reward} ເມື່ອຊື້ຂາຍຫຼຽນດ້ວຍເງິນ ມູນຄ່າຮອດ ${volume} USDT ພາຍໃນ ${days} ມື້ຫຼັງຈາກສະໝັກ.`,
  // Counterpart of referral_promise_phone_verified; choose both by the same campaign condition, or
  // inviter and friend are told different rules.
  referral_message_phone_verified: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `ມາ Vantorix ນຳຂ້ອຍ ແລ້ວຮັບ ${reward} ຖ້າຢືນຢັນເບີໂທ ແລະ ຊື້ຂາຍຫຼຽນດ້ວຍເງິນ ມູນຄ່າຮອດ ${volume} USDT ພາຍໃນ ${days} ມື້ຫຼັງຈາກສະໝັກ.`,
  // Counterpart of referral_promise_document_verified, with the identity check as the extra
  // condition.
  referral_message_document_verified: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `ມາ Vantorix ນຳຂ້ອຍ ແລ້ວຮັບ ${reward} ຖ້າຢືນຢັນຕົວຕົນ ແລະ ຊື້ຂາຍຫຼຽນດ້ວຍເງິນ ມູນຄ່າຮອດ ${volume} USDT ພາຍໃນ ${days} ມື້ຫຼັງຈາກສະໝັກ.`,
  referral_inviters: 'ຄົນທີ່ຊວນໝູ່',
  referral_earned: 'ໄດ້ແລ້ວ',
  referral_verified: 'ໃນນັ້ນ, ຢືນຢັນຕົວຕົນແລ້ວ',
  referral_friends_traded: 'ໝູ່ທີ່ນຳລາງວັນມາໃຫ້',
  referral_friends_waiting: 'ໝູ່ທີ່ທ່ານກຳລັງລໍຖ້າ',
  // No unit is added after the amount, so it has to include its coin.
  referral_amount_waiting: ({ amount }: Values<'amount'>) => `ລໍຖ້າ: ${amount}`,
  // Shown to the inviter: the friend is the one who must verify and trade. The next entry has the
  // same deadline but tells the invited person to act, so mixing them up would send the wrong
  // person to do the work.
  referral_waiting_referrer: ({ days }: Values<'days'>) =>
    `ເປັນຂອງທ່ານຖ້າໝູ່ຢືນຢັນຂໍ້ມູນ ແລະ ຊື້ຂາຍຄົບຕາມທີ່ກຳນົດພາຍໃນ ${days} ມື້ຫຼັງຈາກສະໝັກ`,
  // Here the reader is the invited friend, and the days count from their own sign-up.
  referral_waiting_referee: ({ days }: Values<'days'>) =>
    `ເປັນຂອງທ່ານຖ້າທ່ານຢືນຢັນຂໍ້ມູນ ແລະ ຊື້ຂາຍຄົບຕາມທີ່ກຳນົດພາຍໃນ ${days} ມື້ຫຼັງຈາກສະໝັກ`,
  referral_show_friends: 'ເບິ່ງໝູ່ຂອງຂ້ອຍ',
  referral_own_pending: 'ມີລາງວັນກຳລັງລໍຖ້າທ່ານ',
  referral_own_processed: 'ທ່ານໄດ້ຮັບລາງວັນແລ້ວ, ເພາະໝູ່ຊວນທ່ານມາ',
  // traded is the total reached so far, not what is left, and nothing is subtracted here. With
  // volume 100, days 30 and traded 40, the text asks for 100 USDT within 30 days and ends with 40
  // USDT so far. Both figures come without a unit.
  referral_own_progress_campaign: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `ໝູ່ຊວນທ່ານມາ. ລາງວັນເປັນຂອງທ່ານເມື່ອຊື້ຂາຍຫຼຽນດ້ວຍເງິນ ມູນຄ່າຮອດ ${volume} USDT ພາຍໃນ ${days} ມື້ຫຼັງຈາກສະໝັກ. ຮອດຕອນນີ້: ${traded} USDT.`,
  // Progress text for campaigns that also need an identity check. It states the condition but not
  // whether the reader has already met it.
  referral_own_progress_document_verified: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `ໝູ່ຊວນທ່ານມາ. ລາງວັນເປັນຂອງທ່ານຖ້າຢືນຢັນຕົວຕົນ ແລະ ຊື້ຂາຍຫຼຽນດ້ວຍເງິນ ມູນຄ່າຮອດ ${volume} USDT ພາຍໃນ ${days} ມື້ຫຼັງຈາກສະໝັກ. ຮອດຕອນນີ້: ${traded} USDT.`,
  // Same progress text with the phone check as the extra condition.
  referral_own_progress_phone_verified: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `ໝູ່ຊວນທ່ານມາ. ລາງວັນເປັນຂອງທ່ານຖ້າຢືນຢັນເບີໂທ ແລະ ຊື້ຂາຍຫຼຽນດ້ວຍເງິນ ມູນຄ່າຮອດ ${volume} USDT ພາຍໃນ ${days} ມື້ຫຼັງຈາກສະໝັກ. ຮອດຕອນນີ້: ${traded} USDT.`,
  referral_swaps_count: 'ການແລກຫຼຽນກໍອາດນັບລວມນຳ.',
  referral_how: 'ເຮັດແນວໃດ',
  referral_step_share: 'ແຊຣ໌ລິ້ງຂອງທ່ານ',
  referral_step_share_text: 'ສົ່ງໃຫ້ໝູ່, ຫຼື ໃຫ້ໝູ່ສະແກນລະຫັດ QR.',
  referral_step_join: 'ໝູ່ຂອງທ່ານສະໝັກ',
  referral_step_join_text: 'ໝູ່ສ້າງບັນຊີຜ່ານລິ້ງຂອງທ່ານ ແລ້ວຊື້ຫຼຽນ.',
  referral_step_trade: 'ໝູ່ຂອງທ່ານສະໝັກ ແລະ ຊື້ຂາຍ',
  referral_step_reward: 'ລາງວັນເຂົ້າກະເປົາເງິນຂອງທ່ານ',
  // The number follows a colon, so the wording stays the same for 0, 1 or many and needs no plural
  // forms.
  referral_link_friends: ({ count }: Values<'count'>) => `ໝູ່ທີ່ມາ: ${count}`,
  referral_link_default: 'ໃຊ້ຢູ່',
  referral_link_make_default: 'ໃຊ້ລິ້ງນີ້',
  referral_tier_1: 'ໝູ່ຂອງຂ້ອຍ',
  referral_tier_2: 'ໝູ່ຂອງໝູ່',
  // Expects a date already turned into text. A raw Date object would be printed in JavaScript's
  // long default form, in English.
  referral_joined: ({ date }: Values<'date'>) => `ສະໝັກເມື່ອ ${date}`,
  referral_no_friends: 'ຍັງບໍ່ມີໝູ່ຢູ່ນີ້. ແຊຣ໌ລິ້ງຂອງທ່ານເພື່ອຊວນໝູ່.',
  referral_no_friends_here: 'ບໍ່ມີໝູ່ຢູ່ນີ້.',
  // Unlike traded in the progress texts, this amount gets no USDT after it and must bring its own
  // unit.
  referral_traded: ({ amount }: Values<'amount'>) => `ຊື້ຂາຍແລ້ວ: ${amount}`,
  referral_tab_all: 'ທັງໝົດ',
  referral_tab_pending: 'ລໍຖ້າ',
  referral_tab_processed: 'ສຳເລັດ',
  referral_tab_expired: 'ໝົດອາຍຸ',
  referral_reminded: ({ username }: Values<'username'>) => `ພວກເຮົາເຕືອນ ${username} ແລ້ວ.`,

  // Money that is still locked. The amount stands above these.
  frozen_title: ({ coin }: Values<'coin'>) => `${coin} ທີ່ລັອກໄວ້`,
  frozen_explanation: 'ແຕ່ລະຈຳນວນລໍຖ້າຫຍັງ, ແລະ ເຮັດແນວໃດຈຶ່ງໃຊ້ໄດ້.',
  frozen_none: 'ບໍ່ມີຫຍັງຖືກລັອກໄວ້.',
  frozen_see_details: 'ເບິ່ງລາຍລະອຽດ',
  frozen_for_trade: 'ໃນການຊື້ຂາຍ, ຈົນກວ່າຈະສຳເລັດ ຫຼື ຍົກເລີກ',
  frozen_for_withdrawal: 'ໃນການຖອນ, ຈົນກວ່າຈະສົ່ງອອກ ຫຼື ຍົກເລີກ',
  frozen_for_order: 'ໃນຄຳສັ່ງແລກ, ຈົນກວ່າຈະແລກຄົບ ຫຼື ຍົກເລີກ',
  frozen_for_investment: 'ຫຼັກຊັບຄ້ຳປະກັນເງິນກູ້, ຫຼື ກຳລັງເຂົ້າການລົງທຶນ ຫຼື ເງິນກູ້',
  frozen_for_mission: 'ເກັບໄວ້ສຳລັບພາລະກິດຂອງທ່ານ, ຈົນກວ່າຈະສຳເລັດ, ລຶບ ຫຼື ຈົບ',
  frozen_for_payment: 'ໃນການຊຳລະເງິນທີ່ກຳລັງເຮັດຢູ່',
  frozen_for_gift: 'ໃນຂອງຂວັນທີ່ຍັງບໍ່ມີໃຜຮັບ',
  frozen_for_other: 'ເກັບໄວ້ສຳລັບບາງຢ່າງທີ່ຍັງບໍ່ທັນແລ້ວ',
  frozen_deposit_unproved: 'ໃນການຝາກ, ຈົນກວ່າຈະພິສູດໄດ້ວ່າບັນຊີທະນາຄານເປັນຂອງທ່ານ',
  amount_kovra_locked_on_blockchain: 'ລັອກໄວ້ໃນບລັອກເຊນ',
  kovra_frozen_description: 'ໝູ່ຂອງທ່ານຕ້ອງຢືນຢັນຕົວຕົນກ່ອນ.',
  pending_referrer_give_away_amount: 'ເປັນຂອງທ່ານທັນທີທີ່ໝູ່ຂອງທ່ານຢືນຢັນຕົວຕົນ',
  referred_friends_without_document_verification: ({ count }: Values<'count'>) => `ໝູ່ທີ່ຍັງຕ້ອງຢືນຢັນຕົວຕົນ: ${count}`,
  pending_fiat_withdrawal_amount: 'ໃນການຖອນ, ຈົນກວ່າຈະສົ່ງອອກ ຫຼື ຍົກເລີກ',
  coin_amount_locked_profit_share: 'ໂບນັດຂອງທ່ານ, ເມື່ອຊື້ຂາຍຄັ້ງທຳອິດແລ້ວ',
  // For the person who joined through a friend. coin is only the name, since the amount is
  // displayed above the text.
  coin_amount_locked_reward_as_refereree: ({ coin, days }: Values<'coin' | 'days'>) =>
    `ລາງວັນ ${coin} ທີ່ທ່ານຈະໄດ້ຈາກການສະໝັກຜ່ານໝູ່, ຖ້າທ່ານຢືນຢັນຂໍ້ມູນ ແລະ ຊື້ຂາຍຄົບຕາມທີ່ກຳນົດພາຍໃນ ${days} ມື້ຫຼັງຈາກສະໝັກ`,
  // For the inviter; the friend has to meet the conditions, but the reward described is the
  // reader's.
  coin_amount_locked_reward_as_referrer: ({ coin, days }: Values<'coin' | 'days'>) =>
    `ລາງວັນ ${coin} ທີ່ທ່ານຈະໄດ້ຈາກການຊວນໝູ່, ຖ້າໝູ່ຢືນຢັນຂໍ້ມູນ ແລະ ຊື້ຂາຍຄົບຕາມທີ່ກຳນົດພາຍໃນ ${days} ມື້ຫຼັງຈາກສະໝັກ`,

  // How to get a reward
  how_to_get_your_reward: 'ວິທີຮັບລາງວັນຂອງທ່ານ',
  verify_your_document: 'ຢືນຢັນຕົວຕົນ',
  verify_your_phone_number: 'ຢືນຢັນເບີໂທຂອງທ່ານ',
  successful_setup_profile: 'ສຳເລັດແລ້ວ.',
  please_verify_document: 'ໃຊ້ເວລາບໍ່ເທົ່າໃດນາທີ ແລະ ເອກະສານປະຈຳຕົວຂອງທ່ານ.',
  reward_documents_in_review: 'ພວກເຮົາຍັງກວດເອກະສານຂອງທ່ານຢູ່.',
  reward_documents_refused: 'ພວກເຮົາຮັບເອກະສານໃໝ່ຈາກທ່ານບໍ່ໄດ້ແລ້ວ.',
  please_verify_phone: 'ພວກເຮົາສົ່ງລະຫັດໃຫ້ທ່ານ.',
  buy_sell_swap_crypto_fiat: 'ຊື້ ຫຼື ຂາຍຫຼຽນກັບເງິນ',
  buy_sell_swap_cryptocurrency: 'ຊື້, ຂາຍ ຫຼື ແລກຫຼຽນ',
  landing_buy_now: 'ຊື້',
  landing_sell_now: 'ຂາຍ',
  landing_swap_now: 'ແລກ',
  // States a minimum, so reaching exactly the value is enough: with 100, trades adding up to 100
  // USDT qualify.
  buy_or_sell_total_value: ({ value }: Values<'value'>) => `ຊື້ຂາຍລວມຢ່າງໜ້ອຍ ${value} USDT.`,
  // Narrows the previous rule to trades between coins and one named currency. The threshold is
  // still in USDT, whatever fiat is.
  buy_or_sell_total_value_with_fiat: ({ value, fiat }: Values<'value' | 'fiat'>) =>
    `ຊື້ຂາຍລວມຢ່າງໜ້ອຍ ${value} USDT, ລະຫວ່າງຫຼຽນກັບ ${fiat}.`,
  // The value is called day here, while the neighbouring sentences use days.
  qualified_trade_volume_within_days: ({ day }: Values<'day'>) => `ນັບສະເພາະການຊື້ຂາຍພາຍໃນ ${day} ມື້ຫຼັງຈາກສະໝັກ.`,
  // pairs goes in as one piece of text, so join the list beforehand; a raw array would come out
  // with commas and no spaces. It needs at least one pair, or nothing stands between the colon and
  // the full stop.
  swap_coin_pairs_not_count: ({ pairs }: Values<'pairs'>) => `ບໍ່ນັບການແລກໃນຄູ່ເຫຼົ່ານີ້: ${pairs}.`,
  wait_for_friends: ({ count }: Values<'count'>) => `ໝູ່ທີ່ທ່ານກຳລັງລໍຖ້າ: ${count}`,
  // Level 1 is worded as confirming a phone number. The condition applies to each friend
  // separately, so their volumes are not added together.
  they_need_to_kyc_level_1_and_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `ພາຍໃນ ${days} ມື້ຫຼັງຈາກສະໝັກ, ແຕ່ລະຄົນຢືນຢັນເບີໂທ, ແລະ ຊື້ຂາຍຫຼຽນດ້ວຍເງິນ ມູນຄ່າຮອດ ${value} USDT.`,
  // Level 2 is worded as proving identity; otherwise the deadline and the volume read as in level
  // 1.
  they_need_to_kyc_level_2_and_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `ພາຍໃນ ${days} ມື້ຫຼັງຈາກສະໝັກ, ແຕ່ລະຄົນຢືນຢັນຕົວຕົນ, ແລະ ຊື້ຂາຍຫຼຽນດ້ວຍເງິນ ມູນຄ່າຮອດ ${value} USDT.`,
  // For campaigns without a verification step: trading volume and deadline are the only
  // conditions.
  they_need_to_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `ພາຍໃນ ${days} ມື້ຫຼັງຈາກສະໝັກ, ແຕ່ລະຄົນຊື້ຂາຍຫຼຽນດ້ວຍເງິນ ມູນຄ່າຮອດ ${value} USDT.`,
  get_free_coin: ({ coin }: Values<'coin'>) => `ຮັບ ${coin} ຂອງທ່ານ`,
  // own belongs to the reader and other to the friend. They may differ, and each needs its coin
  // written in.
  get_amount_of_dollar_in_coin_for_both: ({ own, other }: Values<'own' | 'other'>) =>
    `${own} ສຳລັບທ່ານ, ແລະ ${other} ສຳລັບໝູ່`,
  first_trade_bonus_trade: 'ຊື້ຂາຍຄັ້ງທຳອິດ',
  first_trade_bonus_paid: 'ໂບນັດເຂົ້າກະເປົາເງິນຂອງທ່ານ',
  // Gives a rate and its ceiling. With percentage 10 and amount '5 USDT', a trade of 30 USDT would
  // bring 3 USDT, while one of 80 USDT would stop at 5 rather than 8. The text only states the
  // rule; the sum is worked out elsewhere.
  first_trade_bonus_share: ({ percentage, amount }: Values<'percentage' | 'amount'>) =>
    `${percentage}% ຂອງຈຳນວນທີ່ທ່ານຊື້ຂາຍ, ບໍ່ເກີນ ${amount}`,
  first_trade_bonus_up_to: ({ amount }: Values<'amount'>) => `ບໍ່ເກີນ ${amount}`,

  // Vouchers
  reward_center_description: 'ຄູປອງຂອງທ່ານ, ແລະ ສິ່ງທີ່ທ່ານໄດ້ຈາກມັນ.',
  reward_center_list: 'ຄູປອງຂອງທ່ານ',
  reward_center_valid: 'ໃຊ້ໄດ້',
  reward_center_expired: 'ຈົບແລ້ວ',
  reward_center_placeholder: 'ລະຫັດຄູປອງ',
  apply: 'ເພີ່ມ',
  reward_center_use_now: 'ໃຊ້ເລີຍ',
  reward_center_exp: 'ໃຊ້ໄດ້ຮອດ',
  valid_from: 'ໃຊ້ໄດ້ຕັ້ງແຕ່',
  // least is the smallest swap that counts, and most closes the sentence as the upper limit. Both
  // carry their own coin, while the percent sign is already written.
  reward_center_cashback: ({ percentage, least, most }: Values<'percentage' | 'least' | 'most'>) =>
    `ໄດ້ເງິນຄືນ ${percentage}% ເມື່ອແລກຢ່າງໜ້ອຍ ${least}, ບໍ່ເກີນ ${most}.`,
  // Says what the voucher will pay. Once the money has arrived, the next entry takes over, as it
  // says the amount is already in the wallet.
  reward_center_brings: ({ amount }: Values<'amount'>) => `${amount} ເຂົ້າກະເປົາເງິນຂອງທ່ານ.`,
  reward_center_brought: ({ amount }: Values<'amount'>) => `${amount} ຢູ່ໃນກະເປົາເງິນຂອງທ່ານແລ້ວ.`,
  reward_center_used: 'ທ່ານໃຊ້ຄູປອງນີ້ແລ້ວ.',
  reward_center_lapsed: 'ຄູປອງນີ້ໝົດອາຍຸແລ້ວ.',
  reward_center_added: ({ title }: Values<'title'>) => `ເພີ່ມໃສ່ຄູປອງຂອງທ່ານແລ້ວ: ${title}`,
  reward_center_voucher: 'ຄູປອງຂອງທ່ານ',
  reward_center_none: 'ຍັງບໍ່ມີຄູປອງ. ຖ້າທ່ານມີລະຫັດ, ເພີ່ມຢູ່ຂ້າງເທິງ.',
  reward_center_none_expired: 'ບໍ່ມີຄູປອງທີ່ໃຊ້ແລ້ວ ຫຼື ໝົດອາຍຸ.',

  // Cashback of swaps
  cashback_promise: ({ percentage, least }: Values<'percentage' | 'least'>) =>
    `ໄດ້ເງິນຄືນ ${percentage}% ທຸກຄັ້ງທີ່ແລກຢ່າງໜ້ອຍ ${least}, ຕາບໃດທີ່ຍັງມີເຫຼືອ.`,
  // What remains of the cashback, which cashback_promise offers only while some is left.
  cashback_left: ({ amount }: Values<'amount'>) => `ຍັງເຫຼືອ: ${amount}.`,
  cashback_until: ({ date }: Values<'date'>) => `ຈົບ ${date}.`,

  // Games
  ongoing: 'ເປີດຢູ່',
  upcoming: 'ໄວໆນີ້',
  ended: 'ຈົບແລ້ວ',
  gamehub_none: 'ຕອນນີ້ບໍ່ມີເກມ. ກັບມາເບິ່ງໃໝ່ໄວໆນີ້.',
  gamehub_list: 'ເກມ',
  cano_h1_gamehub: 'ສູນເກມ',
  gamehub_description: 'ເກມນ້ອຍໆ ສຳລັບເວລາພັກ.',
};
