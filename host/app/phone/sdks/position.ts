import type { Geolocation } from '../../../../packages/common/platform/position';
import type { Sdk } from '../Sdk';

/** Where the phone may be. */
const POINTS: Readonly<Record<string, { latitude: number; longitude: number }>> = {
  '': { latitude: 18.5601, longitude: 73.7881 },
  powai: { latitude: 19.1169, longitude: 72.9071 },
};

// As a browser numbers them.
const REFUSED = 1;
const UNAVAILABLE = 2;

export const position: Sdk = {
  choices: {
    position: {
      title: 'Position',
      options: {
        '': 'Baner, Pune',
        powai: 'Powai, Mumbai',
        refused: 'refused',
        none: 'not found',
      },
    },
  },
  modules: ({ choice }) => {
    const RNCGeolocation: Geolocation = {
      getCurrentPosition: (_options, found, failed) => {
        const chosen = choice('position');
        const coords = POINTS[chosen];
        // A phone takes a moment.
        setTimeout(() => {
          if (coords) found({ coords });
          else failed({ code: chosen === 'refused' ? REFUSED : UNAVAILABLE });
        }, 300);
      },
    };
    return { RNCGeolocation };
  },
};
