/*
 * Holds the Japanese wording for a marketplace that sells shares in the income of creative
 * projects: its landing page, press items, a guide from opening an account to the first NFT, and
 * questions with answers. Each guide is a set of entries tied together by a common key prefix,
 * with a title, numbered steps and in several cases a _details function that returns the address
 * of a help article. The steps and answers are functions that return JSX where they carry bold
 * words, links or line breaks; the rest are strings. Site and documentation addresses come from
 * shared helpers, so they are not spelled out here.
 */
import type { Translated } from '@/i18n/table';
import { ExternalLink, VText } from '@/ui/markup';
import { artuvoDocs, artuvoDomain, helpArticle } from '@/ui/markup/addresses';
import type { launchpadPages as english } from '../en/launchpadPages';

/**
 * Entries that belong together can stand far apart: some steps and most of the questions come long
 * after their neighbours. A step's number appears both in its key and in its bold label, so
 * renumbering a guide means changing both.
 */
export const launchpadPages: Translated<typeof english> = {
  // Artuvo, the marketplace for NFTs
  artuvo_landing_page_header_description: () => (
    <VText>
      映画、音楽、アートの収益の一部を受け取れます。詳しくはこちら：
      <ExternalLink href={`https://${artuvoDomain()}`} variant="white">
        {artuvoDomain()}
      </ExternalLink>
    </VText>
  ),
  artuvo_register_an_account_in_vantorix_step_1: () => (
    <VText>
      <VText bold>ステップ1：</VText> Vantorixを開き、メールアドレスを入力します。
    </VText>
  ),
  // Signing in goes through a link sent by mail, so the address typed in step 1 must be one the
  // user can read; the guide mentions no password.
  artuvo_register_an_account_in_vantorix_step_2: () => (
    <VText>
      <VText bold>ステップ2：</VText> メールで届いたログインリンクを開きます。
    </VText>
  ),
  artuvo_register_an_account_in_vantorix_step_3: () => (
    <VText>
      <VText bold>ステップ3：</VText> ユーザー名を決めると、アカウントの準備が完了します。
    </VText>
  ),
  artuvo_kyc_process_step_1: () => (
    <VText>
      <VText bold>ステップ1：</VText> アカウントの設定を開き、本人確認を選びます。
    </VText>
  ),
  artuvo_kyc_process_step_2: () => (
    <VText>
      <VText bold>ステップ2：</VText> 電話番号を認証します。
    </VText>
  ),
  // Any one of the three documents is enough; the sentence offers a choice, not a list to
  // complete.
  artuvo_kyc_process_step_3: () => (
    <VText>
      <VText bold>ステップ3：</VText> 身分証明書、パスポート、運転免許証のいずれかを用意し、画面の手順に沿って進みます。
    </VText>
  ),
  artuvo_kyc_process_step_4: () => (
    <VText>
      <VText bold>ステップ4：</VText> 内容を審査している間、お待ちください。確認が終わり次第、お知らせします。
    </VText>
  ),
  artuvo_fiat_deposit_step_1: () => (
    <VText>
      <VText bold>ステップ1：</VText> ウォレットを開き、入金する通貨を選びます。
    </VText>
  ),
  artuvo_fiat_deposit_step_2: () => (
    <VText>
      <VText bold>ステップ2：</VText> 入金する金額を入力します。
    </VText>
  ),
  // Two actions in one step: the transfer at the bank and then the confirmation that the money was
  // sent. Step 3, choosing the sending account, is defined further down but comes before this one.
  artuvo_fiat_deposit_step_4: () => (
    <VText>
      <VText bold>ステップ4：</VText> Vantorixが表示した内容のとおりに銀行振込をし、お金を送ったことを確定します。
    </VText>
  ),
  artuvo_fiat_deposit_step_5: () => (
    <VText>
      <VText bold>ステップ5：</VText> お金がウォレットに届くのを待ちます。
    </VText>
  ),
  // The second half of buying by swap. Its step 1, which opens the swap page and picks the money
  // to spend, stands further down.
  artuvo_how_to_buy_usdt_step_2: () => (
    <VText>
      <VText bold>ステップ2：</VText> 金額を入力し、USDTを選んで確定します。これでUSDTを購入できます。
    </VText>
  ),
  // The space between the bold label and the link needs no {' '}, because JSX keeps spaces inside
  // a single source line.
  artuvo_buy_nft_from_launchpad_step_1: () => (
    <VText>
      <VText bold>ステップ1：</VText> <ExternalLink href="/nft/artuvo-projects">ローンチパッド</ExternalLink> を開く
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_2: () => (
    <VText>
      <VText bold>ステップ2：</VText> 作品を選び、内容を読みます。
    </VText>
  ),
  artuvo_buy_nft_from_launchpad_step_3: () => (
    <VText>
      <VText bold>ステップ3：</VText> 購入するNFTの数を入力します。
    </VText>
  ),
  // Here the text starts on a new source line, so {' '} is needed to keep a gap after the label.
  // The promise of immediate ownership is also made by project.presale.paid-from-wallet in the
  // market texts; the two have to agree.
  artuvo_buy_nft_from_launchpad_step_4: () => (
    <VText>
      <VText bold>ステップ4：</VText>{' '}
      価格を確認して確定します。USDTウォレットから引き落とされ、NFTはすぐにお客様のものになります。
    </VText>
  ),
  // These four steps are typed into one answer, parted by {'\n'}, because JSX discards the line
  // breaks of the source. They describe resale to other people, which the text allows only after
  // the project's own sale has ended.
  artuvo_faq_3_answer: () => (
    <VText>
      作品の販売が終わると、作品のページで、NFTをほかの人に売却できます：{'\n'}ステップ1：作品を開き、売却を選びます。
      {'\n'}ステップ2：売却するNFTの数と、1個の価格を入力します。{'\n'}ステップ3：受け取る額を確認して、確定します。
      {'\n'}ステップ4：同じページで注文の状況を確認します。誰かが応じるまではキャンセルできます。
    </VText>
  ),
  // A dash at the end of a source line and the text on the next are joined by one space, so each
  // point reads "- text"; the visible breaks come from {'\n'} alone. The total supply given here
  // is repeated in artuvo_qelta_total and has to match it.
  artuvo_faq_15_answer: () => (
    <VText>
      QELTAは、Artuvoのエコシステムのトークンです。{'\n'}-
      QELTAによって、Artuvoに投資する人とそこで働く人が、一緒に運営し、育てていきます。{'\n'}-
      ArtuvoにとってのQELTAは、会社にとっての株式のようなものです。{'\n'}
      QELTAの総数は100,000,000です。QELTAの役割は次のとおりです：{'\n'}- 作品のNFTを持つすべての人に報酬を届けます。
      {'\n'}- 保有者は、エコシステムの運営に投票できます。{'\n'}- 保有者は、利益の分配を受けられます。{'\n'}-
      QELTAは、ArtuvoのNFTを持つか、ほかのコインをスワップすると手に入ります。
    </VText>
  ),
  // Opens with "no" because artuvo_faq_18_question asks whether this is like savings at a bank.
  // Rewording the question can turn the answer's meaning around.
  artuvo_faq_18_answer: () => (
    <VText>
      いいえ。利息は約束されず、支払ったお金が保管されるわけでもありません：{'\n'}-
      作品の収益が多ければ、持ち分の収益が支払った額を上回ることがあります。{'\n'}-
      収益が少なければ、戻る額は支払った額より少ないか、まったくありません。{'\n'}-
      QELTAも受け取れます。その価値は上がることも下がることもあります。
    </VText>
  ),
  // The same helper supplies both the target and the visible text, so what the reader sees is the
  // address the link opens.
  artuvo_faq_20_answer: () => (
    <VText>
      Artuvo、その作品、トークンについて詳しくはこちら：<ExternalLink href={artuvoDocs()}>{artuvoDocs()}</ExternalLink>
    </VText>
  ),

  // A project and how to invest
  artuvo_coming_soon_title: '近日公開',
  artuvo_demo_video: 'デモ動画',
  artuvo_exclusive_sale: '先行販売',
  artuvo_final_sale: '最終販売',
  artuvo_coming_soon_at: '販売開始：',
  artuvo_date_unknown: '未定',
  artuvo_sale_begins_in: '残り時間',
  artuvo_dont_know_how_to_invest: 'はじめてですか？',
  artuvo_guide: 'アカウントの作成から最初のNFTまで、すべての手順を説明します。',
  artuvo_read_instructions: 'ガイドを読む',
  artuvo_what_are_qelta_tokens: 'QELTAとは何ですか？',
  artuvo_qelta_description: 'Artuvoのトークンです。持っている人は、Artuvoの運営に投票でき、利益の分配を受けられます。',
  artuvo_swap_qelta_at_vantorix: 'Vantorixで、ほかのコインをQELTAにスワップできます。',
  artuvo_investment_guide: '投資の方法',
  artuvo_live_and_detailed_support: 'すべての手順と、よくある質問への答え。',
  artuvo_step_details_link: '詳しくはこちら：',
  table_of_content: 'このページの内容',
  artuvo_buy_order_placed: '注文しました。',
  artuvo_bought: 'NFTを購入しました。',
  artuvo_order_under_way:
    '前回の注文がまだ処理中のため、今回の注文は行われませんでした。もう一度注文する前に、前回の結果を確かめてください。',
  project: '作品',
  total_price: '合計',
  closed: '終了',
  artuvo_whole_nfts: 'NFTは1個単位で取引されます。整数を入力してください。',
  amount_exceeds_limit: '入力できる上限',

  artuvo_launchpad_title: '映画の収益の一部を受け取る',
  artuvo_launchpad_note:
    'クリエイティブ作品のNFTを買うと、その収益の一部を受け取れます。支払ったお金を失うこともあります。映画がどうなるかは、誰にもわかりません。',
  artuvo_no_projects: '現在、作品はありません。次の作品はここに表示されます。',
  artuvo_still_unsure: 'まだ迷っていますか？',
  artuvo_ask_support: '購入する前に、サポートチームにお尋ねください。毎日お答えしています。',
  artuvo_qelta_shares: 'QELTAの分配方法',
  artuvo_qelta_formula: '受け取るQELTA = その月のQELTA × 保有するNFT ÷ 全NFT',
  artuvo_qelta_total: 'QELTAの総数は100,000,000です。これ以上は作られません。',

  // What newspapers write
  artuvo_in_the_press: '報道',
  artuvo_news_ferry_title: '渡し船と川と2,300人のオーナー',
  artuvo_news_ferry_text:
    '「渡し船41」は、一度も運航を止めなかった渡し船の上で撮影された。費用を出しているのはNFTを持つ人たちで、その多くは50ドル未満だ。記者は何人かと一緒に川を渡り、何を期待しているかを尋ねた。ほとんどの答えは、映画の最後に自分の名前を見ること、だった。',
  artuvo_news_owners_title: '歌は誰のもの？',
  artuvo_news_owners_text:
    'アルバム「雨のラジオ」が流れると、オーナーにお金が支払われる。1曲ではどれほどわずかで、1年分ではいくらになるか。',
  artuvo_news_risk_title: '映画の一部を買う前に読む記事',
  artuvo_news_risk_text:
    'ほとんどの映画の収益は、かかった費用より少ない。どの作品も答えられるはずの五つの質問と、答えられないときの意味。',

  // The guide: steps by their numbers, and where more can be read
  artuvo_how_to_invest: 'アカウントの作成から最初のNFTまで',
  artuvo_questions: '質問と答え',
  artuvo_register_an_account_in_vantorix: 'アカウント作成',
  // Those in _details are addresses.
  artuvo_register_an_account_in_vantorix_details: () => helpArticle(2203399, 'en'),
  artuvo_kyc_process: '本人確認',
  // Returns a bare address, not JSX, so the caller has to build the link itself. The article
  // number is also used in the mining texts for verification help.
  artuvo_kyc_process_details: () => helpArticle(2460994, 'en'),
  artuvo_fiat_deposit: 'お金を入金',
  artuvo_fiat_deposit_details: () => helpArticle(2203415, 'en'),
  artuvo_how_to_buy_usdt: 'USDTを購入',
  artuvo_how_to_buy_usdt_details: () => helpArticle(2203420, 'en'),
  artuvo_buy_nft_from_launchpad: 'NFTを購入',
  artuvo_buy_nft_from_launchpad_details: () => helpArticle(7120035, 'en'),
  // Belongs between steps 2 and 4 of the deposit guide above; without it the numbering there would
  // jump.
  artuvo_fiat_deposit_step_3: () => (
    <VText>
      <VText bold>ステップ3：</VText> 送金元の銀行口座を選びます。
    </VText>
  ),
  artuvo_how_to_buy_usdt_step_1: () => (
    <VText>
      <VText bold>ステップ1：</VText> スワップのページを開き、ウォレットにあるお金を選びます。
    </VText>
  ),
  // Starts a second way to get USDT, buying from another person instead of swapping, with its own
  // count from 1.
  artuvo_buy_usdt_from_people_step_1: () => (
    <VText>
      <VText bold>ステップ1：</VText> USDTのマーケットを開き、売り手を選びます。
    </VText>
  ),
  // The order matters to the buyer: payment goes first, and the coins reach the wallet only after
  // the seller confirms having received it.
  artuvo_buy_usdt_from_people_step_2: () => (
    <VText>
      <VText bold>ステップ2：</VText>{' '}
      取引の案内どおりに売り手へ支払います。売り手が入金を確認すると、USDTがウォレットに入ります。
    </VText>
  ),
  artuvo_faq_1_question: '作品のNFTを持つと、何が自分のものになりますか？',
  artuvo_faq_1_answer:
    '作品の収益の持ち分です。映画そのものを所有するわけではありません。映画をどう使うかは、作る人たちが決めます。',
  artuvo_faq_2_question: 'お金を失うことはありますか？',
  artuvo_faq_2_answer:
    'はい。多くのクリエイティブ作品の収益は、かかった費用より少なく、その場合、NFTから得られる額は支払った額を下回ります。なくなっても困らないお金だけを使ってください。',
  artuvo_faq_3_question: 'NFTはどうすれば売却できますか？',
  artuvo_faq_15_question: 'QELTAは何の役に立ちますか？',
  artuvo_faq_18_question: '銀行の貯金のようなものですか？',
  artuvo_faq_20_question: '詳しくはどこで読めますか？',
};
