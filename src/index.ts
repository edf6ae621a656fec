import { registerRootComponent } from 'expo';
import { Bootstrap } from './app/Bootstrap';
import { initFirebase } from './core/push';

// Written out, so that the bundler leaves the catalogue out of every other build.
if (process.env.EXPO_PUBLIC_LAUNCH_MODE === 'catalogue') {
  registerRootComponent(require('@/catalogue').Catalogue);
} else {
  initFirebase();
  registerRootComponent(Bootstrap);
}
