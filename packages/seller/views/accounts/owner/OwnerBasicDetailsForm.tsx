import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CityRecord } from '@tavreno/common/domain/cities/cityRecords';
import { fieldsOf } from '@tavreno/common/shared/utilities/answerFields';
import { isEmpty } from '@tavreno/common/shared/utilities/isEmpty';
import { PrimaryButton } from '@tavreno/common/ui/buttons/PrimaryButton';
import type { FieldControl } from '@tavreno/common/ui/fields/core/FieldControl';
import { LoginInputBox } from '@tavreno/common/ui/fields/login/LoginInputBox';
import { ConfigSelectors } from '../../shared/configReducer';
import { getNameCityExpValue } from '../../shared/remoteSwitches';
import { SELLER_CONSTANTS } from '../../shared/SELLER_CONSTANTS';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { PreLoginSelectors } from '../ownerPreLogin';
import { setpreLoginInfoName } from '../preLoginActions';
import {
  commercialTypeOf,
  commPropTypeSet,
  isFormComplete,
  propertyCatSet,
  propTypeSet,
} from './basicDetails';
import { CitySearchBar } from './CitySearchBar';
import { CommercialTypeRow } from './CommercialTypeRow';
import type { FormHandle } from './FormHandle';
import { getPreLoginFomoTimerRef } from './fomoTimerRefs';
import { goOnPosting } from './goOnPosting';
import { inputs } from './landingTexts';
import { LookingToRow } from './LookingToRow';
import { PostPropertyWelcomeRow } from './PostPropertyWelcomeRow';
import { PreLoginFomoTimer } from './PreLoginFomoTimer';
import { PreLoginPhoneField, type PhoneHandle } from './PreLoginPhoneField';
import { PropertyCategoryRow } from './PropertyCategoryRow';
import { CTAs, sendGAEvents } from './sendGAEvents';

const { RESIDENTIAL_LC, SERVICE_RENT } = SELLER_CONSTANTS;
const SOURCE = 'onboarding_city_search_bar';

/** An owner begins to post their home, and logs in later. */
export const OwnerBasicDetailsForm = ({ ref }: { ref?: Ref<FormHandle> }) => {
  const dispatch = useSellerDispatch();
  const home = useSellerSelector(PreLoginSelectors.getSelfUploadData);
  const { name } = useSellerSelector(PreLoginSelectors.getPreLoginData);
  const isShort = useSellerSelector(getNameCityExpValue);
  const duration = useSellerSelector(ConfigSelectors.getFomoTimerDuration);
  const hasOffer = useSellerSelector(ConfigSelectors.getFomoTimerEligibility) && duration > 0;
  const phoneField = useRef<PhoneHandle>(null);
  const nameField = useRef<FieldControl>(null);
  /** Somebody wanted to go on: now what is missing is marked. */
  const [isAsked, setAsked] = useState(false);
  const { category, service } = home;
  const city = fieldsOf(home.city) as CityRecord;
  const isResidential = category === RESIDENTIAL_LC;

  const takeName = (): string => {
    const typed = nameField.current?.value.trim() ?? name;
    if (typed !== name) dispatch(setpreLoginInfoName({ name: typed }));
    return typed;
  };

  const submit = (): boolean => {
    const phone = phoneField.current?.take();
    const isNameRight = isShort || (nameField.current?.checkValidation() ?? false);
    const isComplete = isFormComplete({ phone, name: takeName(), home }, isShort);
    setAsked(true);
    if (!isComplete || !isNameRight) return false;
    sendGAEvents({ cta: CTAs.LOGIN_BASIC_FILLED, labels: { category, service, city: city.name } });
    dispatch(goOnPosting());
    return true;
  };
  useImperativeHandle(ref, () => ({ submit }));

  return (
    <View style={styles.form} testID="ownerBasicDetails">
      {hasOffer ? (
        <PreLoginFomoTimer ref={getPreLoginFomoTimerRef()} duration={duration} isBg />
      ) : (
        <PostPropertyWelcomeRow />
      )}
      <PropertyCategoryRow category={category} propertyCatSet={(index) => dispatch(propertyCatSet(index))} />
      <LookingToRow
        error={isAsked && !isShort && !service}
        propTypeSet={(index) => dispatch(propTypeSet(index))}
        service={service}
        showRsdntl={isResidential}
      />
      <PreLoginPhoneField ref={phoneField} onSubmit={isShort ? submit : () => nameField.current?.focus()} />
      {!isShort && (
        <LoginInputBox
          ref={nameField}
          errorText={inputs.name.errt}
          ignoreValidation
          onBlur={takeName}
          onSubmitEditing={submit}
          placeholder={inputs.name.plc}
          resourceId={inputs.name.resId}
          type="name"
          value={name}
        />
      )}
      {!isResidential && (
        <CommercialTypeRow
          category={commercialTypeOf(home)}
          comPropTypeSet={(index) => dispatch(commPropTypeSet(index))}
          error={isAsked && isEmpty(home.screenData)}
        />
      )}
      {!isShort && (
        <CitySearchBar
          city={city}
          error={isAsked && !city.name}
          service={{ name: service || SERVICE_RENT }}
          source={SOURCE}
        />
      )}
      <PrimaryButton onPress={submit} testID="ownerContinue" title="Continue" />
    </View>
  );
};

const styles = StyleSheet.create({ form: { rowGap: 18 } });
