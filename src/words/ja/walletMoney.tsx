/*
 * Holds the Japanese wording for depositing and withdrawing a country's money, and for the agents
 * who help others do both. A deposit is described by families of entries that have to agree with
 * each other: a title for its state, a sentence on what happens next, and the instructions on
 * where and how to pay. Withdrawals have similar sentences on what happens next, and each says
 * where the money is. Entries with Values give strings, while those with Nodes, or with no
 * argument but formatted text, give markup. Amounts, fees and durations are normally passed in,
 * but some limits and periods are written into the sentences and have to be changed by hand.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { Li, Ul, VText } from '@/ui/markup';
import type { walletMoney as english } from '../en/walletMoney';

/** The wallet for a country's money: what goes in, what comes out, and who helps with both. */
export const walletMoney: Translated<typeof english> = {
  // Depositing and withdrawing a country's money
  deposit_currency: ({ currency }: Values<'currency'>) => `${currency}を入金`,
  // Stands for every bank but the named one, so it makes sense only beside a choice for that bank
  // itself.
  deposit_other_bank: ({ bankName }: Values<'bankName'>) => `${bankName}以外の銀行`,
  fiat_deposit_amount_suggested: ({ suggest_amount }: Values<'suggest_amount'>) =>
    `代わりに${suggest_amount}を入金してください。`,
  // That the deposit is free is part of the text and not a value, so this must not be shown for a
  // currency with a deposit fee. The last sentence keeps the sender's bank apart, since it may
  // still charge something.
  fiat_deposit_fee_notice: ({ currency }: Values<'currency'>) =>
    `${currency}の入金は無料です。Vantorixは${currency}の入金手数料をいただきません。送金には、銀行の少額の手数料がかかることがあります。`,
  fiat_withdrawal_fee_notice: ({ currency }: Values<'currency'>) =>
    `${currency}の出金は無料です。Vantorixは${currency}の出金手数料をいただきません。送金には、銀行の少額の手数料がかかることがあります。`,
  // The counterpart for withdrawals that do cost something. The fee comes out of the amount
  // withdrawn and is not added on top: withdrawing 100 with a fee of 2 pays out 98.
  fiat_withdrawal_costs: ({ fee }: Values<'fee'>) => `出金の手数料は${fee}で、出金額から差し引かれます。`,
  // Takes no argument but is still a function, so callers call it to get the markup. The {'\n'} is
  // needed for the second paragraph, because JSX folds line breaks in the source away. The refund
  // after two months is also promised in in_virtual_deposit_warning, so change both together.
  fiat_deposit_recommendation: () => (
    <VText>
      毎日、何千件もの入金があります。お客様の入金を反映できるように、表示された金額ちょうどを、表示された振込メッセージのとおりに送ってください。間違えると、お金を失うことがあります。
      {'\n'}ご本人名義でない銀行口座からのお金には、追加の確認が必要です。確認できない入金は、2か月後に返金します。
    </VText>
  ),
  exactly_transfer_displaying_amount: '表示された金額ちょうどを送金してください',
  // Goes on where the words above end.
  accurately_to_digits: ({ number_of_digits }: Values<'number_of_digits'>) => `下${number_of_digits}桁まで正確に`,
  transaction_not_success_due_to_not_exact_fiat_amount:
    '入金を時間内に処理できるように、端数まで正確な金額を送金してください。',
  // The spaces around the bold word survive because they share a line with the tags. Moving a tag
  // to a line of its own would remove them.
  fiat_deposit_trade_pre_completion_message: () => (
    <VText>
      時間内に銀行口座にお金が届くと、取引は <VText bold>自動的に</VText> 完了します。
    </VText>
  ),
  // The minimum of 200 INR, the charge of 10 rupees and the three ways to pay are fixed in the
  // text. None of them follows a setting, so a change to the rules for this account means editing
  // these lines.
  in_virtual_deposit_warning: () => (
    <VText>
      <Ul>
        <Li>下の銀行口座には、IMPS、NEFT、RTGSだけで支払ってください。</Li>
        <Li>ほかの人の銀行口座から入金しないでください。確認できない入金は、2か月後に返金します。</Li>
        <Li>入金と出金は200 INR以上です。</Li>
        <Li>入金・出金のたびに10ルピーかかります。</Li>
      </Ul>
    </VText>
  ),
  // address and content are nodes, so they can be more than plain text. The {' '} keeps a space
  // between the bold message and を across the line break. The payment is matched automatically,
  // which is why the text insists that the message be left unchanged.
  dont_change_prefill_memo: ({ address, content }: Nodes<'address' | 'content'>) => (
    <VText>
      口座番号 <VText bold>{address}</VText> に、振込メッセージ <VText bold>{content}</VText>{' '}
      をそのまま付けて送金してください。入金は自動的に確認されます。
    </VText>
  ),
  // A fragment with two separate texts, one for each step. The numbers are part of the wording
  // here, unlike agency_step, which is given its number.
  pay_qr_code_instruction: () => (
    <>
      <VText>
        <VText bold>ステップ1： </VText>銀行のアプリを開く
      </VText>
      <VText>
        <VText bold>ステップ2： </VText>
        このコードか、そのスクリーンショットを読み取ってください。すべて自動で入力されます。
      </VText>
    </>
  ),
  // The address follows.
  sending_this_amount: ({ amount }: Values<'amount'>) => `${amount}を送る`,
  trade_what_is_fiat_wallet_explain: ({ currency }: Values<'currency'>) =>
    `${currency}ウォレットは、お客様のお金をVantorixで保管します。一度${currency}を入金すれば、支払いも受け取りもすぐにできます。`,
  // Covers both cases in one answer: with enough money in the wallet the coins come at once,
  // otherwise they come as soon as a deposit arrives. It therefore needs no knowledge of the
  // reader's balance.
  trade_fiat_wallet_when_receive_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `Vantorixに十分な${currency}があれば、${coin}をすぐに受け取れます。なければ、Vantorixの${currency}ウォレットに入金してください。お金が届き次第、${coin}を受け取れます。`,
  // Written for the buyer: both sides' money is locked during the trade. The next entry answers
  // the seller and stresses the order instead, with coins leaving only after the buyer's money has
  // arrived.
  trade_fiat_wallet_is_it_safe_to_buy_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `はい。取引の間、売り手の${coin}とお客様の${currency}は、どちらもVantorixでロックされます。Vantorixが支払いを確認し、コインをウォレットにお届けします。`,
  trade_fiat_wallet_is_it_safe_to_sell_explain: ({ coin, currency }: Values<'coin' | 'currency'>) =>
    `お客様の${coin}は、買い手の${currency}がVantorixに届いてから買い手に渡ります。${currency}はそのままお客様のウォレットに入ります。`,
  // The banks follow.
  fiat_wallet_sell_offer_info_description: ({ currency }: Values<'currency'>) =>
    `代金は、買い手のVantorixウォレットからお客様のウォレットに支払われます。買い手のウォレットに十分な ${currency} があれば、すぐに届きます。その後、次の銀行の口座に出金できます：`,

  // A deposit, by how it stands
  initializing_fiat_deposit_title: ({ currency }: Values<'currency'>) => `${currency}の入金を準備しています`,
  ready_fiat_deposit_title: ({ currency }: Values<'currency'>) => `${currency}を送金してください`,
  verifying_fiat_deposit_title: ({ currency }: Values<'currency'>) => `${currency}の入金を確認しています`,
  // Says that the money is on its way, not that it is there. Only the completed title below may
  // claim arrival.
  awaiting_fiat_deposit_title: ({ currency }: Values<'currency'>) => `${currency}が届く途中です`,
  completed_fiat_deposit_title: ({ currency }: Values<'currency'>) => `${currency}が届きました`,
  // On hold is not refused: the matching next-step text says that the money has arrived and waits
  // for a check by staff. The rejected title below is for a payment that was not accepted.
  locked_fiat_deposit_title: ({ currency }: Values<'currency'>) => `${currency}の入金は保留中です`,
  illegal_fiat_deposit_title: ({ currency }: Values<'currency'>) => `${currency}の入金は拒否されました`,
  cancelled_fiat_deposit_title: ({ currency }: Values<'currency'>) => `${currency}の入金はキャンセルされました`,
  // Used while the refund is being made, with the entry below for when it has been sent. Even then
  // the money may take days to appear, as fiat_deposit_next_refunded explains.
  refunding_fiat_deposit_title: ({ currency }: Values<'currency'>) => `${currency}を返金しています`,
  refunded_fiat_deposit_title: ({ currency }: Values<'currency'>) => `${currency}を返金しました`,
  successful: '完了',
  creation_time: '作成日時',
  investment_ref: '番号',
  reason: '理由',
  trade_you_received: '受け取った額',
  go_to_swap: 'スワップへ',

  // Ordering a deposit
  fiat_deposit_how_much: 'ウォレットにいくら入金しますか？',
  fiat_deposit_fee: '入金手数料',
  fiat_deposit_you_send: '送る額',
  fiat_deposit_step_pay: '支払う',
  // amount needs its unit, although currency is passed as well, because currency is used only for
  // the wallet's name.
  fiat_deposit_method_explained: ({ amount, currency }: Values<'amount' | 'currency'>) =>
    `次に、${amount}の支払い方法を表示します。支払い後、通常は数分で${currency}ウォレットに入ります。`,
  // For an account number that belongs to one customer. It names no amount, since whatever is sent
  // there goes to that person's wallet.
  fiat_deposit_own_account: ({ currency }: Values<'currency'>) =>
    `この口座番号はお客様専用です。ここに送ったお金は、通常、数分で${currency}ウォレットに入ります。`,
  fiat_deposit_from_account: ({ bankName }: Values<'bankName'>) => `${bankName}のどの口座から支払いますか？`,
  fiat_deposit_choose_account: '口座を選択',
  fiat_deposit_add_account_at: ({ bankName }: Values<'bankName'>) => `${bankName}の口座`,

  // A deposit: where the money is, what happens next, and when it is there
  fiat_deposit_next_pending: '支払いを受け取る口座を用意しています。',
  fiat_deposit_unfinished:
    'この入金はまだ終わっていません。未払いの場合は、別の入金を始める前に、支払うかキャンセルしてください。',
  fiat_deposit_next_ready:
    '開始または再試行から10分以内に、一度にまとめて送金し、支払ったことをここで知らせてください。通常、その数分後にウォレットに入ります。',
  fiat_deposit_next_ready_online:
    '開始または再試行から10分以内に支払ってください。通常、その数分後にウォレットに入ります。',
  fiat_deposit_next_informed: 'Vantorixの銀行でお支払いを探しています。通常、数分でウォレットに入ります。',
  fiat_deposit_next_verifying: 'お支払いを確認しています。通常、数分でウォレットに入ります。',
  fiat_deposit_next_longer: 'お金はVantorixに届いていて、現在も確認中です。お客様のお手続きは必要ありません。',
  fiat_next_unknown:
    'このバージョンのVantorixでは、状況を表示できません。最新バージョンを開くか、サポートチームにお問い合わせください。',
  fiat_deposit_next_ownership:
    'お金はVantorixに届いています。証明を確認しています。承認できれば、お金はウォレットに入ります。',
  fiat_deposit_next_locked:
    'お金はVantorixに届いています。ウォレットに入る前に、担当チームの確認が必要です。お客様のお手続きは必要ありません。',
  fiat_deposit_next_unproven:
    'お金はVantorixに届いています。支払い元の口座がご本人のものであることを証明してください。承認されると、お金はウォレットに入ります。',
  fiat_deposit_next_arriving: 'お金はVantorixに届いています。ウォレットへの入金処理をしています。',
  fiat_deposit_next_cancelled: 'この支払いはもう送らないでください。すでに送った場合は、サポートにご連絡ください。',
  fiat_deposit_next_failed:
    'Vantorixに支払いは届いていません。すでに支払った場合は、もう一度試す前にサポートにご連絡ください。',
  fiat_deposit_next_illegal: 'この支払いは受け付けられませんでした。お金については、サポートにご連絡ください。',
  fiat_deposit_next_refunding: 'お支払いと同じ方法で返金しています。届くまで、数日かかることがあります。',
  fiat_deposit_next_refunded: 'お支払いと同じ方法で返金しました。届くまで、数日かかることがあります。',
  fiat_deposit_step_check: 'Vantorixの確認',
  fiat_deposit_step_wallet: 'ウォレットに入金',
  fiat_deposit_time: '開始からの時間',
  fiat_deposit_over_at: '終了',
  fiat_deposit_try_less: '銀行によっては、1回の支払いに上限があります。少ない金額でもお試しいただけます：',
  fiat_deposit_not_found: 'この入金が見つかりません。すべての入金はウォレットで確認できます。',

  // Where a deposit has to go
  fiat_deposit_details: '送金先',
  fiat_deposit_instruction: 'ご本人名義の口座から支払ってください。',
  deposit_stanbic_notice_message: 'ほかの銀行からStanbic銀行への送金は、最大1日かかることがあります。',
  account_managed_by_vantorix: 'Vantorixの口座',
  certified_bank_account: '確認済みの銀行口座',
  fiat_deposit_pre_credit_message:
    'この口座はVantorixのものです。今回の入金だけに使ってください。お客様のお金だとわかるように、入金のたびに新しく始めてください。',
  fiat_deposit_amount: '金額',
  amount_must_be_exact: 'この金額ちょうど',
  fiat_deposit_memo: '振込メッセージ',
  transfer_with_this_content: 'これだけを入力',
  fiat_deposit_confirm_amount_and_memo_instruction:
    '先に、金額と振込メッセージを確認してください。どちらかが違うと、お金が届くまで何日もかかったり、送金元の口座に戻されたりすることがあります。',
  fiat_deposit_confirm_amount_instruction:
    '先に、金額を確認してください。違う金額を送ると、お金が送金元の口座に戻されることがあります。',
  fiat_deposit_banks_rest: '夜遅くにほかの銀行へ振り込むと、翌朝まで届かないことがあります。',
  fiat_deposit_scan: 'または読み取る',
  fiat_deposit_show_code: 'コードを表示',
  fiat_deposit_hide_code: 'コードを隠す',
  pago_movil: 'Pago móvil',
  fee_details: '入金手数料',
  // One row of a fee table with both ends given: from 1, to 100 and fee 2 give 1から100まで：2. The
  // values carry their own units.
  fee_limit: ({ fee, from, to }: Values<'fee' | 'from' | 'to'>) => `${from}から${to}まで：${fee}`,
  // The last row, which has no upper end. Using the entry above without to would print undefined.
  fee_limit_and_more: ({ fee, from }: Values<'fee' | 'from'>) => `${from}から：${fee}`,

  // Saying that it is paid, and calling it off
  fiat_deposit_confirm_money_sent: '支払いました',
  waiting_for_approval: 'お支払いを確認しています',
  deposit_informed: 'お支払いの連絡を受け取り、確認しています。',
  fiat_deposit_pay_at_partner: 'パートナーのページで支払う',
  fiat_deposit_cancel_now: '入金をキャンセル',
  deposit_cancelled_successfully: '入金をキャンセルしました。',
  fiat_deposit_cancel_warning:
    'すでに送金しましたか？それなら、キャンセルしないでください。入金の手続きを残しておくほうが、早く届きます。',
  fiat_deposit_cancel_reason: 'キャンセルする理由は何ですか？',
  // send_money is the name of the step, already in Japanese, and the condition follows the colon.
  // Keep it a short phrase, because it is not a sentence.
  landing_explain_take_send_money: ({ send_money }: Values<'send_money'>) => `${send_money}：ご本人名義の口座からのみ`,
  landing_explain_take_payment_proof: ({ take_of_payment_proof }: Values<'take_of_payment_proof'>) =>
    `${take_of_payment_proof}：確認をお願いすることがあります`,
  take_of_payment_proof: '控えの写真を撮る',
  sent_money: 'お金を送る',

  // The proof of a payment
  trade_submit_appendix: '支払いの控え',
  fiat_deposit_proof_helps: 'お金を早く見つけられるように、どのように支払ったか教えてください。',
  pay_via: '支払った方法',
  deposit_mobile_banking: '銀行のアプリ',
  deposit_ibank: 'ネットバンキング',
  deposit_mpesa: 'M-PESA',
  deposit_ussd: 'USSDコード',
  offer_payment_method_cash_deposit: '支店で現金',
  sending_account_number: '支払い元の口座',
  sending_phone_number: '支払い元の電話番号',
  image_need_to_be_crystal: '画像の文字がすべてはっきり読める必要があります。',

  // Paying through the bank itself
  stitch_payment_authorization: '銀行で支払う',
  fiat_deposit_bank_asks: '銀行がこの支払いの承認を求めます。承認後、ここに戻ります。',
  payment_authorization_has_been_successful: '銀行が支払いを承認しました。',
  payment_authorization_has_failed:
    '銀行から、支払い承認の連絡がありません。もう一度支払う前に、口座からお金が出ていないか確かめてください。',

  // Withdrawals
  select_withdrawal_type: 'お金をどのように受け取りますか？',
  fiat_withdrawal_add_new_account: '銀行口座を追加',
  fiat_withdrawal_order_title: '出金',
  fiat_withdrawal_awaiting_title: '支払い待ち',
  sub_payments: '分割で支払い',
  fiat_withdrawal_how_much: 'いくら出金しますか？',
  fiat_withdrawal_to_account: 'どの口座で受け取りますか？',
  fiat_withdrawal_choose_account: '受け取る口座を選ぶか、追加してください。',
  fiat_withdrawal_available: ({ amount }: Values<'amount'>) => `利用可能：${amount}`,
  fiat_withdrawal_check_note: 'お金が出る前に、もう一度すべてを確認できます。',
  fiat_withdrawal_own_name: '支払いは、ご本人名義の口座だけに行います。',
  // banks is one finished string, so the caller joins the names, with 、 for example, before
  // passing them.
  fiat_withdrawal_fastest_banks: ({ banks }: Values<'banks'>) => `今最も速い銀行：${banks}`,
  fiat_withdrawal_more_accounts: 'ほかの口座',
  fiat_withdrawal_confirm_account: 'この口座を使うには確認が必要です',
  fiat_withdrawal_delete_account: 'この口座を外しますか？',
  fiat_withdrawal_check: '出金内容の確認',
  fiat_withdrawal_you_get: '受け取る額',
  fiat_withdrawal_submit: ({ amount }: Values<'amount'>) => `${amount}を出金`,
  fiat_withdrawal_by_user: 'ほかのユーザーから受け取る',
  fiat_withdrawal_by_user_explained:
    '相手がご自身の銀行からお金を送ります。お客様が銀行口座を調べて確定すると、相手はお客様のウォレットから同じ額を受け取ります。',
  fiat_withdrawal_next_unconfirmed: 'お金はウォレットで確保されています。出金を確定すると、支払う人を探します。',
  fiat_withdrawal_next_awaiting:
    'お金はウォレットで確保されています。支払う人を探しています。数分かかることがあります。',
  fiat_withdrawal_next_trade: 'ほかのユーザーが支払っています。銀行口座を調べ、お金が届いたら取引で確定してください。',
  fiat_withdrawal_next_processing: 'お金はウォレットで確保されています。銀行への送金を準備しています。',
  fiat_withdrawal_next_pending: 'お金は銀行に届く途中です。',
  fiat_withdrawal_next_delivered: '口座にお金を送りました。銀行で表示されるまで、少しかかることがあります。',
  fiat_withdrawal_next_paid_by_user: 'ほかのユーザーが口座にお金を送りました。',
  fiat_withdrawal_next_cancelled: '何も送られていません。お金はウォレットに戻りました。',
  fiat_withdrawal_next_error:
    'この口座に支払えませんでした。お金はウォレットに戻りました。もう一度試すには、口座を変更してください。',
  fiat_withdrawal_next_partly: '下のとおり、お金の一部が送られました。残りはウォレットに戻りました。',
  fiat_withdrawal_next_rest:
    '下のとおり、お金の一部が送られました。残りはウォレットに戻りました。残りだけをもう一度送るには、口座を変更してください。',
  fiat_withdrawal_next_rest_prepared: '下のとおり、お金の一部が送られました。残りの送金を準備しています。',
  fiat_withdrawal_next_rest_pending: '下のとおり、お金の一部が送られました。残りは銀行に届く途中です。',
  // The full stop is added here, so duration must not end with one. It is a usual length of time
  // and not a promise; fiat_withdrawal_takes_longer is for when it has passed.
  fiat_withdrawal_usually: ({ duration }: Values<'duration'>) => `銀行に届くまでの通常の時間：${duration}。`,
  fiat_withdrawal_takes_longer: '通常より時間がかかっています。ご心配なときは、サポートにご連絡ください。',
  fiat_withdrawal_step_prepare: '準備中',
  fiat_withdrawal_step_send: '送金中',
  fiat_withdrawal_step_bank: '銀行に到着',
  fiat_withdrawal_time: '開始からの時間',
  fiat_withdrawal_open_trade: '取引を開く',
  fiat_withdrawal_not_found: 'この出金が見つかりません。すべての出金はウォレットで確認できます。',

  // Agents
  deposit_ads: '入金',
  withdrawal_ads: '出金',
  total_bonus: 'ボーナスの合計',
  include: '内訳：',
  volume_of_deposits: '入金（金額）',
  volume_of_withdrawals: '出金（金額）',
  number_of_deposits: '入金（件数）',
  number_of_withdrawals: '出金（件数）',
  transactions: '件の支払い',
  supporting_deposit_ads: ({ currency }: Values<'currency'>) => `${currency}の入金オファー`,
  supporting_withdrawal_ads: ({ currency }: Values<'currency'>) => `${currency}の出金オファー`,
  please_create_fiat_ads_to_become_agent: ({ fiat_token }: Values<'fiat_token'>) =>
    `エージェントになるには、${fiat_token}のオファーを作成してください`,
  // The rates appear in a different order from the parameters: the agent's own first, then the
  // average. With +5, 1% and 4% it ends in 追加ボーナス+5：お客様は1%、平均は4%. Mixing up the two rates would
  // contradict the reason given, that this agent cancels less than others.
  cpl_commission_by_months_extra_bonus_reason_cancel_rate: ({
    avg_rate,
    bonus,
    your_rate,
  }: Values<'avg_rate' | 'bonus' | 'your_rate'>) =>
    `取引のキャンセルが少ないため、追加ボーナス${bonus}：お客様は${your_rate}、平均は${avg_rate}`,
  // For a bonus granted by hand, so it gives no rates to compare.
  cpl_commission_by_months_extra_bonus_reason_manual_add: ({ bonus }: Values<'bonus'>) =>
    `Vantorixチームからの追加ボーナス${bonus}`,
  agency_about: '概要',
  agency_offers: '自分のオファー',
  agency_today: '今日',
  agency_income: '収入',
  agency_banks: '自分の銀行',
  agency_help_deposit: '入金をお手伝い',
  // Helping with a deposit means selling: the agent gives the token and receives money at the
  // bank. agency_help_withdraw_how below is the reverse, so the verbs for selling and paying must
  // not be swapped between them.
  agency_help_deposit_how: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `${fiat_token}をご自身の価格で売却します。買い手は${currency}を銀行振込で支払います。`,
  agency_help_withdraw: '出金をお手伝い',
  agency_help_withdraw_how: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `${fiat_token}をご自身の価格で購入します。売り手に${currency}を銀行振込で支払います。`,
  agency_create_deposit_offer: '入金オファーを作成',
  agency_create_withdrawal_offer: '出金オファーを作成',
  agency_landing_title: ({ currency }: Values<'currency'>) => `${currency}の入出金をお手伝い`,
  // The fixed rate of one token to one unit of money is what makes the price difference income. An
  // agent who buys at 0.99 and sells at 1.01 earns 0.02 on each token.
  agency_landing_text: ({ fiat_token, currency }: Values<'fiat_token' | 'currency'>) =>
    `エージェントは${fiat_token}を売買します。Vantorixウォレットでは、1 ${fiat_token}は1 ${currency}です。価格はご自身で決め、差額が収入になります。`,
  agency_agents: 'エージェント',
  agency_deposits: 'エージェント経由の入金',
  agency_withdrawals: 'エージェント経由の出金',
  // Only the prefix with its colon. The step texts below contain no number, so the caller has to
  // count in the same order as their keys.
  agency_step: ({ number }: Values<'number'>) => `ステップ${number}：`,
  // The three deposit steps follow the agent as seller: make the offer, have the token locked,
  // then release it. The third tells the agent to look in the bank account before releasing, an
  // order that must survive any rewording.
  agency_deposit_step_1: ({ fiat_token }: Values<'fiat_token'>) =>
    `${fiat_token}の売りオファーを作成し、価格と、代金を受け取る銀行口座を設定します。`,
  agency_deposit_step_2: ({ fiat_token }: Values<'fiat_token'>) =>
    `誰かがオファーを選びます。相手がお金を送る間、お客様の${fiat_token}はロックされます。`,
  agency_deposit_step_3: ({ fiat_token }: Values<'fiat_token'>) =>
    `銀行口座にお金が届いているのを確かめてから、${fiat_token}を渡します。`,
  // Here the agent is the buyer, so roles turn round: the other person's token is locked, and the
  // agent pays from a bank account. The token changes hands only once that person confirms the
  // money.
  agency_withdrawal_step_1: ({ fiat_token }: Values<'fiat_token'>) =>
    `${fiat_token}の買いオファーを作成し、価格と、支払いに使える銀行を設定します。`,
  agency_withdrawal_step_2: ({ fiat_token }: Values<'fiat_token'>) =>
    `誰かがオファーを選びます。相手の${fiat_token}は、お客様のためにロックされます。`,
  agency_withdrawal_step_3: ({ fiat_token }: Values<'fiat_token'>) =>
    `ご自身の銀行口座から、売り手にお金を送ります。相手が着金を確認すると、${fiat_token}はお客様のものです。`,
  agency_what_you_get: '受け取れるもの',
  // Shows both ways to earn against the same rate of 1. Selling at 1.02 or buying at 0.98 leaves
  // 0.02 per token.
  agency_get_difference: ({ currency, fiat_token }: Values<'currency' | 'fiat_token'>) =>
    `1 ${currency}より高く売るか、安く買った${fiat_token}ごとの差額。`,
  agency_get_points: '入金と出金ごとのポイント。エージェントの順位はポイントで決まります。',
  agency_get_bonus: '月によっては追加ボーナス。たとえば、取引のキャンセルがほかの人より少ないとき。',
  agency_read_more: '続きを読む',
  agency_bonus_this_month: '今月の追加ボーナス',
  agency_no_bonus_yet: '追加ボーナスはまだありません。',
  // bonus is shown as passed. For a month without one, agency_no_bonus_yet has wording of its own.
  agency_bonus_last_month: ({ bonus }: Values<'bonus'>) => `先月：${bonus}`,
  agency_apr: '推定年間収益率（APR）',
  agency_apr_needs_capital: '推定を見るには、運用する金額を入力してください。',
  agency_apr_meaning: '毎日が下の期間と同じだった場合に、1年で得られる額です。実際は多いことも少ないこともあります。',
  agency_capital: '運用する金額',
  agency_earned: 'オファーでの収入',
  agency_days: '日数',
  agency_earned_today: '今日の収入',
  agency_nothing_today: '今日はまだ完了した取引がありません。',
  agency_rank: ({ rank }: Values<'rank'>) => `今日のエージェント順位：${rank}`,
  agency_points: ({ points }: Values<'points'>) => `ポイント：${points}`,
  // Points that grow with the amount, so amount is the size of one step and not a total: 100 and 2
  // give 100ごとのポイント：2. The entry below is the part earned per payment, whatever its size, and
  // agency_points_meaning says that both are given.
  agency_points_for: ({ amount, points }: Values<'amount' | 'points'>) => `${amount}ごとのポイント：${points}`,
  agency_points_for_one: ({ points }: Values<'points'>) => `支払いごとのポイント：${points}`,
  agency_what_are_points: 'ポイントとは？',
  agency_points_meaning:
    '入金や出金をお手伝いするたびに、金額に応じたポイントと、支払いごとのポイントが付きます。エージェントの順位はポイントで決まります。',
  agency_by_day: '日別',
  agency_by_week: '週別',
  agency_by_month: '月別',
  agency_no_income: '収入はまだありません。最初の取引が完了すると始まります。',
  // For a withdrawal through other users when nobody is buying. Creating a sell offer is a real
  // alternative to waiting, since the person then looks for a buyer at their own price.
  withdraw_p2p_error_message: ({ fiat_token }: Values<'fiat_token'>) =>
    `現在、${fiat_token}を購入する人はいません。しばらくしてから試すか、${fiat_token}の売りオファーをご自身で作成してください。`,

  // Before somebody uses their wallet for a country's money
  fiat_wallet_verify_phone: '電話番号を認証',
  // Says that a single SMS is enough. fiat_wallet_verify_documents is worded as the alternative
  // (代わりに), so it needs to stand beside this choice.
  fiat_wallet_verify_phone_why: ({ currency }: Values<'currency'>) =>
    `SMSを一度受け取るだけで、${currency}ウォレットを使えます。`,
  fiat_wallet_verify_documents: '代わりに本人確認書類で確認',
};
