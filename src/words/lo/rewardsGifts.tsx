/*
 * Holds the second part of the Lao reward texts: referral terms, app ratings, distributor material
 * and the many wordings for lucky draws. Entries come in three shapes: plain strings, functions
 * returning a string, and functions returning VText markup where words need bold, italics or a
 * link. Functions that take Values build strings, and those that take Nodes place their values
 * inside markup. Some markup entries take no values but must still be called, and the one with the
 * mail link asks marketingEmail for the address at that moment.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { marketingEmail } from '@/ui/markup/addresses';
import type { rewardsGifts as english } from '../en/rewardsGifts';

/**
 * Keep an entry's shape when editing it, because a caller shows a string directly but has to call
 * a function. In markup, a line break in the source does not reach the screen as a break, which is
 * why the list in the commission terms writes its breaks as {'\n'}.
 */
export const rewardsGifts: Translated<typeof english> = {
  // Games
  game_unknown: 'ບໍ່ພົບເກມນີ້',
  game_refused: 'ຕອນນີ້ທ່ານຫຼິ້ນເກມນີ້ບໍ່ໄດ້. ລອງໃໝ່ພາຍຫຼັງ.',

  // Inviting friends
  new_referral_terms_2: () => (
    <VText>
      ທ່ານໄດ້​ຄ່ານາຍໜ້າ​ສະເພາະ​ຈາກໝູ່ທີ່:{'\n'} - ຊື້ຫຼຽນ​ດ້ວຍ "ຊື້ຈາກປະກາດທີ່ດີທີ່ສຸດ" ຫຼື ຈາກ​ລາຍການ​ປະກາດ​ໃນໜ້າ "ຕະຫຼາດ"{'\n'} -
      ຊື້ຫຼຽນ​ດ້ວຍ​ສະກຸນເງິນ​ຂອງ​ປະເທດຕົນ ໂດຍໃຊ້ "ແລກຕາມລາຄາຕະຫຼາດ" <VText italic>(ບໍ່ມີ​ຄ່ານາຍໜ້າ​ຈາກ "ແລກຕາມລາຄາຂອງທ່ານ")</VText>.
    </VText>
  ),
  rate_app_popup_title: 'ທ່ານມັກ Vantorix ບໍ່?',
  rate_app_text: 'ຣີວິວຂອງທ່ານຊ່ວຍໃຫ້ຄົນອື່ນເລືອກໄດ້. ໃຊ້ເວລາ 1 ນາທີ.',
  rate_app_text_in_za: 'ຣີວິວຂອງທ່ານຊ່ວຍໃຫ້ຄົນອື່ນໃນອາຟຣິກາໃຕ້ເລືອກໄດ້. ໃຊ້ເວລາ 1 ນາທີ.',
  review_now: 'ຂຽນຣີວິວ',
  // The 200 DOGE and the 40% are part of the sentence, not values, so a change of the offer has to
  // be made in this text too.
  referral_reward_description: () => (
    <VText>
      ຊວນໝູ່ດຽວນີ້ ແລ້ວຮັບ <VText bold>200 DOGE ໂດຍບໍ່ເສຍເງິນ</VText> ແລະ <VText bold>ຄ່ານາຍໜ້າຫຼາຍກວ່າ 40% ຕະຫຼອດຊີວິດ!</VText>
    </VText>
  ),
  // Only the reward varies; the 2 BTC threshold is fixed in the wording. amount should include its
  // coin.
  referral_reward_one_time_at_two_btc: ({ amount }: Nodes<'amount'>) => (
    <VText>
      ຮັບ <VText bold>{amount}</VText> ເມື່ອໝູ່ຂອງທ່ານຊື້ຂາຍຮອດ 2 BTC.
    </VText>
  ),
  // The bold part touches the words around it because Lao does not put spaces between words. The
  // same holds in the next two entries.
  referral_reward_twenty_percent_in_one_year: () => (
    <VText>
      ຮັບທັນທີ<VText bold>20%</VText>ຂອງລາຍຮັບ Vantorix ຈາກທຸກຄົນທີ່ທ່ານພາມາ, ທັງທາງກົງ ແລະ ທາງອ້ອມ.
    </VText>
  ),
  // One amount is shown twice, so this fits only offers where both sides get the same. With '5
  // USDT' and 3, each side gets 5 USDT for each of the friend's first three trades, 15 USDT at
  // most. The line break before maxTimes leaves no space in the output, as JSX drops it.
  referral_reward_two_sides: ({ amount, maxTimes }: Nodes<'amount' | 'maxTimes'>) => (
    <VText>
      ຮັບທັນທີ<VText bold>{amount}</VText>ສຳລັບທ່ານ ແລະ ອີກ<VText bold>{amount}</VText>ສຳລັບໝູ່ ຈາກການຊື້ຂາຍແຕ່ລະຄັ້ງໃນ
      <VText bold>{maxTimes}</VText>ຄັ້ງທຳອິດຂອງໝູ່.
    </VText>
  ),
  // States the limit per friend, not in total. Give it the same maxTimes as
  // referral_reward_two_sides, or the terms contradict the offer.
  referral_terms_two_sides: ({ maxTimes }: Nodes<'maxTimes'>) => (
    <VText>
      ທ່ານໄດ້ໂບນັດນີ້ບໍ່ເກີນ<VText bold>{maxTimes} ຄັ້ງ</VText>ຕໍ່ໝູ່ 1 ຄົນ. ພວກເຮົາອາດບໍ່ໃຫ້ ຖ້າພົບຄວາມພະຍາຍາມສໍ້ໂກງ.
    </VText>
  ),
  invitation_email_sent: ({ email }: Values<'email'>) => `ພວກເຮົາສົ່ງຄຳຊວນຂອງທ່ານໄປຫາ ${email} ແລ້ວ.`,
  // Names the phone check for level 1. The volume is a bare number, since USDT follows it in the
  // text, and there is no closing full stop.
  what_your_friend_need_to_do_kyc_level_1_description: ({
    requiredTradeVolumeInUsdt,
    days,
  }: Values<'requiredTradeVolumeInUsdt' | 'days'>) =>
    `ຢືນຢັນເບີໂທ ແລະ ຊື້ຂາຍຫຼຽນດ້ວຍເງິນ ມູນຄ່າຢ່າງໜ້ອຍ ${requiredTradeVolumeInUsdt} USDT ພາຍໃນ ${days} ມື້ຫຼັງຈາກສະໝັກ`,
  // Level 2 asks the friend to pass the identity check instead; volume and deadline work as in
  // level 1.
  what_your_friend_need_to_do_kyc_level_2_description: ({
    requiredTradeVolumeInUsdt,
    days,
  }: Values<'requiredTradeVolumeInUsdt' | 'days'>) =>
    `ຜ່ານການກວດຕົວຕົນ ແລະ ຊື້ຂາຍຫຼຽນດ້ວຍເງິນ ມູນຄ່າຢ່າງໜ້ອຍ ${requiredTradeVolumeInUsdt} USDT ພາຍໃນ ${days} ມື້ຫຼັງຈາກສະໝັກ`,
  coin_rewards_given: ({ coin }: Values<'coin'>) => `ລາງວັນ ${coin} ທີ່ຈ່າຍໄປແລ້ວ`,

  // Distributors
  advertisement_assets_description: () => (
    <VText>
      ໂລໂກ້ ແລະ ຮູບສຳລັບໂຄສະນາ Vantorix. ຕ້ອງການຢ່າງອື່ນບໍ່? ຂຽນຫາ{' '}
      <ExternalLink href={`mailto:${marketingEmail()}`}>{marketingEmail()}</ExternalLink>.
    </VText>
  ),

  // Lucky draws
  lucky_trade_due_date: ({ campaign_name, due_date }: Values<'campaign_name' | 'due_date'>) =>
    `${campaign_name} ຈົບ ${due_date}`,
  lucky_trade_congrats: 'ຊົມເຊີຍ',
  // First of ten wordings for a won gift. All ten take the same amount and due_date, so one can
  // replace another without changing the call. amount needs its coin, and due_date must already be
  // readable text.
  lucky_trade_coin_gift1: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} ຢູ່ໃນກະເປົາເງິນຂອງທ່ານແລ້ວ. ການຈັບລາງວັນມີຮອດ ${due_date}.`,
  lucky_trade_coin_gift2: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `ທ່ານໄດ້ ${amount} ເຂົ້າກະເປົາເງິນຂອງທ່ານແລ້ວ. ການຈັບລາງວັນມີຮອດ ${due_date}.`,
  lucky_trade_coin_gift3: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `ແຖມໃຫ້ທ່ານໂດຍສະເພາະ: ${amount}. ຍັງຈັບລາງວັນຕໍ່ໄປຮອດ ${due_date}.`,
  // Here due_date follows a word for ending, while the first wordings say the draw runs until it.
  // Pass a plain date that reads well after both, without a preposition of its own.
  lucky_trade_coin_gift4: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `ມື້ນີ້ແມ່ນມື້ໂຊກດີຂອງທ່ານ: ທ່ານໄດ້ ${amount}. ການຈັບລາງວັນຈົບ ${due_date}.`,
  lucky_trade_coin_gift5: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `ຄຳຂອບໃຈນ້ອຍໆ ຈາກພວກເຮົາ: ${amount}. ຍັງຈັບຂອງຂວັນຕໍ່ໄປຮອດ ${due_date}.`,
  lucky_trade_coin_gift6: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} ມາຮອດກະເປົາເງິນຂອງທ່ານແລ້ວ. ການຈັບລາງວັນຈົບ ${due_date}.`,
  // Also tells the winner that friends can take part, so it suits only draws open to others.
  lucky_trade_coin_gift7: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `ທ່ານໄດ້ ${amount}. ໝູ່ຂອງທ່ານກໍລຸ້ນໄດ້, ຮອດ ${due_date}.`,
  lucky_trade_coin_gift8: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `ທ່ານໄດ້ ${amount}. ຍັງຈັບລາງວັນຕໍ່ໄປຮອດ ${due_date}.`,
  lucky_trade_coin_gift9: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `ທ່ານໄດ້ ${amount}. ຍັງຈັບຂອງຂວັນຕໍ່ໄປຮອດ ${due_date}.`,
  lucky_trade_coin_gift10: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `ອັນນີ້ພວກເຮົາໃຫ້: ${amount}. ໝູ່ຂອງທ່ານກໍລຸ້ນໄດ້, ຮອດ ${due_date}.`,
  // First of thirteen wordings for drawing nothing. They are not interchangeable like the gift
  // texts: most take a username and return a string, number 2 returns markup, and number 13 is a
  // plain string without a name. Code that picks one by number has to handle all three.
  lucky_trade_good_luck_next_time1: ({ username }: Values<'username'>) =>
    `ເທື່ອນີ້ບໍ່ໄດ້ຂອງຂວັນ, ${username}. ການຈັບລາງວັນຄັ້ງຕໍ່ໄປແມ່ນໂອກາດໃໝ່.`,
  lucky_trade_good_luck_next_time3: ({ username }: Values<'username'>) => `ເທື່ອນີ້ບໍ່ໄດ້ຂອງຂວັນ, ${username}. ຄັ້ງຕໍ່ໄປອາດໄດ້.`,
  lucky_trade_good_luck_next_time4: ({ username }: Values<'username'>) => `ເທື່ອນີ້ຍັງບໍ່ໄດ້, ${username}. ຂໍໃຫ້ໂຊກດີໃນຄັ້ງຕໍ່ໄປ.`,
  lucky_trade_good_luck_next_time5: ({ username }: Values<'username'>) => `ມື້ນີ້ບໍ່ໄດ້ຂອງຂວັນ, ${username}. ບາງທີອາດແມ່ນເທື່ອໜ້າ.`,
  lucky_trade_good_luck_next_time6: ({ username }: Values<'username'>) =>
    `ເທື່ອນີ້ຂອງຂວັນໄປຫາຄົນອື່ນ, ${username}. ອັນຕໍ່ໄປອາດເປັນຂອງທ່ານ.`,
  lucky_trade_good_luck_next_time7: ({ username }: Values<'username'>) =>
    `ເທື່ອນີ້ຄົນອື່ນໂຊກດີກວ່າ, ${username}. ເທື່ອໜ້າອາດແມ່ນທ່ານ.`,
  lucky_trade_good_luck_next_time8: ({ username }: Values<'username'>) =>
    `ບໍ່ໄດ້ຫຍັງ, ບໍ່ເສຍຫຍັງ, ${username}. ການຈັບລາງວັນຄັ້ງຕໍ່ໄປແມ່ນອີກໂອກາດໜຶ່ງ.`,
  // Thanks the reader without mentioning another draw, unlike the wordings around it.
  lucky_trade_good_luck_next_time9: ({ username }: Values<'username'>) =>
    `ການຈັບລາງວັນນີ້ບໍ່ມີຫຍັງໃຫ້ທ່ານ, ${username}. ຂອບໃຈທີ່ມາຮ່ວມ.`,
  lucky_trade_good_luck_next_time10: ({ username }: Values<'username'>) => `ຄັ້ງນີ້ບໍ່ມີຂອງຂວັນ, ${username}. ຄັ້ງຕໍ່ໄປອາດມີ.`,
  lucky_trade_good_luck_next_time11: ({ username }: Values<'username'>) =>
    `ມື້ນີ້ຍັງບໍ່ໄດ້ຂອງຂວັນ, ${username}. ຂໍໃຫ້ໂຊກດີໃນຄັ້ງຕໍ່ໄປ.`,
  lucky_trade_good_luck_next_time12: ({ username }: Values<'username'>) =>
    `ຂອບໃຈທີ່ເຂົ້າຮ່ວມ, ${username}. ພົບກັນໃນການຈັບລາງວັນຄັ້ງຕໍ່ໄປ.`,
  // Number 2 stands after number 12 and takes Nodes, because the name is set in bold and a
  // template string could not carry that.
  lucky_trade_good_luck_next_time2: ({ username }: Nodes<'username'>) => (
    <VText>
      ສະບາຍດີ <VText bold>{username}</VText>: ເທື່ອນີ້ບໍ່ໄດ້ຂອງຂວັນ. ການຈັບລາງວັນຄັ້ງຕໍ່ໄປແມ່ນອີກໂອກາດໜຶ່ງ. #Pellucor
    </VText>
  ),
  lucky_trade_good_luck_next_time13: 'ເທື່ອນີ້ບໍ່ໄດ້ຂອງຂວັນ. ການຊື້ຂາຍຄັ້ງຕໍ່ໄປຂອງທ່ານໄດ້ລຸ້ນອີກ. #Pellucor',
  // For trades too small to enter the draw. The minimum itself counts: with 50, a trade of exactly
  // 50 USDT takes part. Only this one of the four wordings uses the name. The line break inside
  // the last sentence becomes a single space.
  lucky_trade_trade_more1: ({ min_volume_usdt, username }: Nodes<'min_volume_usdt' | 'username'>) => (
    <VText>
      <VText bold>{username}</VText>, ຟ້າຝາກບອກທ່ານວ່າ: ມີແຕ່ຈຳນວນ <VText bold>{min_volume_usdt} USDT</VText> ຂຶ້ນໄປ
      ຈຶ່ງໄດ້ຈັບລາງວັນ #Pellucor.
    </VText>
  ),
  // The unit sits inside the bold part with the number, so min_volume_usdt must come without it.
  lucky_trade_trade_more2: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      ຈຳນວນນີ້​ໜ້ອຍເກີນໄປ​ສຳລັບ​ການຈັບລາງວັນ. ຟ້າໃຫ້​ຂອງຂວັນ​ແກ່ຈຳນວນ <VText bold>{min_volume_usdt} USDT</VText> ຂຶ້ນໄປ. #Pellucor
    </VText>
  ),
  lucky_trade_trade_more3: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      ເທື່ອນີ້ບໍ່ໄດ້ຈັບລາງວັນ. ຈຳນວນ <VText bold>{min_volume_usdt} USDT</VText> ຂຶ້ນໄປ ມີໂອກາດໄດ້ສິ່ງພິເສດ. #Pellucor
    </VText>
  ),
  // Speaks of the next trade: the one just made does not count towards the minimum, and reaching
  // it gives a chance, not a certain gift.
  lucky_trade_trade_more4: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      ເກືອບໄດ້ແລ້ວ! ຊື້ຂາຍຄັ້ງຕໍ່ໄປຢ່າງໜ້ອຍ <VText bold>{min_volume_usdt} USDT</VText> ແລ້ວຂອງຂວັນພິເສດອາດເປັນຂອງທ່ານ. #Pellucor
    </VText>
  ),
  trade_more_for_more_gift: 'ຊື້ຂາຍຫຼາຍ, ໄດ້ຂອງຂວັນຫຼາຍ',
  reward_center_use: 'ໃຊ້',
  reward_center_use_later: 'ໃຊ້ພາຍຫຼັງ',
};
