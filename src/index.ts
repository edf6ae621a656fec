import { registerRootComponent } from 'expo';
import { Bootstrap } from './app/Bootstrap';
import { initFirebase } from './core/push';

initFirebase();
registerRootComponent(Bootstrap);
