import { useEffect, useRef, useState } from 'react';
import { lookUpCity } from '@tavreno/common/domain/cities/cityActions';
import type { CityRecord } from '@tavreno/common/domain/cities/cityRecords';
import { CurrentLocationButton } from '@tavreno/common/domain/places/picker/CurrentLocationButton';
import type { PhonePosition } from '@tavreno/common/platform/position';
import { textOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { showNewToast } from '@tavreno/common/ui/toasts/toastActions';
import { useSellerDispatch } from '../state/useSellerDispatch';

interface CityAroundButtonProps {
  service: { name: string };
  /** Who asks. */
  source: string;
  onFound: (city: CityRecord) => void;
  isSmall?: boolean;
  asksItself?: boolean;
}

/**
 * Finds the city around the phone. Give it another key once a city is chosen by hand: what was looked for until then
 * counts no more.
 */
export const CityAroundButton = ({ service, source, onFound, ...look }: CityAroundButtonProps) => {
  const dispatch = useSellerDispatch();
  const [isLookingUp, setLookingUp] = useState(false);
  const hasLeft = useRef(false);
  useEffect(() => {
    hasLeft.current = false;
    return () => {
      hasLeft.current = true;
    };
  }, []);

  const lookUp = (position: PhonePosition): void => {
    const take = (found?: CityRecord): void => {
      if (hasLeft.current) return;
      setLookingUp(false);
      if (isEmpty(found)) dispatch(showNewToast('We couldn’t find your city. Please choose it.'));
      else onFound({ ...found, name: textOf(found?.city) || textOf(found?.name) });
    };
    setLookingUp(true);
    dispatch(lookUpCity({ position, service }, source, take));
  };
  return <CurrentLocationButton {...look} isLookingUp={isLookingUp} onFound={lookUp} />;
};
