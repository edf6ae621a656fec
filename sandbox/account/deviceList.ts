/*
 * Serves the pages on which people see their devices and recent logins, log devices out, end their
 * trust or remove them. The devices themselves are kept by the devices service; the routes here
 * look one up among those of the signed-in user, change it through that service or endTrust, and
 * answer with its fresh record. At the end it gives two users a history to look at.
 */
import { said, saidCountry } from '../core/languages';
import { type PageQuery, pageOf } from '../core/paging';
import { forPeople } from '../core/people';
import { type SandboxFeature, signedIn } from '../core/sandbox';
import type { SandboxUser } from '../core/users';
import { accountSafety } from './accountSafety';
import { type Device, devices } from './devices';

type Paged = { Querystring: PageQuery };
type One = { Params: { id: string } };

const PER_PAGE = { per_page: '10' };
const DAY = 24 * 60 * 60_000;

/** What people see of the devices that opened their account, and how they throw one out. */
export const deviceList: SandboxFeature = sandbox => {
  const { api, clock } = sandbox;
  const known = devices(sandbox);

  api.get<{ Querystring: PageQuery & { trusted?: string } }>('/api/v1/trusted_devices', async request => {
    // Taken out of the query so that only what concerns paging is passed on to pageOf.
    const { trusted, ...page } = request.query;
    const all = known.of(signedIn(request), request);
    // Filtered before it is cut into pages, so that meta counts trusted devices alone. The query
    // is spread last and wins over the 10 per page set here.
    const { items, meta } = pageOf(trusted === 'true' ? all.filter(one => one.trusted) : all, { ...PER_PAGE, ...page });
    return { trusted_devices: items.map(one => known.record(one, request)), meta };
  });
  api.post<One>('/api/v1/trusted_devices/:id/logout', async request => {
    const user = signedIn(request);
    const device = known.find(user, request.params.id);
    known.logOut(device);
    // Made after the logout, so it already shows the device as inactive and without trust.
    return known.record(device, request);
  });
  api.post('/api/v1/trusted_devices/logout_others', async request => {
    known.logOutOthers(signedIn(request), request);
    return true;
  });
  api.post<One>('/api/v1/trusted_devices/:id/untrust', async request => {
    const user = signedIn(request);
    const device = known.find(user, request.params.id);
    endTrust(user, device);
    return known.record(device, request);
  });
  api.delete<One>('/api/v1/trusted_devices/:id', async request => {
    const user = signedIn(request);
    const device = known.find(user, request.params.id);
    // Comes before forget because forget only takes the device off the list: the user still hears,
    // by its name, that a trusted device has lost that trust.
    endTrust(user, device);
    known.forget(device);
    return true;
  });

  function endTrust(user: SandboxUser, device: Device) {
    // Whoever calls this for a device without trust causes no message, so a repeated request stays
    // quiet.
    if (!device.trusted) return;
    device.trusted = false;
    const news = said('This device is no longer trusted', 'Thiết bị này không còn được tin cậy');
    accountSafety(sandbox).tell(user, `${news}: ${device.name}`);
  }

  api.get<One & Paged>('/api/v1/trusted_devices/:id/recent_used_ips', async request => {
    const { logins } = known.find(signedIn(request), request.params.id);
    const { items, meta } = pageOf(logins, { per_page: '5', ...request.query });
    return { recent_used_ips: items, meta };
  });
  api.get<Paged>('/api/v1/users/recent_used_ips', async request => {
    const all = known.of(signedIn(request), request).flatMap(({ logins }) => logins);
    // flatMap has made a new array, so sorting leaves each device's own logins as they are. ISO
    // times in UTC sort as text in the order of time; b before a puts the newest first across
    // devices.
    all.sort((a, b) => b.created_at.localeCompare(a.created_at));
    const { items, meta } = pageOf(all, { ...PER_PAGE, ...request.query });
    return { recent_used_ips: items, meta };
  });

  const login = (ip: string, country: string, daysAgo: number) => ({
    ...{ ip, country_name: saidCountry(country) },
    created_at: new Date(clock.now() - daysAgo * DAY).toISOString(),
  });
  forPeople(sandbox, { linh: 'vn', thandi: 'za' }, (user, country) => {
    const addresses = country === 'vn' ? ['113.161.84.12', '14.241.120.7'] : ['102.65.41.9', '41.13.200.88'];
    const [home = '', mobile = ''] = addresses;
    // Seven logins, 2, 9, 16 … 44 days ago, newest first as a device keeps them. Weeks 0, 3 and 6
    // leave no remainder and get the mobile address, the others the one at home.
    const phone = Array.from({ length: 7 }, (_, week) => login(week % 3 ? home : mobile, country, 2 + week * 7));
    known.add(user, { name: 'Galaxy A15', trusted: true, logins: phone });
    known.add(user, { name: 'Safari, iPad', trusted: false, logins: [login(home, country, 61)] });
  });
};
