/*
 * Supplies the Thai wording for inviting friends, locked money, the steps to a reward, vouchers,
 * swap cashback and games. An entry is either a plain string, read directly, or an arrow function
 * that takes one object of named values and returns a finished string. The functions put those
 * values into the sentence unchanged: nothing is calculated, rounded, formatted or checked here,
 * so the caller picks the right key and hands over text that is ready to show. The table's type is
 * derived from the English one, which ties the two together when keys or placeholders change. Both
 * type imports vanish at compile time, so the English texts aren't loaded by this module.
 */
import type { Translated, Values } from '@/i18n/table';
import type { rewards as english } from '../en/rewards';

/** Inviting friends, vouchers and gifts. */
export const rewards: Translated<typeof english> = {
  // Inviting friends
  earn_passive: 'ชวนเพื่อน มีรายได้ไปด้วยกัน',
  refer_friends_profit_text: 'คุณได้ส่วนแบ่งค่าธรรมเนียมของเราเมื่อเพื่อนซื้อเหรียญ',
  referral_join_now: 'ชวนเพื่อน',
  referees_invited: 'เพื่อนที่ชวนมา',
  grab_your_reward: 'รับรางวัลของคุณ',
  remind_trade: 'เตือน',
  invitation_expired: 'หมดอายุ',
  referral_ebook_title: 'คู่มือสำหรับเพื่อนของคุณ',
  referral_ebook_desc: 'อธิบายเรื่องเหรียญตั้งแต่ต้น',
  referral_change_default_link_successfully: 'ตั้งแต่นี้ไปใช้ลิงก์นี้',
  chat_with_them_now: 'เขียนถึงเพื่อน',
  referral_share_via_email: 'ชวนทางอีเมล',
  enter_email: 'อีเมลของเพื่อน',
  referralCompleted: 'เสร็จแล้ว',
  referral_earn_together: 'ชวนเพื่อน แล้วได้รางวัลทั้งคู่',
  // Trading volume is the sole condition in this variant; the two after it add a verification
  // step. The rewards are inserted bare and need their own unit, while USDT is appended to the
  // volume: forYou "5 USDT", forFriend "3 USDT", volume 100 and days 30 give "5 USDT", "3 USDT",
  // "100 USDT" and 30 days after sign-up.
  referral_promise_campaign: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `คุณได้ ${forYou} และเพื่อนได้ ${forFriend} เมื่อเพื่อนซื้อขายเหรียญด้วยเงินครบ ${volume} USDT ภายใน ${days} วันหลังสมัคร`,
  // Takes the same four values as the campaign variant, so a caller can switch keys without
  // changing its arguments. The added condition is a verified phone number.
  referral_promise_phone_verified: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `คุณได้ ${forYou} และเพื่อนได้ ${forFriend} ถ้าเพื่อนยืนยันเบอร์โทรศัพท์และซื้อขายเหรียญด้วยเงินครบ ${volume} USDT ภายใน ${days} วันหลังสมัคร`,
  // Here the friend has to prove their identity, not just a phone number. The wording must stay
  // distinct from the phone variant, since it tells the user which check unlocks the reward.
  referral_promise_document_verified: ({
    forYou,
    forFriend,
    volume,
    days,
  }: Values<'forYou' | 'forFriend' | 'volume' | 'days'>) =>
    `คุณได้ ${forYou} และเพื่อนได้ ${forFriend} ถ้าเพื่อนยืนยันตัวตนและซื้อขายเหรียญด้วยเงินครบ ${volume} USDT ภายใน ${days} วันหลังสมัคร`,
  // The percent sign is part of the text, so pass 20 for 20%, not 0.2. The share is of the fees,
  // not of the traded sum, and the sentence limits it to buying from other people or swapping at
  // the market price.
  referral_promise_share: ({ percentage }: Values<'percentage'>) =>
    `คุณได้ ${percentage}% ของค่าธรรมเนียมของเรา เมื่อเพื่อนที่คุณชวนซื้อเหรียญจากคนอื่น หรือแลกเงินเป็นเหรียญที่ราคาตลาด`,
  referral_link: 'ลิงก์ชวนเพื่อนของคุณ',
  referral_share: 'แชร์ลิงก์ของฉัน',
  referral_message: 'มาใช้ Vantorix กับฉัน: ที่นี่คนซื้อขายเหรียญกันเอง',
  // Speaks to the invited friend, not to the user who shares it. That is why there is a single
  // reward: it has to be the friend's part, not the inviter's.
  referral_message_campaign: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `มาใช้ Vantorix กับฉัน แล้วรับ ${reward} เมื่อซื้อขายเหรียญด้วยเงินครบ ${volume} USDT ภายใน ${days} วันหลังสมัคร`,
  referral_message_phone_verified: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `มาใช้ Vantorix กับฉัน แล้วรับ ${reward} ถ้ายืนยันเบอร์โทรศัพท์และซื้อขายเหรียญด้วยเงินครบ ${volume} USDT ภายใน ${days} วันหลังสมัคร`,
  referral_message_document_verified: ({ reward, volume, days }: Values<'reward' | 'volume' | 'days'>) =>
    `มาใช้ Vantorix กับฉัน แล้วรับ ${reward} ถ้ายืนยันตัวตนและซื้อขายเหรียญด้วยเงินครบ ${volume} USDT ภายใน ${days} วันหลังสมัคร`,
  referral_inviters: 'คนที่ชวนเพื่อน',
  referral_earned: 'ได้ไปแล้ว',
  referral_verified: 'ในจำนวนนี้ยืนยันตัวตนแล้ว',
  referral_friends_traded: 'เพื่อนที่ทำให้คุณได้รางวัล',
  referral_friends_waiting: 'เพื่อนที่คุณกำลังรอ',
  // No unit is added after the amount, unlike the volumes above, so the value must already name
  // its coin.
  referral_amount_waiting: ({ amount }: Values<'amount'>) => `กำลังรอ: ${amount}`,
  // Read by the inviter: the friend is the one who must verify and trade in time. The next entry
  // says the same to the invited person, so swapping the two would tell the wrong person to act.
  referral_waiting_referrer: ({ days }: Values<'days'>) =>
    `เป็นของคุณถ้าเพื่อนยืนยันข้อมูลและซื้อขายครบตามที่กำหนดภายใน ${days} วันหลังสมัคร`,
  referral_waiting_referee: ({ days }: Values<'days'>) =>
    `เป็นของคุณถ้าคุณยืนยันข้อมูลและซื้อขายครบตามที่กำหนดภายใน ${days} วันหลังสมัคร`,
  referral_show_friends: 'ดูเพื่อนของฉัน',
  referral_own_pending: 'มีรางวัลกำลังรอคุณ',
  referral_own_processed: 'คุณได้รับรางวัลแล้ว เพราะเพื่อนชวนคุณมา',
  // Shows the target and the progress side by side, both with USDT appended: volume 100 and traded
  // 40 read as "100 USDT" and "so far: 40 USDT". Nothing caps the progress, so a traded value
  // above the target is printed as it is.
  referral_own_progress_campaign: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `เพื่อนชวนคุณมา รางวัลเป็นของคุณเมื่อซื้อขายเหรียญด้วยเงินครบ ${volume} USDT ภายใน ${days} วันหลังสมัคร ถึงตอนนี้: ${traded} USDT`,
  // Same progress line with proof of identity as an extra condition. The traded figure covers only
  // the trading part; the text doesn't say whether the verification is done.
  referral_own_progress_document_verified: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `เพื่อนชวนคุณมา รางวัลเป็นของคุณถ้ายืนยันตัวตนและซื้อขายเหรียญด้วยเงินครบ ${volume} USDT ภายใน ${days} วันหลังสมัคร ถึงตอนนี้: ${traded} USDT`,
  referral_own_progress_phone_verified: ({ volume, days, traded }: Values<'volume' | 'days' | 'traded'>) =>
    `เพื่อนชวนคุณมา รางวัลเป็นของคุณถ้ายืนยันเบอร์โทรศัพท์และซื้อขายเหรียญด้วยเงินครบ ${volume} USDT ภายใน ${days} วันหลังสมัคร ถึงตอนนี้: ${traded} USDT`,
  referral_swaps_count: 'การแลกเหรียญอาจนับรวมด้วย',
  referral_how: 'ทำงานอย่างไร',
  referral_step_share: 'แชร์ลิงก์ของคุณ',
  referral_step_share_text: 'ส่งให้เพื่อน หรือให้เพื่อนสแกน QR',
  referral_step_join: 'เพื่อนของคุณสมัคร',
  referral_step_join_text: 'เพื่อนสร้างบัญชีผ่านลิงก์ของคุณแล้วซื้อเหรียญ',
  referral_step_trade: 'เพื่อนของคุณสมัครและซื้อขาย',
  referral_step_reward: 'รางวัลเข้ากระเป๋าของคุณ',
  // The number follows a colon rather than a noun, so 0, 1 and 20 all fit without separate plural
  // forms.
  referral_link_friends: ({ count }: Values<'count'>) => `เพื่อนที่มา: ${count}`,
  referral_link_default: 'ใช้อยู่',
  referral_link_make_default: 'ใช้ลิงก์นี้',
  referral_tier_1: 'เพื่อนของฉัน',
  referral_tier_2: 'เพื่อนของเพื่อน',
  // The date goes in as given, so any formatting for Thai readers has to happen before the call.
  referral_joined: ({ date }: Values<'date'>) => `สมัครเมื่อ ${date}`,
  referral_no_friends: 'ยังไม่มีเพื่อนที่นี่ แชร์ลิงก์ของคุณเพื่อชวนเพื่อน',
  referral_no_friends_here: 'ไม่มีเพื่อนที่นี่',
  referral_traded: ({ amount }: Values<'amount'>) => `ซื้อขายแล้ว: ${amount}`,
  referral_tab_all: 'ทั้งหมด',
  referral_tab_pending: 'กำลังรอ',
  referral_tab_processed: 'เสร็จแล้ว',
  referral_tab_expired: 'หมดอายุ',
  referral_reminded: ({ username }: Values<'username'>) => `เราเตือน ${username} แล้ว`,

  // Money that is still locked. The amount stands above these.
  frozen_title: ({ coin }: Values<'coin'>) => `${coin} ที่ล็อกอยู่`,
  frozen_explanation: 'แต่ละจำนวนรออะไร และต้องทำอะไรจึงจะปลดล็อก',
  frozen_none: 'ไม่มีอะไรล็อกอยู่',
  frozen_see_details: 'ดูรายละเอียด',
  frozen_for_trade: 'ในรายการซื้อขาย จนกว่าจะเสร็จหรือถูกยกเลิก',
  frozen_for_withdrawal: 'ในการถอน จนกว่าจะออกไปหรือถูกยกเลิก',
  frozen_for_order: 'ในคำสั่งแลก จนกว่าจะสำเร็จหรือถูกยกเลิก',
  frozen_for_investment: 'เป็นหลักประกันเงินกู้ หรือกำลังเข้าสู่การลงทุนหรือเงินกู้',
  frozen_for_mission: 'กันไว้สำหรับภารกิจของคุณ จนกว่าภารกิจจะเสร็จ ถูกลบ หรือจบลง',
  frozen_for_payment: 'ในการชำระเงินที่กำลังดำเนินการ',
  frozen_for_gift: 'ในของขวัญที่ยังไม่มีใครรับ',
  frozen_for_other: 'กันไว้สำหรับสิ่งที่ยังดำเนินการอยู่',
  frozen_deposit_unproved: 'ในการฝาก จนกว่าจะพิสูจน์ได้ว่าบัญชีธนาคารเป็นของคุณ',
  amount_kovra_locked_on_blockchain: 'ล็อกอยู่บนเชน',
  kovra_frozen_description: 'เพื่อนของคุณต้องยืนยันตัวตนก่อน',
  pending_referrer_give_away_amount: 'เป็นของคุณทันทีที่เพื่อนยืนยันตัวตนแล้ว',
  referred_friends_without_document_verification: ({ count }: Values<'count'>) => `เพื่อนที่ยังต้องยืนยันตัวตน: ${count}`,
  pending_fiat_withdrawal_amount: 'ในการถอน จนกว่าจะออกไปหรือถูกยกเลิก',
  coin_amount_locked_profit_share: 'โบนัสของคุณ เมื่อซื้อขายครั้งแรกแล้ว',
  // Takes the coin's name but no amount, in keeping with this section, where the amount is
  // displayed above the text. The reader here is the person who signed up through a friend.
  coin_amount_locked_reward_as_refereree: ({ coin, days }: Values<'coin' | 'days'>) =>
    `รางวัล ${coin} ที่คุณจะได้จากการสมัครผ่านเพื่อน ถ้าคุณยืนยันข้อมูลและซื้อขายครบตามที่กำหนดภายใน ${days} วันหลังสมัคร`,
  // Counterpart for the inviter: the deadline still runs from the friend's sign-up, and the friend
  // has to meet the conditions.
  coin_amount_locked_reward_as_referrer: ({ coin, days }: Values<'coin' | 'days'>) =>
    `รางวัล ${coin} ที่คุณจะได้จากการชวนเพื่อน ถ้าเพื่อนยืนยันข้อมูลและซื้อขายครบตามที่กำหนดภายใน ${days} วันหลังสมัคร`,

  // How to get a reward
  how_to_get_your_reward: 'วิธีรับรางวัลของคุณ',
  verify_your_document: 'ยืนยันตัวตน',
  verify_your_phone_number: 'ยืนยันเบอร์โทรศัพท์ของคุณ',
  successful_setup_profile: 'เสร็จแล้ว',
  please_verify_document: 'ใช้เวลาไม่กี่นาทีและบัตรประจำตัวของคุณ',
  reward_documents_in_review: 'เรายังตรวจสอบเอกสารของคุณอยู่',
  reward_documents_refused: 'เรารับเอกสารใหม่จากคุณไม่ได้',
  please_verify_phone: 'เราจะส่งรหัสให้คุณ',
  buy_sell_swap_crypto_fiat: 'ซื้อขายเหรียญด้วยเงิน',
  buy_sell_swap_cryptocurrency: 'ซื้อ ขาย หรือแลกเหรียญ',
  landing_buy_now: 'ซื้อ',
  landing_sell_now: 'ขาย',
  landing_swap_now: 'แลก',
  buy_or_sell_total_value: ({ value }: Values<'value'>) => `ซื้อขายรวมอย่างน้อย ${value} USDT`,
  // Narrows the previous requirement to trades between coins and one currency. USDT stays the unit
  // of the total, and fiat only names the currency traded against.
  buy_or_sell_total_value_with_fiat: ({ value, fiat }: Values<'value' | 'fiat'>) =>
    `ซื้อขายรวมอย่างน้อย ${value} USDT ระหว่างเหรียญกับ ${fiat}`,
  // The placeholder is day, whereas the other deadlines in this table use days; an object built
  // for those entries doesn't fit here.
  qualified_trade_volume_within_days: ({ day }: Values<'day'>) => `นับเฉพาะการซื้อขายภายใน ${day} วันหลังสมัคร`,
  // Expects the pairs as one ready-made list. An array would be joined by the template with bare
  // commas and no spaces.
  swap_coin_pairs_not_count: ({ pairs }: Values<'pairs'>) => `การแลกคู่เหรียญเหล่านี้ไม่นับ: ${pairs}`,
  wait_for_friends: ({ count }: Values<'count'>) => `เพื่อนที่คุณกำลังรอ: ${count}`,
  // The three requirement texts from here on differ only in the check: a verified phone number
  // here, proof of identity in the next, trading alone in the last. All of them take value and
  // days by name, so the Thai sentence can put the deadline first.
  they_need_to_kyc_level_1_and_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `ภายใน ${days} วันหลังสมัคร แต่ละคนต้องยืนยันเบอร์โทรศัพท์ และซื้อขายเหรียญด้วยเงินครบ ${value} USDT`,
  they_need_to_kyc_level_2_and_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `ภายใน ${days} วันหลังสมัคร แต่ละคนต้องยืนยันตัวตน และซื้อขายเหรียญด้วยเงินครบ ${value} USDT`,
  they_need_to_trade: ({ value, days }: Values<'value' | 'days'>) =>
    `ภายใน ${days} วันหลังสมัคร แต่ละคนต้องซื้อขายเหรียญด้วยเงินครบ ${value} USDT`,
  get_free_coin: ({ coin }: Values<'coin'>) => `รับ ${coin} ของคุณ`,
  // Both amounts need their own unit, and they may differ: "5 USDT" for the reader and "3 USDT"
  // for the friend.
  get_amount_of_dollar_in_coin_for_both: ({ own, other }: Values<'own' | 'other'>) =>
    `${own} สำหรับคุณ และ ${other} สำหรับเพื่อน`,
  first_trade_bonus_trade: 'ซื้อขายครั้งแรก',
  first_trade_bonus_paid: 'โบนัสเข้ากระเป๋าของคุณ',
  // Describes a share of the traded value with a ceiling. With percentage 10 and amount "50 USDT",
  // a trade worth 1000 USDT would come to 100 by percentage, but the text promises at most 50.
  first_trade_bonus_share: ({ percentage, amount }: Values<'percentage' | 'amount'>) =>
    `${percentage}% ของมูลค่าที่คุณซื้อขาย สูงสุด ${amount}`,
  first_trade_bonus_up_to: ({ amount }: Values<'amount'>) => `สูงสุด ${amount}`,

  // Vouchers
  reward_center_description: 'คูปองของคุณ และสิ่งที่คุณได้จากคูปอง',
  reward_center_list: 'คูปองของคุณ',
  reward_center_valid: 'ใช้ได้',
  reward_center_expired: 'สิ้นสุดแล้ว',
  reward_center_placeholder: 'รหัสคูปอง',
  apply: 'เพิ่ม',
  reward_center_use_now: 'ใช้เลย',
  reward_center_exp: 'ใช้ได้ถึง',
  valid_from: 'ใช้ได้ตั้งแต่',
  // The two limits measure different things: least is the smallest swap that counts, most is the
  // highest cashback. With 5%, "100 USDT" and "10 USDT", a swap of 200 USDT already reaches the
  // ceiling.
  reward_center_cashback: ({ percentage, least, most }: Values<'percentage' | 'least' | 'most'>) =>
    `คืน ${percentage}% เมื่อแลกอย่างน้อย ${least} สูงสุด ${most}`,
  // Says what the voucher pays into the wallet, while the next entry says the money is already
  // there. Choose between them by whether the payment has happened.
  reward_center_brings: ({ amount }: Values<'amount'>) => `${amount} เข้ากระเป๋าของคุณ`,
  reward_center_brought: ({ amount }: Values<'amount'>) => `${amount} อยู่ในกระเป๋าของคุณแล้ว`,
  reward_center_used: 'คุณใช้คูปองนี้แล้ว',
  reward_center_lapsed: 'คูปองนี้หมดอายุแล้ว',
  reward_center_added: ({ title }: Values<'title'>) => `เพิ่มในคูปองของคุณแล้ว: ${title}`,
  reward_center_voucher: 'คูปองของคุณ',
  reward_center_none: 'ยังไม่มีคูปอง ถ้ามีรหัส ให้เพิ่มด้านบน',
  reward_center_none_expired: 'ไม่มีคูปองที่ใช้แล้วหรือหมดอายุ',

  // Cashback of swaps
  cashback_promise: ({ percentage, least }: Values<'percentage' | 'least'>) =>
    `คืน ${percentage}% ทุกครั้งที่แลกอย่างน้อย ${least} ตราบที่ยังมีเหลือ`,
  // The remaining amount matters because the promise above holds only while something is left.
  // Pass it with its unit.
  cashback_left: ({ amount }: Values<'amount'>) => `เหลือตอนนี้: ${amount}`,
  cashback_until: ({ date }: Values<'date'>) => `สิ้นสุด ${date}`,

  // Games
  ongoing: 'กำลังดำเนินอยู่',
  upcoming: 'เร็วๆ นี้',
  ended: 'จบแล้ว',
  gamehub_none: 'ยังไม่มีเกมในขณะนี้ กลับมาใหม่เร็วๆ นี้',
  gamehub_list: 'เกม',
  cano_h1_gamehub: 'ศูนย์รวมเกม',
  gamehub_description: 'เกมเล็กๆ สำหรับพักสั้นๆ',
};
