import '@/platform/laterCode';
import { beginLoading } from './load';

// A browser looks after its network itself, so nothing has to be made ready before the first request, as on a phone.
beginLoading();
