/*
 * Shows the last step of the form and posts the property from it. The form type kept for
 * PRICE_DETAILS picks one of three sets of fields, for rent, sale or land. The inputs get only
 * placeholders, titles and styles from here, no values or handlers. On the way to postProperty
 * there is one possible detour, a sheet that asks for a more exact place.
 */
import type { StackNavigationProp } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';
import { useStore } from 'react-redux';
import type { SellerState } from '../../shared/state/SellerState';
import { useSellerDispatch } from '../../shared/state/useSellerDispatch';
import { useSellerSelector } from '../../shared/state/useSellerSelector';
import { useSellerNavigation } from '../../shared/useSellerNavigation';
import {
  CostInput,
  MonthlyRentInput,
  PlotPriceInput,
  SecurityDepositInput,
} from '../fields/price/amountInputs';
import { AvailableFromField, ConstructionDateField, PossessionDateField } from '../fields/price/dateFields';
import { EstimatedCostBanner } from '../fields/price/EstimatedCostBanner';
import {
  ConstructionStatusPicker,
  PossessionStatusPicker,
  SecurityDepositPicker,
} from '../fields/price/statusPickers';
import { isPlaceRough } from '../place/isPlaceRough';
import { hitTeleCrmEvent, TELE_CRM_EVENTS } from '../requests/teleCrmActions';
import { getFormTypes } from '../state/uploadPropertySelectors';
import { postProperty } from './postProperty';
import { StepPage } from './StepPage';
import type { UploadStepRoutes } from './stepsRoutes';
import { getPriceDetailSUPRef } from './stepTimers';
import { useUploadPropertyContext } from './UploadPropertyContext';

interface PriceDetailsStepProps {
  navigation: StackNavigationProp<UploadStepRoutes, 'PRICE_DETAILS'>;
}

/**
 * The deposit has both a picker and an input, as the picker also offers an amount that the owner
 * types.
 */
const Rent = () => (
  <>
    <MonthlyRentInput placeholder="Rent a month (₹)" style={styles.field} />
    <SecurityDepositPicker style={styles.field} title="Security deposit" />
    <SecurityDepositInput placeholder="Security deposit (₹)" style={styles.field} />
    <AvailableFromField placeholder="Available from" style={styles.field} />
  </>
);

const Sale = () => (
  <>
    <CostInput placeholder="Expected price (₹)" style={styles.field} />
    <ConstructionStatusPicker style={styles.field} title="Construction status" />
    <ConstructionDateField placeholder="Possession from" style={styles.field} />
  </>
);

/**
 * Land has its own price, status and date fields rather than those of Sale, so a change to one set
 * doesn’t reach the other.
 */
const LandSale = () => (
  <>
    <PlotPriceInput placeholder="Price of the plot (₹)" style={styles.field} />
    <PossessionStatusPicker style={styles.field} title="Possession" />
    <PossessionDateField placeholder="Possession from" style={styles.field} />
  </>
);

/**
 * The keys must match the form types in the store. A type without an entry gives undefined, and
 * the step then shows its banner and button but no fields.
 */
const FORMS: Readonly<Record<string, () => React.JSX.Element>> = { rent: Rent, buy: Sale, land: LandSale };

/** For how much, and from when. Then the property is posted. */
export const PriceDetailsStep = ({ navigation }: PriceDetailsStepProps) => {
  const dispatch = useSellerDispatch();
  // Used in post, so that the place is judged as it stands at that moment, without redrawing this
  // step whenever the store changes.
  const { getState } = useStore<SellerState>();
  const seller = useSellerNavigation();
  // The three forms are separate components at module level, so they keep their identity between
  // renders and typing doesn’t remount them. A change of type, say from rent to buy, does replace
  // the whole set.
  const Form = FORMS[useSellerSelector(getFormTypes).PRICE_DETAILS];
  const { takeNudge } = useUploadPropertyContext();
  /** Whoever has been asked for the place may go on without telling it. */
  const post = (): void => {
    // The order counts: takeNudge is called only for a rough place, so an exact one doesn’t take
    // the nudge. A rough place with takeNudge true opens the sheet and posts nothing yet; with
    // takeNudge false it goes on to the line below.
    if (isPlaceRough(getState()) && takeNudge()) return seller.navigate('LOCATION_NUDGE_SHEET');
    // void drops what dispatch returns, so post itself doesn’t wait for the posting to end.
    return void dispatch(postProperty());
  };
  return (
    <StepPage
      nextTitle="Post property"
      onBack={() => navigation.goBack()}
      onNext={post}
      onNextPress={() => dispatch(hitTeleCrmEvent({ event_name: TELE_CRM_EVENTS.PYP_PRICE_CTA_CLICKED }))}
      screen="PRICE_DETAILS"
      timer={getPriceDetailSUPRef()}
    >
      <EstimatedCostBanner style={[styles.field, styles.estimate]} />
      {Form && <Form />}
    </StepPage>
  );
};

const styles = StyleSheet.create({ field: { marginHorizontal: 20 }, estimate: { marginBottom: 12 } });
