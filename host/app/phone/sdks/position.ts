/*
 * Plays the phone's location services from one choice. Both modules turn it into a point through
 * the same lookup: one answers a single request, the other keeps looking until it is stopped. The
 * choice is read anew at each request and each look, so a watch follows a change while it runs.
 */
import type { Geolocation, PhonePosition } from '../../../../packages/common/platform/position';
import type { PositionWatch } from '../../../../packages/common/platform/watchPosition.web';
import { backEnd } from '../../backEnd';
import type { Sdk } from '../Sdk';

/** Where the phone may be. */
const POINTS: Readonly<Record<string, { latitude: number; longitude: number }>> = {
  '': { latitude: 18.5601, longitude: 73.7881 },
  powai: { latitude: 19.1169, longitude: 72.9071 },
};

/** From the listing that is being verified, in metres. */
const DISTANCES: Readonly<Record<string, number>> = { '': 0, near: 300, far: 500, mocked: 0 };
const METRES_A_DEGREE = 111_195;

// As a browser numbers them.
const REFUSED = 1;
const UNAVAILABLE = 2;
/** A phone takes a moment. */
const MOMENT = 300;
const PAUSE = 1000;

const find = async (chosen: string): Promise<PhonePosition | undefined> => {
  const distance = DISTANCES[chosen];
  // A distance of 0 counts too, hence the test against undefined: powai, refused and none don't
  // ask the back end.
  const listing = distance === undefined ? undefined : await backEnd.verifiedPlace();
  // Without a listing, near, far and mocked start from Baner. Refused and none have neither
  // distance nor point, so they end as undefined, which the callers report as a failure.
  const point = listing ?? POINTS[chosen] ?? (distance === undefined ? undefined : POINTS['']);
  if (!point) return undefined;
  // The distance is laid due north: 300 m adds about 0.0027 degrees of latitude.
  const latitude = point.latitude + (distance ?? 0) / METRES_A_DEGREE;
  return {
    coords: { latitude, longitude: point.longitude, accuracy: 12 },
    ...(chosen === 'mocked' && { mocked: true }),
  };
};

export const position: Sdk = {
  choices: {
    position: {
      title: 'Position',
      options: {
        '': 'at the listing that is being verified, else in Baner, Pune',
        near: '300 m from that listing',
        far: '500 m from that listing',
        mocked: 'there, but another app pretends it',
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
        setTimeout(
          () =>
            void find(chosen)
              .catch(() => undefined)
              .then((position) => {
                if (position) found(position);
                else failed({ code: chosen === 'refused' ? REFUSED : UNAVAILABLE });
              }),
          MOMENT,
        );
      },
      requestAuthorization: (granted, refused) => (choice('position') === 'refused' ? refused() : granted()),
    };
    const watch: PositionWatch['watch'] = (heard, failed) => {
      let timer: ReturnType<typeof setTimeout> | undefined;
      let isOver = false;
      const look = async (): Promise<void> => {
        const chosen = choice('position');
        try {
          const position = await find(chosen);
          // Clearing the timer can't stop a look that is already waiting for the back end, so the
          // flag holds back its result.
          if (isOver) return;
          if (position) heard(position);
          else failed?.(chosen === 'refused' ? 'refused' : 'unknown');
        } catch {
          // Without a connection the phone stays where it is.
        }
        // Set only once this look has ended, so that slow answers never overlap.
        if (!isOver) timer = setTimeout(() => void look(), PAUSE);
      };
      timer = setTimeout(() => void look(), MOMENT);
      return () => {
        isOver = true;
        clearTimeout(timer);
      };
    };
    return { RNCGeolocation, PositionWatch: { watch } };
  },
};
