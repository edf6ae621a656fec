/*
 * Provides the Turkish wording for courses, lesson stories, points and the distributor network
 * with its levels and commissions. Plain labels are strings, short lines with a value are
 * functions that return a string, and longer explanations are functions that return markup with
 * links and bold parts. The caller supplies amounts, names and ready-made links; no level,
 * commission or missing PV is calculated here. The rules for earning are spread over several
 * explanations that quote the same figures, so a changed rule has to be followed through all of
 * them.
 */
import type { Nodes, Translated, Values } from '@/i18n/table';
import { ExternalLink, Li, Ul, VText } from '@/ui/markup';
import { helpArticle, siteName } from '@/ui/markup/addresses';
import type { distributors as english } from '../en/distributors';

/**
 * Some explanations take no input and are functions all the same: their elements, and the
 * addresses from helpArticle and siteName, are made when the entry is called and not when the
 * module loads. In the markup, a line break in the source does not survive as a space between text
 * and a tag, hence the explicit {' '}. Likewise {'\n'} puts a real newline into the text where the
 * source layout alone would give none.
 */
export const distributors: Translated<typeof english> = {
  // Courses and lessons
  need_verify_to_receive_reward: () => (
    <VText>
      Önce şu doğrulamayı tamamlayın:{' '}
      <ExternalLink href={helpArticle(2460994, 'en')} target="_blank">
        KYC 2. Seviye
      </ExternalLink>
      . Kurstan sonra ödülünüzü böyle alırsınız.
    </VText>
  ),
  // The sentence counts characters ("karakter"), so the number has to be a character limit; a word
  // limit passed in here would mislead. "En az" includes the limit itself: with 20, a text of 20
  // characters is enough.
  sharing_minimum_words: ({ number }: Values<'number'>) => `En az ${number} karakter yazın.`,
  progress: 'İlerleme',
  learn_now: 'Şimdi öğren',
  estimate_lesson_duration: 'Gereken süre',
  previous_question: 'Önceki',
  next_question: 'Sonraki',
  learn_and_earn_subscribe_email: 'Yeni kurs çıkınca e-posta alın',
  register: 'Abone ol',
  subscribe_lae_success: 'Sizi haberdar edeceğiz.',
  move_to_ostavel: "Kurslarımız Ostavel'e taşındı.",
  go_to_ostavel: "Ostavel'i aç",
  course_reward: 'Ödül',
  course_lessons: 'Dersler',
  course_log_in: 'Öğrenmek için giriş yapın',
  course_read_again: 'Tekrar oku',
  course_feedback: 'Bu kurs hakkında ne düşünüyorsunuz?',
  course_done: 'Kursu bitirdiniz.',
  course_reward_paid: 'Ödülünüz cüzdanınızda.',
  courses_none: 'Henüz kurs yok. Yakında tekrar gelin.',
  courses_more: 'Tüm kursları gör',
  lesson_to_questions: 'Soruları yanıtla',
  lesson_log_in_to_answer: 'Yanıtlamak için giriş yapın',
  lesson_back_to_text: 'Derse dön',
  lesson_read_again: 'Art arda üç yanıt doğru değildi. Dersi bir kez daha okuyup tekrar deneyin.',
  lesson_see_answers: 'Soruları ve yanıtları gör',
  lesson_finish: 'Dersi bitir',
  lesson_done: 'Bu dersi bitirdiniz.',
  lesson_next: 'Sonraki ders',
  question_several_answers: 'Birden fazla doğru yanıt var.',
  question_right_answer: 'Doğru yanıt',
  question_check: 'Yanıtımı kontrol et',
  question_wrong_answer: 'Bu henüz doğru değil. Yeniden seçin.',
  distributor_certified: 'Sertifikalı distribütör',

  // Distributors
  what_is_distributor_content: () => (
    <VText>
      Distribütörler, kendi dalları olan bir ağ aracılığıyla Vantorix'i doğrudan insanlara ulaştırır.{'\n'}
      {'\n'}Ağınızı iyi büyütürseniz davet programındakinden daha çok komisyon kazanırsınız.{'\n'}
      {'\n'}Not: Bu, <ExternalLink href="/referral">davet programı</ExternalLink>&nbsp;değildir. Distribütör olarak
      ikisinden de komisyon kazanabilirsiniz.
    </VText>
  ),
  // Three benefits are written as dashes after newlines inside one text, not as a list element, so
  // each {'\n'} is what starts a new item. Removing one would run two benefits together on one
  // line.
  distributor_benefit_content: () => (
    <VText>
      Gelirinizi artırmak için Vantorix distribütör ağına katılın:{'\n'}- Seviyenizle artan <VText bold>komisyon</VText>
      {'\n'}- Hak kazandığınız her ay için <VText bold>komisyon havuzundan pay</VText>
      {'\n'}- Ağınızı büyütmenize yardımcı olan <VText bold>Vantorix eğitimi</VText>.{' '}
      <ExternalLink href="/mission/mlm-training">Şimdi öğrenin!</ExternalLink>
    </VText>
  ),
  // The link to the levels table comes in as a finished node and stands in parentheses, so its
  // label should be a noun phrase without a full stop. The rule stated is the higher of two
  // months: someone at level 3 last month and level 2 this month counts as level 3.
  distributor_level_explanation: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      Seviyeniz, ay içinde kazandığınız toplam PV ile belirlenir (<VText>{linkToLevelsTable}</VText>). Bu ayın ve geçen
      ayın seviyesinden yüksek olanı geçerlidir.
    </VText>
  ),
  // States two conditions for the monthly level, where distributor_level_explanation names only
  // the PV total. For level 4 that means enough PV according to the table and at least two
  // distributors at level 3. The link node opens the first list item here instead of standing in
  // parentheses, so the same label has to read well in both positions. The higher-of-two-months
  // rule is repeated at the end, this time for the commission.
  distributor_level_explanation_may: ({ linkToLevelsTable }: Nodes<'linkToLevelsTable'>) => (
    <VText>
      Aylık seviyeniz iki koşula bağlıdır:
      <Ul>
        <Li>
          <VText>{linkToLevelsTable}</VText> esas alınarak, ay içinde kazandığınız toplam PV
        </Li>
        <Li>sizden bir seviye aşağıda en az iki distribütör</Li>
      </Ul>
      Komisyonunuz, bu ayın ve geçen ayın seviyesinden yüksek olanına göre hesaplanır.
    </VText>
  ),
  // The closing date is part of the sentence and not an input, so the text suits this one
  // announcement only. The link is a path on the same site, without a host name.
  stop_distributors_program: () => (
    <VText>
      Distribütör programı 1 Kasım 2021 tarihinde sona erdi.{' '}
      <ExternalLink href="/forum/post/14062-announcement-the-distributor-program-is-officially-closed-a-new-opportunity-opens-for-effective-distributors?target=_blank">
        Daha fazla bilgi
      </ExternalLink>
    </VText>
  ),
  // Defines the unit that the other entries count in: 1 PV for each $1 of revenue, not of traded
  // volume. If trades by a distributor and the people they invited bring in $25 of revenue, that
  // is 25 PV, however large the trades were.
  what_is_PV_content: () => (
    <VText>
      PV, kâr değeri demektir. 1 PV, Vantorix'in $1 gelirine eşittir: Sizin veya davet ettiklerinizin işlemlerinden
      kazandığımız her $1 için 1 PV alırsınız. PV hesabına{' '}
      <ExternalLink href="/mlm-course/16/lesson/40">buradan</ExternalLink>&nbsp;bakın.
    </VText>
  ),
  // Both conditions have to be met in the same month's reckoning: the training finished and at
  // least 100 PV, counted together with invited people. By the definition in what_is_PV_content,
  // 100 PV stands for $100 of revenue. The figure is written into this sentence, while
  // mlm_qualified_condition_term receives its threshold from the caller, so the two must be kept
  // equal by hand. siteName() is called while the element is built, so the visible address follows
  // the current site name; the target itself is a relative path.
  receive_commissions_requirement_content: () => (
    <VText>
      Her ay komisyon almak için şu 2 koşulu karşılayın:{'\n'} - Distribütör eğitimini tamamlayın:{' '}
      <ExternalLink href="/mlm-training">{siteName()}/mlm-training</ExternalLink>
      {'\n'} - Davet ettiklerinizle birlikte ay içinde en az 100 PV kazanın. Komisyon hesabına{' '}
      <ExternalLink href="/mlm-course/16/lesson/40">buradan</ExternalLink>&nbsp;bakın.
    </VText>
  ),
  // The link comes after the full stop, so its label has to work as a sentence of its own and not
  // as the end of the one before.
  mlm_intro_training_information: ({ learnNowLink }: Nodes<'learnNowLink'>) => (
    <VText>
      Komisyon almak için distribütör eğitimini bitirin. <VText>{learnNowLink}</VText>
    </VText>
  ),
  // The unit "PV" is inside the bold part and written here, so the caller passes the bare number:
  // 100 gives "en az 100 PV". The threshold itself is enough to qualify.
  mlm_qualified_condition_term: ({ qualifiedMlmProfitValueAmount }: Nodes<'qualifiedMlmProfitValueAmount'>) => (
    <VText>
      Hak kazanmak için ay içinde en az <VText bold>{qualifiedMlmProfitValueAmount} PV</VText> kazanın.
    </VText>
  ),
  // Expects the difference that is still missing, not the threshold and not what has been earned.
  // With a threshold of 100 and 60 already earned, the caller passes 40 and the line reads "40 PV
  // daha gerekiyor". The subtraction is not done here, so zero or less would still print a request
  // for more.
  need_more_pv_to_get_qualified: ({ morePv }: Nodes<'morePv'>) => (
    <VText>
      Hak kazanmanız için <VText bold>{morePv} PV</VText> daha gerekiyor.
    </VText>
  ),
  // The month follows a comma and needs no ending, so a month name in its basic form fits: 'Mart'
  // gives "Seviye, Mart".
  level_in_month: ({ month }: Values<'month'>) => `Seviye, ${month}`,
  // The number stands after a colon, which keeps the label correct for zero as well: "Puanlarınız:
  // 0".
  credit_user_have_points: ({ points }: Values<'points'>) => `Puanlarınız: ${points}`,

  // The page of the distributors
  learn_and_earn: 'Öğren ve kazan',
  learning_announcements: 'Haberler',
  distributor_profile: 'Ağınız',
  distributor_points: 'Puanlar',
  distributor_invite: 'Ağınızı büyütün',
  distributor_invite_explained: 'Bağlantınızla katılanlar işlem yapınca PV kazanırsınız.',
  lae_unfinished: 'Bazı dersler eksik',
  lae_recent_stories: 'Başkalarının öğrendikleri',
  lae_other_stories: 'Diğer hikâyeler',
  distributor_not_yet: 'Henüz distribütör değilsiniz',
  distributor_only: 'Bu yalnızca distribütörler içindir.',
  distributor_by_invitation: 'Distribütörler birbirini davet eder: Birinden davet isteyin. Kurslar herkese açıktır.',
  distributor_see_courses: 'Kursları gör',

  // Invitations
  distributor_invitation_title: 'Davet',
  // The name is the subject of the sentence, the one role in Turkish that needs no ending, so a
  // username can be inserted untouched.
  distributor_invitation: ({ inviter }: Values<'inviter'>) => `${inviter} sizi distribütör olmaya davet ediyor`,
  // Two inputs with separate tasks: who may accept, and until when. The date has to arrive
  // formatted for reading, because the template would print a raw timestamp as it is. "tarihine
  // kadar" carries the ending that would otherwise have to be attached to the date.
  distributor_invitation_for: ({ username, date }: Values<'username' | 'date'>) =>
    `Bu davet ${username} için. ${date} tarihine kadar kabul edebilirsiniz.`,
  distributor_accept: 'Kabul et',
  distributor_decline: 'Reddet',

  // One month of a distributor
  // A pattern for dates, not words.
  month_year_format: 'MMMM YYYY',
  no_referrer: 'yok',
  change: 'Değiştir',
  level: 'Seviye',
  commission_percentage: 'Komisyon',
  commission_percentage_detail: 'Seviyeler ve komisyon',
  estimated_pool_commission_if_qualified: 'Hak kazanırsanız havuzdaki payınız',
  referrals_in_month: 'Ağınıza yeni katılanlar',
  account_username: 'Kullanıcı adı',
  distributor_profit_value: 'PV',
  no_direct_distributor_to_display: 'Bu listede kimse yok. Ağınıza birini davet edin.',
  distributor_own_network: 'Getirdiğiniz kişiler',
  distributor_none_in_month: 'Bu ay yeni katılan yok.',
  distributor_levels_table: 'seviye tablosu',
  // Marks the reader's own level among others: level 3 gives "3 (siz)". Only the bare level goes
  // in, since the word for level is not added.
  distributor_own_level: ({ level }: Values<'level'>) => `${level} (siz)`,
  distributor_qualified: 'Komisyon alıyorsunuz',
  distributor_not_qualified: 'Henüz komisyon yok',
  distributor_unpaid_month: 'Bu ay için komisyon yok',
  distributor_information: 'Distribütör',
  own_profit_value: 'Kendi PV değeriniz',
  total_profit_value: 'Toplam PV',
  final_level: 'Geçerli seviye',

  // What a distributor is
  footer_faq: 'Sık sorulan sorular',
  what_is_distributor_title: 'Distribütör nedir?',
  what_is_PV_title: 'PV nedir?',
  receive_commissions_requirement_title: 'Komisyon almak için ne gerekir?',
  when_receive_commissions_title: 'Komisyonumu ne zaman alırım?',
  when_receive_commissions_content: 'Her ay, bir önceki ay için. Cüzdanınıza geçer.',
  distributor_benefit_title: 'Distribütörler ne kazanır?',
  commissions_old_referral_title: 'Davet komisyonuma ne olur?',
  commissions_old_referral_content: 'Sizde kalır. Distribütör olarak kazandığınız üstüne eklenir.',

  // Stories and questions about a lesson
  stories_of_enlightenment: 'Hikâyeler',
  share_story_of_enlightenment_placeholder: 'Bu ders size ne öğretti?',
  submit_sharing: 'Gönder',
  require_content: 'Önce bir şey yazın.',
  sharing_stories: 'Hikâyeler',
  sharing_questions: 'Sorular',
  sharing_your_story: 'Hikâyeniz',
  sharing_your_question: 'Sorunuz',
  sharing_log_in: 'Bu ders hakkında okumak ve yazmak için giriş yapın',
  sharing_finish_lesson_first: 'Kendi hikâyenizi yazmak için bu dersi bitirin.',
  sharing_pending: 'Biz okuyana kadar bunu yalnızca siz görebilirsiniz.',
  sharing_like: 'Beğen',
  sharing_liked: 'Bunu beğendiniz',
  sharing_reply: 'Yanıtla',
  // The dative ending is on "kullanıcısına" (to the user), not on the name. Attached to the name
  // it would have to change with the last vowel of each username.
  sharing_reply_to: ({ username }: Values<'username'>) => `${username} kullanıcısına yanıt`,
  share_course: 'Bu kursu paylaş',

  // Points
  credit_user_get_points: 'Nasıl puan kazanılır',
  credit_user_received_points: 'Kazandığınız puanlar',
  credit_user_points: 'Puan',
  credit_user_available: 'Sizde olan',
  credit_user_accumulate: 'Daha çok puan için dersleri bitirin ve haklarında yazın.',
  credit_user_how_to_get_points: 'Yaptığınız',
  credit_user_points_will_be_received: 'Kazandığınız',
  credit_user_complete_lession: 'Bir dersi bitirmek',
  credit_user_complete_lession_approved_enlightenement: 'Bir dersi bitirip kabul edilen bir hikâye yazmak',
  credit_user_complete_lession_approved_question: 'Bir dersi bitirip kabul edilen bir soru sormak',
  credit_user_exchange_points_for_kovra: 'Puanları KOVRA ile takas et',
  redeem: 'Takas et',
  request_successfully: 'Tamam. KOVRA cüzdanınızda.',
  credit_own_points: 'Puanlarınız',
  credit_spent_points: 'Takas ettiğiniz puanlar',
  credit_none_earned: 'Henüz puan yok. İlk puanlarınız için bir ders bitirin.',
  credit_none_spent: 'Henüz puan takas etmediniz.',
  credit_points_to_swap: 'Takas edilecek puan',
  credit_kovra_you_get: 'Alacağınız',
  // The points here are the amount about to be exchanged: 40 gives "40 puanı takas et". The two
  // messages that follow take an input of the same name with a different meaning.
  credit_swap_points: ({ points }: Values<'points'>) => `${points} puanı takas et`,
  // Takes the balance, not the amount typed. Someone who owns 40 points and enters 50 should read
  // "Puanlarınız: 40"; passing the 50 would contradict the sentence before it.
  credit_too_many_points: ({ points }: Values<'points'>) => `Bu, sizde olandan fazla. Puanlarınız: ${points}`,
  // Takes the smallest amount allowed, and that amount is itself accepted: with 10, an exchange of
  // 10 points is fine and one of 9 calls for this message.
  credit_too_few_points: ({ points }: Values<'points'>) => `En az ${points} puan takas edin.`,

  // Chat
  away: 'Uzakta',
  search_user: 'Distribütör bul',
  search_user_nobody: 'Ağınızda bu adda kimse yok.',
  chat_choose: 'Bir sohbet seçin veya yazacağınız birini bulun.',
  chat_list_empty: 'Henüz mesaj yok.',
};
