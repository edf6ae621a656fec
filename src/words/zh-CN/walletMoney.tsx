/*
 * Holds the Simplified Chinese words for a wallet in a country's money: deposits, withdrawals, and
 * the agents who carry out both for other users. Deposits and withdrawals each have texts for what
 * to do, where the money is and what happens next, and the caller picks the one for the current
 * state. Amounts, fees, rates and durations arrive ready for display, because nothing is
 * calculated or formatted here. Texts for agents take both currency and fiat_token, which are
 * different things: money in a bank, and the token that stands for it at one to one.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { Li, Ul, VText } from '@/ui/markup';
import type { walletMoney as english } from '../en/walletMoney';

/** The wallet for a country's money: what goes in, what comes out, and who helps with both. */
export const walletMoney: Translated<typeof english> = {
  // Depositing and withdrawing a country's money
  deposit_currency: ({ currency }: Values<'currency'>) => `充值 ${currency}`,
  // Means every bank except the one named, so it makes sense as the last choice after that bank.
  deposit_other_bank: ({ bankName }: Values<'bankName'>) => `${bankName} 以外的银行`,
  // The wording proposes a replacement, so show it when the amount entered cannot be used as it
  // is. The amount needs its currency.
  fiat_deposit_amount_suggested: ({ suggest_amount }: Values<'suggest_amount'>) => `请改为充值 ${suggest_amount}。`,
  // Promises that Vantorix takes no deposit fee, so it fits only currencies where that is true.
  // in_virtual_deposit_warning, for instance, names 10 rupees for each deposit.
  fiat_deposit_fee_notice: ({ currency }: Values<'currency'>) =>
    `充值 ${currency} 免费：Vantorix 不收 ${currency} 充值手续费。您的银行可能会收取少量转账手续费。`,
  // The counterpart for withdrawals. It contradicts fiat_withdrawal_costs, so show one or the
  // other, depending on whether there is a fee.
  fiat_withdrawal_fee_notice: ({ currency }: Values<'currency'>) =>
    `提现 ${currency} 免费：Vantorix 不收 ${currency} 提现手续费。您的银行可能会收取少量转账手续费。`,
  // The fee comes out of the amount withdrawn and is not added on top: withdrawing 100 with a fee
  // of 2 pays out 98. The fee needs its currency.
  fiat_withdrawal_costs: ({ fee }: Values<'fee'>) => `提现手续费为 ${fee}，从提现金额中扣除。`,
  // A line break in JSX source disappears, so {'\n'} puts a real newline character between the two
  // paragraphs. The refund after 2 months is also stated in in_virtual_deposit_warning; change
  // both together.
  fiat_deposit_recommendation: () => (
    <VText>
      我们每天收到数千笔充值。请准确转入显示的金额，并准确填写显示的转账附言，我们才能为您入账。填错可能会让您损失这笔钱。
      {'\n'}从他人名下的银行账户转来的款项需要额外核查。如果无法核实某笔充值，我们会在 2 个月后退款。
    </VText>
  ),
  exactly_transfer_displaying_amount: '请准确转入显示的金额',
  // Goes on where the words above end.
  accurately_to_digits: ({ number_of_digits }: Values<'number_of_digits'>) => `精确到最后 ${number_of_digits} 位数`,
  transaction_not_success_due_to_not_exact_fiat_amount: '请准确转入金额，包括零头，我们才能及时处理您的充值。',
  // The bold word stands inside the sentence with its tags on the same line, so no gap opens
  // around it.
  fiat_deposit_trade_pre_completion_message: () => (
    <VText>
      款项在时限内到达银行账户后，您的交易会<VText bold>自动</VText>完成。
    </VText>
  ),
  // The minimum of 200 INR, the charge of 10 rupees and the three transfer types are fixed text.
  // Nothing links them to the limits in force, so a change there has to be made here by hand.
  in_virtual_deposit_warning: () => (
    <VText>
      <Ul>
        <Li>只能通过 IMPS、NEFT 或 RTGS 付款到下方的银行账户。</Li>
        <Li>请勿用他人的银行账户充值。如果无法核实某笔充值，我们会在 2 个月后退款。</Li>
        <Li>充值或提现至少 200 INR。</Li>
        <Li>每笔充值或提现收取 10 卢比。</Li>
      </Ul>
    </VText>
  ),
  // address is the account number and content is the transfer note. The commas stay outside the
  // bold text because the note must be copied exactly; a mark inside it could end up in the
  // transfer and prevent the automatic match.
  dont_change_prefill_memo: ({ address, content }: Nodes<'address' | 'content'>) => (
    <VText>
      请转账到账号 <VText bold>{address}</VText>，附言原样填写 <VText bold>{content}</VText>，我们就会自动确认您的充值。
    </VText>
  ),
  // The space after each colon is inside the bold tag and on the same line as text, so JSX keeps
  // it. Two separate texts in a fragment keep the steps apart.
  pay_qr_code_instruction: () => (
    <>
      <VText>
        <VText bold>第 1 步： </VText>打开您的银行应用
      </VText>
      <VText>
        <VText bold>第 2 步： </VText>扫描此码或它的截图。所有信息都已填好。
      </VText>
    </>
  ),
  // The address follows.
  sending_this_amount: ({ amount }: Values<'amount'>) => `请转出 ${amount}`,
  // Both gaps take the currency, not the token: the wallet is described as holding the user's
  // money.
  trade_what_is_fiat_wallet_explain: ({ currency }: Values<'currency'>) =>
    `您的 ${currency} 钱包存放您在 Vantorix 的钱。充值一次 ${currency}，就能即时付款和收款。`,
  // Covers both cases in one text, so the caller need not check the balance: with enough money the
  // coin comes at once, otherwise after a deposit arrives. coin is what is bought and currency
  // what pays for it.
  trade_fiat_wallet_when_receive_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `如果您在 Vantorix 的 ${currency} 已经足够，您会立即收到 ${coin}。如果不够，请充值到您的 Vantorix ${currency} 钱包：款项一到账，您就会收到 ${coin}。`,
  // Opens with a one-word answer, so it reads properly only beneath the matching question. It
  // speaks to the buyer: 您的 goes with the currency and 卖家的 with the coin.
  trade_fiat_wallet_is_it_safe_to_buy_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `安全。交易期间，卖家的 ${coin} 和您的 ${currency} 都锁定在 Vantorix。我们确认您的付款，并把币转入您的钱包。`,
  // The same question from the seller's side, so the owners are reversed. The order matters to the
  // reader: the buyer's money arrives first, and only then does the coin leave.
  trade_fiat_wallet_is_it_safe_to_sell_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `买家的 ${currency} 到达 Vantorix 之后，您的 ${coin} 才会转给买家。${currency} 随即直接进入您的钱包。`,
  // The banks follow.
  fiat_wallet_sell_offer_info_description: ({ currency }: Values<'currency'>) =>
    `款项从买家的 Vantorix 钱包直接转入您的钱包；如果买家钱包里的 ${currency} 充足，即时到账。之后您可以提现到以下银行的账户：`,

  // A deposit, by how it stands
  initializing_fiat_deposit_title: ({ currency }: Values<'currency'>) => `正在准备您的 ${currency} 充值`,
  // Asks the user to act, while the titles around it report a state. It should disappear once the
  // user has paid, or it invites a second transfer.
  ready_fiat_deposit_title: ({ currency }: Values<'currency'>) => `请现在转出 ${currency}`,
  // Pairs with fiat_deposit_next_verifying, which tells how long this normally takes. Several
  // titles have such a partner with the same state in its name.
  verifying_fiat_deposit_title: ({ currency }: Values<'currency'>) => `我们正在核对您的 ${currency} 充值`,
  awaiting_fiat_deposit_title: ({ currency }: Values<'currency'>) => `您的 ${currency} 正在转来`,
  completed_fiat_deposit_title: ({ currency }: Values<'currency'>) => `您的 ${currency} 已到账`,
  // Says that crediting is on hold, not that the deposit was refused; the refusal is
  // illegal_fiat_deposit_title. fiat_deposit_next_locked adds that the money has arrived.
  locked_fiat_deposit_title: ({ currency }: Values<'currency'>) => `您的 ${currency} 充值已暂缓入账`,
  illegal_fiat_deposit_title: ({ currency }: Values<'currency'>) => `您的 ${currency} 充值未通过`,
  cancelled_fiat_deposit_title: ({ currency }: Values<'currency'>) => `您的 ${currency} 充值已取消`,
  // For a refund still under way. refunded_fiat_deposit_title is for one that has been sent,
  // though even then the money may take days to show.
  refunding_fiat_deposit_title: ({ currency }: Values<'currency'>) => `我们正在退回您的 ${currency}`,
  refunded_fiat_deposit_title: ({ currency }: Values<'currency'>) => `我们已退回您的 ${currency}`,
  successful: '已完成',
  creation_time: '创建时间',
  investment_ref: '编号',
  reason: '原因',
  trade_you_received: '您已收到',
  go_to_swap: '前往这笔兑换',

  // Ordering a deposit
  fiat_deposit_how_much: '您想给钱包充值多少？',
  fiat_deposit_fee: '充值手续费',
  fiat_deposit_you_send: '您转出',
  fiat_deposit_step_pay: '付款',
  // amount includes its currency, while currency alone names the wallet: “500 THB” and “THB” give
  // a payment of 500 THB into the THB wallet.
  fiat_deposit_method_explained: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `接下来我们会告诉您如何支付 ${amount}。支付后，款项通常在几分钟内进入您的 ${currency} 钱包。`,
  // Describes an account that belongs to this user alone. It must not be combined with
  // fiat_deposit_pre_credit_message, which says the account serves one single deposit.
  fiat_deposit_own_account: ({ currency }: Values<'currency'>) =>
    `此账号专属于您。转到这里的款项，通常在几分钟内进入您的 ${currency} 钱包。`,
  // A question about which account at the bank will pay; fiat_deposit_add_account_at is the label
  // without a question.
  fiat_deposit_from_account: ({ bankName }: Values<'bankName'>) => `您用哪个 ${bankName} 账户付款？`,
  fiat_deposit_choose_account: '选择您的账户',
  fiat_deposit_add_account_at: ({ bankName }: Values<'bankName'>) => `您的 ${bankName} 账户`,

  // A deposit: where the money is, what happens next, and when it is there
  fiat_deposit_next_pending: '我们正在为您的付款准备账户。',
  fiat_deposit_unfinished: '这笔充值还没有结束。如果您还没有付款，请先付款或取消，再开始新的充值。',
  fiat_deposit_next_ready:
    '请在开始或重试后的 10 分钟内，一次转出全部金额，并在这里告诉我们您已付款。款项通常几分钟后进入您的钱包。',
  fiat_deposit_next_ready_online: '请在开始或重试后的 10 分钟内付款。款项通常几分钟后进入您的钱包。',
  fiat_deposit_next_informed: '我们正在银行查找您的付款。款项通常在几分钟内进入您的钱包。',
  fiat_deposit_next_verifying: '我们正在核对您的付款。款项通常在几分钟内进入您的钱包。',
  fiat_deposit_next_longer: '款项已在我们这里，仍在核对中。您不用做任何事。',
  fiat_next_unknown: '当前版本的 Vantorix 无法显示它的状态。请打开最新版本，或咨询客服。',
  fiat_deposit_next_ownership: '款项已在我们这里。我们正在核对您的证明。如果证明通过，款项就会进入您的钱包。',
  fiat_deposit_next_locked: '款项已在我们这里。我们的团队需要先核查，款项才能进入您的钱包。您不用做任何事。',
  fiat_deposit_next_unproven: '款项已在我们这里。请证明付款账户是您的。证明通过后，款项就会进入您的钱包。',
  fiat_deposit_next_arriving: '款项已在我们这里，正在转入您的钱包。',
  fiat_deposit_next_cancelled: '请勿再转出这笔款项。如果已经转出，请联系客服。',
  fiat_deposit_next_failed: '我们没有收到任何款项。如果您已经付款，请先联系客服，再重试。',
  fiat_deposit_next_illegal: '我们无法接受这笔付款。关于您的钱，请联系客服。',
  fiat_deposit_next_refunding: '款项正在原路退回。可能要几天才会到账。',
  fiat_deposit_next_refunded: '款项已原路退回。可能要几天才会到账。',
  fiat_deposit_step_check: '我们核对',
  fiat_deposit_step_wallet: '进入钱包',
  fiat_deposit_time: '已用时',
  fiat_deposit_over_at: '结束时间',
  fiat_deposit_try_less: '您的银行可能有单笔限额。您也可以试试较小的金额：',
  fiat_deposit_not_found: '找不到这笔充值。您的钱包里有全部充值记录。',

  // Where a deposit has to go
  fiat_deposit_details: '款项转到这里',
  fiat_deposit_instruction: '请用您本人名下的账户付款。',
  deposit_stanbic_notice_message: '从其他银行转账到 Stanbic Bank，最长可能需要一天。',
  account_managed_by_vantorix: 'Vantorix 的账户',
  certified_bank_account: '已验证的银行账户',
  fiat_deposit_pre_credit_message:
    '此账户属于 Vantorix。只能用于这一笔充值。每次充值请重新发起，我们才知道这是您的钱。',
  fiat_deposit_amount: '金额',
  amount_must_be_exact: '必须与此金额完全一致',
  fiat_deposit_memo: '转账附言',
  transfer_with_this_content: '只填这些，不写其他内容',
  fiat_deposit_confirm_amount_and_memo_instruction:
    '请先核对金额和转账附言。任何一项不符，款项都可能要几天才到账，或退回付款账户。',
  fiat_deposit_confirm_amount_instruction: '请先核对金额。如果转出的金额不符，款项可能会退回付款账户。',
  fiat_deposit_banks_rest: '深夜跨行转账，可能第二天早上才到账。',
  fiat_deposit_scan: '或扫码',
  fiat_deposit_show_code: '显示二维码',
  fiat_deposit_hide_code: '隐藏二维码',
  pago_movil: 'Pago móvil',
  fee_details: '充值手续费',
  // One band of a fee table, with the range first and the fee last: from 0, to 100 and fee 1 give
  // “0 至 100：1”. The units have to come with the values.
  fee_limit: ({ fee, from, to }: Values<'fee' | 'from' | 'to'>) => `${from} 至 ${to}：${fee}`,
  // For the top band, which has no upper end: from 100 and fee 2 give “100 起：2”. Using fee_limit
  // without to would print undefined.
  fee_limit_and_more: ({ fee, from }: Values<'fee' | 'from'>) => `${from} 起：${fee}`,

  // Saying that it is paid, and calling it off
  fiat_deposit_confirm_money_sent: '我已付款',
  waiting_for_approval: '我们正在核对您的付款',
  deposit_informed: '我们已知道您付了款，正在核对。',
  fiat_deposit_pay_at_partner: '在合作方的页面付款',
  fiat_deposit_cancel_now: '取消充值',
  deposit_cancelled_successfully: '您的充值已取消。',
  fiat_deposit_cancel_warning: '已经转出款项了？那么请勿取消：保留这笔充值，到账更快。',
  fiat_deposit_cancel_reason: '您为什么要取消？',
  // The opening label is passed in and not looked up in this table. With the wording of sent_money
  // it reads “转出款项：只能用您本人名下的账户”.
  landing_explain_take_send_money: ({ send_money }: Values<'send_money'>) => `${send_money}：只能用您本人名下的账户`,
  // The argument has the same name as the entry below it, but the caller still has to pass that
  // text: “拍下付款凭证：我们可能需要您提供”.
  landing_explain_take_payment_proof: ({ take_of_payment_proof }: Values<'take_of_payment_proof'>) =>
    `${take_of_payment_proof}：我们可能需要您提供`,
  take_of_payment_proof: '拍下付款凭证',
  sent_money: '转出款项',

  // The proof of a payment
  trade_submit_appendix: '付款凭证',
  fiat_deposit_proof_helps: '告诉我们您是怎样付款的，我们能更快找到您的钱。',
  pay_via: '您的付款方式',
  deposit_mobile_banking: '手机银行应用',
  deposit_ibank: '网上银行',
  deposit_mpesa: 'M-PESA',
  deposit_ussd: 'USSD 代码',
  offer_payment_method_cash_deposit: '网点现金存款',
  sending_account_number: '您的付款账户',
  sending_phone_number: '您付款所用的手机号',
  image_need_to_be_crystal: '图片中的所有内容必须清晰可读。',

  // Paying through the bank itself
  stitch_payment_authorization: '通过您的银行付款',
  fiat_deposit_bank_asks: '您的银行会请您批准这笔付款。之后您会回到这里。',
  payment_authorization_has_been_successful: '您的银行已批准这笔付款。',
  payment_authorization_has_failed: '您的银行没有通知付款已获批准。再次付款之前，请先确认您的账户没有扣款。',

  // Withdrawals
  select_withdrawal_type: '您想怎样收款？',
  fiat_withdrawal_add_new_account: '添加银行账户',
  fiat_withdrawal_order_title: '您的提现',
  fiat_withdrawal_awaiting_title: '等待付款',
  sub_payments: '分笔支付',
  fiat_withdrawal_how_much: '您想提现多少？',
  fiat_withdrawal_to_account: '提现到哪个账户？',
  fiat_withdrawal_choose_account: '请选择或添加收款账户。',
  fiat_withdrawal_available: ({ amount }: Values<'amount'>) => `可用：${amount}`,
  fiat_withdrawal_check_note: '款项转出之前，您可以再核对一遍。',
  fiat_withdrawal_own_name: '我们只付款到您本人名下的账户。',
  // Takes one piece of text, so several banks have to be joined beforehand. An array would be
  // printed with bare commas and no spaces.
  fiat_withdrawal_fastest_banks: ({ banks }: Values<'banks'>) => `目前最快：${banks}`,
  fiat_withdrawal_more_accounts: '更多账户',
  fiat_withdrawal_confirm_account: '请先确认此账户，再使用',
  fiat_withdrawal_delete_account: '移除此账户？',
  fiat_withdrawal_check: '核对您的提现',
  fiat_withdrawal_you_get: '您收到',
  // Repeats the amount at the moment of submitting, so it should be the same figure the user has
  // just checked.
  fiat_withdrawal_submit: ({ amount }: Values<'amount'>) => `提现 ${amount}`,
  fiat_withdrawal_by_user: '由其他用户付款给我',
  fiat_withdrawal_by_user_explained:
    '对方用自己的银行账户向您转账。您查看银行账户并确认到账后，对方会从您的钱包得到相同金额。',
  fiat_withdrawal_next_unconfirmed: '这笔钱已在您的钱包中预留。您确认提现后，我们会寻找向您付款的用户。',
  fiat_withdrawal_next_awaiting: '这笔钱已在您的钱包中预留。我们正在寻找向您付款的用户，可能需要几分钟。',
  fiat_withdrawal_next_trade: '另一位用户正在向您付款。请查看您的银行账户，款项到账后，在交易中确认。',
  fiat_withdrawal_next_processing: '这笔钱已在您的钱包中预留。我们正在准备向您的银行转账。',
  fiat_withdrawal_next_pending: '款项正在转往您的银行。',
  fiat_withdrawal_next_delivered: '我们已把款项转到您的账户。您的银行可能稍后才会显示。',
  fiat_withdrawal_next_paid_by_user: '另一位用户已把款项转到您的账户。',
  fiat_withdrawal_next_cancelled: '没有转出任何款项。钱已退回您的钱包。',
  fiat_withdrawal_next_error: '我们无法付款到此账户。钱已退回您的钱包。请更改账户后重试。',
  fiat_withdrawal_next_partly: '部分款项已转出，详情见下方。其余已退回您的钱包。',
  fiat_withdrawal_next_rest: '部分款项已转出，详情见下方。其余已退回您的钱包。请更改账户，只重新提现其余部分。',
  fiat_withdrawal_next_rest_prepared: '部分款项已转出，详情见下方。我们正在准备转出其余部分。',
  fiat_withdrawal_next_rest_pending: '部分款项已转出，详情见下方。其余部分正在转往您的银行。',
  // The sentence adds no unit, so duration must include one, as in “5 分钟”. When the usual time has
  // passed, fiat_withdrawal_takes_longer applies.
  fiat_withdrawal_usually: ({ duration }: Values<'duration'>) => `到您银行的通常用时：${duration}。`,
  fiat_withdrawal_takes_longer: '这次用时比平时长。如果担心，请联系客服。',
  fiat_withdrawal_step_prepare: '准备中',
  fiat_withdrawal_step_send: '转账途中',
  fiat_withdrawal_step_bank: '到达银行',
  fiat_withdrawal_time: '已用时',
  fiat_withdrawal_open_trade: '查看交易',
  fiat_withdrawal_not_found: '找不到这笔提现。您的钱包里有全部提现记录。',

  // Agents
  deposit_ads: '充值',
  withdrawal_ads: '提现',
  total_bonus: '奖励总额',
  include: '其中包括：',
  volume_of_deposits: '充值金额',
  volume_of_withdrawals: '提现金额',
  number_of_deposits: '充值笔数',
  number_of_withdrawals: '提现笔数',
  transactions: '笔',
  supporting_deposit_ads: ({ currency }: Values<'currency'>) => `${currency} 充值广告`,
  supporting_withdrawal_ads: ({ currency }: Values<'currency'>) => `${currency} 提现广告`,
  // Takes the token and not the currency, because agents' ads buy and sell the token.
  please_create_fiat_ads_to_become_agent: ({ fiat_token }: Values<'fiat_token'>) =>
    `要成为代理，请发布一条 ${fiat_token} 广告`,
  // The reason holds only when your_rate is below avg_rate. With 2% against 5% it reads “2%，平均为
  // 5%”; the percent signs come with the values.
  cpl_commission_by_months_extra_bonus_reason_cancel_rate: ({
    avg_rate,
    bonus,
    your_rate,
  }: Values<'avg_rate' | 'bonus' | 'your_rate'>) =>
    `额外 ${bonus}，因为您取消的交易较少：${your_rate}，平均为 ${avg_rate}`,
  // For a bonus granted by the team, where there are no rates to compare.
  cpl_commission_by_months_extra_bonus_reason_manual_add: ({ bonus }: Values<'bonus'>) =>
    `额外 ${bonus}，来自 Vantorix 团队`,
  agency_about: '介绍',
  agency_offers: '我的广告',
  agency_today: '今天',
  agency_income: '收入',
  agency_banks: '我的银行',
  agency_help_deposit: '帮助他人充值',
  // Helping with a deposit means that the agent sells the token and receives currency at the bank.
  // Swapping the two arguments would turn the trade around.
  agency_help_deposit_how: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `按您自己的价格卖出 ${fiat_token}。买家通过银行转账向您支付 ${currency}。`,
  agency_help_withdraw: '帮助他人提现',
  // The reverse of agency_help_deposit_how: the agent buys the token and pays currency from a bank
  // account.
  agency_help_withdraw_how: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `按您自己的价格买入 ${fiat_token}。您通过银行转账向卖家支付 ${currency}。`,
  agency_create_deposit_offer: '发布充值广告',
  agency_create_withdrawal_offer: '发布提现广告',
  agency_landing_title: ({ currency }: Values<'currency'>) => `帮助他人充值和提现 ${currency}`,
  // The token equals one unit of the currency in the wallet, so the agent earns on the price.
  // Selling at 1.01 and buying at 0.99 leaves 0.02 for one token in each direction.
  agency_landing_text: ({ fiat_token, currency }: Values<'fiat_token' | 'currency'>) =>
    `代理买卖 ${fiat_token}。1 ${fiat_token} 就是 Vantorix 钱包里的 1 ${currency}。价格由您定，差价归您。`,
  agency_agents: '代理',
  agency_deposits: '通过代理充值',
  agency_withdrawals: '通过代理提现',
  // Ends with a colon and is completed by one of the step texts below; number has to match the
  // digit in that text's key.
  agency_step: ({ number }: Values<'number'>) => `第 ${number} 步：`,
  agency_deposit_step_1: ({ fiat_token }: Values<'fiat_token'>) =>
    `发布卖出 ${fiat_token} 的广告，填写您的价格和收款银行账户。`,
  // Here the agent's own token is locked while the buyer pays, so the buyer does not pay for
  // something already gone.
  agency_deposit_step_2: ({ fiat_token }: Values<'fiat_token'>) =>
    `有人接受您的广告。对方向您转账期间，您的 ${fiat_token} 会锁定。`,
  // The order is the point: check the bank account first, then hand over the token.
  agency_deposit_step_3: ({ fiat_token }: Values<'fiat_token'>) =>
    `核实款项已到您的银行账户，然后把 ${fiat_token} 转给买家。`,
  agency_withdrawal_step_1: ({ fiat_token }: Values<'fiat_token'>) =>
    `发布买入 ${fiat_token} 的广告，填写您的价格和您可以付款到的银行。`,
  // The roles are reversed from the deposit steps: the customer's token is locked and the agent is
  // the one who pays.
  agency_withdrawal_step_2: ({ fiat_token }: Values<'fiat_token'>) =>
    `有人接受您的广告。对方的 ${fiat_token} 会为您锁定。`,
  // The token becomes the agent's only after the seller confirms the transfer, so paying alone
  // does not finish the trade.
  agency_withdrawal_step_3: ({ fiat_token }: Values<'fiat_token'>) =>
    `用您自己的银行账户向卖家转账。卖家确认后，${fiat_token} 就归您所有。`,
  agency_what_you_get: '您能得到什么',
  // Explains the gain for one token: above 1 when selling, below 1 when buying. Selling at 1.02
  // earns 0.02.
  agency_get_difference: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `每卖出或买入 1 ${fiat_token}，卖价高于、买价低于 1 ${currency} 的差价。`,
  agency_get_points: '每笔充值和提现都有积分。积分决定您在代理中的排名。',
  agency_get_bonus: '部分月份有额外奖励，例如您取消的交易比别人少。',
  agency_read_more: '阅读更多',
  agency_bonus_this_month: '本月额外奖励',
  agency_no_bonus_yet: '目前还没有额外奖励。',
  agency_bonus_last_month: ({ bonus }: Values<'bonus'>) => `上月：${bonus}`,
  agency_apr: '预计年收益率（APR）',
  agency_apr_needs_capital: '输入您投入的本金，即可查看估算。',
  agency_apr_meaning: '如果每天都像下面这些天一样，您一年能赚这么多。实际可能更多，也可能更少。',
  agency_capital: '您投入的本金',
  agency_earned: '广告收入',
  agency_days: '天数',
  agency_earned_today: '今天收入',
  agency_nothing_today: '今天还没有已完成的交易。',
  // Refers to today, so pass today's rank and not one for a week or month.
  agency_rank: ({ rank }: Values<'rank'>) => `您今天在代理中的排名：${rank}`,
  agency_points: ({ points }: Values<'points'>) => `积分：${points}`,
  // Points that depend on the amount; agency_points_for_one gives those for each payment. The two
  // add up: with 1 point for every 100 and 2 for each payment, a deposit of 300 brings 3 + 2 = 5.
  agency_points_for: ({ amount, points }: Values<'amount' | 'points'>) => `每 ${amount} 的积分：${points}`,
  agency_points_for_one: ({ points }: Values<'points'>) => `每笔付款的积分：${points}`,
  agency_what_are_points: '积分是什么？',
  agency_points_meaning: '您协助的每笔充值和提现都有积分：一部分按金额，一部分按笔数。积分决定您在代理中的排名。',
  agency_by_day: '按天',
  agency_by_week: '按周',
  agency_by_month: '按月',
  agency_no_income: '还没有收入。完成第一笔交易后就会有。',
  // Withdrawing this way means selling the token, so the text speaks of missing buyers and
  // suggests that the user post a sell ad.
  withdraw_p2p_error_message: ({ fiat_token }: Values<'fiat_token'>) =>
    `目前没有人买 ${fiat_token}。请稍后重试，或自己发布卖出 ${fiat_token} 的广告。`,

  // Before somebody uses their wallet for a country's money
  fiat_wallet_verify_phone: '验证手机号',
  // Gives the reason for fiat_wallet_verify_phone. fiat_wallet_verify_documents offers the other
  // way, so the two choices belong together.
  fiat_wallet_verify_phone_why: ({ currency }: Values<'currency'>) => `一条短信，即可使用您的 ${currency} 钱包。`,
  fiat_wallet_verify_documents: '改用证件认证',
};
