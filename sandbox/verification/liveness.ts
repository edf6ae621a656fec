/*
 * Sets up face and ID checks that run in pages of their own, and the links that carry a face check
 * to another device. A page fetches a key for a username; the app then posts that key, and `take`
 * starts a check whose result arrives three seconds later and moves the user's papers. Signed-in
 * routes and link routes work on the same `faces` standing, so a failure or a pass on one device
 * shows on the other.
 */
import type { FastifyRequest } from 'fastify';
import type {
  CurrentVerificationAnswer,
  FailedCountAnswer,
  LivenessChallenge,
} from '@/features/verification/liveness/records';
import { marketOf } from '../core/languages';
import { missing } from '../core/refuse';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import { secretCode } from '../core/secrets';
import type { SandboxUser } from '../core/users';
import { serverSettings } from '../environment/settings';
import { idDetectionPage, livenessPage } from './livenessPages';
import { faceCheck, idCheck } from './outsideChecks';
import { papers } from './papers';

/** Whoever changes the device does so at once: the link lets anybody who has it show a face. */
const HOUR = 3600_000;

/** Faces and IDs that an outside service looks at, in its own page, through the user's camera. */
export const liveness: SandboxFeature = sandbox => {
  const { api, clock, operator } = sandbox;
  const faces = faceCheck(sandbox);
  const checks = [
    { path: 'liveness_verifications', service: 'liveness', page: livenessPage, check: faces },
    { path: 'id_verifications', service: 'id-detection', page: idDetectionPage, check: idCheck(sandbox) },
  ];

  // Both addresses have to agree with the `service` names in `checks`, since the page routes below
  // are built from those names.
  serverSettings(sandbox).bring({
    liveness_detection_service_url: '/sandbox/liveness',
    id_detection_service_url: '/sandbox/id-detection',
    liveness_detection_challenge_face_up_enabled: true,
  });

  for (const { path, service, page, check } of checks) {
    api.get(`/sandbox/${service}/`, async (_, reply) => reply.type('text/html; charset=utf-8').send(page));
    api.post<{ Body: { username: string } }>(`/sandbox/${service}/keys`, async ({ body }) => ({
      key: check.newKeyFor(body.username),
    }));

    // `verification` is null before a check and again after a pass, so null alone doesn't tell the
    // two apart; the document's status does. In between it says `verifying`, and it stays at
    // `error` after a breakdown.
    api.get(`/api/v1/${path}/current`, async (request): Promise<CurrentVerificationAnswer> => {
      return { verification: check.of(signedIn(request)).verification };
    });
    api.get(`/api/v1/${path}/continuous_failed_count`, async (request): Promise<FailedCountAnswer> => {
      return { continuous_failed_count: check.of(signedIn(request)).failures };
    });
    api.post(`/api/v1/${path}/fail`, async (request): Promise<FailedCountAnswer> => check.fail(signedIn(request)));
    // Fastify prefers a fixed path to one with a parameter, so `fail`, and `pre_build` for faces,
    // are not taken for keys, whatever the order of registration.
    api.post<{ Params: { key: string } }>(`/api/v1/${path}/:key`, async request =>
      check.take(signedIn(request), request.params.key),
    );
  }

  // Whoever has no camera here goes on with a link on another device, without signing in there.
  const links = new Map<string, { user: SandboxUser; until: number }>();
  // Stands in for `signedIn` on the link routes. `missing` doesn't return, so past it the link is
  // known to exist. A link made at 0 still works at 3,600,000 ms and fails one millisecond later;
  // use doesn't end it.
  const whose = ({ params }: FastifyRequest) => {
    const link = links.get((params as { token: string }).token);
    if (!link || link.until < clock.now())
      missing(
        "This link doesn't work any more. Open a new one on the device where you started.",
        'Liên kết này không còn dùng được. Hãy mở liên kết mới trên thiết bị ban đầu.',
      );
    return link.user;
  };
  api.post('/api/v1/liveness_verifications/pre_build', async request => {
    const token = secretCode(24);
    const user = signedIn(request);
    // A new link leaves the earlier ones working until their own hour is over.
    links.set(token, { user, until: clock.now() + HOUR });
    // Without a market in the request the page is in English for the user's country: `vn` gives
    // `vn-en`.
    const market = marketOf(request) ?? `${user.record.country_code}-en`;
    return { url: `${request.protocol}://${request.host}/home/${market}/kyc/liveness/${token}` };
  });
  api.get('/api/v1/liveness_challenges/:token', async (request): Promise<LivenessChallenge> => {
    const user = whose(request);
    const { verification, failures } = faces.of(user);
    // Of the papers only the face's status and reason go out, because whoever opens the link isn't
    // signed in.
    const { document_statuses, document_reasons } = papers(sandbox).of(user);
    return {
      verification,
      continuous_failed_count: failures,
      user: { id: user.id, username: user.record.username },
      user_document: {
        document_statuses: { liveness_detection_face: document_statuses?.liveness_detection_face },
        document_reasons: { liveness_detection_face: document_reasons?.liveness_detection_face },
      },
    };
  });
  api.post('/api/v1/liveness_challenges/:token/fail', async request => faces.fail(whose(request)));
  api.post<{ Params: { key: string } }>('/api/v1/liveness_challenges/:token/:key', async request =>
    faces.take(whose(request), request.params.key),
  );

  operator.add({
    name: 'fail-face-check',
    group: 'Accounts',
    label: 'Let the service that checks faces break down at the next one',
    // Sets one flag for the whole sandbox: the next key taken for a face, whoever's it is, ends in
    // `error` and clears it. ID checks keep a flag of their own.
    run: () => faces.failNext(),
  });
};
