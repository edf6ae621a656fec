/*
 * Supplies the Hausa wording for posts, comments, article submission and search as one constant
 * object. A screen reads a fixed string by its key, or calls an entry with named values and gets
 * the finished sentence back. Both imports are types only, so the English table is used to check
 * this object and is not loaded by it at run time. Some entries are halves of one message:
 * `sign_in` ends with a full stop and `get_link_to_share` goes on with "Sannan" (then), so they
 * read correctly only in that order. Hooked letters such as ɗ and ƙ are separate letters in Hausa,
 * not decorated d and k.
 */
import type { Translated, Values } from '@/i18n/table';
import type { forum as english } from '../en/forum';

/** What people write and read, and the search for all of it. */
export const forum: Translated<typeof english> = {
  // Groups of posts
  forum_news_tab: 'Labarai',
  forum_knowledge_tab: 'Koyo',
  forum_discussion_tab: 'Tattaunawa',
  forum_blog_tab: 'Blog',
  forum_announcement_tab: 'Sanarwa',
  forum_game_tab: 'Wasanni',
  forum_fendara_tab: 'Fendara',
  forum_artuvo_tab: 'Artuvo',
  forum_go_solvira_tab: 'Solvira',
  forum_distributor_tab: 'Distributors',

  // The front page
  post_series_list_title: 'Jerin darussa',
  no_series_available: 'Babu jerin darussa tukuna.',
  articles: 'Rubuce-rubuce',
  posts: 'Rubuce-rubuce',
  top_post: 'Waɗanda aka fi karantawa',
  submit_an_article: 'Yi rubutu',
  fendara_hero_head: 'Ku fara a nan',
  fendara_hero_description: 'Gajerun darussa kan coins, daga sayenku na farko zuwa musayarku ta farko.',
  fendara_basic: 'Ga masu koyo',
  fendara_series_intermediate: 'Ga waɗanda suka san na farko',
  fendara_advance: 'Ga ƙwararrun masu ciniki',
  fendara_zorv_feature: 'Abin da za ku iya yi a nan',
  forum_no_posts: 'Babu komai a nan tukuna.',
  fendara_sub_hero_head: 'Me ya sa za ku koya a nan',
  fendara_sub_hero_description: 'Muna rubutu don mutanen da ba su da lokaci da yawa kuma ba sa son caca.',
  fendara_sub_hero_title_one: 'Minti uku kowanne',
  fendara_sub_hero_description_one: 'Darasi ɗaya yana amsa tambaya ɗaya, da sauƙin magana.',
  fendara_sub_hero_title_two: 'Ba mu ce ku sayi wani coin ba',
  fendara_sub_hero_description_two: 'Ba wanda zai gaya muku coin da zai hau a nan. Ba wanda ya sani.',
  fendara_sub_hero_title_three: 'An yi su don ku gwada',
  fendara_sub_hero_description_three: 'Yawancin darussa suna ƙarewa da mataki da za ku iya gwadawa da ƙaramin adadi.',
  fendara_complete_title: 'Ku ga abin da kuka tuna',
  fendara_complete_description:
    'Gajerun kacici-kacici kan abin da darussan suka faɗa. Ba abin da za ku lashe sai abin da kuka riƙe a kai.',
  fendara_take_quiz: 'Duk kacici-kacici',
  get_started: 'Fara',
  videos: 'Bidiyo',

  // A post
  post_getting_error: 'Mun kasa buɗe wannan rubutu.',
  post_gone: 'Wannan rubutu ba ya nan',
  post_gone_newest: 'Sababbin rubuce-rubuce',
  home_page: 'Dandali',
  posted_by: 'Marubuci:',
  likes: 'Likes',
  forum_like: 'Yi wa wannan rubutu like',
  forum_unlike: 'Janye like ɗinku',
  related_posts: 'Ku karanta na gaba',
  share_post: 'Raba wannan rubutu',
  sign_in: 'Shiga.',
  get_link_to_share: 'Sannan za ku samu link ɗinku na rabawa.',
  upload_sharing_proof: 'Ku nuna mana inda kuka raba shi',

  // Comments
  comments: 'Comments',
  login_to_comment: 'Ku shiga don yin comment',
  load_more_comments: 'Nuna ƙarin comments',
  report: 'Kai ƙara',
  report_post_comment_title: 'Kai ƙarar wannan comment',
  comment_new: 'Rubuta comment',
  comment_send: 'Tura',
  comment_answer: 'Amsa',
  // The name is placed last, after "ga" (to), so `user1` gives "Amsa ga user1". The fixed label
  // `comment_answer` is the wording for a place that names nobody.
  comment_answer_to: ({ username }: Values<'username'>) => `Amsa ga ${username}`,
  comment_pending: 'Ku kaɗai kuke ganin wannan sai mun karanta shi.',
  comment_reported: 'Mun gode. Za mu duba wannan comment.',
  sharing_proof_address: 'Adireshin rubutunku',
  sharing_proof_sent: 'Mun gode. Za mu duba.',

  // Writing an article
  submit_post_field_title: 'Take',
  submit_post_field_title_placeholder: 'A kan mene ne?',
  submit_post_field_content: 'Rubutunku',
  submit_post_field_cover_image: 'Hoton gaba',
  submit_post_send: 'Tura rubutu',
  // "Ko fiye" means "or more", so `length` is the smallest accepted count and not the first one
  // refused: 10 tells the writer that exactly 10 letters are enough. The value must come from the
  // same limit that the title is checked against, because this entry only words the rule.
  submit_post_short_title: ({ length }: Values<'length'>) => `Ku rubuta haruffa ${length} ko fiye.`,
  submit_post_success: 'Mun karɓi rubutunku.',
  submit_post_sent: 'Yanzu za mu karanta rubutunku',
  submit_post_sent_note:
    'Da zarar an buga shi, za ku samu sanarwa, kuma kowa zai iya karanta shi a tattaunawar dandali.',
  submit_post_to_forum: 'Koma dandali',
  submit_post_another: 'Yi wani rubutu',

  // Search
  search_everything: 'Nemi coins da rubuce-rubuce',
  search_what: 'Ku rubuta haruffa biyu ko fiye: sunan coin, ko abin da kuke son karantawa a kai.',
  search_p2p_note: 'Ku yi ciniki da mutane. Farashin shi ne abin da suke nema kan coin ɗaya.',
  search_swap_note: 'Ku canja abin da ke wallet ɗinku. Farashin shi ne abin da za ku samu kan coin ɗaya.',
  search_express_note: 'Ku saya daga Vantorix ko ku sayar mana, a mataki ɗaya.',
  // `text` is repeated exactly as passed, between double quotes, so that people can spot a typing
  // mistake; an empty value would show as a bare pair of quotes. The minimum of two letters for a
  // search is written out in `search_what` and not passed in, so changing that limit means editing
  // that sentence too.
  search_found_nothing: ({ text }: Values<'text'>) => `Ba mu samu komai kan "${text}" ba. Ku gwada wata kalma.`,
  posts_have_title_of: 'Rubuce-rubuce kan',
};
