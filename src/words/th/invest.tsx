import type { Nodes, Translated, Values } from '@/i18n/table';
import { P, VText } from '@/ui/markup';
import type { invest as english } from '../en/invest';

export const invest: Translated<typeof english> = {
  // Investments
  you_re_investing_form_title: ({ coinName }: Values<'coinName'>) => `คุณกำลังลงทุนใน ${coinName}`,
  not_enough_usdt_to_start_investment_msg: ({ formattedAmount }: Values<'formattedAmount'>) =>
    `ยังขาดอีก ${formattedAmount} จึงจะเริ่มการลงทุนนี้ได้`,
  investment_liquidited_loss_warning: ({ liquidatedLossPercentage }: Nodes<'liquidatedLossPercentage'>) => (
    <VText>
      <VText>
        ถ้าราคาเหรียญตกประมาณ <VText bold>{liquidatedLossPercentage}%</VText> เราจะปิดการลงทุนของคุณเพื่อชำระคืนเงินกู้
        และคืนส่วนที่เหลือ (ถ้ามี) เข้ากระเป๋าของคุณ
      </VText>
    </VText>
  ),
  setup_auto_close_title: ({
    coinAmount,
    coinName,
    originalUsdtAmount,
  }: Nodes<'coinAmount' | 'coinName' | 'originalUsdtAmount'>) => (
    <VText>
      <P>
        คุณกำลังตั้งค่าปิดอัตโนมัติสำหรับ <VText bold>{coinAmount}</VText> {coinName} ซึ่งเป็นการลงทุน{' '}
        <VText bold>{originalUsdtAmount}</VText> USDT
      </P>
    </VText>
  ),
  download_open_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>การลงทุนที่เปิดอยู่เป็น {downloadType}</VText>
  ),
  download_finalized_investments: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>การลงทุนที่ปิดแล้วเป็น {downloadType}</VText>
  ),
  stop_instruction_content: ({ coinCurrency, coinName }: Values<'coinCurrency' | 'coinName'>) =>
    `เราจะขาย ${coinName} (${coinCurrency}) ของคุณที่ราคาตลาด ถ้าเราให้คุณกู้เงิน จะชำระคืนส่วนนั้นก่อน ส่วนที่เหลือจะเข้ากระเป๋าของคุณ`,

  // Outside exchanges for derivatives
  derivatives_kine_io_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      ซื้อขายฟิวเจอร์สไม่มีวันหมดอายุด้วยเลเวอเรจสูงสุด 100 เท่า สภาพคล่องไม่จำกัด และราคาคลาดเคลื่อนต่ำมาก ไปที่{' '}
      <VText color="primary" onClick={onClick}>
        Kine Exchange
      </VText>
    </VText>
  ),
  derivatives_delta_exchange_inform: ({ onClick }: { onClick: () => void }) => (
    <VText>
      ซื้อขายอนุพันธ์ด้วยเลเวอเรจสูงสุด 100 เท่า ไปที่{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
    </VText>
  ),
  derivatives_notice_delta_exchange_li_2: ({ onClick }: { onClick: () => void }) => (
    <VText>
      คุณซื้อขายด้วยเลเวอเรจสูงสุด 100 เท่าได้ที่{' '}
      <VText color="primary" onClick={onClick}>
        Delta Exchange
      </VText>
    </VText>
  ),

  // Choosing a coin
  invest_title: 'ลงทุนในเหรียญ',
  invest_note: 'เลือกเหรียญและจำนวน คุณปิดการลงทุนได้ทุกเมื่อ',
  invest_risk: 'เหรียญตกได้เร็วพอๆ กับที่ขึ้น ลงทุนด้วยเงินเย็นเท่านั้น',
  invest_coin_closed: 'ปิดอยู่ในขณะนี้',
  invest_coin_unavailable: 'ลงทุนในเหรียญนี้ไม่ได้ในขณะนี้ กรุณาเลือกเหรียญอื่น',
  invest_other_coin: 'เลือกเหรียญอื่น',
  invest_whose_money: 'ลงทุนด้วยเงินของใคร',
  invest_own_money: 'เงินของคุณเองเท่านั้น',
  invest_with_loan: '2 เท่า: เราให้คุณกู้เพิ่มอีกเท่ากัน',
  invest_coins_for: 'คุณซื้อเหรียญมูลค่า',
  invest_loss_with_loan: ({ coin, price, loss, amount }: Values<'coin' | 'price' | 'loss' | 'amount'>) =>
    `นั่นคือเมื่อ 1 ${coin} ราคาประมาณ ${price} ตอนนั้นคุณจะเสียประมาณ ${loss} จาก ${amount} ของคุณ และมากกว่านั้นถ้าราคาตกเร็ว`,
  invest_check: 'ตรวจสอบการลงทุนของคุณ',
  invest_now: ({ amount }: Values<'amount'>) => `ลงทุน ${amount}`,
  invest_not_started: 'ยังไม่ได้เริ่มการลงทุนของคุณ กรุณาตรวจสอบแล้วลองอีกครั้ง',

  // Articles about coins
  invest_articles: 'คนอื่นเขียนอะไรเรื่องเหรียญ',
  invest_articles_about: ({ coin }: Values<'coin'>) => `บทความเกี่ยวกับ ${coin}`,
  invest_articles_all: 'บทความทั้งหมด',
  invest_articles_none: 'ยังไม่มีบทความที่นี่',
  invest_article_whole: ({ source }: Values<'source'>) => `อ่านทั้งหมดที่ ${source}`,

  // Starting an investment, and what became of it
  mangage_investments: 'การลงทุนของคุณ',
  investments_list_empty: 'ไม่มีการลงทุนที่นี่',
  start_investment: 'ลงทุน',
  starting_amount: 'คุณลงทุน',
  loan_capital: 'เราให้คุณกู้',
  confirm_starting_investment_message: 'เริ่มการลงทุนนี้หรือไม่?',
  confirm_starting_investment_margin2x_message: 'เริ่มการลงทุนนี้ด้วยเงินกู้หรือไม่? การลงทุนอาจถูกปิดแบบขาดทุนเมื่อราคาตก',
  investment_created_successfully: 'สร้างการลงทุนของคุณแล้ว',
  investment_waiting_for_deposit: 'กำลังรอเงินของคุณ',
  auto_cancel_after: 'เวลาที่เหลือก่อนถูกยกเลิก:',
  investment_stopped_time: 'ปิดเมื่อ',
  investment_aborted_by_user: 'คุณยกเลิกการลงทุนนี้',
  investment_aborted_by_timeout_deposit: 'ยกเลิกแล้ว: เงินเข้าไม่ทันเวลา',
  investment_aborted_by_cancelled_amm_order: 'ยกเลิกแล้ว: ซื้อเหรียญไม่ได้',
  investment_aborted_by_liquidity: 'ยกเลิกแล้ว: ในตลาดมีเหรียญไม่พอสำหรับจำนวนนี้',
  investment_nothing_taken: 'ไม่มีการหักเงินจากกระเป๋าของคุณ',
  take_profit_stop_loss: 'ปิดการลงทุน',
  stop_instruction: 'ปิดแล้วเกิดอะไรขึ้น',
  setup_auto_close_current_profit: 'กำไรตอนนี้',
  setup_auto_close_current_loss: 'ขาดทุนตอนนี้',
  investment_auto_close_setup_success: 'บันทึกจุดปิดของคุณแล้ว เราจะปิดการลงทุนเมื่อถึงจุดใดจุดหนึ่ง',
  investment_limits_removed: 'นำจุดปิดของคุณออกแล้ว จุดเหล่านั้นจะไม่ปิดการลงทุนนี้อีก',
  message_auto_send_csv_via_email_for_open_investments: 'เรากำลังส่งรายการลงทุนที่เปิดอยู่ไปที่อีเมลของคุณ',
  message_auto_send_csv_via_email_for_finalized_investments: 'เรากำลังส่งรายการลงทุนที่ปิดแล้วไปที่อีเมลของคุณ',

  // What an investment is worth, and what ends it
  open_investments_list: 'เปิดอยู่',
  finalized_investments_list: 'ปิดแล้ว',
  profit: 'กำไร',
  loss: 'ขาดทุน',
  investment_status_awaiting: 'กำลังรอเงินของคุณ',
  investment_status_starting: 'กำลังซื้อเหรียญ',
  investment_status_started: 'เปิดอยู่',
  investment_status_ending: 'กำลังขายเหรียญ',
  investment_status_stopped: 'ปิดแล้ว',
  investment_status_aborted: 'ยกเลิกแล้ว',
  investment_status_rejected: 'ไม่ผ่าน',
  investment_payout_now: 'ถ้าปิดตอนนี้ คุณจะได้ประมาณ',
  investment_payout_coming: 'คุณจะได้ประมาณ',
  investment_paid_out: 'คุณได้รับ',
  investment_loan_repaid: 'เงินกู้ที่ชำระคืนแล้ว',
  investment_payout_about: ({ amount }: Values<'amount'>) => `คุณจะได้ประมาณ ${amount} ขึ้นอยู่กับราคาตลาดในขณะนั้น`,
  investment_price_now: 'ราคาตอนนี้',
  investment_bought_at: 'คุณซื้อที่',
  investment_closes_take_profit: 'ปิดแบบมีกำไรที่',
  investment_closes_stop_loss: 'ปิดแบบขาดทุนที่',
  investment_closes_liquidation: 'ปิดเพื่อชำระคืนเงินกู้ที่',
  investment_price_lower: ({ percentage }: Values<'percentage'>) => `ต่ำกว่าตอนนี้ ${percentage}%`,
  investment_price_higher: ({ percentage }: Values<'percentage'>) => `สูงกว่าตอนนี้ ${percentage}%`,
  investment_payout_then: ({ amount }: Values<'amount'>) => `คุณจะได้ประมาณ ${amount}`,
  investment_risk_of_all: ({ coin, amount }: Values<'coin' | 'amount'>) =>
    `ไม่มีอะไรปิดการลงทุนนี้ถ้าราคาตก ถ้า ${coin} ไม่เหลือมูลค่าเลย คุณจะเสียทั้งหมด ${amount}`,
  investment_next_closing: ({ price, percentage }: Values<'price' | 'percentage'>) =>
    `ปิดแบบขาดทุนที่ ${price} ต่ำกว่าตอนนี้ ${percentage}%`,
  investment_no_closing: 'ไม่มีอะไรปิดการลงทุนถ้าราคาตก',
  investment_closes_for_loan: 'ถ้าราคาตกมากเกินไป เราจะปิดการลงทุนนี้เพื่อชำระคืนเงินกู้',
  investment_risk: 'ความเสี่ยงของเงินกู้',
  liquidity_risk_level_of_low: 'ต่ำ',
  liquidity_risk_level_of_medium: 'ปานกลาง',
  liquidity_risk_level_of_high: 'สูง',
  investment_closed_by_take_profit: 'ถึงจุดทำกำไรของคุณ เราจึงปิดการลงทุนนี้',
  investment_closed_by_stop_loss: 'ถึงจุดตัดขาดทุนของคุณ เราจึงปิดการลงทุนนี้',
  investment_closed_by_liquidation: 'ราคาตกมากจนเราต้องขายเหรียญเพื่อชำระคืนเงินกู้ ส่วนที่เหลือ (ถ้ามี) เข้ากระเป๋าของคุณแล้ว',
  investment_started_time: 'เริ่มเมื่อ',
  investment_too_large: 'จำนวนนี้มากเกินไปสำหรับหนึ่งการลงทุน กรุณากรอกให้น้อยลง',
  investment_covered: 'กระเป๋าของคุณมีเงินพอ การลงทุนจะเริ่มในอีกสักครู่',
  investment_money_late: 'เงินที่เข้ามาช้าเกินไปจะอยู่ในกระเป๋าของคุณ',
  investment_waits_for_trade: 'ถ้าคุณเปิดรายการซื้อขายก่อนหมดเวลา การลงทุนของคุณจะรอจนรายการนั้นเสร็จ',
  intercom_message_with_ref: ({ ref }: Values<'ref'>) => `ฉันมีคำถามเกี่ยวกับ ${ref}`,
  investment_set_limits: 'ตั้งจุดปิด',
  investment_take_profit: 'จุดทำกำไร: ปิดเมื่อกำไรถึง',
  investment_stop_loss: 'จุดตัดขาดทุน: ปิดเมื่อขาดทุนถึง',
  investment_limit_hint: ({ coin, price, amount }: Values<'coin' | 'price' | 'amount'>) =>
    `เมื่อ 1 ${coin} ราคา ${price} คุณจะได้ประมาณ ${amount}`,
  investment_limit_positive: 'กรอกตัวเลขที่มากกว่า 0 หรือเว้นว่างไว้',
  investment_limit_passed: 'ราคาผ่านจุดนี้ไปแล้ว กรุณากรอกให้มากขึ้น',
  investment_limit_too_deep: ({ percentage }: Values<'percentage'>) => `กรอกน้อยกว่า ${percentage}%`,
  liquidity_risk_explanation: ({
    baseCoin,
    liquidatedLossPercentage,
    liquidatedPrice,
  }: Nodes<'baseCoin' | 'liquidatedLossPercentage' | 'liquidatedPrice'>) => (
    <VText>
      ถ้าราคา 1 {baseCoin} ลดลงเหลือประมาณ <VText bold>{liquidatedPrice}</VText> ซึ่งต่ำกว่าราคาที่คุณซื้อประมาณ{' '}
      {liquidatedLossPercentage}% เราจะปิดการลงทุนของคุณเพื่อชำระคืนเงินกู้ และคืนส่วนที่เหลือ (ถ้ามี) เข้ากระเป๋าของคุณ
    </VText>
  ),

  // Lending and borrowing in the pool
  lending_banner_title: 'ปล่อยกู้เหรียญของคุณ หรือใช้เป็นหลักประกันเพื่อกู้',
  lending_banner_subtitle: 'รับดอกเบี้ยทุกวินาที ส่วนที่ไม่ได้ค้ำเงินกู้ ถอนได้ทุกเมื่อที่พูลมีเหรียญพอ',
  lending_asset_list: 'เหรียญ',
  asset_name: 'เหรียญ',
  lending_apy_header: 'อัตราต่อปี',
  borrow: 'กู้',
  repay: 'ชำระคืน',
  lending_enter_value: 'กรอกจำนวน',
  earn_hero_title: 'มีรายได้แม้ตอนคุณหลับ',
  earn_hero_text: 'ได้เลเวอเรจเพิ่มขึ้น ไม่มีเงินกู้ ไม่มีการบังคับขาย',
  lending_supply_this: ({ what }: Values<'what'>) => `ปล่อยกู้ ${what}`,
  lending_borrow_this: ({ what }: Values<'what'>) => `กู้ ${what}`,
  lending_withdraw_this: ({ what }: Values<'what'>) => `ถอน ${what}`,
  lending_repay_this: ({ what }: Values<'what'>) => `ชำระคืน ${what}`,
  lending_insufficient_balance: 'ยอดที่ใช้ได้ไม่พอ',
  lending_exceed_supply_limit: 'เกินกว่าที่พูลรับได้',
  lending_exceed_borrow_limit: 'เกินกว่าที่คุณกู้ได้',
  lending_exceed_withdraw_limit: 'เกินกว่าที่คุณถอนได้',
  lending_login_to_continue: 'เข้าสู่ระบบเพื่อดำเนินการต่อ',
  lending_borrow_limit: 'คุณกู้ได้ไม่เกิน',
  lending_withdraw_available: 'คุณถอนได้',
  lending_borrowed: 'หนี้ของคุณ',
  lending_borrowed_coin: 'เหรียญที่กู้',
  lending_collateral_coin: 'หลักประกัน',
  lending_no_collateral_title: 'ต้องมีหลักประกันก่อน',
  lending_no_collateral_description: 'ปล่อยกู้เหรียญเข้าพูล แล้วใช้เป็นหลักประกันเพื่อกู้ได้',
  lending_balance_less_than_borrowed_amount: 'ยอดที่คุณใช้ได้น้อยกว่าหนี้ คุณชำระคืนบางส่วนได้',
  lending_nothing_to_repay_with: ({ coin }: Values<'coin'>) => `คุณไม่มี ${coin} ที่ใช้ชำระคืนได้`,
  lending_status_good: 'ความเสี่ยงต่ำ',
  lending_status_normal: 'ความเสี่ยงปานกลาง',
  lending_status_high: 'ความเสี่ยงสูง',
  lending_other_coin: 'เลือกเหรียญอื่น',
  lending_transaction_reference_id: 'เลขอ้างอิง',

  // How a loan stands, and what can happen to its collateral
  lending_risk_title: 'หลักประกันของคุณห่างจากการถูกขายแค่ไหน',
  lending_risk_can_fall: ({ coin }: Values<'coin'>) => `${coin} ตกได้อีกเท่าไรก่อนหลักประกันของคุณถูกขาย`,
  lending_risk_can_rise: ({ coin }: Values<'coin'>) => `${coin} ขึ้นได้อีกเท่าไรก่อนหลักประกันของคุณถูกขาย`,
  lending_risk_fall_to: ({ price, now }: Values<'price' | 'now'>) => `ขายที่: ${price} · ตอนนี้: ${now}`,
  lending_risk_can_lose: 'หลักประกันของคุณเสียมูลค่าได้อีกเท่าไรก่อนถูกขาย',
  lending_risk_sale: 'เราขายตรงนี้',
  lending_risk_now: 'ตอนนี้',
  lending_risk_price_falls: ({ coin }: Values<'coin'>) => `ขายเมื่อ ${coin} ตกถึง`,
  lending_risk_price_rises: ({ coin }: Values<'coin'>) => `ขายเมื่อ ${coin} ขึ้นถึง`,
  lending_risk_price_now: ({ price }: Values<'price'>) => `ตอนนี้: ${price}`,
  lending_risk_no_single_price: 'ตอนนี้ไม่มีราคาเหรียญใดเหรียญเดียวที่ทำให้ต้องขายได้',
  lending_risk_what_happens: 'เราขายเท่าที่เงินกู้ต้องใช้เท่านั้น ส่วนที่เหลือยังเป็นของคุณ ขายแล้วย้อนกลับไม่ได้',
  lending_risk_what_happens_several:
    'เราขายเท่าที่เงินกู้ต้องใช้เท่านั้น ส่วนที่เหลือยังเป็นของคุณ ขายแล้วย้อนกลับไม่ได้ แต่ละราคาคิดโดยให้ราคาอื่นคงเดิม',
  lending_risk_warning: 'หลักประกันของคุณใกล้ถูกขายแล้ว ให้ชำระคืนเงินกู้บางส่วนหรือปล่อยกู้เหรียญเพิ่มตอนนี้',
  lending_risk_sold_now: 'หลักประกันของคุณมีมูลค่าไม่พอสำหรับเงินกู้แล้ว กำลังถูกขายเพื่อชำระคืนเงินกู้',
  lending_risk_no_loan: 'คุณไม่มีหนี้กับพูลเงินกู้ ดังนั้นไม่ว่าราคาจะขึ้นหรือลง คุณก็ไม่เสียเหรียญในพูลนี้',
  lending_risk_no_loan_after: 'จากนั้นคุณจะไม่มีหนี้กับพูลเงินกู้ และไม่ว่าราคาจะขึ้นหรือลง คุณก็ไม่เสียเหรียญในพูลนี้',
  lending_risk_unknown: 'ตอนนี้เรายังไม่รู้ราคาทั้งหมด จึงบอกไม่ได้ว่าหลักประกันของคุณห่างจากการถูกขายแค่ไหน',

  // The pool
  lending_pool_supplied: 'ปล่อยกู้เข้าพูล',
  lending_pool_borrowed: 'กู้ออกไป',
  lending_pool_available: 'เหลือตอนนี้',
  lending_pool_coins: 'เหรียญ',
  lending_sort_by_rate: 'เรียงตามอัตราต่อปี',
  lending_how_to_supply: 'การปล่อยกู้มีขั้นตอนอย่างไร',
  lending_how_to_supply_step_1: 'เลือกเหรียญ',
  lending_how_to_supply_step_1_text: 'เหรียญใดก็ได้ในรายการที่คุณมีในกระเป๋า',
  lending_how_to_supply_step_2: 'ปล่อยกู้เข้าพูล',
  lending_how_to_supply_step_2_text: 'เหรียญจะออกจากกระเป๋าของคุณและได้ดอกเบี้ยทุกวินาที',
  lending_how_to_supply_step_3: 'นำกลับคืน',
  lending_how_to_supply_step_3_text: 'พร้อมดอกเบี้ย เมื่อพูลมีเหรียญพอและเงินกู้ของคุณไม่ต้องใช้เหรียญนั้น',
  lending_how_to_borrow: 'การกู้มีขั้นตอนอย่างไร',
  lending_how_to_borrow_step_1: 'ปล่อยกู้เหรียญ',
  lending_how_to_borrow_step_1_text: 'เหรียญจะเป็นหลักประกันของคุณและได้ดอกเบี้ยต่อไป ส่วนที่เงินกู้ต้องใช้จะอยู่ที่นั่นจนกว่าคุณจะชำระคืน',
  lending_how_to_borrow_step_2: 'กู้โดยใช้หลักประกันนั้น',
  lending_how_to_borrow_step_2_text: 'กู้ได้ไม่เกินส่วนหนึ่งของมูลค่า แต่ละเหรียญมีสัดส่วนของตัวเอง',
  lending_how_to_borrow_step_3: 'ชำระคืนเมื่อคุณต้องการ',
  lending_how_to_borrow_step_3_text: 'ดอกเบี้ยเพิ่มขึ้นทุกวินาทีจนถึงตอนนั้น',
  lending_how_to_borrow_step_3_foot_note:
    'เมื่อหลักประกันของคุณมีมูลค่าไม่พอสำหรับเงินกู้แล้ว เราจะขายเพื่อชำระคืนเงินกู้ คุณดูได้ว่าใกล้ถึงจุดนั้นแค่ไหน',

  // What somebody has there
  lending_total_supplied: 'คุณปล่อยกู้',
  lending_total_borrowed: 'หนี้ของคุณ',
  lending_average_rate: 'คุณได้โดยเฉลี่ยต่อปี',
  lending_limit_use: 'วงเงินที่ใช้ไป',
  lending_supply_empty: 'คุณไม่ได้ปล่อยกู้เหรียญใด',
  lending_borrow_empty: 'คุณไม่มีหนี้กับพูลเงินกู้',
  lending_supply_assets: 'ปล่อยกู้เหรียญ',
  lending_borrow_assets: 'กู้เหรียญ',
  lending_take_back: 'ถอน',
  lending_rate_earned: ({ percent }: Values<'percent'>) => `ดอกเบี้ยที่คุณได้: ${percent} ต่อปี`,
  lending_rate_paid: ({ percent }: Values<'percent'>) => `ดอกเบี้ยที่คุณจ่าย: ${percent} ต่อปี`,
  lending_interest_earned: ({ amount }: Values<'amount'>) => `ดอกเบี้ยถึงตอนนี้: ${amount}`,

  // The form
  lending_amount: 'จำนวน',
  lending_choose_coin: 'เลือกเหรียญ',
  lending_rate_supply: 'คุณได้ต่อปี',
  lending_rate_borrow: 'คุณจ่ายต่อปี',
  lending_utilization: 'วงเงินกู้ที่ใช้อยู่',
  lending_limit_left: 'วงเงินกู้ที่เหลือ',
  lending_pool_room: 'พูลรับได้อีก',
  lending_coin_unknown: ({ coin }: Values<'coin'>) => `พูลไม่มี ${coin} คุณปล่อยกู้หรือกู้เหรียญนี้ที่นี่ไม่ได้`,
  lending_see_coins: 'ดูเหรียญในพูล',
  lending_supply_closed: ({ coin }: Values<'coin'>) => `การปล่อยกู้ ${coin} ปิดอยู่ในขณะนี้`,
  lending_borrow_closed: ({ coin }: Values<'coin'>) => `การกู้ ${coin} ปิดอยู่ในขณะนี้`,
  lending_withdraw_warning: 'คุณมีเงินกู้อยู่ คุณถอนได้เฉพาะส่วนที่เงินกู้ไม่ต้องใช้ และการถอนทุกครั้งทำให้หลักประกันใกล้ถูกขายมากขึ้น',
  lending_pool_short: ({ amount }: Values<'amount'>) => `ตอนนี้พูลมีแค่ ${amount}`,
  lending_pool_full: ({ amount }: Values<'amount'>) => `ตอนนี้พูลรับได้อีกแค่ ${amount}`,
  lending_nothing_owed: ({ coin }: Values<'coin'>) => `คุณไม่มีหนี้ ${coin}`,
  lending_repay_with: 'ชำระคืนด้วย',
  lending_repay_from_wallet: 'กระเป๋าของคุณ',
  lending_repay_from_collateral: 'หลักประกันของคุณ',
  lending_repay_note: 'รวมดอกเบี้ยของสองนาทีข้างหน้าแล้ว ส่วนที่เกินจะอยู่ในกระเป๋าของคุณ',
  lending_collateral_note: 'ค่าประมาณที่ราคาตลาด รวมค่าธรรมเนียมแล้ว เราขายไม่เกินที่ต้องใช้ชำระคืนเงินกู้ของคุณ',
  lending_collateral_too_much: 'คุณมีหลักประกันไม่ถึงจำนวนนี้',
  lending_collateral_none: 'เราขายจำนวนนี้ไม่ได้ในขณะนี้ ลองจำนวนอื่นหรือชำระคืนจากกระเป๋าของคุณ',
  lending_after_supply: 'เหรียญจะออกจากกระเป๋าของคุณ คุณนำกลับได้เมื่อพูลมีเหรียญนั้นพอ',
  lending_request_pending: 'คำขอของคุณกำลังรอ',
  lending_request_processing: 'กำลังดำเนินการตามคำขอของคุณ',
  lending_request_processed: 'เสร็จแล้ว',
  lending_request_cancelled: 'ยกเลิกแล้ว: พูลทำรายการนี้ไม่ได้แล้ว เงินของคุณยังอยู่ที่เดิม',
  lending_request_details: 'ดูรายละเอียด',

  // Its requests
  lending_transactions_empty: 'ยังไม่มีอะไรที่นี่ เมื่อคุณปล่อยกู้หรือกู้เหรียญ รายการจะแสดงที่นี่',
  lending_transaction_status_pending: 'กำลังรอ',
  lending_transaction_status_processing: 'กำลังดำเนินการ',
  lending_transaction_status_processed: 'เสร็จแล้ว',
  lending_transaction_status_cancelled: 'ยกเลิกแล้ว',
  lending_type_supply: 'ปล่อยกู้',
  lending_type_borrow: 'กู้',
  lending_type_withdraw: 'ถอน',
  lending_type_repay: 'ชำระคืน',
  lending_type_liquidation: 'ขายหลักประกัน',
  lending_detail_amount: 'จำนวนที่ขอ',
  lending_detail_processed: 'ดำเนินการแล้ว',
  lending_detail_fee: 'ค่าธรรมเนียม',
  lending_detail_ltv: 'กู้ได้ไม่เกินสัดส่วนนี้ของมูลค่า',
  lending_detail_sold: 'หลักประกันที่ขาย',
  lending_detail_price: 'ราคา',
  lending_detail_time: 'เวลา',
  lending_detail_liquidation: 'หลักประกันของคุณมีมูลค่าไม่พอสำหรับเงินกู้แล้ว เราจึงขายบางส่วนและชำระคืนเงินกู้',
  lending_detail_liquidation_all: 'หลักประกันของคุณมีมูลค่าไม่พอสำหรับเงินกู้แล้ว เราจึงขายทั้งหมดเพื่อชำระคืนเงินกู้',

  // Funds
  deposit_to_fund_success: 'เงินของคุณกำลังเข้ากองทุน',
  withdraw_from_fund_success: 'เงินที่คุณถอนกำลังออกจากกองทุน',
  transactions_history: 'การฝากและถอน',
  Maximum: 'สูงสุด',
  fund_you_have: 'คุณมี',
  fund_assets: 'ในกองทุน',
  fund_shares: 'หน่วยลงทุน',
  fund_management_fee: 'ค่าธรรมเนียมการจัดการต่อวัน',
  fund_performance_fee: 'ค่าธรรมเนียมจากกำไร',
  fund_can_lose: 'กองทุนก็เสียมูลค่าได้ คุณอาจได้คืนน้อยกว่าที่ใส่ไว้',
  fund_full: 'กองทุนนี้เต็มในขณะนี้',
  fund_page: 'เพิ่มเติมเกี่ยวกับกองทุนนี้',
  fund_rebalances: 'ประวัติการปรับสัดส่วน',
  fund_deposits: 'การฝาก',
  fund_withdrawals: 'การถอน',
  fund_put_in: 'ฝาก',
  fund_take_out: 'ถอน',
  fund_confirm_deposit: ({ amount, fund }: Nodes<'amount' | 'fund'>) => (
    <VText>
      ยืนยันว่าคุณฝาก {amount} เข้า <VText bold>{fund}</VText>
    </VText>
  ),
  fund_confirm_withdrawal: ({ amount, fund }: Nodes<'amount' | 'fund'>) => (
    <VText>
      ยืนยันว่าคุณถอน {amount} จาก <VText bold>{fund}</VText>
    </VText>
  ),

  // Loans for a fixed time
  fixed_lending_active_loans: 'เงินกู้ที่เปิดอยู่',
  fixed_lending_borrow_amount: 'คุณกู้',
  fixed_lending_collateral_amount: 'หลักประกันของคุณ',
  fixed_lending_collateral: 'หลักประกัน',
  fixed_lending_total_debt: 'หนี้ทั้งหมดของคุณ',
  fixed_lending_borrowed: 'เงินที่กู้',
  fixed_lending_was_sold_at: 'หลักประกันถูกขายที่',
  fixed_lending_range: ({ least, most }: Values<'least' | 'most'>) => `ตั้งแต่ ${least} ถึง ${most}`,
  fixed_lending_term: 'กู้กี่วัน',
  fixed_lending_rate: 'ดอกเบี้ยต่อปี',
  fixed_lending_interest: 'ดอกเบี้ยของเงินกู้นี้',
  fixed_lending_due: 'ชำระคืนภายใน',
  fixed_lending_time_left: 'เวลาที่เหลือ',
  fixed_lending_late: 'ส่วนที่ไม่ได้ชำระคืนภายในกำหนด เราจะหักจากหลักประกันของคุณ',
  fixed_lending_borrow: ({ amount }: Values<'amount'>) => `กู้ ${amount}`,
  fixed_lending_risk: 'หลักประกันของคุณถูกขายเมื่อไร',
  fixed_lending_risk_explained:
    'เราขายเมื่อราคาหลักประกันตกถึงราคาที่แสดงที่นี่ หรือเมื่อเงินกู้ไม่ได้ชำระคืนตรงเวลา เราขายเท่าที่ใช้ชำระหนี้ของคุณเท่านั้น ส่วนที่เหลือ (ถ้ามี) จะกลับเข้ากระเป๋าของคุณ',
  fixed_lending_near_sale: 'หลักประกันของคุณใกล้ถูกขายแล้ว ให้ชำระคืนเงินกู้บางส่วนหรือเพิ่มหลักประกันตอนนี้',
  fixed_lending_days: ({ count }: Values<'count'>) => `${count} วัน`,
  fixed_lending_created: 'เงินกู้อยู่ในกระเป๋าของคุณแล้ว',
  fixed_lending_collateral_added: 'เงินกู้ของคุณมีหลักประกันเพิ่มแล้ว',
  fixed_lending_repaid: 'ชำระคืนเงินกู้นี้ครบแล้ว หลักประกันกลับเข้ากระเป๋าของคุณแล้ว',
  fixed_lending_liquidated: 'เงินกู้นี้ปิดแล้ว: เราขายหลักประกันเพื่อชำระคืน ส่วนที่เหลือ (ถ้ามี) เข้ากระเป๋าของคุณแล้ว',
  fixed_lending_payment_arrived: 'เงินที่คุณชำระเข้าแล้ว',
};
