/*
 * Takes in applications and the owner's answers to them, and leaves the rules to applicationBook.
 * An owner reaches only what belongs to their own offers: the list goes through book.own, the
 * three answers through toOffersOf. Replies are built from an application's facts, without the
 * offer and the applicant it points to.
 */
import { type SandboxFeature, signedIn } from '../../core/sandbox';
import { applicationBook } from './applicationBook';
import { missionBook } from './missionBook';

const PATH = '/api/v1/mission_offer_applications';
type Id = { Params: { id: string } };

/** Who wants to do a mission, and what its owner says to that. */
export const applications: SandboxFeature = sandbox => {
  const { api, files } = sandbox;
  const book = missionBook(sandbox);
  const all = applicationBook(sandbox);

  api.post(PATH, async request => {
    const user = signedIn(request);
    // The offer's id comes among the fields of the upload, so the file is received before it is
    // known whether the offer takes applications.
    const { fields, upload } = await files.receive(request, ['image', 'pdf', 'video']);
    const offer = book.find(fields.mission_offer_id ?? '');
    // The file's name is given in this answer only. The facts keep just its address, so the list
    // below comes without names.
    return { filename: upload.filename, ...all.apply(offer, user, upload.attachment_full_url).facts };
  });
  api.get<{ Querystring: { mission_offer_id?: string } }>(PATH, async request => {
    const offer = book.own(signedIn(request), request.query.mission_offer_id ?? '');
    return { mission_offer_applications: offer.applications.map(({ facts }) => facts) };
  });

  api.post<Id>(`${PATH}/:id/approve`, async request => {
    const application = all.toOffersOf(signedIn(request), request.params.id);
    return all.decide(application, 'approved').facts;
  });
  api.post<Id>(`${PATH}/:id/reject`, async request => {
    const application = all.toOffersOf(signedIn(request), request.params.id);
    return all.decide(application, 'rejected').facts;
  });
  api.post<Id>(
    `${PATH}/:id/remind`,
    async request => all.remind(all.toOffersOf(signedIn(request), request.params.id)).facts,
  );
};
