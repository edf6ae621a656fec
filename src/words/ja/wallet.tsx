/*
 * Holds the Japanese wording for a wallet of coins, from balances, deposits and withdrawals to
 * saved addresses, history, fees and the complaints of an amount form. A fixed sentence is a plain
 * string, and one with changing parts is a function that takes a single object of named values.
 * Functions typed with Values return a template string, while those typed with Nodes return VText
 * markup, so callers have to handle two kinds of result. Nothing here keeps state, rounds or
 * formats: numbers, units, dates and names land in the sentence just as they are passed. The
 * English table is imported as a type only, so this import loads none of its text at run time.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { VText } from '@/ui/markup';
import type { wallet as english } from '../en/wallet';

/**
 * The annotation checks this object against a type made from the English table, so keys and
 * placeholder names are shared with it. Translate the values and leave the names as they stand,
 * odd spellings included, because they are what callers look up. Word order inside a sentence is
 * free, since placeholders are found by name and not by position.
 */
export const wallet: Translated<typeof english> = {
  // Wallets and their actions
  wallets: 'ウォレット',
  dashboard_menu_wallet: 'ウォレット',
  coin_name: '通貨',
  action: '操作',
  available: '利用可能',
  frozen: 'ロック中',
  detail: '詳細',
  dashboard_swap: 'スワップ',
  supply: '貸す',
  mine_kovra: 'マイニング',
  rewards: '報酬',
  amount_other_coin: '別のコインを選ぶ',
  view_balance: '残高を見る',
  hide_zero_balances: '残高なしを隠す',
  swap_to: 'スワップ先',
  wallet_all_coins: 'すべてのコイン',
  wallet_total: '合計残高',
  wallet_own_offers: '自分のオファー',
  wallet_other_coin: '別のコインで表示',
  wallet_show_balances: '残高を表示',
  wallet_hide_balances: '残高を隠す',
  wallet_last_day: '過去24時間：',
  wallet_liability: '借入残高',
  wallet_nothing_yet: 'まだ何もありません。購入したコインや受け取ったコインがここに表示されます。',
  wallet_buy_first: 'はじめてのコインを購入',
  wallet_none_found: '該当する通貨がありません',
  wallet_not_loaded: '残高を読み込めませんでした。通信環境を確認して、もう一度お試しください。',
  wallet_partly_loaded:
    '一部の残高を読み込めなかったため、合計を表示できません。1分ほどしてから、もう一度お試しください。',
  wallet_prices_missing: '現在の価格を一部取得できないため、合計を表示できません。',
  // Says two things at once: the balance on screen is old, and loading a newer one failed. That
  // sets it apart from wallet_not_loaded, which speaks of balances that could not be loaded. The
  // particle の follows time directly, so it must read as a moment: 10:30 gives この残高は10:30のものです.
  wallet_not_current: ({ time }: Values<'time'>) => `この残高は${time}のものです。新しい残高を読み込めませんでした。`,
  recent_coin_addresses: ({ coin }: Values<'coin'>) => `最近の${coin}アドレス`,
  coin_detail_project: 'プロジェクトへ',
  coin_detail_learn_and_earn: '学んで獲得：',
  // Expects the bare currency, because ウォレット is already joined to it. Passing a wallet name would
  // print that word twice.
  account_verification_is_required_to_use_fiat: ({ currency }: Values<'currency'>) =>
    `${currency}ウォレットを使うには、本人確認をしてください。`,
  // Returns markup because the words to be copied by hand stand in bold, with their quotation
  // marks inside the bold part. JSX drops the line break and indent after the closing tag, so と
  // follows the bracket with no gap, as Japanese needs.
  request_unblock_balance_message: ({ handWrittenContent }: Nodes<'handWrittenContent'>) => (
    <VText>
      残高のロックを解除するには、本人確認書類と、<VText bold>「{handWrittenContent}」</VText>
      と手書きした紙を持って、自撮り写真を撮ってください。
    </VText>
  ),
  unblock_title: '残高のロックを解除',
  unblock_selfie_required: '自撮り写真を追加してください。',
  unblock_note: 'ほかに伝えたいこと（任意）',
  unblock_send: '申請を送る',
  unblock_sent: '申請を受け付けました。写真を確認し、メールでご連絡します。',

  // Money of countries
  money_vnd: 'ベトナムドン',
  money_ngn: 'ナイジェリアナイラ',
  money_zar: '南アフリカランド',
  money_kes: 'ケニアシリング',
  money_ves: 'ベネズエラボリバル',
  money_inr: 'インドルピー',
  money_idr: 'インドネシアルピア',
  money_php: 'フィリピンペソ',
  money_khr: 'カンボジアリエル',
  money_lak: 'ラオスキープ',
  money_thb: 'タイバーツ',
  money_gbp: '英ポンド',
  money_usd: '米ドル',

  // Deposit coins
  deposit_network_notice: '送金元のネットワークを選んでください。ほかのネットワークで送ったコインは失われます。',
  withdrawal_network_notice: '受取先のアドレスが対応しているネットワークを選んでください。',
  deposit_network_question: 'どのネットワークで送りますか？',
  deposit_same_network:
    '送金元のウォレットでも、これと同じネットワークを選んでください。ほかのネットワークで送ったコインは失われます。',
  // Speaks of the chosen network only. The same coin may well have an address on another network,
  // so the wording must not suggest that the coin has none at all.
  deposit_no_address: ({ coin }: Values<'coin'>) => `このネットワークの${coin}アドレスはまだありません。`,
  deposit_address_not_loaded: 'アドレスを読み込めませんでした。少し待ってから、もう一度お試しください。',
  // Promises that an arriving deposit is noticed with the page closed. If crediting ever came to
  // depend on the open page, this sentence would mislead people.
  deposit_is_watched: ({ coin }: Values<'coin'>) =>
    `${coin}の着金はVantorixが確認します。自動的にウォレットに入るので、このページを閉じてもかまいません。`,
  // No unit is added, so amount has to bring its coin along: 0.5 BTC gives 0.5 BTCが届く途中です. This
  // one is for the time before the network has confirmed, and deposit_has_arrived takes over with
  // the same amount afterwards.
  deposit_on_its_way: ({ amount }: Values<'amount'>) => `${amount}が届く途中です。ネットワークが承認しています。`,
  deposit_has_arrived: ({ amount }: Values<'amount'>) => `${amount}がウォレットに届きました。`,
  your_deposits: '入金の履歴',
  coin_address_of: ({ coin }: Values<'coin'>) => `${coin}アドレス`,
  // Adds the network in full-width brackets, for places where the coin alone would be ambiguous.
  // ETH and Ethereum give ETHアドレス（Ethereum）.
  coin_address_on: ({ coin, network }: Values<'coin' | 'network'>) => `${coin}アドレス（${network}）`,
  copy_address: 'アドレスをコピー',
  create_address: 'アドレスを作成',
  new_address: '新しいアドレス',
  old_addresses_work: '以前のアドレスも引き続き使えます。',
  scan_address_elsewhere: '別の端末から送るときは、その端末でこのコードを読み取ってください。',
  destination_tag_needed:
    '送金元のウォレットで、この番号をタグまたはメモとして入力してください。入力しないと、コインは届きません。',
  // A label rather than a sentence. 以上 includes the amount itself, which agrees with deposit_min
  // below, so the two should change together.
  network_min_deposit: ({ min }: Values<'min'>) => `${min}以上`,
  network_fee: ({ fee }: Values<'fee'>) => `手数料：${fee}`,
  network_closed: '現在利用できません',
  network_of_other_address: 'このアドレスのネットワークではありません',
  your_coin_wallet: ({ coin }: Values<'coin'>) => `${coin}ウォレット`,
  // Uses min twice, first as the smallest amount accepted and then as the bound under which money
  // is neither credited nor returned. With a min of 10, a deposit of 10 counts and one of 9.99 is
  // lost. The explicit {' '} keeps the space after the second bold amount, which JSX would
  // otherwise drop at the line break.
  deposit_min: ({ min }: Nodes<'min'>) => (
    <VText>
      入金は <VText bold>{min}</VText> 以上にしてください。<VText bold>{min}</VText>{' '}
      未満の入金は、残高に反映されず、返金もされません。
    </VText>
  ),
  cancel_withdrawal: '出金をキャンセル',
  cancel_withdrawal_question: 'この出金をキャンセルしますか？',
  cancel_withdrawal_result: 'まだ送られていない分は、ウォレットに残り、また使えるようになります。',
  cancel_withdrawal_confirm: 'キャンセルする',
  cancel_withdrawal_keep: 'キャンセルしない',
  no_deposits: '入金はまだありません',
  to: 'スワップ先',
  created_at: '日付',

  // Withdraw coins
  withdraw_to_address: 'アドレスへ',
  withdraw_to_address_description: 'ご自身のほかのウォレットや、ほかの人のウォレット',
  withdraw_to_user: 'Vantorixのユーザーへ',
  withdraw_to_user_description: 'ユーザー名で、すぐに、無料で',
  withdraw_coin_title: ({ coin }: Values<'coin'>) => `${coin}を出金`,
  address: 'アドレス',
  destination_tag: '宛先タグ',
  fee: '手数料',
  fees_free: '無料',
  // The placeholder is COIN in capitals, and property names are case-sensitive. Passing coin
  // instead would leave undefined between the brackets at run time.
  withdrawal_fee: ({ COIN }: Values<'COIN'>) => `出金手数料（${COIN}）`,
  button_submit: '続ける',
  network_auto_match_notice: 'このアドレスのネットワークが見つかりました。',
  network_manual_match_required:
    'このアドレスのネットワークを選んでください。わからないときは、受取人に確かめてください。',
  network_restricted_messsage:
    'このネットワークは現在利用できません。別のネットワークを選ぶか、しばらくしてからお試しください。',
  network_congestion_exclamation: 'このネットワークは混雑しています',
  network_congestion_warning: 'コインが届くまで、数時間かかることがあります。',
  i_got_it: 'わかりました',
  withdrawal_you_receive: '受取人が受け取る額',
  withdraw_to: '宛先',
  receiver_name: '受取人',
  receiver_name_not_found: 'このアドレスの受取人が見つかりませんでした。確認して、もう一度お試しください。',
  donate_message_title: 'メッセージ',
  donate_phone_number_warning: '電話番号をよくご確認ください。その番号の持ち主がコインを受け取れます。',
  do_not_withdraw_to_crowdfund_or_ico:
    'クラウドファンディングやトークンセールに、コインを直接送らないでください。トークンを受け取れません。',
  dashboard_wallets_coin_withdraw_confirm_yes: '確定',
  withdrawal_what_follows:
    '次に、コードの入力をお願いすることがあります。その必要がなければ、コインはすぐに送られます。',
  disclaimer: 'ご注意ください',
  derivative_disclaimer_body:
    '外部のデリバティブ取引所にコインを送ろうとしています。送った全額を失うことがあり、Vantorixは取り戻せません。',
  derivatives_disclaimer_read_and_agreed: '内容を読み、リスクを受け入れます',
  give_coin_gift_req_success: 'ギフトを送りました。',
  lucky_gift_not_confirmed_warning: 'このギフトは、確定すると送られます',
  withdraw_to_any_address: '任意のアドレス',
  withdraw_to_derivatives: 'デリバティブ取引所',
  withdraw_lucky_money: 'ギフト',
  withdraw_voucher: 'バウチャー',
  withdraw_voucher_description: 'コードをメールでお送りします。コードを入力した人がコインを受け取ります。',
  withdrawal_address_paste: 'アドレスを貼り付けるか、読み取ってください',
  withdrawal_network_missing: 'ネットワークを選んでください。',
  withdrawal_saved_address_missing: '保存したアドレスを選んでください。',
  // Leaves open whether the address is incomplete or belongs to something else, and so offers a
  // remedy for both: look for a missing part, or use a different address.
  withdrawal_address_wrong: ({ coin }: Values<'coin'>) =>
    `このアドレスには${coin}を送れません。アドレスに抜けがないか確かめるか、別のアドレスを使ってください。`,
  withdrawal_address_not_as_pasted: '貼り付けたアドレスと異なります。貼り付けたのは次のアドレスです：',
  withdrawal_address_restore: 'こちらを使う',
  withdrawal_other_address: '別のアドレス',
  withdrawal_save_address: 'このアドレスを保存',
  // most is a bare number, because the template adds the space and the currency: 0.5 and BTC give
  // 0.5 BTCまで. まで includes the limit, so exactly 0.5 can still be sent.
  withdrawal_amount_too_large: ({ most, currency }: Values<'most' | 'currency'>) =>
    `送れるのは${most} ${currency}までです。`,
  // For the case where the two limits cross, such as at most 0.001 BTC to send but a minimum of
  // 0.002 BTC. No amount would pass then, and naming the maximum alone would lead people to type
  // one that fails next. Only most is followed by currency, so minimum has to arrive with its own
  // unit.
  withdrawal_most_below_minimum: ({ most, currency, minimum }: Values<'most' | 'currency' | 'minimum'>) =>
    `送れるのは${most} ${currency}までです。出金できるのは${minimum}からです。`,
  // left is a worth and not a number of coins, which is what 相当 says. It needs its money sign or
  // code included: $200 gives あと$200相当のコイン.
  withdrawal_over_daily_limit: ({ left }: Values<'left'>) =>
    `24時間ごとの限度額があります。今送れるのは、あと${left}相当のコインです。`,
  withdrawal_least: ({ minimum }: Values<'minimum'>) => `出金できるのは${minimum}からです。`,
  withdrawal_needs_phone_number: 'コインを送るために必要です。1分ほどで終わります。',
  withdrawal_left_today: '24時間の限度額の残り',
  receiver_is_you: 'ご自身のアカウントです。別の受取人を入力してください。',
  withdrawal_arrives: '到着の目安',
  // time is the moment at which the pause ends, not its length, since まで follows it. The text
  // covers both withdrawing and sending, so it suits either form.
  money_stopped: ({ time }: Values<'time'>) =>
    `アカウントを守る設定が変更されました。安全のため、${time}まで出金と送金ができません。`,
  withdrawal_checked_again: '送る前に、もう一度すべてを確認できます。',
  withdrawal_limits: '限度額',
  withdrawal_limits_text: 'アドレスに送るときは、この額以上が必要です。人に送るときは、最低額はありません。',
  destination_tag_wrong: 'このタグは存在しません。タグは4294967295以下の数字です。',
  withdrawal_without_tag:
    '宛先タグがありません。アドレスと一緒に宛先タグを受け取っている場合は、戻って入力してください。入力しないと、コインが失われることがあります。',
  scan_address: 'QRコードを読み取る',
  scan_address_guide: 'アドレスのQRコードにカメラを向けてください。',
  // さん is added here, so username must come without an honorific.
  receiver_found: ({ username }: Values<'username'>) => `${username}さんはVantorixを利用しています。`,
  receiver_username_unknown: 'このユーザー名の人はいません。受取人に確かめてください。',
  receiver_username_wrong: '受取人のユーザー名を入力してください。',
  receiver_phone_number_wrong: '電話番号を最後まで入力してください。',
  receiver_username_or_email: 'ユーザー名またはメールアドレス',
  receiver_username_or_email_wrong: '受取人のユーザー名かメールアドレスを入力してください。',

  // Coins that were sent
  sent_coin_unconfirmed_note:
    '確定するまで、ウォレットからは何も送られません。30分以内に確定しないと、キャンセルされます。',
  sent_coin_signing: '送信処理中',
  sent_coin_signing_note: 'コインをネットワークに渡しています。',
  sent_coin_on_its_way: '送金中',
  sent_coin_on_its_way_note: 'ネットワークが承認しています。このページを閉じてもかまいません。',
  sent_coin_arrived: '送金済み',
  sent_coin_back_note: 'コインはウォレットに戻りました。',
  sent_gift_waits: '受け取り待ち',
  sent_gift_waits_note: '送ってから1週間以内に誰も受け取らなければ、コインはお客様に戻ります。',
  sent_gift_claimed: '受け取り済み',
  sent_gift_unclaimed: '受け取られませんでした',
  sent_coin_total: 'ウォレットから出る額',
  sent_coin_hash: 'トランザクション',

  // Saved addresses
  manage_saved_addresses: '保存したアドレスを管理',
  create_saved_address: 'アドレスを保存',
  create_saved_address_successfully: 'アドレスを保存しました。',
  // Takes address_name, whereas the text shown before deleting takes name for the same kind of
  // label. The two argument objects are not interchangeable.
  delete_saved_address_successfully: ({ address_name }: Values<'address_name'>) => `${address_name}を削除しました。`,
  saved_addresses_none: 'このコインの保存したアドレスはまだありません。',
  saved_address_code: 'アドレスを保存するには、認証アプリのコードを入力してください',
  saved_address_wrong_code: 'コードが正しくなかったため、アドレスは保存されていません。',
  saved_address_failed:
    'アドレスを保存できませんでした。今回送るコインに影響はありません。「設定」>「保存したアドレス」で確認してください。',
  saved_address_coin: 'コイン',
  saved_address_choose_coin: 'コインを選択',
  saved_address_name: '名前',
  saved_address_name_example: '例：もう一つのウォレット',
  saved_address_tag_info:
    'アドレスと一緒にタグかメモを受け取りましたか？ここに入力してください。入力しないと、コインが失われることがあります。',
  saved_address_delete: 'このアドレスを削除しますか？',
  // Explains the question in saved_address_delete. It separates the list entry, which goes away,
  // from coins already being sent, which still arrive, so nobody keeps an address for fear of
  // losing a transfer.
  saved_address_delete_text: ({ name }: Values<'name'>) => `${name}は一覧から消えます。送金中のコインは届きます。`,
  saved_address_every_coin: 'すべてのコイン',
  universal_address_title: 'ネットワークのすべてのコインに一つのアドレス',
  universal_address_content:
    'このアドレスは、同じネットワークのすべてのコインで表示されます。コインを送る前に、そのアドレスで受け取れるか確かめてください。',
  withdrawal_whitelist: '保存したアドレスにだけ出金',
  withdrawal_whitelist_on: 'オンにすると、コインを出金できるのは保存したアドレスだけになり、ギフトは送れなくなります。',
  withdrawal_whitelist_off: 'オフにすると、コインをどのアドレスにも送れるようになります。',
  withdrawal_whitelist_reason:
    'オンにしておくと、誰かがアカウントに入っても、自分のアドレスにコインを送ることはできません。',
  withdrawal_whitelist_more: '何が変わりますか？',
  withdrawal_whitelist_setting_notice_title: 'オンにすると：',
  withdrawal_whitelist_setting_notice_message_1: 'コインを出金できるのは、保存したアドレスだけになります。',
  withdrawal_whitelist_setting_notice_message_2:
    '新しいアドレスを保存した後24時間は、お金もコインも、出金・送金できません。',

  // History
  coin_wallet_deposit: '入金',
  coin_wallet_withdrawal: '出金',
  coin_withdrawal: '出金',
  coin_gift: 'ギフト',
  changes: '入出金の動き',
  latest_deposits_and_withdrawals: '入金と出金',
  no_changes: 'まだ動きはありません',
  // downloadType is a node, so a link or a button can stand in the middle of the sentence. It
  // should still read as a file type, because で follows it: CSV gives すべてをCSVでダウンロード.
  download_all_withdrawals: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>すべてを{downloadType}でダウンロード</VText>
  ),
  // Differs from the entry above only in scope, leaving out withdrawals that are not completed.
  // Keep the two parallel so that the choice between them stays clear.
  download_completed_withdrawals: ({ downloadType }: Nodes<'downloadType'>) => (
    <VText>完了したものだけを{downloadType}でダウンロード</VText>
  ),
  withdrawal_completion_time: '所要時間：',
  withdrawal_processing_time: '経過時間：',
  no_coin_withdrawals: '出金はまだありません',
  no_coin_gifts: 'ギフトはまだありません',
  // The direction is carried by へ after the name, so this cannot be split into a fixed label with
  // the receiver added behind it.
  history_sent_to: ({ receiver }: Values<'receiver'>) => `${receiver}へ`,
  history_file_requested: 'ファイルをメールでお送りします。',
  history_change_account: '口座を変更',
  fiat_deposit_ownership_proof_dialog_title: 'ご本人の口座であることの証明',
  fiat_deposit_ownership_proof_instruction:
    '銀行のアプリで、お名前とこの支払いが表示されている画面を短い動画に録画してください。',
  add_ownership_proof_success_notice: '動画を受け取り、確認しています。この後の状況は、入金のページでご確認ください。',
  transaction_trade_operation: 'P2P取引',
  transaction_fiat_withdrawal_operation: '出金',
  transaction_deposit_fiat_operation: '入金',
  transaction_trade_brought: 'ウォレットに入った額',
  transaction_coin_withdrawal_operation: 'コインの出金',
  transaction_coin_deposit_operation: 'コインの入金',
  transaction_coin_gift_operation: 'コインのギフト',
  transaction_amm_order_operation: 'スワップ',
  transaction_instant_order_operation: 'スワップ',
  transaction_limit_order_operation: '指定価格のスワップ',
  transaction_add_liquidity_operation: 'プールに追加',
  transaction_remove_liquidity_operation: 'プールから引き出し',
  transaction_lending_supply_operation: 'プールに貸し付け',
  transaction_lending_borrow_operation: 'プールから借り入れ',
  transaction_lending_withdraw_operation: '貸付プールから引き出し',
  transaction_lending_repay_operation: 'ローンの返済',
  transaction_open_investment_operation: '投資の開始',
  transaction_close_investment_operation: '投資の終了',
  transaction_earn_deposit_operation: 'ファンドへ',
  transaction_earn_withdrawal_operation: 'ファンドから',
  transaction_came_back: 'ウォレットに戻った額',
  transaction_fixed_loan_operation: 'ローン',
  transaction_fixed_loan_collateral_operation: 'ローンの担保',
  transaction_fixed_loan_repayment_operation: 'ローンの返済',
  transaction_fixed_loan_liquidation_operation: '担保の売却',
  transaction_agency_bonus_operation: 'エージェントのボーナス',
  transaction_cashback_operation: 'キャッシュバック',
  transaction_nft_purchase_operation: 'NFTの購入',
  transaction_mining_operation: 'KOVRAのマイニング',
  transaction_mission_operation: 'ミッション',
  transaction_referral_reward_operation: '招待の報酬',
  transaction_lae_course_operation: 'コースの報酬',
  transaction_lae_credit_operation: 'ポイントの交換',
  received_charge: '支払いの受け取り',
  paid_charge: '支払い',

  // Fees
  fees_of_trade: '取引の手数料',
  fees_in_price: '表示される価格には、すでに含まれています。',
  fees_swap_at_market_price: '市場価格でのスワップ',
  fees_swap_at_own_price: '指定価格でのスワップ',
  fees_swap_note: '手数料は、スワップを確定する前に表示されます。',
  fees_minimum: '最低',
  fees_none: '無料',
  deposit_or_withdraw_coin: 'コインの入金・出金',
  deposit_or_withdraw_fiat: '入金・出金 –',
  deposit_fee_each_coin: '入金手数料',
  withdrawal_fee_each_coin: '出金手数料',
  withdraw_fee: '出金手数料',
  withdrawal_fee_varies_by_blockchain_networks_status: '手数料は、各ネットワークの混み具合によって変わります。',
  // Concerns a charge made by the bank and says only that there may be one. The placeholder is
  // fiat here, not currency as in the entries that follow.
  deposit_fee_note: ({ fiat }: Values<'fiat'>) => `${fiat}の送金には、銀行の手数料がかかることがあります。`,

  // The wallet for a country's money
  deposit_fiat_title: ({ currency }: Values<'currency'>) => `${currency}を入金`,
  withdraw_fiat_title: ({ currency }: Values<'currency'>) => `${currency}を出金`,
  // The obstacle is the country, where this currency's wallet is not offered yet. The next entry
  // is for a currency that cannot be deposited at the moment, and it asks people to try again
  // later, advice that would not help here.
  fiat_account_unsupported: ({ country, currency }: Values<'country' | 'currency'>) =>
    `${currency}ウォレットは、${country}ではまだ利用できません。`,
  fiat_account_cant_open: ({ currency }: Values<'currency'>) =>
    `現在、${currency}は入金できません。しばらくしてから、もう一度お試しください。`,
  link_account_unsuccessfully: '銀行口座を連携できませんでした。もう一度お試しください。',
  link_account_declined: 'この銀行口座は連携されていません。いつでも連携できます。',
  you_can_buy_currency_now: ({ currency }: Values<'currency'>) => `${currency}を購入できるようになりました。`,
  you_can_sell_currency_now: ({ currency }: Values<'currency'>) => `${currency}を売却できるようになりました。`,
  go_to_buy_and_sell: 'マーケットへ',
  express_continue: '購入を続ける',
  // What a form with an amount says
  amount_exceeds_balance: ({ balance, currency }: Values<'balance' | 'currency'>) =>
    `利用できる残高は${balance} ${currency}です。この額以下を入力してください。`,
  // Replaces amount_exceeds_balance when nothing is available. With a balance of 0, that message
  // would ask for an amount of 0 or less.
  amount_none_in_wallet: ({ currency }: Values<'currency'>) => `利用できる${currency}がありません。`,
  // The whole balance is too small to withdraw, for instance 5 USD against a minimum of 10 USD, so
  // no other amount is suggested. Both values bring their own unit, unlike balance in
  // amount_exceeds_balance, which is followed by currency.
  amount_balance_below_minimum: ({ balance, minimum }: Values<'balance' | 'minimum'>) =>
    `利用できる残高は${balance}です。出金できるのは${minimum}からです。`,
  // 以上 lets the minimum itself pass, while the next entry, with より大きい, does not. For a minimum of
  // 10, an input of 10 satisfies this message and breaks the other, so pick the one that matches
  // the comparison the form makes.
  amount_greater_equal_minimum_amount: ({ minimum }: Values<'minimum'>) => `${minimum}以上を入力してください。`,
  amount_greater_than_minimum_amount: ({ minimum }: Values<'minimum'>) => `${minimum}より大きい額を入力してください。`,
  amount_lower_equal_maximum_amount: ({ maximum }: Values<'maximum'>) => `${maximum}以下を入力してください。`,
  // For a limit set in one currency on an amount entered in another, hence 相当. currentValue is the
  // worth of what is typed now, and currency is printed after both numbers: 10, 7.5 and USD give
  // 10 USD相当以上 and 現在は7.5 USD相当.
  amount_value_greater_equal_min_currency_amount: ({
    currency,
    currentValue,
    minimum,
  }: Values<'currency' | 'currentValue' | 'minimum'>) =>
    `${minimum} ${currency}相当以上を入力してください。現在は${currentValue} ${currency}相当です。`,
  // Opens by naming the swap as the reason for the limit, so it fits only a form that swaps.
  amount_value_greater_than_min_currency_amount: ({
    currency,
    currentValue,
    minimum,
  }: Values<'currency' | 'currentValue' | 'minimum'>) =>
    `スワップするには、${minimum} ${currency}相当以上を入力してください。現在は${currentValue} ${currency}相当です。`,
  // The upper counterpart, where 以下 lets a worth equal to the maximum pass. With a maximum of 500
  // and a current worth of 620, both numbers appear, so people see how far to go down.
  amount_value_less_equal_max_currency_amount: ({
    currency,
    currentValue,
    maximum,
  }: Values<'currency' | 'currentValue' | 'maximum'>) =>
    `${maximum} ${currency}相当以下を入力してください。現在は${currentValue} ${currency}相当です。`,
  // Judges a total and not a single entry. 超える is strict: with a minimum of $10, a total of
  // exactly $10 is still too small. Both values arrive formatted, sign or code included, because
  // no currency is added as in the entries above.
  total_amount_value_greater_than_min_currency_amount: ({
    formatted_current_value,
    formatted_minimum_value,
  }: Values<'formatted_current_value' | 'formatted_minimum_value'>) =>
    `合計は${formatted_minimum_value}を超える必要があります。現在は${formatted_current_value}です。`,
  // Names the way out, which is to swap another coin into this currency first.
  // insufficient_coin_balance states only the shortage and suits places where that advice would
  // not help.
  insufficient_balance_to_perform_action: ({ currency }: Values<'currency'>) =>
    `利用可能な${currency}が足りません。先に、別のコインを${currency}にスワップしてください。`,
  insufficient_coin_balance: ({ currency }: Values<'currency'>) => `利用可能な${currency}が足りません。`,
  amount_of_coin: ({ coinName }: Values<'coinName'>) => `${coinName}の数量`,

  input_invalid_format: '正しくないようです。確認して、もう一度お試しください。',
};
