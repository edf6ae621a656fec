/*
 * Holds the Thai wording for invitation rewards, app ratings, promotional material and lucky
 * draws, including the texts that need bold type, italics or a link. Entries come in three shapes:
 * plain strings, functions that return a string from Values, and functions that return a VText
 * element, with Nodes typing their placeholders where they have any. A caller must therefore know
 * whether to read or call an entry, and whether it gets text or an element to render. As in a pure
 * text table, the values are inserted as given, without formatting or checks.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { marketingEmail } from '@/ui/markup/addresses';
import type { rewardsGifts as english } from '../en/rewardsGifts';

/**
 * Marked-up entries are functions even when they take no values, so their elements are created on
 * each call instead of once at import. The same goes for the mail address, which is looked up when
 * the text is rendered.
 */
export const rewardsGifts: Translated<typeof english> = {
  // Games
  game_unknown: 'ไม่พบเกมนี้',
  game_refused: 'เล่นเกมนี้ไม่ได้ในขณะนี้ กรุณาลองใหม่ภายหลัง',

  // Inviting friends
  new_referral_terms_2: () => (
    <VText>
      คุณได้ค่าคอมมิชชันเฉพาะจากเพื่อนที่:{'\n'} - ซื้อเหรียญด้วย "ซื้อจากประกาศที่ดีที่สุด" หรือจากรายการประกาศในหน้า "ตลาด"{'\n'} -
      ซื้อเหรียญด้วยสกุลเงินของประเทศตัวเองผ่าน "แลกที่ราคาตลาด" <VText italic>(ไม่มีค่าคอมมิชชันสำหรับ "แลกที่ราคาของคุณ")</VText>.
    </VText>
  ),
  rate_app_popup_title: 'คุณชอบ Vantorix แค่ไหน?',
  rate_app_text: 'รีวิวของคุณช่วยให้คนอื่นตัดสินใจ ใช้เวลาหนึ่งนาที',
  rate_app_text_in_za: 'รีวิวของคุณช่วยให้คนอื่นในแอฟริกาใต้ตัดสินใจ ใช้เวลาหนึ่งนาที',
  review_now: 'เขียนรีวิว',
  // The gift and the commission rate are written into the sentence, so a change in the offer means
  // editing this text; no caller can override them.
  referral_reward_description: () => (
    <VText>
      ชวนเพื่อนตอนนี้ รับ <VText bold>200 DOGE ฟรี</VText> และ <VText bold>ค่าคอมมิชชันตลอดชีพกว่า 40%!</VText>
    </VText>
  ),
  // Only the reward is variable; the 2 BTC threshold is fixed in the wording. The amount must
  // bring its own unit.
  referral_reward_one_time_at_two_btc: ({ amount }: Nodes<'amount'>) => (
    <VText>
      รับ <VText bold>{amount}</VText> เมื่อเพื่อนของคุณซื้อขายครบ 2 BTC
    </VText>
  ),
  referral_reward_twenty_percent_in_one_year: () => (
    <VText>
      รับทันที <VText bold>20%</VText> ของรายได้ที่ Vantorix ได้จากทุกคนที่คุณพามา ไม่ว่าทางตรงหรือทางอ้อม
    </VText>
  ),
  // One amount is shown twice, for the user and for the friend, so this text can't express unequal
  // rewards. JSX drops a line break with its indentation, so the count joins the preceding word
  // without a space.
  referral_reward_two_sides: ({ amount, maxTimes }: Nodes<'amount' | 'maxTimes'>) => (
    <VText>
      รับทันที<VText bold>{amount}</VText>สำหรับคุณ และ<VText bold>{amount}</VText>สำหรับเพื่อน จากการซื้อขายแต่ละครั้งใน
      <VText bold>{maxTimes}</VText>ครั้งแรกของเพื่อน
    </VText>
  ),
  // The Thai word for "times" stands inside the bold part, so pass just the number: 3 gives a
  // limit of 3 times per friend.
  referral_terms_two_sides: ({ maxTimes }: Nodes<'maxTimes'>) => (
    <VText>
      คุณรับโบนัสนี้ได้ไม่เกิน<VText bold>{maxTimes} ครั้ง</VText> ต่อเพื่อนหนึ่งคน เราอาจไม่ให้โบนัสถ้าพบความพยายามทุจริต
    </VText>
  ),
  invitation_email_sent: ({ email }: Values<'email'>) => `เราส่งคำชวนของคุณไปที่ ${email} แล้ว`,
  // USDT is appended in the text, so pass the bare figure: 100 and 30 ask for a verified phone
  // number and at least 100 USDT of trading within 30 days of sign-up.
  what_your_friend_need_to_do_kyc_level_1_description: ({
    requiredTradeVolumeInUsdt,
    days,
  }: Values<'requiredTradeVolumeInUsdt' | 'days'>) =>
    `ยืนยันเบอร์โทรศัพท์และซื้อขายเหรียญด้วยเงินอย่างน้อย ${requiredTradeVolumeInUsdt} USDT ภายใน ${days} วันหลังสมัคร`,
  what_your_friend_need_to_do_kyc_level_2_description: ({
    requiredTradeVolumeInUsdt,
    days,
  }: Values<'requiredTradeVolumeInUsdt' | 'days'>) =>
    `ผ่านการยืนยันตัวตนและซื้อขายเหรียญด้วยเงินอย่างน้อย ${requiredTradeVolumeInUsdt} USDT ภายใน ${days} วันหลังสมัคร`,
  // Labels rewards already paid out and takes only the coin's name; the total has to be displayed
  // separately.
  coin_rewards_given: ({ coin }: Values<'coin'>) => `รางวัล ${coin} ที่จ่ายไปแล้ว`,

  // Distributors
  advertisement_assets_description: () => (
    <VText>
      โลโก้และภาพสำหรับประชาสัมพันธ์ Vantorix ต้องการอย่างอื่น? เขียนถึง{' '}
      <ExternalLink href={`mailto:${marketingEmail()}`}>{marketingEmail()}</ExternalLink>
    </VText>
  ),

  // Lucky draws
  lucky_trade_due_date: ({ campaign_name, due_date }: Values<'campaign_name' | 'due_date'>) =>
    `${campaign_name} สิ้นสุด ${due_date}`,
  lucky_trade_congrats: 'ยินดีด้วย',
  // The ten numbered win messages take the same amount and due_date, so any of them can replace
  // another without new arguments. Since the amount gets no unit here, pass something like "5
  // USDT".
  lucky_trade_coin_gift1: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} อยู่ในกระเป๋าของคุณแล้ว การจับรางวัลมีถึง ${due_date}`,
  lucky_trade_coin_gift2: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `คุณได้ ${amount} เข้ากระเป๋าของคุณแล้ว การจับรางวัลมีถึง ${due_date}`,
  lucky_trade_coin_gift3: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `แถมให้คุณโดยเฉพาะ: ${amount} และเรายังจับรางวัลต่อถึง ${due_date}`,
  lucky_trade_coin_gift4: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `วันนี้เป็นวันโชคดีของคุณ: คุณได้ ${amount} การจับรางวัลสิ้นสุด ${due_date}`,
  lucky_trade_coin_gift5: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `คำขอบคุณเล็กๆ จากเรา: ${amount} และยังมีการจับของขวัญต่อถึง ${due_date}`,
  lucky_trade_coin_gift6: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `${amount} เข้ากระเป๋าของคุณแล้ว การจับรางวัลสิ้นสุด ${due_date}`,
  lucky_trade_coin_gift7: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `คุณได้ ${amount} และเพื่อนก็ลุ้นได้ถึง ${due_date}`,
  lucky_trade_coin_gift8: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `คุณได้ ${amount} และเรายังจับรางวัลต่อถึง ${due_date}`,
  lucky_trade_coin_gift9: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `คุณได้ ${amount} และยังมีการจับของขวัญต่อถึง ${due_date}`,
  lucky_trade_coin_gift10: ({ amount, due_date }: Values<'amount' | 'due_date'>) =>
    `อันนี้เราเลี้ยง: ${amount} และเพื่อนก็ลุ้นได้ถึง ${due_date}`,
  // The messages for a draw without a prize aren't interchangeable in shape: most return a string,
  // number 2 returns an element and number 13 is a plain string. Code that picks one by number has
  // to handle all three.
  lucky_trade_good_luck_next_time1: ({ username }: Values<'username'>) =>
    `คุณ ${username} ครั้งนี้ไม่มีของขวัญ การจับครั้งหน้าเป็นโอกาสใหม่`,
  lucky_trade_good_luck_next_time3: ({ username }: Values<'username'>) => `คุณ ${username} ครั้งนี้ไม่มีของขวัญ ครั้งหน้าอาจมี`,
  lucky_trade_good_luck_next_time4: ({ username }: Values<'username'>) => `คุณ ${username} ครั้งนี้ยังไม่ใช่ ขอให้โชคดีครั้งหน้า`,
  lucky_trade_good_luck_next_time5: ({ username }: Values<'username'>) => `คุณ ${username} วันนี้ไม่มีของขวัญ ครั้งหน้าอาจได้`,
  lucky_trade_good_luck_next_time6: ({ username }: Values<'username'>) =>
    `คุณ ${username} ครั้งนี้ของขวัญไปที่คนอื่น ชิ้นต่อไปอาจเป็นของคุณ`,
  lucky_trade_good_luck_next_time7: ({ username }: Values<'username'>) =>
    `คุณ ${username} ครั้งนี้คนอื่นโชคดีกว่า ครั้งหน้าอาจเป็นคุณ`,
  lucky_trade_good_luck_next_time8: ({ username }: Values<'username'>) =>
    `คุณ ${username} ไม่ได้และไม่เสียอะไร การจับครั้งหน้าเป็นอีกโอกาส`,
  lucky_trade_good_luck_next_time9: ({ username }: Values<'username'>) =>
    `คุณ ${username} การจับครั้งนี้คุณยังไม่ได้อะไร ขอบคุณที่อยู่กับเรา`,
  lucky_trade_good_luck_next_time10: ({ username }: Values<'username'>) => `คุณ ${username} ครั้งนี้ไม่ได้ของขวัญ ครั้งหน้าอาจได้`,
  lucky_trade_good_luck_next_time11: ({ username }: Values<'username'>) =>
    `คุณ ${username} วันนี้ยังไม่มีของขวัญ ขอให้โชคดีครั้งหน้า`,
  lucky_trade_good_luck_next_time12: ({ username }: Values<'username'>) => `คุณ ${username} ขอบคุณที่ร่วมลุ้น แล้วพบกันครั้งหน้า`,
  // Returns an element because the name is bold, so it can't be used where a plain string is
  // required, such as in string concatenation.
  lucky_trade_good_luck_next_time2: ({ username }: Nodes<'username'>) => (
    <VText>
      สวัสดีคุณ <VText bold>{username}</VText>: ครั้งนี้ไม่มีของขวัญ การจับครั้งหน้าเป็นอีกโอกาส #Pellucor
    </VText>
  ),
  lucky_trade_good_luck_next_time13: 'ครั้งนี้ไม่มีของขวัญ การซื้อขายครั้งหน้าของคุณได้ร่วมลุ้นอีก #Pellucor',
  // Unlike the other three variants, this one also needs the username. The explicit space before
  // the threshold is required because JSX would otherwise discard it at the line break.
  lucky_trade_trade_more1: ({ min_volume_usdt, username }: Nodes<'min_volume_usdt' | 'username'>) => (
    <VText>
      คุณ <VText bold>{username}</VText> จักรวาล #Pellucor อยากให้คุณรู้ว่า เฉพาะจำนวน{' '}
      <VText bold>{min_volume_usdt} USDT</VText> ขึ้นไปเท่านั้นที่ได้ร่วมจับรางวัล
    </VText>
  ),
  // The threshold is inclusive: with 50, the text says that 50 USDT and above take part. The
  // number is only displayed, so it must match the limit the draw really applies.
  lucky_trade_trade_more2: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      จำนวนนี้น้อยเกินไปสำหรับการจับรางวัล จักรวาลให้ของขวัญกับจำนวน <VText bold>{min_volume_usdt} USDT</VText> ขึ้นไป #Pellucor
    </VText>
  ),
  lucky_trade_trade_more3: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      ครั้งนี้ไม่ได้ร่วมจับรางวัล จำนวน <VText bold>{min_volume_usdt} USDT</VText> ขึ้นไปมีโอกาสลุ้นของพิเศษ #Pellucor
    </VText>
  ),
  // Talks about the next trade rather than the one just made, and says a gift may follow, so
  // reaching the minimum is presented as a chance and not as a sure win.
  lucky_trade_trade_more4: ({ min_volume_usdt }: Nodes<'min_volume_usdt'>) => (
    <VText>
      เกือบแล้ว! ซื้อขายครั้งหน้าอย่างน้อย <VText bold>{min_volume_usdt} USDT</VText> แล้วของขวัญพิเศษอาจเป็นของคุณ #Pellucor
    </VText>
  ),
  trade_more_for_more_gift: 'ยิ่งซื้อขาย ยิ่งได้ของขวัญ',
  reward_center_use: 'ใช้',
  reward_center_use_later: 'ใช้ทีหลัง',
};
