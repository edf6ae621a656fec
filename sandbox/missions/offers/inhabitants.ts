import { said } from '../../core/languages';
import { Refusal } from '../../core/sandbox';
import { service } from '../../core/service';
import { applicationBook } from './applicationBook';
import { missionBook } from './missionBook';
import type { Application, OfferedMission } from './offeredMission';
import { proofAddress } from './proof';

const SECOND = 1000;
/** So long they think about it: long enough to be seen. */
const takes = { applying: 3 * SECOND, starting: 5 * SECOND, choosing: 8 * SECOND };

/** The exchange's own people take missions of others, and choose who may do theirs. */
export const inhabitants = service(sandbox => {
  const { clock, notices, users } = sandbox;
  const book = missionBook(sandbox);
  const applications = applicationBook(sandbox);

  /** Unless it can't be done any more by then. */
  const later = (ms: number, act: () => void) =>
    void clock.after(ms, () => {
      try {
        act();
      } catch (error) {
        if (!(error instanceof Refusal)) throw error;
      }
    });
  const start = ({ offer, applicant }: Application) => later(takes.starting, () => book.start(offer, applicant));
  /** The first who applies is quick; whoever comes after waits to be reminded. */
  const isQuick = (one: Application) => one.offer.applications[0] === one;

  applications.onChange((application, news) => {
    const { offer, applicant, facts } = application;
    const { id, title } = offer.facts;
    const tell = (userId: number, message: string) =>
      notices.notify(userId, { message, path: `/mission-offers/${id}` });

    if (news === 'applied' && offer.owner.played && !applicant.played)
      later(takes.choosing, () => applications.decide(application, title.includes('Strict') ? 'rejected' : 'approved'));
    if (news === 'applied' && !offer.owner.played)
      tell(
        offer.owner.id,
        said(`${facts.username} wants to do: ${title}`, `${facts.username} muốn tham gia: ${title}`),
      );
    if (news === 'decided' && !applicant.played)
      tell(
        applicant.id,
        facts.status === 'approved'
          ? said(`You were chosen for: ${title}`, `Bạn đã được chọn: ${title}`)
          : said(`You weren't chosen for: ${title}`, `Bạn không được chọn: ${title}`),
      );
    if (news === 'reminded' && !applicant.played)
      tell(applicant.id, said(`You can start now: ${title}`, `Bạn có thể bắt đầu: ${title}`));

    const mayStart = news === 'reminded' || (news === 'decided' && facts.status === 'approved' && isQuick(application));
    if (mayStart && applicant.played && !offer.owner.played) start(application);
  });

  return {
    /** Two people find a new mission. Where nobody chooses among them, they begin. */
    come(offer: OfferedMission) {
      const [country = offer.owner.record.country_code] = offer.facts.country_codes;
      const people = users.all().filter(({ played, record }) => played && record.country_code === country);
      for (const [index, one] of people.slice(0, 2).entries())
        later(takes.applying * (index + 1), () => {
          if (!offer.facts.application_required) return void book.start(offer, one);
          applications.apply(offer, one, proofAddress(sandbox));
        });
    },
  };
});
