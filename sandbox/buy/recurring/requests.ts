/*
 * Serves recurring buys over HTTP: create, list, read, edit, pause, resume and cancel, along with
 * an operator action that runs one early. Routes find a schedule by its signed-in owner, check
 * that the step is allowed, and leave the change to the schedule book. New and edited plans go
 * through planOf first. Answers are mostly the book's own record, read after the change.
 */
import type {
  RecurringBuyRecords,
  RecurringBuySchedule,
  ScheduleChange,
  SchedulePage,
  SchedulePlan,
} from '@/features/buy/recurring/records';
import { pageOf } from '../../core/paging';
import { missing, refuse } from '../../core/refuse';
import { type SandboxFeature, signedIn } from '../../core/sandbox';
import { serverSettings } from '../../environment/settings';
import { planOf } from './planOf';
import { type Schedule, scheduleBook } from './scheduleBook';
import { recurringSettings } from './settings';

const PATH = '/api/v1/recurring_buy_schedules';

/**
 * Typed as never, because refuse doesn't return: nothing after a call to it runs.
 */
const isCancelled = (): never => refuse('This recurring buy has ended.', 'Lệnh mua định kỳ này đã kết thúc.');

/** Buying a little every day, week or month. */
export const recurringBuys: SandboxFeature = sandbox => {
  const { api, operator } = sandbox;
  const book = scheduleBook(sandbox);
  serverSettings(sandbox).bring(recurringSettings);

  type One = { Params: { id: string } };
  api.post<{ Body: SchedulePlan }>(PATH, async (request): Promise<RecurringBuySchedule> => {
    const owner = signedIn(request);
    return book.add(owner, planOf(sandbox, request.body)).record;
  });
  api.get<{ Querystring: { page?: string; perPage?: string; scope?: string } }>(
    PATH,
    async (request): Promise<SchedulePage> => {
      const { page, perPage, scope = 'ongoing' } = request.query;
      // Without a scope the list has just the ongoing ones. Paused and cancelled schedules have to
      // be asked for by name.
      const found = book.of(signedIn(request)).filter(({ record }) => record.scope === scope);
      const { items, meta } = pageOf(found, { page, per_page: perPage });
      return { recurring_buy_schedules: items.map(({ record }) => record), meta };
    },
  );
  api.get<One>(
    `${PATH}/:id`,
    async (request): Promise<RecurringBuySchedule> => book.own(signedIn(request), request.params.id).record,
  );
  api.put<One & { Body: SchedulePlan }>(`${PATH}/:id/edit`, async (request): Promise<RecurringBuySchedule> => {
    const schedule = book.own(signedIn(request), request.params.id);
    // Ownership is checked before this, so a stranger gets "not found" and doesn't learn that the
    // schedule has ended.
    if (schedule.record.scope === 'cancelled') isCancelled();
    // A paused schedule can be edited too. It stays paused, and the new plan counts once it is
    // resumed.
    book.edit(schedule, planOf(sandbox, request.body));
    return schedule.record;
  });
  api.get<One>(`${PATH}/:id/records`, async (request): Promise<RecurringBuyRecords> => {
    const { runs } = book.own(signedIn(request), request.params.id);
    // The book keeps runs oldest first and reverse works in place, so a copy is turned round. The
    // page is as long as the list, which puts all runs on one page.
    const { items, meta } = pageOf([...runs].reverse(), { per_page: String(runs.length) });
    return { records: items, meta };
  });

  // Each key is also the last part of a path, so a change added here gets its route from the loop
  // below.
  const changes: Record<ScheduleChange, (schedule: Schedule) => void> = {
    pause(schedule) {
      // A schedule has a due buy while it runs and none while it rests, so this tells the two
      // apart.
      if (!schedule.due) refuse('This recurring buy is paused already.', 'Lệnh mua định kỳ này đã tạm dừng.');
      book.rest(schedule, { scope: 'paused' });
    },
    resume(schedule) {
      if (schedule.due) refuse('This recurring buy is running already.', 'Lệnh mua định kỳ này đang chạy.');
      book.resume(schedule);
    },
    // Works on a running schedule and on a paused one, and clears the reason that a pause may have
    // left.
    cancel: schedule => book.rest(schedule, { scope: 'cancelled', status_explanation: null }),
  };
  for (const [name, change] of Object.entries(changes))
    api.put<One>(`${PATH}/:id/${name}`, async (request): Promise<RecurringBuySchedule> => {
      const schedule = book.own(signedIn(request), request.params.id);
      // A cancelled schedule has no due buy either, so without this check resume would start it
      // again.
      if (schedule.record.scope === 'cancelled') isCancelled();
      change(schedule);
      return schedule.record;
    });

  operator.add({
    name: 'run-recurring-buy',
    group: 'Buying',
    label: 'Run the next buy of a recurring buy now, instead of at its hour',
    fields: { username: 'linh', id: '1' },
    run({ username = '', id }) {
      const owner = sandbox.users.all().find(user => user.record.username === username);
      if (!owner) missing(`There is no user "${username}"`);
      const schedule = book.own(owner, id);
      // Refused if the schedule is paused or cancelled. Otherwise it uses up the due date, and the
      // next buy is set for a later one.
      book.run(schedule);
      return schedule.record;
    },
  });
};
