/*
 * Plays an Android phone's permission to show a card over calls; on iOS it adds nothing. Asking
 * and checking share one flag, which lasts as long as the modules do.
 */
import type { Sdk } from '../Sdk';

type Answer = (isGranted: boolean) => void;

/** The card that an Android phone shows over a call from a lead. */
export const callerCard: Sdk = {
  choices: {
    callerCard: {
      title: 'The card over a call',
      options: {
        '': 'is allowed already',
        grants: 'isn’t allowed yet: the phone’s owner agrees',
        refuses: 'isn’t allowed yet: the phone’s owner refuses',
      },
    },
  },
  modules: ({ os, choice }) => {
    if (os !== 'android') return {};
    let isAllowed = !choice('callerCard');
    return {
      ChorvelrModule: {
        checkCallerCardPermissions: (answer: Answer) => answer(isAllowed),
        askSystemOverlayPermission: (answer: Answer) => {
          // Any choice but "refuses" grants it. The outcome is kept, so a later check gives the
          // same answer.
          isAllowed = choice('callerCard') !== 'refuses';
          answer(isAllowed);
        },
      },
    };
  },
};
