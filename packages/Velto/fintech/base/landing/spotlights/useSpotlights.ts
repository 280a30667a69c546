import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { EMPTY_STATE } from '@tavreno/common/shared/constants/EMPTY_STATE';
import { fetchVeltoSpotlights } from './spotlightActions';
import { getAreSpotlightsKnown, getSpotlights } from './veltoSpotlights';

/** How long the row waits for what the start of the suite asked for, in milliseconds. */
const PATIENCE = 4000;

/**
 * The spotlights, and whether they can be had. The start of the suite asks for them and doesn't look back; when
 * nothing has come after a while, the row asks once more and hears how that ends.
 */
export const useSpotlights = () => {
  const dispatch = useDispatch();
  const spotlights = useSelector(getSpotlights);
  const isKnown = useSelector(getAreSpotlightsKnown);
  const [isLost, setLost] = useState(false);

  const ask = (): void => {
    setLost(false);
    dispatch(fetchVeltoSpotlights({ resolve: EMPTY_STATE.METHOD, reject: () => setLost(true) }));
  };
  const askLate = useEffectEvent(ask);
  useEffect(() => {
    if (isKnown) return undefined;
    const timer = setTimeout(() => askLate(), PATIENCE);
    return () => clearTimeout(timer);
  }, [isKnown]);

  return { spotlights, isLoading: !isKnown && !isLost, isLost: !isKnown && isLost, tryAgain: ask };
};
