/*
 * Stands in for a video site: it gives the website its address and answers each video id with a
 * clip made from a few captions.
 */
import { clipOf } from '../../company/clip';
import { said } from '../../core/languages';
import type { SandboxFeature } from '../../core/sandbox';
import { serverSettings } from '../../environment/settings';

/**
 * The key is the video's id in the address, and the captions are listed in the order of the story.
 */
const clips: Record<string, string[]> = {
  'ferry-41-trailer': [
    said('For forty years, one ferry', 'Bốn mươi năm, một chuyến phà'),
    said('In a week, a bridge', 'Một tuần nữa, một cây cầu'),
    said('One last crossing', 'Chuyến cuối cùng'),
  ],
  'ferry-41-interview': [
    said('Why a ferry?', 'Vì sao lại là phà?'),
    said('Because it never waits for us', 'Vì phà không bao giờ chờ chúng tôi'),
  ],
  'ninth-lantern-first-minutes': [
    said('The water comes at night', 'Nước lên trong đêm'),
    said('Eight lanterns are broken', 'Tám chiếc đèn đã hỏng'),
    said('The ninth one is talking', 'Chiếc thứ chín đang nói'),
  ],
  'a-year-of-salt-trailer': [
    said('January: wind', 'Tháng Một: gió'),
    said('May: salt', 'Tháng Năm: muối'),
    said('October: rain', 'Tháng Mười: mưa'),
  ],
};

/** The site that holds the projects' videos. Of most it has a few seconds only. */
export const videoHost: SandboxFeature = sandbox => {
  // The route below has to begin with this same address, followed by `/v/` and the id.
  serverSettings(sandbox).bring({ video_host_url: '/sandbox/video-host' });
  // An id without captions still gets a clip with one general caption, so no video link ends in an
  // error.
  sandbox.api.get<{ Params: { id: string } }>('/sandbox/video-host/v/:id', async ({ params }, reply) =>
    reply
      .type('text/html; charset=utf-8')
      .send(clipOf(clips[params.id] ?? [said('A few seconds of film', 'Vài giây phim')])),
  );
};
