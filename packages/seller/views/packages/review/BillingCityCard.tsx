/*
 * Shows the chosen billing city in a pressable field that opens the city selection screen. The
 * choice comes back through the onSelectCity callback handed over in the route params, so the
 * parent holds the city and this card keeps no state.
 */
import type { CityRecord } from '@tavreno/common/domain/cities/cityRecords';
import { PressableFloatingField } from '../../shared/PressableFloatingField';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { listingServiceOf } from './listingServiceOf';
import { REVIEW_TEXTS } from './REVIEW_TEXTS';
import { ReviewCard } from './ReviewCard';

interface BillingCityCardProps {
  /**
   * Without a city the field shows its placeholder, and the error once isMissing is set. A city
   * hides the error even while isMissing stays true.
   */
  city?: CityRecord;
  service: string;
  /** Somebody wanted to pay without one. */
  isMissing: boolean;
  onSelectCity: (city: CityRecord) => void;
}

/** The city that the bill names. */
export const BillingCityCard = ({ city, service, isMissing, onSelectCity }: BillingCityCardProps) => {
  const { navigate } = useSellerNavigation();
  return (
    <ReviewCard title={REVIEW_TEXTS.BILLING}>
      <PressableFloatingField
        error={isMissing && !city ? REVIEW_TEXTS.BILLING_CITY_MISSING : ''}
        onPress={() =>
          navigate('GENERAL_CITY_SELECTION', {
            service: listingServiceOf(service),
            selectedCity: city,
            onSelectCity,
          })
        }
        placeholder={REVIEW_TEXTS.BILLING_CITY}
        testID="billingCity"
        value={city?.name}
      />
    </ReviewCard>
  );
};
