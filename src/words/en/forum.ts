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

  // Writing an article
  submit_post_field_title: 'Title',
  submit_post_field_title_placeholder: 'What is it about?',
  submit_post_field_content: 'Your article',
  submit_post_field_cover_image: 'Cover picture',
  submit_post_success: "We've received your article. It appears as soon as we have read it.",

  // Search
  posts_have_title_of: 'Posts about',
};
