import type { Translated, Values } from '@/i18n/table';
import type { launchpadMarket as english } from '../en/launchpadMarket';

/** Creative projects and their NFTs. These keys have dots; those of the app have none. */
export const launchpadMarket: Translated<typeof english> = {
  // Used in several places
  'common.buy': 'ซื้อ',
  'common.sell': 'ขาย',
  'common.login': 'เข้าสู่ระบบ',
  'common.confirm': 'ยืนยัน:',
  'common.known-for': 'มีชื่อเสียงจาก',
  'common.cancelling-order': 'คุณกำลังจะยกเลิกคำสั่งนี้',
  'common.confirm-place-order': 'ส่วนที่ยังไม่ได้ซื้อขายจะกลับเข้ากระเป๋าของคุณ',

  // The projects
  'projects.invest-from': 'ราคาต่อ NFT:',
  'projects.description': 'เกี่ยวกับโปรเจกต์นี้',
  'projects.see': 'ดูโปรเจกต์',
  'projects.closed': 'ปิดการขายแล้ว',
  'projects.unknown': 'เราจะบอกรายละเอียดโปรเจกต์นี้เพิ่มเร็วๆ นี้',
  'projects.trailer': 'ตัวอย่าง',
  'projects.interview': 'สัมภาษณ์',
  'projects.presale.you-own': 'NFT ที่คุณถืออยู่:',
  'projects.presale.nft-of-this-project': '(โปรเจกต์นี้)',
  'projects.presale.on-offer': ({ amount }: Values<'amount'>) => `อยู่ในคำสั่งขายของคุณ: ${amount}`,

  // A project's page
  'project.nft-ownership-info': 'คุณได้อะไรจาก NFT',
  'project.stats.ete-description-1': 'NFT แต่ละชิ้นคือส่วนแบ่งในรายได้ของโปรเจกต์: ตั๋ว ค่าลิขสิทธิ์ และทุกอย่างที่ขายได้',
  'project.stats.simple-calculation': 'ส่วนแบ่งของคุณ = NFT ของคุณ ÷ NFT ทั้งหมดของโปรเจกต์',
  'project.stats.ete-description-2': 'รายได้จ่ายเข้ากระเป๋าของคุณ ไม่มีใครสัญญาได้ว่าโปรเจกต์จะมีรายได้หรือไม่ หรือได้เท่าไร',
  'project.references': 'ผลงานที่ผ่านมา',
  'project.presale.sold-out': 'ขายหมดแล้ว',
  'project.info.about.price-per-nft': 'ราคาต่อ NFT',
  'project.classification.nft-amount': 'มีให้ซื้อ',

  // Buying and selling
  'project.market.bid-component.ongoing': 'กำลังขาย',
  'project.market.bid-component.sell': 'ขาย',
  'project.market.buy-nft': 'ซื้อ NFT',
  'project.market.sell-nft': 'ขาย NFT',
  'project.market.sell-dialog.total-order-price': 'คุณได้รับ',
  'project.market.buy-from': 'ซื้อจาก',
  'project.market.sell-for': 'ขายได้สูงสุด',
  'project.market.buy-dialog.own-price': 'ตั้งราคาเอง',
  'project.market.buy-dialog.total-order-price': 'คุณจ่าย',
  'project.market.waits-for-price': 'คำสั่งของคุณจะรอจนกว่าจะมีคนรับที่ราคานี้ ก่อนถึงตอนนั้นคุณยกเลิกได้',
  'project.market.taken-at-once':
    'NFT จะเปลี่ยนมือทันทีให้มากที่สุด ที่ราคาของคุณหรือดีกว่า ส่วนที่เหลือของคำสั่งจะรอจนกว่าจะมีคนรับ ก่อนถึงตอนนั้นคุณยกเลิกได้',
  'project.market.buy-worse': ({ percent }: Values<'percent'>) => `ราคาของคุณสูงกว่าราคาขายที่ถูกที่สุด ${percent}%`,
  'project.market.sell-worse': ({ percent }: Values<'percent'>) => `ราคาของคุณต่ำกว่าราคาของผู้ซื้อที่ดีที่สุด ${percent}%`,
  'project.market.accept-worse': 'ฉันต้องการราคานี้',
  'project.market.costs-more': 'ราคาขึ้นแล้ว ตรวจจำนวนใหม่แล้วยืนยันอีกครั้ง',
  'project.market.at-this-price': 'คุณจ่ายเท่านี้พอดี ถ้าราคาขึ้นก่อน จะไม่มีการซื้อ',
  'project.market.not-enough-usdt': 'ยอด USDT ที่ใช้ได้ไม่พอ',
  'project.market.get-usdt': 'หา USDT เพิ่ม',
  'project.presale.paid-from-wallet': 'เราหักจากกระเป๋า USDT ของคุณ และ NFT เป็นของคุณทันที',

  // Orders
  'project.order-book.order-book': 'สมุดคำสั่งซื้อขาย',
  'project.order-book.buyers': 'ผู้ซื้อ',
  'project.order-book.sellers': 'ผู้ขาย',
  'project.order-book.your-orders': 'คำสั่งของคุณ',
  'project.order-book.unit': 'ราคาเป็น',
  'project.order-book.amount-nfts': 'จำนวน NFT',
  'project.order-book.buy-status-pending': ({ count }: Values<'count'>) => `เปิดอยู่ (${count})`,
  'project.order-book.sell-status-pending': ({ count }: Values<'count'>) => `เปิดอยู่ (${count})`,
  'project.order-book.status-filled': ({ count }: Values<'count'>) => `ที่ผ่านมา (${count})`,
  'project.order-book.empty-user-order-book-guest': 'เข้าสู่ระบบเพื่อดูคำสั่งของคุณ',
  'project.order-book.cancel-buy-order': 'ยกเลิกคำสั่งซื้อหรือไม่?',
  'project.order-book.cancel-sell-order': 'ยกเลิกคำสั่งขายหรือไม่?',
  'project.order-book.no-longer-open': 'คำสั่งนี้ไม่ได้เปิดอยู่แล้ว',
  'success_message.pending-order-cancelled': 'เรากำลังยกเลิกคำสั่งของคุณ ส่วนที่ยังไม่ได้ซื้อขายจะกลับเข้ากระเป๋าของคุณ',
};
