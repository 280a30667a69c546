/*
 * The arrow keeps the call on LandingDispatcher, so its this isn't lost.
 */
import { createFirstAsk } from '@tavreno/common/frame/start/createFirstAsk';
import { LandingDispatcher } from './LandingDispatcher';

export const askForLanding = createFirstAsk(() => LandingDispatcher.sendTavrenoVeltoDispatches());
