/*
 * Holds the English wording for the forum: groups of posts, the front page, a post with its
 * comments, the form for an article, and the search. Most entries are fixed strings, and a few
 * functions insert a name, a length or the searched text unchanged. Words in lower case, such as
 * 'like' and 'likes' or 'comments', are pieces to stand beside something else, so the caller adds
 * the number and picks the form. In the same way, get_link_to_share continues the sentence that
 * sign_in begins.
 */
import type { Values } from '@/i18n/table';

/** What people write and read, and the search for all of it. */
export const forum = {
  // Groups of posts
  forum_news_tab: 'News',
  forum_knowledge_tab: 'Learn',
  forum_discussion_tab: 'Discussions',
  forum_blog_tab: 'Blog',
  forum_announcement_tab: 'Announcements',
  forum_game_tab: 'Games',
  forum_fendara_tab: 'Fendara',
  forum_artuvo_tab: 'Artuvo',
  forum_go_solvira_tab: 'Solvira',
  forum_distributor_tab: 'Distributors',

  // The front page
  post_series_list_title: 'Series',
  no_series_available: 'No series yet.',
  articles: 'articles',
  posts: 'posts',
  top_post: 'Most read',
  submit_an_article: 'Write an article',
  fendara_hero_head: 'Start here',
  fendara_hero_description: 'Short lessons about coins, from your first purchase to your first swap.',
  fendara_basic: 'For beginners',
  fendara_series_intermediate: 'For those who know the basics',
  fendara_advance: 'For experienced traders',
  fendara_zorv_feature: 'What you can do here',
  get_started: 'Get started',
  videos: 'Videos',

  // A post
  post_getting_error: "We couldn't load this post.",
  home_page: 'Forum',
  posted_by: 'By',
  like: 'like',
  likes: 'likes',
  forum_like: 'Like this post',
  forum_unlike: 'Take back your like',
  related_posts: 'Read next',
  share_post: 'Share this post',
  sign_in: 'Log in',
  get_link_to_share: 'to get your own link to share.',
  upload_sharing_proof: 'Show us where you shared it',

  // Comments
  comments: 'comments',
  login_to_comment: 'Log in to comment',
  load_more_comments: 'Show more comments',
  report: 'Report',
  report_post_comment_title: 'Report this comment',
  comment_new: 'Write a comment',
  comment_send: 'Send',
  comment_answer: 'Reply',
  // The name is inserted as it comes, so 'user1' gives 'Reply to user1'.
  comment_answer_to: ({ username }: Values<'username'>) => `Reply to ${username}`,
  comment_pending: 'Only you can see this until we have read it.',
  comment_reported: "Thank you. We'll take a look at this comment.",
  sharing_proof_address: 'The address of your post',
  sharing_proof_sent: "Thank you. We'll take a look.",

  // Writing an article
  submit_post_field_title: 'Title',
  submit_post_field_title_placeholder: 'What is it about?',
  description: 'Summary',
  submit_post_field_content: 'Your article',
  submit_post_field_cover_image: 'Cover picture',
  submit_post_send: 'Send article',
  // Takes the minimum, not the length typed so far: 10 gives 'Write 10 letters or more.'
  submit_post_short_title: ({ length }: Values<'length'>) => `Write ${length} letters or more.`,
  submit_post_success: "We've received your article. It appears as soon as we have read it.",

  // Search
  search_everything: 'Search coins and posts',
  search_what: 'Type two letters or more: the name of a coin, or what you want to read about.',
  // Repeats the search inside double quotes, so a typing mistake is easy to spot: 'bitcon' gives
  // 'We found nothing for "bitcon".' An empty text would leave an empty pair of quotes.
  search_found_nothing: ({ text }: Values<'text'>) => `We found nothing for "${text}". Try another word.`,
  posts_have_title_of: 'Posts about',
};
