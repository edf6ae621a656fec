import type { Translated, Values } from '@/i18n/table';
import type { homeLandings as english } from '../en/homeLandings';

/** Pages that greet strangers from one country, and those that introduce one product. */
export const homeLandings: Translated<typeof english> = {
  // Any country
  landing_hero_title: ({ currency }: Values<'currency'>) => `ซื้อขาย Bitcoin ด้วย ${currency}`,
  landing_hero_text: ({ country }: Values<'country'>) =>
    `ซื้อขายโดยตรงกับคนใน${country} เราล็อกเหรียญของผู้ขายไว้จนกว่าการชำระเงินจะได้รับการยืนยัน`,
  landing_points_title: 'ทำไมคนจึงซื้อขายที่นี่',
  landing_points_text: 'คุณเห็นราคาก่อน และรู้ว่าเงินของคุณอยู่ที่ไหนในทุกขั้นตอน',
  landing_locked_title: 'เหรียญล็อกไว้ตลอด',
  landing_locked_text: 'เมื่อคุณซื้อ เราล็อกเหรียญของผู้ขายไว้ และส่งมอบให้คุณเมื่อผู้ขายยืนยันการชำระเงินของคุณแล้ว',
  landing_payment_title: 'จ่ายแบบที่คุณจ่ายเป็นประจำ',
  landing_payment_text: ({ currency }: Values<'currency'>) =>
    `โอนผ่านธนาคาร หรือจ่ายด้วย ${currency} ในกระเป๋า Vantorix ของคุณ`,
  landing_support_title: 'มีคนตอบ',
  landing_support_text: 'ทีมช่วยเหลือของเราอยู่ทั้งกลางวันและกลางคืน ถ้าสองฝ่ายเห็นไม่ตรงกัน ทีมจะดูหลักฐานแล้วตัดสิน',
  landing_swap_title: ({ currency, destination }: Values<'currency' | 'destination'>) =>
    `${currency} เป็น ${destination}`,
  landing_swap_text: 'กรอกจำนวนเพื่อดูว่าตอนนี้แลกได้เท่าไร',
  landing_swap_give: 'คุณให้',
  landing_swap_get: 'คุณได้ประมาณ',
  landing_swap_turn: 'สลับทาง',
  landing_swap_go: ({ currency, destination }: Values<'currency' | 'destination'>) =>
    `แลก ${currency} เป็น ${destination}`,
  landing_buy: 'ซื้อ Bitcoin จากคนอื่น',
  landing_reviews_title: 'คนพูดถึงเราอย่างไร',
  landing_reviews_text: 'เขียนไว้บนเว็บไซต์อื่นที่เราแก้ไขไม่ได้',
  review_stars: ({ stars }: Values<'stars'>) => `${stars} จาก 5 ดาว`,
  landing_closing_text: 'มีอีเมลก็สร้างบัญชีได้ ก่อนซื้อขายกับคนอื่น คุณต้องยืนยันเบอร์โทรศัพท์และบัตรประจำตัว',

  // South Africa
  landing_za_support_title: 'เราพร้อมช่วยคุณตลอด 24/7',
  landing_za_news_title: 'อยากรู้ข่าวตลาดมากขึ้น?',
  landing_za_news_button: 'บล็อกของ Vantorix',
  landing_za_community_title: 'อยากคุยกับคนอื่นมากขึ้น?',
  landing_za_community_button: 'ร่วมชุมชนของเรา',
  landing_za_chat_title: 'ต้องการความช่วยเหลือเพิ่มเติม?',
  landing_za_chat_button: 'แชทสด 24/7',
  landing_za_one_click: 'แค่กดครั้งเดียว',
  landing_za_join: 'ร่วมชุมชนผู้ซื้อขายของเราในแอฟริกาใต้',

  // Our own chain
  chain_introduction: 'เกี่ยวกับ KOVRA',
  chain_mine: 'ขุด KOVRA',
};
