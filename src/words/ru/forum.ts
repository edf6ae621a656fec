/*
 * Holds the Russian wording for the forum and its search, from the tabs and front page through
 * reading, commenting and submitting an article. An entry is a plain string unless its sentence
 * needs a value known only at run time; then it is a function that takes one object and returns
 * the finished string. Nothing here keeps state, and both imports are type-only, so they vanish
 * when compiled and the English table is not loaded by this one. Some entries lean on a neighbour:
 * get_link_to_share opens with «Тогда» and so continues sign_in, and «она» in the title
 * placeholder stands for «статья».
 */
import type { Translated, Values } from '@/i18n/table';
import type { forum as english } from '../en/forum';

/** What people write and read, and the search for all of it. */
export const forum: Translated<typeof english> = {
  // Groups of posts
  forum_news_tab: 'Новости',
  forum_knowledge_tab: 'Обучение',
  forum_discussion_tab: 'Обсуждения',
  forum_blog_tab: 'Блог',
  forum_announcement_tab: 'Объявления',
  forum_game_tab: 'Игры',
  forum_fendara_tab: 'Fendara',
  forum_artuvo_tab: 'Artuvo',
  forum_go_solvira_tab: 'Solvira',
  forum_distributor_tab: 'Дистрибьюторы',

  // The front page
  post_series_list_title: 'Серии',
  no_series_available: 'Серий пока нет.',
  articles: 'Статьи',
  posts: 'Статьи',
  top_post: 'Самое читаемое',
  submit_an_article: 'Написать статью',
  fendara_hero_head: 'Начните здесь',
  fendara_hero_description: 'Короткие уроки о криптовалюте, от первой покупки до первого обмена.',
  fendara_basic: 'Для начинающих',
  fendara_series_intermediate: 'Для тех, кто знает основы',
  fendara_advance: 'Для опытных',
  fendara_zorv_feature: 'Что здесь можно делать',
  forum_no_posts: 'Здесь пока ничего нет.',
  fendara_sub_hero_head: 'Почему стоит учиться здесь',
  fendara_sub_hero_description: 'Мы пишем для тех, у кого мало времени и нет желания играть в азартные игры.',
  fendara_sub_hero_title_one: 'По три минуты',
  fendara_sub_hero_description_one: 'Один урок отвечает на один вопрос, простыми словами.',
  fendara_sub_hero_title_two: 'Никаких советов, что купить',
  fendara_sub_hero_description_two: 'Здесь никто не скажет, какая монета вырастет. Этого не знает никто.',
  fendara_sub_hero_title_three: 'Чтобы пробовать',
  fendara_sub_hero_description_three:
    'Большинство уроков заканчивается шагом, который можно попробовать с небольшой суммой.',
  fendara_complete_title: 'Проверьте, что запомнилось',
  fendara_complete_description: 'Короткие загадки о том, что было в уроках. Выиграть можно только знания.',
  fendara_take_quiz: 'Все загадки',
  get_started: 'Начать',
  videos: 'Видео',

  // A post
  post_getting_error: 'Не удалось загрузить эту статью.',
  post_gone: 'Этой статьи здесь нет',
  post_gone_newest: 'Новые статьи',
  home_page: 'Форум',
  posted_by: 'Автор:',
  likes: 'Понравилось',
  forum_like: 'Отметить, что статья нравится',
  forum_unlike: 'Убрать отметку «Нравится»',
  related_posts: 'Читайте дальше',
  share_post: 'Поделиться статьёй',
  sign_in: 'Войдите.',
  get_link_to_share: 'Тогда у вас будет своя ссылка, чтобы делиться.',
  upload_sharing_proof: 'Покажите, где вы поделились',

  // Comments
  comments: 'Комментарии',
  login_to_comment: 'Войдите, чтобы комментировать',
  load_more_comments: 'Показать ещё комментарии',
  report: 'Пожаловаться',
  report_post_comment_title: 'Пожаловаться на этот комментарий',
  comment_new: 'Написать комментарий',
  comment_send: 'Отправить',
  comment_answer: 'Ответить',
  // The noun «пользователю» carries the dative ending, so the name goes in exactly as its owner
  // wrote it and never has to be declined. A username of anna gives «Ответ пользователю anna».
  // Without the noun, a name in Cyrillic would need an ending of its own.
  comment_answer_to: ({ username }: Values<'username'>) => `Ответ пользователю ${username}`,
  comment_pending: 'Пока мы это не прочитали, текст видите только вы.',
  comment_reported: 'Спасибо. Мы посмотрим этот комментарий.',
  sharing_proof_address: 'Адрес вашей публикации',
  sharing_proof_sent: 'Спасибо. Мы посмотрим.',

  // Writing an article
  submit_post_field_title: 'Заголовок',
  submit_post_field_title_placeholder: 'О чём она?',
  submit_post_field_content: 'Ваша статья',
  submit_post_field_cover_image: 'Обложка',
  submit_post_send: 'Отправить статью',
  // After «не меньше» the noun stands in the genitive, so «букв» fits a minimum of 3 as well as
  // one of 10, where a plain count of 3 would need «буквы». The number comes from the caller, so
  // the message follows the limit it is given.
  submit_post_short_title: ({ length }: Values<'length'>) => `Напишите не меньше ${length} букв.`,
  submit_post_success: 'Ваша статья получена.',
  submit_post_sent: 'Дальше мы прочитаем вашу статью',
  submit_post_sent_note:
    'Когда её опубликуют, вам придёт уведомление, и все смогут прочитать её среди обсуждений на форуме.',
  submit_post_to_forum: 'Вернуться на форум',
  submit_post_another: 'Написать ещё одну статью',

  // Search
  search_everything: 'Поиск монет и статей',
  search_what: 'Введите не меньше двух букв: название монеты или то, о чём хотите прочитать.',
  search_p2p_note: 'Сделки с другими людьми. Цена – это то, что они просят за одну монету.',
  search_swap_note: 'Обменяйте то, что есть в кошельке. Цена – это то, что вы получите за одну монету.',
  search_express_note: 'Купите у Vantorix или продайте нам, в один шаг.',
  // The searched words are quoted back unchanged inside «», which keeps them apart from the
  // sentence whatever case or language they are in. A search for btc reads «По запросу «btc»
  // ничего не нашлось».
  search_found_nothing: ({ text }: Values<'text'>) =>
    `По запросу «${text}» ничего не нашлось. Попробуйте другое слово.`,
  posts_have_title_of: 'Статьи по запросу',
};
