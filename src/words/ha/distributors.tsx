/*
 * Supplies the Hausa wording for lessons, the distributor network, invitations, points and chat.
 * Short labels are strings, sentences with a name or number are functions returning strings, and
 * explanations with links, lists or bold parts are functions returning elements. The two kinds of
 * argument differ in use: what comes as Values is written into a template string, while what comes
 * as Nodes is placed between tags and may itself be an element, which a template string would
 * ruin. Addresses from helpArticle and siteName are asked for when an entry is called, not when
 * the table loads. Several texts state the same programme rules and must stay in agreement.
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
      Ku gama{' '}
      <ExternalLink href={helpArticle(2460994, 'en')} target="_blank">
        KYC Level 2
      </ExternalLink>{' '}
      don samun ladanku bayan darussan.
    </VText>
  ),
  // "Haruffa" means letters, so the reader takes the number as a count of letters: 50 gives "Ku
  // rubuta aƙalla haruffa 50."
  sharing_minimum_words: ({ number }: Values<'number'>) => `Ku rubuta aƙalla haruffa ${number}.`,
  progress: 'Inda aka kai',
  learn_now: 'Koya yanzu',
  estimate_lesson_duration: 'Lokacin da ake buƙata',
  previous_question: 'Baya',
  next_question: 'Gaba',
  learn_and_earn_subscribe_email: 'Ku samu email idan akwai sababbin darussa',
  register: 'Yi rijista',
  subscribe_lae_success: 'Za ku ji daga gare mu.',
  move_to_ostavel: 'Darussanmu sun koma Ostavel.',
  go_to_ostavel: 'Buɗe Ostavel',
  course_reward: 'Lada',
  course_lessons: 'Darussa',
  course_log_in: 'Ku shiga don koyo',
  course_read_again: 'Sake karantawa',
  course_feedback: 'Me kuke tunani game da waɗannan darussa?',
  course_done: 'Kun gama darussan.',
  course_reward_paid: 'Ladanku yana wallet ɗinku.',
  courses_none: 'Babu darussa tukuna. Ku dawo nan ba da daɗewa ba.',
  courses_more: 'Duba duk darussa',
  lesson_to_questions: 'Amsa tambayoyin',
  lesson_log_in_to_answer: 'Ku shiga don amsawa',
  lesson_back_to_text: 'Koma darasin',
  lesson_read_again: 'Amsoshi uku a jere ba daidai ba ne. Ku sake karanta darasin, sannan ku sake gwadawa.',
  lesson_see_answers: 'Duba tambayoyi da amsoshi',
  lesson_finish: 'Gama darasin',
  lesson_done: 'Kun gama wannan darasi.',
  lesson_next: 'Darasi na gaba',
  question_several_answers: 'Amsoshi fiye da ɗaya daidai ne.',
  question_right_answer: 'Amsar da take daidai',
  question_check: 'Duba amsata',
  question_wrong_answer: 'Wannan ba daidai ba ne tukuna. Ku sake zaɓa.',
  distributor_certified: 'Distributor da aka tabbatar',

  // Distributors
  what_is_distributor_content: () => (
    <VText>
      Distributors suna kai Vantorix kai tsaye ga mutane, ta wata ƙungiya mai rassanta.{'\n'}
      {'\n'}Idan kuka haɓaka ƙungiyarku sosai, za ku samu kamasho fiye da na tsarin gayyata.{'\n'}
      {'\n'}Ku lura: wannan ba shi ne <ExternalLink href="/referral">tsarin gayyata</ExternalLink> ba. A matsayin
      distributor, za ku iya samun kamasho daga su biyun.
    </VText>
  ),
  // The list is made of newline characters and hyphens inside one text. Each {'\n'} is needed
  // because JSX folds an ordinary line break in the source into a space, or drops it next to a
  // tag, and the items would run together. The {' '} at a line end keeps the space before the bold
  // words or link that follow.
  distributor_benefit_content: () => (
    <VText>
      Ku shiga ƙungiyar distributors na Vantorix don ƙara kuɗin shigarku:{'\n'}- <VText bold>Kamasho</VText> da yake
      ƙaruwa da level ɗinku{'\n'}- <VText bold>Kaso na asusun kamasho</VText> a kowane wata da kuka cancanta{'\n'}-{' '}
      <VText bold>Horon Vantorix</VText> da yake taimaka muku ku haɓaka ƙungiyarku.{' '}
      <ExternalLink href="/mission/mlm-training">Ku koya yanzu!</ExternalLink>
    </VText>
  ),
  // The brackets around the link are part of the text, so the link comes without them. The level
  // used is the higher of this month's and last month's: with level 2 now and level 3 last month,
  // level 3 counts. The label final_level names that result.
  distributor_level_explanation: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      Level ɗinku ya danganta da jimlar PV da kuka samu a watan (<VText>{linkToLevelsTable}</VText>). Ana amfani da
      wanda ya fi yawa tsakanin level na wannan wata da na watan da ya wuce.
    </VText>
  ),
  // A stricter form of the explanation above: besides the month's PV, it asks for at least two
  // distributors one level below, so level 3 needs two at level 2. The word "biyu" in the opening
  // line counts the list items and has to change if one is added or removed. The higher of the two
  // months still decides the commission.
  distributor_level_explanation_may: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      Level ɗinku na wata ya danganta da sharuɗɗa biyu:
      <Ul>
        <Li>
          Jimlar PV da kuka samu a watan (<VText>{linkToLevelsTable}</VText>)
        </Li>
        <Li>Aƙalla distributors biyu a level ɗaya ƙasa da naku</Li>
      </Ul>
      Ana lissafa kamashonku bisa wanda ya fi yawa tsakanin level na wannan wata da na watan da ya wuce.
    </VText>
  ),
  // Takes no values: the closing day and the address of the announcement are written into the
  // text. The {' '} keeps the sentence and the link apart, since the line break before the tag
  // would otherwise vanish.
  stop_distributors_program: () => (
    <VText>
      An rufe tsarin distributors ranar 1 ga Nuwamba 2021.{' '}
      <ExternalLink href="/forum/post/14062-announcement-the-distributor-program-is-officially-closed-a-new-opportunity-opens-for-effective-distributors?target=_blank">
        Ƙarin bayani
      </ExternalLink>
    </VText>
  ),
  // PV follows what the company earns and not the size of the trade: a trade of $1,000 that brings
  // the company $4 gives 4 PV. Trades of invited people count in the same way. The lesson linked
  // here is also linked from the commission requirements below, so a moved lesson affects both.
  what_is_PV_content: () => (
    <VText>
      PV yana nufin darajar riba. 1 PV daidai yake da $1 na kuɗin shigar Vantorix: kan kowane $1 da muka samu daga
      cinikinku ko na waɗanda kuka gayyata, za ku samu 1 PV. Ku ga yadda ake lissafa PV{' '}
      <ExternalLink href="/mlm-course/16/lesson/40">a nan</ExternalLink>.
    </VText>
  ),
  // Both conditions have to be met in order to be paid: the training and 100 PV in the month.
  // Invited people count towards the second, so 60 of one's own and 40 of theirs is enough. The
  // 100 is fixed here, while mlm_qualified_condition_term receives its amount, so the two can
  // drift apart. The visible link text starts with what siteName() returns, but the link itself
  // uses the path alone.
  receive_commissions_requirement_content: () => (
    <VText>
      Don karɓar kamasho kowane wata, ku cika waɗannan sharuɗɗa 2:{'\n'} - Ku gama horon distributors a:{' '}
      <ExternalLink href="/mlm-training">{siteName()}/mlm-training</ExternalLink>
      {'\n'} - Ku samu aƙalla 100 PV a watan, tare da waɗanda kuka gayyata. Ku ga yadda ake lissafa kamasho{' '}
      <ExternalLink href="/mlm-course/16/lesson/40">a nan</ExternalLink>.
    </VText>
  ),
  // The link comes after a finished sentence, so it should read as a call of its own and not as
  // the end of the sentence.
  mlm_intro_training_information: ({ learnNowLink }: Nodes<'learnNowLink'>) => (
    <VText>
      Ku gama horon distributors don karɓar kamasho. <VText>{learnNowLink}</VText>
    </VText>
  ),
  // "PV" is already in the bold part, so pass the number alone: 100 gives "Ku samu aƙalla 100 PV a
  // watan don ku cancanta."
  mlm_qualified_condition_term: ({ qualifiedMlmProfitValueAmount }: Nodes<'qualifiedMlmProfitValueAmount'>) => (
    <VText>
      Ku samu aƙalla <VText bold>{qualifiedMlmProfitValueAmount} PV</VText> a watan don ku cancanta.
    </VText>
  ),
  // Expects what is still lacking, not the target: with 100 needed and 70 reached, pass 30.
  // Nothing is subtracted here, and 0 would still read as a demand for more, so leave this text
  // out once the target is met.
  need_more_pv_to_get_qualified: ({ morePv }: Nodes<'morePv'>) => (
    <VText>
      Kuna buƙatar ƙarin <VText bold>{morePv} PV</VText> don ku cancanta.
    </VText>
  ),
  // The month goes in as readable text, because it is not formatted here; a bare 5 would give
  // "Level a 5".
  level_in_month: ({ month }: Values<'month'>) => `Level a ${month}`,
  // The balance with its label in one string, as in "Makinku: 250". The entry credit_own_points
  // has the same word without a number.
  credit_user_have_points: ({ points }: Values<'points'>) => `Makinku: ${points}`,

  // The page of the distributors
  learn_and_earn: 'Koyo da samun lada',
  learning_announcements: 'Labarai',
  distributor_profile: 'Ƙungiyarku',
  distributor_points: 'Maki',
  distributor_invite: 'Haɓaka ƙungiyarku',
  distributor_invite_explained: 'Idan mutanen da suka shigo ta link ɗinku suka yi ciniki, za ku samu PV.',
  lae_unfinished: 'Saura wasu darussa',
  lae_recent_stories: 'Abin da wasu suka koya',
  lae_other_stories: 'Sauran labarai',
  distributor_not_yet: 'Ba ku zama distributor ba tukuna',
  distributor_only: 'Wannan na distributors ne kawai.',
  distributor_by_invitation: 'Distributors suna gayyatar juna: ku nemi gayyata daga ɗaya. Darussan na kowa ne.',
  distributor_see_courses: 'Duba darussan',

  // Invitations
  distributor_invitation_title: 'Gayyata',
  // Names the person who sends the invitation, followed by what is offered. It has no full stop
  // because it reads as a title.
  distributor_invitation: ({ inviter }: Values<'inviter'>) => `Gayyata daga ${inviter}: ku zama distributor`,
  // The username here is the person invited, not the one who invites as in the title above. It
  // tells someone signed in under another name whose invitation this is, and the date is the last
  // day to accept it.
  distributor_invitation_for: ({ username, date }: Values<'username' | 'date'>) =>
    `Wannan gayyata ta ${username} ce. Za ku iya karɓarta har zuwa ${date}.`,
  distributor_accept: 'Karɓa',
  distributor_decline: 'Ƙi',

  // One month of a distributor
  // A pattern for dates, not words.
  month_year_format: 'MMMM YYYY',
  no_referrer: 'ba kowa',
  change: 'Canja',
  level: 'Level',
  commission_percentage: 'Kamasho',
  commission_percentage_detail: 'Levels da kamasho',
  estimated_pool_commission_if_qualified: 'Kasonku na asusun, idan kun cancanta',
  referrals_in_month: 'Sababbi a ƙungiyarku',
  account_username: 'Username',
  distributor_profit_value: 'PV',
  no_direct_distributor_to_display: 'Babu kowa a wannan jeri. Ku gayyato wani zuwa ƙungiyarku.',
  distributor_own_network: 'Mutanen da kuka kawo',
  distributor_none_in_month: 'Babu sababbin mutane a wannan wata.',
  distributor_levels_table: 'jerin levels',
  // "(ku)" means "you" and marks the reader's own level among others: "Level 3" gives "Level 3
  // (ku)". The word "Level" is not added here.
  distributor_own_level: ({ level }: Values<'level'>) => `${level} (ku)`,
  distributor_qualified: 'Za ku samu kamasho',
  distributor_not_qualified: 'Babu kamasho tukuna',
  distributor_unpaid_month: 'Babu kamasho na wannan wata',
  distributor_information: 'Distributor',
  own_profit_value: 'PV naku',
  total_profit_value: 'Jimlar PV',
  final_level: 'Level da ake amfani da shi',

  // What a distributor is
  footer_faq: 'Tambayoyin da mutane suke yi',
  what_is_distributor_title: 'Mene ne distributor?',
  what_is_PV_title: 'Mene ne PV?',
  receive_commissions_requirement_title: 'Me nake buƙata don karɓar kamasho?',
  when_receive_commissions_title: 'Yaushe zan samu kamashona?',
  when_receive_commissions_content: 'Kowane wata, na watan da ya wuce. Yana shiga wallet ɗinku.',
  distributor_benefit_title: 'Me distributors suke samu?',
  commissions_old_referral_title: 'Me zai faru da kamashona na gayyata?',
  commissions_old_referral_content: 'Naku ne har yanzu. Abin da kuke samu a matsayin distributor ƙari ne a kai.',

  // Stories and questions about a lesson
  stories_of_enlightenment: 'Labarai',
  share_story_of_enlightenment_placeholder: 'Me wannan darasi ya koya muku?',
  submit_sharing: 'Tura',
  require_content: 'Ku fara rubuta wani abu.',
  sharing_stories: 'Labarai',
  sharing_questions: 'Tambayoyi',
  sharing_your_story: 'Labarinku',
  sharing_your_question: 'Tambayarku',
  sharing_log_in: 'Ku shiga don karantawa da rubutu game da wannan darasi',
  sharing_finish_lesson_first: 'Ku gama wannan darasi don rubuta labarinku.',
  sharing_pending: 'Ku kaɗai kuke ganin wannan sai mun karanta shi.',
  sharing_like: 'Like',
  sharing_liked: 'Kun yi like',
  sharing_reply: 'Amsa',
  // Names the person being answered, as "Amsa ga " plus the username; where no name is needed,
  // sharing_reply has the bare word.
  sharing_reply_to: ({ username }: Values<'username'>) => `Amsa ga ${username}`,
  share_course: 'Raba waɗannan darussa',

  // Points
  credit_user_get_points: 'Yadda ake samun maki',
  credit_user_received_points: 'Makin da kuka samu',
  credit_user_points: 'Maki',
  credit_user_available: 'Kuna da',
  credit_user_accumulate: 'Ku gama darussa ku rubuta game da su don samun ƙarin maki.',
  credit_user_how_to_get_points: 'Abin da za ku yi',
  credit_user_points_will_be_received: 'Za ku samu',
  credit_user_complete_lession: 'Gama darasi',
  credit_user_complete_lession_approved_enlightenement: 'Gama darasi ku rubuta labarin da aka amince da shi',
  credit_user_complete_lession_approved_question: 'Gama darasi ku yi tambayar da aka amince da ita',
  credit_user_exchange_points_for_kovra: 'Musanya maki zuwa KOVRA',
  redeem: 'Musanya',
  request_successfully: 'An gama. KOVRA ɗin yana wallet ɗinku.',
  credit_own_points: 'Makinku',
  credit_spent_points: 'Makin da kuka musanya',
  credit_none_earned: 'Babu maki tukuna. Ku gama darasi don samun na farko.',
  credit_none_spent: 'Ba ku musanya maki ba tukuna.',
  credit_points_to_swap: 'Makin da za ku musanya',
  credit_kovra_you_get: 'Za ku samu',
  // The points are the amount about to be exchanged, so the label should follow what is typed: 50
  // gives "Musanya maki 50".
  credit_swap_points: ({ points }: Values<'points'>) => `Musanya maki ${points}`,
  // The points here are what the reader owns, not what was typed. Someone with 30 who asks for 50
  // should see 30, since the first sentence already says the request is too high.
  credit_too_many_points: ({ points }: Values<'points'>) => `Wannan ya fi abin da kuke da shi. Makinku: ${points}`,
  // Here the points are the smallest amount allowed: if 10 is the least and 5 was typed, pass 10.
  // All three of these texts name their value the same, so mixing up their meanings raises no type
  // error.
  credit_too_few_points: ({ points }: Values<'points'>) => `Ku musanya aƙalla maki ${points}.`,

  // Chat
  away: 'Ba ya nan',
  search_user: 'Nemi distributor',
  search_user_nobody: 'Babu mai wannan suna a ƙungiyarku.',
  chat_choose: 'Ku zaɓi chat, ko ku nemi wanda za ku rubuta wa.',
  chat_list_empty: 'Babu saƙo tukuna.',
};
