/*
 * Holds the Simplified Chinese wording for the Artuvo pages: the step-by-step guide, questions and
 * answers, project sales and press pieces. No entry takes an argument, so amounts and step numbers
 * stand in the text itself. Entries are functions where they return JSX or build an address
 * through a helper, and plain strings elsewhere. A reader of the table therefore has to call some
 * entries and can use others as they are.
 */
import type { Translated } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { artuvoDocs, artuvoDomain, helpArticle } from '@/ui/markup/addresses';
import type { launchpadPages as english } from '../en/launchpadPages';

/**
 * Order within the object has no effect on lookup by key, so steps of one guide may stand apart:
 * step 3 of the deposit guide and step 1 of buying USDT come further down. The number in a key and
 * the one in its bold text are separate, so renumbering means changing both.
 */
export const launchpadPages: Translated<typeof english> = {
  // Artuvo, the marketplace for NFTs
  artuvo_landing_page_header_description: () => (
    <VText>
      分享电影、音乐和艺术的收益。了解更多：
      <ExternalLink href={`https://${artuvoDomain()}`} variant="white">
        {artuvoDomain()}
      </ExternalLink>
    </VText>
  ),
  artuvo_register_an_account_in_vantorix_step_1: () => (
    <VText>
      <VText bold>第 1 步：</VText>前往 Vantorix，输入您的邮箱。
    </VText>
  ),
  artuvo_register_an_account_in_vantorix_step_2: () => (
    <VText>
      <VText bold>第 2 步：</VText>打开我们发到您邮箱的登录链接。
    </VText>
  ),
  artuvo_register_an_account_in_vantorix_step_3: () => (
    <VText>
      <VText bold>第 3 步：</VText>选择用户名，您的账户就准备好了。
    </VText>
  ),
  artuvo_kyc_process_step_1: () => (
    <VText>
      <VText bold>第 1 步：</VText>打开账户设置，选择身份认证。
    </VText>
  ),
  artuvo_kyc_process_step_2: () => (
    <VText>
      <VText bold>第 2 步：</VText>验证您的手机号。
    </VText>
  ),
  artuvo_kyc_process_step_3: () => (
    <VText>
      <VText bold>第 3 步：</VText>准备好身份证、护照或驾驶证，然后按照页面上的步骤操作。
    </VText>
  ),
  artuvo_kyc_process_step_4: () => (
    <VText>
      <VText bold>第 4 步：</VText>等待我们审核。通过后，我们会立即通知您。
    </VText>
  ),
  artuvo_fiat_deposit_step_1: () => (
    <VText>
      <VText bold>第 1 步：</VText>打开钱包，选择要充值的货币。
    </VText>
  ),
  artuvo_fiat_deposit_step_2: () => (
    <VText>
      <VText bold>第 2 步：</VText>输入您要充值多少。
    </VText>
  ),
  artuvo_fiat_deposit_step_4: () => (
    <VText>
      <VText bold>第 4 步：</VText>完全按照 Vantorix 提供的信息进行银行转账，然后确认您已转出款项。
    </VText>
  ),
  artuvo_fiat_deposit_step_5: () => (
    <VText>
      <VText bold>第 5 步：</VText>等待款项进入您的钱包。
    </VText>
  ),
  artuvo_how_to_buy_usdt_step_2: () => (
    <VText>
      <VText bold>第 2 步：</VText>输入金额，选择 USDT 并确认。您就买到了 USDT。
    </VText>
  ),
  // The only step of this guide with a link. It leads to a path within the site, which has to
  // follow if the list of projects moves.
  artuvo_buy_nft_from_launchpad_step_1: () => (
    <VText>
      <VText bold>第 1 步：</VText>打开<ExternalLink href="/nft/artuvo-projects">首发平台</ExternalLink>
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_2: () => (
    <VText>
      <VText bold>第 2 步：</VText>选择一个项目，阅读它的内容。
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_3: () => (
    <VText>
      <VText bold>第 3 步：</VText>输入您要买多少个 NFT。
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_4: () => (
    <VText>
      <VText bold>第 4 步：</VText>核对价格并确认。我们从您的 USDT 钱包扣款，NFT 立即归您所有。
    </VText>
  ),
  // JSX folds line breaks in the source into a space, so each step starts with an explicit {'\n'}.
  // The same folding joins 第 2 and 步 across two source lines with the single space wanted there.
  artuvo_faq_3_answer: () => (
    <VText>
      项目自身的发售结束后，您可以在项目页面把 NFT 卖给其他人：{'\n'}第 1 步：打开项目，选择卖出。{'\n'}第 2
      步：输入要卖的 NFT 数量和每个的价格。{'\n'}第 3 步：核对您得到多少，然后确认。{'\n'}第 4
      步：在同一页面跟踪您的订单。有人成交之前，您可以取消。
    </VText>
  ),
  // The dashes are ordinary characters after a {'\n'}, not list markup, so a new point needs both.
  // The total of 100,000,000 is written out again in artuvo_qelta_total; the two must be changed
  // together.
  artuvo_faq_15_answer: () => (
    <VText>
      QELTA 是 Artuvo 生态的代币。{'\n'}- 通过 QELTA，投资 Artuvo 的人和在其中工作的人共同管理和发展它。{'\n'}- QELTA
      之于 Artuvo，就像股票之于公司。{'\n'}QELTA 总量为 100,000,000。它有以下用途：{'\n'}- QELTA 奖励每一位持有项目 NFT
      的人。{'\n'}- QELTA 让持有人对生态的运作有投票权。{'\n'}- QELTA 让持有人分得一份利润。{'\n'}- 拥有 Artuvo 的 NFT
      就能得到 QELTA，您也可以用其他币兑换。
    </VText>
  ),
  // The answer opens with a plain no to the question in artuvo_faq_18_question, so rewording that
  // question can turn the answer's meaning around.
  artuvo_faq_18_answer: () => (
    <VText>
      不是。没有人承诺给您利息，您付的钱也不会为您保留：{'\n'}- 如果项目收入好，您的份额可能超过您付的钱。{'\n'}-
      如果收入少，您拿回的会少于您付的钱，甚至一无所获。{'\n'}- 您还会得到 QELTA。它的价值可能涨，也可能跌。
    </VText>
  ),
  artuvo_faq_20_answer: () => (
    <VText>
      进一步了解 Artuvo、它的项目和代币：<ExternalLink href={artuvoDocs()}>{artuvoDocs()}</ExternalLink>
    </VText>
  ),

  // A project and how to invest
  artuvo_coming_soon_title: '即将推出',
  artuvo_demo_video: '演示视频',
  artuvo_exclusive_sale: '专属发售',
  artuvo_final_sale: '最终发售',
  artuvo_coming_soon_at: '发售开始：',
  artuvo_date_unknown: '待公布',
  artuvo_sale_begins_in: '剩余时间',
  artuvo_dont_know_how_to_invest: '第一次来？',
  artuvo_guide: '从注册账户到您的第一个 NFT，每一步我们都会说明。',
  artuvo_read_instructions: '阅读指南',
  artuvo_what_are_qelta_tokens: 'QELTA 是什么？',
  artuvo_qelta_description: 'Artuvo 的代币。持有人对 Artuvo 的运作有投票权，并分得一份利润。',
  artuvo_swap_qelta_at_vantorix: '您可以在 Vantorix 用其他币兑换 QELTA。',
  artuvo_investment_guide: '怎样投资',
  artuvo_live_and_detailed_support: '每一个步骤，以及常见问题的解答。',
  artuvo_step_details_link: '更多说明：',
  table_of_content: '本页内容',
  artuvo_buy_order_placed: '您的订单已提交。',
  artuvo_bought: '您已买入 NFT。',
  artuvo_order_under_way: '您的上一个订单仍在提交，所以这个订单没有提交。再次下单之前，请先看看上一个的结果。',
  project: '项目',
  total_price: '总计',
  closed: '已结束',
  artuvo_whole_nfts: 'NFT 只能整个交易。请输入整数。',
  amount_exceeds_limit: '最多可输入',

  artuvo_launchpad_title: '分享一部电影的收益',
  artuvo_launchpad_note: '购买创意项目的 NFT，分享它的收益。您也可能损失所付的钱：没有人知道一部电影的表现会怎样。',
  artuvo_no_projects: '目前没有项目。下一个会显示在这里。',
  artuvo_still_unsure: '还不确定？',
  artuvo_ask_support: '购买之前，请咨询我们的客服。客服每天都会回答。',
  artuvo_qelta_shares: 'QELTA 怎样分配',
  artuvo_qelta_formula: '您的 QELTA = 当月 QELTA × 您的 NFT ÷ 全部 NFT',
  artuvo_qelta_total: 'QELTA 总量为 100,000,000，不会再增发。',

  // What newspapers write
  artuvo_in_the_press: '媒体报道',
  artuvo_news_ferry_title: '一艘渡轮、一条河和 2,300 位主人',
  artuvo_news_ferry_text:
    '《渡轮 41 号》在一艘从未停航的渡轮上拍摄。出资的是持有其 NFT 的人，大多数人投入不到 50 美元。我们的记者与其中几位一起过河，问他们期待什么。多数人说：在片尾看到自己的名字。',
  artuvo_news_owners_title: '一首歌属于谁？',
  artuvo_news_owners_text: '专辑《雨声电台》播放时，它的主人就会收到钱。一首歌的收入有多少，一整年的歌加起来又有多少。',
  artuvo_news_risk_title: '购买电影的一部分之前，请先读这篇',
  artuvo_news_risk_text: '大多数电影赚的比花的少。每个项目都应该能回答的五个问题，以及答不上来意味着什么。',

  // The guide: steps by their numbers, and where more can be read
  artuvo_how_to_invest: '从注册账户到您的第一个 NFT',
  artuvo_questions: '问答',
  artuvo_register_an_account_in_vantorix: '注册账户',
  // Those in _details are addresses.
  artuvo_register_an_account_in_vantorix_details: () => helpArticle(2203399, 'en'),
  artuvo_kyc_process: '完成身份认证',
  // Returns an address as a string, not wording to show. The article number is the one the mining
  // table uses for its verification links, so a replaced article has to be changed in both tables.
  artuvo_kyc_process_details: () => helpArticle(2460994, 'en'),
  artuvo_fiat_deposit: '充值',
  // The helper runs when the entry is called, not when the table is loaded. It is passed 'en', as
  // in the other _details entries, so the language asked for does not follow this table's.
  artuvo_fiat_deposit_details: () => helpArticle(2203415, 'en'),
  artuvo_how_to_buy_usdt: '买入 USDT',
  artuvo_how_to_buy_usdt_details: () => helpArticle(2203420, 'en'),
  artuvo_buy_nft_from_launchpad: '买入 NFT',
  artuvo_buy_nft_from_launchpad_details: () => helpArticle(7120035, 'en'),
  artuvo_fiat_deposit_step_3: () => (
    <VText>
      <VText bold>第 3 步：</VText>选择您转出款项的银行账户。
    </VText>
  ),
  artuvo_how_to_buy_usdt_step_1: () => (
    <VText>
      <VText bold>第 1 步：</VText>打开兑换页面，选择您钱包里的钱。
    </VText>
  ),
  // Starts a second way to get USDT, from another person instead of the exchange page in
  // artuvo_how_to_buy_usdt_step_1. It has two steps of its own, numbered from 1 again.
  artuvo_buy_usdt_from_people_step_1: () => (
    <VText>
      <VText bold>第 1 步：</VText>打开 USDT 市场，选择一位卖家。
    </VText>
  ),
  // The order matters to the reader: USDT arrives after the seller confirms the payment, not at
  // the moment of paying.
  artuvo_buy_usdt_from_people_step_2: () => (
    <VText>
      <VText bold>第 2 步：</VText>按交易中的提示向卖家付款。卖家确认收款后，USDT 就会进入您的钱包。
    </VText>
  ),
  artuvo_faq_1_question: '拥有项目的 NFT，我拥有什么？',
  artuvo_faq_1_answer: '项目收入的一份。您并不拥有电影本身：怎样制作，由创作者决定。',
  artuvo_faq_2_question: '我可能亏钱吗？',
  artuvo_faq_2_answer: '可能。很多创意项目赚的比花的少，这时您的 NFT 带来的收入会少于您付的钱。只投入您不急用的闲钱。',
  artuvo_faq_3_question: '怎样卖出我的 NFT？',
  artuvo_faq_15_question: 'QELTA 有什么用？',
  artuvo_faq_18_question: '这像在银行存钱吗？',
  artuvo_faq_20_question: '在哪里可以了解更多？',
};
