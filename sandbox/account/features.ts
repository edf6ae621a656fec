import { crossCountry } from './crossCountry';
import { login } from './login';
import { notifications } from './notifications';
import { session } from './session';

export const account = [session, login, notifications, crossCountry];
