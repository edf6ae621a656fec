/*
 * Supplies the Japanese wording for the distributor network, its courses, invitations, monthly
 * figures, stories, points and chat. Plain labels are strings, and entries typed with Values put
 * text or numbers into a template string. Longer passages are functions that return markup,
 * because they hold links, bold text or lists; those typed with Nodes receive ready elements and
 * choose where in the Japanese sentence they stand. The English table is imported as a type, so it
 * shapes the keys without bringing in its text.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Ul, VText } from '@/ui/markup';
import { helpArticle, siteName } from '@/ui/markup/addresses';
import type { distributors as english } from '../en/distributors';

/** The distributor network: what one earns, learns and writes there. */
export const distributors: Translated<typeof english> = {
  // Courses and lessons
  need_verify_to_receive_reward: () => (
    <VText>
      コースの後に報酬を受け取るには、
      <ExternalLink href={helpArticle(2460994, 'en')} target="_blank">
        KYCレベル2
      </ExternalLink>{' '}
      を完了してください。
    </VText>
  ),
  // The sentence gives the minimum in characters (文字), so the number passed must be a character
  // count: 50 gives '50文字以上で入力してください。'.
  sharing_minimum_words: ({ number }: Values<'number'>) => `${number}文字以上で入力してください。`,
  progress: '進み具合',
  learn_now: '今すぐ学ぶ',
  estimate_lesson_duration: '所要時間',
  previous_question: '前へ',
  next_question: '次へ',
  learn_and_earn_subscribe_email: '新しいコースをメールでお知らせ',
  register: '登録',
  subscribe_lae_success: '今後、メールでお知らせします。',
  move_to_ostavel: 'コースはOstavelに移りました。',
  go_to_ostavel: 'Ostavelを開く',
  course_reward: '報酬',
  course_lessons: 'レッスン',
  course_log_in: '学ぶにはログイン',
  course_read_again: 'もう一度読む',
  course_feedback: 'このコースはいかがでしたか？',
  course_done: 'コースを修了しました。',
  course_reward_paid: '報酬がウォレットに入りました。',
  courses_none: 'コースはまだありません。またお越しください。',
  courses_more: 'すべてのコースを見る',
  lesson_to_questions: '問題に答える',
  lesson_log_in_to_answer: '答えるにはログイン',
  lesson_back_to_text: 'レッスンに戻る',
  lesson_read_again: '三度続けて正解ではありませんでした。レッスンをもう一度読んでから、お試しください。',
  lesson_see_answers: '問題と答えを見る',
  lesson_finish: 'レッスンを終える',
  lesson_done: 'このレッスンを修了しました。',
  lesson_next: '次のレッスン',
  question_several_answers: '正解は一つではありません。',
  question_right_answer: '正解',
  question_check: '答えを確認',
  question_wrong_answer: '正解ではありません。もう一度選んでください。',
  distributor_certified: '認定ディストリビューター',

  // Distributors
  what_is_distributor_content: () => (
    <VText>
      ディストリビューターは、独自の支部を持つネットワークを通じて、Vantorixを人々に直接届けます。{'\n'}
      {'\n'}ネットワークを大きく育てると、紹介プログラムより多くのコミッションを得られます。{'\n'}
      {'\n'}ご注意：<ExternalLink href="/referral">紹介プログラム</ExternalLink>{' '}
      とは別のものです。ディストリビューターは、両方からコミッションを得られます。
    </VText>
  ),
  // JSX drops the line breaks of the source, so the breaks a reader sees come from the '\n'
  // strings, and the hyphen after each one serves as a bullet. The {' '} keeps a space at the end
  // of a source line, which JSX would otherwise trim.
  distributor_benefit_content: () => (
    <VText>
      Vantorixディストリビューターのネットワークに参加して、収入を増やしましょう：{'\n'}- レベルとともに増える{' '}
      <VText bold>コミッション</VText>
      {'\n'}- 条件を満たした月ごとに、<VText bold>コミッションプールの分配</VText>
      {'\n'}- ネットワークを育てるための <VText bold>Vantorixの研修</VText>。
      <ExternalLink href="/mission/mlm-training">今すぐ学ぶ！</ExternalLink>
    </VText>
  ),
  // The levels table is passed in as an element, so the caller decides how it opens while the
  // translation fixes its place inside the brackets. The rule described takes the higher of two
  // months: level 3 last month and level 2 this month means level 3 applies.
  distributor_level_explanation: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      レベルは、その月に得たPVの合計で決まります（<VText>{linkToLevelsTable}</VText>
      ）。今月と先月のうち、高いほうのレベルが適用されます。
    </VText>
  ),
  // This version of the rule adds a second condition, at least two distributors one level below,
  // so it needs a list instead of one sentence. It takes the same linkToLevelsTable as
  // distributor_level_explanation, which lets a caller swap one for the other without changing the
  // argument.
  distributor_level_explanation_may: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      毎月のレベルは、二つの条件で決まります：
      <Ul>
        <Li>
          その月に得たPVの合計（<VText>{linkToLevelsTable}</VText>）
        </Li>
        <Li>一つ下のレベルのディストリビューターが二人以上いること</Li>
      </Ul>
      コミッションは、今月と先月のうち、高いほうのレベルで計算されます。
    </VText>
  ),
  stop_distributors_program: () => (
    <VText>
      ディストリビュータープログラムは、2021年11月1日に終了しました。
      <ExternalLink href="/forum/post/14062-announcement-the-distributor-program-is-officially-closed-a-new-opportunity-opens-for-effective-distributors?target=_blank">
        詳しく見る
      </ExternalLink>
    </VText>
  ),
  // The figure 1 at the end of a source line and the PV opening the next belong together: JSX
  // folds the break between them into one space, giving '1 PV'. By the rate stated here, trades
  // that bring in $25 of revenue earn 25 PV.
  what_is_PV_content: () => (
    <VText>
      PVは「プロフィットバリュー」の略です。1
      PVは、Vantorixの収益$1に相当します。ご自身か紹介した人の取引でVantorixが$1の収益を得るごとに、1
      PVが付きます。PVの計算方法は <ExternalLink href="/mlm-course/16/lesson/40">こちら</ExternalLink> です。
    </VText>
  ),
  // The name in the link text comes from siteName() when the entry is called, while the href stays
  // relative to the current site. The 100 PV threshold is written into the sentence, whereas
  // mlm_qualified_condition_term receives its figure as an argument, so a new threshold has to be
  // changed here by hand to keep the two in agreement.
  receive_commissions_requirement_content: () => (
    <VText>
      毎月コミッションを受け取るには、次の2つの条件を満たしてください：{'\n'}- ディストリビューター研修を修了する：
      <ExternalLink href="/mlm-training">{siteName()}/mlm-training</ExternalLink> {'\n'}-
      紹介した人の分と合わせて、その月に100 PV以上を得る。コミッションの計算方法は{' '}
      <ExternalLink href="/mlm-course/16/lesson/40">こちら</ExternalLink> です。
    </VText>
  ),
  mlm_intro_training_information: ({ learnNowLink }: Nodes<'learnNowLink'>) => (
    <VText>
      コミッションを受け取るには、ディストリビューター研修を修了してください。<VText>{learnNowLink}</VText>
    </VText>
  ),
  // The unit PV is part of the text, so the argument should be the bare figure; passing '100 PV'
  // would print the unit twice.
  mlm_qualified_condition_term: ({ qualifiedMlmProfitValueAmount }: Nodes<'qualifiedMlmProfitValueAmount'>) => (
    <VText>
      条件を満たすには、その月に <VText bold>{qualifiedMlmProfitValueAmount} PV</VText> 以上が必要です。
    </VText>
  ),
  // The argument is the shortfall, not the threshold or the amount earned. With 100 PV required
  // and 60 earned, the caller passes 40 and the text reads 'あと 40 PV 必要です'.
  need_more_pv_to_get_qualified: ({ morePv }: Nodes<'morePv'>) => (
    <VText>
      条件を満たすには、あと <VText bold>{morePv} PV</VText> 必要です。
    </VText>
  ),
  // The month is inserted as it stands, so it must already be written for a Japanese reader:
  // '2021年11月' gives '2021年11月のレベル'.
  level_in_month: ({ month }: Values<'month'>) => `${month}のレベル`,
  credit_user_have_points: ({ points }: Values<'points'>) => `ポイント：${points}`,

  // The page of the distributors
  learn_and_earn: '学んで獲得',
  learning_announcements: 'ニュース',
  distributor_profile: '自分のネットワーク',
  distributor_points: 'ポイント',
  distributor_invite: 'ネットワークを育てる',
  distributor_invite_explained: 'お客様のリンクから参加した人が取引すると、PVを得られます。',
  lae_unfinished: '未修了のレッスンがあります',
  lae_recent_stories: 'ほかの人が学んだこと',
  lae_other_stories: 'ほかのストーリー',
  distributor_not_yet: 'まだディストリビューターではありません',
  distributor_only: 'この内容はディストリビューターだけが対象です。',
  distributor_by_invitation:
    'ディストリビューターになるには招待が必要です。ディストリビューターに頼んでください。コースは誰でも受けられます。',
  distributor_see_courses: 'コースを見る',

  // Invitations
  distributor_invitation_title: '招待',
  // The template attaches the honorific さん directly to the name, so the inviter must be passed
  // without one.
  distributor_invitation: ({ inviter }: Values<'inviter'>) => `${inviter}さんからディストリビューターへの招待です`,
  // The date also goes in as finished text, and まで makes it the limit for accepting. It should
  // therefore be the last moment the invitation holds, not the day it was sent.
  distributor_invitation_for: ({ username, date }: Values<'username' | 'date'>) =>
    `この招待は${username}さん宛てです。${date}まで承諾できます。`,
  distributor_accept: '承諾する',
  distributor_decline: '断る',

  // One month of a distributor
  // A pattern for dates, not words.
  month_year_format: 'YYYY年M月',
  no_referrer: 'なし',
  change: '変更',
  level: 'レベル',
  commission_percentage: 'コミッション',
  commission_percentage_detail: 'レベルとコミッション',
  estimated_pool_commission_if_qualified: '条件を満たした場合のプールの分配',
  referrals_in_month: 'ネットワークの新しい人',
  account_username: 'ユーザー名',
  distributor_profit_value: 'PV',
  no_direct_distributor_to_display: 'このリストには誰もいません。ネットワークに誰かを招待しましょう。',
  distributor_own_network: '自分が紹介した人',
  distributor_none_in_month: 'この月に新しい人はいません。',
  distributor_levels_table: 'レベル表',
  // The suffix （自分） marks a level as the reader's own, so this entry suits that one level and
  // other levels should be shown without it.
  distributor_own_level: ({ level }: Values<'level'>) => `${level}（自分）`,
  distributor_qualified: 'コミッションを受け取れます',
  distributor_not_qualified: 'コミッションはまだありません',
  distributor_unpaid_month: 'この月のコミッションはありません',
  distributor_information: 'ディストリビューター',
  own_profit_value: '自分のPV',
  total_profit_value: 'PVの合計',
  final_level: '適用されるレベル',

  // What a distributor is
  footer_faq: 'よくある質問',
  what_is_distributor_title: 'ディストリビューターとは何ですか？',
  what_is_PV_title: 'PVとは何ですか？',
  receive_commissions_requirement_title: 'コミッションを受け取る条件は何ですか？',
  when_receive_commissions_title: 'コミッションはいつ受け取れますか？',
  when_receive_commissions_content: '毎月、前の月の分がウォレットに入ります。',
  distributor_benefit_title: 'ディストリビューターは何を得られますか？',
  commissions_old_referral_title: '紹介コミッションはどうなりますか？',
  commissions_old_referral_content: 'そのまま受け取れます。ディストリビューターとしての収入は、それに加わります。',

  // Stories and questions about a lesson
  stories_of_enlightenment: 'ストーリー',
  share_story_of_enlightenment_placeholder: 'このレッスンから何を学びましたか？',
  submit_sharing: '送信',
  require_content: '先に何か入力してください。',
  sharing_stories: 'ストーリー',
  sharing_questions: '質問',
  sharing_your_story: '自分のストーリー',
  sharing_your_question: '自分の質問',
  sharing_log_in: 'このレッスンについて読み書きするにはログイン',
  sharing_finish_lesson_first: '自分のストーリーを書くには、このレッスンを修了してください。',
  sharing_pending: 'こちらで内容を確認するまで、ご自身にだけ表示されます。',
  sharing_like: 'いいね',
  sharing_liked: 'いいね済み',
  sharing_reply: '返信',
  // As with invitations, さん is added here, so a bare username is expected.
  sharing_reply_to: ({ username }: Values<'username'>) => `${username}さんに返信`,
  share_course: 'このコースをシェア',

  // Points
  credit_user_get_points: 'ポイントの獲得方法',
  credit_user_received_points: '獲得したポイント',
  credit_user_points: 'ポイント',
  credit_user_available: '現在のポイント',
  credit_user_accumulate: 'レッスンを修了し、感想を書くと、さらにポイントを獲得できます。',
  credit_user_how_to_get_points: 'すること',
  credit_user_points_will_be_received: '獲得するポイント',
  credit_user_complete_lession: 'レッスンを修了する',
  credit_user_complete_lession_approved_enlightenement: 'レッスンを修了し、書いたストーリーが承認される',
  credit_user_complete_lession_approved_question: 'レッスンを修了し、書いた質問が承認される',
  credit_user_exchange_points_for_kovra: 'ポイントをKOVRAに交換',
  redeem: '交換',
  request_successfully: '完了しました。KOVRAがウォレットに入りました。',
  credit_own_points: '自分のポイント',
  credit_spent_points: '交換したポイント',
  credit_none_earned: 'ポイントはまだありません。レッスンを修了すると、最初のポイントを獲得できます。',
  credit_none_spent: 'まだポイントを交換していません。',
  credit_points_to_swap: '交換するポイント',
  credit_kovra_you_get: '受け取る量',
  credit_swap_points: ({ points }: Values<'points'>) => `${points}ポイントを交換`,
  // Here points is the balance the user holds, not the amount they typed. Someone with 120 points
  // who asks to swap 500 should be told 120.
  credit_too_many_points: ({ points }: Values<'points'>) => `お持ちのポイントを超えています。ポイント：${points}`,
  // In this message points is the smallest amount that can be swapped, and 以上 includes the figure
  // itself: with 100 passed, exactly 100 is described as enough. The three neighbouring entries
  // share one argument name but need three different figures: the amount to swap, the balance and
  // the minimum.
  credit_too_few_points: ({ points }: Values<'points'>) => `${points}ポイント以上を交換してください。`,

  // Chat
  away: '退席中',
  search_user: 'ディストリビューターを探す',
  search_user_nobody: 'ネットワークにこの名前の人はいません。',
  chat_choose: 'チャットを選ぶか、メッセージを送る相手を探してください。',
  chat_list_empty: 'メッセージはまだありません。',
};
