/*
 * Plays a caller identification SDK that offers two ways to a login: the owner's profile, or a
 * call to a given number. Whether the module exists is settled when the modules are made; after
 * that, each method reads the choice anew.
 */
import type { TrueProfile } from '../../../../packages/common/platform/TruecallerModule';
import type { Sdk } from '../Sdk';

/** As long as a call rings. */
const RINGING = 2500;

const OWNER: TrueProfile = {
  phoneNumber: '9000000002',
  firstName: 'Arjun',
  lastName: 'Mehta',
  email: 'arjun.mehta@example.com',
  authCode: 'arjun-mehta',
  codeVerifier: 'stand-in',
  packageName: 'com.tavreno',
};

/** Knows whose phone it is, or calls a number to find out. */
export const truecaller: Sdk = {
  choices: {
    truecaller: {
      title: 'Truecaller',
      options: {
        '': 'isn’t part of the app',
        profile: 'is on the phone: it is Arjun Mehta’s',
        refused: 'is on the phone, whose owner refuses',
        call: 'isn’t on the phone: a call gets through',
        noCall: 'isn’t on the phone: no call gets through',
      },
    },
  },
  modules: ({ choice }) => {
    if (!choice('truecaller')) return {};
    const is = (value: string): boolean => choice('truecaller') === value;
    return {
      TruecallerModule: {
        initializeClient: () => {},
        renderTruecaller: (callback: () => void) => callback(),
        // An owner who refuses still counts as usable, so the app gets as far as the request and
        // is turned down there.
        isUsable: () => Promise.resolve(is('profile') || is('refused')),
        requestTrueProfile: () =>
          is('profile') ? Promise.resolve(OWNER) : Promise.reject(new Error('The owner refuses')),
        // The choice is read when the ringing ends, so a change during those 2.5 seconds still
        // decides. For 123 the code is "phone:123".
        initiateNonTCVerification: (phone: string) =>
          new Promise((resolve, reject) => {
            setTimeout(
              () =>
                is('call')
                  ? resolve({ phoneNumber: phone, authCode: `phone:${phone}` })
                  : reject(new Error('Nobody could be reached')),
              RINGING,
            );
          }),
      },
    };
  },
};
