// Types and lint: quick enough to run after every change.
import { installPackages } from './setup.mjs';
import { quickSteps } from './steps.mjs';

installPackages();
const results = await Promise.all(quickSteps());
process.exit(results.every(Boolean) ? 0 : 1);
