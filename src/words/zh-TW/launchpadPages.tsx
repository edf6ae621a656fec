/*
 * Supplies the Traditional Chinese texts for the Artuvo launchpad: the landing page, the
 * investment guide, questions and answers, and press pieces. Guide steps and longer answers are
 * functions returning markup, while titles, questions and short answers are plain strings. A guide
 * topic is held together by its key prefix, with the title, the numbered steps and a _details
 * entry sharing the same beginning. The entries of one topic do not always stand side by side, so
 * search for the prefix before changing a step. The functions take no parameters; the addresses
 * they need come from the helpers in the addresses module.
 */
import type { Translated } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { artuvoDocs, artuvoDomain, helpArticle } from '@/ui/markup/addresses';
import type { launchpadPages as english } from '../en/launchpadPages';

/**
 * The type is derived from the English table, so a key is added or renamed in both together. Step
 * numbers appear twice, in the key and in the visible bold label, and have to be kept equal by
 * hand.
 */
export const launchpadPages: Translated<typeof english> = {
  // Artuvo, the marketplace for NFTs
  artuvo_landing_page_header_description: () => (
    <VText>
      分享電影、音樂和藝術的收益。了解更多：
      <ExternalLink href={`https://${artuvoDomain()}`} variant="white">
        {artuvoDomain()}
      </ExternalLink>
    </VText>
  ),
  artuvo_register_an_account_in_vantorix_step_1: () => (
    <VText>
      <VText bold>第 1 步：</VText>前往 Vantorix，輸入您的電子郵件。
    </VText>
  ),
  artuvo_register_an_account_in_vantorix_step_2: () => (
    <VText>
      <VText bold>第 2 步：</VText>開啟我們寄到您信箱的登入連結。
    </VText>
  ),
  artuvo_register_an_account_in_vantorix_step_3: () => (
    <VText>
      <VText bold>第 3 步：</VText>選擇使用者名稱，您的帳戶就準備好了。
    </VText>
  ),
  artuvo_kyc_process_step_1: () => (
    <VText>
      <VText bold>第 1 步：</VText>開啟帳戶設定，選擇身分驗證。
    </VText>
  ),
  artuvo_kyc_process_step_2: () => (
    <VText>
      <VText bold>第 2 步：</VText>驗證您的手機號碼。
    </VText>
  ),
  artuvo_kyc_process_step_3: () => (
    <VText>
      <VText bold>第 3 步：</VText>準備好身分證、護照或駕照，然後依照頁面上的步驟操作。
    </VText>
  ),
  artuvo_kyc_process_step_4: () => (
    <VText>
      <VText bold>第 4 步：</VText>等待我們審核。通過後，我們會立即通知您。
    </VText>
  ),
  // The first of five deposit steps. The third one stands further down, after the _details
  // entries, so the jump from step 2 to step 4 here is not a gap in the guide.
  artuvo_fiat_deposit_step_1: () => (
    <VText>
      <VText bold>第 1 步：</VText>開啟錢包，選擇要儲值的貨幣。
    </VText>
  ),
  artuvo_fiat_deposit_step_2: () => (
    <VText>
      <VText bold>第 2 步：</VText>輸入您要儲值多少。
    </VText>
  ),
  artuvo_fiat_deposit_step_4: () => (
    <VText>
      <VText bold>第 4 步：</VText>完全依照 Vantorix 提供的資訊進行銀行轉帳，然後確認您已轉出款項。
    </VText>
  ),
  artuvo_fiat_deposit_step_5: () => (
    <VText>
      <VText bold>第 5 步：</VText>等待款項進入您的錢包。
    </VText>
  ),
  // The first step of this topic stands further down. Buying USDT from other people is a separate
  // topic with its own two steps and the prefix artuvo_buy_usdt_from_people.
  artuvo_how_to_buy_usdt_step_2: () => (
    <VText>
      <VText bold>第 2 步：</VText>輸入金額，選擇 USDT 並確認。您就買到了 USDT。
    </VText>
  ),
  // The link is a path within the site, while the landing text builds a full https address from
  // artuvoDomain().
  artuvo_buy_nft_from_launchpad_step_1: () => (
    <VText>
      <VText bold>第 1 步：</VText>開啟<ExternalLink href="/nft/artuvo-projects">首發平台</ExternalLink>
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_2: () => (
    <VText>
      <VText bold>第 2 步：</VText>選擇一個專案，閱讀它的內容。
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_3: () => (
    <VText>
      <VText bold>第 3 步：</VText>輸入您要買多少個 NFT。
    </VText>
  ),
  // States the rule of a launchpad purchase: the USDT wallet is charged and the NFT belongs to the
  // buyer at once. The market table says the same in 'project.presale.paid-from-wallet', so the
  // two should change together.
  artuvo_buy_nft_from_launchpad_step_4: () => (
    <VText>
      <VText bold>第 4 步：</VText>核對價格並確認。我們從您的 USDT 錢包扣款，NFT 立即歸您所有。
    </VText>
  ),
  // JSX folds a line break inside text into one space, so "第 2" at the end of a line and "步" on
  // the next become "第 2 步". Real line breaks have to be written as {'\n'}; re-wrapping the source
  // does not move them.
  artuvo_faq_3_answer: () => (
    <VText>
      專案自身的發售結束後，您可以在專案頁面把 NFT 賣給其他人：{'\n'}第 1 步：開啟專案，選擇賣出。{'\n'}第 2
      步：輸入要賣的 NFT 數量和每個的價格。{'\n'}第 3 步：核對您得到多少，然後確認。{'\n'}第 4
      步：在同一頁面追蹤您的訂單。有人成交之前，您可以取消。
    </VText>
  ),
  // The total of 100,000,000 is also written in artuvo_qelta_total, and a change has to reach
  // both. The hyphens are ordinary characters after a {'\n'}, not list elements, so a new point
  // needs its own {'\n'} in front.
  artuvo_faq_15_answer: () => (
    <VText>
      QELTA 是 Artuvo 生態系的代幣。{'\n'}- 透過 QELTA，投資 Artuvo 的人和在其中工作的人共同管理和發展它。{'\n'}- QELTA
      之於 Artuvo，就像股票之於公司。{'\n'}QELTA 總量為 100,000,000。它有以下用途：{'\n'}- QELTA 獎勵每一位持有專案 NFT
      的人。{'\n'}- QELTA 讓持有人對生態系的運作有投票權。{'\n'}- QELTA 讓持有人分得一份利潤。{'\n'}- 擁有 Artuvo 的 NFT
      就能得到 QELTA，您也可以用其他幣兌換。
    </VText>
  ),
  // Answers the question whether this is like saving at a bank, so it has to open with the plain
  // no. A hyphen left at the end of a source line still belongs to the point on the next line: JSX
  // joins them with one space.
  artuvo_faq_18_answer: () => (
    <VText>
      不是。沒有人承諾給您利息，您付的錢也不會為您保留：{'\n'}- 如果專案收入好，您的份額可能超過您付的錢。{'\n'}-
      如果收入少，您拿回的會少於您付的錢，甚至一無所獲。{'\n'}- 您還會得到 QELTA。它的價值可能漲，也可能跌。
    </VText>
  ),
  // The address is both the target and the visible text, taken from the same helper, so the two
  // cannot drift apart.
  artuvo_faq_20_answer: () => (
    <VText>
      進一步了解 Artuvo、它的專案和代幣：<ExternalLink href={artuvoDocs()}>{artuvoDocs()}</ExternalLink>
    </VText>
  ),

  // A project and how to invest
  artuvo_coming_soon_title: '即將推出',
  artuvo_demo_video: '示範影片',
  artuvo_exclusive_sale: '專屬發售',
  artuvo_final_sale: '最終發售',
  artuvo_coming_soon_at: '發售開始：',
  artuvo_date_unknown: '待公布',
  artuvo_sale_begins_in: '剩餘時間',
  artuvo_dont_know_how_to_invest: '第一次來？',
  artuvo_guide: '從註冊帳戶到您的第一個 NFT，每一步我們都會說明。',
  artuvo_read_instructions: '閱讀指南',
  artuvo_what_are_qelta_tokens: 'QELTA 是什麼？',
  artuvo_qelta_description: 'Artuvo 的代幣。持有人對 Artuvo 的運作有投票權，並分得一份利潤。',
  artuvo_swap_qelta_at_vantorix: '您可以在 Vantorix 用其他幣兌換 QELTA。',
  artuvo_investment_guide: '如何投資',
  artuvo_live_and_detailed_support: '每一個步驟，以及常見問題的解答。',
  artuvo_step_details_link: '更多說明：',
  table_of_content: '本頁內容',
  artuvo_buy_order_placed: '您的訂單已送出。',
  artuvo_bought: '您已買入 NFT。',
  artuvo_order_under_way: '您的上一個訂單仍在送出，所以這個訂單沒有送出。再次下單之前，請先看看上一個的結果。',
  project: '專案',
  total_price: '總計',
  closed: '已結束',
  artuvo_whole_nfts: 'NFT 只能整個交易。請輸入整數。',
  amount_exceeds_limit: '最多可輸入',

  artuvo_launchpad_title: '分享一部電影的收益',
  artuvo_launchpad_note: '購買創意專案的 NFT，分享它的收益。您也可能損失所付的錢：沒有人知道一部電影的表現會如何。',
  artuvo_no_projects: '目前沒有專案。下一個會顯示在這裡。',
  artuvo_still_unsure: '還不確定？',
  artuvo_ask_support: '購買之前，請諮詢我們的客服。客服每天都會回答。',
  artuvo_qelta_shares: 'QELTA 如何分配',
  artuvo_qelta_formula: '您的 QELTA = 當月 QELTA × 您的 NFT ÷ 全部 NFT',
  artuvo_qelta_total: 'QELTA 總量為 100,000,000，不會再增發。',

  // What newspapers write
  artuvo_in_the_press: '媒體報導',
  artuvo_news_ferry_title: '一艘渡輪、一條河和 2,300 位主人',
  artuvo_news_ferry_text:
    '《渡輪 41 號》在一艘從未停航的渡輪上拍攝。出資的是持有其 NFT 的人，大多數人投入不到 50 美元。我們的記者與其中幾位一起過河，問他們期待什麼。多數人說：在片尾看到自己的名字。',
  artuvo_news_owners_title: '一首歌屬於誰？',
  artuvo_news_owners_text: '專輯《雨聲電台》播放時，它的主人就會收到錢。一首歌的收入有多少，一整年的歌加起來又有多少。',
  artuvo_news_risk_title: '購買電影的一部分之前，請先讀這篇',
  artuvo_news_risk_text: '大多數電影賺的比花的少。每個專案都應該能回答的五個問題，以及答不上來意味著什麼。',

  // The guide: steps by their numbers, and where more can be read
  artuvo_how_to_invest: '從註冊帳戶到您的第一個 NFT',
  artuvo_questions: '問答',
  artuvo_register_an_account_in_vantorix: '註冊帳戶',
  // Those in _details are addresses.
  artuvo_register_an_account_in_vantorix_details: () => helpArticle(2203399, 'en'),
  artuvo_kyc_process: '完成身分驗證',
  // Returns the address itself and not markup, so the caller has to put it into a link. The
  // article number is the one that the mining texts use for verification.
  artuvo_kyc_process_details: () => helpArticle(2460994, 'en'),
  artuvo_fiat_deposit: '儲值',
  artuvo_fiat_deposit_details: () => helpArticle(2203415, 'en'),
  artuvo_how_to_buy_usdt: '買入 USDT',
  artuvo_how_to_buy_usdt_details: () => helpArticle(2203420, 'en'),
  artuvo_buy_nft_from_launchpad: '買入 NFT',
  artuvo_buy_nft_from_launchpad_details: () => helpArticle(7120035, 'en'),
  // Belongs between the second and fourth deposit steps above; its place in the table does not
  // decide the order, the number in its key and label does.
  artuvo_fiat_deposit_step_3: () => (
    <VText>
      <VText bold>第 3 步：</VText>選擇您轉出款項的銀行帳戶。
    </VText>
  ),
  artuvo_how_to_buy_usdt_step_1: () => (
    <VText>
      <VText bold>第 1 步：</VText>開啟兌換頁面，選擇您錢包裡的錢。
    </VText>
  ),
  artuvo_buy_usdt_from_people_step_1: () => (
    <VText>
      <VText bold>第 1 步：</VText>開啟 USDT 市場，選擇一位賣家。
    </VText>
  ),
  // The last step of buying from a person: the USDT arrive only after the seller has confirmed the
  // payment, a wait that the direct exchange text does not mention.
  artuvo_buy_usdt_from_people_step_2: () => (
    <VText>
      <VText bold>第 2 步：</VText>依交易中的提示向賣家付款。賣家確認收款後，USDT 就會進入您的錢包。
    </VText>
  ),
  artuvo_faq_1_question: '擁有專案的 NFT，我擁有什麼？',
  artuvo_faq_1_answer: '專案收入的一份。您並不擁有電影本身：如何製作，由創作者決定。',
  artuvo_faq_2_question: '我可能虧錢嗎？',
  artuvo_faq_2_answer: '可能。很多創意專案賺的比花的少，這時您的 NFT 帶來的收入會少於您付的錢。只投入您不急用的閒錢。',
  artuvo_faq_3_question: '如何賣出我的 NFT？',
  artuvo_faq_15_question: 'QELTA 有什麼用？',
  artuvo_faq_18_question: '這像在銀行存錢嗎？',
  artuvo_faq_20_question: '在哪裡可以了解更多？',
};
