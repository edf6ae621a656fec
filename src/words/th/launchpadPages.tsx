/*
 * Holds the Thai wording for a marketplace where people buy NFTs that pay a share of a creative
 * project's income: titles, notices, press items, a step-by-step guide, and questions with
 * answers. Fixed text is stored as plain strings. Texts with bold parts or links are functions
 * that return markup, and the guide's addresses are functions that return a helper's result, so
 * neither is built until its entry is called. The English table is imported as a type alone: it
 * shapes this table at compile time and brings none of its text in at run time.
 */
import type { Translated } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { artuvoDocs, artuvoDomain, helpArticle } from '@/ui/markup/addresses';
import type { launchpadPages as english } from '../en/launchpadPages';

/**
 * Entries of one guide share a stem: artuvo_kyc_process is the title, _details its address, and
 * _step_1 to _step_4 its steps. They stand apart in the object, and deposit step 3 comes near the
 * end, after the addresses. Search the whole table for a stem before adding or removing a step. In
 * the first entry the scheme is written in front of artuvoDomain(), so that helper has to give a
 * bare host name.
 */
export const launchpadPages: Translated<typeof english> = {
  // Artuvo, the marketplace for NFTs
  artuvo_landing_page_header_description: () => (
    <VText>
      รับส่วนแบ่งรายได้ของหนัง เพลง และงานศิลปะ ดูเพิ่มเติมที่{' '}
      <ExternalLink href={`https://${artuvoDomain()}`} variant="white">
        {artuvoDomain()}
      </ExternalLink>
    </VText>
  ),
  // The step number is typed into the bold label as well as into the key, and neither is derived
  // from the other. Inserting a step means changing both, here and in the steps after it.
  artuvo_register_an_account_in_vantorix_step_1: () => (
    <VText>
      <VText bold>ขั้นตอนที่ 1:</VText> ไปที่ Vantorix แล้วกรอกอีเมลของคุณ
    </VText>
  ),
  artuvo_register_an_account_in_vantorix_step_2: () => (
    <VText>
      <VText bold>ขั้นตอนที่ 2:</VText> เปิดลิงก์เข้าสู่ระบบที่เราส่งให้ทางอีเมล
    </VText>
  ),
  artuvo_register_an_account_in_vantorix_step_3: () => (
    <VText>
      <VText bold>ขั้นตอนที่ 3:</VText> เลือกชื่อผู้ใช้ แล้วบัญชีของคุณก็พร้อม
    </VText>
  ),
  artuvo_kyc_process_step_1: () => (
    <VText>
      <VText bold>ขั้นตอนที่ 1:</VText> เปิดการตั้งค่าบัญชีแล้วเลือกยืนยันตัวตน
    </VText>
  ),
  artuvo_kyc_process_step_2: () => (
    <VText>
      <VText bold>ขั้นตอนที่ 2:</VText> ยืนยันเบอร์โทรศัพท์ของคุณ
    </VText>
  ),
  artuvo_kyc_process_step_3: () => (
    <VText>
      <VText bold>ขั้นตอนที่ 3:</VText> เตรียมบัตรประจำตัว หนังสือเดินทาง หรือใบขับขี่ให้พร้อม แล้วทำตามขั้นตอนในหน้านั้น
    </VText>
  ),
  artuvo_kyc_process_step_4: () => (
    <VText>
      <VText bold>ขั้นตอนที่ 4:</VText> รอระหว่างที่เราตรวจข้อมูลของคุณ เราจะแจ้งทันทีที่ยืนยันแล้ว
    </VText>
  ),
  artuvo_fiat_deposit_step_1: () => (
    <VText>
      <VText bold>ขั้นตอนที่ 1:</VText> ไปที่กระเป๋าเงินแล้วเลือกสกุลเงินที่ต้องการฝาก
    </VText>
  ),
  artuvo_fiat_deposit_step_2: () => (
    <VText>
      <VText bold>ขั้นตอนที่ 2:</VText> กรอกจำนวนที่ต้องการฝาก
    </VText>
  ),
  // Asks for two acts in a fixed order: the bank transfer, matching the given details in full, and
  // then the confirmation that it was sent. Step 5 merely waits, so nothing later reminds the
  // reader to confirm.
  artuvo_fiat_deposit_step_4: () => (
    <VText>
      <VText bold>ขั้นตอนที่ 4:</VText> โอนเงินผ่านธนาคารให้ตรงกับข้อมูลที่ Vantorix ให้ทุกอย่าง แล้วยืนยันว่าโอนแล้ว
    </VText>
  ),
  artuvo_fiat_deposit_step_5: () => (
    <VText>
      <VText bold>ขั้นตอนที่ 5:</VText> รอเงินเข้ากระเป๋าของคุณ
    </VText>
  ),
  artuvo_how_to_buy_usdt_step_2: () => (
    <VText>
      <VText bold>ขั้นตอนที่ 2:</VText> กรอกจำนวน เลือก USDT แล้วยืนยัน คุณก็ได้ USDT
    </VText>
  ),
  // The space before the link survives because text and link share a source line. JSX drops
  // whitespace that contains a line break next to a tag, so moving the link to its own line would
  // call for an explicit space string.
  artuvo_buy_nft_from_launchpad_step_1: () => (
    <VText>
      <VText bold>ขั้นตอนที่ 1:</VText> เปิด <ExternalLink href="/nft/artuvo-projects">ลอนช์แพด</ExternalLink>
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_2: () => (
    <VText>
      <VText bold>ขั้นตอนที่ 2:</VText> เลือกโปรเจกต์แล้วอ่านว่ามีอะไรให้บ้าง
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_3: () => (
    <VText>
      <VText bold>ขั้นตอนที่ 3:</VText> กรอกจำนวน NFT ที่ต้องการซื้อ
    </VText>
  ),
  // The price is taken from the USDT wallet, so the reader needs USDT before this point. That is
  // what the USDT guides in this table prepare.
  artuvo_buy_nft_from_launchpad_step_4: () => (
    <VText>
      <VText bold>ขั้นตอนที่ 4:</VText> ตรวจราคาแล้วยืนยัน เราหักจากกระเป๋า USDT ของคุณ และ NFT เป็นของคุณทันที
    </VText>
  ),
  // Line breaks in the source collapse to one space in JSX, as after the label of step 2 here, so
  // the breaks meant for the reader are the '\n' strings. These four steps live in one text and
  // have no keys of their own.
  artuvo_faq_3_answer: () => (
    <VText>
      เมื่อการขายของโปรเจกต์จบแล้ว คุณขาย NFT ให้คนอื่นได้ในหน้าของโปรเจกต์:{'\n'}ขั้นตอนที่ 1: เปิดโปรเจกต์แล้วเลือกขาย{'\n'}ขั้นตอนที่ 2:
      กรอกจำนวน NFT ที่จะขายและราคาต่อชิ้น{'\n'}ขั้นตอนที่ 3: ตรวจว่าคุณได้เท่าไรแล้วยืนยัน{'\n'}ขั้นตอนที่ 4: ติดตามคำสั่งได้ในหน้าเดียวกัน
      คุณยกเลิกได้จนกว่าจะมีคนรับ
    </VText>
  ),
  // The total of 100,000,000 is typed here and again in artuvo_qelta_total, so a change has to
  // reach both.
  artuvo_faq_15_answer: () => (
    <VText>
      QELTA คือโทเคนของระบบนิเวศ Artuvo{'\n'}- QELTA ช่วยให้คนที่ลงทุนใน Artuvo และคนที่ทำงานที่นั่นบริหารและขยาย Artuvo ไปด้วยกัน{'\n'}
      - QELTA เปรียบเหมือนหุ้นของ Artuvo{'\n'}QELTA มีทั้งหมด 100,000,000 และทำหน้าที่เหล่านี้:{'\n'}- QELTA ให้รางวัลทุกคนที่ถือ NFT
      ของโปรเจกต์{'\n'}- QELTA ให้ผู้ถือมีสิทธิ์ออกเสียงเรื่องการบริหารระบบนิเวศ{'\n'}- QELTA ให้ผู้ถือมีส่วนแบ่งในกำไร{'\n'}- คุณได้ QELTA
      จากการถือ NFT ของ Artuvo หรือแลกเหรียญอื่นเป็น QELTA
    </VText>
  ),
  // The dash that ends a source line is joined to the next line by one space, so it still reads as
  // a list item. Keep both outcomes in the answer: earning more than was paid, and getting back
  // less or nothing.
  artuvo_faq_18_answer: () => (
    <VText>
      ไม่เหมือน ไม่มีใครสัญญาดอกเบี้ยกับคุณ และเงินที่คุณจ่ายไม่ได้เก็บไว้ให้คุณ:{'\n'}- ถ้าโปรเจกต์มีรายได้ดี ส่วนแบ่งของคุณอาจมากกว่าที่จ่ายไป{'\n'}-
      ถ้ามีรายได้น้อย คุณจะได้คืนน้อยกว่าที่จ่ายไป หรือไม่ได้เลย{'\n'}- คุณได้ QELTA ด้วย มูลค่าของ QELTA ขึ้นและลงได้
    </VText>
  ),
  // The same helper gives the target and the visible text, so the address shown is the address
  // opened. Unlike artuvoDomain() above, its result is used as the href with nothing added, so it
  // has to be a complete address.
  artuvo_faq_20_answer: () => (
    <VText>
      อ่านเพิ่มเติมเกี่ยวกับ Artuvo โปรเจกต์ และโทเคนของ Artuvo ได้ที่{' '}
      <ExternalLink href={artuvoDocs()}>{artuvoDocs()}</ExternalLink>
    </VText>
  ),

  // A project and how to invest
  artuvo_coming_soon_title: 'เร็วๆ นี้',
  artuvo_demo_video: 'วิดีโอตัวอย่าง',
  artuvo_exclusive_sale: 'การขายรอบพิเศษ',
  artuvo_final_sale: 'การขายรอบสุดท้าย',
  artuvo_coming_soon_at: 'เริ่มขาย:',
  artuvo_date_unknown: 'ยังไม่กำหนด',
  artuvo_sale_begins_in: 'เวลาที่เหลือ',
  artuvo_dont_know_how_to_invest: 'เพิ่งเริ่ม?',
  artuvo_guide: 'เราอธิบายทุกขั้นตอน ตั้งแต่สร้างบัญชีจนถึง NFT แรกของคุณ',
  artuvo_read_instructions: 'อ่านคู่มือ',
  artuvo_what_are_qelta_tokens: 'QELTA คืออะไร?',
  artuvo_qelta_description: 'โทเคนของ Artuvo ผู้ถือมีสิทธิ์ออกเสียงเรื่องการบริหาร Artuvo และมีส่วนแบ่งในกำไร',
  artuvo_swap_qelta_at_vantorix: 'คุณแลกเหรียญอื่นเป็น QELTA ได้บน Vantorix',
  artuvo_investment_guide: 'วิธีลงทุน',
  artuvo_live_and_detailed_support: 'ทุกขั้นตอน และคำตอบของสิ่งที่คนถามมากที่สุด',
  artuvo_step_details_link: 'เพิ่มเติมเรื่องนี้:',
  table_of_content: 'ในหน้านี้',
  artuvo_buy_order_placed: 'ส่งคำสั่งของคุณแล้ว',
  artuvo_bought: 'คุณซื้อ NFT แล้ว',
  artuvo_order_under_way: 'คำสั่งก่อนหน้าของคุณยังส่งไม่เสร็จ คำสั่งนี้จึงไม่ได้ส่ง ดูก่อนว่าคำสั่งก่อนหน้าเป็นอย่างไร แล้วค่อยสั่งอีกครั้ง',
  project: 'โปรเจกต์',
  total_price: 'รวม',
  closed: 'ปิดแล้ว',
  artuvo_whole_nfts: 'ซื้อขาย NFT ได้เป็นชิ้นเท่านั้น กรุณากรอกจำนวนเต็ม',
  amount_exceeds_limit: 'กรอกได้ไม่เกิน',

  artuvo_launchpad_title: 'รับส่วนแบ่งรายได้ของหนัง',
  artuvo_launchpad_note: 'ซื้อ NFT ของโปรเจกต์สร้างสรรค์แล้วรับส่วนแบ่งรายได้ คุณอาจเสียเงินที่จ่ายไปได้เช่นกัน: ไม่มีใครรู้ว่าหนังจะไปได้ดีแค่ไหน',
  artuvo_no_projects: 'ยังไม่มีโปรเจกต์ในขณะนี้ โปรเจกต์ถัดไปจะแสดงที่นี่',
  artuvo_still_unsure: 'ยังไม่แน่ใจ?',
  artuvo_ask_support: 'ถามทีมช่วยเหลือของเราก่อนซื้อ ทีมตอบทุกวัน',
  artuvo_qelta_shares: 'QELTA แบ่งกันอย่างไร',
  artuvo_qelta_formula: 'QELTA ของคุณ = QELTA ของเดือนนั้น × NFT ของคุณ ÷ NFT ทั้งหมด',
  artuvo_qelta_total: 'QELTA มีทั้งหมด 100,000,000 และจะไม่มีการสร้างเพิ่ม',

  // What newspapers write
  artuvo_in_the_press: 'ในสื่อ',
  artuvo_news_ferry_title: 'เรือหนึ่งลำ แม่น้ำหนึ่งสาย และเจ้าของ 2,300 คน',
  artuvo_news_ferry_text:
    'เรือข้ามฟาก 41 ถ่ายทำบนเรือที่ไม่เคยหยุดวิ่ง คนจ่ายคือคนที่ถือ NFT ของหนัง ส่วนใหญ่จ่ายไม่ถึง 50 ดอลลาร์ ผู้สื่อข่าวของเราข้ามแม่น้ำไปกับบางคนและถามว่าคาดหวังอะไร ส่วนใหญ่ตอบว่า: อยากเห็นชื่อตัวเองตอนหนังจบ',
  artuvo_news_owners_title: 'เพลงเป็นของใคร?',
  artuvo_news_owners_text: 'เมื่ออัลบั้มวิทยุสายฝนถูกเปิด เจ้าของได้เงิน สำหรับเพลงเดียวน้อยแค่ไหน และทั้งปีรวมกันมากแค่ไหน',
  artuvo_news_risk_title: 'อ่านก่อนซื้อส่วนหนึ่งของหนัง',
  artuvo_news_risk_text: 'หนังส่วนใหญ่มีรายได้น้อยกว่าต้นทุน ห้าคำถามที่ทุกโปรเจกต์ควรตอบได้ และหมายความว่าอย่างไรเมื่อตอบไม่ได้',

  // The guide: steps by their numbers, and where more can be read
  artuvo_how_to_invest: 'ตั้งแต่สร้างบัญชีจนถึง NFT แรกของคุณ',
  artuvo_questions: 'คำถามและคำตอบ',
  artuvo_register_an_account_in_vantorix: 'สร้างบัญชี',
  // Those in _details are addresses.
  artuvo_register_an_account_in_vantorix_details: () => helpArticle(2203399, 'en'),
  artuvo_kyc_process: 'ยืนยันตัวตน',
  artuvo_kyc_process_details: () => helpArticle(2460994, 'en'),
  artuvo_fiat_deposit: 'ฝากเงิน',
  artuvo_fiat_deposit_details: () => helpArticle(2203415, 'en'),
  artuvo_how_to_buy_usdt: 'ซื้อ USDT',
  // Belongs to the guide that gets USDT by swapping. The other route, artuvo_buy_usdt_from_people,
  // has two steps in this table but no title or address under its own stem.
  artuvo_how_to_buy_usdt_details: () => helpArticle(2203420, 'en'),
  artuvo_buy_nft_from_launchpad: 'ซื้อ NFT',
  artuvo_buy_nft_from_launchpad_details: () => helpArticle(7120035, 'en'),
  artuvo_fiat_deposit_step_3: () => (
    <VText>
      <VText bold>ขั้นตอนที่ 3:</VText> เลือกบัญชีธนาคารที่คุณใช้โอนเงิน
    </VText>
  ),
  artuvo_how_to_buy_usdt_step_1: () => (
    <VText>
      <VText bold>ขั้นตอนที่ 1:</VText> เปิดหน้าแลกเหรียญแล้วเลือกเงินในกระเป๋าของคุณ
    </VText>
  ),
  artuvo_buy_usdt_from_people_step_1: () => (
    <VText>
      <VText bold>ขั้นตอนที่ 1:</VText> เปิดตลาด USDT แล้วเลือกผู้ขาย
    </VText>
  ),
  // The order matters to the buyer: payment goes out first, and the USDT arrives after the seller
  // confirms receiving it, not at the moment of paying.
  artuvo_buy_usdt_from_people_step_2: () => (
    <VText>
      <VText bold>ขั้นตอนที่ 2:</VText> จ่ายเงินให้ผู้ขายตามที่แจ้งไว้ในรายการซื้อขาย เมื่อผู้ขายยืนยันว่าได้รับเงินแล้ว USDT จะเข้ากระเป๋าเงินของคุณ
    </VText>
  ),
  artuvo_faq_1_question: 'เมื่อฉันถือ NFT ของโปรเจกต์ ฉันเป็นเจ้าของอะไร?',
  artuvo_faq_1_answer: 'ส่วนแบ่งในรายได้ของโปรเจกต์ คุณไม่ได้เป็นเจ้าของตัวหนัง: จะทำอะไรกับหนังขึ้นอยู่กับคนที่สร้าง',
  artuvo_faq_2_question: 'ฉันอาจเสียเงินไหม?',
  artuvo_faq_2_answer:
    'อาจเสียได้ โปรเจกต์สร้างสรรค์หลายเรื่องมีรายได้น้อยกว่าต้นทุน ตอนนั้น NFT ของคุณจะให้น้อยกว่าที่คุณจ่ายไป ใส่เฉพาะเงินเย็นเท่านั้น',
  artuvo_faq_3_question: 'ฉันขาย NFT อย่างไร?',
  artuvo_faq_15_question: 'QELTA มีไว้ทำอะไร?',
  artuvo_faq_18_question: 'เหมือนฝากเงินกับธนาคารไหม?',
  artuvo_faq_20_question: 'อ่านเพิ่มเติมได้ที่ไหน?',
};
