/*
 * Supplies the Vietnamese text for the forum: its tabs, front page, posts, comments, article form
 * and search. Fixed wording is stored as plain strings, while three entries are functions that put
 * a caller's value into the sentence. The English table is imported as a type only, so it shapes
 * this one during checking and adds nothing at run time.
 */
import type { Translated } from '@/i18n/table';
import type { forum as english } from '../en/forum';

/**
 * Some entries are pieces of a longer line and start in lower case for that reason. "Đăng nhập"
 * followed by get_link_to_share reads as one sentence, so a change to either must keep the join.
 * Vietnamese nouns take no plural ending, which is why like and likes, or articles and posts,
 * share one wording.
 */
export const forum: Translated<typeof english> = {
  // Groups of posts
  forum_news_tab: 'Tin tức',
  forum_knowledge_tab: 'Kiến thức',
  forum_discussion_tab: 'Thảo luận',
  forum_blog_tab: 'Blog',
  forum_announcement_tab: 'Thông báo',
  forum_game_tab: 'Trò chơi',
  forum_fendara_tab: 'Fendara',
  forum_artuvo_tab: 'Artuvo',
  forum_go_solvira_tab: 'Solvira',
  forum_distributor_tab: 'Nhà phân phối',

  // The front page
  post_series_list_title: 'Loạt bài',
  no_series_available: 'Chưa có loạt bài nào.',
  articles: 'bài viết',
  posts: 'bài viết',
  top_post: 'Đọc nhiều nhất',
  submit_an_article: 'Viết bài',
  fendara_hero_head: 'Bắt đầu từ đây',
  fendara_hero_description: 'Những bài học ngắn về coin, từ lần mua đầu tiên đến lần swap đầu tiên.',
  fendara_basic: 'Cho người mới',
  fendara_series_intermediate: 'Cho người đã biết căn bản',
  fendara_advance: 'Cho người giao dịch có kinh nghiệm',
  fendara_zorv_feature: 'Bạn làm được gì ở đây',
  get_started: 'Bắt đầu',
  videos: 'Video',

  // A post
  post_getting_error: 'Không tải được bài viết này.',
  home_page: 'Diễn đàn',
  posted_by: 'Tác giả:',
  like: 'lượt thích',
  likes: 'lượt thích',
  forum_like: 'Thích bài viết này',
  forum_unlike: 'Bỏ thích bài viết này',
  related_posts: 'Đọc tiếp',
  share_post: 'Chia sẻ bài viết này',
  sign_in: 'Đăng nhập',
  get_link_to_share: 'để có liên kết chia sẻ của riêng bạn.',
  upload_sharing_proof: 'Cho chúng tôi xem nơi bạn đã chia sẻ',

  // Comments
  comments: 'bình luận',
  login_to_comment: 'Đăng nhập để bình luận',
  load_more_comments: 'Xem thêm bình luận',
  report: 'Báo cáo',
  report_post_comment_title: 'Báo cáo bình luận này',
  comment_new: 'Viết bình luận',
  comment_send: 'Gửi',
  comment_answer: 'Trả lời',
  // The name goes in exactly as given, after the same verb that comment_answer uses alone.
  comment_answer_to: ({ username }) => `Trả lời ${username}`,
  comment_pending: 'Chỉ bạn thấy bình luận này cho đến khi chúng tôi đọc xong.',
  comment_reported: 'Cảm ơn bạn. Chúng tôi sẽ xem bình luận này.',
  sharing_proof_address: 'Địa chỉ bài đăng của bạn',
  sharing_proof_sent: 'Cảm ơn bạn. Chúng tôi sẽ kiểm tra.',

  // Writing an article
  submit_post_field_title: 'Tiêu đề',
  submit_post_field_title_placeholder: 'Bài viết nói về điều gì?',
  description: 'Tóm tắt',
  submit_post_field_content: 'Nội dung bài viết',
  submit_post_field_cover_image: 'Ảnh bìa',
  submit_post_send: 'Gửi bài viết',
  // States an inclusive minimum: with length 20, a title of exactly 20 characters meets the
  // wording.
  submit_post_short_title: ({ length }) => `Hãy viết ít nhất ${length} ký tự.`,
  submit_post_success: 'Chúng tôi đã nhận được bài viết. Bài sẽ xuất hiện sau khi chúng tôi đọc xong.',

  // Search
  search_everything: 'Tìm coin và bài viết',
  search_what: 'Nhập từ hai chữ cái: tên coin hoặc chủ đề bạn muốn đọc.',
  // Repeats the search between quotation marks, so the reader can spot a typing mistake.
  search_found_nothing: ({ text }) => `Không tìm thấy kết quả cho "${text}". Hãy thử từ khác.`,
  posts_have_title_of: 'Bài viết về',
};
