import { useDispatch } from 'react-redux';
import { NpsRatingSheet } from '../../premium/rating/NpsRatingSheet';
import { useNpsAsking } from '../../premium/rating/useNpsAsking';
import { PSPActions } from './PSPActions';

/** Asks a payer whether they would recommend what they have just used. */
export const PaymentRating = () => {
  const dispatch = useDispatch();
  const sheet = useNpsAsking(
    (successCallback) => void dispatch(PSPActions.fetchRatingOptions({ successCallback })),
  );
  return <NpsRatingSheet ref={sheet} dark />;
};
