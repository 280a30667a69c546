/*
 * Holds the answers of the insights form and the errors shown beside them, and supplies the
 * handlers for its fields. A handler either changes the form and marks the field at once, or opens
 * a picker whose callback does so later. The pickers have an order: a service is needed for the
 * city, and a city for the locality. Whether the form is valid is worked out anew on each render,
 * apart from the errors shown.
 */
import { useState } from 'react';
import type { CityRecord } from '@tavreno/common/domain/cities/cityRecords';
import { INDIA } from '@tavreno/common/ui/fields/core/shapeText';
import { countryOfDialCode } from '@tavreno/common/ui/fields/countries/COUNTRY_LIST';
import { APP_CONSTANTS } from '@tavreno/common/shared/constants/APP_CONSTANTS';
import { trackEvent } from '../../shared/analytics';
import type { FoundPlace } from '../../shared/places/placesRoutes';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { EA, EC } from '../../shared/sellerEvents';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import { insightValidationConfig, insightValidator, type InsightsForm } from './insightValidator';

const { RESIDENTIAL_LC, SERVICE_RENT } = SELLER_CONSTANTS;

/**
 * A dial code without a known country is kept as it is, so the form has a `country_code` either
 * way.
 */
const countryOf = (dialCode: string): InsightsForm['countryCodeConfig'] =>
  countryOfDialCode(dialCode) ?? { country_code: dialCode };

const START: InsightsForm = {
  propertyType: RESIDENTIAL_LC,
  lookingTo: '',
  city: {},
  locality: {},
  phone: '',
  countryCodeConfig: countryOf(INDIA),
};

/**
 * Derived from the validation rules, so a new rule there brings its field here.
 */
type Errors = ReturnType<typeof check>['errors'];
type Field = keyof Errors;

const check = (form: InsightsForm) => insightValidator(form, insightValidationConfig);

/** What has been told so far. Only what somebody has touched, or has to tell first, is marked. */
export const useInsightsForm = () => {
  const navigation = useSellerNavigation();
  const [form, setForm] = useState(START);
  const [errors, setErrors] = useState<Partial<Errors>>({});
  // Events name SERVICE_RENT until a service is chosen, while the form itself stays empty.
  const label = { service: form.lookingTo || SERVICE_RENT };

  // Checks the whole form but stores the error of one field, so untouched fields stay unmarked. An
  // empty error removes an earlier mark. The result tells whether the field is right.
  const mark = (field: Field, checked: InsightsForm): boolean => {
    const error = check(checked).errors[field];
    setErrors((before) => ({ ...before, [field]: error }));
    return error === '';
  };
  const change = (field: Field, more: Partial<InsightsForm>): void => {
    // Built once for both calls, because `form` keeps its old value until the next render and mark
    // has to judge the new one.
    const next = { ...form, ...more };
    setForm(next);
    mark(field, next);
  };

  const onCitySelected = (city: CityRecord): void => {
    trackEvent(EC.CITY, EA.ENTERED, label);
    // Its localities are others.
    change('city', { city: { ...city }, locality: {} });
  };
  const onLocalitySelected = (locality: FoundPlace): void => {
    trackEvent(EC.LOCALITY, EA.ENTERED, label);
    change('locality', { locality });
  };

  return {
    form,
    errors,
    label,
    isFormValid: check(form).isValid,
    onLookingToPress: (lookingTo: string): void => {
      change('lookingTo', { lookingTo });
      // Takes the service from the argument, as `label` still holds the earlier choice here.
      trackEvent(EC.LOOKING_TO, EA.SELECTED, { service: lookingTo });
    },
    handleCitySelect: (): void => {
      // The city picker is given the service, so without one the press marks that field instead of
      // opening anything.
      if (!mark('lookingTo', form)) return;
      navigation.navigate('GENERAL_CITY_SELECTION', {
        service: form.lookingTo,
        selectedCity: form.city,
        onSelectCity: onCitySelected,
      });
    },
    handleLocalitySelect: (): void => {
      // The search is bound to the city by its uuid. Without a city, this press puts the error on
      // the city field.
      if (!mark('city', form)) return;
      navigation.navigate('LOCALITY_SELECTION_SCREEN', {
        apiParams: {
          category_type: form.propertyType,
          service_type: form.lookingTo,
          feature_type: '',
          polygon_uuid: form.city.uuid,
          full_name: true,
        },
        isCustomLocation: false,
        searchString: form.locality.name,
        placeholder: APP_CONSTANTS.ENTER_PROPERTY_LOCALITY,
        onSelect: onLocalitySelected,
      });
    },
    /** The field says itself what is wrong with a number, once it is left. */
    onChangeText: (phone: string): void => {
      // Builds on the latest state and leaves `errors` alone, so typing doesn't mark the phone
      // here.
      setForm((before) => ({ ...before, phone }));
      if (check({ ...form, phone }).errors.phone) trackEvent(EC.PHONE_NUMBER, EA.ENTERED, label);
    },
    onCountryCodeChange: (_isoCode?: string, dialCode = INDIA): void =>
      setForm((before) => ({ ...before, countryCodeConfig: countryOf(dialCode) })),
  };
};
