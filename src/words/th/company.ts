/*
 * Supplies the Thai wording for the pages about the company: its story and values, how a trade is
 * protected, the products, the apps, the press, contacts, partners, country pages and the Bitcoin
 * converter. Entries are strings or functions that return strings, so no markup is needed here.
 * Several texts describe the same sequence, in which the seller's coins are locked, the buyer
 * pays, the seller confirms and the coins reach the buyer; they have to stay in agreement. A few
 * keys are English messages rather than identifiers, and they must keep their exact spelling and
 * punctuation to be found.
 */
import type { Translated, Values } from '@/i18n/table';
import type { company as english } from '../en/company';

/** Who we are, what we offer, and how to reach us. */
export const company: Translated<typeof english> = {
  // Who we are
  canoTitle: 'คนซื้อขายกับคน',
  // The coin name is used twice, once for the market and once for what is locked, so pass a short
  // name such as "Bitcoin" that reads well in both places. The promise that the seller's coins
  // stay locked until the payment is confirmed is repeated in about_us_between_text and in the
  // escrow entries below. If the trade flow changes, reword them together.
  vantorixDetail: ({ coin }: Values<'coin'>) =>
    `Vantorix คือตลาด ${coin} ระหว่างบุคคล: คนซื้อและขายกันโดยตรง ส่วนเราล็อก ${coin} ของผู้ขายไว้จนกว่าการชำระเงินจะได้รับการยืนยัน`,
  vantorixGrowth: 'เราเริ่มในปี 2014 วันนี้มีคนซื้อขายที่นี่ในเวียดนาม ไนจีเรีย แอฟริกาใต้ อินเดีย และประเทศอื่นๆ แต่ละคนใช้เงินของประเทศตัวเอง',
  about_contact: 'เขียนถึงเราได้ที่:',
  about_assistance: 'เมื่อต้องการความช่วยเหลือ',
  about_law_enforcement: 'สำหรับตำรวจและศาล',
  about_marketing: 'สำหรับสื่อมวลชนและพาร์ทเนอร์',
  about_us_title: 'เงินของคุณ จากคนถึงคน',
  about_us_text: 'Vantorix คือตลาดที่คนซื้อขายเหรียญกันเอง ด้วยเงินและธนาคารที่ใช้อยู่แล้ว',
  about_us_between_title: 'เราอยู่ตรงกลางระหว่างผู้ซื้อกับผู้ขาย',
  about_us_between_text:
    'เหรียญของผู้ขายล็อกไว้ก่อนที่ผู้ซื้อจะจ่าย แล้วไปถึงผู้ซื้อเมื่อผู้ขายยืนยันการชำระเงิน ถ้าเกิดปัญหา ทีมช่วยเหลือของเราจะดูหลักฐานจากทั้งสองฝ่ายแล้วตัดสิน',
  our_story_in_number: 'เรื่องของเราเป็นตัวเลข',
  years_in_business: 'ปีที่ให้บริการ',
  trading_volume: 'ซื้อขายไปแล้ว',
  supported_countries: 'ประเทศ',
  our_core_values: 'เราเชื่อในอะไร',
  value_clear: 'ชัดเจน',
  value_clear_text: 'คุณเห็นราคา ค่าธรรมเนียมของเรา และสิ่งที่คุณได้ ก่อนยืนยัน',
  value_fair: 'เป็นธรรม',
  value_fair_text: 'ทุกคนอยู่ใต้กติกาเดียวกัน และเมื่อมีเรื่องร้องเรียน เราฟังทั้งสองฝ่าย',
  value_careful: 'รอบคอบ',
  value_careful_text: 'คุณยืนยันการถอนทุกครั้งก่อนที่จะออกจากกระเป๋าของคุณ',
  value_near: 'ใกล้ตัวคุณ',
  value_near_text: 'สกุลเงินของคุณ วิธีชำระเงินที่ใช้กันในที่ของคุณ และแอปที่ใช้ได้บนโทรศัพท์ธรรมดา',
  about_us_fees_title: 'เรามีรายได้อย่างไร',
  about_us_fees_text: 'เราคิดค่าธรรมเนียมสำหรับบางอย่างที่คุณทำที่นี่ คุณเห็นก่อนยืนยัน และค่าธรรมเนียมทั้งหมดอยู่ในหน้าเดียว',
  about_us_fees_link: 'ดูค่าธรรมเนียมทั้งหมด',
  about_us_rules_title: 'กติกาที่คุณอ่านได้',
  about_us_rules_text: 'เราสัญญาอะไร ขออะไรจากคุณ ทำอะไรกับข้อมูลของคุณ และกันเงินที่ถูกขโมยออกไปอย่างไร',
  cano_h1_careers: 'ร่วมงานกับเรา',
  join_our_team: 'มาร่วมทีมของเรา',
  join_our_team_description: 'เราสร้างตลาดที่คนไว้วางใจให้ดูแลเงินของตัวเอง ดูว่าคุณช่วยตรงไหนได้',

  // How a trade is protected
  escrowedCanoTitle: 'การคุ้มครองการซื้อขาย',
  escrow_intro: 'ระหว่างที่ผู้ซื้อจ่ายเงิน เราเก็บเหรียญไว้ และไม่มีฝ่ายใดแตะต้องได้',
  escrow_lock: 'ล็อกเหรียญ',
  escrow_lock_text: 'เราล็อกเหรียญของผู้ขายก่อน แล้วผู้ซื้อจึงเห็นว่าต้องจ่ายที่ไหน ผู้ขายใช้หรือถอนเหรียญนั้นไม่ได้',
  escrow_pay: 'ผู้ซื้อจ่ายเงินให้ผู้ขาย',
  escrow_pay_text: 'เงินไปจากผู้ซื้อถึงผู้ขายโดยตรงตามวิธีในประกาศ รายการซื้อขายแสดงบัญชี จำนวนที่แน่นอน และเวลาที่มีให้จ่าย',
  escrow_release: 'ผู้ขายส่งมอบเหรียญ',
  escrow_release_text: 'เมื่อเงินเข้าแล้ว ผู้ขายยืนยัน และเหรียญจะอยู่ในกระเป๋าของผู้ซื้อ',
  escrow_trouble: 'ถ้าเกิดปัญหา',
  escrow_unpaid: 'ผู้ซื้อไม่จ่ายเงิน',
  escrow_unpaid_text: 'รายการจะถูกยกเลิกเมื่อหมดเวลา และผู้ขายได้เหรียญคืน ดังนั้นถ้าคุณเป็นผู้ซื้อ ให้แจ้งในรายการว่าจ่ายแล้วทันทีที่โอนเงิน',
  escrow_unreleased: 'ผู้ขายไม่ส่งมอบเหรียญ',
  escrow_unreleased_text: 'ยื่นเรื่องร้องเรียน เหรียญจะล็อกอยู่ระหว่างที่ทีมช่วยเหลือของเราดูหลักฐานจากทั้งสองฝ่ายและตัดสิน',
  escrow_limits: 'สิ่งที่เราคุ้มครองไม่ได้',
  escrow_limits_text:
    'เหรียญที่ส่งมอบแล้วเรียกคืนไม่ได้ ดังนั้นให้เปิดดูบัญชีธนาคารของคุณเองก่อนส่งมอบ: ภาพหน้าจอหรือข้อความไม่ใช่หลักฐาน และสิ่งที่ตกลงกันนอกแชทของรายการจะไม่นับเมื่อมีเรื่องร้องเรียน',
  escrow_rules: 'อ่านกติกาการซื้อขาย',

  // What we offer
  product_market_title: 'ซื้อและขาย',
  product_market_tagline: 'กับคนจริง ด้วยเงินของคุณเอง',
  // The currency says in which money the offers are compared, for example "เทียบประกาศเป็น THB".
  // The coins are promised once the seller has confirmed the payment, not once the buyer has paid;
  // keep that condition, because escrow_release_text describes the same step.
  product_market_text: ({ currency }: Values<'currency'>) =>
    `เทียบประกาศเป็น ${currency} จ่ายด้วยวิธีที่คุณสะดวก และรับเหรียญเมื่อผู้ขายยืนยันการชำระเงินแล้ว`,
  explore_now: 'ลองดู',
  explore_more: 'ดูเพิ่ม',
  convert_everything_instantly: 'เปลี่ยนเหรียญหนึ่งเป็นอีกเหรียญ',
  swap_product_description: 'คุณเห็นราคาและค่าธรรมเนียมก่อนยืนยัน',
  liquidity: 'พูล',
  boost_your_passive_income: 'รับส่วนแบ่งค่าธรรมเนียมการแลก',
  liquidity_product_description: 'ใส่เหรียญในพูล ยิ่งมีคนแลกในพูลมาก คุณยิ่งได้มาก แต่ราคาก็อาจขยับสวนทางคุณได้',
  borrow_and_lend_crypto_in_a_second: 'ปล่อยกู้เหรียญ หรือใช้เป็นหลักประกันเพื่อกู้',
  lending_product_description: 'ปล่อยกู้เหรียญที่มีแล้วรับดอกเบี้ย หรือใช้เป็นหลักประกันเงินกู้',
  wallet: 'กระเป๋าเงิน',
  safely_store_your_crypto: 'เก็บเหรียญทั้งหมดไว้ในที่เดียว',
  wallet_product_description: 'ฝาก ถอน และส่งเหรียญ พร้อมติดตามมูลค่า',

  // The apps
  vantorix_apps: 'Vantorix บนโทรศัพท์ของคุณ',
  trade_anytime_anywhere: 'ซื้อขายได้ทุกที่',

  apps_scan: 'สแกนด้วยโทรศัพท์ของคุณ',
  apps_google_play: 'ดาวน์โหลดบน Google Play',
  apps_app_store: 'ดาวน์โหลดบน App Store',
  apps_already_here: 'คุณกำลังใช้แอปอยู่แล้ว',

  // The press
  canoTitleMedia: 'สื่อเขียนถึง Vantorix ว่าอย่างไร',
  exchangesListedOn: 'ดูราคาของเราได้ที่ไหน',
  press_none: 'ยังไม่มีบทความ เมื่อสื่อเขียนถึงเรา คุณอ่านได้ที่นี่',
  media_contact: 'สำหรับสื่อมวลชน',
  media_contact_text: 'มีคำถาม หรืออยากคุยกับพวกเรา? เขียนถึงเราที่:',
  vantorix_in_the_news: 'Vantorix ในข่าว',
  vantorix_in_media: 'สื่อเขียนว่าอย่างไร',
  vantorix_in_media_description: 'อ่านว่าคนอื่นพูดถึงเราอย่างไร',

  // Reaching us
  love_to_hear_from_you: 'เรายินดีรับฟังคุณ',
  contact_address: 'ที่อยู่',
  email: 'อีเมล',
  contact_phone_number: 'เบอร์โทรศัพท์',

  // Partners
  partners_intro: 'อยากทำงานร่วมกับเรา? บอกเราว่าคุณคือใครและคิดอะไรไว้',
  partners_name: 'ชื่อของคุณ',
  partners_name_missing: 'กรอกชื่อของคุณ',
  partners_company: 'บริษัท (ไม่บังคับ)',
  partners_message: 'สิ่งที่คุณคิดไว้',
  partners_message_missing: 'บอกเราว่าเป็นเรื่องอะไร',
  'Thanks for your message. We will contact you shortly for further discussion.':
    'ขอบคุณสำหรับข้อความ เราจะติดต่อคุณเร็วๆ นี้เพื่อคุยกันต่อ',
  'Internal server error': 'ระบบของเรามีปัญหา กรุณาลองอีกครั้ง',
  partner_program_title: 'พาคนมารู้จัก Vantorix',
  partner_program_text:
    'คุณเขียน สอน หรือดูแลชุมชนอยู่หรือเปล่า? เข้าร่วมโปรแกรม แล้วทีมพาร์ทเนอร์ของเราจะส่งอีเมลถึงคุณเรื่องที่เราทำร่วมกันได้',
  partner_program_join: 'เข้าร่วมโปรแกรม',
  partner_program_joined: 'คุณเป็นพาร์ทเนอร์แล้ว',
  partner_program_joined_text: 'ทีมพาร์ทเนอร์ของเรามีอีเมลของคุณแล้วและจะเขียนถึงคุณ',

  // A country's own page
  register_enjoy_0_fees: 'สร้างบัญชี',
  country_pay_with: 'ซื้อด้วย:',
  country_others: 'ประเทศอื่น:',
  converter_note: 'ตามอัตราวันนี้ แต่ละประกาศมีราคาของตัวเอง',

  // What Bitcoin costs
  converter_head: ({ currency }: Values<'currency'>) => `Bitcoin เป็น ${currency}`,
  // One currency fills three gaps, since the sentence names both directions of the calculation:
  // with THB it reads THB to Bitcoin and Bitcoin to THB. Bitcoin is written into the text, so this
  // entry cannot describe another coin. It promises the current rate, while converter_note adds
  // that each offer has its own price.
  converter_desc: ({ currency }: Values<'currency'>) =>
    `ดูว่า ${currency} ของคุณมีมูลค่าเป็น Bitcoin เท่าไร เครื่องคำนวณของเราแปลง ${currency} เป็น Bitcoin และ Bitcoin เป็น ${currency} ตามอัตราปัจจุบัน`,
  // Heads a list of prices and differs from converter_head by the word for price: THB gives "ราคา
  // Bitcoin เป็น THB" here and "Bitcoin เป็น THB" there. Keep the two distinct, or the headings
  // become the same.
  popular_price_conversions_head: ({ currency }: Values<'currency'>) => `ราคา Bitcoin เป็น ${currency}`,
  // Speaks of the amounts people search for most, so it fits a list of chosen amounts and not the
  // free calculator described by converter_desc. The rate is called today's rate, the same wording
  // as in converter_note.
  popular_price_conversions_desc: ({ currency }: Values<'currency'>) =>
    `มูลค่า Bitcoin เป็น ${currency} ตามอัตราวันนี้ สำหรับจำนวนที่คนค้นหามากที่สุด`,
  // Neither side is fixed, so this one entry serves both directions: BTC and THB give "BTC เป็น
  // THB", and swapping the values gives "THB เป็น BTC". The values are taken by name, so a caller
  // that mixes up from and to gets a well-formed heading with the wrong meaning.
  popular_conversion_sub_head: ({ from, to }: Values<'from' | 'to'>) => `${from} เป็น ${to}`,
  // The amount is fixed at 1 BTC and the text says the values are daily, so the figures shown with
  // it must be the price of one whole Bitcoin, one per day. THB gives "1 BTC เป็น THB รายวัน".
  converter_week: ({ currency }: Values<'currency'>) => `1 BTC เป็น ${currency} รายวัน`,
};
